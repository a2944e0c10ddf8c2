// What the globe's room shows small: things carried by a finger, wishes in bubbles, thoughts, bottles and butterflies.
import { perfumeBottle, thoughtCloud } from '../../src/library/art/globe-outlines.ts';
import type { Boards, Part, Place } from '../boards.ts';
import { middle, mirrored, shoe } from './globe-room.ts';
import { heroine } from './heroine.ts';

const soft = '#9b86d8';
/** The clear middle of her hint bubble. */
const hintWindow = 'M7.6-52.4a61 38 0 1 1 122 0a61 38 0 1 1-122 0z';

/** Parts in a row, so many to a line. */
const rows = (parts: readonly Part[], across: number, [wide, high]: readonly [number, number], scale: number): Part[] =>
  parts.map((part, i) => [[part], { x: ((i % across) + 0.5) * wide, y: (Math.floor(i / across) + 0.5) * high, scale }]);

/**
 * Each part is placed around its own (0, 0), which rows sets in the middle of a cell. The list has
 * 21 parts, three full lines of seven at 140 high, which is the board's whole 420; one more would
 * start a line below its edge. Skews that differ by 180 mean a turn and a flip together, as for
 * the second of each pair of shoes.
 */
const carried: Part[] = [
  ['cfadf', { x: -53.8, y: -13.3, scale: 0.306, turn: -24 }],
  ['_372', { x: -2.4, y: -44.9, scale: [0.29, 0.268], skew: [-37.6, 142.4] }],
  middle('_393___', 197, 243, 0.3, { x: -1.1, scale: [0.95, 0.911] }),
  ['Bitmap249', { x: -40, y: -51, scale: 0.67 }],
  ['_426', { x: -20, y: -37, scale: 0.401 }],
  ['_425', { x: -21, y: -37, scale: 0.411 }],
  ['_424', { x: -24, y: -29, scale: 0.411 }],
  ['Soloeue', { x: -29.6, y: -44.9, scale: 0.25 }],
  ['Bitmap250', { x: -30, y: -45, scale: 0.67 }],
  ...[1, 2, 3, 4, 5, 6].map(
    (number): Part => [`Bitmap${250 + number}`, { x: number === 2 ? -15 : -17, y: -58, scale: 0.67 }],
  ),
  [
    [
      ['_409', { x: 26.1, y: -3.2, scale: 0.256, skew: [13.5, -166.5] }],
      ['_409', { x: 50.5, y: -5, scale: 0.256, skew: [13.5, -166.5] }],
    ],
  ],
  [
    [
      ['_416', { x: 20.8, y: -22.4, scale: 0.27, skew: [14, -166] }],
      ['_416', { x: 47.5, y: -22.1, scale: 0.27, skew: [14, -166] }],
    ],
  ],
  ...[2, 5, 7, 9].map(
    (number): Part => [
      [
        [shoe(number), { x: -38.8, y: -10.6, scale: 1.508, turn: 13.1 }],
        [shoe(number), { x: 38.3, y: -9.3, scale: 1.508, skew: [-15.4, 164.6] }],
      ],
    ],
  ),
];

/** Pictures as her hint bubble shows them; two stand on their heads, for the bubble that is turned over. */
const hints: readonly (readonly [parts: Part[], turnedOver?: boolean])[] = [
  [[['cfadf', { x: 91.4, y: -28.3, scale: 0.205, turn: -179.7 }]], true],
  [[['thrty', { x: 36, y: -79, scale: 0.176 }]]],
  [[['bdhgdh', { x: 20.9, y: -36.4, scale: 0.352, skew: [-177, 3] }]], true],
  [[['_372', { x: 108.6, y: -51, scale: [0.267, 0.247], turn: 121.1 }]]],
  [
    [
      ['Bitmap63', { x: 17, y: -118, scale: 0.405 }],
      ['Bitmap367', { x: 54, y: -49, scale: 0.5 }],
      [[middle('_393___', 197, 243, 0.288)], { x: 68, y: -45.8, scale: [0.279, 0.201], turn: 172 }],
    ],
  ],
  [[['jfhjhgj', { x: 43, y: -82, scale: 0.444 }]]],
  [[['Bitmap127', { x: 91, y: -82, scale: 0.25, ...mirrored }]]],
];
/**
 * The two flips around _147 cancel each other, so only the outermost place decides how the bubble
 * faces. That place flips it left to right, or top to bottom when turnedOver, and its offset
 * brings the window back to the cell's middle. The window's middle is (68.6, -52.4): mirrored at
 * (68, 50) it lands on (-0.6, -2.4), and turned over at (-68, -50) on (0.6, 2.4). The clip is on
 * the group of parts alone, so the bubble's own picture is not cut.
 */
