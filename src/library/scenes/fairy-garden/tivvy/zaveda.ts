// Tivvy and Zaveda: she starts when the fairy is suddenly there, thanks her for her welcome, and tells her of the crowns.

import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, free, inStep, type Moves, pose, still } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { again } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { clasped, clasping, offering, shaped, startled, tivvy } from './gestures.ts';

const atZaveda = 'Eyefrontblinkcopy6';

clip('bodyBabynormal_get_surprised_after_looking_zaveda_step3', () => ({
  ...startled((game) => game.tivvySurprised()),
  labels: { loop: 13 },
}));

clip('bodyBabywowexpression', () => ({
  layers: pose(
    tivvy,
    {
      ...clasping(13, 48),
      lips: {
        ...free,
        show: 'Babymouth_normal',
        shows: { 26: { show: 'Babymouthnormal5' }, 53: { show: 'Babymouth_normal' } },
      },
    },
    {
      13: { ...clasped, head: { turn: -4 } },
      26: { ...clasped, head: { turn: 5 } },
      49: { ...clasped, head: { turn: 3 } },
      61: {},
    },
  ),
  scripts: {
    26: (_, game) => game.playSound('Wow_Frondisel'),
    61: (me, game) => {
      me.stop();
      game.tivvySaidWow();
    },
  },
}));

/** With open arms, nodding to what she says. */
const says = (nod: number, lift = 0): Moves[number] => ({
  ...offering,
  ...both('Forearm', { turn: 132 + lift }),
  head: { turn: nod, y: -lift / 6 },
});

clip('bodyBabyThankyou', () =>
  speaking({
    frames: 37,
    layers: pose(
      tivvy,
      {
        eyes: { show: atZaveda },
        lips: talks({ ...tivvy.lips, start: mouth.laughing }, 9, 27),
        ...both('Hand', shaped(hand.offering, 5, 32)),
      },
      { 9: says(0), 15: { ...says(4, -26), body: { y: 2, scaleY: 0.985 } }, 22: says(-2, 8), 36: {} },
    ),
    says: {
      ...upLeft,
      line: 'ThanxSound_Frondisel',
      shown: [5, 9, 28, 34],
      voice: 13,
      keep: 'thnxSND',
    },
    scripts: { 0: (_, game) => game.stopSound(game.thnxSND) },
    done: (game) => game.actionDoneHWithA(),
  }),
);

const [first, second] = [34, 104];
clip('bodyBabyIwantcrowncopy', () =>
  speaking({
    frames: 156,
    labels: { play1: first, porbh345: first + 1, play2: second, f123: second + 1 },
    layers: pose(
      tivvy,
      {
        eyes: {
          show: 'Eyefrontblinkdownup',
          shows: {
            0: still(),
            9: inStep(),
            21: { show: atZaveda, ...still() },
            [first]: inStep(2),
            55: still(),
            93: inStep(2),
            [second]: still(),
          },
        },
        lips: {
          start: mouth.sad,
          shows: {
            ...talks(tivvy.lips, 9, 75).shows,
            76: { show: 'Babymouth01_1', ...still(mouth.sad) },
            ...talks(tivvy.lips, 93, 146).shows,
            147: { show: 'Babymouth01_1', ...still(mouth.sad) },
          },
        },
        ...both('Hand', shaped(hand.offering, 5, 151)),
      },
      {
        9: says(0),
        21: says(-5),
        [first]: says(3),
        44: says(-3, 8),
        55: says(3),
        67: says(0),
        84: { head: { turn: 2, y: 3 } },
        93: says(0),
        [second]: says(4),
        111: says(-3, 8),
        118: says(4),
        138: says(0),
        155: {},
      },
    ),
    says: [
      {
        ...upLeft,
        line: 'PlayingGameWant3Crowns_Frondisel',
        shown: [5, 9, 76, 82],
        voice: 13,
      },
      { ...upLeft, line: 'HelpToGetCrown_Frondisel', shown: [84, 88, 147, 152], voice: 97 },
    ],
    scripts: { 55: again('play1', 2), 118: again('play2', 3) },
    done: (game) => game.saidWant3CrownsHelpMe(),
  }),
);
