// The clouds that Tivvy falls past. Each is told about its picture's middle, its heaps from back to front.
import { type Pictures, picture } from '../../drawing.ts';
import { at, spots } from '../../places.ts';
import { cloudOf } from '../../shapes/sky.ts';

/** It towers on the left and trails off to the right. */
const broad = cloudOf([
  spots('-160 34 46, -104 -2 62, -34 -30 68, 34 -14 56, 86 14 46, 126 40 32'),
  spots('-226 74 16, -200 64 26, -166 50 36, -122 42 42, -82 56 34, -44 66 26'),
  spots('-70 76 16, -42 66 26, -4 50 40, 40 46 42, 84 56 36, 124 58 34, 162 66 26, 192 74 20, 216 80 14, 234 85 10'),
]);

/** Long and flat: what the others have to show in its middle stays free. */
const long = cloudOf([
  spots('-330 20 76, -246 -36 96, -142 -14 84, -56 26 62, 10 52 44'),
  spots('-436 104 22, -404 88 36, -356 68 54, -292 52 64, -224 70 52, -172 88 38'),
  spots(
    '-196 108 22, -160 94 36, -106 72 54, -40 60 62, 28 74 52, 88 82 46, 146 92 38, 196 100 32, 240 106 27, 278 111 23, 312 115 20, 342 119 17, 370 122 14, 394 125 12, 416 127 10, 436 129 8',
  ),
]);

const bank = cloudOf([
  spots('-220 40 46, -160 2 62, -92 14 54, -30 -18 68, 44 -34 68, 114 -8 60, 174 26 46, 216 50 32'),
  spots('-300 86 14, -276 76 24, -240 60 38, -190 48 46, -136 60 38, -94 70 28, -64 78 20'),
  spots('-90 84 16, -62 74 26, -22 58 40, 34 44 48, 88 58 38, 132 58 38, 184 52 44, 234 66 32, 268 76 22, 292 84 14'),
]);

/** The crown sits behind its upper edge. */
const cradle = cloudOf([
  spots('-116 18 38, -68 -12 46, -14 6 36, 32 0 40, 80 8 40, 122 28 30'),
  spots(
    '-176 62 10, -158 54 18, -126 40 30, -80 27 38, -36 38 32, 4 34 34, 50 30 38, 96 40 30, 130 46 26, 156 55 17, 174 62 10',
  ),
]);

export default {
  _159: picture(507, 202, at(253.5, 101, broad)),
  _160: picture(930, 289, at(465, 144.5, long)),
  _180_1: picture(643, 212, at(321.5, 106, bank)),
  _181_1: picture(381, 154, at(190.5, 77, cradle)),
} satisfies Pictures;
