/** What is heard all the time in a place. */

import { ticks } from './studio/foley.ts';
import type { Stereo } from './studio/instruments.ts';
import { bells, birds, crickets, together, wind } from './studio/outdoors.ts';
import { both } from './studio/score.ts';
import { cut, shape } from './studio/wave.ts';

export const ambience = {
  BirdAmbience_Frondisel: async () => together([birds(9, 26, 1), 1], [wind(9, 300, 700, 2, 1), 0.05]),
  Nature_Frondisel: async () => together([wind(12, 250, 800, 2, 2), 0.35], [birds(12, 11, 2), 0.3]),
  SkyAmbience_Frondisel: async () => together([wind(10, 300, 900, 1, 3), 0.6], [await bells(10, 9, 3, 84), 0.5]),
  SnowAmbience_Frondisel: async () => together([wind(10, 500, 1300, 2, 4), 0.5], [await bells(10, 12, 4, 91), 0.6]),
  // One gust, as the storm is seen: it grows, stays for a while and is gone.
  Wind_Frondisel: async () =>
    both(wind(4, 220, 750, 1, 5), (side) =>
      cut(shape(side, { 0: 0.03, 0.5: 0.3, [ticks(28)]: 1, [ticks(70)]: 0.9, [ticks(80)]: 0 }), 0, ticks(80)),
    ),
  Night_Frondisel: async () => {
    const [near, far] = [crickets(8, 4200, 9), crickets(8, 3700, 7)];
    return together([wind(8, 200, 500, 1, 6), 0.2], [[near, far], 0.12], [[far, near], 0.05]);
  },
} satisfies Record<string, () => Promise<Stereo>>;
