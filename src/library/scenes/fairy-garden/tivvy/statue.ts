// Tivvy and the frozen fairy: she strokes her, hears with a shock what became of her, thinks it over, and will dance for her.

import { gently, isStartled, says, turnedOver, waits } from '../../../characters/acts.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { onCheeks } from '../../../characters/marvelling.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, together } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again, sounds } from '../../../scripts.ts';
import { does, tivvy } from './figure.ts';

/** Whatever she does about the frozen fairy, no smile comes before it or after. */
const sorry = together(tivvy, feels(tivvy, 'sad'));

/** Her hand on the statue beside her; `down` goes from 0 to 1. */
const strokes = (down: number) => ({
  head: { turn: -8 + 6 * down, x: -6, y: 3 * down },
  body: { turn: -5 },
  rightHand: [-134 + 6 * down, 2 + 56 * down] as const,
});
does('bodyBaby_touch_ice_statue_step3', {
  build: sorry,
  frames: 42,
  labels: { playAgn: 9, pg1: 10 },
  acts: [[gently(says, 0.3), 8, 34]],
  feels: 'sad',
  looks: { rightHand: { 5: hand.dancing, 38: hand.resting } },
  exact: { 9: strokes(0), 21: strokes(1), 33: strokes(0) },
  scripts: { 8: sounds('TivvyMovingHandOnKyla_Frondisel'), 33: again('playAgn', 3) },
  done: (game) => game.actionDoneHWithA(),
});

const asks = { head: { turn: 5.2 }, ...bothHands(-98, 48) };
does('bodyBabyWhathappened', {
  build: sorry,
  frames: 90,
  says: { ...upLeft, line: 'WhatHappenedToHer_Frondisel', shown: [5, 9, 81, 87], voice: 13 },
  acts: gently(says, 0.5),
  feels: 'pleading',
  exact: { 9: { head: { turn: -4.5 }, rightHand: [-106, 36] }, 17: asks, 81: asks },
  done: (game) => game.watHappendToHer(),
});

does('bodyBabyshocksad', {
  build: sorry,
  frames: 59,
  acts: [[gently(isStartled, 0.4, { feels: ['startled', 'sad'] }), 11, 44]],
  looks: both('Hand', { 9: hand.onCheek, 50: hand.resting }),
  exact: {
    6: { head: { turn: 2, y: 12, ease: 1 }, ...bothHands(-50, 92) },
    11: onCheeks(),
    17: onCheeks({ turn: -2, y: 6 }),
    46: onCheeks({ turn: -2, y: 10 }),
  },
  done: (game) => game.actionDoneHWithA(),
});

const [thinks, snaps] = [9, 47];
/** She has an idea. */
const knows = { head: { turn: -4.5, y: -5 }, rightHand: { at: [-101, 24], turn: 172 } } as const;
const ponders = (turn: number) => ({ head: { turn }, rightHand: [-30, 38] as const });
does('bodyBabythinking', {
  frames: 71,
  labels: { playA1: thinks, hsh1: thinks + 1 },
  acts: [[gently(turnedOver(waits), 0.45, { hands: undefined }), 12, 34]],
  looks: {
    eyes: { 0: 'Eyefrontblinkdownupcopy', [snaps]: bareEyes.ahead },
    rightHand: { 5: hand.thinking, 41: hand.besideFace, [snaps]: hand.warning, 64: hand.loose, 67: hand.resting },
  },
  exact: {
    [thinks]: ponders(0),
    17: ponders(3),
    26: ponders(0),
    34: ponders(2),
    41: ponders(8),
    [snaps]: knows,
    63: knows,
  },
  // What she sees in her mind is gone before she knows what to do.
  says: { ...upLeft, line: 20, shown: [0, 4, 42, 44] },
  scripts: { 26: again('playA1', 3), [snaps]: sounds('FingerSnap_Frondisel') },
  done: (game) => game.actionDoneHWithA(),
});

/** One fist on her chest: I. And then a hand for the one whom she will wake. */
const resolved = { head: { turn: 5.5, y: -3 }, leftHand: [22, 48] } as const;
const forHer = { head: { turn: -5 }, leftHand: [22, 48], rightHand: [-112, 20] } as const;
does('bodyBaby_i_wl_defeat_her_step3', {
  frames: 65,
  says: { ...upLeft, line: 'IWillDefeatHerFairyAlive_Frondisel', shown: [3, 9, 56, 61] },
  acts: gently(says, 0.5),
  feels: 'glad',
  looks: {
    leftHand: { 4: hand.fist, 60: hand.resting },
    rightHand: { 4: hand.fist, 26: hand.offering, 60: hand.resting },
  },
  exact: { 9: resolved, 24: resolved, 32: forHer, 56: forHer },
  done: (game) => game.iWillDefeatMakeAlive(),
});
