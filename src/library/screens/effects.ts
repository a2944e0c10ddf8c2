// Small wonders that several scenes place: a puff of smoke, dust in the wind, glitter, and the star of a high five.

import { times } from '../../kit/list.ts';
import { oval } from '../../kit/path.ts';
import type { Layer } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { inStep } from '../characters/figure.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

// The puff

/** Whoever shows the puff shrinks it about this point. */
const middle = { x: -422, y: 372 };

/** A ring of soft balls around the middle, each a little different from its neighbour. */
const ring = (reach: number, radius: number) =>
  times(9, (index) => {
    const angle = (index / 9) * 2 * Math.PI + 0.4;
    const wild = index % 2 ? 1 : 0.84;
    return oval(Math.cos(angle) * reach * wild * 1.25, Math.sin(angle) * reach * wild * 0.9, radius * (1.8 - wild));
  }).join('');

/** Light smoke over its own blue shade, lit from the upper left, and two flecks of dust thrown out of it. */
function smoke(reach: number, radius: number, flecks: number): readonly Outline[] {
  const ball = (size: number) => (reach < 130 ? oval(0, 0, reach * size) : '');
  const fleck = (x: number, y: number, fill: string): Outline => ({ path: oval(x, y, 11), fill, ...middle });
  return [
    { path: ring(reach, radius) + ball(1.1), fill: '#4AB3E2', ...middle },
    {
      path: ring(reach, radius * 0.8) + ball(1),
      fill: '#8EDCFF',
      x: middle.x - radius * 0.12,
      y: middle.y - radius * 0.18,
    },
    fleck(flecks, -flecks * 0.62, '#D4D2C7'),
    fleck(-flecks, flecks * 0.45, '#C4C1AC'),
  ];
}

export const puffOfSmoke = '_2130201poesmokecompcopy';
clip(puffOfSmoke, {
  layers: [
    {
      to: 12,
      draw: smoke(92, 92, 196),
      keys: {
        3: { draw: smoke(140, 78, 226) },
        6: { draw: smoke(172, 52, 252) },
        10: { draw: [{ path: ring(196, 27), fill: '#8EDCFF', ...middle }] },
      },
    },
  ],
  bounds: [-750.3, 100.5, 591.9, 439],
  scripts: { 13: stopHere },
});

clip('dust', {
  layers: [
    {
      show: 'mc_clowd_01',
      x: 51.7,
      y: -467.7,
      scaleX: 0.84,
      scaleY: 5.734,
      skewY: 180,
      opacity: 0.3,
      keys: { 6: { x: -932.4 } },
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

/** Where each twinkle lies, and how far it has come at the start. */
type Twinkle = readonly [x: number, y: number, start: number];
const twinkles = (turned: Layer, ...each: readonly Twinkle[]): Layer[] =>
  each.map(([x, y, start]) => ({ show: 'fgfgmmm', ...inStep(start), x, y, ...turned }));
const otherWay = { skewX: -111, skewY: 69 };
clip('gffgfgfkjk', {
  frames: 35,
  layers: [
    ...twinkles({}, [3.2, -2.9, 1], [-9.1, -2.9, 1], [-0.8, 5.5, 1], [-7, 3.5, 7]),
    ...twinkles({}, [-3.2, -5, 1], [-5.3, -0.4, 14], [-12.5, 3.5, 15], [0, -1, 19]),
    ...twinkles(otherWay, [6.5, -0.1, 6], [5.7, 3.6, 22], [-10, -6.7, 9]),
    ...twinkles(otherWay, [8.1, -4.2, 29], [2.3, -6.2, 3], [-1.8, 1.7, 1]),
  ],
  bounds: [-13, -7.5, 20.7, 13.4],
});

/** Two waves of twinkles, 16 frames apart. */
const wave = { show: 'gffgfgfkjk', ...inStep(), x: 35.4, y: 12.3, scale: 13.218 };
clip('gfgfgfiooi', {
  frames: 35,
  layers: [{ ...wave, from: 19 }, { ...wave, start: 16, to: 18 }, wave],
  bounds: [-159.2, -100.5, 295.1, 219.7],
});

// The high five: a star bursts round two palms that meet.

const star = times(20, (index) => {
  const [angle, far] = [(index / 20) * 2 * Math.PI + 0.16, index % 2 ? 25 : index % 4 ? 40 : 52];
  return `${index ? 'L' : 'M'}${(far * Math.cos(angle)).toFixed(1)} ${(far * 1.12 * Math.sin(angle)).toFixed(1)}`;
}).join('');
clip('star of the high five', {
  layers: [{ draw: [{ path: `${star}z`, fill: '#fffbe0', line: '#ffd83a', width: 9 }] }],
});
