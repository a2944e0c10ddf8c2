// Tivvy from the front in her bed: sitting up, and lying on her side. What she does at night and in the morning begins and
// ends in one of these two.

import { mouth } from '../../../characters/mouths.ts';
import { type Build, type Move, type Moves, resting } from '../../../characters/rig.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const shoulder = { pivotX: -1, pivotY: -19, rides: 'body' };
const forearm = { show: 'hand', mode: 'single', start: 7, pivotX: -0.1, pivotY: -26.7 } as const;
const hand = { show: 'c_finger', mode: 'single', pivotX: 6.3, pivotY: -14.2 } as const;

/** Right and left are her own, as everywhere: her right arm is on the left here, until the room turns her over. */
export const upright: Build = {
  rightHand: { ...hand, x: -49, y: 97, skewX: -45, skewY: 135, rides: 'rightForearm' },
  rightForearm: { ...forearm, x: -92, y: 80, turn: -60, rides: 'rightArm' },
  eyes: { show: 'Eyefrontblink', mode: 'single', x: -41.7, y: -54.4, scale: 1.387, rides: 'face' },
  mouth: { show: 'Babymouth01_1', mode: 'single', start: mouth.closed, x: -47.9, y: -1.8, scale: 0.966, rides: 'face' },
  face: { show: 'Babyface1_15_12copy', x: -46, y: -79, scale: 0.966, rides: 'body', joint: [-46, 20] },
  leftHand: { ...hand, x: -43, y: 97, turn: 45, rides: 'leftForearm' },
  leftForearm: { ...forearm, x: 0, y: 80, skewX: 60, skewY: 240, rides: 'leftArm' },
  cover: { show: 'dfgdfg', x: -35.4, y: 146 },
  body: { show: 'Symbol133', x: -46, y: 88 },
  rightArm: { show: 'Babyhand01copy5', x: -84, y: 47, turn: 14, ...shoulder },
  leftArm: { show: 'babyhand02copy5', x: -8, y: 47, turn: -14, ...shoulder },
  shadow: { show: 'bedshadow', mode: 'synched', x: -97, y: 139, scaleX: 1.5 },
};

/** From sitting up to lying on her side. */
export const lyingDown: Moves[number] = {
  body: { x: -8, y: 23, turn: -38, scale: 0.88 },
  face: { x: -102, y: 104, turn: -56.2, scale: 0.804 },
  eyes: { scale: 1.154 },
  mouth: { scale: 0.804 },
  rightArm: { turn: -50, scale: 0.9 },
  rightForearm: { turn: -50, scale: 0.9 },
  rightHand: { turn: -65, scale: 0.9 },
  leftArm: { turn: -35, scale: 0.9 },
  leftForearm: { turn: 65, scale: 0.9 },
  leftHand: { turn: 58, scale: 0.85 },
};

const laid = resting(upright, lyingDown);
export const lying: Build = {
  eyes: { ...laid.eyes, start: 7 },
  mouth: laid.mouth!,
  face: laid.face!,
  rightHand: { ...laid.rightHand, start: 15 },
  leftHand: { ...laid.leftHand, start: 13, pivotX: 0, pivotY: -17, scale: 0.75 },
  rightForearm: { ...laid.rightForearm, start: 1 },
  rightArm: laid.rightArm!,
  cover: laid.cover!,
  leftForearm: { ...laid.leftForearm, start: 1 },
  body: laid.body!,
  leftArm: laid.leftArm!,
  shadow: { ...upright.shadow, x: -158, y: 52, scaleX: 3.2, scaleY: 3.2 },
};

/** Drawn up, her blanket reaches her chin. */
export const drawnUp: Move = { x: -26.6, y: -22, scaleX: 1.3, scaleY: 1.16, turn: -3 };
export const tuckedIn: Build = resting(lying, { cover: drawnUp });

/** It lies at her waist and is drawn up once it is told to. */
clip('blanket', {
  layers: [
    {
      show: 'dfgdfg',
      keys: { 1: {}, 6: { x: -38, y: -29, scaleX: 1.38, scaleY: 1.2, turn: -5, ease: 0.5 }, 10: drawnUp },
    },
  ],
  scripts: { 0: stopHere, 10: stopHere },
});
