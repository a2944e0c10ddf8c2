// Vir's ice. It runs out from the left, over the garden, the rainbow and the flowers at once: first up to Tivvy's toes, then
// over everything, and at last back to where it came from. In between it rests until the story sends it on.

import type { Layer, Mask } from '../../../kit/plan.ts';
import { box } from '../../../kit/still.ts';
import { shades } from '../../art/art.ts';
import { everyFrame } from '../../keys.ts';
import { ends, stopHere, waits } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';

/** Where on the stage the edge of the ice is: it creeps, and then it shoots. */
const reach: Readonly<Record<number, number>> = {
  0: -80,
  18: 130,
  29: 505,
  31: 505,
  49: 900,
  50: 900,
  62: 40,
  69: -80,
};
const last = 69;
function edgeAt(frame: number): number {
  const told = Object.keys(reach).map(Number);
  const to = told.find((at) => at > frame) ?? last;
  const from = told.findLast((at) => at <= frame)!;
  return reach[from]! + ((reach[to]! - reach[from]!) * (frame - from)) / (to - from || 1);
}

/** Ice grows in crystals: long ones and short ones side by side, each a little ahead of the edge. */
const crystals = Array.from({ length: 40 }, (_, index) =>
  index % 2 ? -8 - ((index * 7) % 5) * 5 : 6 + ((index * 11) % 7) * 7,
);

/** Everything to the left of the edge, in the points of what freezes: the scene shows all of it at one size, its middle at `x`. */
const frozen = (x: number): Mask =>
  everyFrame(0, last, (frame) => {
    if (frame === 0 || frame === last) return '';
    const edge = crystals.map((crystal, index) => {
      // It runs ahead over the ground.
      const down = index / (crystals.length - 1);
      const across = edgeAt(frame) + crystal + 70 * (down - 0.6) + 26 * Math.sin(7 * down + edgeAt(frame) / 60);
      return `L${((across - x) / 0.605).toFixed(0)} ${((500 * down - 253) / 0.605).toFixed(0)}`;
    });
    return `M-1400-900${edge.join('')}L-1400 900z`;
  });
const garden = 316;
const inTheMiddle = frozen(400);

/** Mist lies along the edge. */
const mist = shades(
  [-190, 0],
  [90, 0],
  'rgba(255,255,255,0)',
  [0.68, 'rgba(255,255,255,0.7)'],
  [1, 'rgba(255,255,255,0)'],
);
const misty: Layer = {
  draw: [{ path: box([-190, -460, 280, 880]), fill: mist }],
  keys: Object.fromEntries(Object.entries(reach).map(([frame, x]) => [frame, { x: (x - garden) / 0.605 }])),
};

/** What it has just reached glitters once. */
once('ice glitters', { show: 'starring', scale: 0, keys: { 5: { scale: 0.9, turn: 30 }, 14: { scale: 0, turn: 80 } } });
const glitter = Array.from({ length: 36 }, (_, index): Layer => {
  const x = 24 * index;
  const reached = Array.from({ length: 49 }).findIndex((_, frame) => edgeAt(frame) >= x);
  return { show: 'ice glitters', x: (x - 400) / 0.605, y: -300 + ((index * 277) % 640), from: reached };
});

const stages = { 0: waits, 29: stopHere, 49: stopHere, 69: stopHere };

clip('ytytyvvff', {
  layers: [misty, { show: 'Bitmap379', x: -756.9, y: -446.3, scale: 0.5, mask: frozen(garden) }],
  scripts: {
    ...stages,
    49: ends((game) => {
      game.stopSound(game.snowAmbieanceSND);
      game.snowAmbieance1SND = game.playSound('SnowAmbience_Frondisel', true);
      game.snowAmbieance1SND.volume = 0.4;
    }),
    69: ends((game) => game.stopSound(game.snowAmbieance1SND)),
  },
});

clip('ytytyvvffflower', {
  layers: [{ show: 'Bitmap378', x: -678.7, y: 117.7, scale: 0.826, mask: inTheMiddle }],
  scripts: stages,
});

/** Glints on the frozen rainbow. */
const glints: readonly Layer[] = [
  { x: -240, y: -60, scaleX: 1.2, scaleY: 1.8, opacity: 0.551 },
  { x: -196, y: -130, scaleX: 1.6, scaleY: 1.4, opacity: 0.66 },
  { x: -90, y: -196, scaleX: 1.99, scaleY: 1.242, opacity: 0.551 },
  { x: 16, y: -212, scaleX: 1.4, scaleY: 1.5, opacity: 0.66 },
  { x: 130, y: -180, scaleX: 1.2, scaleY: 1.6, opacity: 0.551 },
  { x: 222, y: -110, scaleX: 0.8, scaleY: 1.934, opacity: 0.66 },
  { x: 270, y: 10, scaleX: 0.429, scaleY: 1.8, opacity: 0.551 },
];
clip('icerainbow', {
  layers: [
    ...glitter,
    ...glints.map((glint) => ({ show: 'cghjh', ...glint, mask: inTheMiddle })),
    { show: 'Bitmap216', x: -340, y: -228.7, scaleX: 0.5, scaleY: 0.465, mask: inTheMiddle },
  ],
  scripts: stages,
});
