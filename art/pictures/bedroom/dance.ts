// Tivvy in her nightdress from the front: the limbs with which she dances on the floor, and how she looks while she is
// carried to bed.
import type { Pictures } from '../../drawing.ts';
import { tivvy } from '../../palette.ts';
import { anchored, at, both } from '../../places.ts';
import { limb, trunk } from '../../shapes/body.ts';
import { frontHead } from '../../shapes/face.ts';
import { fairyHand } from '../../shapes/fairies.ts';
import { feltMouth } from '../../shapes/feelings.ts';
import { beads, bunches } from '../../shapes/hair.ts';
import { gown } from '../../shapes/nightdress.ts';

/** Lifted under her arms, she is glad. Her eyes blink and her legs dangle, so both are laid on. */
const carried = [
  both(
    limb([-33, 36, 8.5], [-70, 50, 7.5], { closed: true }) +
      limb([-70, 50, 7.5], [-99, 18, 5.5], { bulge: 1.9 }) +
      at(-99, 18, { turn: 138, scale: [-1, 1] }, fairyHand('inFright', 0, 0.8, 5.5)),
  ),
  at(0, 20, trunk(), gown()),
  at(0, -81.5, { scale: 0.966 }, frontHead(false), feltMouth('glad'), bunches(tivvy.hair, tivvy.gloss, beads)),
].join('');

export default {
  _5: anchored(80, 126, [30.1, 105], 0.454, limb([7.8, -30, 8.5], [0, 0, 7.2], { closed: true })),
  _6: anchored(74, 138, [45, 106.3], 0.445, limb([-7.8, -31.7, 8.5], [0, 0, 7.2], { closed: true })),
  _3: anchored(149, 215, [74.5, 0.5], [0.883, 0.76], gown()),
  _9: anchored(131, 141, [66, 28], 0.51, limb([0, 0, 13], [-2, 40, 10.5], { closed: true })),
  _10: anchored(98, 142, [49, 4], 0.515, limb([0, 0, 10.5], [-1, 49, 7.4], { bulge: 2.2 })),
  Bitmap235: anchored(500, 890, [251, 389.6], 0.5, carried),
} satisfies Pictures;
