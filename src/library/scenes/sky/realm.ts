// The fairies' realm. It lies below the sky, far out of sight, and rises as Tivvy comes near; what stands close to the eye
// glides in from below.

import type { Layer, Plan } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

type Place = readonly [x: number, y: number, scale: number];

/** Comes up quickly and settles while the fairies dance; the last bit of the way it takes when Tivvy lands. */
const rises = (from: number, [x, y, scale]: Place, [endX, endY, end]: Place): Layer => {
  const most = (start: number, last: number) => start + (last - start) * 0.91;
  return {
    x,
    y,
    scale,
    from,
    keys: {
      [from]: {},
      21: { x: most(x, endX), y: most(y, endY), scale: most(scale, end), ease: 1 },
      30: { x: endX, y: endY, scale: end, ease: 0.5 },
    },
  };
};

clip('rtrtrggg', {
  layers: [
    { show: 'aflowers', ...rises(6, [535.5, 540.2, 2.229], [178, 32.6, 1.23]) },
    { show: 'ererecopy', ...rises(3, [-40.8, 344.4, 1.534], [31.6, -253, 1.05]) },
    { show: 'zdfdfcopy', ...rises(3, [-646.5, 404.8, 1.45], [-382.1, -211.6, 1]) },
    { name: 'BG2', show: 'tyytyjhjh', ...rises(0, [-76, 0, 1.276], [-76, -486.4, 1]) },
  ],
  scripts: { 0: (me) => me.stop(), 30: (me) => me.stop() },
});

clip('tyytyjhjh', {
  layers: [
    { name: 'zazor', show: 'Mc_Zaveda3new', x: -1.9, y: 340.5, scale: 0.757, skewY: 180 },
    { name: 'dazoz', show: 'Dazoz', x: 111.4, y: 338.8, scale: 0.725 },
    { show: 'trttrt', x: -124.9, y: 335.7, scale: 0.658, skewY: 180 },
    { show: 'Bitmap12', x: 308.8, y: -25.7, scale: 0.5 },
    { show: 'Bitmap1copy', x: -638.6, y: -440.7, scale: 0.5 },
  ],
});

// The flower bed. The garden has one like it.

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
export const flower = (): Plan => ({
  frames: 2,
  layers: [
    { ...stem, to: 0 },
    ...petals.map(([show, x, y, scale]): Layer => ({ show, x, y, scale, ...leaning, to: 0 })),
    { show: '_192', x: -25, y: -27, scale: 0.3, from: 1 },
  ],
});

/** The bud's petals, told from front to back, nod one by one. */
export const noddingBud = (shown: readonly string[]): Plan => ({
  frames: 21,
  layers: [
    stem,
    ...shown.map((show, i): Layer => {
      const [, x, y] = petals[i]!;
      const nod = [-4.8, 11.4, -6.5, 11.1, 0.7, 0.7][i]!;
      const bent = { skewX: leaning.skewX + nod, skewY: leaning.skewY + nod, scale: 0.24 };
      return { show, x, y, scale: 0.235, ...leaning, keys: { 10: bent, 20: { ...leaning, scale: 0.235 } } };
    }),
  ],
});

export const flowerBed = (flower: string, nodding: string): Plan => ({
  frames: 5,
  labels: { bloom_anim: 3, bee_anim: 4 },
  layers: [
    { show: '_193', x: -211, y: -73, scale: 0.767 },
    { show: nodding, x: -6.9, y: -59, from: 3, to: 3 },
    {
      show: flower,
      x: -6.9,
      y: -59,
      mode: 'single',
      keys: { 1: { start: 1 }, 3: { on: false }, 4: { on: true } },
    },
  ],
  whole: true,
  scripts: { 0: (me) => me.stop() },
});

clip('fgfgfg_1', flower());
clip('fgfgfgcopy_1', noddingBud(['f1copy_1', 'f2copy_1', 'f3copy_1', 'f4copy_1', 'f5copy_1', 'asasjcopy']));
clip('aflowers', flowerBed('fgfgfg_1', 'fgfgfgcopy_1'));

// The poster of the ice fairy hangs on the tree. Whoever touches it in the garden sees it close by.

const small = { scaleX: 0.178, scaleY: 0.169, skewX: -6.3, skewY: -4.7 };

clip('ererecopy', {
  layers: [
    { show: 'uuiuiui_1', x: -403.3, y: 68.8, ...small, scaleX: 0.186, scaleY: 0.178, to: 0 },
    { name: 'p1', show: 'yuyuyuyu_1', x: -145.9, y: -56.6, scale: 1.05, from: 1 },
  ],
  whole: true,
  scripts: { 0: (me) => me.stop() },
});

const large = { x: 15.9, y: 28.5, scale: 1, skewX: 0, skewY: 0 };
clip('yuyuyuyu_1', {
  labels: { go_back: 15, b1: 16 },
  layers: [
    {
      show: 'uuiuiui_1',
      x: -245.5,
      y: 119.2,
      ...small,
      keys: { 14: large, 15: {}, 29: { x: -245.5, y: 119.2, ...small } },
    },
    {
      show: 'ewewedffd_1',
      opacity: 0,
      from: 1,
      to: 28,
      keys: { 1: {}, 14: { opacity: 0.852 }, 15: {}, 28: { opacity: 0 } },
    },
  ],
  scripts: { 29: (me) => me.stop() },
});
