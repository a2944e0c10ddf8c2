// Fairies stand in one piece from their shoulders to their feet, and in the air their legs swing: whoever takes off or lands
// is built both ways in one clip.
//
//   const { takesOff, lands } = leaping(zir, zirFlying, zirs);
//   clip('J_normal0411', takesOff({ crouches: 7, until: 15, inTheAir: zirs.rests.height }));
import type { Plan } from '../../../kit/plan.ts';
import type { Pose } from '../act.ts';
import { heldAs } from '../act-moves.ts';
import type { Build, Moves, Part } from '../figure.ts';
import { both, pose } from '../rig.ts';
import { arms, type Manner } from './acts.ts';
import { grounded } from './moods.ts';

type Span = Pick<Part, 'from' | 'to'>;

/** What hangs under her, and what she wears there. */
const below = /body|skirt|hip|leg|foot|thigh/i;

/** Her flying build, in one piece while she is on the ground. */
export function changing(standing: Build, flying: Build, onTheGround: Span, inTheAir: Span): Build {
  const parts: Record<string, Part> = {};
  for (const [name, part] of Object.entries(flying)) {
    if (name === 'body') parts.gown = { ...standing.body, ...onTheGround };
    parts[name] = below.test(name) ? { ...part, ...inTheAir } : part;
  }
  return { ...parts, ...(standing.shadow && { shadow: standing.shadow }) };
}

interface Leap {
  /** When she is lowest, and when she is in the air or stands again. */
  crouches: number;
  until: number;
  inTheAir: Pose;
  looks?: Readonly<Record<string, Part>>;
  /** How her shadow goes or comes, if not all the while. */
  shadow?: Moves;
  /** What her arms do all the while, if she holds something. */
  holds?: Pose;
  /** What she does on the ground before she takes off, or some frames after she has landed, if she does not rest there. */
  does?: Pose;
}

const knees: Pose = { body: { y: 5, scaleY: 0.97 }, head: { turn: -4.7, y: 9 } };
const upright: Pose = { body: {}, gown: {}, head: {} };
const armsDown = arms([-6, 31.5], [6, -31.5]);
const gone = { shadow: { scale: 0.69, opacity: 0 } };
const there = { shadow: {} };

/** On the ground she begins and ends as she rests there. */
export function leaping(standing: Build, flying: Build, { rests }: Manner) {
  const stands = heldAs(standing, grounded(standing, rests));
  // Her arms ride on what she wears in the air, which has to lean with her gown.
  const worn = { body: { ...flying.body, joint: standing.body?.joint } };
  const still: Pose = {
    ...stands,
    ...(stands.body && { gown: stands.body, body: heldAs(worn, grounded(worn, rests)).body! }),
  };
  /** Whoever is quick about it goes on leaning, and leaves her arms where they are. */
  const low = (ticks: number): Pose =>
    ticks < 4
      ? { ...still, body: { ...still.body, y: (still.body?.y ?? 0) + 5, scaleY: 0.97 } }
      : { ...armsDown, ...knees };
  const hands = typeof rests.hands === 'number' && standing.leftHand ? both('Hand', { start: rests.hands }) : {};
  const tables = (moves: Moves, shadow: Moves) => (standing.shadow ? [moves, shadow] : [moves]);
  return {
    takesOff:
      ({ crouches, until, inTheAir, looks, shadow = { 0: there, [until]: gone }, does }: Leap) =>
      (): Plan => ({
        layers: pose(
          changing(standing, flying, { to: 0 }, { from: 1 }),
          { ...hands, ...looks },
          ...tables(
            { 0: does ? { ...upright, ...does } : still, [crouches]: low(crouches), [until]: inTheAir },
            shadow,
          ),
        ),
      }),
    lands:
      ({ crouches, until, inTheAir, looks, shadow = { 0: gone, [until]: there }, does, holds }: Leap) =>
      (): Plan => ({
        layers: pose(
          changing(standing, flying, { from: until }, { to: until - 1 }),
          { ...hands, ...looks },
          ...tables(
            {
              0: { ...inTheAir, ...holds },
              [crouches]: { ...low(until - crouches), ...holds },
              [until]: { ...still, ...holds },
              ...(does && { [until + 6]: { ...upright, ...does } }),
            },
            shadow,
          ),
        ),
      }),
  };
}
