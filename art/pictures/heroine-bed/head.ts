// Tivvy's head turned to the side: face, hair, eyes, and the pieces in which one clip moves it.
import type { Pictures, Point } from '../../drawing.ts';
import { mascaras, tivvy } from '../../palette.ts';
import { anchored, at, centred } from '../../places.ts';
import { eye, type Opening, pupil } from '../../shapes/eyes.ts';
import { frontHead } from '../../shapes/face.ts';
import { brow } from '../../shapes/feelings.ts';
import { beads, bunches } from '../../shapes/hair.ts';
import { bunchOnBead, ear, face, farBlush, hair, head, nearBlush, nose, topHair } from '../../shapes/turned.ts';

const lash = mascaras[0]!;

/** The far eye is narrower; the near one is the mirror image of an eye that is drawn for the left. */
const farEye = (opening: Opening) => at(0, 0, { scale: [0.74, 1] }, eye(opening, lash));
const nearEye = (opening: Opening) => at(0, 0, { scale: [-0.97, 1] }, eye(opening, lash));
/** The game turns the pictures of the second set over. */
const over = (shape: string) => at(0, 0, { scale: [-1, 1] }, shape);

const lids = (width: number, height: number, scale: number, pupilAt: Point, shape: string) =>
  anchored(width, height, pupilAt, scale, shape);

/** A piece of the face in a picture of its own, with the given point of the face in its middle. */
const piece = (width: number, height: number, scale: number | Point, [x, y]: Point, shape: string) =>
  centred(width, height, scale, at(-x, -y, shape));

export default {
  _20: anchored(193, 208, [94.2, 98], 0.898, head()),
  _19: anchored(372, 271, [180.6, 199], 0.685, hair()),
  _36: anchored(372, 271, [180.6, 199], 0.685, hair()),

  _61: piece(211, 224, 0.814, [0, -3], face()),
  _58: piece(260, 238, 0.766, [5, -60], topHair()),
  _59: anchored(140, 262, [104, 62], 0.435, bunchOnBead()),
  Bitmap31_1: piece(60, 90, 0.25, [-26, 30], nose),
  _62: piece(200, 230, [0.133, 0.139], [-65, 37], farBlush),
  _60: piece(240, 170, 0.2, [36, 39], nearBlush),
  _63: piece(170, 260, [0.194, 0.2], [73, 21], ear),

  Left1: lids(190, 201, 0.266, [98, 128], farEye('open')),
  Left2: lids(183, 201, 0.266, [98, 128], farEye('half')),
  Left3: lids(167, 206, 0.266, [98, 128], farEye('shut')),
  Right1: lids(219, 213, 0.2755, [90, 138], nearEye('open')),
  Right2: lids(214, 213, 0.2755, [90, 138], nearEye('half')),
  Right3: lids(214, 216, 0.2755, [90, 138], nearEye('shut')),
  _3333_png: lids(101, 108, 0.494, [39, 68], over(farEye('open'))),
  _34_png: lids(98, 109, 0.494, [39, 68], over(farEye('half'))),
  _355555_png: lids(92, 110, 0.494, [39, 68], over(farEye('shut'))),
  _07_: lids(150, 168, 0.399, [86, 100], over(nearEye('open'))),
  _08_: lids(150, 168, 0.399, [86, 100], over(nearEye('half'))),
  _09_: lids(150, 169, 0.399, [86, 100], over(nearEye('shut'))),
  _010_: centred(89, 94, [0.304, 0.282], pupil(tivvy.iris)),
  _011_: anchored(151, 47, [75.5, 33], [0.151, 0.377], brow('calm')),

  _71: anchored(343, 296, [176.7, 151.8], 0.764, frontHead(false), bunches(tivvy.hair, tivvy.gloss, beads)),
} satisfies Pictures;
