// Tivvy under her parachute: she sways below it, and in the end she lands.

import type { Layer } from '../../kit/plan.ts';
import { ends } from '../scripts.ts';
import { clip } from '../symbols.ts';
import type { Act } from './act.ts';
import { armsAt, heldAs } from './act-moves.ts';
import { sobs } from './acts.ts';
import { feels } from './feelings.ts';
import { type Build, type Move, type Moves, type Part, still } from './figure.ts';
import { hand } from './hands.ts';
import { both, pose } from './rig.ts';
import { inOwnDress } from './tivvy.ts';

const parachute: Part = { show: 'PARACHUTE', x: -1.3, y: 76.6, pivotX: 33.4, pivotY: 287.2 };

const { hips: _onTheGround, ...herself } = inOwnDress;
/** In her harness nothing carries her from below: she hangs from her shoulders, and her legs dangle. */
export const strapped: Build = {
  ...herself,
  leftHand: { ...herself.leftHand, ...still(hand.gripping) },
  rightHand: { ...herself.rightHand, ...still(hand.gripping) },
  dress: { ...herself.dress, show: 'swimdressN' },
  body: { ...herself.body, rides: undefined, joint: [0, 20] },
  leftThigh: { ...herself.leftThigh, rides: 'body' },
  rightThigh: { ...herself.rightThigh, rides: 'body' },
};
/** While she does nothing else, each of her fists holds the lines on its side, as far up as her arms reach. */
export const onLines = {
  ...both('Arm', { turn: 79, scaleY: 1.18 }),
  ...both('Forearm', { turn: 148, scaleY: 1.18 }),
  rightHand: { turn: 154 },
  leftHand: { turn: -140 },
};
export const holdingOn = armsAt(strapped, onLines);
export const hanging: Build = { ...holdingOn, parachute };

/** An act as she does it in the air: her hips stay where they are, and her feet hang from her legs. */
export function aloft({ height: { hips: { x = 0, y = 0 } = {}, rightFoot, leftFoot, ...height }, ...act }: Act): Act {
  const raised = Object.entries(height).map(([part, move]): [string, Move] => [
    part,
    { ...move, ...(move.x !== undefined && { x: move.x - x }), ...(move.y !== undefined && { y: move.y - y }) },
  ]);
  return { ...act, height: Object.fromEntries(raised) };
}

/** Her legs swing, one a little after the other. */
export const dangling = (side: number): Record<string, Move> => ({
  rightThigh: { turn: 12 * side },
  rightLeg: { turn: 26 * side },
  leftThigh: { turn: 6 * side },
  leftLeg: { turn: 14 * side },
});
/** The furthest point of a swing, the lines still in her fists. */
export const swung: Record<string, Move> = {
  body: { turn: 5 },
  head: { turn: -4 },
  ...dangling(1),
  parachute: { x: -4.4, skewX: 4.9, skewY: 5.5, scale: 1.01 },
};

export const underParachute = [-277.7, -506.6, 486.3, 766] as const;

/** Her dress with the harness. */
clip('swimdressN', {
  layers: [
    { show: '_150', x: -41, y: -40, scale: 0.27 },
    { show: '_150', x: 40.4, y: -40, scale: 0.27, skewY: 180 },
    { show: '_149', x: -80, y: -43, scale: 0.61 },
  ],
});
/** The harness alone, so that it can vanish. */
const webbing = (path: string, width: number): Layer[] => [
  { draw: [{ path, line: '#666666', width: width - 2.2 }] },
  { draw: [{ path, line: '#2E2E2E', width }] },
];
const strap = 'M-29.5-36Q-27.5-14-29.5 9M29.5-36Q27.5-14 29.5 9';
clip('swimdressbelt', { layers: [...webbing('M-31.5 11.5Q0 20.5 31.5 11.5', 4.8), ...webbing(strap, 4.2)] });

/** Deep in her knees, as in tears, but not at all sad. */
const { hips, rightThigh, leftThigh, rightLeg, leftLeg, rightFoot, leftFoot } = heldAs(inOwnDress, sobs);
const kneesBent = { hips, rightThigh, leftThigh, rightLeg, leftLeg, rightFoot, leftFoot } as Record<string, Move>;
const armsOut = (upper: number, lower: number) => ({
  ...both('Arm', { turn: upper }),
  ...both('Forearm', { turn: lower }),
  ...both('Hand', { turn: lower }),
});
const touchDown: Moves = {
  0: { ...onLines, ...dangling(0.45) },
  4: { ...kneesBent, head: { y: 40, turn: -4 }, ...both('Bunch', { turn: 52 }), ...armsOut(52, 118) },
  6: { ...kneesBent, head: { y: 42, turn: -4 }, ...both('Bunch', { turn: 20 }), ...armsOut(62, 96) },
  10: { head: { y: -5, turn: 4 }, ...both('Bunch', { turn: -26 }), ...armsOut(44, 66) },
  13: { belt: { opacity: 0.129 }, ...both('Bunch', { turn: 8 }), ...armsOut(20, 30) },
  18: {},
};
/** Air goes out of it: it topples over to the side where there is room, and lies on the grass before it fades. */
const collapse: Moves = {
  5: { parachute: { y: 12, turn: -4 } },
  13: { parachute: { y: 176, turn: -84, scaleX: 0.42, scaleY: 0.86, ease: -0.5 } },
  15: { parachute: { y: 180, turn: -87, scaleX: 0.34, scaleY: 0.9 } },
  20: { parachute: { y: 180, turn: -87, scaleX: 0.3, scaleY: 0.9, opacity: 0 } },
};

/** She lands with bent knees and straightens up while the parachute sinks behind her. */
export const landsWithParachute = 'bodyBabynormalclipcopy4_1';
clip(landsWithParachute, () => ({
  bounds: underParachute,
  layers: pose(
    { ...inOwnDress, parachute },
    {
      ...both('Hand', { ...still(hand.gripping), shows: { 2: still(hand.spread), 14: still(hand.resting) } }),
      ...feels(inOwnDress, { 7: 'glad' }),
      belt: { ...inOwnDress.dress!, show: 'swimdressbelt', behind: 'head', from: 6, to: 13 },
      dress: { show: 'swimdressN', shows: { 6: { show: 'swimdressNcopy' } } },
    },
    touchDown,
    collapse,
  ),
  scripts: {
    20: ends((game) => game.goingNext()),
  },
}));
