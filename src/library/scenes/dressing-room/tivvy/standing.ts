// Tivvy stands behind the flowers, dressed and made up, and is delighted with each new thing that she is given.

import type { Exact } from '../../../characters/act.ts';
import { byTurns, rocks, sinksIntoHerKnees, swingsHerSkirt } from '../../../characters/at-ease.ts';
import { doing } from '../../../characters/doing.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { goesOn } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

const looks = { head: { show: 'Babyface1_all' } };
clip('bodyBabynormalclip_after_makeup', () => moodsOf(dressed).atEase(looks));
// Behind the flowers, nobody would see her try a foot.
clips(['bodyBabynormal1clip_after_makeup', 'bodyBabynormalclip_after_makeupcopy'], () =>
  byTurns(dressed, [swingsHerSkirt, sinksIntoHerKnees, rocks], looks),
);

/** She shows us what is new: her fingers touch it, and she turns it to the one side and the other. */
const does = doing(dressed);
function shows(name: string, touches: Exact[number], turn: number, shape: number, by: Exact[number] = {}) {
  const turned = (far: number) => ({ ...touches, head: { turn: turn * far, y: -3 }, dress: { y: -2 } });
  does(name, {
    frames: 25,
    feels: { 3: 'delighted', 23: null },
    looks: both('Hand', { 4: shape, 21: hand.resting }),
    exact: { 4: { head: { y: 3, ease: 1 }, ...by }, 9: turned(1), 13: turned(-1), 18: turned(1), 21: by },
    scripts: { 24: goesOn('normal') },
  });
}
shows('bodyBabynormal_look_at_necklace_step6', bothHands(-30, 44), 3, hand.atChest, bothHands(-38, 72));
shows('bodyBabynormal_look_at_necklace_step6copy', { rightHand: [-88, 4] }, 9, hand.thinking);
shows('bodyBabynormal_look_at_necklace_step6copy2', bothHands(-100, -44), 7, hand.onCheek, bothHands(-92, 44));
