// The crown of flowers that Zazor brings. It is in her hands from the moment when she flies in until she lays it on Tivvy's
// head (flights.ts).

import { oval } from '../../../../kit/path.ts';
import { shades } from '../../../art/art.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { armsAt } from '../../../characters/act-moves.ts';
import { arms, zazors } from '../../../characters/fairies/acts.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { type Part, still } from '../../../characters/figure.ts';
import { both, together } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

/** Round it is light, or nobody could tell its flowers from those of her dress. */
const white = '#fffdf4';
const light = shades([0, 0, 0], [0, 0, 100], `${white}30`, [0.5, `${white}50`], [0.78, `${white}f0`], `${white}00`);
/** All of it, until it sinks onto Tivvy's head: then one half is behind it. */
clip('whole flower crown', {
  frames: 2,
  layers: [
    { show: 'flowerCrownWorn', pivotX: 222, pivotY: 78 },
    { show: 'backOfFlowerCrown', pivotX: 222, pivotY: 180, to: 0 },
    { draw: [{ path: oval(0, 0, 100), fill: light }], y: -40, scaleX: 2.5, scaleY: 1.16, to: 0 },
  ],
});

/** She holds it before her in both hands, as a present. It is as large as Tivvy wears it. */
export const crownInHand: Part = {
  ...still(),
  show: 'whole flower crown',
  x: 0,
  y: 34,
  scale: 0.262,
  rides: 'body',
  behind: 'rightForearm',
};

export const holdingIt: Pose = arms([-34, 34], [34, -34]);

/** It is in her hands, whatever else she does. */
export const bringing = armsAt(together(zazor, { crown: crownInHand }), holdingIt);
export const inHerHands = both('Hand', still(fairyHand.hanging));

const upright = ({ height: { body, head }, ...act }: Act): Act => ({
  ...act,
  hands: undefined,
  height: { body: body!, head: head! },
});
export const [rests, speaks] = [upright(zazors.rests), upright(zazors.speaks)];
