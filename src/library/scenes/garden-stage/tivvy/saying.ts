// What Tivvy says on the garden stage: to the bee in the web, and to Zazor.

import type { Exact } from '../../../characters/acting.ts';
import { gently, says as speaks, thanks, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import type { Said } from '../../../text/speaking.ts';
import { tivvy } from './figure.ts';
import { gaze } from './looking.ts';

/** Her words open beside her head: above it, the stage is too low. */
const beside = { book: 'textb', letters: 34 } as const;
const toTheLeft = { ...beside, at: [-88, -120] } as const;
const toTheRight = { ...beside, at: [88, -120] } as const;
/** Where she stands beside the web she is small, and her words are as large as ever. */
const small = { letters: 43 } as const;

/** Whoever talks to Zazor looks at her. */
const atZazor = (from: number, to: number) => ({
  eyes: gaze([from, 'Eyefrontblinkmcopy4'], [to, 'Eyefrontblinkm']),
});

// She thanks with two bows, one to each side.

const [atChin, atChest, atHips] = [bothHands(-88, 30), bothHands(-82, 62), bothHands(-66, 100)];
const bows: Exact = {
  9: { head: { turn: 2.7, y: -4, ease: 1 }, ...atChin },
  15: { head: { turn: -7, y: 16, ease: 1 }, ...atChest },
  22: { head: { turn: 2.7, y: -4, ease: -1 }, ...atChin },
  28: { head: { turn: 5.7, y: 14, ease: 1 }, ...atHips },
  32: atHips,
};
const thanking = {
  frames: 37,
  act: gently(thanks, 0.5),
  feels: 'delighted',
  hands: both('Hand', shapes({ 5: hand.offering, 33: hand.resting })),
  exact: bows,
} as const;
const thankYou: Said = {
  ...toTheLeft,
  line: 'ThanxSound_Frondisel',
  shown: [5, 9, 28, 34],
  voice: 13,
  keep: 'thnxSND',
};
tells('bodyBabyThankyoucopy', { build: tivvy, ...thanking, says: thankYou, done: (game) => game.tivvySaidThanx() });
tells('bodyBabyThankyoucopy2', {
  ...thanking,
  says: thankYou,
  done: (game) => game.tivvySaidThanxFrCrown(),
});

// One hand up: agreed!

const agrees = (until: number) => {
  const held = { head: { turn: 2.7, y: -3 }, rightHand: { at: [-98, 44] } } as const;
  return {
    act: gently(speaks, 0.5),
    looks: atZazor(4, until + 5),
    hands: { rightHand: shapes({ 5: hand.offering, [until + 5]: hand.resting }) },
    exact: {
      9: { ...held, head: { ...held.head, ease: 1 } },
      16: { head: { turn: 7, y: 3 }, rightHand: { at: [-96, 56] } },
      22: held,
      [until]: held,
    } satisfies Exact,
  };
};
tells('bodyBabyOk', {
  build: tivvy,
  ...agrees(34),
  frames: 43,
  says: { ...toTheLeft, line: 'Ok_Frondisel', shown: [5, 9, 34, 40], voice: 15 },
  feels: 'content',
  done: (game) => game.tivvySaidOK(),
});
tells('bodyBabyyess', {
  ...agrees(39),
  frames: 48,
  says: { ...toTheLeft, book: 'textbpppp', line: 'Sure_Frondisel', shown: [5, 9, 39, 45], voice: 17, keep: 'sureSND' },
  feels: 'proud',
  done: (game) => game.tivvySaidYes(),
});

// "Wait!" One hand waves before her chest.

const waves = (turn: number) =>
  ({ head: { turn, x: 6 }, leftHand: { at: [34 + turn, 46 - turn / 2], scale: 1.2 } }) as const;
tells('bodyBabywait', {
  build: tivvy,
  frames: 65,
  says: { ...toTheRight, ...small, line: 'Wait_Frondisel', shown: [12, 17, 56, 61] },
  act: gently(turnedOver(speaks), 0.5),
  feels: 'pleading',
  hands: { leftHand: shapes({ 13: hand.waiting, 52: hand.underChin, 57: hand.resting }) },
  exact: {
    8: { head: { turn: -4, y: 10, ease: 1 }, leftHand: { at: [40, 92] } },
    13: { leftHand: { at: [36, 50], scale: 1.2 } },
    17: waves(6.2),
    21: waves(2),
    26: waves(13.9),
    30: waves(6),
    36: waves(13.9),
    49: waves(10),
    56: { head: { turn: 2.7, y: 8 }, leftHand: { at: [40, 92] } },
  },
  done: (game) => game.tivvySaidWait(),
});

// Zazor is there, and she is beautiful.

tells('bodyBaby_beautifullaila', {
  build: tivvy,
  frames: 60,
  says: { ...toTheLeft, ...small, book: 'textbpppp', line: 'Beautiful_Frondisel', shown: [4, 8, 51, 57] },
  act: gently(speaks, 0.4),
  feels: 'delighted',
  looks: atZazor(3, 56),
  hands: both('Hand', shapes({ 8: hand.admiring, 55: hand.resting })),
  exact: {
    8: { head: { turn: 6.6, y: -5 }, body: { y: -3 }, ...bothHands(-44, 62) },
    20: { head: { turn: 9, y: -2 }, body: { y: -1 }, ...bothHands(-40, 58) },
    32: { head: { turn: 6.6, y: -6 }, body: { y: -3 }, ...bothHands(-46, 64) },
    51: { head: { turn: 6.6, y: -5 }, body: { y: -3 }, ...bothHands(-44, 62) },
  },
  done: (game) => game.beautifulDone(),
});

// She waves, and tells who she is and why she has come.

const greets = (turn: number, way: number) =>
  ({ head: { turn }, rightHand: { at: [-104 + way, 4], scale: 1.15 } }) as const;
const explains = (turn: number, y: number, lift = 0) => ({ head: { turn, y }, ...bothHands(-92, 66 - lift) });
tells('bodyBabynormalhibcopy', {
  build: tivvy,
  frames: 114,
  says: {
    ...toTheLeft,
    ...small,
    at: [-78, -30],
    line: 'HiIAmTivvyHereToDefeatFairy_Frondisel',
    shown: [7, 11, 104, 109],
    voice: 14,
  },
  act: gently(speaks, 0.4),
  feels: 'glad',
  looks: atZazor(4, 110),
  hands: {
    rightHand: shapes({ 4: hand.waving, 28: hand.resting, 37: hand.offering, 109: hand.resting }),
    leftHand: shapes({ 37: hand.offering, 109: hand.resting }),
  },
  exact: {
    0: { leftHand: { at: [55.3, 112.9] } },
    7: greets(4, 10),
    11: greets(6.7, -10),
    17: greets(2, 14),
    23: greets(6.7, -10),
    27: greets(4, 12),
    32: { head: {}, ...bothHands(-57, 114) },
    41: explains(2.7, -6, 20),
    50: explains(-7, 8),
    58: explains(2.7, -6, 20),
    77: explains(2.7, -6, 14),
    85: explains(0, -8, 26),
    95: explains(5.7, 6, -16),
    104: explains(5.7, 6, -16),
  },
  done: (game) => game.hiMTivvyToDefeatFairy(),
});
