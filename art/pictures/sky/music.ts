// A wave of music: its lines and the notes that ride on it.
import { line, type Pictures, picture, shine } from '../../drawing.ts';
import { dazoz, gold, pink, rainbow } from '../../palette.ts';
import { anchored, asShown, at, centred, put, times } from '../../places.ts';
import { note } from '../../shapes/notes.ts';

/** It slides on by this length and then jumps back, so its pattern has to repeat. */
const [length, height, repeat] = [2288, 55, 459.3];

/** One swell of the wave after the other, each in the next colour of the rainbow. */
const swells = times(Math.ceil(length / (repeat / 6)) + 1, (i) => {
  const step = repeat / 6;
  const [x, up] = [(i - 0.5) * step, i % 2 ? 17 : -17];
  return [`M${x} 27.5q${step / 2} ${up * 1.6} ${step} 0`, rainbow[i % 6]!] as const;
});

export default {
  _719: picture(length, height, [
    ...swells.map(([path]) => line(path, '#ffffff', 9, 0.9)),
    ...swells.map(([path, colour]) => line(path, colour, 5)),
  ]),
  _720: centred(185, 186, 0.25, note('one', dazoz.dress), shine('M-7 12q2-3 5-3', 1.6, 0.9)),
  _721: picture(157, 172, [
    asShown(
      [put(0, 0, [1.65, 0.86], [-25.3, -38.5]), put(-13.1, -47, [0.271, 0.249], [13.7, 51.9])],
      at(-10, -3, { scale: 0.8 }, note('two', pink)),
    ),
  ]),
  _722: anchored(83, 167, [38, 88], 0.5, at(0, 0, { scale: 1.15 }, note('one', gold))),
} satisfies Pictures;
