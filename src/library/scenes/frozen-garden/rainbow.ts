// The rainbow of the frozen garden. It is made of lines and kept as one large picture, which is sharp enough for the closest
// view, and its feet melt into the light. The garden shows it half as large again.

import { shades } from '../../art/art.ts';
import { band, bow, rainbow } from '../../art/rainbow.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const melting = (colour: string) => shades([0, -29], [0, 0], colour, `${colour}00`);

clip('rainbow of lines', {
  layers: [
    {
      draw: [
        ...rainbow.map((colour, index) => ({
          path: bow((index + 0.5) * band),
          line: melting(colour),
          width: band + 0.5,
        })),
        { path: bow(0.8), line: melting('#ffffff'), width: 1.2, opacity: 0.7 },
        { path: bow(band * 1.2), line: melting('#ffffff'), width: 1.6, opacity: 0.5 },
      ],
      cached: 4,
    },
  ],
});

/** The storm nearly swallows it; it follows the light of the garden. */
clip('rainbow in its light', {
  labels: { 'to storm': 1, 'to contest': 26 },
  layers: [{ show: 'rainbow of lines', keys: { 1: {}, 25: { opacity: 0.16 }, 50: { opacity: 1 } } }],
  scripts: { 0: stopHere, 25: stopHere, 50: stopHere },
});
clip('rainbow8', {
  layers: [{ name: 'bow', show: 'rainbow in its light', x: 10.6, y: 88.5 }],
  scripts: { 0: waits },
});
