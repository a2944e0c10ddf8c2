// Everything written in the game is drawn in one hand. Words become outlines here, for clips and for pictures alike:
//
//   letters('Hello!', 24)                             the SVG path of one line, and how wide it is
//   written('Level 1', { x: 400, y: 144, size: 34 })  the same as a layer of a clip, its middle at (400, 144)

import { list } from '../../kit/list.ts';
import type { Layer } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { alphabet, size as drawnSize, pairs } from './alphabet.ts';

const nearer = new Map(pairs.split('|').map((pair) => [pair.slice(0, 2), Number(pair.slice(2))]));

/**
 * One line of letters that stands on y = 0 and begins at x = 0. `size` is the height of a line; capitals reach two
 * thirds of it.
 */
export function letters(text: string, size = drawnSize): { path: string; width: number } {
  const scale = size / drawnSize;
  let [path, width, before] = ['', 0, ''];
  for (const letter of text.replaceAll("'", '’')) {
    const drawn = alphabet[letter];
    if (!drawn) throw new Error(`The alphabet lacks the ${letter} of "${text}"`);
    const [, wide, outline] = /^(\d+)(.*)/.exec(drawn)!;
    width += nearer.get(before + letter) ?? 0;
    if (outline) path += `M${width} 0${outline}`;
    width += Number(wide);
    before = letter;
  }
  if (scale !== 1)
    path = path.replace(/-?[\d.]+/g, (number) => String(Math.round(Number(number) * scale * 1000) / 1000));
  return { path, width: width * scale };
}

interface Hand {
  size: number;
  /** The middle of all rows. */
  x?: number;
  y?: number;
  colour?: string;
  /** A second colour all around, for words on a busy ground. */
  edge?: string;
  /** From row to row, in heights of a line. */
  spacing?: number;
  /** All rows begin below each other, as long texts are easier to read; else each has its own middle. */
  flush?: boolean;
}

/** How far above the line the middle of small letters lies, as a part of the size. */
const middle = 0.28;

/** Words as a layer of a clip, one row for each text. */
export function written(rows: string | readonly string[], hand: Hand) {
  const { size, x = 0, y = 0, colour = '#000000', edge, spacing = 1, flush = false } = hand;
  const scale = size / drawnSize;
  const drawn = list(rows).map((text) => letters(text));
  const widest = Math.max(...drawn.map((row) => row.width));
  const draw = drawn.map(
    ({ path, width }, row): Outline => ({
      path,
      fill: colour,
      x: -(flush ? widest : width) / 2,
      y: ((row - (drawn.length - 1) / 2) * spacing + middle) * drawnSize,
    }),
  );
  const around = edge ? draw.map((row): Outline => ({ ...row, line: edge, width: drawnSize * 0.16 })) : [];
  return { draw: [...around, ...draw], x, y, scaleX: scale, scaleY: scale } satisfies Layer;
}
