// How Zazor waits on the garden stage, and whom she looks at meanwhile.

import type { Pose } from '../../../characters/acting.ts';
import { zazors } from '../../../characters/fairies/acts.ts';
import { laughing } from '../../../characters/fairies/laughing.ts';
import { handsFirst, inMood } from '../../../characters/fairies/moods.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { pose, still } from '../../../characters/rig.ts';
import { clip, clips } from '../../../symbols.ts';

const bounds = [-72.1, -141.2, 159.5, 275.5] as const;

const stands = (eyes: string, lips = 0) => ({
  ...inMood(zazor, null, { looks: { eyes: { show: eyes }, mouth: still(lips) }, breath: [12, 24, zazors.waits] }),
  bounds,
});
clip('Elisanormalcopy2', () => stands('Tivlyeye2'));
clip('Elisanormal', () => stands('Tivlyeye2', 1));

/** A hand at her ear, so that she misses nothing. */
export const listens = (eyes: string) => ({
  ...inMood(zazor, zazors.listens, {
    looks: { eyes: { show: eyes }, mouth: still(0) },
    breath: [12, 24, { head: { turn: 3.5 }, leftForearm: { turn: -5 } }],
    share: 0.8,
  }),
  bounds,
});
clip('Elisanormallookh', () => listens('Tivlyeye2copy2'));
clips(['Elisanormalcopy7', 'Elisanormal_look_tivvy_with_flower_crown_step5'], () => listens('Tivlyeyesidecopy2'));

clip('Elisanormalwatch', () => ({
  ...inMood(zazor, null, {
    looks: { eyes: { show: 'Tivlyeyewatchelisa' }, mouth: still(0) },
    breath: [12, 24, zazors.waits],
  }),
  bounds,
}));

/** Holding on to her bunches, and to them for dear life when she sobs. */
const holdsOn = (eyes: string, deepest: number, last: number, moved: Pose) =>
  inMood(zazor, zazors.worries, { looks: { eyes: { show: eyes }, mouth: still(2) }, breath: [deepest, last, moved] });
clip('Elisasad', () => holdsOn('Tivlyeyesadcopy', 11, 22, { head: { turn: 2.8, y: -1 }, body: { y: -0.4 } }));
clip('Elisasob', () =>
  holdsOn('Tivlyeyesobcopy', 8, 17, { head: { turn: 5.5, x: 3, y: -2 }, mouth: { scaleY: 0.89 }, body: { y: -2 } }),
);

clip('ZazorHappy', () => laughing.zazor(8));

/** In front of her chest, high enough to be seen; her hands are apart at first and together in the middle of the round. */
const claps = (apart: number): Pose => ({
  leftArm: { turn: -8 - apart / 3 },
  leftForearm: { turn: 126 + apart },
  leftHand: { turn: 164 + apart / 2 },
  rightArm: { turn: 8 + apart / 3 },
  rightForearm: { turn: -126 - apart },
  rightHand: { turn: -164 - apart / 2 },
});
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
