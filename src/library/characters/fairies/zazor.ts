// Zazor, the garden fairy, from the front.
import { type Build, mirrored, type Part, still } from '../rig.ts';
import { blinks, type EyePieces, eyes } from './eyes.ts';
import { hung } from './joints.ts';

const arm: Part = { show: 'Ashlyarm', x: 29.4, y: -6.4, pivotY: -0.4, rides: 'body' };
const forearm: Part = { show: 'Ashlyhand', x: 35.7, y: 23.7, rides: 'leftArm' };
const hand: Part = {
  ...still(),
  show: 'jhandcopy',
  x: 41.1,
  y: 41.7,
  scaleX: 0.882,
  scaleY: 1.019,
  skewX: 10.5,
  skewY: 9.8,
  pivotX: 4,
  pivotY: -9.3,
  rides: 'leftForearm',
};

/** Standing in her gown. Her left is the right of the screen. */
export const zazor: Build = {
  eyes: { show: 'Tivlyeye2', x: -3.7, y: -75.3, turn: -1.5, rides: 'face' },
  mouth: { ...still(), show: 'Tivlylips', x: -5.3, y: -43.7, turn: -1.3, rides: 'face' },
  leftHand: hung([39.4, 39.5], hand),
  leftForearm: hung([33.4, 7.5], forearm),
  face: hung([-2.4, -31.8], { show: 'Ashlyfacecopy', x: 0.6, y: -77.1, rides: 'body' }),
  leftArm: hung([24.9, -18.5], arm),
  body: { show: 'Symbol140', x: 2, y: 45.1 },
  rightHand: hung([-42.7, 39.5], { ...mirrored(hand), x: -44.4, rides: 'rightForearm' }),
  rightForearm: hung([-36.7, 7.5], { ...mirrored(forearm), x: -39, rides: 'rightArm' }),
  rightArm: hung([-27.5, -18.5], { ...mirrored(arm), x: -32 }),
  backHair: { show: 'Ashlybackhaircopy', x: -1.2, y: -74.7, rides: 'face' },
  wings: { show: 'uyuyutr', x: 7.6, y: -20.4 },
  shadow: { show: 'shadoqw', x: 0.2, y: 124.5 },
};

/** The garden stage shows her in more looks. */
export const zazorEyes: EyePieces = {
  size: 0.53,
  sockets: [
    { x: -18, y: 5.9 },
    { x: 16.7, y: 5.7, mirrored: true },
  ],
  brow: { show: 'Symbol53', x: -0.5, y: -23 },
  pupil: { show: 'Symbol54', scaleX: 1.26, scaleY: 1.42 },
  lids: {
    open: { show: 'Symbol41_1', x: -2.7, y: -3.9, scaleX: 1.1, scaleY: 1.6 },
    half: { show: 'Symbol42_1', x: -2.7, y: 0.3, scaleX: 1.1, scaleY: 1.45 },
    shut: { show: 'Symbol45_1', x: -2.7, y: -0.5, scaleX: 1.1, scaleY: 1.45 },
  },
  base: { show: '_211', x: -11.7, y: -19.9, scale: 0.293 },
  blink: blinks.quick,
  frames: 45,
  dip: [0.9, 1.6],
};

eyes('Tivlyeye2', zazorEyes);
