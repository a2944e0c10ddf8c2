// The alarm clock on Tivvy's bedside table. When it rings, it jumps for joy.

import type { Layer, Plan } from '../../../kit/plan.ts';
import { type Build, type Moves, pose } from '../../characters/rig.ts';
import { clip } from '../../symbols.ts';
import { place } from '../places.ts';
import { thing } from './props.ts';

/** At seven o'clock. */
const clock: Build = {
  handle: { show: 'ggrrerre', x: 2, y: -40.3, rides: 'body' },
  leftBell: { show: 'sdwefgr', x: -18, y: -22.5, rides: 'body' },
  shortHand: {
    show: 'httyyt',
    x: 13.9,
    y: 8.5,
    pivotX: -7.1,
    pivotY: -1,
    scaleY: 0.781,
    skewX: -122,
    skewY: 58,
    rides: 'body',
  },
  longHand: {
    show: 'dsdswmm',
    x: 14.3,
    y: 8.4,
    pivotX: 6.3,
    pivotY: -1.6,
    scaleX: 1.124,
    skewX: -116.4,
    skewY: 63.6,
    rides: 'body',
  },
  body: { show: 'bfgfger', x: 8.2, y: 40.4, pivotX: 2, pivotY: 29 },
  rightBell: { show: 'uyujjkrtr', x: 25.4, y: -25.6, rides: 'body' },
  shadow: { show: 'Symbol15', x: -2.7, y: 40.4 },
};

const inTheAir = { x: 8.4, y: -1.5, scale: 0.65 };
const shadow: Moves = {
  0: {},
  4: { shadow: inTheAir },
  12: { shadow: inTheAir },
  16: {},
  20: { shadow: inTheAir },
  28: { shadow: inTheAir },
  31: {},
};

/** Up with a long neck, rattling to both sides, and down again; then once more. */
const [leans, left, right] = [
  { x: -5.2, y: -8.4, scaleY: 1.12, turn: 14.7 },
  { x: 1.2, y: -11.2, scaleY: 1.12, turn: -7.4 },
  { x: -2.1, y: -9.9, scaleY: 1.12, turn: 3.5 },
];
const hops: Moves = {
  0: {},
  4: { body: { ...leans, ease: 1 } },
  6: { body: left },
  8: { body: right },
  10: { body: left },
  12: { body: leans },
  16: { body: { y: -0.5, scaleY: 0.93, turn: -9.7, ease: -1 } },
  20: { body: { x: -4.1, y: -7.5, scaleY: 1.12, turn: -8, ease: 1 } },
  22: { body: { x: -6.1, y: -9.9, scaleY: 1.12, turn: 3.5, ease: -1 } },
  24: { body: { x: -3.4, y: -11.2, scaleY: 1.12, turn: -7.4 } },
  26: { body: { x: -5.6, y: -9.9, scaleY: 1.12, turn: 3.5 } },
  28: { body: { x: -4.1, y: -7.5, scaleY: 1.12, turn: -8 } },
  31: { body: { ease: -1 } },
};

const bounds: Plan['bounds'] = [-42.9, -51.3, 85.8, 105.4];
clip('gfggrtrt', () => ({ layers: pose(clock, {}, hops, shadow), bounds }));

/** Bedtime: it is nine o'clock. */
clip('clockInTheEvening', () => ({ layers: pose(clock, {}, { 0: { shortHand: { turn: -60 } } }), bounds }));

const onTheTable: Layer = { x: 0.1, pivotX: -0.1, scale: 0.651, skewY: 180 };
clip(
  'mc_clock',
  thing({
    layers: [
      place(0, 0, 76, 76),
      { ...onTheTable, show: 'clockInTheEvening', to: 0 },
      { ...onTheTable, show: 'gfggrtrt', from: 1, keys: { 2: { mode: 'single' } } },
    ],
    bounds: [-27.9, -33.4, 55.8, 68.6],
  }),
);
