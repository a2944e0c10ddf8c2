// Two of Tivvy's dances on the garden stage: one hand at her head and to the left (level 9), and both hands beside her face like a
// flower (level 11). She gathers into a pose, rocks in it from foot to foot while she glides over the stage, and comes down again.

import type { Plan } from '../../../../kit/plan.ts';
import { feet, hands, type Limbs, type Step, type Steps, stands, to } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import type { Look, Looks } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { ends, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

interface Gliding {
  frames: number;
  /** Her way into the pose, and backwards out of it. */
  way: Steps;
  /** The pose, with her head so much farther to the side and perhaps one foot off the ground. */
  pose: (aside: number, feet?: Limbs) => Step;
  /** The shapes of her hands in it. */
  right: number;
  left: number;
  /** Her mouth on the way into the pose, in it, and on the way out. */
  lips: readonly [Look, Look, Look];
  /** How far to the side she is at which frame of the whole; on the last of them she is back. */
  places: Readonly<Record<number, number>>;
  scripts?: Plan['scripts'];
}

const does = doing(dressed);
function glides(name: string, [gathers, rocks, rests]: readonly [string, string, string], told: Gliding) {
  const { frames, way, pose, right, left, lips, places, scripts } = told;
  const last = frames - 1;
  const into: Steps = { 0: stands(), ...way, [last]: pose(0) };
  const out = Object.fromEntries(Object.entries(into).map(([frame, step]) => [last - Number(frame), step]));
  const [open, raised] = [hand.dancing, Math.round(last * 0.6)];
  const shapes = (shape: (held: number) => Look): Looks => ({ rightHand: shape(right), leftHand: shape(left) });
  does(gathers, { frames, steps: into, looks: { ...shapes((held) => ({ 0: open, [raised]: held })), lips: lips[0] } });
  const [onRight, onLeft] = [pose(-6, { leftFoot: [36, 204, -18] }), pose(6, { rightFoot: [-6, 204, 40] })];
  does(rocks, {
    frames: 9,
    steps: { 0: onRight, 4: onLeft, 8: onRight },
    looks: { ...shapes((held) => held), lips: lips[1] },
  });
  does(rests, {
    frames,
    steps: out,
    looks: { ...shapes((held) => ({ 0: held, [last - raised]: open })), lips: lips[2] },
  });

  const at = Object.keys(places).map(Number);
  const [begins, returned] = [Math.min(...at), Math.max(...at)];
  clip(name, {
    flows: true,
    layers: [
      { name: 'baby', show: gathers, to: begins - 1 },
      {
        name: 'baby1',
        show: rocks,
        from: begins,
        to: returned,
        keys: Object.fromEntries(at.map((frame) => [frame, { x: places[frame] }])),
      },
      { name: 'baby2', show: rests, from: returned + 1 },
    ],
    scripts: { ...scripts, [returned + 1 + frames]: ends((game) => game.danceStepDone()) },
  });
}

// One hand at her head, the other one on her hip

const onBothFeet = feet([1, 216], [42, 216]);
glides('Babydancestp10_step5', ['bodyBabydance10', 'bodyBabydance10copy', 'bodyBabydance10copy2'], {
  frames: 35,
  way: {
    9: to(-2, -62, -5.5, hands([-32, 138], [64, 138]), feet([-13, 216], [46, 216])),
    19: to(22, -88, 3, hands([-108, 24], [100, 86]), onBothFeet),
    27: to(12, -92, -2, hands([-84, -56], [78, 78]), onBothFeet),
  },
  pose: (aside, lifted = {}) => to(5 + aside, -85, aside - 6, hands([-76, -44], [74, 88]), onBothFeet, lifted),
  right: hand.waiting,
  left: hand.atChest,
  lips: ['Babymouthnormal2', 'Babymouthnormal2', 'Babymouthnormal2'],
  places: { 34: 0, 69: -100.3, 108: 177.8, 133: 0 },
  scripts: {
    34: sounds('StageTapping_Frondisel', 'footTappingSND', true),
    134: stops('footTappingSND'),
  },
});

// Both hands beside her face

glides('Babydancestp9_step5', ['bodyBabydance09', 'bodyBabydance09copy', 'bodyBabydance09copy2'], {
  frames: 33,
  way: {
    10: to(22, -68, 4, hands([-18, 118], [64, 114]), feet([-5, 216], [60, 216])),
    20: to(3, -86, -5, hands([-100, 82], [124, 82]), feet([-5, 216], [50, 216])),
    26: to(8, -86, 3, hands([-116, 16], [124, 16]), feet([-19, 216], [42, 216])),
  },
  pose: (aside, lifted = {}) => to(aside, -83.5, aside, hands([-74, 8], [74, 8]), feet([-25, 216], [32, 216]), lifted),
  right: hand.besideFace,
  left: hand.besideFace,
  lips: [
    { 32: { name: 'lips2', show: laughingMouth } },
    laughingMouth,
    { name: 'lips1', show: laughingMouth, shows: { 12: { name: 'lips', show: 'Babymouth_normal' } } },
  ],
  places: { 33: 0, 65: 145, 103: -209, 126: 0 },
});
