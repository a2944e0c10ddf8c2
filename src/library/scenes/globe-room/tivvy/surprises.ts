// Something wonderful is there, and Tivvy marvels. Then eight butterflies burst out of their jar.

import { gently, isStartled, looksUp } from '../../../characters/acts.ts';
import { inStep } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { marvels, onCheeks } from '../../../characters/marvelling.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { toAndFro } from '../../../characters/rig.ts';
import { goesOn, sounds, stops } from '../../../scripts.ts';
import { does } from './figure.ts';

/** `heard` is when she cries out. */
const surprised = (heard: number) => ({
  ...marvels(52, 36),
  scripts: {
    0: stops('surpriseSND'),
    [heard]: sounds('Surprise_Frondisel', 'surpriseSND'),
  },
});
// Two clips share one set of movements and one ending, so the ending itself has to find out which
// surprise it was.
does(['bodyBabysurprised', 'bodyBabysurprisedcopyds'], {
  ...surprised(12),
  // The label tells juice from dress. With another label, or with no current baby, neither call is
  // made and the story hears nothing.
  done: (game) => {
    if (game.currentBaby?.label === 'juice_surprised') game.giveJuiceHint();
    else if (game.currentBaby?.label === 'dress_surprise') game.wowDressDone();
  },
});
// No call to the story here: she goes straight on to her shout, a label that only the sky's list
// has.
does('bodyBabysurprisedcopy2', { ...surprised(9), done: (game) => game.currentBaby?.stopAt('shout_crown') });
// The cry is on frame 9 and the clip has 52 frames; counted from one, the story sees the cry at 10
// and the end at 52.
does('bodyBabysurprisedcopy4', { ...surprised(9), done: (game) => game.wowLeavesDone() });

// The butterflies: she shuts her eyes, looks after them and waves.

const chinUp = onCheeks({ turn: -8, x: -14, y: 3 });
/**
 * Head and hand are set together, so that her head leans along with each wave.
 */
const waves = (turn: number, x: number) => ({
  head: { turn, x: 12 },
  rightHand: { at: [x, -8] as const, scale: 1.6 },
});
/**
 * The hand swings 32 outwards, from -84 to -116, while the head turns from 2 to 8. Both clips
 * below wave between these two.
 */
const [up, waved] = [waves(2, -84), waves(8, -116)];
/** Somebody flies off. */
does('bodyBabywavesgoodbye', {
  frames: 76,
  feels: { 3: 'glad', 70: 'content' },
  looks: { rightHand: { 5: hand.waving, 68: hand.resting } },
  exact: { ...toAndFro(11, 59, 6, up, waved), 65: { head: {}, rightHand: [-84, 60] } },
  scripts: { 75: goesOn('normal') },
});
// The right hand takes its waving shape at 37, before it is up at 43. A spread of `up` keeps that
// hand in place while the left one moves. The wave at 98 carries on the beat of seven after 91.
// Nothing is reported to the story at the end.
does('bodyBabyatbutterfly', {
  frames: 107,
  acts: [
    [isStartled, 8, 11],
    [gently(looksUp, 0.6), 46, 96],
  ],
  looks: {
    eyes: {
      0: bareEyes.downRight,
      7: { show: 'Eyefrontblinkcopy7', start: 7 },
      13: { show: 'Eyefrontblinklookbutterfly', ...inStep() },
      106: bareEyes.ahead,
    },
    lips: { 0: mouth.laughing, 7: mouth.closed, 13: mouth.laughing },
    rightHand: { 9: hand.besideFace, 10: hand.onCheek, 37: hand.waving, 103: hand.resting },
    leftHand: { 9: hand.besideFace, 10: hand.onCheek, 43: hand.atChest, 54: hand.resting },
  },
  exact: {
    7: { head: { turn: -4, x: -8, y: 10, ease: 1 }, ...bothHands(-32.5, 81) },
    // Up beside her mouth, not over it.
    10: bothHands(-78, 44),
    13: chinUp,
    22: chinUp,
    31: { ...chinUp, head: { turn: -11, x: -21, y: 2 } },
    43: { ...up, leftHand: [42, 50] },
    50: { ...up, head: { turn: 6.5, x: 16, y: -5 } },
    56: { ...up, leftHand: {} },
    ...toAndFro(63, 91, 7, up, waved),
    98: waved,
  },
});
