// Tivvy thanks the fairies who have brought her, and makes up with Vir: a high five, and goodbye.

import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, says as speaks } from '../../../characters/acts.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, still } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { bubbleTail, drawnBubble } from '../../../text/bubble.ts';
import { written } from '../../../text/letters.ts';
import type { Said } from '../../../text/speaking.ts';
import { toTheLeft, toTheRight } from './figure.ts';

/** Arms spread wide, first to one side and then to the other. `turns` and `ends` are when. */
function spreads(
  name: string,
  says: Said,
  [turns, turned, ends]: readonly [number, number, number],
  done: 'tivvySaidthanx' | 'giveMeHifi',
) {
  const last = ends + 8;
  const wide = bothHands(-96, 36);
  tells(name, {
    frames: last + 1,
    says,
    talking: 'lips_1',
    act: gently(speaks, 0.3),
    feels: 'glad',
    looks: {
      eyes: {
        shows: {
          13: { name: 'eyes_1', show: 'Eyefrontblinkmcopy4' },
          [turned]: { name: 'eyes_2', show: 'Eyefrontblinkmcopy3' },
          [last]: { name: 'eyes', show: 'Eyefrontblinkm' },
        },
      },
    },
    hands: both('Hand', shapes({ 4: hand.offering, [ends + 1]: hand.loose, [ends + 5]: hand.resting })),
    exact: {
      7: { head: { turn: 6, y: 2 }, ...bothHands(-84, 70) },
      13: { head: { turn: -2, y: -6 }, ...wide },
      [turns]: { head: { turn: -2, y: -6 }, ...wide },
      [turned]: { head: { turn: 6, y: -6 }, ...wide },
      [ends]: { head: { turn: 6, y: -6 }, ...wide },
    },
    done: (game) => game[done](),
  });
}
spreads(
  'bodyBaby_thanx_fairies_pp',
  { ...toTheLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 41, 45], keep: 'thnxSND' },
  [22, 30, 41],
  'tivvySaidthanx',
);
spreads(
  'bodyBabygood',
  { ...toTheRight, book: 'textbpppp', line: 'GoodGiveMeHifi_Frondisel', shown: [9, 13, 74, 79], voice: 10 },
  [34, 42, 74],
  'giveMeHifi',
);

tells('bodyBaby_say_welcome_step7copy', {
  frames: 44,
  says: { ...toTheLeft, line: 16, shown: [5, 9, 34, 39], voice: null },
  talking: 'lips_1',
  act: gently(speaks, 0.4),
  feels: 'glad',
  looks: { eyes: { show: 'Eyefrontblinkmcopy4' } },
  hands: { rightHand: shapes({ 5: hand.offering, 39: hand.resting }) },
  exact: {
    9: { head: { turn: -5, y: -6 }, rightHand: { at: [-98, 30] } },
    18: { head: { turn: 7 }, body: { turn: 4 }, rightHand: { at: [-94, 42] } },
    34: { head: { turn: 7 }, body: { turn: 4 }, rightHand: { at: [-94, 42] } },
  },
  done: (game) => game.tivvySaidWelcome(),
});

// Their hands meet in the air between them.

const [swings, meets, settles, sinks, last] = [4, 8, 13, 27, 34];
const palm = [-88, 6] as const;

/** Vir stands in for herself, so that both are in one clip and no hand misses the other. */
const up = {
  head: { turn: 8.6 },
  body: { turn: 2.7 },
  rightArm: { turn: 50 },
  rightForearm: { turn: 142, scaleY: 1.1 },
  rightHand: { turn: 168 },
  leftArm: { turn: -4 },
};
clip('vinahifii', () => ({
  frames: last + 1,
  layers: pose(
    { ...virSkating, eyes: vir.eyes! },
    { mouth: { ...still(2), shows: { [last]: still(0) } } },
    {
      [swings]: { head: { turn: 3 }, rightArm: { turn: 30 }, rightForearm: { turn: 70 }, rightHand: { turn: 80 } },
      [meets]: { ...up, head: { turn: 6.7 } },
      [settles]: up,
      [sinks]: up,
      30: { rightArm: { turn: 28 }, rightForearm: { turn: 70 }, rightHand: { turn: 80 }, head: { turn: 4 } },
      [last]: {},
    },
  ),
}));
clip('bodyBabyhifii', () =>
  acting(dressed, {
    frames: last + 1,
    acts: [[gently(speaks, 0.2), settles, sinks]],
    looks: {
      eyes: { show: 'Eyefrontblinkm_look_vir' },
      lips: { show: 'Babymouth_laughing' },
      head: { show: 'Babyface1_all' },
      rightHand: shapes({ 5: hand.waving, 30: hand.resting }),
      vir: {
        show: 'vinahifii',
        mode: 'synched',
        loop: false,
        x: -207.8,
        y: 24.1,
        scale: 1.558,
        skewY: 180,
        behind: 'hips',
      },
      virsShadow: { show: 'shadow000', x: -207.2, y: 231.1, scaleX: 0.893, scaleY: 1.097, behind: 'vir' },
    },
    exact: {
      0: feetStill,
      [meets]: { body: { turn: 2 }, head: { turn: 5.4 }, rightHand: { at: palm, scale: 1.1 } },
      [settles]: { body: { turn: 2 }, head: { turn: 7.1 }, rightHand: { at: palm } },
      [sinks]: { body: { turn: 2 }, head: { turn: 7.1 }, rightHand: { at: palm } },
    },
    scripts: { [meets]: sounds('HighFive_Frondisel') },
    done: (game) => game.gaveHighFive(),
  }),
);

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
          rightHand: still(hand.waving),
        },
        { 0: waves(0), 11: waves(42), 22: waves(0) },
      ),
    ],
    scripts: {
      0: (_me, game) => game.stopSound(game.byeSND),
      4: (_me, game) => {
        if (game.loopCntH === 0) game.byeSND = game.playSound('Bye_Frondisel');
      },
      22: after(2, (game) => game.tivvySaidBye()),
    },
  };
});
