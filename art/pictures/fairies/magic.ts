// The spark of the trail that a flying fairy leaves.
import { around, at, fill, oval, type Pictures, picture } from '../../drawing.ts';
import { star } from '../../shapes/nature.ts';

export default {
  Bitmap52: picture(
    60,
    57,
    at(
      30,
      28.5,
      {},
      fill(oval(0, 0, 28), around('#ffd95a', 0.7)),
      fill(star(28, 4, 0.2), '#ffdf66'),
      fill(star(19, 4, 0.26), '#ffffff'),
    ),
  ),
} satisfies Pictures;
