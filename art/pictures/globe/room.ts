// The room of the magic globe, and the evening before its window.
import { radians } from '../../../src/kit/matrix.ts';
import { cord, fill, form, line, oval, type Pictures, picture, shine } from '../../drawing.ts';
import { across, around, downwards, lit, spread } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, faded, inside, times } from '../../places.ts';
import { castle, hill, motes, whiteCloud } from '../../shapes/dreamland.ts';
import { arc, inRoom, ivory, path, wallAt, wallPiece } from '../../shapes/globe.ts';
import { leaf, star } from '../../shapes/nature.ts';
import { box, groundShadow } from '../../shapes/room.ts';

/** What the window leaves free in the wall. */
const opening = 'M443 47V130H576V47z';
/**
 * Runs clockwise, while `opening` runs the other way round. Joined into one path, as for
 * `bggggggg`, they therefore leave a hole at the window under the usual nonzero fill rule.
 */
const everywhere = 'M0 0H800V480H0z';

/**
 * Heights on the wall, counted from the floor at 0. The panels (0.3 to 0.88) and the rows of
 * wallpaper (1.32 to 2.92) have numbers of their own and must stay between these bands.
 */
const skirting = 0.16;
const panelling = 1.02;
const cornice = 3.02;

/** Rows of moons and stars on the wall, closer together where it turns away. */
function wallpaper(): string {
  const moon = fill('M3-5A6 6 0 1 0 3 5A5 5 0 0 1 3-5z', '#fff3c4');
  const rows = [1.32, 1.72, 2.12, 2.52, 2.92];
  return rows
    .flatMap((height, row) =>
      times(19, (i) => {
        // Odd rows are shifted by 4 degrees, half a step, so that their motifs hang between those
        // of the rows above and below.
        const angle = -72 + i * 8 + (row % 2) * 4;
        const [x, y] = inRoom(angle, wallAt, height);
        // The divisor is a depth, greatest straight ahead at angle 0, so motifs towards the sides
        // come out larger.
        const size = 7.2 / (3.48 + wallAt * Math.cos(radians(angle)));
        // Narrows a motif as the wall turns away: full width at angle 0, about 0.45 of it at 72
        // degrees. The 0.2 keeps it from shrinking to a line.
        const turned = Math.cos(radians(angle)) * 0.8 + 0.2;
        return at(x, y, { scale: [size * turned, size] }, (i + row) % 2 ? fill(star(5.4, 4, 0.3), '#ffffff') : moon);
      }),
    )
    .join('');
}

function wall(): string {
  // Each step of 8 degrees holds a panel of 5.4 and leaves a gap of 2.6 to the next. The 21 panels
  // run from -82.7 to 82.7, the same on both sides.
  const panels = times(21, (i) => {
    const from = -84 + i * 8;
    const inner = wallPiece(from + 1.3, from + 6.7, 0.3, 0.88);
    return fill(inner, downwards('#2f9aa2', '#57bdbb')) + line(inner, '#bff3e6', 1.1, 0.7);
  });
  // The order matters. Evening light and dusk tint the wallpaper beneath them; the panelling is
  // painted over that and so needs a dusk of its own. Skirting, ceiling and cornice follow, to
  // cover the edges of what is below.
  return [
    fill(everywhere, downwards('#5b45a8', '#7a61c6', '#9c84dc', '#b29ce6')),
    faded(0.3, wallpaper()),
    // The window's evening light lies on the wall about it, and the far sides of the tower lie in the dusk.
    fill(everywhere, spread(509, 96, 330, ['#ffd9c0', 0.55], ['#ffc0d8', 0.28], ['#c8a8f0', 0.06], ['#c8a8f0', 0])),
    fill(
      everywhere,
      across(['#33236e', 0.62], ['#33236e', 0.2], ['#33236e', 0], ['#33236e', 0], ['#33236e', 0.2], ['#33236e', 0.62]),
    ),
    fill(wallPiece(-88, 88, skirting, panelling), downwards('#2b8791', '#3fa9ac')),
    ...panels,
    fill(
      wallPiece(-88, 88, skirting, panelling),
      across(['#0f3f5c', 0.6], ['#0f3f5c', 0.12], ['#0f3f5c', 0], ['#0f3f5c', 0], ['#0f3f5c', 0.12], ['#0f3f5c', 0.6]),
    ),
    cord(path(arc(wallAt, panelling, -88, 88), false), gold, 4.6, 2.6),
    fill(wallPiece(-88, 88, 0, skirting), downwards('#f2e8ff', '#b9a4e2')),
    line(path(arc(wallAt, skirting, -88, 88), false), gold[2], 1.6),
    fill(`${path(arc(wallAt, cornice, -60, 60), false)}V-20H0z`, downwards('#3d2b82', '#50399c')),
    cord(path(arc(wallAt, cornice, -60, 60), false), gold, 6.5, 4),
  ].join('');
}

