// Vir, the ice fairy. From the side she looks to the left of the screen.

import { type Build, type Part, still } from '../figure.ts';
import { hung, mirrored } from '../rig.ts';
import { virs } from './acts.ts';
import { blinks, type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { wingsOf } from './wings.ts';

/**
 * The right arm takes its pictures from these parts, but its places and its scale are written out:
 * 0.931 is 0.95 of 0.98. Moving a left part therefore leaves the right one where it is, while a
 * new picture changes both.
 */
const hand: Part = { ...still(), show: 'vinapam', x: 46.1, y: 59.5, scale: 0.98, rides: 'leftForearm' };
const forearm: Part = { show: 'vinahand1', x: 39.4, y: 30.6, scale: 0.98, rides: 'leftArm' };
const arm: Part = { show: 'vinahand', x: 27.1, y: 3.7, scale: 0.98, rides: 'body' };

/** Both hands can meet in front of her gown. */
export const vir: Build = {
  leftHand: hung([41.5, 45], hand),
  leftForearm: hung([33, 14.5], forearm),
  eyes: { show: 'vinagirleyes', x: -9.9, y: -68.1, scaleX: 0.739, scaleY: 0.672, skewY: 180, rides: 'head' },
  hair: { show: 'vinahairf', x: -7.1, y: -90.6, scale: 0.98, rides: 'head' },
  mouth: { ...still(), show: 'girllips', x: -16.6, y: -38.6, scale: 0.75, skewY: -177.4, rides: 'head' },
  head: hung([0, -20], { show: 'vinaface', x: -3.8, y: -71.4, scaleX: 0.98, scaleY: 0.92, rides: 'body' }),
  leftArm: hung([22.5, -4.5], arm),
  rightHand: hung([-43.7, 43], { ...mirrored(hand), x: -48.1, y: 56.7, scale: 0.931, rides: 'rightForearm' }),
  rightForearm: hung([-35.7, 14], { ...mirrored(forearm), x: -41.7, y: 29.3, scale: 0.931, rides: 'rightArm' }),
  body: { role: 'gown', show: 'Symbol141', x: -0.5, y: 58.7, joint: [-1, 134] },
  rightArm: hung([-25.6, -3.2], { ...mirrored(arm), x: -30, y: 4.6, scale: 0.931 }),
  backHair: { show: 'vinahairb', x: 0.1, y: -67, scaleX: 1.02, scaleY: 1.06, rides: 'head' },
  wings: { show: wingsOf.vir, x: 11.6, y: 6.8, pivotX: 85.5, pivotY: 71.1 },
};

/** The same, but her legs move: she dances and skates. */
const { wings, ...figure } = vir;
/**
 * The right skate changes only x and what it rides on; height and scale are shared.
 */
const skate: Part = { show: 'vinashose1copy', x: 6.8, y: 120.1, scale: 0.98, rides: 'leftLeg' };
/**
 * A key that is written again keeps its first place in the object, so the new body stands where
 * the gown stood. The wings were taken out of figure first so that they come after the left thigh
 * and before the right foot. The body is replaced whole: the gown's role and joint do not carry
 * over. What a part rides on must be spelled like its key, which is hip here and hips in the front
 * view.
 */
export const virSkating: Build = {
  ...figure,
  body: { show: 'vinabody', x: -3.8, y: 16.9, scale: 0.98 },
  hip: { show: 'vinahip', x: -0.7, y: 49, scale: 0.98, rides: 'body' },
  leftFoot: hung([8, 117], skate),
  leftLeg: hung([9, 87], { show: 'vinaleg3copy', x: 8.5, y: 104, scale: 0.98, turn: 5, rides: 'leftThigh' }),
  leftThigh: hung([8, 62], { show: 'vinaleg', x: 9.1, y: 75, scale: 0.98, turn: 9.2, rides: 'hip' }),
  wings: { ...wings!, rides: 'body' },
  rightFoot: hung([-14.5, 117], { ...skate, x: -15.7, rides: 'rightLeg' }),
  rightLeg: hung([-13, 87], { show: 'vinaleg3', x: -14.9, y: 103.2, scale: 0.95, turn: -2.5, rides: 'rightThigh' }),
  rightThigh: hung([-10, 62], { show: 'vinaleg2', x: -13.7, y: 75.6, scale: 0.98, turn: -4.5, rides: 'hip' }),
};

/** Every face shows these mirrored, so her near eye is the one on the left here. */
export const virEyes: EyePieces = {
  who: 'vir',
  carefree: true,
  size: [0.663, 0.73],
  sockets: [
    { x: -23.3, y: 10.6 },
    { x: 32.1, y: 10.6, across: -0.75 },
  ],
  brow: { show: 'Symbol55_1', x: -0.6, y: -1.4, scaleY: 0.51, skewX: 12, skewY: 192 },
  worriedBrow: { show: 'virBrowWorried', x: -0.6, y: -0.7, ...sharp },
  pupil: { show: 'Symbol57', scaleX: 1.13, scaleY: 1.24, skewY: 180 },
  lids: {
    open: { show: 'Symbol52_1', x: -5.3, y: -5, scaleX: 1.07, scaleY: 1.12, skewX: 6, skewY: 186 },
    half: { show: 'Symbol53_1', x: -5.3, y: -5, scaleX: 1.07, scaleY: 1.27, skewX: 6, skewY: 186 },
    shut: { show: 'Symbol54_1', x: -4.5, y: -1.2, scale: 1.11, skewX: 7.5, skewY: 187.5 },
    wide: { show: 'virEyeWide', x: -4, y: -6.1, ...sharp },
  },
  warmCheeks: [
    { show: 'virCheekWarm', x: -13.4, y: 26.3, ...sharp },
    { show: 'virCheekWarm', x: -4.2, y: 26.3, ...sharp },
  ],
  blink: blinks.quick,
  frames: 46,
  dip: [2, 6],
};

// The plain eyes, which vir shows by name. The variants below share virEyes and change only what
// their last argument tells.
fairyEyes('vinagirleyes', virEyes);

fairyEyes('virLaughingEyes', virEyes, { laughs: ['wide', 'wide'], raised: 6 });
// Like the laughing eyes in all but bright.
fairyEyes('virGigglingEyes', virEyes, { laughs: ['wide', 'wide'], raised: 6, bright: true });
fairyEyes('virWarmEyes', virEyes, { laughs: ['wide', 'wide'], raised: 2 });
fairyEyes('virStartledEyes', virEyes, { raised: 8 });
// vir shows her eyes with skewY 180, which swaps left and right: a positive x here is a look to
// the left of the screen, and the negative one below a look to the right.
fairyEyes('vinagirleyesside', virEyes, { gaze: [2.7, -2.1] });
fairyEyes('vinagirleyessidecopy', virEyes, { gaze: [-10.9, -2] });

// The tear is a clip of its own, made in tears.ts.
fairyEyes('vinagirleyessobbing', virEyes, { worried: true, tears: 'teardrop' });
export const virWorriedEyes = 'vinagirleyeswatchtense';
// The pieces allow 46 frames, too few for these glances, so this clip has 94 and a later blink of
// its own. The lids are open again at 14, the first glance comes at 31, and the last key, at 81,
// brings the pupils back to 0, so that the loop starts over looking straight ahead.
fairyEyes(virWorriedEyes, virEyes, {
  worried: true,
  blink: { 11: 'half', 12: 'shut', 14: 'open' },
  frames: 94,
  dip: [3.6, 6],
  glances: { 31: -2.7, 34: -5.8, 46: -2.7, 49: 0, 63: 2.3, 66: 3.2, 78: 1.8, 81: 0 },
});

/**
 * The eyes and mouth given here are what she wears when a call names no others; they stand in for
 * the plain ones of vir.
 */
export const virWaits = waiting(vir, virs, { eyes: 'virLaughingEyes', mouth: mouths.vir.laughing });
