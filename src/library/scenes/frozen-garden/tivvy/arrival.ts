// Tivvy comes out of the flying ship: Zaveda and Dazoz fly to her sides, take her hands and carry her down into the garden.

import type { Key, Layer, Plan } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import type { Pose } from '../../../characters/act.ts';
import { arms, dazozs, legs, zavedas } from '../../../characters/fairies/acts.ts';
import { dazozFlying, dazozLooksAside } from '../../../characters/fairies/dazoz.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { zavedaFlying, zavedaLooksAside } from '../../../characters/fairies/zaveda.ts';
import { type Build, inStep, type Part, type Shown } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { both, pose, resting } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

// The two fairies: each reaches out, holds on while all three fly, and lets go when Tivvy stands.

interface Carrier {
  build: Build;
  reaching: Pose;
  /** The shape of the hand that holds hers, and of the same hand when she needs it no more. */
  holds: number;
  free: Shown;
  swaying: Pose;
  /** Her other arm is spread, and her legs trail behind, as long as she carries. */
  flying: Pose;
  /** She has eyes for Tivvy only. */
  eyes: string;
  /** How she stands there afterwards. */
  standing: Pose;
  /** What else is to be seen of her. */
  wears?: Record<string, Part>;
}
function carries({ build, reaching, holds, free, swaying, flying, eyes, standing, wears }: Carrier) {
  const carrying = { ...reaching, ...flying };
  const beats = Object.fromEntries(
    Object.entries({ ...flying, ...swaying }).map(([part, move]) => [
      part,
      { ...move, ...(flying[part]?.turn && { turn: flying[part].turn + (swaying[part]?.turn ?? 0) }) },
    ]),
  );
  const stands = { ...Object.fromEntries(Object.keys(carrying).map((part) => [part, {}])), ...standing };
  /** She holds out a hand to her all the way. */
  const offering = Object.fromEntries(
    Object.entries(reaching).map(([part, { turn = 0 }]) => [part, { turn: 1.3 * turn }]),
  );
  return {
    reaches: (): Plan => ({
      frames: 25,
      layers: pose(
        build,
        { ...wears, eyes, rightHand: { 0: 0, 19: holds } },
        { 0: flying, 12: beats, 24: flying },
        { 0: offering, 12: offering, 24: reaching },
      ),
    }),
    flies: (): Plan => ({
      frames: 25,
      layers: pose(
        build,
        { ...wears, eyes, rightHand: holds },
        { 0: carrying, 12: { ...beats, ...reaching }, 24: carrying },
      ),
    }),
    letsGo: (): Plan => ({
      frames: 13,
      layers: pose(build, { ...wears, eyes, rightHand: { 0: holds, 7: free } }, { 0: carrying, 12: stands }),
    }),
  };
}
const zaveda = carries({
  build: zavedaFlying,
  reaching: arms([], [34, 40, 62]),
  eyes: zavedaLooksAside,
  standing: { ...zavedas.listens.height, ...legs([6], [6]) },
  holds: fairyHand.giving,
  free: fairyHand.hanging,
  swaying: { ...arms([-14, -18, -18], []), ...legs([-9], [-6]), head: { turn: 9 }, body: { scaleY: 1.01 } },
  flying: { ...arms([-40, -72, -104], []), ...legs([-14], [-20]), head: { turn: 4 } },
});
const dazoz = carries({
  build: dazozFlying,
  reaching: arms([], [44, 72, 66]),
  eyes: dazozLooksAside,
  // She has tucked her piccolo into her belt, and draws it as soon as she has a hand free.
  wears: {
    piccolo: {
      show: 'piccolo at her lips',
      x: 8,
      y: 32,
      pivotX: 30,
      pivotY: 12,
      scale: 0.2,
      turn: 30,
      rides: 'body',
      behind: 'leftArm',
    },
  },
  standing: {
    ...dazozs.listens.height,
    ...arms([], [-6, -10]),
    piccolo: { x: -8, y: 40, turn: 62, ease: -1 },
  },
  holds: 0,
  free: { ...inStep(), show: 'hand that draws a piccolo' },
  swaying: { ...arms([-12, -16, -20], []), ...legs([10, 14], [8, 12]), head: { turn: -5, y: -3.3 } },
  flying: { ...arms([-70, -95, -50], []), ...legs([16, -8], [22, -4]), head: { turn: -3 } },
});
clip('Zavedanormalcopy6', zaveda.reaches);
clip('Zavedanormalcopy5', zaveda.flies);
clip('Zavedanormalcopy7', zaveda.letsGo);
clip('L_normalcopy6', dazoz.reaches);
clip('L_normalcopy4', dazoz.flies);
clip('L_normalcopy7', dazoz.letsGo);

// Tivvy between them, bobbing, with dangling legs.

