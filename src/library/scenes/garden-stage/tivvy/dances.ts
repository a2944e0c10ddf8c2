// Tivvy dances on the garden stage: a leap to one side and back (level 9), one hand at her head and to the left (level 9), and
// both hands beside her face like a flower (level 11). Each is told as steps: where her hips, feet and hands are at some
// frames. Legs and arms follow, and bunches and skirt swing after her.

import type { Key, Plan, World } from '../../../../kit/plan.ts';
import { acting, type Exact } from '../../../characters/acting.ts';
import { fliesOut } from '../../../characters/cries.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { both, type Move, type Part, still } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { clip } from '../../../symbols.ts';

type Place = readonly [x: number, y: number, turn?: number];
type Hands = readonly [right: Place, left: Place];

interface Step {
  /** How far she has moved, to the side and down. */
  hips?: Place;
  /** On the ground below her, if not told; from where she stands, as her hands are. */
  right?: Place;
  left?: Place;
  hands?: Hands;
  head?: Move;
  body?: Move;
  /** How much of her shadow is left. */
  shadow?: number;
  ease?: number;
}

const feet = { right: [-37.1, 215.8], left: [37.8, 215.8] } as const;
const low: Hands = [
  [-57, 118.1],
  [55.3, 112.9],
];
/** Wide open, and high above her head. */
const wide: Hands = [
  [-128, 44],
  [128, 44],
];
const high: Hands = [
  [-106, -78],
  [106, -78],
];

function steps(told: Readonly<Record<number, Step>>): Exact {
  let before = { x: 0, y: 0 };
  return Object.fromEntries(
    Object.entries(told).map(([frame, step]) => {
      const { ease, head = {}, body = {}, hands = low, shadow = 1 } = step;
      const [x, y] = step.hips ?? [0, 0];
      const foot = (side: 'right' | 'left'): Move & { at: readonly [number, number] } => {
        const [restX, restY] = feet[side];
        const [footX, footY, turn = 0] = step[side] ?? [0, 0];
        return { at: [restX + x + footX, restY + footY], turn, ease };
      };
      const moves = step.hips ? 1 : 0;
      const swing = moves * Math.max(-50, Math.min(50, (before.x - x) * 0.55));
      const rise = moves * Math.max(-40, Math.min(40, (y - before.y) * 0.7));
      before = { x, y };
      return [
        frame,
        {
          hips: { x, y, ease },
          body: { ...body, ease },
          head: { ...head, ease },
          dress: { turn: -swing * 0.18, scaleX: 0.99 + Math.abs(rise) / 260, ease },
          rightBunch: { turn: swing - rise, ease },
          leftBunch: { turn: swing + rise, ease },
          rightFoot: foot('right'),
          leftFoot: foot('left'),
          rightHand: { at: [hands[0][0] + x, hands[0][1] + y], ease },
          leftHand: { at: [hands[1][0] + x, hands[1][1] + y], ease },
          shadow: { x, scaleX: shadow, scaleY: 0.6 + 0.4 * shadow, opacity: Math.min(1, shadow * 1.4), ease },
        },
      ];
    }),
  );
}

const onTheGround: Part = { show: 'SHADOW22', y: 240, behind: 'rightThigh' };

interface Dance {
  frames: number;
  steps: Readonly<Record<number, Step>>;
  looks?: Readonly<Record<string, Part>>;
  scripts?: Plan['scripts'];
  done?: (game: World) => void;
}
const dancing = ({ steps: told, looks = {}, ...plan }: Dance): Plan =>
  acting(dressed, { acts: [], looks: { shadow: onTheGround, ...looks }, exact: steps(told), ...plan });

const graceful = both('Hand', still(hand.dancing));

// She is ready for the great show: hurray!

