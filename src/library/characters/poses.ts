// Poses of Tivvy that several places share: looking aside, being startled by something wonderful, and a raised hand that
// waits for a high five.

import type { World } from '../../kit/plan.ts';
import { after, onLevel } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { doing } from './doing.ts';
import { still } from './figure.ts';
import { hand } from './hands.ts';
import { marvels } from './marvelling.ts';
import { looking, moodsOf } from './moods.ts';
import { laughingMouth } from './mouths.ts';
import { pose, resting, sway } from './rig.ts';
import { dressed, inOwnDress } from './tivvy.ts';

/** On level 5 she has seen enough after two breaths and goes on by herself. */
const seenEnough = (next: string) =>
  onLevel(
    5,
    after(2, (game) => game.currentBaby?.stopAt(next)),
  );

// The scripts come after the spread, so they replace any that the mood brings along instead of
// joining them.
clip('bodyBabynormal_look_normal_zaveda_step3', () => ({
  ...moodsOf(inOwnDress).looking({}),
  scripts: { 24: seenEnough('remember_herself') },
}));
// These eyes are turned to the left and slightly up, with a gaze of -5.7 across and -1.6 down.
looking(dressed)('bodyBabynormal_look_poster', 'Eyefrontblinkm_look_vir', { next: seenEnough('move_hand_on_poster') });

const dress = 'swim_dress_all_without_necklace';
/**
 * Asked anew at each use, since the label may have changed between frames 17 and 70. Without a
 * current baby the answer is no.
 */
const saysWow = ({ currentBaby }: World) => currentBaby?.label === 'wow';
const surprised = marvels(71, 59);
doing(dressed)('bodyBabysurprisedflower', {
  ...surprised,
  feels: { 1: 'startled', ...surprised.feels },
  looks: { ...surprised.looks, dress, swimDress: { show: 'swimdress2112', x: -2.7, y: 145.9, behind: 'dress' } },
  scripts: {
    17: (_me, game) => game.playSound(saysWow(game) ? 'Wow_Frondisel' : 'Surprise_Frondisel'),
    // Only the wow ends here: the clip stops before the game is told. Otherwise it simply plays
    // on.
    70: (me, game) => {
      if (!saysWow(game)) return;
      me.stop();
      game.wowDone();
    },
  },
});

const handUp = resting(dressed, {
  head: { turn: 10 },
  body: { turn: 3.7 },
  rightArm: { turn: 58 },
  rightForearm: { turn: 152 },
  rightHand: { turn: 152, scale: 1.6 },
});
clip('bodyBabyhifi', () => ({
  layers: pose(
    handUp,
    { dress, lips: laughingMouth, rightHand: still(hand.waving) },
    sway(4, 8, { head: { turn: 0.8 }, body: { y: -1.4 }, rightForearm: { turn: 9.6 }, rightHand: { turn: 42.7 } }),
  ),
}));
