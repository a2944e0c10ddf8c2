// The cloud above Tivvy while she dreams.

import { fades } from '../../../keys.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { thing } from '../../places.ts';
import { dreamCloud } from '../outlines.ts';

const mirrored = { skewY: 180, mask: dreamCloud };
thing('thinkbubble', {
  layers: [
    // She sees herself in whatever she wears by now.
    { show: 'Mc_body_baby_normal_for_hint', x: -0.5, y: -26, scale: 0.26, ...mirrored, from: 2 },
    { show: 'dream', x: 139.9, y: -192.3, scale: 0.532, ...mirrored, to: 0 },
    { show: 'dddd', x: 159.5, y: -153.9, scale: 0.781, ...mirrored, from: 2 },
    { show: '_1007', x: -139, y: -140, scale: 0.771 },
  ],
});

/** It grows out of her sleep and settles. */
clip('tytyt', {
  labels: { lastFrame: 11 },
  layers: [
    {
      name: 'Bubble',
      show: 'thinkbubble',
      x: -44,
      y: 77.3,
      scale: 0.092,
      opacity: 0,
      keys: { 6: { x: 108, y: -76, scale: 1.5, opacity: 1 }, 11: { x: 98, y: -68, scale: 1.4 } },
    },
  ],
  scripts: { lastFrame: stopHere },
  whole: true,
});

const opened = 18;
/** Once it is touched, the dream grows over the whole stage and becomes the sky. It begins where it hangs in the room. */
clip('dreamOpens', {
  layers: [
    { draw: [{ path: 'M-10-10H810V490H-10z', fill: '#EAF3FF' }], ...fades({ 0: 0, 10: 0, [opened]: 1 }) },
    {
      show: 'thinkbubble',
      x: 515.7,
      y: 75.4,
      pivotY: -32,
      scale: 0.609,
      skewY: 180,
      keys: { [opened]: { x: 400, y: 230, scale: 7.5, ease: -0.8 } },
    },
  ],
  scripts: { 0: stopHere, [opened]: stopHere },
});
