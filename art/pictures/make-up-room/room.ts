// The make-up room: rose and cream, with a large mirror of lights behind Tivvy. It is told in the stage's points and reaches a
// little beyond it on all sides. Everything in it is quieter than what stands in front of it.
import { edged, fill, form, line, oval, type Pictures, picture, type Shapes, type Tone } from '../../drawing.ts';
import { across, around, downwards, lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, both, faded, inside, spots, times } from '../../places.ts';
import { blossoms, castle, glow, hill, motes, sky, whiteCloud } from '../../shapes/dreamland.ts';
import { gardenTree } from '../../shapes/garden.ts';
import { gown } from '../../shapes/gowns.ts';
import { flower, heart, leaf, star } from '../../shapes/nature.ts';
import { blossom, box, groundShadow } from '../../shapes/room.ts';
import { cream, flask, rose } from '../../shapes/vanity.ts';

/**
 * A finished paint for flat fillings, unlike gold, whose four tones are handed to cord and form.
 */
const brass = lit('#fff6cf', '#f8d98a', '#e0ac5c');
/**
 * The height at which the floor begins. The wall is painted on down to 426, so no gap can open
 * behind the skirting; the floor has to be painted after it.
 */
const wallFoot = 404;

function wall() {
  // Each stripe is 29 wide in a step of 58, so stripe and ground are equally broad.
  const stripes = times(15, (i) => fill(box(-20 + i * 58, -14, 29, 420), '#ffffff', 0.22));
  // Hearts and blossoms change places like the fields of a chessboard. The offset of -5.5 is the
  // middle of a stripe, -20 plus half of 29. The eighth row, at 324, vanishes behind the dado,
  // which starts at 306.
  const pattern = times(8, (row) =>
    times(15, (i) =>
      (i + row) % 2
        ? at(-5.5 + i * 58, 44 + row * 40, fill(heart(9), '#f3a9bf'))
        : blossom(-5.5 + i * 58, 44 + row * 40, 7, '#fff8f2', '#f9cf8a'),
    ),
  ).flat();
  // The moulding needs its order: a band, then ovals from 4 to 22, then a second band down to 11
  // that cuts off their upper parts and leaves a row of scallops.
  return [
    fill(box(-20, -14, 848, 440), downwards('#f8c3cf', '#fcd6da', '#ffe6e0')),
    ...stripes,
    faded(0.42, ...pattern),
    // A panelled dado and a moulding under the ceiling.
    fill(box(-20, 306, 848, 104), downwards('#fff6ee', '#fde6dc')),
    ...times(8, (i) => edged(box(-14 + i * 106, 322, 94, 70, 8), downwards('#fffaf5', '#fbe0d8'), '#eec3ba', 1.3)),
    edged(box(-20, 302, 848, 9), downwards('#ffffff', '#f6d3c9'), '#e6b5ab', 1),
    fill(box(-20, -14, 848, 26), downwards('#fffaf4', '#fbdcd4')),
    ...times(36, (i) => edged(oval(-12 + i * 24, 13, 11, 9), '#fff3ec', '#efc4bc', 1.2)),
    fill(box(-20, -14, 848, 25), downwards('#fffdf8', '#fde6dc')),
  ];
}

function floor() {
  // Spreads a board's edge away from the middle line at 400 as it comes nearer. At the wall x
  // stays as it is; at 504 the distance has grown by 100/120, so 500 becomes about 583.
  const board = (x: number, y: number) => 400 + (x - 400) * (1 + (y - wallFoot) / 120);
  return [
    fill(box(-20, wallFoot, 848, 110), downwards('#e9b3a2', '#f6cdb8', '#ffe2cc')),
    ...times(21, (i) => {
      // The step of 52 from -120 puts the eleventh line exactly on 400, where it runs straight
      // down. The outer ones start beyond the picture.
      const x = i * 52 - 120;
      return line(`M${board(x, wallFoot)} ${wallFoot}L${board(x, 504)} 504`, '#c98674', 1.1, 0.4);
    }),
    edged(box(-20, wallFoot - 9, 848, 11), downwards('#ffffff', '#f4cfc6'), '#dfa99e', 1),
    fill(box(-20, wallFoot + 2, 848, 22), downwards(['#8a3a5a', 0.3], ['#8a3a5a', 0])),
    fill(oval(390, 470, 330, 46), around('#fff3ea', 0.9, ['#fff3ea', 0.8], ['#fff3ea', 0])),
  ];
}

