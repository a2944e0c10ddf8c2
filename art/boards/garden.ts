// The fairy garden as the game shows it: with closed flowers, with Zaveda, and with the house; then the garden stage, whose
// clips are still to come.
import type { Clip } from '../../src/kit/clip.ts';
import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const stage = { width: 800, height: 480 };
const beside = ['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn', 'bee'];
const guests = ['baby1', 'baby2', 'baby3', 'baby4', 'zaveda', 'royalHouse'];

/** The garden with whoever is named, at these frames or labels. */
const garden = (things: Readonly<Record<string, number | string>> = {}): Part =>
  symbol(
    'Step3',
    (scene) => {
      for (const name of [...beside, ...guests]) scene.part(name).visible = name in things;
      for (const [name, place] of Object.entries(things)) scene.part(name).stopAt(place);
    },
    90,
  );

const wish = (label: string) => (bubble: Clip) => bubble.stopAt(label);
const wishes = ['h_baby1', 'h_baby2', 'h_statue', 'h_poster', 'h_baby5'];

// The garden stage

const legs = [-1, 1].flatMap((side) =>
  [-34, -8, 18, 44].map(
    (turn, i): Part => [
      [['_471', { x: -11.7, y: -2.1, scale: 0.195 }]],
      { x: side * -4.5, y: -9 + i * 3.4, scale: [side, 1], turn: side * turn },
    ],
  ),
);
const spider: Part[] = [...legs, ['_470', { x: -7, y: -16, scale: 0.197 }]];

const web: Part[] = [
  ['Bitmap134', { x: -79, y: -93, scale: 0.5 }],
  ['_266', { x: 10, y: -12, scale: [-0.2, 0.2] }],
  ['_469', { x: -27, y: -25, scale: 0.2 }],
];

const shovel: Part[] = [
  ['Shadow123', { x: -61, y: -12, scale: 0.468 }],
  ['_457', { x: -61, y: -15, scale: 0.444 }],
];

const bin: Part[] = [
  ['_473', { x: -121, y: -88, scale: 0.665 }],
  ['_474', { x: -35, y: -137, scale: 0.3 }],
];

const leaves = (
  [
    ['_475', 172.1, 309.7, 0.3],
    ['Bitmap136', 215.7, 270.6, 0.5],
    ['Bitmap136', 553.4, 255.5, 0.5],
    ['Bitmap137', 614.8, 301.1, 0.5],
    ['Bitmap137', 272.4, 248.8, 0.5],
  ] as const
).map(([id, x, y, scale]): Part => [[[id, { x: -20, y: -18, scale }]], { x, y, scale: 0.66 }]);

/** The pieces of the beds' large bud from back to front, each by its middle, and their size. */
const pieces = {
  _481: [-10.7, -38.5, 96, 107],
  _480: [-18.2, -48.1, 70, 88],
  _479: [-20.4, -38.5, 62, 129],
  _478: [-5.1, -30.9, 131, 214],
  _477: [-12.9, -2.7, 167, 247],
  _476: [7.8, 4.8, 174, 276],
  _482: [13.2, 45.3, 103, 79],
} as const;

const bud: Part[] = [
  ['Bitmap138', { x: 16, y: 16, scale: 0.5 }],
  [
    Object.entries(pieces).map(
      ([id, [x, y, width, height]]): Part => [id, { x: x - width * 0.15, y: y - height * 0.15, scale: 0.3 }],
    ),
    { x: 25.2, y: 26.1, turn: -12, pivot: [19.4, 57.5] },
  ],
];
const bloom: Part[] = [['_483', { x: -111, y: -79, scale: 0.768 }]];

const flowerBed: Part[] = [
  ...['Bitmap142', 'Bitmap143', 'Bitmap141'].map((id, i): Part => [id, { x: -590 + i * 390, y: -60, scale: 0.5 }]),
  ...[-456, -240, -16, 194, 383].map((x, i): Part => [i % 2 ? bloom : bud, { x, y: -60, scale: 0.8 }]),
  ...['Bitmap140', 'Bitmap144', 'Bitmap145', 'Bitmap139'].map(
    (id, i): Part => [id, { x: -380 + i * 210, y: -40, scale: 0.5 }],
  ),
];

export default {
  garden: { ...stage, parts: [garden({ baby1: 'normal' })] },
  gardenGuests: { ...stage, parts: [garden({ baby3: 'normal', zaveda: 'normal', frontFlowers: 2 })] },
  gardenHouse: { ...stage, parts: [garden({ baby3: 'normal', royalHouse: 1, frontFlowers: 2 })] },
  gardenPoster: { ...stage, parts: [garden({ poster: 1 })] },
  gardenHints: {
    width: 960,
    height: 130,
    ground: '#a9dc8a',
    parts: [
      ...wishes.map((label, i): Part => [[symbol('Mc_hintbubbletvy3', wish(label))], { x: 8 + i * 158, y: 122 }]),
      [[symbol('Mc_hintbubblezaveda3')], { x: 798, y: 122 }],
    ],
  },

  gardenStage: {
    ...stage,
    parts: [
      ['bg41'],
      ['Bitmap32', { x: 192.1, y: 289.2, scale: 0.472 }],
      ['Bitmap31copy', { x: 229.2, y: 254.9, scale: 0.45 }],
      [[['_455', { x: -253, y: -84, scale: 0.833 }]], { x: 396.5, y: 309.7, scale: 0.66 }],
      [[['Bitmap146', { x: -292, y: -71 }]], { x: 395, y: 331.8, scale: 0.66 }],
      [shovel, { x: 614, y: 241, scale: 0.66 }],
      [[['_472', { x: -19, y: -33, scale: 0.3 }]], { x: 527.2, y: 190.7, scale: 0.817 }],
      [bin, { x: 52.6, y: 258.2, scale: 0.506 }],
      [web, { x: 146.3, y: 104.8, scale: 0.762 }],
      [spider, { x: 123, y: 150.8, scale: 0.762, turn: 25.7 }],
      ...leaves,
      [flowerBed, { x: 426, y: 447.7, scale: [0.758, 0.542] }],
    ],
  },
} satisfies Boards;
