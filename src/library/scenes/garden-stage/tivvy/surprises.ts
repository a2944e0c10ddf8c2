// What startles Tivvy on the garden stage, and what she startles: the garden, the bee's cry, and the spider.

import { wow } from '../../../characters/cries.ts';
import { still } from '../../../characters/figure.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { sounds, stops } from '../../../scripts.ts';
import { does } from './figure.ts';

const marvelling = marvels(62, 44, 0.6);
does('bodyBabywowexpressioncopy', {
  ...marvelling,
  before: [wow(26, 35, 45)],
  looks: {
    ...marvelling.looks,
    lips: {
      26: 'Babymouth_wow',
      35: { name: 'lips2', show: laughingMouth },
      53: { name: 'lips', show: 'Babymouth_normal' },
    },
  },
  scripts: { 0: stops('wowSND'), 26: sounds('Wow_Frondisel', 'wowSND') },
  done: (game) => game.wowDone(),
});

/** The bee cries for help. */
does('bodyBabysurprisedcopy3', {
  ...marvels(52, 36),
  feels: { 8: 'startled', 45: 'sad' },
  scripts: { 0: stops('shockSND'), 17: sounds('Shocking_Frondisel', 'shockSND') },
  done: (game) => game.shockingDone(),
});

// With the shovel she lunges at the spider, twice, and shouts.

const lowered = { rightHand: { at: [-80, 80], turn: 110 } } as const;
const raised = {
  head: { turn: 2.7, y: 9 },
  body: { y: 4 },
  rightHand: { at: [-92, 26], turn: 214 },
  leftHand: [62, 104],
} as const;
const lunges = {
  head: { turn: -9, x: -25, y: 2 },
  body: { turn: -5.5, x: -6 },
  dress: { turn: -3 },
  rightHand: { at: [-140, 40], turn: 152 },
  leftHand: [92, 78],
  rightBunch: { turn: 24 },
  leftBunch: { turn: 30 },
} as const;
does('bodyBabysearchingcopy', {
  frames: 38,
  looks: {
    eyes: 'Eyefrontblinkcopy9',
    lips: { 0: 'lipsTense', 8: 'Babymouth_wow', 15: 'lipsTense', 22: 'Babymouth_wow', 29: 'Babymouth_laughing' },
    rightHand: { show: 'c_finger', ...still(25) },
  },
  // In the end the shovel hangs from her hand as it stands in the ground, and flies back there.
  exact: { 4: lowered, 8: raised, 15: lunges, 22: raised, 29: lunges, 33: lowered, 37: { rightHand: { turn: 59 } } },
  scripts: {
    2: sounds('ScareSpider_Frondisel', 'scareSpiderSND'),
    15: sounds('InsectMove_Frondisel', 'insectMoveSND'),
    16: (_me, game) => {
      game.stopSound(game.scareSpiderSND);
      game.currentStep?.find('spider')?.stopAt(1);
      game.scareSpiderSND = game.playSound('ScareSpider_Frondisel');
    },
  },
  done: (game) => game.actionHDone(),
});
