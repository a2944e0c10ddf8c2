// Her head and her bunches apart, so that the bunches can swing.
import { type Pictures, picture } from '../../drawing.ts';
import { tivvy } from '../../palette.ts';
import { at, inPoints } from '../../places.ts';
import { frontHead } from '../../shapes/face.ts';
import { beads, bunch, tied, tiedHair } from '../../shapes/hair.ts';
import { hangingHair } from '../../shapes/hairstyles.ts';

const hair = tiedHair(tivvy.hair, tivvy.gloss, beads);
const [x, y] = tied;

/** All swing about the same place on her head, whatever she has chosen. */
const hangs = (height: number, lock: string) => picture(120, height, inPoints(0.667, [90, 40], at(-x, -y, lock)));

export default {
  hairWithoutBunches: picture(388, 244, inPoints([0.6715, 0.6665], [194.9, 174.8], hair)),
  headWithoutBunches: picture(388, 341, inPoints(0.667, [194.9, 175.4], frontHead(false), hair)),
  bunch: hangs(180, bunch(tivvy.hair, tivvy.gloss)),
  longLock: hangs(290, hangingHair.longLock),
  plait: hangs(290, hangingHair.plait),
} satisfies Pictures;
