// What Zaveda tells Tivvy: her welcome, the sad tale of the frozen fairy, and how to help her.

import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { sad, zavedaEyes } from '../../characters/fairies/zaveda.ts';
import { hanging, nod, open, palm, raised, tells } from '../../characters/fairies/zaveda-telling.ts';

/** She looks at Tivvy and is sorry. */
fairyEyes('Zavedapities', zavedaEyes, { ...sad, gaze: [-4.4, 0.2] });

// First one hand, then both: all of this is Fairyland.
const welcomes = { ...raised('left', 112), ...raised('right', 112) };
const shows = { ...raised('left', 128, 34), ...raised('right', 128, 34) };
tells('ZavedaHellokid', {
  frames: 100,
  says: [['HelloWelcomeToFairyLand_Frondisel', 15, 94]],
  moves: {
    0: {},
    10: {},
    19: { ...raised('left', 112), ...nod(4) },
    31: { ...raised('left', 106), ...nod(2) },
    38: { ...welcomes, ...nod(-3) },
    52: { ...raised('left', 106), ...raised('right', 118), ...nod(2) },
    67: { ...welcomes, ...nod(0) },
    76: { ...shows, ...nod(-6, -2), body: { y: -2 } },
    89: { ...raised('left', 100), ...raised('right', 100), ...nod(5) },
    99: {},
  },
  leftHand: { 15: open, 95: hanging },
  rightHand: { 35: open, 95: hanging },
  done: (game) => game.welcomeToFairyLand(),
});

// The same, with both hands at once.
tells('Zavedathereis', {
  frames: 81,
  says: [['HelloWelcomeToFairyLand_Frondisel', 13, 74]],
  moves: {
    0: {},
    8: { ...welcomes, ...nod(-4) },
    15: { ...shows, ...nod(4) },
    44: { ...welcomes, ...nod(-2) },
    72: { ...shows, ...nod(3) },
    80: {},
  },
  leftHand: { 5: open, 73: hanging },
  rightHand: { 5: open, 73: hanging },
  done: (game) => game.welcomeToFairyLand(),
});

const pities = raised('right', 104);
tells('ZavedaHellokidcopy', {
  frames: 100,
  says: [['SorryYouCantGetSheIsNotAlive_Frondisel', 15, 93]],
  look: 'Zavedapities',
  moves: {
    0: {},
    10: nod(3),
    19: { ...pities, ...nod(6, 2) },
    28: { ...raised('right', 98), ...nod(3) },
    35: { ...pities, ...nod(5, 4) },
    42: { ...pities, ...nod(3) },
    62: { ...raised('right', 112), ...nod(-3) },
    78: { ...raised('right', 100), ...nod(4, 1) },
    92: { ...pities, ...nod(2) },
    99: {},
  },
  rightHand: { 19: palm, 93: hanging },
  done: (game) => game.sheisNotAlive(),
});

// One hand for what happened to the fairy, the other for who did it.
const conjures = raised('left', 118);
tells('ZavedaThisfairylost', {
  frames: 195,
  says: [
    ['FairyLostCompitionBecameIce_Frondisel', 15, 93],
    ['IceFairySpelledMagicOnHer_Frondisel', 108, 184, 110],
  ],
  look: 'Zavedapities',
  moves: {
    0: {},
    10: nod(3),
    19: { ...pities, ...nod(6, 2) },
    35: { ...raised('right', 112), ...nod(3) },
    56: { ...pities, ...nod(6, 3) },
    78: { ...raised('right', 110), ...nod(1) },
    103: { ...pities, ...nod(2) },
    112: { ...raised('left', 130, 24), ...nod(-4) },
    123: { ...raised('left', 96), ...nod(-7) },
    135: { ...conjures, ...nod(2) },
    147: { ...raised('left', 100), ...nod(0) },
    161: { ...conjures, ...nod(3) },
    171: { ...raised('left', 132, 24), ...nod(-6) },
    184: { ...raised('left', 90), ...nod(1) },
    194: {},
  },
  rightHand: { 19: palm, 108: hanging },
  leftHand: { 107: palm, 185: hanging },
  done: (game) => game.actionDoneA(),
});

const hopes = { ...raised('left', 108), ...raised('right', 108) };
tells('Zaveda_defeat_ice_fairy_to_break_ice_shield_step3', {
  frames: 143,
  says: [['SomeoneHasToDefeatThenFairyWillBeAlive_Frondisel', 15, 137]],
  moves: {
    0: {},
    10: {},
    19: { ...raised('left', 108), ...nod(3) },
    31: { ...raised('left', 100), ...nod(5) },
    38: { ...hopes, ...nod(-2) },
    60: { ...raised('left', 98), ...raised('right', 114), ...nod(3) },
    85: { ...raised('left', 114), ...raised('right', 98), ...nod(-3) },
    110: { ...hopes, ...nod(0) },
    119: { ...raised('left', 150, 52), ...raised('right', 150, 52), ...nod(-6, -3), body: { y: -4 } },
    132: { ...raised('left', 76), ...raised('right', 76), ...nod(7) },
    142: {},
  },
  leftHand: { 15: open, 138: hanging },
  rightHand: { 35: open, 138: hanging },
  done: (game) => game.actionDoneHWithA(),
});

/** Towards the house, which stands on the right. */
const invites = raised('left', 96, 30);
tells('ZavedaHellokidcopy3', {
  frames: 125,
  says: [['YouDoPracticeHere_Frondisel', 15, 119]],
  moves: {
    0: {},
    10: {},
    19: { ...invites, ...nod(5) },
    40: { ...raised('left', 106, 24), ...nod(1) },
    66: { ...invites, ...nod(4, 1) },
    92: { ...raised('left', 90, 22), ...nod(0) },
    101: { ...raised('left', 112, 42), rightArm: { turn: 14 }, ...nod(-6) },
    114: { ...raised('left', 84, 18), ...nod(2) },
    124: {},
  },
  leftHand: { 15: open, 115: hanging },
  done: (game) => game.goPracticeInHouse(),
});
