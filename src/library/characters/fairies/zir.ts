// Zir, the rainbow fairy, looks to the left of the screen.

import { bookOf } from '../../../../audio/lines.ts';
import { type Build, type Part, still } from '../figure.ts';
import { hung } from '../rig.ts';
import { zirs } from './acts.ts';
import { dazozEyes } from './dazoz.ts';
import { type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { teller } from './telling.ts';
import { wingsOf } from './wings.ts';

/**
 * Both builds spread these three in. They ride the head, so a pose that only turns the head
 * carries them along.
 */
const face: Build = {
  eyes: { show: 'jaseye01_leftcopy', x: -7.7, y: -54.1, scale: 1.064, turn: 5.5, rides: 'head' },
  hair: { show: 'fhaire4', x: -4, y: -91.4, rides: 'head' },
  mouth: { ...still(mouths.zirTalking.open), show: 'j_lip_diloge', x: -13.5, y: -22.7, rides: 'head' },
};
/**
 * The forearms name this part in `rides` by its key in the build, so renaming the key there would
 * cut them loose.
 */
const leftArm = hung([19.4, 10], { show: 'juhand', x: 21.1, y: 18.8, rides: 'body' });
const rightArm = hung([-28.5, 10.5], { show: 'jhand01', x: -32.4, y: 20.3, rides: 'body' });
const head = hung([1, -8], { show: 'jface01', x: 1.9, y: -59.7, rides: 'body' });
const backHair: Part = { show: 'jbackhair01', x: 5.4, y: -56.1, rides: 'head' };
/**
 * Nothing carries the wings here. Only `zirFlying` adds `rides: 'body'`, on a copy, so this one
 * stays free for the standing builds.
 */
const wings: Part = { show: wingsOf.zir, x: 14.4, y: -5.6 };

/**
 * The hands are no parts of their own here, so a pose can turn them only with the forearm. The
 * gown turns about a joint 72.6 below its own place (134 against 61.4), so a small turn sways
 * everything that rides on it.
 */
export const zir: Build = {
  ...face,
  leftForearm: hung([28.8, 30], { show: 'jlhand', x: 35.3, y: 50.2, rides: 'leftArm' }),
  leftArm,
  head,
  body: { role: 'gown', show: 'Symbol142', x: -8, y: 61.4, joint: [-9, 134] },
  rightForearm: hung([-37, 30.5], { show: 'jhand02', x: -45.2, y: 49, rides: 'rightArm' }),
  rightArm,
  backHair,
  wings,
};

/**
 * Drawn for her left. The right thigh and foot sit 12 further left, and so do their joints (-5.5
 * becomes -17.5, 5 becomes -7); move picture and joint together, or the two legs swing
 * differently.
 */
const leg: Part = { show: 'tyytytt0', x: -2, y: 86, rides: 'body' };
/**
 * It rides the left thigh unless told otherwise, which is why the right leg has to replace `rides`
 * as well as `x`.
 */
const foot: Part = { show: 'rtrtrtrtr4', x: -3, y: 128, rides: 'leftThigh' };

/** In the air: her hands turn in their wrists and her legs swing. */
export const zirFlying: Build = {
  leftHand: hung([37.5, 49], { ...still(), show: 'dsdsdwwe', x: 32, y: 57.8, rides: 'leftForearm' }),
  leftForearm: hung([28.8, 30], { show: 'yuyuyuy5rr', x: 34.8, y: 43.6, rides: 'leftArm' }),
  ...face,
  leftArm,
  head,
  body: { show: 'jbody', x: -8, y: 45 },
  rightHand: hung([-45, 47.5], { ...still(), show: 'rtrthhyn', x: -39.5, y: 56.3, rides: 'rightForearm' }),
  rightForearm: hung([-37, 30.5], { show: 'rftrtrtt3', x: -44.6, y: 43.8, rides: 'rightArm' }),
  rightArm,
  backHair,
  wings: { ...wings, rides: 'body' },
  leftLeg: hung([5, 118.5], foot),
  leftThigh: hung([-5.5, 81.6], leg),
  rightLeg: hung([-7, 118.5], { ...foot, x: -15, rides: 'rightThigh' }),
  rightThigh: hung([-17.5, 81.6], { ...leg, x: -14 }),
};

/** Standing, with hands that turn in their wrists. */
const { leftThigh, leftLeg, rightThigh, rightLeg, ...figure } = zirFlying;
/**
 * The legs are taken out above because the gown stands in for them. Plain `wings` replaces the
 * flying ones, which would still ride the body. Overwritten keys keep their position among the
 * parts.
 */
export const zirSpeaking: Build = { ...figure, body: zir.body!, wings };

/** Her pictures face the other way. */
export const zirEyes: EyePieces = {
  ...dazozEyes,
  who: 'zir',
  brow: { show: 'Symbol40_1', x: -0.5, y: -1.1, scaleX: 0.86, scaleY: 0.85 },
  worriedBrow: { show: 'zirBrowWorried', y: -0.4, ...sharp },
  pupil: { show: 'Symbol39_1', scaleX: 1.28, scaleY: 1.25 },
  lids: {
    open: { show: 'Symbol35_1', x: -2.9, y: -3.2, scaleX: 0.94, skewY: 180 },
    half: { show: 'Symbol36_1', x: -3.6, y: -3.2, scaleX: 0.92, scaleY: 1.02, skewX: 8, skewY: 188 },
    shut: { show: 'Symbol37_1', x: -3.4, y: -1.1, scaleX: 0.89, scaleY: 0.68, skewX: 15, skewY: 195 },
    merry: { show: 'zirEyeMerry', x: -3.4, y: -1.7, ...sharp },
  },
  frames: 50,
  dip: [0.5, 1.9],
};

// `face` and the `gaze` of `zirTells` refer to this clip by the same name.
fairyEyes('jaseye01_leftcopy', zirEyes);
fairyEyes('zirLaughingEyes', zirEyes, { laughs: ['merry', 'merry'], raised: 2 });

/**
 * `still` gives only a mode and a frame, so `show` survives the spread.
 */
export const zirWaits = waiting(zir, zirs, {
  eyes: 'zirLaughingEyes',
  mouth: { show: 'zirLips', ...still(mouths.zir.laughing) },
});
export const zirTells = teller({
  book: bookOf.zir,
  build: zirSpeaking,
  speaks: zirs.speaks,
  gaze: 'jaseye01_leftcopy',
  mouth: { show: 'j_lip' },
  at: [-66, -96],
  letters: 20,
  bounds: [-82.7, -138.4, 194.1, 278.8],
});
