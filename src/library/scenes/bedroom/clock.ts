// The alarm clock on Tivvy's bedside table. When it rings, it jumps for joy.

import type { Layer, Plan } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import type { Build, Moves } from '../../characters/figure.ts';
import { pose } from '../../characters/rig.ts';
import { clip } from '../../symbols.ts';
import { place, thing } from '../places.ts';

/** At seven o'clock. */
const clock: Build = {
  handle: { show: 'ggrrerre', x: 2, y: -40.3, rides: 'body' },
  leftBell: { show: 'sdwefgr', x: -18, y: -22.5, rides: 'body' },
  shortHand: { show: 'httyyt', x: 14, y: 8, pivotX: -7, scaleY: 0.78, skewX: -122, skewY: 58, rides: 'body' },
  longHand: { show: 'dsdswmm', x: 14, y: 9, pivotX: 6, scaleX: 1.12, skewX: -116, skewY: 64, rides: 'body' },
  body: { show: 'bfgfger', x: 8.2, y: 40.4, pivotX: 2, pivotY: 29 },
  rightBell: { show: 'uyujjkrtr', x: 25.4, y: -25.6, rides: 'body' },
  shadow: { show: 'Symbol15', x: -2.7, y: 40.4 },
};

/** Up with a long neck, rattling to both sides. */
const inTheAir = (x: number, y: number, turn: number, ease = 0): Moves[number] => ({
  body: { x, y, scaleY: 1.12, turn, ease },
  shadow: { x: 8.4, y: -1.5, scale: 0.65 },
});
/**
 * There are two leaps, from 4 to 12 and from 20 to 28, with a landing on 16 that presses the clock
 * down to 0.93. Bells, handle and hands ride on the body, so only body and shadow are moved. The
 * last key brings it back to where it began.
 */
const hops: Moves = {
  0: {},
  4: inTheAir(-5.2, -8.4, 14.7, 1),
  6: inTheAir(1.2, -11.2, -7.4),
  8: inTheAir(-2.1, -9.9, 3.5),
  10: inTheAir(1.2, -11.2, -7.4),
  12: inTheAir(-5.2, -8.4, 14.7),
  16: { body: { y: -0.5, scaleY: 0.93, turn: -9.7, ease: -1 } },
  20: inTheAir(-4.1, -7.5, -8, 1),
  22: inTheAir(-6.1, -9.9, 3.5, -1),
  24: inTheAir(-3.4, -11.2, -7.4),
  26: inTheAir(-5.6, -9.9, 3.5),
  28: inTheAir(-4.1, -7.5, -8),
  31: { body: { ease: -1 } },
};

/**
 * Left, top, width and height, shared by the ringing clock and the one in the evening.
 */
const bounds: Plan['bounds'] = [-42.9, -51.3, 85.8, 105.4];
clip('gfggrtrt', () => ({ layers: pose(clock, {}, hops), bounds }));

/** Bedtime: it is nine o'clock. */
clip('clockInTheEvening', () => ({ layers: pose(clock, {}, { 0: { shortHand: { turn: -60 } } }), bounds }));

/**
 * The clock is shown mirrored, so its hands run backwards in its own clip: the two hours from
 * seven to nine are 60 degrees, told there as -60.
 */
const onTheTable: Layer = { scale: 0.651, skewY: 180 };
// The bounds are those of the clock times 0.651: 85.8 becomes 55.8 and 105.4 becomes 68.6. Whoever
// changes the scale has to change them, too.
thing('mc_clock', {
  layers: [
    place(0, 0, 76, 76),
    { ...onTheTable, show: 'clockInTheEvening', ...only(0) },
    { ...onTheTable, show: 'gfggrtrt', from: 1, keys: { 2: { mode: 'single' } } },
  ],
  bounds: [-27.9, -33.4, 55.8, 68.6],
});
