// The make-up room as the game puts it together.
import type { Boards, Part, Place } from '../boards.ts';
import { symbol } from '../symbols.ts';
import { heroine } from './heroine.ts';

/** A clip of the library with its (0, 0) at a place. */
export const clip = (name: string, place: Place = {}): Part => [[symbol(name)], place];

// Make-up in the panels and on the finger; `shade` counts from 1.

const wand = (shade: number): Part[] => [
  [`_${488 + shade}`, { x: -10, y: -115, scale: 0.405 }],
  clip('fgmrereffff', { y: 23.7 }),
];
/**
 * Shade 1 is the bare _507. From shade 2 on, a coloured picture lies over it: 158 + 2 gives
 * Bitmap160, and shade 6 gives Bitmap164. The tool of EyeLiner below follows the same rule.
 */
const pencil = (shade: number): Part[] => [
  ['_507', { x: -217, y: -29, scale: 0.666 }],
  ...(shade > 1 ? ([[`Bitmap${158 + shade}`, { x: -218, y: -4, scale: 0.5 }]] as const) : []),
];
/**
 * The clip comes first, so the picture of the shade lies over it: shade 1 takes _526, shade 6
 * takes _531.
 */
const applicator = (shade: number): Part[] => [
  clip('ytytygfgfg', { y: -0.3, scale: [1, 0.962] }),
  [`_${525 + shade}`, { x: -95.5, y: -14.9, scale: 0.391, turn: 1.2 }],
];
/**
 * Shades 1 to 6 take _509 to _514, the same pictures that the tool of Lipstick shows turned by
 * -45.
 */
const lipstick = (shade: number): Part[] => [
  clip('lips122d2ppp', { y: -7.5 }),
  [`_${508 + shade}`, { x: -14, y: -120, scale: [0.4, 0.43] }],
];

/**
 * For each kind, first what a panel offers and then what is held while it is put on. Both build
 * new parts from a shade. Every key needs an entry in sizes as well, because the tools board looks
 * each kind up there without a check. The order of the keys is the order of that board's rows.
 */
export const makeUp: Record<string, readonly [option: (shade: number) => Part[], tool: (shade: number) => Part[]]> = {
  Mascara: [
    (shade) => [
      [wand(shade), { x: -21.5, y: 13.5, scale: 0.955 }],
      [wand(shade), { x: 30.1, y: 13.5, scale: 0.955 }],
      [[[`_${494 + shade}`, { x: -20, y: -106, scale: 0.632 }]], { x: -21.5, y: -25, scale: 0.955 }],
    ],
    (shade) => [
      [`_${488 + shade}`, { x: -22.4, y: -4.9, scale: [0.404, 0.407], turn: -48.7 }],
      clip('fgmrereffff', { x: 90.8, y: 76.5, scale: 0.98, turn: -50.2 }),
    ],
  ],
  EyeLiner: [
    (shade) => [
      [[[`_${500 + shade}`, { x: -61, y: -105, scale: 1.21 }]], { x: 0.7, y: -5.8, scale: 0.207 }],
      [pencil(shade), { x: 0.3, y: 16.7, scale: 0.178 }],
    ],
    (shade) => [
      ['_507', { x: -17.8, y: -31.1, scale: 0.666 }],
      ...(shade > 1 ? ([[`Bitmap${158 + shade}`, { x: -19.1, y: -6.2, scale: 0.5 }]] as const) : []),
    ],
  ],
  EyeShadow: [
    (shade) => [
      [
        [
          clip('ggfgrrrrbppp'),
          ...(shade > 1 ? ([[`_${531 + shade}`, { x: -70, y: 17, scale: 0.495 }]] as const) : []),
          ['Bitmap165', { x: 1, y: 25, scale: 0.5 }],
        ],
        { x: 6, y: -9.9, scale: 0.743 },
      ],
      [applicator(shade), { x: -17.1, y: 52.6, scale: 0.743 }],
    ],
    (shade) => [
      clip('ytytygfgfg', { x: 44.4, y: 34.3, scale: 0.69, turn: 37 }),
      [`Bitmap${367 + shade}`, { x: -9.4, y: -9.1, scale: 0.5 }],
    ],
  ],
  Lipstick: [
    (shade) => [
      [lipstick(shade), { x: 17.1, y: 18.1, scale: [0.576, 0.513] }],
      clip('lipsticckpppp', { x: -17.7, y: -7.5, scale: [0.576, 0.513] }),
    ],
    (shade) => [
      clip('lips122d2ppp', { x: 71.3, y: 70.2, turn: -45.2 }),
      [`_${508 + shade}`, { x: -19.1, y: -0.6, scale: [0.4, 0.43], turn: -45 }],
    ],
  ],
};

