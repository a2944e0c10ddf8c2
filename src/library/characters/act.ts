// An act: something that somebody does, as a movement away from her rest pose and back to it. It is told once and fits every
// build, since it says only what changes (acts.ts has Tivvy's, fairies/acts.ts the fairies'):
//
//   const nods: Act = {
//     takes: [3, 5, 8],                       // back a little, forward, and to rest again
//     height: { head: { y: 6, turn: 4 } },    // where it leads
//     feels: 'glad',
//   };

import type { Feeling } from './feelings.ts';
import type { Move } from './figure.ts';
import type { At } from './reach.ts';

export type Pose = Readonly<Record<string, Move>>;

export interface Act {
  /** From her rest pose: places and turns are added to it, scales multiply it. Parts that she lacks do not matter. */
  height: Pose;
  /** The moment before, if it is more than a little of the opposite. */
  before?: Pose;
  /** Frames to the moment before, from there to the height, and from it back to rest. */
  takes: readonly [before: number, up: number, down: number];
  /** How the way up is spread: −1 starts slowly, 1 ends slowly. */
  ease?: number;
  /** While it lasts she goes away from the height in so many frames and comes back in so many, again and again: by a share
   * of the way to rest, or to another pose. */
  holds?: { by: number | Pose; away: number; back: number; times?: number };
  /** The shape of her hands meanwhile; the second one is her left hand's. */
  hands?: number | readonly [right: number, left: number];
  /** Parts that lie behind all else meanwhile: a hand on her back. */
  behind?: readonly string[];
  /** What Tivvy's face shows meanwhile. A second feeling takes over within half a second: surprise turns into a smile. */
  feels?: Feeling | readonly [Feeling, Feeling];
}

/** By frame. A place alone says where a part is; what `at` leaves out is told as in any pose. */
export type Exact = Readonly<Record<number, Readonly<Record<string, At | (Move & { at?: At })>>>>;

/** Who does what from when to when. */
export type Acts = readonly (readonly [act: Act, from: number, to: number])[];
