// A character is built once and posed often. A build lists her parts, front to back: what each shows, where it rests
// and what it rides on.
//
//   const standing: Build = {
//     eyes: { show: 'Eyefrontblink', x: 4, y: -57, rides: 'head' },
//     head: { show: 'Babyface1_all', y: -81, rides: 'body', joint: [0, 26] },
//     body: { show: 'c_body1_1', y: 41 },
//   };
//
// A pose says which parts differ and how she stands at some frames; between them she moves evenly. Here she tips her
// head once, her eyes with it, and sinks a little:
//
//   layers: pose(standing, { eyes: { show: 'Eyewatchblinkm' } }, { 12: { head: { turn: 3 }, body: { y: 2 } }, 24: {} })
//
// Each frame is a whole pose: a part that it does not name is back at rest on whatever carries it. What moves in a
// rhythm of its own gets a table of its own behind the first.

import { back, identity, type Matrix, type Point, place, through } from '../../kit/matrix.ts';
import { eased, type Key, type Layer, type Mode, type Numbers } from '../../kit/plan.ts';

/** What a part shows from some frame on. What it leaves out stays as it was; null shows nothing. */
export interface Showing {
  show?: string;
  name?: string;
  mode?: Mode;
  start?: number;
  loop?: boolean;
}

export interface Part extends Layer {
  /** The part that carries it. What a pose leaves unsaid about this one follows from that one, as if glued on. */
  rides?: string;
  /** Where it turns when a pose says only how far, in the figure's points: the neck for a head. Else its own pivot. */
  joint?: readonly [x: number, y: number];
  /** A part that its build lacks: right behind which other one it lies. */
  behind?: string;
  /** By frame, if it changes: other eyes behind a blink, another shape of the hand. */
  shows?: Readonly<Record<number, Showing | null>>;
}

export type Build = Readonly<Record<string, Part>>;

/** Places are distances from rest and turns are clockwise on the screen; scales and opacity are what they become. */
export interface Move extends Numbers {
  /** How the movement that ends here is spread: −1 starts slowly, 1 ends slowly. */
  ease?: number;
  /** It is suddenly here. */
  jump?: boolean;
}
export type Moves = Readonly<Record<number, Readonly<Record<string, Move>>>>;

/** Holds one frame of a clip. */
export const still = (start = 0): Showing => ({ mode: 'single', start });
/** Runs a clip once, frame by frame with the pose, and then holds its last frame. */
export const inStep = (start = 0): Showing => ({ mode: 'synched', start, loop: false });
/** Lets a clip play by itself. */
export const free: Showing = { mode: 'own', start: 0, loop: true };

const numbers = ['x', 'y', 'turn', 'skewX', 'skewY', 'pivotX', 'pivotY', 'scaleX', 'scaleY', 'opacity'] as const;
type Place = Record<(typeof numbers)[number], number>;

/** null takes a part away. A part that the build lacks lies in front of all others, or right behind the one it names. */
export function pose(
  build: Build,
  changes: Readonly<Record<string, Part | null>> = {},
  ...moves: readonly Moves[]
): Layer[] {
  const parts = together(build, changes);
  const motion = new Motion(parts, moves);
  return Object.entries(parts).flatMap(([name, part]) => layersOf(part, (shown) => motion.keys(name, shown)));
}

function together(build: Build, changes: Readonly<Record<string, Part | null>>): Record<string, Part> {
  const parts: Record<string, Part> = {};
  const added = Object.entries(changes).filter(([name]) => !(name in build));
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
  const motion = new Motion(build, [{ 0: moved }]);
  return Object.fromEntries(Object.entries(build).map(([name, part]) => [name, motion.rested(name, part)]));
}

/** The movement of a figure: where each part is at each frame. */
class Motion {
  private readonly tables = new Map<string, Moves>();
  private readonly places = new Map<string, Place & { turned: number }>();
  private readonly parts: Readonly<Record<string, Part>>;

  constructor(parts: Readonly<Record<string, Part>>, moves: readonly Moves[]) {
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
    return new Map(all.map((frame) => [frame, this.at(name, frame)]));
  }

  /** The part as it stands at the first frame. */
  rested(name: string, part: Part): Part {
    const { scale, ...same } = part;
    const hinge = part.joint && this.hinge(name, 0);
    return { ...same, ...placeOnly(this.at(name, 0)), ...(hinge && { joint: [hinge.x, hinge.y] }) };
  }

