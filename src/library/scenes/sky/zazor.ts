// Zazor in the realm: she is the first to see Tivvy, asks who she is, and flies off when she is touched. Each of her clips
// leads on to the next beat of the story.

import type { Act } from '../../characters/acting.ts';
import { pace, zavedas } from '../../characters/fairies/acts.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { teller } from '../../characters/fairies/telling.ts';
import { zaveda, zavedaEyes, zavedaFlying, zavedaWaits } from '../../characters/fairies/zaveda.ts';
import { type Build, inStep, type Moves, pose, still } from '../../characters/rig.ts';
import { inStates, type State } from '../../characters/states.ts';
import { again, ends } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { trail } from './dazoz.ts';

const leaves = 'zavedago';
const states: readonly State[] = [
  { label: 'normal', show: 'Zavedanormalcopy2' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: 'Zavedasadcopy3' },
  { label: 'sob', show: 'Zavedasobcopy2' },
  { label: 'dance', show: 'Zavedanewdance' },
  { label: 'look_tivvy2', show: 'Zavedanormallooktvy_1' },
  { label: 'who_is_she', show: 'Zavedanewddd' },
  { label: 'go_inside', show: leaves },
];
clip(
  'Mc_Zaveda3new',
  inStates(states, (show) => (show === leaves ? { x: 8.3, y: -6, pivotY: 2 } : {}), pace.zaveda),
);

// She leaps to one side and to the other, arms wide like wings.

const inTheAir = { from: 1, to: 45 };
const jumpingLegs: Build = {
  skirt: { ...zavedaFlying.body, ...inTheAir, rides: 'body', behind: 'body' },
  leftThigh: { ...zavedaFlying.leftThigh, ...inTheAir, rides: 'skirt', behind: 'backHair' },
  rightThigh: { ...zavedaFlying.rightThigh, ...inTheAir, rides: 'skirt', behind: 'leftThigh' },
};

/** How far the arms are up: told for her right, the left of the screen. */
const raised = (forearm: number, upper = 0) => ({
  rightForearm: { turn: forearm },
  leftForearm: { turn: -forearm },
  rightArm: { turn: upper },
  leftArm: { turn: -upper },
});

const jump: Moves = {
  0: {},
  7: { body: { y: 14, turn: -3 }, head: { turn: -6 }, ...raised(-18) },
  14: {
    body: { x: 14, y: -56, turn: 7, ease: 0.7 },
    head: { turn: 11 },
    ...raised(84, 44),
    leftThigh: { turn: -34 },
    rightThigh: { turn: 12 },
  },
  17: { body: { x: 13, y: -54, turn: 6 }, head: { turn: 8 }, ...raised(92, 48), leftThigh: { turn: -30 } },
  23: { body: { x: 0, y: 4, ease: -0.7 }, head: { turn: -2 }, ...raised(20, 8) },
  30: {
    body: { x: -14, y: -56, turn: -7, ease: 0.7 },
    head: { turn: -9 },
    ...raised(84, 44),
    leftThigh: { turn: -12 },
    rightThigh: { turn: 34 },
  },
  33: { body: { x: -13, y: -54, turn: -6 }, head: { turn: -7 }, ...raised(92, 48), rightThigh: { turn: 30 } },
  40: { body: { y: 7, ease: -0.7 }, head: { turn: 4 }, ...raised(22, 6) },
  46: {},
};
const far = { scale: 0.9, opacity: 0.559 };

clip('Zavedanewdance', {
  layers: pose(
    zaveda,
    {
      body: { shows: { 1: null, 46: {} } },
      ...jumpingLegs,
      mouth: { shows: { 14: still(1), 46: still(0) } },
      rightHand: { shows: { 14: still(3), 15: still(0), 26: still(2), 30: still(3), 46: still(0) } },
      leftHand: { shows: { 14: still(3), 15: still(0), 26: still(2), 34: still(3), 46: still(0) } },
      wings: { rides: 'body' },
    },
    jump,
    {
      10: { shadow: {} },
      14: { shadow: far },
      23: { shadow: {} },
      30: { shadow: far },
      40: { shadow: {} },
      46: { shadow: {} },
    },
  ),
  scripts: {
    46: (me, game) => {
      if (game.nextAction !== 'clickFairies') return;
      me.stop();
      game.loopCnt1 = 0;
      game.fairiesLookAtTivvy();
    },
  },
});

/** Up to where Tivvy hangs under her parachute. */
fairyEyes('Tivlyeyetop', zavedaEyes, { gaze: [-3.8, -2.9] });

clip(
  'Zavedanormallooktvy_1',
  zavedaWaits({
    does: 'listens',
    eyes: 'Tivlyeyetop',
    mouth: 1,
    scripts: {
      24: (me, game) => {
        if (++game.loopCnt1 < 2) return;
        me.stop();
        game.loopCnt1 = 0;
        game.fairiesSawTivvy();
      },
    },
  }),
);

/** A hand at her cheek while she wonders; she asks three times, and goes round once for each. */
const [playA, asked] = [17, 51];
const wonders: Act = { ...zavedas.worries, holds: { by: 0.12, away: 17, back: 17 } };
teller({
  book: 'textbcopy12365',
  build: zaveda,
  speaks: wonders,
  gaze: 'Tivlyeye032copy',
  mouth: still(6),
  at: [52, -116],
  letters: 27,
})('Zavedanewddd', {
  labels: { playA, nhjdif: playA + 1 },
  says: [['WhoIsShe_Frondisel', 14, asked]],
  acts: [[wonders, playA, asked]],
  mirrored: true,
  scripts: { [asked]: again('playA', 3) },
  done: (game) => game.zazorWhoIsShe(),
});

/** She takes off and is gone through the gate of the castle, far behind the trees. */
clip('zavedago', {
  frames: 34,
  layers: [
    { ...inStep(), show: 'Zavedanormalcopy4', to: 13 },
    {
      show: 'Zavedanormalcopy3',
      from: 14,
      keys: {
        14: { x: -30.8, y: -88.4, scale: 0.891, turn: -18.9 },
        19: { x: -80, y: -138, scale: 0.66, turn: -14 },
        25: { x: -156, y: -190, scale: 0.4, turn: -10 },
        30: { x: -194, y: -196, scale: 0.22 },
        33: { x: -204, y: -193, scale: 0.14, turn: 0, opacity: 0 },
      },
    },
    {
      ...trail,
      from: 9,
      keys: {
        9: { x: -12, y: 90 },
        17: { x: -44, y: -44, scaleX: 0.4, scaleY: 0.7 },
        25: { x: -120, y: -150, scaleX: 0.3, scaleY: 0.5 },
        33: { x: -192, y: -186, scaleX: 0.12, scaleY: 0.2, opacity: 0 },
      },
    },
  ],
  scripts: {
    33: ends((game) => {
      if (game.currentLevel === 3) game.actionHDone();
    }),
  },
});
