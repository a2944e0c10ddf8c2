// What Tivvy does, each act once. `says`, `looksUp`, `points`, `isStartled`, `thanks`, `waits`, `isTense`, `sobs`,
// `laughs`, `claps`, `breathesIn` and `shakesHead` are told as she does them in front of somebody at her right (the left of
// the screen); `turnedOver` does the same towards the other side. How a clip uses them stands in acting.ts.
//
// Numbers are added to her rest pose; scales multiply it. Right and left are her own.

import type { Act, Pose } from './act.ts';
import type { Move } from './figure.ts';
import { hand } from './hands.ts';

/** The same act towards the other side. */
export const turnedOver = ({ height, before, holds, hands, behind, ...act }: Act): Act => ({
  ...act,
  height: mirror(height),
  ...(before && { before: mirror(before) }),
  ...(holds && { holds: typeof holds.by === 'number' ? holds : { ...holds, by: mirror(holds.by) } }),
  ...(hands !== undefined && { hands: typeof hands === 'number' ? hands : [hands[1], hands[0]] }),
  ...(behind && { behind: behind.map(otherSide) }),
});

/** The same act, but not as far: no arm folds behind her back, where it would seem to end at the elbow. */
export const gently = (act: Act, share: number, more: Partial<Act> = {}): Act => ({
  ...act,
  behind: [],
  height: Object.fromEntries(
    Object.entries(act.height).map(([part, { scale, scaleX = scale, scaleY = scale, ...adds }]): [string, Move] => [
      part,
      {
        ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
        ...(scaleX !== undefined && { scaleX: 1 + (scaleX - 1) * share }),
        ...(scaleY !== undefined && { scaleY: 1 + (scaleY - 1) * share }),
      },
    ]),
  ),
  ...more,
});

export const otherSide = (name: string) =>
  name.replace(/^(right|left)/, (side) => (side === 'right' ? 'left' : 'right'));
export const mirror = (pose: Pose): Pose =>
  Object.fromEntries(
    Object.entries(pose).map(([name, { x, turn, pivotX, ...same }]) => [
      otherSide(name),
      { ...same, ...(x && { x: -x }), ...(turn && { turn: -turn }), ...(pivotX && { pivotX: -pivotX }) },
    ]),
  );

/** Her face slides over her head, the mouth farther than the eyes. */
export const face = (x: number, y: number): Pose => ({
  eyes: { pivotX: x, pivotY: y },
  lips: { pivotX: x * 1.4, pivotY: y * 1.4 },
});

/** How far both bunches swing about their beads. */
export const bunches = (right: number, left: number): Pose => ({
  rightBunch: { turn: right },
  leftBunch: { turn: left },
});

type Bone = readonly [turn: number, longer?: number];
/** An arm, its forearm and its hand; the last one's number is the size of the hand. */
export const arm = (side: 'right' | 'left', upper: Bone, lower: Bone, palm: Bone, at: Move = {}): Pose => ({
  [`${side}Arm`]: { ...at, turn: upper[0], scaleY: upper[1] ?? 1 },
  [`${side}Forearm`]: { turn: lower[0], scaleY: lower[1] ?? 1 },
  [`${side}Hand`]: { turn: palm[0], scale: palm[1] ?? 1 },
});

const planted: Move = { x: 0, y: 0, turn: 0 };
/** Thigh and shin; a foot that is not told stands where it stands. */
export const leg = (side: 'right' | 'left', thigh: number, shin: Bone, foot: Move = planted): Pose => ({
  [`${side}Thigh`]: { turn: thigh },
  [`${side}Leg`]: { turn: shin[0], scaleY: shin[1] ?? 1 },
  [`${side}Foot`]: foot,
});

/** Her belly comes forward, and her hands give. */
export const says: Act = {
  takes: [5, 5, 8],
  holds: { by: 0.25, away: 4, back: 4 },
  hands: hand.offering,
  height: {
    hips: { x: 7, y: 10 },
    body: { turn: -10 },
    dress: { turn: -4 },
    head: { turn: -17 },
    ...face(6, -4),
    ...bunches(5, -31),
    ...arm('right', [-19, 1.1], [117, 1.15], [133, 1.5]),
    ...arm('left', [19, 1.1], [-100, 1.15], [-116, 1.5]),
    ...leg('right', -18, [22, 0.82]),
    ...leg('left', 18, [-3, 0.73]),
  },
};

