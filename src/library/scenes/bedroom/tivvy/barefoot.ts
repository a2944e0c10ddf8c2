// Tivvy from the front in her nightdress, on bare feet. She bends in her knees: `stands` says how far her body, her right foot
// and her left foot have moved from where they rest.
//
//   pose(barefoot, {}, { 6: { body: { x: 7, y: 9 }, ...stands([7, 9], [14, 0]) }, 12: {} })

import type { Numbers } from '../../../../kit/plan.ts';
import { type Build, type Move, type Part, still } from '../../../characters/rig.ts';
import { inOnePiece } from '../../../characters/tivvy.ts';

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
export const barefoot: Build = {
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
export const stands = (body: Point, right: Point, left: Point = [0, 0], turn: Point = [0, 0]) => ({
  ...steps('right', body, right, turn[0]),
  ...steps('left', body, left, turn[1]),
});