// Accessories, as the panels show them.

const accessories: Record<string, readonly [count: number, option: (item: number) => Part[], place: Place]> = {
  EarRing: [
    6,
    (item) => {
      // Items count from 1 and the list from 0, hence item - 1 below; only 1 to 6 find a ring.
      // Rings 1 and 5 carry a mirroring of their own.
      const ring: Part[] = [
        clip('earring2', { skew: [0, 180] }),
        clip('earring8', { scale: 0.353 }),
        clip('earring3copy'),
        clip('earring5copy'),
        clip('earring6', { scale: 1.373, skew: [0, 180] }),
        clip('earring5'),
      ];
      // The same ring hangs twice, the second one mirrored, so that the two make a pair. Rings 1
      // and 5, mirrored already, are turned back by it on the right.
      return [
        [[ring[item - 1]!], { x: -28.7, y: -0.2 }],
        [[ring[item - 1]!], { x: 28.8, y: -0.5, skew: [0, 180] }],
      ];
    },
    { scale: 0.729 },
  ],
  Necklace: [
    6,
    (item) => [
      item === 2
        ? clip('Tivvy_Necklace2', { scale: 0.818 })
        : [`_${515 + item}`, { scale: [0.39, 0.43], skew: [0, 180], pivot: [109, 122.5] }],
    ],
    { scale: [0.769, 0.69] },
  ],
  Hair: [
    6,
    (item) => [
      [
        [
          ['Bitmap166', { x: -76, y: -106, scale: 0.5 }],
          [`_${300 + item}`, { x: -76, y: -106, scale: 0.5 }],
        ],
        { x: -3.6, y: -12.4, scale: [1.479, 1.415] },
      ],
    ],
    { scale: [0.294, 0.267] },
  ],
  HairBow: [
    6,
    (item) => [
      [
        ['_289', { scale: 0.67, pivot: [56, 36] }] as const,
        ['_290', { scale: 0.67, pivot: [49, 41] }] as const,
        ['_291', { scale: 0.67, pivot: [42, 39] }] as const,
        clip('clip4', { scale: 0.499 }),
        clip('clip1', { skew: [0, 180] }),
        clip('jghjgjgj'),
      ][item - 1]!,
    ],
    { scale: 0.81 },
  ],
  HairRubber: [
    6,
    (item) => [
      [
        clip('band03', { scale: 0.353 }),
        clip('band02', { scale: 0.254 }),
        clip('band04', { scale: 0.179 }),
        clip('hband2', { scale: 0.344 }),
        clip('hband1'),
        clip('Symbol55'),
      ][item - 1]!,
    ],
    { scale: 0.603 },
  ],
};

/**
 * How large each kind is shown, kept apart from how it is put together. The tools board spreads
 * the tool's place and then sets x and y itself, so an x or y written here for a tool would be
 * lost there.
 */
export const sizes: Record<string, { option: Place; tool: Place }> = {
  Mascara: { option: { scale: 0.276, skew: [0, 180] }, tool: { scale: 0.38 } },
  EyeLiner: { option: { scale: 0.99 }, tool: { scale: 0.239, turn: 40.2 } },
  EyeShadow: { option: { scale: 0.437 }, tool: { scale: 0.706 } },
  Lipstick: { option: { scale: [0.567, 0.634] }, tool: { scale: 0.397, turn: 5 } },
};

/**
 * The two states come from different sources, a clip and a plain picture, so each needs its own
 * offset and scale to sit on the same spot.
 */
const dial = (chosen: boolean): Part =>
  chosen ? clip('xcxcvb', { x: -0.6, y: 0.1 }) : ['poppoo', { x: -43, y: -45, scale: 0.561, turn: -0.6 }];

/**
 * The picture of each kind and where it lies. The y does a second duty: below -100 it marks an
 * accessory, whose dial sits far higher. Keep accessories under that limit and make-up above it
 * when moving a picture. The order of the keys is the order of the columns on the dials board.
 */
