// All that Tivvy ever sees behind her: the sky through which she falls, and below its clouds the fairies' garden, in which
// she will land. Everything is told in points of the garden's own stage; the sky lies above it.
import { fill, line, type Pictures } from '../../drawing.ts';
import { downwards, spread } from '../../paints.ts';
import { anchored, at, faded, masked, spots, times } from '../../places.ts';
import { castle, chance, rainbowBow } from '../../shapes/dreamland.ts';
import { cloudOf, type Heap, type Mist } from '../../shapes/sky.ts';
import { belowTheClouds, clearing } from '../garden/meadow.ts';

const [left, top, right] = [-220, -420, 1034];
const everywhere = `M${left} ${top}H${right}V20H${left}z`;

// From so far away that they hardly differ from the sky to close by. The nearer, the deeper their colours, so that Tivvy's
// white skirt stands out.
const faint: Mist = ['#ffe6cc', '#ffc0ac', '#f096bc'];
const distant: Mist = ['#ffd2bc', '#fba4bc', '#b484e4'];
const near: Mist = ['#ffc8ac', '#ee94c0', '#9468d8', '#fff4ec'];
const nearer: Mist = ['#ffb4b0', '#cc7cd0', '#7c58cc', '#ffeef0'];
const heaped: Mist = ['#f69cbc', '#a064d4', '#6444b8', '#ffffff'];
const nearest: Mist = ['#b272d4', '#8a5ccc', '#7450c0', '#ffffff'];

/** A long row of billows that swells and sinks. */
function row(seed: number, y: number, size: number, swell: number): Heap {
  const random = chance(seed);
  const heap: [number, number, number][] = [];
  for (let x = left - 40; x < right + 60; x += size * (0.8 + random() * 0.5)) {
    const rise = Math.sin(x / 83 + seed) * Math.sin(x / 211 + seed * 2);
    heap.push([Math.round(x), Math.round(y - rise * swell), Math.round(size * (0.75 + random() * 0.5))]);
  }
  return heap;
}

/** The first dawn: still blue above, already peach below. */
const sky = [
  fill(everywhere, downwards('#6f8cf0', '#9c98f2', '#d69ae6', '#ffa8b4', '#ffbe88', '#ffd890')),
  fill(
    everywhere,
    spread(
      190,
      -250,
      560,
      '#fff6c4',
      ['#ffe09c', 0.96],
      ['#ffb49c', 0.86],
      ['#ff98b4', 0.58],
      ['#f48cd8', 0.24],
      ['#c88cf0', 0],
    ),
  ),
  // Over plain pink its green and its blue would be grey.
  at(470, 262, line('M-485 0A485 485 0 0 1 485 0', '#ffffff', 84.6, 0.4)),
  at(470, 262, rainbowBow(520, 14, 0.4)),
  fill(`M${left} -50H${right}V20H${left}z`, belowTheClouds),
];

/** Close by, heaps of cloud fill the lower edge of the stage. */
const mound = spots('-74 6 16, -52 -4 24, -24 -16 30, 8 -25 34, 38 -10 27, 62 2 20, 80 8 13');
const mounds = [-150, 6, 128, 262, 410, 548, 684, 800, 940].map((x, i) => {
  const size = 0.8 + ((i * 5) % 4) * 0.13;
  return mound.map(([aside, y, radius]) => [x + aside * size, y * size - 18, radius * size] as const);
});

/**
 * The clouds are gone before the garden's own sky begins. It is one light from top to bottom: where two met, a line would
 * run across the clouds.
 */
const aboveTheGarden = fill(`M${left}-120H${right}V-8H${left}z`, downwards(...times(12, () => '#fff'), '#666', '#000'));

const clouds = [
  // Far away, where Tivvy is not.
  faded(0.92, at(258, -103, castle(97, '#fff0ea', '#e8a8d0', '#d868b4'))),
  faded(0.75, cloudOf([row(3, -104, 22, 22)], faint)),
  faded(0.9, cloudOf([row(8, -76, 30, 18)], distant)),
  masked(
    aboveTheGarden,
    cloudOf([row(5, -54, 34, 11)], near),
    cloudOf([row(11, -42, 24, 6)], nearer),
    cloudOf(mounds, heaped),
    cloudOf([row(14, -14, 25, 3)], nearest),
  ),
];

export default {
  // The garden's stage begins at this pixel.
  Bitmap1copy: anchored(2625, 2009, [458, 875], 0.4755, ...sky, clearing, ...clouds),
} satisfies Pictures;
