// The speech bubble: its outline, and how large it can hold words.

import type { Outline } from '../../kit/still.ts';
import { size as lineHeight } from './alphabet.ts';
import { letters } from './letters.ts';

/** In the pixels of the bubble's picture, 287 × 238. Its tail points to a speaker at the lower right. */
export const bubbleOutline =
  'M142 4C237 4 283 36 283 104 283 134 274 157 257 173 258 195 266 215 280 231 252 228 230 217 214 199 193 203 169 205 142 205 49 205 4 172 4 105 4 37 48 4 142 4z';

/** The tip of its tail. */
export const bubbleTail = [280, 231] as const;

/** The bubble as an outline, for those books that show no picture. */
export const drawnBubble: readonly Outline[] = [{ path: bubbleOutline, fill: '#FFFFFF', line: '#00ABB7', width: 4 }];

/** A bubble's round space for words, by its middle and its reach to the sides and up and down, and the tip of its tail. */
export interface Space {
  x: number;
  y: number;
  across: number;
  down: number;
  tail: readonly [x: number, y: number];
}

export const bubbleSpace: Space = { x: 143.5, y: 104.5, across: 121, down: 86, tail: bubbleTail };

/** Between an ellipse, 2, and a rectangle: how the bubble's corners are rounded. */
const corner = 2.6;
/** From row to row. */
export const spacing = 1.1;
/** How far letters reach above and below the middle of their row, which counts their tails only in part. */
const [above, below] = [0.39, 0.34];

/** A short cheer would else be as high as its bubble. */
const largest = 0.8;

/** How high a line of letters can be, so that the space holds all rows. */
export function largestIn({ across, down }: Space, rows: readonly string[]) {
  const reach = Math.max(
    ...rows.map((text, row) => {
      const level = (row - (rows.length - 1) / 2) * spacing;
      const side = letters(text).width / lineHeight / 2 / across;
      const height = Math.max(above - level, level + below) / down;
      return (side ** corner + height ** corner) ** (1 / corner);
    }),
  );
  return Math.min(1 / reach, largest * down);
}
