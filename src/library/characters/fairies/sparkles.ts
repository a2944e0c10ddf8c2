// The cloud of sparkles that a flying fairy trails behind her.
import type { Layer, Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

/** One sparkle: a star grows and goes out, and a second one grows beside it and stays. */
clip('fgfgmmmsas', {
  layers: [
    { show: 'dfddnnnna', from: 9, y: -3.3, scale: 0.098, keys: { 21: { x: -1.9, y: -2.2, scale: 0.29 } } },
    { show: 'dfddnnnna', to: 13, scale: 0.098, keys: { 13: { y: 2.3, scale: 0.29 } } },
  ],
});

/** Sparkles that are turned alike: where each lies and how far it has come when the burst begins. */
const sparkles = (turned: Numbers, ...each: readonly (readonly [x: number, y: number, start: number])[]): Layer[] =>
  each.map(([x, y, start]) => ({ show: 'fgfgmmmsas', mode: 'synched', loop: false, x, y, start, ...turned }));

clip('gffgfgfkjkww', {
  frames: 17,
  layers: [
    ...sparkles(
      { scale: 0.812, skewY: 180 },
      [-9.8, 2.4, 1],
      [-5.4, -3.6, 1],
      [0.8, 3.9, 1],
      [6.2, -1.2, 1],
      [-2.6, -0.4, 7],
      [9.4, 2.8, 14],
    ),
    ...sparkles({ scale: 0.812, turn: 111 }, [-7.4, -1.6, 1], [-0.8, -4.9, 3], [4.4, 1.6, 6], [10.6, -2.2, 9]),
    ...sparkles(
      { skewX: -111, skewY: 69 },
      [-11.2, -0.6, 1],
      [-4.2, 4.6, 3],
      [2.4, -2.4, 6],
      [7.6, 4.2, 9],
      [-8.2, 4.4, 21],
      [5.6, -4.6, 21],
    ),
    ...sparkles(
      {},
      [-6.4, 0.8, 1],
      [-1.6, 2.2, 1],
      [3.4, 5.2, 1],
      [8.6, 0.2, 1],
      [-3.4, -5.4, 7],
      [0.2, 0.4, 14],
      [11.4, 0.8, 15],
      [-10.2, -3.2, 19],
    ),
  ],
});

clip('uyuy7jjjy', {
  layers: [
    { show: 'gffgfgfkjkww', x: 52.2, y: -1.8, scale: 6.744, skewX: 180 },
    { show: 'gffgfgfkjkww', x: 64.1, y: 25.2, scaleX: 14.888, scaleY: 16.232 },
  ],
});
