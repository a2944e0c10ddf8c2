// The game that Tivvy wins on her tablet. It grows out of the tablet in her hands until it fills the stage, plays by
// itself, and shrinks back: a bunny with fairy wings flies from side to side and collects four crowns.

import type { Key, Layer, Script } from '../../../kit/plan.ts';
import { type Build, type Move, pose } from '../../characters/rig.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { written } from '../../text/letters.ts';
import { tabletScreen } from './outlines.ts';
import { cloudsAt, crownAt, type Spot } from './tablet.ts';

/** The frames on which the bunny reaches a crown. */
const catches = [10, 42, 74, 104] as const;
const won = 119;

const onwards: Script = ends((game) => {
  const popUp = game.currentStep?.part('tablet_zoom');
  popUp?.stopAt(popUp.frame + 1);
});

// The pop-up

const night: Layer = { show: 'ewewedffd', pivotY: -0.1, scale: 1.01 };
const dim = 0.898;

clip('ytytyty', {
  labels: { blank: 0 },
  layers: [
    { name: 'tab1', show: 'ytytythhh', x: -136.3, y: -379.6, pivotY: -367, from: 1, to: 1 },
    { show: 'mc_mobilebody', x: 15.7, y: 2.2, scale: 1.051, from: 2, to: 2 },
    { ...night, x: 4.9, y: -8.2, opacity: dim, from: 2, to: 2 },
    { show: 'ytytythhhcopy', x: 0.1, y: -379.6, pivotY: -367, from: 3, to: 3 },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

clip('ytytythhh', {
  layers: [
    {
      show: 'mc_mobilebody',
      mode: 'single',
      x: 302.8,
      y: -50.1,
      scale: 0.056,
      opacity: 0,
      keys: { 6: { x: 299.2, y: -44.4, scale: 0.08, opacity: 1 }, 15: { x: 151.8, y: 14.8, scale: 1.05 } },
    },
    { ...night, x: 155.6, y: 4.4, opacity: 0, keys: { 15: { opacity: dim } } },
  ],
  scripts: { 15: onwards },
});

clip('ytytythhhcopy', {
  layers: [
    {
      show: 'mc_mobilebody',
      mode: 'single',
      start: 159,
      x: 15.1,
      y: 28,
      scale: 1.051,
      keys: { 10: { x: 160.9, y: -35, scale: 0.09, opacity: 1 }, 15: { x: 166.4, y: -37.5, scale: 0.04, opacity: 0 } },
    },
    { ...night, x: 3.8, y: 17.6, opacity: dim, keys: { 14: { opacity: 0 } } },
  ],
  scripts: {
    15: ends((game) => {
      game.gameWon();
      game.currentStep?.part('tablet_zoom').stopAt('blank');
    }),
  },
});

// The game, full size

/** Two points for each crown. */
const counts = ['00', '02', '04', '06', '08'].map((count, caught, all): Layer => {
  const from = caught ? catches[caught - 1]! : 0;
  const to = (caught < all.length - 1 ? catches[caught]! : won) - 1;
  return { ...written(count, { size: 26, x: 183.4, y: -117.5, colour: '#FFC400', edge: '#5B2900' }), from, to };
});

const appears = (from: number, to: number, end: Key): Layer => ({ from, keys: { [from]: {}, [to]: end } });
const playing = { to: won - 1 };

clip('mc_mobilebody', {
  frames: 160,
  layers: [
    {
      show: 'errrecopy',
      x: -58,
      y: 111,
      pivotX: 25.7,
      scale: 0.277,
      opacity: 0,
      ...appears(135, 141, { scale: 1, opacity: 1 }),
    },
    { show: 'errre', x: 78, y: 111, scale: 0.782, opacity: 0, ...appears(135, 141, { scale: 1, opacity: 1 }) },
    {
      show: 'yuyuhjhjy',
      x: 1.1,
      y: 2.8,
      scale: 0.158,
      from: won,
      keys: { [won]: {}, 135: { x: -6.6, y: 3.7, scale: 1.18 }, 141: { scale: 1.09 } },
    },
    {
      name: 'finalScore',
      show: 'dferbnb',
      x: 34.5,
      y: 106.5,
      scale: 1.06,
      opacity: 0,
      ...appears(141, 148, { y: 67, opacity: 1 }),
    },
    ...counts,
    { show: '_718', x: -217.2, y: -121.7, scale: 0.447 },
    { show: 'crowna', x: 138.1, y: -118.8, scale: 0.23, ...playing },
    {
      draw: [
        {
          path: 'M-95.600 0a95.600 95.600 0 1 0 191.200 0a95.600 95.600 0 1 0-191.200 0z',
          fill: {
            from: [0, 0, 0],
            to: [0, 0, 95.6],
            stops: [
              [0, 'rgba(255,255,255,0.702)'],
              [1, 'rgba(255,255,255,0)'],
            ],
          },
        },
      ],
      x: 15,
      y: -2.7,
      scale: 1.618,
      mask: tabletScreen,
      from: won,
    },
    { show: 'ytyttytycopy', x: 35.5, y: -50.5, scale: 6.36, skewX: 180, mask: tabletScreen, ...playing },
    {
      show: 'rtrtrtrtrt',
      x: -13.8,
      y: 5.3,
      mask: tabletScreen,
      ...appears(won, 135, { x: -11.9, y: -2.9, pivotX: -0.1, pivotY: -0.1, scaleX: 0.82, turn: -92.5 }),
    },
    { show: 'Bitmap236', x: -294, y: -180, ...playing },
    { show: 'Bitmap240', x: -294, y: -180, from: won },
  ],
  scripts: {
    ...Object.fromEntries(
      catches.map((frame): [number, Script] => [
        frame,
        (_me, game) => {
          game.tabGameCnt++;
          game.crownColledSND = game.playSound('CrownCollected_Frondisel');
        },
      ]),
    ),
    [won]: (_me, game) => {
      game.stopSound(game.crownColledSND);
      game.stopSound(game.beeFlySND);
      game.playSound('TabGameWin_Frondisel');
    },
    159: onwards,
  },
});

// The world that sinks while the bunny climbs. It stands on its head and is shown so.

const crowns: readonly Spot[] = [
  [-20.2, -38.6],
  [19.5, -3.5],
  [-20.2, 29.4],
  [19.5, 64.7],
];

const clouds = Array.from({ length: 7 }, (_, band) => {
  const shifted = ([x, y]: Spot): Spot => [x, y + band * 22.9];
  const small: Spot[] = [
    [26.5, -43.7],
    [4.8, -50.8],
    [-24.6, -56],
  ];
  const large: Spot[] = [
    [20, -55.5],
    [-19.7, -67],
  ];
  return cloudsAt(small.map(shifted), large.map(shifted));
}).flat();

/** Each frame has one crown less, and a puff of smoke where it was. */
clip('tftrtrtrtrt', {
  layers: [
    {
      name: 'smoke1',
      show: '_2130201poesmokecompcopy',
      scale: 0.024,
      pivotX: -421.9,
      pivotY: 372.8,
      from: 1,
      keys: Object.fromEntries(
        crowns.map(([x, y], index): [number, Key] => [index + 1, { jump: true, x: x + 1.1, y: y + 0.4 }]),
      ),
    },
    ...crowns.map((spot, index): Layer => ({ ...crownAt(spot), to: index })),
    ...clouds,
  ],
  scripts: { 0: stopHere },
});

const sinks = [35.1, 25.5, -5.1, -35.7, -64.4] as const;
clip('ytyttytycopy', {
  layers: [
    {
      show: 'trtrtvvv',
      mode: 'synched',
      loop: false,
      x: 14.5,
      y: -3.2,
      skewX: 5.7,
      skewY: -174.3,
      keys: { 104: { y: -102.3, start: 104 } },
    },
    {
      name: 'smoke11',
      show: 'tftrtrtrtrt',
      x: -5.7,
      y: sinks[0],
      keys: Object.fromEntries(catches.map((frame, index): [number, Key] => [frame, { y: sinks[index + 1]! }])),
    },
  ],
  scripts: Object.fromEntries(
    catches.map((frame, index): [number, Script] => [
      frame,
      (me) => {
        if (frame === catches.at(-1)) me.stop();
        const world = me.find('smoke11');
        world?.stopAt(index + 1);
        world?.find('smoke1')?.playFrom(0);
      },
    ]),
  ),
});

/** From side to side, a little higher each time. */
const path: readonly (readonly [frame: number, x: number, y: number])[] = [
  [10, 41.7, 5.9],
  [21, -0.4, 14.7],
  [31, 38.4, 29.5],
  [42, -2.7, 37.2],
  [52, 35, 51.6],
  [63, -5, 59.7],
  [74, 33.4, 74],
  [84, -7.4, 81.8],
  [94, 30.7, 96.7],
  [104, -9.4, 103.7],
];
clip('trtrtvvv', {
  layers: [
    {
      show: 'flaytoycopy',
      x: 2,
      y: -8.7,
      scale: 0.023,
      skewX: -176,
      skewY: 4,
      keys: {
        ...Object.fromEntries(path.map(([frame, x, y]): [number, Key] => [frame, { x, y, skewX: -176, skewY: 4 }])),
        10: { x: 41.7, y: 5.9, skewX: -180.5, skewY: -0.5 },
      },
    },
  ],
});

const wings: Build = {
  leftLower: { show: 'hthjy', x: -42.8, y: -19.3, pivotX: -86.2, pivotY: -127.9, skewY: 180 },
  leftUpper: { show: 'grw', x: -39.1, y: -81.9, pivotX: -105, pivotY: -66, skewY: 180 },
  rightLower: { show: 'hthjy', x: 40.1, y: -21.7, pivotX: -87.8, pivotY: -128.2 },
  rightUpper: { show: 'grw', x: 33.1, y: -86.8, pivotX: -109.9, pivotY: -68.8 },
  body: { show: 'Bitmap237', x: -248, y: -353, scale: 0.5 },
};
const swungOut: Record<string, Move> = {
  leftLower: { turn: 39.4 },
  leftUpper: { turn: 51.2 },
  rightLower: { turn: -41.7 },
  rightUpper: { turn: -47.2 },
};
clip('flaytoycopy', () => ({ frames: 5, layers: pose(wings, {}, { 0: {}, 2: swungOut, 4: {} }) }));
