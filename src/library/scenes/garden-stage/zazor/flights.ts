// Zazor flies: she takes off, casts her magic over the flowers, and lands. Each flight leads on to the next beat of the story.

import { shadows } from '../../../art/shadows.ts';
import type { Pose } from '../../../characters/act.ts';
import { arms, legs, zazors } from '../../../characters/fairies/acts.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { leaping } from '../../../characters/fairies/leaping.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { zazor, zazorFlying } from '../../../characters/fairies/zazor.ts';
import { type Move, still } from '../../../characters/figure.ts';
import { pose } from '../../../characters/rig.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { turnsLight } from '../../light.ts';
import { crownInHand, holdingIt, inHerHands } from './flower-crown.ts';

export const [takesOff, magic, swoops, lands] = [
  'Elisanormaldancecopy',
  'Elisanormaldancecopy4',
  'Elisanormaldancecopy2',
  'Elisanormaldancecopy3',
];
const landsWithCrown = 'Elisanormal_flower_crown_in_hand_step5';

/** Up in the air she is all elbows and knees. Every flight goes through it. */
const raised: Pose = {
  body: { x: -12, y: -33, turn: 14 },
  head: { turn: -22 },
  ...arms([-60, -140], [70, 35]),
  ...legs([-50], [20]),
};

const leaps = leaping(zazor, zazorFlying, zazors);
const looks = { mouth: still(mouths.zazor.beaming) };
const looksDown = { ...looks, eyes: { show: 'Tivlyeye2copy3' } };
clip(takesOff, leaps.takesOff({ crouches: 2, until: 7, inTheAir: raised, looks: looksDown }));
clip(lands, leaps.lands({ crouches: 5, until: 7, inTheAir: raised, looks }));

/** She brings a crown of flowers. */
clip(
  landsWithCrown,
  leaps.lands({
    crouches: 5,
    until: 7,
    inTheAir: raised,
    holds: holdingIt,
    looks: { ...looks, ...inHerHands, crown: crownInHand },
  }),
);

/** She leans into it, and one hand sweeps across. */
const casts: Pose = {
  body: { x: -16, y: -33, turn: 3.8 },
  head: { x: -12, y: -33, turn: 8.8 },
  ...arms([10, 52], [58, 108]),
  ...legs([-8.5], [10.6]),
};
const stars = { show: 'staranimation', scale: 1.768 };
clip(magic, {
  layers: [
    { ...stars, x: -106.4, y: -44, keys: { 8: { x: -101.6, y: 8.7 } } },
    { ...stars, x: 76.9, y: -7, keys: { 8: { x: -12.7, y: 18.3 } } },
    ...pose(
      zazorFlying,
      { ...looksDown, rightHand: { shows: { 5: still(fairyHand.giving) } } },
      { 0: raised, 8: casts },
    ),
  ],
});

/** Out of the magic again, both arms up. */
clip(swoops, {
  layers: pose(
    zazorFlying,
    { ...looksDown, rightHand: { shows: { 0: still(fairyHand.giving), 4: still() } } },
    { 0: casts, 8: raised },
  ),
});

// On her way

const appears = sounds('ButterflyAppear_Frondisel');

// With a crown of flowers for Tivvy, out of the upper right corner, and never so high that the edge cuts off her face.
flies('mc_zazor_come_in_with_flower_crown_step5', {
  shows: { 0: { show: landsWithCrown, ...still() }, 12: landsWithCrown },
  way: {
    0: [215, -120, 0.4, -7],
    9: [14, -88, 0.7, -5],
    12: [-32, -62, 0.8, -3],
    18: [-11.4, 5.8, 1, 0, 0.6],
  },
  sparkles: { 0: [230, -125, 0.2, 0.3, 0], 9: [36, -86, 0.34, 0.5, -4], 17: [-16, -66, 0.4, 0.6, -30] },
  scripts: {
    12: (_me, game) => game.currentBaby?.stopAt('look_zazor2'),
    18: ends((game) => game.zazorCameIn()),
  },
});

// She flutters over to Tivvy, lays the crown on her head, and comes back.

const [arrives, crowned, leaves] = [8, 23, 26];
const brings: Pose = { body: { turn: -6 }, head: { turn: -6 }, ...holdingIt };
const takesOffWithCrown = 'takes off with the crown of flowers';
clip(
  takesOffWithCrown,
  leaps.takesOff({
    crouches: 3,
    until: arrives,
    inTheAir: brings,
    does: holdingIt,
    looks: { ...looks, ...inHerHands, crown: crownInHand },
  }),
);
/** One hand lays it down. The other one follows it a little way, and then is stretched out at her side, as she hovers. */
const [follows, balances] = [[44, 112] as const, [-26, -44] as const];
const reaches = (up: number, crown: Move, other: readonly [number, number] = balances): Pose => ({
  body: { turn: -10 },
  head: { turn: -4 },
  ...arms(other, [110 + up, 130 + up]),
  crown,
});
clip('lays the crown on her head', {
  layers: pose(
    zazorFlying,
    {
      ...looks,
      ...inHerHands,
      eyes: { show: 'Tivlyeye2copy2' },
      crown: { ...crownInHand, to: crowned - arrives - 1, shows: { [crowned - arrives - 4]: still(1) } },
    },
    {
      0: brings,
      // It passes between their faces.
      4: reaches(-34, { x: -90, y: -40 }, follows),
      8: reaches(10, { x: -108, y: -120 }),
      [crowned - arrives]: reaches(0, { x: -127, y: -93, turn: 10 }),
      [leaves - arrives]: reaches(10, {}),
      [leaves - arrives + 8]: raised,
    },
  ),
});
flies('Zazor gives the crown', {
  shows: { 0: takesOffWithCrown, [arrives]: 'lays the crown on her head', [leaves + 9]: lands },
  way: {
    0: [-12.1, 9.3],
    3: [-12.1, 9.3],
    [arrives]: [-34, -34],
    14: [-60, -70],
    20: [-132, -58, 1, 0, 0.4],
    [leaves]: [-132, -44],
    [leaves + 9]: [-30, -30],
    [leaves + 16]: [-12.1, 9.4, 1, 0, 0.5],
  },
  scripts: {
    [crowned]: (_me, game) => {
      game.hasFlowerCrown = true;
      game.currentBaby?.stopAt('thanx1');
    },
    [leaves + 18]: (_me, game) => game.currentZazor?.stopAt('look_baby1'),
  },
});

