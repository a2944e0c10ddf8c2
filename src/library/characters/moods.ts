// How Tivvy waits, told once for every build: at ease, watching, tense, in tears, laughing, clapping. Each mood is a posture
// that can be told from the others without a sound, and one breath in it that goes round and round. Whoever waits for long comes
// to a second posture:
//
//   const moods = moodsOf(dressed);
//   clip('bodyBabytense', () => moods.tense());
//   clip('bodyBabytensepp', () => moodsOf(holdingOn, 'hands full').tense());
//
// What she looks with can be told each time: eyes that wear make-up, or that look at somebody. Who only stands and looks is
// told by `looking`:
//
//   const looks = looking(dressed);
//   looks('bodyBabynormalleafleft', 'Eyefrontblinkmlookleft', { leaning: turned, next: after(3, ...) });

import { list } from '../../kit/list.ts';
import type { Plan, Script } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import type { Act, Pose } from './act.ts';
import { heldAs } from './act-moves.ts';
import { arm, bunches, isTense, laughs, sobs, turnedOver } from './acts.ts';
import { byTurns, idles, quietIdles } from './at-ease.ts';
import { type Feeling, feels } from './feelings.ts';
import { type Build, type Looks, type Part, still } from './figure.ts';
import { hand } from './hands.ts';
import { isOfArm } from './limbs.ts';
import { laughingMouth, mouth } from './mouths.ts';
import { both, pose, resting, sway, toAndFro, together } from './rig.ts';
import { breath, dressed } from './tivvy.ts';
import { secondCrown } from './won-crown.ts';

/** She laughs for long here, and on both feet. */
const { leftThigh, leftLeg, leftFoot, ...onBothFeet } = laughs.height;
const bellyOut: Act = { ...laughs, height: onBothFeet };

/** Her fists go down, stiff at her sides, and she looks away. */
const sulks: Act = {
  ...isTense,
  height: {
    ...isTense.height,
    dress: {},
    head: { x: 8, y: 20, turn: 9 },
    ...bunches(-8, 24),
    ...arm('right', [6], [18], [18, 1.3]),
    ...arm('left', [-6], [-18], [-18, 1.3]),
  },
};

/** She breathes so often in one posture, and then as often in the next. */
const rounds = 6;
/** So many ticks from one to the other. */
const shifts = 10;

/** With her hands full, only the rest of her can show what she feels. */
export function moodsOf(build: Build, hands: 'hands free' | 'hands full' = 'hands free') {
  const free = hands === 'hands free';
  const breathes = (
    deepest: number,
    looks: Looks,
    moved: Pose,
    postures: readonly Act[] = [],
    share = free ? 1 : 0.35,
  ): Plan => {
    const [one = {}, other] = postures.map((act) =>
      Object.fromEntries(Object.entries(heldAs(build, act, share)).filter(([part]) => free || !isOfArm(part))),
    );
    const breath = Object.fromEntries(Object.entries(moved).filter(([part]) => build[part]));
    if (!other || !free || !build.hips) {
      return { layers: pose(resting(build, one), looks, sway(deepest, 2 * deepest, breath)) };
    }
    const frames = 2 * deepest + 1;
    const half = rounds * frames;
    return {
      frames,
      rounds,
      byTurns: { count: 2 },
      layers: pose(build, looks, toAndFro(0, 2 * half, deepest, {}, breath), {
        0: one,
        [half]: one,
        [half + shifts]: other,
        [2 * half - shifts]: other,
        [2 * half]: one,
      }),
    };
  };
  /** Eyes and lips that a clip names stay within its reach; what is seen is the feeling. */
  const felt = (feeling: Feeling, looks: Looks): Looks => ({ ...looks, ...feels(together(build, looks), feeling) });
  const shaped = (shape: number) => (free ? both('Hand', shape) : {});
  const lips = (shape: number): Part => (build.lips?.name ? {} : still(shape));

  const atEase = (looks: Looks = {}) =>
    free && build.hips ? byTurns(build, idles, looks) : breathes(12, looks, breath);

  return {
    /** On her own feet, and with nothing else to do. */
    atEase,
    /** While she looks at something or listens. Arms that are `told` stay where they are. */
    looking: (looks: Looks, told: Pose = {}) =>
      free && build.hips && !Object.keys(told).some(isOfArm)
        ? byTurns(build, quietIdles, looks)
        : breathes(12, looks, breath),
    watching: (looks: Looks = {}) => atEase({ eyes: 'Babyst4happy1_1', lips: lips(mouth.laughing), ...looks }),
    tense: (looks: Looks = {}, postures = [isTense, sulks]) =>
      breathes(
        12,
        { eyes: 'Babyst4happyteennss_1', lips: lips(mouth.sad), ...shaped(hand.fist), ...looks },
        { body: { y: -1.6 }, rightBunch: { turn: -3 }, leftBunch: { turn: 3 } },
        postures,
      ),
    sobbing: (looks: Looks = {}, postures = [sobs, turnedOver(sobs)], deepest = 11) =>
      breathes(
        deepest,
        felt('crying', { eyes: 'QDeyesob_1', lips: lips(mouth.sad), ...shaped(hand.fist), ...looks }),
        { head: { x: -3.3, y: -2.5 }, body: { y: -2.2 }, rightBunch: { turn: -8 }, leftBunch: { turn: 6 } },
        postures,
      ),
    laughing: (looks: Looks = {}, feeling: Feeling = 'laughing') =>
      breathes(
        5,
        felt(feeling, { lips: lips(mouth.laughing), ...shaped(hand.admiring), ...looks }),
        { head: { turn: 3.6, x: 6.6, y: -2.7 }, body: { y: -1.2 }, rightBunch: { turn: 12 }, leftBunch: { turn: 2 } },
        [bellyOut],
        free ? 0.7 : 0.15,
      ),
    /** Her hands are apart at first and together in the middle of the round. */
    clapping: (looks: Looks = {}): Plan => {
      const apart: Pose = {
        ...both('Arm', { turn: 16 }),
        ...both('Forearm', { turn: -132, scaleY: 0.9 }),
        ...both('Hand', { turn: -196 }),
      };
      const meeting: Pose = {
        head: { turn: 1.5, x: 2.6, y: -2.2 },
        ...both('Arm', { turn: -3 }),
        ...both('Forearm', { turn: -98, scaleY: 1.02 }),
        ...both('Hand', { turn: -164 }),
        body: { y: -1.2 },
      };
      const open = { leftHand: hand.admiring, rightHand: hand.waiting };
      return {
        layers: pose(
          build,
          felt('delighted', { lips: { ...lips(mouth.laughing), y: -7.3, scaleY: 0.8 }, ...open, ...looks }),
          { 0: apart, 5: meeting, 10: apart },
        ),
      };
    },
  };
}

