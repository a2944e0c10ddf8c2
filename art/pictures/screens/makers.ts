// The makers' mark, a quiet line of letters in the corner of every screen, and the star that flies out of it.
import { fill, form, line, type Pictures, type Shapes, type Tone } from '../../drawing.ts';
import { letters } from '../../lettering.ts';
import { gold } from '../../palette.ts';
import { anchored, at, centred, faded } from '../../places.ts';
import { heart, star } from '../../shapes/nature.ts';

const rose: Tone = ['#ffd0e2', '#ff8ab8', '#ec5a96', '#b93e72'];

/** A signature: so small and light, and so far in the corner, that nobody looks at it twice while there is a story. */
function mark(colour: string, edge: string, strength: number): string {
  const { path, width } = letters('made with love', 16);
  const [end, top] = [141, -17];
  return [
    at(end - 18 - width, top + 5, faded(strength * 0.5, line(path, edge, 3)), faded(strength, fill(path, colour))),
    at(end - 7, top - 0.5, { turn: 10 }, faded(strength, line(heart(11), colour, 2.6), form(heart(11), rose, 1.2))),
  ].join('');
}

const shown = (...shapes: Shapes[]) => centred(323, 73, 0.9, ...shapes);

export default {
  lim1: shown(mark('#ffffff', '#6f4fae', 0.75)),
  lim2: shown(mark('#fff3a6', '#b93e92', 1)),
  _729: anchored(91, 101, [45.5, 52], 0.358, form(star(15, 5, 0.5), gold, 1.9)),
} satisfies Pictures;
