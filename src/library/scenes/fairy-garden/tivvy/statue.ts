// Tivvy and the frozen fairy: she strokes her, hears with a shock what became of her, thinks it over, and will dance for her.

import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { free, inStep, type Moves, pose, still } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { bent, clasped, clasping, shaped, tivvy } from './gestures.ts';

/** Her hand after the snap of her fingers. */
const snapped = 28;
const sadMouth = 'Babymouth01lipsynsad';

/** Her hand on the statue beside her; `down` goes from 0 to 1. */
const strokes = (down: number): Moves[number] => ({
  head: { turn: -5 + 6 * down, y: 3 * down },
  rightArm: { turn: 46 - 22 * down },
  rightForearm: { turn: 132 - 62 * down },
  rightHand: { turn: 116 - 40 * down },
});
clip('bodyBaby_touch_ice_statue_step3', () => ({
  labels: { playAgn: 9, pg1: 10 },
  layers: pose(
    tivvy,
    {
      eyes: {
        show: 'Eyefrontblinkdownup',
        shows: { 0: still(), 9: { show: 'Eyefrontblinkcopy5' }, 41: { show: 'Eyefrontblink' } },
      },
      lips: still(mouth.sad),
      rightHand: shaped(hand.dancing, 5, 37),
    },
    { 9: strokes(0), 21: strokes(1), 33: strokes(0), 41: {} },
  ),
  scripts: {
    8: (_, game) => game.playSound('TivvyMovingHandOnKyla_Frondisel'),
    33: again('playAgn', 3),
    41: (me, game) => {
      me.stop();
      game.actionDoneHWithA();
    },
  },
}));

const asks: Moves[number] = {
  head: { turn: 5.2 },
  rightArm: { turn: 8 },
  rightForearm: { turn: 124 },
  leftArm: { turn: -6 },
  leftForearm: { turn: -132 },
};
clip('bodyBabyWhathappened', () =>
  speaking({
    frames: 90,
    layers: pose(
      tivvy,
      {
        eyes: {
          show: 'Eyefrontblinkdownup',
          shows: {
            0: still(),
            9: { show: 'Eyefrontblinkcopy5', ...inStep(2) },
            17: { show: 'Eyefrontblinkcopy6', ...still() },
            81: inStep(1),
            89: still(),
          },
        },
        lips: talks({ ...tivvy.lips, start: mouth.sad }, 17, 80, sadMouth),
        rightHand: shaped(hand.dancing, 5, 85),
        leftHand: { shows: { 14: still(hand.offering), 85: still(hand.dancing), 86: still(hand.resting) } },
      },
      {
        9: { head: { turn: -4.5 }, rightArm: { turn: 8 }, rightForearm: { turn: 124 } },
        17: asks,
        81: asks,
        89: {},
      },
    ),
    says: {
      ...upLeft,
      line: 'WhatHappenedToHer_Frondisel',
      shown: [5, 9, 81, 87],
      voice: 13,
    },
    done: (game) => game.watHappendToHer(),
  }),
);

const frightened: Moves[number] = { ...clasped, head: { turn: -8, y: 2 } };
clip('bodyBabyshocksad', () => ({
  layers: pose(
    tivvy,
    {
      ...clasping(9, 45),
      eyes: {
        shows: {
          6: still(9),
          17: { show: 'Eyefrontblinktensee', ...free },
          41: { show: 'Eyefrontblink' },
        },
      },
      lips: { shows: { 6: still(mouth.breathing), 11: still(mouth.worried), 41: still(mouth.sad) } },
    },
    { 6: { ...bent(6), head: { turn: 2 } }, 9: clasped, 17: frightened, 46: frightened, 58: {} },
  ),
  scripts: {
    58: (me, game) => {
      me.stop();
      game.actionDoneHWithA();
    },
  },
}));

const thinks = (turn: number): Moves[number] => ({
  head: { turn },
  rightArm: { turn: -4 },
  rightForearm: { turn: -146 },
  rightHand: { turn: -164 },
});
const snaps: Moves[number] = { head: { turn: -4.5, y: -3 }, rightArm: { turn: 14 }, rightForearm: { turn: 142 } };
clip('bodyBabythinking', () =>
  speaking({
    frames: 71,
    labels: { playA1: 9, hsh1: 10 },
    layers: pose(
      tivvy,
      {
        eyes: {
          show: 'Eyefrontblinkdownupcopy',
          shows: { 0: still(), 34: inStep(2), 41: still(9), 47: { show: 'Eyefrontblink', ...still() } },
        },
        lips: { shows: { 47: still(mouth.laughing), 70: still(mouth.closed) } },
        rightHand: {
          shows: {
            5: still(hand.thinking),
            41: still(hand.besideFace),
            47: still(snapped),
            64: still(hand.loose),
            67: still(hand.resting),
          },
        },
      },
      { 9: thinks(0), 17: thinks(3), 26: thinks(0), 34: thinks(2), 41: thinks(8), 47: snaps, 63: snaps, 70: {} },
    ),
    // What she sees in her mind is gone before she knows what to do.
    says: { book: 'textb', line: 20, at: upLeft.at, pivot: [110.6, 97.9], shown: [0, 4, 42, 44] },
    scripts: { 26: again('playA1', 3), 47: (_, game) => game.playSound('FingerSnap_Frondisel') },
    done: (game) => game.actionDoneHWithA(),
  }),
);

const resolved: Moves[number] = { head: { turn: -5.5, y: -3 }, leftArm: { turn: -10 }, leftForearm: { turn: -128 } };
clip('bodyBaby_i_wl_defeat_her_step3', () =>
  speaking({
    frames: 65,
    layers: pose(
      tivvy,
      {
        eyes: {
          shows: {
            0: inStep(1),
            9: { show: 'Eyefrontblinkcopy6', ...still() },
            56: inStep(2),
            64: { show: 'Eyefrontblink', ...still() },
          },
        },
        lips: talks(tivvy.lips, 9, 55),
        leftHand: shaped(hand.offering, 4, 60),
      },
      { 9: resolved, 56: resolved, 64: {} },
    ),
    says: { ...upLeft, line: 'IWillDefeatHerFairyAlive_Frondisel', shown: [3, 9, 56, 61] },
    done: (game) => game.iWillDefeatMakeAlive(),
  }),
);
