// Duvad, the fairy whom the ice fairy froze, looks to the left of the screen.
import { clip } from '../../symbols.ts';
import { type Build, hung, mirrored, type Part, still } from '../rig.ts';
import { blinks, type EyePieces, eyes } from './eyes.ts';

const forearm: Part = { show: 'khand1', x: 29.4, y: 18.1, scale: 0.773, rides: 'arm' };
const hand: Part = { ...still(), show: 'kpam', x: 34.7, y: 41.2, scale: 0.773, rides: 'forearm' };

/** Without her crown. */
export const duvad: Build = {
  mouth: { ...still(), show: 'mokayla', x: -11.8, y: -28.7, scale: 0.528, rides: 'head' },
  eyes: {
    show: 'kgirleyesnormal',
    x: -9.1,
    y: -52.6,
    scaleX: 0.539,
    scaleY: 0.49,
    skewX: 5.4,
    skewY: -174.6,
    rides: 'head',
  },
  head: hung([-2, -20], { show: 'HEADKAYLAcopy', x: -0.1, y: -61.1, rides: 'body' }),
  hand: hung([31, 30.3], hand),
  forearm: hung([24.5, 8], forearm),
  arm: hung([15.6, -7.3], { show: 'khand', x: 19.7, y: -2.9, scale: 0.773, rides: 'body' }),
  body: { show: 'kbody', x: -4.7, y: 8.4, scale: 0.773 },
  farHand: hung([-36.2, 28.6], { ...mirrored(hand), x: -39.8, y: 38.9, scale: 0.735, rides: 'farForearm' }),
  farForearm: hung([-30, 7.6], { ...mirrored(forearm), x: -34.6, y: 17.2, scale: 0.735, rides: 'farArm' }),
  backHair: { show: 'hair', x: -0.1, y: -58.8, rides: 'head' },
  farArm: hung([-21.5, -7], { show: 'khandcopy2', x: -25.4, y: -2.9, scale: 0.735, skewY: 180, rides: 'body' }),
  legs: { show: 'Bitmap51', x: -26, y: 40, scaleX: 0.375, scaleY: 0.364 },
  wings: { show: 'tytyhhjhj', x: 8.8, y: -8.8 },
};

/** Every face shows these mirrored, so her near eye is the one on the left here. */
export const duvadEyes: EyePieces = {
  size: [0.78, 0.86],
  sockets: [
    { x: -25.8, y: 11.1, turn: 5.4 },
    { x: 26.6, y: 14.5, narrow: 0.8, turn: 5.4, mirrored: true },
  ],
  brow: { show: 'Symbol27', y: -32 },
  pupil: { show: 'Symbol23', scaleX: 1.12, scaleY: 1.26, skewY: 180 },
  lids: { open: { show: 'Symbol24' }, half: { show: 'Symbol25' }, shut: { show: 'Symbol26' } },
  together: true,
  blink: blinks.even,
  frames: 46,
  dip: [2.2, 2.2],
};

/** Both eyes in one of their states, told from the middle of each eye's picture. */
const lids = (name: string, show: string, y: number) =>
  clip(name, {
    layers: [
      { show, x: -29, y: 11.1 + y, scaleX: 0.309, scaleY: 0.486, turn: 5.4, centred: true },
      { show, x: 29.2, y: 14.5 + y, scaleX: 0.247, scaleY: 0.486, skewX: 5.4, skewY: 185.4, centred: true },
    ],
  });
lids('Symbol24', '_232', -6.7);
lids('Symbol25', '_233', 0.2);
lids('Symbol26', '_234', -1);

eyes('kgirleyesnormal', duvadEyes);
