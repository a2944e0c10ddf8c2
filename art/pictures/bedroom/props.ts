// What Tivvy and the player use in the bedroom: remote, tablet, air freshener, light switch, alarm clock, the darkness.
import { edged, fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { around, downwards, lit, spread } from '../../paints.ts';
import { asShown, at, inside, spots, times } from '../../places.ts';
import { blossom, box, groundShadow, lampShade } from '../../shapes/room.ts';

/** The remote control lying flat, 158 by 43 pixels. */
function remoteControl(): string {
  // With "as const" TypeScript keeps the pairs as number and colour; otherwise x could be either
  // and would not fit oval().
  const buttons = [
    [62, '#ffe07a'],
    [80, '#9fe0ff'],
    [98, '#b9f0a0'],
    [116, '#ffffff'],
  ] as const;
  // Two bodies lie one above the other: the dark one reaches down to 40, the bright one to 32, and
  // the strip between them looks like the thickness of the casing.
  return [
    edged(
      'M14 12H144C153 12 155 20 155 27C155 36 151 40 143 40H15C7 40 3 36 3 27C3 18 6 12 14 12z',
      '#b02c6c',
      '#8a1f54',
      4,
    ),
    edged(
      'M15 4H143C151 4 155 10 155 18C155 27 150 32 142 32H16C8 32 3 27 3 18C3 9 7 4 15 4z',
      downwards('#ffb0d2', '#ff6ca8', '#ea3f88'),
      '#9c2460',
      4,
    ),
    line('M15 10H120', '#ffffff', 3.5, 0.75),
    edged(oval(30, 18.5, 13, 9), lit('#fff7c8', '#ffd23e', '#f0a020'), '#a8680f', 2.6),
    line('M30 13.5V18', '#a8510f', 3),
    ...buttons.map(([x, colour]) => edged(oval(x, 18.5, 6.4, 5.4), colour, '#9c2460', 2)),
    edged(box(130, 12, 14, 13, 5), '#7a2a86', '#5c1c68', 2),
  ].join('');
}

const switchedOff = lit('#7a80c8', '#434a94', '#262a62');

/** The tablet lies flat, so its height is squeezed; its screen runs from pixel 33, 10 to 275, 88. */
export function tablet(): string {
  // As with the remote, a darker body shows below the bright one, here from 99 to 109. The gloss
  // is cut to a box 2 points smaller on each side than the screen, which is half the outline's
  // width, so it stays off the line.
  return [
    edged(
      'M22 16H300C314 16 319 24 319 38V84C319 100 312 109 298 109H24C10 109 3 100 3 84V38C3 24 10 16 22 16z',
      '#2f8f95',
      '#1d666e',
      5,
    ),
    edged(
      'M22 3H300C314 3 319 10 319 22V78C319 92 312 99 298 99H24C10 99 3 92 3 78V22C3 9 10 3 22 3z',
      lit('#e4fffa', '#8ff0e0', '#3cc4bd'),
      '#1d7a80',
      5,
    ),
    line('M20 9H290', '#ffffff', 4, 0.8),
    edged(box(33, 11, 242, 77, 8), switchedOff, '#1d666e', 4),
    inside(box(35, 13, 238, 73, 7), fill('M60 8H120L70 92H10zM136 8H152L102 92H86z', '#ffffff', 0.2)),
    edged(oval(297, 50, 10, 15), lit('#ffffff', '#ffd0e4', '#ff8fbd'), '#c9447f', 3.5),
  ].join('');
}

/** It is plugged into the wall: a little vial of scent hangs under it. */
function airFreshener(): string {
  // The same outline serves as glass, as the shape that cuts the liquid, and as the line on top,
  // so the three cannot drift apart.
  const vial = 'M15 82C16 75 22 73 28 73H46C52 73 58 75 59 82L62 98C63 106 58 110 50 110H24C16 110 11 106 12 98z';
  // The liquid is drawn too wide and too deep, down to 113, and cut to the vial, so only its wavy
  // surface needs shaping. The casing comes after neck and vial and hides the upper end of the
  // neck.
  return [
    edged(box(26, 62, 22, 16, 4), '#ffffff', '#8f6bb0', 4),
    fill(vial, '#f4fbff'),
    inside(
      vial,
      fill('M0 90Q18 85 37 90T75 90V113H0z', downwards('#ffa6cb', '#ee5f9f')),
      line('M22 80V100', '#ffffff', 5, 0.9),
    ),
    line(vial, '#8f6bb0', 4.5),
    edged(
      'M37 4C59 4 71 17 71 37V52C71 62 65 67 56 67H19C9 67 4 62 4 52V37C4 17 16 4 37 4z',
      lit('#ffffff', '#fff5fa', '#e6d4f0'),
      '#8f6bb0',
      5,
    ),
    line('M27 14H48M23 21H52', '#b394d0', 3.4),
    blossom(38, 45, 19, '#ff86b8', '#ffe27a'),
  ].join('');
}

/** A rocker, 46 by 79 pixels: pressed above while there is light, below when it is dark. */
const rocker = (width: number, height: number, on: boolean) => {
  // The margin of 4 leaves room for the outline, which is 6 wide and so reaches 3 beyond its path.
  const [x, right] = [4, width - 4];
  // The raised field takes the half that is not pressed. At a height of 79 it runs from 39.5 to 69
  // when on; at 77 it runs from 10 to 38.5 when off.
  const half = height / 2;
  return [
    edged(
      box(x, 4, right - x, height - 8, 11),
      on ? lit('#fffef0', '#ffe884', '#ffb938') : lit('#dcd8f6', '#a8a0dc', '#7a70b8'),
      on ? '#c07a18' : '#554a94',
      6,
    ),
    edged(
      box(x + 7, on ? half : 10, right - x - 14, half - 10, 7),
      on ? '#fffbe0' : '#c9c2ee',
      on ? '#e09a30' : '#6a5fa8',
      3,
    ),
  ].join('');
};

/**
 * The shadow lies 5 further right and 9 further down than the plate and comes first, so it shows
 * only along the right and lower edges.
 */
const wallPlate = [
  fill(box(10, 14, 148, 136, 30), '#4a2a6e', 0.28),
  edged(box(5, 5, 146, 136, 28), lit('#ffffff', '#fff3f8', '#e6cfe6'), '#a887c0', 7),
  line('M22 30C26 20 36 17 48 17H110', '#ffffff', 7),
].join('');

// The alarm clock is turned a little: its dial looks to the right, its drum shows on the left.

const enamel = lit('#fff6b4', '#ffcf3f', '#f08f1f');
/**
 * Body, bells and handle are separate pictures, and this shared outline colour makes them look
 * like one clock.
 */
const clockLine = '#a8560f';

function clockBody(): string {
  const marks = times(12, (i) => {
    // Twelve steps of 30 degrees, in radians as Math.sin and Math.cos expect.
    const angle = (i * Math.PI) / 6;
    // Since y grows downwards, the cosine is subtracted: i = 0 lands at the top, at 146, 51, and i
    // = 3 on the right, at 208, 117. The smaller radius across fits the dial, which is narrower
    // than it is high.
    const [x, y] = [146 + 62 * Math.sin(angle), 117 - 66 * Math.cos(angle)];
    // The remainder is 0 for 0, 3, 6 and 9, so the quarters get the larger pink marks.
    return fill(oval(x, y, i % 3 ? 4.5 : 7.5), i % 3 ? '#c08ad0' : '#f0609c');
  });
  // Painted from back to front: the legs go under the drum, and the front ring covers the drum's
  // straight edge at x 146. The knob in the middle shares its centre, 146, 117, with the ring of
  // marks, so the two must be moved together.
  return [
    edged('M66 200L40 240C36 248 46 254 54 249L92 218z', enamel, clockLine, 8),
    edged('M188 204L210 240C214 248 206 254 197 249L160 220z', enamel, clockLine, 8),
    edged('M112 14C46 14 5 62 5 122C5 184 48 230 112 230H146V14z', lit('#ffb04a', '#f08a26', '#cf5f16'), clockLine, 9),
    line('M24 130C24 84 46 46 84 32', '#ffe3a0', 9, 0.8),
    edged(oval(142, 120, 94, 109), enamel, clockLine, 9),
    edged(oval(146, 118, 76, 90), lit('#ffffff', '#fffaf0', '#f3dcc8'), '#d9802a', 6),
    ...marks,
    fill('M92 84C100 56 122 40 146 38C122 56 106 78 100 104z', '#ffffff', 0.9),
    fill(oval(118, 152, 11, 7), '#ff9a97', 0.5),
    fill(oval(178, 152, 11, 7), '#ff9a97', 0.5),
    line('M134 160C140 170 154 170 160 160', '#c9447f', 6),
    edged(oval(146, 117, 9), '#f0609c', '#a82c66', 3),
  ].join('');
}

/** A bell leaning to the left. */
const bell = (width: number, height: number) =>
  [
    line(`M${width * 0.62} ${height * 0.74}L${width * 0.78} ${height - 5}`, clockLine, 13),
    edged(
      `M8 ${height * 0.72}C0 ${height * 0.3} ${width * 0.3} 5 ${width * 0.56} 7C${width * 0.84} 9 ${width - 3} ${height * 0.3} ${width - 6} ${height * 0.46}C${width * 0.7} ${height * 0.5} ${width * 0.3} ${height * 0.66} 14 ${height * 0.82}C10 ${height * 0.84} 8 ${height * 0.8} 8 ${height * 0.72}z`,
      lit('#ffd0e4', '#ff6ca8', '#d93a82'),
      '#9c2460',
      8,
    ),
    line(
      `M20 ${height * 0.52}C22 ${height * 0.34} ${width * 0.34} ${height * 0.2} ${width * 0.5} ${height * 0.2}`,
      '#ffffff',
      7,
      0.75,
    ),
  ].join('');

/**
 * The same curve is drawn twice, 12 wide and then 5.5, which leaves a dark rim of 3.25 on either
 * side of the gold. Change the curve in both lines.
 */
const clockHandle = [
  line('M10 38C12 12 40 6 67 6C94 6 122 12 124 38', clockLine, 12),
  line('M10 38C12 12 40 6 67 6C94 6 122 12 124 38', '#ffc640', 5.5),
  edged(box(54, 14, 26, 26, 8), lit('#ffd0e4', '#ff6ca8', '#d93a82'), '#9c2460', 5),
].join('');

/** Light that falls through the window onto the bed. */
const moonlight = spread(400, 90, 330, ['#bcd0ff', 0.26], ['#bcd0ff', 0.18], ['#bcd0ff', 0]);
/**
 * The blur softens the straight edges of the beam. The group finds the filter by its id, so the
 * two names must agree and the id must not occur twice in one drawing.
 */
const moonbeam = `<filter id="soft"><feGaussianBlur stdDeviation="13"/></filter><g filter="url(#soft)">${fill('M356 52H444L660 262L520 366L428 300z', moonlight)}</g>`;

/** What the child looks for in the dark shines by itself: the dream, Tivvy's face, and the dial of her alarm clock. */
const lights = spots('518 76 170 150 0.95, 612 192 96 86 0.9, 755 328 42 42 0.55').map(([x, y, wide, high, strength]) =>
  fill(
    oval(x, y, wide, high),
    around('#000000', strength, ['#000000', strength * 0.9], ['#000000', strength * 0.45], ['#000000', 0]),
  ),
);
/**
 * In a mask, white keeps what it covers and black takes it away. At a strength of 0.95 only about
 * a twentieth of the veil is left in the middle of a light, and towards the rim it returns
 * gradually. The white box must be as large as the veil, or the night would be missing at the
 * edges.
 */
const unlit = `<mask id="unlit">${fill(box(-20, -20, 840, 520), '#ffffff')}${lights.join('')}</mask>`;

/** Night: a blue veil, thinner about window and bed, where the moon shines, and thicker over the lamp, which is off. */
function darkness(): string {
  // The box reaches past the picture, which covers about -8 to 807 across and -4 to 485 down on
  // the stage, so no unveiled strip appears at its border.
  const veil = fill(
    box(-20, -20, 840, 520),
    spread(
      560,
      180,
      660,
      ['#4a5ad0', 0.44],
      ['#3f4cc4', 0.56],
      ['#323cb2', 0.66],
      ['#272c9c', 0.72],
      ['#20248a', 0.76],
    ),
  );
  // Only the veil goes through the mask; the moonbeam and the shading of the lamp are laid over it
  // unmasked. The lampshade is thus darkened twice: where the veil covers 0.5, the two together
  // cover 1 - 0.5 × 0.4 = 0.8. The shading around the lamp ends at y 270, above the light on the
  // clock's dial, which begins at 286.
  return [
    `${unlit}<g mask="url(#unlit)">${veil}</g>`,
    moonbeam,
    fill(lampShade, '#3a44b4', 0.6),
    fill(oval(764, 150, 120), around('#3a44b4', 0.3)),
  ].join('');
}

/**
 * Bells and rockers get their size twice, once for the picture and once for the shape, and the two
 * must agree. The second bell is mirrored about x 0 and then moved right by its full width of 107,
 * or it would lie outside its picture. The larger remote is stretched by 238 / 158 and 65 / 43, so
 * that it fills its picture exactly.
 */
export default {
  _136: picture(158, 43, remoteControl()),
  _55: picture(238, 65, at(0, 0, { scale: [238 / 158, 65 / 43] }, remoteControl())),
  Bitmap248: picture(122, 39, groundShadow(61, 20, 60, 18, 0.55)),
  _44: picture(322, 112, tablet()),

  _137: picture(75, 113, airFreshener()),
  _138: picture(55, 68, [
    edged('M4 58C2 30 18 6 50 5C53 34 38 60 10 62z', lit('#d4ffc4', '#6fd06a', '#2f9a56'), '#1f6b3a', 6),
    line('M12 54C20 38 30 24 42 14', '#eaffd8', 4, 0.8),
  ]),
  Bitmap44: picture(18, 19, edged(oval(9, 9.5, 7), lit('#ffd0c8', '#ff5a5a'), '#a52f42', 2.5)),
  Bitmap43: picture(9, 10, fill(oval(4.5, 5, 4.4), '#eaffd0'), fill(oval(4.5, 5, 3.2), '#3fe06a')),
  // Scent, with blossoms in it
  Bitmap42: picture(89, 33, [
    line('M10 25C24 6 65 6 79 25', '#ffffff', 10, 0.55),
    blossom(13, 23, 8, '#ff9cc8', '#ffe27a'),
    blossom(44.5, 11, 9.5, '#ff86b8', '#ffe27a'),
    blossom(76, 23, 8, '#ffb4d6', '#ffe27a'),
  ]),

  _141: picture(161, 152, wallPlate),
  _139: picture(46, 79, rocker(46, 79, true)),
  _140: picture(36, 77, rocker(36, 77, false)),

  _144: picture(242, 254, clockBody()),
  _142: picture(101, 86, bell(101, 86)),
  _143: picture(107, 93, at(107, 0, { scale: [-1, 1] }, bell(107, 93))),
  Bitmap45: picture(134, 44, clockHandle),
  _145: picture(84, 28, edged('M10 5C4 5 4 17 10 17H58L62 24L80 11L62 3L58 7z', '#7a3fc0', '#4a2280', 3)),
  _146: picture(134, 21, edged('M4 11L24 5H126C132 5 132 17 126 17H24z', '#7a3fc0', '#4a2280', 3)),

  _717: picture(700, 550, [
    asShown(
      [
        { x: 400.2, y: 235.8, scale: [1.165, 0.89] },
        { x: -350.7, y: -269.5 },
      ],
      darkness(),
    ),
  ]),
} satisfies Pictures;
