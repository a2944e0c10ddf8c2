// A corner of a fairy's kitchen, where perfume is made, as the open table shows it: from (184, 110) to (626, 367). What is only
// pretty stands at the back and at the edges, in shade; the light falls on the cloth, where the bottles have their places.
import { edged, fill, form, line, oval, type Point, type Shapes, shine, type Tone } from '../drawing.ts';
import { around, downwards } from '../paints.ts';
import { gold } from '../palette.ts';
import { at, inside, spots, times } from '../places.ts';
import { flower, heart, leaf } from './nature.ts';
import { box } from './room.ts';

/**
 * Builds a still background picture from back to front: wall, shade, shelf, table, and then the
 * things on the table. Nearly all of it is made once, when the module loads, and kept as strings
 * or nested lists of shapes; small functions draw what occurs more than once, such as jars,
 * bunches, shelves and saucers. What stands upright is drawn with its foot near (0, 0) and then
 * moved into place. Since later shapes cover earlier ones, the order within each list is part of
 * the picture.
 */
const rose: Tone = ['#ffd3e2', '#f2a0c0', '#cf6c9a', '#934a74'];
const lilac: Tone = ['#e6d4ff', '#bb9cec', '#8a6cc8', '#5e4690'];
const herb: Tone = ['#c4e6a0', '#7fbe7c', '#4b8f6c', '#2f6a58'];
const honey: Tone = ['#ffe2a0', '#efb45c', '#c9823c', '#8a542c'];
/**
 * As in the other tones here, the colours go from light to dark, and the last one serves for
 * outlines.
 */
const clay: Tone = ['#f6e4dc', '#dcb8b4', '#b08a9a', '#745a78'];
/**
 * Outline width for the small things; the larger boards and bowls give their own.
 */
const thin = 1.1;

/** Lavender, or another herb, hung up to dry. (0, 0) is the nail. */
const bunch = (bloom: Tone, long: number) =>
  [
    ...[-26, 24, -13, 12, 0].map((turn) =>
      at(0, 13, { turn }, [
        line(`M0 0V${long}`, herb[2], 1.3),
        ...times(6, (i) => fill(oval(i % 2 ? 1.7 : -1.7, long - 5 + i * 2.6, 2.3, 1.9), bloom[i % 3 ? 1 : 0])),
      ]),
    ),
    ...[-34, 33].map((turn) => at(0, 12, { turn: 180 + turn }, leaf(17, 6, herb))),
    line('M0 0V11', gold[3], 1),
    form('M0 12C-4 7-9 7-9 11C-9 15-4 15 0 12C4 15 9 15 9 11C9 7 4 7 0 12z', rose, thin),
  ].join('');

/** A jar under a cloth cap that is tied with a ribbon; it stands on (0, 0). */
function jar(wide: number, high: number, kept: Tone, cap: Tone) {
  const half = wide / 2;
  // Used three times: as a pale fill, as the clip for what is kept in the jar, and as the outline
  // on top. The contents fill 0.7 of the height, so in a jar 25 high they begin at -17.5.
  const glass = box(-half, -high, wide, high, wide * 0.24);
  // The height at which the cap is tied, 1 below the top of the glass. The cap's cloth hangs to 6
  // below it and bulges above it by 0.21 of the width: a jar 20 wide and 25 high has its ribbon
  // near -24 and the top of its cap at -28.2.
  const low = -high + 1;
  return [
    fill(glass, '#d8f4f0', 0.45),
    inside(glass, [
      fill(`M${-half} ${-high * 0.7}H${half}V0H${-half}z`, downwards(kept[1], kept[2])),
      ...times(7, (i) =>
        fill(oval((((i * 5) % 7) / 7 - 0.42) * wide, -high * (0.12 + (i % 4) * 0.15), wide * 0.1), kept[0], 0.7),
      ),
    ]),
    line(glass, kept[3], thin),
    shine(`M${-half * 0.6} ${-high * 0.75}V${-high * 0.35}`, 1.5, 0.55),
    form(
      `M${-half * 0.8} ${low}Q${-half * 1.3} ${low + 5} ${-half * 1.2} ${low + 6}Q0 ${low + 3} ${half * 1.2} ${low + 6}Q${half * 1.3} ${low + 5} ${half * 0.8} ${low}Q0 ${low - wide * 0.42} ${-half * 0.8} ${low}z`,
      cap,
      thin,
    ),
    line(`M${-half * 0.85} ${low + 0.6}Q0 ${low + 2} ${half * 0.85} ${low + 0.6}`, gold[1], 1.5),
  ].join('');
}