/** A high window on the left, with a view over the fairies' hills. */
function window() {
  // One outline serves as the edge that clips the view and as the line of the frame, so the two
  // cannot drift apart.
  const view = 'M34 284V118C34 68 66 44 104 44C142 44 174 68 174 118V284z';
  // Only the left curtain is told. The right one is the same list mirrored about the window's
  // middle at 104: its outer edge at 10 lands on 198.
  const curtain = [
    fill(
      'M10 22C14 110 20 200 6 330C24 342 44 340 56 330C52 250 62 130 74 22z',
      across('#fbb4c8', '#f48fae', '#ffd0dc', '#ee86a8', '#fcbccd'),
    ),
    line('M24 24C28 130 30 230 22 334M44 24C44 130 42 240 40 334M60 24C54 130 48 240 52 330', '#d9709a', 1.4, 0.5),
    line('M10 22C14 110 20 200 6 330C24 342 44 340 56 330C52 250 62 130 74 22', '#c9688e', 1.5),
    edged('M10 196C26 210 44 210 58 200L58 210C44 220 26 220 10 207z', brass, '#b98540', 1.1),
  ];
  // Within the clip the landscape is painted from far to near. Frame and bars are each drawn
  // twice, first broad and dark, then narrower and light: 9 under 6.4 leaves an edge of 1.3 on
  // both sides.
  return [
    groundShadow(108, 180, 100, 150, 0.16, '#8a3a5a'),
    inside(view, [
      sky(200, 290, '#9fd6fb', '#cfeefd', '#fff3e2'),
      glow(70, 70, 90, 70, '#ffffff', 0.9),
      at(124, 92, whiteCloud(62, 0.9)),
      at(66, 130, whiteCloud(40, 0.7)),
      hill([30, 214, 90, 196, 180, 210], 300, ['#d3efcf', '#b7e2c2']),
      at(132, 210, castle(58)),
      at(58, 218, gardenTree(56)),
      hill([30, 236, 110, 226, 180, 240], 300, ['#bfeaa0', '#8fd489']),
      ...[44, 70, 96, 122, 150].map((x, i) => at(x, 262 + (i % 2) * 8, flower(5, blossoms[i % 4]!, 5))),
      fill('M34 44L104 44L34 180z', '#ffffff', 0.22),
    ]),
    line(view, '#d9a598', 9),
    line(view, '#fffaf4', 6.4),
    line('M104 46V284M36 158H172', '#d9a598', 5.4),
    line('M104 46V284M36 158H172', '#fffaf4', 3.4),
    edged(box(20, 280, 168, 14, 6), downwards('#ffffff', '#f3cfc4'), '#d9a598', 1.5),
    ...curtain,
    at(208, 0, { scale: [-1, 1] }, ...curtain),
    edged(box(-6, 15, 220, 11, 5.5), brass, '#b98540', 1.3),
    fill('M0 20C26 62 66 62 104 26C142 62 182 62 208 20C170 30 38 30 0 20z', downwards('#f79fb9', '#ffc6d4')),
    line('M0 20C26 62 66 62 104 26C142 62 182 62 208 20', '#c9688e', 1.5),
  ];
}

