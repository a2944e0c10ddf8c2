// Tivvy from behind, in her ballet dress, as she walks into the royal house.
import type { Pictures } from '../../drawing.ts';
import { anchored } from '../../places.ts';
import { fromBehind } from '../../shapes/turning.ts';

export default {
  // As tall as from the front but for a finger's breadth, which the picture lacks.
  Bitmap60: anchored(473, 869, [238, 390], 0.51, fromBehind()),
} satisfies Pictures;
