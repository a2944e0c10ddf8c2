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
// From blue to gold there is no way but through grey. Such a light comes behind a brighter one, which wells up and sinks again:
//
//   const year = lights('ice', ['thaw', 'thaw', 'behind light']);
//   clip('frozenGardenLight', { ...year, layers: [wells(year, 'thaw', '#fff8dc', 396, 170), ...year.layers!] });
//
// Into a storm and out of it, one light goes before the next one comes, and in between the place has its own colours:
//
//   lights('dance', ['storm', 'storm', 'after it'])
//
// art/pictures/light.ts has the colours, and `npm run boards -- light` shows all films over their places.

import { oval } from '../../kit/path.ts';
import type { Layer, Plan, Script } from '../../kit/plan.ts';
import { shades } from '../art/art.ts';
import { fades } from '../keys.ts';
import { stopHere } from '../scripts.ts';

export type Light =
  | 'flower-house'
  | 'poster'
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
  | 'warmth'
  | 'ice'
  | 'dusk'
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

/** When light that wells up is so bright that nobody sees what changes behind it. */
const brightest = 8;

/** From when to when the last film goes, and the next one comes. */
const ways = {
  'behind light': { goes: [0, brightest], comes: [brightest - 2, brightest + 2] },
  'after it': { goes: [2, 17], comes: [9, change] },
} as const;

type Lit = Light | 'painted';
export type Comes = keyof typeof ways;

export function lights(...told: readonly (Lit | readonly [label: string, film: Lit, comes?: Comes])[]): Plan {
  const films = told.map((film) => (typeof film === 'string' ? ([film, film] as const) : film));
  const labels: Record<string, number> = {};
  const layers = films.flatMap(([label, film, way], index): Layer[] => {
    // Between two frames on which a film is there alone, it becomes the next one.
    const there = index * (change + 1);
    const begins = there - change;
    labels[label] = there;
    if (index) labels[`to ${label}`] = begins;
    if (film === 'painted') return [];
    // Between two films the next one is there before the last one goes: were both half there, the sky would turn them grey.
    const [before, next] = [films[index - 1], films[index + 1]];
    const overlapping = (other: typeof next) => (other?.[1] === 'painted' ? 0 : overlap);
    const [dawns, full] = way ? ways[way].comes : [0, change - overlapping(before)];
    const [fading, gone] = next?.[2] ? ways[next[2]].goes : [overlapping(next), change];
    const comes = index ? { [begins + dawns]: 0, [begins + full]: 1 } : { 0: 1 };
    const goes = next && { [there + 1 + fading]: 1, [there + 1 + gone]: 0 };
    return [{ ...light(film), ...fades({ ...comes, ...goes }), ...(next && { to: there + gone }) }];
  });
  return { labels, layers, scripts: Object.fromEntries(films.map(([label]) => [label, stopHere])) };
}

/** Behind it one film becomes the next. It spreads from where it wells up, and the place itself shimmers through. */
export function wells({ labels }: Plan, label: string, colour: string, x: number, y: number): Layer {
  const [begins, there] = [labels![`to ${label}`]!, labels![label]!];
  const clear = `${colour}00`;
  return {
    draw: [{ path: oval(0, 0, 100), fill: shades([0, 0, 0], [0, 0, 100], colour, [0.45, colour], clear) }],
    x,
    y,
    scale: 3,
    opacity: 0,
    from: begins,
    to: there - 1,
    keys: {
      // All of the stage, however far from the middle.
      [begins + brightest]: { scale: 17, opacity: 0.8 },
      [there]: { scale: 17, opacity: 0 },
    },
  };
}
