// How Tivvy's clips in bed hand on to one another.

import type { Clip } from '../../../../kit/clip.ts';
import type { Script, World } from '../../../../kit/plan.ts';

/** The clip that holds all that she does in bed; nothing while she is looked at by herself. */
export const inBed = (game: World) => game.currentStep?.part('baby2');

/** Lets a clip repeat itself; at the end of its last pass it stops, and the story goes on. */
export const after =
  (passes: number, then: (game: World, me: Clip) => void): Script =>
  (me, game) => {
    game.loopCntH++;
    if (game.loopCntH < passes) return;
    me.stop();
    game.loopCntH = 0;
    then(game, me);
  };
