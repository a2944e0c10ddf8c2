// What Zaveda tells Tivvy: her welcome, the sad tale of the frozen fairy, and how to help her.

import type { Script } from '../../../kit/plan.ts';
import type { Act, Pose } from '../../characters/act.ts';
import { arms, zavedas } from '../../characters/fairies/acts.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { fairyHand } from '../../characters/fairies/hands.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { zavedaEyes, zavedaTells } from '../../characters/fairies/zaveda.ts';
import { still } from '../../characters/figure.ts';

/** She looks at Tivvy and is sorry. */
fairyEyes('Zavedapities', zavedaEyes, { worried: true, gaze: [-4.4, 0.2] });
const pities = { gaze: 'Zavedapities', mouth: still(mouths.zaveda.worried) };

const { head } = zavedas.speaks.height;
const speaks = (height: Pose, hands: Act['hands'] = fairyHand.open): Act => ({
  ...zavedas.speaks,
  hands,
  height: { head: head!, ...height },
});

// The frozen fairy stands between her and Tivvy, at her right hand: it says whom she speaks of. The other lies on her heart.

const onHeart = [-25, 105] as const;
const { open, pointing } = fairyHand;
const waves = speaks({ ...arms(onHeart, [60, 134, 158]) });
/** Her palm lies on the ice. */
const touchesHer = speaks({ ...arms(onHeart, [44, 104, 138]) });
const pointsAtHer = speaks({ ...arms(onHeart, [50, 88]) }, [pointing, open]);
/** From her feet up to her crown. */
const wakesHer = speaks({ ...arms(onHeart, [70, 132]) });
/** The ice fairy's poster hangs on the tree, at her other hand. */
const pointsAtPoster = speaks({ head: { turn: 8, y: 4 }, ...arms([-44, -94], [25, -105]) }, [open, pointing]);

const showsPoster: Script = (_, game) => game.currentStep?.part('posterComesForward').playFrom(1);

/** The scene shows her mirrored there. */
const besideTheIce = { mirrored: true, at: [-40, -140] } as const;

zavedaTells('ZavedaHellokid', ['HelloWelcomeToFairyLand_Frondisel', 15, 94], (game) => game.welcomeToFairyLand(), {
  ...besideTheIce,
  acts: [[waves, 18, 92]],
});
zavedaTells('Zavedathereis', ['HelloWelcomeToFairyLand_Frondisel', 13, 74], (game) => game.welcomeToFairyLand(), {
  ...besideTheIce,
  frames: 81,
  acts: [[waves, 15, 70]],
});

zavedaTells('ZavedaHellokidcopy', ['SorryYouCantGetSheIsNotAlive_Frondisel', 15, 93], (game) => game.sheisNotAlive(), {
  ...besideTheIce,
  ...pities,
  frames: 100,
  acts: [[touchesHer, 18, 90]],
});
zavedaTells(
  'ZavedaThisfairylost',
  [
    ['FairyLostCompitionBecameIce_Frondisel', 15, 93],
    ['IceFairySpelledMagicOnHer_Frondisel', 108, 184, 110],
  ],
  (game) => game.actionDoneA(),
  {
    ...besideTheIce,
    ...pities,
    frames: 195,
    acts: [
      [pointsAtHer, 18, 90],
      [pointsAtPoster, 112, 134],
      [pointsAtHer, 156, 184],
    ],
    scripts: { 98: showsPoster },
  },
);
zavedaTells(
  'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3',
  ['SomeoneHasToDefeatThenFairyWillBeAlive_Frondisel', 15, 137],
  (game) => game.actionDoneHWithA(),
  {
    ...besideTheIce,
    acts: [
      [pointsAtPoster, 18, 80],
      [wakesHer, 96, 133],
    ],
    scripts: { 22: showsPoster },
  },
);

/** She has landed on Tivvy's other side, and the house stands behind her. */
const invites = speaks({ head: { turn: 6, y: 2 }, ...arms([-36, -92], [26, 58]) });
zavedaTells('ZavedaHellokidcopy3', ['YouDoPracticeHere_Frondisel', 15, 119], (game) => game.goPracticeInHouse(), {
  acts: [[invites, 18, 116]],
  // On her other side the house can be seen.
  at: [-46, -136],
});