const faces: Record<string, readonly [id: string, x: number, y: number]> = {
  HairRubber: ['Bitmap155', -23, -113],
  EarRing: ['Bitmap156', -31, -124],
  Necklace: ['Bitmap157', -25, -122],
  Hair: ['Bitmap158', -21, -124],
  HairBow: ['Bitmap159', -24, -112],
  Mascara: ['Bitmap149', -2, -33],
  EyeShadow: ['Bitmap150', -20, -29],
  Blush: ['Bitmap151', -21, -28],
  Lipstick: ['Bitmap152', -4, -29],
  EyeLiner: ['Bitmap153', -12, -25],
  Concealer: ['Bitmap154', -23, -20],
};

/** A flower's dial with its picture; (0, 0) as in the clip that the game shows. */
const face = (kind: string, chosen = false): Part[] => {
  // A kind that faces does not know fails here, as there is nothing to take apart.
  const [id, x, y] = faces[kind]!;
  // HairBow at -112 counts as an accessory, Mascara at -33 does not. The dials board repeats this
  // test to choose its rows, so the limit has to change in both places.
  const accessory = y < -100;
  return [
    [[dial(chosen)], accessory ? { x: 1.8, y: -93.8 } : { x: 9.7, y: 1.7 }],
    [id, { x, y, scale: 0.5 }],
  ];
};

// The room as a whole, from back to front.

const room: Part = ['Bitmap102', { x: -20, y: -14 }];
/**
 * Made once and shared by the boards that show her. She comes right after the room in their lists,
 * so menus, panels and the tray lie in front of her.
 */
const tivvy: Part = [heroine(), { x: 380.4, y: 304.2, scale: 1.234 }];

/**
 * The first picture lies behind; the petals and the rest form one group, so that they tilt
 * together by -12 about a common pivot. Inside the group the order is again from back to front,
 * with rrr on top.
 */
export const bud: Part[] = [
  ['Bitmap138', { x: 16, y: 16, scale: 0.5 }],
  [
    [
      clip('f5', { x: -18.2, y: -48.1 }),
      clip('f4', { x: -20.4, y: -38.5 }),
      ['_481', { x: -10.7, y: -38.5, scale: 0.3, pivot: [48, 53] }],
      clip('f3', { x: -5.1, y: -30.9 }),
      clip('f2', { x: -12.9, y: -2.7 }),
      clip('f1', { x: 7.8, y: 4.8 }),
      clip('rrr', { x: 13.2, y: 45.3 }),
    ],
    { x: 25.2, y: 26.1, turn: -12, pivot: [19.4, 57.5] },
  ],
];
/**
 * Takes the same places as bud, so a menu can swap one for the other without moving anything.
 */
export const openFlower: Part[] = [['_483', { x: -111, y: -79, scale: 0.768 }]];

/** The strips are 840 by 200 pixels; the bed is higher at both sides. */
const strip = (id: string, x: number, y: number, scale: number, turn = 0): Part => [
  id,
  { x, y, scale, turn, pivot: [420, 100] },
];
/**
 * The tufts stand higher the farther they are from the middle, as the bed does: at x 90 their y is
 * 0, at x -540 it is -50. Their turns repeat as -30, 0, 30. The last strip comes after them so
 * that it lies over their feet.
 */
const greenery: Part[] = [
  strip('Bitmap142', -420, -30, 0.62, 9),
  strip('Bitmap143', 420, -30, 0.62, -9),
  ['Bitmap144', { x: -300, y: -10, scale: 0.62, pivot: [110, 150] }],
  ['Bitmap145', { x: 290, y: -10, scale: 0.7, pivot: [100, 120] }],
  ...[-540, -400, -330, -130, 90, 300, 470].map(
    (x, i): Part => [
      'Bitmap167',
      { x, y: 10 - Math.abs(x) / 9, scale: 0.7, turn: (i % 3) * 30 - 30, pivot: [40, 112] },
    ],
  ),
  strip('Bitmap141', 0, 14, 0.62),
];

/**
 * Turning both axes alike is a plain turn; the extra 180 on the second one mirrors it as well. A
 * turn of 12.5 becomes the skew 12.5 and 192.5, and a turn of 0 would give the plain mirroring
 * used elsewhere here.
 */
const mirroredAt = (x: number, y: number, scale: number, turn: number): Place => ({
  x,
  y,
  scale,
  skew: [turn, turn + 180],
});

