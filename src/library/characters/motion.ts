// Where each part of a posed figure is at each frame. A part that a pose says nothing about goes with the part that
// carries it, and turns about its joint; what the pose says comes on top. In between two told frames the same holds, so
// an arm that swings far keeps its hand.

import { back, identity, type Matrix, type Point, place, through } from '../../kit/matrix.ts';
import { eased } from '../../kit/plan.ts';
import type { Build, Moves, Part } from './rig.ts';

const numbers = ['x', 'y', 'turn', 'skewX', 'skewY', 'pivotX', 'pivotY', 'scaleX', 'scaleY', 'opacity'] as const;
export type Place = Record<(typeof numbers)[number], number>;

interface Spot {
  place: Place;
  /** How far it has turned on the screen, whatever turned it. */
  turned: number;
}

export class Motion {
  private readonly tables = new Map<string, Moves>();
  private readonly spots = new Map<string, Spot>();
  private readonly parts: Build;

  constructor(parts: Build, moves: readonly Moves[]) {
    this.parts = parts;
    for (const table of moves) {
      for (const name of new Set(Object.values(table).flatMap((at) => Object.keys(at)))) {
        if (!(name in parts)) throw new Error(`A pose moves ${name}, which its build lacks`);
        if (this.tables.has(name)) throw new Error(`Two tables of a pose move ${name}`);
        this.tables.set(name, table);
      }
    }
  }

  /** The frames at which a part has to be told where it is, and where that is. */
  keys(name: string, also: readonly number[]): Map<number, Place> {
    const frames = new Set<number>();
    for (let at: string | undefined = name; at; at = this.parts[at]?.rides) {
      for (const frame of Object.keys(this.tables.get(at) ?? {})) frames.add(Number(frame));
    }
    if (frames.size === 0) return new Map();
    const told = [...new Set([0, ...frames, ...also])].sort((one, other) => one - other);
    const all = told.flatMap((frame, index) => [frame, ...this.between(name, frame, told[index + 1] ?? frame)]);
    return new Map(all.map((frame) => [frame, this.at(name, frame).place]));
  }

  /** The part as it stands at the first frame. */
  rested(name: string, part: Part): Part {
    const { scale, ...same } = part;
    const hinge = part.joint && this.hinge(name, 0);
    return { ...same, ...this.at(name, 0).place, ...(hinge && { joint: [hinge.x, hinge.y] }) };
  }

  /** A turning arm takes its hand along a bow, which a few more keys follow closely enough. */
  private between(name: string, from: number, to: number): number[] {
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
        off('opacity') * 10,
      );
      if (far > worst) [worst, split] = [far, frame];
    }
    return split ? [...this.between(name, from, split), split, ...this.between(name, split, to)] : [];
  }

  private at(name: string, frame: number): Spot {
    const key = `${name} ${frame}`;
    let found = this.spots.get(key);
    if (!found) {
      found = this.work(name, frame);
      this.spots.set(key, found);
    }
    return found;
  }

  private work(name: string, frame: number): Spot {
    const rest = restOf(this.parts[name]!);
    const frames = Object.keys(this.tables.get(name) ?? {}).map(Number);
    const before = frames.findLast((at) => at <= frame) ?? 0;
    const after = frames.find((at) => at > frame);
    const said = this.said(name, before);
    const own = { ...said };
    if (after !== undefined) {
      const { ease = 0, jump = false } = this.tables.get(name)![after]![name] ?? {};
      const part = jump ? 0 : eased((frame - before) / (after - before), ease);
      const next = this.said(name, after);
      for (const number of numbers) own[number] += (next[number] - said[number]) * part;
    }
    const turned = own.turn + this.carriedTurn(name, frame);
    const { x, y } = this.stand(name, frame, turned);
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

  /** What a pose says about a part, as the difference from what would follow by itself. */
  private said(name: string, frame: number): Place {
    const rest = restOf(this.parts[name]!);
    const move = this.tables.get(name)?.[frame]?.[name] ?? {};
    const { scale, turn, x, y } = move;
    const carried = this.carriedTurn(name, frame);
    const by = this.stand(name, frame, turn ?? carried);
    return {
      x: x === undefined ? 0 : rest.x + x - by.x,
      y: y === undefined ? 0 : rest.y + y - by.y,
      turn: turn === undefined ? 0 : turn - carried,
      skewX: move.skewX ?? 0,
      skewY: move.skewY ?? 0,
      pivotX: move.pivotX ?? 0,
      pivotY: move.pivotY ?? 0,
      scaleX: move.scaleX ?? scale ?? rest.scaleX,
      scaleY: move.scaleY ?? scale ?? rest.scaleY,
      opacity: move.opacity ?? rest.opacity,
    };
  }

  private carriedTurn(name: string, frame: number): number {
    const { rides } = this.parts[name]!;
    return rides && rides in this.parts ? this.at(rides, frame).turned : 0;
  }

  /** Where a part lies when it only turns about its joint and rides along. */
  private stand(name: string, frame: number, turned: number): Point {
    const { x, y } = restOf(this.parts[name]!);
    const { joint = [x, y] } = this.parts[name]!;
    const hinge = this.hinge(name, frame);
    const [sin, cos] = [Math.sin((turned * Math.PI) / 180), Math.cos((turned * Math.PI) / 180)];
    const [dx, dy] = [x - joint[0], y - joint[1]];
    return { x: hinge.x + dx * cos - dy * sin, y: hinge.y + dx * sin + dy * cos };
  }

  /** Where a part's joint has gone with what carries it. */
  private hinge(name: string, frame: number): Point {
    const part = this.parts[name]!;
    const { x, y } = restOf(part);
    const [jointX, jointY] = part.joint ?? [x, y];
    const carrier = part.rides && this.parts[part.rides];
    if (!carrier) return { x: jointX, y: jointY };
    const point = back(matrixOf(restOf(carrier)), jointX, jointY) ?? { x: 0, y: 0 };
    return through(matrixOf(this.at(part.rides!, frame).place), point.x, point.y);
  }
}

const matrixOf = (at: Place): Matrix => place(at, identity());

const restOf = ({ scale = 1, scaleX = scale, scaleY = scale, ...part }: Part): Place => ({
  x: part.x ?? 0,
  y: part.y ?? 0,
  turn: part.turn ?? 0,
  skewX: part.skewX ?? 0,
  skewY: part.skewY ?? 0,
  pivotX: part.pivotX ?? 0,
  pivotY: part.pivotY ?? 0,
  scaleX,
  scaleY,
  opacity: part.opacity ?? 1,
});
