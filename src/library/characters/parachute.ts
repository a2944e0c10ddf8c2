// Tivvy under her parachute: she sways below it, and in the end she lands.

import { clip } from '../symbols.ts';
import { hand } from './hands.ts';
import { type Build, both, type Moves, type Part, pose, resting, still, sway } from './rig.ts';
import { inOnePiece, inOwnDress } from './tivvy.ts';

const parachute: Part = { show: 'PARACHUTE', x: -1.3, y: 76.6, pivotX: 33.4, pivotY: 287.2 };

/** Her hands hold the lines, and she swings from her shoulders. */
export const hanging: Build = resting(
  {
    ...inOnePiece,
    leftHand: { ...inOnePiece.leftHand!, ...still(hand.gripping) },
    rightHand: { ...inOnePiece.rightHand!, ...still(hand.gripping) },
    body: { show: 'Symbol134', x: -0.4, y: 128.2, joint: [0, 20] },
    parachute,
  },
  { ...both('Arm', { turn: 16 }), ...both('Forearm', { turn: -150 }), ...both('Hand', { turn: -176 }) },
);

const swing = sway(15, 30, {
  body: { turn: 4 },
  head: { turn: -3 },
  parachute: { skewX: 4.9, skewY: 5.5, scale: 1.01 },
});

clip('bodyBabynormalclipcopy3_1', () => ({ layers: pose(hanging, {}, swing) }));

/** Her swim dress with its straps, and the belt of the parachute. */
clip('swimdressN', {
  layers: [
    { show: '_150', x: -41, y: -40, scale: 0.27 },
    { show: '_150', x: 40.4, y: -40, scale: 0.27, skewY: 180 },
    { show: '_149', x: -80, y: -43, scale: 0.61 },
  ],
});
const [grey, darkGrey] = ['#666666', '#2E2E2E'];
const strap = { path: 'M-6-26Q-9 0-3 26L4 25Q-2 0 2-26z', fill: darkGrey };
clip('swimdressbelt', {
  layers: [
    { x: 1.5, y: 18.8, draw: [{ path: 'M-38-3Q0 5 38-3V2Q0 10-38 2z', fill: grey }] },
    { x: -0.7, y: 16.7, draw: [{ path: 'M-39-4Q0 4 40-4V7Q0 14-39 7z', fill: darkGrey }] },
    { x: -33, y: -14.5, draw: [strap] },
    { x: 32.4, y: -14.5, skewY: 180, draw: [strap] },
  ],
});

const bending = { from: 1, to: 13 };
const touchDown: Moves = {
  0: { ...both('Arm', { turn: 19 }), ...both('Forearm', { turn: -96 }), ...both('Hand', { turn: -150 }) },
  6: {
    head: { y: 24.8 },
    dress: { y: 14, scaleY: 0.93 },
    belt: { y: 14, scaleY: 0.93 },
    body: { y: 15.4, scaleY: 0.99 },
    ...both('Arm', { turn: 10 }),
    ...both('Forearm', { turn: -51 }),
    ...both('Thigh', { turn: 7, y: 6, scaleY: 1.13 }),
    ...both('Leg', { turn: -5 }),
    ...both('Foot', { x: 0, y: 0, turn: 0 }),
  },
  13: { belt: { opacity: 0.129 } },
};
const collapse: Moves = {
  6: { parachute: { y: 20.8, scaleX: 1.06, scaleY: 0.98 } },
  20: {
    parachute: { x: -26.1, y: -16.5, pivotX: -33.4, pivotY: -287.2, scaleX: 1.41, scaleY: 0.34, opacity: 0 },
  },
};

/** She lands with bent knees and straightens up while the parachute sinks behind her. Only legs in parts can bend. */
clip('bodyBabynormalclipcopy4_1', () => ({
  frames: 21,
  layers: pose(
    { ...inOwnDress, parachute },
    {
      ...both('Hand', { ...still(hand.letting), shows: { 7: still(hand.resting) } }),
      floating: { ...hanging.body!, behind: 'head', to: 0 },
      belt: { ...inOwnDress.dress!, show: 'swimdressbelt', behind: 'floating', from: 6, to: 13 },
      dress: { show: 'swimdressN', shows: { 6: { show: 'swimdressNcopy' } }, from: 1, to: 13 },
      body: { from: 1, to: 13 },
      ...both('Thigh', bending),
      ...both('Leg', bending),
      ...both('Foot', bending),
      standing: { ...inOnePiece.body!, behind: 'head', from: 14 },
    },
    touchDown,
    collapse,
  ),
  scripts: {
    20: (me, game) => {
      if (game.currentLevel !== 3) return;
      me.stop();
      game.goingNext();
    },
  },
}));
