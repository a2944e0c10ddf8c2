// Vir, the ice fairy. From the side she looks to the left of the screen.
import { clip } from '../../symbols.ts';
import { type Build, mirrored, type Part, pose, still, sway } from '../rig.ts';
import { blinks, type EyePieces, eyes } from './eyes.ts';
import { hung } from './joints.ts';

const hand: Part = { ...still(), show: 'vinapam', x: 46.1, y: 59.5, scale: 0.98, rides: 'forearm' };
const forearm: Part = { show: 'vinahand1', x: 39.4, y: 30.6, scale: 0.98, rides: 'arm' };
const arm: Part = { show: 'vinahand', x: 27.1, y: 3.7, scale: 0.98, rides: 'body' };

export const vir: Build = {
  hand: hung([41.5, 45], hand),
  forearm: hung([33, 14.5], forearm),
  hair: { show: 'vinahairf', x: -7.1, y: -83.6, scale: 0.98, rides: 'face' },
  eyes: { show: 'vinagirleyes', x: -9.9, y: -61.1, scaleX: 0.739, scaleY: 0.672, skewY: 180, rides: 'face' },
  mouth: {
    ...still(),
    show: 'girllips',
    x: -16.6,
    y: -28.6,
    scaleX: 0.748,
    scaleY: 0.754,
    skewY: -177.4,
    rides: 'face',
  },
  face: hung([0, -16], { show: 'vinaface', x: -3.8, y: -61.6, scale: 0.98, rides: 'body' }),
  arm: hung([22.5, -4.5], arm),
  body: { show: 'Symbol141', x: -0.5, y: 58.7 },
  farHand: hung([-43.7, 43], { ...mirrored(hand), x: -48.1, y: 56.7, scale: 0.931, rides: 'farForearm' }),
  farForearm: hung([-35.7, 14], { ...mirrored(forearm), x: -41.7, y: 29.3, scale: 0.931, rides: 'farArm' }),
  farArm: hung([-25.6, -3.2], { ...mirrored(arm), x: -30, y: 4.6, scale: 0.931 }),
  backHair: { show: 'vinahairb', x: 0.1, y: -69.1, scale: 0.98, rides: 'face' },
  wings: { show: 'etetttt', x: 11.6, y: 6.8, pivotX: 85.5, pivotY: 71.1 },
};

/** The same, but her legs move: she dances and skates. */
export const virSkating: Build = (() => {
  const { body, wings, ...rest } = vir;
  const { backHair, farHand, farForearm, farArm, ...front } = rest;
  const skate: Part = { show: 'vinashose1copy', x: 6.8, y: 120.1, scale: 0.98, rides: 'shin' };
  return {
    ...front,
    body: { ...body, show: 'vinabody', x: -3.8, y: 16.9, scale: 0.98 },
    farHand: farHand!,
    farForearm: farForearm!,
    farArm: farArm!,
    backHair: backHair!,
    hip: { show: 'vinahip', x: -0.7, y: 55.4, scale: 0.98, rides: 'body' },
    skate: hung([8, 117], skate),
    shin: hung([9, 92], { show: 'vinaleg3copy', x: 8.5, y: 104, scale: 0.98, turn: 5, rides: 'thigh' }),
    thigh: hung([8, 68], { show: 'vinaleg', x: 9.1, y: 78.7, scale: 0.98, turn: 9.2, rides: 'hip' }),
    wings: { ...wings!, rides: 'body' },
    farSkate: hung([-14.5, 117], { ...skate, x: -15.7, rides: 'farShin' }),
    farShin: hung([-13, 92], {
      show: 'vinaleg3',
      x: -14.9,
      y: 103.2,
      scaleX: 0.98,
      scaleY: 0.934,
      skewX: -2.6,
      skewY: -2.4,
      rides: 'farThigh',
    }),
    farThigh: hung([-10, 68], { show: 'vinaleg2', x: -13.7, y: 79.6, scale: 0.98, turn: -4.5, rides: 'hip' }),
  };
})();

/** Every face shows these mirrored, so her near eye is the one on the left here. */
export const virEyes: EyePieces = {
  size: [0.79, 0.87],
  sockets: [
    { x: -23.3, y: 10.6 },
    { x: 32.1, y: 10.6, narrow: 0.78, mirrored: true },
  ],
  brow: { show: 'Symbol55_1', y: -33 },
  pupil: { show: 'Symbol57', scaleX: 1.05, scaleY: 1.22, skewY: 180 },
  lids: {
    open: { show: 'Symbol52_1', x: -3.3, y: -6.7, scaleX: 1.2, scaleY: 1.85 },
    half: { show: 'Symbol53_1', x: -3.3, y: 0.2, scaleX: 1.2, scaleY: 1.85 },
    shut: { show: 'Symbol54_1', x: -3.3, y: -1, scaleX: 1.2, scaleY: 1.85 },
  },
  blink: blinks.even,
  frames: 46,
  dip: [2, 6],
};

eyes('vinagirleyes', virEyes);

clip('vinahappy', {
  layers: pose(
    vir,
    { mouth: still(3) },
    sway(6, 12, {
      face: { turn: 4.7, y: -2 },
      arm: { turn: 2, y: -1, scaleY: 0.99 },
      farArm: { turn: -1.8, x: 1, y: -1, scaleY: 0.92 },
      body: { y: -0.7, scaleY: 1.01 },
    }),
  ),
});

// From the front

const palm: Part = { ...still(), show: 'bellaplam', x: 42, y: 51, rides: 'leftForearm' };
const lowerArm: Part = { ...still(), show: 'bellahand', x: 39.5, y: 35.5, rides: 'leftArm' };
const shoulder: Part = { ...still(), show: 'bellaarm01', x: 31, y: 12, rides: 'body' };
/** A part on the other side of her middle line. */
const opposite = (part: Part): Part => ({ ...mirrored(part), x: 6 - part.x! });

/** In her long gown. Her left is the right of the screen. */
export const virFront: Build = {
  eyes: { show: 'bellaeye', x: 1, y: -64, rides: 'head' },
  mouth: { ...still(), show: 'bellalips', x: 1, y: -32, rides: 'head' },
  head: hung([2, -17], { ...still(), show: 'bellahead', x: 1, y: -66.6, rides: 'body' }),
  body: { show: 'Symbol143', x: 3, y: 58 },
  leftHand: palm,
  leftForearm: hung([34.5, 20.5], lowerArm),
  leftArm: hung([26, 5.5], shoulder),
  rightHand: { ...opposite(palm), rides: 'rightForearm' },
  rightForearm: hung([-28.5, 20.5], { ...opposite(lowerArm), rides: 'rightArm' }),
  rightArm: hung([-20, 5.5], opposite(shoulder)),
  hair: { show: 'bellahair', x: -4, y: -64, rides: 'head' },
  wings: { show: 'etettttcopy', x: 3, y: 2 },
};

export const virFrontEyes: EyePieces = {
  size: 0.62,
  sockets: [
    { x: -22.5, y: 2.4 },
    { x: 22.5, y: 2.4, mirrored: true },
  ],
  brow: { show: 'Symbol62', x: -0.5, y: -22 },
  pupil: { show: 'Symbol61', scaleX: 1.2, scaleY: 1.28 },
  lids: {
    open: { show: 'Symbol58', x: -2.6, y: 11.4 },
    half: { show: 'Symbol59', x: -2.6, y: 11.4 },
    shut: { show: 'Symbol60', x: -2.6, y: 11.5 },
  },
  blink: { 4: 'half', 8: 'shut', 11: 'half', 13: 'open' },
  frames: 35,
  dip: [0.3, 1.2],
};