/**
 * Pestle, leaves and flower come before the bowl, whose front then hides their lower ends; drawn
 * after it, they would seem to float before it. The heart comes last, as it sits on the bowl.
 */
const mortar = [
  fill(oval(2, 0, 23, 5), around('#4a2458', 0.6)),
  at(6, -24, { turn: 38 }, form(box(-2.4, -24, 4.8, 30, 2.4), clay, thin), form(oval(0, -24, 4), clay, thin)),
  ...[-30, 4, 32].map((turn, i) => at(-8 + i * 5, -23, { turn }, leaf(13, 6, herb))),
  at(-2, -26, flower(5.5, rose)),
  form('M-19-23C-19-8-12-4-8-3L-11 1H11L8-3C12-4 19-8 19-23Q0-17-19-23z', clay, 1.3),
  line('M-19-23Q0-17 19-23', '#ffffff', 1.4, 0.6),
  at(0, -11, fill(heart(9), rose[1], 0.9)),
].join('');

/**
 * The same order as in the mortar: leaves, flowers, then the bowl over their lower parts. The rose
 * follows its two neighbours because it overlaps both.
 */
const bowlOfFlowers = [
  fill(oval(2, 0, 24, 5), around('#4a2458', 0.6)),
  ...[-62, -34, 30, 60].map((turn) => at(0, -15, { turn }, leaf(20, 8, herb))),
  at(-11, -20, flower(7.5, lilac)),
  at(11, -20, flower(7.5, ['#fff3d0', '#f6d890', '#d6a45c', '#946a3c'])),
  at(0, -25, flower(8.5, rose)),
  form('M-20-16C-19-4-11 0-8 0H8C11 0 19-4 20-16Q0-11-20-16z', lilac, 1.3),
  ...[-10, 0, 10].map((x) => fill(oval(x, -7 - Math.abs(x) * 0.1, 1.7), '#ffffff', 0.6)),
].join('');

/** Ribbon on its reel, with a loose end. */
const reel = [
  line('M9-3C20-2 18 8 28 5S36 12 42 8', rose[2], 4.2),
  line('M9-3C20-2 18 8 28 5S36 12 42 8', rose[1], 2.4),
  form(box(-10, -15, 20, 15, 3), rose, thin),
  line('M-9-10.5H9M-9-6H9', rose[2], 1, 0.7),
  form(oval(0, -15.5, 11.5, 3.4), honey, thin),
  form('M-11.5 0A11.5 3.4 0 0 0 11.5 0V-1.6A11.5 3.4 0 0 1-11.5-1.6z', honey, thin),
].join('');

/**
 * Three pairs of leaves and one at the tip. The height is squeezed to 0.8, so that the sprig seems
 * to lie on the table.
 */
const sprig = (turn: number, x: number, y: number) =>
  at(x, y, { turn, scale: [1, 0.8] }, [
    line('M0 0Q2-14 0-27', herb[2], 1.3),
    ...[-5, -12, -19].flatMap((up) => [-58, 58].map((aside) => at(0, up, { turn: aside }, leaf(9, 5, herb)))),
    at(0, -25, leaf(9, 5, herb)),
  ]);

