// What Tivvy says in the globe's room: what she wishes for, and why she needs the crown.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Act } from '../../../characters/act.ts';
import type { Acting } from '../../../characters/acting.ts';
import { gently, says, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { toAndFro } from '../../../characters/rig.ts';
import { sounds } from '../../../scripts.ts';
import { atGlobe, does, onGlobe, swollen } from './figure.ts';

/** Her words open beside her head: above it, the stage is too low. */
const beside = { book: bookOf.tivvy, letters: 23 } as const;
const toTheRight = { ...beside, at: [122, -100] } as const;
const toTheLeft = { ...beside, at: [-112, -94] } as const;

// At the globe one hand stays on it, and the other one speaks.

const withOneHand: Act = { ...turnedOver(says), hands: [hand.admiring, hand.offering] };
/** Her hand lies there until she has spoken. */
const atTheGlobe = (until: number) =>
  ({
    build: atGlobe,
    acts: [[withOneHand, 12, until]],
    exact: { 0: { ...onGlobe, globe: {} }, 12: onGlobe, [until]: onGlobe },
  }) satisfies Partial<Acting> & { build: typeof atGlobe };

does('bodyBabyIamthirsty', {
  ...atTheGlobe(78),
  frames: 105,
  says: { ...toTheRight, line: 'IAmThirstyINeedSmthngToDrink_Frondisel', shown: [4, 9, 80, 88] },
  feels: { 0: 'sad', 9: 'pleading', 81: 'sad' },
  done: (game) => game.iAmThirsty(),
});
does('bodyBabyballetdress', {
  ...atTheGlobe(70),
  frames: 93,
  says: { ...toTheRight, line: 'IWantBeautilBalletDress_Frondisel', shown: [4, 9, 72, 80] },
  feels: 'delighted',
  done: (game) => game.wantBalletDress(),
});
does('bodyBabyIcrown', {
  ...atTheGlobe(46),
  frames: 69,
  says: { ...toTheRight, line: 'IWantCrown_Frondisel', shown: [4, 9, 48, 56] },
  feels: 'delighted',
  done: (game) => game.askedForCrwonToGlobe(),
});

// The globe does not hear her, so she shakes it, three times, and begs.

/** It rocks on its foot, and all of her with it. */
const rocks = (side: 1 | -1) =>
  ({
    rightHand: [-57 + 18 * side, 118 - 6 * side],
    leftHand: [53 + 18 * side, 116 + 6 * side],
    body: { turn: 4 * side },
    head: { turn: 9 * side },
    globe: { ...swollen, x: 13 * side, turn: 11 * side, ease: -0.6 },
  }) as const;
does('bodyBabyIcrowncopy', {
  build: atGlobe,
  frames: 105,
  says: { ...toTheRight, line: 'DesparateIWantCrown_Frondisel', shown: [35, 38, 92, 100] },
  acts: [[withOneHand, 46, 90]],
  feels: { 0: 'tense', 35: 'pleading', 96: null },
  looks: { leftHand: { 0: hand.admiring, 34: hand.offering, 93: hand.resting } },
  exact: {
    0: { ...onGlobe, globe: {} },
    ...toAndFro(5, 25, 5, rocks(1), rocks(-1)),
    30: rocks(-1),
    34: onGlobe,
    46: { ...onGlobe, leftHand: [88, 62, -40] },
    68: { ...onGlobe, leftHand: [92, 54, -52] },
    90: { ...onGlobe, leftHand: [86, 66, -36] },
  },
  scripts: { 1: sounds('TivvyGrr_Frondisel') },
  done: (game) => game.desparatelyWantCrown(),
});

// In front of the globe, and to Zaveda

does('bodyBaby_this_globe_fulfill_wishes_step4', {
  frames: 128,
  says: { ...toTheLeft, line: 'ThisMagicalGlobeCanFulfillMyWish_Frondisel', shown: [5, 9, 109, 115], voice: 5 },
  acts: says,
  feels: 'delighted',
  done: (game) => game.lookGlobeDone(),
});
/** Her bunches would hang behind the fairy's hair if she leaned towards her. */
const awayFromHer = gently(says, 0.5);
does('bodyBabyIwantcrowncopy2', {
  frames: 82,
  labels: { playA1: 26, adfav1: 27 },
  says: { ...toTheLeft, line: 'WantedCrownAskedGlobe_Frondisel', shown: [5, 9, 63, 69] },
  acts: awayFromHer,
  feels: { 0: 'sad', 6: 'pleading', 66: 'sad' },
  done: (game) => game.wantCrownSoAskedToGlobe(),
});
does('bodyBabyYesIneedcrown', {
  frames: 49,
  says: { ...toTheLeft, line: 'YesINeedCrown_Frondisel', shown: [5, 9, 40, 44] },
  acts: awayFromHer,
  feels: 'delighted',
  // She nods while she says it.
  exact: {
    16: { head: { turn: -7, y: 13.5, ease: 1 } },
    24: { head: { turn: 2.7, y: -2 } },
    32: { head: { turn: 4, y: -4 } },
    40: { head: { turn: 5.7, y: 8, ease: 1 } },
  },
  done: (game) => game.yesINeedCrown(),
});
