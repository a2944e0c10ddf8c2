// Tivvy from the front, put together as the game does it.

import type { Boards, Part, Place } from '../boards.ts';
import { times } from '../drawing.ts';
import { symbol } from '../symbols.ts';

const mirror = (place: Place): Place => ({ ...place, skewY: 180 });

/** What she wears and shows. Each is a list of parts, so that a picture of another outfit can be tried on her. */
export interface Look {
  hair?: Part[];
  dress?: Part[];
  thigh?: Part[];
  leg?: Part[];
  foot?: Part[];
  eyes?: Part[];
  mouth?: Part[];
  hand?: Part[];
  forearm?: Part[];
}

const ownHair: Part[] = [['Tivvydee', { x: -86.1, y: -73.6, scaleX: 0.454, scaleY: 0.471 }]];

const openEyes: Part[] = [symbol('Eyefrontblink')];

/** The whole figure, from back to front; its origin lies at her chest. */
export function heroine(look: Look = {}): Part[] {
  const {
    hair = ownHair,
    dress = [['_280', { x: -80, y: -42, scale: 0.671 }]],
    thigh = [['_151', { x: -31, y: -26, scale: 0.3 }]],
    leg = [['_152', { x: -19, y: -30, scale: 0.3 }]],
    foot = [
      ['Bitmap34', { x: -4, y: -7.8, scale: 0.5 }],
      ['Bitmap277', { x: -6, y: -7, scale: 0.5 }],
    ],
    eyes = openEyes,
    mouth = [['_2', { x: -30, y: -13, scale: 0.3 }]],
    hand = [['_8', { x: -13, y: -15, scale: 0.3 }]],
    forearm = [['_7', { x: -13, y: -27, scale: 0.3 }]],
  } = look;
  const upperArm = '_148';
  return [
    ['_18', { x: -69, y: 216, scale: 0.512 }],
    [thigh, { x: -17.8, y: 141.7, scaleX: 1.215, scaleY: 1.19, skewX: -27.9, skewY: -33.8 }],
    [leg, { x: -33.5, y: 164.7, scaleX: 1.053, scaleY: 1.055, skewX: -5.2, skewY: -6.6, pivotX: -9.5, pivotY: -28.4 }],
    [thigh, { x: 17.8, y: 142.6, scaleX: 1.215, scaleY: 1.19, skewX: 27.9, skewY: -146.2 }],
    [leg, { x: 33.5, y: 165.6, scaleX: 1.053, scaleY: 1.055, skewX: 5.2, skewY: -173.4, pivotX: -9.5, pivotY: -28.4 }],
    [foot, { x: -37.1, y: 215.8, scale: 1.205, turn: 22 }],
    [foot, { x: 37.8, y: 215.8, scale: 1.23, skewX: -22, skewY: 158 }],
    [
      [[upperArm, { x: -13, y: -23, scale: 0.3 }]],
      { x: -34.9, y: 30.2, skewX: 18.1, skewY: 13.8, pivotX: 9.7, pivotY: -27.9 },
    ],
    [
      [[upperArm, { x: 13.5, y: -29.1, scaleX: 0.3, scaleY: 0.317, skewX: 1.3, skewY: 180 }]],
      { x: 35.8, y: 36.5, skewX: -21.6, skewY: -18.3, pivotX: -7.9, pivotY: -25.9 },
    ],
    [[['_4', { x: -38, y: -42, scale: 0.443 }]], { x: -4.1, y: 41.4, scaleX: 1.172, scaleY: 1.051 }],
    [dress, { x: -0.1, y: 64.4, scale: 0.99 }],
    [forearm, { x: -63.9, y: 71.6, pivotX: -0.1, pivotY: -26.7 }],
    [forearm, mirror({ x: 61.7, y: 71.6, pivotX: -0.1, pivotY: -26.7 })],
    [hand, { x: -57, y: 118.1, skewX: -14.1, skewY: 165.9, pivotX: 6.2, pivotY: -14.3 }],
    [hand, { x: 55.3, y: 112.9, pivotX: 6.3, pivotY: -14.2 }],
    [
      [
        ['_317', { x: -95, y: -90, scale: 0.67 }],
        [hair, { x: -3.6, y: -12.4, scaleX: 1.479, scaleY: 1.415 }],
      ],
      { y: -81.5, scale: 0.966 },
    ],
    [mouth, { x: -1.9, y: -4.3, scale: 0.966 }],
    [eyes, { x: 4.3, y: -56.9, scale: 1.387 }],
  ];
}

