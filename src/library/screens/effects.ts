// Small wonders that several scenes place: a burst of stars, dust in the wind, glitter, and the star of a high five.

import { times } from '../../kit/list.ts';
import { radians } from '../../kit/matrix.ts';
import type { Layer } from '../../kit/plan.ts';
import { inStep } from '../characters/figure.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

// The stars into which something bursts

/** Whoever shows them shrinks them about this point. */
const middle = { x: -422, y: 372 };

export const burstOfStars = '_2130201poesmokecompcopy';
clip(burstOfStars, {
  layers: times(7, (index): Layer => {
    const [angle, far] = [radians((index / 7) * 360 - 90), index % 2 ? 225 : 290];
    const [x, y] = [far * Math.cos(angle), far * Math.sin(angle)];
    return {
      show: 'golden-star',
      centred: true,
      ...middle,
      scale: 2,
      to: 12,
      keys: {
        5: { x: middle.x + x, y: middle.y + y, scale: 3.6, turn: 40, ease: 0.7 },
        12: { x: middle.x + 1.3 * x, y: middle.y + 1.3 * y, scale: 0, turn: 110 },
      },
    };
  }),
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
