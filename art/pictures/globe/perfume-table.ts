// The table at which the perfume is made, as it fills the stage, with its spoon and its recipe.
import {
  edged,
  fill,
  form,
  line,
  oval,
  type Pictures,
  type Point,
  picture,
  type Shapes,
  shine,
  type Tone,
} from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, both, inPoints, inside, spots, times } from '../../places.ts';
import { violet } from '../../shapes/globe.ts';
import { flower, heart, leaf, sparkle, star } from '../../shapes/nature.ts';
import { perfumeKitchen } from '../../shapes/perfume-kitchen.ts';
import { box } from '../../shapes/room.ts';

/** How large the open table shows a pixel, and where its frame begins on the stage. */
const open: Point = [0.7445, 0.6275];
/**
 * Turns a place on the stage into an anchor in pixels, so that the shapes can be written in points
 * of the stage. The frame starts at 132 and is 732 pixels wide: 732 * 0.7445 is about 545, so it
 * reaches to 677 and has room for the outer box, which ends at 674.
 */
const onStage = (width: number, height: number, [left, top]: Point, ...shapes: Shapes[]) =>
  anchored(width, height, [-left / open[0], -top / open[1]], open, ...shapes);

const rose: Tone = ['#ffe0ee', '#ff9ccb', '#ea5c9f', '#a82c66'];
const green: Tone = ['#c9f7d4', '#5fcf9a', '#2a9a7a', '#17685a'];

/**
 * The leaves are laid out as a fan first and the flowers are appended, since later pieces cover
 * earlier ones; the rose is last and lies on top in the middle.
 */
const posy = [-70, -20, 30, 80, 140, 200]
  .map((turn) => at(0, 0, { turn }, leaf(24, 11, green)))
  .concat(
    at(-8, 4, flower(9, ['#ffffff', '#f4ecff', '#cdb8f0', '#8a6fc4'])),
    at(8, 5, flower(8, ['#fffbe0', '#ffe07a', '#f3b83c', '#b4781a'])),
    at(1, -6, flower(12, rose)),
  )
  .join('');

/**
 * Everything is arranged about x 404.5, the middle of the outer box. `both` mirrors about 0, so
 * the stars at the sides are written as -247 and then moved over by 404.5, which puts them at
 * 157.5 and 651.5. The inner gold box is 6 points larger on each side than the kitchen in `_420`,
 * and that much gold stays visible round it.
 */
const frame = [
  form(box(135, 86, 539, 305, 30), violet, 2.2),
  line(box(141, 92, 527, 293, 25), '#ffffff', 2, 0.45),
  ...times(13, (i) => at(165 + i * 40, 381, fill(star(5, 4, 0.3), '#fff3c4', 0.9))),
  ...times(6, (i) => both(at(-247, 130 + i * 40, fill(star(5, 4, 0.3), '#fff3c4', 0.9)))).map((pair) =>
    at(404.5, 0, pair),
  ),
  form(box(178, 104, 453, 269, 17), gold, 2),
  form(
    'M330 96C350 80 380 88 404.5 79.5C429 88 459 80 479 96C460 108 440 104 404.5 108C369 104 349 108 330 96z',
    gold,
    1.9,
  ),
  at(404.5, 94, form(heart(17), rose, 1.6), shine('M-5-3q1-3 4-3', 2, 0.9)),
  at(160, 108, posy),
  at(649, 108, { scale: [-1, 1] }, posy),
].join('');

// The spoon, lying: its bowl on the left, 168 long; (0, 0) is its middle.

const spoon = [
  form('M-30-2.5C-10-4 30-4.5 66-5.5C72-6 72 6 66 5.5C30 4.5-10 4-30 2.5z', gold, 2),
  form('M-80 0C-80-13-66-17-52-14C-42-12-34-6-28-2.5V2.5C-34 6-42 12-52 14C-66 17-80 13-80 0z', gold, 2),
  fill(
    'M-74 0C-74-9-63-11.5-52-9.5C-45-8-40-4-36 0C-40 4-45 8-52 9.5C-63 11.5-74 9-74 0z',
    lit('#f7a51f', '#ffd23e', '#fff2a8'),
  ),
  line('M-66 5C-60 8-54 7.5-49 6', '#ffffff', 2.2, 0.8),
  line('M-14-1.2H56', '#ffffff', 1.8, 0.8),
  at(71, 0, { turn: 90 }, form(heart(19), rose, 1.8), shine('M-5-3q1-3 4-3', 2, 0.9)),
].join('');

/**
 * The two scales carry the uneven ones of the open table, so that the spoon is not distorted
 * there. At 0.735 its length of 168 becomes about 123.5 points, or 346 pixels, which just fits the
 * 348 of the picture. `Bitmap116`, the shadow, uses the same scales and has to change with them.
 */
const lying = (...shapes: Shapes[]) =>
  inPoints([174, 55], [0.48 * open[0], 0.48 * open[1]], at(0, 0, { scale: [0.735, 0.86] }, ...shapes));

// Tiny bottles and what rises from them, 32 points wide.

const tiny = (colour: Tone, belly: string, mark: string) =>
  picture(107, 113, [
    form('M40 8H67V30H40z', ['#ffffff', '#e2f6ff', '#a9d8ec', colour[3]], 6),
    form(belly, colour, 6.5),
    form('M36 6Q53.5 0 71 6V16Q53.5 21 36 16z', gold, 5),
    line('M26 58Q25 72 31 84', '#ffffff', 7, 0.8),
    at(56, 74, { scale: 2.3 }, mark),
  ]);

