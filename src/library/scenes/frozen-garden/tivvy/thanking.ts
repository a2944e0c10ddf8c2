// Tivvy thanks the fairies who have brought her, and makes up with Vir: a high five, and goodbye.

import { gently, says } from '../../../characters/acts.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, inStep, pose } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { bubbleTail, drawnBubble } from '../../../text/bubble.ts';
import { written } from '../../../text/letters.ts';
import type { Said } from '../../../text/speaking.ts';
import { does, toTheLeft, toTheRight } from './figure.ts';

/** Arms spread wide, first to one side and then to the other. `turns` and `ends` are when. */
function spreads(name: string, turns: number, ends: number, said: Said, done: 'tivvySaidthanx' | 'giveMeHifi') {
  const last = ends + 8;
  const toOne = { head: { turn: -2, y: -6 }, ...bothHands(-96, 36) };
  const toOther = { ...toOne, head: { turn: 6, y: -6 } };
  does(name, {
    frames: last + 1,
    says: said,
    talking: 'lips_1',
    acts: gently(says, 0.3),
    feels: 'glad',
    looks: {
      eyes: {
        13: { name: 'eyes_1', show: 'Eyefrontblinkmcopy4' },
        [turns + 8]: { name: 'eyes_2', show: 'Eyefrontblinkmcopy3' },
        [last]: { name: 'eyes', show: 'Eyefrontblinkm' },
      },
      ...both('Hand', { 4: hand.offering, [ends + 1]: hand.loose, [ends + 5]: hand.resting }),
    },
    exact: {
      7: { head: { turn: 6, y: 2 }, ...bothHands(-84, 70) },
      13: toOne,
      [turns]: toOne,
      [turns + 8]: toOther,
      [ends]: toOther,
    },
    done: (game) => game[done](),
  });
}
spreads(
  'bodyBaby_thanx_fairies_pp',
  22,
  41,
  { ...toTheLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 41, 45], keep: 'thnxSND' },
  'tivvySaidthanx',
);
spreads(
  'bodyBabygood',
  34,
  74,
  { ...toTheRight, book: 'textbpppp', line: 'GoodGiveMeHifi_Frondisel', shown: [9, 13, 74, 79], voice: 10 },
  'giveMeHifi',
);

const welcomes = { head: { turn: 7 }, body: { turn: 4 }, rightHand: [-94, 42] } as const;
does('bodyBaby_say_welcome_step7copy', {
  frames: 44,
  says: { ...toTheLeft, line: 16, shown: [5, 9, 34, 39], voice: null },
  talking: 'lips_1',
  acts: gently(says, 0.4),
  feels: 'glad',
  looks: { eyes: { show: 'Eyefrontblinkmcopy4' } },
  exact: { 9: { head: { turn: -5, y: -6 }, rightHand: [-98, 30] }, 18: welcomes, 34: welcomes },
  done: (game) => game.tivvySaidWelcome(),
});

// Their hands meet in the air between them.

const [swings, meets, settles, sinks, last] = [4, 8, 13, 27, 34];

/** Vir stands in for herself, so that both are in one clip and no hand misses the other. */
const up = {
  head: { turn: 8.6 },
  body: { turn: 2.7 },
  rightArm: { turn: 50 },
  rightForearm: { turn: 142, scaleY: 1.1 },
  rightHand: { turn: 168 },
  leftArm: { turn: -4 },
};
const halfUp = { head: { turn: 3 }, rightArm: { turn: 30 }, rightForearm: { turn: 70 }, rightHand: { turn: 80 } };
clip('vinahifii', () => ({
  layers: pose(
    { ...virSkating, eyes: vir.eyes! },
    { mouth: { 0: 2, [last]: 0 } },
    { [swings]: halfUp, [meets]: up, [sinks]: up, 30: halfUp, [last]: {} },
  ),
}));
const highFive = { body: { turn: 2 }, head: { turn: 7 }, rightHand: [-88, 6] } as const;
does('bodyBabyhifii', {
  frames: last + 1,
  acts: [[gently(says, 0.2), settles, sinks]],
  looks: {
    eyes: { show: 'Eyefrontblinkm_look_vir' },
    lips: { show: 'Babymouth_laughing' },
    head: { show: 'Babyface1_all' },
    rightHand: { 5: hand.waving, 30: hand.resting },
    vir: { show: 'vinahifii', ...inStep(), x: -207.8, y: 24.1, scale: 1.558, skewY: 180, behind: 'hips' },
    virsShadow: { show: 'shadow000', x: -207.2, y: 231.1, scaleX: 0.893, scaleY: 1.097, behind: 'vir' },
  },
  exact: { [meets]: highFive, [sinks]: highFive },
  scripts: { [meets]: sounds('HighFive_Frondisel') },
  done: (game) => game.gaveHighFive(),
});

clip('bodyBabybye', () => {
  const waves = (turn: number) => ({
    head: { turn: turn / 7 },
    body: { y: -turn / 21 },
    rightArm: { turn: 52 },
    rightForearm: { turn: 150 + turn / 5 },
    rightHand: { turn: 150 + turn, scale: 1.2 },
  });
  return {
    layers: [
      written('Bye!', { x: 181, y: -262, size: 60 }),
      { draw: drawnBubble, x: 60, y: -150, pivotX: bubbleTail[0], pivotY: bubbleTail[1], scale: 0.88, skewY: 180 },
      ...pose(
        dressed,
        {
          eyes: { show: 'Eyefrontblinkm_look_vir' },
          lips: { show: 'Babymouth_normal_sync' },
          head: { show: 'Babyface1_all' },
          rightHand: hand.waving,
        },
        { 0: waves(0), 11: waves(42), 22: waves(0) },
      ),
    ],
    scripts: {
      0: stops('byeSND'),
      4: (_me, game) => {
        if (game.loopCntH === 0) game.byeSND = game.playSound('Bye_Frondisel');
      },
      22: after(2, (game) => game.tivvySaidBye()),
    },
  };
});
