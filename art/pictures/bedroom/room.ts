// The room itself: walls, window, floor and all furniture that nobody touches, drawn in the stage's own measure.
import { edged, fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { across, around, downwards, lit } from '../../paints.ts';
import { asShown, at, faded, inside, times } from '../../places.ts';
import { star } from '../../shapes/nature.ts';
import { blossom, box, groundShadow, lampShade, piece } from '../../shapes/room.ts';
import { brass, morningSky, nightSky, window } from '../../shapes/window.ts';
import { daylight } from '../light.ts';
import { bed } from './bed.ts';

/**
 * Shared by the pieces of the television stand, which spread it into their own options and add
 * only a line width, so the feet and the body keep one colour.
 */
const wood = { fill: downwards('#f0bd88', '#d08f5a'), line: '#8a5230' };
const woodTop = lit('#fbdcb0', '#e5ac74');
/**
 * The height at which the back wall meets the floor. Only the stripes in walls() read it; the
 * skirting, the side of the door wall and the floor write their 258 out, so moving the edge means
 * changing those numbers too.
 */
const wallLine = 258;

/**
 * Stripes are 20 wide and start every 40, and a blossom at 206 + i * 40 sits on the middle of
 * each. Odd columns hang 22 lower, half the row step of 44. In the last row they reach y 260,
 * which is why the blossoms come before the skirting here and before floor() in the room. The
 * ground colour runs down to 270, behind the floor, so that no gap opens at 258.
 */
function walls() {
  const stripes = times(16, (i) => fill(box(196 + i * 40, -12, 20, wallLine + 12), '#fff', 0.075));
  const blossoms = times(6, (row) =>
    times(16, (i) => blossom(206 + i * 40, 18 + row * 44 + (i % 2 ? 22 : 0), 6.6, '#fbdcf0', '#fff0b8')),
  ).flat();
  return [
    fill(box(-12, -12, 824, 282), downwards('#a58bd2', '#c4abe6', '#e6cdf0')),
    ...stripes,
    faded(0.5, ...blossoms),
    fill(box(170, 238, 640, 20), downwards('#fffaf4', '#f0d9dc')),
    fill(box(170, 237, 640, 2.6), '#fffdf8'),
    fill(box(170, 255, 640, 3), '#c79bb4', 0.7),
  ];
}

/** The wall with the door stands further into the room than the others. */
function doorWall() {
  // The stripes end at y 345, a little below the top of the skirting at 341, which is painted over
  // their ends.
  const stripes = times(5, (i) => fill(box(-14 + i * 40, -12, 20, 357), '#fff', 0.1));
  // First comes the narrow side of the wall, running back from x 176 to x 214 while its foot
  // climbs from 364 to 258. Its skirting shrinks with the distance, from 22 high in front to 18 at
  // the back. A shadow then fades out on the back wall up to x 250. The front face follows, and
  // the pale strip at 173.5 comes last because it covers the seam between face and side.
  return [
    fill('M176-12H214V258L176 364z', across('#8f74bf', '#a78dd2')),
    fill('M176 342L214 240V258L176 364z', across('#d9bfd6', '#e8d2e2')),
    fill('M214 -12H250V258H214z', across(['#5b3d8c', 0.34], ['#5b3d8c', 0])),
    fill(box(-12, -12, 189, 376), downwards('#b49add', '#d0b8ec', '#eed9f4')),
    ...stripes,
    fill(box(-12, 342, 189, 22), downwards('#fffaf4', '#eed6da')),
    fill(box(-12, 341, 189, 3), '#fffdf8'),
    fill(box(173.5, -12, 4.5, 376), downwards('#e9dbf7', '#fff6fb')),
  ];
}

function floor() {
  // Height above the stage at which all board joints would meet, in the point (400, -280). A
  // larger value makes the joints run more nearly upright.
  const far = 280;
  // Gives the x at height y of a joint that crosses the bottom edge, y 480, at x. For x 0 at the
  // back wall, y 258, the factor is 538 / 760 = 0.708, so the joint stands at 400 - 283 = 117.
  const towards = (x: number, y: number) => 400 + ((x - 400) * (y + far)) / (480 + far);
  // Edges of the board rows. The rows grow from 17 to 45 high towards the viewer, which gives the
  // depth, and the last edge lies below the stage so that no gap shows there.
  const rows = [258, 275, 295, 318, 345, 376, 411, 451, 496];
  // The last edge is left out because it only closes the row above it; that is why rows[row + 1]
  // is there for every row.
  const boards = rows.slice(0, -1).flatMap((top, row) => {
    const bottom = rows[row + 1]!;
    // Boards are 130 wide, measured at the bottom edge. Each row is shifted by 0, 44 or 88, so
    // joints of neighbouring rows do not line up. The tints below are reckoned from i and row
    // instead of drawn by lot, so the floor comes out the same each time: board 0 of row 0 gets
    // the brown at 0.1, board 1 the white at 0, which leaves it plain.
    const joints = times(9, (i) => -140 + i * 130 + (row % 3) * 44);
    return [
      ...joints.map((x, i) =>
        fill(
          `M${towards(x, top)} ${top}L${towards(x + 130, top)} ${top}L${towards(x + 130, bottom)} ${bottom}L${towards(x, bottom)} ${bottom}z`,
          (i * 7 + row * 3) % 4 ? '#fff' : '#b9683a',
          [0.1, 0.0, 0.07, 0.03][(i + row * 2) % 4]!,
        ),
      ),
      line(`M-12 ${bottom}H812`, '#a9663f', 1.1, 0.38),
      ...joints.map((x) => line(`M${towards(x, top)} ${top}L${towards(x, bottom)} ${bottom}`, '#a9663f', 1, 0.34)),
    ];
  });
  // The boards reach beyond the floor on both sides, so they are clipped to the same outline that
  // is filled first. Change both copies together. The two fading strips darken the floor along the
  // foot of each wall and must lie over the boards.
  return [
    fill('M-12 492V364H176L214 258H812V492z', downwards('#d39a74', '#e8b288', '#f6cfa6')),
    inside('M-12 492V364H176L214 258H812V492z', ...boards),
    fill('M214 258H812V284H204z', downwards(['#6d3f62', 0.38], ['#6d3f62', 0])),
    fill('M-12 364H177V384H-12z', downwards(['#6d3f62', 0.36], ['#6d3f62', 0])),
  ];
}

/** Paper stars on a string from the curtain rod to the corner of the room, clear of the makers' mark there. */
function garland() {
  // Each row is a cubic curve: start, two control points and end, as pairs of x and y. The second
  // starts at (652, 50), where the first ends, so the string hangs unbroken.
  const string = [
    [500, 24, 546, 66, 600, 74, 652, 50],
    [652, 50, 700, 76, 760, 74, 812, 46],
  ] as const;
  // One star for each colour, three to a string. A seventh would fall on the same place as the
  // fourth, since its place depends on i % 3.
  const colours = ['#ffd95e', '#ff9cc4', '#9fd8ff', '#b3e8a0', '#ffd95e', '#ff9cc4'];
  // The cubic Bézier formula for one coordinate, t running from 0 to 1. It must match the C
  // command that draws the string, or the stars leave it.
  const on = (t: number, from: number, bend: number, turn: number, to: number) =>
    from * (1 - t) ** 3 + 3 * bend * t * (1 - t) ** 2 + 3 * turn * t ** 2 * (1 - t) + to * t ** 3;
  return [
    ...string.map(([x, y, ...rest]) => line(`M${x} ${y}C${rest.join(' ')}`, '#8466b4', 1.4)),
    ...colours.map((fill, i) => {
      const [x1, y1, x2, y2, x3, y3, x4, y4] = string[i < 3 ? 0 : 1];
      // Gives 0.2, 0.51 and 0.82, so the stars keep away from the ends of the string.
      const t = 0.2 + (i % 3) * 0.31;
      // The added 6 hangs the star below the string. The second star, at t 0.51 on the first
      // string, lands at about (575, 62 + 6).
      return at(on(t, x1, x2, x3, x4), on(t, y1, y2, y3, y4) + 6, edged(star(8.5), fill, '#fff8f0', 1.5));
    }),
  ];
}

function shelf() {
  // Grows upwards from foot, which is the top of the shelf board unless given. The parameter line
  // is a colour here and hides the drawing function of that name.
  const book = (x: number, height: number, width: number, colour: string, line: string, foot = 92) => [
    edged(box(x, foot - height, width, height, 1.6), colour, line, 1.2),
    fill(box(x + 1.6, foot - height + 5, width - 3.2, 2.4, 0.5), '#fff6d8', 0.8),
  ];
  // The leaning book is drawn with its foot at 0 and then moved to (265, 92), so that it tilts
  // about its foot. The dancer is built from the legs up: the skirt covers the top of her legs,
  // and the hair comes after the head.
  return [
    groundShadow(268, 112, 50, 12, 0.22),
    ...book(232, 30, 9, across('#8fd0f5', '#5aa2dc'), '#3a72a8'),
    ...book(241.6, 26, 8, across('#ffb1cf', '#ec6fa2'), '#b0487a'),
    ...book(250, 32, 9, across('#b9e6a2', '#74bf6a'), '#467f44'),
    at(265, 92, { turn: 14 }, ...book(-4, 27, 8, across('#ffe08a', '#eeb040'), '#a8721c', 0)),
    // a music box with a little dancer on top
    edged('M279 92V80C279 77 305 77 305 80V92z', downwards('#e8c8ff', '#a97bdc'), '#6d4a9e', 1.3),
    edged(oval(292, 78.5, 13, 3.4), '#f7e8ff', '#6d4a9e', 1.1),
    line('M292 77V70', '#f3c3a6', 1.8),
    edged(
      'M292 61C285 66 283 69 281 71C286 74 298 74 303 71C301 69 299 66 292 61z',
      downwards('#ffeaf4', '#ff93bf'),
      '#c9447f',
      1,
    ),
    line('M291 62C286 56 286 50 291 46M293 62C298 56 298 50 293 46', '#f3c3a6', 1.4),
    edged(oval(292, 56.5, 4), '#ffe0c8', '#b9694c', 0.9),
    fill('M288 56C288 51 296 51 296 56C294 53.6 290 53.6 288 56z', '#7a4428'),
    fill(oval(292, 51.6, 1.7), '#7a4428'),
    edged('M224 92H314V99H224z', downwards('#f9cf9c', '#c98651'), '#8a5230', 1.4),
    edged('M236 99C236 106 240 108 246 108V99zM302 99C302 106 298 108 292 108V99z', '#b87546', '#8a5230', 1.2),
  ];
}

function televisionStand() {
  // x is the left edge. The doors at 196 and 257 leave a gap of 5, and the two knobs sit 8 to
  // either side of its middle, 254.5.
  const door = (x: number) => [
    edged(box(x, 270, 56, 58, 6), lit('#ffdcae', '#dea16a'), '#9c6238', 1.3),
    blossom(x + 28, 298, 11, lit('#ffc6dd', '#f987b4'), '#fff0b0'),
  ];
  // The feet come before the body, which hides their upper ends, and the top board covers the
  // upper edge of the body. The last shadow falls on the board, so it must follow it.
  return [
    groundShadow(254, 342, 88, 13, 0.5),
    piece(box(192, 334, 14, 12, 4), { ...wood, width: 1.4 }),
    piece(box(302, 334, 14, 12, 4), { ...wood, width: 1.4 }),
    piece(box(187, 250, 134, 88, 5), { ...wood, width: 1.6 }),
    ...door(196),
    ...door(257),
    edged(oval(246.5, 299, 3.4), brass, '#a8680f', 1),
    edged(oval(262.5, 299, 3.4), brass, '#a8680f', 1),
    edged(
      'M196 206H310C312 206 313 207 314 209L326 249C327 255 325 259 321 259H187C182 259 180 255 181 250L191 209C192 207 194 206 196 206z',
      woodTop,
      '#8a5230',
      1.6,
    ),
    line('M183 251H325', '#fff0d6', 1.6, 0.75),
    groundShadow(243, 226, 66, 20, 0.4, '#6d3a22'),
  ];
}

/** Sits on the floor, where nobody ever stands before it. The door covers what lies above its sill. */
function teddy(x: number, y: number) {
  const fur = { fill: lit('#f3c894', '#d99a5c', '#b87540'), line: '#8a5230', width: 1.3 };
  const light = { fill: '#ffe6c4' };
  // The shadow takes x and y itself, because it lies outside the group that is moved there. Arms
  // and ears come before body and head, which cover where they join; the feet come last, in front
  // of the body.
  return [
    groundShadow(x + 1, y + 17, 27, 6.5, 0.45),
    at(x, y, [
      at(-16, -2, { turn: 28 }, piece(oval(0, 0, 5.5, 9), fur)),
      at(16, -2, { turn: -28 }, piece(oval(0, 0, 5.5, 9), fur)),
      piece(oval(0, 2, 14, 15), fur),
      piece(oval(0, 4, 8.5, 9.5), light),
      piece(oval(-12, -31, 6), fur),
      piece(oval(12, -31, 6), fur),
      fill(oval(-12, -31, 3), '#ffb9c4'),
      fill(oval(12, -31, 3), '#ffb9c4'),
      piece(oval(0, -21, 16.5, 14.5), fur),
      piece(oval(0, -16, 7.5, 5.6), light),
      fill(oval(0, -18.6, 2.8, 2), '#6a3a22'),
      line('M0 -17V-14.6M-3.4 -14.4C-2 -12.6 0 -13 0 -14.6C0 -13 2 -12.6 3.4 -14.4', '#6a3a22', 1.1),
      fill(oval(-6.8, -22, 1.9), '#4a2616'),
      fill(oval(6.8, -22, 1.9), '#4a2616'),
      fill(oval(-7.4, -22.7, 0.7), '#fff'),
      fill(oval(6.2, -22.7, 0.7), '#fff'),
      fill(oval(-11, -17, 3, 2), '#ff9a97', 0.6),
      fill(oval(11, -17, 3, 2), '#ff9a97', 0.6),
      edged(
        'M0 -7C-5 -12 -11 -11 -10 -6C-10 -2 -4 -3 0 -7C4 -3 10 -2 10 -6C11 -11 5 -12 0 -7z',
        lit('#bfe6ff', '#6fb0ec'),
        '#3f78b4',
        1.1,
      ),
      piece(oval(-10, 14, 6.4), fur),
      piece(oval(10, 14, 6.4), fur),
      piece(oval(-10, 14, 3.4), light),
      piece(oval(10, 14, 3.4), light),
    ]),
  ];
}

function rug() {
  const stitches = times(44, (i) => {
    const angle = (i / 44) * Math.PI * 2;
    return fill(oval(424 + 149 * Math.cos(angle), 425 + 31 * Math.sin(angle), 3.2, 1.5), '#fff');
  });
  // The half step keeps the scallops even on both sides of each axis. Front and back they stand
  // 172 * 0.157 = 27 apart, just under their width of 29, so fewer of them would leave gaps.
  const scallops = times(40, (i) => {
    const angle = ((i + 0.5) / 40) * Math.PI * 2;
    return edged(oval(424 + 172 * Math.cos(angle), 425 + 40 * Math.sin(angle), 14.5, 5.4), '#fff0f6', '#e79fc0', 1);
  });
  // The scallops are centred on the rim of the rug and lie under it, so only their outer halves
  // show.
  return [
    groundShadow(424, 431, 196, 50, 0.3),
    ...scallops,
    edged(oval(424, 425, 172, 40), around('#ffeef6', 1, '#ffcfe3', '#fb9fc6'), '#d8699a', 1.5),
    ...stitches,
    fill(oval(424, 425, 112, 22), '#fff6fa', 0.5),
  ];
}

/**
 * The switch changes the colours of the shade and nothing else; the glow on the wall is lamplight,
 * which room() adds by itself. The pole ends at y 348, behind the top of the bedside table, which
 * has to be painted later.
 */
function floorLamp(on: boolean) {
  return [
    edged(box(761.5, 178, 5, 170, 2), across('#ffe9a0', '#d9952e'), '#a8680f', 1.1),
    edged(
      lampShade,
      on ? downwards('#fffbe2', '#ffeaa0', '#ffc96a') : downwards('#fffaf0', '#fdeccf', '#f2d3ae'),
      '#d08c34',
      1.6,
    ),
    line('M754 123L746 181M764 123V181M774 123L782 181', '#f0b860', 1.2, 0.7),
    ...times(8, (i) => edged(oval(733 + i * 8.9, 183, 4.5), '#ffb3cf', '#d0698f', 1)),
    line('M780 184V204', '#c98a2e', 1.1),
    at(780, 208, edged(star(5.2), '#ffe07a', '#b4741e', 1)),
  ];
}

/** The round bedside table in front, with room for clock and tablet. */
function bedsideTable() {
  // Nine folds from x 668 to 852. Each starts lower towards the middle, from 404 at the ends to
  // 418, following the round rim, so that the lace painted afterwards hides the upper ends.
  const folds = times(9, (i) => 668 + i * 23);
  return [
    groundShadow(756, 470, 122, 26, 0.5),
    edged(
      'M650 380C650 420 656 450 662 492H860V380z',
      across('#8d7ccf', '#b3a3ea', '#9483d6', '#7766b8'),
      '#594a96',
      1.7,
    ),
    ...folds.map((x, i) =>
      line(
        `M${x} ${404 + Math.sin((i / 8) * Math.PI) * 14}C${x - 3} 430 ${x + 3} 460 ${x - 2} 482`,
        i % 2 ? '#6a5aae' : '#b9abec',
        3,
        0.5,
      ),
    ),
    // lace edge under the table top
    ...times(17, (i) => {
      // Runs from the left end round the front to the right: i 0 gives (651, 382), i 8 gives (757,
      // 425) and i 16 gives (863, 382). The back half is left out, as the table top would hide it.
      const angle = Math.PI - (i / 16) * Math.PI;
      return edged(oval(757 + 106 * Math.cos(angle), 382 + 43 * Math.sin(angle), 8.5), '#fff6fb', '#c9a6d8', 1.2);
    }),
    edged(oval(757, 377, 108, 44), lit('#e9ddff', '#c7b4f0', '#a48fdd'), '#7462b4', 1.7),
    piece(oval(757, 376, 97, 37.5), { line: '#f4ecff', width: 1.5, opacity: 0.8, dash: '1 6' }),
  ];
}

function balletShoes() {
  // One shoe about its own middle, used twice with different turns.
  const shoe = [
    edged(
      'M-20 2C-22 -5 -14 -8 -6 -6C2 -4 10 -4 17 -2C23 0 22 6 16 7C6 9 -8 9 -15 8C-18 7 -19 5 -20 2z',
      lit('#ffdcea', '#f786b4'),
      '#c4507f',
      1.4,
    ),
    edged('M-16 0C-14 -5 -6 -5 0 -2C-3 2 -12 3 -16 0z', '#fff0e2', '#c4507f', 1),
  ];
  // The ribbons come before the shoes, which cover the ends that reach them.
  return [
    groundShadow(226, 437, 36, 9, 0.4),
    line(
      'M206 428C192 420 182 428 190 436C196 442 204 436 198 430M222 420C212 408 226 402 230 410C233 416 226 420 220 416',
      '#f786b4',
      2.2,
    ),
    at(234, 426, { turn: -10 }, ...shoe),
    at(220, 437, { turn: 8 }, ...shoe),
  ];
}

/** Warms the wall about the lamp without dulling its colour. */
const lamplight = `<g style="mix-blend-mode:screen">${fill(oval(764, 150, 230), around('#ffb36b', 0.75, ['#f08a5a', 0.42], ['#c8608a', 0.14], ['#c8608a', 0]))}</g>`;

/** The whole room. In the evening the lamp is on, in the morning the sun shines in. */
const room = (hour: 'evening' | 'morning') => [
  ...walls(),
  groundShadow(398, 120, 104, 98, 0.16),
  ...(hour === 'evening' ? window(...nightSky()) : []),
  ...garland(),
  ...shelf(),
  ...floor(),
  hour === 'evening' ? lamplight : '',
  ...doorWall(),
  ...televisionStand(),
  ...teddy(44, 409),
  ...rug(),
  ...bed(),
  ...balletShoes(),
  daylight(hour),
  // The window stands clear of the sunbeam that falls through it.
  ...(hour === 'morning' ? window(...morningSky()) : []),
  ...floorLamp(hour === 'evening'),
  ...bedsideTable(),
];

/**
 * An 800 by 480 picture at scale 1.02, moved by -8 and -4.8, reaches from -8 to 808 and down to
 * 484.8. The walls and the floor run out to -12, 812 and 492 so that they fill it. The table by
 * itself is moved so that its top edge, y 333, comes to 8; its cloth runs to 167, past the lower
 * edge at 150.
 */
export default {
  bg_01: picture(800, 480, asShown([{ x: -8, y: -4.8, scale: 1.02 }], ...room('evening'))),
  /** Lies over the other when the sun is up. */
  morning: picture(800, 480, ...room('morning')),
  /** By itself, in the bubble in which Tivvy wants to put something there. */
  bedsideTable: picture(224, 150, at(-645, -325, ...bedsideTable())),
} satisfies Pictures;
