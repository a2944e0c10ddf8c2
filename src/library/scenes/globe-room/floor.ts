// The floor that will carry Tivvy into the sky, and the bottle of green solution that wakes it. Light shines out around its
// plate; the solution is poured on it and spreads, and all of it turns green.

import type { Key, Layer } from '../../../kit/plan.ts';
import type { Gradient, Outline } from '../../../kit/still.ts';
import { album } from '../../album.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const [plain, rays, drop, green] = [0, 1, 2, 3];

const rim: Layer = { show: 'Bitmap89', x: -230, y: -79, scale: 0.5 };
const plate: Layer = {
  name: 'floor2',
  show: 'tyyytyt_1',
  x: 1.8,
  y: -4.6,
  scaleX: 0.992,
  scaleY: 1.018,
  pivotX: 0.2,
  pivotY: -0.6,
};

clip(
  'fgfgfgfgf',
  album(4, [[plate, rim], { show: 'rayscome' }, { show: 'tytyytyt' }, { show: 'tytyytytcopy' }], {
    labels: { rays_Come_out: rays, drop_solution: drop, after_green_solution: green },
    whole: true,
    scripts: { [plain]: stopHere },
  }),
);

/** The light wanders to and fro between two pictures of each half of the ring. */
const wanders = (one: string, other: string, y: number): Layer[] => [
  { show: one, x: 2.7, y, keys: { 3: { opacity: 0.45 }, 6: { opacity: 1 } } },
  { show: other, x: 2.7, y, opacity: 0.3, keys: { 3: { opacity: 0.9 }, 6: { opacity: 0.3 } } },
];
clip('rayscome', {
  frames: 7,
  layers: [...wanders('Symbol147', 'Tween43', -43.7), ...wanders('Symbol146', 'Tween42', 27), plate, rim],
});

// The bottle on its table

clip('mc_bubble_bottle_step4', {
  labels: { bottle_appeared: 14, empty_bottle: 15 },
  layers: [
    {
      name: 'bubbleBottle',
      show: 'bubblebottle',
      y: -8.6,
      scale: 0.061,
      opacity: 0,
      keys: { 11: { scale: 0.34, opacity: 1, ease: 1 }, 14: { scale: 0.31 } },
    },
  ],
  whole: true,
  scripts: { 0: stopHere, bottle_appeared: stopHere, empty_bottle: stopHere },
});

const inStep = { mode: 'synched', loop: false } as const;

clip('bubblebottle', {
  layers: [
    { show: '_370', x: -104, y: -105, scale: 0.905 },
    { show: 'bubble1dsdv_1', x: -9.3, y: 43.1 },
    { show: 'Symbol89', x: -0.4, y: 46.4 },
    { show: 'uyu6767', ...inStep, x: -2.9, y: 128.8, pivotX: -0.1, pivotY: -3.5 },
    { show: '_369_1', x: -100, y: 45, scale: 0.768 },
    { show: 'Bitmap106', x: -104, y: 106, scale: 0.5 },
  ],
  scripts: { 0: stopHere },
});

// Tipped, without its stopper, so that the solution runs out

const opened = 'M-120-44H120V160H-120z';
const neck: Outline[] = [
  { path: 'M-20-40L-18-92H18L20-40z', fill: '#cdee74' },
  { path: 'M-22-40L-20-92M22-40L20-92', line: '#7db4dc', width: 8 },
  { path: 'M-25-104Q0-96 25-104V-92Q0-84-25-92z', fill: '#eef8ff', line: '#7db4dc', width: 5 },
];
clip('bubblebottlecopy', {
  frames: 30,
  layers: [
    { draw: neck },
    { show: '_370', x: -103, y: -104, scale: 0.906, mask: opened },
    {
      show: 'bubble1dsdv',
      x: -9.3,
      y: 43.1,
      keys: {
        15: { x: -10.2, y: 42.7, scaleX: 1.04, scaleY: 1.01, skewX: 2 },
        29: { x: -9.3, y: 43.1, scale: 1, skewX: 0 },
      },
    },
    {
      show: 'Symbol72',
      x: -18.4,
      y: 14.2,
      keys: {
        7: { scaleX: 1.34, scaleY: 0.82, skewX: -5.3, skewY: -24.3 },
        15: { scaleX: 1.56, scaleY: 0.58, skewX: -3.8, skewY: -46.1 },
        22: { scaleX: 1.33, scaleY: 0.8, skewX: -5.5, skewY: -25.8 },
        29: { scale: 1, skewX: 0, skewY: 0 },
      },
    },
    { show: 'uyu6767_1', ...inStep, x: 68.6, y: 79.7, turn: -71.9, pivotX: -0.1, pivotY: -3.6 },
    { show: '_374', x: -59, y: -67, scale: 0.67 },
  ],
});

/** The bubbles drift aside as they rise. */
clip('_56565', { frames: 30, layers: [{ show: '_56565_1', ...inStep, x: 3, y: 15.2, skewX: -10 }] });
clip('uyu6767_1', {
  frames: 30,
  layers: [
    { show: '_56565', ...inStep, x: -6.2, y: -10 },
    { show: '_56565', ...inStep, x: 19.7, y: -3.4, scale: 0.538 },
  ],
});

