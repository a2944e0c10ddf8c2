// The television set, its screen switched off, and the fairy channel: Dazoz, in pieces, tap-dancing on her stage.
import { edged, fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { around, downwards, lit, spread } from '../../paints.ts';
import { dazoz } from '../../palette.ts';
import { anchored, asShown, at, inside, type Placing, spots } from '../../places.ts';
import { foot, limb, slipper, trunk } from '../../shapes/body.ts';
import { balletDress } from '../../shapes/gowns.ts';
import { hand, handPoses } from '../../shapes/hands.ts';
import { star } from '../../shapes/nature.ts';
import { box, leaning } from '../../shapes/room.ts';
import { singing } from '../fairies/dazoz.ts';

/**
 * Placings of the set, handed to asShown as one chain. The first is used again for Bitmap2_1,
 * ahead of that picture's own two, so that set and stage are reckoned from the same place.
 * Changing it moves both.
 */
const television: Placing[] = [
  { x: 247.9, y: 186.6, scale: 0.997 },
  { x: -69.3, y: -51.5, scale: 0.425 },
];

// An old-fashioned box turned towards the bed: screen on the right, its side on the left, seen from a little above.
function set(): string {
  // Used twice, to paint the screen and to clip the reflections to it. Its middle is about (260,
  // 198), the point about which danceFloor is laid out and leaned, so a glass that moves or tilts
  // needs danceFloor changed with it.
  const glass =
    'M227.5 184C227.5 180 229.5 177.5 233 176.6L286 163C290 162 292.5 164.5 292.5 168.5V211C292.5 215 290.5 217.5 286.5 218.5L233.5 232C229.5 233 227.5 231 227.5 227z';
  // Also fills the silhouette under the three faces, so that the slits between their rounded
  // corners look like part of the outline and let nothing behind show through.
  const edge = '#1d7a80';
  // Painted from back to front: feet, silhouette, top, side, front, then the glass with its
  // reflections. The front comes after top and side because it covers the edges where they meet
  // it. The bright lines along the edges come last, or the faces would hide them.
  return [
    edged('M186 216L188 222L194 223L195 217zM286 224L288 229L294 228L294 219z', '#d98a3c', '#8a5230', 1.3),
    fill('M183 156L262 136L300 152V216L226 237L182 212z', edge),
    // top, side and front
    edged(
      'M183 158C181 155 183 152 187 150L256 137C260 136 264 136 267 138L297 149C301 151 301 154 298 156L222 174C219 175 216 174 213 173z',
      lit('#eafffa', '#aef3e6', '#7fe0d4'),
      edge,
      1.5,
    ),
    edged(
      'M182 156L219 174C221 175 222 177 222 180L222 232C222 236 220 237 216 235L185 214C182 212 181 210 181 206V158z',
      lit('#5fd0c6', '#36aca8', '#227f88'),
      edge,
      1.5,
    ),
    edged(
      'M222 180C222 176 224 174 228 173L294 155C298 154 301 156 301 160V212C301 217 299 219 295 220L229 236C225 237 222 236 222 232z',
      lit('#d8fff6', '#7fe6d8', '#34b8b2'),
      edge,
      1.5,
    ),
    line('M188 153L256 140', '#ffffff', 2, 0.8),
    line('M190 176L212 189M190 183L212 196M190 190L212 203', '#166a70', 2, 0.65),
    edged(glass, spread(236, 174, 84, '#8f93d8', '#4d5099', '#2b2c68', '#20204e'), '#17666c', 1.8),
    inside(glass, [
      fill('M238 160H256L232 240H214zM262 156H268L244 236H238z', '#ffffff', 0.16),
      fill(oval(284, 216, 20, 12), '#7a7fd0', 0.18),
    ]),
    line('M226 206V180C226 177 228 176 230 175.5L262 167', '#ffffff', 1.5, 0.9),
    fill(oval(297, 206, 1.7), '#ff6c8f'),
  ].join('');
}

/** Dazoz's stage, as it lies behind the glass: (0, 0) is the middle of the screen, and everything leans with it. */
const danceFloor = leaning(260, 197.5, -13.5, [
  fill(box(-50, -48, 100, 96), downwards('#5a35a8', '#a866e0', '#f3a6e6')),
  ...[-24, 4, 32].map((turn) => at(4, -44, { turn }, fill('M0 0L-8 90H8z', '#fff6cc', 0.2))),
  fill(oval(7, 27, 38, 11), '#7a3cc4'),
  fill(oval(7, 25.5, 34, 8), around('#ffe9ff', 1, '#e9a8f6')),
  ...spots('-26 -10, 27 2, -24 9, -12 -20').map(([x, y]) => at(x, y, fill(star(3.6), '#ffe25a', 0.9))),
]);

/**
 * The head is the one exported by the fairy's own pictures, so a change to her face or hair there
 * shows here too. Most limbs start at (0, 0), the joint they turn on, and the pair in front of the
 * scale says where that point lies in the picture. For _132 the limb ends at 27 + 9.5 = 36.5,
 * which at 0.3 takes about 122; with the 48 above the joint that makes 170 of the 173 available. A
 * longer or thicker limb therefore needs a larger picture.
 */
export default {
  tv1111111: picture(291, 240, asShown(television, set())),
  Bitmap2_1: picture(64, 81, [
    asShown(
      [television[0]!, { x: 12, y: 9.9 }, { x: -32, y: -46.7, scale: [1.019, 1.046], skew: [0, 11.1] }],
      danceFloor,
    ),
  ]),

  _135: anchored(247, 247, [121, 119], [0.554, 0.541], at(0, 1.2, { scale: 1.02, turn: 5.5 }, singing)),
  _129_1: anchored(192, 205, [96, 62], 0.445, [
    at(0, 0, { scale: 0.54 }, at(0, -46, trunk()), balletDress(dazoz.dress, dazoz.hair)),
  ]),
  _131: anchored(81, 127, [0, 0], 0.44, limb([25.5, 10, 8], [8, 47, 6], { closed: true })),
  _130_1: anchored(79, 142, [0, 0], 0.44, limb([9.5, 10, 8], [26.5, 54, 6], { closed: true })),
  _134: anchored(67, 69, [13, 2], 0.3, at(0, 0, { scale: [-0.66, 0.66] }, hand(handPoses.loose))),
  _132: anchored(98, 173, [49, 48], 0.3, limb([0, 0, 13], [0, 27, 9.5], { closed: true })),
  _133: anchored(94, 167, [47, 46], 0.3, limb([0, 0, 12.5], [0, 26, 9], { closed: true })),
  _126: anchored(79, 134, [39.5, 2], 0.3, limb([0, 0, 9.5], [0, 31, 7])),
  _127_1: anchored(68, 116, [34, 2], 0.3, limb([0, 0, 8.5], [0, 26, 6.8])),
  _128_1: anchored(81, 75, [42, 2], 0.3, at(0, 0, { scale: 0.66 }, foot(), slipper(dazoz.dress))),
} satisfies Pictures;
