// The magic globe's wishes, the perfume table and the way into the sky, as the game puts them together.
import { juiceGlass, perfumeBottle, workTable } from '../../src/library/art/globe-outlines.ts';
import type { Boards, Part, Place } from '../boards.ts';
import { fill, picture } from '../drawing.ts';
import { placed } from '../shapes/globe.ts';
import { behind, closedBottle, globe, inFront, middle, mirrored, shoe, stage, tivvy } from './globe-room.ts';

/** An item's bubble as it floats; `inner` lies in the inner bubble's own measure. */
const wishBubble = (x: number, y: number, ...inner: Part[]): Part => [
  [
    [
      [
        [
          [[[middle('_396___', 171, 171, 0.559)], { x: -4, y: -9, scale: 2.797 }], ...inner],
          { x: 8.5, y: 9.7, scale: 0.629, skew: [-16.7, 163.3] },
        ],
      ],
      { scale: 0.782 },
    ],
  ],
  { x, y, scale: 0.669 },
];

const dressPlaces = [
  [-82, -40, 0.686],
  [-80, -40, 0.67],
  [-80, -46, 0.67],
  [-80, -40, 0.67],
  [-80, -40, 0.67],
  [-80, -27, 0.67],
  [-80, -45, 0.67],
  [-81, -46, 0.67],
] as const;

const inDress = (number: number): Part[] => {
  const [x, y, scale] = dressPlaces[number - 2]!;
  return [
    [[[`_${235 + number}`, { x, y, scale }]], { x: -4, y: -8, scale: 1.407, turn: -16.7, pivot: [0, 39.3] }],
    ['Bitmap113', { x: 32, y: -122 }],
    ['Bitmap114', { x: -40, y: 96 }],
  ];
};

const inStocking = (number: number): Part[] =>
  [
    [-45, -13],
    [37.5, -6],
  ].map(
    ([x, y]): Part => [
      [[`_${407 + number}`, { x: -82, y: -149 }]],
      { x, y, scale: [0.773, 0.654], skew: [-19, -10.9] },
    ],
  );

const inShoe = (number: number): Part[] => [
  [shoe(number), { x: -52, y: 4, scale: 2.946, turn: -4.6, pivot: [10.5, 13] }],
  [shoe(number), { x: 46, y: -23, scale: 2.946, skew: [-33.1, 146.9], pivot: [10.5, 13] }],
];

const rests = [
  [200, 141],
  [580, 140],
  [116, 242],
  [666, 246],
  [165, 341],
  [608, 341],
  [271, 378],
  [498, 380],
] as const;

const wishes = (inner: (number: number) => Part[]): Part[] =>
  rests.map(([x, y], i) => wishBubble(x, y, ...inner(i + 2)));

// The perfume table, opened over the room.

const jarParts = (...inner: Part[]): Part[] => [
  middle('_422', 208, 49, 0.3, { x: -1.3, y: -63.8 }),
  ...inner,
  middle('Bitmap115', 179, 158, 0.5, { x: -4, y: 0 }),
  middle('_421', 203, 207, 0.67, { y: 2.1 }),
];
const jarBottom = (id: string, scale = 0.67): Part => [
  [[id, { x: -63, y: -26, scale }]],
  { x: 0.1, y: 41.3, scale: 1.04 },
];
const pool = (id: string, x: number, y: number): Part => [
  [[id, { x: -23, y: -7, scale: 0.3 }]],
  { x, y, scale: 0.729 },
];

const filledBottle = (colour: number): Part[] => [
  middle('Bitmap72', 217, 46, 0.5, { x: 15.8, y: 114 }),
  middle('Bitmap73', 480, 38, 0.5, { x: 15.6, y: 39.5, opacity: 0.5, ...mirrored }),
  [
    [
      [`Bitmap${78 + colour}`, { x: -119, y: 37 }],
      [`Bitmap${75 + colour}`, { x: -103, y: 30, scale: 0.5 }],
    ],
    { clip: perfumeBottle.inside },
  ],
  ['Bitmap74', { x: -8, y: -40, scale: 0.5 }],
  ['_334', { x: -138, y: -124, scale: 0.67 }],
];