/**
 * Glow and heart are kept apart because they are placed differently: the glow already has its
 * middle in the pixels of `_445`, while the heart is drawn about (0, 0) and is moved there.
 */
const puff = [
  fill(oval(33.5, 31, 32), around('#ffffff', 0.8)),
  form(heart(38), ['#ffffff', '#ffe0f0', '#ffb4d8', '#d0609c'], 4.5),
];

const recipe = (() => {
  const scale: Point = [0.583, 0.4186];
  // The size of the card in points, about 285.7 by 68.2. Both boxes are measured from it; the
  // inner one lies 4.5 further in and its corners are rounder by 4.5 less, so the gold border
  // keeps its width round the corners.
  const [across, down] = [490 * scale[0], 163 * scale[1]];
  // Converts a place counted from the middle, at 0.67 to a pixel and with the left edge at -162,
  // into points of this card. For -51 that is 111 / 0.67 * 0.583, about 96.6, where the plus
  // stands; 45 gives about 180, where the arrow is.
  const sign = (x: number) => ((x + 162) / 0.67) * scale[0];
  return anchored(490, 163, [0, 0], scale, [
    form(box(2, 2, across - 4, down - 4, 20), gold, 1.9),
    edged(box(6.5, 6.5, across - 13, down - 13, 15.5), downwards('#ffffff', '#fff3f9', '#ffd9ea'), gold[3], 1.2),
    line(`M${sign(-51) - 6} 34h12M${sign(-51)} 28v12`, rose[2], 4.6),
    line(`M${sign(45) - 9} 34h16m-6-6l6.5 6l-6.5 6`, rose[2], 4.6),
  ]);
})();

/** Soft light in the colours of the bottles, and of what they make. */
const lights = {
  perfume3: '#ff5f80',
  perfume2: '#ffd23e',
  perfume1: '#5cbcff',
  purple: '#e48af8',
  green: '#8ae87a',
  orange: '#ffa63a',
};

/**
 * The names of the lights are put together from the keys of `lights`, so renaming a key renames
 * its picture, and the compiler does not know these names one by one. In `light-rays` the wedges
 * end in straight edges whose corners lie just outside the circle, and the clipping rounds them
 * off; they are clear at the rim and brightest in the middle.
 */
export default {
  ...Object.fromEntries(
    Object.entries(lights).map(([colour, tone]) => [
      `light-of-${colour}`,
      picture(50, 50, fill(oval(25, 25, 25), around(tone, 0.9, [tone, 0.62], [tone, 0.25], [tone, 0]))),
    ]),
  ),
  'light-rays': picture(200, 200, [
    inside(oval(100, 100, 100), [
      times(16, (i) =>
        at(100, 100, { turn: i * 22.5 }, fill('M0 0L-9-100H9z', downwards(['#ffffff', 0], ['#fffbe0', 0.75]))),
      ),
    ]),
  ]),
  _419: onStage(732, 502, [132, 79], frame),
  _420: onStage(
    594,
    414,
    [183.4, 109.1],
    inside(box(184, 110, 441, 257, 12), perfumeKitchen),
    line(box(184.5, 110.5, 440, 256, 12), gold[3], 1.6),
  ),
  _433: picture(348, 110, lying(spoon)),
  Bitmap116: anchored(
    348,
    70,
    [174, 36],
    [0.48 * open[0], 0.48 * open[1]],
    fill(oval(-38, 0, 24, 9), around('#8a4a7c', 0.6)),
    fill(oval(14, 0, 46, 5), around('#8a4a7c', 0.6)),
  ),
  // As it is carried, with its bowl down.
  Bitmap249: anchored(121, 153, [59, 77], 0.81, at(0, 0, { turn: -52, scale: 0.74 }, spoon)),
  dsferfe4tfrsdfvdgr: picture(421, 130, [
    fill(oval(210.5, 65, 206, 60), around('#fffbe0', 0.95, ['#ffe98a', 0.8], ['#ffd95e', 0.4], ['#ffd95e', 0])),
    ...spots('60 40 16, 150 100 12, 270 32 13, 360 88 15').map(([x, y, size]) => at(x, y, sparkle(size))),
  ]),
  _440: tiny(
    green,
    'M30 30C12 42 8 62 8 78C8 100 24 107 53.5 107C83 107 99 100 99 78C99 62 95 42 77 30Q53.5 38 30 30z',
    fill(star(9), '#ffffff'),
  ),
  _446: tiny(
    rose,
    'M40 28C36 42 6 64 8 92C9 106 24 107 53.5 107C83 107 98 106 99 92C101 64 71 42 67 28Q53.5 34 40 28z',
    fill(heart(16), '#ffffff'),
  ),
  _448: tiny(
    violet,
    'M36 28C20 34 8 46 8 62C8 84 34 92 40 107H67C73 92 99 84 99 62C99 46 87 34 71 28Q53.5 34 36 28z',
    fill('M5-7A8 8 0 1 0 5 7A6.5 6.5 0 0 1 5-7z', '#ffffff'),
  ),
  _445: picture(67, 63, puff[0]!, at(33.5, 30, puff[1]!)),
  _442: picture(157, 24, form(box(4, 4, 149, 16, 8), gold, 5)),
  _450: recipe,
} satisfies Pictures;
