// The light that tells where to look. Each scene has a film of it: one soft picture that covers the stage, over the place and
// under the figures, so that these stay the brightest. In the scene's layers it is one line between the two:
//
//   { name: 'baby1', show: 'Mc_Babystnd34_R', ... },
//   light('globe-room'),
//   { show: 'bggggggg' },
//
// Where the light changes, the films are a clip of their own, in the order of the story:
//
//   clip('frozenGardenLight', lights('spring', 'ice', 'thaw'));
//   { name: 'light', show: 'frozenGardenLight' },                // in place of light(...)
//
// Sent to 'ice' (send: { light: 'ice' }), it is ice. Played from 'to ice' (play: { light: 'to ice' }), it turns to ice within
// a second. art/pictures/light.ts has the colours, and `npm run boards -- light` shows all films over their places.

import type { Layer, Plan } from '../../kit/plan.ts';
import { stopHere } from '../scripts.ts';

export type Light =
  | 'title'
  | 'evening'
  | 'night'
  | 'morning'
  | 'sky'
  | 'landing'
  | 'flower-house'
  | 'globe-room'
  | 'dress-choice'
  | 'perfume'
  | 'climb'
  | 'mist'
  | 'hush'
  | 'sunshine'
  | 'dressing-room'
  | 'spring'
  | 'ice'
  | 'thaw'
  | 'party';

/** How much larger than its picture a film is. */
const softness = 8;

export const light = (film: Light): Layer => ({ show: `light-${film}`, scale: softness, closed: true });

/** How many frames one film takes to become the next. */
const change = 24;

export function lights(...films: readonly Light[]): Plan {
  /** The frame on which a film is there alone. */
  const there = (index: number) => index * (change + 1);
  return {
    labels: Object.fromEntries(
      films.flatMap((film, index) => [
        [film, there(index)],
        ...(index ? [[`to ${film}`, there(index) - change] as const] : []),
      ]),
    ),
    layers: films.map((film, index): Layer => {
      const last = index === films.length - 1;
      return {
        ...light(film),
        from: index ? there(index) - change : 0,
        ...(last ? {} : { to: there(index + 1) - 1 }),
        opacity: index ? 0 : 1,
        keys: {
          [there(index)]: { opacity: 1 },
          ...(last ? {} : { [there(index + 1) - change]: { opacity: 1 }, [there(index + 1)]: { opacity: 0 } }),
        },
      };
    }),
    scripts: Object.fromEntries(films.map((film) => [film, stopHere])),
  };
}
