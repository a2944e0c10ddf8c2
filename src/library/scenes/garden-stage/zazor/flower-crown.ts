// The crown of flowers that Zazor brings. It is in her hand from the moment when she flies in, and then it flies on to Tivvy's
// head.
import { type Act, armsAt, type Pose } from '../../../characters/acting.ts';
import { arms, zazors } from '../../../characters/fairies/acts.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { inStep, type Part, still } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

/** It hangs over her hand by its rim. */
export const flowerCrown: Part = {
  show: 'Symbol11',
  x: -76,
  y: 36,
  scale: 1.4,
  turn: -6,
  rides: 'rightHand',
  joint: [-48, 50],
};

export const holdingIt: Pose = arms([-24, 118], [52, 98]);

/** She holds it out to Tivvy, whatever else she does. */
export const bringing = armsAt({ crown: flowerCrown, ...zazor }, holdingIt);
export const inHerHand = { leftHand: still(9), rightHand: still(3) };

const upright = ({ height: { body, head }, ...act }: Act): Act => ({
  ...act,
  hands: undefined,
  height: { body: body!, head: head! },
});
export const [rests, speaks] = [upright(zazors.rests), upright(zazors.speaks)];

/** In a high bow, and it lands where Tivvy then wears it. */
clip('flower crown flies', {
  layers: [
    {
      show: 'flowerCrownWorn',
      centred: true,
      x: -96,
      y: 34,
      scale: 0.14,
      turn: -24,
      keys: {
        4: { x: -190, y: -150, scale: 0.22, turn: 8, ease: 0.5 },
        8: { x: -268, y: -98, scale: 0.262, turn: 0, ease: -0.5 },
      },
    },
  ],
});
export const fliesToTivvy = (from: number): Part => ({ show: 'flower crown flies', ...inStep(), from });
