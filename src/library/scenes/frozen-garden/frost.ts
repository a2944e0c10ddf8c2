// Vir's ice. It runs out from the left, over the garden, the rainbow and the flowers at once: first up to Tivvy's toes, then
// over everything, and at last back to where it came from. In between it rests until the story sends it on.

import type { Layer, Mask } from '../../../kit/plan.ts';
import type { Outline } from '../../../kit/still.ts';
import { ends, stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** How the scene places what freezes. */
interface Placed {
  x: number;
  y: number;
  scale: number;
}
const garden: Placed = { x: 316, y: 243, scale: 0.605 };
const middle: Placed = { x: 400, y: 243, scale: 0.605 };

/** Where on the stage the edge of the ice is at each frame: it creeps, and then it shoots. */
const reach: readonly (readonly [frame: number, x: number])[] = [
  [0, -80],
  [18, 130],
  [29, 505],
  [31, 505],
  [49, 900],
  [50, 900],
  [62, 40],
  [69, -80],
];
function edgeAt(frame: number): number {
  const next = reach.findIndex(([at]) => at >= frame);
  const [to, x] = reach[next]!;
  const [from, before] = reach[next - 1] ?? [to - 1, x];
  return before + ((x - before) * (frame - from)) / (to - from);
}

const [rests, last] = [[0, 29, 49, 69], 69];
const frames = Array.from({ length: last + 1 }, (_, frame) => frame);

/** Ice grows in crystals: long ones and short ones side by side, each a little ahead of the edge. */
const crystals = Array.from({ length: 40 }, (_, index) =>
  index % 2 ? -8 - ((index * 7) % 5) * 5 : 6 + ((index * 11) % 7) * 7,
);

/** Along the edge downwards, in the points of what freezes. It runs ahead over the ground. */
const edge = (frame: number, { x, y, scale }: Placed, further = 0) =>
  crystals.map((crystal, index) => {
    const down = index / (crystals.length - 1);
    const across = edgeAt(frame) + crystal + 70 * (down - 0.6) + 26 * Math.sin(7 * down + edgeAt(frame) / 60) + further;
    return `${((across - x) / scale).toFixed(0)} ${((-10 + 500 * down - y) / scale).toFixed(0)}`;
  });

/** Everything to the left of the edge. */
const frozen = (placed: Placed): Mask =>
  Object.fromEntries(
    frames.map((frame) => {
      if (frame === 0 || frame === last) return [frame, ''];
      if (frame === 49 || frame === 50) return [frame, null];
      return [frame, `M-1400-900L${edge(frame, placed).join('L')}L-1400 900z`];
    }),
  );

/** Mist lies along the edge, which glitters while it moves. */
const gleam = (frame: number): Outline[] => {
  const x = (edgeAt(frame) - garden.x) / garden.scale;
  const mist = (behind: number, before: number, opacity: number): Outline => ({
    path: `M${x - behind}-460H${x + before}V420H${x - behind}z`,
    fill: {
      from: [x - behind, 0],
      to: [x + before, 0],
      stops: [
        [0, 'rgba(255,255,255,0)'],
        [behind / (behind + before), `rgba(255,255,255,${opacity})`],
        [1, 'rgba(255,255,255,0)'],
      ],
    },
  });
  const sparks = Array.from({ length: 16 }, (_, index) => {
    const size = 7 + ((index * 5 + frame * 3) % 9) * 2.2;
    const [left, top] = [x - 60 + ((index * 53 + frame * 17) % 130), -400 + index * 50];
    return `M${left} ${top - size}L${left + size / 6} ${top - size / 6}L${left + size} ${top}L${left + size / 6} ${top + size / 6}L${left} ${top + size}L${left - size / 6} ${top + size / 6}L${left - size} ${top}L${left - size / 6} ${top - size / 6}z`;
  });
  return rests.includes(frame)
    ? [mist(150, 60, 0.5)]
    : [mist(190, 90, 0.85), { path: sparks.join(''), fill: '#ffffff' }];
};
const gleaming: Layer = {
  draw: [],
  keys: Object.fromEntries(frames.map((frame) => [frame, { draw: gleam(frame) }])),
};

const stages = { 0: waits, 29: stopHere, 49: stopHere, 69: stopHere };

clip('ytytyvvff', {
  frames: last + 1,
  layers: [gleaming, { show: 'Bitmap379', x: -756.9, y: -446.3, scale: 0.5, mask: frozen(garden) }],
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
  frames: last + 1,
  layers: [{ show: 'Bitmap378', x: -678.7, y: 117.7, scale: 0.826, mask: frozen(middle) }],
  scripts: stages,
});

/** Glints on the frozen rainbow. */
const glints: readonly (readonly [x: number, y: number, wide: number, tall: number, opacity: number])[] = [
  [-240, -60, 1.2, 1.8, 0.551],
  [-196, -130, 1.6, 1.4, 0.66],
  [-90, -196, 1.99, 1.242, 0.551],
  [16, -212, 1.4, 1.5, 0.66],
  [130, -180, 1.2, 1.6, 0.551],
  [222, -110, 0.8, 1.934, 0.66],
  [270, 10, 0.429, 1.8, 0.551],
];
clip('icerainbow', {
  frames: last + 1,
  layers: [
    ...glints.map(
      ([x, y, scaleX, scaleY, opacity]): Layer => ({
        show: 'cghjh',
        x,
        y,
        scaleX,
        scaleY,
        opacity,
        mask: frozen(middle),
      }),
    ),
    { show: 'Bitmap216', x: -340, y: -228.7, scaleX: 0.5, scaleY: 0.465, mask: frozen(middle) },
  ],
  scripts: stages,
});
