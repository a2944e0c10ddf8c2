// Vir's dances in the contest: two rounds, each three times over. In the first one she is faultless, in the other she grows tired.
// What she does on her skates before and after them stands in vir-skates.ts.

import type { Pose } from '../../../characters/act.ts';
import { arms, legs } from '../../../characters/fairies/acts.ts';
import { changing } from '../../../characters/fairies/leaping.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { type Build, inStep, still } from '../../../characters/figure.ts';
import { pose, toAndFro } from '../../../characters/rig.ts';
import { turnByTurn } from '../../../keys.ts';
import { after, ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { shadow } from './vir.ts';

const { calm, smiling, speaking, sad, hurt } = mouths.vir;
const threeTimes = after(3, (game) => game.skateDanceDone(), 'loopCntM');

/** She stands in one piece, and from frame 1 on her legs move. */
export const fromStanding: Build = changing(vir, virSkating, { to: 0 }, { from: 1 });

/** Until it is her turn, and after it, she has a hand on her hip and her chin up. */
export const dares: Pose = { head: { turn: 8, x: -3, y: 1 }, ...arms([-19, 39, 62], [8, 16, 30]) };
/** Before and after it we see her from the front: she turns her head while she blinks. */
export const turnsHead = { ...inStep(7), loop: true };

/** One arm up, the other one out. */
const begins: Pose = { head: { y: -1.6 }, ...arms([-98, -118], [52, 60, 50]) };

clip('vinapose', () => ({
  layers: pose(
    fromStanding,
    { eyes: turnsHead, mouth: { shows: { 10: still(smiling) } } },
    {
      0: dares,
      5: {
        body: { y: 5, scaleY: 0.95 },
        head: { y: 3, turn: 3 },
        ...arms([-40, -24], [30, 16]),
        ...legs([-16, 12], [14, -14]),
      },
      10: { ...begins, body: {} },
    },
  ),
  scripts: {
    10: ends((game) => game.currentVir?.stopAt('vir_dance11')),
  },
}));

/** A kick to one side, with her arm high above it; then the same to the other. */
const kicks: Pose = {
  body: { turn: -4, y: -3 },
  head: { turn: -10.2, y: -2 },
  ...arms([-112, -128], [44, 50, 96]),
  ...legs([-40, -46, -34], []),
  wings: { turn: -6 },
};
const kicksBack: Pose = {
  body: { turn: 4, y: -3 },
  head: { turn: 12.5, y: -2 },
  ...arms([-50, -56, -100], [112, 128]),
  ...legs([], [36, 50, 40]),
  wings: { turn: 3 },
};
const eased = (to: Pose): Pose =>
  Object.fromEntries(Object.entries(to).map(([part, move]) => [part, { ...move, ease: 1 }]));
const kicking = 35;
clip('vinanormalcopy10', () => ({
  frames: kicking,
  byTurns: { count: 1, rounds: 3 },
  layers: pose(
    virSkating,
    { eyes: { [3 * kicking - 3]: turnsHead }, mouth: still(smiling) },
    {
      // The last time she has to be back in time.
      ...turnByTurn(kicking, [30, 30, 25], (until) => ({
        0: begins,
        7: eased(kicks),
        13: kicks,
        17: begins,
        24: eased(kicksBack),
        [until]: kicksBack,
      })),
      [3 * kicking - 1]: dares,
    },
  ),
  scripts: { 34: threeTimes },
}));

/** Her toes tap, and her arms are one long bow, to one side and to the other; between them she rises. Each time she is more tired:
 * her arms are lower, her head is heavier. */
const bow = (up: number): Pose => ({
  body: { turn: -6 },
  head: { turn: 9, y: 12 * (1 - up) - 2 },
  ...arms([-80 * up, -126 * up, -158 * up], [44 * up, 20, -8]),
});
const otherBow = (up: number): Pose => ({
  body: { turn: 6 },
  head: { turn: -9, y: 12 * (1 - up) - 2 },
  ...arms([-44 * up, -20, 8], [80 * up, 126 * up, 158 * up]),
});
const rises = (up: number): Pose => ({
  body: { y: -9 * up },
  head: { y: 8 * (1 - up) - 3 },
  ...arms([-112 * up, -132 * up, -128 * up], [112 * up, 132 * up, 128 * up]),
});
const sinks: Pose = { body: { y: 4, scaleY: 0.97 }, head: { turn: 4, y: 2 }, ...arms([-30, -14, 10], [30, 14, -10]) };
/** Out of breath: her shoulders go up and down. */
const pants = (y: number): Pose => ({
  body: { y: 3 + y, turn: -3 },
  head: { turn: -8, y: 12 + 2 * y },
  ...arms([-14, 4, 10], [16, -6, -12]),
});
/** One foot slips a little. */
const wobbles = (turn: number): Pose => ({
  body: { turn },
  head: { turn: -turn, y: 3 },
  ...arms([-58 - 2 * turn, -70], [58 - 2 * turn, 70]),
});
const taps = legs([-18, 16], [24, -30, -24]);
clip('vir bows and taps', () => ({
  layers: pose(
    virSkating,
    {
      eyes: { 0: turnsHead, 117: turnsHead },
      mouth: {
        // So many flowers!
        shows: {
          0: calm,
          15: sad,
          31: calm,
          64: speaking,
          86: hurt,
          114: calm,
        },
      },
    },
    {
      0: dares,
      6: bow(1),
      11: rises(1),
      19: otherBow(1),
      24: otherBow(1),
      31: sinks,
      40: bow(0.75),
      46: bow(0.75),
      54: rises(0.65),
      64: otherBow(0.6),
      70: otherBow(0.6),
      78: pants(0),
      82: pants(-3),
      86: pants(0),
      93: wobbles(9),
      98: wobbles(-8),
      103: wobbles(4),
      108: pants(0),
      112: pants(-3),
      // Nobody shall see it.
      119: dares,
    },
    {
      ...toAndFro<Pose>(0, 40, 4, {}, taps),
      ...toAndFro<Pose>(40, 76, 6, {}, taps),
      88: {},
      93: legs([12, 4], [34, 10]),
      98: legs([-20, -4], []),
      104: {},
    },
  ),
}));
clip('vinatappingcopy2', { frames: 9, layers: [{ show: 'vir bows and taps' }] });
/** Each time not as far as before. */
const slides = (x: number, far: number) => ({
  x,
  keys: Object.fromEntries(
    [1, 0.75, 0.3].flatMap((share, time) => [
      [40 * time + 20, { x: x + (far - x) * share, ease: 0.5 }],
      [40 * time + 39, { x, ease: 0.5 }],
    ]),
  ),
});
clip('gfggfghhhrscopy', {
  frames: 40,
  byTurns: { count: 1, rounds: 3 },
  layers: [
    { show: 'vinatappingcopy2', y: 1.9, ...slides(1.4, -116) },
    { ...shadow, y: 134.7, ...slides(1, -112.4) },
  ],
  scripts: { 39: threeTimes },
});
