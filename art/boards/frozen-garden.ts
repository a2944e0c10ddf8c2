// The frozen garden as the game puts it together: as we find it, in spring, and under Vir's ice.
import { dazoz } from '../../src/library/characters/fairies/dazoz.ts';
import { duvad } from '../../src/library/characters/fairies/duvad.ts';
import { vir } from '../../src/library/characters/fairies/vir.ts';
import { zaveda } from '../../src/library/characters/fairies/zaveda.ts';
import { zazor } from '../../src/library/characters/fairies/zazor.ts';
import { zir } from '../../src/library/characters/fairies/zir.ts';
import { type Build, pose } from '../../src/library/characters/rig.ts';
import { clip as define } from '../../src/library/symbols.ts';
import type { Boards, Part, Place } from '../boards.ts';
import { iceWindow } from '../shapes/ice.ts';
import { clip, symbol } from '../symbols.ts';
import { heroine } from './heroine.ts';

/**
 * Boards of the whole scene take this measure; those that show single things set their own.
 */
const stage = { width: 800, height: 480 };
/**
 * Without a place a part lies at (0, 0) in its own size.
 */
const backdrop: Part = ['bg_03'];

/**
 * Picks one of two places for every tree, while the group around them stays as it is. All numbers
 * within are in the group's measure: the first small tree has its pivot at x 389 + 0.751 × (555.1
 * - 0.2) = 805.7 on the stage, and at y 210.8 + 0.607 × (88.4 - 0.4) = 264.2.
 */
const treesAt = (grown: boolean): Part => {
  // The pivot is the same for both sizes, so a tree grows from that point. A large place without a
  // scale means full size. 'dfdff' keeps its x and y and grows only in height, from 0.561 to 1.
  const tree = (name: string, [pivotX, pivotY]: [number, number], small: Place, large: Place): Part =>
    clip(name, { ...(grown ? large : small), pivotX, pivotY });
  // From back to front, so moving a line changes which tree covers which.
  return [
    [
      tree(
        'rtrtt',
        [222.6, 36.5],
        { x: 555.1, y: 88.4, scaleX: 0.889, scaleY: 0.753 },
        { x: 545.8, y: 86.1, scaleX: 1.04, scaleY: 1 },
      ),
      tree('dfdff', [2.5, 33.9], { x: 27.4, y: 59.6, scaleX: 1, scaleY: 0.561 }, { x: 27.4, y: 59.6 }),
      tree(
        'rtrtrthjyy',
        [-233.9, 77.9],
        { x: -522.6, y: 139.4, scaleX: 0.918, scaleY: 0.753 },
        { x: -522.5, y: 136.8 },
      ),
      tree('trtrtrhhg', [18.8, 52.7], { x: -308.1, y: 14.3, scale: 0.277 }, { x: -288.6, y: -18.1 }),
      tree('yuyuyu7yu', [99.3, 113.1], { x: -340.7, y: 92.8, scale: 0.399 }, { x: -328.2, y: 84.6 }),
      tree('tyutyt56', [-47.9, 78], { x: 334, y: 74, scale: 0.274 }, { x: 271.1, y: 64.6 }),
      tree('grtijiytyt', [-42.9, 52.7], { x: 272.7, y: 39.2, scale: 0.193 }, { x: 199.7, y: 14.3 }),
      tree('rtrhuyujk', [75.4, 36.4], { x: -143, y: 47.3, scale: 0.309 }, { x: -100.3, y: 35.1 }),
      tree('rttrttrtwww', [-58, 20.1], { x: -500.3, y: 129.7, scale: 0.432 }, { x: -495.3, y: 121.6 }),
    ],
    { x: 389, y: 210.8, scaleX: 0.751, scaleY: 0.607, pivotX: 0.2, pivotY: 0.4 },
  ];
};

/** The bough's clip grows downwards; its upper edge stays above the stage. */
const boughAt = (grown: boolean): Part => {
  // Left out, `opacity` is undefined, and `draw` then writes no such attribute: the crown is fully
  // opaque.
  const crown = (wide: number, tall: number, opacity?: number): Part =>
    clip('fgfgfgfg', { y: grown ? -6.6 : -27, scaleX: wide, scaleY: tall, pivotX: 0, pivotY: 45, opacity });
  // A narrower crown at about half opacity lies behind a full one. Before growing, both have about
  // 0.87 of their later width and 0.86 of their later height.
  return [
    grown ? [crown(0.46, 0.77, 0.512), crown(0.75, 0.8)] : [crown(0.402, 0.663, 0.512), crown(0.655, 0.689)],
    { x: 416.1, y: 81.2, scale: 0.601 },
  ];
};

