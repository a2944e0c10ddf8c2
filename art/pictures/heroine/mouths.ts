// Tivvy's mouths from the front: bare ones, and sets that come in every lipstick.
import type { Pictures, Point } from '../../drawing.ts';
import { lipsticks } from '../../palette.ts';
import { at, centred, times } from '../../places.ts';
import { type BabyMouth, babyMouth } from '../../shapes/baby-mouths.ts';

/** `fit` makes a mouth smaller and moves it down where its picture has no room for all of it. */
type Size = readonly [
  width: number,
  height: number,
  scale: number | Point,
  fit?: readonly [size: number, down: number],
];

const draw = (expression: BabyMouth, [width, height, scale, [size, down] = [1, 0]]: Size, shade = 0) =>
  centred(width, height, scale, [
    at(0, down, { scale: size }, babyMouth(expression, shade ? lipsticks[shade] : undefined)),
  ]);

/** Seven pictures in a row, `first` in lipstick `from`, `last` in lipstick `to`. */
function shades(expression: BabyMouth, size: Size, [first, from]: Point, [last, to]: Point): Pictures {
  const step = Math.sign(last - first);
  return Object.fromEntries(
    times(Math.abs(last - first) + 1, (i) => [
      `Bitmap${first + i * step}`,
      draw(expression, size, from + i * Math.sign(to - from)),
    ]),
  );
}

const speech: Size = [150, 100, 0.3, [0.95, -1]];
const wide: Size = [190, 96, 0.3, [0.84, -1.8]];

export default {
  _2: draw('smile', [202, 86, 0.3]),
  _69: draw('smile', [202, 86, 0.3]),
  _256: draw('smirk', [118, 50, [0.45, 0.481]]),
  _368: draw('sadWide', [164, 84, 0.3, [0.95, -3.5]]),
  _78: draw('worried', [139, 67, 0.3]),
  _12: draw('laugh', [188, 89, 0.439]),
  _82: draw('happyRound', [139, 78, [0.311, 0.377]]),
  _456: draw('surprised', [135, 93, 0.3]),
  _70: draw('ask', [86, 74, 0.3]),
  _14: draw('sad', [155, 65, 0.306, [0.98, -2]]),
  _81: draw('happyWide', wide),
  _83: draw('happySmall', [149, 93, 0.3]),
  _261: draw('sadSmall', [150, 80, 0.3]),
  _262: draw('tremble', [150, 80, 0.3, [0.8, -5]]),
  _345: draw('kiss', [60, 60, 0.3]),
  ...shades('smile', [181, 77, [0.336, 0.33]], [316, 1], [321, 6]),
  ...shades('laugh', [188, 89, 0.439, [0.95, -0.8]], [322, 1], [327, 6]),
  Bitmap328: draw('laugh', [188, 89, 0.439]),
  ...shades('sad', [155, 65, 0.306, [0.89, -0.7]], [335, 0], [329, 6]),
  ...shades('happySmall', speech, [342, 0], [336, 6]),
  ...shades('happyRound', speech, [349, 0], [343, 6]),
  ...shades('gasp', [150, 100, 0.3, [0.78, -0.6]], [350, 0], [356, 6]),
  ...shades('happyWide', wide, [362, 1], [357, 6]),
} satisfies Pictures;
