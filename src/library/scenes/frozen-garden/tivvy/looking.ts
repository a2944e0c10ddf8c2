// Tivvy watches the others in the frozen garden, finds the soap bubbles, and claps along to the piccolo.

import type { Plan } from '../../../../kit/plan.ts';
import { acting, feetStill } from '../../../characters/acting.ts';
import { isStartled } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { bothHands } from '../../../characters/reach.ts';
import { type Build, both, pose, resting, still, sway } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { sounds } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

const moods = moodsOf(dressed);
const laughing = { show: 'Babymouthnormal5' };

clips(['bodyBabynormal_look_postercopy', 'bodyBabynormal_look_postercopy2'], () =>
  moods.atEase({ eyes: { show: 'Eyefrontblinkm_look_vir' } }),
);
clip('bodyBabynormal_look_zazor2_step5copy', () =>
  moods.atEase({ eyes: { show: 'Eyefrontblinkmcopy4' }, lips: laughing }),
);
clip('bodyBabynormal_lookdown', () => moods.atEase({ eyes: { show: 'Eyefrontblinkmlookrightcopy' } }));

clip('bodyBabyclaplookzozoda', () =>
  moods.clapping({
    eyes: { show: 'Eyefrontblinkmlook_picolo_music' },
    lips: { ...laughing, y: -7.3, scaleY: 0.801 },
    head: { show: 'Babyface1_all' },
    dress: { show: 'tivvy_dress' },
  }),
);

// A hand on her waist: now show me what you can do! And when Vir has slipped, she cannot help laughing, kindly.

const atWaist: Build = resting(dressed, {
  body: { turn: 4.2 },
  dress: { turn: 4.2 },
  head: { turn: 10.7 },
  rightBunch: { turn: 2 },
  leftBunch: { turn: 16 },
  leftArm: { turn: -38, scaleY: 1.1 },
  leftForearm: { turn: 52, scaleY: 1.1 },
  leftHand: { turn: 62 },
});
const watches = { eyes: { show: 'Eyefrontblinkmcopy3' }, dress: { show: 'tivvy_dress' }, leftHand: still(21) };
const raised = (by: number) => ({
  ...both('Hand', { y: -by }),
  ...both('Forearm', { y: -by }),
  ...both('Arm', { y: -by }),
});
clip('bodyBabylookingat', () => ({
  layers: pose(atWaist, watches, sway(12, 24, { head: { turn: -1, y: -2 }, body: { y: -1.6 }, ...raised(1.6) })),
}));
clip('bodyBabylookingatcopy', () => ({
  layers: pose(
    atWaist,
    { ...watches, lips: laughing },
    sway(6, 12, {
      head: { turn: 1.7, y: -4 },
      body: { y: -5.2, scaleY: 1.08 },
      rightBunch: { turn: 12 },
      leftBunch: { turn: -10 },
      ...raised(5),
    }),
  ),
}));

// She ducks, springs up, and there are the bubbles.

const waist = bothHands(-36, 81);
const underChin = bothHands(-35, 40, { scale: 1.16 });
clip(
  'bodyBabynormal_look_aroud_fr_bubble_step7',
  (): Plan =>
    acting(dressed, {
      frames: 71,
      acts: [[isStartled, 15, 19]],
      looks: {
        eyes: {
          shows: {
            17: { name: 'eyes_1', show: 'Eyefrontblinkmlookright' },
            26: { name: 'eyes_2', show: 'Eyefrontblinkmlookprop_bubble' },
            59: { name: 'eyes_3', show: 'Eyefrontblinkmlookprop_bubble1' },
            65: { name: 'eyes', show: 'Eyefrontblinkm' },
          },
        },
        lips: {
          shows: {
            17: { name: 'lips1', show: 'Babymouth_laughing' },
            65: { name: 'lips', show: 'Babymouth_normal' },
          },
        },
        ...both('Hand', shapes({ 13: hand.atChest, 22: hand.underChin, 66: hand.resting })),
      },
      exact: {
        0: feetStill,
        8: { head: { turn: -4, y: 10, ease: 1 }, ...waist },
        17: { head: { turn: 4.2 }, ...bothHands(-80, 30) },
        26: { head: { turn: -8.2 }, ...underChin },
        59: { head: { turn: 3.9 }, ...underChin },
        65: { head: { turn: 2.7, y: 4 }, ...waist },
      },
      scripts: {
        0: (_me, game) => game.stopSound(game.surpriseSND),
        17: sounds('Surprise_Frondisel', 'surpriseSND'),
      },
      done: (game) => game.lookedBubbles(),
    }),
);
