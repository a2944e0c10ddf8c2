// Tivvy looks about: at the globe that can do so much, for a crown that does not come, at the posters, at Zaveda.

import { acting, feetStill, heldAs } from '../../../characters/acting.ts';
import { breathesIn, gently, isStartled, looksUp, says, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, inStep, type Move, pose, resting, still } from '../../../characters/rig.ts';
import { goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { faces, tivvy, upperBody } from './figure.ts';

// At the globe

clip('bodyBabylookglobe', () =>
  acting(tivvy, {
    frames: 44,
    acts: [[gently(says, 0.7), 17, 33]],
    looks: {
      ...both('Thigh', { show: 'B_leg1copy2_1', ...still() }),
      ...both('Leg', { show: 'B_leg2copy2_1', ...still() }),
      ...both('Foot', { show: 'B_leg3_1', ...still(1) }),
      eyes: {
        shows: {
          0: inStep(),
          8: { show: 'Eyefrontblinkd1copy', ...inStep(8) },
          17: still(),
          34: inStep(),
          43: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { 8: still(mouth.laughing), 43: still(mouth.closed) } },
    },
    exact: { 0: feetStill },
    scripts: { 43: goesOn('lamp_can_fulfill_wish') },
  }),
);

const quickly = { takes: [3, 5, 5] } as const;
clip('bodyBabynormallookroom', () =>
  acting(tivvy, {
    frames: 63,
    acts: [
      [gently(looksUp, 0.6, quickly), 15, 27],
      [gently(turnedOver(looksUp), 0.6, quickly), 46, 53],
    ],
    looks: {
      // Each change of gaze hides behind a blink.
      eyes: {
        shows: {
          0: inStep(),
          8: { show: 'Eyefrontblinkleft', ...inStep(7) },
          15: still(1),
          29: inStep(1),
          37: { show: 'Eyefrontblinkr', ...inStep(7) },
          46: still(),
          54: inStep(1),
          62: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { 0: still(mouth.laughing), 30: still(mouth.closed), 54: still(mouth.sad) } },
    },
    exact: { 0: feetStill },
    scripts: {
      62: (me, game) => {
        game.frastetedSND = game.playSound('Frasteted_Frondisel');
        goesOn('sad1')(me, game);
      },
    },
  }),
);

clip('bodyBabysadcopy', () =>
  acting(tivvy, {
    frames: 22,
    acts: [[gently(breathesIn, 0.6, { takes: [0, 9, 9] }), 10, 12]],
    looks: {
      ...faces({ 0: 'pleading' }),
      lips: { shows: { 11: still(mouth.sad) } },
      leftThigh: { show: 'B_leg2_step4copy2thvgt' },
    },
    exact: { 0: feetStill },
    scripts: {
      4: sounds('TensedSound_Frondisel', 'tenseSND'),
      21: goesOn('sad1'),
    },
  }),
);

// The storm

/** It comes from her left and blows her bunches and her skirt away; she holds on to nothing, and trembles. */
const inStorm = resting(tivvy, {
  ...upperBody(heldAs(tivvy, turnedOver(says), 0.8)),
  body: { turn: -8 },
  head: { turn: -6, y: 8 },
  dress: { skewX: 10 },
  rightBunch: { turn: 74 },
  leftBunch: { turn: 58 },
});
const trembles = (by: number): Readonly<Record<string, Move>> => ({
  head: { turn: by * 3, x: by * 4 },
  body: { turn: by * 0.8 },
  rightBunch: { turn: by * 12 },
  leftBunch: { turn: by * -10 },
});
clip('bodyBabyscared', () => ({
  layers: pose(
    inStorm,
    { ...faces({ 0: 'startled' }), ...both('Hand', still(hand.spread)) },
    { 0: {}, 2: trembles(-1), 4: {}, 6: trembles(1), 8: {} },
  ),
}));

clip('bodyBabypanic', () =>
  acting(tivvy, {
    frames: 38,
    acts: [[isStartled, 7, 12]],
    looks: {
      ...faces({ 3: 'startled', 30: 'pleading' }),
      ...both('Hand', { shows: { 4: still(hand.underChin), 30: still(hand.resting) } }),
    },
    exact: {
      0: feetStill,
      4: { head: { y: 25, scaleY: 0.92 }, ...bothHands(-42, 60) },
      7: { head: { turn: -4, x: -5, y: -3 }, ...bothHands(-52, 30) },
      20: { head: { turn: -2, x: -4, y: 2 }, ...bothHands(-50, 34) },
      29: { head: { turn: -4, x: -5 }, ...bothHands(-52, 30) },
    },
    scripts: {
      3: sounds('TivvyScared_Frondisel', 'scaredSND'),
      37: goesOn('look_zaveda_scared'),
    },
  }),
);

// At the posters. She strokes the dancer on the left, on one leg like her; on the right she sees herself among the fairies.

clip('bodyBabymovinghandpoz', () =>
  acting(tivvy, {
    frames: 45,
    acts: [],
    looks: {
      ...faces({ 10: 'proud', 22: 'delighted', 41: null }),
      rightHand: { shows: { 14: still(hand.admiring), 38: still(hand.resting) } },
      leftHand: { shows: { 14: still(hand.dancing), 38: still(hand.resting) } },
    },
    exact: {
      7: { head: { turn: 3.4, y: 11 }, body: { y: 4 } },
      14: {
        head: { turn: -9.9 },
        body: { turn: -5 },
        ...onToes(1),
        rightBunch: { turn: 10 },
        leftBunch: { turn: -30 },
      },
      22: { head: { turn: -7 }, body: { turn: -4 }, ...onToes(0.9), leftBunch: { turn: -18 } },
      30: { head: { turn: -11 }, body: { turn: -5 }, ...onToes(1), leftBunch: { turn: -30 } },
      37: { head: { turn: -9.9 }, body: { turn: -5 }, ...onToes(1) },
    },
    scripts: {
      14: sounds('WatchSound_Frondisel', 'watchSND'),
    },
    done: (game) => game.movedHandOnPoster(),
  }),
);
/** The dancer's pose, as well as a baby can: both hands up, one foot at her knee. */
function onToes(far: number) {
  return {
    rightHand: { at: [-62 * far, -150 * far] as const, scale: 1.2 },
    leftHand: { at: [62 * far, -150 * far] as const, scale: 1.2 },
    leftThigh: { turn: -38 * far },
    leftLeg: { turn: 34 * far },
    leftFoot: { turn: 14 * far },
  };
}

clip('bodyBabyremember', () =>
  acting(tivvy, {
    frames: 50,
    acts: [],
    looks: {
      eyes: {
        shows: {
          0: inStep(2),
          8: { show: 'Eyefrontblinkcopy6', ...still() },
          41: inStep(1),
          49: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { 8: still(mouth.laughing), 49: still(mouth.closed) } },
      rightHand: { shows: { 7: still(hand.atChest), 43: still(hand.resting) } },
      leftHand: { shows: { 8: still(hand.admiring), 45: still(hand.resting) } },
    },
    exact: {
      8: { head: { turn: -11.2 }, body: { y: -2 }, rightHand: { at: [-14, 48] }, leftHand: { at: [34, 78] } },
      18: { head: { turn: -7 }, body: { y: 1 }, rightHand: { at: [-12, 50] }, leftHand: { at: [34, 80] } },
      29: { head: { turn: -12 }, body: { y: -2 }, rightHand: { at: [-14, 48] }, leftHand: { at: [34, 78] } },
      41: { head: { turn: -11.2 }, body: { y: -2 }, rightHand: { at: [-14, 48] }, leftHand: { at: [34, 78] } },
    },
    scripts: {
      8: sounds('WatchSound_Frondisel', 'watchSND'),
    },
    done: (game) => game.showRandomHint(),
  }),
);
