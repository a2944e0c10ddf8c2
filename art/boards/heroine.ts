// Tivvy from the front, put together as the game does it.
import type { Boards, Part, Place } from '../boards.ts';

const mirror = (place: Place): Place => ({ ...place, skew: [0, 180] });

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

const ownHair: Part[] = [['Tivvydee', { x: -86.1, y: -73.6, scale: [0.454, 0.471] }]];

export const eye = (picture: string, place: Place = {}): Part => [
  [[picture, { x: -21.1, y: -22.4, scale: [0.282, 0.267] }]],
  place,
];
const brow: Part[] = [['HD5', { x: -8.6, y: -2.8, scale: [0.115, 0.109], skew: [2, 1.5] }]];
const pupil: Part[] = [['HD4', { x: -10, y: -9.4, scale: [0.225, 0.201] }]];

export const openEyes: Part[] = [
  eye('HD1', { x: -33, y: 0.5 }),
  eye('HD1', mirror({ x: 26.7, y: 0.3 })),
  [pupil, { x: -28.1, y: 9 }],
  [pupil, { x: 21.6, y: 9 }],
  [brow, { x: -29.1, y: -22 }],
  [brow, { x: 22.8, y: -21.9, skew: [1, 181] }],
];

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
    [thigh, { x: -17.8, y: 141.7, scale: [1.215, 1.19], skew: [-27.9, -33.8] }],
    [leg, { x: -33.5, y: 164.7, scale: [1.053, 1.055], skew: [-5.2, -6.6], pivot: [-9.5, -28.4] }],
    [thigh, { x: 17.8, y: 142.6, scale: [1.215, 1.19], skew: [27.9, -146.2] }],
    [leg, { x: 33.5, y: 165.6, scale: [1.053, 1.055], skew: [5.2, -173.4], pivot: [-9.5, -28.4] }],
    [foot, { x: -37.1, y: 215.8, scale: 1.205, turn: 22 }],
    [foot, { x: 37.8, y: 215.8, scale: 1.23, skew: [-22, 158] }],
    [[[upperArm, { x: -13, y: -23, scale: 0.3 }]], { x: -34.9, y: 30.2, skew: [18.1, 13.8], pivot: [9.7, -27.9] }],
    [
      [[upperArm, { x: 13.5, y: -29.1, scale: [0.3, 0.317], skew: [1.3, 180] }]],
      { x: 35.8, y: 36.5, skew: [-21.6, -18.3], pivot: [-7.9, -25.9] },
    ],
    [[['_4', { x: -38, y: -42, scale: 0.443 }]], { x: -4.1, y: 41.4, scale: [1.172, 1.051] }],
    [dress, { x: -0.1, y: 64.4, scale: 0.99 }],
    [forearm, { x: -63.9, y: 71.6, pivot: [-0.1, -26.7] }],
    [forearm, mirror({ x: 61.7, y: 71.6, pivot: [-0.1, -26.7] })],
    [hand, { x: -57, y: 118.1, skew: [-14.1, 165.9], pivot: [6.2, -14.3] }],
    [hand, { x: 55.3, y: 112.9, pivot: [6.3, -14.2] }],
    [
      [
        ['_317', { x: -95, y: -90, scale: 0.67 }],
        [hair, { x: -3.6, y: -12.4, scale: [1.479, 1.415] }],
      ],
      { y: -81.5, scale: 0.966 },
    ],
    [mouth, { x: -1.9, y: -4.3, scale: 0.966 }],
    [eyes, { x: 4.3, y: -56.9, scale: 1.387 }],
  ];
}

export default {
  heroine: { width: 340, height: 480, origin: [170, 210], parts: heroine() },
  'heroine-face': { width: 280, height: 250, origin: [140, 210], parts: heroine() },
} satisfies Boards;
