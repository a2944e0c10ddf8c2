// The soap bubbles that carry wishes out of the magic globe, and the stockings and shoes in them.
import { fill, form, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { across } from '../../paints.ts';
import { shoes, stockings } from '../../palette.ts';
import { anchored, at, centred, inside, mirrored, numbered } from '../../places.ts';
import { shoeBack } from '../../shapes/footwear.ts';
import { soapBubble } from '../../shapes/nature.ts';
import { stocking } from '../../shapes/stockings.ts';

/** One stocking by itself, its toes to the left; (0, 0) is its middle. Nobody is in it: it hangs thin and limp, or it would be
 * taken for a boot. */
function oneStocking(number: number): string {
  const { tone, pattern } = stocking(number);
  const [light, mid, dark, edge] = tone;
  const outline =
    'M-13-40C-13.5-24-10-12-8.5 0C-7 12-6 18-9 26C-12 33-18.5 38-16.5 43.5C-13.5 48.5-4 46 1 39C6 32 7 24 7 15C7 2 12.5-20 13-40z';
  const cuff: Tone = ['#ffffff', light, mid, edge];
  const folds = line('M-7.5 17Q-2 20 3 18M-8 22.5Q-2 26 5 23', edge, 1.5, 0.45);
  return [
    fill(outline, across(mid, light, mid, dark)),
    inside(outline, at(0, -21, pattern), at(-6, 62, pattern), fill(oval(-15, 44, 9.5, 8), dark, 0.75)),
    folds,
    line(outline, edge),
    form(
      'M-14-44q3.500-3 7 0t7 0t7 0t7 0L13.500-35q-3.400 3.500-6.800 0.500t-6.700 0.500t-6.700-0.500t-6.800-0.500z',
      cuff,
      1.7,
    ),
    line('M-8-30Q-6-12-4 4', '#ffffff', 2.4, 0.4),
  ].join('');
}

export default {
  // The game shows bubbles mirrored, so their light comes from the right.
  _394___: centred(274, 222, 1, mirrored(soapBubble(130, 104, 5))),
  _396___: centred(171, 171, 1, mirrored(soapBubble(81.3, 81.3, 3))),
  // Gloss over the dress in a bubble.
  Bitmap113: picture(60, 42, line('M8 12C26 10 42 18 52 32', '#ffffff', 11, 0.9)),
  Bitmap114: picture(41, 18, line('M6 12C16 13 26 11 35 6', '#ffffff', 6, 0.85)),

  ...numbered('_409', stockings.slice(1), (_, i) => centred(159, 307, 0.31, oneStocking(i + 2))),
  ...numbered('_400', shoes.slice(1), (_, i) =>
    anchored(75, 67, [13, 12], [0.381, 0.365], at(0, 0, { turn: -22 }, shoeBack(i + 2))),
  ),
} satisfies Pictures;
