// Tivvy and the crown of the frozen fairy: she marvels at it, jumps for it, cannot reach it and is sad.

import { fliesOut } from '../../../characters/cries.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, inStep, type Moves, type Part, pose, resting, still, sway } from '../../../characters/rig.ts';
import { inOwnDress, upLeft, upRight } from '../../../characters/tivvy.ts';
import { after, goesOn } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { offering, shaped, springUp, tivvy } from './gestures.ts';

const wow = fliesOut('Symbol5copy3', 13, 29, {
  13: { x: 21.4, y: -20, scale: 0.185, opacity: 0 },
  21: { x: 74.6, y: -59, scale: 0.67, opacity: 1 },
  29: { x: 135, y: -114.5, scale: 1.16, opacity: 0, skewX: -33, skewY: 147 },
});

clip('bodyBabywowcrown', () => {
  const marvelling = springUp({
    eyes: 'Eyefrontblinkdownup',
    up: {
      head: { turn: 9 },
      ...both('Arm', { turn: 4 }),
      ...both('Forearm', { turn: -128 }),
      ...both('Hand', { turn: -150 }),
    },
    until: 32,
    last: 39,
    open: 38,
  });
  return {
    layers: [
      wow,
      ...pose(
        tivvy,
        {
          ...marvelling.parts,
          lips: { shows: { 13: still(mouth.wow), 21: still(mouth.laughing), 29: still(mouth.closed) } },
        },
        marvelling.moves,
      ),
    ],
    scripts: { 13: (_, game) => game.playSound('Wow_Frondisel'), 39: goesOn('lets_get_crown') },
  };
});

const resolved = { head: { turn: 2.7, y: -2 }, rightArm: { turn: 16 }, rightForearm: { turn: 118 } };
clip('bodyBabylets', () =>
  speaking({
    frames: 78,
    layers: pose(
      tivvy,
      {
        eyes: { shows: { 0: inStep(1), 9: still(), 69: inStep(1) } },
        lips: talks({ ...tivvy.lips, start: mouth.laughing }, 9, 68),
        rightHand: { shows: { 5: still(hand.offering), 70: still(hand.waving), 74: still(hand.resting) } },
      },
      { 9: resolved, 69: resolved, 77: {} },
    ),
    says: {
      ...upLeft,
      book: 'textbnewww',
      line: 'LetsgetThisCrown_Frondisel',
      shown: [3, 9, 69, 75],
      voice: 12,
    },
    done: (game) => game.actionDoneH(),
  }),
);

/** Standing still she is in one piece; to bend and to leap she needs her legs. */
const leaping: Record<string, Part> = Object.fromEntries(
  Object.entries(inOwnDress).flatMap(([name, part]) =>
    name === 'dress' || name === 'body' || /Thigh|Leg|Foot/.test(name) ? [[name, { ...part, from: 1, to: 23 }]] : [],
  ),
);

const jump: Moves = {
  10: {
    head: { turn: -2, y: 34 },
    body: { y: 27, scaleX: 1.2, scaleY: 1.02 },
    ...both('Thigh', { y: 25, turn: 22, scaleY: 1 }),
    ...both('Leg', { turn: -12, scaleY: 0.92 }),
    ...both('Foot', { x: 0, y: 0, turn: 0 }),
    ...both('Arm', { turn: 10 }),
    ...both('Forearm', { turn: -14 }),
  },
  17: {
    head: { turn: 5 },
    body: { y: -40, scaleY: 1.09 },
    ...both('Thigh', { y: -40, turn: 3 }),
    ...both('Leg', { turn: 4 }),
    rightArm: { turn: 92 },
    rightForearm: { turn: 156 },
    leftArm: { turn: -24 },
    leftForearm: { turn: -46 },
  },
  24: Object.fromEntries(Object.keys(inOwnDress).map((part) => [part, { ease: 1 }])),
};

clip('bodyBabyjump', () => ({
  layers: [
    ...pose(
      inOwnDress,
      {
        ...leaping,
        standing: { ...tivvy.body, behind: 'head', shows: { 1: null, 24: {} } },
        eyes: { show: 'Eyefrontblinkdownup' },
        lips: { shows: { 10: still(mouth.laughing), 24: still(mouth.closed) } },
        rightHand: { shows: { 1: still(hand.loose), 10: still(hand.reaching), 24: still(hand.resting) } },
      },
      jump,
    ),
    {
      show: 'hshadow',
      x: 0.8,
      y: 235.2,
      keys: { 10: {}, 17: { scale: 0.69, opacity: 0 }, 24: { scale: 1, opacity: 1, ease: 1 } },
    },
  ],
  scripts: {
    17: (_, game) => {
      game.jumpSND = game.playSound('Jump_Frondisel');
    },
    24: (me, game) => {
      if (game.currentBaby?.label === 'jump1') return goesOn('i_am_playing_game')(me, game);
      game.loopCntH++;
      if (game.loopCntH < 3) return;
      me.stop();
      game.tryCatchCrown();
    },
  },
}));

const slumped: Moves[number] = {
  body: { y: 1.5, scaleY: 0.99 },
  head: { turn: -7, y: 9 },
  ...both('Arm', { turn: -4 }),
  ...both('Forearm', { turn: 6 }),
};
const lookingDown = { eyes: { show: 'Eyefrontblinkd1copy' } };

clip('bodyBabysad', () => ({
  layers: pose(
    tivvy,
    { ...lookingDown, lips: { shows: { 11: still(mouth.sad) } } },
    { 11: { head: { y: -2 }, body: { y: -1, scaleY: 1.01 } }, 21: slumped },
  ),
  scripts: {
    11: (_, game) => {
      game.tenseSND = game.playSound('TensedSound_Frondisel');
    },
    21: (me, game) => {
      game.loopCntH = 0;
      goesOn('sad2')(me, game);
    },
  },
}));

clip('bodyBabysad1', () => ({
  layers: pose(
    resting(tivvy, slumped),
    { ...lookingDown, lips: still(mouth.sad) },
    sway(11, 21, { head: { turn: 3 }, ...both('Arm', { y: 0.8 }) }),
  ),
  scripts: { 21: after(3, (game) => game.currentBaby?.stopAt('sad_to_normal')) },
}));

clip('bodyBabysadreturn', () => ({
  layers: pose(
    tivvy,
    {
      eyes: { ...lookingDown.eyes, shows: { 9: { show: 'Eyefrontblink' } } },
      lips: { start: mouth.sad, shows: { 9: still(mouth.closed) } },
    },
    { 0: slumped, 9: {} },
  ),
  scripts: {
    9: (me, game) => {
      me.stop();
      game.actionDoneH();
    },
  },
}));

const wishing = (turn: number, y = 0): Moves[number] => ({ ...offering, head: { turn, y } });
clip('bodyBabyIwantcrown', () =>
  speaking({
    frames: 75,
    layers: pose(
      tivvy,
      {
        eyes: { show: 'Eyefrontblinkdownup' },
        lips: talks({ ...tivvy.lips, start: mouth.sad }, 9, 65, 'Babymouth01lipsynsad'),
        ...both('Hand', shaped(hand.offering, 5, 70)),
      },
      {
        9: wishing(0),
        19: wishing(-7, 3),
        28: wishing(0),
        47: wishing(0),
        56: wishing(1, -3),
        66: { head: { turn: 5.7 } },
        74: {},
      },
    ),
    says: {
      ...upRight,
      line: 'SadlyIWantCrown_Frondisel',
      shown: [5, 9, 66, 72],
      voice: 12,
    },
    scripts: { 56: (_, game) => game.zavedaComing(), 74: goesOn('sad1') },
  }),
);
