// Where somebody's parts are while she acts. Each part goes through an act on its own way: back a little, up to the act's height, to
// and fro, past its rest and back to it; her eyes first, then her head, then her body, and at last what hangs on it. A limb that a
// clip leads to exact places takes no part in that.

import type { Act, Acts, Exact, Pose } from './act.ts';
import type { Build, Move, Moves, Part } from './figure.ts';
import { isBunch, isOfForearm, limbOf } from './limbs.ts';
import { fromRest, reaching, type Told } from './reach.ts';
import { resting } from './rig.ts';

/** Where her parts are: what the acts do with them, and what is exact. */
export function moving(parts: Build, acts: Acts, exact: Exact, last: number, legsToo: boolean): Moves[] {
  const places: Told = Object.fromEntries(
    Object.entries(exact).map(([frame, at]) => [
      frame,
      Object.fromEntries(Object.entries(at).map(([name, place]) => [name, 'length' in place ? { at: place } : place])),
    ]),
  );
  const led = new Set(Object.values(places).flatMap((at) => Object.keys(at).map(limbOf)));
  if (!legsToo) led.add('stand');
  const moved = new Set(acts.flatMap(([act]) => Object.keys(act.height)));
  const flowing = [...moved]
    .filter((name) => parts[name] && !led.has(limbOf(name) ?? 'none'))
    .flatMap((name) =>
      joined(
        acts.flatMap(([act, from, to]) => (act.height[name] ? [flow(parts[name]!, name, act, from, to, last)] : [])),
      ),
    );
  return reaching(parts, [...flowing, ...pinned(parts, places, last)], places, last);
}

/** What follows each other shares a table: each one has to be asked about every frame. */
function joined(tables: readonly Moves[]): Moves[] {
  const all: Moves[] = [];
  for (const table of tables) {
    const before = all.at(-1);
    const ended = before && Math.max(...Object.keys(before).map(Number)) <= Math.min(...Object.keys(table).map(Number));
    if (ended) all[all.length - 1] = { ...before, ...table };
    else all.push(table);
  }
  return all;
}

/** Eyes first, then the head, then the body; what hangs on it comes after. */
const late: Readonly<Record<string, number>> = {
  eyes: -2,
  lips: -2,
  head: -1,
  face: -1,
  dress: 2,
  skirt: 2,
  backHair: 2,
};
const lateness = (name: string) => late[name] ?? (isBunch(name) ? 3 : isOfForearm(name) ? 1 : 0);

/** One part on its way through an act: back a little, up, to and fro, and past its rest back to it. */
function flow(part: Part, name: string, act: Act, from: number, to: number, last: number): Moves {
  const [before, up, down] = act.takes;
  const begins = Math.max(0, from - before - up);
  const ends = Math.min(last, to + down);
  const moves: Record<number, Pose> = { [begins]: {} };
  const goes = (frame: number, move: Move, ease: number) => {
    const then = Math.min(Math.round(frame) + lateness(name), ends - 1);
    if (then > begins) moves[then] = { [name]: { ...move, ease } };
  };
  const height = act.height[name]!;
  const at = (share: number) => towards(part, height, share);
  const first = act.before?.[name];
  goes(begins + ((from - begins) * before) / (before + up), first ? towards(part, first, 1) : at(-0.25), 1);
  goes(from, at(1), act.ease ?? 0.2);
  if (act.holds) {
    const { by, away, back, times = Number.POSITIVE_INFINITY } = act.holds;
    const other = typeof by === 'number' ? at(1 - by) : towards(part, by[name] ?? height, 1);
    for (let frame = from, time = 0; frame + away + back <= to && time < times; frame += away + back, time++) {
      goes(frame + away, other, 0.4);
      goes(frame + away + back, at(1), 0.4);
    }
  }
  goes(to, at(1), 0);
  goes(to + (ends - to) * 0.75, at(-0.1), 0);
  moves[ends] = {};
  return moves;
}

/** The share of a movement; scales become what the build makes of them. */
function towards(part: Part, move: Move, share: number): Move {
  const { scale = 1, scaleX = scale, scaleY = scale, raised, stretched = 1 } = part;
  const { scale: grows, scaleX: wider = grows ?? 1, scaleY: longer = grows ?? stretched, ...adds } = move;
  if (raised && adds.turn !== undefined) adds.turn -= raised;
  return {
    ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
    scaleX: scaleX * (1 + (wider - 1) * share),
    scaleY: scaleY * (1 + (longer / stretched - 1) * share),
  };
}

/** An act, or a share of it, as the pose that a build rests in: `resting(dressed, heldAs(dressed, isTense))`. */
export const heldAs = (build: Build, { height }: Act, share = 1): Pose =>
  Object.fromEntries(
    Object.entries(height).flatMap(([name, move]) => (build[name] ? [[name, towards(build[name], move, share)]] : [])),
  );

/** The same figure with arms that rest elsewhere than at her sides: in her lap, say. What she does with them begins and ends
 * there, and goes as far as ever. */
export const armsAt = (build: Build, at: Pose): Build =>
  Object.fromEntries(
    Object.entries(resting(build, at)).map(([name, part]) => {
      const { turn = 0, skewX = 0, raised = 0, scale = 1, scaleY = scale } = build[name]!;
      const stretched = part.scaleY! / scaleY;
      return [name, { ...part, raised: raised + part.turn! + part.skewX! - turn - skewX, stretched }];
    }),
  );

/** A table for each part, so that it is bound only where something is said about it. */
function pinned(parts: Build, places: Told, last: number): Moves[] {
  const names = new Set(Object.values(places).flatMap((at) => Object.keys(at)));
  return [...names].map((name) => {
    if (!(name in parts)) throw new Error(`A clip says exactly where ${name} is, which its build lacks`);
    const moves: Record<number, Pose> = { [last]: {} };
    for (const [frame, { [name]: place }] of Object.entries(places)) {
      if (!place) continue;
      const { at, ...move } = place;
      moves[Number(frame)] = { [name]: { ...move, ...(at && fromRest(parts[name]!, at)) } };
    }
    return moves;
  });
}
