// The fairies' hands: the clips that place them choose one by its frame. All of a set are drawn about the same wrist.

import type { Layer } from '../../../kit/plan.ts';
import { alike } from '../../album.ts';
import { crowns } from '../../art/crowns.ts';
import { handWithPiccolo } from '../../art/fairies.ts';
import { clip } from '../../symbols.ts';
import { still } from '../figure.ts';
import { atRim } from '../hands.ts';

/** Zaveda's and Zazor's. */
export const fairyHand = { hanging: 0, laidOn: 2, open: 3, pointing: 4, giving: 9 };
const front = { x: -17.8, y: -17.1, scale: 0.3 };
clip('jhandcopy', {
  pages: {
    ...alike(front, ['_205', null, '_467', '_210___h', null, '_205', null, null, null, '_212___h', null]),
    4: { ...front, show: 'Handaag', scale: 0.121 },
  },
});

/** Dazoz's: free, carrying somebody, and with the piccolo. */
const round: Layer = { show: '_224', x: -16, y: -16, scale: 0.3 };
const piccolo: Layer = { show: handWithPiccolo, x: 2.6, y: 0.7, scale: 0.63, skewX: -11.5, skewY: 168.5 };
clip('jhandewe', {
  pages: {
    ...alike({ x: -14.8, y: -16.5, scale: 0.3 }, ['_226', '_569']),
    2: [round, piccolo],
  },
});
/** It closes round the piccolo that she draws from her belt. */
clip('hand that draws a piccolo', { layers: [round] });

/** Duvad's, two of them with her crown. She holds a rim as Tivvy does. */
export const duvadsHand = {
  hanging: { show: 'kpam', ...still() },
  behindRim: "duvad's hand behind a rim",
  thumb: "duvad's thumb over a rim",
};
const small = { x: -24.3, y: -23.1, scale: 0.3 };
const crown = { show: crowns.worn, x: 2, y: 8, scale: 0.166 };
clip('kpam', {
  pages: {
    ...alike(small, ['_197', null]),
    3: { show: '_80', x: -10, y: -16, scale: 0.185, turn: -4.2 },
    4: [
      { show: '_636', x: -12, y: -16, scale: 0.3, turn: -3.8 },
      { ...crown, turn: 88.7 },
    ],
    5: [
      { ...small, show: '_580' },
      { ...crown, skewX: -89.7, skewY: 90.3 },
    ],
    6: { ...small, show: '_582' },
  },
});

for (const piece of ['behindRim', 'thumb'] as const) {
  const wrist = { x: -4.8, y: -14.1, pivotX: 6.3, pivotY: -14.2 };
  clip(duvadsHand[piece], { layers: [{ show: atRim[piece], ...wrist, scale: 0.68 }] });
}

/** Vir's, from the side. */
const slender = { x: -24.2, y: -20.8, scale: 0.3 };
clip('vinapam', { pages: alike(slender, { 0: '_591', 1: '_607', 2: null, 8: '_611', 9: null }) });

/** Zir's, hanging and raised; the first is for the arm on the right of the screen. */
const wristUp = { x: -10, y: -10, scale: 0.3 };
clip('dsdsdwwe', { pages: alike(wristUp, ['_627', '_629']) });
clip('rtrthhyn', { pages: alike({ ...wristUp, x: 10, skewY: 180 }, ['_627', '_629']) });
