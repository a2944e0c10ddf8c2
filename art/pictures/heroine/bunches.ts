// Her head and her bunches apart, so that the bunches can swing.
import { at, inPoints, type Pictures, picture } from '../../drawing.ts';
import { tivvy } from '../../palette.ts';
import { frontHead } from '../../shapes/face.ts';
import { beads, bunch, tied, tiedHair } from '../../shapes/hair.ts';

const hair = tiedHair(tivvy.hair, tivvy.gloss, beads);
const [x, y] = tied;

export default {
  hairWithoutBunches: picture(388, 244, inPoints([0.6715, 0.6665], [194.9, 174.8], hair)),
  headWithoutBunches: picture(388, 341, inPoints(0.667, [194.9, 175.4], frontHead(false), hair)),
  bunch: picture(120, 180, inPoints(0.667, [90, 40], at(-x, -y, {}, bunch(tivvy.hair, tivvy.gloss)))),
} satisfies Pictures;