// The flower bed: buds, then open, then grown.

const bedAt = (state: 'buds' | 'open' | 'grown'): Part => {
  // Only 'buds' stops at 0; 'open' and 'grown' both show the flower at 1. All blooms of a bed
  // share this one part.
  const flower = symbol('yuyuuynew', (flower) => flower.stopAt(state === 'buds' ? 0 : 1));
  // The extra group gives each bloom a place of its own around the shared flower.
  const bloom = (place: Place): Part => [[flower], place];
  // Serves 'buds' and 'open' alike; between those two only the flower itself differs. Blooms whose
  // skews lie 180 apart, such as 42.2 and -137.8, are mirrored.
  const asFound: Part[] = [
    ['Bitmap173', { x: 183, y: -160 }],
    bloom({ x: 319.9, y: 34.1, scale: 0.544, turn: -10.2 }),
    ['Bitmap174', { x: 207, y: 15 }],
    ['Bitmap172_1', { x: 323, y: -28 }],
    bloom({ x: 386.6, y: -4.2, scale: 0.325, turn: 7 }),
    bloom({ x: 465.9, y: 63.3, scale: 0.325, turn: -66.4 }),
    ['Bitmap175', { x: 433, y: -58 }],
    ['Bitmap176', { x: 373, y: 47 }],
    clip('erergfg', { x: 352.5, y: 22.3 }),
    clip('Symbol127', { x: -289, y: 33 }),
    clip('rttrerh', { x: -444.5, y: -60.5 }),
    bloom({ x: -380.4, y: -23.4, scale: 0.325, turn: 7 }),
    bloom({ x: -292.6, y: -3.4, scale: 0.325, skewX: 42.2, skewY: -137.8 }),
    ['Bitmap170', { x: -592, y: -12 }],
    bloom({ x: -411.4, y: 35.1, scale: 0.495, turn: -11.3 }),
    bloom({ x: -251.7, y: 79, scale: 0.535, skewX: 5, skewY: -175 }),
  ];
  // The same seven blooms as in `asFound`, moved a little and all of them larger: the one turned
  // by -10.2 goes from 0.544 to 0.7. Their order differs, since other plants now stand before and
  // behind them.
  const grown: Part[] = [
    clip('rtrt454545', { x: -389.7, y: 38.6, scale: 1.07 }),
    bloom({ x: -289.4, y: -6.2, scale: 0.48, skewX: 42.2, skewY: -137.8 }),
    bloom({ x: -383, y: -27.5, scale: 0.35, turn: 7 }),
    clip('rtrtrtrtrs', { x: -341.8, y: 40.7, scale: 1.07 }),
    clip('dewewgfgtf', { x: -58.9, y: 44.9, scale: 1.6, turn: 15 }),
    clip('tytytyjjyy', { x: 505.6, y: -40.5, scale: 1.09 }),
    clip('ghhgrr', { x: 369.7, y: 47.7, scaleX: 1.09, scaleY: 1.34 }),
    bloom({ x: 310.5, y: 14, scale: 0.7, turn: -10.2 }),
    [
      [
        ['Bitmap172', { x: -52, y: 46, scale: 0.432, turn: -12.7, pivotX: 136, pivotY: 158 }],
        ['Bitmap172', { scale: 0.635, pivotX: 136, pivotY: 158 }],
      ],
      { x: 310.4, y: -21.3, scaleX: 1.09, scaleY: 1.25 },
    ],
    clip('ty656u7', { x: 461.2, y: 54.3, scale: 1.09 }),
    clip('erergfg', { x: 309.6, y: -23.1, scaleX: 2.61, scaleY: 2.02 }),
    bloom({ x: 391.1, y: -32.7, scale: 0.52, turn: 7 }),
    bloom({ x: 473.2, y: 53.6, scale: 0.49, turn: -66.5 }),
    clip('dsdbbfe', { x: 479.5, y: -35.3, scale: 0.566, skewX: -29, skewY: 151 }),
    clip('rttrerh', { x: -420.6, y: -97.2, scale: 1.95, turn: 33.7 }),
    bloom({ x: -245.8, y: 67.5, scale: 0.73, skewX: 5, skewY: -175 }),
    bloom({ x: -414.5, y: 3.7, scale: 0.71, turn: -11.3 }),
  ];
  // One place for every state, so the bed does not shift as it grows. The first bloom as found
  // comes to x 387.7 + 0.655 × (319.9 - 0.3) = 597 on the stage.
  return [
    state === 'grown' ? grown : asFound,
    { x: 387.7, y: 430.1, scaleX: 0.655, scaleY: 0.604, pivotX: 0.3, pivotY: 0.1 },
  ];
};

