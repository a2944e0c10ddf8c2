// Vir, the ice fairy, from the front, as she arrives at the contest.

import { alike } from '../../album.ts';
import { paleWing } from '../../art/fairies.ts';
import { stopHere } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';
import { type Build, type Part, still } from '../figure.ts';
import { hung, mirrored } from '../rig.ts';
import { type EyePieces, fairyEyes } from './eyes.ts';
import { wings } from './wings.ts';

/**
 * The left parts are written out, and opposite() makes the right ones about a middle line at x =
 * 3: this hand at 42 lands at 6 - 42 = -36. Hand, forearm and shin ride on a left part, so their
 * copies must name the right one; arm and thigh ride on the middle and need no change.
 */
const hand: Part = { ...still(), show: 'bellaplam', x: 42, y: 51, rides: 'leftForearm' };
const forearm: Part = { ...still(), show: 'bellahand', x: 39.5, y: 35.5, rides: 'leftArm' };
const arm: Part = { ...still(), show: 'bellaarm01', x: 31, y: 12, rides: 'body' };
const thigh: Part = { ...still(), show: 'bellaleg2', x: 15, y: 78, rides: 'hips' };
/**
 * The joints below follow the same sum but are worked out by hand: the left knee at 15 gives 6 -
 * 15 = -9 on the right. Move a joint on one side and the other must be moved too.
 */
const shin: Part = { ...still(), show: 'bellalegcopy', x: 15, y: 107.5, rides: 'leftThigh' };

/** A part on the other side of her middle line. */
const opposite = (part: Part): Part => ({ ...mirrored(part), x: 6 - part.x! });

/** In her long gown. Her left is the right of the screen. */
export const virFront: Build = {
  eyes: { show: 'bellaeye', x: 1, y: -64, rides: 'head' },
  mouth: { ...still(), show: 'bellalips', x: 1, y: -32, rides: 'head' },
  head: hung([2, -17], { ...still(), show: 'bellahead', x: 1, y: -66.6, rides: 'body' }),
  leftHand: hand,
  leftForearm: hung([34.5, 20.5], forearm),
  rightHand: { ...opposite(hand), rides: 'rightForearm' },
  rightForearm: hung([-28.5, 20.5], { ...opposite(forearm), rides: 'rightArm' }),
  body: { role: 'gown', show: 'Symbol143', x: 3, y: 58, joint: [3, 126] },
  leftArm: hung([26, 5.5], arm),
  rightArm: hung([-20, 5.5], opposite(arm)),
  hair: { show: 'bellahair', x: -4, y: -64, rides: 'head' },
  wings: { show: 'etettttcopy', x: 3, y: 2 },
};

/** In her short dress, with legs that move. */
export const virFrontFlying: Build = {
  ...virFront,
  body: { show: 'belladress', x: 3, y: 18 },
  hips: { show: 'bellanappy', x: 3, y: 53, rides: 'body' },
  leftLeg: hung([15, 90], shin),
  leftThigh: hung([14, 66], thigh),
  rightLeg: hung([-9, 90], { ...opposite(shin), rides: 'rightThigh' }),
  rightThigh: hung([-8, 66], opposite(thigh)),
};

// Her parts

/** What is drawn for her eyes from the side, which are shown squeezed. */
const small = { scaleX: 0.2055, scaleY: 0.1866, centred: true };

const warmCheek = { show: 'virCheekWarm', x: -11, y: 19.6, ...small };

export const virFrontEyes: EyePieces = {
  who: 'vir',
  carefree: true,
  size: 0.545,
  sockets: [
    { x: -20.7, y: 2.4 },
    { x: 20.7, y: 2.4, across: -1 },
  ],
  brow: { show: 'Symbol62', x: -0.5, y: -1, scaleX: 0.95, scaleY: 0.56 },
  worriedBrow: { show: 'virBrowWorried', x: -0.5, y: -0.5, ...small },
  pupil: { show: 'Symbol61', scale: 1.27 },
  lids: {
    open: { show: 'Symbol58', x: -4.4, y: 7, scaleX: 1.01, scaleY: 0.78 },
    half: { show: 'Symbol59', x: -4.4, y: 7, scaleY: 0.78 },
    shut: { show: 'Symbol60', x: -3.7, y: 8.3, scaleY: 0.66 },
    wide: { show: 'virEyeWide', x: -3.3, y: -4.6, ...small },
  },
  warmCheeks: [warmCheek, warmCheek],
  blink: { 7: 'half', 8: 'shut', 10: 'open' },
  frames: 35,
  dip: [0.3, 1.2],
};

// The eye clips from here on share virFrontEyes and differ only in their last argument, so a
// change to the pieces shows in all of them. This plain one is the clip that virFront names.
fairyEyes('bellaeye', virFrontEyes);
export const virFrontLooksAside = 'bellaeyecopy';
fairyEyes(virFrontLooksAside, virFrontEyes, { gaze: [5.2, 0] });
// The laughing lids are picked by name, so the pieces must have a wide lid.
fairyEyes('virFrontLaughingEyes', virFrontEyes, { laughs: ['wide', 'wide'], raised: 4.5 });
fairyEyes('bellaeyetense', virFrontEyes, { worried: true });
fairyEyes('bellaeyeSobbing', virFrontEyes, { worried: true, tears: 'teardrop' });

/** Both pupils as one piece. */
clips(['Tween13', 'Tween14', 'Tween15', 'Tween16', 'Tween17', 'Tween18', 'Tween19', 'Tween20'], {
  layers: [
    { show: 'Symbol61', x: 23.4 },
    { show: 'Symbol61', x: -23.3 },
  ],
});

const calm = { show: '_633', scale: 0.3, centred: true };
/**
 * Taking over calm keeps its scale of 0.3; the closed pictures need 0.2 and so have a base of
 * their own.
 */
const open = { ...calm, show: 'virSpeaks' };
const closed = { show: '_647', scale: 0.2, centred: true };
clip('bellalips', { pages: [calm, closed, { ...closed, show: '_645' }] });
// The keys are frames, and a picture stays until the next key. Closed stands from 25 to 28 and
// again from 0 to 3, so the loop starts over without a jump.
clip('bellalipscopy', {
  frames: 29,
  pages: { 0: closed, 4: open, 8: calm, 10: closed, 14: open, 19: closed, 22: calm, 25: closed },
});

// The crown is drawn on frame 2 alone, and the script is tied to that frame through the label.
// Move the label and the layer together.
clip('crown', {
  frames: 5,
  labels: { Crown3: 2 },
  layers: [{ show: 'crown04', scale: 0.573, from: 2, to: 2 }],
  scripts: { Crown3: stopHere },
});
// The nulls keep places 1 and 3, so the second picture is number 2 and the third number 4.
clip('bellaplam', { pages: alike({ x: -10.5, y: -1.2, scale: 0.3 }, ['_636', null, '_648', null, '_646']) });
// From the front the roots lie evenly about the middle, unlike the default ones. With no height
// given, both wings take the near one's open width, 1.157. Over 7 frames they are open at 0,
// narrowest at floor(7 / 2) = 3 and open again at 6.
wings('etettttcopy', { wing: paleWing, frames: 7, near: [1.157, 0.74], far: [1.157, 0.8], roots: [7.15, -7.15] });