// Over to the left, so low that Tivvy, who stands there, is seen whole and sees it all; then in one sweep across all the
// flowers, which open as she passes.
flies('gfgfgfcopy2', {
  shows: { 0: takesOff, 15: magic, 28: swoops, 36: lands },
  way: {
    0: [-12.1, 9.3],
    // Round in front of the stage: nobody dives past Tivvy's feet.
    4: [-8, 101, 1, 8],
    8: [-39, 266, 1, -6],
    14: [-263, 348, 1.02, -10],
    15: [-280, 350, 1.02],
    21: [-93, 294, 1.08, 10],
    28: [111, 139, 1.18, 14],
    36: [333.3, 52.3, 1.167],
    43: [296.7, 51.1, 1.206, 0, 0.5],
  },
  sparkles: {
    0: [-12, 60, 0.3, 0.4, 0],
    15: [-284, 224, 0.43, 0.51, 0, 0, -0.5],
    16: [-284, 224, 0.43, 0.51, 180],
    36: [267, 116, 0.53, 0.6, 180],
    43: [301, 140, 0.26, 0.34, 180],
  },
  // On the grass before the stage: so one sees that she is in the air, and how near.
  layers: [
    {
      show: shadows.wide,
      x: -16,
      y: 312,
      scale: 0.8,
      opacity: 0,
      from: 4,
      to: 42,
      keys: {
        5: { opacity: 0.8 },
        8: { x: -39, y: 326, opacity: 1 },
        13: { x: -240, y: 336, opacity: 0 },
        21: { x: -93, y: 334 },
        24: { x: 0, y: 326, opacity: 1 },
        30: { x: 170, y: 306 },
        36: { x: 333, y: 236, scale: 0.6 },
        42: { x: 300, y: 190, scale: 0.5, opacity: 0 },
      },
    },
  ],
  scripts: {
    1: turnsLight('to spell'),
    4: appears,
    15: (_me, game) => {
      game.currentStep?.find('flowers')?.playFrom(1);
      game.currentBaby?.stopAt('surprise_watching');
    },
    30: turnsLight('to day'),
    45: ends((game) => game.zazorMagicDone()),
  },
});

// Down among the flowers and to the left, so low that Tivvy is seen, and back over them while they close again.
flies('gfgfgfcopy5', {
  shows: { 0: takesOff, 7: magic, 27: swoops, 36: lands },
  way: {
    0: [-12.1, 9.3],
    3: [-60, 182, 1.03, -10],
    6: [-240, 294, 1.07, -14],
    7: [-300, 310, 1.09, -12],
    8: [-336, 312, 1.094, -8],
    14: [-205, 309, 1.08, 12],
    // She rises beside Tivvy, or her hand would lie on Tivvy's.
    19: [-20, 226, 1.07, 14],
    27: [4, 36, 1.056, 12],
    35: [-14.3, -4, 1.05, 0, 0.6],
    36: [-5.7, -3.2, 1.05],
    43: [-12.1, 9.4, 1, 0, 0.5],
  },
  sparkles: {
    1: [-60, 0, 0.3, 0.4, 0],
    15: [-530, 120, 0.6, 0.6, 0],
    16: [-562.1, 150, 0.6, 0.6, 180],
    32: [-51.8, 60.3, 0.6, 0.6, 180],
    39: [-18.6, 54.3, 0.2, 0.3, 180],
  },
  scripts: {
    1: turnsLight('to spell'),
    6: (_me, game) => game.currentBaby?.stopAt('look_flowers1'),
    7: appears,
    15: (_me, game) => {
      game.currentStep?.find('flowers')?.playFrom('flowerPlay1');
      game.currentBaby?.stopAt('surprise_watching');
    },
    38: turnsLight('to day'),
    45: ends((game) => game.zazorMagic1Done()),
  },
});

// Away, over the trees.
flies('gfgfgfcopy3', {
  frames: 20,
  shows: { 0: takesOff },
  way: { 0: [-11.5, 5.7], 18: [321.5, -156.1, 0.4, -7] },
  to: 18,
  sparkles: { 0: [-12, 60, 0.3, 0.4, 150], 18: [263.7, -167.2, 0.3, 0.4, 150, 150, -0.5] },
  scripts: {
    19: ends((game) => game.zazorGoneOut()),
  },
});
