// Tivvy thanks the fairies who have brought her, and makes up with Vir: a high five, and goodbye.

import { bookOf } from '../../../../../audio/lines.ts';
import { times } from '../../../../kit/list.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import type { Exact } from '../../../characters/act.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { gently, says } from '../../../characters/acts.ts';
import { arms, virs } from '../../../characters/fairies/acts.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { virSkating } from '../../../characters/fairies/vir.ts';
import { inStep, type Part, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, toAndFro } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { bubbleFor, reachOf } from '../../../text/bubble.ts';
import { written } from '../../../text/letters.ts';
import { petal } from '../../petals.ts';
import { warmly } from '../fairies/vir.ts';
import { does, kept, toTheLeft, toTheRight } from './figure.ts';

/** Arms spread wide, first to one side and then to the other. */
const toOne = { head: { turn: -2, y: -6 }, ...bothHands(-96, 36) };
/**
 * Only the head differs, since both hands come along from toOne. The new head replaces the old one
 * whole, so its y of -6 has to be given again.
 */
const toOther = { ...toOne, head: { turn: 6, y: -6 } };
// Each side has the same pose at two keys, 13 and 22, then 30 and 41, so that she holds it. The
// eyes change at 13 and 30, just as she arrives at each side.
does('bodyBaby_thanx_fairies_pp', {
  frames: 50,
  // Above Zaveda's wreath.
  says: { ...toTheLeft, at: [-30, -204], line: 'ThanxSound_Frondisel', shown: [5, 9, 41, 45], keep: 'thnxSND' },
  talking: 'lips_1',
  acts: gently(says, 0.3),
  feels: 'glad',
  looks: {
    eyes: {
      13: { name: 'eyes_1', show: paintedEyes.right },
      30: { name: 'eyes_2', show: paintedEyes.left },
      49: { name: 'eyes', show: paintedEyes.ahead },
    },
    ...both('Hand', { 4: hand.offering, 42: hand.loose, 46: hand.resting }),
  },
  exact: {
    7: { head: { turn: 6, y: 2 }, ...bothHands(-84, 70) },
    13: toOne,
    22: toOne,
    30: toOther,
    41: toOther,
  },
  done: (game) => game.tivvySaidthanx(),
});

/** One hand up: come on! It stays there until Vir's comes. */
const handUp = (y: number, tilt: number) =>
  ({
    head: { turn: tilt, y: -4 },
    body: { turn: 3 },
    rightHand: { at: [-90, y + 16], turn: 178, scale: 1.5 },
  }) as const;
// The last pose, at 82, is the one in which bodyBabyhifii begins. If one is changed, the other
// must follow, or her raised hand jumps between the two clips.
does('bodyBabygood', {
  frames: 83,
  says: {
    ...toTheRight,
    book: bookOf.tivvyAnswers,
    line: 'GoodGiveMeHifi_Frondisel',
    shown: [9, 13, 74, 79],
    voice: 10,
  },
  talking: 'lips_1',
  feels: 'glad',
  looks: {
    ...kept({ eyes_1: paintedEyes.right, eyes_2: paintedEyes.left }),
    eyes: { 7: 'Eyefrontblinkm_look_vir', 82: { name: 'eyes', show: paintedEyes.ahead } },
    rightHand: { 4: hand.waving },
  },
  exact: {
    7: { head: { turn: 4, y: 6 }, body: { turn: 2 }, rightHand: [-78, 70] },
    ...toAndFro(13, 73, 10, handUp(4, 7), handUp(-12, 3)),
    82: handUp(4, 7),
  },
  done: (game) => game.giveMeHifi(),
});

const welcomes = { head: { turn: 7 }, body: { turn: 4 }, rightHand: [-94, 42] } as const;
// At 9 her head goes to -5, away from where it is going, and then swings over to 7 at 18. The same
// pose again at 34 makes her hold it.
does('bodyBaby_say_welcome_step7copy', {
  frames: 44,
  says: { ...toTheLeft, line: 16, shown: [5, 9, 34, 39], voice: null },
  talking: 'lips_1',
  acts: gently(says, 0.4),
  feels: 'glad',
  looks: { eyes: { show: paintedEyes.right } },
  exact: { 9: { head: { turn: -5, y: -6 }, rightHand: [-98, 30] }, 18: welcomes, 34: welcomes },
  done: (game) => game.tivvySaidWelcome(),
});

