// Keys that follow a rule, so that nobody has to write them down one by one:
//
//   { show: 'light-perfume', ...fades({ 1: 0, 7: 1, 16: 1, 22: 0 }) }      comes from frame 1 on, stays, and goes
//   { draw: wave(0), keys: everyFrame(0, 14, (frame) => ({ draw: wave(frame) })) }   is drawn anew on each frame
//   exact: turnByTurn(75, dances, ({ steps }) => steps)      is told for each of the things that come by turns

import { times } from '../kit/list.ts';
import type { Key } from '../kit/plan.ts';

/** For things that come by turns and last so long: what is told of each, from its own beginning. */
export const turnByTurn = <T, Thing>(
  lasts: number,
  things: readonly Thing[],
  told: (thing: Thing) => Readonly<Record<number, T>> | undefined,
): Record<number, T> =>
  Object.fromEntries(
    things.flatMap((thing, turn) =>
      Object.entries(told(thing) ?? {}).map(([frame, what]) => [turn * lasts + Number(frame), what]),
    ),
  );

/** How much of a layer is seen, by frame. Before the first of them it is not there. */
export const fades = (seen: Readonly<Record<number, number>>): { from: number; keys: Record<number, Key> } => ({
  from: Number(Object.keys(seen)[0]),
  keys: Object.fromEntries(Object.entries(seen).map(([frame, opacity]) => [frame, { opacity }])),
});

/** A number that changes evenly from one told frame to the next. */
export function evenly(told: Readonly<Record<number, number>>, frame: number): number {
  const frames = Object.keys(told).map(Number);
  const from = frames.findLast((at) => at <= frame)!;
  const to = frames.find((at) => at > frame) ?? from;
  return told[from]! + ((told[to]! - told[from]!) * (frame - from)) / (to - from || 1);
}

/** What is different on each frame: a key, a mask or a script. */
export const everyFrame = <T>(from: number, to: number, tell: (frame: number) => T): Record<number, T> =>
  Object.fromEntries(times(to - from + 1, (step) => [from + step, tell(from + step)]));
