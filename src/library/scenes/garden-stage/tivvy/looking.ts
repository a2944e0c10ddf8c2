// Tivvy stands on the garden stage and looks at this and that. Each time it is one breath that goes round and round.

import type { Plan, Script } from '../../../../kit/plan.ts';
import { acting, feetStill, type Pose } from '../../../characters/acting.ts';
import { gently, looksUp, turnedOver } from '../../../characters/acts.ts';
import { seenInstead } from '../../../characters/feelings.ts';
import { madeUpEyes } from '../../../characters/made-up-eyes.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { bothHands } from '../../../characters/reach.ts';
import { type Part, resting } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

/** Where her pupils go, from straight ahead. */
const gazes = {
  Eyefrontblinkm_look_down: [0, 3.1],
  Eyefrontblinkmlookright: [-4.3, 3.4],
  Eyefrontblinkmlookleft: [4.3, 1.7],
  eyesAtBin: [-5, 2.6],
} as const;
for (const [name, gaze] of Object.entries(gazes)) {
  clip(name, madeUpEyes({ named: true, gaze, dips: { 4: 1.8, 6: 2.5, 10: 0 }, blinkShadow: 'eyeshadow21copy3' }));
}

const looks =
  (eyes: string, leaning: Pose = {}, parts: Readonly<Record<string, Part>> = {}, then?: Script) =>
  (): Plan => ({
    ...moodsOf(resting(dressed, leaning)).atEase({ eyes: { show: eyes }, ...parts }),
    ...(then && { scripts: { 24: then } }),
  });

const laughing = { lips: { show: 'Babymouth_laughing' } };

clips(
  ['bodyBabynormalclip_after_makeupcopy2', 'bodyBabynormalclip_after_makeupcopy3'],
  looks('Eyefrontblinkm', {}, { head: { show: 'Babyface1_all' } }),
);

/** Towards something low at her right, with her hands on her knees. */
const bowed: Pose = {
  body: { turn: -5, y: 3 },
  head: { turn: -9, x: -6, y: 6 },
  rightForearm: { turn: 22 },
  leftForearm: { turn: 14 },
};
const early = { dress: { show: 'swim_dress_all_without_necklace' } };
clip('bodyBabynormal_look_dustbin_step5', looks('eyesAtBin', bowed, { ...laughing, ...early }));
/** She worries as long as the bee is in the web, and smiles when it flies. */
const feelsForBee: Script = (me, game) => {
  const [worries, smiles] = [0, 2];
  const now = game.nextAction === 'h_Dshowel' ? worries : smiles;
  if (me.frame !== now) me.playFrom(now);
};
clip('lipsAtBee', {
  layers: [
    { show: 'lipsTense', to: 1 },
    { show: 'Babymouth_normal', from: 2, to: 3 },
  ],
  scripts: { 0: feelsForBee, 1: feelsForBee, 2: feelsForBee, 3: feelsForBee },
});
clip(
  'bodyBabynormal_look_bee1_step5',
  looks(
    'Eyefrontblinkm_look_vir',
    {
      body: { turn: -4 },
      head: { turn: -8, x: -4, y: -2 },
      rightArm: { turn: 10 },
      rightForearm: { turn: 60 },
    },
    seenInstead('lips', dressed.lips!, { show: 'lipsAtBee' }),
  ),
);

const overFlowers: Pose = { body: { y: 3 }, head: { turn: 3, y: 9 } };
clip('bodyBabynormal_look_flowers_step5', looks('Eyefrontblinkm_look_down', overFlowers, { ...laughing, ...early }));
clip('bodyBabynormal_look_flowers_after_makeupstep5', looks('Eyefrontblinkm_look_down', overFlowers, laughing));

/** Up to somebody at her left. */
const turned: Pose = { body: { turn: 4 }, head: { turn: 7, x: 4, y: -2 } };
const atFirst = { head: { show: 'tivvy_hair_style_1p' }, dress: { show: 'tivvy_dress' } };
clip('bodyBabynormal_look_zazor1_step5', looks('Eyefrontblinkmcopy4', turned, atFirst));
clip('bodyBabynormal_look_zazor2_step5', looks('Eyefrontblinkmcopy4', turned, { lips: { show: 'Babymouthnormal5' } }));

