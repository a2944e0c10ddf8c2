// The blossoms at the right end of the flower bed, which open to twice their size when spring comes.
import type { Pictures, Tone } from '../../drawing.ts';
import { anchored, at, centred } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { leafGreen } from '../../shapes/garden.ts';
import { flower, leaf } from '../../shapes/nature.ts';

/** The view comes close to them, so they are drawn three times as large as the stage shows them. */
const wideOpen = (radius: number, tone: Tone, ...turns: readonly number[]) =>
  centred(330, 330, 0.3, [
    ...turns.map((turn) => at(0, 6, { turn }, leaf(1.4 * radius, 0.66 * radius, leafGreen))),
    flower(radius, tone, 6),
  ]);

export default {
  'pink blossom': wideOpen(30, blossoms[0]!, -128, 128, 180),
  'yellow blossom': wideOpen(17, blossoms[1]!, -112, 112, -150, 150),
  Bitmap273: anchored(78, 81, [39, 36], 0.8, [
    ...[-128, 128, 180].map((turn) => at(0, 0, { turn }, leaf(34, 16, leafGreen))),
    at(0, 0, flower(25, blossoms[0]!, 6)),
  ]),
} satisfies Pictures;
