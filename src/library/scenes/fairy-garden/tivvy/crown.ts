// Tivvy and the crown of the frozen fairy: she marvels at it, jumps for it, cannot reach it and is sad.

import { bookOf } from '../../../../../audio/lines.ts';
import { oval } from '../../../../kit/path.ts';
import type { Layer, World } from '../../../../kit/plan.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { gently, says, sobs } from '../../../characters/acts.ts';
import { wow } from '../../../characters/cries.ts';
import { feet, hands, placeOf, type Step, to } from '../../../characters/dancing.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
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

// She jumps for it: deep down, all of her stretched, a moment in the air. Three times her palm bumps softly against the clear
// ice, and each time in a way of its own: the crown is right there, then not even both hands help, and then she has no strength
// left.

const [down, rises, top, falls, lands] = [10, 14, 17, 19, 22];
const ring = { path: oval(0, 0, 7, 13) };
const rings = [
  { ...ring, line: '#8fcdf5', width: 5 },
  { ...ring, line: '#ffffff', width: 2.6 },
];
clip('ringsOnIce', {
  frames: 25,
  layers: [
    { show: 'ice glitters', scale: 0.7, from: top },
    ...[top, top + 2].map((from) => ({
      draw: rings,
      from,
      keys: { [from]: {}, [from + 5]: { scaleX: 2.2, scaleY: 2.8, opacity: 0, ease: 0.5 } },
    })),
  ],
});
const inTheAir = feet([-34, 172, 14], [10, 166, -20]);
const tired = feet([-38, 196, 10], [18, 194, -12]);
/** Her arm comes up on this side of the ice. */
const rising = to(-24, -96, 5, feet([-36, 190, 10], [22, 186, -10]), hands([-122, -46], [72, 92]));
const tries: readonly (readonly [name: string, highest: Step, hangs: Step, next: Feeling])[] = [
  [
    'jumpsWithOneHand',
    to(-36, -124, 8, inTheAir, hands([-150, -132], [70, 62])),
    to(-26, -122, 2, inTheAir, hands([-136, -126], [78, 62])),
    'pleading',
  ],
  [
    'jumpsWithBothHands',
    to(-38, -130, 6, inTheAir, hands([-150, -132], [64, -120])),
    to(-26, -127, -4, inTheAir, hands([-136, -118], [76, -116])),
    'startled',
  ],
  [
    'jumpsNoMore',
    to(-26, -96, -5, tired, hands([-146, -66], [62, 104])),
    to(-24, -92, -8, tired, hands([-146, -44], [62, 108])),
    'sad',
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
      [rises]: rising,
      [top]: highest,
      [falls]: hangs,
      [lands]: to(0, -64, -3, hands([-96, 64], [96, 64])),
    },
  });
}

/** Once more for Zaveda, she jumps as she did at first. */
const tried = ({ currentBaby, loopCntH }: World) => (currentBaby?.label === 'jump1' ? 0 : loopCntH % tries.length);
clip('bodyBabyjump', {
  // Her last pose flows into the figure that lies behind the others, and she begins with the first.
  layers: [
    ...tries.map(([name]): Layer => ({ name, show: name, mode: 'synched' })).reverse(),
    { name: 'rings', show: 'ringsOnIce', mode: 'synched', x: -164, from: top, start: top },
  ],
  scripts: {
    0: (me, game) => {
      for (const [name] of tries) me.part(name).visible = name === tries[tried(game)]![0];
    },
    [top]: (me, game) => {
      me.part('rings').y = placeOf(tries[tried(game)]![1].rightHand!)[1] - 16;
      game.jumpSND = game.playSound('Jump_Frondisel');
    },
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
    { ...feels(tivvy, 'sobbing'), lips: sad.lips! },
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
