// Boxes of whole pixels, for all that has to know which part of a canvas something touches.

import type { Bounds } from './display.ts';
import { type Matrix, through } from './matrix.ts';

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const areaOf = ({ left, top, right, bottom }: Box) => Math.max(0, right - left) * Math.max(0, bottom - top);

export const touch = (one: Box, other: Box) =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

/** The smallest box that holds both. */
export const around = (one: Box, other: Box): Box => ({
  left: Math.min(one.left, other.left),
  top: Math.min(one.top, other.top),
  right: Math.max(one.right, other.right),
  bottom: Math.max(one.bottom, other.bottom),
});

/** What lies in both. */
export const common = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

/** All pixels that something can touch where `world` puts it, and a margin around them. */
export function boxOf([x, y, width, height]: Bounds, world: Matrix, margin: number): Box {
  const box = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (const across of [x, x + width]) {
    for (const down of [y, y + height]) {
      const corner = through(world, across, down);
      box.left = Math.min(box.left, Math.floor(corner.x - margin));
      box.top = Math.min(box.top, Math.floor(corner.y - margin));
      box.right = Math.max(box.right, Math.ceil(corner.x + margin));
      box.bottom = Math.max(box.bottom, Math.ceil(corner.y + margin));
    }
  }
  return box;
}
