// Tivvy among the closed flowers: how beautiful they are! She touches them, they open, and then she sees the statue.

import { acting, feetStill } from '../../../characters/acting.ts';
import { gently, isStartled, looksUp, says as speaks, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, still } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { clip } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

tells('bodyBabynormal_get_amazed', {
  build: tivvy,
  frames: 80,
  says: { ...upLeft, book: 'textbnewww', line: 'WowBeautifulFlowers_Frondisel', shown: [7, 13, 72, 79] },
  act: gently(speaks, 0.6),
  feels: 'delighted',
  hands: both('Hand', shapes({ 13: hand.admiring, 78: hand.resting })),
  exact: {
    7: { head: { turn: 2, y: 18, ease: 1 }, ...bothHands(-62, 112) },
    13: { head: { turn: -2.9, y: -3.3 }, ...bothHands(-104, 24) },
    40: { head: { turn: 4 }, ...bothHands(-106, 10) },
    72: { head: { turn: -2.9, y: -3.3 }, ...bothHands(-104, 24) },
  },
  done: (game) => game.actionDoneH(),
});

const [opens, last] = [25, 39];
clip('bodyBabytouchingflowers', () =>
  acting(tivvy, {
    frames: last + 1,
    acts: [[gently(isStartled, 0.35), opens + 5, opens + 7]],
    feels: 'delighted',
    looks: {
      // Exactly where the scene has its own, which is hidden meanwhile: she reaches in behind them.
      flowers: {
        show: 'aflowers_1',
        x: -435,
        y: 248.9,
        pivotX: -211.2,
        pivotY: 8.8,
        scaleX: 2.047,
        scaleY: 2.048,
        shows: { 0: still(0), [opens]: still(2) },
      },
      eyes: { show: 'Eyefrontblinkcopy4' },
      rightHand: shapes({ 12: hand.pointing, 38: hand.resting }),
    },
    exact: {
      0: feetStill,
      6: { head: { turn: -3.2, y: 6 } },
      12: { head: { turn: 6.9 }, rightHand: { at: [-104, 66] } },
      19: { head: { turn: 6.9 }, rightHand: { at: [-104, 66] } },
      [opens]: { head: { turn: 12, y: 6, ease: 1 }, rightHand: { at: [-92, 102], ease: 1 } },
      31: { head: { turn: 8.4, ease: 1 }, rightHand: { at: [-104, 56], ease: 1 } },
    },
    scripts: {
      [opens]: (_me, game) => {
        game.currentStep?.part('frontFlowers').stopAt(2);
        const bee = game.currentStep?.part('bee');
        if (bee) bee.visible = true;
        bee?.playFrom(2);
        game.beeFlySND = game.playSound('IpadCharFly_Frondisel', true);
      },
    },
    done: (game) => game.flowerOpened(),
  }),
);

clip('bodyBabylookatfairy', () =>
  acting(tivvy, {
    frames: 34,
    acts: [[gently(turnedOver(looksUp), 0.6), 15, 26]],
    feels: 'curious',
    exact: { 0: feetStill, 7: { head: { turn: 2.7, y: 5 } } },
    done: (game) => game.actionDoneH(),
  }),
);