interface Looking {
  /** How she holds herself. */
  leaning?: Pose;
  looks?: Looks;
  /** What follows each breath. */
  next?: Script;
}
/** She stands and looks at something, one breath round. */
export const looking =
  (build: Build) =>
  (names: string | readonly string[], eyes: string, { leaning = {}, looks = {}, next }: Looking = {}) =>
    clips(list(names), () => ({
      ...moodsOf(resting(build, leaning)).looking({ eyes: { show: eyes }, ...looks }, leaning),
      ...(next && { scripts: { 24: next } }),
    }));

// The dressed Tivvy's moods that several places share.

const bounds = [-91.8, -184, 183.2, 438.3] as const;
const moods = moodsOf(dressed);
const face = { show: 'Babyface1_all' };
const shared: Readonly<Record<string, () => Plan>> = {
  bodyBabyhappydressclipcopy4: () =>
    moods.watching({ eyes: { show: 'Eyewatchblinkm' }, lips: { show: 'Babymouth_laughing' }, head: face }),
  bodyBabytenseclip_after_makeupcopy: () =>
    moods.tense({ eyes: { show: 'Babyst4happyteennssmekup' }, lips: { show: 'Babymouth_sad' }, head: face }),
  bodyBabysobclip_after_makeupcopy: () =>
    moods.sobbing({ eyes: { show: 'Babyst4happyteesobmakeup' }, lips: { show: 'Babymouth_sad' }, head: face }),
  bodyBabylaughfinaldressclipcopy5: () =>
    moodsOf({ crown: secondCrown, ...dressed }).laughing({ ...hearts, lips: { show: 'Babymouth_laughing', y: -7.3 } }),
  bodyBabyclapingdressclipcopy4: () => moods.clapping({ lips: { show: laughingMouth, y: -7.3, scaleY: 0.801 } }),
};
for (const [name, mood] of Object.entries(shared)) clip(name, () => ({ ...mood(), bounds }));

/** Behind her, or they would dot her face. Its two balloons rise to the upper left, or wherever it is turned to. */
const heart = (x: number, y: number, size: number, turn: number): Part => ({
  show: 'Heart001',
  x,
  y,
  behind: 'hips',
  scaleX: size,
  scaleY: size * 1.15,
  skewX: turn,
  skewY: turn + 180,
});
const hearts: Looks = {
  heart1: heart(58, -62, 0.54, 0),
  heart2: heart(-62, -48, 0.46, -78),
  heart3: heart(66, 18, 0.38, 24),
  heart4: heart(-58, 26, 0.29, -100),
};
