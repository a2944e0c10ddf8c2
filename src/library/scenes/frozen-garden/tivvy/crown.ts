// Duvad gives Tivvy the crown. She takes it, thanks her, lets it fly up to the two others, and cheers.

import { hurray } from '../../../characters/cries.ts';
import { feet, hands, stands, to } from '../../../characters/dancing.ts';
import { duvad } from '../../../characters/fairies/duvad.ts';
import { hand } from '../../../characters/hands.ts';
import { both, inStep, type Part, pose, still } from '../../../characters/rig.ts';
import { sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking } from '../../../text/speaking.ts';
import { does, toTheLeft } from './figure.ts';

const atDuvad = { show: 'Eyefrontblinkmcopy4' };
const laughing = { show: 'Babymouthnormal5' };

// Duvad stands in for herself, so that the crown changes hands in one clip.

const offers = {
  head: { turn: -7, x: -7 },
  rightArm: { turn: 20 },
  rightForearm: { turn: 84 },
  rightHand: { turn: 96 },
  body: { turn: -3 },
};
clip('DUVAD_crowntotvy', () =>
  speaking({
    frames: 60,
    layers: pose(
      duvad,
      {
        crown: { show: 'crown03copy', x: -68.7, y: 11.1, scaleX: 0.115, scaleY: 0.129, from: 1, to: 50 },
        eyes: 'kgirleyescopy3',
        mouth: { 0: 0, 7: { show: 'mokaylacopy', ...inStep(1), loop: true }, 51: { show: 'mokayla', ...still() } },
        rightHand: { 0: 5, 1: 6, 52: 0 },
      },
      { 0: { ...offers, head: {} }, 7: offers, 51: offers, 59: {} },
    ),
    says: { book: 'textbcopy6', line: 1, at: [22, -112], letters: 23, shown: [7, 11, 51, 56], voice: null },
  }),
);

/** Before her chest, in her right hand. */
const holds = { rightHand: [-36, 103] } as const;
const crown: Part = {
  show: 'crown03copy',
  x: 10.7,
  y: 86.8,
  scale: 0.24,
  skewY: 180,
  rides: 'body',
  behind: 'leftHand',
};
const offered = { x: 57.5, y: -30.2 };
const reaches = { head: { turn: -5.7, x: -10.5 }, body: { turn: 3 }, rightHand: [36, 72] } as const;
does('bodyBabynormalclip_take_crown_take', {
  frames: 60,
  looks: {
    eyes: { ...atDuvad, shows: { 59: { name: 'eyes_1', show: 'Eyefrontblinkm' } } },
    lips: laughing,
    head: { show: 'Babyface1_all' },
    rightHand: { 4: hand.reaching, 56: hand.fist },
    crown: { ...crown, from: 51 },
    duvad: { show: 'DUVAD_crowntotvy', ...inStep(), x: 208.6, y: 44.6, scaleX: 1.911, scaleY: 1.978, behind: 'hips' },
  },
  exact: { 0: { crown: offered }, 7: reaches, 51: { ...reaches, crown: offered }, 59: holds },
  scripts: { 7: sounds('ThisCrownIsForYou_Frondisel') },
  done: (game) => game.tookCrown(),
});

const bows = { ...holds, head: { turn: -4.7, x: -8.4, y: -2.6 } };
does('bodyBabynormalclip_say_thanx_fr_crown_step7', {
  frames: 50,
  says: { ...toTheLeft, line: 'ThanxSound_Frondisel', shown: [2, 8, 42, 48], voice: 11, keep: 'thnxSND' },
  talking: 'lips_1',
  looks: {
    eyes: { 8: { name: 'eyes_1', ...atDuvad }, 49: { name: 'eyes', show: 'Eyefrontblinkm' } },
    rightHand: hand.fist,
    crown,
  },
  exact: { 0: holds, 8: bows, 24: { ...holds, head: { turn: 3, y: 6 } }, 41: bows, 49: holds },
  done: (game) => game.thanxForCrown(),
});

const lifts = { head: { turn: 7.8, x: 11.5 }, rightHand: [-29, 42], rightBunch: { turn: 12 } } as const;
does('bodyBabynormalclip_crown_fly_Step7', {
  frames: 31,
  looks: {
    eyes: { 8: { name: 'eyes_1', show: 'Eyefrontblinkm_look_at_up' }, 30: { name: 'eyes', show: 'Eyefrontblinkm' } },
    lips: { 8: { name: 'lips1', ...laughing }, 30: { name: 'lips', show: 'Babymouth_normal' } },
    rightHand: { 0: hand.fist, 9: hand.spread, 26: hand.resting },
    crown: { ...crown, rides: undefined, to: 22 },
  },
  exact: {
    0: holds,
    8: { ...lifts, crown: { x: -15.4, y: -75.9, turn: 26 } },
    22: { ...lifts, rightHand: [-34, 30], crown: { x: -106.1, y: -712.2, turn: 386, ease: -0.6 } },
  },
  scripts: {
    23: (_me, game) => {
      const third = game.currentStep?.find('crownCollected')?.find('crown3');
      if (third) third.opacity = 1;
      game.playSound('CrownCollected_Frondisel');
    },
  },
  done: (game) => game.crown3Collected(),
});

/** Out of her knees into the air, with everything that she has. Then she tells it. */
const inTheAir = { ...hands([-124, -60], [116, -60]), ...feet([-67, 180, 50], [68, 180, -36]) };
const tells = (x: number, y: number, tilt: number) => to(x, y, tilt, hands([-104, 24], [104, 24]));
does('bodyBabyhurray1all', {
  frames: 80,
  before: [hurray(7, 15, 23)],
  says: { ...toTheLeft, line: 'IWonCrown_Frondisel', shown: [26, 30, 74, 79] },
  talking: 'lips_1',
  looks: {
    eyes: { 7: 'eyesLaughing', 23: 'Eyefrontblinkm' },
    lips: { 7: { name: 'lips1', show: 'Babymouth_laughing' }, 79: { name: 'lips', show: 'Babymouth_normal' } },
    ...both('Hand', { 7: hand.spread, 23: hand.offering, 74: hand.resting }),
  },
  steps: {
    6: to(0, -56, 1, hands([-90, 104], [90, 104])),
    11: to(8, -120, 5, inTheAir),
    14: to(9, -124, 7, inTheAir),
    18: to(2, -66, 2, hands([-120, 60], [120, 60])),
    23: stands(),
    30: to(4, -78, 4.9, hands([-98, 66], [98, 66])),
    39: tells(-4, -84, -3.5),
    55: tells(-4, -84, -3.5),
    62: to(0, -70, 0, hands([-96, 70], [96, 70])),
    69: tells(5, -84, 4.7),
  },
  scripts: { 5: sounds('Hurray_Frondisel', 'hurraySND'), 30: stops('hurraySND') },
  done: (game) => game.iWonCrown(),
});
