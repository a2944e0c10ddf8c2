// The trees of the frozen garden: saplings until Zaveda makes them grow, each in its own time, and the bough full of blossoms
// that hangs into the picture.

import type { Key, Layer } from '../../../kit/plan.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { glow } from './glow.ts';

const last = 49;

/** A sapling about its foot, and how it grows. Whatever shoots up is a little too large at first. */
const tree = (
  show: string,
  [pivotX, pivotY]: readonly [x: number, y: number],
  sapling: Key,
  keys: Readonly<Record<number, Key>>,
): Layer => ({ show, pivotX, pivotY, ...sapling, keys });

const sparkle = (x: number, y: number, scale: number, mirrored = false): Layer => ({
  show: 'gfgfgfiooi',
  x,
  y,
  scale,
  pivotX: 2.5,
  ...(mirrored && { skewY: 180 }),
  from: 2,
  to: 48,
});

clip('trtrhy', {
  frames: last + 1,
  layers: [
    sparkle(207.2, 36.7, 0.377, true),
    sparkle(440.6, 53.1, 0.461, true),
    sparkle(336.3, 46.4, 0.461, true),
    sparkle(-176.6, 38, 0.377),
    sparkle(-397.4, 87, 0.461),
    sparkle(-289.3, 26.7, 0.461),
    sparkle(26.3, 39.8, 0.264),
    tree(
      'rttrttrtwww',
      [-58, 20.1],
      { x: -500.3, y: 129.7, scale: 0.432 },
      { [last]: { x: -495.3, y: 121.6, scale: 1 } },
    ),
    tree(
      'rtrhuyujk',
      [75.4, 36.4],
      { x: -143, y: 47.3, scale: 0.309 },
      { 24: { x: -125.8, y: 42.6 }, 44: { x: -104, y: 36, scale: 1.08 }, [last]: { x: -100.3, y: 35.1, scale: 1 } },
    ),
    tree(
      'grtijiytyt',
      [-42.9, 52.7],
      { x: 272.7, y: 39.2, scale: 0.193 },
      { 20: { x: 242, y: 30, scale: 1.08 }, 24: { x: 236.5, y: 28.5, scale: 1 }, [last]: { x: 199.7, y: 14.3 } },
    ),
    tree(
      'tyutyt56',
      [-47.9, 78],
      { x: 334, y: 74, scale: 0.274 },
      { 24: {}, 44: { x: 280, y: 66, scale: 1.08 }, [last]: { x: 271.1, y: 64.6, scale: 1 } },
    ),
    tree(
      'yuyuyu7yu',
      [99.3, 113.1],
      { x: -340.7, y: 92.8, scale: 0.399 },
      { 20: { x: -335.9, y: 89.6 }, 44: { x: -329, y: 85, scale: 1.06 }, [last]: { x: -328.2, y: 84.6, scale: 1 } },
    ),
    tree(
      'trtrtrhhg',
      [18.8, 52.7],
      { x: -308.1, y: 14.3, scale: 0.277 },
      { [last]: { x: -288.6, y: -18.1, scale: 1 } },
    ),
    tree(
      'rtrtrthjyy',
      [-233.9, 77.9],
      { x: -522.6, y: 139.4, scaleX: 0.918, scaleY: 0.753, skewY: -2.3 },
      { [last]: { x: -522.5, y: 136.8, scale: 1, skewY: 0 } },
    ),
    tree('dfdff', [2.5, 33.9], { x: 27.4, y: 59.6, scaleY: 0.561 }, { [last]: { scaleY: 1 } }),
    tree(
      'rtrtt',
      [222.6, 36.5],
      { x: 555.1, y: 88.4, scaleX: 0.889, scaleY: 0.753 },
      { [last]: { x: 545.8, y: 86.1, scaleX: 1.04, scaleY: 1 } },
    ),
    glow(-420, 40, 4.6, 10),
    glow(-110, 20, 3, 16),
    glow(250, 20, 4, 22),
    glow(500, 40, 4, 25),
  ],
  scripts: { 0: waits, [last]: stopHere },
});

/** It hangs from above the stage, so it grows downwards. */
const crown = (scaleX: number, scaleY: number, end: Key, opacity = 1): Layer => ({
  show: 'fgfgfgfg',
  y: -27,
  pivotY: 45,
  scaleX,
  scaleY,
  opacity,
  keys: { 19: end },
});
clip('tyty6565', {
  layers: [
    crown(0.655, 0.689, { y: -6.6, scaleX: 0.75, scaleY: 0.8 }),
    crown(0.402, 0.663, { y: -6.3, scaleX: 0.46, scaleY: 0.77 }, 0.512),
  ],
  scripts: { 0: waits, 19: stopHere },
});
