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

const colours = ['#f0a21c', '#ee7440', '#7a4630', '#e8487a', '#74b834', '#8a48cc'];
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

/** As much as she could not swallow. It lies behind her mouth, whose middle is (0, 0). */
const smeared =
  'M-27-5C-32-11-25-16.500-17-14.500C-12-18-5-16.500-1-14.500C4-18 12-17.500 16-14C24-17 32-10 27-5C30-1 30 4 28.500 9C27.500 13.500 22 13 22 9C20 17 9 20 1 19C-8 20-18 18-21 12C-21.500 18-28 18.500-28 13C-28.500 6-31 0-27-5z';
inAllColours(
  'juiceRoundMouth',
  `${smeared}${oval(-37, -5, 2.8)}${oval(35, -12, 2.3)}${oval(-35, 4, 1.7)}`,
  'M-24-10Q-19-14-14-12Q-19-11-24-10zM10-12.500Q15-15 20-12.500Q15-11.500 10-12.500z',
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
