// Six fairies, six bodies: how each of them rests in the air, speaks, listens, laughs, is worried and waits. acting.ts plays
// these tables in the lines that they say, moods.ts holds them for as long as a mood lasts.
//
//   Zaveda is a bowl, wide and open; Zazor a zigzag that cannot lie still; Dazoz a wave from toe to fingertip;
//   Zir an arrow, straight and quick; Duvad a bud that only peeps out; Vir a candle that hardly moves.
//
// Numbers are added to her rest; scales multiply it. Left and right are her own when she faces the player, so her left is the
// right of the screen. Those who look to the left of the screen have their left arm in front.
import type { Act, Pose } from '../act.ts';
import type { Move } from '../figure.ts';
import { fairyHand } from './hands.ts';

export interface Manner {
  rests: Act;
  speaks: Act;
  listens: Act;
  laughs: Act;
  worries: Act;
  /** How far she moves while nothing happens: there and back, again and again. */
  waits: Pose;
  /** How laughter shakes her. */
  rocks: Pose;
}

/** How many ticks each of them takes from one thing to the next. */
export const pace = { zaveda: 11, zazor: 4, dazoz: 8, zir: 3, duvad: 8, vir: 7 } as const;

/** How far the pieces of a limb have turned, from the body outwards. What is left out goes with the piece before it. */
type Limb = readonly number[];
const limbs =
  (...pieces: readonly string[]) =>
  (left: Limb, right: Limb): Pose => {
    const turned = (side: string, limb: Limb) => limb.map((turn, index) => [`${side}${pieces[index]}`, { turn }]);
    return Object.fromEntries([...turned('left', left), ...turned('right', right)]);
  };
export const arms = limbs('Arm', 'Forearm', 'Hand');
export const legs = limbs('Thigh', 'Leg', 'Foot');

/** What a pose does with arms and legs. */
export const limbsOf = (pose: Pose): Pose =>
  Object.fromEntries(Object.entries(pose).filter(([part]) => /arm|hand|thigh|leg/i.test(part)));

/** The same arms, hanging higher or lower. */
const shoulders = (y: number, pose: Pose): Pose => ({
  ...pose,
  leftArm: { ...pose.leftArm, y },
  rightArm: { ...pose.rightArm, y },
});

/** Whatever she does, she does it at her own pace. Who does not draw back first stands still until she begins. */
function manner(how: Omit<Act, 'height'>, { waits, rocks, ...does }: Readonly<Record<keyof Manner, Pose>>): Manner {
  const act = (height: Pose): Act => ({
    ...how,
    ...(how.takes[0] === 0 && { before: Object.fromEntries(Object.keys(height).map((part) => [part, {}])) }),
    height,
  });
  const [rests, speaks, listens] = [act(does.rests), act(does.speaks), act(does.listens)];
  return { waits, rocks, rests, speaks, listens, laughs: act(does.laughs), worries: act(does.worries) };
}

/** Slow and soft, as if there was time for everybody. */
export const zavedas = manner(
  { takes: [5, 13, 9], ease: 0.3, holds: { by: 0.12, away: 18, back: 18 }, hands: fairyHand.open },
  {
    waits: { body: { y: -0.4 }, head: { turn: 3.5 }, ...arms([-6], [6]) },
    rocks: { body: { y: -1.6 }, head: { turn: -5, y: -2 } },
    rests: {
      body: { y: 6 },
      head: { turn: 8, y: 14 },
      ...arms([-34, -60, -100], [34, 60, 100]),
      ...legs([7], [-5]),
    },
    /** One hand on her heart, the other gives. */
    speaks: { head: { turn: -7, y: 8 }, ...arms([-25, 105], [36, 90]) },
    /** Hands in her lap. */
    listens: {
      body: { turn: -8, y: 8 },
      head: { turn: -14, y: 12 },
      ...arms([-18, 56], [8, -66]),
      ...legs([-2], [-12]),
    },
    /** Holding her belly. */
    laughs: {
      body: { turn: 12 },
      head: { turn: 22 },
      ...arms([-30, 115], [50, -46]),
      ...legs([26], [14]),
    },
    /** A hand on her cheek, below her eye, and the elbow away from her hair. */
    worries: {
      head: { turn: 12, y: 9 },
      ...arms([-38, -198, -168], [12, -88]),
      leftForearm: { turn: -198, scaleY: 0.74 },
    },
  },
);

