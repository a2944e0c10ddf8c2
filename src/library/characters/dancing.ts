// How Tivvy dances: a step tells where her head is, and where a hand or a foot goes. Hips and body carry the head there and the
// other foot stands; her bunches, her skirt and her shadow follow by themselves.
//
//   does('bodyBabydance07', {
//     frames: 96,
//     steps: { 9: to(27, -66, 6, { rightFoot: [-12, 208] }), 21: to(74, -98, 18, hands([-60, -58], [150, 52])) },
//     done: (game) => game.danceStep1Done(),
//   });

import { between } from '../../kit/between.ts';
import { degrees } from '../../kit/matrix.ts';
import { shadows } from '../art/shadows.ts';
import type { Exact } from './act.ts';
import { type Acting, lastOf } from './acting.ts';
import { mirror, otherSide } from './acts.ts';
import type { Move } from './figure.ts';
import type { At } from './reach.ts';

export type Told = Exact[number][string];
export type Limbs = Readonly<Record<string, Told>>;
export type Step = Limbs & { readonly head: At; readonly rightFoot: Told; readonly leftFoot: Told };
export type Steps = Readonly<Record<number, Step>>;

/** Where her head is when she stands. */
const rest = { x: 0, y: -81.5 };
const spine = 206;

export const hands = (rightHand: At, leftHand: At) => ({ rightHand, leftHand });
export const feet = (rightFoot: At, leftFoot: At) => ({ rightFoot, leftFoot });
const onGround = feet([-37.1, 215.8], [37.8, 215.8]);

/** Her head is there, tilted so far; what else she does is told by `limbs`. */
export function to(x: number, y: number, tilt: number, ...limbs: readonly Limbs[]): Step {
  const [aside, down] = [x - rest.x, y - rest.y];
  return {
    hips: { x: aside * 0.4, y: down * 0.85 },
    body: { turn: degrees((aside * 0.6) / spine) },
    ...Object.assign({}, onGround, ...limbs),
    head: [x, y, tilt],
  };
}
/** Upright, as before the dance and after it. */
export const stands = (...limbs: readonly Limbs[]): Step => to(rest.x, rest.y, 0, ...limbs);

/** The same step somewhere else on the stage. */
export const aside = (way: number, step: Step): Step =>
  Object.fromEntries(
    Object.entries(step).map(([part, told]): [string, Told] => {
      if (part === 'hips') return [part, { ...told, x: ((told as Move).x ?? 0) + way }];
      if ('length' in told) return [part, [told[0] + way, ...told.slice(1)] as unknown as At];
      return [part, told];
    }),
  ) as Step;

/** How her right hand and foot are turned at rest, and her left ones are not. */
const restingTurns: Readonly<Record<string, number>> = { Hand: 14, Foot: 22 };
/** The same step towards the other side. */
export const turnedOver = (step: Step): Step =>
  Object.fromEntries(
    Object.entries(step).flatMap(([part, told]): [string, Told][] => {
      if (!('length' in told)) return Object.entries(mirror({ [part]: told }));
      const [x, y, turn] = told;
      const place: At = turn === undefined ? [-x, y] : [-x, y, (restingTurns[part.slice(-4)] ?? 0) - turn];
      return [[otherSide(part), place]];
    }),
  ) as Step;

export const placeOf = (told: Told): At => ('length' in told ? told : told.at!);

/** A hand that is flung out comes towards us. */
function size(part: string, told: Told, { head: [x, y], hips }: Step): Move {
  if (!part.endsWith('Hand') || !('length' in told)) return {};
  const { x: hip = 0 } = hips as Move;
  const shoulder = { x: hip + (x - hip) / 3 + (part === 'rightHand' ? -37 : 37), y: 45 + (y - rest.y) * 0.9 };
  const far = Math.hypot(told[0] - shoulder.x, told[1] - shoulder.y);
  return { scale: between(1, 1 + (far - 80) / 200, 1.25) };
}

/** It lies between her feet, is as wide as she stands, and fades when she leaves the ground. */
function shadow({ rightFoot, leftFoot }: Step): Move {
  const [right, left] = [placeOf(rightFoot), placeOf(leftFoot)];
  const high = onGround.rightFoot[1] - Math.max(right[1], left[1]);
  const carries = right[1] - left[1] > 20 ? right[0] : left[1] - right[1] > 20 ? left[0] : (right[0] + left[0]) / 2;
  const size = between(0.55, 0.5 + Math.abs(left[0] - right[0]) / 150, 1.1) * between(0.6, 1 - high / 150, 1);
  return { x: carries, scaleX: size, scaleY: between(0.6, size, 1), opacity: between(0, 1 - high / 130, 1) };
}

/** What the steps tell, with all that follows: up she slows down, and down she falls faster and faster. */
function exactly(steps: Steps, last: number): Exact {
  const exact: Record<number, Record<string, Told>> = {};
  let [x, y] = steps[0]?.head ?? [rest.x, rest.y];
  for (const [at, step] of Object.entries(steps)) {
    const frame = Number(at);
    const [across, down] = [step.head[0] - x, step.head[1] - y];
    [x, y] = step.head;
    const swing = (share: number) => ({
      rightBunch: { turn: between(-22, (across * 0.8 + down * 1.2) * share, 60) },
      leftBunch: { turn: between(-60, (across * 0.8 - down * 1.2) * share, 22) },
      dress: { turn: between(-8, across * 0.16 * share, 8) },
    });
    const ease = between(-0.6, -down / 60, 0.6);
    const moved = Object.entries({ shadow: shadow(step), ...step }).map(([part, told]): [string, Told] => [
      part,
      { ease, ...size(part, told, step), ...('length' in told ? { at: told } : told) },
    ]);
    exact[frame] = { ...exact[frame], ...swing(frame < last ? 1 : 0), ...Object.fromEntries(moved) };
    // What hangs on her is late, and swings on when she has arrived.
    if (frame + 4 < last) exact[frame + 4] = { ...exact[frame + 4], ...swing(-0.4) };
  }
  return exact;
}

/** The same dance as somebody who acts tells it. */
export const danced = (steps: Steps, { looks, ...told }: Acting): Acting => ({
  ...told,
  looks: { shadow: { show: shadows.tivvy, x: 0.7, y: 235.4, behind: 'hips' }, ...looks },
  exact: exactly(steps, lastOf(told)),
});

/** How wide she is after so many turns about herself. They are so quick that she need not get thin. */
export function widthAfter(turns: number) {
  const seen = Math.cos(2 * Math.PI * turns);
  return Math.sign(seen) * (0.8 + 0.2 * Math.abs(seen));
}
