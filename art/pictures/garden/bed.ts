// The flowerbed along the front of the garden stage, which also grows at the foot of the make-up room: lilac buds that open
// into large flowers, and the greenery around them.
import { cord, fill, form, line, oval, type Picture, type Pictures, type Point, type Tone } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, centred, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { deepGreen, freshGreen, grass, leafGreen, tallFlower } from '../../shapes/garden.ts';
import { flower, leaf } from '../../shapes/nature.ts';

/**
 * Composes a flower in bud and in bloom, its stem, the greenery and a flower crown as SVG text,
 * and exports each with its size, its anchor and the points that one pixel covers. The petals of
 * the bud and of the open flower all come from `petal`; a bud piece keeps the coordinates of the
 * whole bud, and `piece` only moves the window over it. What comes later in a list covers what
 * comes before, so order is depth. A strip takes its scatter from one sequence per seed, where the
 * order of the draws counts too.
 */
const lilac: Tone = ['#f7ecff', '#cfa4f7', '#9463dc', '#5f3aa0'];
/**
 * The palest shade is left out and the second stands twice, so that the seven outer petals of the
 * open flower stay darker than the six `lilac` ones drawn over them.
 */
const deeper: Tone = [lilac[1], lilac[1], lilac[2], lilac[3]];

/** A petal from its foot to its tip, bulging on both sides. */
function petal([x, y]: Point, [tipX, tipY]: Point, left: number, right: number, tone: Tone): string {
  // `part` runs from 0 at the foot to 1 at the tip; `aside` is the distance from that axis,
  // positive to the right of a petal that points up. Inside this function the name hides the
  // imported `at`.
  const at = (part: number, aside: number): string => {
    const [dx, dy] = [tipX - x, tipY - y];
    // Foot and tip must differ: a length of 0 would put NaN into the path.
    const long = Math.hypot(dx, dy);
    // For a petal from (0, 0) to (0, -92), `at(0.75, 25)` gives 25 -69.
    return `${x + dx * part - (dy / long) * aside} ${y + dy * part + (dx / long) * aside}`;
  };
  // Both control points of a side lie equally far out, and the curve reaches three quarters of
  // that: a `left` of 20 bulges by 15. The vein leans to the fuller side and is straight when both
  // are equal.
  return [
    form(
      `M${x} ${y}C${at(0.1, -left)} ${at(0.75, -left)} ${tipX} ${tipY}C${at(0.75, right)} ${at(0.1, right)} ${x} ${y}z`,
      tone,
      1.8,
    ),
    line(
      `M${at(0.16, (right - left) * 0.1)}Q${at(0.5, (right - left) * 0.3)} ${at(0.8, (right - left) * 0.15)}`,
      tone[3],
      1.1,
      0.35,
    ),
  ].join('');
}

/** One piece of the bud, drawn where it lies in the whole; the picture's middle lies at `middle`. */
const piece = (width: number, height: number, middle: Point, shape: string): Picture =>
  anchored(width, height, [width / 2 - middle[0] / 0.3, height / 2 - middle[1] / 0.3], 0.3, shape);

/**
 * Both leaves sit on the curve of the cord, so they have to move with it when it is bent
 * differently.
 */
const stem = [
  cord('M0 0C7 34 16 70 12 132', freshGreen, 8, 4.8),
  line('M-1 6C6 36 13 70 10 124', freshGreen[0], 1.4, 0.9),
  at(13, 88, { turn: -50 }, leaf(23, 13, freshGreen)),
  at(13, 100, { turn: 52 }, leaf(38, 19, freshGreen)),
].join('');

