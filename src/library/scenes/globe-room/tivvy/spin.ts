// Tivvy bends her knees, spins about herself twice, out to the left and forward, and stands in front of the globe. She turns so
// quickly that each view of her is seen for a moment only.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import { inStep, type Move, still } from '../../../characters/figure.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, pose } from '../../../characters/rig.ts';
import { inOwnDress } from '../../../characters/tivvy.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

// She winds up and unwinds.

const low: Readonly<Record<string, Move>> = {
  head: { turn: -7.7, x: -10, y: 17, ease: 1 },
  body: { y: 8, scaleX: 1.21, scaleY: 1.03, ease: 1 },
  dress: { y: 7.4, scaleX: 1.01, scaleY: 0.97, ease: 1 },
  rightArm: { turn: -8, ease: 1 },
  leftArm: { turn: 14, ease: 1 },
  rightForearm: { turn: -74, ease: 1 },
  leftForearm: { turn: 58, ease: 1 },
  ...both('Thigh', { turn: 12, ease: 1 }),
  ...both('Leg', { turn: -8, scaleY: 0.94, ease: 1 }),
  ...both('Foot', { x: 0, y: 0, turn: 0, ease: 1 }),
};
const flungOut: Readonly<Record<string, Move>> = {
  head: { turn: 6 },
  ...both('Arm', { turn: 30 }),
  ...both('Forearm', { turn: 74 }),
};
clip('bodyBabypose', () => ({
  layers: pose(
    inOwnDress,
    { lips: { shows: { 0: still(mouth.laughing), 4: still(mouth.closed), 12: still(mouth.laughing) } } },
    { 0: {}, 7: low, 10: low, 15: flungOut },
  ),
}));

// One picture for each side of her; the other half of the round is the same in a mirror.

clips(['bodyBaby34watchtablecopy', 'bodyBaby34watchtablecopy3'], { layers: [{ show: 'bodyBaby34watchtablecopy2' }] });

const [front, aside, away, back, awayBack, asideBack] = [
  { show: 'bodyBabypose', ...still(15), y: 23, scale: 0.93 },
  { show: 'bodyBaby34watchtablecopy', y: 10.8 },
  { show: 'fdfdtte', y: 23 },
  { show: 'bodyBabybacknormal1copy', y: 17.6 },
  { show: 'fdfdtte', y: 23, skewY: 180 },
  { show: 'bodyBaby34watchtablecopy3', y: 10.8, skewY: 180 },
] as const satisfies readonly Layer[];
/** From which frame on each is seen. Like every dancer she whips her head round: we see her face for long, the back of her head for
 * a blink. */
const turns: readonly (readonly [frame: number, view: Layer & { y: number }])[] = [
  [16, aside],
  [19, away],
  [20, back],
  [21, awayBack],
  [22, asideBack],
  [25, front],
  [27, aside],
  [29, away],
  [30, back],
  [31, awayBack],
  [32, asideBack],
];
/** On her way she comes nearer to the height of her place at the globe. */
const middle = (frame: number) => ({ x: 125 + (frame - 16) * 0.3, y: 262 - (frame - 16) * 2.1 });
clip('gfgf', {
  frames: 36,
  pages: {
    0: { show: 'bodyBabypose', ...inStep(), x: 124.8, y: 247 },
    ...Object.fromEntries(
      turns.map(([frame, view]) => {
        const { x, y } = middle(frame);
        return [frame, { ...view, x, y: y + view.y }];
      }),
    ),
  },
  labels: { playA: 15, b1: 16 },
});

/** Her way: by frame, x, y and how large she is; then the same for her shadow, which has two sizes. */
const way: readonly (readonly [frame: number, x: number, y: number, scale: number])[] = [
  [14, 0.3, -15.9, 1],
  [16, -64, -29.7, 1.03],
  [18, -128.7, -39.2, 1.07],
  [20, -194.2, -37.9, 1.1],
  [22, -256.3, -19, 1.14],
  [24, -287, 31.5, 1.17],
  [26, -236.1, 73.1, 1.21],
  [28, -173.2, 95.7, 1.24],
  [30, -108.4, 111.1, 1.28],
  [32, -43.1, 122.3, 1.31],
  [33, -9.9, 125.8, 1.33],
];
const shadow: readonly (readonly [frame: number, x: number, y: number, scaleX: number, scaleY?: number])[] = [
  [2, -5.6, 216.9, 1.02, 0.99],
  [6, -5.6, 217.5, 1.07, 0.98],
  [10, -5.6, 218, 0.98, 0.94],
  [14, -5.6, 218.4, 0.9],
  [16, -66.5, 208.4, 0.93],
  [18, -128, 205.3, 0.95],
  [20, -188.6, 214.5, 0.98],
  [22, -239.7, 248.3, 1.01],
  [24, -269.8, 301, 1.03],
  [26, -251.6, 356.3, 1.06],
  [28, -197.7, 391, 1.09],
  [30, -140.8, 417.9, 1.12],
  [32, -78.6, 431, 1.14],
  [34, -15.7, 434.9, 1.17],
];
const along = (steps: readonly (readonly [frame: number, x: number, y: number, scaleX: number, scaleY?: number])[]) =>
  Object.fromEntries(
    steps.map(([frame, x, y, scaleX, scaleY = scaleX]): [number, Key] => [frame, { x, y, scaleX, scaleY }]),
  );

clip('mc_spinning_come_in_front_step4', {
  layers: [
    { show: 'gfgf', x: 0.3, y: -15.9, pivotX: 131, pivotY: 249.2, keys: along(way) },
    { show: shadows.tivvy, x: -5.6, y: 216.9, keys: along(shadow) },
  ],
  scripts: {
    9: sounds('Spin_Frondisel', 'spinSND', true),
    34: ends((game) => game.spinDone()),
  },
});

// Her legs, turned like that

clip('babylegL', { pages: { 0: null, 5: { show: '_325', x: -6, y: -8, scale: 0.3 } } });
clip('legfull01d', {
  layers: [
    { show: 'B_leg2copyewe', x: -10.7, y: -4.6, scaleX: 1.053, scaleY: 1.055, skewX: -8.7, skewY: -10.2 },
    { show: 'B_leg1copyew', x: 1.1, y: -61, scaleX: 1.165, scaleY: 1.14, skewX: -42.3, skewY: -48.2 },
  ],
});
