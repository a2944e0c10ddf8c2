// Tivvy and Zaveda: she starts when the fairy is suddenly there, thanks her for her welcome, and tells her of the crowns.

import { gently, says, thanks } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { marvels, onCheeks } from '../../../characters/marvelling.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again, sounds } from '../../../scripts.ts';
import { does } from './figure.ts';

// `marvels` is spread first, so the labels, scripts and `done` below win over any of the same name
// in it. Its 45 frames follow 25 ticks of looking, which puts `tivvySurprised` on tick 70.
does('bodyBabynormal_get_surprised_after_looking_zaveda_step3', {
  ...marvels(45, 37),
  labels: { loop: 13 },
  scripts: { 13: sounds('Surprise_Frondisel') },
  done: (game) => game.tivvySurprised(),
});

// There are no written words here, so the voice comes from a script. It starts on 26, together
// with the moving lips and the turn of her head to 5; move all three together.
does('bodyBabywowexpression', {
  frames: 62,
  acts: [[gently(says, 0.3), 26, 49]],
  feels: 'delighted',
  looks: both('Hand', { 11: hand.onCheek, 54: hand.resting }),
  exact: {
    13: onCheeks({ turn: -4 }),
    26: onCheeks({ turn: 5 }),
    49: onCheeks({ turn: 3 }),
  },
  scripts: { 26: sounds('Wow_Frondisel') },
  done: (game) => game.tivvySaidWow(),
});

does('bodyBabyThankyou', {
  frames: 37,
  says: { ...upLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34], voice: 13, keep: 'thnxSND' },
  acts: gently(thanks, 0.6),
  feels: 'glad',
  exact: { 15: { head: { turn: 4, y: 16 } }, 22: { head: { turn: -2, y: 2 } } },
  done: (game) => game.actionDoneHWithA(),
});

/** With open arms, nodding to what she says. */
const nods = (turn: number, lift = 0) => ({ head: { turn, y: -lift / 3 }, ...bothHands(-96, 44 - lift) });
/** Please! Her hands are clasped before her chest. */
const pleads = (turn: number, y = 0) =>
  ({
    head: { turn, y },
    rightHand: { at: [-14, 55 + y], turn: -138 },
    leftHand: { at: [14, 56 + y], turn: 152 },
  }) as const;
/**
 * Where the two loops begin. Each start has the same pose as the frame that jumps back to it,
 * `nods(3)` on 34 and 55 and `pleads(5, 3)` on 104 and 118, so the repeat cannot be seen. Change
 * such a pose in both places.
 */
const [first, second] = [34, 104];
// The 156 frames take longer than they look: the first loop is gone through twice, which adds 55 -
// 34 = 21 ticks, and the second three times, which adds 2 × 14 = 28, so `done` comes after 205.
// The second voice, on frame 97, is heard on tick 98 + 21 = 119.
does('bodyBabyIwantcrowncopy', {
  frames: 156,
  labels: { play1: first, porbh345: first + 1, play2: second, f123: second + 1 },
  acts: [
    [gently(says, 0.5), 9, 76],
    [gently(says, 0.5), 93, 146],
  ],
  feels: { 6: 'glad', 80: 'pleading', 150: null },
  says: [
    { ...upLeft, line: 'PlayingGameWant3Crowns_Frondisel', shown: [5, 9, 76, 82], voice: 13 },
    { ...upLeft, line: 'HelpToGetCrown_Frondisel', shown: [84, 88, 147, 152], voice: 97 },
  ],
  looks: both('Hand', { 6: hand.offering, 80: hand.resting, 88: hand.atChest, 144: hand.resting }),
  exact: {
    9: nods(0),
    21: nods(-5),
    [first]: nods(3),
    44: nods(-3, 12),
    55: nods(3),
    67: nods(0),
    84: { head: { turn: 2, y: 3 }, ...bothHands(-70, 104) },
    93: pleads(2.5),
    [second]: pleads(5, 3),
    111: pleads(-2),
    118: pleads(5, 3),
    138: pleads(2.5),
  },
  scripts: { 55: again('play1', 2), 118: again('play2', 3) },
  done: (game) => game.saidWant3CrownsHelpMe(),
});
