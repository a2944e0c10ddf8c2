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

/** Wide and pale, with a thin bright ray on the side where the light ends. */
const edge = (width: number, height: number, brightest: number) =>
  picture(width, height, [
    ray(0, width, height, 0.7),
    ray(width * (brightest - 0.16), width * (brightest + 0.16), height, 1),
  ]);

export default {
  Bitmap66: edge(75, 1779, 0.36),
  Bitmap67: edge(146, 1779, 0.64),
} satisfies Pictures;