/** All of her goes after her eyes, on one leg. */
export const looksUp: Act = {
  feels: 'curious',
  takes: [4, 9, 10],
  holds: { by: 0.08, away: 9, back: 9 },
  hands: hand.spread,
  behind: ['leftForearm', 'leftHand'],
  height: {
    hips: { x: -6, y: -9 },
    body: { turn: 20, scaleY: 1.1 },
    dress: { turn: 15 },
    head: { turn: 27 },
    ...face(-11, 12),
    ...bunches(-17, 33),
    ...arm('right', [17, 1.15], [75, 1.15], [75, 1.4]),
    ...arm('left', [75, 1.2], [56, 1.2], [56, 1.4]),
    ...leg('right', 12, [24, 1.15], { x: -34, y: -12, turn: 34 }),
    ...leg('left', -2, [-6, 1.25], { x: 2, y: 2, turn: -4 }),
  },
};

/** Her hips go one way, her whole arm the other, and it pokes twice. */
export const points: Act = {
  takes: [5, 5, 7],
  holds: { by: 0.15, away: 4, back: 3, times: 2 },
  hands: [hand.spread, hand.pointing],
  height: {
    hips: { x: 12, y: 4 },
    body: { turn: 19 },
    dress: { turn: 12 },
    head: { turn: 2 },
    ...face(-11, 1),
    ...bunches(46, 6),
    ...arm('right', [9], [43], [43, 1.6]),
    ...arm('left', [-53, 1.4], [-106, 1.35], [-106, 1.6]),
    ...leg('right', 18, [41, 1.02], { x: -28, y: -16, turn: 34 }),
    ...leg('left', 6, [12, 0.89]),
  },
};

/** She hops, arms and legs and bunches flung out. */
export const isStartled: Act = {
  feels: ['startled', 'laughing'],
  takes: [3, 4, 6],
  hands: hand.spread,
  height: {
    hips: { y: -24 },
    body: { scaleY: 1.1 },
    dress: { flare: 0.2, scaleY: 0.96 },
    head: { turn: 4 },
    ...bunches(82, -74),
    ...arm('right', [67, 1.35], [149, 1.25], [159, 1.7]),
    ...arm('left', [-67, 1.35], [-149, 1.25], [-159, 1.7]),
    ...leg('right', 26, [19, 1.27], { x: -30, y: -24, turn: 36 }),
    ...leg('left', -26, [-19, 1.27], { x: 30, y: -24, turn: -36 }),
  },
};

/** A curtsy: she takes her skirt and sinks. */
export const thanks: Act = {
  feels: ['proud', 'laughing'],
  takes: [6, 10, 10],
  hands: hand.fist,
  height: {
    hips: { y: 25 },
    body: { turn: -5 },
    dress: { flare: 0.5, scaleY: 0.83 },
    head: { x: -22, y: 40, turn: -15, scaleY: 0.97 },
    ...face(2, -5),
    ...bunches(6, -40),
    ...arm('right', [20, 1.2], [22, 1.08], [12, 1.35]),
    ...arm('left', [-14, 1.2], [-41, 1.28], [-31, 1.35]),
    ...leg('right', -34, [-38, 0.38], { x: 30, y: -5, turn: -10 }),
    ...leg('left', 22, [-29, 0.5], { ...planted, turn: -10 }),
  },
};

/** One hand at her mouth, the other behind her back; she sways from side to side. */
export const waits: Act = {
  feels: 'pleading',
  takes: [6, 9, 12],
  holds: { by: 0.35, away: 24, back: 24 },
  hands: [hand.resting, hand.besideFace],
  behind: ['rightForearm', 'rightHand'],
  height: {
    hips: { x: 16, y: 4 },
    body: { turn: -9 },
    dress: { turn: 5 },
    head: { turn: -20 },
    ...face(-3, 3),
    ...bunches(-2, -12),
    ...arm('right', [-23], [-51], [-51, 1.35]),
    ...arm('left', [-88, 1.6], [95, 1.5], [107, 1.35]),
    ...leg('right', -6, [22, 0.99]),
    ...leg('left', 18, [49, 1.07], { x: -34, y: -4, turn: 24 }),
  },
};

/** Shoulders up, head down between them, fists at her chin. */
export const isTense: Act = {
  feels: 'tense',
  takes: [4, 8, 10],
  holds: { by: 0.08, away: 5, back: 5 },
  hands: hand.fist,
  height: {
    hips: { y: 3 },
    dress: { flare: -0.14 },
    head: { x: -9, y: 31, turn: -5 },
    ...bunches(-27, 17),
    ...arm('right', [-7], [-76, 1.08], [-86, 1.4], { x: -2, y: -9 }),
    ...arm('left', [4], [75, 1.07], [85, 1.4], { x: 1, y: -9 }),
    ...leg('right', -22, [-7, 0.86], { x: 16, y: 0, turn: -24 }),
    ...leg('left', 22, [8, 0.85], { x: -16, y: 0, turn: 24 }),
  },
};

