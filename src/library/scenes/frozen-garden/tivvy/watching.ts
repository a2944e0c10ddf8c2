// Tivvy watches Vir, both fists on her waist: now show me what you can do! Vir's first dance makes her curious, the second one
// amazes her; and in the third she sees how tired Vir is. What Vir does tells which of these it is now.

import type { Script } from '../../../../kit/plan.ts';
import type { Exact } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import type { Felt } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, toAndFro, together } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { turnByTurn } from '../../../keys.ts';
import { clip } from '../../../symbols.ts';
import { onHeart } from './figure.ts';

/** Longer than any dance of Vir's. */
const [breath, breaths] = [25, 6];
const lasts = breath * breaths;

/** Her fists stay on her waist while she leans over to Vir, or stretches. */
const leans = (far: number, up = 0): Exact[number] => ({
  hips: { x: -far / 3, y: -up },
  body: { turn: 2 - far / 2 },
  head: { turn: -4 - far, x: -far, y: far / 3 - up },
  rightHand: { at: [-36 - far / 2, 83 - up], turn: -56 },
  leftHand: { at: [43 - far / 2, 81 - up], turn: 56 },
});
const stands = leans(0);
/** There is always music. */
const nods: Exact[number] = { ...stands, head: { turn: 1, y: 1 }, body: { turn: 2, y: -1.6 } };
const marvels = (y: number): Exact[number] => ({ ...leans(4), ...onHeart(y) });
/** One hand at her mouth, the other one on her heart. */
const worries = (far: number): Exact[number] => {
  const { hips, body, head } = leans(far);
  return { ...onHeart(0), hips: hips!, body: body!, head: head!, rightHand: { at: [-12 - far, 42], turn: 190 } };
};

interface Watching {
  exact: Exact;
  feels?: Felt;
  hands?: Readonly<Record<number, number>>;
}
/** By what Vir does; first what Tivvy does otherwise. */
const watching: Readonly<Record<string, Watching>> = {
  '': {
    exact: {
      ...toAndFro(0, 72, 12, stands, nods),
      86: leans(6),
      104: leans(6),
      ...toAndFro(120, 144, 12, stands, nods),
    },
  },
  skate_dance: {
    exact: {
      12: leans(9),
      34: leans(11),
      46: leans(-3, 5),
      56: leans(-3, 5),
      70: leans(10),
      100: leans(12),
      124: leans(8),
    },
    feels: { 8: 'curious', 74: null },
  },
  vir_dance11: {
    exact: { 10: leans(-3, 6), ...toAndFro(22, 134, 14, marvels(0), marvels(-3)) },
    feels: { 8: 'amazed', 142: null },
    hands: { 14: hand.atChest, 144: hand.aroundGlass },
  },
  vir_dance2: {
    exact: {
      20: leans(6),
      // Vir wobbles ...
      58: leans(3),
      66: worries(9),
      80: worries(17),
      90: worries(17),
      // ... and stands.
      100: marvels(0),
      108: marvels(5),
      120: marvels(0),
      138: marvels(3),
    },
    feels: { 60: 'tense', 94: 'glad', 144: null },
    hands: { 62: hand.besideFace, 96: hand.atChest, 144: hand.aroundGlass },
  },
  show_tivvy_hand: {
    exact: { ...toAndFro(10, 50, 5, marvels(0), { ...marvels(-6), hips: { y: -6 } }), 64: stands },
    feels: { 4: 'glad', 56: null },
    hands: { 6: hand.atChest, 58: hand.aroundGlass },
  },
};
const all = Object.values(watching);
const looksAtVir: Script = (me, { currentVir }) =>
  me.turnTo(Math.max(0, Object.keys(watching).indexOf(currentVir?.label ?? '')));

clip('bodyBabylookingat', () =>
  acting(together(dressed, { eyes: { show: paintedEyes.left }, dress: { show: 'tivvy_dress' } }), {
    frames: breath,
    rounds: breaths,
    byTurns: { count: all.length },
    legsToo: true,
    feels: turnByTurn(lasts, all, ({ feels }) => feels),
    looks: both('Hand', { 0: hand.aroundGlass, ...turnByTurn(lasts, all, ({ hands }) => hands) }),
    exact: turnByTurn(lasts, all, ({ exact }) => ({ 0: stands, ...exact, [lasts - 1]: stands })),
    scripts: { 0: looksAtVir, 8: looksAtVir, 16: looksAtVir },
  }),
);
