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
