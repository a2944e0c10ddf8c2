// The frost that Vir sends over the garden: once over everything behind the dancers, once over the flower bed in front of them.
// It is told in the stage's points and lies on what stands there; where nothing has frozen it is clear.
import { edged, fill, line, oval, type Pictures, type Point, type Shapes } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { anchored, at, faded, inside, masked, spots, thinning, times } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { grass } from '../../shapes/garden.ts';
import { crystals, drift, flake, frostFern, glints, icicles, snowCap } from '../../shapes/ice.ts';
import { flower } from '../../shapes/nature.ts';
import { floorPlace, land, marble, winter } from './backdrop.ts';
import { underSnow } from './trees.ts';

const floor = oval(...floorPlace);

/** Stars of ice, as they lie on the ground. */
const lying = (places: string, width: number) =>
  spots(places).map(([x, y, radius]) => at(x, y, { scale: [1, 0.36] }, flake(radius, '#ffffff', width)));

/** The land under snow, and all that grows on it. */
const snowyLand = (grown: boolean) => [
  land(winter),
  underSnow(winter.green, winter.pink, grown),
  spots('80 316 190, 24 352 150, 736 318 200, 784 356 150, 330 300 130, 520 298 120').map(([x, y, width]) =>
    at(x, y, drift(width, width * 0.1)),
  ),
];

/** It lies over the garden until Zir paints her rainbow: a clear, cold morning that glitters. */
const landInFrost = [
  snowyLand(false),
  marble,
  fill(floor, downwards(['#d4eaff', 0.8], ['#8cb8f8', 0.84])),
  line(floor, '#ffffff', 3),
  lying('178 372 26, 262 334 20, 300 402 40, 560 334 22, 500 412 32, 622 388 30, 400 322 16', 3),
];
/** All of it is there from one place to another; beside them it runs out under its neighbours. */
function partInFrost(left: number, right: number) {
  const [from, to] = [Math.max(0, left - 50), Math.min(800, right + 50)];
  const backwards = (...shapes: Shapes[]) => at(800, 0, { scale: [-1, 1] }, ...shapes);
  const begins = left ? backwards(thinning(800 - left, 850 - left, backwards(landInFrost))) : landInFrost;
  return anchored((to - from) * 1.5, 720, [-from * 1.5, 0], 2 / 3, right < 800 ? thinning(right, to, begins) : begins);
}
const firstFrost = [
  // Round the words in the upper right corner there is room.
  at(-6, -6, frostFern(140, 3)),
  at(806, 40, { scale: [-1, 1] }, frostFern(120, 6)),
  at(320, -3, icicles(656, 34, 21)),
  at(726, -3, icicles(156, 9, 5)),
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
    lying('150 372 32, 226 334 22, 306 402 40, 490 408 36, 560 334 24, 612 388 38, 676 356 26', 2.6),
  ]),
  line(floor, '#5f92e6', 5),
  line(floor, '#ffffff', 3),
].join('');

/** The sky is cold, and the dance floor a sheet of clear ice. */
const coldSky = fill('M-6-6H806V216H-6z', downwards(['#5f96ee', 0.5], ['#8ab8fa', 0.4], ['#b8d4ff', 0]));
const frozenLand = [
  snowyLand(true),
  fill(floor, downwards('#d4ecff', '#a4ccfa', '#6ca0f0')),
  clearIce,
  glints(17, 50, [0, 180], [800, 420], 8),
];
const onTheBough = [
  at(400, -3, icicles(820, 30, 9)),
  at(416, 16, icicles(140, 40, 4)),
  at(416, 22, snowCap(150, 30, 8)),
  at(-4, -4, faded(0.7, frostFern(120, 3))),
  at(804, -4, { scale: [-1, 1] }, faded(0.7, frostFern(120, 6))),
];

/** Where spring holds against the ice: from the horizon, round the middle of the dance floor, to us. The nearer to us, the farther
 * the last number lets it reach. */
