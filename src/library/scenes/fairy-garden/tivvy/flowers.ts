// Tivvy among the closed flowers: how beautiful they are! She touches them, they open, and then she sees the statue.

import { bookOf } from '../../../../../audio/lines.ts';
import { gently, isStartled, looksUp, says, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { does } from './figure.ts';

/**
 * Frames 13 and 72 share this pose, so everything between them is one slow sway through frame 40:
 * her head turns from -2.9 to 4 and back, and her hands rise from 24 to 10 and sink again.
 */
const wide = { head: { turn: -2.9, y: -3.3 }, ...bothHands(-104, 24) };
does('bodyBabynormal_get_amazed', {
  frames: 80,
  says: { ...upLeft, book: bookOf.tivvyAmongFlowers, line: 'WowBeautifulFlowers_Frondisel', shown: [7, 13, 72, 79] },
  acts: gently(says, 0.6),
  feels: 'delighted',
  exact: {
    7: { head: { turn: 2, y: 18, ease: 1 }, ...bothHands(-62, 112) },
    13: wide,
    40: { head: { turn: 4 }, ...bothHands(-106, 10) },
    72: wide,
  },
  done: (game) => game.actionDoneH(),
});

/**
 * The pose, the script and the startled act (frames 30 to 32) all hang on this number, but the
 * poses on 19 and 31 do not move with it. It has to stay between those two, and the tests expect
 * the bee on tick 26, which is frame 25.
 */
const opens = 25;
/**
 * Used on 12 and again on 19, so her hand rests at the flowers for those frames before it draws
 * back.
 */
const reaches = { head: { turn: 6.9 }, rightHand: [-96, 72] } as const;
does('bodyBabytouchingflowers', {
  frames: 40,
  acts: [[gently(isStartled, 0.35), opens + 5, opens + 7]],
  feels: 'delighted',
  looks: {
    eyes: 'Eyefrontblinkcopy4',
    rightHand: { 12: hand.pointing, 38: hand.resting },
  },
  exact: {
    6: { head: { turn: -3.2, y: 6 } },
    12: reaches,
    19: reaches,
    [opens]: { head: { turn: 12, y: 6, ease: 1 }, rightHand: { at: [-92, 102], ease: 1 } },
    31: { head: { turn: 8.4, ease: 1 }, rightHand: { at: [-104, 56], ease: 1 } },
  },
  scripts: {
    [opens]: (_me, game) => {
      game.currentStep?.part('frontFlowers').stopAt(2);
      const bee = game.currentStep?.part('bee');
      // An optional chain cannot be assigned to, hence the test; without a bee the flowers still
      // open and the sound still plays.
      if (bee) bee.visible = true;
      bee?.playFrom(2);
      // Kept on the game because the sound outlives this clip: she is done on tick 40, and the
      // diary in the tests has it hushed only on 125.
      game.beeFlySND = game.playSound('IpadCharFly_Frondisel', true);
    },
  },
  done: (game) => game.flowerOpened(),
});

does('bodyBabylookatfairy', {
  frames: 34,
  acts: [[gently(turnedOver(looksUp), 0.6), 15, 26]],
  exact: { 7: { head: { turn: 2.7, y: 5 } } },
  done: (game) => game.actionDoneH(),
});
