// The makers' mark, a quiet line of letters in the corner of every screen, and the star that flies out of it.
import { at, faded, fill, form, inPoints, line, type Pictures, picture, type Tone } from '../../drawing.ts';
import { letters } from '../../lettering.ts';
import { gold } from '../../palette.ts';
import { heart, star } from '../../shapes/nature.ts';

const rose: Tone = ['#ffd0e2', '#ff8ab8', '#ec5a96', '#b93e72'];

/** Small and light, so that nobody takes it for something to tap. */
function mark(colour: string, edge: string, strength: number): string {
  const size = 27;
  const { path, width } = letters('made with love', size);
  const end = 138;
  return [
    at(end - 30 - width, 8, {}, faded(strength * 0.55, line(path, edge, 5)), faded(strength, fill(path, colour))),
    at(end - 12, -1, { turn: 10 }, faded(strength, line(heart(19), colour, 4), form(heart(19), rose, 1.6))),
  ].join('');
}

const shown = (...shapes: string[]) => picture(323, 73, inPoints(0.9, [161.5, 36.5], ...shapes));

export default {
  lim1: shown(mark('#ffffff', '#6f4fae', 0.85)),
  lim2: shown(mark('#fff3a6', '#b93e92', 1)),
  _729: picture(91, 101, inPoints(0.358, [45.5, 52], form(star(15, 5, 0.5), gold, 1.9))),
} satisfies Pictures;
