// Tivvy among the closed flowers: how beautiful they are! She touches them, they open, and then she sees the statue.

import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, inStep, pose, still } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { bent, offering, shaped, springUp, tivvy } from './gestures.ts';

clip('bodyBabynormal_get_amazed', () => {
  const amazed = springUp({
    eyes: 'Eyefrontblink',
    up: { ...offering, head: { turn: -2.9, y: -3.3 } },
    until: 72,
    last: 79,
    open: 78,
  });
  return speaking({
    frames: 80,
    layers: pose(tivvy, { ...amazed.parts, lips: talks(tivvy.lips, 13, 71) }, amazed.moves),
    says: {
      ...upLeft,
      book: 'textbnewww',
      line: 'WowBeautifulFlowers_Frondisel',
      shown: [7, 13, 72, 79],
    },
    done: (game) => game.actionDoneH(),
  });
});

const [opens, last] = [25, 39];
clip('bodyBabytouchingflowers', () => ({
  layers: pose(
    tivvy,
    {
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
      lips: still(mouth.laughing),
      rightHand: shaped(hand.pointing, 12, 38),
    },
    {
      6: { ...bent(3), head: { turn: -3.2 } },
      12: { head: { turn: 6.9 }, rightArm: { turn: 20 }, rightForearm: { turn: 71 }, leftForearm: { turn: -8 } },
      19: { head: { turn: 6.9 }, rightArm: { turn: 20 }, rightForearm: { turn: 71 }, leftForearm: { turn: -8 } },
      [opens]: {
        ...bent(6),
        head: { turn: 12, y: 6, ease: 1 },
        rightArm: { turn: 26 },
        rightForearm: { turn: 34, ease: 1 },
        leftForearm: { turn: -12 },
      },
      31: { head: { turn: 8.4, ease: 1 }, rightArm: { turn: 20 }, rightForearm: { turn: 78, ease: 1 } },
      [last]: {},
    },
  ),
  scripts: {
    [opens]: (_, game) => {
      game.currentStep?.part('frontFlowers').stopAt(2);
      const bee = game.currentStep?.part('bee');
      if (bee) bee.visible = true;
      bee?.playFrom(2);
      game.beeFlySND = game.playSound('IpadCharFly_Frondisel', true);
    },
    [last]: (me, game) => {
      me.stop();
      game.flowerOpened();
    },
  },
}));

const discovering = { head: { turn: 5.2, y: -2 }, ...both('Arm', { turn: 8 }), ...both('Forearm', { turn: 22 }) };
clip('bodyBabylookatfairy', () => ({
  layers: pose(
    tivvy,
    {
      eyes: {
        shows: {
          0: inStep(),
          7: still(9),
          15: { show: 'Eyefrontblinkcopy5', ...still() },
          26: inStep(2),
          33: { show: 'Eyefrontblink', ...still() },
        },
      },
      lips: { shows: { 7: still(mouth.glancing), 15: still(mouth.laughing), 33: still(mouth.closed) } },
    },
    { 7: { ...bent(5), head: { turn: 2.7 } }, 15: discovering, 26: discovering, 33: {} },
  ),
  scripts: {
    33: (me, game) => {
      me.stop();
      game.actionDoneH();
    },
  },
}));