clip('bodyBabyhurrayn', () => {
  const cheers = dancing({
    frames: 26,
    steps: {
      0: {},
      7: {
        hips: [0, 16],
        head: { y: 8 },
        hands: [
          [-70, 124],
          [70, 124],
        ],
        shadow: 1,
        ease: 1,
      },
      11: {
        hips: [0, -42],
        head: { turn: 4, y: 2 },
        hands: high,
        right: [-8, -50, 24],
        left: [8, -62, -24],
        shadow: 0.5,
        ease: 0.8,
      },
      14: { hips: [0, -44], head: { turn: 6 }, hands: high, right: [-14, -46, 30], left: [12, -58, -30], shadow: 0.5 },
      18: { hips: [0, 14], head: { turn: 2, y: 6 }, hands: wide, shadow: 1, ease: -0.8 },
      23: {},
    },
    looks: {
      eyes: feels(dressed, 'laughing', 7, 19).eyes!,
      lips: { show: 'Babymouthnormal5' },
      ...both('Hand', still(hand.fist)),
    },
    scripts: {
      7: (_me, game) => {
        game.hurraySND = game.playSound('Hurray_Frondisel');
      },
    },
    done: (game) => {
      game.stopSound(game.hurraySND);
      game.actionHDone();
    },
  });
  const word = fliesOut('Symbol5copy', 7, 23, {
    7: { x: 10, y: 0, scale: 0.11, opacity: 0.2 },
    11: { x: 84, y: -60, scale: 0.43, opacity: 1 },
    18: { x: 112, y: -84, scale: 0.7 },
    23: { x: 150, y: -126, scale: 0.85, opacity: 0, skewX: -34, skewY: 146 },
  });
  return { ...cheers, layers: [word, ...cheers.layers!] };
});

// The first dance: she leaps to the left, rises twice, lifts one foot to her knee, and leaps back.

/** One foot points at the other knee. */
const passe: Place = [-58, -52, 40];
const [aside, back] = [-95, 30];
clip('Babydancestp2_step5', () =>
  dancing({
    frames: 101,
    steps: {
      0: {},
      10: {
        hips: [18, 12],
        head: { turn: 3, y: 18 },
        body: { turn: 3 },
        hands: [
          [-50, 128],
          [64, 122],
        ],
        shadow: 0.64,
      },
      15: {
        hips: [-22, -40],
        head: { turn: -4 },
        body: { turn: -4 },
        hands: wide,
        right: [-70, -66, 46],
        left: [10, -16, -20],
        shadow: 0,
      },
      20: {
        hips: [-56, -56],
        head: { turn: -6 },
        body: { turn: -5 },
        hands: high,
        right: [-44, -30, 40],
        left: [44, -46, -46],
        shadow: 0.5,
      },
      26: { hips: [aside, 8], head: { turn: 3, y: 8 }, hands: wide },
      35: { hips: [aside, -7], head: { turn: -5, y: -3 }, body: { turn: -3 }, hands: high, ease: 1 },
      44: { hips: [aside, 12], head: { turn: 6, y: 10 }, body: { turn: 2 }, hands: wide, ease: 1 },
      54: { hips: [aside, -8], head: { turn: -6 }, hands: high, left: passe, shadow: 0.56 },
      65: { hips: [aside, -12], head: { turn: 6, y: -3 }, hands: high, left: passe, shadow: 0.56, ease: 1 },
      74: { hips: [aside, 14], head: { turn: 3, y: 10 }, hands: wide, shadow: 0.56, ease: 1 },
      80: {
        hips: [-32, -56],
        head: { turn: 6 },
        body: { turn: 5 },
        hands: high,
        right: [-30, -26, 40],
        left: [70, -76, -50],
        shadow: 0.5,
      },
      91: {
        hips: [back, 22],
        head: { turn: 18, y: 12 },
        body: { turn: 8 },
        hands: [
          [-92, 92],
          [96, 88],
        ],
        ease: -1,
      },
      100: { ease: 1 },
    },
    looks: { ...graceful, lips: { shows: { 15: { show: 'Babymouth_laughing' }, 92: { show: 'Babymouth_normal' } } } },
    scripts: {
      0: (_me, game) => game.stopSound(game.jumpSND),
      20: (_me, game) => {
        game.jumpSND = game.playSound('Jump_Frondisel');
      },
    },
    done: (game) => game.danceStepDone(),
  }),
);

// The other two gather into a pose, rock in it from foot to foot while she glides over the stage, and come down again.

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
      [last]: (me, game) => {
        me.stop();
        game.danceStepDone();
      },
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
    34: (_me, game) => {
      game.footTappingSND = game.playSound('StageTapping_Frondisel', true);
    },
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
