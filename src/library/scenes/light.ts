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
// a second. 'painted' stands for no film at all, where the place itself is painted in its first light; and a light that comes
// back has a label of its own: ['day again', 'spring'].
//
// art/pictures/light.ts has the colours, and `npm run boards -- light` shows all films over their places.

import type { Layer, Plan, Script } from '../../kit/plan.ts';
import { fades } from '../keys.ts';
import { stopHere } from '../scripts.ts';

export type Light =
  | 'flower-house'
  | 'globe-room'
  | 'dress-choice'
  | 'perfume'
  | 'climb'
  | 'mist'
  | 'hush'
  | 'spell'
  | 'buds'
  | 'sunshine'
  | 'dressing-room'
  | 'spring'
  | 'dance'
  | 'storm'
  | 'contest'
  | 'colder'
  | 'ice'
  | 'thaw'
  | 'crown'
  | 'triumph'
  | 'near-dance'
  | 'near-storm'
  | 'near-evening';

/** How much larger than its picture a film is. */
const softness = 8;

export const light = (film: Light): Layer => ({ show: `light-${film}`, scale: softness, closed: true });

/** A frame script that turns the light of whatever scene is played: { 12: turnsLight('to ice') }. */
export const turnsLight =
  (label: string): Script =>
  (_me, game) =>
    game.currentStep?.find('light')?.playFrom(label);

/** How many frames one film takes to become the next. */
const change = 24;
const overlap = 9;

type Lit = Light | 'painted';

export function lights(...told: readonly (Lit | readonly [label: string, film: Lit])[]): Plan {
  const films = told.map((film) => (typeof film === 'string' ? ([film, film] as const) : film));
  const labels: Record<string, number> = {};
  const layers = films.flatMap(([label, film], index): Layer[] => {
    // Between two frames on which a film is there alone, it becomes the next one.
    const there = index * (change + 1);
    labels[label] = there;
    if (index) labels[`to ${label}`] = there - change;
    if (film === 'painted') return [];
    // Between two films the next one is there before the last one goes: were both half there, the sky would turn them grey.
    const [before, after] = [index - 1, index + 1].map((other) => (films[other]?.[1] === 'painted' ? 0 : overlap));
    const comes = index ? { [there - change]: 0, [there - before!]: 1 } : { 0: 1 };
    const goes = index < films.length - 1 ? { [there + 1 + after!]: 1, [there + 1 + change]: 0 } : {};
    return [
      { ...light(film), ...fades({ ...comes, ...goes }), ...(index < films.length - 1 && { to: there + change }) },
    ];
  });
  return { labels, layers, scripts: Object.fromEntries(films.map(([label]) => [label, stopHere])) };
}
