// The window of the globe's room: shut, and burst open by the wind; its curtains, and the evening light that falls through it.
import { edged, fill, form, line, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { across, downwards, lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, asShown, at, inside, spots } from '../../places.ts';
import { ivory, placed } from '../../shapes/globe.ts';
import { box } from '../../shapes/room.ts';

const curtain: Tone = ['#9df0e2', '#45bcb8', '#1f8490', '#14606e'];

// In points of the stage; (0, 0) is the corner of the window, which is 141 wide and 90 high.

const scale = 0.4442;
const glass = downwards(['#ffffff', 0.28], ['#e6f4ff', 0.1], ['#ffffff', 0.22]);

/** One wing with four panes, its hinge on the left. */
const wing = [
  fill(box(8, 8, 56, 74), glass),
  fill('M12 8H28L12 46V8zM40 8H48L12 82H8V74z', '#ffffff', 0.34),
  edged(`${box(2.5, 2.5, 67, 85, 2.5)}M9 9V81H63V9z`, lit(ivory[0], ivory[1], ivory[2]), ivory[3], 1.2),
  edged(`${box(34, 9, 4, 72)}${box(9, 41, 54, 4)}`, '#f4ecff', ivory[3], 0.8),
].join('');

const shut = [wing, at(141, 0, { scale: [-1, 1] }, wing), form(box(67.5, 39, 6, 15, 3), gold, 1.2)].join('');

/** The wing folded back: we look along it. */
const foldedBack = [
  edged('M2.5 2.5L24 13V77L2.5 87.5z', across(ivory[0], ivory[2]), ivory[3], 1.3),
  fill('M6.5 11.5L20.5 18V41L6.5 41zM6.5 46H20.5V72L6.5 78.5z', '#d9ecff', 0.85),
  line('M8 14L18 30M8 50L18 62', '#ffffff', 2, 0.8),
].join('');

const open = [foldedBack, at(141, 0, { scale: [-1, 1] }, foldedBack)].join('');

/** The curtain on the left of the window, in points of the stage. */
const drape = [
  form(
    'M414 52C418 84 418 106 410 122C404 138 402 164 406 186C418 193 434 193 444 187C439 164 432 142 433 124C446 104 456 80 457 52z',
    curtain,
    1.5,
  ),
  inside(
    'M414 52C418 84 418 106 410 122C404 138 402 164 406 186C418 193 434 193 444 187C439 164 432 142 433 124C446 104 456 80 457 52z',
    [
      line(
        'M424 52C428 84 426 106 417 122C412 140 412 164 414 190M436 52C438 80 432 104 424 122C421 142 424 166 428 192M447 52C446 80 440 102 429 122',
        curtain[3],
        1.6,
        0.42,
      ),
      line('M419 52C424 84 422 106 414 122C408 140 407 164 410 190M430 52C433 82 429 104 420 122', '#d6fff6', 2, 0.55),
    ],
  ),
  form('M407 119C416 126 428 127 436 122L437 130C428 135 415 134 405 127z', gold, 1.2),
].join('');

const rod = [
  form(box(404, 45.5, 211, 6.5, 3.2), gold, 1.3),
  form('M404 48.7a6 5 0 1 1-.1 0zM615 48.7a6 5 0 1 0 .1 0z', gold, 1.3),
  shine('M418 47.5H600', 1.4, 0.8),
].join('');

const warm = '#ffedc4';
/** Light stands in the air between window and floor. */
const shafts = spots('450 480 392 462, 484 508 474 532, 512 536 544 598, 541 569 610 672')
  .map(([left, right, lowLeft, lowRight]) =>
    fill(
      `M${left} 54H${right}L${lowRight} 293H${lowLeft}z`,
      downwards([warm, 0.05], [warm, 0.3], [warm, 0.16], [warm, 0]),
    ),
  )
  .join('');

/** And where it falls on the floor. */
const pool = spots('0 0, 1 0, 2 0, 3 0, 0 1, 1 1, 2 1, 3 1')
  .map(([column, row]) => {
    const [top, bottom] = [272 + row * 30, 272 + row * 30 + 26];
    const x = (part: number, y: number) => 523 + (part - 2) * (44 + (y - 272) * 0.24);
    return fill(
      `M${x(column + 0.05, top)} ${top}H${x(column + 0.95, top)}L${x(column + 0.95, bottom)} ${bottom}H${x(column + 0.05, bottom)}z`,
      warm,
      0.3,
    );
  })
  .join('');

export default {
  _376: anchored(317, 204, [0, 0], scale, shut),
  _377: anchored(317, 204, [0, 0], scale, open),
  Bitmap101: picture(371, 252, at(-307, -43, shafts)),
  // They hang from the rod, where (0, 0) is.
  curtain: anchored(126, 296, [44, 8], 0.5, at(-420, -52, drape)),
  'curtain-rod': anchored(470, 52, [18, 14], 0.5, at(-404, -48.7, rod)),
  Bitmap102_1: picture(762, 121, asShown([placed.sunlight, { x: -381, y: -60.5 }], pool)),
} satisfies Pictures;
