// What Tivvy says on the garden stage: to the bee in the web, and to Zazor.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Exact } from '../../../characters/act.ts';
import { gently, says, thanks, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { onCheeks } from '../../../characters/marvelling.ts';
import { gaze, paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { does } from './figure.ts';

/** Her words open beside her head: above it, the stage is too low. */
const toTheLeft = { book: bookOf.tivvy, letters: 34, at: [-88, -120] } as const;
/** Where she stands beside the web she is small, and her words are as large as ever. */
const small = { letters: 43 } as const;

/** Whoever talks to Zazor looks at her. */
const atZazor = (from: number, to: number) => gaze({ [from]: paintedEyes.right, [to]: paintedEyes.ahead });

// She thanks with two bows, one to each side.

const atChin = { head: { turn: 2.7, y: -4 }, ...bothHands(-88, 30) };
const thanking = {
  frames: 37,
  says: { ...toTheLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34], voice: 13, keep: 'thnxSND' },
  acts: gently(thanks, 0.5),
  feels: 'delighted',
  looks: both('Hand', { 5: hand.offering, 33: hand.resting }),
  exact: {
    9: atChin,
    15: { head: { turn: -7, y: 16, ease: 1 }, ...bothHands(-82, 62) },
    22: atChin,
    28: { head: { turn: 5.7, y: 14, ease: 1 }, ...bothHands(-66, 100) },
    32: bothHands(-66, 100),
  },
} as const;
does('bodyBabyThankyoucopy', { ...thanking, done: (game) => game.tivvySaidThanx() });
does('bodyBabyThankyoucopy2', { ...thanking, build: dressed, done: (game) => game.tivvySaidThanxFrCrown() });

// One hand up: agreed!

const agrees = (until: number) => {
  const held = { head: { turn: 2.7, y: -3 }, rightHand: [-98, 44] } as const;
  return {
    acts: gently(says, 0.5),
    looks: { eyes: atZazor(4, until + 5) },
    exact: { 9: held, 16: { head: { turn: 7, y: 3 }, rightHand: [-96, 56] }, 22: held, [until]: held } satisfies Exact,
  };
};
does('bodyBabyOk', {
  ...agrees(34),
  frames: 43,
  says: { ...toTheLeft, line: 'Ok_Frondisel', shown: [5, 9, 34, 40], voice: 15 },
  done: (game) => game.tivvySaidOK(),
});
does('bodyBabyyess', {
  ...agrees(39),
  build: dressed,
  frames: 48,
  says: {
    ...toTheLeft,
    book: bookOf.tivvyAnswers,
    line: 'Sure_Frondisel',
    shown: [5, 9, 39, 45],
    voice: 17,
    keep: 'sureSND',
  },
  done: (game) => game.tivvySaidYes(),
});

// "Wait!" One hand waves beside her face.

const waves = (turn: number) =>
  ({ head: { turn, x: 6 }, leftHand: { at: [72 + turn, 48 - turn / 2], scale: 1.2 } }) as const;
does('bodyBabywait', {
  frames: 65,
  says: { ...toTheLeft, ...small, at: [88, -120], line: 'Wait_Frondisel', shown: [12, 17, 56, 61] },
  acts: gently(turnedOver(says), 0.5),
  feels: { 0: 'sad', 9: 'pleading', 59: 'sad' },
  looks: { leftHand: { 13: hand.waiting, 52: hand.onCheek, 57: hand.resting } },
  exact: {
    8: { head: { turn: -4, y: 10, ease: 1 }, leftHand: [40, 92] },
    13: { leftHand: { at: [70, 58], scale: 1.2 } },
    17: waves(6.2),
    21: waves(2),
    26: waves(13.9),
    30: waves(6),
    36: waves(13.9),
    49: waves(10),
    56: { head: { turn: 2.7, y: 8 }, leftHand: [40, 92] },
  },
  done: (game) => game.tivvySaidWait(),
});

// Zazor is there, and she is beautiful.

const admires = (turn: number, y: number) => ({ body: { y: y / 2 }, ...onCheeks({ turn, y }) });
does('bodyBaby_beautifullaila', {
  frames: 60,
  says: { ...toTheLeft, ...small, book: bookOf.tivvyAnswers, line: 'Beautiful_Frondisel', shown: [4, 8, 51, 57] },
  feels: 'delighted',
  looks: { eyes: atZazor(3, 56), ...both('Hand', { 0: hand.onCheek, 54: hand.resting }) },
  exact: {
    // Her hands have come there with her surprise.
    0: admires(0, 0),
    8: admires(6.6, -5),
    20: admires(9, -9),
    32: admires(6.6, -3),
    51: admires(6.6, -5),
    55: bothHands(-80, 70),
  },
  done: (game) => game.beautifulDone(),
});

// She waves, and tells who she is and why she has come.

const greets = (turn: number, way: number) =>
  ({ head: { turn }, rightHand: { at: [-104 + way, 4], scale: 1.15 } }) as const;
const explains = (turn: number, y: number, hands: number) => ({ head: { turn, y }, ...bothHands(-92, hands) });
does('bodyBabynormalhibcopy', {
  frames: 114,
  says: {
    ...toTheLeft,
    ...small,
    at: [-100, -84],
    line: 'HiIAmTivvyHereToDefeatFairy_Frondisel',
    shown: [7, 11, 104, 109],
    voice: 14,
  },
  acts: gently(says, 0.4),
  feels: 'glad',
  looks: {
    eyes: atZazor(4, 110),
    rightHand: { 4: hand.waving, 28: hand.resting, 37: hand.offering, 109: hand.resting },
    leftHand: { 37: hand.offering, 109: hand.resting },
  },
  exact: {
    0: { leftHand: [55.3, 112.9] },
    7: greets(4, 10),
    11: greets(6.7, -10),
    17: greets(2, 14),
    23: greets(6.7, -10),
    27: greets(4, 12),
    32: { head: {}, ...bothHands(-57, 114) },
    41: explains(2.7, -6, 46),
    50: explains(-7, 8, 66),
    58: explains(2.7, -6, 46),
    77: explains(2.7, -6, 52),
    85: explains(0, -8, 40),
    95: explains(5.7, 6, 82),
    104: explains(5.7, 6, 82),
  },
  done: (game) => game.hiMTivvyToDefeatFairy(),
});