/** Ballet dresses wait on a golden rail. */
function wardrobe() {
  // The hook's top lies 14 above the turning point, at 70, where the rail runs. Because the turn
  // is made so close to the rail, a tilted dress still hangs on it.
  const hanger = (x: number, turn: number, dress: number) =>
    at(x, 84, { turn }, [
      line('M0-14C7-18 7-6 0-6L-22 8H22L0-6', '#c08a48', 2.4),
      at(0, 40, { scale: 0.86 }, gown(dress)),
    ]);
  // The upper hat boxes stand at the foot of the lower ones less their height: 396 - 50 = 346 on
  // the left, 396 - 58 = 338 on the right. Change a lower box and the one on it must move too. The
  // frame's line is left open so that none runs along the floor.
  return [
    groundShadow(690, 392, 136, 16, 0.34, '#8a3a5a'),
    fill('M562 400V92C562 40 622 30 690 30C758 30 816 40 816 92V400z', downwards('#f8bccb', '#f3a6bb', '#e58fa8')),
    inside('M562 400V92C562 40 622 30 690 30C758 30 816 40 816 92V400z', [
      ...times(7, (i) => fill(`M${576 + i * 38} 20h18V410h-18z`, '#ffffff', 0.12)),
      fill('M560 20H830V66H560z', downwards(['#8a3a5a', 0.34], ['#8a3a5a', 0])),
      line('M560 72H820', '#b98540', 6),
      line('M560 71.5H820', '#f8d98a', 3.4),
      faded(0.5, hanger(776, 3, 8), hanger(606, -3, 4), hanger(720, 2, 3), hanger(662, -1, 1)),
      // Hat boxes below.
      faded(0.62, [
        at(616, 396, hatBox(82, 50, ['#fffdf4', '#ffeec6', '#f2cf90', '#b98a4c'])),
        at(614, 346, hatBox(60, 34, rose)),
        at(748, 396, hatBox(96, 58, ['#f4ecff', '#d9c2f6', '#b592e4', '#8661b8'])),
        at(750, 338, hatBox(64, 36, ['#e6f8ff', '#b4e2f6', '#7fc0e6', '#4a86b4'])),
      ]),
      fill('M560 20H580V410H560z', across(['#8a3a5a', 0.3], ['#8a3a5a', 0])),
    ]),
    line('M562 400V92C562 40 622 30 690 30C758 30 816 40 816 92V400', '#d9a598', 12),
    line('M562 400V92C562 40 622 30 690 30C758 30 816 40 816 92V400', '#fffaf4', 9),
  ];
}

/** Its foot stands on (0, 0). */
function hatBox(width: number, height: number, tone: Tone): string {
  const half = width / 2;
  // The body is 0.92 as wide as the lid and is painted first, so the lid overlaps its upper edge.
  // Running the tones from dark to light and back makes the flat shape look round. The bottom
  // curve dips to 1 at its lowest.
  return [
    fill(
      `M${-half * 0.92} ${-height * 0.7}V-4Q0 6 ${half * 0.92}-4V${-height * 0.7}z`,
      across(tone[2], tone[1], tone[0], tone[1], tone[2]),
    ),
    line(`M${-half * 0.92} ${-height * 0.7}V-4Q0 6 ${half * 0.92}-4V${-height * 0.7}`, tone[3], 1.3),
    fill(
      `M${-half} ${-height * 0.94}V${-height * 0.66}Q0 ${-height * 0.5} ${half} ${-height * 0.66}V${-height * 0.94}z`,
      across(tone[1], tone[0], tone[1], tone[2]),
    ),
    fill(oval(0, -height * 0.94, half, height * 0.12), lit('#ffffff', tone[0], tone[1])),
    line(
      `M${-half} ${-height * 0.94}V${-height * 0.66}Q0 ${-height * 0.5} ${half} ${-height * 0.66}V${-height * 0.94}`,
      tone[3],
      1.3,
    ),
    line(oval(0, -height * 0.94, half, height * 0.12), tone[3], 1.3),
    line(`M0 ${-height * 0.82}V2`, '#ffffff', 4, 0.75),
  ].join('');
}

