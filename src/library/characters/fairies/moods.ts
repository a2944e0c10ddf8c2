// How fairies wait: each feeling is a posture of her own, held for as long as it lasts, with one breath in it that goes round
// and round.
//
//   clip('Elisasad', inMood(zazor, zazors.worries, { looks: sadZazor, breath: [11, 22, { head: { turn: 2.8, y: -1 } }] }));
import type { Plan } from '../../../kit/plan.ts';
import { type Act, heldAs, type Pose } from '../acting.ts';
import { type Build, type Part, pose, resting, still, sway } from '../rig.ts';

/** The same figure with her hands before all else: before her face, or in front of her chest. */
export const handsFirst = (build: Build): Build => {
  const parts = Object.entries(build);
  const isHand = ([name]: (typeof parts)[number]) => /hand|forearm/i.test(name);
  return Object.fromEntries([...parts.filter(isHand), ...parts.filter((part) => !isHand(part))]);
};

interface Mood {
  looks?: Readonly<Record<string, Part>>;
  /** The frames on which it is deepest and over, and what it moves. */
  breath: readonly [deepest: number, last: number, moved: Pose];
  /** How much of the posture she takes. */
  share?: number;
}

/** On the ground she leans about her feet, so half as far. */
export const grounded = ({ height: { body, ...height }, ...act }: Act): Act => ({
  ...act,
  height: { ...height, ...(body && { body: { ...body, turn: (body.turn ?? 0) / 2 } }) },
});

export function inMood(build: Build, act: Act | null, { looks = {}, breath, share = 1 }: Mood): Plan {
  const [deepest, last, moved] = breath;
  const posture = act ? resting(build, heldAs(build, grounded(act), share)) : build;
  const shape = typeof act?.hands === 'number' && build.leftHand ? still(act.hands) : null;
  return {
    layers: pose(
      posture,
      { ...(shape && { leftHand: shape, rightHand: shape }), ...looks },
      sway(deepest, last, Object.fromEntries(Object.entries(moved).filter(([part]) => build[part]))),
    ),
  };
}