// Their hands meet in the air between them: clap! Something of each flies out, flakes and petals.

const [swings, meets, settles, sinks, last] = [4, 8, 13, 27, 34];

/** A petal, a flake, a petal ... */
const bursts = times(9, (index): Layer => {
  // A direction on the unit circle, in radians. Nine steps of 0.7 go from 0.3 to 5.9, just short
  // of a full turn (6.28), so no two fly the same way.
  const [x, y] = [Math.cos(index * 0.7 + 0.3), Math.sin(index * 0.7 + 0.3)];
  // Step runs from 0 to 4. The squared term is a fall that grows: at step 4 it adds 48. So index 0
  // starts near (38, 12) and ends near (183, 102).
  const way = (step: number) => ({ x: x * (40 + 38 * step), y: y * (40 + 36 * step) + 3 * step ** 2, turn: 60 * step });
  if (index % 2) return petal(index, 0, 24, 1.7, way);
  // Half of the way is done by tick 6 and the rest takes until 24: it shoots out and then slows
  // down. It ends together with the petals, which also last 24 ticks.
  return {
    show: 'flake of the storm',
    ...way(0),
    scale: 0.06,
    keys: { 6: { ...way(2), scale: 0.18, ease: 0.6 }, 24: { ...way(4), opacity: 0 } },
  };
});
clip('out of the high five', { layers: bursts });

/** Vir stands in for herself, so that both are in one clip and no hand misses the other. From its edge, hers is like Tivvy's. */
const palm: Part = {
  ...still(hand.flat),
  show: 'c_finger1_1',
  x: -57.9,
  y: -12.5,
  skewX: -176,
  skewY: 4,
  pivotX: 6.3,
  pivotY: -14.2,
  scale: 0.9,
};
const waits = heldAs(virSkating, virs.listens);
const draws = { head: { turn: -5 }, body: { turn: -4 }, ...arms([-4], [16, 158, 160]) };
const claps = { head: { turn: 8.6 }, body: { turn: 2.7 }, ...arms([-20, -34], [13, 124, 130]) };
/**
 * The arms are those of claps, so while she shakes with laughter only head and body move, and her
 * hand stays at Tivvy's.
 */
const shakes = { ...claps, head: { turn: 4, y: -3 }, body: { turn: 1, y: -2 } };
// Her own hand is hidden from 7 and comes back at 28; the palm is there from 7 to 27. These limits
// must move together, or she has two hands or none for a frame. She starts and ends in the same
// listening pose.
clip('vinahifii', () => ({
  layers: pose(
    virSkating,
    {
      eyes: { 0: warmly.eyes, [swings]: 'virLaughingEyes', [last]: warmly.eyes },
      mouth: { 0: warmly.mouth, [swings]: mouths.vir.laughing, [last]: warmly.mouth },
      rightHand: { shows: { [meets - 1]: null, [sinks + 1]: still() } },
      palm: { ...palm, from: meets - 1, to: sinks, behind: 'leftArm' },
      star: {
        show: 'star of the high five',
        x: -65,
        y: -25,
        scale: 0.3,
        opacity: 0,
        from: meets,
        to: sinks,
        behind: 'rightForearm',
      },
    },
    { 0: waits, [swings]: draws, [meets]: claps, ...toAndFro(settles, sinks, 3, claps, shakes), [last]: waits },
    {
      [meets]: { star: { scale: 0.4, opacity: 1 } },
      [meets + 2]: { star: { scale: 1.15, opacity: 1, ease: 0.6 } },
      [settles]: { star: { scale: 0.95, opacity: 1, turn: 10 } },
      [sinks]: { star: { scale: 0.4, opacity: 0, turn: 40 } },
    },
  ),
}));

/** She hops a step back to swing, and comes back when all is said. */
const back = { vir: { x: -22 }, virsShadow: { x: -22 } };
/**
 * In the air she is 16 higher, but her shadow stays on the ground and only gets narrower. Its x
 * goes with hers.
 */