/**
 * The inner offset puts the origin inside the picture, so the group stretches it from there and
 * not from its corner.
 */
const rainbow: Part = [
  [['rainbowice', { x: -128.9, y: -62.5 }]],
  { x: 388.3, y: 191.8, scaleX: 1.476, scaleY: 1.37, skewX: -1.9, skewY: 0, opacity: 0.859 },
];
/**
 * Over the picture lie seven pieces of ice, listed from left to right along the bow, with
 * opacities taking turns between 0.55 and 0.66. The fourth, at (16, -212), comes to about (409.7,
 * 114.7) on the stage.
 */
const frozenRainbow: Part = [
  [
    ['Bitmap216', { x: -340, y: -228.7, scaleX: 0.5, scaleY: 0.465 }],
    ...(
      [
        [-240, -60, 1.2, 1.8, 0.55],
        [-196, -130, 1.6, 1.4, 0.66],
        [-90, -196, 1.9, 1.3, 0.55],
        [16, -212, 1.4, 1.5, 0.66],
        [130, -180, 1.2, 1.6, 0.55],
        [222, -110, 0.8, 1.9, 0.66],
        [270, 10, 1, 1.8, 0.55],
      ] as const
    ).map(([x, y, wide, tall, opacity]): Part => clip('cghjh', { x, y, scaleX: wide, scaleY: tall, opacity })),
  ],
  { x: 400, y: 243, scale: 0.605 },
];
/**
 * The frost comes in two parts because other things go between them: the garden's lies behind
 * rainbow and flower bed, the flowers' is drawn after the bed and covers it.
 */
const frostAt = (part: 'garden' | 'flowers'): Part =>
  part === 'garden'
    ? [[['Bitmap379', { x: -756.9, y: -446.3, scale: 0.5 }]], { x: 316, y: 243, scale: 0.605 }]
    : [[['Bitmap378', { x: -678.7, y: 117.7, scale: 0.826 }]], { x: 400, y: 243, scale: 0.605 }];

// The flying ship, closed, opening, open and wide open.

const twinkle = (x: number, y: number, scale: number): Part => [
  'Bitmap204',
  { x, y, scale, pivotX: 124.5, pivotY: 122 },
];
/**
 * Both pictures are pinned by their pivots to one point, so `place` moves, turns or mirrors the
 * window about it.
 */
const shipWindow = (place: Place): Part => [
  [
    ['_697', { scale: 0.3, pivotX: 61.5, pivotY: 44 }],
    ['Bitmap213', { scale: 0.5, pivotX: 36, pivotY: 29 }],
  ],
  place,
];
/** Each grows about one place over the hull. */
const onTop = (id: string, width: number, height: number): Part => [
  id,
  { x: 107.4, y: -38.5, pivotX: width / 2, pivotY: height / 2 },
];
/**
 * Centred on (106, 10) in the ship's measure: a light 290 wide reaches from x -39 to 251.
 */
const lightInHeart = (id: string, width: number, height: number): Part => [
  id,
  { x: 106, y: 10, pivotX: width / 2, pivotY: height / 2 },
];

/**
 * The index is the state handed to `shipAt`. In each list what shines from behind comes before the
 * hull, which covers part of it; twinkles listed after the hull lie over it. A further state would
 * also need a look at the comparisons in `shipAt`, which tell the states apart by number.
 */
const shipStates: readonly (readonly Part[])[] = [
  [
    onTop('Bitmap206', 64, 186),
    twinkle(106.3, -31.5, 0.352),
    ['Bitmap209', { y: 1, scale: 0.5 }],
    shipWindow({ x: 159.4, y: 78.5 }),
    shipWindow({ x: 54.1, y: 78.3, skewY: 180 }),
    ['Bitmap214', { x: 27, y: 50 }],
    ['Bitmap215', { x: 87, y: 70, scale: 0.5 }],
  ],
  [
    ['Bitmap203', { x: 45, y: 6, scale: 0.5 }],
    onTop('Bitmap205', 130, 125),
    twinkle(101.9, -27.1, 0.798),
    ['Bitmap210', { y: -2, scale: 0.5 }],
    shipWindow({ x: 170.6, y: 76.9, turn: 17 }),
    shipWindow({ x: 39.2, y: 78.5, skewX: -19.7, skewY: 160.3 }),
    twinkle(83.8, 73.5, 0.473),
    twinkle(129, 41.9, 0.473),
    ['Bitmap215', { x: 87, y: 70, scale: 0.5 }],
  ],
  [
    ['Bitmap211', { x: -47, y: 48, scale: 0.5 }],
    lightInHeart('Bitmap207', 290, 285),
    twinkle(104.5, -17.1, 0.798),
    twinkle(149.7, 35.3, 0.798),
  ],
  [
    ['Bitmap212', { x: -58, y: 81, scale: 0.5 }],
    lightInHeart('Bitmap208', 442, 435),
    twinkle(101.9, -27.1, 0.798),
    twinkle(27.1, 36.9, 0.503),
    twinkle(191.9, 22.9, 0.798),
  ],
];