const looks: Readonly<Record<string, Part>> = {
  lips: { show: laughingMouth },
  head: { show: 'Babyface1_all' },
};
const beside = (zavedas: string, dazozs: string, shows: Part['shows'] = { 0: inStep() }): Record<string, Part> => ({
  zaveda: { show: zavedas, x: -276, y: 3.1, scale: 1.747, skewX: 3.9, skewY: 183.9, behind: 'hips', shows },
  dazoz: { show: dazozs, x: 265, y: 0.2, scale: 1.696, turn: -4.9, behind: 'hips', shows },
});
const up: Pose = {
  hips: { y: -16 },
  head: { turn: 2.7 },
  rightBunch: { turn: 16 },
  leftBunch: { turn: -16 },
  ...both('Thigh', { turn: 4 }),
  ...both('Leg', { turn: 8 }),
};
/** Her hands in theirs. */
const handsOut: Pose = {
  ...both('Arm', { turn: 12.5 }),
  ...both('Forearm', { turn: 105 }),
  ...both('Hand', { turn: 105 }),
};
const hanging = Object.fromEntries(Object.keys(handsOut).map((part) => [part, {}]));
/** Here I am! Her arms are wide open. */
const hereIAm: Pose = {
  ...both('Arm', { turn: 84, scaleY: 1.25 }),
  ...both('Forearm', { turn: 116, scaleY: 1.2 }),
  ...both('Hand', { turn: 124, scale: 1.4 }),
};
const waving: Pose = {
  ...hereIAm,
  ...both('Forearm', { turn: 134, scaleY: 1.2 }),
  ...both('Hand', { turn: 148, scale: 1.4 }),
};
/** Her friends wait above the petals, until she takes their hands. */
const above = { zaveda: { x: -53, y: -112 }, dazoz: { x: 62, y: -112 } };
clip('bodyBabynormalflycopy2', () => ({
  layers: pose(
    dressed,
    {
      ...looks,
      lips: { 3: { name: 'lips1', show: 'Babymouth_laughing1' }, 40: { name: 'lips', show: laughingMouth } },
      ...both('Hand', { 3: hand.spread, 40: hand.dancing }),
      ...beside('Zavedanormalcopy6', 'L_normalcopy6', { 0: 0, 24: inStep() }),
    },
    { 12: up, 24: {}, 36: up, 48: {} },
    { 0: { ...hanging }, 7: hereIAm, 13: waving, 19: hereIAm, 25: waving, 31: hereIAm, 46: handsOut },
    { 0: { zaveda: { x: -1034, y: -280 }, dazoz: { x: 931, y: -200 } }, 22: above, 34: above, 46: {} },
  ),
}));
const heldUp = resting(dressed, handsOut);
clip('bodyBabynormalflycopy', () => ({
  layers: pose(
    heldUp,
    { ...looks, ...both('Hand', hand.dancing), ...beside('Zavedanormalcopy5', 'L_normalcopy4') },
    { 12: { ...up, zaveda: { y: -13.7 }, dazoz: { y: -13.6 } }, 24: {} },
  ),
}));
clip('bodyBabynormalflycopy3', () => ({
  layers: pose(
    dressed,
    {
      ...looks,
      ...both('Hand', { 0: hand.dancing, 7: hand.resting }),
      ...beside('Zavedanormalcopy7', 'L_normalcopy7'),
    },
    { 0: handsOut, 12: {} },
    { 0: {}, 12: { zaveda: { x: -18.6, y: 12, turn: -2 }, dazoz: { x: 34.7, y: 13.3, turn: 4.9 } } },
  ),
}));

// The way down, to exactly where she goes on with her story

const path: Readonly<Record<number, Key>> = {
  49: { x: -25.7, y: 3.6, scale: 1 },
  55: { x: 163.7, y: 23.5, scale: 1.09, ease: 1 },
  61: { x: 245.5, y: 57.1, scale: 1.13 },
  68: { x: 325.9, y: 124, scale: 1.18 },
  75: { x: 376.9, y: 216.4, scale: 1.22 },
  80: { x: 394.5, y: 289.9, scale: 1.26 },
  86: { x: 400.2, y: 379.9, scale: 1.3 },
};
const shadow = (x: number, y: number, scaleX: number, scaleY: number, settles = x): Layer => ({
  show: shadows.fairy,
  x,
  y,
  from: 77,
  keys: {
    77: { scaleX, scaleY, opacity: 0 },
    87: { scaleX: 2 * scaleX, scaleY: 2 * scaleY, opacity: 1 },
    99: { x: settles },
  },
});
/** So much lower than when she flies off. */
const inTheBlossom = 124;
clip('gfgfz', {
  layers: [
    // She stands in the blossom, and is lifted out of it.
    {
      name: 'baby',
      show: 'bodyBabynormalflycopy2',
      x: -25.7,
      y: 3.6 + inTheBlossom,
      to: 48,
      keys: { 34: {}, 46: { y: 3.6, ease: -0.2 } },
    },
    { name: 'baby1', show: 'bodyBabynormalflycopy', from: 49, to: 86, keys: path },
    { name: 'baby2', show: 'bodyBabynormalflycopy3', x: 401, y: 383.2, scale: 1.305, from: 87 },
    shadow(402.2, 690.7, 1.179, 0.974),
    shadow(40.5, 692.5, 1.148, 1.148, 1),
    shadow(747.2, 698.4, 0.95, 0.95, 769.5),
  ],
  scripts: {
    // Now she passes before the petals, and the blossom has done its work.
    46: (_me, game) => {
      const ship = game.currentStep?.find('ship');
      for (const name of ['petals', 'blossom', 'shadow']) {
        const part = ship?.find(name);
        if (part) part.visible = false;
      }
      ship?.find('leaving')?.playFrom(1);
    },
    49: sounds('FairyFlying1_Frondisel', 'fairyFly1SND'),
    99: ends((game) => game.babyAppeared()),
  },
});

clip('Mc_Babystanding_coming_out_of_ship_STEP07', {
  labels: { normal: 0, come_out_of_ship: 1 },
  layers: [
    { name: 'baby', show: 'bodyBabynormalclip_after_makeup', x: -2.4, y: -55.2 + inTheBlossom, to: 0 },
    { name: 'baby1', show: 'gfgfz', x: 23.2, y: -58.8, from: 1 },
  ],
  scripts: { 0: stopHere, 1: stopHere },
  flows: true,
});
