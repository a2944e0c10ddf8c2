// Poses of Tivvy that several places share: looking aside, being startled by something wonderful, and a raised hand that
// waits for a high five.

import type { Clip } from '../../kit/clip.ts';
import type { Game } from '../game.ts';
import { clip } from '../symbols.ts';
import { feels, feltClips } from './feelings.ts';
import { hand } from './hands.ts';
import { mouth } from './mouths.ts';
import { both, free, type Move, type Moves, pose, still, sway } from './rig.ts';
import { breath, dressed, inOwnDress } from './tivvy.ts';

/** On level 5 she has seen enough after two breaths and goes on by herself. */
const seenEnough = (me: Clip, game: Game, next: string) => {
  if (game.currentLevel !== 5) return;
  game.loopCntH++;
  if (game.loopCntH !== 2) return;
  me.stop();
  game.loopCntH = 0;
  game.currentBaby?.stopAt(next);
};

clip('bodyBabynormal_look_normal_zaveda_step3', () => ({
  layers: pose(
    inOwnDress,
    { eyes: { show: 'Eyefrontblinkcopy6' }, lips: { ...free, name: 'lips', start: mouth.closed } },
    sway(12, 24, breath),
  ),
  scripts: {
    // Whoever shows her here chooses the shape of her mouth.
    0: (me) => me.part('lips').stop(),
    24: (me, game) => seenEnough(me, game, 'remember_herself'),
  },
}));

clip('bodyBabynormal_look_poster', () => ({
  layers: pose(dressed, { eyes: { show: 'Eyefrontblinkm_look_vir' } }, sway(12, 24, { ...breath, dress: { y: -0.7 } })),
  scripts: { 24: (me, game) => seenEnough(me, game, 'move_hand_on_poster') },
}));

const startled: Record<string, Move> = {
  head: { turn: -4, x: -8.7, y: 9.6, ease: 1 },
  dress: { y: 2.8, scaleY: 0.96, ease: 1 },
  body: { y: 3.9, scaleX: 1.18, scaleY: 1.03, ease: 1 },
  ...both('Forearm', { turn: -78, ease: 1 }),
};
const arrivesWith = (head: Move): Record<string, Move> => ({
  head,
  ...both('Arm', { turn: 4 }),
  ...both('Forearm', { turn: -146 }),
  ...both('Hand', { turn: -172, scale: 1.16 }),
});
const surprise: Moves = {
  8: startled,
  17: {
    head: { turn: 4.2, x: 7.2, y: -4.9 },
    dress: { y: -3.9, scaleY: 1.02 },
    body: { y: -4.7, scaleX: 1.17, scaleY: 1.09 },
    ...both('Arm', { turn: 22 }),
    ...both('Forearm', { turn: -215 }),
    ...both('Hand', { turn: -200 }),
  },
  26: arrivesWith({ turn: -8.2, x: -14.5, y: 3 }),
  59: arrivesWith({ turn: 3.9, x: 7.1, y: 2.5 }),
  65: { ...startled, head: { turn: 2.7 } },
  70: {},
};

const shining = feels(dressed, { 15: 'delighted', 65: null });
clip('bodyBabysurprisedflower', () => ({
  layers: pose(
    dressed,
    {
      dress: { show: 'swim_dress_all_without_necklace' },
      // She shuts her eyes for a moment, and then they shine, in whatever make-up she wears.
      eyes: { shows: { 8: { show: feltClips('asleep').eyes, ...free }, ...shining.eyes!.shows } },
      lips: shining.lips!,
      swimDress: { show: 'swimdress2112', x: -2.7, y: 145.9, behind: 'dress' },
      ...both('Hand', {
        shows: { 13: still(hand.atChest), 22: still(hand.underChin), 66: still(hand.resting) },
      }),
    },
    surprise,
  ),
  scripts: {
    17: (_me, game) => {
      if ([7, 9, 11].includes(game.currentLevel)) game.playSound('Surprise_Frondisel');
      else if ([8, 10].includes(game.currentLevel)) game.playSound('Wow_Frondisel');
    },
    70: (me, game) => {
      if ([8, 10].includes(game.currentLevel)) {
        me.stop();
        game.wowDone();
      }
    },
  },
}));

/** `wave` goes from 0 to 1. */
const handUp = (wave: number): Record<string, Move> => ({
  head: { turn: 10 + 0.8 * wave },
  body: { turn: 3.7 + 0.2 * wave, y: -1.4 * wave },
  rightArm: { turn: 58 },
  rightForearm: { turn: 152 + 9.6 * wave },
  rightHand: { turn: 152 + 42.7 * wave, scale: 1.6 },
});

clip('bodyBabyhifi', () => ({
  layers: pose(
    dressed,
    {
      dress: { show: 'swim_dress_all_without_necklace' },
      lips: { show: 'Babymouthnormal5' },
      rightHand: { ...still(hand.waving), scale: 1.6 },
    },
    { 0: handUp(0), 4: handUp(1), 8: handUp(0) },
  ),
}));
