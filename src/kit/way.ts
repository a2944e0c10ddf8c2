// Moves a layer along a curve, evenly from end to end:
//
//   { show: 'star', keys: along('M0 0 Q40 -60 90 0', 12, 36, { turning: true }) }
//
// The curve is written as an SVG path of M, L, Q and C with absolute points.

import { degrees } from './matrix.ts';
import type { Key } from './plan.ts';

type Point = readonly [x: number, y: number];

/** Enough pieces for each stretch of a curve to look round. */
const pieces = 24;

/** One key for each frame from `from` to `to`. Turning, the layer looks where it goes. */
export function along(path: string, from: number, to: number, { turning = false } = {}): Record<number, Key> {
  const points = trace(path);
  const lengths = [0];
  points.slice(1).forEach(([x, y], index) => {
    const [beforeX, beforeY] = points[index]!;
    lengths.push(lengths[index]! + Math.hypot(x - beforeX, y - beforeY));
  });
  const keys: Record<number, Key> = {};
  for (let frame = from; frame <= to; frame++) {
    const gone = (lengths.at(-1)! * (frame - from)) / Math.max(1, to - from);
    const next = Math.max(
      1,
      lengths.findIndex((length) => length >= gone - 1e-9),
    );
    const [startX, startY] = points[next - 1]!;
    const [endX, endY] = points[next]!;
    const part = (gone - lengths[next - 1]!) / (lengths[next]! - lengths[next - 1]! || 1);
    const turn = turning ? degrees(Math.atan2(endY - startY, endX - startX)) : 0;
    keys[frame] = { x: startX + (endX - startX) * part, y: startY + (endY - startY) * part, turn };
  }
  return keys;
}

function trace(path: string): Point[] {
  const points: Point[] = [];
  for (const [, command, rest] of path.matchAll(/([MLQC])([^MLQC]*)/g)) {
    const numbers = (rest!.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const size = { M: 2, L: 2, Q: 4, C: 6 }[command!]!;
    for (let at = 0; at + size <= numbers.length; at += size) {
      const start = points.at(-1);
      const stretch: Point[] = start ? [start] : [];
      for (let pair = 0; pair < size; pair += 2) stretch.push([numbers[at + pair]!, numbers[at + pair + 1]!]);
      if (size === 2) points.push(stretch.at(-1)!);
      else for (let piece = 1; piece <= pieces; piece++) points.push(between(stretch, piece / pieces));
    }
  }
  return points;
}

/** A point on the curve that some points bend: each pair meets part of the way, until one point is left. */
function between(points: readonly Point[], part: number): Point {
  if (points.length === 1) return points[0]!;
  const nearer = points.slice(1).map(([x, y], index): Point => {
    const [beforeX, beforeY] = points[index]!;
    return [beforeX + (x - beforeX) * part, beforeY + (y - beforeY) * part];
  });
  return between(nearer, part);
}
