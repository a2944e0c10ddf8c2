// Where Vir has fallen, she stays. It hurts for a moment, and then she has to laugh at herself. She watches Tivvy dance, sees who
// sleeps in the ice, and is glad when it thaws; but when Tivvy comes over to her, she is sorry.

import { Clip } from '../../../../kit/clip.ts';
import type { Layer, Script, World } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import type { Exact, Pose } from '../../../characters/act.ts';
import { type Acting, acting } from '../../../characters/acting.ts';
import { arms, legs, pace } from '../../../characters/fairies/acts.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { virSkating, virWorriedEyes } from '../../../characters/fairies/vir.ts';
import { free, inStep, still } from '../../../characters/figure.ts';
import { resting, toAndFro } from '../../../characters/rig.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { wakes } from '../thaw.ts';
import { frets, warmly } from './vir.ts';

/** Both legs before her, side by side, with bent knees. They come out from under her skirt. */
export const forward = (thigh: number, shin: number): Pose => {
  const { leftThigh, rightThigh, ...turned } = legs([thigh, shin, shin - 10], [thigh + 6, shin + 6, shin - 4]);
  return {
    ...turned,
    leftThigh: { ...leftThigh, pivotX: 4, pivotY: -26 },
    rightThigh: { ...rightThigh, pivotX: 6, pivotY: -23 },
  };
};
/** On the ice as one sits after a tumble, both hands in her lap: an arm before her legs would cut them off. */
export const sits: Pose = {
  body: { y: 67, turn: 3 },
  head: { turn: -2 },
  // Her skirt spreads over her thighs.
  hip: { x: -12, skewX: 30, flare: 0.7, scaleX: 0.9, scaleY: 1.35 },
  ...arms([6, 52, 74], [-8, -50, -78]),
  ...forward(104, 54),
};
const seated = resting(virSkating, sits);

const moods = ['hurts', 'giggles', 'watches', 'pities', 'cheers', 'regrets'] as const;
type Mood = (typeof moods)[number];

const goesOn = (me: Clip, mood: Mood) => {
  if (me.parent instanceof Clip) me.parent.stopAt(mood);
};
/** So long there is only snow. */
const hidden = 4;
/** Somebody can be seen in the ice, and nothing wakes her yet. */
const someoneSleeps = ({ currentStep }: World) => {
  const ice = currentStep?.find('ice_melting');
  const sleeper = ice?.find('ice1')?.find('duvad');
  return !!ice?.visible && ice.frame > hidden && !!sleeper && sleeper.frame < wakes;
};

/** Within a round of her sway, or she would notice late. */
const often = (script: Script) => Object.fromEntries([0, 4, 8, 12, 16, 20].map((frame) => [frame, script]));

/** Her own shadow ends at her hips. */
const underLegs: Layer = { show: shadows.wide, x: -98, y: 138, scaleX: 0.44, scaleY: 0.3, opacity: 0.8 };

interface Seated {
  eyes: string;
  mouth: number;
  /** From one pose to another and back, so many ticks each way. */
  sways: readonly [ticks: number, one: Exact[number], other: Exact[number]];
  /** How long it lasts, and what comes then; without it, it goes on. */
  lasts?: number;
  next?: Mood;
  scripts?: Acting['scripts'];
}
function sitting(mood: Mood, { eyes, mouth, sways: [ticks, one, other], lasts = 2 * ticks, next, scripts }: Seated) {
  clip(`vir ${mood}`, () => {
    const plan = acting(seated, {
      frames: lasts + 1,
      looks: { eyes: { show: eyes }, mouth: still(mouth) },
      exact: toAndFro(0, lasts, ticks, one, other),
      scripts: { ...scripts, ...(next && { [lasts]: (me: Clip) => goesOn(me, next) }) },
    });
    return { ...plan, layers: [...plan.layers!, underLegs] };
  });
}

sitting('hurts', {
  eyes: virWorriedEyes,
  mouth: mouths.vir.hurt,
  sways: [3, { head: { turn: 8, y: 4 }, leftHand: [36, 104] }, { head: { turn: 6, y: 5 }, leftHand: [40, 100] }],
  lasts: 12,
  next: 'giggles',
});

