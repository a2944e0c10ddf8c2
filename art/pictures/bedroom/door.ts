// The door, shut and open, and the bathroom behind it.
import { edged, fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { across, around, downwards, lit } from '../../paints.ts';
import { asShown, at, inside, type Placing, spots, times } from '../../places.ts';
import { heart } from '../../shapes/nature.ts';
import { box, groundShadow } from '../../shapes/room.ts';

/**
 * The frame, the shut leaf, the open leaf and the bathroom are drawn in one set of coordinates,
 * that of the stage, and their placings in the export begin with this one. That is what makes them
 * fit together: the shut leaf's picture starts at 112.1 + 0.95 × -53 = 61.75, and its shape is
 * drawn from x 62. Changing the door's place here means redrawing the shapes as well.
 */
const door: Placing = { x: 112.1, y: 206.7, scale: 0.95 };
const gold = lit('#fffbd8', '#ffd23e', '#d98a1c');
const rose = '#b84a7c';

function frame(): string {
  // One outline runs up the outside, over the top and back along the inside, so the opening from x
  // 62 to 158 below y 64 stays unpainted and shows whatever lies behind the frame.
  const surround = 'M49 363V62C49 54 53 50 61 50H159C167 50 171 54 171 62V363H158V64H62V363z';
  return [
    edged(surround, across('#fffdf8', '#f6e4ea', '#fffaf5', '#e9cfe0'), '#b58aa8', 1.5),
    line('M54 361V63C54 58 57 55 62 55H158C163 55 166 58 166 63V361', '#d9b6cc', 1.2, 0.9),
    line('M52 358V62C52 56 55 53 61 53H120', '#ffffff', 1.6),
  ].join('');
}

/**
 * The two panels sit 11 points in from either side of the leaf: 62 + 11 = 73 on the left, and 73 +
 * 74 = 147 = 158 - 11 on the right.
 */
const panel = (x: number, y: number, width: number, height: number) =>
  edged(box(x, y, width, height, 9), lit('#ffe9f2', '#ffb9d5', '#f693be'), '#d9699b', 1.4);

/** Light falls through a heart of glass in the shut door. */
function leaf(): string {
  // The box of 96 by 299 fills the frame's opening exactly. The glow comes before the glass heart
  // so that it shines around it. The glazing bars are drawn twice, broad and pale, then thin and
  // brown, and cut off by a slightly smaller heart so that they stay off the rose outline.
  return [
    edged(box(62, 64, 96, 299, 3), across('#ffd3e4', '#ffabcd', '#f383b1'), rose, 1.5),
    line('M65 360V68H140', '#fff0f7', 2.2, 0.9),
    fill(oval(110, 124, 52, 54), around('#fff3b0', 0.95, ['#ffe9a0', 0.4], ['#ffe9a0', 0])),
    at(110, 130, edged(heart(52), lit('#fffef0', '#ffee9c', '#ffcb55'), rose, 2.2)),
    at(110, 130, [
      inside(heart(50), line('M0-26V26M-26-6H26', '#fff8e8', 3.4), line('M0-26V26M-26-6H26', '#d98a3c', 0.9, 0.7)),
    ]),
    panel(73, 184, 74, 76),
    panel(73, 272, 74, 78),
    at(110, 223, fill(heart(24), '#fff4f9', 0.8)),
    at(110, 312, fill(heart(24), '#fff4f9', 0.8)),
    fill(oval(74, 225, 10, 11), around('#8a2e5c', 0.4)),
    edged(oval(73, 221, 7.5), gold, '#a8680f', 1.6),
    fill(oval(70.6, 218.4, 2.2, 1.7), '#ffffff'),
  ].join('');
}

/** It has swung into the bathroom, so its free edge on the left is further away. */
function openLeaf(): string {
  // Seen at a slant, the leaf is only 52 points wide instead of 96.
  const [hinge, free] = [160, 108];
  const on = (across: number, down: number) => {
    // Top and bottom draw together towards the free edge: at the hinge the leaf runs from 66 to
    // 362, at the free edge from 86 to 338. The middle, on(0.5, 0.5), has top 76 and bottom 350
    // and gives "134 213".
    const [top, bottom] = [66 + 20 * across, 362 - 24 * across];
    return `${hinge + (free - hinge) * across} ${top + (bottom - top) * down}`;
  };
  const sheet = (left: number, right: number, top: number, bottom: number) =>
    `M${on(left, top)}L${on(left, bottom)}L${on(right, bottom)}L${on(right, top)}z`;
  // Panels and the pale strip at the hinge follow the slant through sheet(). The heart and the
  // knob are given in fixed points, so they must be moved by hand if hinge or free changes.
  return [
    edged(sheet(1, 0, 0, 1), across('#f383b1', '#ffabcd', '#ffc6dc'), rose, 1.5),
    edged(sheet(0.06, 0, 0, 1), '#ffe3ef', rose, 1),
    ...spots('0.42 0.65, 0.71 0.94').map(([top, bottom]) =>
      edged(sheet(0.86, 0.18, top, bottom), lit('#ffdcea', '#ffb0cf', '#f08cb8'), '#d9699b', 1.3),
    ),
    edged(
      'M134 157C122 143 120 130 126 124C130 121 133 124 134 128C136 122 141 119 145 123C149 131 144 146 134 157z',
      lit('#fffef0', '#ffee9c', '#ffcb55'),
      rose,
      1.5,
    ),
    edged(oval(113.5, 213, 3.6, 5), gold, '#a8680f', 1.2),
  ].join('');
}

function bathroom(): string {
  // The lowest level joint lies at 62 + 14 × 17 = 300, just above the floor at 302. Joined into
  // one path, the joints are painted in one go, so their half-clear white does not double where
  // they cross.
  const tiles = [...times(15, (i) => `M58 ${62 + i * 17}H174`), ...times(8, (i) => `M${60 + i * 16} 50V302`)].join('');
  // The room is painted from 56 to 178 across and 46 to 372 down, a little beyond its picture on
  // all sides, so no bare edge shows. The floor follows the basin's foot and covers its lower
  // line; the warm light comes last and tints everything.
  return [
    fill(box(56, 46, 122, 326), downwards('#d9fbf6', '#b4ecec', '#8fd6e2')),
    line(tiles, '#ffffff', 1.3, 0.75),
    fill(box(56, 168, 122, 9), '#ff9fc6', 0.85),
    line('M56 172.5H178', '#ffffff', 2, 0.9),
    edged(oval(126, 112, 22, 28), lit('#ffffff', '#dff4ff', '#a9d9f2'), '#d98a3c', 3),
    line('M114 104L124 92M114 116L132 94', '#ffffff', 3, 0.85),
    edged(
      'M108 186H160C162 204 152 214 134 214C116 214 106 204 108 186z',
      lit('#ffffff', '#f2f7ff', '#c6d4ee'),
      '#8fa6cc',
      1.5,
    ),
    edged('M128 214H140L143 302H125z', across('#ffffff', '#cfdcf2'), '#8fa6cc', 1.5),
    line('M132 186V176C132 170 142 170 142 177', '#c98a2e', 3),
    fill('M56 302H178V372H56z', downwards('#ffe6d4', '#ffd0c0')),
    line('M56 318H178M56 340H178M78 302L66 372M102 302L96 372M126 302L126 372M150 302L156 372', '#ffffff', 1.5, 0.8),
    fill(box(56, 46, 122, 326), around('#fff6c8', 0.35)),
  ].join('');
}

/** Behind the tub: the wall with shower head and curtain. Drawn in points of 0.32 by 0.35 pixels of the stage. */
function showerWall(): string {
  // Tiles of 40 by 38 points come out almost square on the stage: 40 × 0.32 = 12.8 by 38 × 0.35 =
  // 13.3 pixels.
  const tiles = [...times(9, (i) => `M8 ${28 + i * 38}H253`), ...times(6, (i) => `M${30 + i * 40} 10V350`)].join('');
  const folds = 'M190 24C196 90 192 170 200 262M214 24C218 100 214 180 224 262M236 24C238 100 236 190 246 258';
  // Shower head and round fitting come after the pipe to hide its two ends, and the curtain comes
  // after the rod it hangs from.
  return [
    edged(box(6, 8, 249, 346, 14), downwards('#cdeffc', '#9cd3f0', '#7dbde4'), '#4f8fc0', 5),
    inside(box(8, 10, 245, 342, 12), line(tiles, '#ffffff', 3.5, 0.55)),
    line('M70 190V66C70 44 112 40 118 62', '#f3b53a', 9),
    edged('M92 70C96 56 142 56 146 70C147 78 91 78 92 70z', gold, '#a8680f', 4),
    ...[104, 119, 134].map((x) => line(`M${x} 90V100M${x} 116V126`, '#ffffff', 5, 0.85)),
    edged(oval(70, 196, 15), gold, '#a8680f', 4),
    line('M4 24H257', '#f3b53a', 8),
    edged(
      'M178 24H257V262C246 272 238 258 228 268C218 276 210 260 200 268C192 272 184 268 180 262C186 180 182 100 178 24z',
      across('#fff6cf', '#ffe08a', '#fff0b4', '#f7c65c'),
      '#c98a2e',
      5,
    ),
    line(folds, '#e0a43e', 4, 0.6),
  ].join('');
}

function tub(): string {
  const bubbles = spots('40 22 15, 66 14 18, 96 20 14, 122 13 17, 150 20 15, 178 14 17, 206 21 14');
  // The bubbles come first so that the rim, from 34 to 50, hides their undersides: the lowest
  // reaches 34 + 15 = 49.
  return [
    ...bubbles.map(([x, y, r]) => edged(oval(x!, y! + 12, r!), lit('#ffffff', '#e6f7ff', '#bfe2f7'), '#8fc0e0', 3)),
    edged(
      'M8 34H247C253 34 254 48 247 50C246 92 232 126 200 128H55C23 126 9 92 8 50C1 48 2 34 8 34z',
      lit('#ffffff', '#ffe3ef', '#ff9fc6'),
      rose,
      5,
    ),
    line('M14 42H200', '#ffffff', 6, 0.9),
    ...[66, 128, 190].map((x) => at(x, 84, fill(heart(26), '#ffffff', 0.85))),
  ].join('');
}

export default {
  _89: picture(164, 429, asShown([door, { x: -68, y: -166, scale: [0.801, 0.771] }], frame())),
  _91: picture(134, 410, asShown([door, { x: -53, y: -156, scale: [0.823, 0.78] }], leaf())),
  _90: picture(92, 428, asShown([door, { x: -7, y: -151, scale: [0.64, 0.74] }], openLeaf())),
  _88: picture(151, 397, [
    asShown([door, { x: 0.3, y: -7.4, scale: [1, 1.076] }, { x: -55, y: -145, scale: 0.775 }], bathroom()),
  ]),
  Bitmap33_1: picture(261, 358, showerWall()),
  _92: picture(255, 132, tub(), at(0, 0, groundShadow(128, 127, 110, 5, 0.3))),
} satisfies Pictures;
