// The magic globe's room as the game puts it together, for the boards that show it.

import type { Part, Place } from '../boards.ts';
import { at, picture } from '../drawing.ts';
import { ballerina } from '../shapes/ballerina.ts';
import { placed } from '../shapes/globe.ts';

export const stage = { width: 800, height: 480 };

/** A picture with its middle at the place's own (0, 0). */
export const middle = (id: string, width: number, height: number, scale: Place['scale'], place: Place = {}): Part => [
  [[id, { scale, pivot: [width / 2, height / 2] }]],
  place,
];

/**
 * Flips a picture left to right, so it runs left from its x instead of right: the open window,
 * with x 207, has its right edge there.
 */
export const mirrored = { skew: [0, 180] } as const;

const table: Part = [[middle('Bitmap18', 590, 115, 1)], placed.table];

const corner = middle('_371', 324, 184, 0.918);

/**
 * Painted from the floor up, with the rim last, so the rim covers the plate where they overlap.
 */
const dais = (rim: Part[] = [['Bitmap89', { x: -230, y: -79, scale: 0.5 }]]): Part[] => [
  ['Bitmap363', { x: 231, y: 177.5, scale: [0.5, 0.501] }],
  middle('_331', 517, 171, [0.84, 0.824], placed.plate),
  [rim, placed.dais],
];

const windows: Record<string, Part> = {
  shut: ['_376', { x: -0.2, scale: 0.67 }],
  open: ['_377', { x: 207, y: -1, scale: 0.67, ...mirrored }],
};

/**
 * When active, the glow goes in after _341 and before _343 and _342, so it lies under those two.
 * Inner and outer scales multiply: _343 is 159 wide and is shown at 159 * 0.598 * 0.95, about 90.
 */
export const globe = (active = false): Part => [
  [
    [
      [
        ['_341', { x: -28, y: 18, scale: 0.3 }],
        ...(active ? [['magicglow', { x: -43.9, y: -64.9, scale: 0.9, turn: 5.7 }] as Part] : []),
        middle('_343', 159, 159, 0.598, { x: -1.1, y: -12, scale: 0.95 }),
        middle('_342', 154, 154, 0.443, { y: -11.9 }),
      ],
      { x: 1.2, y: 3 },
    ],
  ],
  placed.magicGlobe,
];

/**
 * The second speaker is skewed by a group around it, after its uneven scale has made it about 13.5
 * by 13.2. Its middle is at that group's (0, 0), so the skew does not shift it.
 */
const speaker = (scale: Place['scale'], place: Place) => middle('_382_1', 48, 57, scale, place);
const player: Part = [
  [
    ['Bitmap104', { x: -32, y: 11, scale: 0.25 }],
    ['_378', { x: -28, y: -5, scale: 0.3 }],
    speaker(0.2, { x: -21.9, y: 5.8 }),
    [[speaker([0.282, 0.232], {})], { x: 8.1, y: 12.6, skew: [7.5, 0] }],
  ],
  placed.musicPlayer,
];

/**
 * One sheet; tall stretches only its height, so 0.911 gives 243 * 0.3 * 0.911, about 66. The three
 * sheets are painted before _391, which therefore lies over them.
 */
const tissue = (x: number, y: number, tall: number): Part =>
  middle('_393___', 197, 243, 0.3, { x, y, scale: [0.95, tall] });

const props: Part[] = [
  [
    [
      ['jt5', { x: -126.2, y: -115, scale: [1.087, 0.886], skew: [1.7, 4] }],
      ['_318', { x: -144, y: -105, scale: 0.9 }],
    ],
    placed.headPhone,
  ],
  player,
];

const onTable: Part[] = [
  [
    [
      middle('Bitmap2', 271, 156, 1, { x: -31.5, y: 33.9, scale: [2.843, 2.663], skew: [-121.5, 60.4], opacity: 0.5 }),
      ['_372', { x: -242, y: -293, scale: 2.352 }],
    ],
    placed.ribbon,
  ],
  [
    [
      ['Bitmap105', { x: -32, y: 19, scale: 0.5 }],
      ['_392___', { x: -31, y: -29, scale: 0.3 }],
      tissue(-1.9, 1.3, 0.911),
      tissue(1.4, -0.6, 0.929),
      tissue(3.7, -2.6, 0.95),
      ['_391', { x: -32, y: -17, scale: 0.3 }],
    ],
    placed.tissue,
  ],
  [
    [
      ['_18', { x: -25, y: 37, scale: [0.185, 0.413] }],
      ['_389', { x: -27, y: -61, scale: 0.603 }],
    ],
    placed.candle,
  ],
];

