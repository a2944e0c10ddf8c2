// Tivvy on the floor of her room, in her nightdress: she waits for the child, and she dances the step that she has seen on
// the fairy channel, to both sides by herself and then to each side when it is swiped.

import type { Key, Layer, Numbers, Plan, Script } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import type { Call } from '../../../calls.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import {
  type Build,
  both,
  free,
  type Move,
  type Moves,
  type Part,
  pose,
  still,
  sway,
} from '../../../characters/rig.ts';
import { breath, inOnePiece } from '../../../characters/tivvy.ts';
import { hushAllBut, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const bareArms = {
  rightArm: { ...inOnePiece.rightArm, show: 'babyhand02sivless' },
  leftArm: { ...inOnePiece.leftArm, show: 'Babyhand01sivlessss' },
};

// Her legs are told by where hip and foot are; the knee between them bends outwards.

type Point = readonly [x: number, y: number];
const hip: Point = [17, 125];
const knee: Point = [19, 165];
const ankle: Point = [20, 214];

const leg = (side: 'right' | 'left'): Build => {
  const out = side === 'left' ? 1 : -1;
  const mirror = side === 'left' ? { skewY: 180 } : {};
  const piece = (show: string, [x, y]: Point, pivotX: number, pivotY: number, place: Numbers): Part => ({
    show,
    ...still(),
    x: x * out,
    y,
    pivotX,
    pivotY,
    ...place,
    ...mirror,
  });
  return {
    [`${side}BareFoot`]: piece('B_leg3_1', ankle, 3.7, -3.4, { scale: 1.205, turn: 34 }),
    [`${side}LowerLeg`]: piece('B_leg2copy3', knee, -4, -27.2, { scale: 1.15 }),
    [`${side}UpperLeg`]: piece('B_leg1copy3', hip, -7.8, -17.6, { scale: 1.15 }),
  };
};

const { eyes, lips, head, rightBunch, leftBunch, leftHand, rightHand, leftForearm, rightForearm } =
  inOnePiece as Record<string, Part>;
const dancing: Build = {
  leftHand: leftHand!,
  rightHand: rightHand!,
  leftForearm: leftForearm!,
  rightForearm: rightForearm!,
  eyes: eyes!,
  lips: lips!,
  head: head!,
  rightBunch: rightBunch!,
  leftBunch: leftBunch!,
  dress: { show: 'sleepingdressredgreen', y: 99, scaleX: 1.32, scaleY: 1.1, rides: 'body' },
  body: { show: 'c_body1_1', x: -4.1, y: 41.4, scaleX: 1.172, scaleY: 1.051, joint: [0, 125] },
  ...bareArms,
  ...leg('right'),
  ...leg('left'),
  shadow: { show: 'SHADOW22', y: 240 },
};

// She waits

const { shadow: _shadow, ...standing } = dancing;

const waits = (face: Record<'eyes' | 'lips', Part>, moved: Record<string, Move>): Plan => ({
  layers: pose(standing, { head: { show: 'Babyface1_15_12_1' }, ...face }, sway(12, 24, moved)),
});

const heaving = (up: number): Record<string, Move> => ({
  ...both('Hand', { y: -up }),
  ...both('Forearm', { y: -up }),
  ...both('Arm', { y: -up }),
  body: { y: -0.6, scaleY: 1.01 },
});

clip('bodyBabynormalclipcopy', () =>
  waits(
    { eyes: { show: 'Eyefrontblink' }, lips: { show: 'Babymouth_normal', ...free } },
    { ...breath, body: { y: -0.3 } },
  ),
);
clip('bodyBabyhappydressclipcopy2', () =>
  waits(
    { eyes: { show: 'Babyst4happy1_1' }, lips: { show: 'Babymouthnormal5', ...free } },
    { ...heaving(0.8), head: { y: -1.2 } },
  ),
);
const moods = moodsOf(standing);
clip('Babytense', () => moods.tense());
clip('Babysob', () => ({ ...moods.sobbing(), frames: 25 }));

// She dances

const degrees = ([x, y]: Point, [toX, toY]: Point) => (Math.atan2(x - toX, toY - y) * 180) / Math.PI;
const length = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y);
const [thigh, shin] = [length(hip, knee), length(knee, ankle)];

