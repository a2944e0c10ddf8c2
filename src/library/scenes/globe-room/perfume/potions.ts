// The three coloured perfumes on the work table. Those that the recipe asks for hop in turn until they are taken; then only a
// shadow marks where they stood, until they come back half empty.

import type { Key } from '../../../../kit/plan.ts';
import { only } from '../../../album.ts';
import { ends, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { thing } from '../../places.ts';

/** It squashes, wobbles up as if it were laughing, hangs there, drops and bounces. */
export const hops: Readonly<Record<number, Key>> = {
  3: { y: 11.1, scaleY: 0.91 },
  5: { x: 3, y: -38, scaleY: 0.98, turn: -6 },
  7: { x: 6, y: -70, turn: 8.7 },
  9: { x: 8, y: -95, turn: -3.8 },
  11: { x: 10, y: -112, turn: 9.2 },
  13: { x: 12, y: -123, turn: -6.3 },
  15: { x: 13.2, y: -126.5, scaleY: 1, turn: 5.2 },
  18: { x: 0, y: 11.1, scaleY: 0.91, turn: 0, ease: -0.6 },
  20: { y: -6, scaleY: 1.03, ease: 0.5 },
  22: { y: 0, scaleY: 1 },
};

/** Red is a little smaller. */
for (const [name, colour, halfEmpty, size] of [
  ['bolleeel', 'blue', 'blue-half-empty', 1],
  ['bolleeelcopy', 'yellow', 'Bitmap118', 1],
  ['fggfgf', 'red', 'Bitmap119', 0.78],
] as const) {
  const picture = `mc_perfume_bottle_${colour}_inZoooom_step4`;
  const hop = `mc_perfume_bottle_shaking_${colour}_inZoom`;
  const stands = { x: -4 * size, scale: 0.36 * size };
  thing(name, {
    labels: { shaking: 3 },
    layers: [
      { name: 'full', show: picture, ...stands, to: 0 },
      { show: halfEmpty, x: -31 * size, y: -35 * size, scale: 0.5, ...only(2) },
      { show: hop, ...stands, from: 3 },
      // It is lifted off its shadow.
      { show: 'Bitmap117', x: -17 * size, y: 35 * size, scale: 0.5 * size, to: 1 },
    ],
  });
  clip(hop, {
    frames: 34,
    layers: [{ show: picture, keys: hops }],
    scripts: {
      0: stops('shakingSND'),
      4: sounds('Shaking_Frondisel', 'shakingSND'),
      33: ends((game) => game.endShakePerfume()),
    },
  });
}
