// The shoes that the magic globe gives Tivvy, as she wears them on her right foot, the one on the left of the screen.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { shoe } from '../../shapes/footwear.ts';

/** Two of them reach higher up the ankle. */
const heights = [117, 116, 116, 116, 124, 124, 116, 116];

export default Object.fromEntries(
  heights.map((height, index) => [
    `_${281 + index}`,
    // The game turns her feet by 22 degrees.
    anchored(109, height, [36, height > 120 ? 12 : 5], [0.381, 0.365], at(0, 0, { turn: -22 }, shoe(index + 2))),
  ]),
) satisfies Pictures;