/**
 * Takes a whole state from 0 to 3; any other finds no parts, and drawing it fails. `_699` is
 * opaque in the first two states and at half opacity in the last two. `_698` is smaller and higher
 * in state 0, at 0.662 × 0.676 = 0.448, and keeps one size and height from state 1 on. Only in
 * state 3 does the heroine appear, last in the list and so in front of the ship.
 */
const shipAt = (state: number): Part => [
  [
    [
      '_699',
      {
        x: 192.8,
        y: 586,
        scaleX: 0.529 * 1.25 * 0.537,
        scaleY: 0.412 * 1.59 * 0.537,
        pivotX: 328,
        pivotY: 66,
        opacity: state < 2 ? 1 : 0.5,
      },
    ],
    [
      [
        ['_698', { x: 103.1, y: state ? 185.8 : 141.4, scale: 0.662 * (state ? 1 : 0.676), pivotX: 175, pivotY: 48 }],
        [shipStates[state]!],
      ],
      { x: 23, y: 291.6, scale: 1.65 },
    ],
    ...(state === 3 ? ([[heroine(), { x: 201.8, y: 286.3 - 36, scale: 0.66 }]] as const) : []),
  ],
  { x: 414.6, y: 171.1, scale: 0.469, pivotX: 192.8, pivotY: 274.2 },
];

/** One of the fairies as she stands at ease. */
const figure = (name: string, build: Build): Part => {
  // Defined first, then asked for by name. Every call needs a name of its own, which is why duvad
  // is 'boardThawed' in the ice and 'boardDuvad' among the others.
  define(name, { layers: pose(build) });
  return clip(name);
};

// Duvad in the ice, seen through its window.

const thaw: Part = [
  [
    [
      [
        ['Bitmap195', { x: -85, y: -190 }],
        [
          [
            ['Bitmap194', { x: -10, y: -27 }],
            [
              [
                [[figure('boardThawed', duvad)], { x: -11.7, y: 6.8, scale: 1.323 }],
                ['Bitmap24', { pivotX: 83.5, pivotY: 159, opacity: 0.5 }],
              ],
              { x: 296.5, y: 205, skewY: 180 },
            ],
          ],
          { x: -85, y: -190, mask: iceWindow },
        ],
      ],
      { x: -14.5, y: -135.7, scale: 0.9, pivotX: 197.5, pivotY: 4.5 },
    ],
  ],
  { x: 404, y: 239.7, scale: 0.605, pivotX: 18.9, pivotY: -1.8 },
];

// Soap bubbles with what Tivvy can dance with.

const featherFan: Part[] = [
  ['Bitmap168', { x: -59, y: 18 }],
  ...[0, -12.2, -22.7, -34.9, -45.4, -57.6, -67, -79.2, -89.7, -101.9, -112.4, -124.6, -135.3].map(
    (turn, i): Part => [
      [['_570', { x: -173, y: -93, scale: 0.77 }]],
      { x: 9 - i * 0.33, y: 84, scale: 0.649, turn, pivotX: -168.7, pivotY: 78.6 },
    ],
  ),
  ['Bitmap169', { x: -8, y: 69, scale: 0.5 }],
];
/**
 * Each prop is measured from the middle of its bubble. The order counts, because `bubblesAt` finds
 * the x of each by its index: a fifth prop needs a fifth x there.
 */
const bubbleProps: readonly Part[] = [
  [featherFan, { x: -3.1, y: 5.6, scale: 0.178, turn: 37.7, opacity: 0.898 }],
  clip('hulahoop', { x: -1.6, y: 2.7, scaleX: 0.205, scaleY: 0.28, turn: -17.7, opacity: 0.898 }),
  clip('Tambourine', { x: -1.1, y: 3.1, scale: 0.857, turn: 44 }),
  ['Bitmap193', { x: -31, y: -26, scale: 0.5 }],
];
/**
 * The prop comes second and so lies over the bubble, not behind it.
 */
