// Duvad gives Tivvy the crown. She takes it, thanks her, lets it fly up to the two others, and cheers.

import type { Layer } from '../../../../kit/plan.ts';
import { type Act, acting, type Pose } from '../../../characters/acting.ts';
import { gently, isStartled, says as speaks } from '../../../characters/acts.ts';
import { duvad } from '../../../characters/fairies/duvad.ts';
import { hand } from '../../../characters/hands.ts';
import { both, inStep, type Part, pose, still } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking } from '../../../text/speaking.ts';
import { toTheLeft } from './figure.ts';

const atDuvad = { show: 'Eyefrontblinkmcopy4' };
const laughing = { show: 'Babymouthnormal5' };

// Duvad stands in for herself, so that the crown changes hands in one clip.

const offers: Pose = {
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
        eyes: { show: 'kgirleyescopy3' },
        mouth: {
          ...still(),
          shows: { 7: { show: 'mokaylacopy', ...inStep(1), loop: true }, 51: { show: 'mokayla', ...still() } },
        },
        rightHand: shapes({ 0: 5, 1: 6, 52: 0 }),
      },
      { 0: { ...offers, head: {} }, 7: offers, 51: offers, 59: {} },
    ),
    says: { book: 'textbcopy6', line: 1, at: [22, -112], letters: 23, shown: [7, 11, 51, 56], voice: null },
  }),
);

/** Before her chest, in her right hand. */
const holds: Pose = { rightForearm: { x: -4.8, y: -2.2, turn: -36 }, rightHand: { x: 21.1, y: -15.1, turn: -36 } };
const crown: Part = {
  show: 'crown03copy',
  x: 10.7,
  y: 86.8,
  scale: 0.24,
  skewY: 180,
  rides: 'body',
  behind: 'leftHand',
};
const reaches: Pose = {
  head: { turn: -5.7, x: -10.5 },
  body: { turn: 3 },
  rightForearm: { turn: -75.7, scaleY: 1.23 },
  rightHand: { turn: -90 },
  leftForearm: { turn: -5.5 },
  leftHand: { turn: -5.5 },
  leftBunch: { turn: -8 },
};
clip('bodyBabynormalclip_take_crown_take', () => ({
  layers: pose(
    dressed,
    {
      eyes: { ...atDuvad, shows: { 59: { name: 'eyes_1', show: 'Eyefrontblinkm' } } },
      lips: laughing,
      head: { show: 'Babyface1_all' },
      rightHand: shapes({ 4: hand.reaching, 56: hand.fist }),
      crown: { ...crown, from: 51 },
      duvad: {
        show: 'DUVAD_crowntotvy',
        mode: 'synched',
        loop: false,
        x: 208.6,
        y: 44.6,
        scaleX: 1.911,
        scaleY: 1.978,
        behind: 'hips',
      },
    },
    { 7: reaches, 51: reaches, 59: holds },
    { 0: { crown: { x: 57.5, y: -30.2 } }, 51: { crown: { x: 57.5, y: -30.2 } }, 59: {} },
  ),
  scripts: {
    7: sounds('ThisCrownIsForYou_Frondisel'),
    59: ends((game) => game.tookCrown()),
  },
}));

const bows: Pose = { ...holds, head: { turn: -4.7, x: -8.4, y: -2.6 }, body: { y: -2.6 } };
clip('bodyBabynormalclip_say_thanx_fr_crown_step7', () =>
  speaking({
    frames: 50,
    layers: pose(
      dressed,
      {
        eyes: { shows: { 8: { name: 'eyes_1', ...atDuvad }, 49: { name: 'eyes', show: 'Eyefrontblinkm' } } },
        lips: {
          shows: {
            8: { name: 'lips_1', show: 'Babymouth_normal_sync' },
            34: { name: 'lips', show: 'Babymouth_normal' },
          },
        },
        rightHand: still(hand.fist),
        crown,
      },
      { 0: holds, 8: bows, 24: { ...bows, head: { turn: 3, y: 6 } }, 41: bows, 49: holds },
    ),
    says: { ...toTheLeft, line: 'ThanxSound_Frondisel', shown: [2, 8, 42, 48], voice: 11, keep: 'thnxSND' },
    scripts: { 0: (_me, game) => game.stopSound(game.thnxSND) },
    done: (game) => game.thanxForCrown(),
  }),
);