/** Its heart is low, so that something can float over it. */
const open = [
  cord('M0 20V76', freshGreen, 10, 6.4),
  ...[-66, 62, -34, 30].map((turn, i) =>
    at(0, 74, { turn }, leaf(i < 2 ? 74 : 52, i < 2 ? 30 : 24, i < 2 ? deepGreen : freshGreen)),
  ),
  ...[-84, 84, -58, 58, -30, 30, 0].map((turn) =>
    at(0, 26, { turn }, petal([0, 0], [0, turn ? -96 : -92], 25, 25, deeper)),
  ),
  ...[-70, 70, -42, 42, -14, 14].map((turn) => at(0, 30, { turn }, petal([0, 0], [0, -74], 21, 21, lilac))),
  form('M-34 18C-26-4 26-4 34 18C26 40-26 40-34 18z', gold, 1.9),
  ...times(9, (i) => fill(oval(-22 + i * 5.5, 12 + Math.sin(i * 1.9) * 6, 2.4), '#fff6c4')),
].join('');

/** A long mound of leaves; strips stand side by side and run into one another. */
function strip(seed: number, tones: readonly [Tone, Tone]): Picture {
  // Leaves and flowers share this sequence, two draws for each leaf and then three for each
  // flower. One draw more or less shifts everything after it.
  const random = chance(seed);
  const leaves = times(40, (i) => {
    // 17 and 40 have no common divisor, so the 40 leaves take 40 different places, 10 apart from
    // -196 to 194, in a mixed order: -196, -26, 144, -86.
    const [x, row] = [-196 + ((i * 17) % 40) * 10, i % 3];
    // `i + row` is 0, 2, 4 and then 3, 5, 7, so the tone changes after every third leaf and each
    // row gets both.
    return {
      row,
      shape: at(x, 22 + row * 13, { turn: (random() - 0.5) * 90 }, leaf(32 + random() * 14, 18, tones[(i + row) % 2]!)),
    };
  });
  // Row 1.5 sorts the flowers in front of rows 0 and 1 and behind the leaves of row 2.
  const small = times(11, (i) => ({
    row: 1.5,
    shape: at(-190 + i * 38 + random() * 16, 4 + random() * 22, flower(6 + random() * 3, blossoms[(i + seed) % 4]!, 5)),
  }));
  return centred(840, 200, 0.5, [
    fill('M-208 50V14Q-150-2-60 0Q80-4 208 12V50z', downwards('#6cc468', '#3f9f56')),
    at(-100, 10, grass(200, 32, seed)),
    at(100, 10, grass(200, 32, seed + 1)),
    ...[...leaves, ...small].sort((one, other) => one.row - other.row).map(({ shape }) => shape),
  ]);
}

/**
 * The leaves fan out from one point, the last on top, so the turns go from the outermost inwards.
 * Every second leaf is shorter but just as wide: at length 40 they measure 40 and 32.8, both 16
 * wide.
 */
const sprig = (leaves: readonly number[], length: number, tone: Tone) =>
  leaves.map((turn, i) => at(0, 0, { turn }, leaf(length * (i % 2 ? 0.82 : 1), length * 0.4, tone))).join('');

const shoot = [
  cord('M0 26C-2 8 4-8 0-18', freshGreen, 4, 2.2),
  ...[-66, 60, -38, 36].map((turn, i) =>
    at(0, 24 - i * 5, { turn }, leaf(34 - i * 3, 15, i % 2 ? leafGreen : freshGreen)),
  ),
  at(0, -16, [
    petal([0, 4], [-5, -11], 5, 2, blossoms[0]!),
    petal([0, 4], [5, -11], 2, 5, blossoms[0]!),
    petal([0, 5], [0, -12], 5, 5, blossoms[0]!),
  ]),
].join('');

/**
 * The cord follows about y = 5 - x² / 90; the flowers use the same bend 1.6 higher, so they ride
 * on it. Bend all three together.
 */