/** A half column on the wall. */
function pilaster(angle: number): string {
  const piece = (wide: number, low: number, high: number) =>
    wallPiece(angle - wide, angle + wide, low, high, wallAt - 0.12);
  // Only the x of each edge is kept. The flutes are then set at 28, 50 and 72 per cent of the way
  // between them on the picture, so they stay upright and inside the shaft.
  const [[left], [right]] = [inRoom(angle - 1.7, wallAt - 0.12), inRoom(angle + 1.7, wallAt - 0.12)];
  const flutes = [0.28, 0.5, 0.72].map((part) => left + (right - left) * part);
  const [, low] = inRoom(angle, wallAt, 0.4);
  const [, high] = inRoom(angle, wallAt, 2.8);
  // The shaft runs from 0.3 to 2.9, so its ends disappear under the wider base and capital, which
  // are painted after it.
  return [
    form(piece(1.7, 0.3, 2.9), ['#fdf8ff', '#d9caf6', '#a48cd8', '#6d57ad'], 1.3),
    ...flutes.map((x) => line(`M${x} ${low}V${high}`, '#8a72c4', 1.2, 0.5)),
    form(piece(2.5, 0, 0.34), ivory, 1.3),
    form(piece(2.2, 0.34, 0.44), gold, 1.1),
    form(piece(2.3, 2.76, 2.9), gold, 1.1),
    form(piece(2.7, 2.9, 3.06), ivory, 1.3),
  ].join('');
}

const floorLine = arc(wallAt, 0, -88, 88);
/**
 * Follows the foot of the wall, then closes through points outside the 800 by 480 picture, so that
 * the other sides of the floor never show.
 */
const floorShape = `${path(floorLine, false)}L820 500H-20z`;

/** Marble in rings about the dais. */
function floor(): string {
  // The outer circle runs one way and the inner one back, so that the single path is filled only
  // between them.
  const ring = (inner: number, outer: number) =>
    path([...arc(outer, 0, -180, 180, 90), ...arc(inner, 0, 180, -180, 90)]);
  // `shift` is a part of one step. With 24 joints a step is 15 degrees, so 0.5 turns the inner
  // joints by 7.5 and they do not line up with the outer ones.
  const joints = (count: number, inner: number, outer: number, shift = 0) =>
    times(count, (i) => {
      const angle = (360 / count) * (i + shift);
      return `M${inRoom(angle, inner).join(' ')}L${inRoom(angle, outer).join(' ')}`;
    }).join('');
  const inlays = times(12, (i) => {
    const angle = i * 30 + 15;
    const [x, y] = inRoom(angle, 1.93);
    const near = 1 / (3.48 + 1.93 * Math.cos(radians(angle)));
    // Leaves out the two inlays at 165 and 195 degrees, whose cosine is -0.97. They are the
    // nearest and would be the largest.
    return Math.cos(radians(angle)) < -0.9
      ? ''
      : at(x, y, { scale: [near * 4, near * 1.7] }, fill(star(17, 8, 0.5), gold[1], 0.75));
  });
  // The clip matters for the two dark strokes along the wall: only their lower halves show, as a
  // shadow on the floor that is deeper where they overlap, close to the wall.
  return [
    fill(floorShape, downwards('#8f7fd0', '#b5a5e8', '#d2c5f6', '#e2d9fb')),
    inside(floorShape, [
      fill(ring(2.55, 3.3), '#6fbcc4', 0.34),
      fill(ring(1.62, 2.24), '#ffffff', 0.3),
      fill(ring(1.62, 1.65) + ring(2.19, 2.24), '#e8b44a', 0.85),
      line(joints(24, 2.24, 3.75) + joints(24, 1, 1.62, 0.5), '#6a57b0', 1, 0.28),
      line(path(arc(2.55, 0, -180, 180, 90)) + path(arc(3.3, 0, -180, 180, 90)), '#6a57b0', 1, 0.35),
      ...inlays,
      // Polished: the wall and its light stand upside down in it.
      fill(oval(509, 262, 120, 26), around('#fff0d8', 0.55)),
      fill(
        floorShape,
        across(
          ['#33236e', 0.34],
          ['#33236e', 0.05],
          ['#33236e', 0],
          ['#33236e', 0],
          ['#33236e', 0.05],
          ['#33236e', 0.34],
        ),
      ),
      line(path(floorLine, false), '#2c1d66', 20, 0.16),
      line(path(floorLine, false), '#2c1d66', 9, 0.16),
    ]),
  ].join('');
}

