// A clip in which Tivvy tells somebody something: how long, what she says, what she does and feels meanwhile, and what of it
// is exact. She stands where she stands.
//
//   tells('bodyBabyOk', {
//     frames: 43,
//     says: { ...upLeft, line: 'Ok_Frondisel', shown: [5, 9, 34, 40] },
//     act: says,
//     feels: 'content',
//     exact: { 16: { head: { turn: 7 }, rightHand: { at: [-96, 56] } } },
//     done: (game) => game.tivvySaidOK(),
//   });

import type { World } from '../../kit/plan.ts';
import type { KeptSounds } from '../game.ts';
import { clip } from '../symbols.ts';
import type { Said } from '../text/speaking.ts';
import { type Act, acting, type Exact, feetStill } from './acting.ts';
import { type Feeling, feels } from './feelings.ts';
import { type Build, type Part, type Showing, still } from './rig.ts';
import { dressed } from './tivvy.ts';

export interface Telling {
  build?: Build;
  frames: number;
  says: Said;
  act: Act;
  feels: Feeling;
  /** She gives her hands these shapes, by frame. */
  hands?: Readonly<Record<string, Part>>;
  /** What else of her looks different, also her eyes if she has to look at somebody. */
  looks?: Readonly<Record<string, Part>>;
  /** The name of her mouth while it talks. */
  talking?: string;
  exact: Exact;
  done: (game: World) => void;
}

/** From the fully grown bubble until it shrinks she is at the height of what she does. */
export const tells = (
  name: string,
  { build = dressed, frames, says, act, feels: feeling, hands, looks = {}, talking, exact, done }: Telling,
) => {
  const [, grown, shrinks] = says.shown;
  const { keep } = says;
  const talks: Showing = { name: talking, show: 'Babymouth_normal_sync', mode: 'synched', start: 0, loop: true };
  const lips = talking && { lips: { ...looks.lips, shows: { [grown]: talks, ...looks.lips?.shows } } };
  clip(name, () =>
    acting(build, {
      frames,
      says,
      acts: [[act, grown, shrinks]],
      looks: { eyes: feels(build, feeling, grown, shrinks).eyes!, ...looks, ...lips, ...hands },
      exact: { 0: feetStill, ...exact },
      ...(keep && { scripts: { 0: (_me, game) => game.stopSound(game[keep as keyof KeptSounds]) } }),
      done,
    }),
  );
};

/** The shapes that a hand takes, by frame. */
export const shapes = (by: Readonly<Record<number, number>>): Part => ({
  shows: Object.fromEntries(Object.entries(by).map(([frame, shape]): [string, Showing] => [frame, still(shape)])),
});
