// A clip in which Tivvy does something, as she is dressed in that place:
//
//   const does = doing(inOwnDress);
//   does('bodyBabyOk', {
//     frames: 43,
//     says: { ...upLeft, line: 'Ok_Frondisel', shown: [5, 9, 34, 40] },
//     acts: says,
//     feels: 'content',
//     exact: { 16: { head: { turn: 7 }, rightHand: [-96, 56] } },
//     done: (game) => game.tivvySaidOK(),
//   });

import { list } from '../../kit/list.ts';
import { clips } from '../symbols.ts';
import { type Acting, acting } from './acting.ts';
import { danced, type Steps } from './dancing.ts';
import type { Build } from './figure.ts';

interface Doing extends Acting {
  /** Where she looks different from what she is like otherwise. */
  build?: Build;
  /** How she dances. */
  steps?: Steps;
}

/** Whoever dances brings her own. */
export const ownShadow = new Set<string>();

export const doing =
  (usual: Build) =>
  (named: string | readonly string[], { build = usual, steps, ...told }: Doing) => {
    const names = list(named);
    if (steps) for (const name of names) ownShadow.add(name);
    clips(names, () => acting(build, steps ? danced(steps, told) : told));
  };
