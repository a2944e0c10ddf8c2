import type { Boards, Part } from '../boards.ts';
import { dreamCloud, hintWindow } from '../pictures/bedroom/bubbles.ts';

// The bedroom as the game shows it: by lamplight, with the door open, and asleep in the dark.

const mirror: [number, number] = [0, 180];
/** Parts of which only what lies within the outline shows. */
const cut = (clip: string, ...parts: Part[]): Part => [parts, { clip }];

const doorOpening = 'M-54-155H54V163H-54z';
const screen = 'M-20-3C-20-7-18-9-14-10L38-23C42-24 44-22 44-18V24C44 28 42 30 38 31L-14 45C-18 46-20 45-20 41z';

const bathroom: Part[] = [
  [[['_88', { x: -55, y: -145, scale: 0.775 }]], { x: 0.3, y: -7.4, scale: [1, 1.076] }],
  [
    [
      ['Bitmap33_1', { x: -66, y: -90, scale: 0.5 }],
      ['_92', { x: -65, y: 22, scale: 0.507 }],
    ],
    { x: -49.8, y: 45.2, scale: [0.68, 0.729] },
  ],
];
const door = (open: boolean): Part[] => [
  cut(doorOpening, ...bathroom),
  ['_89', { x: -68, y: -166, scale: [0.801, 0.771] }],
  open ? ['_90', { x: -7, y: -142, scale: [0.64, 0.606] }] : ['_91', { x: -53, y: -156, scale: [0.823, 0.78] }],
];

const remote: Part[] = [
  ['Bitmap248', { x: -24.1, y: -2.2, scale: [0.411, 0.323], turn: -1.2 }],
  ['_136', { x: -24, y: -5, scale: 0.3 }],
];
const tablet: Part[] = [
  ['Bitmap248', { x: -55, y: -15 }],
  ['_44', { x: -57, y: -21, scale: 0.37 }],
];

const airFreshener = (working: boolean): Part[] => [
  ['_138', { x: 1.5, y: -10.5, scale: [0.199, 0.194], skew: [-1.7, 0] }],
  ['_137', { x: -13.4, y: -16.5, scale: 0.3 }],
  working ? ['Bitmap43', { x: -9.4, y: 7.3, scale: 0.25 }] : ['Bitmap44', { x: -9.4, y: 7.5, scale: 0.125 }],
  ...(working ? [1, 2.2, 3.6] : []).map(
    (size): Part => [[['Bitmap42', { x: -11, y: -5, scale: 0.25 }]], { x: -0.9, y: -15, scale: size * 1.2 }],
  ),
];

const clock: Part[] = [
  [[['_18', { x: -40.2, y: -7.6, scale: [0.291, 0.383], skew: [-5.5, -4.4] }]], { x: -2.7, y: 40.4 }],
  [[['_143', { x: -16, y: -14, scale: 0.3 }]], { x: 25.4, y: -25.6 }],
  [[['_144', { x: -36, y: -38, scale: 0.3 }]], { x: 8.2, y: 40.4, pivot: [2, 29] }],
  [
    [['_146', { x: -12.9, y: 3.8, scale: [0.201, 0.2], skew: [-15, -21.7] }]],
    { x: 14.3, y: 8.4, scale: [1.124, 1], skew: [-116.4, 63.6], pivot: [6.3, -1.6] },
  ],
  [
    [['_145', { x: -9, y: -3, scale: 0.2 }]],
    { x: 13.9, y: 8.5, scale: [1, 0.781], skew: [-122, 58], pivot: [-7.1, -1] },
  ],
  [[['_142', { x: -15, y: -13, scale: 0.3 }]], { x: -18, y: -22.5 }],
  [[['Bitmap45', { x: -34, y: -11, scale: 0.5 }]], { x: 2, y: -40.3 }],
];

// The cartoon's animals at rest, each child at the size at which its clip shows it.

const monkey: Part[] = [
  ['_123', { x: 3, y: 21, scale: 0.27 }],
  ['_123', { x: -3, y: 21, scale: 0.27, skew: mirror }],
  ['_122', { x: -20, y: 8, scale: 0.27 }],
  ['_118', { x: 8, y: -26, scale: 0.27 }],
  ['_118', { x: -8, y: -26, scale: 0.27, skew: mirror }],
  ['_117', { x: -15.5, y: -32, scale: 0.27 }],
  ['_119', { x: -4, y: -42, scale: 0.18 }],
  ['_115', { x: -28, y: -74, scale: 0.27 }],
  ['_114', { x: -24.5, y: -81, scale: 0.27 }],
  ['_116', { x: -12, y: -49, scale: 0.18 }],
  ['Bitmap39', { x: -14.5, y: -65, scale: 0.225 }],
  ['_120', { x: -9, y: -12, scale: 0.2, skew: mirror }],
  ['_121', { x: 10, y: -12, scale: 0.2 }],
];

