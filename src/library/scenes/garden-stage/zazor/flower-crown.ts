// The crown of flowers that Zazor brings: she holds it out to Tivvy for as long as she speaks of it.
import type { Act, Pose } from '../../../characters/acting.ts';
import { arms, zazors } from '../../../characters/fairies/acts.ts';
import type { Part } from '../../../characters/rig.ts';

/** It hangs over her hand by its rim. */
export const flowerCrown: Part = { show: 'Symbol11', x: -76, y: 36, scale: 1.4, rides: 'rightHand', joint: [-48, 50] };

export const holdingIt: Pose = { ...arms([-24, 118], [52, 98]), crown: { turn: -6 } };

export const offers: Act = {
  ...zazors.speaks,
  hands: [3, 9],
  holds: { by: 0.1, away: 5, back: 8 },
  height: { body: { turn: -8 }, head: { turn: 12 }, ...holdingIt },
};
