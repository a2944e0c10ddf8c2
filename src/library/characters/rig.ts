// A character is built once and posed often. A build lists her parts, front to back, each where it rests:
//
//   const standing: Build = { eyes: { show: 'Eyefrontblink', y: -57 }, head: { show: 'Babyface1_all', y: -81 } };
//
// A pose says which parts differ and what moves. At each frame named, parts lie that far from where they rest; parts
// not named there are back at rest:
//
//   layers: pose(standing, { eyes: { show: 'Eyewatchblinkm' } }, { 12: { eyes: { y: -1.2 }, head: { turn: 2 } }, 24: {} })

import type { Key, Layer, Numbers } from '../../kit/plan.ts';

export type Build = Readonly<Record<string, Layer>>;

/** Places and turns are distances from rest; scales and opacity are what they become. */
export interface Move extends Numbers, Pick<Key, 'ease' | 'jump' | 'mode' | 'start' | 'loop' | 'on'> {}
export type Moves = Readonly<Record<number, Readonly<Record<string, Move>>>>;

const distances = ['x', 'y', 'turn', 'skewX', 'skewY', 'pivotX', 'pivotY'] as const;

function keyOf(rest: Layer, move: Move = {}): Key {
  const {
    scale,
    scaleX = scale ?? rest.scaleX ?? rest.scale ?? 1,
    scaleY = scale ?? rest.scaleY ?? rest.scale ?? 1,
  } = move;
  const key: Key = { opacity: rest.opacity ?? 1, ...move, scaleX, scaleY };
  delete key.scale;
  for (const property of distances) key[property] = (rest[property] ?? 0) + (move[property] ?? 0);
  return key;
}

/** null takes a part away; a part that the build lacks lies in front of all others. */
export function pose(build: Build, changes: Readonly<Record<string, Layer | null>> = {}, moves: Moves = {}): Layer[] {
  const parts: Record<string, Layer | null> = {};
  for (const name in changes) if (!(name in build)) parts[name] = changes[name]!;
  for (const name in build) parts[name] = changes[name] === null ? null : { ...build[name], ...changes[name] };
  const moving = new Set(Object.values(moves).flatMap((at) => Object.keys(at)));
  for (const name of moving) if (!(name in parts)) throw new Error(`A pose moves ${name}, which its build lacks`);
  return Object.entries(parts).flatMap(([name, part]) => {
    if (!part) return [];
    if (!moving.has(name)) return [part];
    const keys = Object.fromEntries(Object.entries(moves).map(([frame, at]) => [frame, keyOf(part, at[name])]));
    return [{ ...part, keys: { ...part.keys, ...keys } }];
  });
}

/** Moves that lead from rest to one pose and back, as a loop of breathing does. */
export const sway = (middle: number, last: number, moved: Readonly<Record<string, Move>>): Moves => ({
  [middle]: moved,
  [last]: {},
});

/** The same part on the other side. */
export const mirrored = (layer: Layer): Layer => ({
  ...layer,
  skewX: -(layer.skewX ?? 0),
  skewY: 180 - (layer.skewY ?? 0),
});
