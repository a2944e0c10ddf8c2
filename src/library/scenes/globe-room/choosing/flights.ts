// How a bubble leaves the magic globe, rests beside it and goes back. Each side of the globe has one way, with a place to rest
// for each of its four bubbles.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import { burstMouth } from '../../../art/globe-outlines.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { kinds, named } from './items.ts';

type Point = readonly [x: number, y: number];

/** Where the room shows what comes out of the globe, and how large. */
const shown = { x: 584.2, y: 268.1, scale: 0.669, pivotX: -4.8, pivotY: 15.8 };
/** The mouth of the globe. All flights begin there, so their points count from it. */
const mouth: Point = [391, 388];
export const atMouth = {
  x: (mouth[0] - shown.x) / shown.scale + shown.pivotX,
  y: (mouth[1] - shown.y) / shown.scale + shown.pivotY,
};
/** A point of the stage as a flight counts it. */
const fromMouth = ([x, y]: Point): Point => [(x - mouth[0]) / shown.scale, (y - mouth[1]) / shown.scale];

/** Turned about its place of rest, a bubble wobbles there instead of swinging about the globe. */
export const launched = (rest: Point): Layer => {
  const [pivotX, pivotY] = fromMouth(rest);
  return { x: atMouth.x + pivotX, y: atMouth.y + pivotY, pivotX, pivotY };
};

/** A soft bow through points of the stage, each reached on its frame; it starts and lands gently on the frames `calm`. */
export function bow(points: Readonly<Record<number, Point>>, calm: readonly number[] = []): Record<number, Key> {
  const stops = Object.entries(points).map(([frame, point]) => ({ frame: Number(frame), at: fromMouth(point) }));
  const speed = (index: number): Point => {
    const [before, after] = [stops[index - 1], stops[index + 1]];
    if (!before || !after || calm.includes(stops[index]!.frame)) return [0, 0];
    const ticks = after.frame - before.frame;
    return [(after.at[0] - before.at[0]) / ticks, (after.at[1] - before.at[1]) / ticks];
  };
  const keys: Record<number, Key> = {};
  stops.slice(1).forEach((to, index) => {
    const from = stops[index]!;
    const ticks = to.frame - from.frame;
    const [leaving, arriving] = [speed(index), speed(index + 1)];
    for (let tick = 0; tick <= ticks; tick++) {
      const t = tick / ticks;
      const [x, y] = [0, 1].map(
        (axis) =>
          (2 * t ** 3 - 3 * t ** 2 + 1) * from.at[axis]! +
          (t ** 3 - 2 * t ** 2 + t) * ticks * leaving[axis]! +
          (3 * t ** 2 - 2 * t ** 3) * to.at[axis]! +
          (t ** 3 - t ** 2) * ticks * arriving[axis]!,
      );
      keys[from.frame + tick] = { x, y };
    }
  });
  return keys;
}

/** Keys of one table on top of those of another, frame by frame. */
export const fading = (way: Record<number, Key>, changes: Readonly<Record<number, Key>>): Record<number, Key> => ({
  ...way,
  ...Object.fromEntries(Object.entries(changes).map(([frame, key]) => [frame, { ...way[Number(frame)], ...key }])),
});

/** Light bursts out of the globe as a bubble leaves it. */
export const burst: Layer = {
  show: 'vfxa1',
  mode: 'synched',
  loop: false,
  to: 4,
  scaleX: 0.663,
  scaleY: 0.622,
  skewX: -3.6,
};

/** Where the bubbles rest: the first two highest, the last two beside the globe. */
export const rests: Readonly<Record<'left' | 'right', readonly Point[]>> = {
  left: [
    [200, 141],
    [116, 242],
    [165, 341],
    [271, 378],
  ],
  right: [
    [580, 140],
    [666, 246],
    [608, 341],
    [498, 380],
  ],
};
const farEnd = { left: [217, 132], right: [562, 131] } as const;

/** The frames on which they come to rest, and on which they set out again. */
const [landing, leaving] = [
  [25, 18, 12, 6],
  [28, 35, 42, 48],
];

for (const kind of kinds) {
  for (const { flight, floating, index } of named(kind)) {
    const side = index % 2 ? 'right' : 'left';
    const pair = Math.floor(index / 2);
    const [first, second, third, last] = rests[side] as readonly [Point, Point, Point, Point];
    const way = bow(
      {
        0: mouth,
        6: last,
        12: third,
        18: second,
        25: first,
        26: farEnd[side],
        27: farEnd[side],
        28: first,
        35: second,
        42: third,
        48: last,
        53: [394, 389],
      },
      [landing[pair]!, leaving[pair]!, 26, 27],
    );
    clip(flight, {
      labels: Object.fromEntries(
        leaving.flatMap((frame, pair) => [
          [`${kind}${2 + pair * 2 + (index % 2)}`, frame],
          [`b${pair + 1}`, frame + 1],
        ]),
      ),
      layers: [
        {
          name: 'bubble1',
          show: floating,
          scale: 0.782,
          opacity: 0,
          keys: fading(way, { 5: { opacity: 1 }, 49: { opacity: 1 }, 53: { opacity: 0 } }),
        },
        burst,
      ],
      whole: true,
      scripts: { [landing[pair]!]: stopHere, 27: stopHere, 53: stopHere },
    });
  }
}

// The burst itself grows out of the globe's mouth.

clip(
  'vfxa1',
  album(10, [
    ...burstMouth.map(([pivotX, pivotY], index) => ({ show: `Bitmap${107 + index}`, scale: 0.5, pivotX, pivotY })),
    null,
  ]),
);
