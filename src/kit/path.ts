// How far an outline reaches, read from its SVG path text:
//
//   pathExtent('M10 10h30v20z')   // [10, 10, 30, 20]

import type { Bounds } from './display.ts';

const extents = new Map<string, Bounds | null>();

/** The box around a path, or null if there is nothing in it. Curves stay inside the box of their control points, so it may
 * be a little wide. */
export function pathExtent(path: string): Bounds | null {
  let extent = extents.get(path);
  if (extent === undefined) {
    extent = measure(path);
    extents.set(path, extent);
  }
  return extent;
}

/** How many numbers each command takes. */
const numbersOf: Record<string, number> = { m: 2, l: 2, t: 2, h: 1, v: 1, s: 4, q: 4, c: 6, a: 7, z: 0 };

function measure(path: string): Bounds | null {
  const xs: number[] = [];
  const ys: number[] = [];
  const reach = (x: number, y: number) => {
    xs.push(x);
    ys.push(y);
  };
  let [x, y, startX, startY] = [0, 0, 0, 0];
  /** The last control point of a curve, for one that goes on smoothly from it. */
  let [bendX, bendY] = [0, 0];
  for (const [, letter, rest] of path.matchAll(/([mlhvcsqtaz])([^mlhvcsqtaz]*)/gi)) {
    const command = letter!.toLowerCase();
    const relative = letter === command;
    const values = command === 'a' ? arcNumbers(rest!) : numbersIn(rest!);
    const size = numbersOf[command]!;
    if (command === 'z') [x, y] = [startX, startY];
    for (let at = 0; size > 0 && at + size <= values.length; at += size) {
      const next = values.slice(at, at + size);
      const [fromX, fromY] = [x, y];
      const [baseX, baseY] = relative ? [x, y] : [0, 0];
      if (command === 'h') x = baseX + next[0]!;
      else if (command === 'v') y = baseY + next[0]!;
      else [x, y] = [baseX + next[size - 2]!, baseY + next[size - 1]!];
      if (command === 'a') {
        const radius = Math.max(next[0]!, next[1]!);
        const [middleX, middleY] = [(fromX + x) / 2, (fromY + y) / 2];
        const far = Math.max(0, radius - Math.hypot(x - fromX, y - fromY) / 2) + radius;
        reach(middleX - far, middleY - far);
        reach(middleX + far, middleY + far);
      }
      const smooth = command === 's' || command === 't';
      if (smooth) reach(2 * fromX - bendX, 2 * fromY - bendY);
      if (command === 't') [bendX, bendY] = [2 * fromX - bendX, 2 * fromY - bendY];
      else if ('csq'.includes(command)) {
        for (let pair = 0; pair < size - 2; pair += 2) {
          [bendX, bendY] = [baseX + next[pair]!, baseY + next[pair + 1]!];
          reach(bendX, bendY);
        }
      } else [bendX, bendY] = [x, y];
      reach(x, y);
      if (command === 'm' && at === 0) [startX, startY] = [x, y];
    }
  }
  if (xs.length === 0) return null;
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return [left, top, Math.max(...xs) - left, Math.max(...ys) - top];
}

const numbersIn = (text: string) => (text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/gi) ?? []).map(Number);

/** An arc's two flags may be written without a space behind them. */
const arcNumbers = (text: string) =>
  [
    ...text.matchAll(/(-?[\d.]+)[ ,]*(-?[\d.]+)[ ,]*(-?[\d.]+)[ ,]*([01])[ ,]*([01])[ ,]*(-?[\d.]+)[ ,]*(-?[\d.]+)/g),
  ].flatMap((match) => match.slice(1).map(Number));
