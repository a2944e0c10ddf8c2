// Something wonderful is there that was not there before: Tivvy ducks, hops, claps her hands under her chin and beams.
//
//   does('bodyBabysurprised', { ...marvels(52, 36), scripts: { 12: sounds('Surprise_Frondisel') } });

import type { Acting } from './acting.ts';
import { gently, isStartled } from './acts.ts';
import { hand } from './hands.ts';
import { bothHands } from './reach.ts';
import { both } from './rig.ts';

const waist = bothHands(-38, 83);
export const underChin = bothHands(-36, 38, { scale: 1.16 });

/** Until some frame she cannot stop looking. How high she hops is a share of a real fright. */
export function marvels(frames: number, until: number, hop = 1) {
  const lowered = Math.round(until + (frames - until) * 0.45);
  return {
    frames,
    acts: [[gently(isStartled, hop), 14, 18]],
    feels: { 8: 'startled', 22: 'delighted', [lowered]: null },
    looks: both('Hand', { 13: hand.atChest, 22: hand.underChin, [lowered + 1]: hand.resting }),
    exact: {
      8: { head: { turn: -4, y: 14, ease: 1 }, ...waist },
      17: { head: { turn: 4.2, y: -6 }, ...bothHands(-74, 28) },
      26: { head: { turn: -8.2, y: 2 }, ...underChin },
      [Math.round((26 + until) / 2)]: { head: { turn: -4, y: 3 }, ...underChin },
      [until]: { head: { turn: -8.2, y: 2 }, ...underChin },
      [lowered]: { head: { turn: 2.7, y: 8 }, ...waist },
    },
  } satisfies Acting;
}
