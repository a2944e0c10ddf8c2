// Joy takes its time: whoever laughs or claps is heard for a while, and then the story goes on.
//
//   { after: 'lovelyDream', send: { tivvy: 'end_laugh' }, ...laughter({ ends: true }) }

import type { Happening } from '../story.ts';

const aWhile = 80;

export const laughter = (then: Happening & { ticks?: number }): Happening => ({
  loop: { laughSND: 'LaughSound_Frondisel' },
  later: { ticks: aWhile, hush: 'laughSND', ...then },
});

export const applause = (then: Happening): Happening => ({
  loop: { clapSND: 'ClapSound_Frondisel' },
  later: { ticks: aWhile, hush: 'clapSND', ...then },
});
