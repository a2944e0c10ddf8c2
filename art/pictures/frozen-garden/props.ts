// What Tivvy can dance with in the frozen garden, and the soap bubbles' splash when she has chosen.
import { radians } from '../../../src/kit/matrix.ts';
import { cutOff, edged, fill, form, line, oval, type Pictures, type Point, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { dresses, gold, pink } from '../../palette.ts';
import { anchored, at, centred, times } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { clump } from '../../shapes/garden.ts';
import { heart, star } from '../../shapes/nature.ts';
import { piece } from '../../shapes/room.ts';

const [pale, bright, , edge] = pink;

// The fan's feathers spring from a golden joint; down lies behind them.

const joint = [
  fill(clump(0, 0, 3.8, 7, 0, 1), edge),
  form(oval(0, 0, 3.6), gold, 1.1),
  at(0, 0, fill(heart(3.8), edge)),
].join('');

const down = (() => {
  const tufts = times(9, (i): Point => {
    const angle = Math.PI * (1.06 + (i / 8) * 0.88);
    return [Math.cos(angle) * 15.4, 17 + Math.sin(angle) * 12];
  });
  return [
    ...tufts.map(([x, y]) => line(clump(x, y, 4.2, 7, 0.3, 1), edge, 1.3)),
    ...tufts.map(([x, y]) => fill(clump(x, y, 4.2, 7, 0.3, 1), lit('#ffffff', pale, bright))),
    fill(oval(0, 15, 14, 8), pale),
  ].join('');
})();

// The hoop lies almost level. Its two halves go before and behind her, so all three pictures are cut from one drawing.

const ringed = (ring: string, thick: number) =>
  [
    line(ring, edge, thick * 1.4),
    line(ring, '#ffffff', thick),
    cutOff(
      piece(ring, { line: bright, width: thick, dash: '34 48' }),
      piece(ring, { line: gold[1], width: thick, dash: '0 50 16 16' }),
    ),
  ].join('');
const hoop = ringed(oval(0, 0, 184, 60), 16.5) + line(oval(0, -3, 184, 60), '#ffffff', 3.4, 0.75);

const wood: Tone = ['#ffe2ae', '#f0b068', '#c97b3c', '#87451d'];
/** Seen from the side of its wooden hoop: there are slits in it, in each of them two little cymbals that lie like the skin. */
const tambourine = (() => {
  const [wide, high, deep] = [17.5, 31.5, 13];
  const hoop = `M-6${-high}h${deep}A${wide} ${high} 0 0 1 ${deep - 6} ${high}h${-deep}A${wide} ${high} 0 0 1-6${-high}z`;
  const slits = [-76, -38, 0, 38, 76].map((degree): Point => {
    const angle = radians(degree);
    return [deep / 2 - 5.4 + wide * Math.cos(angle), high * Math.sin(angle)];
  });
  const cymbal = (x: number) => form(oval(x, 0, 3.4, 5.6), gold, 1.3);
  return [
    edged(hoop, downwards(...wood.slice(0, 3)), wood[3]),
    ...slits.map(([x, y]) => at(x, y, [fill(oval(0, 0, 5, 8.2), wood[3]), cymbal(2.2), cymbal(-1.8)])),
    form(oval(-6, 0, wide, high), wood),
    edged(oval(-6, 0, wide - 3.6, high - 4.4), lit('#ffffff', '#fffaf0', '#f3dcc0'), wood[3], 1.2),
    shine('M-15.5-9Q-14-20-8.5-23', 2.4, 0.9),
  ].join('');
})();

/** On the same stick as in her hand. */
const ribbon = (() => {
  const swirl = 'M-11 4C-20-6-12-18-1-16C12-13 9 5-2 4C-11 2-5-14 9-13C19-11 15 1 23-3';
  return [
    line(swirl, '#c2347c', 7),
    line(swirl, '#ff6db3', 4.8),
    line(swirl, '#ffc4e0', 1.5),
    line('M-25 19L-11 6', edge, 5.2),
    line('M-25 19L-11 6', bright, 3),
    line('M-23.6 15.6L-21.4 18M-19.2 11.4L-17 14', '#ffffff', 1.6, 0.9),
    at(-11.5, 6, { scale: 0.56, turn: -44 }, bow(dresses[0]!.trim, gold)),
  ].join('');
})();

const splash = (() => {
  const drops = times(12, (i) => {
    const [long, far] = i % 2 ? [9, 34] : [14, 37];
    return at(0, 0, { turn: i * 30 + 6 }, [
      at(0, -far, [
        form(
          `M0 ${-long * 0.4}C4.5 ${long * 0.1} 4 ${long * 0.6} 0 ${long * 0.6}C-4 ${long * 0.6}-4.5 ${long * 0.1} 0 ${-long * 0.4}z`,
          ['#ffffff', '#d6eeff', '#9fc9f6', '#6f9fdc'],
          1.2,
        ),
      ]),
    ]);
  });
  const shreds = [20, 110, 200, 290].map((turn, i) =>
    at(0, 0, { turn }, [
      line('M-12-26A29 29 0 0 1 12-26', ['#ff9ccf', '#7fd8ff', '#fff0a0', '#c7a2f5'][i]!, 3, 0.85),
      line('M-9-29A31 31 0 0 1 6-30', '#ffffff', 1.6),
    ]),
  );
  return [
    fill(oval(0, 0, 46), around('#ffffff', 0, ['#ffffff', 0.1], ['#ffffff', 0.5], ['#ffffff', 0])),
    ...drops,
    ...shreds,
    ...[0, 90, 180, 270].map((turn) => at(0, 0, { turn: turn + 60 }, at(0, -20, fill(star(6, 4, 0.2), '#ffffff')))),
  ].join('');
})();

/** Half of the hoop, with its ends in two corners of the picture. */
const half = (width: number, height: number, scale: Point, top: number) =>
  anchored(width, height, [197 / scale[0], -top / scale[1]], scale, hoop);

export default {
  Bitmap168: anchored(130, 54, [67.6, 8], 0.326, at(0, 0.5, { scale: 0.84 }, down)),
  Bitmap169: centred(56, 48, 0.163, at(0, 0, { scale: 0.84 }, joint)),
  Bitmap192: centred(393, 145, 1, hoop),
  'hoop in a bubble': centred(204, 110, 0.41, ringed(oval(0, 0, 35, 15), 5)),
  _572: half(589, 103, [0.669, 0.676], 3),
  _573: half(590, 115, [0.667, 0.669], -73),
  _574: centred(204, 283, 0.25, at(0, 0, { scale: 0.94 }, tambourine)),
  Bitmap193: anchored(132, 105, [67, 53], 0.4, at(0, 0, { scale: 0.95 }, ribbon)),
  Bitmap266: centred(173, 155, 0.56, splash),
} satisfies Pictures;
