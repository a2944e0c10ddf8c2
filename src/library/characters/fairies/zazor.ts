// Zazor, the garden fairy, from the front. She is built like Zaveda and borrows her mouths and hands.
import { type Build, hung, type Part, still } from '../rig.ts';
import { type EyePieces, eyes } from './eyes.ts';
import { zaveda, zavedaEyes } from './zaveda.ts';

/** The same part of Zaveda's, hanging from another place. */
const like = (name: keyof typeof zaveda, x: number, y: number, more: Part = {}): Part => ({
  ...zaveda[name],
  x,
  y,
  ...more,
});

/** Standing in her gown. Her left is the right of the screen. */
export const zazor: Build = {
  eyes: { show: 'Tivlyeye2', x: -3.7, y: -75.3, turn: -1.5, rides: 'face' },
  mouth: { ...still(), show: 'Tivlylips', x: -5.3, y: -43.7, turn: -1.3, rides: 'face' },
  leftHand: like('leftHand', 39.4, 39.5),
  leftForearm: like('leftForearm', 33.4, 7.5, { show: 'Ashlyhand' }),
  face: hung([-2.4, -31.8], { show: 'Ashlyfacecopy', x: 0.6, y: -77.1, rides: 'body' }),
  leftArm: like('leftArm', 24.9, -18.5, { show: 'Ashlyarm' }),
  body: { show: 'Symbol140', x: 2, y: 45.1 },
  rightHand: like('rightHand', -42.7, 39.5),
  rightForearm: like('rightForearm', -36.7, 7.5, { show: 'Ashlyhand' }),
  rightArm: like('rightArm', -27.5, -18.5, { show: 'Ashlyarm' }),
  backHair: { show: 'Ashlybackhaircopy', x: -1.2, y: -74.7, rides: 'face' },
  wings: { show: 'uyuyutr', x: 7.6, y: -20.4 },
  shadow: zaveda.shadow!,
};

export const zazorEyes: EyePieces = {
  ...zavedaEyes,
  brow: { ...zavedaEyes.brow, show: 'Symbol53' },
  pupil: { show: 'Symbol54', scaleX: 1.26, scaleY: 1.42 },
  lids: {
    open: { ...zavedaEyes.lids.open, show: 'Symbol41_1' },
    half: { ...zavedaEyes.lids.half, show: 'Symbol42_1' },
    shut: { ...zavedaEyes.lids.shut, show: 'Symbol45_1' },
  },
  dip: [0.9, 1.6],
};

eyes('Tivlyeye2', zazorEyes);
