// A character as a scene holds her: one labelled frame for each thing that she does there. The story sends her from one to
// the next. Tivvy's own are `inTivvysStates`:
//
//   clip('Mc_Babysittingnightdress', inTivvysStates(
//     [{ label: 'normal', show: 'bodyBaby34normal' }, { label: 'sob', show: 'bodyBaby34sobbing', sound: 'sobbingSND' }],
//     () => ({ x: -18.6, y: -59.6 }),
//   ));

import type { Layer, Plan, Script } from '../../kit/plan.ts';
import { shadows } from '../art/shadows.ts';
import { hushAllBut, stopHere } from '../scripts.ts';
import { ownShadow } from './doing.ts';

export interface State {
  label?: string;
  show?: string;
}

export interface TivvysState extends State {
  /** What her clip is called in there. */
  name?: string;
  /** The sound of this mood goes on; those of all others end. */
  sound?: Parameters<typeof hushAllBut>[0];
}

/** She is not there yet; and then she waits, in the clothes and the make-up that she has by now. */
export const waitsMadeUp: readonly TivvysState[] = [
  { label: 'blank' },
  { label: 'normal', show: 'bodyBabynormalclip_after_makeup' },
  { label: 'watch', show: 'bodyBabyhappydressclipcopy4', sound: 'watchSND' },
  { label: 'tense', show: 'bodyBabytenseclip_after_makeupcopy', sound: 'tenseSND' },
  { label: 'sob', show: 'bodyBabysobclip_after_makeupcopy', sound: 'sobbingSND' },
];

/** A layer that is there in some states only, like a shadow that does not follow her into the air. */
export const whenever = <S extends State>(states: readonly S[], there: (state: S) => boolean, layer: Layer): Layer => ({
  ...layer,
  keys: Object.fromEntries(states.map((state, frame) => [frame, { on: there(state) }])),
});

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
    layers: [...new Set(states.flatMap(({ show }) => show ?? []))].map((show) =>
      whenever(states, (state) => state.show === show, { show, ...place(show) }),
    ),
    scripts: { 0: stopHere },
    whole: true,
    flows: ticks,
  };
}

/** Whatever Tivvy begins ends the sounds of what she did before; what a fairy does ends none of them. */
export function inTivvysStates(states: readonly TivvysState[], place: (show: string) => Layer) {
  const plan = inStates(states, place);
  const begins = states.flatMap(({ label, sound }): [string, Script][] => {
    if (!label) return [];
    return [[label, hushAllBut(sound)]];
  });
  return { ...plan, scripts: { ...plan.scripts, ...Object.fromEntries(begins) } };
}

/** Her clips have the names baby1, baby2 ... but for those that have one. */
export function numbered(states: readonly TivvysState[]): readonly TivvysState[] {
  let number = 0;
  return states.map((state) => (state.show && !state.name ? { ...state, name: `baby${++number}` } : state));
}

/** Tivvy on her feet, with a shadow below her. Whoever travels begins elsewhere; neither she nor a dancer needs that shadow. */
export function standing(
  states: readonly TivvysState[],
  travelling: Readonly<Record<string, Layer>> = {},
  shadow: Layer = { show: shadows.plain, x: -71, y: 166, scale: 0.513 },
) {
  const tivvy = inTivvysStates(states, (show) => ({
    name: states.find((state) => state.show === show)?.name,
    ...(travelling[show] ?? { x: -2.4, y: -55.2 }),
  }));
  const casts = ({ show }: State) => show !== undefined && !(show in travelling) && !ownShadow.has(show);
  return { ...tivvy, layers: [...tivvy.layers, whenever(states, casts, shadow)] };
}
