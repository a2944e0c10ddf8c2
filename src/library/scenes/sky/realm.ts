// The fairies' realm. It lies below the sky, far out of sight, and rises as Tivvy comes near; what stands close to the eye
// glides in from below.

import type { Layer } from '../../../kit/plan.ts';
import { fairySky } from '../../art/gardens.ts';
import { frozenFairy } from '../../characters/fairies/statue.ts';
import { stopHere } from '../../scripts.ts';
import { clip, sameAs } from '../../symbols.ts';
import { closedFlower, flowerBed, openFlower } from '../fairy-garden/flowers.ts';
import { posterComesClose } from '../fairy-garden/props.ts';
import { thing } from '../places.ts';

type Place = readonly [x: number, y: number, scale: number];

/** Comes up quickly and settles while the fairies dance; the last bit of the way it takes when Tivvy lands. */
function rises(from: number, start: Place, end: Place): Layer {
  const at = (share: number, ease?: number) => {
    const [x, y, scale] = start.map((number, index) => number + (end[index]! - number) * share);
    return { x, y, scale, ease };
  };
  return { ...at(0), from, keys: { 21: at(0.97, 1), 30: at(1, 0.5) } };
}

clip('rtrtrggg', {
  layers: [
    { show: 'aflowers', ...rises(6, [535.5, 540.2, 2.229], [178, 32.6, 1.23]) },
    { show: 'ererecopy', ...rises(3, [-160, -180, 1.52], [31.6, -253, 1.05]) },
    { show: 'zdfdfcopy', ...rises(3, [-760, -120, 1.45], [-382.1, -211.6, 1]) },
    { name: 'BG2', show: 'tyytyjhjh', ...rises(0, [-76, 40, 1.276], [-76, -486.4, 1]) },
  ],
  scripts: { 0: stopHere, 30: stopHere },
});

/** Something shines among the clouds, long before the realm is to be seen. */
clip('glint', {
  frames: 72,
  layers: [
    {
      show: 'Bitmap12',
      pivotX: 14,
      pivotY: 26,
      scale: 0.1,
      opacity: 0,
      keys: { 14: { scale: 0.62, opacity: 1, turn: 20 }, 30: { scale: 0.1, opacity: 0, turn: 45 } },
    },
  ],
});

clip('tyytyjhjh', {
  layers: [
    { name: 'zazor', show: 'Mc_Zaveda3new', x: -1.9, y: 327, scale: 0.74, skewY: 180 },
    { name: 'dazoz', show: 'Dazoz', x: 124, y: 327, scale: 0.71, skewY: 180 },
    { show: frozenFairy, x: -124.9, y: 335.7, scale: 0.658, skewY: 180 },
    { show: 'glint', x: 315.8, y: -12.7 },
    { show: 'butterfliesOnFlowers', x: -409.6, y: -3.2, scale: 1.052 },
    { show: fairySky, x: -638.6, y: -440.7, scale: 0.5 },
  ],
});

/** The poster of the ice fairy hangs on the tree. */
thing('ererecopy', {
  layers: [
    { show: 'uuiuiui_1', x: -403.3, y: 68.8, scaleX: 0.186, scaleY: 0.178, skewX: -6.3, skewY: -4.7, to: 0 },
    { name: 'p1', show: 'yuyuyuyu_1', x: -145.9, y: -56.6, scale: 1.05, from: 1 },
  ],
});

// Flowers and poster are the garden's own. Tivvy will see them from close by.
clip('aflowers', sameAs(flowerBed));
clip('fgfgfg_1', sameAs(closedFlower));
clip('fgfgfgcopy_1', sameAs(openFlower));
clip('yuyuyuyu_1', sameAs(posterComesClose));
