// The ship in which Tivvy flies into the garden: a large bud with windows that opens into the blossom she steps out of. All hulls
// are told in the stage's points; (0, 0) lies in the middle of their foot.
import {
  cord,
  fill,
  form,
  line,
  oval,
  type Picture,
  type Pictures,
  type Point,
  picture,
  type Shapes,
  shine,
  type Tone,
} from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold, shadow } from '../../palette.ts';
import { anchored, at, both, centred, inside, times } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { freshGreen } from '../../shapes/garden.ts';
import { crown, flower, heart, leaf, star } from '../../shapes/nature.ts';

/** How large the stage shows the ship's own points, of which each is two pixels of a hull. */
const shipShown = 0.774;
const foot: Point = [106, 172];

const petalPink: Tone = ['#fff0f6', '#ffb3d1', '#f278ab', '#b83c78'];
const petalRose: Tone = ['#ffd3e4', '#f98ebb', '#d95c98', '#a02f68'];

/** A hull whose picture's corner lies at a place of the ship. */
const hull = (width: number, height: number, [x, y]: Point, ...shapes: Shapes[]): Picture =>
  anchored(width, height, [(foot[0] - x) * 2, (foot[1] - y) * 2], shipShown / 2, ...shapes);

/** A petal from the foot to its tip, `wide` in the middle; it may bend to one side. */
function petal(length: number, wide: number, tone: Tone, turn = 0, bend = 0): string {
  const path = `M0 0C${-wide * 0.9} ${-length * 0.12}${-wide * 0.86 + bend * 0.5} ${-length * 0.74} ${bend} ${-length}C${wide * 0.86 + bend * 0.5} ${-length * 0.74} ${wide * 0.9} ${-length * 0.12} 0 0z`;
  return at(0, 0, { turn }, [
    form(path, tone),
    inside(path, [
      line(
        `M0 -6Q${bend * 0.2} ${-length * 0.5} ${bend * 0.8} ${-length * 0.86}M-4-6Q${-wide * 0.5} ${-length * 0.4}${-wide * 0.28 + bend * 0.5} ${-length * 0.76}M4-6Q${wide * 0.5} ${-length * 0.4} ${wide * 0.28 + bend * 0.5} ${-length * 0.76}`,
        tone[3],
        1.3,
        0.25,
      ),
    ]),
    shine(
      `M${-wide * 0.5} ${-length * 0.42}Q${-wide * 0.5 + bend * 0.3} ${-length * 0.66}${-wide * 0.2 + bend * 0.6} ${-length * 0.84}`,
      3,
      0.6,
    ),
  ]);
}

const sepals = [
  both(at(0, -2, { turn: 62 }, leaf(58, 26, freshGreen))),
  both(at(0, -2, { turn: 30 }, leaf(44, 24, freshGreen))),
  at(0, -1, leaf(34, 24, freshGreen)),
].join('');

const goldenHeart = (x: number, y: number, wide: number, tall: number) =>
  [
    form(oval(x, y, wide, tall), gold),
    ...times(14, (i) => {
      const angle = (i / 14) * Math.PI * 2;
      return fill(oval(x + Math.cos(angle) * wide * 0.72, y + Math.sin(angle) * tall * 0.66, 2.6, 1.8), '#fff6c4');
    }),
    fill(oval(x - wide * 0.2, y - tall * 0.2, wide * 0.4, tall * 0.36), '#fffbe0', 0.8),
  ].join('');

const closed = [
  both(petal(126, 50, petalRose, 21)),
  petal(128, 54, petalRose),
  both(petal(132, 64, petalPink, 27, -14)),
  petal(124, 42, petalPink),
  sepals,
].join('');

const opening = [
  both(petal(128, 44, petalRose, 24)),
  both(petal(126, 62, petalPink, 36, -16)),
  petal(104, 44, petalPink),
  sepals,
].join('');

