// Tivvy standing, from the front: the pieces of her everyday figure.
import { fill, line, oval, type Pictures, picture, type Shapes } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { tivvy } from '../../palette.ts';
import { anchored, centred, inPoints } from '../../places.ts';
import { limb, trunk } from '../../shapes/body.ts';
import { eye, pupil } from '../../shapes/eyes.ts';
import { frontHead } from '../../shapes/face.ts';
import { brow } from '../../shapes/feelings.ts';
import { balletDress } from '../../shapes/gowns.ts';
import { beads, bunches } from '../../shapes/hair.ts';

const lash = tivvy.hair[3];
/** What she throws on the ground. Dark brown, it would be a smudge on gold and marble; paler, nobody sees it on violet floors. */
const plum = '#3f0f92';
const ownHair = bunches(tivvy.hair, tivvy.gloss, beads);

/** Head pieces are drawn about the middle of the head. */
const onHead = (...shapes: Shapes[]) => inPoints([141.8, 134.3], 0.67, ...shapes);

/** Raised, an upper arm lies before her trunk and grows out from under her dress. */
const raisedArm = limb([8, -38, 8.8], [0, 0, 7.2]);

export default {
  _317: picture(283, 300, onHead(frontHead(false))),
  Tivvydee: anchored(388, 244, [194.9, 174.8], [0.6715, 0.6665], ownHair),
  _1: anchored(388, 341, [194.9, 175.4], 0.667, frontHead(false), ownHair),

  HD1: anchored(150, 168, [92, 116], [0.405, 0.383], eye('open', lash)),
  eyeLookingDown: anchored(150, 168, [92, 116], [0.405, 0.383], eye('quarter', lash)),
  HD2: anchored(150, 168, [92, 115.5], [0.406, 0.385], eye('half', lash)),
  HD3: anchored(150, 169, [92.5, 116], [0.401, 0.38], eye('shut', lash)),
  HD4: centred(89, 94, [0.312, 0.279], pupil(tivvy.iris)),
  // Brows lie low over the eyes, so they are drawn near the lower edge.
  HD5: anchored(151, 47, [75, 33], [0.165, 0.376], brow('calm')),
  _41: anchored(73, 43, [36.5, 22], 0.52, brow('steep')),
  _154: anchored(73, 43, [36.5, 22], 0.52, brow('knit')),
  _458: centred(75, 18, 0.416, line('M-13 1C-5-1.5 5-1.5 13 .5', lash, 2.8)),

  _4: anchored(182, 149, [93.7, 49], [0.519, 0.4656], trunk()),
  _148: anchored(88, 186, [28.3, 140.2], 0.3, limb([7.8, -30, 8.5], [0, 0, 7.2], { closed: true })),
  _335: anchored(88, 186, [28.3, 140.2], 0.3, limb([7.8, -30, 8.5], [0, 0, 7.2], { closed: true })),
  _571: anchored(88, 186, [28.3, 140.2], 0.3, raisedArm),
  _575: anchored(88, 186, [28.3, 140.2], 0.3, raisedArm),
  Bitmap128: anchored(53, 112, [17, 84.1], 0.5, raisedArm),
  _17: anchored(84, 177, [43, 1], 0.3, limb([0, 0, 7.5], [5.2, 46, 5.5], { bulge: 2.2 })),
  _337: anchored(81, 155, [46.3, -19], 0.3, limb([0, 0, 7.5], [3.6, 45, 5.5], { bulge: 1.9 })),
  _7: anchored(88, 178, [43, 1], 0.3, limb([0, 0, 7.5], [6.8, 46, 5.5], { bulge: 1.9 })),
  _280: anchored(236, 238, [119.2, 62.6], 0.664, balletDress()),
  _18: picture(
    270,
    56,
    fill(oval(135, 28, 134, 27.5), around(plum, 0.34, [plum, 0.26], [plum, 0.1], [plum, 0])),
    // Right under her soles, which stand before the middle of it.
    fill(oval(135, 38, 116, 17.5), around(plum, 0.68, [plum, 0.64], [plum, 0.36], [plum, 0])),
  ),
} satisfies Pictures;
