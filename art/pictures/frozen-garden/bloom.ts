// The blossom at the right end of the flower bed, which opens to twice its size when spring comes.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { leafGreen } from '../../shapes/garden.ts';
import { flower, leaf } from '../../shapes/nature.ts';

export default {
  Bitmap273: anchored(78, 81, [39, 36], 0.8, [
    ...[-128, 128, 180].map((turn) => at(0, 0, { turn }, leaf(34, 16, leafGreen))),
    at(0, 0, flower(25, blossoms[0]!, 6)),
  ]),
} satisfies Pictures;
