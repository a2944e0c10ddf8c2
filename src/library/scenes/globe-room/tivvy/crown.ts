// The crown has come down from the sky: Tivvy shouts for it, jumps, has it, cheers and puts it on.

import type { Key, Layer } from '../../../../kit/plan.ts';
import { acting } from '../../../characters/acting.ts';
import { gently, looksUp } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { inStep, still } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

const planted = { rightFoot: { at: [-37.1, 215.8] }, leftFoot: { at: [37.8, 215.8] } } as const;
/** One hand at her mouth, the other flung out, up on her toes. */
const calls = {
  hips: { x: 6, y: -12 },
  rightFoot: { at: [-37.1, 212, 34] },
  leftFoot: { at: [37.8, 212] },
  rightHand: { at: [-56, -14], scale: 1.5 },
  leftHand: { at: [122, 0], scale: 1.5 },
} as const;
const ebbs = {
  ...planted,
  hips: { x: 4, y: 2 },
  rightHand: { at: [-58, -4], scale: 1.5 },
  leftHand: { at: [116, 26], scale: 1.5 },
} as const;
clip('bodyBabynormal_shout_crown_step4', () =>
  acting(tivvy, {
    frames: 50,
    acts: [[gently(looksUp, 0.5), 9, 40]],
    says: {
      book: 'textbppp',
      line: 0,
      at: [93.5, -100],
      to: [122.9, -121],
      shown: [1, 8, 41, 49],
      voice: 9,
      fades: false,
    },
    looks: {
      eyes: {
        shows: {
          8: { show: 'Eyefrontblinkdownup', ...still() },
          41: inStep(1),
          49: { show: 'Eyefrontblink', ...still(1) },
        },
      },
      rightHand: { shows: { 8: still(hand.shouting), 42: still(hand.resting) } },
      leftHand: { shows: { 8: still(hand.spread), 42: still(hand.resting) } },
    },
    exact: {
      4: { ...planted, hips: { y: 10, ease: 1 }, rightHand: { at: [-84, 70] }, leftHand: { at: [84, 80] } },
      9: calls,
      16: ebbs,
      23: calls,
      32: ebbs,
      40: calls,
      45: { rightHand: { at: [-84, 70] }, leftHand: { at: [84, 80] } },
    },
    done: (game) => game.actionHDone(),
  }),
);

const crown = (keys: Record<number, Key>, from = 0): Layer => ({
  name: 'crown1',
  show: 'crown1c',
  scale: 1.407,
  from,
  keys,
});
const shadow = (keys: Record<number, Key>): Layer => ({ show: 'hshadow', x: 0.8, y: 235.2, keys });
const held = 3;
const holding = { at: [-98, 26], scale: 1.4 } as const;

