// Tivvy on the floor of her room, from the front, in her nightdress and on bare feet: one labelled frame for each thing that
// she does there. She waits for the child, and she dances (dance.ts), to both sides by herself and then to each side when it
// is swiped.

import { shadows } from '../../../art/shadows.ts';
import type { Build } from '../../../characters/figure.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { inTivvysStates, type TivvysState } from '../../../characters/states.ts';
import { inOwnDress } from '../../../characters/tivvy.ts';
import { clip } from '../../../symbols.ts';

export const barefoot: Build = {
  ...inOwnDress,
  dress: { ...inOwnDress.dress, show: 'sleepingdressredgreen', x: 0, y: 99, scaleX: 1.32, scaleY: 1.1 },
  rightArm: { ...inOwnDress.rightArm, show: 'babyhand02sivless' },
  leftArm: { ...inOwnDress.leftArm, show: 'Babyhand01sivlessss' },
  rightFoot: { ...inOwnDress.rightFoot, start: 0 },
  leftFoot: { ...inOwnDress.leftFoot, start: 0 },
};

const waits = moodsOf(barefoot);
clip('bodyBabynormalclipcopy', () => waits.atEase());
clip('bodyBabyhappydressclipcopy2', () => waits.watching());
clip('Babytense', () => waits.tense());
clip('Babysob', () => ({ ...waits.sobbing(), frames: 25 }));

const states: readonly TivvysState[] = [
  { label: 'normal', show: 'bodyBabynormalclipcopy' },
  { label: 'watch', show: 'bodyBabyhappydressclipcopy2', sound: 'watchSND' },
  { label: 'tense', show: 'Babytense', sound: 'tenseSND' },
  { label: 'sob', show: 'Babysob', sound: 'sobbingSND' },
  {},
  { label: 'dance', show: 'tappinganicopy' },
  { label: 'danceRight', show: 'tappingani_towards_right' },
  { label: 'danceLeft', show: 'tappingani_towards_left' },
];
const names: Readonly<Record<string, string>> = {
  tappinganicopy: 'baby',
  tappingani_towards_right: 'baby_1',
  tappingani_towards_left: 'baby_2',
};

/** The room holds her by the middle of her body, her poses by the throat. */
const y = -50;
const onTheFloor = inTivvysStates(states, (show) => ({ name: names[show], y }));
clip('Mc_BabystandingSTEP01', {
  ...onTheFloor,
  // While she dances it moves with her.
  layers: [...onTheFloor.layers, { show: shadows.tivvy, y: 240 + y, to: 3 }],
});
