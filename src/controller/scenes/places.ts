// Tivvy stands at several places in a scene, a clip at each. The child carries her from one to the other, and the hand shows
// where to:
//
//   { wish: 'h_baby1', ...carriedTo('baby2'), next: 'h_baby2', send: { tivvy: 'touch_flower' } }
//
// And from one scene to the next she goes through light (the library's scenes/through-light.ts):
//
//   { after: 'tivvySaidThanx', ...endsInLight }

import type { Bring, Happening } from '../story.ts';

export const carriedTo = (place: `baby${number}`) =>
  ({
    carry: 'tivvy',
    picked: { hand: `drop_${place}` },
    to: place.replace('b', 'hitB'),
    cast: { tivvy: place },
  }) satisfies Partial<Bring>;

/** As soon as nothing else can be seen, the next place appears out of the light. */
export const endsInLight = { play: { betweenPlaces: 'fills' }, later: { ticks: 13, ends: true } } satisfies Happening;
