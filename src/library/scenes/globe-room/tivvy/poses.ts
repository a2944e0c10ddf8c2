// What Tivvy does while the child chooses something for her: she hums, stretches, yawns and tries ballet poses, as well as a
// baby can. And how she praises what she has been given. The make-up room shows the same poses.

import type { Script, World } from '../../../../kit/plan.ts';
import { type Acting, acting, type Exact } from '../../../characters/acting.ts';
import { hand } from '../../../characters/hands.ts';
import { both, type Part, type Showing, still } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import type { KeptSounds } from '../../../game.ts';
import { clip } from '../../../symbols.ts';
import { faces } from './figure.ts';

/** What she uttered last stops, and she utters it again. */
const voice = (name: keyof KeptSounds, at: readonly number[], id: string): Record<number, Script> => {
  const silence: Script = (_me, game) => game.stopSound(game[name]);
  const speaks: Script = (me, game) => {
    silence(me, game);
    game[name] = game.playSound(id);
  };
  return { 0: silence, ...Object.fromEntries(at.map((frame) => [frame, speaks])) };
};

const strikes = (name: string, told: Omit<Acting, 'acts'>) =>
  clip(name, () => acting(dressed, { acts: [], done: (game: World) => game.expDone(), ...told }));

const shapes = (by: Readonly<Record<number, number>>): Part => ({
  shows: Object.fromEntries(Object.entries(by).map(([frame, shape]): [string, Showing] => [frame, still(shape)])),
});

/** Every pose begins with a small dip. */
const dip = {
  head: { at: [3.2, -74.7, 1.5], ease: -1 },
  body: { y: 3, scaleX: 1.18, scaleY: 1.04, ease: -1 },
} as const;

// She folds her hands and hums.

const folded = {
  head: { at: [-19.4, -80.3, -8.1] },
  body: { x: -6, turn: -2.2 },
  leftHand: { at: [-6, 66] },
  rightHand: { at: [8, 70] },
} as const;
const toHerChest = {
  head: { at: [-17.1, -89.6, -3.7] },
  body: { at: [-12.8, 35, -3.7] },
  leftHand: { at: [6, 54] },
  rightHand: { at: [-14, 58] },
} as const;
strikes('bodyBabyfoldhand', {
  frames: 83,
  looks: {
    eyes: { show: 'Eyefrontblinkhandfold' },
    leftHand: shapes({ 16: hand.atChest, 72: hand.resting }),
    rightHand: shapes({ 16: hand.atChest, 72: hand.resting }),
  },
  exact: {
    9: dip,
    23: toHerChest,
    35: folded,
    43: { ...folded, head: { at: [-15, -82, -4] } },
    51: { ...folded, head: { at: [-20, -80, -9] } },
    59: folded,
    67: toHerChest,
    76: dip,
  },
  scripts: voice('hummSND', [28], 'TivvyHumming_Frondisel'),
});

// One hand at her shoulder, one at her heart, one foot pointed

const pointed = {
  head: { at: [-40.1, -78.1, -17.4] },
  body: { turn: -5.6, x: -4 },
  leftHand: { at: [-10, 46] },
  rightHand: { at: [-104, 20], scale: 1.15 },
  leftThigh: { turn: -16 },
  leftLeg: { turn: -12 },
  leftFoot: { turn: -30 },
} as const;
strikes('bodyBabywaitingfrondiselposen', {
  frames: 93,
  looks: {
    ...faces({ 20: 'proud', 44: 'delighted', 72: null }),
    eyes: { shows: { 20: { show: 'eyesProud' }, 44: { show: 'eyesDelighted' }, 72: { show: 'Eyefrontblinkm' } } },
    lips: { shows: { 20: { show: 'lipsProud' }, 44: { show: 'lipsDelighted' }, 72: { show: 'Babymouth_normal' } } },
    leftHand: shapes({ 16: hand.atChest, 80: hand.resting }),
    rightHand: shapes({ 16: hand.dancing, 80: hand.resting }),
  },
  exact: {
    9: dip,
    23: { ...pointed, head: { at: [-31.1, -87, -11.7] }, leftFoot: { turn: -44, y: -6 } },
    35: { ...pointed, head: { at: [-40.1, -78.1, -17.4], ease: 1 } },
    49: { ...pointed, head: { at: [-36, -80, -14] }, rightHand: { at: [-108, 14], scale: 1.15 } },
    64: pointed,
    84: dip,
  },
  scripts: voice('appreciateSND', [29], 'Appreciate_Frondisel'),
});

// On one leg, palms together, eyes shut

