import type { Clip } from '../../kit/clip.ts';
import type { Script, World } from '../../kit/plan.ts';

/** Lets a clip of Tivvy's repeat itself; at the end of its last pass it stops, and the story goes on. */
export const after =
  (passes: number, then: (game: World, me: Clip) => void): Script =>
  (me, game) => {
    game.loopCntH++;
    if (game.loopCntH < passes) return;
    me.stop();
    game.loopCntH = 0;
    then(game, me);
  };
