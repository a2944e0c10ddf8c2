// A character is built once and posed often. A build lists her parts, front to back: what each shows, where it rests
// and what it rides on.
//
//   const standing: Build = {
//     eyes: { show: 'Eyefrontblink', x: 4, y: -57, rides: 'head' },
//     head: { show: 'Babyface1_all', y: -81, rides: 'body', joint: [0, 4] },
//     body: { show: 'c_body1_1', y: 41 },
//   };
//
// A pose says which parts differ and how she stands at some frames; between them she moves evenly. Here she tips her
// head once, her eyes with it, and sinks a little:
//
//   layers: pose(standing, { eyes: 'Eyewatchblinkm' }, { 12: { head: { turn: 3 }, body: { y: 2 } }, 24: {} })
//
// Each frame is a whole pose: a part that it does not name is back at rest on whatever carries it. What moves in a
// rhythm of its own gets a table of its own behind the first.

import { back, matrixOf } from '../../kit/matrix.ts';
import type { Layer } from '../../kit/plan.ts';
import { type Build, type Look, type Looks, type Move, type Moves, type Part, showing } from './figure.ts';
import { Motion, placeOf } from './motion.ts';
import { layersOf } from './part-layers.ts';
import { standing } from './reach.ts';

/** What looks change, however shortly they are told. */
export const changesIn = (looks: Looks): Record<string, Part | null> =>
  Object.fromEntries(
    Object.entries(looks).map(([name, look]) => {
      if (look === null || typeof look !== 'object') return [name, showing(look)];
      const byFrame = Object.keys(look).some((key) => !Number.isNaN(Number(key)));
      return [name, byFrame ? { shows: look as Part['shows'] } : (look as Part)];
    }),
  );

/** null takes a part away. A part that the build lacks lies in front of all others, or right behind the one it names. */
export function pose(build: Build, looks: Looks = {}, ...moves: readonly Moves[]): Layer[] {
  const parts = together(build, looks);
  const motion = new Motion(parts, [...moves, ...standing(parts, moves)]);
  return Object.entries(parts).flatMap(([name, part]) => {
    if (!part.show) return [];
    const { twinOf: role = name } = part;
    const drawn = part.grows ? motion.drawn(role, 0) : {};
    return layersOf({ role, carrier: part.rides, ...part, ...drawn }, (shown) => motion.keys(role, shown));
  });
}

/** All parts of a figure that looks like that, front to back. */
export function together(build: Build, looks: Looks): Record<string, Part> {
  const parts: Record<string, Part> = {};
  const changes = changesIn(looks);
  const added = Object.entries(changes).filter(([name]) => !(name in build));
  for (const [name, part] of added) {
    if (part && !part.show && part.x === undefined) throw new Error(`Looks change ${name}, which the build lacks`);
  }
  const put = (name: string, part: Part) => {
    parts[name] = part;
    putBehind(name);
  };
  const putBehind = (place?: string) => {
    for (const [name, part] of added) if (part && part.behind === place) put(name, part);
  };
  putBehind();
  for (const [name, part] of Object.entries(build)) {
    if (changes[name] === null) putBehind(name);
    else put(name, { ...part, ...changes[name] });
  }
  return parts;
}

/** The same figure, at rest in another pose: with raised arms, say, for a clip that never lowers them. */
export function resting(build: Build, moved: Moves[number]): Build {
  const moves = [{ 0: moved }];
  const motion = new Motion(build, [...moves, ...standing(build, moves)]);
  return Object.fromEntries(Object.entries(build).map(([name, part]) => [name, motion.rested(name, part)]));
}

/** The same figure, but some of its parts lie right behind another one: `partsBehind(duvad, 'body', 'rightForearm')`. */
export function partsBehind(build: Build, front: string, ...names: readonly string[]): Build {
  const moved = names.map((name) => [name, build[name]!] as const);
  const others = Object.entries(build).filter(([name]) => !names.includes(name));
  return Object.fromEntries(others.flatMap((part) => (part[0] === front ? [part, ...moved] : [part])));
}

/** How the way to a whole pose is spread, as in a leap: −1 starts slowly, 1 ends slowly. */
export const reached = (ease: number, moved: Moves[number]): Moves[number] =>
  Object.fromEntries(Object.entries(moved).map(([part, move]) => [part, { ease, ...move }]));

/** Moves that lead from rest to one pose and back, as a loop of breathing does. */
export const sway = (middle: number, last: number, moved: Readonly<Record<string, Move>>): Moves => ({
  [middle]: moved,
  [last]: {},
});

/** From one pose to another and back, again and again, so many ticks each way; in the end she is in the first one. */
export function toAndFro<T>(from: number, until: number, ticks: number, one: T, other: T): Record<number, T> {
  const moves: Record<number, T> = { [until]: one };
  for (let frame = from; frame + 2 * ticks <= until; frame += 2 * ticks) {
    moves[frame] = one;
    moves[frame + ticks] = other;
  }
  return moves;
}

/** The part where it is, but held at one of its points: there it turns and shrinks. */
export function hung([x, y]: readonly [x: number, y: number], part: Part): Part {
  const held = back(matrixOf(placeOf(part)), x, y)!;
  return { ...part, x, y, pivotX: held.x, pivotY: held.y };
}

/** The same part on the other side. */
export const mirrored = (part: Part): Part => ({
  ...part,
  skewX: -(part.skewX ?? 0),
  skewY: 180 - (part.skewY ?? 0),
});

/** The same on both sides, as a mirror would show it: told for her right, the left of the screen. */
export function both<T extends Move | Look>(part: string, what: T): Record<string, T> {
  if (typeof what !== 'object') return { [`right${part}`]: what, [`left${part}`]: what };
  const { x = 0, turn = 0 } = what as Move;
  const other = { ...(x && { x: -x }), ...(turn && { turn: -turn }) };
  return { [`right${part}`]: what, [`left${part}`]: { ...what, ...other } };
}
