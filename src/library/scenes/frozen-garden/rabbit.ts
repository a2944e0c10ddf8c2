// The rabbit that comes when Dazoz plays: it hops in, jumps on the spot for joy, and hops off again.

import type { Key, Layer, Mask } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { type Build, hung, type Moves, pose, still } from '../../characters/rig.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// Its pieces

const picture = (show: string, scale = 0.3): Layer => ({ show, scale, centred: true });
clip('Mc_Rabbit_lip', album(9, [null, picture('_666'), picture('_667'), null]));
clip('Mc_Rabbit_frontleg', album(4, [picture('_665'), picture('_668'), null]));
clip('Mc_Rabbit_back_leg', album(3, [picture('_664'), null, picture('_669', 0.446)]));

const openings = 'M-36-6a13 15 0 1 0 26 0a13 15 0 1 0-26 0zM-2-6a13 15 0 1 0 26 0a13 15 0 1 0-26 0z';

/** Told from the middle of its face. `shut`: from which frame up to which other its lids are down; `gaze`: where it looks after
 * the first blink, until the next one is over. */
function rabbitEyes(
  shut: readonly (readonly [from: number, until: number])[],
  [gazeX, gazeY]: readonly [number, number],
) {
  const [, looks] = shut[0]!;
  const back = shut[1]?.[1];
  const lids: Record<number, Key> = {};
  const white: Record<number, Key> = {};
  for (const [from, until] of shut) {
    white[from] = { on: false };
    white[until] = { on: true };
    lids[from] = { on: true };
    lids[until] = { on: false };
  }
  const brow = (x: number, y: number, turn: number): Layer => ({
    show: 'Symbol196',
    x,
    y,
    turn,
    keys: Object.fromEntries(
      shut.flatMap(([from, until]): [number, Key][] => [
        [from, { y: y + 0.9, jump: true }],
        [until, { y, jump: true }],
      ]),
    ),
  });
  const pupil = (x: number, scale: number): Layer => ({
    show: 'Symbol199',
    x,
    y: -5,
    scale,
    mask: openings satisfies Mask,
    keys: {
      ...white,
      [looks]: { on: true, x: x + gazeX, y: -5 + gazeY, jump: true },
      ...(back && { [back]: { on: true, x, y: -5, jump: true } }),
    },
  });
  return {
    frames: 40,
    layers: [
      brow(-23, -24, 0),
      brow(13, -25, 12),
      pupil(-24, 0.882),
      pupil(10, 1),
      { show: 'Symbol198', x: -23, y: -6, keys: white },
      { show: 'Symbol198', x: 11, y: -6, skewY: 180, keys: white },
      { show: 'Symbol197', x: -23, y: -4, on: false, keys: lids },
      { show: 'Symbol197', x: 11, y: -4, skewY: 180, on: false, keys: lids },
    ],
  };
}
clip('Mc_Rabbit_eyes', rabbitEyes([[4, 7]], [0, 0.4]));
clip(
  'Mc_Rabbit_eyeslooking',
  rabbitEyes(
    [
      [9, 13],
      [35, 39],
    ],
    [-5.3, 0.4],
  ),
);

// How it jumps

const [mouth, paw, hindLeg, eyes] = [
  'Mc_Rabbit_lip',
  'Mc_Rabbit_frontleg',
  'Mc_Rabbit_back_leg',
  'Mc_Rabbit_eyeslooking',
];
/** It sits and looks at us over its shoulder. */
const rabbit: Build = {
  hindLeg: hung([50, 24], { ...still(), show: hindLeg, x: 42, y: 46, rides: 'body' }),
  leg: hung([-36, 42], { ...still(), show: paw, x: -42, y: 62, rides: 'body' }),
  ear: hung([-32, -48], { show: 'Mc_Rabbit_ear', x: -26, y: -56, turn: -8, rides: 'head' }),
  mouth: { ...still(1), show: mouth, x: -52, y: 1, rides: 'head' },
  eyes: { show: eyes, mode: 'synched', x: -46, y: -26, rides: 'head' },
  head: hung([-30, 4], { show: 'Mc_Rabbit_facecopy', x: -46, y: -26, rides: 'body' }),
  farEar: hung([-58, -48], { show: 'Mc_Rabbit_ear', x: -62, y: -56, skewX: 14, skewY: 194, rides: 'head' }),
  body: { ...still(), show: 'Mc_Rabbit_bodycopy', x: 6, y: 22 },
  farLeg: hung([-22, 40], { ...still(), show: paw, x: -26, y: 60, rides: 'body' }),
  tail: hung([58, 14], { show: 'Mc_Rabbit_teal', mode: 'synched', loop: false, x: 66, y: 4, turn: 18, rides: 'body' }),
  arm: { show: 'Mc_rabbit_arm', x: -44, y: 52, rides: 'body' },
  farHindLeg: hung([32, 24], { ...still(), show: hindLeg, x: 24, y: 44, rides: 'body' }),
  shadow: { show: 'shadow000', x: 2, y: 76, scaleX: 1.073, scaleY: 1.318 },
};
/** It looks on the ground and blinks in the air. */
const blinksFrom = (first: number) => ({ [first]: { show: 'Mc_Rabbit_eyes', mode: 'own', start: 0 } }) as const;
const looksFrom = (first: number) => ({ [first]: { show: eyes, mode: 'synched', start: 0 } }) as const;

