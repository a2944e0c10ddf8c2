// The flower bed. Its buds are closed until Tivvy touches them; then they burst open, one after the other, and a bee flies
// out.

import type { Key, Layer } from '../../../kit/plan.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const leaning = { skewX: -51.6, skewY: 128.4 };
const petals: readonly (readonly [picture: string, x: number, y: number, scale: number])[] = [
  ['_185', -10.2, -22, 0.158],
  ['_186', -8.6, -25.6, 0.143],
  ['_187', -12.9, -26.5, 0.105],
  ['_188', -12.3, -26.3, 0.087],
  ['_189', -13.3, -26, 0.07],
  ['_190', -12.6, -26.1, 0.069],
];
const stem: Layer = { show: '_191', x: -4, y: -7, scale: 0.294 };

/** Its frames: a bud, and the same flower in bloom. */
clip('fgfgfg', {
  frames: 2,
  layers: [
    { ...stem, to: 0 },
    ...petals.map(([show, x, y, scale]): Layer => ({ show, x, y, scale, ...leaning, to: 0 })),
    { show: '_192', x: -25, y: -27, scale: 0.3, from: 1 },
  ],
});

/** The bud's petals nod one by one. */
const nods = [-4.8, 11.4, -6.5, 11.1, 0.7, 0.7];
clip('fgfgfgcopy', {
  layers: [
    stem,
    ...['f1copy', 'f2copy', 'f3copy', 'f4copy', 'f5copy', 'asasjcopy_1'].map((show, i): Layer => {
      const [, x, y] = petals[i]!;
      const bent: Key = { skewX: leaning.skewX + nods[i]!, skewY: leaning.skewY + nods[i]!, scale: 0.24 };
      return { show, x, y, scale: 0.235, ...leaning, keys: { 10: bent, 20: { ...leaning, scale: 0.235 } } };
    }),
  ],
});

/** Where the stem comes out of the leaves: there a flower grows and turns. */
const foot = { x: 7, y: 24, pivotX: 7, pivotY: 24 };

/** The bud trembles, bursts and settles. Whoever shows it from a later frame on sees it burst sooner. */
const bursts = 6;
clip('budOpens', {
  layers: [
    {
      show: 'fgfgfg',
      mode: 'single',
      ...foot,
      to: bursts - 1,
      keys: { 2: { turn: -5 }, 4: { turn: 5 }, 5: { turn: 0, scaleY: 0.86 } },
    },
    {
      show: 'fgfgfg',
      mode: 'single',
      start: 1,
      ...foot,
      from: bursts,
      scale: 0.6,
      keys: {
        [bursts]: {},
        [bursts + 3]: { scale: 1.16, turn: 4 },
        [bursts + 6]: { scale: 0.96, turn: -2 },
        [bursts + 8]: { scale: 1, turn: 0 },
      },
    },
  ],
  scripts: { [bursts + 8]: stopHere },
});

/** Those close to Tivvy's hand open first. */
const flowers: readonly (readonly [x: number, y: number, size: number, turn: number, opensFrom: number])[] = [
  [-6.9, -54, 1.2, 0, 5],
  [-50, -47, 1, -12, 3],
  [36, -47, 1.05, 14, 3],
  [-96, -53, 1.15, -4, 1],
  [78, -52, 1.15, 4, 1],
  [-142, -45, 1, -16, 0],
  [118, -43, 0.95, 12, 0],
];

clip('aflowers_1', {
  frames: 5,
  labels: { bloom_anim: 3, bee_anim: 4 },
  layers: [
    { show: '_193', x: -211, y: -73, scale: 0.767 },
    ...flowers.flatMap(([x, y, size, turn, start]): Layer[] => {
      const place = { x, y, scale: size, turn };
      return [
        { show: 'fgfgfg', mode: 'single', ...place, to: 0 },
        { show: 'fgfgfgcopy', ...place, from: 3, to: 3 },
        { show: 'budOpens', start, ...place, from: 1, keys: { 1: {}, 3: { on: false }, 4: { on: true } } },
      ];
    }),
  ],
  whole: true,
  scripts: { 0: stopHere },
});