/** The mirror of lights behind her, on its table. */
function mirror() {
  const frame = 'M-116 300V40C-116-36-64-66 0-66C64-66 116-36 116 40V300z';
  // The glass is 92 wide to each side and the frame 116, which leaves a rim of 24 for the bulbs.
  // Both run down to 300, or 378 in the room, where the table hides their ends.
  const glass = 'M-92 300V42C-92-20-50-44 0-44C50-44 92-20 92 42V300z';
  // The left side only; the right one is made by changing the sign of x. The bulb at the top is
  // added by itself, since mirroring it would paint it twice. Their -104 is the middle of the rim.
  const bulbs = [
    ...[254, 212, 170, 128, 86, 46].map((y) => [-104, y] as const),
    [-97, 6],
    [-76, -26],
    [-42, -47],
  ] as const;
  const bulb = ([x, y]: readonly [number, number]) => [
    fill(oval(x, y, 23), around('#fff3b8', 0.85)),
    form(oval(x, y, 7.4), ['#ffffff', '#fffbe0', '#ffe9a0', '#d9a850'], 1.3),
  ];
  // The sparkles in the glass are scattered by a remainder instead of by chance, so they come out
  // the same each time: heights 40, 93, 146 and 79, with sizes falling from 9 to 6.
  return at(381, 78, [
    groundShadow(0, 120, 150, 210, 0.16, '#8a3a5a'),
    edged(frame, downwards('#ffd9e2', '#f9b3c6', '#f3a0b8'), '#c9688e', 1.7),
    fill(glass, downwards('#dff1ff', '#f4f0ff', '#ffeaf2', '#ffe6e6')),
    inside(glass, [
      fill(oval(0, 90, 92, 150), around('#ffffff', 0.95)),
      faded(
        0.55,
        [-66, -30, 20, 62].map((x, i) => at(x, 40 + ((i * 53) % 120), fill(star(9 - i, 4, 0.2), '#ffffff'))),
      ),
      fill('M-96 250L40-60H72L-96 320z', '#ffffff', 0.45),
      fill('M-30 300L96 20V60L-6 300z', '#ffffff', 0.35),
    ]),
    line(glass, '#b98540', 5.6),
    line(glass, '#f8d98a', 3.2),
    ...bulbs.flatMap(bulb),
    ...bulbs.flatMap(([x, y]) => bulb([-x, y])),
    ...bulb([0, -55]),
  ]);
}

function table() {
  // Top and skirt both have their middle at 381, the same x at which the mirror is placed.
  const top = 'M176 338C176 330 184 326 196 326H566C578 326 586 330 586 338V346H176z';
  // After the first curve each T mirrors the bend before it, so the hem swings down and up in
  // turn, in steps of 28 like the folds drawn over it.
  const skirt =
    'M188 344H574V470Q560 480 546 470T518 470T490 470T462 470T434 470T406 470T378 470T350 470T322 470T294 470T266 470T238 470T210 470T188 470z';
  return [
    fill(skirt, across('#f7b9ca', '#ffd6e0', '#ffe9ee', '#ffd6e0', '#f7b9ca')),
    ...times(14, (i) => line(`M${202 + i * 28} 350V466`, '#ef9db5', 2.4, 0.45)),
    line(skirt, '#d98aa6', 1.4),
    ...times(16, (i) => edged(`M${184 + i * 24.6} 346a12.3 14 0 0 0 24.6 0z`, '#fffaf6', '#e6aebd', 1.2)),
    edged(top, downwards('#ffffff', '#fdeae4', '#f0c9c0'), '#d9a598', 1.6),
    // On it: scent, roses, powder and a box of pearls.
    groundShadow(236, 338, 46, 7, 0.3, '#8a3a5a'),
    groundShadow(522, 338, 52, 7, 0.3, '#8a3a5a'),
    at(208, 336, flask(34, ['#f4ecff', '#cdb0f4', '#9a78dc', '#6d4ab0'])),
    vase(250, 338),
    at(500, 338, powder()),
    at(552, 336, flask(30, ['#e2fbf6', '#9fe6da', '#5cc0b4', '#2f8a84'])),
  ];
}

/**
 * The leaves fan out from the neck, the roses cover their middle, and the vase comes last to hide
 * the stalks. Being a constant, it must stand above `room`, which calls table() while the module
 * loads; hatBox and powder are functions and may stand anywhere.
 */
const vase = (x: number, y: number) =>
  at(x, y, [
    ...[-48, -20, 12, 40].map((turn) =>
      at(0, -34, { turn }, leaf(34, 14, ['#cdeeb0', '#93d088', '#5fae70', '#438a58'])),
    ),
    ...spots('-15 -56 11, 14 -57 10, 0 -68 12, 1 -48 10').map(([dx, dy, radius], i) =>
      at(dx, dy, flower(radius, blossoms[i === 1 ? 2 : 0]!, 7)),
    ),
    form('M-11-36C-8-28-16-18-14-8C-12 2 12 2 14-8C16-18 8-28 11-36Q0-32-11-36z', cream, 1.5),
    at(0, -13, fill(heart(10), '#f6a3bc')),
  ]);

