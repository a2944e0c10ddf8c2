// The floor that will carry Tivvy into the sky, and the bottle of green solution that wakes it. Light shines out around its
// plate; the solution is poured on it and spreads, and all of it turns green.

import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { bubbleBottle } from '../../art/globe-outlines.ts';
import { magicPlate, soakedPlate } from '../../art/globe-room.ts';
import { burstOfLight } from '../../art/sky.ts';
import { inStep } from '../../characters/figure.ts';
import { glassBottle, greenSolution, paleGlass, risingBubbles, soapBubbles } from '../../characters/props.ts';
import { everyFrame, fades } from '../../keys.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { thing } from '../places.ts';

const rim: Layer = { show: 'Bitmap89', x: -230, y: -79, scale: 0.5 };
const plate: Layer = { name: 'floor2', show: magicPlate, x: 1.8, y: -4.6, scaleX: 0.992, scaleY: 1.018, pivotY: -0.6 };

thing('fgfgfgfgf', {
  pages: [[plate, rim], { show: 'rayscome' }, { name: 'pouring', show: 'tytyytyt' }, { show: soakedPlate }],
  labels: { rays_Come_out: 1, drop_solution: 2, after_green_solution: 3 },
});

/** The light wanders to and fro between two pictures of each half of the ring. */
const wanders = (one: string, other: string, y: number): Layer[] => [
  { show: one, x: 2.7, y, ...fades({ 0: 1, 3: 0.45, 6: 1 }) },
  { show: other, x: 2.7, y, ...fades({ 0: 0.3, 3: 0.9, 6: 0.3 }) },
];
clip('rayscome', {
  layers: [...wanders('Symbol147', 'Tween43', -43.7), ...wanders('Symbol146', 'Tween42', 27), plate, rim],
});

// The bottle on its table

thing('mc_bubble_bottle_step4', {
  labels: { bottle_appeared: 14, empty_bottle: 15 },
  layers: [
    {
      name: 'bubbleBottle',
      show: 'bubblebottle',
      y: -8.6,
      scale: 0.061,
      opacity: 0,
      to: 14,
      // The perfume that stood there is gone first.
      keys: { 6: {}, 11: { scale: 0.34, opacity: 1, ease: 1 }, 14: { scale: 0.31 } },
    },
    { show: 'bubblebottleEmpty', y: -8.6, scale: 0.31, from: 15 },
  ],
  scripts: { bottle_appeared: stopHere, empty_bottle: stopHere },
});

/** Light bursts out behind it when it comes, and again when Zaveda shows it to Tivvy. */
clip('bottleShines', {
  layers: [
    {
      show: burstOfLight,
      scale: 0.1,
      opacity: 0,
      from: 4,
      keys: { 9: { scale: 0.62, opacity: 1, ease: 0.6 }, 17: { scale: 0.7, turn: 14 }, 34: { turn: 30, opacity: 0 } },
    },
  ],
  scripts: { 0: stopHere },
});

clip('bubblebottle', {
  layers: [
    { show: glassBottle, x: -104, y: -105, scale: 0.905 },
    { show: soapBubbles, x: -9.3, y: 43.1 },
    { show: 'Symbol89', x: -0.4, y: 46.4 },
    { show: risingBubbles, ...inStep(), x: -2.9, y: 132.3 },
    { show: greenSolution, x: -100, y: 45, scale: 0.768 },
    { show: 'Bitmap106', x: -104, y: 106, scale: 0.5 },
  ],
  scripts: { 0: stopHere },
});

/** All of it is on the floor. */
clip('bubblebottleEmpty', {
  layers: [
    { show: glassBottle, x: -104, y: -105, scale: 0.905 },
    { show: 'Bitmap106', x: -104, y: 106, scale: 0.5 },
  ],
});

// Tipped, without its stopper, so that the solution runs out