const forearm: Part = [[['_7', { x: -13, y: -27, scale: 0.3 }]], { ...mirror({}), pivotX: 6.9, pivotY: 19.7 }];

/** Each hand on its forearm, in the order of the hand library: its frame, its picture and where that lies. */
const hands: readonly (readonly [
  frame: number,
  picture: string,
  x: number,
  y: number,
  scale?: number,
  turn?: number,
])[] = [
  [0, '_8', -13, -15],
  [1, '_179', -20, -16],
  [2, '_258', -15, -16],
  [3, '_257', -16, -15],
  [4, '_255', -15, -15],
  [5, '_178', -16, -21],
  [6, '_336', 0, 14, 0.3, -90],
  [7, '_263', -2, 26.3, 0.3, -90],
  [8, '_264', 0, -17],
  [9, '_259', -2, -10],
  [10, '_174', 0, -10],
  [11, '_16', -4, -16],
  [12, '_157', -11, -13],
  [13, '_338', -9, -16],
  [14, '_340', -13, -17],
  [15, '_156', -19, -17],
  [16, '_333', -11, -15],
  [17, '_339', -10, -21],
  [18, '_158', -6, -20],
  [20, '_161', -17, -13],
  [21, '_346', -2, -10],
  [22, 'efwe', 1, -18, 0.205],
  [26, '_576', 0, -17],
  [28, '_265', -5, -11],
  [30, '_319', -16, -14],
  [33, 'Hand4456', -11, -17, 0.204],
];

const numbered = (first: number, last: number) =>
  times(Math.abs(last - first) + 1, (i) => `Bitmap${first + i * Math.sign(last - first)}`);

const mouthSets: readonly (readonly [scale: number, ...pictures: string[]])[] = [
  [0.33, '_2', ...numbered(316, 321)],
  [0.439, 'Bitmap328', ...numbered(322, 327)],
  [0.306, ...numbered(335, 329)],
  [0.3, ...numbered(342, 336)],
  [0.3, ...numbered(349, 343)],
  [0.3, ...numbered(350, 356)],
  [0.3, '_81', ...numbered(362, 357)],
  [0.3, '_368', '_78', '_456', '_70', '_261', '_262', '_345'],
];

const faces: readonly (readonly [eyes: Part[], mouth: Part[]])[] = [
  [openEyes, [['_12', { x: -41, y: -18, scale: 0.439 }]]],
  [[symbol('Eyefrontblink', () => {}, 4)], [['_81', { x: -28, y: -12, scale: 0.3 }]]],
  [[symbol('Eyefrontblink', () => {}, 6)], [['_2', { x: -30, y: -13, scale: 0.3 }]]],
  [[symbol('Eyefrontblinktense')], [['_14', { x: -22, y: -12, scale: 0.306 }]]],
];

/** Her legs in stocking 2 to 9, without a skirt over them. */
const stockings: readonly (readonly [thigh: Part, leg: Part, sock: Part])[] = [
  ['Bitmap56', -0.8, -1.8],
  ['Bitmap64', -0.7, -2],
  ['Bitmap65', 0.2, -3.6],
  ['Bitmap281', 0, 0],
  ['Bitmap282', 0, -1.8],
  ['Bitmap283', 0, 0],
  ['Bitmap284', 0, 0],
  ['Bitmap285', 0.3, -1.7],
].map(([sock, x, y], i) => [
  [`_${701 + i}`, { x: -17, y: -41.5, scaleX: 0.255, scaleY: 0.239, skewX: 29.9, skewY: 31.8 }],
  [`_${709 + i}`, { x: -18.8, y: -28.3, scale: 0.283, skewX: 5.1, skewY: 5.1 }],
  [[[sock as string, { x: x as number, y: y as number, scale: 0.5 }]], { x: 10.2, y: 8.7, pivotX: 15.6, pivotY: 15.1 }],
]);

