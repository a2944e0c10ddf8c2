// Fairies stand in one gown and fly in another, over legs that swing: whoever takes off or lands wears both in one clip.
//
//   const { takesOff, lands, hovers } = aloft({ standing: zir, flying: zirFlying, crouching, airborne });
//   clip('J_normal0411', takesOff(7, 15));
import type { Plan } from '../../../kit/plan.ts';
import { type Build, type Move, type Part, pose } from '../rig.ts';

type Pose = Readonly<Record<string, Move>>;
type Span = Pick<Part, 'from' | 'to'>;

/** What hangs under her, and what she wears there. */
const below = /body|skirt|hip|leg|foot|thigh|shin|shoe|skate/i;

/** Her flying build, with the gown in which she stands while she is on the ground. */
export function changing(standing: Build, flying: Build, onTheGround: Span, inTheAir: Span): Build {
  const parts: Record<string, Part> = {};
  for (const [name, part] of Object.entries(flying)) {
    if (name === 'body') parts.gown = { ...standing.body, ...onTheGround };
    parts[name] = below.test(name) ? { ...part, ...inTheAir } : part;
  }
  return { ...parts, ...(standing.shadow && { shadow: standing.shadow }) };
}

interface Flier {
  standing: Build;
  flying: Build;
  /** Before she leaves the ground, and when she has come down. */
  crouching: Pose;
  airborne: Pose;
  looks?: Readonly<Record<string, Part>>;
}

const gone = { scale: 0.69, opacity: 0 };

/** How she takes off, hovers and lands, from one pose to the next. */
export function aloft({ standing, flying, crouching, airborne, looks = {} }: Flier) {
  const shadow = (first: Move, last: number, then: Move) =>
    standing.shadow ? [{ 0: { shadow: first }, [last]: { shadow: then } }] : [];
  return {
    takesOff: (deepest: number, last: number, more: Readonly<Record<string, Part>> = {}): Plan => ({
      layers: pose(
        changing(standing, flying, { to: 0 }, { from: 1 }),
        { ...looks, ...more },
        { 0: {}, [deepest]: crouching, [last]: airborne },
        ...shadow({}, last, gone),
      ),
    }),
    lands: (deepest: number, last: number, more: Readonly<Record<string, Part>> = {}): Plan => ({
      layers: pose(
        changing(standing, flying, { from: last }, { to: last - 1 }),
        { ...looks, ...more },
        { 0: airborne, [deepest]: crouching, [last]: {} },
        ...shadow(gone, last, {}),
      ),
    }),
    /** `lifted` is what is different at the top. */
    hovers: (top: number, last: number, lifted: Pose): Plan => ({
      layers: pose(flying, looks, { 0: airborne, [top]: { ...airborne, ...lifted }, [last]: airborne }),
    }),
  };
}
