// A character as a scene holds her: one labelled frame for each thing that she does there. The story sends her from one to
// the next. Tivvy's own are `inTivvysStates`:
//
//   clip('Mc_Babysittingnightdress', inTivvysStates(
//     [{ label: 'normal', show: 'bodyBaby34normal' }, { label: 'sob', show: 'bodyBaby34sobbing', sound: 'sobbingSND' }],
//     () => ({ x: -18.6, y: -59.6 }),
//   ));

import type { Layer, Plan } from '../../kit/plan.ts';
import { hushAllBut, stopHere } from '../scripts.ts';

export interface State {
  label?: string;
  show?: string;
}

export interface TivvysState extends State {
  /** The sound of this mood goes on; those of all others end. */
  sound?: Parameters<typeof hushAllBut>[0];
}

/** `place` says where each clip of hers stands. What several states show is there once and plays on from one to the next. From
 * one to another she needs so many ticks. */
export function inStates(
  states: readonly State[],
  place: (show: string) => Layer,
  ticks = 4,
): Plan & { layers: Layer[] } {
  return {
    frames: states.length,
    labels: Object.fromEntries(states.flatMap(({ label }, frame) => (label ? [[label, frame]] : []))),
    layers: [...new Set(states.flatMap(({ show }) => show ?? []))].map((show) => ({
      show,
      ...place(show),
      keys: Object.fromEntries(states.map((state, frame) => [frame, { on: state.show === show }])),
    })),
    scripts: { 0: stopHere },
    whole: true,
    flows: ticks,
  };
}

/** Whatever Tivvy begins ends the sounds of what she did before; what a fairy does ends none of them. */
export function inTivvysStates(states: readonly TivvysState[], place: (show: string) => Layer) {
  const plan = inStates(states, place);
  const begins = states.flatMap(({ label, sound }) => (label ? [[label, hushAllBut(sound)]] : []));
  return { ...plan, scripts: { ...plan.scripts, ...Object.fromEntries(begins) } };
}