const ribbonHand: Part[] = [
  ['_323', { x: 2, y: -15, scale: 0.3 }],
  ['_321', { x: -4.3, y: 86.1, scale: 0.445, turn: -83.8 }],
  ['_322', { x: -1, y: -5, scale: 0.3 }],
];

export default {
  heroine: { width: 340, height: 480, origin: [170, 210], parts: heroine() },
  'heroine-faces': {
    width: 1080,
    height: 270,
    parts: faces.map(([eyes, mouth], i): Part => [heroine({ eyes, mouth }), { x: 130 + i * 270, y: 200 }]),
  },
  'heroine-stockings': {
    width: 960,
    height: 270,
    parts: stockings.map(
      ([thigh, leg, sock], i): Part => [
        heroine({ thigh: [thigh], leg: [leg], foot: [sock], dress: [], hand: [], forearm: [] }).slice(0, 7),
        { x: 60 + i * 120, y: -90, scale: 1.3 },
      ],
    ),
  },
  'heroine-hands': {
    width: 560,
    height: 430,
    parts: [
      ...hands.map(([, picture, x, y, scale = 0.3, turn = 0], i): Part => {
        const place: Part = [[[picture, { x, y, scale, turn }]], { pivotX: 6.3, pivotY: -14.2 }];
        return [[forearm, place], { x: 50 + (i % 9) * 58, y: 60 + Math.floor(i / 9) * 130 }];
      }),
      [ribbonHand, { x: 514, y: 320, pivotX: 6.3, pivotY: -14.2 }],
    ],
  },
  // One row an expression: the bare mouth, then the lipsticks it comes in; the last row has no lipsticks.
  'heroine-mouths': {
    width: 720,
    height: 420,
    ground: '#ffdcc2',
    parts: [
      ...mouthSets.flatMap(([scale, ...row], y) =>
        row.map((id, x): Part => [id, { x: 10 + x * 100, y: 5 + y * 50, scale }]),
      ),
    ],
  },
  // Joints have to stay closed however far a limb turns.
  'heroine-joints': {
    width: 640,
    height: 150,
    parts: [-100, -60, -20, 20, 60, 100, 140].map(
      (turn, i): Part => [
        [
          ['_148', { scale: 0.3, pivotX: 28.3, pivotY: 140.2 }],
          [
            [
              ['_7', { scale: 0.3, pivotX: 43, pivotY: 1 }],
              [
                [['_8', { scale: 0.3, pivotX: 64.3, pivotY: 2.7 }]],
                { x: 6.9, y: 46.5, skewX: turn / 3, skewY: turn / 3 + 180 },
              ],
            ],
            { turn },
          ],
        ],
        { x: 60 + i * 88, y: 60 },
      ],
    ),
  },
  // For the sky and the make-up room.
  'heroine-sky': {
    width: 700,
    height: 280,
    parts: [
      ['_1009', { x: 10, y: 10, scaleX: 0.621, scaleY: 0.62 }],
      ['ggg', { x: 180, y: 10, scaleX: 0.698, scaleY: 0.6935 }],
      ['_149', { x: 350, y: 10, scale: 0.61 }],
      ['_150', { x: 389, y: 13, scale: 0.27 }],
      ['_150', { x: 470.4, y: 13, scale: 0.27, skewY: 180 }],
      ['_13', { x: 350, y: 200, scale: 0.447 }],
      ['_153', { x: 470, y: 200, scale: 0.3615 }],
      ['_175', { x: 530, y: 20, scale: 0.449 }],
      ['_176', { x: 640, y: 20, scale: 0.2 }],
      ['Bitmap49', { x: 680, y: 90, scale: 0.3, skewY: 180 }],
    ],
  },
} satisfies Boards;
