// What a fairy can be sent to do in a scene.
//
//   fairyStates('Mc_Zazor5', { ticks: pace.zazor }, [
//     ...waitingStates(zazorBeams, zazorWorries, zazorSobs),
//     { label: 'go_out', show: 'gfgfgfcopy7', at: { x: 11.4, y: -5.7 } },
//   ]);
import type { Layer, Plan } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { inStates, type State, whenever } from '../states.ts';

interface FairyState extends State {
  /** Where its clip lies, if not where she stands: flights are told from where she floats, and bring a shadow of their own. */
  at?: Layer;
}

/** She is not there yet; she waits; and she has waited for too long. */
export const waitingStates = (normal: string, tense: string, sob: string): readonly FairyState[] => [
  { label: 'blank' },
  { label: 'normal', show: normal },
  { label: 'tense', show: tense },
  { label: 'sob', show: sob },
];

interface Here extends Plan {
  /** From one thing to another she needs so many. */
  ticks: number;
  stands?: Layer;
  /** What she throws on the ground, if her clips lack it. */
  shadow?: Layer;
}

export function fairyStates(
  name: string,
  { ticks, stands = {}, shadow, ...more }: Here,
  states: readonly FairyState[],
) {
  const inFlight = (clip?: string) => states.find(({ show, at }) => at && show === clip)?.at;
  const plan = inStates(states, (show) => inFlight(show) ?? stands, ticks);
  const standing = ({ label, show }: FairyState) => label !== 'blank' && !inFlight(show);
  const layers = [...plan.layers, ...(shadow ? [whenever(states, standing, shadow)] : [])];
  clip(name, { ...plan, ...more, layers });
}