/** Too fast and too far, and back at once. Bubbles open beside the flowers in her hair: she never tips her head far that way. */
const quick = manner(
  { takes: [3, 5, 5], ease: 1, holds: { by: 0.16, away: 3, back: 6 }, hands: fairyHand.open },
  {
    /** She bounces. */
    waits: { body: { y: -6, ease: 1 }, head: { turn: 5 }, ...arms([-4, 2], [4, -2]) },
    rocks: { body: { y: -1.6 }, head: { turn: -12, y: -2 }, ...arms([0, -16], [0, 16]) },
    /** She holds out her skirt, as if the next dance was about to begin. */
    rests: { body: { turn: 14 }, head: { turn: -14 }, ...arms([-37, 18], [37, -18]), ...legs([-50], [20]) },
    /** Both hands up. */
    speaks: { body: { turn: -8 }, head: { turn: 6 }, ...arms([-50, -130], [50, 165]), ...legs([-15], [40]) },
    /** What she hears goes to her heart. */
    listens: { body: { turn: 14 }, head: { turn: -16 }, ...arms([-37, 18], [-6, -112]), ...legs([-30], [-20]) },
    /** A star, but for the hand on her hip: somebody may stand close on that side. */
    laughs: { body: { turn: -10 }, head: { turn: 16 }, ...arms([-85, -135], [30, -50]), ...legs([-46], [46]) },
    /** Holding on to her bunches. */
    worries: { head: { turn: -12, y: 6 }, ...arms([-8, -146], [8, 146]), ...legs([8], [2]) },
  },
);
export const zazors: Manner = {
  ...quick,
  rests: { ...quick.rests, hands: fairyHand.hanging },
  listens: { ...quick.listens, hands: [fairyHand.laidOn, fairyHand.hanging] },
  worries: { ...quick.worries, hands: fairyHand.hanging },
};

/** What hangs comes after what carries it. */
const wave = (
  body: number,
  skirt: number,
  head: Move,
  [arm, forearm]: readonly [number, number],
  farArm: Limb,
  [leg, farLeg]: readonly [number, number] = [0, 0],
): Pose => ({
  body: { turn: body },
  skirt: { turn: skirt },
  head,
  ...arms([arm, forearm, forearm + 55], farArm),
  ...legs([leg, leg - 42], [farLeg, farLeg - 42]),
});
/** Never still. */
export const dazozs = manner(
  { takes: [6, 14, 12], ease: 0.2, holds: { by: 0.25, away: 16, back: 16 } },
  {
    waits: { body: { turn: -2.4 }, head: { turn: 4 }, ...arms([-6], [-5]) },
    rocks: { body: { y: -1.6 }, head: { turn: -6, y: -2 }, ...arms([8], []) },
    rests: wave(20, 4, { turn: -12 }, [-54, -92], [5, 25], [-35, -20]),
    /** Her piccolo draws what she says. */
    speaks: wave(-12, 0, { turn: 10 }, [-45, -80], [92, 118], [26, 38]),
    listens: wave(0, 0, { turn: -12 }, [-20, -40], [20, 20]),
    laughs: wave(24, 0, { turn: 20 }, [-85, -125], [80, 120]),
    worries: { ...wave(18, 10, { turn: -24, x: 6, y: 12 }, [4, 14], [16, 0], [0, 4]), leftHand: { turn: 20 } },
  },
);

const arrow = (
  body: number,
  head: number,
  [arm, farArm]: readonly [number, number],
  [leg, farLeg]: readonly [number, number],
): Pose => ({
  body: { turn: body },
  head: { turn: head },
  ...arms([arm, arm - 6], [farArm, farArm + 4]),
  ...legs([leg, leg - 66], [farLeg, farLeg - 66]),
});
/** There, or there: nothing in between. */
export const zirs = manner(
  { takes: [0, 3, 3], ease: 0 },
  {
    waits: { body: { y: -1 }, head: { turn: 3.7 }, ...arms([1.2], [-0.9]) },
    rocks: { body: { y: -1.6 }, head: { turn: 6, y: -2 }, ...arms([-6], []) },
    rests: arrow(-28, -5, [-50, 0], [-30, -28]),
    /** She points. */
    speaks: arrow(-12, 4, [-28, 105], [-36, -10]),
    listens: arrow(-6, -14, [0, -24], [-4, -4]),
    laughs: arrow(-30, -6, [-76, 50], [-74, -50]),
    worries: arrow(18, 0, [28, 0], [18, 18]),
  },
);

