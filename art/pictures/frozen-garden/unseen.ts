// Nothing at all: while a figure or a tray is away, its clip holds one of these beyond the edge of the stage.
import { type Pictures, picture } from '../../drawing.ts';

export default {
  Bitmap233: picture(40, 60),
  Bitmap234: picture(26, 60),
  Bitmap243: picture(29, 60),
  Bitmap244: picture(31, 60),
  Bitmap260: picture(19, 39),
  Bitmap261: picture(32, 60),
} satisfies Pictures;
