// The makers' mark, a quiet line of letters in the corner of every screen, and the star that flies out of it.
import { at, fill, form, inPoints, line, type Pictures, picture, type Tone } from '../../drawing.ts';
import { letters } from '../../lettering.ts';
import { gold } from '../../palette.ts';
import { heart, star } from '../../shapes/nature.ts';

const rose: Tone = ['#ffd0e2', '#ff8ab8', '#ec5a96', '#b93e72'];

function mark(colour: string, edge: string): string {
  const size = 32;
  const { path, width } = letters('made with love', size);
  const middle = at(-width / 2 - 13, 10, {}, line(path, edge, 6.5), fill(path, colour));
  return middle + at(width / 2 + 6, -1, { turn: 10 }, line(heart(22), edge, 6.5), form(heart(22), rose, 1.9));
}

const shown = (...shapes: string[]) => picture(323, 73, inPoints(0.9, [161.5, 36.5], ...shapes));

export default {
  lim1: shown(mark('#ffffff', '#8f6fc4')),
  lim2: shown(mark('#fff3a6', '#b93e92')),
  _729: picture(91, 101, inPoints(0.358, [45.5, 52], form(star(15, 5, 0.5), gold, 1.9))),
} satisfies Pictures;
