// What Tivvy wishes for in the sky, for her bubble.
import { type Pictures, picture } from '../../drawing.ts';
import { anchored, at, inPoints, spots } from '../../places.ts';
import { type Arm, ballerina } from '../../shapes/ballerina.ts';
import { crown, sparkle } from '../../shapes/nature.ts';
import { cloudOf, parachute } from '../../shapes/sky.ts';
import animals from '../screens/animals.ts';

/** The parrot, put together as the game shows her. */
const parrot = (
  [
    ['_170', 7.2, -7.1, 0.28],
    ['_173', 0.4, 19.8, 0.2],
    ['_172', -27.2, 17.8, 0.32],
    ['_169', -12.3, 0.6, [0.345, 0.48]],
    ['_173', -10.6, 20.8, 0.2],
    ['_171', -29.4, -5, 0.28],
    ['_163', -16.7, -38.8, 0.3],
    ['_168', -7.7, -20.6, 0.13],
    ['_168', 9.6, -20.1, 0.11],
    ['_167', -5.6, -18, 0.129],
    ['_167', 12.9, -18, 0.112],
    ['_164', -10.9, -21.6, 0.2],
    ['_162', 1.3, -11.5, 0.2],
  ] as const
)
  .map(([piece, x, y, scale]) => at(x, y, { scale }, animals[piece].svg))
  .join('');

/**
 * Measured from her own middle, with y growing downwards: the wrist is 58 above the elbow and 8
 * further out, so the forearm reaches up.
 */
const onTheLines: Arm = { elbow: [-66, 22], wrist: [-74, -36], hand: 'rest', inFront: true };

/**
 * The parachute comes first, so that she hangs in front of its lines. Bitmap57 shrinks both by
 * 0.72, which leaves the parachute at 1.25 * 0.72 = 0.9.
 */
const herself = [
  at(0, -8, { scale: 1.25 }, parachute()),
  ballerina({ left: onTheLines, right: onTheLines, feels: 'glad' }),
].join('');

/**
 * Two heaps, the back one first. Bitmap58 paints this after the crown, so the cloud hides the
 * crown's lower edge.
 */
const nest = cloudOf([
  spots('-42 12 14, -20 4 18, 8 8 15, 32 6 17, 50 16 11'),
  spots('-56 24 8, -40 20 12, -16 17 14, 8 20 12, 30 18 13, 52 25 8'),
]);

/**
 * In Bitmap55 a point is 1 / 0.4 = 2.5 pixels, so the parrot's piece at -27.2 starts 68 pixels
 * left of 74, at pixel 6.
 */
export default {
  Bitmap55: anchored(159, 220, [74, 128], 0.4, parrot),
  Bitmap57: picture(477, 527, at(238, 352, { scale: 0.72 }, herself)),
  Bitmap58: picture(149, 73, at(74.5, 39, { scale: 0.78 }, crown()), at(74.5, 44, nest)),
  Bitmap59: picture(135, 88, [
    inPoints([67.5, 74], 0.5, at(0, 0, { scale: 0.92 }, crown())),
    inPoints([118, 18], 0.5, sparkle(7)),
  ]),
} satisfies Pictures;
