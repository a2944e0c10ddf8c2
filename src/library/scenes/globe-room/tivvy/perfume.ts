// Tivvy and the perfume: she sprays herself, breathes the scent in, and can also say no.

import type { Script } from '../../../../kit/plan.ts';
import { breathesIn, gently, shakesHead } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { type Part, toAndFro } from '../../../characters/rig.ts';
import { anew, ends, sounds, stops } from '../../../scripts.ts';
import { does } from './figure.ts';

/** It comes down at her left and goes up again, flies over her head, and does the same at her right. */
const bottle: Part = {
  name: 'perfume1',
  show: 'mc_perfume_for_drag_spray_step4',
  x: 172,
  y: -10,
  keys: {
    15: { y: 59 },
    22: { y: -10 },
    24: { x: 120, y: -140 },
    26: { x: 0, y: -205, skewY: 180, jump: true },
    28: { x: -120, y: -140 },
    30: { x: -172, y: -10 },
    45: { y: 48 },
    59: { y: -10 },
  },
};
const sprays: Script = (me, game) => {
  me.part('perfume1').stopAt(1);
  anew('SparyPerfume_Frondisel', 'spraySND')(me, game);
};
/** She turns to the mist with closed eyes and lifts the arm there. */
const enjoys = (side: 1 | -1, far = 1) => ({
  head: { turn: 9 * side * far, y: -3 * far },
  body: { turn: 4 * side * far },
  [side > 0 ? 'leftHand' : 'rightHand']: [96 * side, 70 - 30 * far] as const,
  [side > 0 ? 'rightHand' : 'leftHand']: [-70 * side, 92] as const,
});
does('bodyBabynormalclip_spray_perfume_onBody_Step4', {
  frames: 60,
  feels: { 2: 'proud', 26: 'giggling', 34: 'proud', 52: 'delighted' },
  looks: { perfume1: bottle },
  exact: {
    8: enjoys(1),
    15: enjoys(1, 0.6),
    24: enjoys(1),
    38: enjoys(-1),
    45: enjoys(-1, 0.6),
    52: enjoys(-1),
  },
  scripts: { 1: sprays, 15: sprays, 22: (me) => me.part('perfume1').stopAt(0), 30: sprays, 45: sprays },
  done: (game) => game.perfumeDone(),
});

does('bodyBaby_smell_perfume_step4', {
  frames: 45,
  acts: [[breathesIn, 30, 35]],
  feels: { 6: 'proud', 40: 'delighted' },
  scripts: {
    4: sounds('Smelling_Frondisel', 'smellingSND'),
    44: ends((game) => {
      game.loopCntH = 0;
      game.currentBaby?.stopAt('look_flower');
    }),
  },
});

const wags = (turn: number, x: number) => ({ head: { turn }, rightHand: { at: [x, 20] as const, scale: 1.2 } });
does('bodyBabyno', {
  frames: 58,
  acts: [[gently(shakesHead, 0.5), 14, 48]],
  looks: { lips: { 9: mouth.wow, 49: mouth.closed }, rightHand: { 10: hand.wagging, 50: hand.resting } },
  exact: {
    9: { head: { turn: 5.2, y: 10 }, rightHand: { at: [-78, 34], scale: 1.2 } },
    ...toAndFro(17, 49, 8, wags(2.4, -84), wags(-2.5, -62)),
  },
  scripts: {
    0: stops('noSND'),
    9: sounds('No_Frondisel', 'noSND'),
    57: ends((game) => {
      game.busy = false;
      game.responseTimeH = 0;
      game.currentBaby?.stopAt('normal');
    }),
  },
});