const hops = { vir: { x: -20, y: -16 }, virsShadow: { x: -20, scaleX: 0.7 } };
/** Where she stands besides, nobody's hair touches hers. */
const apart = { vir: { x: -17.7 }, virsShadow: { x: -17.7 } };
const swingsBack = {
  body: { turn: 5 },
  head: { turn: 8 },
  rightHand: { at: [-80, 6], turn: 170, scale: 1.4 },
} as const;
const highFive = {
  body: { turn: -2 },
  head: { turn: -4 },
  rightHand: { at: [-140, 6], turn: 190, scale: 1.4 },
  leftHand: { at: [96, 30], turn: -160, scale: 1.3 },
} as const;
/**
 * Both hands keep their places from highFive, so the touching hand does not slip while she
 * stretches. The body is replaced whole, and its turn of -2 goes with it.
 */
const laughs = { ...highFive, head: { turn: 4, y: -6 }, body: { scaleY: 1.08 } } as const;
// Vir's clip runs in step with this one, and both take their keys from the same constants: they
// swing at 4 and meet at 8, with the sound and the burst. Frames count from 0, so a last key of 34
// needs 35 of them. The skewY of 180 mirrors Vir, so that she faces Tivvy.
does('bodyBabyhifii', {
  frames: last + 1,
  feels: { 0: 'glad', [meets]: 'laughing', [last - 4]: 'glad' },
  looks: {
    ...kept({ eyes: 'Eyefrontblinkm_look_vir', lips: 'Babymouth_laughing' }),
    head: { show: 'Babyface1_all' },
    rightHand: { 0: hand.waving, [meets]: hand.flat, 30: hand.resting },
    leftHand: { [meets]: hand.spread, 30: hand.resting },
    vir: { show: 'vinahifii', ...inStep(), x: -223.3, y: 24.1, scale: 1.558, skewY: 180, behind: 'hips' },
    virsShadow: { show: shadows.wide, x: -222.7, y: 231.1, scaleX: 0.893, scaleY: 1.097, behind: 'vir' },
    burst: {
      show: 'out of the high five',
      ...inStep(),
      x: -134,
      y: -34,
      from: meets,
      to: meets + 23,
      behind: 'virsShadow',
    },
  },
  exact: {
    0: { ...handUp(4, 7), ...apart },
    2: hops,
    [swings]: { ...swingsBack, ...back },
    [meets]: highFive,
    ...toAndFro<Exact[number]>(settles, sinks - 1, 3, highFive, laughs),
    [sinks + 1]: back,
    [sinks + 4]: hops,
    [last]: apart,
  },
  scripts: { [meets]: sounds('HighFive_Frondisel') },
  done: (game) => game.gaveHighFive(),
});

clip('bodyBabybye', () => {
  // The bubble is drawn mirrored, which flips the x of its middle but not the y. Hence the text
  // subtracts middle[0] and adds middle[1]; it is written apart, so that it is not mirrored too.
  const { draw, middle } = bubbleFor(reachOf(['Bye!'], 60));
  // One number drives the whole wave. At 42 the hand turns to 192, the forearm to 158.4 and the
  // head to 6, and the body rises by 2. At 0 and 22 it is 0, so the rounds join without a jump.
  const waves = (turn: number) => ({
    head: { turn: turn / 7 },
    body: { y: -turn / 21 },
    rightArm: { turn: 52 },
    rightForearm: { turn: 150 + turn / 5 },
    rightHand: { turn: 150 + turn, scale: 1.2 },
  });
  return {
    layers: [
      written('Bye!', { x: 60 - middle[0], y: -150 + middle[1], size: 60 }),
      { draw, x: 60, y: -150, skewY: 180 },
      ...pose(
        dressed,
        {
          eyes: { show: 'Eyefrontblinkm_look_vir' },
          lips: { show: 'Babymouth_normal_sync' },
          head: { show: 'Babyface1_all' },
          rightHand: hand.waving,
        },
        { 0: waves(0), 11: waves(42), 22: waves(0) },
      ),
    ],
    scripts: {
      0: stops('byeSND'),
      4: (_me, game) => {
        // Frame 4 comes again in every round, but she says it only in the first. The sound is kept
        // under the name that frame 0 gives to stops.
        if (game.loopCntH === 0) game.byeSND = game.playSound('Bye_Frondisel');
      },
      22: after(2, (game) => game.tivvySaidBye()),
    },
  };
});
