// Tivvy and the frozen fairy: she strokes her, hears with a shock what became of her, thinks it over, and will dance for her.

import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, isStartled, says as speaks, turnedOver, waits } from '../../../characters/acts.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bothHands } from '../../../characters/reach.ts';
import { type Build, both, inStep, still } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy, underChin } from './figure.ts';

/** Her hand on the statue beside her; `down` goes from 0 to 1. */
const strokes = (down: number) => ({
  head: { turn: -5 + 6 * down, y: 3 * down },
  rightHand: { at: [-112 + 12 * down, 6 + 62 * down] as const },
});
/** Whatever she does about the frozen fairy, no smile comes before it or after. */
const sorry: Build = Object.fromEntries(
  Object.entries(tivvy).map(([name, part]) => [name, { ...part, ...feels(tivvy, 'sad')[name] }]),
);

clip('bodyBaby_touch_ice_statue_step3', () =>
  acting(sorry, {
    frames: 42,
    labels: { playAgn: 9, pg1: 10 },
    acts: [[gently(speaks, 0.3), 8, 34]],
    feels: 'sad',
    looks: { rightHand: shapes({ 5: hand.dancing, 38: hand.resting }) },
    exact: { 0: feetStill, 9: strokes(0), 21: strokes(1), 33: strokes(0) },
    scripts: { 8: sounds('TivvyMovingHandOnKyla_Frondisel'), 33: again('playAgn', 3) },
    done: (game) => game.actionDoneHWithA(),
  }),
);

const asks = { head: { turn: 5.2 }, ...bothHands(-98, 48) };
tells('bodyBabyWhathappened', {
  build: { ...sorry, lips: { ...tivvy.lips, ...still(mouth.sad) } },
  frames: 90,
  says: { ...upLeft, line: 'WhatHappenedToHer_Frondisel', shown: [5, 9, 81, 87], voice: 13 },
  act: gently(turnedOver(speaks), 0.5),
  feels: 'pleading',
  hands: {
    rightHand: shapes({ 5: hand.dancing, 86: hand.resting }),
    leftHand: shapes({ 14: hand.offering, 86: hand.resting }),
  },
  exact: { 9: { head: { turn: -4.5 }, rightHand: { at: [-106, 36] } }, 17: asks, 81: asks },
  done: (game) => game.watHappendToHer(),
});

clip('bodyBabyshocksad', () =>
  acting(sorry, {
    frames: 59,
    acts: [[gently(isStartled, 0.4, { feels: ['startled', 'sad'] }), 11, 44]],
    looks: both('Hand', shapes({ 9: hand.underChin, 50: hand.resting })),
    exact: {
      0: feetStill,
      6: { head: { turn: 2, y: 12, ease: 1 }, ...bothHands(-50, 92) },
      11: underChin,
      17: { head: { turn: -8, y: 6 }, ...underChin },
      46: { head: { turn: -8, y: 10 }, ...underChin },
    },
    done: (game) => game.actionDoneHWithA(),
  }),
);

const [thinks, snaps, keeps] = [9, 47, 63];
const atChin = { at: [-30, 38] } as const;
clip('bodyBabythinking', () =>
  acting(tivvy, {
    frames: 71,
    labels: { playA1: thinks, hsh1: thinks + 1 },
    acts: [[gently(turnedOver(waits), 0.45, { hands: undefined }), 12, 34]],
    looks: {
      eyes: {
        show: 'Eyefrontblinkdownupcopy',
        shows: { 0: still(), 34: inStep(2), 41: still(9), 47: { show: 'Eyefrontblink', ...still() } },
      },
      rightHand: shapes({
        5: hand.thinking,
        41: hand.besideFace,
        // Her hand after the snap of her fingers.
        [snaps]: 28,
        64: hand.loose,
        67: hand.resting,
      }),
    },
    exact: {
      0: feetStill,
      [thinks]: { head: {}, rightHand: atChin },
      17: { head: { turn: 3 }, rightHand: atChin },
      26: { head: {}, rightHand: atChin },
      34: { head: { turn: 2 }, rightHand: atChin },
      41: { head: { turn: 8 }, rightHand: atChin },
      [snaps]: { head: { turn: -4.5, y: -5 }, rightHand: { at: [-98, -14] } },
      [keeps]: { head: { turn: -4.5, y: -5 }, rightHand: { at: [-98, -14] } },
    },
    // What she sees in her mind is gone before she knows what to do.
    says: { ...upLeft, line: 20, shown: [0, 4, 42, 44] },
    scripts: { 26: again('playA1', 3), [snaps]: sounds('FingerSnap_Frondisel') },
    done: (game) => game.actionDoneHWithA(),
  }),
);

const resolved = { head: { turn: -5.5, y: -3 }, leftHand: { at: [100, 34] } } as const;
tells('bodyBaby_i_wl_defeat_her_step3', {
  build: tivvy,
  frames: 65,
  says: { ...upLeft, line: 'IWillDefeatHerFairyAlive_Frondisel', shown: [3, 9, 56, 61] },
  act: gently(speaks, 0.5),
  feels: 'glad',
  hands: both('Hand', shapes({ 4: hand.fist, 60: hand.resting })),
  exact: { 9: resolved, 30: { head: { turn: 3 }, leftHand: { at: [94, 8] } }, 56: resolved },
  done: (game) => game.iWillDefeatMakeAlive(),
});
