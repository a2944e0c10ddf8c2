// Tivvy and the crown of the frozen fairy: she marvels at it, jumps for it, cannot reach it and is sad.

import { acting, feetStill, heldAs } from '../../../characters/acting.ts';
import { gently, sobs, says as speaks } from '../../../characters/acts.ts';
import { fliesOut } from '../../../characters/cries.ts';
import { at, dances, to } from '../../../characters/dancing.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, resting, sway } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { upLeft, upRight } from '../../../characters/tivvy.ts';
import { after, ends, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { marvels, tivvy } from './figure.ts';

const wow = fliesOut('Symbol5copy3', 13, 29, {
  13: { x: 21.4, y: -20, scale: 0.185, opacity: 0 },
  21: { x: 74.6, y: -59, scale: 0.67, opacity: 1 },
  29: { x: 135, y: -114.5, scale: 1.16, opacity: 0, skewX: -33, skewY: 147 },
});
clip('bodyBabywowcrown', () => {
  const plan = marvels({ frames: 40, until: 32, heard: 'Wow_Frondisel', scripts: { 39: goesOn('lets_get_crown') } });
  return { ...plan, layers: [wow, ...plan.layers!] };
});

tells('bodyBabylets', {
  build: tivvy,
  frames: 78,
  says: { ...upLeft, book: 'textbnewww', line: 'LetsgetThisCrown_Frondisel', shown: [3, 9, 69, 75], voice: 12 },
  act: gently(speaks, 0.5),
  feels: 'glad',
  hands: { rightHand: shapes({ 5: hand.offering, 70: hand.waving, 74: hand.resting }) },
  exact: {
    9: { head: { turn: 2.7, y: -2 }, rightHand: { at: [-100, 38] } },
    39: { rightHand: { at: [-104, 18] } },
    69: { head: { turn: 2.7, y: -2 }, rightHand: { at: [-100, 38] } },
  },
  done: (game) => game.actionDoneH(),
});

// She jumps for it: deep down, all of her stretched, a moment in the air. Three times, and each time it is not enough in a
// way of its own: one hand is too short, two hands clap on nothing, and then she has no strength left.

const [down, top, falls, lands] = [10, 17, 19, 22];
const inTheAir = { rightFoot: at(-22, 172, 14), leftFoot: at(24, 166, -20), shadow: { scale: 0.69, opacity: 0 } };
const tired = { rightFoot: at(-28, 196, 10), leftFoot: at(30, 194, -12), shadow: { scale: 0.8, opacity: 0.4 } };
type Step = ReturnType<typeof to>;
const tries: readonly (readonly [name: string, highest: Step, hangs: Step, then: Feeling])[] = [
  [
    'jumpsWithOneHand',
    to(-10, -128, 6, { ...inTheAir, rightHand: at(-84, -178), leftHand: at(86, 62) }),
    to(-9, -126, 4, { ...inTheAir, rightHand: at(-84, -178), leftHand: at(86, 62) }),
    'pleading',
  ],
  [
    'jumpsWithBothHands',
    to(-14, -134, -7, { ...inTheAir, rightHand: at(-104, -150), leftHand: at(88, -150) }),
    to(-12, -131, -10, { ...inTheAir, rightHand: at(-96, -168), leftHand: at(70, -172) }),
    'startled',
  ],
  [
    'jumpsNoMore',
    to(-4, -96, -5, { ...tired, rightHand: at(-98, -40), leftHand: at(74, 104) }),
    to(-3, -94, -7, { ...tired, rightHand: at(-100, -18), leftHand: at(74, 108) }),
    'sobbing',
  ],
];
for (const [name, highest, hangs, then] of tries) {
  clip(name, () =>
    dances(tivvy, {
      frames: 25,
      looks: {
        eyes: { show: 'Eyefrontblinkdownup', shows: { [falls]: { show: feels(tivvy, then).eyes!.show } } },
        lips: feels(tivvy, 'curious').lips!,
        shadow: { show: 'hshadow', x: 0.8, y: 235.2, behind: 'hips' },
        rightHand: shapes({ 1: hand.loose, 10: hand.reaching, 24: hand.resting }),
      },
      steps: {
        [down]: to(-4, -47, -2, { rightHand: at(-66, 128), leftHand: at(66, 128), shadow: { scale: 1.08 } }),
        [top]: highest,
        [falls]: hangs,
        [lands]: to(0, -64, -3, { rightHand: at(-92, 74), leftHand: at(92, 74), shadow: { scale: 1.06 } }),
      },
    }),
  );
}

clip('bodyBabyjump', {
  frames: 25,
  layers: tries.map(([name]) => ({ name, show: name, mode: 'synched' })),
  scripts: {
    0: (me, game) => {
      const tried = game.currentBaby?.label === 'jump1' ? 0 : game.loopCntH % tries.length;
      for (const [index, [name]] of tries.entries()) me.part(name).visible = index === tried;
    },
    [top]: sounds('Jump_Frondisel', 'jumpSND'),
    24: (me, game) => {
      if (game.currentBaby?.label === 'jump1') return goesOn('i_am_playing_game')(me, game);
      game.loopCntH++;
      if (game.loopCntH < tries.length) return;
      me.stop();
      game.tryCatchCrown();
    },
  },
});

// Her head hangs, and so do her bunches.

const { rightArm, rightForearm, rightHand, leftArm, leftForearm, leftHand, ...hanging } = heldAs(tivvy, sobs, 0.35);
const slumped = { ...hanging, head: { turn: -7, y: 14 }, ...both('Forearm', { turn: 6 }) };
const sad = { eyes: feels(tivvy, 'sad').eyes!, lips: feels(tivvy, 'sad').lips! };
clip('bodyBabysad', () => ({
  layers: pose(tivvy, sad, { 11: { head: { y: -2 }, hips: { y: -2 } }, 21: slumped }),
  scripts: {
    11: sounds('TensedSound_Frondisel', 'tenseSND'),
    21: (me, game) => {
      game.loopCntH = 0;
      goesOn('sad2')(me, game);
    },
  },
}));
clip('bodyBabysad1', () => ({
  layers: pose(
    resting(tivvy, slumped),
    sad,
    sway(11, 21, { head: { turn: 3 }, rightBunch: { turn: 8 }, leftBunch: { turn: 8 }, ...both('Arm', { y: 0.8 }) }),
  ),
  scripts: { 21: after(3, (game) => game.currentBaby?.stopAt('sad_to_normal')) },
}));
clip('bodyBabysadreturn', () => ({
  layers: pose(tivvy, sad, { 0: slumped, 9: {} }),
  scripts: {
    9: ends((game) => game.actionDoneH()),
  },
}));

const raised = bothHands(-94, 44);
clip('bodyBabyIwantcrown', () =>
  acting(tivvy, {
    frames: 75,
    acts: [[gently(speaks, 0.5), 9, 56]],
    feels: 'pleading',
    says: { ...upRight, line: 'SadlyIWantCrown_Frondisel', shown: [5, 9, 66, 72], voice: 12 },
    looks: both('Hand', shapes({ 5: hand.offering, 70: hand.resting })),
    exact: {
      0: feetStill,
      9: raised,
      19: { head: { turn: -7, y: 3 }, ...raised },
      28: { head: {}, ...raised },
      47: { head: {}, ...raised },
      56: { head: { turn: 1, y: -3 }, ...bothHands(-96, 30) },
      66: { head: { turn: 5.7 } },
    },
    scripts: { 56: (_me, game) => game.zavedaComing(), 74: goesOn('sad1') },
  }),
);
