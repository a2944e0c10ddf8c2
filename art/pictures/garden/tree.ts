// The old tree at the garden's left edge, close to the eye. A nail in its bark holds the ice fairy's poster. Drawn in the
// stage's points: the picture's corner lies at (-114, -60).
import { fill, line, oval, type Pictures, type Point, type Tone } from '../../drawing.ts';
import { across, downwards, lit } from '../../paints.ts';
import { anchored, at, inside, spots, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { blossomPink, deepGreen, gardenBush, grass, heap, leafGreen, patch, tallFlower } from '../../shapes/garden.ts';
import { flower, leaf } from '../../shapes/nature.ts';

const bark: Tone = ['#ecb684', '#bd7f54', '#84503c', '#5c3428'];

const trunk =
  'M-120 500V-70H150C118-20 122 40 146 78C150 84 146 88 140 85C128 80 120 84 122 110C126 190 126 300 134 372C138 410 158 436 190 452C160 456 136 450 118 438C118 452 108 462 92 468L-120 500z';

const grain =
  'M-30-20C-14 90-34 200-18 330C-12 380-30 420-60 450M22-30C40 80 18 190 30 300C36 360 24 410 2 452M74-30C92 60 78 150 88 250C94 320 98 380 112 430M104 130C108 190 104 250 110 300';

const cracks =
  'M-4 122Q2 140-2 160M52 118Q58 136 54 154M98 196Q103 214 99 236M10 250Q16 266 12 284M66 238Q70 250 67 262M30 372Q36 392 30 412M72 352Q78 374 74 398M118 330Q122 352 128 368M92 398Q98 418 108 432';

/** Clusters of blossoms along a bough, those to the right further in the light. */
const crown: readonly (readonly [x: number, y: number, radius: number])[] = spots(
  '-60 30 70, 10 34 66, 182 -16 34, 84 22 58, 138 6 48, -20 -12 70, 60 -18 66, 124 -26 58, 164 -36 46',
);

const random = chance(41);
const petalsInCrown = times(34, () => {
  const x = -20 + random() * 222;
  const y = -40 + random() * (118 - Math.max(0, x - 60) * 0.42);
  return at(x, y, { turn: random() * 70 }, flower(5 + random() * 5, blossoms[random() < 0.8 ? 0 : 2]!));
});

/** Twigs in bloom that hang down in front. */
const hanging = (x: number, y: number, length: number, bend: number) => {
  const along = (part: number): Point => [x + bend * part * part, y + length * part];
  return [
    line(`M${x} ${y}Q${x} ${y + length * 0.5} ${along(1).join(' ')}`, bark[2], 2.4),
    ...[0.2, 0.38, 0.56, 0.74, 0.9].map((part, i) =>
      at(...along(part), { turn: i % 2 ? 130 : -130 }, leaf(13, 7, leafGreen)),
    ),
    ...[0.3, 0.52, 0.76, 1].map((part, i) => at(...along(part), flower(7.5 - i, blossoms[0]!))),
  ].join('');
};

/** Ivy that climbs from its root to its tip, swaying to the side by as much as told. */
const ivy = ([x, y]: Point, [tipX, tipY]: Point, sway: number, leaves: number) => {
  const on = (part: number): Point => [x + (tipX - x) * part + Math.sin(part * 7) * sway, y + (tipY - y) * part];
  const stem = `M${times(21, (i) => on(i / 20).join(' ')).join('L')}`;
  return [
    line(stem, deepGreen[3], 2.6, 0.8),
    ...times(leaves, (i) => {
      const size = 21 - (i / leaves) * 8;
      return at(
        ...on((i + 0.5) / leaves),
        { turn: i % 2 ? 74 : -70 },
        leaf(size, size * 0.7, i % 3 ? leafGreen : deepGreen),
      );
    }),
  ];
};

const tree = [
  fill(trunk, lit(bark[0], bark[1], bark[2])),
  line(grain, bark[3], 3.4, 0.42),
  line(cracks, bark[3], 2.4, 0.36),
  at(-2, 0, line(cracks, '#ffe3c4', 1.3, 0.3)),
  at(-2.5, 0, line(grain, '#ffe3c4', 1.6, 0.28)),
  inside(trunk, line('M122 110C126 190 126 300 134 372C138 410 158 436 190 452', '#ffd9ae', 7, 0.32)),
  fill(
    'M150-70C118-20 122 40 146 78C150 84 146 88 140 85C128 80 120 84 122 110L104 96V-70z',
    downwards(['#3a2030', 0.45], ['#3a2030', 0]),
  ),
  // Owls used to live here.
  fill(oval(38, 196, 22, 28), lit(bark[0], bark[1], bark[2])),
  fill(oval(39, 198, 15, 21), downwards('#4a2f3a', '#7a5560')),
  line('M22 182C28 168 50 168 56 184', '#f3cfa6', 2.6, 0.7),
  ...ivy([148, 462], [112, 132], 9, 17),
  ...ivy([-8, 470], [22, 236], 12, 12),
  // It stands in the shade of its own crown.
  inside(trunk, fill('M-120-70H200V500H-120z', across(['#4a2468', 0.46], ['#4a2468', 0.24], ['#4a2468', 0]))),
  // Where the sun finds a way through.
  ...spots('96 158 22 30, 20 140 14 18, 110 262 16 30, 72 232 12 16, 112 356 18 34, 52 388 16 20').map(
    ([x, y, wide, high]) => patch(x, y, wide, high, '#ffd488', 0.42),
  ),
  // Where the poster hangs.
  patch(92, 300, 46, 50, '#3a2030', 0.35),
  heap(crown, blossomPink, 7),
  ...petalsInCrown,
  hanging(176, 6, 92, 12),
  hanging(136, 40, 66, -8),
  hanging(202, 2, 54, 6),
  at(-6, 478, gardenBush(130, deepGreen, 4)),
  at(58, 486, gardenBush(96, leafGreen, 8, blossoms[0])),
  at(128, 482, grass(96, 42, 17)),
  at(120, 486, tallFlower(48, 13, blossoms[1]!, 4)),
  at(152, 488, tallFlower(36, 11, blossoms[2]!, 6)),
].join('');

export default {
  Bitmap28: anchored(345, 541, [113.7, 60.3], 1, tree),
} satisfies Pictures;
