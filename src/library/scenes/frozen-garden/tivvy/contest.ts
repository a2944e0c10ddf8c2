// Tivvy and Vir, before and during their contest: she holds out in the storm, stands up to her, and shows her: now you.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Pose } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import { gently, isStartled, says } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { onCheeks } from '../../../characters/marvelling.ts';
import { smilingMouth } from '../../../characters/mouths.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, pose, toAndFro } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { forgets } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, instead, kept, onHeart, toTheLeft, toTheRight } from './figure.ts';

const atVir = 'Eyefrontblinkmcopy2';

// In the storm she turns away behind her arms, and her hair and skirt blow after the wind.

const shields: Pose = {
  body: { turn: 7 },
  dress: { turn: 12, flare: 0.2 },
  head: { turn: 13, x: 14, y: 8 },
  rightBunch: { turn: -64 },
  leftBunch: { turn: -72 },
  rightArm: { turn: 46, scaleY: 1.2 },
  // Told this way round, it comes down before her, and not through the air beside her.
  rightForearm: { turn: -192, scaleY: 1.15 },
  rightHand: { turn: -182, scale: 1.3 },
  leftArm: { turn: -24, scaleY: 1.05 },
  leftForearm: { turn: 116, scaleY: 1.15 },
  leftHand: { turn: 134, scale: 1.3 },
};
const shaken: Pose = {
  ...shields,
  dress: { turn: 7, flare: 0.2 },
  head: { turn: 17, x: 23, y: 8 },
  rightBunch: { turn: -78 },
  leftBunch: { turn: -90 },
  rightForearm: { turn: -188, scaleY: 1.15 },
  leftForearm: { turn: 120, scaleY: 1.15 },
};
/** Nothing blows any more, and she is still behind her arms. */
const itIsOver: Pose = { ...shields, dress: {}, rightBunch: { turn: -5 }, leftBunch: { turn: 3 } };
/** One hand on her heart, and all the air that she has held goes out of her. */
const relieved: Pose = {
  rightArm: { turn: 8 },
  rightForearm: { turn: -98 },
  rightHand: { turn: -108, scale: 1.3 },
};
const breathesIn: Pose = { ...relieved, body: { scaleX: 1.06, scaleY: 1.14 }, head: { turn: 3, y: -5 } };
const breathesOut: Pose = { ...relieved, body: { scaleY: 0.95 }, head: { turn: -3, y: 7 } };
clip('bodyBabynormal_protect', () => ({
  frames: 23,
  rounds: 7,
  layers: pose(
    dressed,
    {
      ...kept({ eyes: 'Eyefrontblinkm_tense_closed' }),
      // Who comes there?
      eyes: {
        name: undefined,
        shows: { 0: 'eyesShielding', 74: 'eyesPeeping', 106: 'eyesCurious', 116: 'eyesProud', 132: 'eyesContent' },
      },
      lips: { 0: { name: 'lips', show: 'Babymouth_sad' }, 120: 'lipsCurious', 132: 'lipsContent' },
      rightHand: { 0: hand.dancing, 114: hand.atChest, 139: hand.resting },
      leftHand: { 0: hand.onCheek, 114: hand.resting },
    },
    {
      ...toAndFro(0, 88, 11, shields, shaken),
      101: itIsOver,
      107: itIsOver,
      119: breathesIn,
      123: breathesIn,
      131: breathesOut,
      135: breathesOut,
      143: {},
    },
  ),
}));

/** Vir wobbles, and falls: oh! Both hands are at her cheeks until it is over. */
clip('bodyBabynormal_look_vir_get_shocked_step7', () =>
  acting(dressed, {
    frames: 25,
    feels: { 0: 'startled' },
    looks: {
      head: { show: 'Babyface1_all' },
      ...kept({ eyes: atVir, lips: 'Babymouth_sad' }),
      ...both('Hand', hand.onCheek),
    },
    exact: toAndFro(0, 24, 12, onCheeks({ turn: -5, y: 3 }), onCheeks({ turn: -4, y: 1 })),
  }),
);

does('bodyBabynormal_look_shock', {
  frames: 25,
  acts: [[gently(isStartled, 0.45, { takes: [1, 3, 6] }), 5, 14]],
  feels: { 0: 'amazed' },
  looks: {
    ...kept({ eyes: atVir, lips: smilingMouth }),
    ...both('Hand', { 3: hand.atChest }),
  },
  exact: { 5: onHeart(0), 12: onHeart(-2), 17: onHeart(0), 24: onHeart(0) },
  done: (game) => game.shockDone(),
});

