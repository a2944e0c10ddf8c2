// The phrase books: all that is said in the game, as drawn words in speech bubbles. Each speaker has a book, and each
// frame of it is one line. The words stand in audio/lines.ts, from where the voices take them too.
//
// Some clips show their book turned over, so that the bubble opens to the other side. What they show is written turned
// over here, and reads right again on the stage. speaking.ts knows how a line wants to be shown.

import { bubbleRows } from '../../../audio/lines.ts';
import type { Bounds } from '../../kit/display.ts';
import type { Layer } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { size as lineHeight } from './alphabet.ts';
import { bubbleSpace, bubbleTail, drawnBubble, fitted, type Space } from './bubble.ts';

/** Where a bubble's picture has its corner and how large it is, across and down if the two differ. */
type Bubble = readonly [x: number, y: number, scaleX: number, scaleY?: number];

interface Book {
  frames: number;
  bounds: Bounds;
  /** By line. A bubble serves the lines after it too, until the next one; null ends it. */
  bubbles: Readonly<Record<number, Bubble | null>>;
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
    bubbles: {
      0: [-109.6, -91.7, 0.761, 0.771],
      1: [-188, -158, 0.95, 0.97],
      2: [-241.6, -124.1, 1.06, 1.08],
      4: [-226, -188.3, 1.21],
      5: [-219.5, -182.9, 1.17],
      6: [-173.1, -138.8, 0.98],
      7: [-237.3, -192.1, 1.22],
      8: [-232.1, -190.4, 1.22],
      9: [-252.1, -229.8, 1.28],
      10: [-224.9, -227.5, 1.16],
      11: [-249.8, -220.8, 1.28],
      12: [-212, -153.2, 0.91],
      13: [-227.5, -154.2, 1.11],
      15: [-195.5, -104.2, 1.06, 0.95],
      18: [-220.2, -172, 1.2],
      19: [-203.5, -163.7, 1.08],
      20: [-205.8, -183.9, 1.13, 1.22],
      21: [-118, -95.3, 0.71],
      22: [-216.4, -156.2, 1.14],
      23: [-248.7, -171.1, 1.26, 1.2],
      25: [-269.8, -198.8, 1.32],
      28: [-299.4, -223.2, 1.38],
    },
    mirrored: [2, 8, 9, 10, 13, 15, 26, 27],
    pictures: { 20: { show: 'spoz', x: -95, y: -169, scale: 0.45 } },
  },
  // Her double in the sky speaks the same lines under the same numbers.
  textb_1: {
    frames: 29,
    bounds: [-86, -72, 171.1, 143.9],
    bubbles: {
      0: [-86, -72, 0.596, 0.604],
      1: [-188, -158, 0.95, 0.97],
      2: null,
      22: [-167, -122, 0.94],
      25: [-180, -133, 1.03],
      26: null,
    },
  },
  textbpp: {
    frames: 2,
    bounds: [-129, -100, 229.8, 186.2],
    bubbles: { 0: [-129, -100, 0.782] },
    mirrored: [0, 1],
  },
  textbnewww: { frames: 2, bounds: [-176, -145, 246.7, 204.6], bubbles: { 0: [-176, -145, 0.859] } },
  textbppp: {
    frames: 1,
    bounds: [-84.8, -72.2, 169.6, 144.5],
    bubbles: { 0: drawnAround(0, 0, 1.088) },
    mirrored: [0],
    shape: { draw: drawnBubble },
  },
  textbpppp: {
    frames: 7,
    bounds: [-119.4, -96.5, 207.1, 171.7],
    bubbles: {
      0: [-119.4, -96.5, 0.721],
      2: [-114, -92, 0.68],
      3: [-161.7, -91.2, 0.91, 0.84],
      4: [-173.3, -126.3, 0.88, 0.89],
      6: [-148.9, -126.4, 0.9, 0.91],
    },
    mirrored: [1, 2, 6],
  },

  // Zaveda
  textbcopy: {
    frames: 11,
    bounds: [-256.9, -137.5, 339.9, 222],
    bubbles: {
      0: [-256.9, -137.5, 1.184, 0.933],
      1: [-247.2, -133.6, 1.23, 0.97],
      2: [-213, -121.1, 1.06, 0.84],
      4: [-388.8, -207.7, 1.55, 1.22],
      5: [-192.4, -53.8, 0.82, 0.64],
      6: [-102.2, -90.2, 0.59, 0.7],
      8: [-202.8, -123.5, 1.07, 0.91],
      9: [-266.3, -151.8, 1.53, 1.39],
      10: [-252.6, -143, 1.24, 0.98],
    },
    mirrored: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  },
  textbcopy12365: {
    frames: 13,
    bounds: [-247.6, -225.8, 335, 277.8],
    bubbles: { 0: null, 11: [-202, -165, 1.044], 12: null },
  },

  // The bee
  textbcopy2: {
    frames: 1,
    bounds: [-96.7, -82, 187.6, 208],
    bubbles: { 0: [-93, -82, 0.5] },
    flipped: [0],
    shape: { show: 'Bitmap135' },
    space: { x: 179, y: 178, across: 142, down: 150 },
  },

  // Zazor
  textbcopy3: {
    frames: 13,
    bounds: [-247.6, -225.8, 335, 277.8],
    bubbles: {
      0: [-247.6, -225.8, 1.167],
      1: [-188.9, -170.9, 0.85],
      2: [480.9, -125.6, -0.84, 0.84],
      3: [478.2, -117, -0.84, 0.84],
      4: [459.9, -118.2, -0.8, 0.8],
      5: [466.1, -161, -0.88, 0.88],
      7: [-121.9, -97.1, 0.73],
      8: [450.9, -115.9, -0.76, 0.76],
      9: null,
      12: [444, -118, -0.73, 0.73],
    },
    mirrored: [0, 1, 2, 3, 4, 5, 6, 7, 8, 12],
    flipped: [5],
    pictures: { 1: { show: 'Bitmapxxxxccxc', x: -171.7, y: -110.9, scale: 0.5 } },
  },

  // Zir
  textbcopy4: {
    frames: 2,
    bounds: [-106.4, -82.8, 206.3, 175.9],
    bubbles: { 0: drawnAround(-3.2, 5.1, 1.324), 1: drawnAround(-0.1, -0.1, 1.542) },
    shape: { draw: drawnBubble },
  },

  // Vir
  textbcopy5: {
    frames: 6,
    bounds: [-196.9, -186.3, 316.6, 272.8],
    bubbles: {
      0: [-196.9, -186.3, 1.103, 1.146],
      1: [-162.8, -121, 0.89, 0.93],
      2: null,
      3: [-162.8, -121, 0.89, 0.93],
      4: [-129, -87, 0.7, 0.72],
      5: [-178.4, -113.8, 1.05, 0.98],
    },
    mirrored: [0, 5],
  },

  // Duvad
  textbcopy6: {
    frames: 3,
    bounds: [-58.7, -49.8, 117, 99.7],
    bubbles: { 0: drawnAround(-0.2, 0, 0.751), 1: drawnAround(-31.2, -3.2, 1.15), 2: drawnAround(-0.2, 0, 0.751) },
    mirrored: [0, 1, 2],
    shape: { draw: drawnBubble },
  },
};