/** Out slowly, back at once. */
export const duvads = manner(
  { takes: [0, 14, 6], ease: 0.3, holds: { by: 0.2, away: 24, back: 12 } },
  {
    /** She looks down and peeps up again. */
    waits: { body: { y: -0.3 }, head: { turn: 2, y: 1 }, ...arms([-2], [2]), wings: { y: -0.6 } },
    rocks: { body: { y: -1.6 }, head: { turn: -4, y: -2 } },
    /** Her hands have hidden in each other, before her chest. */
    rests: {
      body: { turn: 4 },
      head: { turn: -6, y: 9 },
      ...arms([4, 100, 140], [-4, -100, -140]),
      leftForearm: { turn: 100, scaleY: 0.8 },
      rightForearm: { turn: -100, scaleY: 0.8 },
      legs: { turn: 12, y: -5 },
      wings: { scale: 0.7 },
    },
    /** One hand dares to come out. */
    speaks: { head: { turn: -6, y: 7 }, ...shoulders(-3, arms([12, 112], [6, 130])), wings: { scale: 0.8 } },
    listens: {
      body: { turn: 4 },
      head: { turn: 18, y: 9 },
      ...arms([16, 66], [-16, -66]),
      wings: { scale: 0.75 },
    },
    /** The bud opens, but for the hand on her belly: somebody may stand close on that side. */
    laughs: { body: { turn: 8 }, head: { turn: 14, y: 8 }, ...shoulders(-5, arms([6, 142], [14, -72])) },
    /** Her hands hold each other below her chin. */
    worries: {
      body: { turn: 8 },
      head: { turn: -10, y: 7 },
      ...arms([4, 112, 152], [-4, -112, -152]),
      leftForearm: { turn: 112, scaleY: 0.86 },
      rightForearm: { turn: -112, scaleY: 0.86 },
      legs: { turn: -4, y: -5 },
      wings: { scale: 0.6 },
    },
  },
);

/** One part at a time, and as few as will do; only her laugh thaws all of her, from her head down. */
function candle(rests: Pose, speaks: Pose, listens: Pose): Manner {
  const hers = manner(
    { takes: [0, 8, 8], ease: 0 },
    {
      /** A flame in a room without a draught. */
      waits: { body: { scaleY: 1.01 }, head: { turn: 0.4, y: -1 }, ...arms([0, 0, 3], [0, 0, -3]) },
      rocks: { body: { y: -1.6 }, head: { turn: -5, y: -2 } },
      rests,
      speaks: { ...rests, ...speaks },
      /** Only her chin and her eyes. */
      listens: { ...rests, ...listens },
      laughs: {
        body: { turn: 14 },
        head: { turn: 20 },
        ...arms([-50, -96], [6, -110]),
        ...legs([22, -66], [14, 6]),
      },
      /** She holds her own arm. */
      worries: { head: { turn: -8 }, ...shoulders(-2, arms([14, 80], [-14, -12])) },
    },
  );
  const thaws = { takes: [4, 16, 12], ease: 1, holds: { by: 0.2, away: 6, back: 6 } } as const;
  return { ...hers, laughs: { ...hers.laughs, ...thaws } };
}
/** Her hands have found each other before her skirt; one of them comes out when she speaks. */
export const virs = candle(
  { body: { turn: 2 }, head: { turn: 5, y: -3 }, ...arms([6, 52, 74], [-8, -50, -78]), ...legs([3], [-2]) },
  arms([6, 52, 74], [-6, 84]),
  { head: { turn: -4, y: -3 } },
);
/** She dares whoever she faces: a hand on her hip, her chin up, all her weight on one leg. */
export const virsFromTheFront = candle(
  { body: { turn: 3 }, head: { turn: -8, y: -3 }, ...arms([-8, -16, -30], [19, -39, -62]), ...legs([-9, 0], [0, 0]) },
  arms([2, -92, -72], [19, -39, -62]),
  { head: { turn: -3, y: -3 } },
);
