// The fairy garden itself: a clearing between blossoming trees, with room for the frozen fairy, for Tivvy and Zaveda, and for
// a house that is still to come.
import { fill, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { downwards, lit } from '../../paints.ts';
import { at, centred, masked, spots, times } from '../../places.ts';
import { type Bend, beams, blossoms, castle, glow, hill, motes, sky, way, whiteCloud } from '../../shapes/dreamland.ts';
import {
  blossomPink,
  butterfly,
  deepGreen,
  gardenBush,
  gardenTree,
  grass,
  hazyGreen,
  hazyPink,
  leafGreen,
  leafShade,
  meadow,
  patch,
  tallFlower,
  toadstool,
} from '../../shapes/garden.ts';
import { flower } from '../../shapes/nature.ts';
import { daylight } from '../light.ts';

/** The trees close by stand in full colour, so that what is far away can be paler. */
const sunnyGreen: Tone = ['#daf590', '#86d058', '#2f9a5c', '#23704a'];
const sunnyPink: Tone = ['#fff0f6', '#ffb4d2', '#e070aa', '#c4648f'];

/** Frost lies around the stone on which the frozen fairy stands. */
const pedestal = [
  patch(0, 6, 92, 22, '#e8f8ff', 0.85),
  fill('M-50-4C-50-15 50-15 50-4V6C50 20-50 20-50 6z', downwards('#dcebf6', '#a9c4dc', '#86a4c4')),
  fill(oval(0, -4, 50, 12), lit('#ffffff', '#eaf5fc', '#c2d8ea')),
  line('M-50-4C-50 9 50 9 50-4', '#ffffff', 2, 0.9),
  line('M-34 6V14M-10 9V17M16 9V16M38 5V12', '#7f9cbc', 1.2, 0.5),
  ...[-62, -50, 54, 66].map((x, i) => at(x, 8 + (i % 2) * 5, grass(16, 15, 30 + i, ['#ffffff', '#a9d8ec']))),
].join('');

/** A ring of small flowers. Something is going to stand here. */
const fairyRing = times(24, (i) => {
  const angle = (i / 24) * Math.PI * 2;
  const [x, y] = [Math.cos(angle) * 92, Math.sin(angle) * 15];
  return at(x, y, i % 8 === 5 ? toadstool(13) : flower(3.6 + y / 22, blossoms[i % 3]!, 5));
}).join('');

/** What the clouds fade into, through which Tivvy comes down. */
export const belowTheClouds = '#cdc0f8';

/** The garden's own light begins below the clouds, so that no edge is to be seen while she comes down. */
const dawning =
  fill('M-20 0H820V130H-20z', downwards('#000', '#222', '#777', '#ccc', '#fff')) +
  fill('M-20 128H820V500H-20z', '#fff');

/** From the castle to where Tivvy stands, trodden into the grass: its edge, and its middle where most feet went. */
const toTivvy = spots<Bend>('536 254 3, 498 272 5, 548 296 8, 492 330 16, 470 372 27, 400 420 40, 390 490 60');
const path = [
  way(toTivvy, ['#8fc04c', '#6fa83e', '#4f8a3a'], 1.13, 0.05),
  way(toTivvy, ['#fff3cc', '#ffe4a8', '#f0c47c']),
  way(toTivvy, ['#fffbe6', '#fff2cc', '#ffe2a8'], 0.5, -0.12),
].join('');

/** Flowers line it, smaller and smaller up to the castle. */
const alongPath = spots(
  '562 299 0.2, 497 301 0.22, 549 313 0.24, 466 328 0.3, 521 331 0.32, 441 347 0.36, 516 351 0.38, 505 374 0.46, 421 376 0.44, 489 399 0.54, 470 424 0.6, 512 356 0.34, 496 380 0.42',
)
  .map(([x, y, size], i) =>
    at(x, y, { scale: size }, tallFlower(30 + (i % 3) * 7, 13, blossoms[(i * 3) % 4]!, (i % 3) * 5 - 5)),
  )
  .join('');

/** The stage's own width, and what lies beyond its edge, so that nothing shines through there. */
const [width, beyond] = [800, 8];

const garden = [
  sky(width + beyond, 300, belowTheClouds, '#b8c4fb', '#98ccfb', '#86cdf8', '#9adcf8', '#c8f0f4', '#f6fbe0'),
  glow(300, 130, 330, 130, '#ffffff', 0.6),
  at(300, 60, whiteCloud(130, 0.85)),
  at(640, 74, whiteCloud(170, 0.9)),
  at(470, 110, whiteCloud(90, 0.6)),
  hill([-10, 236, 150, 206, 330, 232, 520, 204, 700, 226, 810, 208], 480, ['#bfe8cc', '#93d4b4']),
  at(522, 214, castle(92)),
  ...times(19, (i) =>
    at(-6 + i * 46, 246 - ((i * 7) % 5) * 2, gardenBush(70 + ((i * 5) % 4) * 9, i % 3 ? hazyGreen : hazyPink, i + 3)),
  ),
  glow(430, 236, 330, 44, '#fffbe6', 0.35),
  ...[
    [246, 250, 74, hazyPink, 4],
    [392, 246, 62, hazyGreen, 8],
    [588, 244, 70, hazyPink, 2],
    [640, 248, 84, hazyGreen, 6],
    [714, 250, 92, hazyPink, 9],
  ].map(([x, y, height, tone, seed]) =>
    at(x as number, y as number, gardenTree(height as number, tone as Tone, seed as number)),
  ),
  hill([-10, 262, 180, 246, 380, 262, 560, 246, 810, 262], 480, ['#d2ee74', '#8fd04e']),
  fill(
    'M-10 320C120 296 250 306 380 302C540 298 680 300 810 320V490H-10z',
    downwards(['#a8dc58', 0], ['#8fd04c', 0.9], ['#5fb948', 1], ['#2f9146', 1]),
  ),
  path,
  leafShade(300, 322, 150, 17),
  leafShade(716, 330, 130, 19),
  leafShade(176, 420, 150, 44),
  leafShade(770, 448, 170, 44),
  patch(440, 398, 210, 34, '#fbff9a', 0.6),
  masked(dawning, daylight('landing')),
  at(330, 292, gardenTree(168, sunnyPink, 12, 0.05)),
  at(232, 300, gardenTree(190, sunnyGreen, 7)),
  at(770, 306, gardenTree(214, sunnyPink, 5, -0.06)),
  at(388, 294, gardenBush(58, leafGreen, 3, blossomPink)),
  at(284, 306, gardenBush(84, deepGreen, 11)),
  at(590, 288, gardenBush(52, leafGreen, 9, blossoms[1])),
  at(724, 312, gardenBush(80, deepGreen, 2, blossomPink)),
  alongPath,
  // No flower grows on the path.
  meadow(23, 14, [226, 326], [350, 440]),
  meadow(8, 16, [600, 322], [800, 366]),
  meadow(4, 14, [490, 400], [800, 440]),
  patch(671, 384, 100, 18, '#f4ffcc', 0.8),
  at(671, 384, fairyRing),
  at(271, 414, pedestal),
  at(560, 318, toadstool(26)),
  at(578, 322, toadstool(17)),
  masked(dawning, beams(250, -90, 560, [-60, -40, -20], '#fffbe0', 0.16)),
  motes(9, 26, [240, 120], [790, 400], 6),
  ...times(12, (i) => at(216 + i * 20, 486 - (i % 3) * 4, grass(30, 34 + (i % 4) * 6, 60 + i))),
  at(262, 484, tallFlower(42, 12, blossoms[0]!, -4)),
  at(318, 488, tallFlower(34, 10, blossoms[2]!, 5)),
  at(366, 486, tallFlower(46, 12, blossoms[1]!, 3)),
].join('');

/** For a larger picture, whose pixels do not end where the stage does. */
export const clearing = picture(width + beyond, 480, garden).svg;

export default {
  sdzsd: picture(width, 480, garden),
  'butterfly-pink': centred(84, 72, 0.3, butterfly(22, blossoms[0]!)),
  'butterfly-yellow': centred(84, 72, 0.3, butterfly(19, blossoms[1]!)),
  'butterfly-blue': centred(84, 72, 0.3, butterfly(19, blossoms[3]!)),
} satisfies Pictures;
