// Tivvy and the tablet: she looks over to it, taps at its game and cheers when she has won.

import { turnedHand } from '../../../characters/hands.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Build, type Moves, pose, still, sway } from '../../../characters/rig.ts';
import { after, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './in-bed.ts';
import { sitting, tablet, withTablet } from './sitting.ts';
import { calm, waits } from './waiting.ts';

clip('bodyBaby34normal_look_tablet_step1', () => ({
  ...waits(sitting, { ...calm, eyes: 'Btvyeyecopy2' }),
  scripts: { 23: after(3, (game) => game.tableLookDone()) },
}));

/** She holds it up, before her face. */
const atPlay: Build = {
  nearHand: withTablet.nearHand!,
  nearForearm: withTablet.nearForearm!,
  tablet: { ...tablet, rides: 'farHand' },
  ...withTablet,
  eyes: { ...withTablet.eyes, show: 'Btvyeyecopy' },
};
const palm = still(turnedHand.far);
const finger = still(20);

const lifted: Moves[number] = { farForearm: { turn: 6 }, nearForearm: { turn: 6 } };
clip('bodyBaby34normal_03copy3', () => ({
  layers: pose(
    atPlay,
    { nearHand: { shows: { 17: finger, 23: palm } }, mouth: { shows: { 17: still(5) } } },
    {
      0: { face: { turn: -4, x: -12, y: 2 }, farForearm: { turn: -20 }, nearForearm: { turn: -12 } },
      11: lifted,
      17: { face: { turn: -3.8, y: 5 }, nearForearm: { turn: -4 } },
      23: lifted,
    },
  ),
  scripts: {
    17: (me) => me.find('tab1')?.stopAt(1),
    23: ends((game) => game.tabletTurnedOn()),
  },
}));

clip('bodyBaby34normal_play_tab_game_step1', () => ({
  layers: pose(
    atPlay,
    {
      mouth: { start: turnedMouth.playing },
      nearHand: { shows: { 7: finger, 14: palm, 21: finger, 28: palm } },
    },
    {
      0: lifted,
      7: { face: { turn: -5.3, x: -8, y: 5 }, farForearm: { turn: -4 }, nearForearm: { turn: 11 } },
      14: lifted,
      21: { face: { turn: 1.1, x: 5, y: 6 }, farForearm: { turn: 3 }, nearForearm: { turn: 2 } },
      28: lifted,
    },
  ),
  scripts: {
    0: (me) => me.find('tab1')?.stopAt(2),
    28: (_, game) => {
      if (game.currentLevel !== 1 || inBed(game)?.label !== 'play_game') return;
      game.loopCntH++;
      const screen = game.currentStep!.part('tablet_zoom');
      if (game.loopCntH === 2) screen.stopAt(screen.frame + 1);
    },
  },
}));

clip('bodyBaby34normal_play_tab_game_winScreen', () => ({
  layers: [
    {
      show: 'Symbol5copy',
      scale: 0.111,
      skewX: -26,
      skewY: 154,
      opacity: 0.199,
      from: 7,
      to: 35,
      keys: {
        7: { x: 60, y: -40 },
        14: { x: 185, y: -165, scale: 1.2, opacity: 1, ease: 0.6 },
        29: { x: 200, y: -185, scale: 1.3, opacity: 1 },
        35: { x: 215, y: -225, scale: 1.4, opacity: 0 },
      },
    },
    ...pose(
      atPlay,
      {
        tablet: { name: undefined, show: 'phonetabwww', rides: 'nearHand' },
        eyes: { show: 'Btvyeye' },
        mouth: { shows: { 9: still(turnedMouth.winning), 18: still(turnedMouth.glad), 27: still(turnedMouth.closed) } },
        farHand: { start: 12 },
      },
      sway(18, 36, {
        face: { turn: 6.6, x: 18, y: -7 },
        nearForearm: { turn: -2.4 },
        farArm: { turn: 24 },
        farForearm: { turn: 70 },
        farHand: { turn: 80 },
      }),
    ),
  ],
  scripts: {
    4: sounds('Hurray_Frondisel', 'hurraySND'),
    36: (me, game) => {
      if (game.currentLevel !== 1) return;
      me.stop();
      game.gamePlayed();
    },
  },
}));