const bowed = {
  head: { at: [-25.8, -86.8, -3.4] },
  body: { at: [-22.1, 35.7, -3.6] },
  rightHand: { at: [-30, 66] },
  leftHand: { at: [-6, 66] },
  leftThigh: { turn: -52, x: -10 },
  leftLeg: { turn: 62 },
  leftFoot: { turn: 40 },
} as const;
const shifted = {
  head: { at: [-11.1, -74.1, -5.2] },
  body: { y: 3.7, scaleX: 1.18, scaleY: 1.06 },
  rightHand: { at: [-47.6, 106.3] },
  leftHand: { at: [54, 104.4] },
  leftThigh: { turn: -4 },
} as const;
strikes('bodyBabymeditationanimation', {
  frames: 67,
  looks: {
    eyes: { show: 'EyefrontblinkmclosedEyes', shows: { 58: { show: 'Eyefrontblinkm', name: 'eyes_1' } } },
    ...both('Hand', shapes({ 12: hand.underChin, 54: hand.resting })),
  },
  exact: {
    7: shifted,
    16: bowed,
    27: { ...bowed, body: { at: [-22.1, 32, -3.6], scaleY: 1.09 }, head: { at: [-26, -92, -2] } },
    38: bowed,
    49: { ...bowed, head: { at: [-30, -85, -8] }, body: { at: [-24, 36, -6] } },
    58: shifted,
  },
});

// She sways and hums.

const sways = (side: 1 | -1) =>
  ({
    head: { turn: 6.7 * side, x: 6 * side, y: 1, ease: 1 },
    body: { turn: 3.5 * side, x: -5 * side, scaleX: 1.18, scaleY: 1.06, ease: 1 },
    [side > 0 ? 'rightHand' : 'leftHand']: { at: [-84 * side, 78] as const },
    [side > 0 ? 'leftHand' : 'rightHand']: { at: [72 * side, 104] as const },
    [side > 0 ? 'rightThigh' : 'leftThigh']: { turn: 14 * side, ease: 1 },
    [side > 0 ? 'rightLeg' : 'leftLeg']: { turn: -12 * side, ease: 1 },
  }) satisfies Exact[number];
strikes('bodyBabybodystretch', {
  frames: 37,
  looks: { lips: { name: 'lips', show: 'Babymouth_laughing1' } },
  exact: { 9: sways(1), 19: { body: { y: 4 }, head: { y: 8 } }, 29: sways(-1) },
  scripts: voice('hummSND', [1], 'TivvyHumming_Frondisel'),
});

// One arm up and a yawn, the other arm up and a yawn

/** To the side of the arm that hangs. */
const stretches = (side: 1 | -1, far: number) =>
  ({
    head: { turn: -11 * side * far, x: -25 * side * far, y: -2 * far },
    body: { turn: -4.2 * side * far, y: -3 * far, scaleY: 1.051 + 0.05 * far },
    [side > 0 ? 'leftHand' : 'rightHand']: { at: [(96 - 20 * far) * side, 20 - 120 * far] as const, scale: 1.2 },
    [side > 0 ? 'rightHand' : 'leftHand']: { at: [-104 * side, 84 - 10 * far] as const, scale: 1.1 },
  }) satisfies Exact[number];
const gathers = (side: 1 | -1) =>
  ({
    head: { turn: 9.9 * side, x: 23 * side, y: 13 },
    body: { y: 5 },
    rightHand: { at: [-30, 44] as const },
    leftHand: { at: [30, 44] as const },
  }) satisfies Exact[number];
const yawning = { show: 'Babymouth_wow', name: 'lips2' };
const calm = { show: 'Babymouth_normal' };
strikes('bodyBabystretchhands', {
  frames: 89,
  looks: {
    eyes: {
      shows: {
        12: { show: 'eyesSleepy' },
        38: { show: 'Eyefrontblinkm' },
        48: { show: 'eyesSleepy' },
        69: { show: 'Eyefrontblinkm' },
      },
    },
    lips: { shows: { 15: yawning, 38: calm, 51: yawning, 69: calm } },
    ...both('Hand', shapes({ 5: hand.fist, 65: hand.resting })),
  },
  exact: {
    7: gathers(1),
    15: stretches(1, 0.8),
    25: { ...stretches(1, 1) },
    32: stretches(1, 0.95),
    42: gathers(-1),
    51: stretches(-1, 0.8),
    60: stretches(-1, 1),
  },
  scripts: voice('yawnSND', [7, 43], 'YawnSound_Frondisel'),
});

// On her toes, one arm rounded before her and one held out

