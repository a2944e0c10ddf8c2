// Boxes with upright edges, for all that has to know which part of a canvas or of its parent something can touch.

import type { Bounds, Matrix } from './matrix.ts';

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const areaOf = ({ left, top, right, bottom }: Box) => Math.max(0, right - left) * Math.max(0, bottom - top);

export const touch = (one: Box, other: Box) =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

export const within = (inner: Box, outer: Box) =>
  inner.left >= outer.left && inner.top >= outer.top && inner.right <= outer.right && inner.bottom <= outer.bottom;

/** The smallest box that holds both. */
export const around = (one: Box, other: Box): Box => ({
  left: Math.min(one.left, other.left),
  top: Math.min(one.top, other.top),
  right: Math.max(one.right, other.right),
  bottom: Math.max(one.bottom, other.bottom),
});

/** The bounds of all of them together, or null if there are none. */
export function boundsOf(boxes: readonly Box[]): Bounds | null {
  if (!boxes.length) return null;
  const { left, top, right, bottom } = boxes.reduce(around);
  return [left, top, right - left, bottom - top];
}

/** What lies in both. */
export const common = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

/** The edges of what lies within some bounds, where `world` puts it. Asked for each piece of each picture, so it makes no
 * corners to find them. */
export function edgesOf([x, y, width, height]: Bounds, world: Matrix): Box {
  const { a, b, c, d } = world;
  const [right, bottom] = [x + width, y + height];
  return {
    left: world.x + Math.min(a * x, a * right) + Math.min(c * y, c * bottom),
    top: world.y + Math.min(b * x, b * right) + Math.min(d * y, d * bottom),
    right: world.x + Math.max(a * x, a * right) + Math.max(c * y, c * bottom),
    bottom: world.y + Math.max(b * x, b * right) + Math.max(d * y, d * bottom),
  };
}

/** All whole pixels of a box, and a margin around them. */
export const pixelsOf = ({ left, top, right, bottom }: Box, margin: number): Box => ({
  left: Math.floor(left - margin),
  top: Math.floor(top - margin),
  right: Math.ceil(right + margin),
  bottom: Math.ceil(bottom + margin),
});
