// How Tivvy comes by the hand mirror: it lies on its plate until her hand has closed round it. Or a finger has brought it to
// her, and from there it goes on into her hand.

import { tickLength } from '../../kit/clock.ts';
import { quadInOut, tween } from '../../kit/tween.ts';
import { putAside } from '../lifting.ts';
import type { Carry, Placed, Play } from '../story.ts';

const mirror = 'MirrorMC/mirror1/mirror11';
const [onPlate, besideHerFace] = [[655, 280] as const, [530, 250] as const];
/** How it is seen in her hand when that has closed round it, and after how many ticks. */
const inHerHand = { x: 523, y: 262, turn: -82, scaleX: 1.25, scaleY: 1.25 };
const closes = 8;

/** From the finger. */
function comesIntoHerHand(level: Play, hung: Placed) {
  const image = Object.assign(level.find('Dmirror')!, hung);
  tween(level.time, image)
    .to(inHerHand, closes * tickLength, quadInOut)
    .call(() => putAside(image));
}

export const takesMirror: Carry = {
  when: 'h_Dmirror',
  while: { MirrorMC: 'mirrorStop1' },
  // Nobody takes it away from under her hand.
  if: (level) => !/mirror/.test(level.find('tivvy')!.label),
  carry: mirror,
  as: { Dmirror: 0 },
  beckons: true,
  picked: { hand: 'give_mirror' },
  to: 'tivvy',
  also: (level, { hung }) => {
    if (hung) comesIntoHerHand(level, hung);
    level.happen(
      hung
        ? { send: { tivvy: 'is_brought_mirror' }, about: besideHerFace }
        : { send: { tivvy: 'look_in_mirror' }, about: onPlate, show: mirror },
    );
  },
  later: {
    ticks: closes,
    hide: mirror,
    about: besideHerFace,
    // When she has admired herself, she holds it over its plate and lets go.
    later: {
      ticks: 66 - closes,
      about: onPlate,
      later: { ticks: 23, next: '', back: mirror },
    },
  },
};