const soapBubble = (prop: Part): Part[] => [['poppoo', { x: -50.8, y: -47.2, scale: 0.649, turn: -0.6 }], prop];
/**
 * Two halves with the same left edge, the second lower by 76. Their scales differ slightly, so
 * that they have to be changed together.
 */
const wholeHoop: Part[] = [
  ['_573', { x: -197, y: -73, scaleX: 0.667, scaleY: 0.669 }],
  ['_572', { x: -197, y: 3, scaleX: 0.669, scaleY: 0.676 }],
];

/**
 * Burst, a bubble and its prop shrink to 0.83 at half opacity under the splash. The xs run from
 * right to left: the first bubble lies at 368.2 + 0.87 × 260 = 594.4 on the stage, the last at
 * 249.7. The skew mirrors bubble and prop together.
 */
const bubblesAt = (burst = false): Part => [
  bubbleProps.map(
    (prop, i): Part => [
      burst
        ? [
            [soapBubble(prop), { scale: 0.83, opacity: 0.5 }],
            ['Bitmap266', { x: -83, y: -78 }],
          ]
        : soapBubble(prop),
      { x: [260, 132, -2.2, -136.2][i]!, y: -4, scale: 0.902, skewY: 180 },
    ],
  ),
  { x: 368.2, y: 432.5, scale: 0.87 },
];

// The last moment: everybody is there.

const everybody: readonly Part[] = [
  [[figure('boardVir', vir)], { x: 300.2, y: 290.7, scale: 0.615, skewY: 180 }],
  [[figure('boardZir', zir)], { x: 213.3, y: 289.8, scale: 0.599, skewY: 180 }],
  [[figure('boardZazor', zazor)], { x: 129.7, y: 283.5, scale: 0.69, skewY: 180 }],
  [[figure('boardZaveda', zaveda)], { x: 642.4, y: 288.9, scale: 0.66 }],
  [[figure('boardDuvad', duvad)], { x: 464.7, y: 295, scale: 0.873 }],
  [heroine(), { x: 383.2, y: 277, scale: 0.395 }],
  [[figure('boardDazoz', dazoz)], { x: 551.5, y: 290.6, scale: 0.608 }],
];

/**
 * The parts of each scene go from back to front, so backdrop and trees come first and the flower
 * bed stands before the figures. `contest` takes Vir as the first of `everybody`, who must
 * therefore stay first in that list. In `ship` each state has a strip 290 wide: state 0 has its
 * middle at 414.6 - 270 = 144.6, and four strips make up the width of 1160.
 */
export default {
  finale: {
    ...stage,
    parts: [backdrop, treesAt(true), boughAt(true), rainbow, ...everybody, bedAt('grown')],
  },
  contest: {
    ...stage,
    parts: [
      backdrop,
      treesAt(true),
      boughAt(true),
      frostAt('garden'),
      rainbow,
      frozenRainbow,
      everybody[0]!,
      [heroine(), { x: 551, y: 277, scale: 0.403 }],
      bedAt('grown'),
      frostAt('flowers'),
      bubblesAt(),
    ],
  },
  props: {
    width: 700,
    height: 300,
    parts: [
      [[bubblesAt()], { x: -180, y: -360 }],
      [[bubblesAt(true)], { x: -180, y: -260 }],
      [featherFan, { x: 560, y: 90, scale: 0.4 }],
      [wholeHoop, { x: 560, y: 210, scale: 0.5 }],
    ],
  },
  thaw: { ...stage, parts: [backdrop, treesAt(true), boughAt(true), rainbow, thaw, bedAt('grown')] },
  ship: {
    width: 1160,
    height: 320,
    parts: [0, 1, 2, 3].map((state): Part => [[shipAt(state)], { x: state * 290 - 270, y: -50 }]),
  },
  rainbows: { ...stage, parts: [backdrop, treesAt(true), boughAt(true), rainbow, frozenRainbow] },
  frost: {
    ...stage,
    parts: [
      backdrop,
      treesAt(true),
      boughAt(true),
      frostAt('garden'),
      rainbow,
      frozenRainbow,
      bedAt('grown'),
      frostAt('flowers'),
    ],
  },
  backdrop12: { ...stage, parts: [backdrop] },
  found: { ...stage, parts: [backdrop, treesAt(false), boughAt(false), bedAt('buds')] },
  flowersOpen: { ...stage, parts: [backdrop, treesAt(false), boughAt(false), rainbow, bedAt('open')] },
  spring: { ...stage, parts: [backdrop, treesAt(true), boughAt(true), rainbow, bedAt('grown')] },
} satisfies Boards;
