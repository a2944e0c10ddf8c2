// Tivvy thinks of something, and a cloud beside her head shows what: a ribbon, a dance, a crown. And she listens to music.

import type { Key, Layer, Plan } from '../../../../kit/plan.ts';
import { thoughtCloud } from '../../../art/globe-outlines.ts';
import { type Acting, acting, feetStill } from '../../../characters/acting.ts';
import { eyes } from '../../../characters/eyes.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, inStep, type Part, still } from '../../../characters/rig.ts';
import { after, again, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { faces, ribbonInHand, tivvy } from './figure.ts';

// The clouds

const cloud: Layer = { show: '_320', x: thoughtCloud.x, y: thoughtCloud.y, scale: thoughtCloud.scale };
const mirrored = { skewY: 180 };
clip('thinkbubblecopy2', {
  layers: [{ show: 'Bitmap71', x: -46, y: -82, scale: 0.5, mask: thoughtCloud.inside }, cloud],
  bounds: [-104, -106, 208.3, 207],
});
clip('danceInCloud', {
  layers: [{ show: 'Bitmap70', x: 67, y: -87, scale: 0.5, ...mirrored, mask: thoughtCloud.inside }],
});
clip('thinkbubblecopy', {
  layers: [
    { show: 'danceInCloud', ...mirrored },
    { ...cloud, x: 104.7, y: -107, scale: 0.67, ...mirrored },
  ],
  bounds: [-105, -107, 209.7, 208.4],
});
clip('thinkbubblecopy3', { layers: [{ show: '_46', x: -45, y: -58, scale: 0.365 }, cloud] });

/** It grows out of the lower corner that is next to her head, floats there, and shrinks back into it. */
function thinksOf(
  show: string,
  side: 'right' | 'left',
  [comes, there, goes, gone]: readonly [number, number, number, number],
): Layer {
  const away = side === 'right' ? 1 : -1;
  const keys: Record<number, Key> = {
    [comes]: {},
    [there]: { scale: 0.8, opacity: 1, ease: 0.8 },
    [goes]: {},
    [gone]: { scale: 0.2, opacity: 0 },
  };
  for (let frame = there + 12, up = true; frame < goes - 6; frame += 12, up = !up) keys[frame] = { y: up ? -70 : -62 };
  return {
    show,
    x: 82 * away,
    y: -62,
    pivotX: -83.7,
    pivotY: 94.8,
    scale: 0.2,
    opacity: 0,
    ...(side === 'left' && mirrored),
    from: comes,
    to: gone,
    keys,
  };
}
const [toTheLeft, toTheRight] = ['left', 'right'] as const;

const thinking = (thought: Layer, told: Acting): Plan => {
  const { layers = [], ...plan } = acting(tivvy, told);
  return { ...plan, layers: [thought, ...layers] };
};

/** One hand at her chin, the other arm under it. */
const handAtChin = (turn: number, y = 0) =>
  ({
    head: { turn, y },
    body: { turn: turn / -2 },
    rightHand: { at: [-22, 10 + y], scale: 1.15 },
    leftHand: { at: [-8, 62] },
  }) as const;
/** The same while the other hand holds something. */
const leftAtChin = (turn: number, y = 0) =>
  ({ head: { turn, y }, body: { turn: turn / -2 }, leftHand: { at: [24, 12 + y], scale: 1.15 } }) as const;
const chin: Part = { shows: { 5: still(hand.besideFace) } };

// Which music is this? She thinks of dancing.

clip('bodyBabythinking1', () =>
  acting(tivvy, {
    frames: 21,
    acts: [],
    looks: {
      thought: { show: 'thinkbubblecopy', x: -237.3, y: -24.6, pivotX: -83.6, pivotY: 94.7, scale: 0.83, turn: -1.4 },
      eyes: { show: 'Eyefrontblinkdownupcopy', ...still() },
    },
    exact: { 0: { head: { turn: 3.4 } }, 10: { head: { turn: -4 }, body: { y: 3 } } },
    scripts: { 20: after(3, (game) => game.actionHDone()) },
  }),
);

// A ribbon! The thinking itself is played twice.

const [playA, thinks, done] = [15, 38, 55];
clip('bodyBabyremembercopy2', () => ({
  ...thinking(thinksOf('thinkbubblecopy2', toTheLeft, [10, 15, 44, 48]), {
    frames: done + 1,
    acts: [],
    looks: {
      eyes: {
        shows: {
          7: { show: 'Eyefrontblinkcopy2', ...inStep() },
          [playA]: { show: 'Eyefrontblinkdownup', ...still() },
          39: inStep(),
          48: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { [playA]: still(mouth.laughing), 48: still(mouth.closed) } },
      ...ribbonInHand,
      ribbon: { ...ribbonInHand.ribbon, ...still() },
      leftHand: chin,
    },
    exact: {
      0: feetStill,
      7: { head: { turn: 4.9, y: 7, ease: -1 }, ribbon: { turn: 14 } },
      [playA]: { ...leftAtChin(7.2), ribbon: { turn: -10 } },
      26: { ...leftAtChin(4, 2), ribbon: { turn: 6 } },
      [thinks]: { ...leftAtChin(7.2), ribbon: { turn: -10 } },
      48: { head: { turn: 4.9, y: 4 } },
      52: { leftHand: { at: [55.3, 112.9] } },
    },
    scripts: {
      [thinks]: again(playA, 2),
      [done]: goesOn('ribbon'),
    },
  }),
  labels: { playA, b1: playA + 1 },
  bounds: [-125.6, -194.6, 251.2, 452.8],
}));

// One thing is missing. She snaps her fingers: a crown!

const [snaps, sure] = [54, 63];
clip('Eyefrontblinkright', eyes({ gaze: [-6.3, -6.1] }));
clip('bodyBabythinkinganimation_withouthat_step4', () =>
  thinking(thinksOf('thinkbubblecopy3', toTheRight, [1, 6, 63, 68]), {
    frames: 80,
    acts: [],
    looks: {
      eyes: {
        shows: {
          0: { show: 'Eyefrontblinkleft', ...inStep() },
          12: still(),
          36: inStep(),
          48: still(),
          51: { show: 'Eyefrontblinkright', mode: 'own', start: 0, loop: true },
        },
      },
      lips: { shows: { 53: still(mouth.laughing) } },
      rightHand: {
        shows: {
          4: still(hand.besideFace),
          49: still(hand.letting),
          [snaps]: still(hand.snapping),
          75: still(hand.resting),
        },
      },
    },
    exact: {
      0: feetStill,
      6: handAtChin(-2),
      14: handAtChin(2.5, -3),
      25: handAtChin(-2),
      36: handAtChin(2.5, -3),
      48: handAtChin(-2),
      51: { head: { turn: 7, x: 15, y: 7 }, body: { y: 5 }, rightHand: { at: [-58, 30] }, leftHand: { at: [30, 90] } },
      [snaps]: { head: { turn: -5 }, body: { y: -5 }, rightHand: { at: [-106, -28], scale: 1.25 } },
      58: { head: { turn: -3 }, rightHand: { at: [-102, -18], scale: 1.2 } },
      [sure]: { head: { turn: -4 }, rightHand: { at: [-106, -26], scale: 1.25 } },
      73: { head: { turn: -2 }, rightHand: { at: [-106, -24], scale: 1.25 } },
    },
    scripts: { 43: sounds('FingerClap_Frondisel') },
    done: (game) => game.actionHDone(),
  }),
);

// Music in her ears: she nods to it, then sways with closed eyes.

clip('Frontheadphonecopy2', {
  layers: [
    { draw: [{ path: 'M-144-105H144V110H-144z', fill: 'rgba(0,0,0,0.008)' }] },
    { show: '_318', x: -144, y: -105, scale: 0.9 },
  ],
  whole: true,
});
const notes = (side: 1 | -1): Part => ({
  show: 'music',
  x: 96 * side,
  y: -36.2,
  scale: 2.3,
  skewX: -16.7 * side,
  skewY: side > 0 ? -16.7 : 196.7,
  rides: 'head',
});
const nod = {
  head: { turn: 3.2, x: 5, y: 6, ease: 1 },
  body: { y: 3, ease: 1 },
  rightBunch: { turn: 10 },
  leftBunch: { turn: -10 },
};
const swings = (turn: number) => ({
  head: { turn, ease: 0.6 },
  body: { turn: turn / 3, ease: 0.6 },
  dress: { turn: turn / -2, ease: 0.6 },
  rightBunch: { turn: turn * -2 },
  leftBunch: { turn: turn * -2 },
  rightHand: { at: [-78 + turn, 66 - turn] as const },
  leftHand: { at: [78 + turn, 66 + turn] as const },
});
clip('bodyBabymusic', () =>
  acting(tivvy, {
    frames: 56,
    acts: [],
    looks: {
      ...faces({ 0: 'proud' }),
      rightNotes: notes(-1),
      leftNotes: notes(1),
      headphones: { show: 'Frontheadphonecopy2', x: -0.7, y: -79.5, scaleX: 0.712, scaleY: 0.82, rides: 'head' },
      ...both('Hand', { shows: { 20: still(hand.dancing), 52: still(hand.resting) } }),
    },
    exact: { 0: feetStill, 3: nod, 9: {}, 13: nod, 20: {}, 30: swings(8), 40: swings(-8), 48: swings(6) },
    scripts: { 55: after(2, (game) => game.headPhoneDone()) },
  }),
);
