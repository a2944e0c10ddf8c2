// The magic globe's room and the way up through the sky, put together from their pictures.
import type { Boards, Part, Place } from '../boards.ts';
import { placed } from '../shapes/globe.ts';
import { behind, globe, inFront, middle, stage, tivvy } from './globe-room.ts';

/**
 * Whatever is passed stands before the dais and props but behind the table and all that is on it.
 */
const room = (...more: Part[]): Part[] => [...behind(), ...more, ...inFront];

/**
 * At half size the lower picture spans about -27 to 81 and the upper -108 to 21, so they overlap
 * by some 48, with the upper one on top.
 */
const rays = (upper: string, lower: string): Part => [
  [middle(lower, 978, 217, 0.5, { x: 2.7, y: 27 }), middle(upper, 986, 259, 0.5, { x: 2.7, y: -43.7 })],
  placed.dais,
];

const strip = (id: string, x: number, ys: readonly number[], scale: Place['scale']): Part[] =>
  ys.map((y): Part => [id, { x, y, scale }]);

/**
 * The strips start far above the stage and run down it: with the shift of 152.8, the copies of
 * _271 begin at about -452, -28 and 436. What is passed in lies over them but under the plate and
 * Tivvy, so the light of climbInLight falls behind her.
 */
const climb = (...more: Part[]): Part[] => [
  ['_723', { x: -16, y: -9.1 }],
  middle('Bitmap92', 327, 711, 1, { x: 394.7, y: 296.1, scale: [0.941, 0.867] }),
  [
    [
      ...strip('_271', -75, [-604.9, -180.4, 283], [0.863, 0.587]),
      ...strip('_270', 431, [-572.9, -148.4, 315], [0.871, 0.49]),
    ],
    { x: 101.4, y: -147.2 + 300, scale: [1.255, 1] },
  ],
  [[...strip('_272', 177, [-710, -265, 237], [0.9, 0.594])], { x: 123.2, y: -147.2 + 300 }],
  ...more,
  middle('_331', 517, 171, [0.84, 0.824], { x: 394, y: 408, scale: 0.66 }),
  tivvy(394, 290, 0.713),
];

/**
 * globeRoomPlaces shows Tivvy three times in one room, each place with its own scale.
 */
export default {
  risingLight: { ...stage, parts: room(rays('Bitmap376', 'Bitmap374'), tivvy(406.4, 202.5, 0.634)) },
  greenFloor: {
    ...stage,
    parts: [
      ...room(middle('Bitmap98', 923, 314, 0.5, { x: 398.2, y: 331.2, scale: 0.663 }), tivvy(406.4, 202.5, 0.634)),
    ],
  },
  climb: { ...stage, parts: climb() },
  climbInLight: { ...stage, parts: climb(middle('_383', 323, 650, 1, { x: 392.6, y: 194.8, scale: 0.94 })) },
  globeRoom: { ...stage, parts: [...behind(), tivvy(406.4, 202.5, 0.634), ...inFront] },
  globeRoomPlaces: {
    ...stage,
    parts: [
      ...behind('open'),
      tivvy(191.5, 177.3, 0.457),
      tivvy(611.1, 177.3, 0.457),
      tivvy(404, 280.6, 0.786),
      ...inFront.slice(0, -1),
      globe(true),
    ],
  },
} satisfies Boards;