/** A saucer of lace in a little light of its own: here something has its place. */
const saucer = (x: number, y: number, across: number) => {
  // Sixteen small ovals on a ring that is 0.26 as high as it is wide, the same flatness as the
  // plate. They share one fill with the plate below, so that the white of 0.95 isn't laid on twice
  // where they overlap.
  const edge = times(16, (i) => {
    // i / 16 stops at 15/16, so the last oval doesn't fall on the first.
    const angle = (i / 16) * Math.PI * 2;
    return oval(x + Math.cos(angle) * across, y + Math.sin(angle) * across * 0.26, across * 0.16, across * 0.09);
  }).join('');
  return [
    fill(oval(x, y - across * 0.5, across * 1.9, across * 1.3), around('#fff3cc', 0.75)),
    fill(edge + oval(x, y, across, across * 0.26), '#ffffff', 0.95),
    line(oval(x, y, across * 0.82, across * 0.2), '#e88fb8', 1.2, 0.8),
    fill(oval(x + across * 0.16, y + 1, across * 0.86, across * 0.24), around('#7a4a8c', 0.6)),
  ].join('');
};

/**
 * `y` is the top of the board, and so the height at which jars are placed. The shadow is 4
 * narrower at each end and starts at the board's lower edge, 7 further down.
 */
const shelf = (x: number, wide: number, y: number) => [
  fill(`M${x + 4} ${y + 7}H${x + wide - 4}V${y + 13}Q${x + wide / 2} ${y + 18} ${x + 4} ${y + 13}z`, '#0f4454', 0.35),
  form(box(x, y, wide, 7, 3), honey, thin),
];

/**
 * Reaches down to 230 although the table begins at 222, so no gap can show between them. The jars
 * follow their shelves and stand at the same 206. The outer ends of both shelves lie beyond the
 * picture, at 178 and 632.
 */
const wall = [
  fill('M184 110H626V230H184z', downwards('#1f6478', '#2f8590', '#4aa49e')),
  ...times(11, (i) => line(`M${204 + i * 40} 110V224`, '#175468', 1.4, 0.4)),
  fill(oval(404, 176, 205, 92), around('#fff6d8', 1, ['#e2f7dc', 0.85], ['#a4e2cc', 0.6], ['#62bcb0', 0])),
  // Shelves with jars of petals, leaves and honey, under drying herbs
  shelf(178, 66, 206),
  shelf(566, 66, 206),
  at(200, 206, jar(20, 25, rose, lilac)),
  at(226, 206, jar(17, 19, honey, rose)),
  at(585, 206, jar(17, 20, herb, honey)),
  at(610, 206, jar(20, 26, lilac, rose)),
  line('M184 117Q236 131 274 110M626 117Q574 131 536 110', honey[2], 1.6),
  at(204, 121, bunch(lilac, 26)),
  at(238, 122, bunch(rose, 20)),
  at(572, 122, bunch(honey, 20)),
  at(606, 121, bunch(lilac, 26)),
];

/** For what is only pretty, too: three tiny bottles stand on it. */
const middleShelf = [
  fill('M286 187H522V193Q404 200 286 193z', '#17505e', 0.35),
  form(box(280, 178.5, 248, 8, 3.5), honey, 1.5),
  ...[325, 404, 482].map((x) => fill(oval(x, 179.5, 17, 3), around('#5a2a3c', 0.6))),
];

/**
 * Left and right ends of the cloth's back and front edges. The front is wider, 396 against 316,
 * which makes the cloth seem to come nearer. Both pairs have their middle at 404, and the lace
 * relies on that.
 */
const [back, front]: [Point, Point] = [
  [246, 562],
  [206, 602],
];
/**
 * Both the fill and the clip for the embroidery and the light on the cloth.
 */
