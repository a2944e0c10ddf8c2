// The light and the dark of the great moments in the globe's room and in the sky above it: soft pictures that the stage
// enlarges. src/library/scenes/globe-room/light.ts lays them, and src/library/art/globe-light.ts tells how large they are.
import { wonderLight } from '../../../src/library/art/globe-light.ts';
import { fill, type Pictures, type Point, type Shapes } from '../../drawing.ts';
import { downwards, spread } from '../../paints.ts';
import { anchored, masked, times } from '../../places.ts';

type Stop = readonly [colour: string, opacity: number];

/** A picture whose middle is the point (0, 0), as large as told in points. */
const about = (pixel: number, [width, height]: Point, ...shapes: Shapes[]) =>
  anchored(width / pixel, height / pixel, [width / pixel / 2, height / pixel / 2], pixel, ...shapes);

const everywhere = ([width, height]: Point) => `M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z`;

const { dark, beams, glow, warmth, ray } = wonderLight;

/** Light in the middle, night from there on: a clear blue, under which all colours stay clean. */
const night = times(9, (step): Stop => {
  const far = step / 8;
  return ['#1a1684', far < 0.12 ? 0 : far < 0.47 ? ((far - 0.12) / 0.35) * 0.62 : 0.62 + ((far - 0.47) / 0.53) * 0.38];
});

const inAllDirections = (reach: number, width: number) =>
  times(18, (beam) => {
    const angle = (beam / 18) * 2 * Math.PI;
    const wide = width * (0.05 + 0.0175 * ((beam * 7) % 5));
    const end = (turn: number) => `${(reach * Math.cos(turn)).toFixed(0)} ${(reach * Math.sin(turn)).toFixed(0)}`;
    return `M0 0L${end(angle - wide)}L${end(angle + wide)}z`;
  }).join('');

/** Enlarged, a hard edge would be a stair. So these are beams within beams, each a little lighter. */
const softBeams = times(12, (index) => {
  const light = Math.round(((index + 1) / 12) * 255);
  return fill(inAllDirections(760, 1.35 - index * 0.06), `rgb(${light},${light},${light})`);
}).join('');

const glowing = (radius: number) =>
  fill(
    everywhere([radius * 2, radius * 2]),
    spread(0, 0, radius, ['#fffce2', 0.95], ['#fff2bc', 0.7], ['#ffdca6', 0.42], ['#ffb6cc', 0.2], ['#ff9ec8', 0]),
  );

export default {
  'wonder-dark': about(dark.pixel, dark.size, fill(everywhere(dark.size), spread(0, 0, 390, ...night))),
  'wonder-beams': about(
    beams.pixel,
    beams.size,
    masked(
      softBeams,
      fill(
        everywhere(beams.size),
        spread(0, 0, 760, ['#fff6be', 0.95], ['#ffc08e', 0.56], ['#ff8ed0', 0.33], ['#ff9ec8', 0]),
      ),
    ),
    glowing(260),
  ),
  'wonder-glow': about(glow.pixel, glow.size, glowing(260)),
  'wonder-warmth': about(
    warmth.pixel,
    warmth.size,
    fill(everywhere(warmth.size), spread(0, 0, 520, ['#fff8d4', 0.95], ['#ffd4a0', 0.76], ['#ff8aba', 0.72])),
  ),
  // Narrow above and wide below, and softer towards its sides.
  'wonder-ray': about(
    ray.pixel,
    ray.size,
    ...times(9, (index) => {
      const [high, low] = [30 - index * 3, 92 - index * 9];
      return fill(
        `M${-high}-170H${high}L${low} 170H${-low}z`,
        downwards(['#fff6c4', 0.17], ['#fff0b4', 0.12], ['#ffecaa', 0]),
      );
    }),
  ),
} satisfies Pictures;
