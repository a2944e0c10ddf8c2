// The phrase books: all that is said in the game, as drawn words in speech bubbles. Each speaker has a book, and each
// frame of it is one line. The words stand in audio/lines.ts, from where the voices take them too.
//
// All letters of a book are equally high, and its bubbles grow with the words, out of the tip of their tail.
//
// Some clips show their book turned over, so that the bubble opens to the other side. What they show is written turned
// over here, and reads right again on the stage. speaking.ts knows how a line wants to be shown.

import { bookOf, bubbleRows, phraseBooks } from '../../../audio/lines.ts';
import { times } from '../../kit/list.ts';
import type { Bounds } from '../../kit/matrix.ts';
import type { Layer } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { bubbleFor, type Reach, reachOf, spacing } from './bubble.ts';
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
  /** How long its tail is, where others stand behind the speaker: it comes down between them. */
  tails?: Readonly<Record<number, number>>;
  /** What stands in a bubble in place of words, and half its size. */
  pictures?: Readonly<Record<number, Layer & { reach: Reach }>>;
}

const books: Readonly<Record<string, Book>> = {
  [bookOf.tivvy]: {
    frames: 29,
    bounds: [-109.6, -91.7, 218.4, 183.6],
    mirrored: [0, 2, 8, 9, 10, 13, 15, 18, 25, 26, 27],
    pictures: { 20: { show: 'spoz', scale: 0.38, reach: [58, 102] } },
  },
  // Her double in the sky speaks the same lines under the same numbers.
  [bookOf.tivvysDouble]: { frames: 29, bounds: [-86, -72, 171.1, 143.9] },
  [bookOf.tivvyInBed]: { frames: 2, bounds: [-129, -100, 229.8, 186.2], mirrored: [0, 1] },
  [bookOf.tivvyAmongFlowers]: { frames: 2, bounds: [-176, -145, 246.7, 204.6] },
  [bookOf.tivvyShouts]: { frames: 1, bounds: [-84.8, -72.2, 169.6, 144.5], mirrored: [0] },
  [bookOf.tivvyAnswers]: { frames: 7, bounds: [-119.4, -96.5, 207.1, 171.7], mirrored: [1, 2, 4, 6] },
  [bookOf.zaveda]: { frames: 11, bounds: [-256.9, -137.5, 339.9, 222], mirrored: [0, 1, 2, 3, 5, 6, 7, 8, 9, 10] },
  [bookOf.zavedaInTheSky]: { frames: 13, bounds: [-247.6, -225.8, 335, 277.8], mirrored: [11] },
  [bookOf.bee]: { frames: 1, bounds: [-96.7, -82, 187.6, 208] },
  [bookOf.zazor]: {
    frames: 13,
    bounds: [-247.6, -225.8, 335, 277.8],
    mirrored: [0, 1, 2, 3, 4, 5, 6, 7, 8, 12],
    pictures: { 1: { show: 'Bitmapxxxxccxc', scale: 0.75, reach: [164, 34] } },
  },
  [bookOf.zir]: { frames: 2, bounds: [-106.4, -82.8, 206.3, 175.9], tails: { 1: 150 } },
  [bookOf.vir]: { frames: 6, bounds: [-196.9, -186.3, 316.6, 272.8], mirrored: [0, 5] },
  [bookOf.duvad]: { frames: 3, bounds: [-58.7, -49.8, 117, 99.7], mirrored: [0, 1, 2] },
};

/** Whether a line is written as a mirror shows it. Shown turned over, it reads right. */
export const isMirrored = (book: string, line: number): boolean => !!books[book]!.mirrored?.includes(line);

/** A line's words or picture, and its bubble. */
function page(name: string, line: number): Layer[] {
  const rows = bubbleRows(name, line);
  const { pictures, tails } = books[name]!;
  const { reach, ...picture } = pictures?.[line] ?? {};
  if (!rows.length && !reach) return [];
  const { draw, middle } = bubbleFor(reach ? [reach] : reachOf(rows, lineHeight), tails?.[line]);
  const words = written(rows, { size: lineHeight, spacing });
  const content = reach
    ? { ...picture, centred: true }
    : { ...words, scaleX: words.scaleX * (isMirrored(name, line) ? -1 : 1) };
  const here = { from: line, to: line };
  return [
    { ...content, x: tailX + middle[0], y: tailY + middle[1], ...here },
    { draw, x: tailX, y: tailY, ...here },
  ];
}

for (const [name, { frames: least, bounds }] of Object.entries(books)) {
  const said = Object.keys(phraseBooks[name] ?? {}).map(Number);
  const frames = Math.max(least, ...said.map((line) => line + 1));
  clip(name, () => ({
    frames,
    bounds,
    layers: times(frames, (line) => page(name, line)).flat(),
  }));
}
