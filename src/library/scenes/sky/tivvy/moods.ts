// How Tivvy waits under her parachute. Whatever she feels, her legs dangle.

import type { Plan } from '../../../../kit/plan.ts';
import type { Act } from '../../../characters/act.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { face, isTense, laughs, sobs } from '../../../characters/acts.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import type { Looks } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { aloft, dangling, holdingOn } from '../../../characters/parachute.ts';
import { both, pose, resting, sway } from '../../../characters/rig.ts';
import { breath } from '../../../characters/tivvy.ts';
import { forBoth } from './parts.ts';

/**
 * Left, top, width and height: the box reaches from -125.6 to 124.6 across and from -194.6 to
 * 259.4 down. Clips in joy.ts and music.ts use it too.
 */
export const standingBounds = [-125.6, -194.6, 250.2, 454] as const;

/**
 * One sway there and back, furthest at half of last, rounded down: 22 gives 11, 10 gives 5.
 */
function waits(last: number, looks: Looks, act?: Act): Plan {
  // An act is held as the resting pose, so the sway starts from it and returns to it.
  const build = act ? resting(holdingOn, heldAs(holdingOn, aloft(act))) : holdingOn;
  // Compared by identity: a copy of laughs would get fists. Without an act no hands are set, and
  // looks come later, so they win.
  const hands = act && both('Hand', act === laughs ? hand.admiring : hand.fist);
  // A body or head in breath is replaced here, not added to.
  const moved = { ...breath, ...(act ? { body: { y: -4 }, head: { turn: 3, y: -4 } } : dangling(1)) };
  return {
    layers: pose(build, { ...hands, ...looks }, sway(Math.floor(last / 2), last, moved)),
    bounds: standingBounds,
  };
}
const felt = (feeling: Feeling) => feels(holdingOn, feeling);

forBoth('bodyBabynormalclipcopy2', () => waits(24, {}));
/** She leans over to the crown, and later to somebody who is frozen: what is that? */
const leansOver = { body: { turn: 9 }, head: { turn: -12, x: -8, y: 5 }, ...face(-7, 4), ...dangling(1.4) };
// The lean belongs to the resting build and is held throughout; only the breath and the small turn
// of her head come and go.
forBoth('bodyBabynormal_look_crownCloud_step2', () => ({
  layers: pose(resting(holdingOn, leansOver), felt('curious'), sway(12, 24, { ...breath, head: { turn: 5 } })),
  bounds: standingBounds,
}));
forBoth('bodyBabyhappydressclipcopy', () => waits(24, felt('glad')));
forBoth('bodyBabytensepp', () => waits(24, felt('tense'), isTense));
forBoth('bodyBabysobinggg', () => waits(22, felt('crying'), sobs));
// Laughing shakes her fastest: furthest at frame 5, back at 10.
forBoth('bodyBabylaughdressclipcopy', () => waits(10, felt('laughing'), laughs));
