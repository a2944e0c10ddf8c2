// Tivvy from the front in her bed: sitting up, and lying on her side. What she does at night and in the morning begins and
// ends in one of these two.

import { armsAt } from '../../../characters/act-moves.ts';
import { type Build, type Move, type Moves, type Part, still } from '../../../characters/figure.ts';
import { both, partsBehind, resting } from '../../../characters/rig.ts';
import { plainFace } from '../../../characters/tivvy.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { blanketOverLap } from './face.ts';

const hand: Part = { show: 'c_finger', ...still(), y: 127, pivotX: 6.3, pivotY: -14.2 };
const forearm: Part = { show: 'hand', ...still(7), y: 81, pivotY: -26.7 };
const arm: Part = { y: 47, pivotX: -1, pivotY: -19, rides: 'body' };

/** Right and left are her own, as everywhere: her right arm is on the left here, until the room turns her over. */
const armsDown: Build = {
  rightHand: { ...hand, x: -38, skewY: 180, rides: 'rightForearm' },
  rightForearm: { ...forearm, x: -38, rides: 'rightArm' },
  leftHand: { ...hand, x: 38, rides: 'leftForearm' },
  leftForearm: { ...forearm, x: 38, skewY: 180, rides: 'leftArm' },
  ...plainFace,
  eyes: { ...plainFace.eyes, ...still() },
  cover: { show: blanketOverLap, x: 10.6, y: 146 },
  body: { show: 'Symbol133', y: 88, joint: [0, 130] },
  rightArm: { ...arm, show: 'Babyhand01copy5', x: -38 },
  leftArm: { ...arm, show: 'babyhand02copy5', x: 38 },
  shadow: { show: 'bedshadow', mode: 'synched', x: -36, y: 143, scaleX: 1.3, opacity: 0.6 },
};
/** Her place in the bed. */
const middle = -46;
const inPlace: Build = Object.fromEntries(
  Object.entries(armsDown).map(([name, { x = 0, joint, ...part }]) => [
    name,
    { ...part, x: x + middle, ...(joint && { joint: [joint[0] + middle, joint[1]] }) },
  ]),
);
/** Out at her sides, as everywhere: her acts count from there, or her elbows would end up behind her dress. */
const hanging = resting(inPlace, { ...both('Arm', { turn: 18 }), ...both('Forearm', { turn: 0 }) });
export const upright = armsAt(hanging, {
  ...both('Arm', { turn: -4 }),
  ...both('Forearm', { turn: -60 }),
  ...both('Hand', { turn: -45 }),
});

/** From sitting up to lying on her side. */
export const lyingDown: Moves[number] = {
  body: { x: -8, y: 23, turn: -38, scale: 0.88 },
  head: { x: -102, y: 104, turn: -56.2, scale: 0.804 },
  eyes: { scale: 1.154 },
  lips: { scale: 0.804 },
  ...both('Bunch', { scale: 0.8 }),
  rightArm: { turn: -50, scale: 0.9 },
  rightForearm: { turn: -50, scale: 0.9 },
  rightHand: { turn: -65, scale: 0.9 },
  leftArm: { turn: -35, scale: 0.9 },
  leftForearm: { turn: 65, scale: 0.9 },
  leftHand: { turn: 58, scale: 0.85 },
  shadow: { x: -61, y: -87, scale: 3.2, opacity: 0.5 },
};

const laid = resting(upright, lyingDown);
export const lying: Build = {
  eyes: { ...laid.eyes, start: 7 },
  lips: laid.lips!,
  head: laid.head!,
  rightBunch: laid.rightBunch!,
  leftBunch: laid.leftBunch!,
  rightHand: { ...laid.rightHand, start: 15 },
  leftHand: { ...laid.leftHand, start: 13 },
  rightForearm: { ...laid.rightForearm, start: 1 },
  rightArm: laid.rightArm!,
  cover: laid.cover!,
  leftForearm: { ...laid.leftForearm, start: 1 },
  body: laid.body!,
  leftArm: laid.leftArm!,
  shadow: laid.shadow!,
};

/** Drawn up, her blanket reaches her chin. */
export const drawnUp: Move = { x: -37, y: -23, scaleX: 1.16, scaleY: 1.12, skewY: 6 };
/** Under it are her arms, too. */
export const underBlanket = partsBehind(lying, 'cover', 'rightHand', 'leftHand', 'rightForearm', 'rightArm');
export const tuckedIn: Build = resting(underBlanket, { cover: drawnUp });

/** It lies at her waist and is drawn up once it is told to. */
clip('blanket', {
  layers: [
    {
      show: blanketOverLap,
      keys: { 1: {}, 6: { x: -48, y: -36, scaleX: 1.21, scaleY: 1.16, skewY: 9, ease: 0.5 }, 10: drawnUp },
    },
  ],
  scripts: { 0: stopHere, 10: stopHere },
});
