// The patterns of the eight stockings. A pattern fills a piece of leg that hangs from (0, 0), so thigh, lower leg and sock match.
import { fill, line, oval, type Point } from '../drawing.ts';
import { stockings } from '../palette.ts';
import { at, times } from '../places.ts';
import { heart, star } from './nature.ts';

/** A mark repeated in staggered rows all over a leg. */
const scattered = (mark: string, [across, down]: Point) =>
  times(Math.ceil(84 / down), (row) =>
    times(Math.ceil(48 / across), (column) => at((column - (row % 2) / 2) * across - 20, row * down - 22, mark)).join(
      '',
    ),
  ).join('');

const rings = (colour: string, width: number, gap: number) =>
  line(
    times(Math.ceil(84 / gap), (i) => `M-24 ${i * gap - 22}Q0 ${i * gap - 16} 24 ${i * gap - 22}`).join(''),
    colour,
    width,
  );

const waves = (colour: string) =>
  line(times(8, (i) => `M-24 ${i * 10 - 20}q4 7 8 0t8 0t8 0t8 0t8 0t8 0`).join(''), colour, 2);

const patterns: readonly ((colour: string) => string)[] = [
  () => '',
  (colour) => scattered(fill(oval(0, 0, 1.9), colour), [8, 6.5]),
  (colour) => rings(colour, 3.4, 9),
  (colour) => scattered(fill(star(3.2), colour), [9, 8]),
  (colour) => scattered(fill('M0-4.2L2.8 0L0 4.2L-2.8 0z', colour), [8, 8]),
  (colour) => scattered(fill(heart(6), colour), [9, 8]),
  waves,
  (colour) => rings(colour, 1.5, 5),
  (colour) => scattered(fill(star(3.6, 4, 0.3), colour) + fill(oval(4, 4, 0.8), colour), [10, 8]),
];

/** Cloth and pattern of stocking 1 to 9; the first is the bare leg. */
export function stocking(number: number) {
  const { cloth, pattern } = stockings[number - 1]!;
  return { tone: cloth, pattern: patterns[number - 1]!(pattern) };
}