/** What shines out between the petals as they part. */
const inner = [
  fill(oval(0, -58, 46, 58), around('#fff6c4', 0.95, ['#fffbe6', 0.9], ['#fffbe6', 0])),
  ...[-20, 20, 0].map((turn) => petal(112, 28, ['#fffdf0', '#ffeab0', '#f8c870', '#c98a3a'], turn)),
].join('');

const open = [
  ...[-62, 62, -42, 42, -18, 18].map((turn) => petal(96, 36, petalRose, turn)),
  goldenHeart(0, -52, 46, 16),
  ...[-74, 74, -56, 56, -30, 30, 0].map((turn) =>
    petal(Math.abs(turn) > 40 ? 108 : 58 + Math.abs(turn) * 0.3, 38, petalPink, turn),
  ),
  sepals,
].join('');

/** Petals to both sides, the outermost first: how far each leans, and how long it is. */
const fanned = (tone: Tone, wide: number, ...petals: Point[]) =>
  petals.map(([turn, length]) => at(0, 0, turn ? both(petal(length, wide, tone, turn)) : petal(length, wide, tone)));
/** One of those that move while it opens: (0, 0) is its foot. */
const moving = (tone: Tone): Picture => anchored(170, 330, [85, 322], shipShown / 2, petal(120, 44, tone));
/** Tivvy stands in the blossom: some petals are behind her, and these before her. */
const flatly = (...shapes: Shapes[]) => at(0, -10, { scale: [1, 0.8] }, ...shapes);
const petalsBefore = flatly([
  ...fanned(petalPink, 38, [81, 120], [65, 112], [46, 92], [24, 72], [0, 62]),
  at(0, 4, { scale: [1.1, 0.9] }, sepals),
]);
const wideOpen = [flatly(...fanned(petalRose, 36, [72, 120], [55, 106], [35, 84], [12, 72])), petalsBefore].join('');

// Windows, drawn for the right side; in them one sees the sky that the ship has come from.

const pane = oval(0, 0, 11.4, 7.4);
const windowFrame = cord(oval(0, 0, 11.6, 7.6), gold, 4.2, 2.2);
const view = [
  fill('M-16-14H16V14H-16z', downwards('#7fd0fa', '#c9eefe', '#fff3da')),
  fill(oval(5, 4, 7, 3.4) + oval(0, 5, 5, 3), '#ffffff', 0.95),
  fill('M-14 10L-2-14H4L-8 10z', '#ffffff', 0.5),
].join('');

/** Roses over both windows, and a crowned heart between them. */
const roses = (() => {
  const over = (x: number, y: number, turn: number, size: number, kind: number) =>
    at(x, y, at(0, 0, { turn }, leaf(size * 1.9, size, freshGreen)), flower(size * 0.8, blossoms[kind]!, 5));
  return both(
    over(58, 5, 70, 5, 2),
    over(52, -2, 34, 6.4, 0),
    over(41, -6, 0, 7.4, 1),
    over(30, -2, -38, 6.4, 0),
    over(23, 5, -74, 5, 2),
  );
})();

const emblem = [
  form(heart(26), ['#fff6d8', '#ffe07a', '#f2b040', '#a8680f']),
  at(0, -9, { scale: 0.34 }, crown()),
  shine('M-8-2q1-3 4-3', 2, 0.9),
].join('');

// What grows out of the ship: at first a mast with a star, then light that breaks out of the blossom.

const mast = [
  cord('M0 74C-4 40 5 10 0-46', gold, 6, 3.4),
  fill('M1-32C12-40 14-26 24-32L23-14C14-8 12-22 2-15z', lit(petalPink[0], petalPink[1], petalPink[2])),
  line('M1-32C12-40 14-26 24-32L23-14C14-8 12-22 2-15', petalPink[3], 1.6),
  at(12.5, -23, fill(heart(7.5), '#ffffff', 0.95)),
  fill(oval(0, -52, 22), around('#fff2a8', 0.9)),
  at(0, -52, form(star(13.5), gold), shine('M-4-4q1-2 3-3', 2, 0.9)),
].join('');

