// Outlines as SVG path text: the simplest ones, and how far any of them reaches.
//
//   oval(50, 40, 20)              // a circle about (50, 40)
//   box([10, 10, 30, 20])         // M10 10h30v20h-30z
//   pathExtent('M10 10h30v20z')   // [10, 10, 30, 20]
//   isPath('M10 10h30v')          // false: how far down?

import { times } from './list.ts';
import { type Bounds, radians } from './matrix.ts';

const short = (value: number) => Math.round(value * 1000) / 1000;

export function oval(x: number, y: number, wide: number, high = wide): string {
  const [left, middle, across, down] = [x - wide, y, wide, high].map(short) as [number, number, number, number];
  return `M${left} ${middle}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0z`;
}

export const box = ([x, y, width, height]: Bounds) => `M${x} ${y}h${width}v${height}h${-width}z`;

/** The path of a puffy cloud: an oval with round bumps all around. */
export function puffy(x: number, y: number, across: number, down: number, bumps: number): string {
  const corner = (i: number) => {
    const angle = ((i + 0.5) / bumps) * Math.PI * 2;
    return `${(x + across * Math.cos(angle)).toFixed(1)} ${(y + down * Math.sin(angle)).toFixed(1)}`;
  };
  const radius = (Math.PI * Math.hypot(across, down)) / Math.SQRT2 / bumps;
  const arcs = times(bumps, (i) => `A${radius * 1.04} ${radius * 1.04} 0 0 1 ${corner(i + 1)}`);
  return `M${corner(0)}${arcs.join('')}z`;
}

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

const commandsOf = (path: string) => path.matchAll(/([mlhvcsqtaz])([^mlhvcsqtaz]*)/gi);
const valuesOf = (letter: string, rest: string) => (/a/i.test(letter) ? arcNumbers(rest) : numbersIn(rest));

/** Whether every command has the numbers that it needs. From a slip on, nothing of a path is drawn. Where h, v or m have
 * the numbers of two, a letter was lost: nobody means that. */
export const isPath = (path: string): boolean =>
  /^\s*(m|$)/i.test(path) &&
  [...commandsOf(path)].every(([, letter, rest]) => {
    const [size, count] = [numbersOf[letter!.toLowerCase()]!, valuesOf(letter!, rest!).length];
    return (
      /^[-+\d.e\s,]*$/i.test(rest!) &&
      (count === size || (/[lcsqta]/i.test(letter!) && count > 0 && count % size === 0))
    );
  });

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
  for (const [, letter, rest] of commandsOf(path)) {
    const command = letter!.toLowerCase();
    const relative = letter === command;
    const values = valuesOf(command, rest!);
    const size = numbersOf[command]!;
    if (command === 'z') [x, y] = [startX, startY];
    for (let at = 0; size > 0 && at + size <= values.length; at += size) {
      const next = values.slice(at, at + size);
      const [fromX, fromY] = [x, y];
      const [baseX, baseY] = relative ? [x, y] : [0, 0];
      if (command === 'h') x = baseX + next[0]!;
      else if (command === 'v') y = baseY + next[0]!;
      else [x, y] = [baseX + next[size - 2]!, baseY + next[size - 1]!];
      if (command === 'a') for (const corner of arcExtent(fromX, fromY, next, x, y)) reach(...corner);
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

/** Two corners of a box around an arc. Seen from where its ellipse is a circle of radius 1, an arc is a piece of that circle;
 * one of at most half the way round lies in the smaller circle over its own two ends. */
function arcExtent(fromX: number, fromY: number, [wide, high, turn, long, clockwise]: number[], x: number, y: number) {
  const [cos, sin] = [Math.cos(radians(turn!)), Math.sin(radians(turn!))];
  const [middleX, middleY] = [(fromX + x) / 2, (fromY + y) / 2];
  const [halfX, halfY] = [(fromX - x) / 2, (fromY - y) / 2];
  const [across, down] = [(cos * halfX + sin * halfY) / wide!, (cos * halfY - sin * halfX) / high!];
  const half = Math.hypot(across, down);
  const off = long && half > 0 && half < 1 ? (long === clockwise ? -1 : 1) * Math.sqrt(1 / half ** 2 - 1) : 0;
  const [centreX, centreY] = [off * down * wide!, -off * across * high!];
  const radius = long ? Math.max(1, half) : half;
  const [farX, farY] = [radius * Math.hypot(wide! * cos, high! * sin), radius * Math.hypot(wide! * sin, high! * cos)];
  const [atX, atY] = [middleX + cos * centreX - sin * centreY, middleY + sin * centreX + cos * centreY];
  return [
    [atX - farX, atY - farY],
    [atX + farX, atY + farY],
  ] as const;
}

const numbersIn = (text: string) => (text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/gi) ?? []).map(Number);

/** An arc's two flags may be written without a space behind them. */
const arcNumbers = (text: string) =>
  [
    ...text.matchAll(/(-?[\d.]+)[ ,]*(-?[\d.]+)[ ,]*(-?[\d.]+)[ ,]*([01])[ ,]*([01])[ ,]*(-?[\d.]+)[ ,]*(-?[\d.]+)/g),
  ].flatMap((match) => match.slice(1).map(Number));
