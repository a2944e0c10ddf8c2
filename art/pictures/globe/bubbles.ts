// The soap bubbles that carry wishes out of the magic globe, and the stockings and shoes in them.
import { fill, form, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { across, around } from '../../paints.ts';
import { shoes, stockings } from '../../palette.ts';
import { at, centred, inPoints, inside } from '../../places.ts';
import { shoeBack } from '../../shapes/footwear.ts';
import { stocking } from '../../shapes/stockings.ts';

/** A bubble as wide and high as told, its film thicker towards the rim. */
function bubble(wide: number, high: number, thin: number): string {
  const [x, y] = [wide / 2, high / 2];
  const [rx, ry] = [x - thin * 1.4, y - thin * 1.4];
  const on = (turn: number, far: number) => {
    const angle = (turn * Math.PI) / 180;
    return `${(x + Math.cos(angle) * rx * far).toFixed(1)} ${(y + Math.sin(angle) * ry * far).toFixed(1)}`;
  };
  const bow = (from: number, to: number, far: number) =>
    `M${on(from, far)}A${(rx * far).toFixed(1)} ${(ry * far).toFixed(1)} 0 0 1 ${on(to, far)}`;
  return [
    fill(oval(x, y, rx, ry), around('#ffffff', 0.34, ['#fff2fb', 0.3], ['#ecdfff', 0.36], ['#a9e6ff', 0.75])),
    line(bow(20, 92, 0.9), '#ff9ccf', thin * 2.2, 0.55),
    line(bow(28, 84, 0.82), '#ffe9a0', thin * 1.3, 0.5),
    line(bow(196, 268, 0.9), '#8ff0e4', thin * 2.2, 0.5),
    line(oval(x, y, rx, ry), '#4f9ad0', thin * 1.9, 0.75),
    line(oval(x, y, rx, ry), '#ffffff', thin),
    line(bow(202, 250, 0.79), '#ffffff', thin * 3.6, 0.95),
    line(bow(190, 193, 0.79), '#ffffff', thin * 3.4, 0.95),
    line(bow(36, 62, 0.8), '#ffffff', thin * 2, 0.8),
  ].join('');
}

/** One stocking by itself, its toes to the left; (0, 0) is its middle. */
function oneStocking(number: number): string {
  const { tone, pattern } = stocking(number);
  const [light, mid, dark, edge] = tone;
  const outline =
    'M-13.5-40C-13.5-22-12-8-10.5 6C-9.5 18-10 26-16 31C-23 35-24.5 43-18 45.500C-8 48 4 46 8.5 39C11.5 33 10 24 10.5 12C11.5-6 13.5-22 13.5-40z';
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
  _394___: picture(274, 222, at(274, 0, { scale: [-1, 1] }, bubble(274, 222, 5))),
  _396___: picture(171, 171, at(171, 0, { scale: [-1, 1] }, bubble(171, 171, 3))),
  // Gloss over the dress in a bubble.
  Bitmap113: picture(60, 42, line('M8 12C26 10 42 18 52 32', '#ffffff', 11, 0.9)),
  Bitmap114: picture(41, 18, line('M6 12C16 13 26 11 35 6', '#ffffff', 6, 0.85)),

  ...Object.fromEntries(stockings.slice(1).map((_, i) => [`_${409 + i}`, centred(159, 307, 0.31, oneStocking(i + 2))])),
  ...Object.fromEntries(
    shoes
      .slice(1)
      .map((_, i) => [
        `_${400 + i}`,
        picture(75, 67, inPoints([0.381, 0.365], [13, 12], at(0, 0, { turn: -22 }, shoeBack(i + 2)))),
      ]),
  ),
} satisfies Pictures;