/** A leg whose hip and foot have moved by so much. */
function steps(side: 'right' | 'left', [hipX, hipY]: Point, [footX, footY]: Point, footTurn = 0): Record<string, Move> {
  const out = side === 'left' ? 1 : -1;
  const from: Point = [hip[0] * out + hipX, hip[1] + hipY];
  const to: Point = [ankle[0] * out + footX, ankle[1] + footY];
  const reach = length(from, to);
  const along = Math.min(reach, (thigh ** 2 - shin ** 2 + reach ** 2) / (2 * reach));
  const aside = Math.sqrt(Math.max(0, thigh ** 2 - along ** 2)) * out;
  const [downX, downY] = [(to[0] - from[0]) / reach, (to[1] - from[1]) / reach];
  const bent: Point = [from[0] + downX * along + downY * aside, from[1] + downY * along - downX * aside];
  const rest = (point: Point): Point => [point[0] * out, point[1]];
  return {
    [`${side}UpperLeg`]: { x: hipX, y: hipY, turn: degrees(from, bent) - degrees(rest(hip), rest(knee)) },
    [`${side}LowerLeg`]: {
      x: bent[0] - knee[0] * out,
      y: bent[1] - knee[1],
      turn: degrees(bent, to) - degrees(rest(knee), rest(ankle)),
      scaleY: (1.15 * length(bent, to)) / shin,
    },
    [`${side}BareFoot`]: { x: footX, y: footY, turn: footTurn },
  };
}

/** Both legs, below a body that has moved by so much. */
const stands = (body: Point, right: Point, left: Point = [0, 0], turn: Point = [0, 0]) => ({
  ...steps('right', body, right, turn[0]),
  ...steps('left', body, left, turn[1]),
});

const arms = (upper: number, lower: number, fingers = lower) => ({
  ...both('Arm', { turn: upper }),
  ...both('Forearm', { turn: lower }),
  ...both('Hand', { turn: fingers }),
});

/** Feet together, hands at her skirt: from here every step begins, and here it ends. */
const ready: Record<string, Move> = {
  head: { turn: 1.1 },
  body: { x: 7 },
  ...arms(14, -14, -32),
  ...stands([7, 0], [14, 0]),
  shadow: { x: 7, scaleX: 0.63, scaleY: 0.83 },
};

/** She has wound up and dances on in rounds of thirteen frames; on these of each she is off the ground. */
const start = 33;
const inTheAir = { from: 1, middle: 3, to: 6 };

const winding: Moves = {
  0: {},
  9: {
    head: { turn: 5.7 },
    body: { x: 17, y: 8, turn: 3, ease: 1 },
    ...arms(6, 4),
    ...stands([17, 8], [14, 0]),
    shadow: { x: 17, scaleX: 0.76 },
  },
  19: {
    head: { turn: 6.5 },
    body: { x: 9, y: -9, ease: 1 },
    ...arms(48, 74, 82),
    ...stands([9, -9], [14, -3], [0, -3]),
    shadow: { x: 7, scaleX: 0.63, scaleY: 0.83 },
  },
  32: ready,
};

clip('bodyBabytapping', () => ({
  frames: 33,
  layers: pose(
    dancing,
    {
      lips: { show: 'Babymouth_normal', ...free, shows: { 20: { show: 'Babymouth_laughing' } } },
      ...both('Hand', { shows: { 10: still(hand.dancing) } }),
    },
    winding,
  ),
}));

/** Both feet are off the ground; her arms fly up. */
const hop: Record<string, Move> = {
  head: { turn: 4 },
  body: { x: 7, y: -34, ease: 0.6 },
  ...arms(84, 104, 112),
  ...both('Bunch', { turn: 44 }),
  ...stands([7, -34], [-10, -36], [24, -36], [16, -16]),
  shadow: { x: 7, scaleX: 0.46, scaleY: 0.6 },
};
const landed: Record<string, Move> = {
  ...ready,
  head: { turn: -3 },
  body: { x: 7, y: 9, ease: -0.6 },
  ...arms(24, -8, -24),
  ...both('Bunch', { turn: -16 }),
  ...stands([7, 9], [14, 0]),
};

/** One foot after the other touches the floor. */
const feetHeard = (until: number): Record<number, Script> => ({
  [inTheAir.to]: (_me, game) => {
    if (game.currentLevel === 1) game.footTappingSND = game.playSound('FootTapping_Frondisel');
  },
  [until]: (_me, game) => {
    if (game.currentLevel === 1) game.stopSound(game.footTappingSND);
  },
});

/** A hop that carries her aside, and a tap where she has landed. */
clip('bodyBabytappingani', () => ({
  frames: 13,
  layers: pose(
    dancing,
    { lips: { show: 'Babymouth_laughing', ...still() }, ...both('Hand', still(hand.dancing)) },
    {
      0: ready,
      [inTheAir.middle]: hop,
      [inTheAir.to]: landed,
      8: {
        ...ready,
        head: { turn: -8 },
        body: { x: 1, y: -4, turn: -4, ease: 0.6 },
        ...arms(30, -10, -28),
        ...both('Bunch', { turn: 10 }),
        ...stands([1, -4], [14, 0], [10, -30], [0, -20]),
      },
      10: { ...landed, body: { x: 7, y: 3, ease: -0.6 }, ...stands([7, 3], [14, 0]) },
      12: ready,
    },
  ),
  scripts: feetHeard(12),
}));

