// How Tivvy dances: a step tells where her head is, and where a hand or a foot goes. Hips and body carry the head there, the
// other foot stands, and her bunches and her skirt swing after her.
//
//   dances(dressed, {
//     frames: 96,
//     steps: { 9: to(27, -66, 6, { rightFoot: at(-12, 208) }), 21: to(74, -98, 18, { rightFoot: at(-76, 140) }) },
//     done: (game) => game.danceStep1Done(),
//   })

import type { Plan } from '../../kit/plan.ts';
import { type Acting, acting, type Exact } from './acting.ts';
import type { Build, Move } from './rig.ts';

type Told = Exact[number];
type Step = Readonly<Record<string, Told[string]>> & { readonly head: { at: readonly [number, number, number] } };

export const at = (x: number, y: number, turn?: number, more: Move = {}): Told[string] => ({
  at: turn === undefined ? [x, y] : [x, y, turn],
  ...more,
});

/** Where head and hips are when she stands. */
const rest = { x: 0, y: -81.5 };
const spine = 206;
const feet = { rightFoot: at(-37.1, 215.8), leftFoot: at(37.8, 215.8) };

/** Her head is there, tilted so far; what else she does is told by `limbs`. */
export function to(x: number, y: number, tilt: number, limbs: Told = {}): Step {
  const [aside, down] = [x - rest.x, y - rest.y];
  return {
    hips: { x: aside * 0.4, y: down * 0.85 },
    body: { turn: ((aside * 0.6) / spine) * (180 / Math.PI) },
    ...feet,
    ...limbs,
    head: { at: [x, y, tilt] },
  };
}

const within = (most: number, value: number) => Math.max(-most, Math.min(most, value));

/** What hangs on her is late, and swings on when she has arrived. */
function trailing(steps: Readonly<Record<number, Step>>, last: number): Exact {
  const told: Record<number, Told> = {};
  let before: readonly number[] = steps[0]?.head.at ?? [rest.x, rest.y];
  for (const [frame, { head }] of Object.entries(steps)) {
    const [aside, down] = [head.at[0] - before[0]!, head.at[1] - before[1]!];
    before = head.at;
    const swing = (share: number): Told => ({
      rightBunch: { turn: within(70, (aside * 0.8 + down * 1.2) * share) },
      leftBunch: { turn: within(70, (aside * 0.8 - down * 1.2) * share) },
      dress: { turn: within(8, aside * 0.16 * share) },
    });
    for (const [later, share] of [
      [0, 1],
      [4, -0.4],
    ] as const) {
      const then = Number(frame) + later;
      if (then < last) told[then] = swing(share);
    }
  }
  return told;
}

interface Dance extends Omit<Acting, 'acts' | 'exact'> {
  steps: Readonly<Record<number, Step>>;
}

export function dances(build: Build, { steps, looks, ...plan }: Dance): Plan {
  const swings = trailing(steps, plan.frames - 1);
  const frames = new Set([...Object.keys(steps), ...Object.keys(swings)].map(Number));
  return acting(build, {
    ...plan,
    acts: [],
    looks: { shadow: { show: 'SHADOW22', x: 0.7, y: 235.4, behind: 'hips' }, ...looks },
    exact: Object.fromEntries([...frames].map((frame) => [frame, { ...swings[frame], ...steps[frame] }])),
  });
}
