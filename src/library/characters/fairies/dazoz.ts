// Dazoz, the music fairy, looks to the left of the screen and carries her piccolo.

import { shadows } from '../../art/shadows.ts';
import { clip } from '../../symbols.ts';
import { type Build, type Part, still } from '../figure.ts';
import { hung, mirrored } from '../rig.ts';
import { dazozs, pace } from './acts.ts';
import { blinks, type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { wingsOf } from './wings.ts';

/**
 * Both builds spread these three parts in, and both have a head for them to ride on. The eyes show
 * laylaeyewatch, one of the three names under which the loop further down makes her plain eyes.
 */
const face: Build = {
  eyes: { show: 'laylaeyewatch', x: -7.7, y: -54.1, scale: 1.064, turn: 5.5, rides: 'head' },
  hair: { show: 'jhaircopy', y: -87.1, rides: 'head' },
  mouth: { show: 'jmouthw', x: -14.6, y: -20.8, rides: 'head' },
};
const head = hung([1, -8], { show: 'jfacecopy', x: 0.4, y: -53.2, rides: 'body' });
const backHair: Part = { show: 'jbackhairewew', x: 3.2, y: -5.7, rides: 'head' };
const wings: Part = { show: wingsOf.dazoz, x: 14.9, y: -5.9 };
const hand: Part = { ...still(), show: 'jhandewe' };
/**
 * The later still(2) replaces the still() that comes with hand. What it rides on is left open: on
 * the ground that is the right arm, in the air the right forearm, where it also moves to -44.2 +
 * 10 = -34.2 and 64.8 + 6 = 70.8.
 */
const withPiccolo = hung([-43.5, 52], { ...hand, ...still(2), x: -44.2, y: 64.8, skewX: 13.7, skewY: -166.3 });

/**
 * Her body plays the role of gown, the name under which changing keeps a standing gown beside the
 * flying body.
 */
export const dazoz: Build = {
  ...face,
  rightHand: { ...withPiccolo, rides: 'rightArm' },
  head,
  leftHand: hung([25.5, 55], { ...hand, x: 20.8, y: 65.5, rides: 'leftArm' }),
  leftArm: hung([20, 11], { show: 'jhand', x: 24.9, y: 34.4, rides: 'body' }),
  body: { role: 'gown', show: 'Symbol136', x: -7.8, y: 64.4, joint: [-8, 134] },
  rightArm: hung([-27.5, 11], { show: 'jhand2d', x: -38.7, y: 33.7, rides: 'body' }),
  backHair,
  wings,
};

/**
 * Written for the left arm. The right one is mirrored from it and then gets its own x and rides,
 * which must come after the spread to win.
 */
const forearm: Part = { show: 'sasawc', x: 26.5, y: 46, rides: 'leftArm' };
const upperArm: Part = { show: 'dfdfdfee', x: 23.5, y: 20.5, rides: 'body' };
/**
 * Both legs come from this and foot. The right one lies 12 further left throughout, in leg (-2 to
 * -14), foot (-3 to -15) and both joints (5 to -7, -5.5 to -17.5), so these numbers have to move
 * together.
 */
const leg: Part = { show: 'tyytytt', x: -2, y: 86, rides: 'skirt' };
const foot: Part = { show: 'fgfgrtr', x: -3, y: 128, rides: 'leftThigh' };

/** In the air, where her arms, skirt and legs move by themselves. Her arms have a piece more than on the ground: their roles differ,
 * or they would come apart whenever one figure takes over from the other. */
export const dazozFlying: Build = {
  ...face,
  rightHand: {
    ...withPiccolo,
    role: 'hand on her other forearm',
    x: withPiccolo.x! + 10,
    y: withPiccolo.y! + 6,
    rides: 'rightForearm',
  },
  head,
  leftHand: hung([26.5, 58], { ...hand, role: 'hand on a forearm', x: 21.8, y: 68.5, rides: 'leftForearm' }),
  leftForearm: hung([26, 32], forearm),
  leftArm: hung([20, 11], { ...upperArm, role: 'upper arm' }),
  body: { show: 'jbodyewew', x: -5.5, y: 21 },
  skirt: { show: 'ddfrererer', x: -7.5, y: 69, rides: 'body' },
  leftLeg: hung([5, 118.5], foot),
  leftThigh: hung([-5.5, 81.6], leg),
  rightLeg: hung([-7, 118.5], { ...foot, x: -15, rides: 'rightThigh' }),
  rightThigh: hung([-17.5, 81.6], { ...leg, x: -14 }),
  rightForearm: hung([-33.5, 32], { ...mirrored(forearm), x: -34, rides: 'rightArm' }),
  rightArm: hung([-27.5, 11], { ...mirrored(upperArm), role: 'other upper arm', x: -31 }),
  backHair,
  wings: { ...wings, rides: 'body' },
};

/**
 * One size counts both across and down, so her brow lies at -44 * 0.47 = -20.7 from the middle of
 * the eye. There are no pairs here, hence each socket draws its own lids.
 */
export const dazozEyes: EyePieces = {
  who: 'dazoz',
  size: 0.47,
  sockets: [
    { x: -20.4, y: 9.7, across: 0.75, turn: -5.5 },
    { x: 17.6, y: 5.2, across: -1, turn: -5.5 },
  ],
  brow: { show: 'Symbol33', x: -0.7, scaleX: 1.47, scaleY: 1.03 },
  worriedBrow: { show: 'dazozBrowWorried', x: -0.5, y: -0.8, ...sharp },
  pupil: { show: 'Symbol34', scaleX: 1.41, scaleY: 1.37 },
  lids: {
    open: { show: 'dazozEyeOpen', x: -3.3, y: -2.6, ...sharp },
    half: { show: 'dazozEyeHalf', x: -3.1, y: -2.6, ...sharp },
    shut: { show: 'dazozEyeShut', x: -2.5, y: 2.7, ...sharp },
  },
  base: { show: '_390', x: -15.5, y: -23.1, scale: 0.344 },
  blink: blinks.slow,
  frames: 43,
  dip: [1, 3],
};

export const dazozLooksAhead = 'laylaeyedcopy';
for (const name of ['laylaeyed', dazozLooksAhead, 'laylaeyewatch']) fairyEyes(name, dazozEyes);
export const dazozLooksAside = 'laylaeyedcopy2';
fairyEyes(dazozLooksAside, dazozEyes, { gaze: [-4.7, -0.6] });

// This only lifts the brows by 2, from -20.7 to -22.7. Without laughs she blinks as usual and her
// mood stays calm.
fairyEyes('dazozLaughingEyes', dazozEyes, { raised: 2 });
fairyEyes('laylaeye_tence', dazozEyes, { worried: true });
// Tears replace the slow blink. A third and two thirds of 43 frames round to 14 and 29: her eyes
// are half open at 14, open from 16, half shut at 27 and shut from 29 until the loop comes round
// to 14 again.
fairyEyes('laylaeye_sobbing', dazozEyes, { worried: true, tears: 'sobingdropcopy' });

export const dazozWaits = waiting(dazoz, dazozs, {
  eyes: 'dazozLaughingEyes',
  mouth: { show: 'dazozLips', ...still(mouths.dazoz.laughing) },
});
const sad = { show: 'jmouth_sad' };
/** How she stands in every scene. */
export const dazozStands = {
  ticks: pace.dazoz,
  stands: { x: 4.5 },
  shadow: { show: shadows.fairy, x: -5.7, y: 134.4, scale: 0.86 },
};
export const [dazozRests, dazozWorries, dazozSobs] = ['L_normal', 'L_tence', 'L_sobbing'];
// The fairies' test wants frame 25 to look like frame 0, so ticks and the number there change
// together. The same holds for the 25 of her worries and the 17 of her sobs.
clip(dazozRests, dazozWaits({ ticks: 25 }));
export const dazozListens = 'L_normal_look_zir2_step7';
clip(dazozListens, dazozWaits({ does: 'listens', eyes: dazozLooksAside, ticks: 25 }));
clip(dazozWorries, dazozWaits({ does: 'worries', eyes: 'laylaeye_tence', mouth: sad, ticks: 25 }));
clip(dazozSobs, dazozWaits({ does: 'sobs', eyes: 'laylaeye_sobbing', mouth: sad, ticks: 17 }));
