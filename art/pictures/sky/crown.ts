// The first crown and its glow, to be seen from across a room.
import { around, at, fill, inPoints, oval, type Pictures, picture } from '../../drawing.ts';
import { crown, sparkle, star } from '../../shapes/nature.ts';

/** Rays of two lengths around a soft light. */
const glow = [
  fill(
    oval(0, 0, 100, 66),
    around('#ffffff', 1, ['#fffdf0', 0.85], ['#ffffff', 0.45], ['#ffffff', 0.14], ['#ffffff', 0]),
  ),
  at(0, 0, { scale: [1, 0.66] }, fill(star(98, 12, 0.45), around('#fff6c4', 1, ['#fffae0', 0.6], ['#ffffff', 0]))),
  at(
    0,
    0,
    { turn: 15, scale: [1, 0.66] },
    fill(star(74, 12, 0.5), around('#ffec9a', 0.9, ['#fff6c8', 0.4], ['#ffffff', 0])),
  ),
  at(-62, -26, {}, sparkle(10)),
  at(66, -20, {}, sparkle(8)),
  at(48, 34, {}, sparkle(6)),
  at(-50, 30, {}, sparkle(7)),
].join('');

export default {
  _182_1: picture(174, 135, inPoints(0.475, [87, 109], at(0, 0, { scale: 1.16 }, crown()))),
  Bitmap50: picture(442, 290, inPoints(0.46, [221, 145], glow)),
} satisfies Pictures;
