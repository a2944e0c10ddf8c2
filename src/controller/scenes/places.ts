// Tivvy stands at several places in a scene, a clip at each. The child carries her from one to the other, and the hand shows
// where to:
//
//   { wish: 'h_baby1', ...carriedTo('baby2'), next: 'h_baby2', send: { tivvy: 'touch_flower' } }

import type { Bring, Happening } from '../story.ts';

export const carriedTo = (place: `baby${number}`) =>
  ({
    carry: 'tivvy',
    picked: { hand: `drop_${place}` },
    to: place.replace('b', 'hitB'),
    cast: { tivvy: place },
  }) satisfies Partial<Bring>;

/** The level ends in light, out of which the next place appears:
 *
 *   { after: 'tivvySaidThanx', ...goesOn } */
export const goesOn = { play: { betweenPlaces: 'fills' }, later: { ticks: 13, ends: true } } satisfies Happening;
