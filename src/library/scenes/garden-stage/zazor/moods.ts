// How Zazor waits on the garden stage, and whom she looks at meanwhile.

import type { Pose } from '../../../characters/acting.ts';
import { arms } from '../../../characters/fairies/acts.ts';
import { handsFirst } from '../../../characters/fairies/moods.ts';
import { zazor, zazorWaits } from '../../../characters/fairies/zazor.ts';
import { pose, still } from '../../../characters/rig.ts';
import { clip, clips } from '../../../symbols.ts';

const bounds = [-72.1, -141.2, 159.5, 275.5] as const;

clip('Elisanormalcopy2', zazorWaits({ bounds, mouth: 0 }));
clip('Elisanormal', zazorWaits({ bounds, mouth: 1 }));
clip('Elisanormalwatch', zazorWaits({ bounds, eyes: 'Tivlyeyewatchelisa', mouth: 0 }));

/** A hand at her ear, so that she misses nothing. */
export const listens = (eyes: string) => zazorWaits({ bounds, does: 'listens', eyes, mouth: 0 });
clip('Elisanormallookh', listens('Tivlyeye2copy2'));
clips(['Elisanormalcopy7', 'Elisanormal_look_tivvy_with_flower_crown_step5'], listens('Tivlyeyesidecopy2'));

/** Holding on to her bunches, and to them for dear life when she sobs. */
clip('Elisasad', zazorWaits({ does: 'worries', eyes: 'Tivlyeyesadcopy', mouth: 2, ticks: 22 }));
clip('Elisasob', zazorWaits({ does: 'sobs', eyes: 'Tivlyeyesobcopy', mouth: 2, ticks: 17 }));

clip('ZazorHappy', zazorWaits({ does: 'laughs', ticks: 16 }));

/** In front of her chest, high enough to be seen; her hands are apart at first and together in the middle of the round. */
const claps = (apart: number): Pose => {
  const [upper, lower, palm] = [8 + apart / 3, 126 + apart, 164 + apart / 2];
  return arms([-upper, lower, palm], [upper, -lower, -palm]);
};
clip('Elisaclapcopy', () => ({
  layers: pose(
    handsFirst(zazor),
    { eyes: { show: 'Tivlyeye2copy2' }, mouth: still(1), leftHand: still(2), rightHand: still(3) },
    {
      0: claps(40),
      7: { ...claps(0), head: { turn: 5.7, y: -2 }, body: { y: -2 } },
      14: claps(40),
    },
  ),
}));
