// Two dances that lead Tivvy across the whole garden stage and back: on her toes, from one tap to the next, when Zazor wants to see
// her dance (level 9), and in great leaps when she is ready for the show (level 11).

import type { Plan } from '../../../../kit/plan.ts';
import { aside, feet, hands, type Limbs, stands, to, turnedOver } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import { feels } from '../../../characters/feelings.ts';
import type { Build } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { both } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { ends, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const does = doing(dressed);
const withMouth = (show: string): Build => ({ ...dressed, lips: { ...dressed.lips, show } });
const dancing = both('Hand', hand.dancing);

const wide = hands([-128, 44], [128, 44]);
const high = hands([-116, -60, 150], [116, -60, -150]);
const onToes = feet([-16, 213, 40], [16, 213, -18]);
const dips = to(0, -58, -3, hands([-100, 106], [100, 106]), feet([-26, 215, 40], [24, 215, -18]));

/** She gets ready, crosses the stage from one frame to another, and ends in a pose. */
const crosses = (
  name: string,
  [getsReady, dances, poses]: readonly [string, string, string],
  [from, until, end]: readonly [number, number, number],
  scripts: Plan['scripts'] = {},
) =>
  clip(name, {
    flows: true,
    layers: [
      { name: 'baby', show: getsReady, to: from - 1 },
      { name: 'baby1', show: dances, from, to: until - 1 },
      { name: 'baby2', show: poses, from: until },
    ],
    scripts: { ...scripts, [end]: ends((game) => game.danceStepDone()) },
  });

// On her toes: one foot after the other taps on the stage, as often as it is heard, and where she turns back she stands on one leg.

const calm = withMouth('Babymouthnormal2');
const springs = to(0, -106, 0, hands([-112, 50], [112, 50]), feet([-20, 192, 40], [20, 192, -18]));
const tapsRight = to(16, -88, 9, hands([-108, -62, 150], [134, 62, -80]), feet([-66, 208, 50], [24, 216]));
const tapsLeft = turnedOver(tapsRight);
const onLeft = to(14, -96, 7, high, feet([6, 178, 40], [24, 216]));
const onRight = turnedOver(onLeft);
const bows = to(20, -66, 13, hands([-4, 82], [136, 78, -60]), feet([70, 208, -20], [34, 216]));

does('bodyBabydance10', {
  build: calm,
  frames: 35,
  looks: dancing,
  feels: { 20: 'delighted' },
  steps: { 8: dips, 17: to(0, -98, 0, wide, onToes), 26: to(0, -98, 0, high, onToes), 34: springs },
});
does('bodyBabydance10copy', {
  build: calm,
  frames: 9,
  rounds: 12,
  looks: { ...dancing, ...feels(calm, 'delighted') },
  steps: {
    0: springs,
    4: aside(-14, tapsRight),
    9: aside(-28, springs),
    13: aside(-42, tapsLeft),
    18: aside(-56, springs),
    22: aside(-72, tapsRight),
    27: aside(-86, springs),
    31: aside(-100, onRight),
    38: aside(-100, onRight),
    44: aside(-50, springs),
    49: aside(0, tapsLeft),
    54: aside(30, springs),
    58: aside(60, tapsRight),
    63: aside(90, springs),
    67: aside(120, onLeft),
    74: aside(120, onLeft),
    80: aside(98, springs),
    85: aside(76, tapsRight),
    90: aside(52, springs),
    94: aside(26, tapsLeft),
    99: springs,
  },
});
does('bodyBabydance10copy2', {
  build: calm,
  frames: 35,
  looks: dancing,
  feels: { 0: 'delighted', 28: null },
  steps: { 0: springs, 9: bows, 24: bows, 34: stands() },
});
crosses('Babydancestp10_step5', ['bodyBabydance10', 'bodyBabydance10copy', 'bodyBabydance10copy2'], [34, 134, 169], {
  34: sounds('StageTapping_Frondisel', 'footTappingSND', true),
  134: stops('footTappingSND'),
});

// In great leaps from one end of the stage to the other. At each end one leg points to where she will turn.

const merry = withMouth(laughingMouth);
const oneHigh = hands([-122, -76, 150], [136, 64, -80]);
const toTheLeft = (arms: Limbs) => to(-14, -132, -5, arms, feet([-92, 172, 70], [84, 168, -50]));
const toTheRight = (arms: Limbs) => turnedOver(toTheLeft(arms));
const legOut = to(46, -98, 12, hands([-92, -68, 160], [150, 40, -110]), feet([-92, 140, 60], [38, 216]));
const legOutAgain = turnedOver(legOut);
const finale = to(20, -96, 9, hands([-104, -78, 150], [148, 30, -100]), feet([-70, 206, 50], [38, 216]));

does('bodyBabydance09', {
  frames: 33,
  looks: { ...dancing, lips: { 20: { name: 'lips2', show: laughingMouth } } },
  feels: { 20: 'delighted' },
  steps: {
    7: dips,
    14: to(0, -100, 0, wide, onToes),
    20: dips,
    27: aside(20, toTheRight(wide)),
    32: aside(40, dips),
  },
});
does('bodyBabydance09copy', {
  build: merry,
  frames: 9,
  rounds: 11,
  looks: { ...dancing, ...feels(merry, 'delighted') },
  steps: {
    0: aside(40, dips),
    7: aside(60, toTheRight(high)),
    13: aside(80, dips),
    20: aside(80, legOut),
    28: aside(80, legOut),
    33: aside(80, dips),
    41: aside(22, toTheLeft(oneHigh)),
    47: aside(-50, dips),
    54: aside(-130, toTheLeft(high)),
    61: aside(-209, dips),
    68: aside(-209, legOutAgain),
    77: aside(-209, legOutAgain),
    82: aside(-209, dips),
    88: aside(-155, toTheRight(oneHigh)),
    93: aside(-104, dips),
  },
});
does('bodyBabydance09copy2', {
  frames: 33,
  looks: {
    ...dancing,
    lips: { name: 'lips1', show: laughingMouth, shows: { 32: { name: 'lips', show: 'Babymouth_normal' } } },
  },
  feels: { 0: 'delighted', 32: null },
  steps: {
    0: aside(-104, dips),
    6: aside(-52, toTheRight(high)),
    11: dips,
    16: finale,
    27: finale,
    32: stands(),
  },
});
crosses('Babydancestp9_step5', ['bodyBabydance09', 'bodyBabydance09copy', 'bodyBabydance09copy2'], [33, 127, 160]);
