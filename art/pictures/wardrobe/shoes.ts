// The shoes that the magic globe gives Tivvy, as she wears them on her right foot, the one on the left of the screen.
import { anchored, at, numbered } from '../../places.ts';
import { shoe } from '../../shapes/footwear.ts';

/** Two of them reach higher up the ankle. */
const heights = [117, 116, 116, 116, 124, 124, 116, 116];

// The game turns her feet by 22 degrees.
export default numbered('_281', heights, (height, index) =>
  anchored(109, height, [36, height > 120 ? 12 : 5], [0.381, 0.365], at(0, 0, { turn: -22 }, shoe(index + 2))),
);
