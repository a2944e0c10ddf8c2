// Six fairies, six bodies: how each of them rests in the air, speaks, listens, laughs, is worried and waits. acting.ts plays
// these tables in the lines that they say, feeling.ts holds them as moods.
//
//   Zaveda is a bowl, wide and open; Zazor a zigzag that cannot lie still; Dazoz a wave from toe to fingertip;
//   Zir an arrow, straight and quick; Duvad a bud that only peeps out; Vir a candle that hardly moves.
//
// Numbers are added to her rest; scales multiply it. Zaveda's and Zazor's left and right are their own. The others look to the
// left of the screen and have a near and a far arm.
import type { Act, Pose } from '../acting.ts';
import type { Move } from '../rig.ts';

export interface Manner {
  rests: Act;
  speaks: Act;
  listens: Act;
  laughs: Act;
  worries: Act;
  /** How far she moves while nothing happens: there and back, again and again. */
  waits: Pose;
}

/** How many ticks each of them takes from one thing to the next. */
export const pace = { zaveda: 9, zazor: 4, dazoz: 8, zir: 3, duvad: 8, vir: 7 } as const;

/** A part on both sides, her left one first. */
const sides = (part: string, left: number, right: number): Pose => ({
  [`left${part}`]: { turn: left },
  [`right${part}`]: { turn: right },
});
/** The near one and the far one. */
const depths = (part: string, near: number, far: number, more: Move = {}): Pose => ({
  [part]: { turn: near, ...more },
  [`far${part[0]!.toUpperCase()}${part.slice(1)}`]: { turn: far, ...more },
});

const open = 3;

/** Slow and soft, as if there was time for everybody. */
const inTime = { takes: [5, 13, 9], ease: 0.3, holds: { by: 0.12, away: 18, back: 18 } } as const;
export const zavedas: Manner = {
  waits: { body: { y: -0.4 }, face: { turn: 3.5 }, ...sides('Arm', -6, 6) },
  rests: {
    ...inTime,
    hands: open,
    height: {
      body: { y: 6, scaleX: 1.15 },
      face: { turn: 8, y: 14 },
      ...sides('Arm', -34, 34),
      ...sides('Forearm', -60, 60),
      ...sides('Hand', -100, 100),
      ...sides('Leg', 7, -5),
    },
  },
  /** One hand on her heart, the other gives. */
  speaks: {
    ...inTime,
    hands: open,
    height: { face: { turn: -7, y: 8 }, ...sides('Arm', -25, 36), ...sides('Forearm', 105, 90) },
  },
  /** Hands in her lap. */
  listens: {
    ...inTime,
    hands: open,
    height: {
      body: { turn: -8, y: 8, scaleX: 1.15 },
      face: { turn: -22, y: 18 },
      ...sides('Arm', -18, 8),
      ...sides('Forearm', 56, -66),
      ...sides('Leg', -2, -12),
    },
  },
  /** Holding her belly. */
  laughs: {
    ...inTime,
    hands: open,
    height: {
      body: { turn: 12, scaleX: 1.18 },
      face: { turn: 22 },
      ...sides('Arm', -30, 50),
      ...sides('Forearm', 115, -46),
      ...sides('Leg', 26, 14),
    },
  },
  /** A hand on her cheek. */
  worries: {
    ...inTime,
    hands: open,
    height: { face: { turn: 12, y: 9 }, ...sides('Arm', -8, 12), ...sides('Forearm', -188, -88) },
  },
};