const onToes = {
  head: { at: [35.5, -101.6, 7.5] },
  body: { at: [18.9, 19.3], skewX: 1.8 },
  rightHand: { at: [-24, 18], scale: 1.15 },
  leftHand: { at: [125, 68], scale: 1.15 },
  rightThigh: { turn: -18, x: 12 },
  rightLeg: { turn: -24 },
  rightFoot: { turn: -10 },
  leftThigh: { x: 10, y: -6 },
  leftLeg: { scaleY: 1.16 },
} as const;
strikes('bodyBabyfrondiselposewaitnew', {
  frames: 86,
  looks: {
    eyes: { shows: { 24: { show: 'eyesProud' }, 46: { show: 'eyesDelighted' }, 67: { show: 'Eyefrontblinkm' } } },
    rightHand: shapes({ 14: hand.atChest, 72: hand.resting }),
    leftHand: shapes({ 14: hand.dancing, 72: hand.resting }),
    shadow: {
      show: 'SHADOW22',
      x: 0.7,
      y: 235.4,
      behind: 'hips',
    },
  },
  exact: {
    9: {
      head: { at: [26.9, -66, 5.7], ease: -1 },
      body: { at: [12.7, 49.5], ease: -1 },
      shadow: { scaleX: 0.76, x: 17 },
    },
    19: { head: { at: [31.7, -94.2, 6.5] }, body: { at: [15.7, 28.2] }, shadow: { scaleX: 0.63, scaleY: 0.83, x: 17 } },
    29: { ...onToes, shadow: { scaleX: 0.59, scaleY: 0.78, x: 17 } },
    44: {
      ...onToes,
      leftHand: { at: [128, 56], scale: 1.15 },
      head: { at: [34, -102, 4] },
      shadow: { scaleX: 0.59, scaleY: 0.78, x: 17 },
    },
    59: { ...onToes, shadow: { scaleX: 0.59, scaleY: 0.78, x: 17 } },
    67: { head: { at: [31.7, -94.2, 6.5] }, body: { at: [15.7, 28.2] }, shadow: { scaleX: 0.63, scaleY: 0.83, x: 17 } },
    76: { head: { at: [26.9, -66, 5.7] }, body: { at: [12.7, 49.5] }, shadow: { scaleX: 0.76, x: 17 } },
  },
  scripts: voice('appreciateSND', [25], 'Appreciate_Frondisel'),
});

// How lovely she looks! One praise with both hands, one with a hand and a curtsy's foot.

const praises = {
  eyes: { shows: { 15: { show: 'eyesDelighted' }, 49: { show: 'Eyefrontblinkm' } } },
  lips: { shows: { 15: { show: 'Babymouth_normal_sync', name: 'lips_1' }, 49: { show: 'Babymouth_normal' } } },
};
const framed = shapes({ 16: hand.framing, 54: hand.resting });
const ducks = {
  head: { at: [12.5, -69.8, 6.7], ease: 1 },
  body: { y: 6.2, scaleX: 1.18, scaleY: 1.05, ease: 1 },
} as const;

const superb = (head: readonly [number, number, number], lift = 0) =>
  ({
    head: { at: head },
    body: { at: [-8, 34, -1] },
    rightHand: { at: [-96, 14 - lift], scale: 1.25 },
    leftHand: { at: [88, 16 - lift], scale: 1.25 },
  }) as const;
strikes('bodyBabyBeautifulbothhands', {
  frames: 60,
  looks: { ...praises, ...both('Hand', framed) },
  exact: {
    10: ducks,
    22: superb([-19.4, -89, -8.3], 8),
    30: superb([-10, -89.7, 3]),
    39: superb([-19.4, -89, -8.3], 8),
    49: superb([-16, -88, -5]),
  },
  scripts: voice('superbSND', [22], 'Superb_Frondisel'),
});

const perfect = (head: readonly [number, number, number]) =>
  ({
    head: { at: head },
    body: { at: [-30.3, 36.1, -5.5] },
    rightHand: { at: [-124, 20], scale: 1.25 },
    leftHand: { at: [57, 97] },
    leftThigh: { x: -20, turn: 8 },
    leftLeg: { turn: 46 },
    leftFoot: { turn: 30 },
    rightThigh: { x: -8, turn: -8 },
    shadow: { x: -19, scaleX: 0.72 },
  }) as const;
strikes('bodyBabyBeautifulexpression', {
  frames: 59,
  looks: { ...praises, rightHand: framed, shadow: { show: 'SHADOW22', x: 0.7, y: 235.4, behind: 'hips' } },
  exact: {
    10: ducks,
    22: perfect([-54.9, -84.1, -16.7]),
    30: perfect([-46, -85.3, -8]),
    39: perfect([-54.9, -84.1, -16.7]),
    49: perfect([-52, -84.5, -14]),
  },
  scripts: voice('perfectSND', [22], 'Perfect_Frondisel'),
});
