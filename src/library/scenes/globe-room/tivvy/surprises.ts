// Something wonderful is there: Tivvy ducks, springs up, claps her hands under her chin and marvels.

import type { Plan, World } from '../../../../kit/plan.ts';
import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, isStartled, looksUp } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, inStep, still } from '../../../characters/rig.ts';
import { sounds } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { faces, tivvy } from './figure.ts';

const waist = bothHands(-36, 81);
const underChin = bothHands(-37, 36, { scale: 1.16 });

/** `heard` is when she cries out. */
const marvels = (heard: number, done: (game: World) => void): Plan =>
  acting(tivvy, {
    frames: 52,
    acts: [[isStartled, 14, 18]],
    looks: {
      ...faces({ 8: 'startled', 22: 'delighted', 43: null }),
      ...both('Hand', { shows: { 13: still(hand.atChest), 22: still(hand.underChin), 44: still(hand.resting) } }),
    },
    exact: {
      0: feetStill,
      8: { head: { turn: -4, y: 10, ease: 1 }, ...waist },
      17: bothHands(-74, 26),
      26: { head: { turn: -8.2, y: 3 }, ...underChin },
      31: { head: { turn: -4, y: 1 }, ...underChin },
      36: { head: { turn: -8.2, y: 3 }, ...underChin },
      43: { head: { turn: 2.7, y: 6 }, ...waist },
    },
    scripts: {
      0: (_me, game) => game.stopSound(game.surpriseSND),
      [heard]: sounds('Surprise_Frondisel', 'surpriseSND'),
    },
    done,
  });

clips(['bodyBabysurprised', 'bodyBabysurprisedcopyds'], () =>
  marvels(12, (game) => {
    if (game.currentBaby?.label === 'juice_surprised') game.giveJuiceHint();
    else if (game.currentBaby?.label === 'dress_surprise') game.wowDressDone();
  }),
);
clip('bodyBabysurprisedcopy2', () => marvels(9, (game) => game.currentBaby?.stopAt('shout_crown')));
clip('bodyBabysurprisedcopy4', () => marvels(9, (game) => game.wowLeavesDone()));

// Eight butterflies burst out of their jar: she shuts her eyes, looks after them and waves

const [up, waved] = [
  { rightHand: { turn: 150, scale: 1.6, at: [-88, -8] }, head: { turn: 2.5, x: 9, y: 3 } },
  { rightHand: { turn: 100, scale: 1.6, at: [-104, 0] }, head: { turn: 8.7, x: 16, y: -3 } },
] as const;
clip('bodyBabyatbutterfly', () =>
  acting(tivvy, {
    frames: 107,
    acts: [
      [isStartled, 8, 11],
      [gently(looksUp, 0.6), 46, 96],
    ],
    looks: {
      eyes: {
        shows: {
          0: { show: 'Eyefrontblinkcopy', ...inStep() },
          7: { show: 'Eyefrontblinkcopy7', ...still(7) },
          13: { show: 'Eyefrontblinklookbutterfly', ...inStep() },
          106: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { ...still(mouth.laughing), shows: { 7: still(mouth.closed), 13: still(mouth.laughing) } },
      rightHand: {
        shows: {
          9: still(hand.besideFace),
          10: still(hand.underChin),
          37: still(hand.waving),
          103: still(hand.resting),
        },
      },
      leftHand: {
        shows: {
          9: still(hand.besideFace),
          10: still(hand.underChin),
          43: still(hand.atChest),
          54: still(hand.resting),
        },
      },
    },
    exact: {
      0: feetStill,
      7: { head: { turn: -4, x: -8, y: 10, ease: 1 }, ...bothHands(-32.5, 81) },
      13: { head: { turn: -8, x: -14, y: 3 }, ...bothHands(-36.6, 38.8, { scale: 1.16 }) },
      22: { head: { turn: -8, x: -14, y: 3 }, ...bothHands(-36.6, 38.8, { scale: 1.16 }) },
      31: { head: { turn: -11, x: -21, y: 2 }, ...bothHands(-42, 36, { scale: 1.16 }) },
      43: {
        head: { turn: 2.5, x: 9, y: 3 },
        rightHand: { turn: 140, scale: 1.5, at: [-86, -2] },
        leftHand: { at: [42, 50] },
      },
      50: { head: { turn: 6.5, x: 16, y: -5 }, rightHand: { turn: 160, scale: 1.6, at: [-88, -22] } },
      56: { ...up, leftHand: {} },
      63: up,
      70: waved,
      77: up,
      84: waved,
      91: up,
      98: waved,
    },
  }),
);