/** She folds over her fists; her shoulders jerk up and sink. */
export const sobs: Act = {
  feels: ['crying', 'sobbing'],
  takes: [7, 6, 12],
  holds: { by: 0.16, away: 3, back: 8 },
  hands: hand.fist,
  height: {
    hips: { y: 28 },
    body: { turn: -4 },
    dress: { flare: 0.2, scaleY: 0.91 },
    head: { x: -26, y: 58, turn: -10 },
    ...face(0, -7),
    // Her chin is below her wide mouth.
    lips: { pivotY: -5, scale: 0.88 },
    ...bunches(-28, 8),
    ...arm('right', [33, 1.5], [-138, 1.09], [-138, 1.5], { x: 3, y: 22 }),
    ...arm('left', [-66, 1.5], [108, 1.11], [108, 1.5], { x: -14, y: 19 }),
    ...leg('right', -34, [32, 0.44], { x: 6, y: 0, turn: -24 }),
    ...leg('left', 34, [-34, 0.45], { x: -6, y: 0, turn: 24 }),
  },
};

/** Her head flies back and her belly out; one foot kicks. */
export const laughs: Act = {
  feels: ['giggling', 'laughing'],
  takes: [4, 6, 8],
  holds: { by: 0.3, away: 5, back: 5 },
  hands: hand.admiring,
  height: {
    hips: { x: 14, y: 6 },
    body: { turn: -18, scaleY: 1.07 },
    dress: { turn: -6, flare: 0.15 },
    head: { turn: -20 },
    ...face(0, 10),
    ...bunches(-12, -52),
    ...arm('right', [-10, 1.3], [-97, 1.22], [-107, 1.3]),
    ...arm('left', [-32, 1.3], [36, 1.09], [46, 1.3]),
    ...leg('right', -12, [24]),
    ...leg('left', -46, [-19, 0.62], { x: 34, y: -34, turn: -44 }),
  },
};

/** Wide open, then together from below. */
export const claps: Act = {
  feels: 'delighted',
  takes: [5, 3, 6],
  hands: hand.admiring,
  height: {
    hips: { x: 12, y: 12 },
    body: { turn: -12 },
    head: { turn: 14 },
    ...face(6, 0),
    ...bunches(64, -30),
    ...arm('right', [9, 1.25], [142, 1.11], [174, 1.7]),
    ...arm('left', [119, 1.6], [95, 1.5], [119, 1.7]),
    ...leg('right', -24, [33, 0.85]),
    ...leg('left', 24, [0, 0.67]),
  },
  holds: {
    away: 5,
    back: 3,
    by: {
      hips: {},
      body: {},
      head: {},
      ...bunches(20, 0),
      ...arm('right', [40, 1.2], [100, 1.1], [100, 1.5]),
      ...arm('left', [-40, 1.2], [-100, 1.1], [-100, 1.5]),
      ...leg('right', 0, [0]),
      ...leg('left', 0, [0]),
    },
  },
};

/** She fills from the belly up, and her arms float. */
export const breathesIn: Act = {
  feels: 'content',
  takes: [8, 18, 10],
  holds: { by: 0.1, away: 4, back: 4 },
  hands: hand.loose,
  height: {
    hips: { y: -15 },
    body: { scaleX: 1.07, scaleY: 1.14 },
    dress: { scaleX: 1.1, scaleY: 1.05 },
    head: { turn: 4 },
    ...face(0, 12),
    ...bunches(-16, 24),
    ...arm('right', [22, 1.2], [46, 1.05], [62, 1.3]),
    ...arm('left', [-22, 1.2], [-45, 1.05], [-61, 1.3]),
    ...leg('right', 0, [-1, 1.19], { x: 0, y: -5, turn: 8 }),
    ...leg('left', 0, [1, 1.19], { x: 0, y: -5, turn: -8 }),
  },
};

/** Her head goes first, the body the other way. */
export const shakesHead: Act = {
  feels: 'unwilling',
  takes: [4, 5, 8],
  hands: hand.fist,
  height: {
    hips: { y: 8 },
    body: { turn: 8 },
    dress: { turn: 14 },
    head: { x: -5, y: 25, turn: -10 },
    ...face(17, -6),
    ...bunches(-70, -114),
    ...arm('right', [-29], [-41], [-41, 1.35]),
    ...arm('left', [-17, 1.1], [-70, 1.1], [-70, 1.35]),
    ...leg('right', 10, [17], { x: -18, y: 0, turn: 14 }),
    ...leg('left', -10, [-17], { x: 18, y: 0, turn: -14 }),
  },
};
shakesHead.holds = { by: mirror(shakesHead.height), away: 5, back: 5, times: 2 };
