// Tivvy hears music: she turns her head and holds a hand to her ear until the wave has passed.

import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { leftOnLine, letsGo, onLines, strapped } from '../../../characters/parachute.ts';
import { inStep, type Move, pose, still } from '../../../characters/rig.ts';
import { again, ends } from '../../../scripts.ts';
import { standingBounds } from './moods.ts';
import { forBoth } from './parts.ts';

const listening: Record<string, Move> = {
  head: { turn: -0.7, x: -15.6, y: 1.5 },
  rightArm: { turn: 35 },
  rightForearm: { turn: 170 },
  rightHand: { turn: 194 },
  ...leftOnLine,
};
/** She sways to it, and her legs and bunches with her. */
const swaying = (side: number): Record<string, Move> => ({
  ...listening,
  head: { turn: -0.7 + 8 * side, x: -15.6 + 6 * side, y: 1.5 },
  body: { turn: 5 * side },
  rightBunch: { turn: -16 * side },
  leftBunch: { turn: -16 * side },
});
const listensTimes = 6;

forBoth('bodyBabyhearsound', () => ({
  labels: { playA: 15, bjkfbjhf: 16 },
  layers: pose(
    strapped,
    {
      eyes: {
        shows: {
          0: still(),
          7: inStep(),
          15: { show: 'Eyefrontblinkcopy3', ...still() },
          24: inStep(),
          41: inStep(),
          50: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { 11: still(mouth.breathing), 15: still(mouth.laughing), 50: still(mouth.closed) } },
      rightHand: letsGo(hand.waiting, 12, 46),
    },
    {
      0: onLines,
      7: { ...onLines, head: { turn: 2.7, y: 7.4 } },
      15: listening,
      21: swaying(1),
      28: listening,
      34: swaying(-1),
      41: listening,
      50: onLines,
    },
  ),
  bounds: standingBounds,
  scripts: {
    41: (me, game) => {
      again('playA', listensTimes)(me, game);
      if (game.loopCntH > 0) return;
      game.stopSound(game.musicalWaveSND);
      game.ingame2MSC = game.playSound('IngameSound2_Frondisel', true);
      game.ingame2MSC.volume = 0.4;
    },
    50: ends((game) => {
      game.currentStep?.part('musicWave').stopAt(0);
      game.currentStep?.part('baby1').stopAt('smthng_is_there');
    }),
  },
}));
