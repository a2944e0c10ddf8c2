// Tivvy half turned to us: sitting in bed, with her eyes on the television, and standing at the door. Her parts have the same
// names as from the front, so she does the same acts. Her right side is the far one, on the left of the screen.

import { gown } from '../../../art/tivvy.ts';
import type { Pose } from '../../../characters/act.ts';
import { armsAt } from '../../../characters/act-moves.ts';
import { type Build, type Part, still } from '../../../characters/figure.ts';
import { turnedHand } from '../../../characters/hands.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { tabletInHand } from '../tablet.ts';
import { blanketOverLap } from './face.ts';

type Point = readonly [x: number, y: number];

/** It hangs from its bead. */
const bunch: Part = { show: 'hair_bow', pivotX: 14.8, pivotY: -28.3, rides: 'head' };
/** Her head with its middle at (x, y). She nods about her neck. */
export const turnedHead = ([x, y]: Point): Build => ({
  eyes: { show: 'Btvyeyecopy7', x: x - 20.5, y: y - 1.7, scale: 0.95, rides: 'head' },
  leftBunch: { ...bunch, x: x + 90, y: y - 62, scaleX: 0.9, skewY: 180 },
  hair: { show: 'bhair01copy2', x: x + 8.8, y: y - 66.8, scaleX: 1.17, scaleY: 1.19, rides: 'head' },
  lips: {
    show: 'leaps34',
    ...still(turnedMouth.closed),
    x: x - 26,
    y: y + 54,
    scaleX: 1.4,
    scaleY: 1.23,
    rides: 'head',
  },
  head: { show: 'baby_face', x: x + 2, y: y + 6, scale: 1.47, rides: 'body', joint: [x + 8, y + 74] },
  rightBunch: { ...bunch, x: x - 88, y: y - 62, scaleX: 0.72 },
});

const upperArm = (show: string, [x, y]: Point): Part => ({ show, x, y, pivotX: -1, pivotY: -19, rides: 'body' });
/** Below an upper arm that hangs from its shoulder. */
const lowerArm = (side: 'right' | 'left', [x, y]: Point, forearm: number, hand: number): Build => ({
  [`${side}Hand`]: { show: 'bpaw', ...still(hand), x, y: y + 73, pivotY: -14, rides: `${side}Forearm` },
  [`${side}Forearm`]: { show: 'bhand', ...still(forearm), x, y: y + 33, pivotY: -20, rides: `${side}Arm` },
});

const figure = (middle: Point, right: Point, left: Point, trunk: Build): Build => ({
  ...lowerArm('left', left, 3, turnedHand.near),
  ...lowerArm('right', right, 1, turnedHand.far),
  ...turnedHead(middle),
  leftArm: upperArm('barmsimple', left),
  ...trunk,
  rightArm: upperArm('barmsimplecopy', right),
});

type Bones = readonly [arm: number, forearm: number, hand: number];
/** Where the pieces of her arms point, in degrees: 0 is down, 90 to the left. */
export const arms = (right: Bones, left: Bones): Pose =>
  Object.fromEntries(
    ['Arm', 'Forearm', 'Hand'].flatMap((piece, index) => [
      [`right${piece}`, { turn: right[index]! }],
      [`left${piece}`, { turn: left[index]! }],
    ]),
  );

export const standing = armsAt(
  figure([-22, -68], [-36, 32], [20, 32], { body: { show: gown, x: -4, y: 116, joint: [-4, 236] } }),
  arms([20, 8, 0], [-12, -2, 0]),
);

const inBed = figure([34, -50], [20, 45], [74, 48], {
  cover: { show: blanketOverLap, x: 19.6, y: 153.4, scale: 1.02, skewY: 180 },
  body: { show: 'Symbol131', x: 42.6, y: 102, turn: 5, joint: [45, 150] },
  shadow: { show: 'bedshadow', mode: 'synched', x: 69, y: 150, scaleX: 1.3, opacity: 0.6 },
});
const lap: Bones = [-12, 52, 56];
export const sitting = armsAt(inBed, arms([16, 14, 30], lap));

const holding = (shape: number): Part => ({ ...inBed.rightHand, ...still(shape) });
/** She points the remote control at the television. */
export const withRemote = armsAt(
  { ...inBed, rightHand: { ...holding(turnedHand.remote), pivotY: -20 } },
  arms([32, 72, 82], lap),
);
/** She holds the tablet on its short sides. It lies before her as on a table, so we see its screen upside down. */
export const withTablet = armsAt(
  {
    ...inBed,
    leftHand: { ...inBed.leftHand, ...still(turnedHand.far) },
    rightHand: holding(turnedHand.holdingTablet),
  },
  arms([36, 74, 70], [32, 62, 66]),
);
export const tablet: Part = {
  name: 'tab1',
  show: tabletInHand,
  x: -18,
  y: 96,
  scaleX: 0.7,
  scaleY: 1.3,
  skewX: 71,
  skewY: 33,
  behind: 'leftForearm',
  rides: 'leftHand',
};
