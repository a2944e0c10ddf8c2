// Small wonders that several scenes place: a puff of smoke, dust in the wind, and glitter.

import type { Layer } from '../../kit/plan.ts';
import { type Outline, oval } from '../../kit/still.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

// The puff

/** Whoever shows the puff shrinks it about this point. */
const [middleX, middleY] = [-422, 372];

/** A ring of soft balls around the middle, each a little different from its neighbour. */
const ring = (reach: number, radius: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI + 0.4;
    const wild = index % 2 ? 1 : 0.84;
    return oval(Math.cos(angle) * reach * wild * 1.25, Math.sin(angle) * reach * wild * 0.9, radius * (1.8 - wild));
  }).join('');

const drawnAt = { x: middleX, y: middleY };
const fleck = (x: number, y: number, fill: string): Outline => ({ path: oval(x, y, 11), fill, ...drawnAt });

/** Light smoke over its own blue shade, lit from the upper left, and two flecks of dust thrown out of it. */
const smoke = (reach: number, radius: number, flecks: number): readonly Outline[] => {
  const middle = (size: number) => (reach < 130 ? oval(0, 0, reach * size) : '');
  return [
    { path: ring(reach, radius, 9) + middle(1.1), fill: '#4AB3E2', ...drawnAt },
    {
      path: ring(reach, radius * 0.8, 9) + middle(1),
      fill: '#8EDCFF',
      x: middleX - radius * 0.12,
      y: middleY - radius * 0.18,
    },
    fleck(flecks, -flecks * 0.62, '#D4D2C7'),
    fleck(-flecks, flecks * 0.45, '#C4C1AC'),
  ];
};

clip('_2130201poesmokecompcopy', {
  layers: [
    {
      to: 12,
      draw: smoke(92, 92, 196),
      keys: {
        3: { draw: smoke(140, 78, 226) },
        6: { draw: smoke(172, 52, 252) },
        10: { draw: [{ path: ring(196, 27, 9), fill: '#8EDCFF', ...drawnAt }] },
      },
    },
  ],
  bounds: [-750.3, 100.5, 591.9, 439],
  scripts: { 13: stopHere },
});

// The dust

clip('dust', {
  layers: [
    {
      show: 'mc_clowd_01',
      x: -325.8,
      y: -39.4,
      scaleX: 0.84,
      scaleY: 5.734,
      skewY: 180,
      pivotX: 449.4,
      pivotY: 74.7,
      opacity: 0.301,
      keys: { 6: { x: -1309.9 } },
    },
  ],
  bounds: [-1038, -439, 2129.1, 727.3],
});

// The glitter

/** Two small stars grow and vanish one after the other. */
clip('fgfgmmm', {
  frames: 45,
  layers: [
    { show: 'dfddnnnn', y: -3.3, scale: 0.098, from: 15, to: 34, keys: { 34: { x: -1.9, y: -2.2, scale: 0.29 } } },
    { show: 'dfddnnnn', scale: 0.098, to: 19, keys: { 19: { y: 2.3, scale: 0.29 } } },
  ],
  bounds: [-0.2, -0.2, 0.4, 0.4],
});

/** Where each twinkle lies, how far it has come at the start, and whether it drifts the other way. */
const twinkles: readonly (readonly [x: number, y: number, start: number, turned?: 'turned'])[] = [
  [3.2, -2.9, 1],
  [-9.1, -2.9, 1],
  [6.5, -0.1, 6, 'turned'],
  [5.7, 3.6, 22, 'turned'],
  [-10, -6.7, 9, 'turned'],
  [8.1, -4.2, 29, 'turned'],
  [2.3, -6.2, 3, 'turned'],
  [-1.8, 1.7, 1, 'turned'],
  [-0.8, 5.5, 1],
  [-7, 3.5, 7],
  [-3.2, -5, 1],
  [-5.3, -0.4, 14],
  [-12.5, 3.5, 15],
  [0, -1, 19],
];
const inStep = { mode: 'synched', loop: false } as const;

clip('gffgfgfkjk', {
  frames: 35,
  layers: twinkles.map(
    ([x, y, start, turned]): Layer => ({
      show: 'fgfgmmm',
      ...inStep,
      x,
      y,
      start,
      ...(turned && { skewX: -111, skewY: 69 }),
    }),
  ),
  bounds: [-13, -7.5, 20.7, 13.4],
});

/** Two waves of twinkles, 16 frames apart. */
const wave = { show: 'gffgfgfkjk', ...inStep, x: 35.4, y: 12.3, scale: 13.218 };
clip('gfgfgfiooi', {
  frames: 35,
  layers: [{ ...wave, from: 19 }, { ...wave, start: 16, to: 18 }, wave],
  bounds: [-159.2, -100.5, 295.1, 219.7],
});
