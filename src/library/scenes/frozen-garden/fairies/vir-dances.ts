// Vir's two rounds of dancing in the contest: faultless, and as cool as ever. Each round is danced three times over.
import type { Script } from '../../../../kit/plan.ts';
import type { Pose } from '../../../characters/acting.ts';
import { changing } from '../../../characters/fairies/changing.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { pose, still, sway } from '../../../characters/rig.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

/** Her turn is over when she has counted three, or missed it. */
const threeTimes: Script = (me, game) => {
  if (++game.loopCntM < 3) return;
  me.stop();
  game.loopCntM = 0;
  game.skateDanceDone();
};

/** One arm up, the other one out. */
const begins: Pose = {
  face: { y: -1.6 },
  arm: { turn: -104 },
  forearm: { turn: -140 },
  hand: { turn: -140 },
  farArm: { turn: 52 },
  farForearm: { turn: 60 },
  farHand: { turn: 50 },
};

clip('vinapose', () => ({
  layers: pose(
    changing(vir, virSkating, { to: 0 }, { from: 1 }),
    { mouth: { shows: { 10: still(2) } } },
    {
      0: {},
      5: {
        body: { y: 5, scaleY: 0.95 },
        face: { y: 3, turn: 3 },
        arm: { turn: -40 },
        forearm: { turn: -24 },
        farArm: { turn: 30 },
        farForearm: { turn: 16 },
        thigh: { turn: -16 },
        shin: { turn: 12 },
        farThigh: { turn: 14 },
        farShin: { turn: -14 },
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
  face: { turn: -10.2, y: -2 },
  arm: { turn: -140 },
  forearm: { turn: -166 },
  hand: { turn: -172 },
  farArm: { turn: 44 },
  farForearm: { turn: 50 },
  farHand: { turn: 96 },
  thigh: { turn: -40 },
  shin: { turn: -46 },
  skate: { turn: -34 },
  wings: { turn: -6 },
};
const kicksBack: Pose = {
  body: { turn: 4, y: -3 },
  face: { turn: 12.5, y: -2 },
  arm: { turn: -50 },
  forearm: { turn: -56 },
  hand: { turn: -100 },
  farArm: { turn: 136 },
  farForearm: { turn: 164 },
  farHand: { turn: 168 },
  farThigh: { turn: 36 },
  farShin: { turn: 50 },
  farSkate: { turn: 40 },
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
const proud: Pose = {
  face: { turn: 8 },
  arm: { turn: -34 },
  forearm: { turn: 56 },
  hand: { turn: 66 },
  farArm: { turn: 34 },
  farForearm: { turn: -56 },
  farHand: { turn: -66 },
};
clip('vinatappingcopy2', () => ({
  layers: pose(
    virSkating,
    { mouth: still(2) },
    { 0: proud },
    sway(4, 8, {
      farThigh: { turn: 20 },
      farShin: { turn: -20 },
      farSkate: { turn: -24 },
    }),
  ),
}));
const glides = (x: number, far: number) => ({ x, keys: { 20: { x: far }, 39: { x } } });
clip('gfggfghhhrscopy', {
  layers: [
    { show: 'vinatappingcopy2', y: 1.9, ...glides(1.4, 118.7) },
    { show: 'shadow000', y: 134.7, scaleX: 0.573, scaleY: 0.704, skewY: 180, ...glides(1, 114.4) },
  ],
  scripts: { 39: threeTimes },
});