const [crouched, top, landed] = [10, 17, 24];
clip('bodyBabyjumpcopy', () => {
  const jumping = acting(tivvy, {
    frames: landed + 1,
    acts: [],
    looks: {
      eyes: { show: 'Eyefrontblinkdownup', shows: { [landed]: { show: 'Eyefrontblinkcopy8' } } },
      lips: { shows: { [crouched]: still(mouth.laughing), [landed]: still(mouth.closed) } },
      rightHand: { shows: { [crouched]: still(hand.reaching), [top]: still(hand.fist) } },
    },
    exact: {
      [crouched]: {
        ...planted,
        hips: { y: 26, ease: 1 },
        body: { turn: 6, scaleX: 1.2, scaleY: 1.02, ease: 1 },
        head: { turn: 8, y: 10, ease: 1 },
        rightHand: { at: [-78, 128], ease: 1 },
        leftHand: { at: [88, 100], ease: 1 },
        rightBunch: { turn: 14 },
        leftBunch: { turn: -14 },
      },
      [top]: {
        hips: { x: -8, y: -60, ease: 1 },
        body: { turn: -9, scaleY: 1.14, ease: 1 },
        head: { turn: -8, y: -6, ease: 1 },
        rightHand: { at: [-138, -112], scale: 1.5, ease: 1 },
        leftHand: { at: [112, 36], scale: 1.3, ease: 1 },
        rightFoot: { at: [-30, 158, 50], ease: 1 },
        leftFoot: { at: [58, 140], ease: 1 },
        rightBunch: { turn: -40 },
        leftBunch: { turn: 40 },
      },
      // The hand keeps the crown, also into the cheer.
      20: { rightHand: { at: [-134, -86], scale: 1.5 } },
      22: { rightHand: { at: [-120, -40], scale: 1.45 } },
      [landed]: { rightHand: holding },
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
  return {
    ...jumping,
    layers: [
      crown({ [top]: { x: -143.7, y: -133.7 }, [landed]: { x: -103.6, y: 7, ease: -1 } }, top),
      ...jumping.layers!,
      shadow({
        [crouched]: {},
        [top]: { scale: 0.69, opacity: 0, ease: 1 },
        [landed]: { scale: 1, opacity: 1, ease: -1 },
      }),
    ],
  };
});

/** The word flies out of her mouth. */
const hurray: Layer = {
  show: 'Symbol5copy',
  ...{ x: 30, y: -20, scale: 0.111, opacity: 0.199, skewY: 180 },
  from: 7,
  keys: {
    7: {},
    11: { x: 78, y: -70, scale: 0.43, opacity: 1 },
    18: { x: 116, y: -112, scale: 0.7 },
    26: { x: 138, y: -138, scale: 0.85, opacity: 0 },
  },
};
const onHead = { x: 3, y: -178 };
clip('bodyBaby_hurray_holding_crown_hurry', () => {
  const ducks = (y: number) => ({ ...planted, hips: { y, ease: 1 }, head: { turn: -4, y: y / 2, ease: 1 } });
  const cheering = acting(dressed, {
    frames: 27,
    acts: [],
    looks: {
      eyes: { shows: { 7: { show: 'eyesDelighted' } } },
      lips: { shows: { 7: { show: 'Babymouth_laughing', name: undefined } } },
      rightHand: still(hand.offering),
      leftHand: still(hand.fist),
    },
    exact: {
      0: { rightHand: holding },
      7: { ...ducks(14), rightHand: { at: [-90, 40], scale: 1.4 }, leftHand: { at: [80, 70], scale: 1.3 } },
      9: { rightHand: { at: [-132, -30], scale: 1.5 }, leftHand: { at: [130, -20], scale: 1.5 } },
      11: {
        hips: { y: -40, ease: 1 },
        body: { scaleY: 1.12 },
        head: { turn: 3 },
        rightHand: { at: [-60, -150], scale: 1.5, ease: 1 },
        leftHand: { at: [62, -150], scale: 1.5, ease: 1 },
        rightFoot: { at: [-52, 168, 40] },
        leftFoot: { at: [52, 168] },
        rightBunch: { turn: 50 },
        leftBunch: { turn: -50 },
      },
      18: { ...ducks(12), rightHand: { at: [-52, -130], scale: 1.4 }, leftHand: { at: [54, -130], scale: 1.4 } },
      22: { rightHand: { at: [-118, 10], scale: 1.3 }, leftHand: { at: [118, 10], scale: 1.3 } },
      26: {},
    },
    scripts: {
      0: (me) => me.part('crown1').stopAt(held),
      7: sounds('Hurray_Frondisel'),
      26: (me) => {
        me.stop();
        me.part('crown1').stopAt(held + 1);
      },
    },
  });
  return {
    ...cheering,
    layers: [
      hurray,
      crown({
        0: { x: -108.6, y: 3 },
        7: { x: -100, y: 14 },
        8: { x: -128, y: -50 },
        9: { x: -110, y: -124 },
        10: { x: -56, y: -190 },
        11: { x: 2, y: -224, ease: 1 },
        18: { ...onHead, y: onHead.y + 8 },
        26: onHead,
      }),
      ...cheering.layers!,
      shadow({ 7: { scaleX: 1.08, ease: 1 }, 11: { scaleX: 0.86 }, 18: { scaleX: 1.08 }, 26: { scaleX: 1 } }),
    ],
  };
});
