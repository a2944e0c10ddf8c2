// The parrot in Tivvy's arms: she strokes it, and then it leaps up and flies on by itself.

import { type Build, free, type Move, type Part, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { dangling, onLines, strapped } from '../../../characters/parachute.ts';
import { partsBehind, pose } from '../../../characters/rig.ts';
import { parrotEyes, parrotHead } from '../../../screens/animals.ts';
import { again, ends, sounds } from '../../../scripts.ts';
import { forBoth } from './parts.ts';

// The parrot sits still but for a nod.

forBoth('dfdfdfdfcopy', parrotEyes([-0.4, -2.4]));
// The head gets a length of its own because parrotHead sets none, and synched eyes can only blink
// if the head has frames to lend them: the lids are shut on 4 to 9, well within the 30. With loop
// off the blink does not start over inside one round.
forBoth('birdQcopy', { ...parrotHead('dfdfdfdfcopy', { mode: 'synched', loop: false }), frames: 30 });

/**
 * The first part lies in front and the last one at the back. The names are what the nod below
 * refers to, so a part renamed here must be renamed there too. In farWing the two skews lie 180
 * apart, which mirrors the picture as well as turning it.
 */
const perched: Build = {
  head: { show: 'birdQcopy', x: 4.1, y: 6.3, pivotX: 0.8, pivotY: 21.1 },
  wing: { show: 'birdh_1', x: -5, y: 7, pivotX: 8.8, pivotY: 1.2, scale: 1.4, turn: -56.7 },
  foot: { show: 'birdQq_1', x: -0.2, y: 25, pivotX: 4.5, pivotY: -4.9, turn: -22.2 },
  body: { show: 'birdQasa_1', x: 1.6, y: 15, scaleX: 1.15, scaleY: 1.6 },
  tail: { show: 'birdQg_1', x: -8, y: 21, pivotX: 4.2, pivotY: -3.2, scale: 1.6 },
  farFoot: { show: 'birdr_1', x: 4.8, y: 22, pivotX: 2.8, pivotY: -6.9, turn: -23.7 },
  farWing: { show: 'birdj_1', x: 13.3, y: 9, pivotX: -7.1, pivotY: 2.5, scale: 1.4, skewX: -41.7, skewY: 138.3 },
};
const nodding = { head: { y: 2.8, turn: 10 }, wing: { turn: 6.2, ease: 1 }, tail: { turn: 4.9 } };
// An empty move is the pose at rest, so frame 15 brings back what the nod on frame 8 changed, and
// the round closes without a jump.
forBoth('mc_parrot2copy', () => ({ layers: pose(perched, {}, { 8: nodding, 15: {} }) }));

// Tivvy with it

/** As large in her arms as in the air. */
const size = 1.46;
/**
 * Lying just behind her right forearm, it comes between the arm that strokes it and the hand that
 * it sits on. Skews of -3 and 177 mirror it with a slight tilt. Moves count x and y from the place
 * given here, but scales replace this one, which is why later poses multiply by size again.
 */
const parrot: Part = {
  show: 'mc_parrot2copy',
  behind: 'rightForearm',
  ...still(),
  x: 5,
  y: 74,
  scale: size,
  skewX: -3,
  skewY: 177,
};
/** It sits on her left hand, in front of it. */
const carrying = partsBehind(strapped, 'rightForearm', 'leftHand', 'leftForearm');
/**
 * Every stroking pose includes this, so her left arm keeps still under the bird. The parrot is a
 * part with its own place and would not follow the hand if only the arm moved.
 */
const perch: Record<string, Move> = {
  leftArm: { turn: 8, scaleY: 1.3 },
  leftForearm: { turn: 56, scaleY: 1.08 },
  leftHand: { turn: 96, scale: 1.3 },
};

/** She strokes its crest, `down` to its ear and back. */
const stroking = (down: number): Record<string, Move> => ({
  ...perch,
  ...dangling(1 - 2 * down),
  head: { turn: 8 - 6 * down },
  rightArm: { turn: 22 },
  rightForearm: { turn: -128 + 8 * down, scaleY: 0.95 },
  rightHand: { turn: -84 + 24 * down },
  parrot: { y: -down },
});

// Frames 20 and 36 hold the same pose, so the jump back from 36 does not show. Three rounds mean
// two jumps of 16 frames: 61 frames last 93. The bird is frozen again from 44 and the last pose is
// stroking(0), because the next clip opens with just that.
forBoth('bodyBabynormalpb', () => ({
  labels: { pamperAgn: 20, b1: 21 },
  layers: pose(
    carrying,
    {
      eyes: bareEyes.down,
      lips: { 12: mouth.laughing, 55: mouth.closed },
      parrot: { ...parrot, shows: { 12: free, 44: 0 } },
      leftHand: hand.offering,
      rightHand: hand.laidOn,
    },
    {
      0: stroking(0),
      12: stroking(0),
      20: stroking(1),
      28: stroking(0),
      36: stroking(1),
      44: stroking(0),
      60: stroking(0),
    },
  ),
  scripts: {
    36: again('pamperAgn', 3),
    60: ends((game) => {
      game.stopSound(game.birdChirpSND);
      // The label belongs to the whole figure, whose states are in states.ts, so baby1 is sent on
      // and not this clip.
      game.currentStep?.part('baby1').stopAt('bird_going');
    }),
  },
}));

// The bird crouches on 8, at 0.85 of its height, and its skews are now equal, so it is no longer
// mirrored. By 14 it has gone from (5, 74) to (-55.9, 35.8) and grown to 1.46 * 1.08, about 1.58.
// There its layer ends.
forBoth('bodyBabybirdwillgo', () => ({
  layers: pose(
    carrying,
    {
      eyes: { 0: bareEyes.down, 9: bareEyes.downLeft },
      lips: { 8: mouth.laughing, 14: mouth.closed },
      // It leaves before her arm.
      parrot: { ...parrot, behind: undefined, to: 14, shows: { 8: free, 14: 0 } },
      leftHand: { 0: hand.offering, 11: hand.spread, 15: hand.gripping },
      rightHand: { 0: hand.laidOn, 10: hand.spread, 18: hand.gripping },
    },
    {
      0: stroking(0),
      8: {
        ...stroking(0),
        head: { turn: 9.4 },
        parrot: { x: 1.7, y: 2.3, scaleX: size * 1.03, scaleY: size * 0.85, skewX: -26.9, skewY: -26.9 },
      },
      // Her right hand makes way for it, round her face.
      11: {
        rightArm: { turn: 78 },
        rightForearm: { turn: -190 },
        rightHand: { turn: -190 },
        leftForearm: { turn: 10 },
        leftHand: { turn: 10 },
        parrot: { x: -24, y: -12, scale: size * 1.05, skewX: -19, skewY: -19 },
      },
      14: {
        head: { turn: -6.5 },
        rightArm: { turn: 84, scaleY: 1.1 },
        rightForearm: { turn: -208, scaleY: 1.1 },
        rightHand: { turn: -204 },
        leftArm: { turn: -20 },
        leftForearm: { turn: -50 },
        leftHand: { turn: -60 },
        parrot: { x: -60.9, y: -38.2, scale: size * 1.08, skewX: -12.2, skewY: -12.2 },
      },
      22: { ...onLines, rightForearm: { turn: -212, scaleY: 1.18 }, rightHand: { turn: -206 } },
    },
  ),
  scripts: {
    11: sounds('BirdFlying_Frondisel', 'birdFlyingSND', true),
    // One frame after the parrot in her clip has ended, the scene's own bird2 takes its place.
    // Moving either frame alone would leave two birds or none for a while. Being a part of the
    // scene, bird2 stays when she goes on to her next state on 22.
    15: (_, game) => {
      const flying = game.currentStep?.part('bird2');
      if (!flying) return;
      flying.visible = true;
      flying.playFrom(1);
    },
    22: ends((game) => game.currentStep?.part('baby1').stopAt('lets_collect_crown')),
  },
}));
