// What Tivvy does while the child chooses something for her: she hums, stretches, yawns and tries ballet poses, as well as a
// baby can. And how she praises what she has been given. The make-up room shows the same poses.

import type { Script } from '../../../../kit/plan.ts';
import type { Acting } from '../../../characters/acting.ts';
import { handsBehind } from '../../../characters/at-ease.ts';
import { feet, hands, type Steps, to } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import { hand } from '../../../characters/hands.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, toAndFro } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import type { KeptSounds, SoundId } from '../../../game.ts';
import { anew, stops } from '../../../scripts.ts';

const does = doing(dressed);
const strikes = (name: string, told: Acting & { steps: Steps }) =>
  does(name, { done: (game) => game.expDone(), ...told });

/** What she uttered last stops, and she utters it again. */
const voice = (name: keyof KeptSounds, at: readonly number[], id: SoundId): Record<number, Script> => ({
  0: stops(name),
  ...Object.fromEntries(at.map((frame) => [frame, anew(id, name)])),
});

/** Every pose begins with a small dip. */
const dip = to(3.2, -74.7, 1.5);

// She folds her hands and hums.

const folded = (x: number, y: number, tilt: number) => to(x, y, tilt, hands([-8, 60], [2, 56]));
const toHerChest = to(-17.1, -89.6, -3.7, hands([-14, 52], [6, 48]));
strikes('bodyBabyfoldhand', {
  frames: 83,
  looks: { eyes: { show: 'Eyefrontblinkhandfold' }, ...both('Hand', { 16: hand.atChest, 72: hand.resting }) },
  steps: {
    9: dip,
    23: toHerChest,
    ...toAndFro(35, 59, 12, folded(-19.4, -80.3, -8.1), folded(-15, -82, -2)),
    67: toHerChest,
    76: dip,
  },
  scripts: voice('hummSND', [28], 'TivvyHumming_Frondisel'),
});

// One hand at her shoulder, one at her heart, one foot pointed

const pointed = (x: number, y: number, tilt: number) =>
  to(x, y, tilt, hands([-106, 17], [-10, 46]), { leftFoot: [54, 209, -30] });
strikes('bodyBabywaitingfrondiselposen', {
  frames: 93,
  feels: { 20: 'proud', 44: 'delighted', 72: null },
  looks: {
    leftHand: { 16: hand.atChest, 80: hand.resting },
    rightHand: { 16: hand.dancing, 80: hand.resting },
  },
  steps: {
    9: dip,
    23: pointed(-31.1, -87, -11.7),
    35: pointed(-40.1, -78.1, -17.4),
    49: pointed(-36, -80, -14),
    64: pointed(-40.1, -78.1, -17.4),
    84: dip,
  },
  scripts: voice('appreciateSND', [29], 'Appreciate_Frondisel'),
});

// On one leg, palms together, eyes shut

const bowed = (x: number, y: number, tilt: number) =>
  to(x, y, tilt, hands([-35, 60], [2, 60]), { leftFoot: [0, 190, 24] });
const shifted = to(-11.1, -74.1, -5.2, { leftFoot: [16, 208, 14] });
strikes('bodyBabymeditationanimation', {
  frames: 67,
  looks: {
    eyes: { show: 'EyefrontblinkmclosedEyes', shows: { 58: { show: paintedEyes.ahead, name: 'eyes_1' } } },
    ...both('Hand', { 12: hand.onCheek, 54: hand.resting }),
  },
  steps: {
    7: shifted,
    16: bowed(-25.8, -86.8, -3.4),
    27: bowed(-26, -92, -2),
    38: bowed(-25.8, -86.8, -3.4),
    49: bowed(-30, -85, -8),
    58: shifted,
  },
});

// Her hands behind her back, she sways from one foot to the other and hums.

strikes('bodyBabybodystretch', {
  frames: 37,
  acts: [[handsBehind, 8, 29]],
  looks: { lips: { name: 'lips', show: 'Babymouth_laughing1' } },
  steps: {
    9: to(14, -80.5, 6.7, { rightFoot: [-31, 208, 36] }),
    19: to(0, -73.5, 0),
    29: to(-14, -80.5, -6.7, { leftFoot: [31, 208, -14] }),
  },
  scripts: voice('hummSND', [1], 'TivvyHumming_Frondisel'),
});

