// The soap bubbles that carry wishes out of the magic globe, and the stockings and shoes in them.
import { fill, form, line, type Pictures, picture, type Tone } from '../../drawing.ts';
import { across } from '../../paints.ts';
import { shoes, stockings } from '../../palette.ts';
import { anchored, at, centred, inside, mirrored, numbered } from '../../places.ts';
import { shoeBack } from '../../shapes/footwear.ts';
import { soapBubble } from '../../shapes/nature.ts';
import { stocking } from '../../shapes/stockings.ts';

/** One stocking by itself, its toes to the left; (0, 0) is its middle. */
function oneStocking(number: number): string {
  const { tone, pattern } = stocking(number);
  const [light, mid, dark, edge] = tone;
  const outline =
    'M-13.5-40C-13.5-22-12-8-10.5 6C-9.5 18-10 26-16 31C-23 35-24.5 43-18 45.5C-8 48 4 46 8.5 39C11.5 33 10 24 10.5 12C11.5-6 13.5-22 13.5-40z';
  const cuff: Tone = ['#ffffff', light, mid, edge];
  return [
    fill(outline, across(mid, light, mid, dark)),
    inside(outline, at(0, -21, pattern), at(-6, 62, pattern), line('M-26 40C-16 47 2 48 12 36', dark, 5, 0.3)),
    line(outline, edge),
    form('M-15-44Q0-40 15-44V-35Q0-31-15-35z', cuff, 1.7),
    line('M-10-32V24', '#ffffff', 2.6, 0.4),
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
