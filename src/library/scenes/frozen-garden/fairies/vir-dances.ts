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
  head: { y: -1.6 },
  leftArm: { turn: -104 },
  leftForearm: { turn: -140 },
  leftHand: { turn: -140 },
  rightArm: { turn: 52 },
  rightForearm: { turn: 60 },
  rightHand: { turn: 50 },
};

clip('vinapose', () => ({
  layers: pose(
    changing(vir, virSkating, { to: 0 }, { from: 1 }),
    { mouth: { shows: { 10: still(2) } } },
    {
      0: {},
      5: {
        body: { y: 5, scaleY: 0.95 },
        head: { y: 3, turn: 3 },
        leftArm: { turn: -40 },
        leftForearm: { turn: -24 },
        rightArm: { turn: 30 },
        rightForearm: { turn: 16 },
        leftThigh: { turn: -16 },
        leftLeg: { turn: 12 },
        rightThigh: { turn: 14 },
        rightLeg: { turn: -14 },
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
  leftArm: { turn: -140 },
  leftForearm: { turn: -166 },
  leftHand: { turn: -172 },
  rightArm: { turn: 44 },
  rightForearm: { turn: 50 },
  rightHand: { turn: 96 },
  leftThigh: { turn: -40 },
  leftLeg: { turn: -46 },
  leftFoot: { turn: -34 },
  wings: { turn: -6 },
};
const kicksBack: Pose = {
  body: { turn: 4, y: -3 },
  head: { turn: 12.5, y: -2 },
  leftArm: { turn: -50 },
  leftForearm: { turn: -56 },
  leftHand: { turn: -100 },
  rightArm: { turn: 136 },
  rightForearm: { turn: 164 },
  rightHand: { turn: 168 },
  rightThigh: { turn: 36 },
  rightLeg: { turn: 50 },
  rightFoot: { turn: 40 },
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
  head: { turn: 8 },
  leftArm: { turn: -34 },
  leftForearm: { turn: 56 },
  leftHand: { turn: 66 },
  rightArm: { turn: 34 },
  rightForearm: { turn: -56 },
  rightHand: { turn: -66 },
};
clip('vinatappingcopy2', () => ({
  layers: pose(
    virSkating,
    { mouth: still(2) },
    { 0: proud },
    sway(4, 8, {
      rightThigh: { turn: 20 },
      rightLeg: { turn: -20 },
      rightFoot: { turn: -24 },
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