// One arm up and a yawn, the other arm up and a yawn

const gathers = (side: 1 | -1) => to(23 * side, -68.5, 9.9 * side, hands([-30, 44], [30, 44]));
/** To the side of the arm that hangs. */
const stretches = (side: 1 | -1, far = 1) =>
  to(
    -25 * side * far,
    -81.5 - 2 * far,
    -11 * side * far,
    side > 0 ? hands([-104, 74], [104, 26 - 112 * far]) : hands([-104, 26 - 112 * far], [104, 74]),
  );
const yawning = { show: 'Babymouth_wow', name: 'lips2' };
strikes('bodyBabystretchhands', {
  frames: 89,
  looks: {
    eyes: { 12: 'eyesSleepy', 38: paintedEyes.ahead, 48: 'eyesSleepy', 69: paintedEyes.ahead },
    lips: { 15: yawning, 38: 'Babymouth_normal', 51: yawning, 69: 'Babymouth_normal' },
    ...both('Hand', { 5: hand.fist, 65: hand.resting }),
  },
  steps: {
    7: gathers(1),
    15: stretches(1, 0.8),
    25: stretches(1),
    32: stretches(1, 0.95),
    42: gathers(-1),
    51: stretches(-1, 0.8),
    60: stretches(-1),
    // Her fist sinks beside her face.
    72: to(8, -74, 4, hands([-118, 6], [100, 92])),
  },
  scripts: voice('yawnSND', [7, 43], 'YawnSound_Frondisel'),
});

// On her toes, one arm rounded before her and one held out

const onToes = (x: number, tilt: number, left: readonly [number, number]) =>
  to(x, -101.6, tilt, hands([8, 44], left), feet([4, 212, 40], [47, 212, 10]));
const steps = feet([-24, 216], [41, 216]);
const rises = to(31.7, -94.2, 6.5, hands([-55, 73], [109, 90]), feet([-10, 214, 30], [44, 215]));
strikes('bodyBabyfrondiselposewaitnew', {
  frames: 86,
  looks: {
    eyes: { 24: 'eyesProud', 46: 'eyesDelighted', 67: paintedEyes.ahead },
    rightHand: { 14: hand.atChest, 72: hand.resting },
    leftHand: { 14: hand.dancing, 72: hand.resting },
  },
  steps: {
    9: to(26.9, -66, 5.7, steps),
    19: rises,
    29: onToes(35.5, 7.5, [125, 68]),
    44: onToes(34, 4, [128, 56]),
    59: onToes(35.5, 7.5, [125, 68]),
    67: rises,
    76: to(26.9, -66, 5.7, steps),
  },
  scripts: voice('appreciateSND', [25], 'Appreciate_Frondisel'),
});

// How lovely she looks! One praise with both hands, one with a hand and a curtsy's foot.

const praises = {
  eyes: { 15: 'eyesDelighted', 49: paintedEyes.ahead },
  lips: { 15: { show: 'Babymouth_normal_sync', name: 'lips_1' }, 49: 'Babymouth_normal' },
};
const framed = { 16: hand.framing, 54: hand.resting };
const ducks = to(12.5, -69.8, 6.7);

const superb = (x: number, tilt: number, lift = 0) => to(x, -89, tilt, hands([-96, 14 - lift], [88, 16 - lift]));
strikes('bodyBabyBeautifulbothhands', {
  frames: 60,
  looks: { ...praises, ...both('Hand', framed) },
  steps: { 10: ducks, 22: superb(-19.4, -8.3, 8), 30: superb(-10, 3), 39: superb(-19.4, -8.3, 8), 49: superb(-16, -5) },
  scripts: voice('superbSND', [22], 'Superb_Frondisel'),
});

const perfect = (x: number, tilt: number) =>
  to(x, -84.5, tilt, hands([-124, 20], [57, 97]), { leftFoot: [-23, 205.5, 30] });
strikes('bodyBabyBeautifulexpression', {
  frames: 59,
  looks: { ...praises, rightHand: framed },
  steps: {
    10: ducks,
    22: perfect(-54.9, -16.7),
    30: perfect(-46, -8),
    39: perfect(-54.9, -16.7),
    49: perfect(-52, -14),
  },
  scripts: voice('perfectSND', [22], 'Perfect_Frondisel'),
});
