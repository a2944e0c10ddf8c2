// Six glasses of juice. Each stands full until it is played; then the juice sinks, and the straw below it grows. In Tivvy's
// hand stands the one that was chosen.

import type { Layer } from '../../../../kit/plan.ts';
import { oval } from '../../../../kit/still.ts';
import { album, counted } from '../../../album.ts';
import { juiceGlass } from '../../../art/globe-outlines.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

interface Juice {
  glass: string;
  /** Its colour in the straw, and how many times longer that is in the empty glass. */
  straw: readonly [show: string, length: number];
  strawEnd: string;
  surface: string;
  /** The juice, and how much of its height is left at the end. */
  body: readonly [show: string, left: number];
  /** What lies on the juice or behind the rim. */
  floats?: Layer;
  behind?: Layer;
}

const empty = 28;
const { x, y } = juiceGlass.slice;

export const glasses: readonly Juice[] = [
  {
    glass: 'mango1_juice',
    straw: ['trtrt3', 2.8],
    strawEnd: '_349',
    surface: 'trtre334',
    body: ['rfereg', 0.04],
  },
  {
    glass: 'orange_juice',
    straw: ['TRTRHH', 2.81],
    strawEnd: '_349',
    surface: 'Tween5',
    body: ['rerg4', 0.04],
    behind: { show: 'iuge3', x, y, scale: 0.6, turn: 37.5, pivotY: 6.4 },
  },
  { glass: 'choco_juice', straw: ['rer1', 2.87], strawEnd: '_355', surface: 'VEE', body: ['ERERG', 0.07] },
  {
    glass: 'Strawberry_juice',
    straw: ['ru74h', 2.92],
    strawEnd: '_358',
    surface: 'gr3',
    body: ['rt44h', 0.06],
    floats: {
      show: 'Strawberryslicecut2',
      y: 2,
      scale: 0.262,
      to: 24,
      keys: { 24: { y: 44, scale: 0.19, turn: 24, opacity: 0 } },
    },
  },
  {
    glass: 'Kiwi_juice',
    straw: ['_2124tgfe', 2.8],
    strawEnd: '_362',
    surface: 'fegtt',
    body: ['greev', 0.1],
    behind: { show: '_361', x, y, scale: 0.3, pivotX: 42, pivotY: 42 },
  },
  { glass: 'mixjuice_juice', straw: ['reer3', 2.85], strawEnd: '_362', surface: 'ferh', body: ['e3rr34', 0.08] },
];

const { juice, straw: upper, inside: mask } = juiceGlass;
/** A full glass of juice is so high. */
const deep = 57.9;

for (const { glass, straw, strawEnd, surface, body, floats, behind } of glasses) {
  const [colour, longer] = straw;
  const [liquid, left] = body;
  // One straw is drawn in its full length, the others as long as they are in a full glass.
  const [short, long] = colour === 'trtrt3' ? [1 / longer, 1] : [1, longer];
  const half = colour === 'trtrt3' ? 42 : 14.8;
  clip(glass, {
    frames: empty + 2,
    layers: [
      { show: '_351', ...juiceGlass.front },
      { show: colour, ...upper, pivotY: -half, scaleY: short, keys: { [empty]: { scaleY: long } } },
      { show: strawEnd, ...juiceGlass.strawEnd },
      ...(floats ? [floats] : []),
      // The last drops of orange lie on the bottom, full of pulp.
      ...(glass === 'orange_juice' ? [{ show: 'Tween6', y: juice.bottom, mask, from: empty, to: empty }] : []),
      {
        show: surface,
        y: juice.top,
        mask,
        to: glass === 'orange_juice' ? empty - 1 : empty,
        keys: { [empty]: { y: juice.bottom } },
      },
      {
        show: liquid,
        y: juice.top + deep / 2,
        mask,
        to: empty,
        keys: { [empty]: { y: juice.bottom + (deep * left) / 2, scaleX: 1.1, scaleY: left } },
      },
      ...(behind ? [behind] : []),
      { show: 'Bitmap82', ...juiceGlass.back },
    ],
    scripts: { 0: stopHere, [empty + 1]: stopHere },
  });
}

const pulp = [
  [-8, -0.6],
  [-3, 1.4],
  [2, -1.2],
  [6, 0.9],
  [10, -0.3],
] as const;
clip('Tween6', {
  layers: [
    {
      draw: [
        {
          path: oval(0, 0, 15, 3.9),
          fill: {
            from: [0, -4],
            to: [0, 4],
            stops: [
              [0, '#ffd890'],
              [1, '#ff9d33'],
            ],
          },
        },
        { path: pulp.map(([x, y]) => oval(x, y, 1.1, 0.6)).join(''), fill: '#fff0c8' },
      ],
    },
  ],
});

clip(
  'mc_drink_in_tivvy_hand_Step4copy',
  album(
    6,
    glasses.map(({ glass }, index) => ({ name: `glass${index || ''}`, show: glass })),
    { labels: counted('Juice', 1, 6) },
  ),
);
/** The flying bubbles are all alike; this is what makes each a juice of its own. */
clip(
  'drink1',
  album(
    6,
    glasses.map(({ glass }) => ({ show: glass, mode: 'single' as const })),
    { labels: counted('Juice', 1, 6), scripts: { 0: stopHere } },
  ),
);
