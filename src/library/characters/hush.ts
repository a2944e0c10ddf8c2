// Tivvy sounds as she looks. Whoever shows her in a new mood ends the sounds of the others:
//
//   scripts: { watch: hush('watchSND'), tense: hush('tenseSND'), dance: hush() }

import type { Script } from '../../kit/plan.ts';

const moods = ['watchSND', 'tenseSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const;

/** The sound of the mood that begins has begun already and goes on. */
export const hush =
  (own?: (typeof moods)[number]): Script =>
  (_me, game) => {
    for (const mood of moods) if (mood !== own) game.stopSound(game[mood]);
  };
