// The floor carries Tivvy up into the garden. It ends exactly where the garden's own floor lies.

import type { Key, Layer, Script } from '../../../../kit/plan.ts';
import { garland } from '../../../art/gardens.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { everyFrame, fades } from '../../../keys.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

clip('bodyBabynormalclipcopy6', () => moodsOf(tivvy).atEase());

const [below, level, there] = [0, 14, 24];
/** Nothing shows in front of the near edge of the hole. As soon as the floor is level with the grass it fills the hole, and shows
 * as far down as its foot. */
const above = (edge: number, across: number, down: number) =>
  `M-520-900H520V${edge}H${across}A${across} ${down} 0 0 1 -${across} ${edge}H-520z`;
const mask = { 0: above(239.5, 293, 80), [level]: above(259, 308, 82) };

/** When the light opens round her, her shoulders are already above the grass: a head alone would lie on it. */
const deep = 250;
const rises = (layer: Layer & { y: number }, then?: Key): Layer => ({
  ...layer,
  mask,
  y: layer.y + deep,
  keys: { [below]: {}, [there]: { ...then, y: layer.y, ease: 1 } },
});

const floor = { x: -2.1, y: 239.4, scale: 1.243 };
/** Its wall comes out of the light below into the blue of the morning. */
const inTheMorning = { path: 'M-246-20A246 63 0 0 0 246-20V16A246 63 0 0 1-246 16z', fill: '#7f9fa4' };

/** The light below can be seen no more. */
const closes = everyFrame(
  level,
  there - 1,
  (frame): Script =>
    (_me, game) => {
      const rays = game.currentStep?.find('floor_rays');
      if (rays) rays.opacity = (there - frame) / (there - level);
    },
);

clip('tytytytqw', {
  layers: [
    // The grass closes in front of the floor, just where the garden has its own.
    { show: garland, x: -4.9, y: 281.1, scale: 1.243, from: level },
    rises({ name: 'baby', show: 'bodyBabynormalclipcopy6', y: -29.8 }),
    rises({ show: 'Symbol50', y: 205.2 }),
    rises({ draw: [inTheMorning], ...floor, opacity: 0 }, { opacity: 0.2 }),
    rises({ show: 'trtttrt', ...floor }),
    { show: 'shadow of the stage', ...floor, ...fades({ [level]: 0, [there]: 1 }) },
  ],
  scripts: {
    ...closes,
    [there]: ends((game) => game.tivvyCameUp()),
  },
});
