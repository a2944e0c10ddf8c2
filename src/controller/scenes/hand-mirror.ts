// How Tivvy comes by the hand mirror: it lies on its plate until her hand has closed round it. Or a finger has brought it to
// her, and from there it goes on into her hand.
import { tickLength } from '../../kit/clock.ts';
import { apart, type Point } from '../../kit/matrix.ts';
import { quadInOut, tween } from '../../kit/tween.ts';
import { putAside } from '../lifting.ts';
import type { Carry, Play } from '../story.ts';

const mirror = 'MirrorMC/mirror1/mirror11';
const [onPlate, besideHerFace] = [[655, 280] as const, [530, 250] as const];
/** How it is seen in her hand when that has closed round it, and after how many ticks. */
const inHerHand = { x: 523, y: 262, turn: -82, scaleX: 1.25, scaleY: 1.25 };
const closes = 8;
/** A finger that has gone less far has not brought it anywhere. */
const aDrag = 60;

export function takesMirror(): Carry {
  let brought: Point | null = null;
  const follow = (level: Play) => {
    const off = level.time.ticking(() => {
      if (!level.held) return off();
      const { image } = level.held;
      const hangs = image.toStage();
      brought = image.isShown && apart(hangs, level.find(mirror)!.toStage()) > aDrag ? hangs : null;
    });
  };
  const comesIntoHerHand = (level: Play, from: Point) => {
    const image = level.find('Dmirror')!.at(from.x, from.y);
    tween(level.time, image)
      .to(inHerHand, closes * tickLength, quadInOut)
      .call(() => putAside(image));
  };
  return {
    when: 'h_Dmirror',
    while: { MirrorMC: 'mirrorStop1' },
    // Nobody takes it away from under her hand.
    if: (level) => !/mirror/.test(level.find('tivvy')!.label),
    carry: mirror,
    as: { Dmirror: 0 },
    beckons: true,
    picked: { hand: 'give_mirror', also: follow },
    to: 'tivvy',
    also: (level) => {
      if (brought) comesIntoHerHand(level, brought);
      level.happen(
        brought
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
}