const elephant: Part[] = [
  ['Bitmap35', { x: -66, y: 72, scale: 0.5 }],
  ['_97', { x: -42, y: 48, scale: 0.4476 }],
  ['_98', { x: -4, y: 48, scale: 0.4536 }],
  ['_93', { x: -60, y: 4, scale: 0.612 }],
  ['_96', { x: -72, y: -36, scale: [0.423, 0.352] }],
  ['_94', { x: -47, y: -72, scale: 0.609 }],
  ['_103', { x: 16, y: -124, scale: 0.4536 }],
  ['_100', { x: -32, y: -132, scale: 0.4536 }],
  ['_102', { x: -62, y: -124, scale: 0.4536 }],
  ['_104', { x: -27, y: -114, scale: 0.207 }],
  ['_99', { x: -20, y: -94, scale: 0.4536 }],
  ['_95', { x: 20, y: -40, scale: [0.576, 0.608] }],
  ['_101', { x: -34, y: -148, scale: 0.4536 }],
];

const duck: Part[] = [
  ['_111', { x: 26, y: -8, scale: 0.36 }],
  ['_107', { x: 45, y: -79, scale: 0.5316, skew: mirror }],
  ['_111', { x: -20, y: -4, scale: 0.36, skew: mirror }],
  ['Bitmap36_1', { x: -17, y: -51, scale: 0.3 }],
  ['_109', { x: 21, y: -38, scale: 0.36, skew: mirror }],
  ['_108', { x: 42, y: -90, scale: 0.36, skew: mirror }],
];

const cartoon: Part = [
  [
    [
      [
        ['Bitmap6', { x: -94.3, y: -61.7 }],
        [duck, { x: -30.1, y: 25.1, scale: [0.227, 0.212] }],
        [elephant, { x: 8.1, y: 19.9, scale: [0.249, 0.233] }],
        [monkey, { x: -59, y: 14.1, scale: [0.184, 0.172] }],
      ],
      { x: 46.1, y: 3.2, scale: [2.062, 2.227], skew: [2.4, 28.5] },
    ],
  ],
  { x: 16.8, y: 12.7, scale: [0.218, 0.233], skew: [0, -171.8] },
];

// Dazoz on the fairy channel, at rest.

const dazoz: Part[] = [
  ['_134', { x: 46, y: 68, scale: 0.3 }],
  ['_128_1', { x: -21, y: 122, scale: 0.3 }],
  ['_128_1', { x: 3, y: 122, scale: 0.3 }],
  ['_132', { x: -23, y: 50, scale: 0.3 }],
  ['_133', { x: 0, y: 50, scale: 0.3 }],
  ['_126', { x: -20, y: 90, scale: 0.3 }],
  ['_127_1', { x: 4, y: 90, scale: 0.3 }],
  ['_130_1', { x: 16, y: 11, scale: 0.44 }],
  ['_129_1', { x: -43, y: 0, scale: 0.445 }],
  ['_131', { x: -46, y: 11, scale: 0.44 }],
  ['_134', { x: -30, y: 62, scale: 0.3, skew: mirror }],
  ['_135', { x: -58, y: -108, scale: [0.554, 0.541] }],
];
const fairyChannel: Part = [
  [
    ['Bitmap2_1', { x: -32, y: -46.7, scale: [1.019, 1.046], skew: [0, 11.1] }],
    [[[dazoz, { x: -40, y: 0 }]], { x: -0.4, y: 4.7, scale: 0.148, skew: mirror }],
  ],
  { x: 12, y: 9.9 },
];

const television = (...programme: Part[]): Part[] => [
  ['tv1111111', { x: -69.3, y: -51.5, scale: 0.425 }],
  cut(screen, ...programme),
];

interface State {
  dark?: boolean;
  doorOpen?: boolean;
  programme?: Part[];
  sheet?: '_86' | '_87';
  inBed?: Part[];
}