/**
 * Five places from left to right, the first three mirrored. They carry open flowers in the
 * accessory menu and closed buds beside the tray.
 */
const stems: readonly Place[] = [
  mirroredAt(-456.1, -129.1, 1, 12.5),
  mirroredAt(-240.3, -54.4, 0.915, -4.2),
  mirroredAt(-15.8, -18.7, 0.901, -11.5),
  { x: 194.5, y: -54.5, scale: 0.896, turn: -5.2 },
  { x: 383.5, y: -120.8, turn: -15.2 },
];
/**
 * From left to right in the same order as makeUpFlowers. The two lists are matched by position
 * alone: makeUpMenu opens the first places here and shows the first faces there.
 */
const buds: readonly Place[] = [
  mirroredAt(-336.4, -78.1, 1, 10.1),
  mirroredAt(-111.4, -38.7, 0.915, -9.4),
  mirroredAt(116.6, -31.6, 0.901, -17.7),
  { x: 319.4, y: -62.4, scale: 0.896, turn: -7.7 },
];

/**
 * Where the faces go, one for each of the stems and in their order. Each kind must be a key of
 * faces.
 */
const accessoryFlowers = [
  ['HairRubber', -423.3, -153.7],
  ['EarRing', -234.7, -83.8],
  ['Necklace', -16.5, -46.9],
  ['Hair', 182, -78.3],
  ['HairBow', 357.1, -140.2],
] as const;
/**
 * The order decides what opens first: with two open, Mascara and EyeLiner have faces.
 */
const makeUpFlowers = [
  ['Mascara', -323.8, -139.9],
  ['EyeLiner', -115.1, -105.3],
  ['EyeShadow', 100.4, -97.7],
  ['Lipstick', 294.8, -125.8],
] as const;

/**
 * Puts everything in the menu on a common origin near the lower edge of the stage, so an x of 0 is
 * about the middle and a negative y is upwards. The first stem at -456.1, -129.1 comes to about
 * 83, 387 on the stage. The greenery goes first and stays behind the flowers.
 */
const menu = (...parts: Part[]): Part => [[...greenery, ...parts], { x: 408, y: 472.4, scale: [0.712, 0.662] }];

/**
 * All flowers come before all faces, so no petal covers a neighbour's dial. An accessory's dial
 * lies at -93.8 in its face; the 60.3 brings it down to -33.5 from the flower's place. Without a
 * chosen kind, every dial is the plain one.
 */
const accessoryMenu = (chosen?: string) =>
  menu(
    ...stems.map((place): Part => [openFlower, place]),
    ...accessoryFlowers.map(
      ([kind, x, y]): Part => [
        [[face(kind, kind === chosen), { x: 2.7, y: 60.3 }]],
        { x: x - 8.8, y: y - 25.4 + 35.2, scale: 1.05 },
      ],
    ),
  );

/**
 * The first open places show flowers with faces, the others stay buds without one. A chosen kind
 * is marked only if its flower is among the open ones: Lipstick, the last, needs all four.
 */
const makeUpMenu = (open: number, chosen?: string) =>
  menu(
    ...buds.map((place, i): Part => [i < open ? openFlower : bud, place]),
    ...makeUpFlowers
      .slice(0, open)
      .map(([kind, x, y]): Part => [[[face(kind, kind === chosen), { x: 0.5, y: 4.7 }]], { x, y, scale: 1.05 }]),
  );

/** A panel with its three things; the left one is mirrored, and what hangs in it once more. */
const panel = (options: readonly Part[], left: boolean): Part => [
  [[[['_545', { x: -174, y: -289 }], ...options], { x: 0, y: 0, pivot: [6.7, 0] }]],
  left ? { x: 153.7, y: 206.5, scale: 0.838, skew: [0, 180] } : { x: 597.1, y: 206.5, scale: 0.838 },
];

/**
 * From top to bottom within a panel, the middle one set to the other side.
 */
const places = [
  [-54, -112],
  [66, 1],
  [-59, 106],
] as const;

/**
 * The right panel comes first and takes items 1 to 3, the left one 4 to 6; another first shifts
 * both. In the left panel each thing is mirrored about its own place, which undoes the panel's
 * mirroring: the places are reversed, but the things themselves look as they do on the right.
 */
