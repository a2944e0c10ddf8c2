// What shows how Tivvy feels at night: the tears on her lower lids and the sign of her sleep.
import { at, downwards, fill, inPoints, line, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { letters } from '../../lettering.ts';

const water: Tone = ['#ffffff', '#cdeeff', '#8fcdf5', '#5b9fd6'];

/** It fills the lower lid and is about to run over. */
const tear = 'M-14.5-5C-10 1-5 3 0 3C5 3 10 1 14.5-5C16 0 13 5.5 7 7C4 7.6 3 9 0 9C-3 9-4 7.6-7 7C-13 5.5-16 0-14.5-5z';

const sleepSign: Tone = ['#ffffff', '#e9dcff', '#b9a0f0', '#7a5fc0'];
const z = (size: number) => {
  const { path, width } = letters('Z', size);
  return at(-width / 2, size * 0.33, {}, line(path, sleepSign[3], size * 0.2), fill(path, sleepSign[1]));
};

export default {
  _17pngcopy: picture(
    109,
    69,
    inPoints(
      0.303,
      [54.5, 30],
      fill(tear, downwards([water[0], 0.75], water[1], water[2])),
      line(tear, water[3], 1.3, 0.8),
      shine('M-10 1Q-7 4-3 4.5', 2.2, 0.95),
    ),
  ),
  // In mirror writing, since she lies turned over.
  Bitmap32_1: picture(
    280,
    300,
    at(140, 150, { scale: [-1, 1] }, at(34, -40, { turn: 8 }, z(180)), at(-74, 84, { turn: -10 }, z(112))),
  ),
} satisfies Pictures;
