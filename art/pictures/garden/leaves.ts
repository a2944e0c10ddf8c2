// Fallen leaves on the garden stage, the light in which they ask to be picked up, and the bin that takes them.
import {
  edged,
  fill,
  form,
  line,
  oval,
  type Pictures,
  type Point,
  picture,
  round,
  shine,
  type Tone,
} from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, at, both, centred, spots } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { deepGreen, grass, leafGreen } from '../../shapes/garden.ts';
import { flower, heart, leaf } from '../../shapes/nature.ts';

/**
 * Draws leaves, soft patches of light and a bin with a separate lid, each around an origin of its
 * own. The small leaves share one function and differ in tone and turn; the lights share another
 * and differ in size and colour. The exports at the end add the final turn and scale and set how
 * many points a pixel covers. Within a drawing, later parts cover earlier ones.
 */
const amber: Tone = ['#fff0a0', '#ffb83e', '#ef7f2a', '#a8501a'];
const red: Tone = ['#ffd08a', '#ff8a4e', '#e0503c', '#99301f'];
const yellow: Tone = ['#fffbc4', '#ffdc4a', '#f2a52a', '#a86a14'];

/** Round lobes on both sides of its stalk. */
const maple = [
  line('M0 6Q3 12 1 17', amber[3], 2.6),
  form(
    round(
      ...spots<Point>('0 -14, 5 -9, 12 -11, 10 -4, 14 1, 7 4, 5 9, 0 7, -5 9, -7 4, -14 1, -10 -4, -12 -11, -5 -9'),
    ),
    amber,
    1.7,
  ),
  line('M0 7V-9M0 3L8-4M0 3L-8-4M0 6L6 5M0 6L-6 5', amber[3], 1, 0.6),
  shine('M-8-6L-5-8', 1.6, 0.7),
].join('');

/**
 * Moved down by 0.45 of its length, 8.55 for the usual 19, so that turning it swings it about its
 * middle and not its foot. The stalk keeps its size whatever the length.
 */
const smallLeaf = (tone: Tone, length = 19) =>
  at(0, length * 0.45, line('M0 0Q1 2 3 4', tone[3], 1.8), leaf(length, length * 0.72, tone));

/** Two that have fallen side by side. */
const pair = at(-9.5, 1, { turn: -62 }, smallLeaf(red)) + at(9.5, 1, { turn: 62 }, smallLeaf(red));

/**
 * The oval touches all four edges, and its colour has faded to nothing there, so no rim shows.
 */
const light = (width: number, height: number, colour: string) =>
  picture(width, height, [
    fill(
      oval(width / 2, height / 2, width / 2, height / 2),
      around('#ffffff', 0.95, [colour, 0.8], [colour, 0.35], [colour, 0]),
    ),
  ]);

// The bin: a round-bellied jar with a friendly face, whose mouth is its opening. (0, 0) lies in the middle of its rim.

const teal: Tone = ['#d4fbf2', '#6fdcc8', '#2fa89c', '#17706e'];
/**
 * Starts at 38 on either side of the rim; the rim's band, 43 to either side, hides that upper
 * edge.
 */
const belly =
  'M-38 0C-40 14-50 22-62 36C-82 60-84 104-62 130C-44 146 44 146 62 130C84 104 82 60 62 36C50 22 40 14 38 0z';

/**
 * Grass and leaves stand behind the belly, the flowers in front. The dark opening has to follow
 * the rim, or the band would cover it.
 */
const bin = [
  fill(oval(0, 136, 112, 20), around('#1f5a3c', 0.5)),
  ...[-96, -78, 78, 96].map((x, i) => at(x, 142, grass(36, 40, 40 + i))),
  at(-92, 140, { turn: -20 }, leaf(46, 22, deepGreen)),
  at(92, 140, { turn: 22 }, leaf(44, 22, leafGreen)),
  form(belly, teal, 4),
  fill('M-44 4C-52 24-74 44-74 84C-74 104-66 122-56 130C-70 100-60 50-30 20z', '#ffffff', 0.25),
  line('M-74 66Q0 92 74 66M-72 112Q0 136 72 112', '#ffffff', 4, 0.75),
  both(
    edged(oval(22, 44, 9, 10.5), '#ffffff', teal[3], 2.4),
    fill(oval(21, 46, 5, 6), '#2b3a55'),
    fill(oval(19, 43, 2), '#ffffff'),
    fill(oval(38, 62, 9, 6), around('#ff9a97', 0.9)),
  ),
  line('M-14 60Q0 74 14 60', teal[3], 3.6),
  at(0, 104, form(heart(30), ['#ffe0ec', '#ff9cc4', '#f0659f', '#b03a72'], 3)),
  form('M-43-6Q0 6 43-6L42 8Q0 20-42 8z', ['#ffffff', teal[1], teal[2], teal[3]], 3.6),
  fill(oval(0, -5, 38, 6.5), '#124a4c'),
  ...[-104, -66, 70, 98].map((x, i) => at(x, 128 - (i % 2) * 8, flower(12, blossoms[i]!, 5))),
].join('');

/**
 * Its origin is the middle of its lower edge, matching the origin in the bin's rim. At 39 to
 * either side it just spans the opening of 38.
 */
const lid = [
  line('M0-52V-44', teal[3], 5),
  form('M-39 0C-38-26-22-46 0-46C22-46 38-26 39 0Q0 12-39 0z', ['#ffe0ec', '#ff9cc4', '#e95f98', '#a83468'], 3.6),
  ...spots('-18 -20 6, 6 -31 6.5, 22 -13 5, -4 -8 4.5').map(([x, y, radius]) =>
    fill(oval(x, y, radius, radius * 0.85), '#fff8fb', 0.95),
  ),
  shine('M-29-14Q-24-32-8-39', 4, 0.6),
  at(0, -57, flower(12, blossoms[1]!, 6)),
].join('');

/**
 * A point takes about 1.5 pixels in the bin (1 / 0.665) but 3.3 in the lid (1 / 0.3), so the two
 * pictures fit together only when the lid is shown smaller.
 */
export default {
  _475: anchored(150, 147, [75, 67], 0.2, at(0, 0, { scale: 0.89 }, maple)),
  Bitmap136: centred(125, 70, 0.33, at(0, 0, { scale: 0.98 }, pair)),
  Bitmap137: anchored(66, 67, [33, 31], 0.33, at(0, 0, { turn: 28, scale: 0.92 }, smallLeaf(yellow))),
  Bitmap259: anchored(46, 35, [23, 17], 0.606, at(0, 0, { turn: 62, scale: 1.05 }, smallLeaf(red))),
  fdfe2: light(129, 127, '#ffe98a'),
  dwsdw2: light(189, 149, '#ffd0a0'),
  sdwdw2: light(195, 195, '#fff2a8'),

  _473: anchored(364, 339, [188, 48], 0.665, bin),
  _474: anchored(261, 249, [130.5, 224], 0.3, at(0, 0, { scale: 0.96 }, lid)),
} satisfies Pictures;
