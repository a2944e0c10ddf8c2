// Tivvy and the tablet: she looks over to it, taps at its game and cheers when she has won.

import type { Act } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import { isStartled } from '../../../characters/acts.ts';
import { hurray } from '../../../characters/cries.ts';
import type { Looks, Moves } from '../../../characters/figure.ts';
import { turnedHand } from '../../../characters/hands.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { pose, resting } from '../../../characters/rig.ts';
import { after, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './bed.ts';
import { sitting, tablet, withTablet } from './turned.ts';

/** All of her leans over to the table, again and again. */
const leansOver: Moves[number] = {
  head: { turn: 10, x: 8, y: 5 },
  body: { turn: 5 },
  leftBunch: { turn: 12 },
  rightBunch: { turn: 14 },
};
// She reaches the lean at 8, keeps it until 15 and is upright again at 23, so one round flows into
// the next. The story hears of it at the end of the third round: three times 24 frames, tick 72.
clip('bodyBaby34normal_look_tablet_step1', () => ({
  layers: pose(
    sitting,
    { eyes: 'Btvyeyecopy2', lips: turnedMouth.closed },
    { 0: {}, 8: leansOver, 15: leansOver, 23: {} },
  ),
  frames: 24,
  scripts: { 23: after(3, (game) => game.tableLookDone()) },
}));

/** She bends over the game, and her left hand is free to play. */
const bent = resting(withTablet, { head: { turn: -7, x: -7, y: 5 } });
/**
 * The tablet rides on her right hand here, not on the left one as in turned.ts, or it would move
 * along with her taps. It keeps the name tab1, by which the scripts below find it.
 */
const atPlay: Looks = { tablet: { ...tablet, rides: 'rightHand' }, eyes: 'Btvyeyecopy' };
const [palm, finger] = [turnedHand.far, 20];

const lifted: Moves[number] = { rightForearm: { turn: 6 }, leftForearm: { turn: 6 } };
clip('bodyBaby34normal_03copy3', () => ({
  layers: pose(
    bent,
    { ...atPlay, leftHand: { 17: finger, 23: palm }, lips: { 17: 5 } },
    { 11: lifted, 17: { head: { turn: -3.8, y: 5 }, leftForearm: { turn: -4 } }, 23: lifted },
  ),
  scripts: {
    17: (me) => me.find('tab1')?.stopAt(1),
    23: ends((game) => game.tabletTurnedOn()),
  },
}));

// She taps twice a round, at 7 and at 21. Frames 0 and 28 hold the same lifted pose, so a round of
// 29 frames joins the next one.
clip('bodyBaby34normal_play_tab_game_step1', () => ({
  layers: pose(
    bent,
    { ...atPlay, lips: turnedMouth.playing, leftHand: { 7: finger, 14: palm, 21: finger, 28: palm } },
    {
      0: lifted,
      7: { head: { turn: -5.3, x: -8, y: 5 }, rightForearm: { turn: -4 }, leftForearm: { turn: 11 } },
      14: lifted,
      21: { head: { turn: 1.1, x: 5, y: 6 }, rightForearm: { turn: 3 }, leftForearm: { turn: 2 } },
      28: lifted,
    },
  ),
  scripts: {
    0: (me) => me.find('tab1')?.stopAt(2),
    28: (_, game) => {
      // Rounds count only while the bed clip stands at play_game.
      if (inBed(game)?.label !== 'play_game') return;
      game.loopCntH++;
      const screen = game.currentStep!.part('tablet_zoom');
      // The count must equal 2, not merely reach it: the clip loops and counts on, and the screen
      // may be moved on just once. Two rounds of 29 frames bring this at tick 58.
      if (game.loopCntH === 2) screen.stopAt(screen.frame + 1);
    },
  },
}));

/** The tablet is in her left hand. */
const { leftArm, leftForearm, leftHand, ...free } = isStartled.height;
const fistUp = {
  rightArm: { turn: 84, scaleY: 1.3 },
  rightForearm: { turn: 128 },
  rightHand: { turn: 140, scale: 1.5 },
};
/**
 * The act brings no hand shapes of its own, so the fist from the looks stays. The left arm is left
 * out of the heights, so the hand with the tablet is not thrown up with the other.
 */
const cheers: Act = { ...isStartled, hands: undefined, height: { ...free, ...fistUp } };
clip('bodyBaby34normal_play_tab_game_winScreen', () =>
  acting(withTablet, {
    frames: 37,
    before: [hurray(7, 18, 36, [136, 22], 0.85)],
    acts: [[cheers, 12, 24]],
    feels: 'delighted',
    looks: {
      tablet: { ...tablet, name: undefined, show: 'phonetabwww' },
      rightHand: turnedHand.fist,
    },
    scripts: {
      6: sounds('Hurray_Frondisel', 'hurraySND'),
      36: ends((game) => game.gamePlayed()),
    },
  }),
);
