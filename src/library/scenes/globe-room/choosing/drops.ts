// The juice that Tivvy has had, in its colour: it spurts out of the glass with her last gulp, stays round her mouth, and is seen
// on her picture in the bubble.

import { oval } from '../../../../kit/path.ts';
import type { Layer, Script } from '../../../../kit/plan.ts';
import { clip } from '../../../symbols.ts';

/** A frame script: parts are in the colour of what she drinks now. */
export const juicy =
  (...parts: readonly string[]): Script =>
  (me, { currentJuice }) => {
    for (const part of parts) me.part(part).stopAt(currentJuice);
  };

/** The juice and a darker tone, for its edge. */
const colours = [
  ['#ffbe2e', '#d98200'],
  ['#ff8a2b', '#cf5410'],
  ['#a5673f', '#6d3c1e'],
  ['#ff5c98', '#c02a6c'],
  ['#86cc3a', '#4c8c1c'],
  ['#9b58e0', '#6428a6'],
] as const;
const inAllColours = (name: string, juice: string, gloss: string) => {
  // Nothing is seen before it has its colour.
  const pages = Object.fromEntries(
    colours.map(([fill, line], index): [string, Layer] => [
      `Juice${index + 1}`,
      {
        draw: [
          { path: juice, fill, line, width: 1.3 },
          { path: gloss, fill: 'rgba(255,255,255,0.85)' },
        ],
      },
    ]),
  );
  clip(name, { pages: { dry: null, ...pages } });
};

export const splash = 'M6 6C10 1 18 2 20 7C26 8 27 15 22 18C22 24 14 27 10 23C3 23 1 16 5 13C2 11 3 7 6 6z';
inAllColours('dropOfJuice', splash, oval(12, 10, 4.5, 3));

/** As much as she could not swallow: a drop on one cheek, a trickle from the corner of her mouth, whose middle is (0, 0), and a
 * drop on her chin. Smeared or splashed all round it, juice would look like a rash, a sore or a beard. */
const leftOver = [
  'M-42-9C-40.500-3-33.500 0-33.500 6.500C-33.500 17.500-50.500 17.500-50.500 6.500C-50.500 0-43.500-3-42-9z',
  'M20-8C28-6 31 1 31 8C36 13 35 23 28.500 23.500C21.500 23 21.500 14 25 9C25 4 24 0 20-1z',
  'M3 17C4.500 21 8.500 23 8.500 27.500C8.500 33.500-1.500 33.500-1.500 27.500C-1.500 23 2 21 3 17z',
];
const gloss = [oval(-45.5, 5, 1.9, 3), oval(26.2, 15.5, 1.7, 2.8), oval(1.2, 26.5, 1.3, 2)];
inAllColours('juiceRoundMouth', leftOver.join(''), gloss.join(''));

/** With her last gulp it spurts out of the glass, up to the mouth at (0, 0), and lands where it stays. */
const [gulps, lands] = [20, 27];
const spurts = [
  [-42, 5, 0.7],
  [3, 26, 0.45],
  [28, 8, 0.6],
] as const;
clip('juiceSpurts', {
  frames: lands + 1,
  layers: spurts.map(([x, y, scale], drop) => ({
    name: `drop${drop}`,
    show: 'dropOfJuice',
    x: x * 0.2 - 4,
    y: 40,
    pivotX: 14,
    pivotY: 13,
    scale: 0.2,
    opacity: 0,
    keys: {
      [gulps + (drop % 2)]: { opacity: 0 },
      [gulps + 1 + (drop % 2)]: { opacity: 1 },
      [lands - 2 + (drop % 2)]: { x, y, scale, ease: 0.7 },
    },
  })),
  scripts: { [gulps - 1]: juicy(...spurts.map((_, drop) => `drop${drop}`)) },
});
