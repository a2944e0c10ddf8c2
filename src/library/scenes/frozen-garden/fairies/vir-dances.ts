// Vir's two rounds of dancing in the contest: faultless, and as cool as ever. Each round is danced three times over.
import type { Script } from '../../../../kit/plan.ts';
import type { Pose } from '../../../characters/acting.ts';
import { arms, legs } from '../../../characters/fairies/acts.ts';
import { changing } from '../../../characters/fairies/changing.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { pose, still, sway } from '../../../characters/rig.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { shadow } from './vir.ts';

/** Her turn is over when she has counted three, or missed it. */
const threeTimes: Script = (me, game) => {
  if (++game.loopCntM < 3) return;
  me.stop();
  game.loopCntM = 0;
  game.skateDanceDone();
};

/** One arm up, the other one out. */
const begins: Pose = { head: { y: -1.6 }, ...arms([-104, -140], [52, 60, 50]) };

clip('vinapose', () => ({
  layers: pose(
    changing(vir, virSkating, { to: 0 }, { from: 1 }),
    { mouth: { shows: { 10: still(2) } } },
    {
      0: {},
      5: {
        body: { y: 5, scaleY: 0.95 },
        head: { y: 3, turn: 3 },
        ...arms([-40, -24], [30, 16]),
        ...legs([-16, 12], [14, -14]),
      },
      10: { ...begins, body: {} },
    },
  ),
  scripts: {
    10: ends((game) => game.currentVir?.stopAt('vir_dance11')),
  },
}));

/** A kick to one side, with her arm high above it; then the same to the other. */
const kicks: Pose = {
  body: { turn: -4, y: -3 },
  head: { turn: -10.2, y: -2 },
  ...arms([-140, -166], [44, 50, 96]),
  ...legs([-40, -46, -34], []),
  wings: { turn: -6 },
};
const kicksBack: Pose = {
  body: { turn: 4, y: -3 },
  head: { turn: 12.5, y: -2 },
  ...arms([-50, -56, -100], [136, 164]),
  ...legs([], [36, 50, 40]),
  wings: { turn: 3 },
};
const eased = (to: Pose): Pose =>
  Object.fromEntries(Object.entries(to).map(([part, move]) => [part, { ...move, ease: 1 }]));
clip('vinanormalcopy10', () => ({
  layers: pose(
    virSkating,
    { mouth: still(2) },
    { 0: begins, 7: eased(kicks), 13: kicks, 17: begins, 24: eased(kicksBack), 30: kicksBack, 34: begins },
  ),
  scripts: { 34: threeTimes },
}));

/** Her toes tap so fast that all of the rest can be still. */
const proud: Pose = { head: { turn: 8 }, ...arms([-34, 56], [34, -56]) };
clip('vinatappingcopy2', () => ({
  layers: pose(virSkating, { mouth: still(2) }, { 0: proud }, sway(4, 8, legs([], [20, -20, -24]))),
}));
const glides = (x: number, far: number) => ({ x, keys: { 20: { x: far }, 39: { x } } });
clip('gfggfghhhrscopy', {
  layers: [
    { show: 'vinatappingcopy2', y: 1.9, ...glides(1.4, 118.7) },
    { ...shadow, y: 134.7, ...glides(1, 114.4) },
  ],
  scripts: { 39: threeTimes },
});
