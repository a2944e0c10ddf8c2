// The rainbow of the frozen garden. It is made of lines, so that it stays sharp however close the view comes, and its feet melt
// into the light. Told about the middle between its feet; the garden shows it half as large again.

import { shades } from '../../art/art.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const colours = ['255,127,159', '255,176,103', '255,226,107', '143,220,122', '111,195,242', '182,140,240'];
const band = 5.6;
export const bandsWide = colours.length * band;
export const outer = { wide: 137, high: 148 };

/** A line along the rainbow, so far inside its outer edge. */
export const bow = (inwards: number) => {
  const [wide, high] = [outer.wide - inwards, outer.high - inwards];
  return `M${-wide} 0A${wide} ${high} 0 0 1 ${wide} 0`;
};
const melting = (colour: string, seen = 1) => shades([0, -29], [0, 0], `rgba(${colour},${seen})`, `rgba(${colour},0)`);

clip('rainbow of lines', {
  layers: [
    {
      draw: [
        ...colours.map((colour, index) => ({
          path: bow((index + 0.5) * band),
          line: melting(colour),
          width: band + 0.5,
        })),
        { path: bow(0.8), line: melting('255,255,255', 0.7), width: 1.2 },
        { path: bow(band * 1.2), line: melting('255,255,255', 0.5), width: 1.6 },
      ],
      cached: true,
    },
  ],
});

/** The storm nearly swallows it; it follows the light of the garden. */
clip('rainbow in its light', {
  labels: { 'to storm': 1, 'to contest': 26 },
  layers: [{ show: 'rainbow of lines', keys: { 1: {}, 25: { opacity: 0.3 }, 50: { opacity: 1 } } }],
  scripts: { 0: stopHere, 25: stopHere, 50: stopHere },
});
clip('rainbow8', {
  layers: [{ name: 'bow', show: 'rainbow in its light', x: 10.6, y: 88.5 }],
  scripts: { 0: waits },
});