const border = spots(
  '388 234 1.4, 396 242 1.8, 386 250 2.2, 402 259 2.5, 394 268 2.8, 414 278 3, 408 288 3.4, 422 300 3.8, 432 320 4.2, 438 338 4.6, 444 356 4.8, 446 376 5, 444 396 5.2, 442 416 5.4, 444 432 5.8, 428 444 6, 434 458 6.2, 416 474 6.4, 412 494 6.6',
);
const steps = 24;
/** Ice and snow up to there. They thin out so softly that nobody sees where they end. */
const upToBorder = (...shapes: Shapes[]) =>
  masked(
    times(steps, (i) => {
      const reach = 4 - (14 * i) / steps;
      const edge = border.map(([x, y, near]) => `${x + reach * near} ${y}`).join('L');
      return fill(`M-100 234L${edge}H-100z`, '#ffffff', 1 / (steps - i));
    }).join(''),
    ...shapes,
  );
/** What is left of the snow in the grass, and what already grows in the snow. */
const lastSnow = spots('404 246 8, 420 254 11, 412 264 10, 436 271 14, 428 284 13, 452 282 9');
const firstGreen = spots('372 245 0.5, 352 254 0.55, 380 260 0.65, 362 274 0.75, 392 283 0.85, 340 287 0.8');
const upToSpring = [
  thinning(160, 460, coldSky),
  // Far away, one tree is still white, and the next one green.
  thinning(368, 396, inside('M-20-20H500V234H-20z', frozenLand)),
  upToBorder(frozenLand),
  ...lastSnow.map(([x, y, wide]) => fill(oval(x, y, wide, wide * 0.24), around('#ffffff', 0.7))),
  ...firstGreen.map(([x, y, size], i) =>
    at(x, y, { scale: size }, [
      fill(oval(0, 0, 26, 7), around('#7ccc7c', 0.9)),
      grass(34, 18, i + 7, ['#a4e47c', '#5cb870']),
      at(-5, -9, flower(4.6, blossoms[i % 2]!, 5)),
      at(9, -5, flower(3.8, blossoms[(i + 1) % 2]!, 5)),
    ]),
  ),
];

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

/** The bank of snow runs out at `ends`: once it lies everywhere, that is a little before the edge of the stage, where the picture ends. */
function flowerBed(ends = 716): string {
  const snowy = (x: number) => x < ends + 60;
  const edge = times(20, (i): Point => {
    const x = -20 + i * 42;
    const side = Math.abs(x - 430) / 400;
    return [x, 462 - side ** 2 * 26 + (i % 2) * 8 + Math.max(0, x - ends) * 0.75];
  });
  const bank = `M-20 540V${edge[0]![1]}${edge
    .slice(1)
    .map(([x, y], i) => `Q${(x + edge[i]![0]) / 2} ${Math.min(y, edge[i]![1]) - 14} ${x} ${y}`)
    .join('')}V540z`;
  return [
    ...onPetals
      .filter(([x]) => snowy(x))
      .map(([x, y, width, turn], i) => at(x, y, { turn }, snowCap(width, width * 0.42, i + 40))),
    ...spots('28 470 62, 738 474 60, 508 478 34, 350 480 30')
      .filter(([x]) => snowy(x))
      .map(([x, y, height]) => at(x, y, crystals(height))),
    edged(bank, downwards('#ffffff', '#f2faff', '#d0e8fa'), '#a9cfee', 1.4),
    inside(bank, fill(oval(150, 470, 170, 20), around('#ffffff', 0.9)), glints(3, 26, [0, 450], [800, 480], 7)),
    glints(29, 26, [0, 390], [270, 460], 8),
    snowy(560) ? glints(30, 26, [560, 370], [800, 460], 8) : '',
  ].join('');
}

export default {
  'first frost': anchored(1200, 720, [0, 0], 2 / 3, firstFrost),
  'land in frost, left': partInFrost(0, 270),
  'land in frost, middle': partInFrost(270, 520),
  'land in frost, right': partInFrost(520, 800),
  Bitmap379: anchored(3421, 2080, [469.2, 89.3], 0.3025, coldSky, frozenLand, onTheBough),
  // Where there is nothing, nothing has to be drawn: these end with the ice.
  'frost begins': anchored(640, 984, [10, 10], 0.5, thinning(40, 300, upToSpring)),
  'frost halfway': anchored(960, 984, [10, 10], 0.5, upToSpring),
  'frost on the bed': anchored(760, 428, [21.2, -628.4], 0.5, flowerBed(290)),
  Bitmap378: anchored(1600, 428, [21.2, -628.4], 0.5, flowerBed()),
} satisfies Pictures;
