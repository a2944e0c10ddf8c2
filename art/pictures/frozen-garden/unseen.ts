// While a figure or a tray is away, its clip holds one of these beyond the edge of the stage: a fleck of snow that nobody sees.
import { fill, oval, type Pictures, picture } from '../../drawing.ts';

const fleck = (width: number, height: number) =>
  picture(width, height, fill(oval(width / 2, height / 2, 9), '#ffffff'));

export default {
  Bitmap233: fleck(40, 60),
  Bitmap234: fleck(26, 60),
  Bitmap243: fleck(29, 60),
  Bitmap244: fleck(31, 60),
  Bitmap260: fleck(19, 39),
  Bitmap261: fleck(32, 60),
} satisfies Pictures;
