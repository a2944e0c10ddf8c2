// Her head and her bunches apart, so that the bunches can swing.
import type { Pictures } from '../../drawing.ts';
import { tivvy } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { frontHead } from '../../shapes/face.ts';
import { beads, bunch, tied, tiedHair } from '../../shapes/hair.ts';
import { hangingHair } from '../../shapes/hairstyles.ts';

const hair = tiedHair(tivvy.hair, tivvy.gloss, beads);
const [x, y] = tied;

/** All swing about the same place on her head, whatever she has chosen. */
const hangs = (height: number, lock: string) => anchored(120, height, [90, 40], 0.667, at(-x, -y, lock));

export default {
  hairWithoutBunches: anchored(388, 244, [194.9, 174.8], [0.6715, 0.6665], hair),
  headWithoutBunches: anchored(388, 341, [194.9, 175.4], 0.667, frontHead(false), hair),
  bunch: hangs(180, bunch(tivvy.hair, tivvy.gloss)),
  longLock: hangs(290, hangingHair.longLock),
  plait: hangs(290, hangingHair.plait),
} satisfies Pictures;
