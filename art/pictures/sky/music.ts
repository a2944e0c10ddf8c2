// A wave of music: its lines and the notes that ride on it.

import { form, line, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { dazoz, gold, rainbow, tivvy } from '../../palette.ts';
import { asShown, at, centred, inPoints, put, times } from '../../places.ts';

/** On a white edge, so that they are seen before sky and clouds. */
const onWhite = (path: string, tone: Tone) => line(path, '#ffffff', 7) + form(path, tone, 1.7);

const head = (x: number, y: number) => `M${x - 7} ${y + 2}c0-5 5-9 10-8c5 1 6 6 2 9.5c-5 4-12 3.5-12-1.5z`;
const quaver = `${head(-4, 14)}M1.5 12V-20C5-14 15-13 13 0C11-5 8-7 5.5-7V12z`;
const pair = `${head(-12, 16)}${head(11, 11)}M-6.5 14V-13L17-19V9H13V-9.5L-2.5-5.5V14z`;

const violet: Tone = dazoz.dress;
const pink: Tone = tivvy.dress;

/** It slides on by this length and then jumps back, so its pattern has to repeat. */
const [length, height, repeat] = [2288, 55, 459.3];

/** One swell of the wave after the other, each in the next colour of the rainbow. */
const swells = times(Math.ceil(length / (repeat / 6)) + 1, (i) => {
  const step = repeat / 6;
  const [x, up] = [(i - 0.5) * step, i % 2 ? 17 : -17];
  return [`M${x} 27.5q${step / 2} ${up * 1.6} ${step} 0`, rainbow[i % 6]!] as const;
});

export default {
  _719: picture(
    length,
    height,
    ...swells.map(([path]) => line(path, '#ffffff', 9, 0.9)),
    ...swells.map(([path, colour]) => line(path, colour, 5)),
  ),
  _720: centred(185, 186, 0.25, onWhite(quaver, violet), shine('M-7 12q2-3 5-3', 1.6, 0.9)),
  _721: picture(
    157,
    172,
    asShown(
      [put(0, 0, [1.65, 0.86], [-25.3, -38.5]), put(-13.1, -47, [0.271, 0.249], [13.7, 51.9])],
      at(-10, -3, { scale: 0.8 }, onWhite(pair, pink)),
    ),
  ),
  _722: picture(83, 167, inPoints(0.5, [38, 88], at(0, 0, { scale: 1.15 }, onWhite(quaver, gold)))),
} satisfies Pictures;
