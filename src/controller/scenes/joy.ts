// Joy takes its time: whoever laughs or claps is heard for a while, and then the story goes on.
//
//   { after: 'lovelyDream', send: { tivvy: 'end_laugh' }, ...laughter({ ends: true }) }

import { sineOut, tween } from '../../kit/tween.ts';
import type { Happening } from '../story.ts';

const aWhile = 80;

/** Who laughs with others is not as loud. */
export const laughter = (then: Happening & { ticks?: number }, volume = 1): Happening => ({
  loop: { laughSND: ['LaughSound_Frondisel', volume] },
  later: { ticks: aWhile, hush: 'laughSND', ...then },
});

/** Clap! A star bursts behind her palm, and she has to laugh. */
export const highFive = (laughs: string, then: Happening): Happening => ({
  sound: 'HighFive_Frondisel',
  also: (level) => {
    const { x, y } = level.find('hitHiFi')!;
    const star = level.clip.add(level.build('star of the high five'), level.clip.indexOf(level.find('tivvy')!));
    tween(level.time, star.at(x, y, 0.2))
      .to({ scale: 0.9 }, 120, sineOut)
      .to({ scale: 0.3, turn: 40, opacity: 0 }, 500)
      .call(() => star.leave());
  },
  later: { ticks: 10, send: { tivvy: laughs }, ...laughter({ ticks: 30, ...then }, 0.8) },
});

export const applause = (then: Happening & { ticks?: number }): Happening => ({
  loop: { clapSND: 'ClapSound_Frondisel' },
  later: { ticks: aWhile, hush: 'clapSND', ...then },
});
