// Tivvy and the crown of the frozen fairy: she marvels at it, jumps for it, cannot reach it and is sad.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { gently, says, sobs } from '../../../characters/acts.ts';
import { wow } from '../../../characters/cries.ts';
import { feet, hands, type Step, to } from '../../../characters/dancing.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/looks.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, resting, sway } from '../../../characters/rig.ts';
import { upLeft, upRight } from '../../../characters/tivvy.ts';
import { after, ends, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, tivvy } from './figure.ts';

does('bodyBabywowcrown', {
  ...marvels(40, 32),
  before: [wow(13, 21, 29)],
  scripts: { 13: sounds('Wow_Frondisel'), 39: goesOn('lets_get_crown') },
});

const points = { head: { turn: 2.7, y: -2 }, rightHand: [-100, 38] } as const;
does('bodyBabylets', {
  frames: 78,
  says: {
    ...upLeft,
    book: bookOf.tivvyAmongFlowers,
    line: 'LetsgetThisCrown_Frondisel',
    shown: [3, 9, 69, 75],
    voice: 12,
  },
  acts: gently(says, 0.5),
  feels: 'glad',
  exact: { 9: points, 39: { rightHand: [-104, 18] }, 69: points },
  done: (game) => game.actionDoneH(),
});

// She jumps for it: deep down, all of her stretched, a moment in the air. Three times, and each time it is not enough in a
// way of its own: one hand is too short, two hands clap on nothing, and then she has no strength left.

const [down, top, falls, lands] = [10, 17, 19, 22];
const inTheAir = feet([-22, 172, 14], [24, 166, -20]);
const tired = feet([-28, 196, 10], [30, 194, -12]);
const tries: readonly (readonly [name: string, highest: Step, hangs: Step, next: Feeling])[] = [
  [
    'jumpsWithOneHand',
    to(-10, -128, 6, inTheAir, hands([-122, -104], [86, 62])),
    to(-9, -126, 4, inTheAir, hands([-122, -104], [86, 62])),
    'pleading',
  ],
  [
    'jumpsWithBothHands',
    to(-14, -134, -7, inTheAir, hands([-124, -100], [88, -110])),
    to(-12, -131, -10, inTheAir, hands([-120, -92], [76, -124])),
    'startled',
  ],
  [
    'jumpsNoMore',
    to(-4, -96, -5, tired, hands([-98, -40], [74, 104])),
    to(-3, -94, -7, tired, hands([-100, -18], [74, 108])),
    'sobbing',
  ],
];
for (const [name, highest, hangs, next] of tries) {
  does(name, {
    frames: 25,
    looks: {
      eyes: { 0: bareEyes.upLeft, [falls]: feels(tivvy, next).eyes!.show! },
      lips: feels(tivvy, 'curious').lips!,
      rightHand: { 1: hand.loose, 10: hand.reaching, 24: hand.resting },
    },
    steps: {
      [down]: to(-4, -47, -2, hands([-66, 128], [66, 128])),
      [top]: highest,
      [falls]: hangs,
      [lands]: to(0, -64, -3, hands([-96, 64], [96, 64])),
    },
  });
}

clip('bodyBabyjump', {
  // Her last pose flows into the figure that lies behind the others, and she begins with the first.
  layers: tries.map(([name]): Layer => ({ name, show: name, mode: 'synched' })).reverse(),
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
const sad = feels(tivvy, 'sad');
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
    sway(11, 21, { head: { turn: 3 }, rightBunch: { turn: 8 }, leftBunch: { turn: 8 } }),
  ),
  scripts: { 21: after(3, (game) => game.currentBaby?.stopAt('sad_to_normal')) },
}));
clip('bodyBabysadreturn', () => ({
  layers: pose(tivvy, sad, { 0: slumped, 9: {} }),
  scripts: { 9: ends((game) => game.actionDoneH()) },
}));

const raised = bothHands(-94, 44);
does('bodyBabyIwantcrown', {
  frames: 75,
  says: { ...upRight, line: 'SadlyIWantCrown_Frondisel', shown: [5, 9, 66, 72], voice: 12 },
  acts: [[gently(says, 0.5), 9, 56]],
  feels: { 0: 'sad', 6: 'pleading', 66: 'sad' },
  exact: {
    9: raised,
    19: { head: { turn: -7, y: 3 }, ...raised },
    28: { head: {}, ...raised },
    47: { head: {}, ...raised },
    56: { head: { turn: 1, y: -3 }, ...bothHands(-96, 30) },
    66: { head: { turn: 5.7 } },
  },
  scripts: { 56: (_me, game) => game.zavedaComing(), 74: goesOn('sad1') },
});
