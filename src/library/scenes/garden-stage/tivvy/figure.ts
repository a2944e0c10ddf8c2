// What Tivvy's clips on the garden stage share. She wears all that was chosen for her, and her make-up, in each of them.

import type { Act } from '../../../characters/acting.ts';
import type { Build, Move } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';

/** As she is in level 7. */
export const tivvy: Build = { ...dressed, dress: { ...dressed.dress, show: 'swim_dress_all_without_necklace' } };

/** The same act, but not as far. */
export const gently = (act: Act, share: number, more: Partial<Act> = {}): Act => ({
  ...act,
  height: Object.fromEntries(
    Object.entries(act.height).map(([part, { scale, scaleX = scale, scaleY = scale, ...adds }]): [string, Move] => [
      part,
      {
        ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
        ...(scaleX !== undefined && { scaleX: 1 + (scaleX - 1) * share }),
        ...(scaleY !== undefined && { scaleY: 1 + (scaleY - 1) * share }),
      },
    ]),
  ),
  ...more,
});

/** Both hands at places that a mirror would show alike, told for her right one. */
export const bothHands = (x: number, y: number, more: Move = {}) => ({
  rightHand: { ...more, at: [x, y] as const },
  leftHand: { ...more, at: [-x, y] as const },
});
