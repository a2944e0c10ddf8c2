// Dazoz in the realm: she dances with Zazor, looks at her when she speaks, and flies off with her.

import type { Layer } from '../../../kit/plan.ts';
import { pace } from '../../characters/fairies/acts.ts';
import { dazoz, dazozEyes, dazozFlying, dazozWaits } from '../../characters/fairies/dazoz.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { type Build, type Moves, type Part, pose } from '../../characters/rig.ts';
import { inStates, type State } from '../../characters/states.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const leaves = 'trtrtrtv';
const states: readonly State[] = [
  { label: 'normal', show: 'L_normal' },
  { label: 'watch', show: 'L_normalwatch' },
  { label: 'tense', show: 'L_tence' },
  { label: 'sob', show: 'L_sobbing' },
  {},
  { label: 'dance', show: 'L_normaldance' },
  { label: 'look_zazor', show: 'L_normal_look_zir2_step7' },
  { label: 'go_inside', show: leaves },
];
const dazozHere = inStates(states, (show) => (show === leaves ? { x: 19.3, y: 0.7 } : { x: 4.5 }), pace.dazoz);
const shadow = { show: 'shadoqw', x: -5.7, y: 134.4, scale: 0.86, to: 6 };
clip('Dazoz', { ...dazozHere, layers: [...dazozHere.layers, shadow] });

/** A glance to one side and then to the other. */
fairyEyes('laylaeyewatch_00000', dazozEyes, {
  frames: 73,
  gaze: {
    0: [0, 0],
    16: [-0.6, 0],
    19: [-2, 0],
    29: [-1, 0],
    32: [1, 0],
    42: [2.3, -0.2],
    46: [3.5, -0.2],
    57: [2.1, -0.2],
    60: [0.3, -0.2],
  },
});

clip('L_normalwatch', dazozWaits({ eyes: 'laylaeyewatch_00000', ticks: 26 }));

// She stands in one piece. To dance she borrows the skirt and the legs with which she flies.

const { body: bodice, skirt, leftThigh, leftLeg, rightThigh, rightLeg } = dazozFlying as Record<string, Part>;
const whileDancing = { from: 1, to: 35 };
const legs: Build = {
  bodice: { ...bodice, ...whileDancing, rides: 'body', behind: 'body' },
  skirt: { ...skirt, ...whileDancing, rides: 'bodice', behind: 'bodice' },
  leftLeg: { ...leftLeg, ...whileDancing, behind: 'skirt' },
  leftThigh: { ...leftThigh, ...whileDancing, behind: 'leftLeg' },
  rightLeg: { ...rightLeg, ...whileDancing, behind: 'leftThigh' },
  rightThigh: { ...rightThigh, ...whileDancing, behind: 'rightLeg' },
};

const dance: Moves = {
  3: { rightArm: { turn: 31 } },
  6: {
    body: { x: -4, y: 2 },
    head: { turn: 8 },
    rightArm: { turn: 62 },
    leftArm: { turn: -30 },
    leftThigh: { turn: -33 },
    leftLeg: { turn: -40 },
  },
  12: {
    body: { x: -9, y: -6, turn: -3 },
    rightArm: { turn: 77 },
    leftArm: { turn: -57 },
    leftThigh: { turn: -43 },
    leftLeg: { turn: -50 },
  },
  17: {},
  22: {
    body: { x: 10, y: 4, turn: 4 },
    head: { turn: 9 },
    rightArm: { turn: 34 },
    leftArm: { turn: -54 },
    rightThigh: { turn: 25 },
    rightLeg: { turn: 30 },
  },
  29: {
    body: { x: 9, y: -6, turn: 5 },
    head: { turn: 11 },
    rightArm: { turn: 42 },
    leftArm: { turn: -66 },
    rightThigh: { turn: 36 },
    rightLeg: { turn: 44 },
  },
  36: {},
};

clip('L_normaldance', {
  layers: pose(
    dazoz,
    { eyes: { show: 'laylaeyedcopy' }, body: { shows: { 1: null, 36: {} } }, ...legs, wings: { rides: 'body' } },
    dance,
  ),
});

/** Sparkles that follow a fairy who flies away. */
export const trail: Layer = { show: 'uyuy7jjjy', pivotX: 58, pivotY: 12, scaleX: 0.46, scaleY: 0.8 };

clip('trtrtrtv', {
  layers: [
    {
      show: 'L_normal',
      x: -14.9,
      y: -0.7,
      keys: {
        4: { x: -9.8, y: -35.8 },
        14: { x: 24, y: -168, scale: 0.56 },
        20: { x: 38, y: -206, scale: 0.26 },
        24: { x: 34, y: -204, scale: 0.14, opacity: 0 },
      },
    },
    {
      ...trail,
      x: -15,
      y: 120,
      keys: {
        4: { y: 90 },
        14: { x: 10, y: -80, scaleX: 0.36, scaleY: 0.64 },
        24: { x: 32, y: -180, scaleX: 0.12, scaleY: 0.2, opacity: 0 },
      },
    },
    { ...shadow, x: -25, to: 4, keys: { 4: { opacity: 0 } } },
  ],
  scripts: { 24: stopHere },
});
