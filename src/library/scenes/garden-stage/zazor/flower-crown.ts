// The crown of flowers that Zazor brings. It is in her hand from the moment when she flies in, and then it flies on to Tivvy's
// head.

import type { Layer } from '../../../../kit/plan.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { armsAt } from '../../../characters/act-moves.ts';
import { arms, zazors } from '../../../characters/fairies/acts.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { inStep, type Part, still } from '../../../characters/figure.ts';
import { together } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

/** All of it, until it is on Tivvy's head: then one half is behind it. */
clip('whole flower crown', {
  frames: 9,
  layers: [
    { show: 'flowerCrownWorn', pivotX: 222, pivotY: 78 },
    { show: 'backOfFlowerCrown', pivotX: 222, pivotY: 180, to: 5 },
  ],
});
const small = 0.165;

/** She holds it by its rim, between her thumb and her fingers. */
export const crownInHand: Part = {
  ...still(),
  show: 'whole flower crown',
  scale: small,
  x: -38,
  y: 84,
  turn: -104,
  rides: 'rightHand',
  behind: 'rightHand',
};

export const holdingIt: Pose = arms([-24, 118], [52, 98]);

/** She holds it out to Tivvy, whatever else she does. */
export const bringing = armsAt(together(zazor, { crown: crownInHand }), holdingIt);
export const inHerHand = { leftHand: still(fairyHand.giving), rightHand: still(fairyHand.hanging) };

const upright = ({ height: { body, head }, ...act }: Act): Act => ({
  ...act,
  hands: undefined,
  height: { body: body!, head: head! },
});
export const [rests, speaks] = [upright(zazors.rests), upright(zazors.speaks)];

/** In a high bow, and it lands where Tivvy then wears it. */
const [leaves, high, lands] = [
  [-139, -22],
  [-196, -150],
  [-268, -102],
] as const;
/** Dust of gold stays behind it. */
const trail = [1, 2, 3, 4, 5, 6].map((frame): Layer => {
  const [from, to] = frame < 4 ? [leaves, high] : [high, lands];
  const part = (frame % 4) / 4;
  return {
    show: 'gold-dust',
    centred: true,
    x: from[0] + part * (to[0] - from[0]),
    y: from[1] + part * (to[1] - from[1]),
    scale: 0.9,
    from: frame,
    keys: { 8: { scale: 0.3, opacity: 0 } },
  };
});
clip('flower crown flies', {
  layers: [
    {
      ...inStep(),
      show: 'whole flower crown',
      x: leaves[0],
      y: leaves[1],
      scale: small,
      turn: -6,
      keys: {
        4: { x: high[0], y: high[1], scale: 0.22, turn: 8, ease: 0.5, start: 4 },
        8: { x: lands[0], y: lands[1], scale: 0.262, turn: 0, ease: -0.5 },
      },
    },
    ...trail,
  ],
});
export const fliesToTivvy = (from: number): Part => ({ show: 'flower crown flies', ...inStep(), from });
