// The first crown and its glow, to be seen from across a room.
import { fill, oval, type Pictures } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, at, centred } from '../../places.ts';
import { crown, sparkle, star } from '../../shapes/nature.ts';

/** Rays of two lengths around a soft light. */
const glow = [
  fill(
    oval(0, 0, 100, 66),
    around('#ffd95e', 1, ['#ffe88e', 0.95], ['#fff6cf', 0.75], ['#ffffff', 0.42], ['#ffffff', 0.12], ['#ffffff', 0]),
  ),
  at(0, 0, { scale: [1, 0.66] }, fill(star(98, 12, 0.4), around('#ffe27a', 1, ['#ffeea6', 0.8], ['#fffbe6', 0.25]))),
  at(0, 0, { turn: 15, scale: [1, 0.66] }, [
    fill(star(76, 12, 0.45), around('#fff8d0', 1, ['#fff3b4', 0.9], ['#fff', 0.2])),
  ]),
  at(-62, -26, sparkle(10)),
  at(66, -20, sparkle(8)),
  at(48, 34, sparkle(6)),
  at(-50, 30, sparkle(7)),
].join('');

export default {
  _182_1: anchored(174, 135, [87, 109], 0.475, at(0, 0, { scale: 1.16 }, crown())),
  // A glint among the clouds at the right.
  Bitmap12: anchored(44, 43, [14, 26], 0.5, sparkle(6), at(9, -7, sparkle(3.5))),
  Bitmap50: centred(442, 290, 0.46, glow),
} satisfies Pictures;
