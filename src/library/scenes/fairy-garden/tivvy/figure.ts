// What Tivvy's clips in the fairy garden share: she wears what she came in, and marvels at one thing after the other.

import type { Plan, Script, World } from '../../../../kit/plan.ts';
import { type Act, acting, feetStill } from '../../../characters/acting.ts';
import { isStartled } from '../../../characters/acts.ts';
import type { Feeling } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { type Build, both } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { inOwnDress } from '../../../characters/tivvy.ts';

export const tivvy: Build = inOwnDress;

export const underChin = bothHands(-34, 44, { scale: 1.1 });

interface Marvel {
  frames: number;
  /** From when on she lowers her hands. */
  until: number;
  heard: string;
  feels?: Feeling;
  act?: Act;
  scripts?: Readonly<Record<number, Script>>;
  done?: (game: World) => void;
}

/** Something is there that was not there before: she ducks, hops, claps her hands under her chin and beams. */
export const marvels = ({ frames, until, heard, feels, act = isStartled, scripts, done }: Marvel): Plan =>
  acting(tivvy, {
    frames,
    acts: [[act, 14, 18]],
    feels,
    looks: both('Hand', shapes({ 11: hand.atChest, 22: hand.underChin, [until + 4]: hand.resting })),
    exact: {
      0: feetStill,
      7: { head: { turn: -3.5, y: 17, ease: 1 }, ...bothHands(-40, 86) },
      14: bothHands(-82, 18),
      23: { head: { turn: 5, y: -3 }, ...underChin },
      [until]: { head: { turn: 3 }, ...underChin },
    },
    scripts: { 13: (_me, game) => game.playSound(heard), ...scripts },
    done,
  });