  /** A turning arm takes its hand along a bow, which a few more keys follow closely enough. */
  private between(name: string, from: number, to: number): number[] {
    const [first, last] = [this.at(name, from), this.at(name, to)];
    let worst = 0.2;
    let split = 0;
    for (let frame = from + 1; frame < to; frame++) {
      const now = this.at(name, frame);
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

  private at(name: string, frame: number): Place & { turned: number } {
    const key = `${name} ${frame}`;
    let found = this.places.get(key);
    if (!found) {
      found = this.work(name, frame);
      this.places.set(key, found);
    }
    return found;
  }

  private work(name: string, frame: number) {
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
      ...own,
      x: x + own.x,
      y: y + own.y,
      turn: rest.turn + (mirrored ? 0 : turned),
      skewX: rest.skewX + own.skewX + (mirrored ? turned : 0),
      skewY: rest.skewY + own.skewY + (mirrored ? turned : 0),
      pivotX: rest.pivotX + own.pivotX,
      pivotY: rest.pivotY + own.pivotY,
      turned,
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
    return through(matrixOf(this.at(part.rides!, frame)), point.x, point.y);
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

/** One layer for each symbol that the part shows in its time. */
function layersOf(part: Part, keysWith: (frames: readonly number[]) => Map<number, Place>): Layer[] {
  const { rides, joint, behind, shows, from, to, ...layer } = part;
  const spans = spansOf(part);
  const places = keysWith(spans.map((span) => span.from));
  if (places.size === 0 && spans.length === 1) return [layer];
  if (layer.keys) throw new Error(`${layer.show} has keys of its own, so a pose cannot move or change it`);
  const frames = [...new Set([...places.keys(), ...spans.map((span) => span.from)])].sort((one, other) => one - other);
  const symbols = [...new Set(spans.flatMap(({ shown }) => (shown ? [shown.show] : [])))];
  return symbols.map((show) => {
    const keys: Record<number, Key> = {};
    let name: string | undefined;
    let was = true;
    for (const frame of frames) {
      const span = spans.findLast((at) => at.from <= frame)!;
      const on = span.shown?.show === show;
      if (on) {
        const { mode = 'own', start = 0, loop = true } = span.shown!;
        name ??= span.shown!.name;
        // A clip in step counts from its latest key.
        keys[frame] = { on, mode, loop, start: mode === 'synched' ? start + frame - span.from : start };
      } else if (was) keys[frame] = { on };
      if (on || was) Object.assign(keys[frame]!, placeOnly(places.get(frame)));
      was = on;
    }
    return { ...layer, show, name, keys };
  });
}

interface Span {
  from: number;
  shown: (Showing & { show: string | undefined }) | null;
}

function spansOf({ show, name, mode, start, loop, shows = {}, from = 0, to }: Part): Span[] {
  let last = { show, name, mode, start, loop };
  const spans: Span[] = from > 0 ? [{ from: 0, shown: null }] : [];
  if (!(from in shows)) spans.push({ from, shown: last });
  for (const [frame, shown] of Object.entries(shows)) {
    if (shown) last = { ...last, ...(shown.show && shown.show !== last.show && { name: undefined }), ...shown };
    spans.push({ from: Number(frame), shown: shown && last });
  }
  if (to !== undefined) spans.push({ from: to + 1, shown: null });
  return spans;
}

function placeOnly(at: (Place & { turned?: number }) | undefined): Partial<Place> {
  if (!at) return {};
  const { turned, ...only } = at;
  return only;
}

/** Moves that lead from rest to one pose and back, as a loop of breathing does. */
export const sway = (middle: number, last: number, moved: Readonly<Record<string, Move>>): Moves => ({
  [middle]: moved,
  [last]: {},
});

/** The same part on the other side. */
export const mirrored = (part: Part): Part => ({
  ...part,
  skewX: -(part.skewX ?? 0),
  skewY: 180 - (part.skewY ?? 0),
});

/** The same on both sides, as a mirror would show it: told for her right, the left of the screen. */
export function both<T extends Move | Part>(part: string, what: T): Record<string, T> {
  const { x = 0, turn = 0 } = what;
  const other = { ...(x && { x: -x }), ...(turn && { turn: -turn }) };
  return { [`right${part}`]: what, [`left${part}`]: { ...what, ...other } };
}