/** Drawn bubbles are told by their middle; at scale 1 they measure 155.8 × 132.8. */
function drawnAround(x: number, y: number, scale: number): Bubble {
  return [x - 77.9 * scale, y - 66.4 * scale, (155.8 / 287) * scale, (132.8 / 238) * scale];
}

/** How a line is written, across and down: −1 where it is turned over. Shown turned over alike, it reads right. */
export function writtenTurned(book: string, line: number): readonly [number, number] {
  const { mirrored = [], flipped = [] } = books[book]!;
  return [mirrored.includes(line) ? -1 : 1, flipped.includes(line) ? -1 : 1];
}

const bubbleOf = (name: string, line: number): Bubble | null =>
  Object.entries(books[name]!.bubbles).findLast(([from]) => Number(from) <= line)?.[1] ?? null;

function wordsIn([x, y, scaleX, scaleY = scaleX]: Bubble, name: string, line: number) {
  const { space = bubbleSpace } = books[name]!;
  return fitted(bubbleRows(name, line), {
    x: x + space.x * scaleX,
    y: y + space.y * scaleY,
    across: space.across * Math.abs(scaleX),
    down: space.down * scaleY,
  });
}

/** How high a line of letters is on this page, and where the tail of its bubble ends. */
export function measured(name: string, line: number): { letters: number; tail: readonly [x: number, y: number] } {
  const bubble = bubbleOf(name, line);
  if (!bubble) throw new Error(`${name} has no bubble for line ${line}`);
  const [x, y, scaleX, scaleY = scaleX] = bubble;
  return {
    letters: wordsIn(bubble, name, line).scaleY * lineHeight,
    tail: [x + bubbleTail[0] * scaleX, y + bubbleTail[1] * scaleY],
  };
}

/** A line's words or picture, and its bubble. */
function page(name: string, line: number): Layer[] {
  const { pictures = {}, shape = { show: '_68' } } = books[name]!;
  const bubble = bubbleOf(name, line);
  if (!bubble) return [];
  const [x, y, scaleX, scaleY = scaleX] = bubble;
  const words = wordsIn(bubble, name, line);
  const [across, down] = writtenTurned(name, line);
  const content = pictures[line] ?? { ...words, scaleX: words.scaleX * across, scaleY: words.scaleY * down };
  const here = { from: line, to: line };
  return [
    { ...content, ...here },
    { ...shape, x, y, scaleX, scaleY, ...here },
  ];
}

for (const [name, { frames, bounds }] of Object.entries(books)) {
  clip(name, () => ({
    frames,
    bounds,
    layers: Array.from({ length: frames }, (_, line) => page(name, line)).flat(),
  }));
}
