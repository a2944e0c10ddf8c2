// Tivvy's tablet: switched off on the bedside table, playing in her hands, and winning. Its little screens stand on their
// heads, since she holds it the other way round. In the game a bunny collects crowns above the clouds; tablet-game.ts
// shows it large.

import type { Layer, Plan } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { clip } from '../../symbols.ts';
import { written } from '../../text/letters.ts';
import { thing } from './props.ts';

export type Spot = readonly [x: number, y: number];

// The world above the clouds, which the large game shows as well

const upsideDown = { skewX: 180 };
export const crownAt = ([x, y]: Spot, show = 'crowna_1'): Layer => ({ show, x, y, scale: 0.083, ...upsideDown });

/** Both sizes of clouds. */
export const cloudsAt = (small: readonly Spot[], large: readonly Spot[], show = 'rttrtrt'): Layer[] => [
  ...small.map(([x, y]): Layer => ({ show, x, y, scaleX: 0.131, scaleY: 0.088, ...upsideDown })),
  ...large.map(([x, y]): Layer => ({ show, x, y, scaleX: 0.33, scaleY: 0.222, ...upsideDown })),
];

// The little world

const clouds = (show?: string) =>
  cloudsAt(
    [
      [20.8, -17.4],
      [-0.9, -24.6],
      [-30.3, -18.5],
      [20.5, 5.5],
      [-1.3, -1.7],
      [-30.6, 4.4],
    ],
    [
      [14.3, -29.2],
      [-2.3, -16.2],
      [-25.4, -29.5],
      [14, -6.3],
      [-2.7, 6.7],
      [-25.7, -6.6],
    ],
    show,
  );

const [first, second, third, last]: readonly Spot[] = [
  [14.2, -25.4],
  [-2.5, -12.1],
  [13.4, -4.1],
  [-3.4, 10.2],
];

/** The bunny hops from crown to crown. */
const bunny = (x: number, y: number, turned: Layer): Layer => ({ show: 'dollwep2p', x, y, scale: 0.044, ...turned });
const turnedAbout = { turn: 180 };
clip(
  'ytyttyty',
  album(
    50,
    {
      0: [bunny(-26.4, -23.3, turnedAbout), ...[first!, second!, third!, last!].map((at) => crownAt(at))],
      13: [bunny(13.1, -23.3, turnedAbout), ...[second!, third!, last!].map((at) => crownAt(at))],
      29: [bunny(-1.2, -9.3, upsideDown), ...[third!, last!].map((at) => crownAt(at))],
      41: [bunny(-26.8, -0.4, turnedAbout), ...[third!, last!].map((at) => crownAt(at))],
    },
    { layers: clouds() },
  ),
);

/** The same without the bunny, before anybody plays. */
const waitingCrowns = (...spots: (Spot | undefined)[]) => spots.map((spot) => crownAt(spot!, 'crowna'));
clip(
  'ytyttyty_1',
  album(
    50,
    { 0: null, 13: waitingCrowns(last, second, third), 29: waitingCrowns(last, third), 41: waitingCrowns(last) },
    { layers: clouds('rttrtrtcopy') },
  ),
);

// What the tablet shows

const face =
  'M-42-14.100H41.700C43.600-14.100 44.600-13 44.600-11.500V12C44.600 13.600 43.600 14.600 41.700 14.600H-42C-43.900 14.600-44.900 13.600-44.900 12V-11.500C-44.900-13-43.900-14.100-42-14.100z';
const sky: Layer = { show: '_49', x: -45, y: -14, scale: 0.3, skewY: -0.2, mask: face };

clip('tyytytytytycopy_1', { layers: [{ show: 'ytyttyty_1', x: 3.7, y: 22.4, mask: face }, sky] });
clip('tyytytytytycopy', {
  layers: [
    ...[-40.8, -37.1, -33.5].map((x): Layer => ({ show: 'crowna_1', x, y: 10.8, scale: 0.035, ...upsideDown })),
    { show: 'ytyttyty', x: 3.7, y: 22.4, mask: face, keys: { 20: { x: 4.7, y: -0.4 } } },
    sky,
  ],
});

const score = { size: 34, x: -16 };
clip('dferbnb', {
  layers: [
    {
      name: 'finalScoreText',
      ...written('08', { ...score, y: -1, colour: '#FFC400' }),
      glow: { colour: 'rgba(119,62,19,1)', blur: 5 },
    },
    { name: 'finalScoreShadowText', ...written('08', { ...score, x: -14, y: 1, colour: '#5B2900' }) },
    { show: 'crowna_1', x: -57.4, y: -1.4, scale: 0.394 },
  ],
});
clip('winnn', {
  layers: [
    { name: 'finalScore', show: 'dferbnb', x: -7.2, y: -8.9, scaleX: 0.204, scaleY: 0.116, turn: 180, mask: face },
    { show: '_50', x: -45, y: -19, scaleX: 0.369, scaleY: 0.371, mask: face },
  ],
});

const play = written('Play', { size: 15, x: 0.3, y: -3.1, colour: '#FFC400', edge: '#5B2900' });
const slate: Layer = { show: '_44', x: -57, y: -21, scale: 0.37 };
const tablet = (...below: Layer[]): Plan =>
  thing(
    album(
      4,
      [
        null,
        [
          { ...play, turn: 180 },
          { show: 'tyytytytytycopy_1', x: 0.3, y: -3.1 },
        ],
        { show: 'tyytytytytycopy', x: 0.3, y: -3.1 },
        { show: 'winnn', x: 0.3, y: -2.9, scaleY: 1.01 },
      ],
      { layers: [slate, ...below] },
    ),
  );
clip('phonetabcopy', tablet({ show: 'Bitmap248', x: -55, y: -15 }));
clip('phonetabcopy2', tablet());
clip('phonetabwww', {
  layers: [
    { show: 'winnn', x: 0.3, y: -2.8, scaleY: 1.018 },
    { ...slate, scale: 0.371 },
  ],
});
