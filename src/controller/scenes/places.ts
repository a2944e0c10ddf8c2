// Tivvy stands at several places in a scene, a clip at each. The child carries her from one to the other, and the hand shows
// where to:
//
//   { wish: 'h_baby1', ...carriedTo('baby2'), next: 'h_baby2', send: { tivvy: 'touch_flower' } }

import type { Bring } from '../story.ts';

export const carriedTo = (place: `baby${number}`) =>
  ({
    carry: 'tivvy',
    picked: { hand: `drop_${place}` },
    to: place.replace('b', 'hitB'),
    cast: { tivvy: place },
  }) satisfies Partial<Bring>;
