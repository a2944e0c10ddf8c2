// What Tivvy holds and what rises around her: the bottle of soap bubbles and the heart balloons.

import { times } from '../../kit/list.ts';
import type { Layer } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { shades } from '../art/art.ts';
import { bubbleBottle } from '../art/globe-outlines.ts';
import { everyFrame } from '../keys.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips } from '../symbols.ts';
import { inStep } from './figure.ts';

// The bottle

const bubble = (x: number, y: number, scale: number): Layer => ({ show: 'Bitmap88', centred: true, x, y, scale });

/** Spread like the seeds of a sunflower: a large one in the middle, then small ones, then a ring of five larger ones. */
const cluster = times(21, (seed) => {
  const [far, way] = [Math.sqrt((seed + 0.5) / 21), seed * 2.4 + 1];
  const scale = seed === 0 ? 0.5 : seed > 15 ? 0.346 : 0.173;
  return { ...bubble(74 * far * Math.cos(way), 42 * far * Math.sin(way), scale), turn: seed % 5 ? 0 : 30 };
});
export const soapBubbles = 'bubble1dsdv_1';
clips([soapBubbles, 'bubble1dsdv'], { layers: cluster });

clips(['_7667_1', '_7667'], {
  layers: [
    { ...bubble(-7, 5, 0.166), skewX: -120, skewY: 60 },
    { ...bubble(7, -3, 0.333), skewX: -120, skewY: 60 },
  ],
});

/** A new pair fades in at the bottom every 15 frames and takes 28 to reach the top, where it bursts. */
clips(['_56565_1', '_56565'], {
  frames: 30,
  layers: [
    {
      show: '_7667_1',
      scale: 0.642,
      opacity: 0,
      from: 14,
      keys: { 22: { y: 0, opacity: 1 }, 29: { y: -22, scale: 0.75 } },
    },
    { show: '_7667_1', y: -27, scale: 0.78, to: 12, keys: { 12: { y: -70, scale: 1 } } },
    {
      show: '_7667_1',
      scale: 0.642,
      opacity: 0,
      to: 28,
      keys: { 7: { y: -17.5, scale: 0.73, opacity: 1 }, 28: { y: -70, scale: 1 } },
    },
  ],
});

export const risingBubbles = 'uyu6767';
clips([risingBubbles, 'uyu6767_1'], {
  frames: 30,
  layers: [
    { show: '_56565_1', ...inStep() },
    { show: '_56565_1', ...inStep(), x: 26, y: 7, scale: 0.538 },
  ],
});

/** The liquid in the belly of the bottle; its surface rocks once in 29 frames, and bubbles shine through it. */
function liquid(frame: number): Outline[] {
  const swing = Math.sin((frame / 29) * 2 * Math.PI) * 6;
  const swell = Math.cos((frame / 29) * 4 * Math.PI) * 2;
  const [left, right] = [40 + swing, 40 - swing];
  const path = `M-92 ${left}C-60 ${left - 9 - swell} -34 ${42 + swell} 0 40C34 ${38 - swell} 60 ${right + 9 + swell} 92 ${right}C98 56 98 66 96 74C92 110 54 132 0 132C-54 132 -92 110 -96 74C-98 66 -98 56 -92 ${left}z`;
  return [{ path, fill: green, opacity: 0.72 }];
}
const green = shades([0, 40], [0, 132], '#b8e86a', '#1f9a4a');

/** Behind the liquid, or nobody would see the glass before a green dress. */
export const paleGlass: Layer = {
  draw: [{ path: bubbleBottle.belly, fill: '#eefaff', opacity: 0.75 }],
};

export const glassBottle = '_370';
export const greenSolution = '_369_1';

clip('bubblesInBottle', {
  layers: [
    { show: glassBottle, x: -103, y: -105, scale: 0.906 },
    {
      show: soapBubbles,
      x: -9.3,
      y: 43.1,
      keys: {
        15: { x: -10.2, y: 42.7, scaleX: 1.04, scaleY: 1.01, skewX: 2 },
        29: { x: -9.3, y: 43.1, scale: 1, skewX: 0 },
      },
    },
    { draw: liquid(0), keys: everyFrame(1, 29, (frame) => ({ draw: liquid(frame) })) },
    { show: risingBubbles, ...inStep(), x: -2.9, y: 128.8, pivotX: -0.1, pivotY: -3.5 },
    { show: greenSolution, x: -101, y: 45, scale: 0.771 },
    paleGlass,
  ],
});
/** When a finger has touched it, it swells and glows until it is led away. */
clip('bottleThatGlows', {
  labels: { touched: 1 },
  layers: [
    { show: 'bubblesInBottle', keys: { 1: {}, 9: { scale: 1.12 }, 19: { scale: 1 } } },
    {
      show: 'wonder glow',
      y: 40,
      scale: 0.6,
      from: 1,
      opacity: 0,
      keys: { 9: { scale: 0.95, opacity: 0.9 }, 19: { scale: 0.7, opacity: 0.3 } },
    },
  ],
  scripts: { 0: stopHere, 19: (me) => me.playFrom('touched') },
});
export const bottleOfBubbles = 'bubblebottlecopy2';
clip(bottleOfBubbles, {
  frames: 30,
  layers: [{ name: 'glass', show: 'bottleThatGlows' }],
  bounds: [-103, -105, 207.4, 249.3],
});

// The balloons

/** The balloon floats up from the origin, sways, grows and fades. */
const balloon = (from: number, path: NonNullable<Layer['keys']>): Layer => ({
  show: 'Mc_Baloon11',
  scaleX: 0.145,
  scaleY: 0.111,
  skewX: -21,
  skewY: -30.4,
  from,
  keys: {
    ...path,
    82: { x: -161, y: -243.3, scaleX: 0.14, scaleY: 0.11, skewX: -51, skewY: -49.1, opacity: 0 },
  },
});

clip('Heart001', {
  layers: [
    balloon(10, {
      31: { x: -30.9, y: -42.1, scaleX: 0.26, scaleY: 0.2, skewX: -64, skewY: -61.3 },
      51: { x: -100.3, y: -81, scaleX: 0.28, scaleY: 0.22, skewX: -46.7, skewY: -43.1, opacity: 1 },
      69: { x: -96.8, y: -167.8, scaleX: 0.28, scaleY: 0.22, skewX: 9.5, skewY: 2.6, opacity: 0.512 },
    }),
    balloon(0, {
      20: { x: -50.3, y: -50.6, scaleX: 0.26, scaleY: 0.2, skewX: -64, skewY: -61.3 },
      43: { x: -106.6, y: -116.7, scaleX: 0.42, scaleY: 0.33, skewX: -1.7, skewY: -4.1, opacity: 1 },
      62: { x: -101.5, y: -193.4, scaleX: 0.28, scaleY: 0.22, skewX: -11.5, skewY: -17.3, opacity: 0.512 },
    }),
  ],
  bounds: [-12.5, -8.7, 23.7, 24.8],
});
