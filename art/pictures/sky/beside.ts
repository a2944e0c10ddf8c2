// What stands beside the stage and is never seen: a mark for clips that have nothing to show, and the border around it all.
import { fill, type Pictures, picture } from '../../drawing.ts';
import { at } from '../../places.ts';
import { star } from '../../shapes/nature.ts';

export default {
  Bitmap228: picture(28, 31, at(14, 16, fill(star(13), '#ffffff'))),
  // The stage is the window in it, with a little to spare.
  Bitmap30: picture(1382, 830, fill('M0 0H1382V830H0zM270 155V675H1112V155z', '#c9b8f6')),
} satisfies Pictures;
