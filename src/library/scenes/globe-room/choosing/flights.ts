// How a bubble leaves the magic globe, rests beside it and goes back. Each side of the globe has one way, with a place to rest
// for each of its four bubbles.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { burstMouth } from '../../../art/globe-outlines.ts';
import { inStep } from '../../../characters/figure.ts';
import { everyFrame } from '../../../keys.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { kinds, named } from './items.ts';

export type Point = readonly [x: number, y: number];

/** Where the room shows whatever comes out of the globe. */
export const outOfGlobe = { x: 584.2, y: 268.1, scale: 0.669, pivotX: -4.8, pivotY: 15.8 };
/** The mouth of the globe. All flights begin there, so their points count from it. */
export const mouth: Point = [391, 388];
export const atMouth = {
  x: (mouth[0] - outOfGlobe.x) / outOfGlobe.scale + outOfGlobe.pivotX,
  y: (mouth[1] - outOfGlobe.y) / outOfGlobe.scale + outOfGlobe.pivotY,
};
/** A point of the stage as a flight counts it. */
const fromMouth = ([x, y]: Point): Point => [(x - mouth[0]) / outOfGlobe.scale, (y - mouth[1]) / outOfGlobe.scale];

/** Turned about its place of rest, a bubble wobbles there instead of swinging about the globe. */
export const launched = (rest: Point): Layer => {
  const [pivotX, pivotY] = fromMouth(rest);
  return { x: atMouth.x + pivotX, y: atMouth.y + pivotY, pivotX, pivotY };
};

/** How much of a bubble is seen, and how large it is. */
type Seen = readonly [opacity: number, scale: number];
/** It leaves the globe a little smaller than it can be. */
export const fresh = 0.782;

/** Which of some frames comes next, and how much of the way there has passed. */
function stretch(frames: readonly number[], frame: number): [next: number, part: number] {
  const next = Math.max(
    1,
    frames.findIndex((at) => at >= frame),
  );
  return [next, (frame - frames[next - 1]!) / (frames[next]! - frames[next - 1]!)];
}

/** A soft bow through points of the stage, each reached on its frame; it starts and lands gently on the frames `calm`. What is
 * seen of the bubble changes evenly, from the first frame to the last. */
export function bow(
  points: Readonly<Record<number, Point>>,
  seen: Readonly<Record<number, Seen>>,
  calm: readonly number[] = [],
): Record<number, Key> {
  const frames = Object.keys(points).map(Number);
  const stops = Object.values(points).map(fromMouth);
  const last = frames.length - 1;
  const speed = (stop: number, axis: 0 | 1) =>
    stop === 0 || stop === last || calm.includes(frames[stop]!)
      ? 0
      : (stops[stop + 1]![axis] - stops[stop - 1]![axis]) / (frames[stop + 1]! - frames[stop - 1]!);
  const looks = Object.values(seen);
  return everyFrame(0, frames[last]!, (frame) => {
    const [to, t] = stretch(frames, frame);
    const ticks = frames[to]! - frames[to - 1]!;
    const on = (axis: 0 | 1) =>
      (2 * t ** 3 - 3 * t ** 2 + 1) * stops[to - 1]![axis] +
      (t ** 3 - 2 * t ** 2 + t) * ticks * speed(to - 1, axis) +
      (3 * t ** 2 - 2 * t ** 3) * stops[to]![axis] +
      (t ** 3 - t ** 2) * ticks * speed(to, axis);
    const [next, part] = stretch(Object.keys(seen).map(Number), frame);
    const look = (index: 0 | 1) => looks[next - 1]![index] + (looks[next]![index] - looks[next - 1]![index]) * part;
    return { x: on(0), y: on(1), opacity: look(0), scale: look(1) };
  });
}

/** Light bursts out of the globe as a bubble leaves it. */
export const burst: Layer = { show: 'vfxa1', ...inStep(), to: 4, scaleX: 0.663, scaleY: 0.622, skewX: -3.6 };

/** Where the bubbles rest, from the top of each bow down to the globe. Lower they would hang among the candles. */
export const rests: Readonly<Record<'left' | 'right', readonly Point[]>> = {
  left: [
    [203, 118],
    [110, 170],
    [88, 272],
    [178, 326],
  ],
  right: [
    [579, 118],
    [672, 170],
    [694, 272],
    [604, 326],
  ],
};
const farEnd = { left: [217, 132], right: [562, 131] } as const;

/** The frames on which each pair comes to rest, and on which it sets out again. */
const [landing, leaving] = [
  [25, 18, 12, 6],
  [28, 35, 42, 48],
];

for (const kind of kinds) {
  for (const { flight, floating, index } of named(kind)) {
    const side = index % 2 ? 'right' : 'left';
    const pair = Math.floor(index / 2);
    const [first, second, third, last] = rests[side] as readonly [Point, Point, Point, Point];
    const out = { 0: mouth, 6: last, 12: third, 18: second, 25: first, 26: farEnd[side], 27: farEnd[side] };
    const back = { 28: first, 35: second, 42: third, 48: last, 53: [394, 389] } as const;
    const seen = { 0: [0, fresh], 5: [1, fresh], 49: [1, fresh], 53: [0, fresh] } as const;
    const calm = [landing[pair]!, leaving[pair]!, 26, 27];
    clip(flight, {
      labels: Object.fromEntries(
        leaving.flatMap((frame, pair) => [
          [`${kind}${2 + pair * 2 + (index % 2)}`, frame],
          [`b${pair + 1}`, frame + 1],
        ]),
      ),
      layers: [{ name: 'bubble1', show: floating, keys: bow({ ...out, ...back }, seen, calm) }, burst],
      whole: true,
      scripts: { [landing[pair]!]: stopHere, 27: stopHere, 53: stopHere },
    });
  }
}

// The burst itself grows out of the globe's mouth.

clip('vfxa1', {
  frames: 10,
  pages: [
    ...burstMouth.map(([pivotX, pivotY], index) => ({ show: `Bitmap${107 + index}`, scale: 0.5, pivotX, pivotY })),
    null,
  ],
});
