// What blows through the globe's room: the storm that Tivvy shakes out of the globe, the window that rattles and bursts open,
// the curtains and plants that bend, and the blossoms that her perfume brings.

import type { Key, Layer, Plan } from '../../../kit/plan.ts';
import { everyFrame, fades } from '../../keys.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { thing } from '../places.ts';
import { darkAround } from './light.ts';

/** Fades in, blows, and fades out. */
const blows = (first: number, blowing: number, falling: number, last: number, opacity = 1): Partial<Layer> => ({
  mode: 'synched',
  start: first,
  opacity: 0,
  from: 1,
  to: 80,
  // It is there at once.
  keys: {
    8: { opacity, start: first + 7 },
    29: { start: blowing },
    62: { start: falling },
    80: { opacity: 0, start: last },
  },
});

/** The light goes, but for some of it round her. */
const stormy = darkAround(-392, 80, 330);
clip('tornadocopy2', {
  layers: [
    // Barely to be seen, or it would be a grey veil.
    { show: 'dust', x: 94.4, y: 54.8, ...blows(1, 1, 3, 5, 0.15) },
    { show: 'leaf_1', x: -367.8, y: 90.9, ...blows(8, 16, 13, 3) },
    { show: 'leaf_1', x: -330, y: 20, scaleY: -1, ...blows(18, 6, 3, 13) },
    { ...stormy, ...fades({ 1: 0, 9: 0.55, 64: 0.5, 80: 0 }) },
  ],
  scripts: { 0: stopHere, 81: ends((game) => game.endShakeEffect()) },
});

/** A leaf on its way from right to left; each has come a different part of it. */
const leaf = (show: string, start: number, x: number, y: number): Layer => ({ show, mode: 'synched', start, x, y });
const turnedUp = { turn: -143.5, pivotX: 5.9, pivotY: 1.9 };
clip('leaf_1', {
  frames: 20,
  layers: [
    leaf('leaf_7', 0, 255.1, 56.7),
    leaf('leaf_12', 11, -235, 32.2),
    leaf('leaf_12', 16, -229.1, -111.4),
    leaf('leaf_3', 17, 368.7, -100.6),
    leaf('leaf_3', 0, 368.7, 207.6),
    leaf('leaf_3', 7, 368.7, -306.1),
    leaf('leaf_9', 7, 431.9, -88.1),
    leaf('leaf_9', 8, 359.1, -7.2),
    { ...leaf('mc_leaf', 3, 114.4, 107.8), ...turnedUp, turn: -137.7, scale: 0.81 },
    { ...leaf('mc_leaf', 15, 85.9, -234.7), ...turnedUp },
    { ...leaf('mc_leaf', 3, 69.4, -155), ...turnedUp },
  ],
});

loops('leaf_9', {
  show: 'mc_leaf_2',
  scale: 0.754,
  skewX: 69.7,
  skewY: -110.3,
  keys: { 19: { x: -802.4, y: -9.8, skewX: 429.7, skewY: 249.7 } },
});

/** Curtains and plants bend and flutter as long as it blows: so many degrees, and as many more and less. */
const flutters = (degrees: number, more: number, late = 0): Readonly<Record<number, Key>> =>
  everyFrame(0, 80, (frame) => {
    const strength = Math.min(1, frame / 8, (80 - frame) / 18);
    return { skewX: strength * (degrees + more * Math.sin(frame * 0.7 - late)) };
  });
const whileItBlows: Plan['scripts'] = { 0: stopHere, 80: (me) => me.stopAt(0) };

/** Short enough to end behind her head when she dances before the window, or its hem would look like a jewel at her neck. */
const curtain: Layer = { show: 'curtain', y: 9, pivotX: 44, pivotY: 8, scaleX: 0.5, scaleY: 0.42 };
clip('curtains', {
  layers: [
    { show: 'curtain-rod', x: 97, y: 5.7, pivotX: 18, pivotY: 14, scale: 0.5 },
    { ...curtain, x: 113, keys: flutters(13, 9) },
    { ...curtain, x: 292, skewY: 180, keys: flutters(13, 9, 1.4) },
  ],
  scripts: whileItBlows,
});

clip('plant', {
  layers: [
    { show: 'plant-vase', pivotX: 90, pivotY: 126, scale: 0.5 },
    { show: 'plant-leaves', y: -52, pivotX: 175, pivotY: 250, scale: 0.5, keys: flutters(-17, 8, 2) },
  ],
  scripts: whileItBlows,
});

thing('fdfdfdfer', {
  pages: [
    { show: '_376', x: -0.2, scale: 0.67 },
    { show: 'fgfgfgee', x: 105.8, y: 68 },
    // Both wings lie against the wall, so the picture covers the place of the shut one.
    { show: '_377', x: 207, y: -1, scale: 0.67, skewY: 180 },
  ],
});

// Blossoms on a wave of air

const [right, left] = [572.7, -574.8];
const wave = (across: number) => -50 + 73 * Math.sin(Math.PI * across) + 14 * Math.sin(4 * Math.PI * across);

/** One blossom on its way from one part of the wave to another. It whirls up at first, and comes to rest. It comes out of the air
 * and melts into it. */
const drifts = (from: number, to: number, begins: number, ends: number, whirl: number, until: number): Layer => ({
  show: 'flower_v1',
  from,
  to,
  keys: everyFrame(from, to, (frame): Key => {
    const passed = frame - from;
    const across = begins + ((ends - begins) * passed) / (to - from);
    const calms = (passed - until) / (to - from - until);
    const turn = calms < 0 ? (whirl * passed) / until : whirl + (360 - whirl) * calms;
    const opacity = Math.min(1, across * 8, (1 - across) * 8);
    return { x: right + (left - right) * across, y: wave(across), turn, opacity };
  }),
});
clip('flowerblowinga_v1', {
  layers: [drifts(0, 99, 0, 1, 392.6, 9), drifts(0, 49, 0.5, 1, 411.4, 7), drifts(50, 99, 0, 0.5, 462.8, 14)],
});

const stream = (x: number, y: number, scale: number): Layer => ({ show: 'flowerblowinga_v1', x, y, scale });
const turnedOver = { skewX: 180 };
clip('streamsOfBlossoms', {
  layers: [
    stream(-86.8, -10.1, 0.483),
    { ...stream(59.5, 20.7, 0.483), ...turnedOver },
    stream(-135.6, 24.6, 0.483),
    stream(-303.3, 32.5, 0.483),
    { ...stream(47.9, -12.5, 0.483), ...turnedOver },
    { ...stream(-205.2, -35.4, 0.683), ...turnedOver },
    { ...stream(-292.9, 7.3, 0.683), ...turnedOver },
    stream(-222.3, 12.7, 0.683),
    { ...stream(-78.8, 29.3, 0.683), ...turnedOver },
    stream(-403, 3.4, 0.683),
    // One after the other, not all at once.
  ].map((one, index) => ({ ...one, start: index * 37 })),
});
/** They drift all the time, seen or not; when they are let in, they fade in, and out when they may go. */
const [there, gone] = [12, 24];
clip('blossoms', {
  labels: { goes: there + 1 },
  layers: [{ show: 'streamsOfBlossoms', ...fades({ 0: 0, [there]: 1, [gone]: 0 }) }],
  scripts: { [there]: stopHere, [gone]: stopHere },
});
clip('flowerblowing_v1', { layers: [{ name: 'blossoms', show: 'blossoms' }] });
