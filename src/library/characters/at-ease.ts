// What Tivvy does while nobody needs her. She dreams of ballet, and waits as a little dancer does: she tries a foot, swings
// her skirt, sinks into her knees. Each of these is an act like those in acts.ts, and they come by turns:
//
//   clip('bodyBabynormal_step3', () => ({ ...byTurns(dressed, idles), frames: 25 }));

import type { Plan } from '../../kit/plan.ts';
import type { Act } from './act.ts';
import { acting } from './acting.ts';
import { arm, bunches, face, leg } from './acts.ts';
import type { Build, Looks } from './figure.ts';
import { hand } from './hands.ts';

/** All of her weight is on one leg; the other foot is stretched out and drawn in again. */
const triesHerFoot: Act = {
  takes: [5, 9, 14],
  hands: [hand.dancing, hand.resting],
  // Both feet stand until she leans over.
  before: { hips: {}, ...leg('right', 0, [0]), ...leg('left', 0, [0]) },
  holds: {
    away: 14,
    back: 14,
    by: {
      hips: { x: 12, y: 3 },
      body: { turn: -4 },
      head: { turn: -4 },
      ...leg('right', 14, [25, 1.1], { x: -16, y: -3, turn: 18 }),
      ...leg('left', 2, [27], { x: -12, y: 0, turn: 6 }),
    },
  },
  height: {
    hips: { x: 14, y: 1 },
    body: { turn: -5 },
    dress: { turn: 3 },
    head: { turn: -9 },
    ...face(-3, 2),
    ...bunches(-4, -12),
    ...arm('right', [-11], [79], [79, 1.2]),
    ...arm('left', [-29], [33], [33]),
    ...leg('right', 7, [39, 1.31], { x: -29, y: -2, turn: 24 }),
    ...leg('left', 9, [26], { x: -12, y: 0, turn: 6 }),
  },
};

export const handsBehind: Act = {
  takes: [2, 5, 6],
  behind: ['rightForearm', 'rightHand', 'leftForearm', 'leftHand'],
  height: { ...arm('right', [10], [-55], [-55]), ...arm('left', [-10], [55], [55]) },
};

/** Hands behind her back, she rocks from one foot to the other. */
export const rocks: Act = {
  ...handsBehind,
  takes: [7, 9, 14],
  hands: hand.resting,
  before: { ...arm('right', [20], [34], [34]), ...arm('left', [-20], [-34], [-34]) },
  holds: {
    away: 16,
    back: 16,
    by: {
      hips: { x: 8 },
      body: { turn: -4 },
      head: { turn: -7 },
      dress: { turn: -5 },
      ...bunches(8, -6),
      ...leg('right', 1, [1], { x: 6, y: 0, turn: -10 }),
      ...leg('left', 6, [24], { x: -16, y: -1, turn: 16 }),
    },
  },
  height: {
    ...handsBehind.height,
    hips: { x: -8 },
    body: { turn: 5, scaleY: 1.03 },
    dress: { turn: 5 },
    head: { turn: 8 },
    ...bunches(6, -8),
    ...leg('right', -2, [-14], { x: 6, y: 0, turn: -10 }),
    ...leg('left', -4, [11], { x: -16, y: -1, turn: 16 }),
  },
};

/** She takes her skirt at both sides and swings it. */
export const swingsHerSkirt: Act = {
  takes: [5, 9, 14],
  hands: hand.fist,
  holds: {
    away: 12,
    back: 12,
    by: {
      body: { turn: 3 },
      dress: { turn: -6, flare: 0.3 },
      head: { turn: 5 },
      ...bunches(10, -4),
      ...arm('right', [7], [30], [30, 1.2]),
      ...arm('left', [17, 1.05], [-36, 1.03], [-36, 1.2]),
    },
  },
  height: {
    hips: { x: 6, y: 2 },
    body: { turn: -3 },
    dress: { turn: 6, flare: 0.3 },
    head: { turn: -7 },
    ...face(0, -3),
    ...bunches(4, -10),
    ...arm('right', [-11], [35], [35, 1.2]),
    ...arm('left', [13, 1.05], [-40, 1.04], [-40, 1.2]),
    ...leg('right', 3, [-24], { x: 24, y: -4, turn: -14 }),
    ...leg('left', -2, [19], { x: -10, y: 0, turn: 4 }),
  },
};

/** Heels together, arms round before her skirt: a small plié. */
export const sinksIntoHerKnees: Act = {
  takes: [5, 9, 14],
  hands: hand.dancing,
  holds: {
    away: 16,
    back: 16,
    by: {
      hips: { y: 2 },
      ...arm('right', [-4], [-50], [-50, 1.2]),
      ...arm('left', [10], [49], [49, 1.2]),
      ...leg('right', 2, [-18], { x: 15, y: 0, turn: -8 }),
      ...leg('left', -2, [19], { x: -16, y: 0, turn: 8 }),
    },
  },
  height: {
    hips: { y: 12 },
    head: { turn: 4 },
    ...face(0, 2),
    ...bunches(-8, 8),
    ...arm('right', [-16], [-47], [-47, 1.2]),
    ...arm('left', [22], [45], [45, 1.2]),
    ...leg('right', 24, [-26], { x: 15, y: 0, turn: -8 }),
    ...leg('left', -24, [28], { x: -16, y: 0, turn: 8 }),
  },
};

/** Her hands hold each other before her skirt, and one knee gives. */
const foldsHerHands: Act = {
  takes: [5, 9, 14],
  hands: hand.resting,
  holds: { by: 0.16, away: 14, back: 14 },
  height: {
    hips: { x: 4, y: 2 },
    head: { turn: -4 },
    ...bunches(-3, -5),
    ...arm('right', [-20], [-46], [-46, 1.2]),
    ...arm('left', [42], [39], [39, 1.2]),
    ...leg('right', 5, [-13], { x: 13, y: 0, turn: -8 }),
    ...leg('left', -4, [27], { x: -18, y: -3, turn: 16 }),
  },
};

/** While she listens or looks at something, which may be sad. */
export const quietIdles: readonly Act[] = [foldsHerHands, rocks];
const livelyIdles: readonly Act[] = [swingsHerSkirt, sinksIntoHerKnees, triesHerFoot];
export const idles: readonly Act[] = [...livelyIdles, ...quietIdles];

/** A breath is that long, and each act takes so many of them. */
const breath = 25;
const rounds = 3;

/** One act after the other, each of them from rest to rest. */
export function byTurns(build: Build, acts: readonly Act[], looks: Looks = {}): Plan {
  const ticks = rounds * breath;
  return acting(build, {
    frames: breath,
    rounds,
    byTurns: { count: acts.length, lively: acts.filter((act) => livelyIdles.includes(act)).length },
    looks,
    legsToo: true,
    acts: acts.map((act, index) => [
      act,
      index * ticks + act.takes[0] + act.takes[1],
      (index + 1) * ticks - act.takes[2] - 1,
    ]),
  });
}
