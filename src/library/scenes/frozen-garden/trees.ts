// The trees of the frozen garden: saplings until Zaveda makes them grow, each in its own time, and the bough full of blossoms
// that hangs into the picture.

import type { Key, Layer } from '../../../kit/plan.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { glow, grows, sparkle } from './growing.ts';

const last = 49;

/** It stands on its foot. Some wait until others have begun, and one is grown long before them. */
const tree = (
  show: string,
  [pivotX, pivotY]: readonly [number, number],
  sapling: Layer,
  grown: Key,
  [from, until] = [0, last],
): Layer => grows({ show, pivotX, pivotY, ...sapling }, from, grown, until);

clip('trtrhy', {
  layers: [
    sparkle(207.2, 36.7, 0.377),
    sparkle(440.6, 53.1, 0.461),
    sparkle(336.3, 46.4, 0.461),
    sparkle(-176.6, 38, 0.377),
    sparkle(-397.4, 87, 0.461),
    sparkle(-289.3, 26.7, 0.461),
    sparkle(26.3, 39.8, 0.264),
    tree('rttrttrtwww', [-58, 20.1], { x: -500.3, y: 129.7, scale: 0.432 }, { x: -495.3, y: 121.6 }),
    tree(
      'rtrhuyujk',
      [75.4, 36.4],
      { x: -143, y: 47.3, scale: 0.309, keys: { 24: { x: -125.8 } } },
      { x: -100.3, y: 35.1 },
      [24, last],
    ),
    tree(
      'grtijiytyt',
      [-42.9, 52.7],
      { x: 272.7, y: 39.2, scale: 0.193, keys: { [last]: { x: 199.7, y: 14.3 } } },
      { x: 236.5, y: 28.5 },
      [0, 24],
    ),
    tree('tyutyt56', [-47.9, 78], { x: 334, y: 74, scale: 0.274 }, { x: 271.1, y: 64.6 }, [24, last]),
    tree(
      'yuyuyu7yu',
      [99.3, 113.1],
      { x: -340.7, y: 92.8, scale: 0.399, keys: { 20: { x: -335.9 } } },
      { x: -328.2, y: 84.6 },
      [20, last],
    ),
    tree('trtrtrhhg', [18.8, 52.7], { x: -308.1, y: 14.3, scale: 0.277 }, { x: -286, y: 40, scale: 1.3 }),
    tree('rtrtrthjyy', [-233.9, 77.9], { x: -522.6, y: 139.4, scaleX: 0.918, scaleY: 0.753 }, { y: 136.8 }),
    tree('dfdff', [2.5, 33.9], { x: 27.4, y: 59.6, scaleY: 0.561 }, {}),
    tree('rtrtt', [222.6, 36.5], { x: 555.1, y: 88.4, scaleX: 0.889, scaleY: 0.753 }, { x: 545.8, scaleX: 1.04 }),
    glow(-420, 40, 4.6, 10),
    glow(-110, 20, 3, 16),
    glow(250, 20, 4, 22),
    glow(500, 40, 4, 25),
  ],
  scripts: { 0: waits, [last]: stopHere },
});

/** Blossoms hang from a bough that comes in from above the stage, so they grow downwards. */
const blossoms = { show: 'fgfgfgfg', y: -27, pivotY: 45 };
clip('tyty6565', {
  layers: [
    { ...blossoms, scaleX: 0.655, scaleY: 0.689, keys: { 19: { y: -6.6, scaleX: 0.75, scaleY: 0.8 } } },
    {
      show: 'wisteriaBough',
      pivotX: 270,
      pivotY: 210,
      y: -87.6,
      scale: 0.483,
      keys: { 19: { y: -76.9, scale: 0.555 } },
    },
    {
      ...blossoms,
      scaleX: 0.402,
      scaleY: 0.663,
      opacity: 0.512,
      keys: { 19: { y: -6.3, scaleX: 0.46, scaleY: 0.77 } },
    },
  ],
  scripts: { 0: waits, 19: stopHere },
});
