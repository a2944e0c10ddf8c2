// How fairies fly: a flight carries clips of hers along a way, with sparkles streaming behind, and leads on when it ends.
//
//   flies('gfgfgfcopy3', {
//     shows: { 0: takesOff },
//     way: { 0: [-11.5, 5.7], 18: [321.5, -156.1, 0.4, -7] },
//     to: 18,
//     sparkles: { 0: [-12, 60, 0.3, 0.4, 150], 18: [264, -167, 0.3, 0.4, 150] },
//     scripts: { 19: ends((game) => game.zazorGoneOut()) },
//   });

import { eased, type Key, type Layer, type Mask, type Plan } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { inStep, type Showing } from '../figure.ts';
import { sparkleTrail } from './sparkles.ts';

type Stop = readonly [x: number, y: number, size?: number | readonly [number, number], turn?: number, ease?: number];
/** By frame: where she is, how large and how she leans, and how the way there is spread. */
export type Way = Readonly<Record<number, Stop>>;

/** Where her sparkles lie, how far they are drawn out, and how they slant. */
export type Trail = Readonly<
  Record<
    number,
    readonly [x: number, y: number, long: number, wide: number, skewX: number, skewY?: number, ease?: number]
  >
>;

export interface Flight extends Plan {
  /** What she does, from which stop of her way on. By its name alone, it goes on once, frame by frame, and is then held. */
  shows: Readonly<Record<number, string | Showing>>;
  way: Way;
  /** When she turns to face the other way. */
  turns?: readonly number[];
  /** The last frame on which she is there. */
  to?: number;
  /** By frame: what she is seen through, such as a window; null is free. */
  through?: Mask;
  sparkles?: Trail;
  /** Whose sparkles they are, if they are not golden. */
  trail?: string;
}

export const flies = (name: string, told: Flight) => clip(name, flight(told));

/** What else there is to be seen lies behind her. */
export function flight({
  shows,
  way,
  turns = [],
  to,
  through,
  sparkles,
  trail = sparkleTrail,
  layers = [],
  ...plan
}: Flight): Plan {
  const keyAt = (frame: number): Key => {
    const [x, y, scaleX, scaleY, turn] = along(way, frame);
    const mirrored = turns.filter((when) => when <= frame).length % 2;
    return { x, y, scaleX, scaleY, skewX: turn, skewY: turn! - 180 * mirrored, ease: way[frame]?.[4] };
  };
  const keys = Object.fromEntries(Object.keys(way).map((frame) => [frame, keyAt(Number(frame))]));
  // Where she turns, she is narrower for a moment.
  for (const when of turns.filter((frame) => frame > 0)) {
    for (const [frame, width] of [
      [when - 3, 1],
      [when - 1, 0.75],
      [when, 0.75],
      [when + 2, 1],
    ] as const) {
      const key = keyAt(frame);
      keys[frame] = { ...key, scaleX: key.scaleX! * width, jump: frame === when };
    }
  }
  const starts = Object.keys(shows).map(Number);
  const figures = starts.map((from, index): Layer => {
    const shown = shows[from]!;
    const showing = typeof shown === 'string' ? { show: shown, ...inStep() } : shown;
    // What goes on in step counts from the latest key.
    const startAt = (frame: number) => (showing.mode === 'synched' ? Math.max(0, frame - from) : showing.start);
    const hers = Object.entries(keys).map(([frame, key]) => [frame, { ...key, start: startAt(Number(frame)) }]);
    const next = starts[index + 1];
    return { ...showing, mask: through, from, to: next === undefined ? to : next - 1, keys: Object.fromEntries(hers) };
  });
  return { ...plan, layers: [...figures, ...(sparkles ? [trailing(trail, sparkles)] : []), ...layers] };
}

/** Where she is on her way, how large, and how she leans. */
export function along(way: Way, frame: number): readonly number[] {
  const frames = Object.keys(way).map(Number);
  const last = frames.findLast((stop) => stop <= frame) ?? frames[0]!;
  const next = frames.find((stop) => stop > frame) ?? last;
  const share = next === last ? 0 : eased((frame - last) / (next - last), way[next]![4] ?? 0);
  const [from, to] = [last, next].map((stop): readonly number[] => {
    const [x, y, size = 1, turn = 0] = way[stop]!;
    return [x, y, size, size, turn].map((number, index) => (typeof number === 'number' ? number : number[index - 2]!));
  });
  return from!.map((number, index) => number + (to![index]! - number) * share);
}

function trailing(show: string, stops: Trail): Layer {
  const frames = Object.keys(stops).map(Number);
  const keys = Object.entries(stops).map(([frame, [x, y, scaleX, scaleY, skewX, skewY = skewX, ease]]) => [
    frame,
    { x, y, scaleX, scaleY, skewX, skewY, ease },
  ]);
  return { show, from: frames[0], to: frames.at(-1), keys: Object.fromEntries(keys) };
}

type Span = readonly [from: number, to: number];
/** Her shadow on the ground fades while she rises, and is there again when she has come down. */
export function fading(shadow: Layer, rises: Span | null, lands?: Span): Layer {
  const { scaleX = shadow.scale, scaleY = shadow.scale } = shadow;
  const there: Key = { scaleX, scaleY, opacity: 1 };
  const gone: Key = { scaleX: scaleX! * 0.8, scaleY: scaleY! * 0.8, opacity: 0 };
  return {
    ...shadow,
    keys: {
      0: rises ? there : gone,
      ...(rises && { [rises[0]]: there, [rises[1]]: gone }),
      ...(lands && { [lands[0]]: gone, [lands[1]]: there }),
    },
  };
}
