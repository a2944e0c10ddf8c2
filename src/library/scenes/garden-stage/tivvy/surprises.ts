// What startles Tivvy on the garden stage, and what she startles: the garden, the bee's cry, and the spider.

import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, isStartled } from '../../../characters/acts.ts';
import { fliesOut } from '../../../characters/cries.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { madeUpEyes } from '../../../characters/made-up-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, type Part, still } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

const waist = bothHands(-40, 84);
const ducks = { head: { turn: -4, y: 14, ease: 1 }, body: { y: 6, scaleY: 1.01, ease: 1 }, ...waist } as const;

const underChin = bothHands(-36, 38, { scale: 1.16 });
clip('bodyBabywowexpressioncopy', () => {
  const plan = acting(tivvy, {
    frames: 62,
    acts: [[gently(isStartled, 0.6, { takes: [3, 5, 8] }), 17, 20]],
    looks: {
      ...feels(tivvy, 'delighted', 17, 53),
      lips: {
        shows: {
          26: { show: 'Babymouth_wow' },
          35: { name: 'lips2', show: 'Babymouthnormal5' },
          53: { name: 'lips', show: 'Babymouth_normal' },
        },
      },
      ...both('Hand', shapes({ 13: hand.underChin, 50: hand.resting })),
    },
    exact: {
      0: feetStill,
      8: ducks,
      17: { head: { turn: 4.2, y: -6 }, ...bothHands(-64, 34) },
      26: { head: { turn: -8.2, y: 2 }, ...underChin },
      31: { head: { turn: -5, y: 6, ease: 1 }, ...underChin },
      38: { head: { turn: -8.2, y: 1 }, ...underChin },
      44: { head: { turn: -6, y: 3 }, ...underChin },
      53: { head: { turn: 2.7, y: 12 }, ...waist },
    },
    scripts: {
      0: (_me, game) => game.stopSound(game.wowSND),
      26: sounds('Wow_Frondisel', 'wowSND'),
    },
    done: (game) => game.wowDone(),
  });
  const wow = fliesOut('Symbol5copy3', 26, 45, {
    26: { x: 21.4, y: -20, scale: 0.185, opacity: 0 },
    35: { x: 74.6, y: -59, scale: 0.67, opacity: 1 },
    45: { x: 135, y: -114.5, scale: 1.16, opacity: 0, skewX: -33, skewY: 147 },
  });
  return { ...plan, layers: [wow, ...plan.layers!] };
});

clip('bodyBabysurprisedcopy3', () =>
  acting(tivvy, {
    frames: 52,
    acts: [[isStartled, 15, 19]],
    looks: {
      ...feels(tivvy, 'startled', 8, 45),
      ...both('Hand', shapes({ 13: hand.atChest, 22: hand.underChin, 44: hand.resting })),
    },
    exact: {
      0: feetStill,
      7: ducks,
      17: { head: { turn: 4.2, y: -8 }, ...bothHands(-72, 30) },
      26: { head: { turn: 3.7, y: 2 }, ...bothHands(-46, 22, { scale: 1.16 }) },
      31: { head: { turn: -2, y: 3 }, ...bothHands(-44, 24, { scale: 1.16 }) },
      36: { head: { turn: 3.7, y: 2 }, ...bothHands(-46, 22, { scale: 1.16 }) },
      43: { head: { turn: 2.7, y: 10 }, ...waist },
    },
    scripts: {
      0: (_me, game) => game.stopSound(game.shockSND),
      17: sounds('Shocking_Frondisel', 'shockSND'),
    },
    done: (game) => game.shockingDone(),
  }),
);

// With the shovel she lunges at the spider, twice, and shouts.

clip('Eyefrontblinkcopy9', madeUpEyes({ named: true, gaze: [-5, -1.4], dips: { 0: 5, 4: 5.8, 6: 7, 10: 5 } }));

const withShovel = 25;
const shovel: Part = { show: 'c_finger', ...still(withShovel) };
const raised = {
  head: { turn: 2.7, y: 9 },
  body: { y: 4 },
  rightHand: { at: [-92, 26], turn: 214 },
  leftHand: { at: [62, 104] },
} as const;
const lunges = {
  head: { turn: -9, x: -25, y: 2 },
  body: { turn: -5.5, x: -6 },
  dress: { turn: -3 },
  rightHand: { at: [-140, 40], turn: 152 },
  leftHand: { at: [92, 78] },
} as const;
clip('bodyBabysearchingcopy', () =>
  acting(tivvy, {
    frames: 38,
    acts: [],
    looks: {
      eyes: { show: 'Eyefrontblinkcopy9' },
      lips: {
        shows: {
          0: { show: 'lipsTense' },
          8: { show: 'Babymouth_wow' },
          15: { show: 'lipsTense' },
          22: { show: 'Babymouth_wow' },
          29: { show: 'Babymouth_laughing' },
        },
      },
      rightHand: shovel,
    },
    exact: {
      0: feetStill,
      4: { rightHand: { at: [-80, 80], turn: 110 } },
      8: raised,
      15: { ...lunges, rightBunch: { turn: 24 }, leftBunch: { turn: 30 } },
      22: raised,
      29: { ...lunges, rightBunch: { turn: 24 }, leftBunch: { turn: 30 } },
      33: { rightHand: { at: [-80, 80], turn: 110 } },
    },
    scripts: {
      2: sounds('ScareSpider_Frondisel', 'scareSpiderSND'),
      15: sounds('InsectMove_Frondisel', 'insectMoveSND'),
      16: (_me, game) => {
        game.stopSound(game.scareSpiderSND);
        game.currentStep?.find('spider')?.stopAt(1);
        game.scareSpiderSND = game.playSound('ScareSpider_Frondisel');
      },
    },
    done: (game) => {
      const lying = game.currentStep?.find('showel');
      if (lying) lying.visible = true;
      game.actionHDone();
    },
  }),
);
