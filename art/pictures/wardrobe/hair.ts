// Tivvy's hair styles, her bows and her hair rubbers, as she wears them.
import type { Pictures, Point } from '../../drawing.ts';
import { anchored } from '../../places.ts';
import { hairBow, hairRubber, hairStyle, tiedStyle } from '../../shapes/hairstyles.ts';

type Size = readonly [width: number, height: number, scale: number, corner: Point];

/** Hair stands on the head at this size, a little aside from its middle. */
const onHead: Point = [1.479, 1.415];
const headMiddle: Point = [3.6 / onHead[0], 12.4 / onHead[1]];

const styles: Record<string, Size> = {
  hg1: [644, 786, 0.198, [-62, -105]],
  hg2: [644, 744, 0.198, [-61, -97]],
  hg3: [689, 724, 0.198, [-64.3, -93]],
  hg4: [644, 634, 0.198, [-61, -75]],
  hg5: [644, 935, 0.198, [-62, -101]],
  Bitmap227: [461, 576, 0.333, [-79.4, -97.4]],
};

const bows: Record<string, Size> = {
  _289: [112, 73, 0.67, [-37, -21]],
  _290: [99, 82, 0.67, [-32, -27]],
  _291: [85, 78, 0.67, [-30, -26]],
  _292: [78, 80, 0.567, [-21, -20]],
  _293: [72, 74, 0.67, [-25, -25]],
  _294: [129, 73, 0.67, [-43, -22]],
};

/** Rubbers 2, 5 and 6. The others are bands, which look the same in the make-up room's panels and are drawn there. */
const rubbers: Record<string, Size> = {
  _296: [85, 106, 0.67, [-33, -42]],
  _299: [114, 94, 0.67, [-43, -33]],
  _300: [103, 96, 0.67, [-37, -31]],
};

/** Draws a row of things, each about its place on her head; `stretch` is how large that place shows them. */
const row = (
  sizes: Record<string, Size>,
  draw: (index: number) => string,
  [wide, high]: Point,
  [x, y]: Point = [0, 0],
) =>
  Object.fromEntries(
    Object.entries(sizes).map(([id, [width, height, scale, [left, top]]], index) => [
      id,
      anchored(width, height, [(x - left) / scale, (y - top) / scale], [scale * wide, scale * high], draw(index)),
    ]),
  );

export default {
  ...row({ tiedHair6: styles.hg5!, tiedHair7: styles.Bitmap227! }, (index) => tiedStyle(index + 6), onHead, headMiddle),
  ...row(styles, (index) => hairStyle(index + 2), onHead, headMiddle),
  ...row(bows, (index) => hairBow(index + 1), [1, 1]),
  ...row(rubbers, (index) => hairRubber([2, 5, 6][index]!), [0.744, 0.642]),
} satisfies Pictures;
