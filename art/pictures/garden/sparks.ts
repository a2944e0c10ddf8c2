// The particles of which bursts of magic are made.
import { around, at, fill, line, oval, type Picture, type Pictures, picture } from '../../drawing.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { flower, heart, star } from '../../shapes/nature.ts';

/** A bright shape in its own glow, filling its picture. */
const spark = (width: number, height: number, shape: string, colour: string): Picture => {
  // Half the size serves twice, as the centre and as the radii of the glow, so the glow touches
  // all four edges. A picture of 72 by 69 has its centre at (36, 34.5).
  const [across, down] = [width / 2, height / 2];
  return picture(
    width,
    height,
    fill(oval(across, down, across, down), around(colour, 0.85)),
    at(across, down, {}, line(shape, colour, 5), fill(shape, '#ffffff')),
  );
};

/**
 * The flower brings its own colours, while `spark` wants a bare path to line and fill, so `_733`
 * is put together by hand. Its glow is round, with a radius of 78 in a height of 174.
 */
export default {
  _274: spark(72, 69, star(31, 4, 0.22), '#ffd95a'),
  _278: spark(88, 98, star(36, 5, 0.5), '#ff9cc4'),
  _730: spark(152, 168, star(66, 4, 0.2), '#ffe07a'),
  _731: spark(86, 95, heart(58), '#ff8fbf'),
  _732: spark(112, 116, star(47, 5, 0.5), '#8fe0a0'),
  _733: picture(
    157,
    174,
    fill(oval(78.5, 87, 78), around('#fff2a8', 0.9)),
    at(78.5, 87, {}, flower(56, blossoms[0]!, 5)),
  ),
} satisfies Pictures;
