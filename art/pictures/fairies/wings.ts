// The fairies' wings, each the right one of a pair; the other is its mirror image.
import { fill, line, type Pictures, picture } from '../../drawing.ts';
import { dazoz, duvad, rainbow, zaveda, zazor, zir } from '../../palette.ts';
import { at, inside } from '../../places.ts';
import { resized } from '../../shapes/fairies.ts';
import { wing } from '../../shapes/nature.ts';

/** The root lies at (5, 80). */
const large = (one: string) => picture(94, 134, at(5, 80, one));

/** Bands of the rainbow run over Zir's wings, bent about their root. */
const arc = (radius: number) => `M0${-radius}A${radius} ${radius} 0 0 1 0 ${radius}`;
const arcs = inside(
  'M0 0C4-34 36-74 66-76C88-77 88-50 74-30C62-14 34 0 0 0C30-4 62 2 72 18C80 34 64 48 46 46C24 43 6 22 0 0z',
  [
    ...rainbow.map((colour, step) => line(arc(92 - step * 11), colour, 11.5, 0.42)),
    fill(`${arc(26)}z`, '#ffffff', 0.4),
  ],
);

export const rainbowWing = wing(zir.wings!) + arcs;

export default {
  Bitmap9: picture(82, 114, at(5, 60, resized([0.88, 0.77], wing(zaveda.wings!)))),
  Bitmap7_1: large(wing(zazor.wings!)),
  Bitmap8: large(rainbowWing),
  Bitmap10: large(wing(duvad.wings!)),
  Bitmap11: large(wing(dazoz.wings!)),
} satisfies Pictures;
