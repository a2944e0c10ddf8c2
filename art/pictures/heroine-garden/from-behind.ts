// Tivvy from behind, in her ballet dress, as she walks into the royal house.
import { inPoints, type Pictures, picture } from '../../drawing.ts';
import { fromBehind } from '../../shapes/turning.ts';

export default {
  // A little smaller than from the front, so that her bunches find room.
  Bitmap60: picture(473, 869, inPoints(0.525, [236.5, 378], fromBehind())),
} satisfies Pictures;
