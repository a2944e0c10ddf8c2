// Tivvy from behind, in her ballet dress, as she walks into the royal house.
import { type Pictures, picture } from '../../drawing.ts';
import { inPoints } from '../../places.ts';
import { fromBehind } from '../../shapes/turning.ts';

export default {
  // As tall as from the front but for a finger's breadth, which the picture lacks.
  Bitmap60: picture(473, 869, inPoints(0.51, [238, 390], fromBehind())),
} satisfies Pictures;