const opened = 'M-120-44H120V160H-120z';
const neck = [
  { path: 'M-20-40L-18-92H18L20-40z', fill: '#cdee74' },
  { path: 'M-22-40L-20-92M22-40L20-92', line: bubbleBottle.glass, width: 8 },
  { path: 'M-25-104Q0-96 25-104V-92Q0-84-25-92z', fill: '#eef8ff', line: bubbleBottle.glass, width: 5 },
];
clip('bubblebottlecopy', {
  layers: [
    { draw: neck },
    { show: glassBottle, x: -103, y: -104, scale: 0.906, mask: opened },
    { show: soapBubbles, x: -9.3, y: 43.1, keys: { 15: { scaleX: 1.04 }, 29: { scaleX: 1 } } },
    // It sloshes.
    {
      show: 'Symbol72',
      x: -18.4,
      y: 14.2,
      keys: { 15: { scaleX: 1.56, scaleY: 0.58, skewX: -3.8, skewY: -46.1 }, 29: { scale: 1, skewX: 0, skewY: 0 } },
    },
    { show: risingBubbles, ...inStep(), x: 76, y: 84, turn: -82 },
    { show: '_374', x: -59, y: -67, scale: 0.67 },
    paleGlass,
  ],
});

// What runs out

/** Its waist wanders from side to side. */
const stream = (aside: number) => [
  {
    path: `M-5-50Q${aside - 6}-27-6-4T-7 42H7Q${aside + 8} 19 6-4T5-50z`,
    fill: shades([-8, 0], [8, 0], '#3aa84a', [0.35, '#d9f76a'], '#4fb84a'),
  },
];
loops('tytytytyty', {
  draw: stream(0),
  keys: everyFrame(0, 14, (frame) => ({ draw: stream(Math.abs(7 - frame) - 4) })),
});

const drop = (show: string, y: number): Layer => ({ show, x: -363, y, scale: 4 });
clip('_21409009di_123vbg', {
  frames: 16,
  pages: {
    0: drop('Bitmap91', -287),
    2: drop('Bitmap94', -275),
    4: drop('Bitmap95', -272),
    5: null,
    6: drop('Bitmap96', -272),
    8: drop('Bitmap94', -275),
    10: drop('Bitmap95', -272),
    11: null,
  },
});

const [pours, soaks, gone] = [3, 10, 15];
/** From where it is poured, the green spreads over the plate. */
const spreads = (frame: number): Key => {
  const part = (frame - pours) / (soaks - pours);
  const middle = -220.6 + 196.5 * part;
  const green = ['rgba(226,255,150,0.95)', 'rgba(96,205,80,0.85)', 'rgba(58,168,74,0)'];
  const fill = shades([middle, -4, 0], [middle, -4, 18.1 + 484.2 * part], ...green);
  return { draw: [{ path: oval(0, -4, 211, 67), fill }] };
};

clip('tytyytyt', {
  layers: [
    {
      show: 'tytytytyvvv',
      x: -219.6,
      y: -13.7,
      scale: 0.615,
      from: 2,
      to: 12,
      keys: { 4: { scale: 1 }, 10: {}, 12: { scale: 0.61, opacity: 0 } },
    },
    {
      show: '_21409009di_123vbg',
      mode: 'synched',
      x: -222,
      y: -115.1,
      scale: 0.07,
      turn: 68,
      to: 12,
      keys: { 2: { y: -101.8 }, 5: { y: -65.1, start: 6 }, 10: { start: 3 }, 12: { y: -83.5, start: 7 } },
    },
    {
      show: 'tytytytyty',
      x: -219,
      y: -83.6,
      scaleX: 0.748,
      scaleY: 0.133,
      opacity: 0,
      to: 12,
      keys: {
        2: { y: -45.8, scaleX: 1, scaleY: 0.87, opacity: 1 },
        5: { y: -27.7, scaleY: 0.43 },
        10: { y: -30, scaleY: 0.49 },
        12: { y: -52.1, scaleX: 0.73, scaleY: 0.14, opacity: 0 },
      },
    },
    {
      // Empty, it flies back to its table from there.
      role: 'bubbleBottle',
      name: 'bottle',
      show: 'bubblebottlecopy',
      x: -251.5,
      y: -80.9,
      scale: 0.329,
      turn: 63.8,
      keys: {
        5: { x: -253.6, y: -45.9, turn: 83.2 },
        10: { turn: 78.4 },
        12: { x: -252.5, y: -47.9, turn: 62.9 },
        14: { x: -270.1, y: -71.3, turn: 51.2 },
      },
    },
    // When it has soaked in, the plate shines green.
    { show: soakedPlate, ...fades({ [soaks]: 0, [gone]: 1 }) },
    { draw: [], from: pours, keys: everyFrame(pours, soaks, spreads) },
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
