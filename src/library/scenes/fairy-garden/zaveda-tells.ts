// What Zaveda tells Tivvy: her welcome, the sad tale of the frozen fairy, and how to help her.

import type { Act } from '../../characters/act.ts';
import { zavedas } from '../../characters/fairies/acts.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { zavedaEyes, zavedaTells } from '../../characters/fairies/zaveda.ts';
import { still } from '../../characters/figure.ts';

/** She looks at Tivvy and is sorry. */
fairyEyes('Zavedapities', zavedaEyes, { worried: true, gaze: [-4.4, 0.2] });
const pities = { gaze: 'Zavedapities', mouth: still(mouths.zaveda.worried) };

// Tivvy stands close beside her, on the left of the screen: the hand on that side stays low, or it would lie on her face.

const { head } = zavedas.speaks.height;
/** One hand on her heart, the other gives to Tivvy. */
const speaks: Act = {
  ...zavedas.speaks,
  height: { ...zavedas.speaks.height, head: head!, rightArm: { turn: 26 }, rightForearm: { turn: 58 } },
};
/** An arm wide open: all of this. */
const embraces: Act = {
  ...zavedas.speaks,
  height: {
    body: { y: -2 },
    head: { turn: -6, y: -2 },
    leftArm: { turn: -34 },
    leftForearm: { turn: -128 },
    rightArm: { turn: 10 },
    rightForearm: { turn: 26 },
  },
};
/** Towards the house, which stands on the right. */
const invites: Act = {
  ...speaks,
  height: { ...speaks.height, head: { turn: 6, y: 2 }, leftArm: { turn: -36 }, leftForearm: { turn: -92 } },
};

/** One hand on Tivvy's shoulder, the other on her own heart. */
const comforts: Act = {
  ...zavedas.speaks,
  height: {
    ...zavedas.speaks.height,
    body: { turn: -11, x: -32 },
    head: { turn: -8, y: 4 },
    rightArm: { turn: 20, scaleY: 1.12 },
    rightForearm: { turn: 100, scaleY: 1.52 },
    rightHand: { turn: 70 },
  },
};

zavedaTells('ZavedaHellokid', ['HelloWelcomeToFairyLand_Frondisel', 15, 94], (game) => game.welcomeToFairyLand(), {
  acts: [
    [speaks, 18, 46],
    [embraces, 74, 92],
  ],
});
zavedaTells('Zavedathereis', ['HelloWelcomeToFairyLand_Frondisel', 13, 74], (game) => game.welcomeToFairyLand(), {
  frames: 81,
  acts: [[embraces, 15, 70]],
});

zavedaTells('ZavedaHellokidcopy', ['SorryYouCantGetSheIsNotAlive_Frondisel', 15, 93], (game) => game.sheisNotAlive(), {
  frames: 100,
  ...pities,
  acts: [[comforts, 18, 90]],
});
zavedaTells(
  'ZavedaThisfairylost',
  [
    ['FairyLostCompitionBecameIce_Frondisel', 15, 93],
    ['IceFairySpelledMagicOnHer_Frondisel', 108, 184, 110],
  ],
  (game) => game.actionDoneA(),
  {
    frames: 195,
    ...pities,
    acts: [
      [zavedas.worries, 18, 86],
      [speaks, 114, 184],
    ],
  },
);
zavedaTells(
  'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3',
  ['SomeoneHasToDefeatThenFairyWillBeAlive_Frondisel', 15, 137],
  (game) => game.actionDoneHWithA(),
  {
    acts: [
      [speaks, 18, 86],
      [embraces, 114, 133],
    ],
  },
);

zavedaTells('ZavedaHellokidcopy3', ['YouDoPracticeHere_Frondisel', 15, 119], (game) => game.goPracticeInHouse(), {
  acts: [[invites, 18, 116]],
  // On her other side the house can be seen.
  at: [-46, -136],
});
