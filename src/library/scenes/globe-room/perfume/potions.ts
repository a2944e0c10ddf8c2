// The three coloured perfumes on the work table. Those that the recipe asks for hop in turn until they are taken; then only a
// shadow marks where they stood, until they come back half empty.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

/** It squashes, wobbles up as if it were laughing, hangs there, drops and bounces. Counted from where it stands. */
const hops: readonly (readonly [frame: number, x: number, y: number, scaleY: number, turn: number, ease?: number])[] = [
  [3, 0, 11.1, 0.91, 0],
  [5, 3, -38, 0.95, -6],
  [7, 6, -70, 0.96, 8.7],
  [9, 8, -95, 0.97, -3.8],
  [11, 10, -112, 0.98, 9.2],
  [13, 12, -123, 0.99, -6.3],
  [15, 13.2, -126.5, 1, 5.2],
  [18, 0, 11.1, 0.91, 0, -0.6],
  [20, 0, -6, 1.03, 0, 0.5],
  [22, 0, 0, 1, 0],
];
export const hopping = ({ x = 0, y = 0, ...layer }: Layer): Layer => ({
  ...layer,
  x,
  y,
  keys: Object.fromEntries(
    hops.map(([frame, right, down, scaleY, turn, ease = 0]): [number, Key] => [
      frame,
      { x: x + right, y: y + down, scaleY, turn, ease },
    ]),
  ),
});

const potions = [
  { name: 'bolleeel', colour: 'blue', halfEmpty: 'blue-half-empty', scale: 0.36, foot: [-17, 35, 0.5] },
  { name: 'bolleeelcopy', colour: 'yellow', halfEmpty: 'Bitmap118', scale: 0.36, foot: [-17, 35, 0.5] },
  { name: 'fggfgf', colour: 'red', halfEmpty: 'Bitmap119', scale: 0.281, foot: [-14, 27, 0.383] },
] as const;

const [full, taken, poured, shaking] = [0, 1, 2, 3];

for (const { name, colour, halfEmpty, scale, foot } of potions) {
  const picture = `mc_perfume_bottle_${colour}_inZoooom_step4`;
  const hop = `mc_perfume_bottle_shaking_${colour}_inZoom`;
  const middle = colour === 'red' ? { x: -3.4, y: 0.2 } : { x: -4, y: 0 };
  const [x, y, size] = foot;
  clip(name, {
    labels: { shaking },
    layers: [
      // It is lifted off its shadow.
      { name: 'full', show: picture, ...middle, scale, to: full },
      {
        show: halfEmpty,
        ...(colour === 'red' ? { x: -24, y: -27 } : { x: -31, y: -35 }),
        scale: 0.5,
        from: poured,
        to: poured,
      },
      { show: hop, ...middle, scale, from: shaking },
      { show: 'Bitmap117', x, y, scale: size, from: full, to: taken },
    ],
    whole: true,
    scripts: { 0: stopHere },
  });
  clip(hop, {
    frames: 34,
    layers: [hopping({ show: picture })],
    scripts: {
      0: (_me, game) => game.stopSound(game.shakingSND),
      4: sounds('Shaking_Frondisel', 'shakingSND'),
      33: ends((game) => game.endShakePerfume()),
    },
  });
}
