// Tivvy from the front, the way she stands in most of the game. Build her poses from one of these figures:
//
//   clip('bodyBabytense', {
//     layers: pose(dressed, { eyes: { show: 'Eyewatchblinkm' } }, sway(12, 24, { head: { turn: 3 } })),
//   });
//
// What the player chose for her is put on by itself, on whichever body shows (controller/wardrobe.ts).
//
// Right and left are her own: her right hand is on the left of the screen.

import { bookOf } from '../../../audio/lines.ts';
import type { Build, Move, Part } from './figure.ts';
import { handSizes, withoutShoulder } from './hands.ts';
import { mouth } from './mouths.ts';
import { bareEyes, paintedEyes } from './pairs-of-eyes.ts';

const hand = { show: 'c_finger1_1', mode: 'single', pivotX: 6.3, pivotY: -14.2, sizes: handSizes } as const;
const forearm = { show: 'hand1', mode: 'single', y: 71.6, pivotX: -0.1, pivotY: -26.7 } as const;
export const hands: Build = {
  leftHand: { ...hand, x: 55.3, y: 112.9, rides: 'leftForearm' },
  rightHand: { ...hand, x: -57, y: 118.1, skewX: -14.1, skewY: 165.9, rides: 'rightForearm' },
  leftForearm: { ...forearm, x: 61.7, skewY: 180, rides: 'leftArm' },
  rightForearm: { ...forearm, x: -63.9, rides: 'rightArm' },
};

/** Where her head turns. */
export const neck = [0, 4] as const;
const bunch: Part = { show: 'tivvyBunch', y: -125, scale: 0.966, rides: 'head' };
/** Her bunches lie behind her head, and swing about the beads that hold them. */
const bunches: Build = {
  rightBunch: { ...bunch, name: 'RBunch', x: -83 },
  leftBunch: { ...bunch, show: 'tivvyLeftBunch', name: 'LBunch', x: 83, skewY: 180 },
};
const face: Build = {
  eyes: { name: 'eyes', show: paintedEyes.ahead, x: 4.3, y: -56.9, scale: 1.387, rides: 'head' },
  lips: { name: 'lips', show: 'Babymouth_normal', x: -1.9, y: -4.3, scale: 0.966, rides: 'head' },
  head: { name: 'head', show: 'tivvy_head_add_hair', y: -81.5, scale: 0.966, rides: 'body', joint: neck },
  ...bunches,
};
/** Her own face, with nothing to choose. Its eyes and lips are also for poses that hold one of their frames: what wears
 * make-up blinks and talks by itself. */
export const plainFace: Build = {
  eyes: { ...face.eyes!, name: undefined, show: bareEyes.ahead },
  lips: { ...face.lips!, name: undefined, show: 'Babymouth01_1', mode: 'single', start: mouth.closed },
  head: { ...face.head!, name: undefined, show: 'tivvyHeadAlone' },
  ...bunches,
};

const trunk: Build = {
  dress: { name: 'Dress', show: 'swim_dress_all', x: -0.1, y: 64.4, scale: 0.99, flaresFrom: 36, rides: 'body' },
  body: { show: 'c_body1_1', x: -4.1, y: 41.4, scaleX: 1.172, scaleY: 1.051, rides: 'hips', joint: [0, 125] },
};

const arms: Build = {
  rightArm: {
    show: 'babyhand02copy_1',
    raisedShow: withoutShoulder.rightArm,
    x: -34.9,
    y: 30.2,
    skewX: 18.1,
    skewY: 13.8,
    pivotX: 9.7,
    pivotY: -27.9,
    rides: 'body',
    joint: [-39, 47],
    grows: { shoulder: [-50.3, 45.1], elbow: [-63.9, 71.6] },
  },
  leftArm: {
    show: 'Babyhand01copy_1',
    raisedShow: withoutShoulder.leftArm,
    x: 35.8,
    y: 36.5,
    skewX: -21.6,
    skewY: -18.3,
    pivotX: -7.9,
    pivotY: -25.9,
    rides: 'body',
    joint: [37, 47],
    grows: { shoulder: [47, 43.4], elbow: [61.7, 71.6] },
  },
};

const foot = { show: 'B_leg3_step4', y: 215.8 };
const leg = { show: 'B_leg2_step4', scaleX: 1.053, scaleY: 1.055, pivotX: -9.5, pivotY: -28.4 };
const thigh = { show: 'B_leg1_step4', scaleX: 1.215, scaleY: 1.19, rides: 'hips' };
const legs: Build = {
  leftFoot: { ...foot, name: 'LShoe', x: 37.8, scale: 1.23, skewX: -22, skewY: 158, rides: 'leftLeg' },
  rightFoot: { ...foot, name: 'RShoe', x: -37.1, scale: 1.205, turn: 22, rides: 'rightLeg' },
  leftLeg: { ...leg, name: 'LLeg', x: 33.5, y: 165.6, skewX: 5.2, skewY: -173.4, rides: 'leftThigh' },
  leftThigh: { ...thigh, name: 'LThigh', x: 17.8, y: 142.6, skewX: 27.9, skewY: -146.2 },
  rightLeg: { ...leg, name: 'RLeg', x: -33.5, y: 164.7, skewX: -5.2, skewY: -6.6, rides: 'rightThigh' },
  rightThigh: { ...thigh, name: 'RThigh', x: -17.8, y: 141.7, skewX: -27.9, skewY: -33.8 },
  /** They carry her and are not seen: her body bends in them while her feet stand. */
  hips: { x: 0, y: 125 },
};

/** Wearing what was chosen for her, made up, her hands in front of her face. */
export const dressed: Build = { ...hands, ...face, ...trunk, ...arms, ...legs };
const ownLegs: Build = Object.fromEntries(
  Object.entries(legs).map(([name, { name: slot, ...part }]) => {
    if (!part.show) return [name, part];
    const [show, start] = name.endsWith('Foot')
      ? ['B_leg3_1', 1]
      : [name.endsWith('Leg') ? 'B_leg2copy2_1' : 'B_leg1copy2_1', 0];
    return [name, { ...part, show, mode: 'single', start }];
  }),
);
/** In the dress and shoes that she came in, whatever was chosen for her. */
export const inOwnDress: Build = {
  ...hands,
  ...plainFace,
  dress: { ...trunk.dress!, name: undefined, show: 'swimdressNcopy' },
  body: trunk.body!,
  ...arms,
  ...ownLegs,
};

/** An easy breath with her head leaning to the side. Most of her quiet moments are `sway(12, 24, breath)`. */
export const breath: Record<string, Move> = { head: { turn: 2.7 }, body: { scaleX: 1.18, scaleY: 1.06 } };

/** Her words come out of the top of her head and open to the left of the screen, or to the right. */
export const upLeft = { book: bookOf.tivvy, at: [-52, -176], letters: 42 } as const;
export const upRight = { ...upLeft, at: [56, -172] } as const;