function powder(): string {
  // Within this function the name hides the imported box(), which cannot be called here.
  const box: Tone = ['#fff4f7', '#ffc9d8', '#f094b0', '#b95a80'];
  return [
    form('M-20-15V-4Q0 6 20-4V-15z', box, 1.5),
    form(oval(0, -15, 20, 5.6), cream, 1.5),
    form(oval(2, -23, 13, 9), ['#ffffff', '#fff4f0', '#f6d6d0', '#c99c8e'], 1.5),
    both(form('M0-31C4-38 12-38 12-32C12-27 5-27 0-31z', rose, 1.3)),
  ].join('');
}

/** Little lights on a string, from the window to the wardrobe. */
const lights = (() => {
  const string = (from: number, to: number, y: number, sag: number) =>
    times(9, (i) => {
      const part = i / 8;
      // A parabola that is 0 at both ends and the full sag halfway: the first string starts at
      // (206, 40) and hangs lowest at (253, 58).
      return [from + (to - from) * part, y + sag * 4 * part * (1 - part)] as const;
    });
  // The inner ends, 300 and 462, lie just within the mirror's frame, which is painted later and
  // covers them.
  const strings = [string(206, 300, 40, 18), string(462, 566, 40, 18)];
  // Of nine points the two ends carry no light, and of the seven left every other one does, which
  // makes four stars on a string. They are counted anew after the filter; otherwise all would be
  // gold.
  return strings.flatMap((points) => [
    line(`M${points.map((point) => point.join(' ')).join('L')}`, '#d98aa6', 1.2),
    ...points
      .slice(1, -1)
      .filter((_, i) => i % 2 === 0)
      .map(([x, y], i) =>
        at(x, y + 5, fill(oval(0, 0, 11), around('#fff3b8', 0.8)), form(star(6), i % 2 ? cream : gold, 1)),
      ),
  ]);
})();

/**
 * The order is the depth of the room: the floor covers the wall's foot, the mirror covers the
 * strings, the table covers the mirror's lower end. The pale light and the motes lie over
 * everything.
 */
const room = [
  ...wall(),
  ...floor(),
  ...window(),
  ...wardrobe(),
  ...lights,
  mirror(),
  ...table(),
  fill(oval(380, 200, 330, 260), around('#fff8ea', 0.4)),
  motes(9, 18, [200, 40], [600, 300], 6),
];

/** A large round basket. What grows at her feet grows in it: nobody wonders at a meadow in a room. */
const flowerBasket = (() => {
  const wicker: Tone = ['#ffedc4', '#f2cf93', '#d9a766', '#a8743c'];
  /** Its rim comes towards us. */
  const front = (x: number, row: number, ...shapes: Shapes[]) =>
    at(x, 8 + row * 11 + 32 * (1 - ((x - 400) / 410) ** 2), { turn: (400 - x) * 0.022 }, ...shapes);
  // The rows go from the lowest up, so each overlaps the one below, and odd rows are shifted by
  // half a step of 40. The rim comes last. The curve of the dark ground and the sag in `front`
  // agree: both stand at 40 in the middle.
  return [
    fill('M-10 8Q400 72 810 8V70H-10z', wicker[2]),
    ...[4, 3, 2, 1].map((row) =>
      times(21, (i) => front(i * 40 + (row % 2) * 20, row, form(oval(0, 0, 18.5, 6.5), wicker, 1.2))),
    ),
    times(48, (i) => front(i * 17, 0, at(0, 0, { turn: -28 }, form(oval(0, 0, 12.5, 6.5), wicker, 1.4)))),
  ];
})();

/**
 * The anchor puts the stage's (0, 0) at 20 and 14 within the picture, which thus shows -20 to 828
 * across and -14 to 500 down. Wall and floor are measured to fill exactly that width.
 */
export default {
  flowerBasket: picture(800, 62, ...flowerBasket),
  Bitmap102: anchored(848, 514, [20, 14], 1, ...room),
} satisfies Pictures;
