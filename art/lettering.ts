// Words in pictures, in the hand in which all of the game is written:
//
//   lettering('Hurray!', 60, [gold])     big merry letters, their middle at (0, 0)
//   letters('Hurray!', 60)               the bare path of a line that begins at (0, 0), and how wide it is
import { letters } from '../src/library/text/letters.ts';
import { form, line, type Tone } from './drawing.ts';
import { at } from './places.ts';

export { letters };

/** Letters that hop a little, each in the next of the tones, on a white edge that sets them off from any ground. */
export function lettering(text: string, size: number, tones: readonly Tone[]): string {
  const start = -letters(text, size).width / 2;
  const drawn = [...text].map((letter, i) => {
    const { path, width } = letters(letter, size);
    const x = start + letters(text.slice(0, i + 1), size).width - width / 2;
    const hop = i % 2 ? -1 : 1;
    const draw = (shape: string) => at(x, size * (0.33 + hop * 0.025), { turn: hop * 3 }, at(-width / 2, 0, shape));
    return [path, draw, tones[i % tones.length]!] as const;
  });
  return [
    ...drawn.map(([path, draw]) => draw(line(path, '#fff', size * 0.2))),
    ...drawn.map(([path, draw, tone]) => draw(line(path, tone[3], size * 0.09) + form(path, tone, 0))),
  ].join('');
}
