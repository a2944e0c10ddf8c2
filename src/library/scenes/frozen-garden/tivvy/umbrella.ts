// An umbrella comes down to Tivvy out of nowhere. She catches it, swings it out and in, and rests it on her shoulder. Then she
// dances with it, and the ice melts.

import { feet, stands, to } from '../../../characters/dancing.ts';
import { feltClips } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import type { At } from '../../../characters/reach.ts';
import { both, type Part } from '../../../characters/rig.ts';
import { again, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { chucklesOnce, pointOf } from './dances.ts';
import { does } from './figure.ts';

/** She swings it before her, and rests it behind her head. */
const umbrella = (before: Part['shows'], behind: Part['shows']): Record<string, Part> => {
  const part: Part = { show: 'umbrella1', mode: 'single', scale: 2.7 };
  return { umbrella: { ...part, shows: before }, umbrellaBehind: { ...part, behind: 'leftBunch', shows: behind } };
};
/** Below and to the left of the picture's middle. */
const handle = { x: -45.6, y: 154.4 };
const carries = (x: number, y: number, turn: number): Record<'umbrella' | 'umbrellaBehind' | 'rightHand', At> => ({
  umbrella: [x, y, turn],
  umbrellaBehind: [x, y, turn],
  rightHand: pointOf(x, y, turn, handle),
});
const leans = feet([-92, 212], [-16, 212]);
const out = { ...leans, leftHand: [22, 92] } as const;
const onShoulder = stands(carries(-38.6, -57.1, -30.7));
const ducks = to(19.3, -63.6, 10.5, carries(-18.6, -51.7, -23.4));
const farOut = to(-87.1, -76.6, -19.7, out, carries(-289.4, -45.9, -65.3));
const comesIn = to(-79.9, -78.8, -15.6, out, carries(-254.4, -78.1, -49.5));
/** She comes by here from both sides, and dances on from here. */
const halfWay = to(-41, -73.3, -4.5, leans, carries(-181.2, -68.6, -44.1), both('Bunch', { turn: 0 }));

clip('Eyefrontblinkmcopy', () => ({ layers: [{ show: feltClips('curious').eyes }], frames: 40 }));

does('bodyBabyUmbrellacopy', {
  frames: 46,
  looks: {
    eyes: { 11: { name: 'eyes_1', show: 'Eyefrontblinkmcopy' }, 25: { name: 'eyes', show: 'Eyefrontblinkm' } },
    lips: { show: 'Babymouthnormal5' },
    ...umbrella({ 35: null }, { 0: null, 35: {} }),
    rightHand: { 16: hand.reaching, 24: hand.fist },
    leftHand: { 19: hand.dancing, 35: hand.resting },
  },
  steps: {
    0: stands({ umbrella: [-181.2, -792.4, -14.1] }),
    11: to(19.3, -63.6, 10.5, { umbrella: [-193, -637, -14.5] }),
    19: to(-77.5, -79.2, -13.5, out, { umbrella: [-216.9, -329.3, -15], rightHand: [-164.5, 62.7] }),
    23: to(-85, -77, -18.5, out, { umbrella: [-233.5, -113.1, -15.6], rightHand: [-167.7, 62.7] }),
    25: comesIn,
    30: farOut,
    34: halfWay,
    39: ducks,
    45: onShoulder,
  },
  scripts: { 4: sounds('HouseLightAppear_Frondisel'), 45: goesOn('umbrella_dance') },
});

does('bodyBabyUmbrella', {
  frames: 50,
  labels: { playA: 16 },
  looks: {
    ...umbrella({ 0: null, 16: {}, 39: null }, { 16: null, 39: {} }),
    rightHand: hand.fist,
    lips: { show: 'Babymouthnormal5' },
    leftHand: { 16: hand.dancing, 39: hand.resting },
  },
  steps: {
    0: onShoulder,
    11: ducks,
    16: halfWay,
    19: to(-77.5, -79.2, -13.5, out, carries(-262.5, -67.5, -53.5)),
    24: farOut,
    29: comesIn,
    34: farOut,
    38: halfWay,
    43: ducks,
    49: onShoulder,
  },
  scripts: {
    11: chucklesOnce,
    38: again('playA', 3),
  },
  done: (game) => game.umbrellaDanceDone(),
});