/** Ivory round the opening, gold above it. */
function windowFrame(): string {
  const rays = times(7, (i) => at(509.5, 42, { turn: -90 + i * 30 }, 'M0 0V-27'));
  return [
    groundShadow(510, 96, 104, 66, 0.2, '#33236e'),
    form('M437 42C440 24 472 12 509.5 12C547 12 579 24 582 42z', ['#fff3c4', '#ffc9a8', '#e88fb4', gold[3]], 1.4),
    fill('M484 42A26 17 0 0 1 535 42z', '#fff6d0'),
    line(
      rays
        .map((_, i) => {
          // Spreads seven rays over the half circle, each in the middle of its share: the first at
          // about 13 degrees, the fourth at 90, straight up, the last at about 167.
          const turn = ((i + 0.5) / 7) * Math.PI;
          return `M${509.5 - Math.cos(turn) * 25} ${42 - Math.sin(turn) * 16}L${509.5 - Math.cos(turn) * 70} ${42 - Math.sin(turn) * 29}`;
        })
        .join(''),
      gold[1],
      2,
    ),
    line('M484 42A26 17 0 0 1 535 42', gold[1], 2.2),
    cord('M437 42C440 24 472 12 509.5 12C547 12 579 24 582 42', gold, 5, 2.8),
    fill(`${box(433, 37, 153, 102, 5)}${opening}`, lit('#ffffff', '#f1e6ff', '#c2afe6')),
    line(box(433, 37, 153, 102, 5), '#7d68b4', 1.4),
    line(opening, '#7d68b4', 1.3),
    form(box(426, 134, 167, 10, 4), ivory, 1.3),
  ].join('');
}

/** For the headphones and the music player. */
const shelf = [
  fill('M178 152H346V160Q262 172 178 160z', '#2c1d66', 0.2),
  form(
    'M204 149C204 159 211 164 220 164V149zM290 149C290 159 283 164 274 164V149z',
    ['#eaddff', '#c9b6ee', '#9a83cf', '#6d57ad'],
    1.3,
  ),
  form(box(168, 141, 184, 10, 4), ['#ffffff', '#eaddff', '#b6a0e2', '#6d57ad'], 1.5),
  line('M174 144.5H340', '#ffffff', 1.6, 0.9),
].join('');

/** Long leaves that stand in a tall vase, in two corners. (0, 0) is where they come out of it. */
const leaves = (
  [
    [-58, 78],
    [52, 82],
    [-36, 98],
    [32, 102],
    [-14, 112],
    [10, 116],
  ] as const
).map(([turn, length]) => at(0, 0, { turn }, leaf(length, 22, ['#a4e2cf', '#58b3a8', '#2f8790', '#236d7a'])));

/**
 * Built once when the module loads and kept as a string. The golden rim comes after the body and
 * covers the edge of its mouth.
 */
const vase = (() => {
  const outline = 'M-11-54C-9-46-10-42-16-36C-26-26-26-8-14 0Q0 5 14 0C26-8 26-26 16-36C10-42 9-46 11-54Q0-49-11-54z';
  return [
    groundShadow(2, 0, 38, 8, 0.4, '#2c1d66'),
    form(outline, ['#c3adff', '#8768d6', '#573aa6', '#3b2680'], 1.5),
    cord('M-23-20Q0-13 23-20', gold, 5, 3),
    form('M-13-57Q0-52 13-57V-52Q0-47-13-52z', gold, 1.2),
    shine('M-15-31Q-19-25-18-17', 3, 0.6),
  ].join('');
})();

/** A golden star on its chain, over the door that nobody sees. */
const lantern = (x: number, y: number) =>
  [
    line(`M${x} -5V${y}`, gold[2], 1.4),
    fill(oval(x, y, 34), around('#ffe9a0', 0.5)),
    at(x, y, form(star(12), gold, 1.3)),
  ].join('');

/**
 * The repeated last colour keeps the lower sky plain, so that the change of colours happens higher
 * up, about the window. Castle and glow have their centres within the opening, x 443 to 576 and y
 * 47 to 130.
 */
const evening = [
  fill(everywhere, downwards('#7d8ff0', '#b59cf2', '#ffc0d4', '#ffe2b8', '#ffe2b8', '#ffe2b8', '#ffe2b8', '#ffe2b8')),
  fill(oval(545, 108, 70), around('#fff6d0', 1, ['#ffe2b0', 0.5], ['#ffe2b0', 0])),
  at(470, 74, whiteCloud(46, 0.75)),
  at(548, 66, whiteCloud(34, 0.7)),
  at(526, 118, castle(42, '#f6e6ff', '#cbb2ea', '#d985c0')),
  hill([420, 118, 470, 108, 520, 116, 600, 106], 200, ['#a9dcc4', '#7cc0b4']),
  hill([420, 126, 480, 122, 540, 128, 600, 120], 200, ['#8ed8a0', '#5bb58e']),
].join('');

/**
 * The floor covers the lower end of the wall, and the half columns come after it so that their
 * bases stand in front of both.
 */
const room = [
  wall(),
  floor(),
  pilaster(-46.5),
  pilaster(47),
  windowFrame(),
  shelf,
  lantern(61, 136),
  motes(11, 16, [60, 160], [740, 330], 5),
].join('');

export default {
  bg_02: picture(800, 480, evening),
  bggggggg: picture(800, 480, inside(`${everywhere}${opening}`, room)),
  'plant-leaves': anchored(350, 290, [175, 250], 0.5, leaves),
  'plant-vase': anchored(180, 150, [90, 126], 0.5, vase),
} satisfies Pictures;