const tinyBottle = (id: string, x: number): Part => [
  [
    ['_445', workTable.puff],
    [id, workTable.tinyBottle],
  ],
  { x, y: -121.6, scale: 1.343 },
];

const workbench = (jar: Part[], bottle: Part[]): Part => [
  [
    ['_419', { x: -152, y: -248 }],
    ['_420', { x: -83, y: -200 }],
    tinyBottle('_440', 106.1),
    tinyBottle('_446', 211.9),
    tinyBottle('_448', 317.6),
    [
      [
        ['Bitmap116', workTable.spoonShadow],
        ['_433', workTable.spoon],
      ],
      { x: 365.3, y: 160.9 },
    ],
    [[middle('_18', 270, 56, [0.578, 0.743], { x: 15, y: 119 }), ...bottle], { x: 63.6, y: 132.7, scale: 0.314 }],
    [
      [middle('_18', 270, 56, [0.44, 0.34], { x: 11, y: 74.4 }), [jar, { x: 11.1, y: 8.7 }]],
      { x: 224.1, y: 123.4, scale: 0.621, ...mirrored },
    ],
    [[['_437', { x: -30.5, y: -60.2, scale: 0.36 }]], { x: 43.9, y: -22.4, scale: 0.78 }],
    [[['_438', { x: -30.5, y: -60.2, scale: 0.36 }]], { x: 212.6, y: -22.4, scale: 0.78 }],
    [[['_439', { x: -24.1, y: -46.6, scale: [0.281, 0.28] }]], { x: 372, y: -22.1 }],
  ],
  { x: 132 + 152 * 0.7445, y: 79 + 248 * 0.6275, scale: [0.7445, 0.6275] },
];

const recipe: Part = [
  [
    ['_450', { x: -162, y: -54, scale: 0.67 }],
    [[middle('_438', 147, 335, 0.36)], { x: -101, y: -1.3, scale: 0.58 }],
    [[middle('_439', 147, 334, [0.281, 0.28])], { x: -1, y: -1.3, scale: 0.748 }],
    [jarParts(jarBottom('_436')), { x: 99.7, scale: 0.476 }],
  ],
  { x: 406, y: 427, scale: [0.87, 0.625] },
];

const dimmed: Part = [picture(800, 480, fill('M0 0H800V480H0z', '#1a0f3a', 0.62))];

const perfumeStates: Record<string, [Part[], Part[]]> = {
  perfumeTable: [jarParts(jarBottom('_423')), closedBottle],
  perfumeTwoColours: [jarParts(jarBottom('_423'), pool('_430', 5.4, 60.3), pool('_431', -11.3, 59.5)), closedBottle],
  perfumeMixed: [[middle('vdfedf', 177, 178, 1.104), ...jarParts(jarBottom('_434'))], filledBottle(0)],
};

// The juices, each in its own layers.

const glassParts: readonly (readonly [surface: string, wide: number, body: string, straw: string, end: string])[] = [
  ['_348', 154, '_347', '_350', '_349'],
  ['_352', 154, '_353', '_350', '_349'],
  ['_356', 102, '_357', 'Bitmap83', '_355'],
  ['_360', 102, '_395___', 'Bitmap84', '_358'],
  ['_363', 102, '_365', 'Bitmap85', '_362'],
  ['_366', 102, '_367', 'Bitmap85', '_362'],
];