export const bedroom = ({
  dark = false,
  doorOpen = false,
  programme = [],
  sheet = '_86',
  inBed = [],
}: State): Part[] => [
  ['bg_01', { x: -8, y: -4.8, scale: 1.02 }],
  [door(doorOpen), { x: 112.1, y: 206.7, scale: 0.95 }],
  [television(...programme), { x: 247.9, y: 186.6, scale: 0.997 }],
  [tablet, { x: 757.3, y: 378.9, scale: [0.598, 0.915], skew: [63.6, 17.1] }],
  ['_141', { x: 687, y: 111, scale: 0.196 }],
  [
    [[dark ? '_140' : '_139', { x: -5, y: -8, scale: 0.2 }]],
    { x: 708, y: 127.4, scale: [0.918, 1.008], skew: [0.8, 170.6] },
  ],
  [airFreshener(dark), { x: 688.5, y: 130.3, scale: 1.197, turn: 0.8 }],
  [
    [[sheet, { x: 0, y: sheet === '_86' ? 8 : 9, scale: [0.77, 0.784], skew: [0, -1.1] }]],
    { x: 484.9, y: 277.7, scale: 0.857, pivot: [139.8, 83.7] },
  ],
  [[[clock, { x: 0.1, scale: 0.651, skew: mirror }]], { x: 754.9, y: 328.5, scale: 0.988 }],
  [remote, { x: 205.5, y: 237.3, scale: 0.841, turn: 3.1 }],
  [inBed, { x: 556.3, y: 201.1, scale: 0.418, skew: mirror }],
  ...(dark ? ([[[['_717', { x: -350.7, y: -269.5 }]], { x: 400.2, y: 235.8, scale: [1.165, 0.89] }]] as Part[]) : []),
];

const cover: Part = [[['_37', { x: -94, y: -70, scale: 0.777 }]], { x: -37.8, y: 90.5 }];

// The tablet's game in the pop-up, as it begins and as it ends.

const tabletScreen = 'M-258-150H259V150H-258z';
const upsideDown: [number, number] = [180, 0];
const crown = (x: number, y: number, scale: number, skew: [number, number] = [0, 0]): Part => [
  [['_46', { x: -53, y: -40, scale: 0.45 }]],
  { x, y, scale, skew },
];
const cloud = (x: number, y: number, scale: [number, number]): Part => [
  [['_48', { x: -47, y: -19, scale: 0.368 }]],
  { x, y, scale, skew: upsideDown },
];
const clouds = Array.from({ length: 6 }, (_, band): Part[] => {
  const y = band * 22.9;
  const small = [
    [26.5, -43.7],
    [4.8, -50.8],
    [-24.6, -56],
  ] as const;
  const large = [
    [20, -55.5],
    [-19.7, -67],
  ] as const;
  return [
    ...large.map(([x, top]) => cloud(x, top + y, [0.33, 0.222])),
    ...small.map(([x, top]) => cloud(x, top + y, [0.131, 0.088])),
  ];
}).flat();

const upperWing: Part[] = [['Bitmap238', { x: -117, y: -74, scale: 0.5 }]];
const lowerWing: Part[] = [['Bitmap239', { x: -97, y: -131, scale: 0.5 }]];
const toy: Part[] = [
  ['Bitmap237', { x: -248, y: -353, scale: 0.5 }],
  [upperWing, { x: 33.1, y: -86.8, pivot: [-109.9, -68.8] }],
  [lowerWing, { x: 40.1, y: -21.7, pivot: [-87.8, -128.2] }],
  [upperWing, { x: -39.1, y: -81.9, pivot: [-105, -66], skew: mirror }],
  [lowerWing, { x: -42.8, y: -19.3, pivot: [-86.2, -127.9], skew: mirror }],
];
const flight: Part = [
  [[toy, { x: 2, y: -8.7, scale: 0.023, skew: [-176, 4] }]],
  { x: 14.5, y: -3.2, skew: [5.7, -174.3] },
];
const field: Part = [
  [
    ...clouds,
    ...[
      [-20.2, -38.6],
      [19.5, -3.5],
      [-20.2, 29.4],
      [19.5, 64.7],
    ].map(([x, y]) => crown(x!, y!, 0.083, upsideDown)),
  ],
  { x: -5.7, y: 35.1 },
];

