// The crown has come down from the sky: Tivvy shouts for it, jumps, has it, puts it on and cheers.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Key, Layer } from '../../../../kit/plan.ts';
import { hurray } from '../../../characters/cries.ts';
import { feet, hands, stands, to } from '../../../characters/dancing.ts';
import { still } from '../../../characters/figure.ts';
import { atRim, hand, thumbOf } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { toAndFro } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { awaits, crownFliesUp, onHerHead } from '../../../characters/won-crown.ts';
import { crownFromAbove } from '../../../screens/crowns.ts';
import { goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does } from './figure.ts';

/** One hand at her mouth, the other flung out to the crown, up on her toes. */
const calls = to(-8, -98, -8, hands([-136, -10], [44, 16]), { leftFoot: [37.1, 212, -34] });
const ebbs = to(-6, -84, -5, hands([-130, 6], [46, 26]));
const lowered = hands([-84, 70], [84, 80]);
does('bodyBabynormal_shout_crown_step4', {
  frames: 50,
  says: {
    book: bookOf.tivvyShouts,
    line: 0,
    at: [93.5, -100],
    to: [122.9, -121],
    shown: [1, 8, 41, 49],
    voice: 9,
  },
  looks: {
    eyes: { 8: bareEyes.upLeft, 46: bareEyes.ahead },
    rightHand: { 8: hand.spread, 42: hand.resting },
    leftHand: { 8: hand.shouting, 42: hand.resting },
  },
  steps: { 4: to(0, -70, 0, lowered), 9: calls, 16: ebbs, 23: calls, 32: ebbs, 40: calls, 45: stands(lowered) },
  done: (game) => game.actionHDone(),
});

const crown = (keys: Record<number, Key>, from = 0): Layer => ({
  name: 'crown1',
  show: crownFromAbove,
  scale: 1.407,
  from,
  keys,
});
const held = 3;
const holding = [-98, 26] as const;

const [crouched, top, landed] = [10, 17, 24];
does('bodyBabyjumpcopy', {
  frames: landed + 1,
  before: [crown({ [top]: { x: -158, y: -140 }, [landed]: { x: -103.6, y: 7, ease: -1 } }, top)],
  looks: {
    eyes: { 0: bareEyes.upLeft, [landed]: bareEyes.downLeft },
    rightHand: { [crouched]: hand.reaching, [top]: hand.fist },
  },
  feels: { [crouched]: 'glad', [landed]: null },
  steps: {
    [crouched]: to(4, -50, 8, hands([-78, 128], [88, 100])),
    [top]: to(-22, -142, -8, hands([-148, -118], [112, 36]), feet([-30, 158, 50], [58, 140])),
    // The hand keeps the crown, also into the cheer.
    [landed]: stands({ rightHand: holding }),
  },
  scripts: {
    [top]: (me, game) => {
      game.playSound('Jump_Frondisel');
      const inSky = game.currentStep?.find('crown');
      if (inSky) inSky.visible = false;
      me.part('crown1').stopAt(held);
      game.currentStep?.find('heaven')?.playFrom('bursts');
    },
    [landed]: goesOn('hurray_crown'),
  },
});

// She takes it in both hands, looks at it and lifts it up. It rises by itself, hangs over her in the light, and sinks down on her
// head, where it stays. Hurray! And a second one flies up to the first.

/** Both hands on its rim: before her skirt, and when she lifts it. */
const byTheRim = (y: number) => ({
  crown1: { at: [0, y] as const, scale: 1.7 },
  ...bothHands(-58, y + 9, { turn: -60 }),
});
const lifted = (y: number) => ({ ...byTheRim(y), ...bothHands(-57, y + 26, { turn: -130 }) });
/** Over her. */
const floats = (y: number, turn: number) => ({ crown1: { at: [0, y, turn], scale: 1.9 } }) as const;

/** While she looks after the one that flies up. */
const beams = (y: number, tilt: number) => to(0, y, tilt, hands([-102, 8], [102, 8]));

const [letsGo, lands, cheers, flies, last] = [24, 43, 51, 68, 107];
crownFliesUp('hdhdhdu2copy', {
  number: 2,
  from: { x: 5, y: -190, size: 0.28 },
  to: { x: -151, y: -332, size: 0.153 },
  aside: -14,
  ticks: 22,
  done: (game) => game.crown2Collected(),
});
/** The word and the cry come together. */
clip('hurray for her crown', {
  layers: [hurray(0, 9, 22)],
  scripts: { 0: sounds('Hurray_Frondisel') },
});
const bothShow = { 8: atRim.behindRim, [letsGo]: hand.offering, [cheers]: hand.fist, [flies]: hand.spread };
does('bodyBaby_hurray_holding_crown_hurry', {
  build: dressed,
  frames: 27,
  rounds: 4,
  before: [{ show: 'hurray for her crown', from: cheers, to: cheers + 22 }],
  looks: {
    rightHand: { 0: hand.offering, ...bothShow },
    leftHand: { 0: hand.resting, ...bothShow },
    ...thumbOf(dressed, 'right', { from: 8, to: letsGo - 1 }),
    ...thumbOf(dressed, 'left', { from: 10, to: letsGo - 1 }),
    crown1: { name: 'crown1', show: crownFromAbove, ...still(held), ...onHerHead },
    flight: { name: 'flight', show: 'hdhdhdu2copy', from: flies, behind: 'hips' },
  },
  feels: { 4: 'delighted', [letsGo]: 'amazed', [lands]: 'delighted' },
  steps: {
    0: stands({ rightHand: holding, crown1: { at: [-103.6, 7], scale: 1.407 } }),
    // Down beside her and in, as her forearm goes.
    4: to(0, -80, -3, { rightHand: [-112, 58], crown1: { at: [-106, 42], scale: 1.5 } }),
    7: to(0, -78, -3, { rightHand: [-92, 90], crown1: { at: [-58, 82], scale: 1.6 } }),
    10: to(0, -76, -3, byTheRim(70)),
    17: to(0, -74, 3, byTheRim(72)),
    20: to(0, -68, 0, byTheRim(80)),
    21: to(0, -70, 0, lifted(40)),
    22: to(0, -75, 0, lifted(-34)),
    23: to(0, -82, 0, lifted(-106)),
    [letsGo]: to(0, -88, 0, awaits(-84), floats(-190, 0)),
    28: to(0, -92, 0, awaits(-90), floats(-238, 4)),
    35: to(0, -92, 0, awaits(-80), floats(-246, -4)),
    [lands]: to(0, -84, 0, awaits(-64), { crown1: {} }),
    46: to(0, -72, 0, awaits(-40), { crown1: {} }),
    [cheers]: to(0, -64, -4, hands([-90, 40], [80, 70])),
    [cheers + 5]: to(0, -126, 3, hands([-112, -140], [112, -140]), feet([-52, 168, 40], [52, 168])),
    [cheers + 11]: to(0, -66, -4, hands([-106, -96], [106, -96])),
    ...toAndFro(flies, last, 12, beams(-84, 4), beams(-80, -3)),
  },
  scripts: {
    // Once it is there, all is done.
    26: (me) => {
      if (!me.part('flight').playing) me.stop();
    },
  },
});
