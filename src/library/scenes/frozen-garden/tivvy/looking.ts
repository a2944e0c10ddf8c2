// Tivvy watches the others in the frozen garden, finds the soap bubbles, claps along to the piccolo, and makes room for Vir and
// Duvad.

import type { Exact } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { looking, moodsOf } from '../../../characters/moods.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, pose, resting, sway, toAndFro, together } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, kept, onHeart } from './figure.ts';

const laughing = { show: laughingMouth };

const looks = looking(dressed);
looks('bodyBabynormal_look_postercopy2', 'Eyefrontblinkm_look_vir');
looks('bodyBabynormal_lookdown', 'Eyefrontblinkmlookrightcopy');
clip('bodyBabyclaplookzozoda', () =>
  moodsOf(dressed).clapping({
    eyes: { show: 'Eyefrontblinkmlook_picolo_music' },
    lips: { ...laughing, y: -7.3, scaleY: 0.801 },
    head: { show: 'Babyface1_all' },
    dress: { show: 'tivvy_dress' },
  }),
);

// Hush! Somebody sleeps in the ice, or gives away a crown.
clip('bodyBabynormal_look_zazor2_step5copy', () =>
  acting(dressed, {
    frames: 25,
    feels: { 0: 'wondering' },
    looks: { ...kept({ eyes: paintedEyes.right, lips: laughingMouth }), ...both('Hand', hand.atChest) },
    exact: toAndFro(0, 24, 12, onHeart(0), onHeart(-2)),
  }),
);

// Vir is sorry, and Tivvy stands between the two, her hands on her heart. She turns to Vir, and then to Duvad: what will she say?
const turned = (far: number): Exact[number] => ({
  // Vir bows her head: there has to be room for it.
  ...onHeart(0, 12),
  hips: { x: 12 },
  head: { turn: far, x: 12, y: -2 },
});
const [toVir, toDuvad] = [turned(-9), turned(9)];
clip('bodyBabynormal_look_postercopy', () =>
  acting(dressed, {
    frames: 25,
    rounds: 5,
    looks: { eyes: { show: 'Eyefrontblinkm_look_vir' }, ...both('Hand', hand.atChest) },
    exact: {
      0: onHeart(0),
      8: toVir,
      68: toVir,
      76: toDuvad,
      124: toDuvad,
    },
  }),
);

// When Vir has slipped and has to laugh at herself, Tivvy laughs with her, and holds out a hand.

const watches = { eyes: { show: paintedEyes.left }, dress: { show: 'tivvy_dress' } };
const holdsOut = resting(dressed, {
  body: { turn: -3 },
  head: { turn: -5 },
  rightArm: { turn: 44, scaleY: 1.1 },
  rightForearm: { turn: 68, scaleY: 1.15 },
  rightHand: { turn: 80, scale: 1.4 },
  leftArm: { turn: -14, scaleY: 1.1 },
  leftForearm: { turn: 104, scaleY: 1.1 },
  leftHand: { turn: 104, scale: 1.2 },
});
clip('bodyBabylookingatcopy', () => ({
  layers: pose(
    holdsOut,
    {
      ...feels(together(holdsOut, { ...watches, lips: laughing }), 'laughing'),
      dress: watches.dress,
      rightHand: hand.offering,
      leftHand: hand.dancing,
    },
    sway(6, 12, {
      head: { turn: 2, y: -4 },
      body: { y: -5.2, scaleY: 1.08 },
      rightHand: { turn: 92, scale: 1.4 },
      rightBunch: { turn: 14 },
      leftBunch: { turn: -14 },
    }),
  ),
}));

/** Somebody is free, and thanks her: she throws up both arms. */
const armsUp = resting(dressed, {
  head: { turn: -3, y: -4 },
  ...both('Arm', { turn: 96, scaleY: 1.1 }),
  ...both('Forearm', { turn: 152, scaleY: 1.15 }),
  ...both('Hand', { turn: 160, scale: 1.4 }),
});
clip('bodyBabylaughdressclipcopy4', () => ({
  layers: pose(
    armsUp,
    {
      ...feels(together(armsUp, { lips: laughing }), 'delighted'),
      head: { show: 'Babyface1_all' },
      ...both('Hand', hand.spread),
    },
    sway(5, 10, {
      head: { turn: 3, y: -8 },
      body: { y: -5, scaleY: 1.08 },
      ...both('Bunch', { turn: 16 }),
      ...both('Hand', { turn: 14, scale: 1.4 }),
    }),
  ),
}));

// She marvels, and there are the bubbles.

const finds = marvels(71, 59);
does('bodyBabynormal_look_aroud_fr_bubble_step7', {
  ...finds,
  looks: {
    ...finds.looks,
    eyes: {
      17: { name: 'eyes_1', show: 'Eyefrontblinkmlookright' },
      26: { name: 'eyes_2', show: 'Eyefrontblinkmlookprop_bubble' },
      59: { name: 'eyes_3', show: 'Eyefrontblinkmlookprop_bubble1' },
      65: { name: 'eyes', show: paintedEyes.ahead },
    },
    lips: { 17: { name: 'lips1', show: 'Babymouth_laughing' }, 65: { name: 'lips', show: 'Babymouth_normal' } },
  },
  scripts: {
    0: stops('surpriseSND'),
    17: sounds('Surprise_Frondisel', 'surpriseSND'),
  },
  done: (game) => game.lookedBubbles(),
});