/** Too fast and too far, and back at once. */
const inLeaps = { takes: [3, 5, 5], ease: 1, holds: { by: 0.16, away: 3, back: 6 } } as const;
export const zazors: Manner = {
  /** She bounces. */
  waits: { body: { y: -6, ease: 1 }, face: { turn: 5 }, ...sides('Arm', -8, 8), ...sides('Forearm', -14, 14) },
  rests: {
    ...inLeaps,
    hands: open,
    height: {
      body: { turn: 14 },
      face: { turn: -22 },
      ...sides('Arm', -45, 70),
      ...sides('Forearm', -160, 35),
      ...sides('Leg', -50, 20),
    },
  },
  /** Both hands up. */
  speaks: {
    ...inLeaps,
    hands: open,
    height: {
      body: { turn: -8 },
      face: { turn: 16 },
      ...sides('Arm', -50, 50),
      ...sides('Forearm', -130, 165),
      ...sides('Leg', -15, 40),
    },
  },
  /** A hand at her ear. */
  listens: {
    ...inLeaps,
    hands: open,
    height: {
      face: { turn: -26 },
      ...sides('Arm', -70, 56),
      ...sides('Forearm', -190, -50),
      ...sides('Leg', -30, -20),
    },
  },
  /** A star. */
  laughs: {
    ...inLeaps,
    hands: open,
    height: {
      body: { turn: -10 },
      face: { turn: 16 },
      ...sides('Arm', -85, 85),
      ...sides('Forearm', -135, 130),
      ...sides('Leg', -46, 46),
    },
  },
  /** Holding on to her bunches. */
  worries: {
    ...inLeaps,
    hands: open,
    height: {
      face: { turn: 12, y: 6 },
      ...sides('Arm', -30, 30),
      ...sides('Forearm', -165, 165),
      ...sides('Leg', 8, 2),
    },
  },
};

/** Never still: what hangs comes after what carries it. */
const inWaves = { takes: [6, 14, 12], ease: 0.2, holds: { by: 0.25, away: 16, back: 16 } } as const;
const wave = (
  body: number,
  skirt: number,
  face: Move,
  [arm, farArm]: readonly [number, number],
  [forearm, farForearm]: readonly [number, number],
  [leg, farLeg]: readonly [number, number] = [0, 0],
): Pose => ({
  body: { turn: body },
  skirt: { turn: skirt },
  face,
  ...depths('arm', arm, farArm),
  ...depths('forearm', forearm, farForearm),
  hand: { turn: forearm + 55 },
  ...depths('leg', leg, farLeg),
  ...depths('foot', leg - 42, farLeg - 42),
});
export const dazozs: Manner = {
  waits: { body: { turn: -2.4 }, face: { turn: 4 }, ...depths('arm', -6, -5) },
  rests: { ...inWaves, height: wave(20, 4, { turn: -12 }, [-100, 5], [-125, 25], [-35, -20]) },
  /** Her piccolo draws what she says. */
  speaks: { ...inWaves, height: wave(-12, 0, { turn: 10 }, [-45, 92], [-80, 118], [26, 38]) },
  listens: { ...inWaves, height: wave(0, 0, { turn: 24 }, [-20, 20], [-40, 20]) },
  laughs: { ...inWaves, height: wave(24, 0, { turn: 20 }, [-85, 80], [-125, 120]) },
  worries: {
    ...inWaves,
    height: { ...wave(18, 10, { turn: -24, x: 6, y: 12 }, [4, 16], [14, 0], [0, 4]), hand: { turn: 20 } },
  },
};

/** There, or there: nothing in between. */
const atOnce = { takes: [0, 3, 3], ease: 0 } as const;
const arrow = (
  body: number,
  face: number,
  [arm, farArm]: readonly [number, number],
  [leg, farLeg]: readonly [number, number],
): Pose => ({
  body: { turn: body },
  face: { turn: face },
  ...depths('arm', arm, farArm),
  ...depths('forearm', arm - 6, farArm + 4),
  ...depths('leg', leg, farLeg),
  ...depths('foot', leg - 66, farLeg - 66),
});
export const zirs: Manner = {
  waits: { body: { y: -1 }, face: { turn: 3.7 }, ...depths('arm', 1.2, -0.9) },
  rests: { ...atOnce, height: arrow(-28, -5, [-50, 0], [-30, -28]) },
  /** She points. */
  speaks: { ...atOnce, height: arrow(-12, 4, [-28, 105], [-36, -10]) },
  listens: { ...atOnce, height: arrow(-6, -14, [0, -24], [-4, -4]) },
  laughs: { ...atOnce, height: arrow(-30, -6, [-76, 50], [-74, -50]) },
  worries: { ...atOnce, height: arrow(18, 0, [28, 0], [18, 18]) },
};