const bubble = ([parts, turnedOver]: (typeof hints)[number]): Part => [
  [
    [[['_147', { x: 92.1, y: -79, scale: 0.827, ...mirrored }]], { x: 67.6, y: -37.6, scale: 0.729, ...mirrored }],
    [parts, { clip: hintWindow }],
  ],
  { x: turnedOver ? -68 : 68, y: turnedOver ? -50 : 50, ...(turnedOver ? { scale: [1, -1] as const } : mirrored) },
];

/**
 * The first cloud is flipped as a whole, picture included. In the second, the cloud and the
 * clipped group are flipped separately, so the clip still fits the cloud, and Bitmap70 is flipped
 * once more inside to face its own way again. The third has no clip.
 */
const thoughts: Part[] = [
  [
    [
      ['_320', { x: -104, y: -106, scale: 0.665 }],
      [[['Bitmap71', { x: -46, y: -82, scale: 0.5 }]], { clip: thoughtCloud.inside }],
    ],
    mirrored,
  ],
  [
    [
      ['_320', { x: 104.7, y: -107, scale: 0.67, ...mirrored }],
      [[[[['Bitmap70', { x: 67, y: -87, scale: 0.5, ...mirrored }]]]], { clip: thoughtCloud.inside, ...mirrored }],
    ],
  ],
  [
    [
      ['_320', { x: -104, y: -106, scale: 0.665 }],
      ['_46', { x: -45, y: -58, scale: 0.365 }],
    ],
  ],
];

/**
 * Places name the middle of a bubble, taking Bitmap88 as 100 by 100: [44, 30, 0.5] puts its corner
 * at (19, 5).
 */
const bubblesAt = (...places: (readonly [x: number, y: number, scale: number])[]): Part[] =>
  places.map(([x, y, scale]): Part => ['Bitmap88', { x: x - 50 * scale, y: y - 50 * scale, scale }]);
/**
 * Shared by all three bottles, so moving a bubble here moves it in each. It goes in just before
 * _370, which lies over it, and in the tipped bottle it turns with the group.
 */
const film = bubblesAt([-50, 20, 0.346], [20, 5, 0.173], [44, 30, 0.5], [-10, 50, 0.346], [10, 80, 0.173]);

/** The bottle of green solution: on the table, in her hands, and tipped. */
const bottles: Part[] = [
  [
    [
      ['Bitmap106', { x: -104, y: 106, scale: 0.5 }],
      ['_369_1', { x: -100, y: 45, scale: 0.768 }],
      [[middle('_724', 125, 339, 1)], { x: -0.4, y: 46.4, scale: [0.897, 0.57], skew: [59, 71] }],
      ...film,
      ['_370', { x: -104, y: -105, scale: 0.905 }],
    ],
  ],
  [
    [
      ['_369_1', { x: -100, y: 45, scale: 0.768 }],
      ['Bitmap87', { x: -99, y: 31, scale: 0.5 }],
      ...film,
      ['_370', { x: -104, y: -105, scale: 0.905 }],
    ],
  ],
  [
    [
      ['_374', { x: -59, y: -67, scale: 0.67 }],
      [[middle('_724', 125, 339, 1)], { x: -18.4, y: 14.2, scale: [0.675, 0.67] }],
      ...film,
      ['_370', { x: -103, y: -104, scale: 0.906 }],
    ],
    { turn: 83 },
  ],
];

/**
 * The colour, from 0 to 2, picks two neighbouring runs of pictures: 1 gives Bitmap79 with Bitmap76
 * over it. Both are cut to the inside of the bottle, while _334 stays outside the clipped group
 * and is shown whole.
 */
const filled = (colour: number, ...more: Part[]): Part => [
  [
    [
      [
        [`Bitmap${78 + colour}`, { x: -119, y: 37 }],
        [`Bitmap${75 + colour}`, { x: -103, y: 30, scale: 0.5 }],
      ],
      { clip: perfumeBottle.inside },
    ],
    ['_334', { x: -138, y: -124, scale: 0.67 }],
    ...more,
  ],
];

