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
//   layers: pose(standing, { eyes: 'Eyewatchblinkm' }, { 12: { head: { turn: 3 }, body: { y: 2 } }, 24: {} })
//
// Each frame is a whole pose: a part that it does not name is back at rest on whatever carries it. What moves in a
// rhythm of its own gets a table of its own behind the first.

import { back, matrixOf } from '../../kit/matrix.ts';
import type { Key, Layer, Mode, Numbers } from '../../kit/plan.ts';
import { Motion, type Place } from './motion.ts';

/** What a part shows from some frame on. What it leaves out stays as it was, unless it shows another symbol, which then plays by
 * itself; null shows nothing. */
export interface Showing {
  show?: string;
  name?: string;
  mode?: Mode;
  start?: number;
  loop?: boolean;
}

/** A symbol plays by itself; a number is the frame of its own clip that the part holds. */
export type Shown = Showing | string | number | null;

export interface Part extends Layer {
  /** The part that carries it. What a pose leaves unsaid about this one follows from that one, as if glued on. */
  rides?: string;
  /** Where it turns when a pose says only how far, in the figure's points: the neck for a head. Else its own pivot. */
  joint?: readonly [x: number, y: number];
  /** How far it is turned at rest from where acts expect it. They expect arms that hang down. */
  raised?: number;
  /** How many times longer it is at rest than acts expect. */
  stretched?: number;
  /** By frame of its clip: how large that is shown at least. Each shape of a hand is drawn for the size in which it acts. */
  sizes?: Readonly<Record<number, number>>;
  /** A part that its build lacks: right behind which other one it lies. */
  behind?: string;
  /** By frame, if it changes: other eyes behind a blink, another shape of the hand. */
  shows?: Readonly<Record<number, Shown>>;
}
/** How a part differs in a pose. What it shows can stand there alone, and so can what it shows by frame. */
export type Look = Part | string | number | Readonly<Record<number, Shown>>;
export type Looks = Readonly<Record<string, Look | null>>;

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

/** What a part shows when nothing else is told. */
export const atRest = ({ show, name, mode = 'own', start = 0, loop = true }: Part): Showing => ({
  show,
  name,
  mode,
  start,
  loop,
});

const showing = (shown: Shown): Showing | null =>
  typeof shown === 'string' ? { ...free, show: shown } : typeof shown === 'number' ? still(shown) : shown;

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
  const motion = new Motion(parts, moves);
  return Object.entries(parts).flatMap(([name, part]) =>
    part.show ? layersOf({ role: name, carrier: part.rides, ...part }, (shown) => motion.keys(name, shown)) : [],
  );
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
  const motion = new Motion(build, [{ 0: moved }]);
  return Object.fromEntries(Object.entries(build).map(([name, part]) => [name, motion.rested(name, part)]));
}

/** One layer for each symbol that the part shows in its time: { show: 'A', shows: { 5: 'B', 9: null } } makes two, A on frames 0 to
 * 4 and B on 5 to 8. */
function layersOf(part: Part, keysWith: (frames: readonly number[]) => Map<number, Place>): Layer[] {
  const { rides, joint, raised, stretched, sizes, behind, shows, from, to, ...layer } = part;
  const spans = spansOf(part);
  let places = keysWith(spans.map((span) => span.from));
  if (places.size === 0 && spans.length === 1) {
    return [sizes ? { ...layer, ...grown(layer, sizes[layer.start ?? 0]) } : layer];
  }
  const last = Math.max(...places.keys());
  const swells = sizes ? spans.slice(1).flatMap(({ from }) => [from - swelling, from, from + swelling]) : [];
  if (places.size && swells.length) places = keysWith(swells.filter((frame) => frame > 0 && frame <= last));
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
      if (on || was) Object.assign(keys[frame]!, places.get(frame));
      if (on && sizes)
        Object.assign(
          keys[frame]!,
          grown(places.get(frame) ?? layer, leastAt(frame, spans, sizes, places.size ? swelling : 0)),
        );
      was = on;
    }
    return { ...layer, show, name, keys };
  });
}

/** So many frames before and after it shows something else, it grows or shrinks to the size of that, if it moves at all. */
const swelling = 2;

function leastAt(frame: number, spans: readonly Span[], sizes: NonNullable<Part['sizes']>, by: number): number {
  const sizeOf = (span: Span) => sizes[span.shown?.start ?? 0] ?? 1;
  const now = spans.findLastIndex((span) => span.from <= frame);
  const next = spans.findIndex(({ from }, index) => index > 0 && Math.abs(frame - from) < by);
  if (next < 0 || !spans[next]!.shown || !spans[next - 1]!.shown) return sizeOf(spans[now]!);
  const [before, after] = [sizeOf(spans[next - 1]!), sizeOf(spans[next]!)];
  return before + ((after - before) * (frame - spans[next]!.from + by)) / (2 * by);
}

/** At least that large, in whatever proportions it has. */
function grown({ scale = 1, scaleX = scale, scaleY = scale }: Numbers, least = 0): Numbers {
  const by = Math.max(1, least / Math.max(scaleX, scaleY));
  return { scaleX: scaleX * by, scaleY: scaleY * by };
}

interface Span {
  from: number;
  shown: (Showing & { show: string | undefined }) | null;
}

const unsaid = { show: undefined, name: undefined, mode: undefined, start: undefined, loop: undefined };

function spansOf({ show, name, mode, start, loop, shows = {}, from = 0, to }: Part): Span[] {
  let last = { show, name, mode, start, loop };
  let first: Span['shown'] = last;
  const later: Span[] = [];
  for (const [frame, told] of Object.entries(shows)) {
    const shown = showing(told);
    const other = shown?.show && shown.show !== last.show;
    if (shown) last = { ...(other ? unsaid : last), ...shown };
    const now = shown && last;
    if (Number(frame) > from) later.push({ from: Number(frame), shown: now });
    else first = now;
  }
  return [
    ...(from > 0 ? [{ from: 0, shown: null }] : []),
    { from, shown: first },
    ...later,
    ...(to === undefined ? [] : [{ from: to + 1, shown: null }]),
  ];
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
  const { scale = 1, scaleX = scale, scaleY = scale } = part;
  const lies = matrixOf({
    x: part.x ?? 0,
    y: part.y ?? 0,
    scaleX,
    scaleY,
    turn: part.turn ?? 0,
    skewX: part.skewX ?? 0,
    skewY: part.skewY ?? 0,
    pivotX: part.pivotX ?? 0,
    pivotY: part.pivotY ?? 0,
  });
  const held = back(lies, x, y)!;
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
