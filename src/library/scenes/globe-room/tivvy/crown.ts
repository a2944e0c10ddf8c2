// The crown has come down from the sky: Tivvy shouts for it, jumps, has it, cheers and puts it on.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Key, Layer } from '../../../../kit/plan.ts';
import { hurray } from '../../../characters/cries.ts';
import { feet, hands, stands, to } from '../../../characters/dancing.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/looks.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { crownFromAbove } from '../../../screens/crowns.ts';
import { goesOn, sounds } from '../../../scripts.ts';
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

const onHead = { x: 3, y: -178 };
does('bodyBaby_hurray_holding_crown_hurry', {
  build: dressed,
  frames: 27,
  before: [
    hurray(7, 16, 26),
    crown({
      // It is there at once, and flies off by itself.
      0: { x: -108.6, y: 3, mode: 'single', start: held },
      7: { x: -100, y: 14 },
      8: { x: -128, y: -50 },
      9: { x: -110, y: -124 },
      10: { x: -56, y: -190 },
      11: { x: 2, y: -224, ease: 1 },
      18: { ...onHead, y: onHead.y + 8 },
      26: { ...onHead, mode: 'own' },
    }),
  ],
  feels: { 7: 'delighted' },
  looks: { rightHand: hand.offering, leftHand: hand.fist },
  steps: {
    0: stands({ rightHand: holding }),
    7: to(0, -64, -4, hands([-90, 40], [80, 70])),
    9: to(0, -90, 0, hands([-132, -30], [130, -20])),
    11: to(0, -126, 3, hands([-112, -140], [112, -140]), feet([-52, 168, 40], [52, 168])),
    18: to(0, -66, -4, hands([-106, -96], [106, -96])),
    22: stands(hands([-118, 10], [118, 10])),
    26: stands(),
  },
  scripts: {
    7: sounds('Hurray_Frondisel'),
    26: (me) => {
      me.stop();
      me.part('crown1').stopAt(held + 1);
    },
  },
});
