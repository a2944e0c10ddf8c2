// Forward kinematics, with tables of poses as additive layers: where each part of a figure is at each frame. A part goes with the
// part that carries it and turns about its joint; what a pose says comes on top.
//
//   new Motion(build, [
//     { 0: {}, 10: { body: { turn: 10 } } },     she leans over, and her head rides along: it has turned by 10, too
//     { 5: { head: { turn: 2 } }, 10: {} },      on frame 5 it has turned by exactly 2, on frame 10 by 10 again
//   ])
//
// A table tells where a part is at its own frames, whatever the tables before it do, and keeps the difference from them as an
// offset. Between its frames only the offset moves evenly, so that the others flow on below it, and an arm that swings far keeps
// its hand. To know an offset a table asks only the tables before it, and a part only what carries it: so that comes to an end.
//
// An upper arm is drawn a little otherwise than it moves (`drawn`): from her shoulder to its elbow, so that it never comes off.

import { between } from '../../kit/between.ts';
import { back, degrees, matrixOf, nearest, type Point, through, turnedBy } from '../../kit/matrix.ts';
import { eased } from '../../kit/plan.ts';
import type { Build, Growing, Moves, Part } from './figure.ts';

const numbers = [
  'x',
  'y',
  'turn',
  'skewX',
  'skewY',
  'pivotX',
  'pivotY',
  'scaleX',
  'scaleY',
  'flare',
  'opacity',
] as const;
export type Place = Record<(typeof numbers)[number], number>;
const nothing = Object.fromEntries(numbers.map((number) => [number, 0])) as Place;

/** Turned so far away from her, or across her, an arm still hangs from her shoulder. By the second angle it is raised, and begins
 * behind her dress. */
const [aside, raisedAside] = [15, 35];
const [across, raisedAcross] = [45, 70];
/** An arm that lies across her, or is long, would only just touch her: it begins up to so many points closer, all of them once it
 * has turned so far or is so much longer than drawn. */
const closest = 6;
const [farAcross, muchLonger] = [25, 0.25];

interface Spot {
  place: Place;
  /** How far it has turned on the screen, whatever turned it. */
  turned: number;
}

export class Motion {
  private readonly tables = new Map<string, { moves: Moves; frames: number[] }[]>();
  /** Worked out once: by the part's name and the frame, and offsets also by the table. */
  private readonly spots = new Map<string, Spot[]>();
  private readonly offsets = new Map<string, Place[][]>();
  private readonly parts: Build;

  constructor(parts: Build, moves: readonly Moves[]) {
    this.parts = parts;
    for (const table of moves) {
      const frames = Object.keys(table).map(Number);
      for (const name of new Set(Object.values(table).flatMap((at) => Object.keys(at)))) {
        if (!(name in parts)) throw new Error(`A pose moves ${name}, which its build lacks`);
        listed(this.tables, name).push({ moves: table, frames });
      }
    }
  }

  /** The frames at which a part has to be told where it is, and where that is. */
  keys(name: string, also: readonly number[]): Map<number, Place> {
    const frames = new Set<number>();
    for (let at: string | undefined = name; at; at = this.parts[at]?.rides) {
      for (const table of this.tables.get(at) ?? []) for (const frame of table.frames) frames.add(frame);
    }
    if (frames.size === 0) return new Map();
    const told = [...new Set([0, ...frames, ...also])].sort((one, other) => one - other);
    const all = told.flatMap((frame, index) => [frame, ...this.extraKeys(name, frame, told[index + 1] ?? frame)]);
    return new Map(all.map((frame) => [frame, this.drawn(name, frame)]));
  }

  /** The part as it stands at the first frame. */
  rested(name: string, part: Part): Part {
    const { scale, ...same } = part;
    const hinge = part.joint && this.carriedJoint(name, 0);
    return {
      ...same,
      ...this.at(name, 0).place,
      ...(hinge && { joint: [hinge.x, hinge.y] }),
      ...(part.grows && { grows: this.growing(name, part.grows, 0) }),
    };
  }

  private growing(
    name: string,
    { shoulder, begins = shoulder, elbow, inwards = 0, longer = 1 }: Growing,
    frame: number,
  ) {
    const { place, turned } = this.at(name, frame);
    const rest = restOf(this.parts[name]!);
    const own = this.offset(name, frame);
    const from = this.carried(name, shoulder, frame);
    const [cap, end] = [begins, elbow].map((point) => this.onIt(name, point, frame)) as [Point, Point];
    return {
      // A shrug takes it along.
      shoulder: [from.x + own.x, from.y + own.y],
      begins: [cap.x, cap.y],
      elbow: [end.x, end.y],
      inwards: inwards + (turned - this.carriedTurn(name, frame)) * Math.sign(rest.x),
      longer: (longer * place.scaleY) / rest.scaleY,
    } as const;
  }