const cloth = `M${back[0]} 234H${back[1]}L${front[1]} 352H${front[0]}z`;
/** Lace runs along both sides and hangs down in front. */
const lace = [
  ...times(12, (i) => {
    // Runs from 0 at the back to 1 in front, while the ovals grow from 5 to 8.52 with nearness.
    const [down, size] = [i / 11, 5 + i * 0.32];
    // Follows the slanting left side; 808 - x mirrors it about 404. For the last oval x is 206 and
    // its twin lies at 602, just the front corners. If the cloth were moved sideways, 808 would
    // have to change to twice its new middle.
    const x = back[0] + (front[0] - back[0]) * down;
    return oval(x, 236 + down * 112, size, size * 0.8) + oval(808 - x, 236 + down * 112, size, size * 0.8);
  }),
  ...times(21, (i) => oval(209 + i * 19.5, 353, 10.4, 8.5)),
  ...times(22, (i) => oval(back[0] + 3 + i * 14.76, 234, 7.6, 3.6)),
].join('');

/**
 * The lace goes on before the cloth, which covers the inner half of each oval and leaves scallops
 * outside. The front edge of the table, from 350 down, comes before both, so that the lace hangs
 * over it. The saucers are last, as their glow has to fall on the finished cloth.
 */
const table = [
  fill('M184 222H626V372H184z', downwards('#8a4c78', '#a8648a', '#c07f98')),
  ...[240, 263, 292, 327].map((y) => line(`M184 ${y}H626`, '#6f3a68', 1.3, 0.45)),
  fill('M184 222H626V230H184z', downwards(['#3a1c48', 0.5], ['#3a1c48', 0])),
  line('M184 222H626', '#5c2f5c', 1.6),
  fill('M184 350H626V372H184z', downwards('#8a4c78', '#6f3a68')),
  edged(lace, '#fffafd', '#b07ab8', 1.1),
  fill(cloth, downwards('#b692e4', '#caabf1', '#dbc2f8')),
  inside(cloth, [
    fill(oval(404, 306, 180, 70), around('#fff0cc', 0.85, ['#ffe6cc', 0.45], ['#ffe0d0', 0])),
    // Embroidered by somebody with small hands
    ...spots('262 276 -8, 246 318 -8, 546 276 8, 562 318 8, 340 268 0, 466 268 0, 352 312 0, 470 306 0').map(
      ([x, y, turn]) =>
        at(x, y, { turn, scale: [1, 0.62] }, [
          ...times(5, (i) => at(0, 0, { turn: i * 72 }, fill(oval(0, -4.6, 2.8, 3.6), '#ffffff', 0.7))),
          fill(oval(0, 0, 2), '#f6b8d4'),
        ]),
    ),
    line(`M${back[0] + 8} 241H${back[1] - 8}L${front[1] - 13} 345H${front[0] + 13}z`, '#ffffff', 1.6, 0.65),
  ]),
  ...[276, 401, 519].map((x) => saucer(x, 248, 27)),
  saucer(297, 340, 34),
  saucer(407, 341, 38),
];

/**
 * Each entry holds x, y and a turn. The hearts are flattened to 0.6 to look as if they lie on the
 * table.
 */
const petals = spots('232 296 20, 226 340 -50, 332 290 80, 588 300 -30, 486 286 40, 560 352 10, 250 262 100').map(
  ([x, y, turn]) => at(x, y, { turn, scale: [1, 0.6] }, fill(heart(9), rose[1])),
);

/**
 * The ovals are centred on the picture's side edges, so only their inner halves show, reaching 92
 * inwards to 276 and 534.
 */
const corners: Shapes = [184, 626].map((x) => fill(oval(x, 240, 92, 190), around('#2a2a6c', 0.5)));

/**
 * The shade comes right after the wall, so it darkens the side shelves and their jars, while the
 * table is painted over its lower part and stays bright. Mortar, bowl, reel and sprigs have to
 * follow the table, or it would hide them.
 */
export const perfumeKitchen = [
  wall,
  corners,
  middleShelf,
  table,
  at(212, 262, mortar),
  at(596, 262, bowlOfFlowers),
  at(204, 318, reel),
  sprig(58, 598, 336),
  sprig(-64, 622, 312),
  petals,
] satisfies Shapes;
