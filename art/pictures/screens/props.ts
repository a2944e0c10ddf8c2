// The hands that point, the arrow that asks for a swipe, and the small things that several scenes place.
import { cord, fill, form, line, oval, type Pictures, picture, round, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { dazoz, gold, shadow } from '../../palette.ts';
import { anchored, at, centred, inside, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { freshGreen } from '../../shapes/garden.ts';
import { flower, heart, leaf, sparkle } from '../../shapes/nature.ts';
import { note } from '../../shapes/notes.ts';

// A white glove with a pink cuff. Both of its pieces are drawn in the points of the fist; the game shows them at about
// two thirds of that.

const glove: Tone = ['#ffffff', '#ffffff', '#ffe1ee', '#8f2c60'];
const pink: Tone = ['#ffc4dd', '#ff7db4', '#e64d94', '#8f2c60'];
const thick = 2.7;

/** Fingers side by side, each a thick round line. */
const fingers = (width: number, ...paths: string[]) =>
  paths.map((path) => line(path, glove[3], width + thick) + line(path, '#ffffff', width - thick * 0.9)).join('');

const cuff = (x: number, y: number, turn: number, width: number) =>
  at(x, y, { turn }, [
    form(
      `M-5 ${-width / 2}Q0 ${-width / 2 - 3} 5 ${-width / 2}L6 ${width / 2}Q0 ${width / 2 + 3}-5 ${width / 2}z`,
      pink,
      thick,
    ),
    line(`M-1.5 ${-width / 2 + 3}V${width / 2 - 3}`, '#ffffff', 1.8, 0.7),
  ]);

/** One soft shape with one outline; between its fingers there are only folds. */
const fist = (() => {
  const palm = round([-4, -20], [9, -21], [20, -14], [21, 2], [14, 15], [2, 19], [-9, 15], [-13, 0], [-11, -14]);
  const [curled, thumb] = ['M-14.5-6H-2M-16 4H-2M-13.5 13.5H-2', 'M15-9Q5-13-5-9.5'];
  const fold = '#dd8fb6';
  return [
    cuff(17.5, 5, 24, 21),
    line(palm, glove[3], thick * 2) + line(curled, glove[3], 11 + thick),
    fill(palm, lit('#ffffff', '#ffffff', '#ffe1ee')) + line(curled, '#ffffff', 11 - thick),
    line('M-17-1H-6M-17.5 8.8H-6', fold, 1.8),
    line(thumb, fold, 12.6) + line(thumb, '#ffffff', 9.4),
  ].join('');
})();

/** It grows out of the fist, so there its outline is open. */
const knuckleToKnuckle = 'M1.7-17.4L-21.3-22.6A5.8 5.8 0 0 1-18.7-33.9L5.3-28.7A5.8 5.8 0 0 1 9.6-21';
const index = [
  fill(`${knuckleToKnuckle}L7-17z`, '#ffffff'),
  line(knuckleToKnuckle, glove[3], thick),
  line('M-20-30.4Q-12-29.5-4-27', '#ffe1ee', 2, 0.9),
].join('');

/** The open glove that follows the mouse; its middle is what it points with. */
export const openHand = [
  cuff(24, 17, 38, 19),
  fingers(9.5, 'M2 6L-13 12', 'M-2 2L-20-1', 'M0-3L-17-12', 'M5-6L-6-17'),
  form(round([-5, -7], [6, -8], [16, -3], [21, 8], [16, 17], [6, 15], [-4, 8]), glove, thick),
  fingers(9, 'M14-2L13-13'),
  fill(round([-4, -5], [6, -6], [15, -1], [18, 8], [14, 14], [6, 12], [-3, 6]), '#ffffff'),
  fill(oval(6, 5, 8, 6), around('#ffd3e6', 0.9)),
].join('');

const arrow = (() => {
  const shape =
    'M-36-36H9C14-36 16-30 12-26L3-17L35 15C39 19 39 22 35 26L26 35C22 39 19 39 15 35L-17 3L-26 12C-30 16-36 14-36 9z';
  return [
    line(shape, '#ffffff', 11),
    line(shape, '#b0276a', 5.4),
    fill(shape, downwards('#ffa9d0', '#ff6bb0', '#e0408f')),
    inside(shape, fill('M-40-40H44L-40 44z', downwards(['#ffffff', 0.55], ['#ffffff', 0.08]))),
    shine('M-28-29H0', 4, 0.85),
    at(21, 21, { turn: -45 }, fill(heart(15), '#ffffff', 0.95)),
  ].join('');
})();

/** A mirror to hold, lying on its side: glass on the left, handle on the right. */
const mirror = [
  form('M16-4.5L52-5.5C58-6 61-2.5 61 0C61 2.5 58 6 52 5.5L16 4.5z', pink, 1.8),
  line('M26-4.8V4.8M33-5V5M40-5.2V5.2', pink[3], 1.2, 0.6),
  form(oval(55, 0, 5.6, 6.6), gold, 1.7),
  form(oval(-24, 0, 36, 19), gold, 1.9),
  ...[-58, -41, -7, 10].map((x, i) => form(oval(x + 0.5, i === 1 || i === 2 ? -17 : 0, 3), pink, 1.3)),
  fill(oval(-24, 0, 30.5, 14.8), downwards('#c4ecff', '#eefaff', '#a9d4ff')),
  inside(oval(-24, 0, 30.5, 14.8), fill('M-46 18L-26-18H-14L-34 18zM-28 18L-8-18H-4L-24 18z', '#ffffff', 0.6)),
  line(oval(-24, 0, 30.5, 14.8), gold[3], 1.5),
].join('');

// The garden's large flower: a bud of six petals, one behind the other, and the open blossom.

const blossom: Tone = ['#ffe6f1', '#ff9fcc', '#e95fa6', '#ad3577'];

/** An upright petal that fills its picture; the game turns it. */
function petal(width: number, height: number, shown: number, deeper: number) {
  const [wide, tall] = [(width * shown) / 2 - 1.2, height * shown - 2.4];
  const outline = `M0 0C${-wide * 0.9} ${-tall * 0.04}${-wide * 1.12} ${-tall * 0.5}${-wide * 0.74} ${-tall * 0.76}C${-wide * 0.5} ${-tall * 0.92}${-wide * 0.16} ${-tall * 0.93} 0 ${-tall}C${wide * 0.16} ${-tall * 0.93} ${wide * 0.5} ${-tall * 0.92} ${wide * 0.74} ${-tall * 0.76}C${wide * 1.12} ${-tall * 0.5} ${wide * 0.9} ${-tall * 0.04} 0 0z`;
  const tone: Tone = deeper ? [blossom[1], blossom[1], blossom[2], blossom[3]] : blossom;
  return anchored(width, height, [width / 2, height - 1.2 / shown], shown, [
    form(outline, tone, 1.5),
    line(
      `M0 ${-tall * 0.1}V${-tall * 0.72}M${-wide * 0.3} ${-tall * 0.16}Q${-wide * 0.5} ${-tall * 0.45}${-wide * 0.3} ${-tall * 0.66}M${wide * 0.3} ${-tall * 0.16}Q${wide * 0.5} ${-tall * 0.45} ${wide * 0.3} ${-tall * 0.66}`,
      blossom[2],
      1.1,
      0.55,
    ),
  ]);
}

/** The bud sits in the cup at the upper left. */
const stem = [
  cord('M-13-40C-6-24 8-8 6 44', freshGreen, 8.5, 5),
  line('M-12-36C-6-22 6-8 4.5 40', freshGreen[0], 1.5, 0.9),
  at(7, 24, { turn: -58 }, leaf(34, 17, freshGreen)),
  at(6, 36, { turn: 46 }, leaf(28, 14, freshGreen)),
  at(-15, -42, { turn: -50 }, form('M-11-1C-10 8 10 8 11-1L6-5L3.5 0L0-6L-3.5 0L-6-5z', freshGreen, 1.7)),
].join('');

const openFlower = [
  cord('M2-26C10 20 4 60 6 100', freshGreen, 9.5, 5.8),
  line('M1-20C7 20 2 60 4 96', freshGreen[0], 1.6, 0.9),
  at(6, 66, { turn: -62 }, leaf(62, 29, freshGreen)),
  at(7, 82, { turn: 56 }, leaf(58, 28, freshGreen)),
  at(0, -33, flower(66, blossom, 8, gold)),
  at(0, -33, { turn: 22 }, flower(40, [blossom[0], blossom[0], blossom[1], blossom[3]], 8, gold)),
  at(-30, -78, { turn: -28 }, shine('M-8 0q8-4 16 0', 4, 0.7)),
].join('');

/** Notes that shine before a dark wall. */
const pale: Tone = ['#fff6b8', '#ffe66e', '#ffd23e', '#f6b43a'];

/** A band of dust, torn into streaks that run out at both ends. */
function dust(): string {
  const random = chance(17);
  const streaks = times(22, (i) => {
    const length = 700 + random() * 1300;
    const [left, y, thick] = [random() * (2150 - length), 60 + (i / 21) * 570, 40 + random() * 90];
    const wave = (random() - 0.5) * 90;
    return fill(
      `M${left} ${y}C${left + length * 0.3} ${y - thick + wave} ${left + length * 0.7} ${y - thick - wave} ${left + length} ${y}C${left + length * 0.7} ${y + thick - wave} ${left + length * 0.3} ${y + thick + wave} ${left} ${y}z`,
      downwards(['#f6ead8', 0], ['#f6ead8', 0.6], ['#f6ead8', 0]),
    );
  });
  // It is drawn out wide and high, so any edge would be seen.
  return `<filter id="dusty"><feGaussianBlur stdDeviation="46 11"/></filter><g filter="url(#dusty)">${streaks.join('')}</g>`;
}

export default {
  _183: anchored(100, 89, [48.6, 45], 0.555, fist),
  // The finger's clip stands 9 points to the right of the fist's and 34 above it.
  _184: anchored(86, 78, [(19 + 9) / 0.46, (18 + 34) / 0.46], 0.46, index),
  sasasaq: anchored(138, 111, [62, 52], 0.5, openHand),
  _85: centred(161, 159, 0.664, arrow),

  Bitmap1: picture(277, 58, fill(oval(138.5, 29, 137, 28), around(shadow, 0.42))),
  Bitmap120: centred(16, 16, 1, sparkle(7.5, '#fff6c4')),
  Snowflake: picture(8, 8, fill(oval(4, 4, 3.8), around('#ffffff', 1, ['#ffffff', 0.9], ['#ffffff', 0]))),
  Bitmap69: centred(35, 42, 0.5, at(0.4, -0.6, { scale: 0.38 }, note('two', dazoz.dress, 2.4))),
  Bitmap68: centred(26, 38, 0.5, at(-0.5, 0.2, { scale: 0.38 }, note('one', dazoz.dress, 2.4))),
  'notes-bright': centred(35, 42, 0.5, at(0.4, -0.6, { scale: 0.38 }, note('two', pale, 1.2))),
  'note-bright': centred(26, 38, 0.5, at(-0.5, 0.2, { scale: 0.38 }, note('one', pale, 1.2))),
  _387: picture(2170, 691, dust()),
  _566: centred(422, 140, [0.297, 0.303], mirror),

  _185: petal(77, 122, 0.42, 0),
  _186: petal(82, 121, 0.38, 0),
  _187: petal(87, 143, 0.3, 0),
  _188: petal(50, 103, 0.26, 0),
  _189: petal(70, 88, 0.22, 1),
  _190: petal(96, 107, 0.22, 1),
  _191: anchored(64, 113, [32, 62], 0.8, stem),
  _484: centred(257, 359, 0.62, openFlower),
} satisfies Pictures;