  /** A point of the part as it rests, wherever that has gone with it. */
  private onIt(name: string, [x, y]: readonly [number, number], frame: number): Point {
    const point = back(matrixOf(restOf(this.parts[name]!)), x, y) ?? { x: 0, y: 0 };
    return through(matrixOf(this.at(name, frame).place), point.x, point.y);
  }

  /** Where a part is drawn. An arm that hangs is turned and stretched about its elbow until it begins at her shoulder, wherever a
   * pose has it: else it would come off there. One that is raised aside or high up begins behind her dress. */
  drawn(name: string, frame: number): Place {
    const { grows } = this.parts[name]!;
    const { place } = this.at(name, frame);
    if (!grows) return place;
    const { shoulder, begins, elbow, inwards, longer } = this.growing(name, grows, frame);
    const hangs = Math.min(
      (raisedAside + inwards) / (raisedAside - aside),
      (raisedAcross - inwards) / (raisedAcross - across),
    );
    const share = between(0, hangs, 1);
    const closer =
      closest * Math.sign(place.x) * between(0, Math.max(inwards / farAcross, (longer - 1) / muchLonger), 1);
    const to = { x: elbow[0], y: elbow[1] };
    const is = { x: begins[0] - to.x, y: begins[1] - to.y };
    const wanted = {
      x: is.x + (shoulder[0] - closer - begins[0]) * share,
      y: is.y + (shoulder[1] - begins[1]) * share,
    };
    const [far, farther] = [is, wanted].map((way) => Math.hypot(way.x, way.y)) as [number, number];
    if (!share || far < 1 || farther < 1) return place;
    const turn = nearest(degrees(Math.atan2(wanted.y, wanted.x) - Math.atan2(is.y, is.x)));
    const isSkewed = place.skewX !== 0 || place.skewY !== 0;
    const now = {
      ...place,
      scaleY: (place.scaleY * farther) / far,
      turn: place.turn + (isSkewed ? 0 : turn),
      skewX: place.skewX + (isSkewed ? turn : 0),
      skewY: place.skewY + (isSkewed ? turn : 0),
    };
    const end = back(matrixOf(place), to.x, to.y) ?? { x: 0, y: 0 };
    const there = through(matrixOf(now), end.x, end.y);
    return { ...now, x: now.x + to.x - there.x, y: now.y + to.y - there.y };
  }

  /** A turning arm takes its hand along a bow, which a few more keys follow closely enough. */
  private extraKeys(name: string, from: number, to: number): number[] {
    const [first, last] = [this.at(name, from).place, this.at(name, to).place];
    let worst = 0.2;
    let split = 0;
    for (let frame = from + 1; frame < to; frame++) {
      const now = this.at(name, frame).place;
      const part = (frame - from) / (to - from);
      const off = (number: keyof Place) =>
        Math.abs(now[number] - (first[number] + (last[number] - first[number]) * part));
      const far = Math.max(
        off('x'),
        off('y'),
        off('turn'),
        off('skewX'),
        off('scaleX') * 50,
        off('scaleY') * 50,
        off('flare') * 50,
        off('opacity') * 10,
      );
      if (far > worst) [worst, split] = [far, frame];
    }
    return split ? [...this.extraKeys(name, from, split), split, ...this.extraKeys(name, split, to)] : [];
  }

  private at(name: string, frame: number): Spot {
    const spots = listed(this.spots, name);
    spots[frame] ??= this.spotAt(name, frame);
    return spots[frame];
  }

  private spotAt(name: string, frame: number): Spot {
    const rest = restOf(this.parts[name]!);
    const own = this.offset(name, frame);
    const turned = own.turn + this.carriedTurn(name, frame);
    const { x, y } = this.carriedPlace(name, frame, turned);
    const mirrored = rest.skewX !== 0 || rest.skewY !== 0;
    return {
      turned,
      place: {
        ...own,
        x: x + own.x,
        y: y + own.y,
        turn: rest.turn + (mirrored ? 0 : turned),
        skewX: rest.skewX + own.skewX + (mirrored ? turned : 0),
        skewY: rest.skewY + own.skewY + (mirrored ? turned : 0),
        pivotX: rest.pivotX + own.pivotX,
        pivotY: rest.pivotY + own.pivotY,
      },
    };
  }