// From side to side, three breaths each.

const thenTo = (label: string) => after(3, (game) => game.currentBaby?.stopAt(label));
clip('bodyBabynormalleafleft', looks('Eyefrontblinkmlookleft', turned, atFirst, thenTo('leaf_right')));
clip('bodyBabynormalleafright', looks('Eyefrontblinkmlookright', bowed, atFirst, thenTo('leaf_left')));

// She looks about: first when she has come up, then for something that could help the bee.

// On her way round no arm folds behind her back, where it would seem to end at the elbow.
const quickly = { takes: [3, 5, 6], behind: [] } as const;
const toHerLeft = gently(looksUp, 0.5, quickly);
const toHerRight = gently(turnedOver(looksUp), 0.5, quickly);

/** Her arms leave her sides and help her to balance. */
const armsOut = bothHands(-84, 104);

/** Each change of gaze hides behind a blink. */
export const gaze = (...shown: readonly (readonly [frame: number, eyes: string])[]): Part => ({
  shows: Object.fromEntries(shown.map(([frame, show]) => [frame, { show, mode: 'own', start: 6, loop: true }])),
});

clip('bodyBabynormallookroomcopy', () =>
  acting(tivvy, {
    frames: 63,
    acts: [
      [toHerLeft, 15, 28],
      [toHerRight, 46, 53],
    ],
    looks: {
      eyes: gaze([9, 'Eyefrontblinkmcopy4'], [35, 'Eyefrontblinkm_look_vir'], [56, 'Eyefrontblinkm']),
      lips: { show: 'Babymouth_laughing' },
    },
    exact: {
      0: feetStill,
      8: { head: { turn: 2.7, x: 5.1, y: 9.2 }, body: { y: 3.7, scaleX: 1.18, scaleY: 1.03 } },
      15: { head: { turn: 6.7, x: 8.6, y: -4 }, ...armsOut },
      29: { head: { turn: 6.7, x: 8.6, y: -4 }, ...armsOut },
      37: { head: { turn: 2.7, y: 9.2 }, body: { y: 3.7, scaleX: 1.18, scaleY: 1.03 } },
      46: { head: { turn: -5.4, x: -7.5, y: -4 }, ...armsOut },
      54: { head: { turn: -5.4, x: -7.5, y: -4 }, ...armsOut },
    },
    done: (game) => game.currentBaby?.stopAt('wow'),
  }),
);

clip('bodyBabysearching', () =>
  acting(tivvy, {
    frames: 77,
    acts: [
      [toHerLeft, 15, 28],
      [gently(toHerRight, 0.6), 46, 53],
      [toHerLeft, 68, 68],
    ],
    looks: {
      eyes: gaze(
        [8, 'Eyefrontblinkmcopy4'],
        [36, 'Eyefrontblinkmlookright'],
        [62, 'Eyefrontblinkmcopy4'],
        [75, 'Eyefrontblinkm'],
      ),
      lips: { shows: { 8: { show: 'lipsTense' }, 75: { show: 'Babymouth_normal' } } },
    },
    exact: {
      0: feetStill,
      7: { head: { turn: 2.7, y: 9 }, body: { y: 3.5, scaleX: 1.18, scaleY: 1.03 } },
      15: { head: { turn: 5, x: 6, y: -3 }, ...armsOut },
      28: { head: { turn: 5, x: 6, y: -3 }, ...armsOut },
      36: { head: { turn: 2.7, y: 9 }, body: { y: 3.5, scaleX: 1.18, scaleY: 1.03 } },
      46: { head: { turn: -7, x: -8, y: 4 }, ...armsOut },
      54: { head: { turn: -7, x: -8, y: 4 }, ...armsOut },
      61: { head: { turn: 2.7, y: 9 }, body: { y: 3.5, scaleX: 1.18, scaleY: 1.03 } },
      69: { head: { turn: 5, x: 6, y: -3 }, ...armsOut },
    },
    done: (game) => game.actionHDone(),
  }),
);