/** Out slowly, back at once. */
const shyly = { takes: [0, 14, 6], ease: 1, holds: { by: 0.2, away: 24, back: 12 } } as const;
export const duvads: Manner = {
  /** She looks down and peeps up again. */
  waits: { body: { y: -0.3 }, head: { turn: 2, y: 1 }, ...depths('arm', -2, 2), wings: { y: -0.6 } },
  rests: {
    ...shyly,
    height: {
      body: { turn: -7 },
      head: { turn: -18, y: 13 },
      ...depths('arm', 12, -12, { y: -4 }),
      ...depths('forearm', 138, -138),
      legs: { turn: 12, y: -5 },
      wings: { scale: 0.7 },
    },
  },
  /** One hand dares to come out. */
  speaks: {
    ...shyly,
    height: {
      head: { turn: -6, y: 7 },
      ...depths('arm', 12, 6, { y: -3 }),
      ...depths('forearm', 138, 130),
      wings: { scale: 0.8 },
    },
  },
  listens: {
    ...shyly,
    height: {
      body: { turn: 4 },
      head: { turn: 18, y: 9 },
      ...depths('arm', 16, -16),
      ...depths('forearm', 66, -66),
      wings: { scale: 0.75 },
    },
  },
  /** The bud opens. */
  laughs: {
    ...shyly,
    height: {
      body: { turn: 8 },
      head: { turn: 14, y: 8 },
      ...depths('arm', 6, 10, { y: -5 }),
      ...depths('forearm', 142, 70),
    },
  },
  /** Behind her hands. */
  worries: {
    ...shyly,
    height: {
      body: { turn: 8 },
      head: { turn: -10, y: 15 },
      ...depths('arm', 12, -12, { y: -4 }),
      ...depths('forearm', 146, -146),
      legs: { turn: -4, y: -5 },
      wings: { scale: 0.6 },
    },
  },
};

/** One part at a time, and as few as will do. */
const coolly = { takes: [0, 8, 8], ease: 0 } as const;
const upright: Pose = {
  face: { turn: 13, y: -7 },
  ...depths('arm', 16, -16, { y: 2 }),
  ...depths('forearm', 12, -12),
  ...depths('hand', -64, 64),
  ...depths('thigh', 2, -2),
};
export const virs: Manner = {
  /** A flame in a room without a draught. */
  waits: { body: { scaleY: 1.01 }, face: { turn: 0.4, y: -1 }, ...depths('hand', 3, -3) },
  rests: { ...coolly, height: upright },
  speaks: { ...coolly, height: { ...upright, farForearm: { turn: 84 }, farHand: {} } },
  /** Only her chin and her eyes. */
  listens: { ...coolly, height: { ...upright, face: { turn: 3, y: -7 } } },
  /** She thaws, from her head down. */
  laughs: {
    takes: [4, 16, 12],
    ease: 1,
    holds: { by: 0.2, away: 6, back: 6 },
    height: {
      body: { turn: 14 },
      face: { turn: 20 },
      ...depths('arm', -50, 6),
      ...depths('forearm', -96, -110),
      ...depths('thigh', 22, 14),
      ...depths('shin', -66, 6),
    },
  },
  /** She holds her own arm. */
  worries: {
    ...coolly,
    height: {
      face: { turn: -8 },
      ...depths('arm', 14, -14, { y: -2 }),
      forearm: { turn: 80 },
      farForearm: { turn: -12 },
    },
  },
};

/** From the front she has a left and a right side, and the same manners. */
const facing: Pose = {
  head: { turn: 3, y: -3 },
  ...sides('Arm', 14, -14),
  ...sides('Forearm', 12, -12),
  ...sides('Hand', -60, 60),
};
export const virsFromTheFront: Manner = {
  waits: { head: { turn: -1.2, y: -1.2 }, ...sides('Hand', 3.9, -3.4) },
  rests: { ...coolly, height: facing },
  speaks: { ...coolly, height: { ...facing, leftForearm: { turn: -84 }, leftHand: { turn: -96 } } },
  listens: { ...coolly, height: { ...facing, head: { turn: -3, y: -3 } } },
  laughs: {
    ...virs.laughs,
    height: {
      body: { turn: 8 },
      head: { turn: 14 },
      ...sides('Arm', -50, 6),
      ...sides('Forearm', -96, -110),
      ...sides('Hand', -96, -110),
    },
  },
  worries: {
    ...coolly,
    height: { head: { turn: -6, y: 3 }, ...sides('Arm', 14, -14), leftForearm: { turn: 80 }, leftHand: { turn: 88 } },
  },
};
