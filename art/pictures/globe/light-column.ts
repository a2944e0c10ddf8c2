// The edges of the warm light in which Tivvy climbs out of the globe's room. The game widens and narrows them, so they fade out
// to both sides.
import { fill, type Pictures, picture } from '../../drawing.ts';
import { across } from '../../paints.ts';

const sunlight = '#fff3a6';

const ray = (left: number, right: number, height: number, strength: number) =>
  fill(
    `M${left} 0H${right}V${height}H${left}z`,
    across(
      [sunlight, 0],
      [sunlight, 0.3 * strength],
      ['#ffffff', 0.8 * strength],
      [sunlight, 0.3 * strength],
      [sunlight, 0],
    ),
  );

/** A thin bright ray in it would look like a pole. */
const edge = (width: number, height: number) => picture(width, height, ray(0, width, height, 0.6));

export default {
  Bitmap66: edge(75, 1779),
  Bitmap67: edge(146, 1779),
} satisfies Pictures;
