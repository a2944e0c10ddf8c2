import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';
import '../../src/library/scenes/fairy-garden/flowers.ts';
import '../../src/library/scenes/fairy-garden/hints.ts';
import '../../src/library/scenes/fairy-garden/props.ts';

const bed = (frame: number) =>
  symbol(
    'aflowers_1',
    (flowers) =>
      Object.assign(flowers, { x: 383.8, y: 506.5, pivotX: -211.1, pivotY: 8.9, scale: 1.171 }).stopAt(frame),
    30,
  );
const house = (frame: number) =>
  symbol(
    'ccsdsdcopy',
    (flowers) =>
      Object.assign(flowers, { x: 669.6, y: 233.2, pivotX: 240.5, pivotY: 229.2, scale: 0.693 }).stopAt(frame),
    30,
  );

const wishes = (name: string, labels: readonly string[]): Part[] =>
  labels.map((label, i) => [[symbol(name, (bubble) => bubble.stopAt(label))], { x: 8 + i * 158, y: 122 }]);

const tree: Part = ['Bitmap28', { x: -113.7, y: -60.3 }];
const legs: Part[] = [-1, 1].flatMap((side) =>
  [-34, -8, 18, 44].map(
    (turn, i): Part => [
      [['_471', { x: -11.7, y: -2.1, scale: 0.195 }]],
      { x: side * -4.5, y: -9 + i * 3.4, scale: [side, 1], turn: side * turn },
    ],
  ),
);
const spider: Part[] = [...legs, ['_470', { x: -7, y: -16, scale: 0.197 }]];

const fallen: Part[] = (
  [
    ['_475', 172.1, 309.7, 0.3],
    ['Bitmap136', 215.7, 270.6, 0.5],
    ['Bitmap136', 553.4, 255.5, 0.5],
    ['Bitmap137', 614.8, 301.1, 0.5],
    ['Bitmap137', 272.4, 248.8, 0.5],
  ] as const
).map(([id, x, y, scale]) => [[[id, { x: -20, y: -18, scale }]], { x, y, scale: 0.66 }]);

/** The bud's pieces from back to front, each by its middle. */
const pieces = {
  _481: [-10.7, -38.5, 96, 107],
  _480: [-18.2, -48.1, 70, 88],
  _479: [-20.4, -38.5, 62, 129],
  _478: [-5.1, -30.9, 131, 214],
  _477: [-12.9, -2.7, 167, 247],
  _476: [7.8, 4.8, 174, 276],
  _482: [13.2, 45.3, 103, 79],
} as const;

/** The large flower of the beds, closed or open. */
const bud = (open: 0 | 1): Part =>
  open
    ? ['_483', { x: -111, y: -79, scale: 0.768 }]
    : [
        [
          ['Bitmap138', { x: 16, y: 16, scale: 0.5 }],
          [
            Object.entries(pieces).map(
              ([id, [x, y, width, height]]): Part => [id, { x: x - width * 0.15, y: y - height * 0.15, scale: 0.3 }],
            ),
            { x: 25.2, y: 26.1, turn: -12, pivot: [19.4, 57.5] },
          ],
        ],
      ];

const bedInBloom: Part[] = [
  ...['Bitmap142', 'Bitmap143', 'Bitmap141'].map(
    (id, i): Part => [id, { x: -590 + i * 390, y: -60, scale: 0.5 * 1.02 }],
  ),
  ...[-456, -240, -16, 194, 383].map((x, i): Part => [[bud((i % 2) as 0 | 1)], { x, y: -60, scale: 0.8 }]),
  ...['Bitmap140', 'Bitmap144', 'Bitmap145', 'Bitmap139'].map(
    (id, i): Part => [id, { x: -380 + i * 210, y: -40, scale: 0.5 }],
  ),
];

export default {
  garden: { width: 800, height: 480, parts: [['sdzsd'], tree, bed(0)] },
  gardenOpen: { width: 800, height: 480, parts: [['sdzsd'], house(1), tree, bed(2)] },
  poster: { width: 320, height: 405, parts: [['Bitmap29']] },
  gardenHints: {
    width: 960,
    height: 130,
    ground: '#a9dc8a',
    parts: [
      ...wishes('Mc_hintbubbletvy3', ['h_baby1', 'h_baby2', 'h_statue', 'h_poster', 'h_baby5']),
      [wishes('Mc_hintbubblezaveda3', ['a_zaveda1']), { x: 790 }],
    ],
  },
  carried: { width: 300, height: 500, origin: [150, 220], parts: [symbol('Baby_p')] },
  house: {
    width: 620,
    height: 340,
    parts: [['Bitmap27'], ['Bitmap27', { x: 300 }], ['_269', { x: 396, y: 136, scale: 0.667 }]],
  },
  gardenStage: {
    width: 800,
    height: 480,
    parts: [
      ['bg41'],
      ['Bitmap32', { x: 192.1, y: 289.2, scale: 0.472 }],
      ['Bitmap31copy', { x: 229.2, y: 254.9, scale: 0.45 }],
      [[['_455', { x: -253, y: -84, scale: 0.833 }]], { x: 396.5, y: 309.7, scale: 0.66 }],
      [[['Bitmap146', { x: -292, y: -71 }]], { x: 395, y: 331.8, scale: 0.66 }],
      [
        [
          ['Shadow123', { x: -61, y: -12, scale: 0.468 }],
          ['_457', { x: -61, y: -15, scale: 0.444 }],
        ],
        { x: 614, y: 241, scale: 0.66 },
      ],
      [[['_472', { x: -19, y: -33, scale: 0.3 }]], { x: 527.2, y: 190.7, scale: 0.817 }],
      [
        [
          ['_473', { x: -121, y: -88, scale: 0.665 }],
          ['_474', { x: -35, y: -137, scale: 0.3 }],
        ],
        { x: 52.6, y: 258.2, scale: 0.506 },
      ],
      [
        [
          ['Bitmap134', { x: -79, y: -93, scale: 0.5 }],
          ['_266', { x: 10, y: -12, scale: [-0.4, 0.4] }],
          ['_469', { x: -27, y: -25, scale: 0.2 }],
        ],
        { x: 146.3, y: 104.8, scale: 0.762 },
      ],
      [spider, { x: 123, y: 150.8, scale: 0.762, turn: 25.7 }],
      ...fallen,
      [bedInBloom, { x: 426, y: 447.7, scale: [0.758, 0.542] }],
    ],
  },
  gardenPieces: {
    width: 900,
    height: 420,
    parts: [
      [[bud(0)], { x: 90, y: 110, scale: 1.3 }],
      [[bud(1)], { x: 260, y: 130, scale: 1.1 }],
      ['fdsfsd', { x: 380, y: 10, scale: 0.422 }],
      ['Spidersds', { x: 500, y: 10, scale: 0.4 }],
      ['_486', { x: 560, y: 250, scale: 0.5 }],
      ['_487', { x: 660, y: 20, scale: 0.6 }],
      ['_485', { x: 760, y: 20, scale: 0.4 }],
      ...['_274', '_278', '_730', '_731', '_732', '_733'].map(
        (id, i): Part => [id, { x: 20 + i * 80, y: 330, scale: 0.45 }],
      ),
      ['Bitmap147', { x: 800, y: 250, scale: 0.4 }],
    ],
  },
} satisfies Boards;
