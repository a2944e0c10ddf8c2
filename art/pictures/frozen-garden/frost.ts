// The frost that Vir sends over the garden: once over everything behind the dancers, once over the flower bed in front of them.
// It is told in the stage's points and lies on what stands there; where nothing has frozen it is clear.
import { edged, fill, line, oval, type Pictures, type Point } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { anchored, at, faded, inside, spots, thinning, times } from '../../places.ts';
import { crystals, drift, flake, frostFern, glints, icicles, snowCap } from '../../shapes/ice.ts';

/** Snow on trees and bushes: the middle of the heap's lower edge, its width and its height. */
const caps: readonly (readonly [x: number, y: number, width: number, height: number])[] = [
  [160, 156, 48, 16],
  [44, 153, 54, 20],
  [98, 153, 56, 21],
  [71, 140, 62, 17],
  [44, 178, 58, 15],
  [102, 180, 52, 14],
  [570, 170, 50, 15],
  [612, 171, 42, 14],
  [650, 171, 42, 15],
  [631, 161, 46, 12],
  [609, 188, 36, 10],
  [655, 190, 36, 10],
  [257, 204, 92, 24],
  [407, 229, 50, 11],
  [60, 266, 76, 16],
  [140, 268, 52, 10],
  [190, 272, 48, 10],
  [242, 274, 46, 9],
  [296, 275, 50, 9],
  [478, 246, 40, 8],
  [520, 245, 42, 9],
  [566, 243, 44, 9],
  [612, 243, 40, 9],
  [664, 242, 50, 10],
  [716, 241, 52, 11],
  [772, 240, 54, 11],
];

const floor = oval(400, 367, 322, 62);

/** Stars of ice, as they lie on the ground. */
const lying = (places: string, width: number) =>
  spots(places).map(([x, y, radius]) => at(x, y, { scale: [1, 0.36] }, flake(radius, '#ffffff', width)));

/** It lies over the garden until Zir paints her rainbow: a clear, cold morning that glitters. */
const firstFrost = [
  // Blue over green alone would be the colour of a pond. An oval runs the other way round, and so it is a hole.
  fill(`M0 228H800V480H0z${floor}`, downwards(['#a4ccff', 0], ['#94c0ff', 0.4], ['#7aa8fa', 0.44], ['#6492f4', 0.44])),
  // On the far groves, on the hedges, and on the one young tree.
  ...spots<readonly [x: number, y: number, width: number]>(
    '45 161 36, 92 154 52, 145 170 32, 180 166 40, 608 173 34, 637 171 22, 678 155 52, 722 163 30, 770 144 58, 105 220 40, 50 261 58, 96 268 32, 132 266 42, 168 270 32, 202 273 30, 265 281 22, 296 279 32, 528 251 26, 607 247 24, 642 248 24, 675 244 32, 708 246 32, 748 245 30, 782 245 38',
  ).map(([x, y, width], i) => at(x, y, snowCap(width, width * 0.24, i + 60))),
  // Round the words in the upper right corner there is room.
  at(-6, -6, frostFern(140, 3)),
  at(806, 40, { scale: [-1, 1] }, frostFern(120, 6)),
  at(320, -3, icicles(656, 34, 21)),
  at(726, -3, icicles(156, 9, 5)),
  line(floor, '#ffffff', 3),
  lying('178 372 26, 262 334 20, 300 402 40, 560 334 22, 500 412 32, 622 388 30, 400 322 16', 3),
  glints(23, 60, [10, 40], [790, 300], 10),
  glints(24, 26, [90, 310], [710, 425], 9),
];

/** As clear as glass: the sky lies on it, with stars of ice, and with the lines that skates have drawn. */
const clearIce = [
  inside(floor, [
    ...times(7, (i) =>
      fill(`M${60 + i * 110} 440L${130 + i * 110} 290H${152 + i * 110}L${96 + i * 110} 440z`, '#ffffff', 0.26),
    ),
    ...[
      'M96 366C170 318 300 326 330 366S220 424 176 392 250 330 400 348 640 420 700 372',
      'M130 400C240 440 420 420 520 372S700 330 690 366',
    ].map((skated) => line(skated, '#4f86e0', 2.2, 0.5) + at(0, -1.2, line(skated, '#ffffff', 1.6, 0.95))),
    lying('150 372 32, 226 334 22, 306 402 40, 420 344 28, 490 408 36, 560 334 24, 612 388 38, 676 356 26', 2.6),
  ]),
  line(floor, '#5f92e6', 5),
  line(floor, '#ffffff', 3),
].join('');

