// Duvad, the fairy whom the ice fairy froze, looks to the left of the screen.

import { clip } from '../../symbols.ts';
import { inTurn, put } from '../eyes.ts';
import { type Build, type Part, still } from '../figure.ts';
import { hung, mirrored } from '../rig.ts';
import { arms, duvads } from './acts.ts';
import { blinks, type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { wingsOf } from './wings.ts';

/**
 * The right forearm is this one mirrored, with x, y and scale set afterwards: 0.735 in place of
 * 0.773 makes that arm about 5 percent smaller.
 */
const forearm: Part = { show: 'khand1', x: 29.4, y: 18.1, scale: 0.773, rides: 'leftArm' };
/**
 * A chain leads from hand to forearm to arm to body. The mirrored hand has to name rightForearm
 * itself, or it would keep riding on the left one.
 */
const hand: Part = { ...still(), show: 'kpam', x: 34.7, y: 41.2, scale: 0.773, rides: 'leftForearm' };

/** Without her crown. Her hands can meet in front of her gown, and hide her face. */
export const duvad: Build = {
  leftHand: hung([31, 30.3], hand),
  leftForearm: hung([24.5, 8], forearm),
  rightHand: hung([-36.2, 28.6], { ...mirrored(hand), x: -39.8, y: 38.9, scale: 0.735, rides: 'rightForearm' }),
  rightForearm: hung([-30, 7.6], { ...mirrored(forearm), x: -34.6, y: 17.2, scale: 0.735, rides: 'rightArm' }),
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
  leftArm: hung([15.6, -7.3], { show: 'khand', x: 19.7, y: -2.9, scale: 0.773, rides: 'body' }),
  body: { show: 'kbody', x: -4.7, y: 8.4, scale: 0.773 },
  backHair: { show: 'hair', x: -0.1, y: -58.8, rides: 'head' },
  rightArm: hung([-21.5, -7], { show: 'khandcopy2', x: -25.4, y: -2.9, scale: 0.735, skewY: 180, rides: 'body' }),
  legs: { show: 'Bitmap51', x: -26, y: 40, scaleX: 0.375, scaleY: 0.364, rides: 'body', joint: [-5, 60] },
  wings: { show: wingsOf.duvad, x: 8.8, y: -8.8, rides: 'body' },
};

/**
 * These serve twice: one by one in eyes that laugh, and joined in the pairs made below.
 */
const lids: EyePieces['lids'] = {
  open: { show: '_232', x: -5.2, y: -1.4, scaleX: 0.3, scaleY: 0.4, centred: true },
  half: { show: '_233', x: -5.2, y: -1.4, scaleX: 0.29, scaleY: 0.45, centred: true },
  shut: { show: '_234', x: -4.2, y: 1.3, scaleX: 0.29, scaleY: 0.49, centred: true },
  merry: { show: 'duvadEyeMerry', x: -4.9, y: -4.8, ...sharp },
};

/** Every face shows these mirrored, so her near eye is the one on the left here. */
export const duvadEyes: EyePieces = {
  who: 'duvad',
  size: [0.67, 0.735],
  sockets: [
    { x: -25.8, y: 11.1, turn: 5.4 },
    { x: 26.6, y: 14.5, across: -0.75, turn: 5.4 },
  ],
  brow: { show: 'Symbol27', x: -0.2, y: -0.4, scaleX: 0.84, scaleY: 0.98 },
  worriedBrow: { show: 'duvadBrowWorried', x: 0.1, y: -1.1, ...sharp },
  pupil: { show: 'Symbol23', scaleX: 1.32, scaleY: 1.43, skewY: 180 },
  lids,
  pairs: inTurn({ open: { show: 'Symbol24' }, half: { show: 'Symbol25' }, shut: { show: 'Symbol26' } }),
  blink: blinks.slow,
  frames: 46,
  dip: [2.2, 2.2],
};

// Each clip holds both eyes as two layers, built from the sockets and lids that her laughing eyes
// use too, so the lids lie in the same places whichever way they are drawn.
for (const [name, lid] of Object.entries({ Symbol24: lids.open, Symbol25: lids.half, Symbol26: lids.shut })) {
  clip(name, { layers: duvadEyes.sockets.map((socket) => put(socket, lid)) });
}

// As she does not laugh here, the lids come from the pairs, and each socket adds only brow and
// pupil. The brow lies at -36 * 0.735 - 0.4 = -26.9.
fairyEyes('kgirleyesnormal', duvadEyes);
// Merry lids take the place of the pairs and leave out the pupil. There is nothing left to blink,
// and the brows rise from -26.9 to -28.9.
fairyEyes('duvadLaughingEyes', duvadEyes, { laughs: ['merry', 'merry'], raised: 2 });
// Naming open for both eyes sets laughs, which drops the pairs and draws the lids singly, still
// blinking and with pupils. Because bright is asked before laughs, her mood is bright and not
// glad.
fairyEyes('duvadKindEyes', duvadEyes, { laughs: ['open', 'open'], raised: 2, bright: true });

/** Asleep, her hands on her heart. The ice has her in the same pose. */
export const dreams = { head: { turn: -8, y: 2 }, ...arms([8, 108, 102], [-8, -112, -106]) };

/**
 * This is a function still to be called with what she does, as Dazoz's is for each of her poses.
 */
export const duvadWaits = waiting(duvad, duvads, { eyes: 'duvadLaughingEyes', mouth: mouths.duvad.laughing });
