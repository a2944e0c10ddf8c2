// What words and faces are framed by: the board of the cards, and the card that drops in at a chapter's end.
import { cord, fill, form, line, oval, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { dresses, gold } from '../../palette.ts';
import { anchored, at, both, centred, inside, times } from '../../places.ts';
import { ballerina } from '../../shapes/ballerina.ts';
import { blossoms, motes } from '../../shapes/dreamland.ts';
import { bow } from '../../shapes/dress.ts';
import { freshGreen } from '../../shapes/garden.ts';
import { headline } from '../../shapes/headline.ts';
import { crown, flower, heart, leaf, sparkle, star } from '../../shapes/nature.ts';
import { box } from '../../shapes/room.ts';

const rose: Tone = ['#ffd9ea', '#ff9cc8', '#ee6aa6', '#b93e78'];

/** Lace along a frame with round corners: small scallops, one after the other. */
function lace(left: number, top: number, width: number, height: number, corner: number, radius: number) {
  const [across, down, bend] = [width - 2 * corner, height - 2 * corner, (corner * Math.PI) / 2];
  const around = 2 * (across + down + 2 * bend);
  const count = Math.round(around / radius / 1.7);
  const spots = Array.from({ length: count }, (_, i): readonly [number, number] => {
    let far = (around * i) / count;
    for (const [side, straight] of [across, down, across, down].entries()) {
      // Told for the upper side, then turned to the others.
      const turned = (x: number, y: number): readonly [number, number] => {
        const [wide, tall] = side % 2 ? [height, width] : [width, height];
        const [dx, dy] = [x - wide / 2, y - tall / 2];
        const [cos, sin] = [[1, 0, -1, 0][side]!, [0, 1, 0, -1][side]!];
        return [left + width / 2 + dx * cos - dy * sin, top + height / 2 + dx * sin + dy * cos];
      };
      if (far < straight) return turned(corner + far, 0);
      far -= straight;
      if (far < bend) {
        const angle = far / corner;
        return turned(corner + straight + Math.sin(angle) * corner, corner - Math.cos(angle) * corner);
      }
      far -= bend;
    }
    return [left, top];
  });
  const all = spots.map(([x, y]) => oval(Math.round(x * 10) / 10, Math.round(y * 10) / 10, radius)).join('');
  return line(all, '#d98ab0', 2.6) + fill(all, '#ffffff');
}

/** A posy for a corner. */
const posy = [
  ...[-150, -100, -40, 20, 70].map((turn) => at(0, 0, { turn }, leaf(27, 12, freshGreen))),
  at(-12, 5, flower(12, blossoms[1]!)),
  at(11, 7, flower(10.5, blossoms[2]!)),
  at(2, -7, flower(15, blossoms[0]!)),
].join('');

const board = [
  lace(16, 16, 588, 351, 34, 12),
  form(box(14, 14, 592, 355, 34), rose, 2),
  line(box(18.5, 18.5, 583, 346, 30), '#ffffff', 2, 0.7),
  fill(box(29, 29, 562, 325, 24), downwards('#a98ae4', '#7b60c6', '#6650b4', '#5b46a6')),
  inside(box(29, 29, 562, 325, 24), [
    fill(oval(310, 30, 260, 70), around('#e6d2ff', 0.55)),
    line(box(31, 32, 558, 322, 22), '#3f2c86', 5, 0.35),
  ]),
  cord(box(29, 29, 562, 325, 24), gold, 3.6, 1.8),
  at(34, 345, posy),
  at(586, 345, { scale: [-1, 1] }, posy),
  at(310, 14, { scale: 1.2 }, bow(dresses[0]!.trim, gold)),
].join('');

/** Tivvy looks out of her card as out of a window in the clouds. */
const card = [
  lace(15, 15, 264, 298, 36, 11),
  form(box(13, 13, 268, 302, 36), rose, 2),
  line(box(17.5, 17.5, 259, 293, 32), '#ffffff', 2, 0.7),
  fill(box(26, 26, 242, 276, 26), downwards('#a9c4fb', '#d3c2fb', '#ffd3e8', '#fff0d2')),
  inside(box(26, 26, 242, 276, 26), [
    ...times(12, (i) =>
      at(142, 165, { turn: i * 30 + 8 }, fill('M-4 0L-26-260H26L4 0z', downwards(['#ffffff', 0.5], ['#ffffff', 0.1]))),
    ),
    fill(oval(142, 160, 118, 118), around('#fffbe6', 0.95)),
    motes(5, 12, [34, 40], [250, 200], 8),
  ]),
  cord(box(26, 26, 242, 276, 26), gold, 3.4, 1.7),
].join('');

const balloon: Tone = ['#ffd0e6', '#ff7db8', '#e83f94', '#a81f68'];
const sunny: Tone = ['#fff7b8', '#ffd23e', '#f79a2a', '#a85a12'];

/** A crown, a star and a cheer over the upper left corner of the card. */
const cheer = [
  at(60, 112, { turn: -14 }, leaf(44, 20, freshGreen)),
  at(28, 96, { turn: -60 }, leaf(30, 15, freshGreen)),
  at(48, 60, { turn: -14 }, form(star(42, 5, 0.52), gold, 2.4), shine('M-15-14Q-8-22 0-25', 4, 0.7)),
  at(48, 62, { turn: -14 }, form(heart(22), balloon, 1.8)),
  at(18, 108, flower(15, blossoms[0]!)),
  at(42, 120, flower(12, blossoms[2]!)),
  at(96, 26, sparkle(14)),
  at(12, 30, sparkle(10)),
].join('');

export default {
  Bitmap36: picture(620, 383, board),
  Bitmap41014: picture(294, 328, card),
  Bitmap4400: picture(211, 167, cheer),
  // Her eyes and her mouth are laid over her.
  babyyouwin: anchored(219, 501, [110.6, 285.2], 0.8265, ballerina({ lacks: 'face' })),
  // The dusk behind a panel is lighter around it, and so blue that all colours shine through.
  Bitmap7: picture(800, 600, fill('M0 0h800v600h-800z', around('#4038ff', 0.3, ['#3430f0', 0.5], ['#2410c0', 0.9]))),
  you_winNew: centred(451, 349, 0.512, [
    ...times(14, (i) =>
      at(0, -18, { turn: i * (360 / 14) }, fill('M-3 0L-9-72H9L3 0z', downwards(['#fff3a6', 0], ['#fff3a6', 0.75]))),
    ),
    fill(oval(0, -18, 92, 78), around('#fffbe0', 0.9)),
    at(0, -14, { scale: 1.5 }, crown()),
    both(at(-66, -8, { turn: -14, scale: 0.86 }, crown())),
    at(0, 34, headline('Hurray!', { size: 52, tones: [balloon, sunny], rise: 7, lean: 6 })),
    both(at(94, -52, form(star(11), gold))),
    at(-30, -76, sparkle(10)),
    at(44, -72, sparkle(8)),
  ]),
} satisfies Pictures;
