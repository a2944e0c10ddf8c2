// Tivvy cheers on the garden stage and dances a leap to one side and back (level 9). Her other two dances stand in crossing.ts.

import { hurray } from '../../../characters/cries.ts';
import { aside, feet, hands, stands, to } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { sounds, stops } from '../../../scripts.ts';

const does = doing(dressed);
const wide = hands([-128, 44], [128, 44]);
const high = hands([-124, -92], [124, -92]);

// She is ready for the great show: hurray!

does('bodyBabyhurrayn', {
  frames: 26,
  before: [hurray(5, 10, 25, [132, -152])],
  looks: {
    eyes: { 7: 'eyesLaughing', 19: paintedEyes.ahead },
    lips: laughingMouth,
    ...both('Hand', { 4: hand.fist, 20: hand.resting }),
  },
  steps: {
    7: to(0, -57, 0, hands([-70, 140], [70, 140])),
    11: to(7, -122, 4, high, feet([-45, 166, 46], [46, 154, -24])),
    14: to(11, -125, 6, high, feet([-51, 170, 52], [50, 158, -30])),
    18: to(4, -62, 2, hands([-128, 58], [128, 58])),
    23: stands(),
  },
  scripts: { 7: sounds('Hurray_Frondisel', 'hurraySND') },
  done: (game) => {
    game.stopSound(game.hurraySND);
    game.actionHDone();
  },
});

// The first dance: she leaps to the left, rises twice, lifts one foot to her knee, and leaps back.

/** One foot points at the other calf. */
const passe = { ...high, leftFoot: [-12, 186, 26] } as const;
does('Babydancestp2_step5', {
  frames: 101,
  looks: { ...both('Hand', hand.dancing), lips: { 15: 'Babymouth_laughing', 92: 'Babymouth_normal' } },
  steps: {
    10: aside(18, to(11, -63.5, 3, hands([-50, 140], [64, 134]))),
    15: aside(-22, to(-14, -121, -4, wide, feet([-107, 150, 68], [48, 200, -20]))),
    20: aside(-56, to(-20, -137, -6, high, feet([-81, 186, 62], [82, 170, -46]))),
    26: aside(-95, to(6, -70, 3, wide)),
    35: aside(-95, to(-14, -90, -5, high)),
    44: aside(-95, to(14, -68, 6, wide)),
    54: aside(-95, to(-11, -92, -6, passe)),
    65: aside(-95, to(11, -95, 6, passe)),
    74: aside(-95, to(6, -68, 3, wide)),
    80: aside(-32, to(20, -137, 6, high, feet([-67, 190, 62], [108, 140, -50]))),
    91: aside(30, to(40, -56, 18, hands([-92, 114], [146, 102]))),
    100: stands(),
  },
  scripts: { 0: stops('jumpSND'), 20: sounds('Jump_Frondisel', 'jumpSND') },
  done: (game) => game.danceStepDone(),
});