/**
 * In the bottle's own coordinates. _334 comes last, over the other three, at the same place and
 * scale as on the filled bottles of the small boards.
 */
export const closedBottle: Part[] = [
  ['Bitmap72', { x: -38, y: 102, scale: 0.5 }],
  ['Bitmap73', { x: 136, y: 29, scale: 0.5, ...mirrored }],
  ['Bitmap74', { x: -8, y: -40, scale: 0.5 }],
  ['_334', { x: -138, y: -124, scale: 0.67 }],
];

/**
 * Width and height are the picture's full size, which middle needs to find the pivot; x and y are
 * where that middle goes. The first is shown 57 by 53 around (34, 8), turned by -39 degrees.
 */
const butterflies: readonly (readonly [
  id: string,
  width: number,
  height: number,
  x: number,
  y: number,
  scale: number,
  turn: number,
])[] = [
  ['_672', 190, 177, 34, 8, 0.3, -39],
  ['_670', 190, 177, 6, 17, 0.23, 89],
  ['fhsdjfjsd', 280, 261, 4, 8, 0.12, -79],
  ['jifiasdf', 274, 260, 17, -4, 0.16, -27],
  ['fede', 217, 213, 31, -6, 0.2, -14],
  ['fdsfdsfjuy', 216, 213, 18, 4, 0.35, 0],
];
/**
 * The butterflies are painted between Bitmap258 and Bitmap257, and share the inner group's shift
 * with Bitmap258 only.
 */
const jarOfButterflies: Part = [
  [
    [
      [
        ['Bitmap258', { x: -103, y: -78, scale: 0.67 }],
        ...butterflies.map(([id, width, height, x, y, scale, turn]) =>
          middle(id, width, height, scale, { x, y, turn }),
        ),
      ],
      { x: 0.2, y: 17.8 },
    ],
    middle('Bitmap257', 74, 58, 0.67, { x: 11.1, y: -51.3 }),
  ],
  placed.butterFly,
];
const onCorner = (...bottle: Part[]): Part[] => [
  jarOfButterflies,
  [[middle('_18', 270, 56, [0.578, 0.743], { x: 19.4, y: 119.5 }), [bottle, { x: 4.2 }]], placed.perfume],
];

/** Tivvy at one of her places in the room. */
export const tivvy = (x: number, y: number, scale: number, pose: Parameters<typeof ballerina>[0] = {}): Part => [
  picture(400, 600, at(200, 250, {}, ballerina(pose))),
  { x: x - 2.4 * scale, y: y - 55.2 * scale, scale, pivot: [200, 250] },
];

/**
 * Order is depth here: backgrounds first, props last, and whoever is added after this list stands
 * before all of it. Bitmap101 follows the window and so lies over it.
 */
export const behind = (window: keyof typeof windows = 'shut'): Part[] => [
  ['bg_02'],
  ['bggggggg'],
  ['j1', { x: 548.4, y: 30.7, scale: 0.3 }],
  ['j2', { x: 87.5, y: 30.3, scale: 0.3 }],
  ...dais(),
  middle('Bitmap102_1', 762, 121, 1, placed.sunlight),
  [[windows[window]!], placed.window],
  ['Bitmap101', { x: 307, y: 43 }],
  ...props,
];
/**
 * The plain globe has to stay last: the globeRoomPlaces board cuts off the last part and puts the
 * active globe in its stead.
 */
export const inFront: Part[] = [
  table,
  [[corner], placed.leftCorner],
  [[corner], placed.rightCorner],
  ...onCorner(...closedBottle),
  ...onTable,
  globe(),
];

/** One shoe of a pair, empty. */
export const shoe = (number: number): Part[] => [
  [`_${398 + number}`, { x: 1, y: -7, scale: 0.3 }],
  [`_${279 + number}`, { x: -6, y: number === 6 || number === 7 ? -7 : -5, scale: 0.3 }],
];
