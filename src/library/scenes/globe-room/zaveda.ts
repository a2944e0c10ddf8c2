// Zaveda's visit to the globe's room. The storm brings her; the globe has only two wishes left, and the crown is to be danced
// for.

import { hanging, nod, open, palm, raised, tells } from '../../characters/fairies/zaveda-telling.ts';
import { inStates, type State } from '../../characters/states.ts';
import { again } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const [comes, goes] = ['yytytyt', 'yytytytcopy'];

const states: readonly State[] = [
  { label: 'blank' },
  { label: 'normal', show: 'Zavedanormall' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: 'Zavedasadcopy3' },
  { label: 'sob', show: 'Zavedasobcopy2' },
  {},
  { label: 'come_in', show: comes },
  { label: 'wat_r_u_doing', show: 'Zavedayoudoing' },
  { label: 'look_tivvy5', show: 'Zavedanormallooktvy' },
  { label: 'globe_has_2wishes_remaining', show: 'ZavedaGlobehasonly2' },
  { label: 'get_ready_for_dance', show: 'Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4' },
  { label: 'go_out', show: goes },
];

/** Her flights begin and end a little beside the place where she stands. */
const inFlight = { x: 8.3, y: -6, pivotY: 2 };

clip(
  'Mc_Zaveda3a',
  inStates(states, (show) => ([comes, goes].includes(show) ? inFlight : {})),
);

/** She is close to the right edge of the stage, so her words are smaller than in the garden. */
const beside = { at: [40, -100], letters: 15 } as const;

const asks = raised('left', 118);
const [playA, round] = [19, 31];
tells('Zavedayoudoing', {
  ...beside,
  frames: 78,
  labels: { playA, p1: playA + 1 },
  says: [['WhatAreYouDoing_Frondisel', 15, 72]],
  moves: {
    0: {},
    10: nod(4),
    [playA]: { ...asks, ...nod(-3) },
    25: { ...raised('left', 104), ...nod(4) },
    [round]: { ...asks, ...nod(-3) },
    48: { ...raised('left', 126, 24), ...nod(5) },
    66: { ...raised('left', 108), ...nod(1) },
    77: {},
  },
  leftHand: { 15: open, 40: palm, 72: hanging },
  scripts: { [round]: again('playA', 2, 'loopCntA') },
  done: (game) => game.whatRUDoing(),
});

const two = { ...raised('left', 120), ...raised('right', 120) };
tells('ZavedaGlobehasonly2', {
  ...beside,
  frames: 100,
  says: [['GlobeHasOnly2WishesRemaing_Frondisel', 15, 94]],
  moves: {
    0: {},
    10: nod(3),
    19: { ...raised('left', 122, 20), ...nod(-5) },
    34: { ...raised('left', 110), ...nod(3) },
    48: { ...raised('left', 122, 20), ...nod(-2) },
    58: { ...two, ...nod(4, 1) },
    72: { ...raised('left', 108), ...raised('right', 108), ...nod(-4) },
    84: { ...two, ...nod(2) },
    99: {},
  },
  leftHand: { 15: palm, 95: hanging },
  rightHand: { 54: palm, 95: hanging },
  done: (game) => game.only2WishesRemaining(),
});

tells('Zaveda_get_ready_for_dance_u_wl_gt_crown_in_way_step4', {
  ...beside,
  frames: 96,
  says: [['GetReadyForDance_Frondisel', 15, 90]],
  moves: {
    0: {},
    8: { body: { y: 3 }, ...nod(3, 3) },
    19: { ...raised('left', 128, 40), ...nod(-6, -2), body: { y: -3 } },
    32: { ...raised('left', 108, 20), ...nod(3) },
    46: { ...raised('left', 132, 44), ...nod(-4, -2), body: { y: -3 } },
    62: { ...raised('left', 106, 18), ...nod(5) },
    78: { ...raised('left', 124, 30), ...nod(0) },
    95: {},
  },
  leftHand: { 15: open, 40: palm, 91: hanging },
  done: (game) => game.getReadyForDance(),
});