const lifts: Pose = {
  head: { turn: 7.8, x: 11.5 },
  rightForearm: { turn: -109.7, x: -4.8, y: -2.2 },
  rightHand: { turn: -120 },
  body: { scaleY: 1.08 },
  rightBunch: { turn: 12 },
};
clip('bodyBabynormalclip_crown_fly_Step7', () => ({
  layers: pose(
    dressed,
    {
      eyes: {
        shows: {
          8: { name: 'eyes_1', show: 'Eyefrontblinkm_look_at_up' },
          30: { name: 'eyes', show: 'Eyefrontblinkm' },
        },
      },
      lips: { shows: { 8: { name: 'lips1', ...laughing }, 30: { name: 'lips', show: 'Babymouth_normal' } } },
      rightHand: shapes({ 0: hand.fist, 9: hand.spread, 26: hand.resting }),
      crown: { ...crown, rides: undefined, to: 22 },
    },
    { 0: holds, 8: lifts, 22: { ...lifts, rightForearm: { turn: -130 } }, 30: {} },
    {
      0: {},
      8: { crown: { x: -15.4, y: -75.9, turn: 26 } },
      22: { crown: { x: -106.1, y: -712.2, turn: 386, ease: -0.6 } },
      30: {},
    },
  ),
  scripts: {
    23: (_me, game) => {
      const third = game.currentStep?.find('crownCollected')?.find('crown3');
      if (third) third.opacity = 1;
      game.playSound('CrownCollected_Frondisel');
    },
    30: ends((game) => game.crown3Collected()),
  },
}));

/** Out of her knees into the air, with everything that she has. */
const cheers: Act = {
  ...isStartled,
  takes: [6, 5, 11],
  feels: 'laughing',
  before: {
    hips: { y: 21 },
    ...both('Thigh', { turn: 24 }),
    ...both('Leg', { turn: -14, scaleY: 0.72 }),
    ...both('Foot', { x: 0, y: 0, turn: 0 }),
    ...both('Arm', { turn: 14 }),
    ...both('Forearm', { turn: 96 }),
  },
};
/** The word bursts out of her. */
const hurray: Layer = {
  show: 'Symbol5copy',
  x: 14,
  y: 8.1,
  scale: 0.111,
  from: 7,
  to: 23,
  keys: {
    7: { opacity: 0.2 },
    11: { scale: 0.43, opacity: 1, x: 70, y: -40 },
    18: { scale: 0.7, x: 170, y: -110 },
    23: { scale: 0.85, x: 263, y: -164, opacity: 0 },
  },
};
clip('bodyBabyhurray1all', () => {
  const jump = acting(dressed, {
    frames: 80,
    acts: [
      [cheers, 11, 13],
      [gently(speaks, 0.8), 39, 68],
    ],
    looks: {
      lips: {
        shows: {
          7: { name: 'lips1', show: 'Babymouth_laughing' },
          30: { name: 'lips_1', show: 'Babymouth_normal_sync' },
          79: { name: 'lips', show: 'Babymouth_normal' },
        },
      },
    },
    exact: { 30: { head: { turn: 4.9 } }, 39: { head: { turn: -3.5 } }, 69: { head: { turn: 4.7 } } },
    says: { ...toTheLeft, line: 'IWonCrown_Frondisel', shown: [26, 30, 74, 79] },
    scripts: {
      5: sounds('Hurray_Frondisel', 'hurraySND'),
      30: (_me, game) => game.stopSound(game.hurraySND),
    },
    done: (game) => game.iWonCrown(),
  });
  return { ...jump, layers: [hurray, ...jump.layers!] };
});