/**
 * Each row holds the same butterfly twice, and each picture has a place of its own that brings it
 * roughly over (0, 0). The first open one, 190 by 177 at 0.3, is 57 by 53, so (-30, -27) puts its
 * middle at about (-1.5, -0.5). Without this, the wings would jump aside as they shut.
 */
const wings: readonly (readonly [open: string, Place, shut: string, Place])[] = [
  ['_672', { x: -30, y: -27, scale: 0.3 }, '_673', { x: -21, y: -26, scale: 0.3 }],
  [
    '_674',
    { x: -27.1, y: -37.5, scale: [0.299, 0.294], skew: [11.7, 12.2] },
    '_675',
    { x: -20.3, y: -33.6, scale: 0.299, turn: 11.2 },
  ],
  ['_670', { x: -28.9, y: -25.6, scale: [0.296, 0.284], turn: 0.7 }, '_671', { x: -21, y: -26, scale: [0.288, 0.3] }],
  [
    '_678',
    { x: -9.1, y: -52.9, scale: [0.504, 0.496], skew: [37.8, 36.3] },
    '_679',
    { x: -8, y: -43.6, scale: [0.509, 0.501], skew: [37.5, 33] },
  ],
  [
    '_680',
    { x: -19.7, y: -46.2, scale: [0.497, 0.516], skew: [22, 24.5] },
    '_681',
    { x: -18, y: -35.7, scale: 0.5, turn: 18.4 },
  ],
  ['fhsdjfjsd', { x: -29, y: -27, scale: 0.207 }, 'fsd', { x: -21, y: -27, scale: 0.205 }],
  ['jifiasdf', { x: -29, y: -28, scale: 0.212 }, 'strwt', { x: -21, y: -28, scale: 0.208 }],
  ['fsdf', { x: -22.5, y: -44.5, scale: 0.207, turn: 18.9 }, 'gyruy', { x: -17.1, y: -39.8, scale: 0.209, turn: 18.5 }],
  ['fede', { x: -3.1, y: -54.3, scale: 0.358, turn: 42.2 }, 'ggr', { x: -3.4, y: -47.4, scale: 0.368, turn: 40.2 }],
  [
    'fdsfdsfjuy',
    { x: -14.3, y: -52.3, scale: 0.355, turn: 30.3 },
    'feer',
    { x: -10.1, y: -44.9, scale: 0.221, turn: 31.4 },
  ],
];

/**
 * Widths and heights are written to fit the cells, such as seven wishes of 150 in 1050, and do not
 * grow with the lists. The butterflies are two calls of rows, each filling a single line of ten. A
 * cell height of 75 puts the open ones at y 37.5, and one of 225 puts the shut ones at 112.5, the
 * second line of the board. An eleventh butterfly would break this, as its open picture would wrap
 * onto the shut ones.
 */
export default {
  carried: { width: 880, height: 420, ground: soft, parts: rows(carried, 7, [125, 140], 1.208) },
  wishes: { width: 1050, height: 130, ground: soft, parts: rows(hints.map(bubble), 7, [150, 130], 1) },
  thoughts: { width: 660, height: 230, ground: soft, parts: rows(thoughts, 3, [220, 230], 1) },
  solution: { width: 780, height: 280, ground: soft, parts: rows(bottles, 3, [260, 270], 1) },
  spray: {
    width: 400,
    height: 160,
    ground: soft,
    parts: [0, 1, 2].map(
      (colour): Part => [
        [
          [[filled(colour)], { scale: 0.267 }],
          ['Bitmap81', { x: -132, y: -95 }],
        ],
        { x: 150 + colour * 100, y: 110 },
      ],
    ),
  },
  butterflies: {
    width: 700,
    height: 150,
    ground: soft,
    parts: [
      ...rows(
        wings.map(([id, place]): Part => [id, place]),
        10,
        [70, 75],
        1,
      ),
      ...rows(
        wings.map(([, , id, place]): Part => [id, place]),
        10,
        [70, 225],
        1,
      ),
    ],
  },
  headphones: {
    width: 260,
    height: 300,
    origin: [130, 200],
    parts: [...heroine(), [[['_318', { x: -144, y: -105, scale: 0.9 }]], { x: -0.7, y: -79.5, scale: [0.712, 0.82] }]],
  },
} satisfies Boards;
