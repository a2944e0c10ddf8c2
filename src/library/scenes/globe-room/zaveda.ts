// Zaveda's visit to the globe's room. The storm brings her; the globe has only two wishes left, and the crown is to be danced
// for.

import type { Act } from '../../characters/act.ts';
import { pace, zavedas } from '../../characters/fairies/acts.ts';
import { flies } from '../../characters/fairies/flying.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { zavedaTells } from '../../characters/fairies/zaveda.ts';
import { gone, ground, hovers, inFlight, takesOff, zavedaFliesIn } from '../../characters/fairies/zaveda-flights.ts';
import { again, sounds } from '../../scripts.ts';

/** Beside Tivvy, and not behind her. */
const stands = { x: 34 };
const at = { ...inFlight, x: inFlight.x + stands.x };
fairyStates('Mc_Zaveda3a', { ticks: pace.zaveda, stands }, [
  { label: 'blank' },
  { label: 'normal', show: 'Zavedanormall' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: 'Zavedasadcopy3' },
  { label: 'sob', show: 'Zavedasobcopy2' },
  {},
  { label: 'come_in', show: zavedaFliesIn, at },
  { label: 'wat_r_u_doing', show: 'Zavedayoudoing' },
  { label: 'look_tivvy5', show: 'Zavedanormallooktvy' },
  { label: 'globe_has_2wishes_remaining', show: 'ZavedaGlobehasonly2' },
  { label: 'get_ready_for_dance', show: 'Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4' },
  { label: 'go_out', show: 'zavedaFliesHome', at },
]);

/** The ceiling is low, and Tivvy stands on her left: she leaves as she came, and is smaller and smaller. */
flies('zavedaFliesHome', {
  shows: { 0: takesOff, 17: hovers },
  way: {
    0: ground,
    16: ground,
    17: [-39.1, -80.3, 0.891, -18.9],
    28: [14, -104, 0.76, 4],
    40: [62, -118, 0.6, 12],
    52: [112, -134, 0.46, 10],
    64: [172, -160, 0.34, 14],
    75: [250, -200, 0.24, 16],
  },
  sparkles: {
    1: [19.6, 94.8, 0.293, 0.525, 152.6, -20.3],
    17: [1.8, -9.4, 0.33, 0.58, 152.6, -20.3, -0.35],
    40: [30, -80, 0.25, 0.45, 220, 47],
    75: [220, -170, 0.12, 0.2, 220, 47],
  },
  scripts: { 4: sounds('FairyFly_Frondisel', 'fairyFlySND'), 75: gone },
});

/** She is close to the right edge of the stage, so her words are smaller than in the garden. */
const beside = { at: [30, -98], letters: 14 } as const;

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

zavedaTells(
  'Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4',
  ['GetReadyForDance_Frondisel', 15, 90],
  (game) => game.getReadyForDance(),
  beside,
);