const panels = (option: (item: number) => Part[], place: Place, first = 1): Part[] =>
  [false, true].map((left) =>
    panel(
      places.map(([x, y], i) => [
        [[option(first + i + (left ? 3 : 0)), place]],
        { x, y, skew: left ? [0, 180] : [0, 0] },
      ]),
      left,
    ),
  );

/**
 * Goes last in the lists of the panel boards, so that nothing covers it.
 */
const done: Part = [[['_453', { x: -42, y: -45, scale: 0.551 }]], { x: 758.1, y: 444.9, scale: 0.855 }];

/**
 * The whole tray is mirrored, so offsets inside it run the other way: the inner -30.5 ends up to
 * the right, at about 656 on the stage. The dish lies over the tray's picture and the mirror over
 * the dish.
 */
const tray: Part = [
  [
    [
      [
        ['Bitmap265', { x: -155, y: 9, scale: 0.67 }],
        clip('dish', { x: 6, y: 28.2 }),
        clip('Mirror1', { x: -0.8, y: 22.1 }),
      ],
      { x: -30.5, y: -27.8, scale: 1.21 },
    ],
  ],
  { x: 626.7, y: 281.4, scale: 0.95, skew: [0, 180] },
];

/**
 * The size of the boards that show the whole room; the sheets of single pieces set their own.
 */
const stage = { width: 800, height: 480 };

/**
 * The first boards stack whole scenes from the back to the front, the later ones lay pieces out in
 * a grid. The grids are fitted to their sizes by hand: on the tools board the options of shades 1
 * to 6 stand at x 56 to 436 and the tools at 524 to 744, within 760. A further shade, kind or row
 * needs a larger board.
 */
export default {
  makeUpRoom: { ...stage, parts: [room] },
  accessoryRoom: { ...stage, parts: [room, tivvy, accessoryMenu()] },
  accessoryPanels: {
    ...stage,
    parts: [room, tivvy, accessoryMenu('HairBow'), ...panels(accessories.HairBow![1], accessories.HairBow![2]), done],
  },
  makeUpBuds: { ...stage, parts: [room, tivvy, makeUpMenu(2)] },
  makeUpPanels: {
    ...stage,
    parts: [room, tivvy, makeUpMenu(4, 'Lipstick'), ...panels(makeUp.Lipstick![0], sizes.Lipstick!.option), done],
  },
  mirrorTray: { ...stage, parts: [room, tivvy, menu(...stems.map((place): Part => [bud, place])), tray] },
  dials: {
    width: 560,
    height: 180,
    ground: '#f7c9d6',
    parts: Object.keys(faces).flatMap((kind, i): Part[] =>
      [false, true].map((chosen) => [
        face(kind, chosen),
        { x: 28 + i * 50, y: (faces[kind]![2] < -100 ? 110 : 45) + (chosen ? 80 : 0), scale: 0.7 },
      ]),
    ),
  },
  pieces: {
    width: 1000,
    height: 500,
    ground: '#f7c9d6',
    parts: [
      ['_545', { x: 5, y: 5 }],
      ['_453', { x: 400, y: 10 }],
      ['_565', { x: 580, y: 10 }],
      ['Bitmap265', { x: 400, y: 230, skew: [0, 180], pivot: [279, 0] }],
      ['Bitmap264', { x: 410, y: 225 }],
      ['dswer', { x: 700, y: 10, scale: 0.7 }],
      ['poppoo', { x: 740, y: 290 }],
      ['Bitmap167', { x: 900, y: 290 }],
    ],
  },
  tools: {
    width: 760,
    height: 440,
    ground: '#fff3f6',
    parts: Object.entries(makeUp).flatMap(([kind, [option, tool]], row) =>
      [1, 2, 3, 4, 5, 6].flatMap((shade): Part[] => [
        [[[option(shade), sizes[kind]!.option]], { x: shade * 76 - 20, y: 60 + row * 105, scale: 0.838 }],
        [tool(shade), { ...sizes[kind]!.tool, x: 480 + shade * 44, y: 24 + row * 105 }],
      ]),
    ),
  },
  accessories: {
    width: 560,
    height: 480,
    ground: '#fff3f6',
    parts: Object.values(accessories).flatMap(([count, option, place], row) =>
      Array.from(
        { length: count },
        (_, i): Part => [[[option(i + 1), place]], { x: 50 + i * 90, y: 50 + row * 92, scale: 0.838 }],
      ),
    ),
  },
} satisfies Boards;
