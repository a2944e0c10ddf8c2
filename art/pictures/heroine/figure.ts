// Tivvy standing, from the front: the pieces of her everyday figure.
import { fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { shadow, tivvy } from '../../palette.ts';
import { anchored, centred, inPoints } from '../../places.ts';
import { limb, trunk } from '../../shapes/body.ts';
import { eye, pupil } from '../../shapes/eyes.ts';
import { frontHead } from '../../shapes/face.ts';
import { brow } from '../../shapes/feelings.ts';
import { balletDress } from '../../shapes/gowns.ts';
import { beads, bunches } from '../../shapes/hair.ts';

const lash = tivvy.hair[3];
const ownHair = bunches(tivvy.hair, tivvy.gloss, beads);

/** Head pieces are drawn about the middle of the head. */
const onHead = (...shapes: string[]) => inPoints(0.67, [141.8, 134.3], ...shapes);

/** Raised, an upper arm lies before her trunk and grows out from under her dress. */
const raisedArm = limb([8, -38, 8.8], [0, 0, 7.2]);

export default {
  _317: picture(283, 300, onHead(frontHead(false))),
  Tivvydee: anchored(388, 244, [0.6715, 0.6665], [194.9, 174.8], ownHair),
  _1: anchored(388, 341, 0.667, [194.9, 175.4], frontHead(false), ownHair),

  HD1: anchored(150, 168, [0.405, 0.383], [92, 116], eye('open', lash)),
  eyeLookingDown: anchored(150, 168, [0.405, 0.383], [92, 116], eye('quarter', lash)),
  HD2: anchored(150, 168, [0.406, 0.385], [92, 115.5], eye('half', lash)),
  HD3: anchored(150, 169, [0.401, 0.38], [92.5, 116], eye('shut', lash)),
  HD4: centred(89, 94, [0.312, 0.279], pupil(tivvy.iris)),
  // Brows lie low over the eyes, so they are drawn near the lower edge.
  HD5: anchored(151, 47, [0.165, 0.376], [75, 33], brow('calm')),
  _41: anchored(73, 43, 0.52, [36.5, 22], brow('steep')),
  _154: anchored(73, 43, 0.52, [36.5, 22], brow('knit')),
  _458: centred(75, 18, 0.416, line('M-13 1C-5-1.5 5-1.5 13 .5', lash, 2.8)),

  _4: anchored(182, 149, [0.519, 0.4656], [93.7, 49], trunk()),
  _148: anchored(88, 186, 0.3, [28.3, 140.2], limb([7.8, -30, 8.5], [0, 0, 7.2], { closed: true })),
  _335: anchored(88, 186, 0.3, [28.3, 140.2], limb([7.8, -30, 8.5], [0, 0, 7.2], { closed: true })),
  _571: anchored(88, 186, 0.3, [28.3, 140.2], raisedArm),
  _575: anchored(88, 186, 0.3, [28.3, 140.2], raisedArm),
  Bitmap128: anchored(53, 112, 0.5, [17, 84.1], raisedArm),
  _17: anchored(84, 177, 0.3, [43, 1], limb([0, 0, 7.5], [5.2, 46, 5.5], { bulge: 2.2 })),
  _337: anchored(81, 155, 0.3, [46.3, -19], limb([0, 0, 7.5], [3.6, 45, 5.5], { bulge: 1.9 })),
  _7: anchored(88, 178, 0.3, [43, 1], limb([0, 0, 7.5], [6.8, 46, 5.5], { bulge: 1.9 })),
  _280: anchored(236, 238, 0.664, [119.2, 62.6], balletDress()),
  _18: picture(270, 56, fill(oval(135, 28, 134, 27.5), around(shadow, 0.42))),
} satisfies Pictures;
