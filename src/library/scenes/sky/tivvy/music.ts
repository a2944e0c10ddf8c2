// Tivvy hears music: she turns her head and holds a hand to her ear until the wave has passed.

import type { Act } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import type { Move } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { dangling, holdingOn } from '../../../characters/parachute.ts';
import { again, ends } from '../../../scripts.ts';
import { standingBounds } from './moods.ts';
import { forBoth } from './parts.ts';

/** She sways to it, and her legs and bunches with her. */
const swaying = (side: number): Record<string, Move> => ({
  head: { turn: 9 * side, x: -4 + 6 * side, y: 1.5 },
  body: { turn: 6 * side },
  ...dangling(-side),
  rightBunch: { turn: -18 * side },
  leftBunch: { turn: -18 * side },
  leftArm: { turn: -66, scaleY: 1.05 },
  leftForearm: { turn: -158, scaleY: 1 },
  leftHand: { turn: -190 },
});
/** Again and again while she listens. */
const listens: Act = { takes: [7, 8, 9], height: swaying(1), holds: { by: swaying(-1), away: 13, back: 13 } };
/**
 * A round runs from playA at 15 to frame 41. That is 26 frames, as long as the sway's 13 away and
 * 13 back, so the jump back does not show.
 */
const listensTimes = 6;

// Her hand goes to her ear at 12 and back to the lines at 46, both outside the repeated frames, so
// it stays there through all the rounds.
forBoth('bodyBabyhearsound', () =>
  acting(holdingOn, {
    frames: 51,
    labels: { playA: 15, bjkfbjhf: 16 },
    acts: [[listens, 14, 41]],
    looks: {
      eyes: { 7: bareEyes.downRight },
      lips: { 11: mouth.breathing, 15: mouth.laughing, 50: mouth.closed },
      leftHand: { 12: hand.waiting, 46: hand.gripping },
    },
    bounds: standingBounds,
    scripts: {
      41: (me, game) => {
        // This must come first: it keeps the count that the next line reads, and a count above
        // zero means that she is still listening.
        again('playA', listensTimes)(me, game);
        if (game.loopCntH > 0) return;
        game.stopSound(game.musicalWaveSND);
        // The music was stopped in floating.ts when the wave set out. The new sound is kept in the
        // same field, so that it can be stopped there again.
        game.ingame2MSC = game.playSound('IngameSound2_Frondisel', true);
        game.ingame2MSC.volume = 0.4;
      },
      50: ends((game) => {
        // Frame 0 of the wave is empty, and resting there ends its endless rounds. Its visible
        // flag stays as it is, and comesIntoSight does not send out a wave that is visible.
        game.currentStep?.part('musicWave').stopAt(0);
        game.currentStep?.part('baby1').stopAt('smthng_is_there');
      }),
    },
  }),
);
