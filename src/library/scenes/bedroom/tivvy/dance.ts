// Tivvy on the floor of her room, in her nightdress: she waits for the child, and she dances the step that she has seen on
// the fairy channel, to both sides by herself and then to each side when it is swiped.

import type { Key, Layer, Numbers, Plan } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import type { Call } from '../../../calls.ts';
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

// She waits

const standing: Build = { ...inOnePiece, body: { show: 'Symbol129', y: 124.4 }, ...bareArms };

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

// She dances. Her legs are told by where hip and foot are; the knee between them bends outwards.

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
    [`${side}Foot`]: piece('B_leg3_1', ankle, 3.7, -3.4, { scale: 1.205, turn: 34 }),
    [`${side}Leg`]: piece('B_leg2copy3', knee, -4, -27.2, { scale: 1.15 }),
    [`${side}Thigh`]: piece('B_leg1copy3', hip, -7.8, -17.6, { scale: 1.15 }),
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
    [`${side}Thigh`]: { x: hipX, y: hipY, turn: degrees(from, bent) - degrees(rest(hip), rest(knee)) },
    [`${side}Leg`]: {
      x: bent[0] - knee[0] * out,
      y: bent[1] - knee[1],
      turn: degrees(bent, to) - degrees(rest(knee), rest(ankle)),
      scaleY: (1.15 * length(bent, to)) / shin,
    },
    [`${side}Foot`]: { x: footX, y: footY, turn: footTurn },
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

/** She bounces up on one foot and taps with the other, to one side and to the other. */
clip('bodyBabytappingani', () => ({
  layers: pose(
    dancing,
    { lips: { show: 'Babymouth_laughing', ...still() }, ...both('Hand', still(hand.dancing)) },
    {
      0: ready,
      3: {
        ...ready,
        head: { turn: 6 },
        body: { x: 13, y: -6, turn: 3, ease: 0.6 },
        ...arms(22, -6, -22),
        ...stands([13, -6], [8, -13], [0, -1], [14, 0]),
      },
      6: ready,
      9: {
        ...ready,
        head: { turn: -5 },
        body: { x: 1, y: -6, turn: -3, ease: 0.6 },
        ...arms(22, -6, -22),
        ...stands([1, -6], [14, -1], [6, -13], [0, -14]),
      },
      12: ready,
    },
  ),
}));

/** She winds up and dances from place to place, by frame. Only in the evening does the story wait for her to end. */
const dance = (places: Readonly<Record<number, number>>, done: Call): Plan => {
  const start = 33;
  const end = Math.max(...Object.keys(places).map(Number));
  // She ends with both feet on the ground, not in the middle of a tap.
  let rests = end - 1;
  while (![0, 6, 12].includes((rests - start) % 13)) rests--;
  const keys = Object.entries(places).map(([at, x]): [number, Key] => {
    const frame = Number(at);
    return frame === end ? [rests, { x, mode: 'single' }] : [frame, { x }];
  });
  return {
    layers: [
      { show: 'bodyBabytapping', to: start - 1 },
      { show: 'bodyBabytappingani', from: start, keys: { [start]: {}, ...Object.fromEntries(keys) } },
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
