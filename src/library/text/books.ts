// The phrase books: all that is said in the game, as drawn words in speech bubbles. Each speaker has a book, and each
// frame of it is one line. The words stand in audio/lines.ts, from where the voices take them too.
//
// All letters of a book are equally high, and its bubbles grow with the words, out of the tip of their tail.
//
// Some clips show their book turned over, so that the bubble opens to the other side. What they show is written turned
// over here, and reads right again on the stage. speaking.ts knows how a line wants to be shown.

import { bubbleRows } from '../../../audio/lines.ts';
import type { Bounds } from '../../kit/display.ts';
import type { Layer } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { bubbleSpace, drawnBubble, largestIn, type Space, spacing } from './bubble.ts';
import { written } from './letters.ts';

/** How high a line of letters is. */
export const lineHeight = 40;
/** Where the tails of all bubbles end. */
export const [tailX, tailY] = [76.4, 66.1];

interface Book {
  frames: number;
  bounds: Bounds;
  /** Lines written as a mirror beside the words shows them. */
  mirrored?: readonly number[];
  /** Lines written as water under the words shows them. */
  flipped?: readonly number[];
  /** What stands in a bubble in place of words. */
  pictures?: Readonly<Record<number, Layer>>;
  /** A bubble of another shape. */
  shape?: Layer;
  space?: Space;
}

const books: Readonly<Record<string, Book>> = {
  // Tivvy
  textb: {
    frames: 29,
    bounds: [-109.6, -91.7, 218.4, 183.6],
    mirrored: [2, 8, 9, 10, 13, 15, 26, 27],
    pictures: { 20: { show: 'spoz', scale: 0.38 } },
  },
  // Her double in the sky speaks the same lines under the same numbers.
  textb_1: { frames: 29, bounds: [-86, -72, 171.1, 143.9] },
  textbpp: { frames: 2, bounds: [-129, -100, 229.8, 186.2], mirrored: [0, 1] },
  textbnewww: { frames: 2, bounds: [-176, -145, 246.7, 204.6] },
  textbppp: { frames: 1, bounds: [-84.8, -72.2, 169.6, 144.5], mirrored: [0], shape: { draw: drawnBubble } },
  textbpppp: { frames: 7, bounds: [-119.4, -96.5, 207.1, 171.7], mirrored: [1, 2, 6] },
  // Zaveda
  textbcopy: { frames: 11, bounds: [-256.9, -137.5, 339.9, 222], mirrored: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10] },
  textbcopy12365: { frames: 13, bounds: [-247.6, -225.8, 335, 277.8] },
  // The bee
  textbcopy2: {
    frames: 1,
    bounds: [-96.7, -82, 187.6, 208],
    flipped: [0],
    shape: { show: 'Bitmap135' },
    space: { x: 179, y: 178, across: 142, down: 150, tail: [238, 411] },
  },
  // Zazor
  textbcopy3: {
    frames: 13,
    bounds: [-247.6, -225.8, 335, 277.8],
    mirrored: [0, 1, 7],
    flipped: [5],
    pictures: { 1: { show: 'Bitmapxxxxccxc', scale: 0.75 } },
  },
  // Zir
  textbcopy4: { frames: 2, bounds: [-106.4, -82.8, 206.3, 175.9], shape: { draw: drawnBubble } },
  // Vir
  textbcopy5: { frames: 6, bounds: [-196.9, -186.3, 316.6, 272.8], mirrored: [0, 5] },
  // Duvad
  textbcopy6: { frames: 3, bounds: [-58.7, -49.8, 117, 99.7], mirrored: [0, 1, 2], shape: { draw: drawnBubble } },
};

/** How a line is written, across and down: −1 where it is turned over. Shown turned over alike, it reads right. */
export function writtenTurned(book: string, line: number): readonly [number, number] {
  const { mirrored = [], flipped = [] } = books[book]!;
  return [mirrored.includes(line) ? -1 : 1, flipped.includes(line) ? -1 : 1];
}

/** A line's words or picture, and its bubble. */
function page(name: string, line: number): Layer[] {
  const { pictures = {}, shape = { show: '_68' }, space = bubbleSpace } = books[name]!;
  const rows = bubbleRows(name, line);
  const picture = pictures[line];
  if (!rows.length && !picture) return [];
  const scale = picture ? 1.15 : lineHeight / largestIn(space, rows);
  const at = (x: number, y: number) => ({
    x: tailX + (x - space.tail[0]) * scale,
    y: tailY + (y - space.tail[1]) * scale,
  });
  const words = written(rows, { size: lineHeight, spacing });
  const [across, down] = writtenTurned(name, line);
  const content = picture
    ? { ...picture, centred: true }
    : { ...words, scaleX: words.scaleX * across, scaleY: words.scaleY * down };
  const here = { from: line, to: line };
  return [
    { ...content, ...at(space.x, space.y), ...here },
    { ...shape, ...at(0, 0), scale, ...here },
  ];
}

for (const [name, { frames, bounds }] of Object.entries(books)) {
  clip(name, () => ({
    frames,
    bounds,
    layers: Array.from({ length: frames }, (_, line) => page(name, line)).flat(),
  }));
}