/** A juice that is drunk from 0 to 1. */
function glass(number: number, drunk = 0): Part[] {
  const [surface, wide, body, straw, end] = glassParts[number - 1]!;
  const { top, bottom } = juiceGlass.juice;
  const level = top + (bottom - top) * drunk;
  const slices: Part[] = [];
  if (number === 2)
    slices.push(middle('_354', 121, 49, 0.3, { ...juiceGlass.slice, scale: [0.68, 0.708], turn: 37.5 }));
  if (number === 5) slices.push(middle('_361', 84, 84, 0.22, juiceGlass.slice));
  const long = level - juiceGlass.straw.y;
  return [
    ...slices,
    ['Bitmap82', juiceGlass.back],
    [
      [
        [body, { x: -15.3, y: level, scale: [0.3, (0.3 * (57 - level)) / 58] }],
        middle(surface, wide, wide === 154 ? 40 : 25, wide === 154 ? 0.196 : 0.3, { y: level }),
        ...(number === 4 && drunk < 0.8 ? [middle('_359', 184, 97, 0.3, { x: 1, y: level + 1, scale: 0.4 })] : []),
      ],
      { clip: juiceGlass.inside },
    ],
    [end, juiceGlass.strawEnd],
    straw === '_350'
      ? [straw, { x: -2.35, y: juiceGlass.straw.y + long, scale: [long / 429, 0.196], turn: -90 }]
      : [straw, { x: -1.6, y: juiceGlass.straw.y, scale: [0.25, long / 118] }],
    ['_351', juiceGlass.front],
  ];
}

const juiceRests = [
  [560, 140],
  [640, 190],
  [664, 262],
  [630, 322],
  [566, 366],
  [494, 384],
] as const;
const juiceBubbles = juiceRests.map(
  ([x, y], i): Part => [
    [middle('_394___', 274, 222, 0.41, { skew: [-16.7, 163.3] }), [glass(i + 1), { scale: 0.805, ...mirrored }]],
    { x, y, scale: 0.8 },
  ],
);

// The green solution, and the way up.

const room = (...more: Part[]): Part[] => [...behind(), ...more, ...inFront];

const rays = (upper: string, lower: string): Part => [
  [middle(lower, 978, 217, 0.5, { x: 2.7, y: 27 }), middle(upper, 986, 259, 0.5, { x: 2.7, y: -43.7 })],
  placed.dais,
];

const strip = (id: string, x: number, ys: readonly number[], scale: Place['scale']): Part[] =>
  ys.map((y): Part => [id, { x, y, scale }]);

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

export default {
  juices: {
    ...stage,
    parts: [...behind(), tivvy(404, 280.6, 0.786), ...inFront.slice(0, -1), globe(true), ...juiceBubbles],
  },
  glasses: {
    width: 520,
    height: 150,
    ground: '#9b86d8',
    parts: [0, 0.5].flatMap((drunk, row) =>
      glassParts.map((_, i): Part => [glass(i + 1, drunk), { x: 30 + (i + row * 6) * 42, y: 74 }]),
    ),
  },
  risingLight: { ...stage, parts: room(rays('Bitmap376', 'Bitmap374'), tivvy(406.4, 202.5, 0.634)) },
  greenFloor: {
    ...stage,
    parts: [
      ...room(middle('Bitmap98', 923, 314, 0.5, { x: 398.2, y: 331.2, scale: 0.663 }), tivvy(406.4, 202.5, 0.634)),
    ],
  },
  climb: { ...stage, parts: climb() },
  climbInLight: { ...stage, parts: climb(middle('_383', 323, 650, 1, { x: 392.6, y: 194.8, scale: 0.94 })) },
  ...Object.fromEntries(
    Object.entries(perfumeStates).map(([name, [jar, bottle]]) => [
      name,
      {
        ...stage,
        parts: [...behind(), tivvy(406.4, 202.5, 0.634), ...inFront, dimmed, workbench(jar, bottle), recipe],
      },
    ]),
  ),
  dresses: {
    ...stage,
    parts: [...behind(), tivvy(404, 280.6, 0.786), ...inFront.slice(0, -1), globe(true), ...wishes(inDress)],
  },
  stockings: {
    ...stage,
    parts: [...behind(), tivvy(406.4, 202.5, 0.634), ...inFront.slice(0, -1), globe(true), ...wishes(inStocking)],
  },
  shoes: {
    ...stage,
    parts: [...behind(), tivvy(406.4, 202.5, 0.634), ...inFront.slice(0, -1), globe(true), ...wishes(inShoe)],
  },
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