// What runs out

const solution: Gradient = {
  from: [-8, 0],
  to: [8, 0],
  stops: [
    [0, '#3aa84a'],
    [0.35, '#d9f76a'],
    [1, '#4fb84a'],
  ],
};
/** Its edges run in waves that wander down. */
function stream(moment: number): Outline[] {
  const edge = (side: 1 | -1) =>
    Array.from({ length: 15 }, (_, step) => {
      const y = -50 + step * 6.6;
      const wide = 4.4 + step / 6 + 1.1 * Math.sin(y / 9 - moment * 0.9 + side);
      return `${(side * wide).toFixed(1)} ${y.toFixed(1)}`;
    });
  return [{ path: `M${edge(-1).join('L')}L${edge(1).reverse().join('L')}z`, fill: solution }];
}
const wobble = [0, 1, 2, 3, 4, 5, 6, 7, 6, 5, 4, 3, 2, 1, 0];
clip('tytytytyty', {
  frames: wobble.length,
  layers: [
    {
      draw: stream(0),
      keys: Object.fromEntries(wobble.map((moment, frame): [number, Key] => [frame, { draw: stream(moment) }])),
    },
  ],
});

const splash = (show: string, y: number): Layer => ({ show, x: -363, y, scale: 0.5 });
clip(
  '_21409009di_123vbg',
  album(16, {
    0: splash('Bitmap91', -287),
    2: splash('Bitmap94', -275),
    4: splash('Bitmap95', -272),
    5: null,
    6: splash('Bitmap96', -272),
    8: splash('Bitmap94', -275),
    10: splash('Bitmap95', -272),
    11: null,
  }),
);

/** From where it is poured, the green spreads over the plate. */
const surface = 'M-211-3.900a211 67 0 1 0 422 0a211 67 0 1 0-422 0z';
const spreads = (part: number): Outline[] => {
  const middle = -220.6 + 196.5 * part;
  return [
    {
      path: surface,
      fill: {
        from: [middle, -4, 0],
        to: [middle, -4, 18.1 + 484.2 * part],
        stops: [
          [0, 'rgba(226,255,150,0.95)'],
          [0.55, 'rgba(96,205,80,0.85)'],
          [1, 'rgba(58,168,74,0)'],
        ],
      },
    },
  ];
};

const [pours, soaks, gone] = [3, 10, 15];
clip('tytyytyt', {
  layers: [
    {
      show: 'tytytytyvvv',
      x: -219.6,
      y: -13.7,
      scale: 0.615,
      from: 2,
      to: 12,
      keys: { 2: {}, 3: { scale: 0.81 }, 4: { scale: 1 }, 10: {}, 12: { scale: 0.61, opacity: 0 } },
    },
    {
      show: '_21409009di_123vbg',
      mode: 'synched',
      x: -224.8,
      y: -115.1,
      scaleX: 0.076,
      scaleY: 0.062,
      skewX: 63.2,
      skewY: 73.2,
      to: 12,
      keys: {
        2: { x: -223.2, y: -101.8 },
        5: { x: -220.5, y: -65.1, start: 6 },
        10: { start: 3 },
        12: { x: -223.2, y: -83.5, start: 7 },
      },
    },
    {
      show: 'tytytytyty',
      x: -219.3,
      y: -83.6,
      scaleX: 0.748,
      scaleY: 0.133,
      opacity: 0,
      to: 12,
      keys: {
        2: { x: -218.3, y: -45.8, scaleX: 1, scaleY: 0.87, skewX: -0.6, opacity: 1 },
        5: { x: -218.8, y: -27.7, scaleY: 0.43, skewX: -2.6 },
        10: { x: -219, y: -30, scaleY: 0.49, pivotX: -0.1 },
        12: { x: -221, y: -52.1, scaleX: 0.73, scaleY: 0.14, skewX: 9.4, opacity: 0 },
      },
    },
    {
      show: 'bubblebottlecopy',
      x: -251.5,
      y: -80.9,
      scale: 0.329,
      turn: 63.8,
      to: 14,
      keys: {
        5: { x: -253.6, y: -45.9, turn: 83.2 },
        10: { x: -253.3, y: -47.3, turn: 78.4 },
        12: { x: -252.5, y: -47.9, turn: 62.9 },
        14: { x: -270.1, y: -71.3, turn: 51.2, opacity: 0 },
      },
    },
    {
      draw: spreads(0),
      from: pours,
      keys: Object.fromEntries(
        Array.from({ length: soaks - pours + 1 }, (_, step): [number, Key] => [
          pours + step,
          { draw: spreads(step / (soaks - pours)) },
        ]),
      ),
    },
    plate,
    { ...rim, show: 'Bitmap90' },
  ],
  scripts: {
    2: (_me, game) => {
      game.playSound('LiquidFill_Frondisel');
      game.playSound('LiquidPour1_Frondisel');
    },
    [gone]: ends((game) => game.greenSolutionDropped()),
  },
});
