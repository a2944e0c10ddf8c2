// Places in the words of the game's clips, for drawings that have to fit where a clip shows them. Where several are told, they
// lead from the stage or the figure inwards:
//
//   _86: picture(338, 202, asShown([{ x: 365, y: 212, scale: 0.66 }], fill('M372 250L510 209z', '#bfe6ff')))
import { combine, identity, type Matrix, matrixOf, type Placing as Placed } from '../src/kit/matrix.ts';
import type { Point } from './drawing.ts';

export interface Placing extends Partial<Placed> {
  scale?: number | Point;
  /** Across and down; [0, 180] mirrors left to right. */
  skew?: Point;
  /** The part's own point that comes to lie at (x, y). */
  pivot?: Point;
}

export const put = (x: number, y: number, scale: number | Point = 1, skew: Point = [0, 0]): Placing => ({
  x,
  y,
  scale,
  skew,
});

function shown(places: readonly Placing[]): Matrix {
  let matrix = identity();
  for (const { scale = 1, skew = [0, 0], pivot = [0, 0], ...place } of places) {
    const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
    const [[skewX, skewY], [pivotX, pivotY]] = [skew, pivot];
    const whole = { x: 0, y: 0, scaleX, scaleY, turn: 0, skewX, skewY, pivotX, pivotY, ...place };
    matrix = combine(matrix, matrixOf(whole), identity());
  }
  return matrix;
}

const moved = (by: readonly number[], shapes: readonly string[]) =>
  `<g transform="matrix(${by.map((value) => value.toFixed(5)).join(' ')})">${shapes.join('')}</g>`;

/** Shapes where a clip shows them. */
export function within(places: readonly Placing[], ...shapes: string[]): string {
  const { a, b, c, d, x, y } = shown(places);
  return moved([a, b, c, d, x, y], shapes);
}

/** Shapes told in the points of the stage or the figure, for a picture that is shown turned, mirrored or squeezed there. */
export function asShown(places: readonly Placing[], ...shapes: string[]): string {
  const { a, b, c, d, x, y } = shown(places);
  const size = a * d - b * c;
  return moved(
    [d, -b, -c, a, c * y - d * x, b * x - a * y].map((value) => value / size),
    shapes,
  );
}