const burst = (width: number, height: number, rays: number): Picture => {
  const [x, y] = [width / 2, height / 2];
  return picture(width, height, [
    fill(oval(x, y, x, y), around('#fffbe0', 0.9, ['#fff2b8', 0.5], ['#ffe9c8', 0.2], ['#ffe9c8', 0])),
    ...times(rays, (i) =>
      at(x, y, { turn: (i * 360) / rays }, [
        fill(
          `M-3 0L${-x * 0.1} ${-y * (i % 2 ? 0.72 : 0.98)}H${x * 0.1}L3 0z`,
          downwards(['#fff8d0', 0], ['#fff8d0', 0.6]),
        ),
      ]),
    ),
    ...times(rays, (i) => {
      const angle = ((i + 0.5) / rays) * Math.PI * 2;
      const far = i % 2 ? 0.62 : 0.82;
      return at(x + Math.cos(angle) * x * far, y + Math.sin(angle) * y * far, fill(star(x * 0.07, 4, 0.2), '#ffffff'));
    }),
    fill(oval(x, y, x * 0.3, y * 0.3), around('#ffffff', 0.95)),
  ]);
};

const twinkle = at(124.5, 122, [
  fill(oval(0, 0, 120), around('#fff2a8', 0.8)),
  fill(star(118, 8, 0.2), '#fff6c4', 0.9),
  at(0, 0, { turn: 22.5 }, fill(star(70, 8, 0.24), '#ffffff', 0.9)),
  fill(star(106, 4, 0.12), '#ffffff'),
  fill(oval(0, 0, 16), '#ffffff'),
]);

/** A leaf that lies flat on the ground, as those of a water lily do on their pond. */
const pad = (x: number, y: number, wide: number, deep: number) =>
  at(x, y, [
    fill(oval(0, 2.6, wide, deep), freshGreen[3]),
    form(oval(0, 0, wide, deep), freshGreen, 1.4),
    line(
      [-0.8, -0.42, 0, 0.42, 0.8]
        .map((far) => `M0 ${-deep * 0.5}L${wide * far} ${deep * (1 - far ** 2) ** 0.5 * 0.84}`)
        .join(''),
      freshGreen[0],
      1.2,
      0.8,
    ),
  ]);
/** It comes to rest on them. */
const pads = [both(pad(52, -4, 36, 9)), pad(0, 3, 48, 12)];

export default {
  Bitmap209: hull(425, 358, [0, 1], closed),
  Bitmap210: hull(425, 364, [0, -2], opening),
  Bitmap203: hull(245, 348, [45, 6], inner),
  Bitmap211: hull(610, 264, [-47, 48], at(0, -9, { scale: [0.95, 0.88] }, open)),
  Bitmap212: hull(655, 198, [-58, 81], wideOpen),
  'pink petal that opens': moving(petalPink),
  'rose petal that opens': moving(petalRose),
  'leaves under the petals': anchored(300, 140, [150, 116], shipShown / 2, sepals),
  'petals before Tivvy': hull(655, 198, [-58, 81], petalsBefore),
  _697: centred(123, 88, 0.3 * shipShown, windowFrame),
  Bitmap213: centred(72, 58, 0.5 * shipShown, inside(pane, view)),
  Bitmap214: centred(158, 44, shipShown, at(0, 0, { scale: 0.87 }, roses)),
  Bitmap215: anchored(76, 88, [38, 51], 0.5 * shipShown, at(0, 0, { scale: 0.86 }, emblem)),
  Bitmap206: anchored(64, 186, [29, 90], shipShown, at(0, 0, { scale: [0.94, 0.96] }, mast)),
  Bitmap205: burst(130, 125, 10),
  Bitmap207: burst(290, 285, 14),
  Bitmap208: burst(442, 435, 18),
  Bitmap204: picture(249, 244, twinkle),
  _698: anchored(350, 96, [175, 46], 0.662 * shipShown, pads),
  _699: picture(656, 132, fill(oval(328, 66, 326, 64), around(shadow, 0.4, [shadow, 0.34], [shadow, 0]))),
} satisfies Pictures;
