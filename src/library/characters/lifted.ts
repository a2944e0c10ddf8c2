// Tivvy hangs on the finger of whoever carries her: her head sinks between her shoulders, her legs dangle, and she kicks with one
// after the other. Her clips there have one frame each; all this goes on in rounds of it.

import type { Plan } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { type Build, type Looks, type Moves, still } from './figure.ts';
import { limbOf } from './limbs.ts';
import { both, pose } from './rig.ts';
import { inOwnDress } from './tivvy.ts';

/** Her legs are long, her knees a little apart, and her toes point down and inwards. */
const hangs = {
  ...both('Thigh', { turn: 13 }),
  ...both('Leg', { turn: -9, scaleY: 1.3 }),
  ...both('Foot', { turn: -26, scaleY: 1.42 }),
};
/** Up comes a knee, out goes the foot, and her skirt swings after it. */
const kicks = (side: 'right' | 'left', far: number): Moves[number] => {
  const out = side === 'right' ? far : -far;
  return {
    ...hangs,
    [`${side}Thigh`]: { turn: out * 37 },
    [`${side}Leg`]: { turn: out * 21, scaleY: 0.75 },
    [`${side}Foot`]: { turn: out * 24, scaleY: 1.17 },
  };
};

/** One leg always hangs, or she would be taken for smaller while she kicks. */
const legs: Moves = {
  0: hangs,
  5: kicks('right', 1),
  12: hangs,
  17: kicks('left', 1),
  24: hangs,
  29: kicks('right', 0.8),
  36: hangs,
  48: hangs,
};
const skirt: Moves = {
  0: { dress: { turn: 0 } },
  7: { dress: { turn: 5 } },
  19: { dress: { turn: -5 } },
  31: { dress: { turn: 4 } },
  40: { dress: { turn: -1.5 } },
  48: { dress: { turn: 0 } },
};

export const dangles = (build: Build, looks: Looks = {}, ...moves: readonly Moves[]): Plan => ({
  frames: 1,
  rounds: 48,
  layers: pose(build, looks, ...moves, legs, ...(build.dress ? [skirt] : [])),
});

// Where she always wears the same, her legs hang below a picture of all the rest.

const ownLegs = Object.fromEntries(Object.entries(inOwnDress).filter(([part]) => limbOf(part) === 'stand'));
export const legsInShoes = 'danglingLegs';
export const bareLegs = 'danglingBareLegs';
clip(legsInShoes, () => dangles(ownLegs));
clip(bareLegs, () => dangles(ownLegs, both('Foot', still())));
