// Tivvy as the screens show her: she dances from one foot to the other and waves to whoever looks at her.
import { to } from '../characters/dancing.ts';
import { doing } from '../characters/doing.ts';
import { hand } from '../characters/hands.ts';
import { mouth } from '../characters/mouths.ts';
import { bothHands } from '../characters/reach.ts';
import { both } from '../characters/rig.ts';
import { inOwnDress } from '../characters/tivvy.ts';

const gathered = to(0, -74, 0, bothHands(-90, 108));

/** On one leg, a hand up on the same side: 1 is her left, the right of the screen. */
const waves = (side: 1 | -1, out: number) => {
  const [here, there] = side > 0 ? (['left', 'right'] as const) : (['right', 'left'] as const);
  return to(side * 20, -96, side * 8, {
    [`${here}Hand`]: [side * (116 + out / 2), -46 + out, side * -(140 - out)],
    [`${there}Hand`]: [side * -120, 52, side * 80],
    [`${there}Foot`]: [side * -70, 176, side * 10],
  });
};

doing(inOwnDress)('dancingTivvy', {
  frames: 104,
  looks: { lips: mouth.laughing, ...both('Hand', hand.waving) },
  steps: {
    0: gathered,
    ...{ 12: waves(-1, 0), 19: waves(-1, 24), 26: waves(-1, 0), 33: waves(-1, 24), 40: waves(-1, 0) },
    52: gathered,
    ...{ 64: waves(1, 0), 71: waves(1, 24), 78: waves(1, 0), 85: waves(1, 24), 92: waves(1, 0) },
    103: gathered,
  },
});
