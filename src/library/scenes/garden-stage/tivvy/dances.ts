// Tivvy cheers on the garden stage and dances a leap to one side and back (level 9). Her other two dances stand in gliding.ts.

import { fliesOut } from '../../../characters/cries.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { both, still } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { dancing, high, type Place, wide } from './steps.ts';

const graceful = both('Hand', still(hand.dancing));

// She is ready for the great show: hurray!

clip('bodyBabyhurrayn', () => {
  const cheers = dancing({
    frames: 26,
    steps: {
      0: {},
      7: {
        hips: [0, 16],
        head: { y: 8 },
        hands: [
          [-70, 124],
          [70, 124],
        ],
        shadow: 1,
        ease: 1,
      },
      11: {
        hips: [0, -42],
        head: { turn: 4, y: 2 },
        hands: high,
        right: [-8, -50, 24],
        left: [8, -62, -24],
        shadow: 0.5,
        ease: 0.8,
      },
      14: { hips: [0, -44], head: { turn: 6 }, hands: high, right: [-14, -46, 30], left: [12, -58, -30], shadow: 0.5 },
      18: { hips: [0, 14], head: { turn: 2, y: 6 }, hands: wide, shadow: 1, ease: -0.8 },
      23: {},
    },
    looks: {
      eyes: feels(dressed, 'laughing', 7, 19).eyes!,
      lips: { show: 'Babymouthnormal5' },
      ...both('Hand', still(hand.fist)),
    },
    scripts: {
      7: sounds('Hurray_Frondisel', 'hurraySND'),
    },
    done: (game) => {
      game.stopSound(game.hurraySND);
      game.actionHDone();
    },
  });
  const word = fliesOut('Symbol5copy', 7, 23, {
    7: { x: 10, y: 0, scale: 0.11, opacity: 0.2 },
    11: { x: 84, y: -60, scale: 0.43, opacity: 1 },
    18: { x: 112, y: -84, scale: 0.7 },
    23: { x: 150, y: -126, scale: 0.85, opacity: 0, skewX: -34, skewY: 146 },
  });
  return { ...cheers, layers: [word, ...cheers.layers!] };
});

// The first dance: she leaps to the left, rises twice, lifts one foot to her knee, and leaps back.

/** One foot points at the other knee. */
const passe: Place = [-58, -52, 40];
const [aside, back] = [-95, 30];
clip('Babydancestp2_step5', () =>
  dancing({
    frames: 101,
    steps: {
      0: {},
      10: {
        hips: [18, 12],
        head: { turn: 3, y: 18 },
        body: { turn: 3 },
        hands: [
          [-50, 128],
          [64, 122],
        ],
        shadow: 0.64,
      },
      15: {
        hips: [-22, -40],
        head: { turn: -4 },
        body: { turn: -4 },
        hands: wide,
        right: [-70, -66, 46],
        left: [10, -16, -20],
        shadow: 0,
      },
      20: {
        hips: [-56, -56],
        head: { turn: -6 },
        body: { turn: -5 },
        hands: high,
        right: [-44, -30, 40],
        left: [44, -46, -46],
        shadow: 0.5,
      },
      26: { hips: [aside, 8], head: { turn: 3, y: 8 }, hands: wide },
      35: { hips: [aside, -7], head: { turn: -5, y: -3 }, body: { turn: -3 }, hands: high, ease: 1 },
      44: { hips: [aside, 12], head: { turn: 6, y: 10 }, body: { turn: 2 }, hands: wide, ease: 1 },
      54: { hips: [aside, -8], head: { turn: -6 }, hands: high, left: passe, shadow: 0.56 },
      65: { hips: [aside, -12], head: { turn: 6, y: -3 }, hands: high, left: passe, shadow: 0.56, ease: 1 },
      74: { hips: [aside, 14], head: { turn: 3, y: 10 }, hands: wide, shadow: 0.56, ease: 1 },
      80: {
        hips: [-32, -56],
        head: { turn: 6 },
        body: { turn: 5 },
        hands: high,
        right: [-30, -26, 40],
        left: [70, -76, -50],
        shadow: 0.5,
      },
      91: {
        hips: [back, 22],
        head: { turn: 18, y: 12 },
        body: { turn: 8 },
        hands: [
          [-92, 92],
          [96, 88],
        ],
        ease: -1,
      },
      100: { ease: 1 },
    },
    looks: { ...graceful, lips: { shows: { 15: { show: 'Babymouth_laughing' }, 92: { show: 'Babymouth_normal' } } } },
    scripts: {
      0: (_me, game) => game.stopSound(game.jumpSND),
      20: sounds('Jump_Frondisel', 'jumpSND'),
    },
    done: (game) => game.danceStepDone(),
  }),
);
