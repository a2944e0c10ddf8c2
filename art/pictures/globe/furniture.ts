// The tables of the globe's room: the large one for the globe, and the small ones in the corners, of which one picture
// serves both.
import { fill, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { asShown, times } from '../../places.ts';
import { draped, placed, teal } from '../../shapes/globe.ts';

const velvet: Tone = ['#c3adff', '#8768d6', '#5b3fae', '#3b2680'];

/** Lace under the globe. */
function doily(x: number, y: number, wide: number, deep: number): string {
  const scallops = times(30, (i) => {
    const turn = (i / 30) * Math.PI * 2;
    return oval(x + Math.cos(turn) * wide, y + Math.sin(turn) * deep, 8.5, 6);
  }).join('');
  const holes = times(30, (i) => {
    const turn = ((i + 0.5) / 30) * Math.PI * 2;
    return oval(x + Math.cos(turn) * wide * 0.86, y + Math.sin(turn) * deep * 0.86, 2.6, 1.7);
  }).join('');
  return [
    line(scallops, teal[2], 1.8, 0.7),
    fill(scallops + oval(x, y, wide, deep), '#fbfffd'),
    fill(holes, teal[1]),
    line(oval(x, y, wide * 0.74, deep * 0.74), '#ffc4de', 1.6),
  ].join('');
}

export default {
  // Seen from above, since it is so near: whoever stands at the globe stands behind a table.
  Bitmap18: picture(590, 170, [
    asShown(
      [placed.table, { x: -295, y: -85 }],
      draped(408, 451, 184, 87, 90, teal, '#ffe9a0'),
      doily(399, 448, 68, 28),
    ),
  ]),
  _371: picture(324, 184, [
    asShown(
      [placed.rightCorner, { x: -148.7, y: -84.5, scale: 0.918 }],
      draped(658, 405, 67, 33, 50, velvet, '#ffe9a0'),
    ),
  ]),
} satisfies Pictures;
