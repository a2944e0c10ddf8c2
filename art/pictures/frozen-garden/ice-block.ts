// The ice in which Duvad waits to be thawed: a clear drop in a blossom of crystals. She stands between the two pictures: one
// looks into the drop, and its light comes from behind her; the other is what gleams on its surface.
import { fill, line, oval, type Pictures, type Point, picture, shine } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { at, inside, spots, times } from '../../places.ts';
import { flake, glints } from '../../shapes/ice.ts';
import { star } from '../../shapes/nature.ts';

/** About its middle, 236 wide and 372 high. */
const drop = 'M0-186C66-186 118-82 118 22C118 122 74 186 0 186C-74 186-118 122-118 22C-118-82-66-186 0-186z';

/** A petal of ice that grows out of the ground beside the drop. */
const petal = ([x, y]: Point, turn: number, long: number, wide: number) => {
  const path = `M0 0C${-wide} ${-long * 0.3}${-wide * 0.8} ${-long * 0.72} 0 ${-long}C${wide * 0.8} ${-long * 0.72} ${wide} ${-long * 0.3} 0 0z`;
  return at(x, y, { turn }, [
    fill(path, downwards(['#ffffff', 0.92], ['#d4efff', 0.82], ['#a4d6f8', 0.72])),
    fill(`M0 0C${wide} ${-long * 0.3} ${wide * 0.8} ${-long * 0.72} 0 ${-long}z`, '#7cc0f0', 0.24),
    line(path, '#ffffff', 3.4, 0.95),
    line(`M0-8V${-long * 0.86}`, '#ffffff', 2, 0.7),
  ]);
};
const petals = [-1, 1].map((side) =>
  spots('46 88 190 44, 40 66 226 46, 34 44 262 44, 28 24 288 40').map(([x, turn, long, wide]) =>
    petal([side * x, 176], side * turn, long, wide),
  ),
);

const behindHer = at(294, 222, [
  fill(oval(0, 178, 270, 24), around('#ffffff', 0.95)),
  ...petals,
  fill(drop, downwards('#2f6dc4', '#4789d8', '#7fbdf0')),
  inside(drop, [
    ...times(14, (i) =>
      at(
        0,
        -20,
        { turn: i * (360 / 14) + 9 },
        fill('M-3 0L-26-330H26L3 0z', downwards(['#ffffff', 0], ['#ffffff', 0.26])),
      ),
    ),
    fill(oval(0, 0, 132, 176), around('#cfeaff', 0.7, ['#a8d8fb', 0.4], ['#a8d8fb', 0])),
    fill(oval(0, 172, 96, 30), around('#ffffff', 0.95)),
    ...spots('-70 -66 13, 74 30 11, -78 92 14, 62 -104 9, 78 112 10').map(([x, y, radius]) =>
      at(x, y, flake(radius, '#ffffff', radius * 0.12, 0.9)),
    ),
    glints(33, 16, [-90, -140], [90, 140], 8),
  ]),
]);

const surface = at(283, 194, [
  fill(drop, around('#ffffff', 0, ['#ffffff', 0], ['#ffffff', 0.04], ['#3a78cc', 0.34])),
  inside(drop, [
    fill('M-120 120L30-190H66L-84 190H-120z', '#ffffff', 0.14),
    shine('M-92-4C-90-64-70-112-44-140', 13, 0.92),
    shine('M-92 34V26', 13, 0.92),
    shine('M88 84C78 116 64 136 46 150', 8, 0.6),
  ]),
  line(drop, '#ffffff', 8),
  line(drop, '#5aa0e4', 2.4, 0.9),
  ...spots('-104 -66 15, 96 -78 12, 112 60 10, 6 -186 17').map(([x, y, radius]) =>
    at(x, y, fill(star(radius, 4, 0.18), '#ffffff')),
  ),
]);

export default {
  Bitmap194: picture(589, 427, behindHer),
  Bitmap195: picture(566, 388, surface),
} satisfies Pictures;
