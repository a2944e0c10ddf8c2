// The floor carries Tivvy up into the garden. It ends exactly where the garden's own floor lies.

import type { Layer } from '../../../../kit/plan.ts';
import { garland } from '../../../art/gardens.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { evenly } from '../../../keys.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

clip('bodyBabynormalclipcopy6', () => moodsOf(tivvy).atEase());

const [below, level, there] = [0, 22, 24];
/** Nothing shows in front of the near edge of the hole. As soon as the floor is level with the grass it fills the hole, and shows
 * as far down as its foot. */
const above = (edge: number, across: number, down: number) =>
  `M-520-900H520V${edge}H${across}A${across} ${down} 0 0 1 -${across} ${edge}H-520z`;
const mask = { 0: above(239.5, 293, 80), [level]: above(259, 308, 82) };

const floor = 'M-246-20A246 63 0 0 1 246-20V16A246 63 0 0 1-246 16z';

const rises = (layer: Layer, from: number, to: number): Layer => ({
  ...layer,
  mask,
  y: from,
  keys: { [below]: {}, [there]: { y: to } },
});
const [deep, up] = [794.3, 239.4];
const floorRises = (layer: Layer) => rises({ ...layer, x: -2.1, scale: 1.243 }, deep, up);
/** Out of the light below, the floor comes into the mist that lies over the garden. */
const inMist = 16;

clip('tytytytqw', {
  layers: [
    // The grass closes in front of the floor, just where the garden has its own.
    { show: garland, x: -4.9, y: 281.1, scale: 1.243, from: level },
    rises({ name: 'baby', show: 'bodyBabynormalclipcopy6' }, 525, -29.8),
    rises({ show: 'Symbol50', x: 0 }, 760.5, 205.2),
    {
      ...floorRises({ draw: [{ path: floor, fill: '#d2c9d4' }], opacity: 0 }),
      keys: {
        [inMist]: { y: evenly({ [below]: deep, [there]: up }, inMist) },
        [there]: { y: up, opacity: 0.34 },
      },
    },
    floorRises({ show: 'trtttrt' }),
  ],
  scripts: {
    [there]: ends((game) => game.tivvyCameUp()),
  },
});
