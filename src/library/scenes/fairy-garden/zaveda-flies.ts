// Zaveda's flights in the fairy garden: she comes from far away and lands at the frozen fairy's side, flies over to where the
// house is going to stand, waves it out of the ground, and leaves.
//
// The scene shows her mirrored, so that her way to the right goes below zero.

import type { Layer } from '../../../kit/plan.ts';
import type { Pose } from '../../characters/act.ts';
import { flies } from '../../characters/fairies/flying.ts';
import { fairyHand } from '../../characters/fairies/hands.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { sparkleTrail } from '../../characters/fairies/sparkles.ts';
import { spread, zavedaFlying } from '../../characters/fairies/zaveda.ts';
import {
  gone,
  ground,
  hovers,
  landed,
  lands,
  landsAmongFriends,
  rushes,
  sparkles,
  straightUp,
} from '../../characters/fairies/zaveda-flights.ts';
import { still } from '../../characters/figure.ts';
import { both, pose } from '../../characters/rig.ts';
import { ends, sounds } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** Between Tivvy and the house she faces the other way. */
export const atTheHouse = { x: -460, y: 5, skewY: 180 };
/** The same place, as a flight tells it. */
const there = (x = 0, y = 0, size = 1, turn = 0) =>
  [atTheHouse.x + ground[0] - x, atTheHouse.y + ground[1] + y, size, -turn] as const;

/** High over the garden, round the frozen fairy's crown, and down. */
flies('zavedaComes', {
  shows: { 0: hovers, 59: lands },
  turns: [0, 44],
  way: {
    0: [-1150, -290, 0.36, 30],
    12: [-820, -330, 0.44, 24],
    24: [-460, -312, 0.54, 16],
    35: [-140, -268, 0.66, 10],
    44: [50, -220, 0.76, 0],
    51: [78, -140, 0.83, 12],
    58: [13.2, -44.8, 0.89, 20.1],
    59: ground,
  },
  sparkles: {
    0: [-1200, -290, 0.2, 0.35, 0],
    24: [-520, -300, 0.27, 0.47, 0],
    44: [-10, -250, 0.33, 0.58, 0],
    58: [70, -110, 0.33, 0.58, 0],
    74: [35, -81, 0.33, 0.58, 0],
  },
  scripts: {
    9: rushes,
    20: sparkles,
    75: landed,
  },
});

const [appears, back] = [44, 54];

/** Sparkles that fall where the house is going to stand; the second cloud follows the first. */
const shower = (from: number, x: number): Layer => ({
  show: sparkleTrail,
  from,
  to: 70,
  x,
  y: -330,
  scale: 0.5,
  opacity: 0,
  keys: {
    [from + 6]: { y: -250, scale: 0.9, opacity: 1 },
    [from + 18]: { y: -10, scale: 1.1 },
    [from + 24]: { y: 40, opacity: 0 },
  },
});

/** Over the place she lifts a hand, and as it sweeps down the house grows. */
const lifts = 30;
const wand = (arm: number, forearm: number, hand: number, head: number): Pose => ({
  ...spread(0),
  head: { turn: head },
  leftArm: { turn: arm },
  leftForearm: { turn: forearm },
  leftHand: { turn: hand },
});
clip('zavedaConjures', {
  layers: pose(
    zavedaFlying,
    { mouth: still(mouths.zaveda.beaming), ...both('Hand', still(fairyHand.open)) },
    {
      0: spread(0),
      7: { ...wand(-112, -158, -168, -2), body: { y: -3 } },
      9: { ...wand(-114, -162, -172, -2), body: { y: -3 } },
      14: { ...wand(-30, -36, -44, 12), body: { y: 3 } },
      17: wand(-28, -34, -50, 11),
      23: spread(0),
    },
  ),
});

flies('yytytytcopy4', {
  shows: { 0: straightUp, 10: hovers, [lifts]: 'zavedaConjures', [back]: landsAmongFriends },
  turns: [24],
  way: {
    0: ground,
    9: ground,
    10: [-8, -62, 1, -4.8],
    18: [-96, -200, 0.94, -14],
    26: [-330, -284, 0.88, -16],
    33: there(130, -300, 0.84, 10),
    39: there(188, -272, 0.83, 2),
    44: there(166, -210, 0.84, 0),
    49: there(104, -128, 0.86, 10),
    53: there(44, -57, 0.88, 18),
    [back]: there(),
  },
  sparkles: {
    1: [0, 90, 0.6, 0.6, 0],
    18: [-40, -110, 0.6, 0.6, 0],
    26: [-250, -220, 0.6, 0.6, 0],
    33: [-590, -240, 0.6, 0.6, 0],
    39: [-720, -230, 0.6, 0.6, 0],
    44: [-730, -170, 0.6, 0.6, 0],
    49: [-650, -90, 0.6, 0.6, 0],
    [back]: [-560, -60, 0.6, 0.6, 0],
    64: [-480, 0, 0.6, 0.6, 0],
    70: [-480, 0, 0.6, 0.6, 0],
  },
  layers: [shower(29, -730), shower(35, -780)],
  scripts: {
    29: sounds('RaysAppear_Frondisel'),
    39: sounds('HouseLightAppear_Frondisel'),
    [appears]: (_me, game) => {
      game.playSound('HouseLightAppear_Frondisel');
      const house = game.currentStep?.find('royalHouse');
      if (!house) return;
      game.currentStep?.find('light')?.playFrom('to flower-house');
      house.stopAt('appearHouse');
      house.visible = true;
    },
    70: ends((game) => game.movedWand()),
  },
});

/** Straight up, so that Tivvy keeps her hair, and away beside the house: on its other side stands who has made all this. */
flies('zavedaLeaves', {
  shows: { 0: straightUp, 10: hovers },
  turns: [0],
  way: {
    0: there(),
    9: there(),
    10: there(0, -62, 1, 4.8),
    20: there(6, -210, 0.92, 8),
    32: there(14, -296, 0.82, 6),
    48: there(2, -380, 0.66, -4),
    64: there(-30, -470, 0.5, -8),
    75: there(-60, -640, 0.4, -10),
  },
  sparkles: {
    1: [-480, 90, 0.3, 0.52, 0],
    20: [-480, -90, 0.33, 0.58, 0],
    48: [-480, -300, 0.26, 0.46, 0],
    75: [-420, -560, 0.19, 0.35, 0],
  },
  scripts: { 4: rushes, 75: gone },
});
