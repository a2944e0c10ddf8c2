// The floor carries Tivvy up into the garden. It ends exactly where the garden's own floor lies.

import type { Layer } from '../../../../kit/plan.ts';
import { garland } from '../../../art/gardens.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { everyFrame } from '../../../keys.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

clip('bodyBabynormalclipcopy6', () => moodsOf(tivvy).atEase());

/** Nothing shows below the near edge of the hole, until the floor has come out of it. */
const above = (edge: number, deeper = 0) =>
  `M-520-900H520V${edge + deeper}H293A293 ${80 + deeper} 0 0 1 -293 ${edge + deeper}H-520z`;
const hole = 214 + 25.5;
const mask = {
  0: above(hole),
  ...everyFrame(18, 24, (frame) => above(hole, (frame - 17) * 16)),
};

const floor = 'M-246-20A246 63 0 0 1 246-20V16A246 63 0 0 1-246 16z';

const [below, there] = [0, 24];
const rises = (layer: Layer, from: number, to: number): Layer => ({
  ...layer,
  mask,
  y: from,
  keys: { [below]: {}, [there]: { y: to } },
});

clip('tytytytqw', {
  layers: [
    // The grass closes in front of the floor, just where the garden has its own.
    {
      show: garland,
      x: -4.9,
      y: 281.1,
      scale: 1.243,
      opacity: 0,
      from: 20,
      keys: { 20: { y: 300 }, [there]: { y: 281.1, opacity: 1 } },
    },
    rises({ name: 'baby', show: 'bodyBabynormalclipcopy6' }, 525, -29.8),
    rises({ show: 'Symbol50', x: 0 }, 760.5, 205.2),
    // Out of the light below, the floor comes into the mist that lies over the garden.
    {
      ...rises({ draw: [{ path: floor, fill: '#d2c9d4' }], x: -2.1, scale: 1.243 }, 794.3, 239.4),
      keys: {
        [below]: { opacity: 0 },
        16: { opacity: 0, y: 794.3 - (554.9 * 16) / 24 },
        [there]: { opacity: 0.34, y: 239.4 },
      },
    },
    rises({ show: 'trtttrt', x: -2.1, scale: 1.243 }, 794.3, 239.4),
  ],
  scripts: {
    [there]: ends((game) => game.tivvyCameUp()),
  },
});
