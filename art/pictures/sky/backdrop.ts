// All that Tivvy ever sees behind her: the sky through which she falls, and right below it the fairies' garden, which
// rises as she comes near. Everything is told in points of the stage on which she lands; the sky lies above it.
import { at, downwards, faded, fill, inPoints, type Pictures, picture, spread } from '../../drawing.ts';
import {
  bush,
  chance,
  glow,
  greenLeaves,
  greens,
  hill,
  meadow,
  motes,
  mushroomHouse,
  pinkBlossom,
  rainbowBow,
  tree,
  way,
} from '../../shapes/dreamland.ts';
import { cloudOf, type Heap, type Mist } from '../../shapes/sky.ts';

const [left, top, right, bottom] = [-220, -420, 1034, 540];
const everywhere = `M${left} ${top}H${right}V${bottom}H${left}z`;

/** So far away that they hardly differ from the sky. */
const distant: Mist = ['#ffffff', '#fff0ea', '#e6ddfb'];
const faint: Mist = ['#fffaf6', '#ffeee8', '#f3e2f3'];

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
  fill(everywhere, downwards('#8fb6f3', '#a9c8f8', '#c9d9fb', '#e9e0f6', '#ffe2d6', '#ffeecf', '#fff6d8', '#fff6d8')),
  fill(everywhere, spread(190, -330, 520, ['#ffffff', 0.8], ['#ffffff', 0.42], ['#ffffff', 0.14], ['#ffffff', 0])),
  at(430, 190, {}, rainbowBow(350, 12, 0.22)),
  faded(0.75, cloudOf([row(3, -40, 26, 30)], faint)),
  faded(0.9, cloudOf([row(8, 6, 34, 26)], distant)),
  cloudOf([row(5, 44, 40, 16)], distant),
];

const garden = [
  fill(`M${left} 70H${right}V260H${left}z`, downwards(['#fff3d4', 0], ['#fff6da', 1], ['#fff6da', 1])),
  hill([left, 178, -40, 150, 120, 176, 300, 158, 470, 180, 660, 150, 840, 172, right, 150], bottom, [
    '#d9e0f5',
    '#cfe9df',
  ]),
  hill([left, 196, -60, 184, 150, 200, 330, 186, 560, 202, 760, 180, right, 190], bottom, greens.far),
  glow(430, 214, 420, 26, '#ffffff', 0.7),
  hill([left, 226, 20, 214, 230, 236, 460, 222, 690, 238, right, 220], bottom, greens.middle),
  at(142, 232, {}, tree(86, pinkBlossom, 5)),
  at(206, 240, {}, bush(40)),
  at(620, 236, {}, tree(70, pinkBlossom, 7)),
  at(668, 240, {}, tree(98, pinkBlossom, 9)),
  at(566, 238, {}, bush(36, pinkBlossom)),
  at(782, 246, {}, tree(128, pinkBlossom, 11)),
  at(730, 246, {}, mushroomHouse(48)),
  at(850, 250, {}, tree(90, greenLeaves, 4)),
  hill([left, 282, 60, 270, 300, 284, 520, 270, 760, 286, right, 270], bottom, greens.near),
  way([
    [640, 262, 14],
    [590, 292, 24],
    [600, 340, 50],
    [470, 420, 110],
    [430, 540, 180],
  ]),
  glow(400, 400, 320, 70, '#f6ffd0', 0.55),
  meadow(12, 50, [left, 290], [330, 530]),
  meadow(31, 40, [660, 290], [right, 530]),
  motes(9, 26, [60, 120], [760, 420], 6),
];

export default {
  // The stage on which she lands begins at this pixel.
  Bitmap1copy: picture(2625, 2009, inPoints(0.4755, [458, 875], ...sky, ...garden)),
} satisfies Pictures;