const gameBegins: Part[] = [
  ['Bitmap236', { x: -294, y: -180 }],
  cut(tabletScreen, [[field, flight], { x: 35.5, y: -50.5, scale: 6.36, skew: upsideDown }]),
  crown(138.1, -118.8, 0.23),
  ['_718', { x: -217.2, y: -121.7, scale: 0.447 }],
];
const gameWon: Part[] = [
  ['Bitmap240', { x: -294, y: -180 }],
  cut(tabletScreen, [[['Bitmap245', { x: -259, y: -211 }]], { x: -11.9, y: -2.9, scale: [0.82, 1], turn: -92.5 }]),
  ['_718', { x: -217.2, y: -121.7, scale: 0.447 }],
  [[crown(-57.4, -1.4, 0.394)], { x: 34.5, y: 77.3, scale: 1.06 }],
  [[['Bitmap33', { x: -137, y: -52, scale: 0.5 }]], { x: -6.6, y: 3.7, scale: 1.09 }],
  [[['Bitmap246', { x: -44, y: -21, scale: 0.67 }]], { x: 159.3, y: 107 }],
  [[['Bitmap247', { x: -44, y: -21, scale: 0.67 }]], { x: -131.2, y: 107, pivot: [25.7, 0] }],
];
const popUp = (game: Part[]): Part[] => [
  ...bedroom({}),
  [
    [
      [[['levelpatch', { x: -593, y: -352, scale: [1.691, 1.296] }]], { x: 4.9, y: -8.2, scale: 1.01, opacity: 0.898 }],
      [game, { x: 15.7, y: 2.2, scale: 1.051 }],
    ],
    { x: 390.3, y: 246.9, scale: 0.95 },
  ],
];

// What she wishes, beside the door, and what she dreams.

const hint = (...shown: Part[]): Part => [
  [
    [[['_147', { x: 92.1, y: -79, scale: 0.827, skew: mirror }]], { x: 67.6, y: -37.6, scale: 0.729, skew: mirror }],
    cut(hintWindow, ...shown),
  ],
  { x: 226.7, y: 223.7, scale: 1.003 },
];
const hints: Part[] = [
  ['Bitmap46', { x: 2, y: -92, scale: 0.5 }],
  ['Bitmap47', { x: 34, y: -87, scale: 0.424 }],
  ['_55', { x: 101.8, y: -63, scale: 0.306, skew: [5.4, -174.6] }],
  ['_44', { x: 81.5, y: -75.1, scale: [0.227, 0.36], skew: [-59.4, 158.4] }],
  [
    [
      ['fsgg', { x: 32.1, y: -85.6, scale: 0.351 }],
      [[['Hand1212', { x: -10.5, y: -14.3, scale: 0.204 }]], { x: 80.8, y: -42.5, skew: mirror }],
    ],
  ],
];

const dreaming = (picture: string, x: number, y: number, scale: number): Part => [
  [
    [
      [
        ['_1007', { x: -139, y: -140, scale: 0.771 }],
        [[[picture, { x, y, scale, skew: mirror }]], { clip: dreamCloud }],
      ],
      { x: 27.4, y: -3.7, scale: 0.95 },
    ],
  ],
  { x: -4.5, y: -183.4, scale: 1.04 },
];

const stage = { width: 800, height: 480 };

export default {
  bedroom: { ...stage, parts: bedroom({}) },
  bedroomOpen: { ...stage, parts: bedroom({ doorOpen: true, programme: [cartoon], inBed: [cover] }) },
  tabletGame: { ...stage, parts: popUp(gameBegins) },
  tabletWon: { ...stage, parts: popUp(gameWon) },
  cartoon: {
    width: 680,
    height: 270,
    parts: [
      [monkey, { x: 90, y: 130, scale: 1.2 }],
      [duck, { x: 240, y: 150 }],
      [elephant, { x: 420, y: 156 }],
      [dazoz, { x: 580, y: 110 }],
    ],
  },
  bedroomDark: {
    ...stage,
    parts: bedroom({ dark: true, sheet: '_87', inBed: [cover, dreaming('dream', 139.9, -192.3, 0.532)] }),
  },
  bedroomEnd: {
    ...stage,
    parts: bedroom({
      dark: true,
      sheet: '_87',
      programme: [fairyChannel],
      inBed: [cover, dreaming('dddd', 159.5, -153.9, 0.781)],
    }),
  },
  hints: {
    width: 800,
    height: 130,
    ground: '#c4abe6',
    parts: hints.map((shown, i): Part => [[hint(shown)], { x: i * 158 - 222, y: -100 }]),
  },
} satisfies Boards;
