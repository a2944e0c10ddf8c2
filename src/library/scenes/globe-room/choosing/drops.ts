// Drops of the juice that Tivvy has had, in its colour: at her mouth, and on her picture in the bubble.

import { oval } from '../../../../kit/path.ts';
import type { Layer, Plan } from '../../../../kit/plan.ts';
import { clip } from '../../../symbols.ts';

const colours = ['#f0a21c', '#ee7440', '#7a4630', '#e8487a', '#74b834', '#8a48cc'];
export const splash = 'M6 6C10 1 18 2 20 7C26 8 27 15 22 18C22 24 14 27 10 23C3 23 1 16 5 13C2 11 3 7 6 6z';
const drop = (fill: string): Layer => ({
  draw: [
    { path: splash, fill },
    { path: oval(12, 10, 4.5, 3), fill: 'rgba(255,255,255,0.5)' },
  ],
  opacity: 0.76,
});
clip('dropOfJuice', {
  // None is seen before it has its colour.
  pages: { dry: null, ...Object.fromEntries(colours.map((colour, juice) => [`Juice${juice + 1}`, drop(colour)])) },
});

export const splashed = (...places: readonly Layer[]): Plan & { layers: readonly Layer[] } => ({
  layers: places.map((place, drop) => ({ name: `drop${drop}`, show: 'dropOfJuice', ...place })),
  scripts: {
    0: (me, { currentJuice }) => {
      for (const drop of places.keys()) me.part(`drop${drop}`).stopAt(currentJuice);
    },
  },
});
