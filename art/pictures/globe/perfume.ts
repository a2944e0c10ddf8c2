// Tivvy's perfume bottle, the three colours it is mixed of, and the jar in which they are mixed.
import { radians } from '../../../src/kit/matrix.ts';
import { mixingJar, perfumeBottle } from '../../../src/library/art/globe-outlines.ts';
import {
  cord,
  edged,
  fill,
  form,
  line,
  oval,
  type Pictures,
  picture,
  type Shapes,
  shine,
  type Tone,
} from '../../drawing.ts';
import { across, around, downwards, lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, inside, numbered, spots, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { heart, sparkle, star } from '../../shapes/nature.ts';

/**
 * The four colours run light, middle, dark, line. `potion`, `stream` and `pool` take them apart by
 * position, so that order must stay. The fourth also outlines the mark on each bottle, as in
 * `blue[3]`.
 */
const blue: Tone = ['#c4f0ff', '#4fb4fa', '#1f78e0', '#154a98'];
const yellow: Tone = ['#fffac0', '#ffdc3a', '#f7a81c', '#a8680f'];
const red: Tone = ['#ffc4c8', '#ff5f70', '#dc2446', '#8f1530'];

/** The mixed colours: surface, body, light. */
const mixtures = {
  purple: ['#E853FC', '#D418EE', '#f6b4ff'],
  green: ['#5DD650', '#348C04', '#c0f5b0'],
  orange: ['#FBA53F', '#DB6A02', '#ffe0ac'],
} as const;

const edge = '#1f8a9c';

// Tivvy's bottle, in its own points.

const bottle = [
  fill(perfumeBottle.glass, lit(['#ffffff', 0.5], ['#e4f5ff', 0.16], ['#a4daf4', 0.28])),
  inside(perfumeBottle.glass, [
    line(perfumeBottle.inside, '#ffffff', 5, 0.5),
    fill('M100-30C136 0 132 70 86 104C116 60 114 10 90-28z', '#ff9cd0', 0.4),
  ]),
  line(perfumeBottle.glass, edge, 7),
  line('M-90 20C-90-12-68-30-42-32', '#ffffff', 12, 0.95),
  line('M-90 38Q-88 48-83 57', '#ffffff', 10, 0.9),
  line('M56 96C76 86 92 72 102 56', '#ffc4e4', 6, 0.8),
  at(16, 26, form(heart(52), ['#ffe3f1', '#ff9ccb', '#f060a4', '#b0306e'], 5), shine('M-15-10q3-6 10-6', 5, 0.9)),
  form(perfumeBottle.cap, ['#ecc4f0', '#b97ccb', '#8a4fa4', '#5d2f78'], 6),
  line('M0-108V-64', '#ffffff', 7, 0.55),
  fill('M-9-112C-9-118 41-118 41-112C41-107-9-107-9-112z', '#f0d0f4'),
  form(perfumeBottle.collar, gold, 5),
  ...[-8, 4, 16, 28, 40].map((x) =>
    form(oval(x, -45.5 + (x - 16) ** 2 * -0.006, 4.4), ['#ffffff', '#e8faff', '#a9dcee', gold[3]], 2.4),
  ),
  form(oval(-11, -92, 6), gold, 3.5),
  at(-118, -14, fill(star(19, 4, 0.2), '#ffffff')),
  at(122, 74, fill(star(16, 4, 0.2), '#ffffff')),
].join('');

/**
 * Turning the signs and dividing by the scale gives the anchor in the picture's own points. For
 * `_334` that is 138 / 0.67 = 206 and 124 / 0.67 = 185, close to the middle of 413 by 374.
 */
const bottleAt = (width: number, height: number, x: number, y: number, scale: number, ...shapes: Shapes[]) =>
  anchored(width, height, [-x / scale, -y / scale], scale, ...shapes);

/** Fine mist, blown to the upper left. */
function mist(): string {
  // The drops share this one source and take from it in a fixed order: distance, turn, size. An
  // extra call in between would move the drops that follow.
  const random = chance(7);
  const drops = times(46, () => {
    // Runs from 4 to 108. The power below 1 pushes the drops outwards: a draw of 0.5 becomes 0.62
    // and gives about 68 instead of 56.
    const far = 4 + random() ** 0.7 * 104;
    // A fan of 50 degrees about 164, so from 139 to 189. The cosine stays negative there, which
    // keeps the mist to the left of its source at (127, 71).
    const turn = radians(164 + (random() - 0.5) * 50);
    const size = 0.9 + (far / 110) * 2.4 * random() + 0.4;
    // The sine is subtracted because y grows downwards: a turn below 180 degrees has to rise. The
    // 0.86 flattens the fan a little.
    return fill(oval(127 + Math.cos(turn) * far, 71 - Math.sin(turn) * far * 0.86, size), '#ffffff', 0.95);
  });
  const clouds = spots('118 67 9 6, 98 60 17 12, 72 48 27 21, 42 36 34 27, 24 54 22 18, 58 24 24 18').map(
    ([x, y, wide, high]) => fill(oval(x, y, wide, high), around('#ffffff', 0.8, ['#ffe3f6', 0.5], ['#e3d0ff', 0])),
  );
  return [...clouds, ...drops, at(38, 22, sparkle(9)), at(74, 62, sparkle(7)), at(22, 64, sparkle(6))].join('');
}

// The three colours. Each bottle has a mark of its own, so that they differ in more than colour. (0, 0) is the foot.

const marks = {
  blue: form('M8-9A12.5 12.5 0 1 0 8 9A10 10 0 0 1 8-9z', ['#ffffff', '#ffffff', '#dff2ff', blue[3]], 2.6),
  yellow: form(star(14), ['#ffffff', '#ffffff', '#fff3c4', yellow[3]], 2.6),
  red: form(heart(25), ['#ffffff', '#ffffff', '#ffe0e6', red[3]], 2.6),
};

/**
 * From the foot at y 0 to the mouth at -108, and at most 30 to either side. `potion` uses this
 * path three times: as the glass, as the clip for the liquid and as the outline.
 */
const slim = 'M-11-108L-12-88C-14-78-30-72-30-50V-14C-30-4-24 0 0 0C24 0 30-4 30-14V-50C30-72 14-78 12-88L11-108z';

/** `filled` from 0 to 1. */
function potion(colour: Tone, mark: string, filled = 1): string {
  // The line colour is called `line3` here because `line` is the drawing function used further
  // down.
  const [light, mid, dark, line3] = colour;
  // Up is negative y. A full bottle gives -8 - 68 = -76, at the shoulder; 0.4 gives -35.2; 0 would
  // still leave liquid up to -8.
  const level = -8 - 68 * filled;
  // The liquid is a plain block 80 wide, wider than the bottle, and gets its shape from the clip.
  // The oval at the same level is its surface. The outline comes after both, so that it covers
  // their clipped edges.
  return [
    fill(slim, across(['#ffffff', 0.5], ['#dff4ff', 0.35], ['#b4dcf0', 0.6])),
    inside(slim, fill(`M-40 ${level}H40V10H-40z`, lit(light, mid, dark)), fill(oval(0, level, 31, 4.5), light)),
    line(slim, line3, 4.6),
    form('M-14-112H14Q16-112 16-109V-106Q16-103 14-103H-14Q-16-103-16-106V-109Q-16-112-14-112z', gold, 3.4),
    line('M-20-52V-24', '#ffffff', 6.5, 0.85),
    line('M-20-14V-13', '#ffffff', 6, 0.8),
    at(3, -36, mark),
  ].join('');
}

/**
 * Painted before the potion: its foot at y -112 meets the golden collar, which then lies over the
 * join.
 */
const stopper = (colour: Tone) =>
  form('M-8-112V-119C-14-124-15-140 0-140C15-140 14-124 8-119V-112z', colour, 4.2) + shine('M-6-132q2-4 6-4', 3.2, 0.9);

/**
 * The foot stands at y 326. At a scale of 2.24 the stopper's top, -140, comes to 326 - 313.6 =
 * 12.4, so there is little room for a taller one.
 */
const full = (colour: Tone, mark: string) =>
  picture(147, 334, at(73.5, 326, { scale: 2.24 }, stopper(colour), potion(colour, mark)));
const small = (colour: Tone, mark: string) => picture(102, 183, at(51, 178, { scale: 1.5 }, potion(colour, mark)));

/**
 * Light in the middle and dark towards both sides make the flat strip look round.
 */
const stream = ([light, mid, dark]: Tone) =>
  picture(21, 373, [
    fill('M4 6Q10.5-2 17 6L18.5 366Q10.5 376 2.5 366z', across(dark, mid, light, mid, dark)),
    line('M8 12V356', '#ffffff', 2.6, 0.6),
  ]);

const pool = ([light, mid, dark, line3]: Tone) =>
  picture(152, 49, [
    fill(oval(76, 24.5, 73, 22), lit(light, mid, dark)),
    line(oval(76, 24.5, 72, 21), line3, 4, 0.45),
    line('M24 20C34 12 52 8 70 8', '#ffffff', 6, 0.8),
  ]);

// The jar, in its own points.

const bowl = 'M-63.5 16C-62 48-37 68.5 0 68.5C37 68.5 62 48 63.5 16Q0 26-63.5 16z';
/**
 * A little narrower than `bowl`, 62 against 63.5. The upper edge sags to y 32.5 in the middle; the
 * surface oval in `mixed` reaches down to 34.5 and covers it, so the two have to move together.
 */
const filling = 'M-62 27C-57 52-34 68 0 68C34 68 57 52 62 27Q0 38-62 27z';

/** The bottom of the jar, empty or with the mixture in it. */
const bottom = (...shapes: Shapes[]) => anchored(189, 80, [94, -14.3 / 0.697], 0.67 * 1.04, ...shapes);

/**
 * Going through `bottom` gives the mixture the same size, anchor and scale as the empty glass in
 * `_423`, so that the two pictures match.
 */
const mixed = ([surface, body, light]: readonly [string, string, string]) =>
  bottom(
    fill(filling, lit(surface, surface, body)),
    fill(oval(0, 27, 62, 7.5), surface),
    line('M-46 26Q-20 22 6 22.5', light, 3, 0.8),
    ...spots('-30 44 3.2, -6 52 4, 24 42 3, 38 50 2.4, 8 40 2').map(([x, y, size]) =>
      fill(oval(x, y, size), light, 0.6),
    ),
  );

/**
 * The white beads follow the sag of the golden cord: the squared term lifts the outer ones, from
 * about -46.2 at x 7 to -49.4 at x 20.
 */
const jarFront = [
  edged(mixingJar.glass, lit(['#ffffff', 0.36], ['#d4f4ff', 0.1], ['#8fd6ea', 0.34]), edge, 4.4),
  line('M-52 10C-51-12-42-27-29-34', '#ffffff', 7, 0.95),
  line('M-51.5 22Q-50 30-46 37', '#ffffff', 6, 0.85),
  line('M48 34C42 48 30 57 16 60', '#ffffff', 3.6, 0.7),
  cord('M-27-50Q0-42 27-50', gold, 8, 4.6),
  ...[-20, -7, 7, 20].map((x) => fill(oval(x, -45.8 - x * x * 0.009, 2.6), '#ffffff')),
].join('');

const flame = [
  fill(
    'M90 4C98 40 152 56 152 104C152 138 124 154 90 154C56 154 28 138 28 104C28 56 82 40 90 4z',
    downwards(['#fff0a0', 0.1], ['#ffc45a', 0.55], ['#ff8a5a', 0.6], ['#ff8ac0', 0.25]),
  ),
  fill(
    'M90 62C94 84 112 94 112 116C112 134 102 144 90 144C78 144 68 134 68 116C68 94 86 84 90 62z',
    downwards(['#ffffff', 0.3], ['#fff6c4', 0.8], ['#ffe0a0', 0.35]),
  ),
].join('');

/**
 * `Object.values` keeps the order in which `mixtures` is written, and the three `numbered` rows
 * depend on it: another order there would give the colours to other names. `_438` does not use
 * `full` because it is one point taller, with its foot one point lower.
 */
export default {
  _334: bottleAt(413, 374, -138, -124, 0.67, bottle),
  Bitmap74: picture(60, 120, line('M44 10C20 24 12 56 18 104', '#ffffff', 12, 0.6)),
  Bitmap73: picture(480, 38, [
    fill(oval(240, 19, 237, 16), downwards(['#ffffff', 0.5], ['#bfe8f6', 0.2])),
    line(oval(240, 19, 236, 15.5), '#7fd0e0', 4),
  ]),
  Bitmap72: picture(217, 46, [
    form('M14 12Q108 26 203 12L209 34Q108 46 8 34z', ['#ffffff', '#c9f0f8', '#7ccbdc', edge], 6),
    line('M30 24Q70 30 110 30', '#ffffff', 5, 0.9),
  ]),
  Bitmap81: picture(129, 94, mist()),
  ...numbered('Bitmap75', Object.values(mixtures), ([surface]) =>
    picture(472, 47, fill(oval(236, 23.5, 236, 23.5), surface)),
  ),
  ...numbered('Bitmap78', Object.values(mixtures), ([, body]) => picture(262, 90, fill('M0 0H262V90H0z', body))),
  ...numbered('_434', Object.values(mixtures), mixed),

  _437: full(blue, marks.blue),
  _438: picture(147, 335, at(73.5, 327, { scale: 2.24 }, stopper(yellow), potion(yellow, marks.yellow))),
  _439: full(red, marks.red),
  'blue-half-empty': picture(106, 191, at(53, 186, { scale: 1.6 }, potion(blue, marks.blue, 0.4))),
  Bitmap118: picture(106, 191, at(53, 186, { scale: 1.6 }, potion(yellow, marks.yellow, 0.4))),
  Bitmap119: picture(82, 148, at(41, 144, { scale: 1.24 }, potion(red, marks.red, 0.4))),
  // Where a bottle stood.
  Bitmap117: picture(68, 50, [
    fill(oval(34, 40, 32, 9), around('#5a3a7a', 0.4)),
    line(oval(34, 40, 24, 5.5), '#ffffff', 2.5, 0.7),
  ]),
  _424: small(red, marks.red),
  _425: small(yellow, marks.yellow),
  _426: small(blue, marks.blue),
  _427: stream(red),
  _428: stream(yellow),
  _429: stream(blue),
  _430: pool(red),
  _431: pool(yellow),
  _432: pool(blue),

  _421: anchored(203, 207, [101.5, 100.4], 0.67, jarFront),
  _422: picture(208, 49, [
    fill(oval(104, 24.5, 96, 19), '#dff6ff', 0.45),
    line(oval(104, 24.5, 96, 18), edge, 13),
    line('M22 16Q104-2 186 16', '#ffffff', 4, 0.8),
  ]),
  _423: bottom(fill(bowl, downwards(['#ffffff', 0.05], ['#bfe9f6', 0.5])), fill(oval(0, 60, 38, 5), '#ffffff', 0.5)),
  Bitmap115: picture(179, 158, flame),
  vdfedf: picture(177, 178, [
    at(88.5, 89, fill(oval(0, 0, 87), around('#fffbe0', 0.95, ['#ffe98a', 0.8], ['#ffd24a', 0.35], ['#ffd24a', 0]))),
  ]),
} satisfies Pictures;
