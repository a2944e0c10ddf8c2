// Zaveda's visit to the globe's room. The storm brings her; the globe has only two wishes left, and the crown is to be danced
// for.

import type { Act } from '../../characters/act.ts';
import { turnedOver } from '../../characters/acts.ts';
import { arms, pace, zavedas } from '../../characters/fairies/acts.ts';
import { flies } from '../../characters/fairies/flying.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { zavedaSobs, zavedaTells, zavedaWorries } from '../../characters/fairies/zaveda.ts';
import {
  gone,
  ground,
  hovers,
  inFlight,
  landed,
  landsAmongFriends,
  rushes,
  sparkles,
  takesOff,
} from '../../characters/fairies/zaveda-flights.ts';
import { again } from '../../scripts.ts';

/** Beside Tivvy, and not behind her. */
const stands = { x: 34 };
const at = { ...inFlight, x: inFlight.x + stands.x };
fairyStates('Mc_Zaveda3a', { ticks: pace.zaveda, stands }, [
  { label: 'blank' },
  { label: 'normal', show: 'Zavedanormall' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: zavedaWorries },
  { label: 'sob', show: zavedaSobs },
  {},
  { label: 'come_in', show: 'zavedaFliesInAtWindow', at },
  { label: 'wat_r_u_doing', show: 'Zavedayoudoing' },
  { label: 'look_tivvy5', show: 'Zavedanormallooktvy' },
  { label: 'globe_has_2wishes_remaining', show: 'ZavedaGlobehasonly2' },
  { label: 'get_ready_for_dance', show: 'Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4' },
  { label: 'go_out', show: 'zavedaFliesHome', at },
]);

// She comes and goes through the window that the storm has blown open, and is a spark in the evening sky before and after.

/** Between the wings of the window, which stand open. */
const opening = 'M-134-180H-45V-106H-134z';
const [enters, leaves] = [37, 50];

flies('zavedaFliesInAtWindow', {
  shows: { 0: hovers, 59: landsAmongFriends },
  through: { 0: opening, [enters]: null },
  way: {
    0: [-54, -158, 0.02],
    12: [-74, -154, 0.05, -10],
    24: [-60, -146, 0.1, 8],
    [enters]: [-71, -139, 0.2, -8],
    // Round Tivvy's hair, which flies as she is startled.
    42: [2, -146, 0.34, 2],
    46: [34, -134, 0.52, 8],
    51: [42, -98, 0.7, 12],
    58: [13.2, -44.8, 0.89, 12],
    59: ground,
  },
  sparkles: {
    [enters]: [-71, -139, 0.1, 0.2, 33.2, -139.7],
    74: [35.1, -81.4, 0.33, 0.58, 40.2, -132.7, 0.5],
  },
  scripts: {
    [enters + 2]: (me, game) => {
      game.currentBaby?.stopAt('panic');
      rushes(me, game);
    },
    // Tivvy cries out first.
    54: sparkles,
    75: landed,
  },
});

const aside = [ground[0] + 40, ground[1]] as const;
flies('zavedaFliesHome', {
  shows: { 0: takesOff, 17: hovers },
  through: { [leaves]: opening },
  way: {
    0: ground,
    7: ground,
    // Aside first: whoever stands beside her keeps her hair.
    16: aside,
    17: [aside[0] - 30.8, -80.3, 0.891, -18.9],
    24: [36, -92, 0.76, -2],
    30: [34, -104, 0.62, 4],
    40: [-12, -132, 0.42, -8],
    [leaves]: [-71, -139, 0.2, -10],
    62: [-60, -148, 0.1, 8],
    75: [-72, -160, 0.02],
  },
  sparkles: {
    1: [19.6, 94.8, 0.293, 0.525, 152.6, -20.3],
    17: [30, -9.4, 0.33, 0.58, 152.6, -20.3, -0.35],
    [leaves]: [-66, -130, 0.1, 0.18, 220, 47],
  },
  scripts: { 4: rushes, 75: gone },
});

/** She is close to the right edge of the stage, so her words are smaller than in the garden. */
const beside = { at: [17, -105], letters: 14 } as const;

/** Her hand asks twice, and goes on while the question lasts. */
const asks: Act = { ...zavedas.speaks, holds: { by: 0.2, away: 6, back: 6 } };
const [playA, round] = [19, 31];
zavedaTells('Zavedayoudoing', ['WhatAreYouDoing_Frondisel', 15, 72], (game) => game.whatRUDoing(), {
  ...beside,
  labels: { playA, p1: playA + 1 },
  acts: [[asks, playA, 68]],
  scripts: { [round]: again('playA', 2, 'loopCntA') },
});

zavedaTells(
  'ZavedaGlobehasonly2',
  ['GlobeHasOnly2WishesRemaing_Frondisel', 15, 94],
  (game) => game.only2WishesRemaining(),
  beside,
);

/** The crown will come out of the bottle that stands there. */
const pointsAside: Act = turnedOver({
  ...zavedas.speaks,
  height: { ...zavedas.speaks.height, ...arms([-25, 105], [22, 52]) },
});
zavedaTells(
  'Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4',
  ['GetReadyForDance_Frondisel', 15, 90],
  (game) => game.getReadyForDance(),
  { ...beside, acts: [[pointsAside, 18, 90]] },
);
