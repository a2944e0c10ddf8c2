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

const colours = ['#f0a21c', '#ee7440', '#a5673f', '#e8487a', '#74b834', '#8a48cc'];
const inAllColours = (name: string, juice: string, gloss: string) => {
  const inColour = (fill: string): Layer => ({
    draw: [
      { path: juice, fill },
      { path: gloss, fill: 'rgba(255,255,255,0.5)' },
    ],
    opacity: 0.7,
  });
  // Nothing is seen before it has its colour.
  const pages = Object.fromEntries(colours.map((colour, index) => [`Juice${index + 1}`, inColour(colour)]));
  clip(name, { pages: { dry: null, ...pages } });
};

export const splash = 'M6 6C10 1 18 2 20 7C26 8 27 15 22 18C22 24 14 27 10 23C3 23 1 16 5 13C2 11 3 7 6 6z';
inAllColours('dropOfJuice', splash, oval(12, 10, 4.5, 3));

/** As much as she could not swallow: smudges at both corners of her mouth, and a drop on her chin. All round it, brown juice would
 * look like a beard. It lies behind her mouth, whose middle is (0, 0). */
const smudges = [
  'M-28-6C-33-12-26-18-18-15.500C-13-20-4-18-3-13C-11-10-20-8-21 3C-21 11-27 17-30 11C-33 5-32-1-28-6z',
  'M9-13.500C15-19 26-17 29-10.500C34-5 33 3 29 7C26 10 22 8 22 3C21-5 18-9 9-10z',
  'M3 18.500C7 16 13 17 14 20.500C15 25 5 26 2.500 23.500C1 22 1 19.500 3 18.500z',
];
inAllColours(
  'juiceRoundMouth',
  `${smudges.join('')}${oval(-40, -4, 2.8)}${oval(38, -12, 2.3)}${oval(-37, 6, 1.7)}`,
  'M-25-11Q-20-15-15-13Q-20-12-25-11zM15-13.500Q20-15 24-11.500Q19-12.500 15-13.500z',
);

/** With her last gulp it spurts out of the glass, up to the mouth at (0, 0). */
const [gulps, lands] = [20, 27];
const drops = [
  [-33, -6, 0.5],
  [-14, -16, 0.42],
  [3, 4, 0.6],
  [17, -17, 0.46],
  [31, -3, 0.5],
] as const;
clip('juiceSpurts', {
  frames: lands + 1,
  layers: drops.map(([x, y, scale], drop) => ({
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
  scripts: { [gulps - 1]: juicy(...drops.map((_, drop) => `drop${drop}`)) },
});
