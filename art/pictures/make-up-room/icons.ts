// What each flower of the menu offers, seen on its dial, and a leaf of the bed below.
import { fill, form, oval, type Pictures, type Point, type Shapes, shine } from '../../drawing.ts';
import { eyeShadows, gold, lipsticks } from '../../palette.ts';
import { anchored, at, both, centred } from '../../places.ts';
import { pasted } from '../../portraits.ts';
import { resized } from '../../shapes/fairies.ts';
import { deepGreen } from '../../shapes/garden.ts';
import { hairBow, hairRubber, hairStyle } from '../../shapes/hairstyles.ts';
import { earRing, necklace } from '../../shapes/jewels.ts';
import { heart, leaf } from '../../shapes/nature.ts';
import { bristles, bullet, cream, ring, rose, tube } from '../../shapes/vanity.ts';
import tools from './tools.ts';

/** How large the dials show these pictures. */
const onDial: Point = [0.374, 0.348];

/**
 * Width and height are pixels of the picture, while the shapes are told in points, and onDial
 * leads from one to the other: at 47 by 139 the mascara has about 17.6 by 48.4 points to fill.
 */
const icon = (width: number, height: number, ...shapes: Shapes[]) => centred(width, height, onDial, ...shapes);

const mascara = [
  at(0, -2, bristles(15, 3.8, ['#7f8fe0', '#4a5cc8', '#2c3f9e', '#1c2a70'], 5)),
  tube(22, -1, 5.4, rose),
  ring(2, 5.8, 4.4, 1.6),
  at(0, 12, fill(heart(7), '#ffffff')),
];

const lipstick = [
  at(0, -4, bullet(16, 5, lipsticks[2]!)),
  tube(4, -4, 6, gold, -1, 0.4),
  tube(18.4, 4, 8, rose, -1),
  ring(5.6, 8.2, 4, 1.6),
  at(0, 12, fill(heart(8), '#ffffff')),
];

/**
 * Pan and heart borrow two tones of the sixth eye shadow, so a change to that shade recolours the
 * blusher too.
 */
const blusher = [
  form(oval(0, 5, 21, 15), rose),
  fill(oval(0, 3.4, 16, 10.5), eyeShadows[6]![0]),
  at(0, 4, fill(heart(13), eyeShadows[6]![1])),
  form(oval(4, -10, 12, 8), cream),
  shine('M-3-13Q1-16 6-16', 1.8, 0.9),
];

/**
 * Its parts are stacked upright on one axis and then turned together by 68 degrees, hence a
 * picture wider than it is high.
 */
const concealer = at(0, 0, { turn: 68 }, tube(20, -4, 6.4, cream), tube(-6, -20, 4.4, rose, 1), ring(-3, 6.6, 4, 1.6));

const pairOfEarRings = resized(0.56, both(at(-21, 2, earRing(3))));

/**
 * Palette and pencil are pasted from the finished tools, so redrawing them there changes these
 * dials as well. The pencil's two scales differ to keep it from looking too thin: 653 by 88 pixels
 * become about 42 by 9 points.
 */
export default {
  Bitmap149: icon(47, 139, ...mascara),
  Bitmap150: icon(119, 123, pasted(tools._538!, [0, 0], 0.18)),
  Bitmap151: icon(123, 119, at(0, -1.5, { scale: 0.94 }, ...blusher)),
  Bitmap152: icon(55, 123, ...lipstick),
  Bitmap153: icon(87, 107, pasted(tools._507!, [0, 0], [0.064, 0.102], -50)),
  Bitmap154: icon(131, 87, concealer),
  Bitmap155: icon(99, 77, at(0, 0.6, resized(0.54, hairRubber(5)))),
  Bitmap156: icon(131, 121, pairOfEarRings),
  Bitmap157: icon(107, 113, at(0, -10, resized(0.98, necklace(3)))),
  Bitmap158: icon(91, 121, at(0, 3, resized(0.15, hairStyle(3)))),
  Bitmap159: icon(103, 73, at(0, -2.2, resized(0.49, hairBow(1)))),
  Bitmap167: anchored(80, 120, [40, 112], 0.45, leaf(48, 26, deepGreen)),
} satisfies Pictures;