const squashed = (sinks: number) => ({
  body: { y: sinks, scaleY: 0.88 },
  head: { x: -4, y: 17, turn: -4, scaleY: 0.92 },
  ear: { turn: 20 },
  farEar: { turn: -20 },
  leg: { y: 4, scaleY: 0.88 },
  farLeg: { y: 4, scaleY: 0.88 },
  arm: { y: 2, scaleY: 0.88 },
  hindLeg: { y: 3, scaleY: 0.89 },
  farHindLeg: { y: 3, scaleY: 0.89 },
  tail: { turn: -10 },
});
const crouches = { ...squashed(6), shadow: { scaleX: 0.96, scaleY: 1.18, opacity: 0.801 } };
const up = { ease: 1 };
const onTheSpot: Moves = {
  0: {},
  5: crouches,
  12: {
    body: { y: -126, scaleY: 1.09, ...up },
    head: { turn: 5, ...up },
    ear: { turn: -10, ...up },
    farEar: { turn: 10, ...up },
    leg: { scaleY: 1.43, turn: 10, ...up },
    farLeg: { scaleY: 1.39, turn: 6, ...up },
    arm: { scaleY: 1.3, turn: 8, ...up },
    hindLeg: { scaleY: 1.19, turn: -12, ...up },
    farHindLeg: { scaleY: 1.16, turn: -8, ...up },
    tail: { turn: 24, ...up },
    shadow: { scaleX: 0.86, scaleY: 1.05, opacity: 1 },
  },
  19: Object.fromEntries(Object.entries(crouches).map(([part, move]) => [part, { ...move, ease: -0.99 }])),
  24: {},
};
clip('Mc_rabbit_cyclejumpnew', () => ({
  layers: pose(
    rabbit,
    {
      mouth: { shows: { 5: still(2), 12: still(1), 19: still(2), 24: still(1) } },
      eyes: { shows: { ...blinksFrom(5), ...looksFrom(12), ...blinksFrom(19), ...looksFrom(24) } },
    },
    onTheSpot,
  ),
}));

/** Flat in the air: its paws reach forwards, its hind legs trail. */
const stretches = (height: number, lean: number) => ({
  leg: { x: -18, y: height - 20, turn: lean },
  farLeg: { x: -12, y: height - 14, turn: lean - 8 },
  hindLeg: { x: 18, y: height + 8, turn: lean - 46 },
  farHindLeg: { x: 20, y: height + 8, turn: lean - 54 },
});
clip('Mc_rabbit_cyclejumpD', () => ({
  layers: pose(
    rabbit,
    {
      mouth: { shows: { 5: still(2), 27: still(1) } },
      eyes: { shows: { ...blinksFrom(5), ...looksFrom(27) } },
      leg: { shows: { 9: still(1), 16: still() } },
      farLeg: { shows: { 9: still(1), 16: still() } },
      hindLeg: { shows: { 9: still(2), 13: still() } },
      farHindLeg: { shows: { 9: still(2), 13: still() } },
      arm: { shows: { 9: null, 22: { show: 'Mc_rabbit_arm' } } },
    },
    {
      0: {},
      5: { ...squashed(4), body: { x: 4, y: 4, scaleX: 0.94, turn: -6 }, shadow: { scaleX: 1, scaleY: 1.2 } },
      9: {
        body: { y: -80, scaleX: 1.1, turn: 14 },
        head: { turn: -10 },
        ear: { turn: 34 },
        farEar: { turn: 30 },
        ...stretches(-80, 14),
        tail: { turn: 30 },
        shadow: { scaleX: 0.85, scaleY: 1, opacity: 0.6 },
      },
      13: {
        body: { y: -100, scaleX: 1.08 },
        head: { turn: 0 },
        ear: { turn: 24 },
        farEar: { turn: 20 },
        ...stretches(-100, 4),
        tail: { turn: 14 },
        shadow: { scaleX: 0.7, scaleY: 0.87, opacity: 0.391 },
      },
      18: {
        body: { y: -62, turn: -14 },
        head: { turn: -15 },
        ear: { turn: 8 },
        farEar: { turn: 4 },
        leg: { turn: 20 },
        farLeg: { turn: 26 },
        hindLeg: { turn: -34 },
        farHindLeg: { turn: -38 },
        shadow: { scaleX: 0.86, scaleY: 1.05, opacity: 0.6 },
      },
      22: crouches,
      27: {},
    },
  ),
}));

// Its way. It only travels while it is in the air.

const hops: Layer = { show: 'Mc_rabbit_cyclejumpD', skewY: 180 };
const spot = { x: 10.8, y: 6.4 };
clip('Mc_Rabbitjumpsand', {
  frames: 132,
  labels: { going_out: 58 },
  layers: [
    {
      ...hops,
      mode: 'synched',
      x: -723.4,
      y: -43.7,
      scale: 0.831,
      to: 130,
      keys: {
        5: { start: 5 },
        22: { x: -379.7, y: -57.6, start: 22 },
        28: { start: 0 },
        33: { start: 5 },
        50: { ...spot, start: 22 },
        56: { start: 0 },
        57: { on: false },
        58: { on: true, start: 5 },
        75: { x: 354.4, y: -7.5, start: 22 },
        81: { start: 0 },
        86: { start: 5 },
        103: { x: 734, y: 54.8, scale: 0.8, start: 22, loop: false },
        112: { x: 726.9, y: 71.6, scale: 0.83, start: 5, jump: true },
        129: { x: 1407.7, y: 133.9, scale: 0.8, start: 22 },
      },
    },
    { show: 'Mc_rabbit_cyclejumpnew', ...spot, scale: 0.831, skewY: 180, from: 57, to: 57 },
  ],
  scripts: { 57: stopHere, 131: ends((game) => game.playPiccoloDone()) },
});

clip('Mc_Rabbit3sand', {
  layers: [{ name: 'r1', show: 'Mc_Rabbitjumpsand', x: -933.2, y: -5.7, scale: 1.249, skewY: 180 }],
});
