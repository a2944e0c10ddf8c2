// Tivvy's necklaces and ear rings, as she wears them.
import type { Pictures, Point } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { earRing, necklace } from '../../shapes/jewels.ts';

/** Size, scale, corner. */
type Size = readonly [width: number, height: number, scale: Point, corner: Point];

/**
 * The order of the rows counts: a row's position, from 1, picks its shape, so `_245` gets
 * `necklace(1)`. A row put in between would shift the shapes of those after it.
 */
const necklaces: Record<string, Size> = {
  _245: [128, 138, [0.667, 0.667], [-43, -34]],
  _246: [279, 337, [0.327, 0.26], [-44, -30.8]],
  _247: [258, 230, [0.357, 0.357], [-48.2, -29.7]],
  _248: [297, 329, [0.288, 0.258], [-41.4, -34.5]],
  _249: [242, 215, [0.44, 0.415], [-54.5, -29.4]],
  _250: [297, 329, [0.305, 0.25], [-44.5, -30.4]],
  _251: [128, 138, [0.67, 0.67], [-42, -34]],
  _252: [279, 468, [0.321, 0.265], [-43, -69.1]],
  _253: [242, 213, [0.422, 0.394], [-53.7, -31.9]],
  _254: [142, 116, [0.669, 0.669], [-46.1, -29.2]],
};
/** How large her dress shows them, and where the chain begins below its place there. */
const onDress: Point = [0.497 * 0.99, 0.452 * 0.99];
const chainTop = -11;

const earRings: Record<string, Size> = {
  _307: [75, 122, [0.67, 0.67], [-27, -46]],
  _308: [55, 134, [0.68, 0.68], [-13, -42]],
  _309: [58, 120, [0.67, 0.67], [-14, -40]],
  _310: [53, 136, [0.67, 0.67], [-17, -49]],
  _311: [90, 138, [0.629, 0.655], [-28, -48]],
  _312_1: [53, 136, [0.67, 0.67], [-17, -46]],
  _313_1: [47, 120, [0.67, 0.67], [-11, -43]],
  _314_1: [58, 120, [0.67, 0.67], [-16, -37]],
  _315_1: [76, 114, [0.645, 0.645], [-22, -44]],
  _316: [76, 114, [0.645, 0.645], [-23, -44]],
};

/**
 * Dividing the corner by the scale gives the anchor in pixels: for `_245`, 43 / 0.667 puts x = 0
 * at pixel 64.5. The second size goes into the scale alone, since the corner is told before the
 * dress shrinks it.
 */
const draw = ([width, height, [across, down], [left, top]]: Size, [wide, high]: Point, shape: string) =>
  anchored(width, height, [-left / across, -top / down], [across * wide, down * high], shape);

export default {
  ...Object.fromEntries(
    Object.entries(necklaces).map(([id, size], index) => [
      id,
      draw(size, onDress, at(0, chainTop, necklace(index + 1))),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(earRings).map(([id, size], index) => {
      const [width, , [across], [left]] = size;
      // Half the shown width from the left corner is the middle of the picture: for `_307`, -27 +
      // 75 * 0.67 / 2 = -1.9, which is pixel 37.5 of 75. The ring hangs there, whatever the
      // corner.
      const ring = at(left + (width * across) / 2, 0, earRing(index + 1));
      return [id, draw(size, [1, 1], ring)];
    }),
  ),
} satisfies Pictures;
