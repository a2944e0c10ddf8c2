// Tivvy thinks of something, and a cloud beside her head shows what: a ribbon, a dance, a crown. And she listens to music.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { touchable } from '../../../art/art.ts';
import { crowns } from '../../../art/crowns.ts';
import { thoughtCloud } from '../../../art/globe-outlines.ts';
import { type Part, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes, gaze } from '../../../characters/pairs-of-eyes.ts';
import { ribbonInHand } from '../../../characters/ribbon.ts';
import { both, toAndFro } from '../../../characters/rig.ts';
import { eyes } from '../../../characters/tivvys-eyes.ts';
import { after, again, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, ribbonHangs } from './figure.ts';

// The clouds

const cloud: Layer = { show: '_320', x: thoughtCloud.x, y: thoughtCloud.y, scale: thoughtCloud.scale };
const mirrored = { skewY: 180 };
clip('thinkbubblecopy2', {
  layers: [{ show: 'Bitmap71', x: -46, y: -82, scale: 0.5, mask: thoughtCloud.inside }, cloud],
  bounds: [-104, -106, 208.3, 207],
});
clip('danceInCloud', {
  layers: [{ show: 'Bitmap70', x: 67, y: -87, scale: 0.5, ...mirrored, mask: thoughtCloud.inside }],
});
clip('thinkbubblecopy', {
  layers: [
    { show: 'danceInCloud', ...mirrored },
    { ...cloud, x: 104.7, y: -107, scale: 0.67, ...mirrored },
  ],
  bounds: [-105, -107, 209.7, 208.4],
});
clip('thinkbubblecopy3', { layers: [{ show: crowns.plain, x: -45, y: -58, scale: 0.365 }, cloud] });

/** It grows out of the lower corner that is next to her head, floats there, and shrinks back into it. */
const thought = (show: string, comes: number, goes: number): Layer => ({
  show,
  x: 82,
  y: -62,
  pivotX: -83.7,
  pivotY: 94.8,
  scale: 0.2,
  from: comes,
  to: goes + 5,
  keys: {
    ...toAndFro<Key>(comes + 5, goes, 12, { y: -62, scale: 0.8 }, { y: -70 }),
    [goes + 5]: { scale: 0.2 },
  },
});

// Which music is this? She thinks of dancing.

/** One finger taps at her chin. */
const taps = (turn: number, tap: number) => ({
  head: { turn },
  rightHand: { at: [-40, 30] as const, turn: tap, ease: 1 },
});
const [frames, rounds] = [21, 3];
const gone = frames * rounds - 1;
does('bodyBabythinking1', {
  frames,
  rounds,
  // On the side of the window: the music plays on the other one.
  before: [{ ...thought('thinkbubblecopy', 0, gone - 5), ...mirrored, pivotX: 83.7 }],
  looks: {
    rightHand: hand.thinking,
    eyes: { show: 'Eyefrontblinkdownupcopy', ...still() },
  },
  exact: toAndFro(0, gone, 10, taps(3.4, 142), taps(-4, 172)),
  scripts: { [frames - 1]: after(rounds, (game) => game.actionHDone()) },
});

// A ribbon! The thinking itself is played twice.

const [playA, thinks, done] = [15, 38, 55];
/** One hand at her chin, while the other one holds the ribbon. */
const ponders = (turn: number, y: number) => ({
  head: { turn, y },
  body: { turn: turn / -2 },
  leftHand: { at: [46, 26 + y] as const, scale: 1.2 },
  ...ribbonHangs,
});
does('bodyBabyremembercopy2', {
  frames: done + 1,
  labels: { playA, b1: playA + 1 },
  bounds: [-125.6, -194.6, 251.2, 452.8],
  before: [thought('thinkbubblecopy2', 10, 43)],
  looks: {
    eyes: gaze({ 7: bareEyes.down, [playA]: bareEyes.upRight, 45: bareEyes.ahead }),
    lips: { [playA]: mouth.laughing, 48: mouth.closed },
    ...ribbonInHand,
    ribbon: { ...ribbonInHand.ribbon, show: 'ribbonHangs', ...still() },
    leftHand: { 5: hand.besideFace, 50: hand.resting },
  },
  exact: {
    0: ribbonHangs,
    7: { head: { turn: 4.9, y: 7, ease: -1 }, ...ribbonHangs },
    [playA]: ponders(7.2, 0),
    26: ponders(4, 2),
    [thinks]: ponders(7.2, 0),
    48: { head: { turn: 4.9, y: 4 } },
    52: { leftHand: [55.3, 112.9] },
    [done]: ribbonHangs,
  },
  scripts: { [thinks]: again(playA, 2), [done]: goesOn('ribbon') },
});