function garden(ice = clearIce): string {
  const meadow = 'M-6 196H806V486H-6z';
  const heaps = [
    [90, 318, 230],
    [30, 356, 170],
    [720, 312, 240],
    [784, 352, 170],
    [400, 300, 200],
    [40, 440, 220],
    [760, 442, 230],
  ] as const;
  return [
    fill('M-6-6H806V486H-6z', downwards(['#5f96ee', 0.5], ['#8ab8fa', 0.4], ['#b8d4ff', 0.34])),
    // It grows thicker towards the viewer, so that no edge of it runs through the trees.
    fill(
      meadow,
      downwards(
        ['#ffffff', 0],
        ['#ffffff', 0.2],
        ['#eaf4ff', 0.7],
        ['#c4dcfc', 0.76],
        ['#9cc2f8', 0.78],
        ['#78a6f0', 0.8],
      ),
    ),
    ...heaps.map(([x, y, width]) => at(x, y, drift(width, width * 0.12))),
    fill(floor, downwards(['#bfe0ff', 0.85], ['#5f98ec', 0.8])),
    ice,
    ...caps.map(([x, y, width, height], i) => at(x, y, snowCap(width, height, i + 2))),
    // The bough and the upper edge.
    at(400, -3, icicles(820, 30, 9)),
    at(416, 16, icicles(140, 40, 4)),
    at(416, 22, snowCap(150, 30, 8)),
    at(-4, -4, faded(0.7, frostFern(120, 3))),
    at(804, -4, { scale: [-1, 1] }, faded(0.7, frostFern(120, 6))),
    glints(17, 70, [0, 20], [800, 420], 8),
  ].join('');
}

/** Snow lies on the tip of every petal and on the heads of the tall flowers: its place, its width and how it leans. */
const onPetals: readonly (readonly [x: number, y: number, width: number, turn: number])[] = [
  [78, 432, 15, -40],
  [94, 415, 17, -24],
  [118, 408, 19, 0],
  [143, 415, 17, 24],
  [160, 432, 15, 40],
  [174, 418, 13, -30],
  [187, 410, 15, -8],
  [202, 410, 15, 12],
  [215, 419, 13, 32],
  [616, 409, 15, -38],
  [628, 397, 16, -18],
  [643, 393, 17, 0],
  [658, 398, 16, 20],
  [669, 410, 15, 38],
  [676, 363, 15, 0],
  [717, 323, 18, 0],
  [758, 358, 16, 0],
];

function flowerBed(): string {
  // The picture ends a little before the stage does, so the bank runs out there.
  const edge = times(20, (i): Point => {
    const x = -20 + i * 42;
    const side = Math.abs(x - 430) / 400;
    return [x, 462 - side ** 2 * 26 + (i % 2) * 8 + Math.max(0, x - 716) * 0.75];
  });
  const bank = `M-20 540V${edge[0]![1]}${edge
    .slice(1)
    .map(([x, y], i) => `Q${(x + edge[i]![0]) / 2} ${Math.min(y, edge[i]![1]) - 14} ${x} ${y}`)
    .join('')}V540z`;
  return [
    // A breath of cold over the plants.
    ...spots('130 440 170 72, 370 444 120 46, 672 418 150 112').map(([x, y, wide, tall]) =>
      fill(oval(x, y, wide, tall), around('#7fb0f8', 0.5, ['#8fbcfa', 0.48], ['#b4d4fe', 0.36], ['#dcecff', 0])),
    ),
    ...onPetals.map(([x, y, width, turn], i) => at(x, y, { turn }, snowCap(width, width * 0.42, i + 40))),
    at(28, 470, crystals(62)),
    at(738, 474, crystals(60)),
    at(508, 478, crystals(34)),
    at(350, 480, crystals(30)),
    edged(bank, downwards('#ffffff', '#f2faff', '#d0e8fa'), '#a9cfee', 1.4),
    inside(bank, fill(oval(150, 470, 170, 20), around('#ffffff', 0.9)), glints(3, 26, [0, 450], [800, 480], 7)),
    glints(29, 26, [0, 390], [270, 460], 8),
    glints(30, 26, [560, 370], [800, 460], 8),
  ].join('');
}

export default {
  'first frost': anchored(1200, 720, [0, 0], 2 / 3, firstFrost),
  Bitmap379: anchored(3421, 2080, [469.2, 89.3], 0.3025, garden()),
  'frost begins': anchored(1640, 984, [10, 10], 0.5, thinning(40, 300, garden())),
  'frost halfway': anchored(1640, 984, [10, 10], 0.5, thinning(240, 540, garden('')), thinning(340, 620, clearIce)),
  'frost on the bed': anchored(1600, 428, [21.2, -628.4], 0.5, thinning(300, 520, flowerBed())),
  Bitmap378: anchored(1600, 428, [21.2, -628.4], 0.5, flowerBed()),
} satisfies Pictures;