  /** How far the first so many tables take a part away from where it would ride by itself. */
  private offset(name: string, frame: number, tables = this.tables.get(name)?.length ?? 0): Place {
    const { scaleX, scaleY, opacity } = restOf(this.parts[name]!);
    if (tables === 0) return { ...nothing, scaleX, scaleY, opacity };
    const own = this.offset(name, frame, tables - 1);
    const { moves, frames } = this.tables.get(name)![tables - 1]!;
    const before = frames.findLast((at) => at <= frame) ?? 0;
    const after = frames.find((at) => at > frame);
    const first = this.layerOffset(name, before, tables);
    const { ease = 0, jump = false } = (after !== undefined && moves[after]![name]) || {};
    const part = after === undefined || jump ? 0 : eased((frame - before) / (after - before), ease);
    const next = part ? this.layerOffset(name, after!, tables) : first;
    for (const number of numbers) own[number] += first[number] + (next[number] - first[number]) * part;
    return own;
  }

  /** What the last of so many tables adds to that at one of its own frames. Worked out once. */
  private layerOffset(name: string, frame: number, tables: number): Place {
    const offsets = listed(this.offsets, name);
    offsets[tables] ??= [];
    offsets[tables][frame] ??= this.offsetAtKey(name, frame, tables);
    return offsets[tables][frame];
  }

  /** So much that the part is where this table says; nothing for what it leaves unsaid. */
  private offsetAtKey(name: string, frame: number, tables: number): Place {
    const rest = restOf(this.parts[name]!);
    const move = this.tables.get(name)![tables - 1]!.moves[frame]?.[name] ?? {};
    const { scale, scaleX = scale, scaleY = scale, turn } = move;
    const own = this.offset(name, frame, tables - 1);
    const carried = this.carriedTurn(name, frame);
    const riding = this.carriedPlace(name, frame, turn ?? carried + own.turn);
    const said = {
      ...move,
      scaleX,
      scaleY,
      x: move.x === undefined ? undefined : rest.x + move.x - riding.x,
      y: move.y === undefined ? undefined : rest.y + move.y - riding.y,
      turn: turn === undefined ? undefined : turn - carried,
    };
    const offset = { ...nothing };
    for (const number of numbers) if (said[number] !== undefined) offset[number] = said[number] - own[number];
    return offset;
  }

  private carriedTurn(name: string, frame: number): number {
    const { rides } = this.parts[name]!;
    return rides && rides in this.parts ? this.at(rides, frame).turned : 0;
  }

  /** Where a part lies when it only turns about its joint and rides along. */
  private carriedPlace(name: string, frame: number, turned: number): Point {
    const { x, y } = restOf(this.parts[name]!);
    const { joint = [x, y] } = this.parts[name]!;
    const hinge = this.carriedJoint(name, frame);
    const way = turnedBy({ x: x - joint[0], y: y - joint[1] }, turned);
    return { x: hinge.x + way.x, y: hinge.y + way.y };
  }

  /** Where a part turns, in the figure's points. */
  restingJoint(name: string): Point {
    const { x = 0, y = 0, joint = [x, y] } = this.parts[name]!;
    return { x: joint[0], y: joint[1] };
  }

  /** The same at a frame, wherever the part has been moved to. */
  joint(name: string, frame: number): Point {
    const { x, y } = this.restingJoint(name);
    return this.onIt(name, [x, y], frame);
  }

  /** Where a part's joint has gone with what carries it. */
  private carriedJoint(name: string, frame: number): Point {
    const part = this.parts[name]!;
    const { x, y } = restOf(part);
    const [jointX, jointY] = part.joint ?? [x, y];
    return this.carried(name, [jointX, jointY], frame);
  }

  /** Where a point of the figure at rest has gone with what carries a part. */
  private carried(name: string, [x, y]: readonly [number, number], frame: number): Point {
    const { rides } = this.parts[name]!;
    return rides && rides in this.parts ? this.onIt(rides, [x, y], frame) : { x, y };
  }
}

function listed<Value>(lists: Map<string, Value[]>, name: string): Value[] {
  let list = lists.get(name);
  if (!list) {
    list = [];
    lists.set(name, list);
  }
  return list;
}

const rests = new WeakMap<Part, Place>();

function restOf(part: Part): Place {
  let rest = rests.get(part);
  if (!rest) {
    rest = placeOf(part);
    rests.set(part, rest);
  }
  return rest;
}

export const placeOf = ({ scale = 1, scaleX = scale, scaleY = scale, ...part }: Part): Place => ({
  x: part.x ?? 0,
  y: part.y ?? 0,
  turn: part.turn ?? 0,
  skewX: part.skewX ?? 0,
  skewY: part.skewY ?? 0,
  pivotX: part.pivotX ?? 0,
  pivotY: part.pivotY ?? 0,
  flare: part.flare ?? 0,
  scaleX,
  scaleY,
  opacity: part.opacity ?? 1,
});
