// Tivvy and Zaveda: she starts when the fairy is suddenly there, thanks her for her welcome, and tells her of the crowns.

import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, says as speaks, thanks, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { marvels, tivvy, underChin } from './figure.ts';

clip('bodyBabynormal_get_surprised_after_looking_zaveda_step3', () => ({
  ...marvels({ frames: 45, until: 37, heard: 'Surprise_Frondisel', done: (game) => game.tivvySurprised() }),
  labels: { loop: 13 },
}));

clip('bodyBabywowexpression', () =>
  acting(tivvy, {
    frames: 62,
    acts: [[gently(speaks, 0.3), 26, 49]],
    feels: 'delighted',
    looks: {
      lips: { show: 'Babymouth_normal', mode: 'own', start: 0 },
      ...both('Hand', shapes({ 11: hand.underChin, 54: hand.resting })),
    },
    exact: {
      0: feetStill,
      13: { head: { turn: -4 }, ...underChin },
      26: { head: { turn: 5 }, ...underChin },
      49: { head: { turn: 3 }, ...underChin },
    },
    scripts: { 26: sounds('Wow_Frondisel') },
    done: (game) => game.tivvySaidWow(),
  }),
);

tells('bodyBabyThankyou', {
  build: tivvy,
  frames: 37,
  says: { ...upLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34], voice: 13, keep: 'thnxSND' },
  act: gently(turnedOver(thanks), 0.6),
  feels: 'glad',
  exact: { 15: { head: { turn: 4, y: 16 } }, 22: { head: { turn: -2, y: 2 } } },
  done: (game) => game.actionDoneHWithA(),
});

/** With open arms, nodding to what she says. */
const nods = (turn: number, lift = 0) => ({ head: { turn, y: -lift / 3 }, ...bothHands(-96, 44 - lift) });
const [first, second] = [34, 104];
clip('bodyBabyIwantcrowncopy', () =>
  acting(tivvy, {
    frames: 156,
    labels: { play1: first, porbh345: first + 1, play2: second, f123: second + 1 },
    acts: [
      [gently(turnedOver(speaks), 0.5), 9, 76],
      [gently(turnedOver(speaks), 0.5), 93, 146],
    ],
    feels: 'pleading',
    says: [
      { ...upLeft, line: 'PlayingGameWant3Crowns_Frondisel', shown: [5, 9, 76, 82], voice: 13 },
      { ...upLeft, line: 'HelpToGetCrown_Frondisel', shown: [84, 88, 147, 152], voice: 97 },
    ],
    looks: both('Hand', shapes({ 5: hand.offering, 151: hand.resting })),
    exact: {
      0: feetStill,
      9: nods(0),
      21: nods(-5),
      [first]: nods(3),
      44: nods(-3, 12),
      55: nods(3),
      67: nods(0),
      84: { head: { turn: 2, y: 3 }, ...bothHands(-70, 104) },
      93: nods(0),
      [second]: nods(4),
      111: nods(-3, 12),
      118: nods(4),
      138: nods(0),
    },
    scripts: { 55: again('play1', 2), 118: again('play2', 3) },
    done: (game) => game.saidWant3CrownsHelpMe(),
  }),
);
