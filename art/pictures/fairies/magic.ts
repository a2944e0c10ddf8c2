// The spark of the trail that a flying fairy leaves, and the soft light that lies on hair and cloth.
import { fill, oval, type Pictures, picture } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { at } from '../../places.ts';
import { star } from '../../shapes/nature.ts';

const light = (width: number, height: number, strength: number) =>
  picture(width, height, fill(oval(width / 2, height / 2, width / 2, height / 2), around('#ffffff', strength)));

export default {
  Bitmap52: picture(60, 57, [
    at(30, 28.5, [
      fill(oval(0, 0, 28), around('#ffd95a', 0.7)),
      // Its dark edge keeps it in sight before a bright sky.
      fill(star(28, 4, 0.24), '#d98a12'),
      fill(star(24, 4, 0.22), '#ffd23e'),
      fill(star(16, 4, 0.26), '#ffffff'),
    ]),
  ]),
  Bitmap14: light(48, 18, 0.35),
  Bitmap16: light(48, 18, 0.4),
  Bitmap13: light(50, 14, 0.25),
  Bitmap17: light(44, 16, 0.6),
  Bitmap19: light(22, 36, 0.25),
  Bitmap20: light(30, 44, 0.3),
} satisfies Pictures;