// Her answers. One hand up beside her face, and all of her behind it.

/** Under these names those clips are known to show her head and her dress. */
const published = { head: { show: 'Babyface1_all' }, dress: { show: 'tivvy_dress' } };
const bravely = { ...published, ...kept({ eyes: atVir }), ...instead({ eyes: paintedEyes.left }) };
does('bodyBabyIwantcrowncopy3', {
  frames: 37,
  says: { ...toTheRight, line: 15, shown: [5, 9, 27, 32], keep: 'yesSND' },
  talking: 'lips1',
  acts: gently(says, 0.4),
  looks: { ...bravely, ...kept({ lips: 'Babymouth_sad' }), ...instead({ lips: 'Babymouth_normal' }) },
  // She stands up to her, and nods.
  exact: {
    9: { rightHand: [-96, 22], body: { scaleY: 1.1 } },
    13: { head: { y: 11, ease: 1 } },
    18: { head: { turn: 2.7, y: -6 }, body: { scaleY: 1.13 }, rightHand: [-94, 14] },
    22: { head: { turn: 4, y: 11, ease: 1 } },
    27: { head: { turn: 5.7, y: -2 }, rightHand: [-84, 62] },
  },
  done: (game) => game.youShouldNotMakeAnyoneIce(),
});

const stepsForward = {
  rightHand: [-96, 22],
  head: { turn: 7.2, x: 21 },
  body: { turn: 4 },
  dress: { turn: 4 },
} as const;
does('bodyBaby_say_lets', {
  frames: 50,
  says: { ...toTheLeft, book: bookOf.tivvyAnswers, line: 5, shown: [5, 9, 40, 45], keep: 'okSND' },
  talking: 'lips_1',
  acts: gently(says, 0.4),
  looks: { eyes: { 9: { name: 'eyes_1', show: paintedEyes.left }, 49: paintedEyes.ahead } },
  exact: { 9: stepsForward, 40: stepsForward },
  done: (game) => game.tivvySaidOkLetsStart(),
});

/** Close to herself, or her finger would be in Vir's face. */
const wags = (x: number, turn = 0, y = 0) => ({
  rightHand: { at: [x + 20, 40] as const, scale: 1.2 },
  head: { turn, y },
});
does('bodyBaby_dnt_do_dis_agn_step7', {
  frames: 79,
  says: { ...toTheRight, line: 26, shown: [5, 9, 69, 74] },
  acts: gently(says, 0.3),
  feels: 'sad',
  looks: {
    ...published,
    ...kept({ eyes: atVir, lips: 'Babymouth_sad', lips_1: 'Babymouth_normal_sync' }),
    rightHand: { 5: hand.warning, 51: hand.offering, 74: hand.resting },
  },
  exact: {
    9: wags(-96),
    13: wags(-82, -3, 5),
    17: wags(-104, -7, 11),
    21: wags(-84, -5, 7),
    26: wags(-102, -2, 2),
    30: wags(-84),
    34: wags(-100),
    40: wags(-90, 2.7),
    51: wags(-92, 2.7),
    60: { rightHand: [-84, 34], head: { turn: 2.7, y: -4 } },
    69: { rightHand: [-66, 84], head: { turn: 5.7, y: 7 } },
  },
  done: (game) => game.dntDoThisAgain(),
});

does('bodyBabyIwantcrowncopy4', {
  frames: 44,
  acts: [[gently(says, 0.3), 16, 34]],
  // Now you!
  looks: { ...bravely, rightHand: { 5: hand.offering, 39: hand.resting } },
  exact: { 9: { rightHand: [-98, 8], head: { turn: -5.2 } }, 18: stepsForward, 34: stepsForward },
  scripts: {
    // Whoever danced last, her music is over.
    0: forgets('virDanceSND', 'tivvyDanceSND'),
    18: (me, game) => {
      forgets('virDanceSND')(me, game);
      game.stopSound(game.ingame5MSC);
      game.tivvyDanceSND ??= Object.assign(game.playSound('TivvyDance_Frondisel', true), { volume: 0.3 });
    },
  },
  done: (game) => game.showHandToFairy(),
});
