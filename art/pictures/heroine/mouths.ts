// Tivvy's mouths from the front: bare ones, and sets that come in every lipstick.
import { inPoints, type Pictures, type Point, picture } from '../../drawing.ts';
import { lipsticks } from '../../palette.ts';
import { type Expression, mouth } from '../../shapes/mouths.ts';

type Size = readonly [width: number, height: number, scale: number | Point];

const draw = (expression: Expression, [width, height, scale]: Size, shade = 0) =>
  picture(width, height, inPoints(scale, [width / 2, height / 2], mouth(expression, lipsticks[shade])));

/** Seven pictures in a row, `first` in lipstick `from`, `last` in lipstick `to`. */
function shades(expression: Expression, size: Size, [first, from]: Point, [last, to]: Point): Pictures {
  const step = Math.sign(last - first);
  return Object.fromEntries(
    Array.from({ length: Math.abs(last - first) + 1 }, (_, i) => [
      `Bitmap${first + i * step}`,
      draw(expression, size, from + i * Math.sign(to - from)),
    ]),
  );
}

const speech: Size = [150, 100, 0.3];

export default {
  _2: draw('smile', [202, 86, 0.3]),
  _69: draw('smile', [202, 86, 0.3]),
  _256: draw('glance', [118, 50, [0.45, 0.481]]),
  _368: draw('scared', [164, 84, 0.3]),
  _78: draw('worried', [139, 67, 0.3]),
  _12: draw('laugh', [188, 89, 0.439]),
  _82: draw('round', [139, 78, [0.311, 0.377]]),
  _456: draw('surprised', [135, 93, 0.3]),
  _70: draw('small', [86, 74, 0.3]),
  _14: draw('sad', [155, 65, 0.306]),
  _81: draw('open', [190, 96, 0.3]),
  _83: draw('speaking', [149, 93, 0.3]),
  _261: draw('murmuring', [150, 80, 0.3]),
  _262: draw('sobbing', [150, 80, 0.3]),
  _345: draw('kiss', [60, 60, 0.3]),
  ...shades('smile', [181, 77, [0.336, 0.33]], [316, 1], [321, 6]),
  ...shades('laugh', [188, 89, 0.439], [322, 1], [327, 6]),
  Bitmap328: draw('laugh', [188, 89, 0.439]),
  ...shades('sad', [155, 65, 0.306], [335, 0], [329, 6]),
  ...shades('speaking', speech, [342, 0], [336, 6]),
  ...shades('round', speech, [349, 0], [343, 6]),
  ...shades('wow', speech, [350, 0], [356, 6]),
  ...shades('open', [190, 96, 0.3], [362, 1], [357, 6]),
} satisfies Pictures;