// One thing is missing. She snaps her fingers: a crown!

const snaps = 54;
/** One hand at her chin. */
const wonders = (turn: number, y = 0) =>
  ({
    head: { turn, y },
    body: { turn: turn / -2 },
    rightHand: { at: [-44, 24 + y], scale: 1.2 },
    leftHand: [55, 112],
  }) as const;
const snapped = (turn: number, y = -26) => ({
  head: { turn },
  rightHand: { at: [-106, y] as const, scale: 1.25 },
});
clip('Eyefrontblinkright', eyes({ gaze: [-6.3, -6.1] }));
does('bodyBabythinkinganimation_withouthat_step4', {
  frames: 80,
  before: [thought('thinkbubblecopy3', 1, 63)],
  looks: {
    eyes: gaze({ 0: 'Eyefrontblinkleft', 51: 'Eyefrontblinkright', 72: bareEyes.ahead }),
    lips: { 53: mouth.laughing },
    rightHand: { 4: hand.besideFace, 49: hand.letting, [snaps]: hand.snapping, 75: hand.resting },
  },
  exact: {
    ...toAndFro(6, 48, 10, wonders(-2), wonders(2.5, -3)),
    51: { head: { turn: 7, x: 15, y: 7 }, body: { y: 5 }, rightHand: [-58, 30], leftHand: [55, 112] },
    [snaps]: { ...snapped(-5), body: { y: -5 } },
    58: snapped(-3, -18),
    63: snapped(-4),
    73: snapped(-2),
  },
  scripts: { 43: sounds('FingerClap_Frondisel') },
  done: (game) => game.actionHDone(),
});

// Music in her ears: she nods to it, then sways with closed eyes.

clip('Frontheadphonecopy2', {
  layers: [touchable('M-144-105H144V110H-144z'), { show: '_318', x: -144, y: -105, scale: 0.9 }],
  whole: true,
});
const notes = (side: 1 | -1): Part => ({
  show: 'musicOnWall',
  x: 96 * side,
  y: -36.2,
  scale: 2.3,
  skewX: -16.7 * side,
  skewY: side > 0 ? -16.7 : 196.7,
  rides: 'head',
});
const nod = {
  head: { turn: 3.2, x: 5, y: 6, ease: 1 },
  body: { y: 3, ease: 1 },
  rightBunch: { turn: 10 },
  leftBunch: { turn: -10 },
};
const swings = (turn: number) => ({
  head: { turn, ease: 0.6 },
  body: { turn: turn / 3, ease: 0.6 },
  dress: { turn: turn / -2, ease: 0.6 },
  rightBunch: { turn: turn * -2 },
  leftBunch: { turn: turn * -2 },
  rightHand: [-78 + turn, 66 - turn] as const,
  leftHand: [78 + turn, 66 + turn] as const,
});
does('bodyBabymusic', {
  frames: 56,
  feels: { 0: 'proud' },
  looks: {
    rightNotes: notes(-1),
    leftNotes: notes(1),
    headPhone: { show: 'Frontheadphonecopy2', x: -0.7, y: -79.5, scaleX: 0.712, scaleY: 0.82, rides: 'head' },
    ...both('Hand', { 20: hand.dancing, 52: hand.resting }),
  },
  exact: { 3: nod, 9: {}, 13: nod, 20: {}, 30: swings(8), 40: swings(-8), 48: swings(6) },
  scripts: { 55: after(2, (game) => game.headPhoneDone()) },
});
