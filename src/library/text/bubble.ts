// The speech bubble: as large as what is said in it, and no larger. It stands on the tip of its tail, which points to a
// speaker at the lower right.

import type { Outline } from '../../kit/still.ts';
import { size as drawnSize } from './alphabet.ts';
import { letters } from './letters.ts';

/** Half as wide and half as high as something is. */
export type Reach = readonly [across: number, down: number];

/** Its outline about its middle, and where its tail ends. */
export function bubbleOutline([across, down]: Reach, tail = 24): { path: string; tip: readonly [number, number] } {
  const tip = [across * 0.98, down + tail] as const;
  const at = (x: number, y: number) => [x * across, y * down] as const;
  const [leaves, returns] = [at(0.835, 0.7), at(0.53, 0.948)];
  const between = (from: readonly number[], to: readonly number[], x: number, y: number) =>
    [from[0]! + (to[0]! - from[0]!) * x, from[1]! + (to[1]! - from[1]!) * y] as const;
  const curves = [
    [at(0.71, -1), at(1, -0.72), at(1, 0)],
    [at(1, 0.33), at(0.95, 0.56), leaves],
    [between(leaves, tip, 0.04, 0.38), between(leaves, tip, 0.39, 0.72), tip],
    [between(tip, returns, 0.42, 0.09), between(tip, returns, 0.76, 0.44), returns],
    [at(0.38, 0.985), at(0.2, 1), at(0, 1)],
    [at(-0.71, 1), at(-1, 0.72), at(-1, 0)],
    [at(-1, -0.72), at(-0.71, -1), at(0, -1)],
  ];
  const numbers = (points: readonly (readonly number[])[]) => points.flat().map((number) => number.toFixed(1));
  return {
    path: `M${numbers([at(0, -1)]).join(' ')}${curves.map((it) => `C${numbers(it).join(' ')}`).join('')}z`,
    tip,
  };
}

export const bubbleColours = { fill: '#FFFFFF', line: '#00ABB7' };

/** Between an ellipse, 2, and a rectangle: how the bubble's corners are rounded. */
const corner = 2.7;
/** From row to row, in heights of a line. */
export const spacing = 1.1;
/** How far letters reach above and below the middle of their row, which counts their tails only in part. */
const [above, below] = [0.39, 0.34];
/** The air around them. */
const air = 0.3;
/** From flat to round, as height to width. */
const shapes = [0.42, 0.46, 0.5, 0.54, 0.58, 0.62, 0.66, 0.7, 0.75, 0.8];

/** The corners that rows of letters reach to, so many points high. */
export const reachOf = (rows: readonly string[], size: number): Reach[] =>
  rows.map((text, row) => {
    const level = (row - (rows.length - 1) / 2) * spacing;
    const side = letters(text).width / drawnSize / 2;
    return [(side + air) * size, (Math.max(above - level, level + below) + air) * size];
  });

/** The smallest bubble around these corners, and rather high than wide: beside a speaker others stand. */
function bubbleAround(corners: readonly Reach[]): Reach {
  const fitting = shapes.map((flat): Reach => {
    const wide = Math.max(...corners.map(([x, y]) => (x ** corner + (y / flat) ** corner) ** (1 / corner)));
    return [wide, wide * flat];
  });
  const cost = ([across, down]: Reach) => across ** 2 * down;
  return fitting.reduce((best, it) => (cost(it) < cost(best) ? it : best));
}

/** The drawn bubble for a book's page or for a clip, the tip of its tail at (0, 0), and its middle. */
export function bubbleFor(
  corners: readonly Reach[],
  tail?: number,
): { draw: readonly Outline[]; middle: readonly [number, number] } {
  const { path, tip } = bubbleOutline(bubbleAround(corners), tail);
  const middle = [-tip[0], -tip[1]] as const;
  return { draw: [{ path, ...bubbleColours, width: 4, x: middle[0], y: middle[1] }], middle };
}
