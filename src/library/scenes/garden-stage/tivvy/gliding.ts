// Two of Tivvy's dances on the garden stage: one hand at her head and to the left (level 9), and both hands beside her face like a
// flower (level 11). She gathers into a pose, rocks in it from foot to foot while she glides over the stage, and comes down again.

import type { Key, Plan } from '../../../../kit/plan.ts';
import { hand } from '../../../characters/hands.ts';
import { type Part, still } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { dancing, type Step } from './steps.ts';

interface Gliding {
  gathers: string;
  rocks: string;
  rests: string;
  frames: number;
  pose: Step;
  /** On the way into the pose and, backwards, out of it: by the share of the way. */
  way: Readonly<Record<number, Step>>;
  hands: readonly [right: number, left: number];
  /** Her mouth on the way into the pose, in it, and on the way out. */
  lips: readonly [Part, Part, Part];
}

function gliding({ gathers, rocks, rests, frames, pose, way, hands, lips }: Gliding) {
  const last = frames - 1;
  const shaped = (to: number, comes: number) => shapes({ 0: hand.dancing, [comes]: to });
  const unshaped = (from: number, goes: number) => shapes({ 0: from, [goes]: hand.dancing });
  const timed = (backwards: boolean) =>
    Object.fromEntries(
      Object.entries({ 0: {}, ...way, 100: pose })
        .map(([share, step]): [number, Step] => {
          const at = Math.round((last * Number(share)) / 100);
          return [backwards ? last - at : at, step];
        })
        .sort(([one], [other]) => one - other),
    );
  const raisedAt = Math.round(last * 0.6);

  clip(gathers, () =>
    dancing({
      frames,
      steps: timed(false),
      looks: { rightHand: shaped(hands[0], raisedAt), leftHand: shaped(hands[1], raisedAt), lips: lips[0] },
    }),
  );
  const [x = 0, y = 0] = pose.hips ?? [];
  const rocked = (side: 1 | -1): Step => ({
    ...pose,
    hips: [x + side * 6, y - (side > 0 ? 4 : 0)],
    head: { ...pose.head, turn: (pose.head?.turn ?? 0) + side * 6, x: (pose.head?.x ?? 0) + side * 3 },
    body: { ...pose.body, turn: (pose.body?.turn ?? 0) + side * 3 },
    right: [(pose.right?.[0] ?? 0) - side * 6, side > 0 ? -12 : 0, side > 0 ? 18 : 0],
    left: [(pose.left?.[0] ?? 0) - side * 6, side > 0 ? 0 : -12, side > 0 ? 0 : -18],
  });
  clip(rocks, () =>
    dancing({
      frames: 9,
      steps: { 0: rocked(-1), 4: rocked(1), 8: rocked(-1) },
      looks: { rightHand: still(hands[0]), leftHand: still(hands[1]), lips: lips[1] },
    }),
  );
  clip(rests, () =>
    dancing({
      frames,
      steps: timed(true),
      looks: {
        rightHand: unshaped(hands[0], last - raisedAt),
        leftHand: unshaped(hands[1], last - raisedAt),
        lips: lips[2],
      },
    }),
  );
}

/** `places` says how far to the side she is at which frame; on the last of them she is back. */
function dance(
  name: string,
  clips: readonly [gathers: string, rocks: string, rests: string],
  places: Readonly<Record<number, number>>,
  last: number,
  scripts: Plan['scripts'] = {},
) {
  const at = Object.keys(places).map(Number);
  const [glides, returned] = [Math.min(...at), Math.max(...at)];
  clip(name, {
    flows: true,
    layers: [
      { name: 'baby', show: clips[0], to: glides - 1 },
      {
        name: 'baby1',
        show: clips[1],
        from: glides,
        to: returned,
        keys: Object.fromEntries(at.map((frame): [number, Key] => [frame, { x: places[frame] }])),
      },
      { name: 'baby2', show: clips[2], from: returned + 1 },
    ],
    scripts: {
      ...scripts,
      [last]: ends((game) => game.danceStepDone()),
    },
  });
}

// One hand at her head, the other one on her hip

const proud = { gathers: 'bodyBabydance10', rocks: 'bodyBabydance10copy', rests: 'bodyBabydance10copy2' };
gliding({
  ...proud,
  frames: 35,
  pose: {
    hips: [16, -4],
    head: { turn: -6 },
    hands: [
      [-92, -40],
      [58, 92],
    ],
    right: [22, 0],
    left: [-12, 0],
    shadow: 0.6,
  },
  way: {
    26: {
      hips: [8, 16],
      head: { turn: -5.5, y: 14 },
      hands: [
        [-40, 122],
        [56, 122],
      ],
      right: [16, 0],
      shadow: 0.76,
    },
    56: {
      hips: [16, -6],
      head: { turn: 3 },
      hands: [
        [-124, 30],
        [84, 92],
      ],
      right: [22, 0],
      left: [-12, 0],
      shadow: 0.63,
    },
    79: {
      hips: [16, -10],
      head: { turn: -2 },
      hands: [
        [-100, -46],
        [62, 88],
      ],
      right: [22, 0],
      left: [-12, 0],
      shadow: 0.6,
    },
  },
  hands: [hand.waiting, hand.atChest],
  lips: [{ show: 'Babymouthnormal2' }, { show: 'Babymouthnormal2' }, { show: 'Babymouthnormal2' }],
});
dance(
  'Babydancestp10_step5',
  [proud.gathers, proud.rocks, proud.rests],
  { 34: 0, 69: -100.3, 108: 177.8, 133: 0 },
  169,
  {
    34: sounds('StageTapping_Frondisel', 'footTappingSND', true),
    134: (_me, game) => game.stopSound(game.footTappingSND),
  },
);

// Both hands beside her face

const flower = { gathers: 'bodyBabydance09', rocks: 'bodyBabydance09copy', rests: 'bodyBabydance09copy2' };
gliding({
  ...flower,
  frames: 33,
  pose: {
    head: { turn: 0, y: -2 },
    hands: [
      [-74, 8],
      [74, 8],
    ],
    right: [12, 0],
    left: [-6, 0],
    shadow: 0.7,
  },
  way: {
    31: {
      hips: [22, 6],
      head: { turn: 4, y: 10 },
      hands: [
        [-40, 112],
        [42, 108],
      ],
      right: [10, 0],
      shadow: 0.7,
    },
    62: {
      hips: [12, -4],
      head: { turn: -5 },
      hands: [
        [-112, 86],
        [112, 86],
      ],
      right: [20, 0],
      shadow: 0.57,
    },
    81: {
      hips: [4, -4],
      head: { turn: 3 },
      hands: [
        [-120, 20],
        [120, 20],
      ],
      right: [14, 0],
      shadow: 0.64,
    },
  },
  hands: [hand.besideFace, hand.besideFace],
  lips: [
    { shows: { 32: { name: 'lips2', show: 'Babymouthnormal5' } } },
    { show: 'Babymouthnormal5' },
    { name: 'lips1', show: 'Babymouthnormal5', shows: { 12: { name: 'lips', show: 'Babymouth_normal' } } },
  ],
});
dance('Babydancestp9_step5', [flower.gathers, flower.rocks, flower.rests], { 33: 0, 65: 145, 103: -209, 126: 0 }, 160);