const crownOfFlowers = [
  cord('M-19 1Q0 9 19 1', freshGreen, 4.4, 2.6),
  ...[-14, -9, -4, 4, 9, 14].map((x, i) =>
    at(x, 4 - (x * x) / 80, { turn: x * 4 + (i % 2 ? 60 : -60) }, leaf(8, 4.4, freshGreen)),
  ),
  ...[-15.5, -8, 0, 8, 15.5].map((x, i) =>
    at(x, 3.4 - (x * x) / 90, flower(i === 2 ? 5.6 : 4.5, blossoms[[0, 2, 3, 2, 0][i]!]!, 5)),
  ),
].join('');

/** The half that lies behind her head. */
const backOfCrown = [
  cord('M-19 1Q0-21 19 1', freshGreen, 4.4, 2.6),
  ...[-14, -8, 0, 8, 14].map((x) => at(x, (x * x) / 28 - 10, { turn: x * 5 }, leaf(7, 3.8, freshGreen))),
  ...[-13, -4.6, 4.6, 13].map((x, i) => at(x, (x * x) / 30 - 9.4, flower(3.7, blossoms[[2, 0, 0, 2][i]!]!, 5))),
].join('');

/**
 * For `_482` the anchor is 103 / 2 - 13.2 / 0.3 = 7.5 across and 79 / 2 - 45.3 / 0.3 = -111.5
 * down, so the bud's own origin lies above that picture.
 */
export default {
  _482: piece(
    103,
    79,
    [13.2, 45.3],
    form('M-1 36C2 50 8 56 14 56C22 56 27 48 27 36L20 42L13 35L6 42z', freshGreen, 1.8),
  ),
  _476: piece(174, 276, [7.8, 4.8], petal([13, 44], [2, -35], 21, 30, lilac)),
  _477: piece(167, 247, [-12.9, -2.7], petal([7, 32], [-22, -38], 24, 17, lilac)),
  _478: piece(131, 214, [-5.1, -30.9], petal([2, 0], [-9, -61], 20, 22, deeper)),
  _479: piece(62, 129, [-20.4, -38.5], petal([-15, -21], [-22, -56], 6, 8, deeper)),
  _480: piece(70, 88, [-18.2, -48.1], petal([-14, -37], [-20, -59], 7, 9, lilac)),
  _481: piece(96, 107, [-10.7, -38.5], petal([-6, -25], [-12, -52], 11, 12, deeper)),
  Bitmap138: anchored(110, 300, [18, 20], 0.5, stem),
  _483: anchored(289, 206, [111 / 0.768, 79 / 0.768], 0.768, at(0, 2, { scale: [1, 0.98] }, open)),

  Bitmap139: anchored(70, 120, [35, 112], 0.5, leaf(52, 28, leafGreen)),
  Bitmap140: anchored(190, 130, [95, 118], 0.5, grass(80, 48, 3), sprig([-56, 52, -28, 24, 0], 40, freshGreen)),
  Bitmap141: strip(3, [leafGreen, freshGreen]),
  Bitmap142: strip(8, [freshGreen, deepGreen]),
  Bitmap143: strip(14, [leafGreen, deepGreen]),
  Bitmap144: anchored(220, 160, [110, 150], 0.5, [
    grass(90, 60, 12),
    at(-18, 0, tallFlower(52, 10, blossoms[1]!, -6)),
    at(20, 0, tallFlower(42, 9, blossoms[2]!, 6)),
  ]),
  Bitmap145: anchored(200, 130, [100, 120], 0.5, [
    sprig([-70, 66, -42, 38, -14, 12], 50, deepGreen),
    at(0, -12, flower(9, blossoms[0]!, 6)),
  ]),

  _485: centred(274, 196, 0.3, shoot),
  _487: anchored(148, 62, [74, 26], 0.3, crownOfFlowers),
  /** On her head it is four times as large. */
  flowerCrownWorn: anchored(444, 186, [222, 78], 0.4, at(0, 0, { scale: 4 }, crownOfFlowers)),
  backOfFlowerCrown: anchored(444, 240, [222, 180], 0.4, at(0, 0, { scale: 4 }, backOfCrown)),
} satisfies Pictures;
