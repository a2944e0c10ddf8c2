// Tivvy and the perfume: she sprays herself, breathes the scent in, and can also say no.

import type { Script } from '../../../../kit/plan.ts';
import { breathesIn, gently, shakesHead } from '../../../characters/acts.ts';
import type { Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { toAndFro } from '../../../characters/rig.ts';
import { anew, ends, sounds, stops } from '../../../scripts.ts';
import { does } from './figure.ts';

/** She holds it beside her face, in one hand and then in the other. */
const bottle: Part = { name: 'perfume1', show: 'mc_perfume_for_drag_spray_step4', behind: 'rightHand' };
type Side = 1 | -1;
/** Her fingers lie round it, and its nozzle points at her. */
const held = (side: Side, x: number, y: number) => ({
  [side > 0 ? 'leftHand' : 'rightHand']: { at: [x * side, y] as const, turn: -100 * side },
  perfume: { at: [(x + 14) * side, y - 27] as const, turn: -24, ...(side < 0 && { skewY: 180 }) },
});
const sprays: Script = (me, game) => {
  me.part('perfume1').stopAt(1);
  anew('SparyPerfume_Frondisel', 'spraySND')(me, game);
};
/** She turns to the mist with closed eyes; `low` is how far down she has sprayed. */
const enjoys = (side: Side, low = 0) => ({
  head: { turn: (9 - 4 * low) * side, y: -3 + 2 * low },
  body: { turn: (4 - 2 * low) * side },
  // At her neck: her face stays clear of the mist.
  ...held(side, 98 - 6 * low, 83 + 16 * low),
});
does('bodyBabynormalclip_spray_perfume_onBody_Step4', {
  frames: 60,
  feels: { 2: 'proud', 26: 'giggling', 34: 'proud', 52: 'delighted' },
  looks: {
    perfume: bottle,
    leftHand: { 0: hand.aroundGlass, 29: hand.resting },
    rightHand: { 22: hand.aroundGlass },
  },
  exact: {
    0: enjoys(1),
    8: enjoys(1),
    15: enjoys(1, 1),
    22: enjoys(1),
    // Her arm sinks, and the bottle goes from hand to hand before her belt.
    23: held(1, 92, 112),
    24: { ...held(1, 56, 122), rightHand: { at: [-44, 104], turn: -150 } },
    25: { ...held(1, 12, 106), rightHand: { at: [-24, 108], turn: 165 } },
    26: {
      ...held(-1, 12, 106),
      leftHand: { at: [24, 108], turn: 150 },
      perfume: { at: [-15, 71], skewY: 180, jump: true },
    },
    27: held(-1, 52, 122),
    28: held(-1, 84, 119),
    29: held(-1, 98, 102),
    30: enjoys(-1),
    38: enjoys(-1),
    45: enjoys(-1, 1),
    52: enjoys(-1),
    59: enjoys(-1),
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
