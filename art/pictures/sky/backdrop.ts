// All that Tivvy ever sees behind her: the sky through which she falls, and below its clouds the fairies' garden, in which
// she will land. Everything is told in points of the garden's own stage; the sky lies above it.
import { at, downwards, faded, fill, inPoints, type Pictures, picture, spread } from '../../drawing.ts';
import { chance, glow, rainbowBow } from '../../shapes/dreamland.ts';
import { cloudOf, type Heap, type Mist } from '../../shapes/sky.ts';
import garden from '../garden/meadow.ts';

const [left, top, right] = [-220, -420, 1034];
const everywhere = `M${left} ${top}H${right}V20H${left}z`;

/** So far away that they hardly differ from the sky. */
const distant: Mist = ['#ffffff', '#fff0e6', '#dcdcfb'];
const faint: Mist = ['#fffaf4', '#ffece0', '#f6dfe6'];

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

const sky = [
  fill(everywhere, downwards('#7fb0f5', '#9ac6fb', '#bcdcfd', '#dfe8fb', '#fbe6e2', '#ffdccb', '#ffdccb')),
  fill(everywhere, spread(190, -330, 520, ['#ffffff', 0.8], ['#ffffff', 0.42], ['#ffffff', 0.14], ['#ffffff', 0])),
  at(470, 262, {}, rainbowBow(520, 14, 0.24)),
  // As the garden's own sky begins, its glow included.
  fill(`M${left} -50H${right}V20H${left}z`, '#7fc8fa'),
  glow(300, 20, 330, 190, '#ffffff', 0.75),
];

const clouds = [
  faded(0.75, cloudOf([row(3, -104, 22, 22)], faint)),
  faded(0.9, cloudOf([row(8, -76, 30, 18)], distant)),
  cloudOf([row(5, -48, 34, 11)], distant),
  // Below them the garden's own sky clears up. From the garden no mist is to be seen.
  fill(`M${left} -64H${right}V0H${left}z`, downwards([distant[2], 0], distant[2], [distant[2], 0.6], [distant[2], 0])),
  cloudOf([row(11, -34, 24, 6)], distant),
];

export default {
  // The garden's stage begins at this pixel.
  Bitmap1copy: picture(2625, 2009, inPoints(0.4755, [458, 875], ...sky, garden.sdzsd.svg, ...clouds)),
} satisfies Pictures;
