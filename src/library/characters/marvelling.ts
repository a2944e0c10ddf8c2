// Something wonderful is there that was not there before: Tivvy ducks, hops, lays her palms on her cheeks and beams.
//
//   does('bodyBabysurprised', { ...marvels(52, 36), scripts: { 12: sounds('Surprise_Frondisel') } });

import { turnedBy } from '../../kit/matrix.ts';
import type { Acting } from './acting.ts';
import { gently, isStartled } from './acts.ts';
import type { Move } from './figure.ts';
import { hand } from './hands.ts';
import { bothHands } from './reach.ts';
import { both } from './rig.ts';
import { neck } from './tivvy.ts';

const waist = bothHands(-38, 83);
/** Her palms lie on her cheeks, however she holds her head; arms follow by themselves. */
export function onCheeks(head: Move = {}) {
  const { x = 0, y = 0, turn = 0 } = head;
  const palm = (side: number, own: number) => {
    const cheek = turnedBy({ x: 57 * side, y: 26 - neck[1] }, turn);
    return { at: [x + neck[0] + cheek.x, y + neck[1] + cheek.y] as const, turn: own + turn };
  };
  return { head, rightHand: palm(-1, 192), leftHand: palm(1, -178) };
}

/** Until some frame she cannot stop looking. How high she hops is a share of a real fright. */
export function marvels(frames: number, until: number, hop = 1) {
  const lowered = Math.round(until + (frames - until) * 0.45);
  return {
    frames,
    acts: [[gently(isStartled, hop), 14, 18]],
    feels: { 8: 'startled', 22: 'delighted', [lowered]: null },
    looks: both('Hand', { 13: hand.atChest, 22: hand.onCheek, [lowered - 2]: hand.resting }),
    exact: {
      8: { head: { turn: -4, y: 14, ease: 1 }, ...waist },
      17: { head: { turn: 4.2, y: -6 }, ...bothHands(-74, 28) },
      26: onCheeks({ turn: -5, y: 2 }),
      [Math.round((26 + until) / 2)]: onCheeks({ turn: -1, y: 3 }),
      [until]: onCheeks({ turn: -5, y: 2 }),
      [lowered]: { head: { turn: 2.7, y: 8 }, ...bothHands(-80, 70) },
    },
  } satisfies Acting;
}
