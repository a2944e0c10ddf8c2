// Where things lie: the six numbers of a flat transform, and how a child's placing becomes them.
//
// A point p of a child shows at (x, y) + K·R·S·(p − pivot): S scales, R turns, K skews with the columns
// (cos skewY, sin skewY) and (−sin skewX, cos skewX). Angles are degrees, clockwise. skewY 180 mirrors left to right.

export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  x: number;
  y: number;
}

export interface Point {
  x: number;
  y: number;
}

/** x, y, width, height */
export type Bounds = readonly [number, number, number, number];

export interface Placing {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  turn: number;
  skewX: number;
  skewY: number;
  pivotX: number;
  pivotY: number;
}

export const apart = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

export const identity = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 });

/** Angles are told in degrees; sines and arcs count in radians. */
export const radians = (degrees: number) => (degrees * Math.PI) / 180;
export const degrees = (radians: number) => (radians * 180) / Math.PI;

/** A point, turned about (0, 0) by so many degrees. */
export function turnedBy({ x, y }: Point, by: number): Point {
  const [sin, cos] = [Math.sin(radians(by)), Math.cos(radians(by))];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** The same angle, told from −180 to 180. */
export const nearest = (angle: number) => ((((angle + 180) % 360) + 360) % 360) - 180;

/** Where `placing` puts a child, before its parent's own place counts. Whoever asks often hands in a matrix to write into. */
export function matrixOf(placing: Placing, out = identity()): Matrix {
  const { scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY } = placing;
  if (turn === 0 && skewX === 0 && skewY === 0) {
    out.a = scaleX;
    out.b = 0;
    out.c = 0;
    out.d = scaleY;
  } else {
    const cosTurn = Math.cos(radians(turn));
    const sinTurn = Math.sin(radians(turn));
    const cosX = Math.cos(radians(skewX));
    const sinX = Math.sin(radians(skewX));
    const cosY = Math.cos(radians(skewY));
    const sinY = Math.sin(radians(skewY));
    out.a = (cosY * cosTurn - sinX * sinTurn) * scaleX;
    out.b = (sinY * cosTurn + cosX * sinTurn) * scaleX;
    out.c = (-cosY * sinTurn - sinX * cosTurn) * scaleY;
    out.d = (-sinY * sinTurn + cosX * cosTurn) * scaleY;
  }
  out.x = placing.x - out.a * pivotX - out.c * pivotY;
  out.y = placing.y - out.b * pivotX - out.d * pivotY;
  return out;
}

/** Writes `outer` after `inner` into `out`, which may be neither of the two. */
export function combine(outer: Matrix, inner: Matrix, out: Matrix): Matrix {
  out.a = outer.a * inner.a + outer.c * inner.b;
  out.b = outer.b * inner.a + outer.d * inner.b;
  out.c = outer.a * inner.c + outer.c * inner.d;
  out.d = outer.b * inner.c + outer.d * inner.d;
  out.x = outer.a * inner.x + outer.c * inner.y + outer.x;
  out.y = outer.b * inner.x + outer.d * inner.y + outer.y;
  return out;
}

export const through = (m: Matrix, x: number, y: number): Point => ({
  x: m.a * x + m.c * y + m.x,
  y: m.b * x + m.d * y + m.y,
});

/** How many times larger `m` shows something than it is; the larger way, if there are two. */
export const growth = ({ a, b, c, d }: Matrix) => Math.max(Math.hypot(a, b), Math.hypot(c, d));

/** The point that `m` takes to (x, y), or null where `m` flattens everything. */
export function back(m: Matrix, x: number, y: number): Point | null {
  const size = m.a * m.d - m.b * m.c;
  if (!size) return null;
  const dx = x - m.x;
  const dy = y - m.y;
  return { x: (m.d * dx - m.c * dy) / size, y: (m.a * dy - m.b * dx) / size };
}