/** The last hop lands in a pose: one arm high, one foot out. */
const finale: Record<string, Move> = {
  head: { turn: 9 },
  body: { x: 10, y: 2, turn: 3 },
  ...arms(14, -14, -32),
  leftArm: { turn: -92, scaleY: 1.4 },
  leftForearm: { turn: -128, scaleY: 1.3 },
  leftHand: { turn: -134, scale: 1.4 },
  ...stands([10, 2], [14, 0], [34, -4], [0, -24]),
  shadow: { x: 12, scaleX: 0.8, scaleY: 0.83 },
};
clip('danceEnds', () => ({
  frames: 24,
  layers: pose(
    dancing,
    { ...feels(dancing, 'delighted'), ...both('Hand', still(hand.dancing)) },
    {
      0: ready,
      [inTheAir.middle]: hop,
      [inTheAir.to]: { ...landed, ...both('Bunch', { turn: -30 }) },
      9: { ...finale, ...both('Bunch', { turn: 20 }) },
      13: finale,
      18: { ...finale, head: { turn: 6 }, body: { x: 10, y: 0, turn: 2 } },
      23: finale,
    },
  ),
  scripts: { ...feetHeard(9), 23: stopHere },
}));

/** On her way from place to place she moves only while she is in the air, and each way begins with a turn. */
function hopping(places: Readonly<Record<number, number>>): Record<number, Key> {
  const keys: Record<number, Key> = {};
  let [left, x, scaleX] = [start, 0, 1];
  for (const [at, to] of Object.entries(places)) {
    const arrives = Number(at);
    const hops: [number, number][] = [];
    for (let begins = start; begins < arrives; begins += 13) {
      const [up, down] = [Math.max(left, begins + inTheAir.from), Math.min(arrives, begins + inTheAir.to)];
      if (down - up > 2) hops.push([up, down]);
    }
    const ticks = hops.reduce((sum, [up, down]) => sum + down - up, 0);
    const way = to - x;
    for (const [index, [up, down]] of hops.entries()) {
      keys[up] = { x, scaleX };
      x += (way * (down - up)) / ticks;
      if (index === 0) scaleX = -scaleX;
      keys[down] = { x, scaleX };
    }
    left = arrives;
  }
  return keys;
}

/** She winds up and dances from place to place, by frame. Only in the evening does the story wait for her to end. */
const dance = (places: Readonly<Record<number, number>>, done: Call): Plan => {
  const end = Math.max(...Object.keys(places).map(Number));
  const lastHop = start + 13 * Math.floor((end - start - 10) / 13);
  const keys = hopping(places);
  return {
    layers: [
      { show: 'bodyBabytapping', to: start - 1 },
      { show: 'bodyBabytappingani', from: start, to: lastHop - 1, keys },
      { show: 'danceEnds', from: lastHop, keys },
    ],
    scripts: {
      [start]: (_me, game) => {
        if (game.currentLevel === 1) game.cunningLaughSND = game.playSound('CunningLaugh_Frondisel');
      },
      [end]: (me, game) => {
        if (game.currentLevel !== 1) return;
        me.stop();
        game[done]();
      },
    },
  };
};

const [toTheRight, toTheLeft] = [187.5, -262.5];
clip('tappinganicopy', dance({ 61: toTheRight, 89: 0, 121: toTheLeft, 151: 0 }, 'danceDone'));
clip('tappingani_towards_right', dance({ 61: toTheRight, 89: 0 }, 'gestureDanceDone'));
clip('tappingani_towards_left', dance({ 65: toTheLeft, 95: 0 }, 'gestureDanceDone'));

/** The room holds her by the middle of her body, her poses by the throat. */
const onTheFloor = (...figure: Layer[]): Layer[] => figure.map((layer) => ({ ...layer, y: (layer.y ?? 0) - 50 }));

clip('Mc_BabystandingSTEP01', {
  ...album(
    8,
    [
      onTheFloor({ show: 'bodyBabynormalclipcopy' }),
      onTheFloor({ show: 'bodyBabyhappydressclipcopy2' }),
      onTheFloor({ show: 'Babytense' }),
      onTheFloor({ show: 'Babysob' }),
      null,
      onTheFloor({ name: 'baby', show: 'tappinganicopy' }),
      onTheFloor({ name: 'baby_1', show: 'tappingani_towards_right' }),
      onTheFloor({ name: 'baby_2', show: 'tappingani_towards_left' }),
    ],
    { layers: onTheFloor({ show: 'SHADOW22', y: 240, to: 3 }) },
  ),
  labels: { normal: 0, watch: 1, tense: 2, sob: 3, dance: 5, danceRight: 6, danceLeft: 7 },
  whole: true,
  flows: true,
  scripts: {
    0: stopHere,
    normal: hushAllBut(),
    watch: hushAllBut('watchSND'),
    tense: hushAllBut('tenseSND'),
    sob: hushAllBut('sobbingSND'),
    dance: hushAllBut(),
    danceRight: hushAllBut(),
    danceLeft: hushAllBut(),
  },
});
