// How Tivvy comes by the hand mirror: it lies on its plate until her hand has closed round it. From the finger that has brought it
// to her, it glides into that hand.

import { tickLength } from '../../kit/clock.ts';
import { quadInOut, tween } from '../../kit/tween.ts';
import { putAside } from '../lifting.ts';
import type { Carry, Placed, Play } from '../story.ts';

const mirror = 'MirrorMC/mirror1/mirror11';
const [atPlate, besideHerFace] = [[655, 280] as const, [530, 250] as const];
/** Where her hand closes round it, and after how many ticks. */
const inHerHand: Placed = { x: 651, y: 285, scaleX: 1.15, scaleY: 1.15, turn: 0 };
const closes = 6;

function glidesIntoHerHand(level: Play, hung: Placed) {
  const image = Object.assign(level.find('Dmirror')!, hung);
  // Half a tick less, or rounding decides whether it is still seen when she has it.
  tween(level.time, image)
    .to(inHerHand, (closes - 0.5) * tickLength, quadInOut)
    .call(() => putAside(image));
}

export const takesMirror: Carry = {
  when: 'h_Dmirror',
  while: { MirrorMC: 'mirrorStop1' },
  // Nobody takes it away from under her hand.
  if: (level) => !level.stands({ tivvy: 'look_in_mirror' }),
  carry: mirror,
  as: { Dmirror: 0 },
  beckons: true,
  picked: { hand: 'give_mirror' },
  to: 'tivvy',
  send: { tivvy: 'look_in_mirror' },
  about: atPlate,
  also(level, { hung }) {
    if (hung) glidesIntoHerHand(level, hung);
    else level.happen({ show: mirror });
  },
  later: {
    ticks: closes,
    hide: mirror,
    about: besideHerFace,
    // When she has admired herself, she holds it over its plate and lets go.
    later: {
      ticks: 66 - closes,
      about: atPlate,
      later: { ticks: 23, next: '', back: mirror },
    },
  },
};