/** Holding her belly. */
const giggles = (y: number, turn: number): Exact[number] => ({
  head: { turn, y },
  body: { y: y / 2 },
  leftHand: { at: [10, 106 + y / 2], turn: 68 },
});
sitting('giggles', {
  eyes: 'virGigglingEyes',
  mouth: mouths.vir.laughing,
  sways: [4, giggles(0, -10), giggles(-5, -4)],
  lasts: 72,
  next: 'watches',
});

/** Tivvy has come over, and her bubble begins to say to whom. Until then nobody is sad: she is still beaming. */
const isMeant = ({ nextAction, currentStep }: World) =>
  nextAction === 'h_vir1' && (currentStep?.find('hintH')?.frame ?? 0) > 0;
const looksOn: Script = (me, game) => {
  if (someoneSleeps(game)) goesOn(me, 'pities');
  else if (isMeant(game)) goesOn(me, 'regrets');
};
sitting('watches', {
  ...warmly,
  sways: [12, { head: { turn: 0 } }, { head: { turn: -4, y: -1 } }],
  scripts: often(looksOn),
});

const seesItThaw: Script = (me, game) => {
  if (!someoneSleeps(game)) goesOn(me, 'cheers');
};
/** Her hand at her chin: did I do that? */
const ponders = (y: number): Exact[number] => ({
  head: { turn: -12, y: y + 1 },
  leftHand: { at: [14, 54 + y], turn: 120 },
});
sitting('pities', {
  eyes: virWorriedEyes,
  mouth: mouths.vir.sad,
  sways: [12, ponders(0), ponders(-2)],
  scripts: often(seesItThaw),
});

const arisen = (y: number): Exact[number] => ({
  head: { turn: -8, y: y - 4 },
  body: { y: y - 3 },
  leftHand: { at: [94, y - 4], turn: 122 },
  rightHand: { at: [-94, y - 4], turn: -177 },
});
sitting('cheers', {
  eyes: 'virLaughingEyes',
  mouth: mouths.vir.laughing,
  sways: [5, arisen(0), arisen(-6)],
  // Her arms are down before Tivvy can come over.
  lasts: 60,
  next: 'watches',
});

/** Tivvy stands before her, and does not laugh. */
const looksDown = (y: number): Exact[number] => ({ head: { turn: -14, y: 6 + y } });
sitting('regrets', { eyes: virWorriedEyes, mouth: mouths.vir.sad, sways: [14, looksDown(0), looksDown(2)] });

clip('vinanormalcopy8', {
  frames: 20,
  pages: Object.fromEntries(moods.map((mood) => [mood, { show: `vir ${mood}` }])),
  flows: pace.vir,
});

// Somebody wants a word with her. A hand on the ground, her feet under her, and she gets up with her eyes down.

const { leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand, ...low } = sits;
/** Both knees before her, and her skates flat on the ground. */
const crouches = (y: number, thigh: number, shin: number, turn: number): Pose => ({
  body: { y, turn },
  head: { turn: -14 },
  ...legs([thigh, shin, 0], [thigh + 6, shin, 0]),
});
const stands = 24;
clip('vir stands up', () =>
  acting(virSkating, {
    frames: stands + 1,
    looks: { eyes: { show: virWorriedEyes }, mouth: still(mouths.vir.sad) },
    legsToo: true,
    exact: {
      0: {
        ...low,
        head: { turn: -14 },
        leftHand: { at: [13, 109], turn: 74 },
        rightHand: { at: [-15, 106], turn: -78 },
      },
      5: { ...low, body: { y: 66, turn: -8 }, head: { turn: -16 }, leftHand: [46, 116], rightHand: [-40, 92] },
      10: { ...crouches(42, 84, -66, -14), leftHand: [46, 112], rightHand: [-44, 84] },
      13: { ...crouches(38, 82, -58, -14), leftHand: [44, 106], rightHand: [-46, 80] },
      18: { ...crouches(14, 45, -39, -9), leftHand: [42, 66], rightHand: [-44, 60] },
      [stands]: { leftHand: [34, 44], rightHand: [-36, 44] },
    },
  }),
);
clip('vir gets up', {
  pages: { 0: { show: 'vir stands up', ...inStep() }, [stands]: { show: frets, ...free } },
  flows: pace.vir,
  scripts: { [stands]: stopHere },
});
