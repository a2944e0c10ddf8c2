// The edges of the warm light in which Tivvy climbs out of the globe's room. The game widens and narrows them, so they fade out
// to both sides.
import { fill, type Pictures, picture } from '../../drawing.ts';
import { across } from '../../paints.ts';

const sunlight = '#fff3a6';

/** Soft all over: a thin bright ray in it would look like a pole. */
const edge = (width: number) =>
  picture(
    width,
    1779,
    fill(
      `M0 0H${width}V1779H0z`,
      across([sunlight, 0], [sunlight, 0.18], ['#ffffff', 0.48], [sunlight, 0.18], [sunlight, 0]),
    ),
  );

export default {
  Bitmap66: edge(75),
  Bitmap67: edge(146),
} satisfies Pictures;
