// Tivvy's mouths on her turned head: the ones that poses hold, and those that talk.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { type BabyMouth, babyMouth } from '../../shapes/baby-mouths.ts';
import { turnedFeature } from '../../shapes/turned.ts';

/**
 * The middle of the picture is the anchor, so a new width or height only changes the margin. One
 * pixel covers 0.421 points across but 0.37 down; a y of -2 therefore lifts the mouth by about 5
 * pixels.
 */
const draw = (width: number, height: number, expression: BabyMouth, size = 1, y = 0) =>
  anchored(
    width,
    height,
    [width / 2, height / 2],
    [0.421, 0.37],
    at(0, y, { scale: size }, turnedFeature(babyMouth(expression))),
  );

export default {
  _21: draw(103, 77, 'smile', 0.95),
  _30: draw(115, 83, 'laugh', 0.94, -2),
  _31: draw(100, 70, 'sad'),
  _52: draw(100, 70, 'smirk'),
  _54: draw(120, 96, 'laugh', 0.98, -1),
  _64: draw(75, 99, 'happyRound'),
  _65: draw(138, 115, 'happyWide'),
} satisfies Pictures;
