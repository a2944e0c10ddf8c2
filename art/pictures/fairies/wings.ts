// The fairies' wings, each the right one of a pair; the other is its mirror image.
import { at, type Pictures, picture } from '../../drawing.ts';
import { zaveda } from '../../palette.ts';
import { resized } from '../../shapes/fairies.ts';
import { wing } from '../../shapes/nature.ts';

export default {
  Bitmap9: picture(82, 114, at(5, 60, {}, resized([0.88, 0.77], wing(zaveda.wings!)))),
} satisfies Pictures;
