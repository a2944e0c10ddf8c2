// The crown of flowers that Zazor brings. It is in her hands from the moment when she flies in, and then it flies on to
// Tivvy's head.

import type { Layer } from '../../../../kit/plan.ts';
import { along } from '../../../../kit/way.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { armsAt } from '../../../characters/act-moves.ts';
import { arms, zazors } from '../../../characters/fairies/acts.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { inStep, type Part, still } from '../../../characters/figure.ts';
import { both, together } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

/** All of it, until it sinks onto Tivvy's head: then one half is behind it. */
clip('whole flower crown', {
  frames: 2,
  layers: [
    { show: 'flowerCrownWorn', pivotX: 222, pivotY: 78 },
    { show: 'backOfFlowerCrown', pivotX: 222, pivotY: 180, to: 0 },
  ],
});
/** As large as Tivvy wears it. */
const scale = 0.262;

/** She holds it before her in both hands, as a present. */
const held = { x: 0, y: 34 };
export const crownInHand: Part = {
  ...still(),
  ...held,
  show: 'whole flower crown',
  scale,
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

/** Around her own face and in a high bow, so slowly that a child can follow it. It lands where Tivvy then wears it. */
const ticks = 15;
const way = along(`M${held.x} ${held.y}C-110 30-120-190-205-180C-234-176-238-146-239-118`, 0, ticks);
/** Dust of gold stays behind it. */
const trail = [2, 4, 6, 8, 10, 12].map(
  (frame): Layer => ({
    ...way[frame],
    show: 'gold-dust',
    centred: true,
    scale: 0.9,
    from: frame,
    keys: { [ticks]: { scale: 0.3, opacity: 0 } },
  }),
);
clip('flower crown flies', {
  layers: [
    {
      ...still(),
      ...held,
      show: 'whole flower crown',
      scale,
      keys: {
        ...way,
        [ticks - 3]: { ...way[ticks - 3], start: 1 },
        // She has tipped her head.
        [ticks]: { ...way[ticks], turn: 10 },
      },
    },
    ...trail,
  ],
});
/** It is on her head by the last frame of the clip. */
export const fliesToTivvy = (from: number): Part => ({ show: 'flower crown flies', ...inStep(), from });
