// The flower bed. Its buds are closed until Tivvy touches them; then they burst open, one after the other, and a bee flies
// out.

import type { Key, Layer } from '../../../kit/plan.ts';
import { still } from '../../characters/figure.ts';
import { clip, once } from '../../symbols.ts';
import { opens } from '../flowers.ts';
import { thing } from '../places.ts';

/** A petal of the bud hangs from the corner of its picture, and nods a little. */
const petal = (
  show: string,
  x: number,
  y: number,
  [pivotX, pivotY]: readonly [number, number],
  nods: number,
): Layer => {
  const leans = (by: number): Key => ({ skewX: by - 51.6, skewY: by + 128.4 });
  return { show, x, y, pivotX, pivotY, scale: 0.235, ...leans(0), keys: { 10: leans(nods), 20: leans(0) } };
};
export const openFlower = 'fgfgfgcopy';
clip(openFlower, {
  layers: [
    { show: '_191', x: -4, y: -7, scale: 0.294 },
    petal('f1copy', -10.2, -22, [-26, -40], -4.8),
    petal('f2copy', -8.6, -25.6, [-21, -37], 11.4),
    petal('f3copy', -12.9, -26.5, [-21, -26], -6.5),
    petal('f4copy', -12.3, -26.3, [-6.7, -16], 11.1),
    petal('f5copy', -13.3, -26, [-5, -9], 0.7),
    petal('asasjcopy_1', -12.6, -26.1, [-22, -28], 0.7),
  ],
});
export const closedFlower = 'fgfgfg';
clip(closedFlower, {
  pages: [
    { show: openFlower, ...still() },
    { show: '_192', x: -25, y: -27, scale: 0.3 },
  ],
});

/** It grows out of the foot of its stem. Whoever shows it from a later frame on sees it open sooner. */
const bursts = 6;
once('budOpens', opens({ show: closedFlower, x: 7, y: 24, pivotX: 7, pivotY: 24 }, bursts));

/** Those close to Tivvy's hand open first. None is so high that it would lie on a shoe of somebody who stands behind them. */
const flowers: readonly (readonly [opensFrom: number, flower: Layer])[] = [
  // Behind this one she stands, and may have to sob.
  [3, { x: -6.9, y: -41, scale: 1.05 }],
  [5, { x: -50, y: -47, turn: -12 }],
  [1, { x: 36, y: -42, scale: 1.05, turn: 14 }],
  [3, { x: -96, y: -35, scale: 1.1, turn: -4 }],
  [0, { x: 78, y: -35, scale: 1.1, turn: 4 }],
  [0, { x: -142, y: -45, turn: -16 }],
  [0, { x: 118, y: -43, scale: 0.95, turn: 12 }],
];
const bed = (page: (opensFrom: number) => Layer): Layer[] =>
  flowers.map(([opensFrom, flower]) => ({ ...flower, ...page(opensFrom) }));
const shut = bed(() => ({ show: closedFlower, ...still() }));
const opening = bed((start) => ({ show: 'budOpens', start }));
const swaying = bed(() => ({ show: openFlower }));
export const flowerBed = 'aflowers_1';
thing(flowerBed, {
  pages: { 0: shut, 1: opening, 3: swaying, 4: opening },
  layers: [{ show: '_193', x: -211, y: -73, scale: 0.767 }],
  labels: { bloom_anim: 3, bee_anim: 4 },
});
