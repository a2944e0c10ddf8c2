// An umbrella grows out of nowhere, so low that it can be seen whole, and comes down to Tivvy. She catches it, swings it out and
// in, and holds it beside her head. Then she dances with it, and the ice melts.

import { times } from '../../../../kit/list.ts';
import { feet, type Steps, stands, to } from '../../../characters/dancing.ts';
import { feltClips } from '../../../characters/feelings.ts';
import type { Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { paintedEyes } from '../../../characters/looks.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import type { At } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { again, goesOn, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { chucklesOnce, pointOf } from './dances.ts';
import { does } from './figure.ts';

/** It is always behind her head, and its stick beside it. */
const umbrella: Part = { show: 'umbrella1', mode: 'single', scale: 2.7, behind: 'leftBunch' };
/** Where the handle is straight: below and to the left of the picture's middle. */
const handle = { x: -37.7, y: 120 };
/** Her fist stands square on it. */
function carries(x: number, y: number, turn: number) {
  const place: At = [x, y, turn];
  const [gripX, gripY] = pointOf(x, y, turn, handle);
  const turned = turn + 116;
  const rightHand: At = [...pointOf(gripX, gripY, turned - 14, { x: 0, y: -14.3 }), turned];
  return { umbrella: place, rightHand };
}
const leans = feet([-92, 212], [-16, 212]);
const out = { ...leans, leftHand: [22, 92] } as const;
const besideHer = stands(carries(-150, -105, -18));
const farOut = to(-87.1, -76.6, -19.7, out, carries(-289.4, -45.9, -65.3));
const comesIn = to(-79.9, -78.8, -15.6, out, carries(-254.4, -78.1, -49.5));
/** On the way from half-way out, where she comes by from both sides, to where she stands under it. */
function comesUnder(share: number) {
  const way = (from: number, to: number) => from + (to - from) * share;
  return to(
    way(-41, 19.3),
    way(-73.3, -63.6),
    way(-4.5, 10.5),
    feet([way(-92, -37.1), way(212, 215.8)], [way(-16, 37.8), way(212, 215.8)]),
    carries(way(-181.2, -142), way(-68.6, -95), way(-44.1, -16)),
    both('Bunch', { turn: 0 }),
  );
}
const ticks = 5;
/** In either direction, tick by tick, so that her fist never leaves the handle. */
const under = (from: number, way: 'in' | 'out'): Steps =>
  Object.fromEntries(
    times(ticks + 1, (tick) => [from + tick, comesUnder((way === 'in' ? tick : ticks - tick) / ticks)]),
  );

clip('Eyefrontblinkmcopy', () => ({ layers: [{ show: feltClips('curious').eyes }], frames: 40 }));

does('bodyBabyUmbrellacopy', {
  frames: 46,
  looks: {
    eyes: { 11: { name: 'eyes_1', show: 'Eyefrontblinkmcopy' }, 25: { name: 'eyes', show: paintedEyes.ahead } },
    lips: { show: laughingMouth },
    umbrella,
    rightHand: { 16: hand.reaching, 24: hand.fist },
    leftHand: { 19: hand.dancing, 35: hand.resting },
  },
  steps: {
    0: stands({ umbrella: { at: [-222, -250, -40], scale: 0 } }),
    11: to(19.3, -63.6, 10.5, { umbrella: { at: [-226, -252, 4], scale: 2.7, ease: -0.5 } }),
    19: to(-77.5, -79.2, -13.5, out, { umbrella: [-240, -176, -22], rightHand: [-164.5, 62.7] }),
    23: to(-85, -77, -18.5, out, { umbrella: [-233.5, -113.1, -15.6], rightHand: [-167.7, 62.7] }),
    25: comesIn,
    30: farOut,
    ...under(34, 'in'),
    45: besideHer,
  },
  scripts: { 4: sounds('HouseLightAppear_Frondisel'), 45: goesOn('umbrella_dance') },
});

does('bodyBabyUmbrella', {
  frames: 50,
  labels: { playA: 16 },
  looks: {
    umbrella,
    rightHand: hand.fist,
    lips: { show: laughingMouth },
    leftHand: { 16: hand.dancing, 39: hand.resting },
  },
  steps: {
    0: besideHer,
    ...under(11, 'out'),
    19: to(-77.5, -79.2, -13.5, out, carries(-262.5, -67.5, -53.5)),
    24: farOut,
    29: comesIn,
    34: farOut,
    ...under(38, 'in'),
    49: besideHer,
  },
  scripts: {
    11: chucklesOnce,
    38: again('playA', 3),
  },
  done: (game) => game.umbrellaDanceDone(),
});

/** Somebody wakes in the ice, and nobody needs the umbrella any more. As soon as she lets go of it, it flies back to where it came
 * from. */
clip('umbrella flies off', {
  layers: [
    {
      show: 'umbrella1',
      mode: 'single',
      x: 489.6,
      y: 234.7,
      scale: 1.09,
      turn: -18,
      from: 1,
      to: 14,
      keys: { 4: { y: 212, turn: -15 }, 14: { x: 480, y: -190, turn: -6, ease: -0.5 } },
    },
  ],
  scripts: { 0: stopHere, 15: stopHere },
});
