// What lies behind the other screens, and behind the cards of the later chapters: one look at the place that comes next.
// Cards and board cover the middle of the stage, so what matters stands at its sides.

import { fill, oval, type Pictures, type Point, picture, type Shapes, together } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { at, faded, inPoints, spots } from '../../places.ts';
import {
  beams,
  blossoms,
  castle,
  fronds,
  greens,
  hill,
  motes,
  rainbowBow,
  sky,
  sunlight,
  way,
  whiteCloud,
} from '../../shapes/dreamland.ts';
import { blossomPink, gardenBush, gardenTree, meadow, tallFlower, toadstool } from '../../shapes/garden.ts';
import { flake, icicles } from '../../shapes/ice.ts';
import garden from '../frozen-garden/backdrop.ts';
import frost from '../frozen-garden/frost.ts';
import rainbows from '../frozen-garden/rainbow.ts';
import stage from '../garden/stage.ts';
import room from '../globe/room.ts';
import light from '../light.ts';

const screen = (...shapes: Shapes[]) => picture(800, 480, together(shapes));

/** Evening over the clouds, for those who read. */
const clouds = screen(
  sky(800, 480, '#7d83dc', '#a996ea', '#e9b0e0', '#ffd3d3'),
  at(400, 470, rainbowBow(470, 13, 0.3)),
  motes(3, 46, [0, 0], [800, 300], 7),
  at(74, 70, [
    fill(oval(0, 0, 62), around('#fff6c4', 0.6)),
    fill('M12-30A31 31 0 1 0 30 12A25 25 0 1 1 12-30z', lit('#fffbe0', '#ffe88a', '#ffcf5c')),
  ]),
  at(20, 190, whiteCloud(170, 0.55)),
  at(780, 230, whiteCloud(190, 0.6)),
  at(60, 400, whiteCloud(250, 0.85)),
  at(745, 420, whiteCloud(280, 0.85)),
  at(330, 470, whiteCloud(330, 0.95)),
  at(560, 478, whiteCloud(300, 0.95)),
  at(130, 482, whiteCloud(280, 1)),
  at(760, 486, whiteCloud(230, 1)),
  at(34, 470, tallFlower(70, 16, blossoms[0]!)),
);

/** A clearing in the fairies' wood, with room for thanks. */
const clearing = screen(
  sky(800, 330, '#aebcf8', '#d8c4fa', '#ffd3e6', '#fff0d8'),
  sunlight(430, 190, 380, 800, 330),
  at(690, 110, whiteCloud(170, 0.7)),
  at(250, 70, whiteCloud(150, 0.5)),
  hill([-10, 290, 180, 262, 400, 296, 600, 262, 810, 280], 480, greens.far),
  at(640, 268, castle(96)),
  // Its walls come up out of green.
  faded(0.8, at(604, 274, gardenBush(40)), at(626, 273, gardenBush(22, blossomPink))),
  faded(0.8, at(677, 275, gardenBush(42)), at(656, 273, gardenBush(22, blossomPink))),
  hill([-10, 312, 200, 318, 420, 306, 620, 322, 810, 300], 480, greens.middle),
  at(36, 330, gardenTree(190, blossomPink, 12)),
  at(772, 326, gardenTree(170, blossomPink, 4)),
  at(700, 330, toadstool(54, true)),
  at(742, 344, gardenBush(56)),
  at(560, 326, gardenBush(48, blossomPink)),
  meadow(77, 60, [0, 352], [800, 474]),
  way(spots('640 268 3, 610 296 6, 650 322 10, 520 356 24, 420 420 60, 330 490 130')),
  beams(420, -60, 470, [-26, -9, 9, 26]),
  motes(6, 24, [240, 60], [780, 330]),
  at(-4, 492, fronds(86)),
  at(28, 492, tallFlower(60, 15, blossoms[1]!)),
);

/** A chapter's place as it is found, in the light that falls there. */
const place = (film: keyof typeof light, ...pictures: string[]) =>
  [...pictures, at(0, 0, { scale: 8 }, light[film].svg)].join('');

const globeRoom = place('light-globe-room', room.bg_02.svg, room.bggggggg.svg);
const gardenStage = place('light-sunshine', stage.bg41.svg, at(150, 290, { scale: 0.833 }, stage._455.svg));
const frozenGarden = place(
  'light-ice',
  garden.bg_03.svg,
  at(205, 112, { scale: 1.4 }, rainbows.rainbowice.svg),
  at(-142, -27, { scale: 0.3025 }, frost.Bitmap379.svg),
  at(-10.6, 314.2, { scale: 0.5 }, frost.Bitmap378.svg),
);
/** The card's veil would turn so much white to grey. */
const dusk = [
  fill('M0 0H800V480H0z', downwards(['#1f55d6', 0.6], ['#3f8cf2', 0.5], ['#58b4fb', 0.42])),
  faded(0.66, at(400, 0, icicles(816, 62, 4))),
  ...spots('30 128 17, 72 196 11, 28 262 14, 66 330 9, 736 118 11, 772 176 17, 730 246 9, 776 262 10, 420 66 9').map(
    ([x, y, radius]) => at(x, y, flake(radius, '#b4e2ff')),
  ),
].join('');

/** Drawn twice as large as it shows, and larger than the stage; what the card hides is left out. */
const behindCard = (width: number, height: number, [x, y]: Point, shapes: string) =>
  picture(width, height, [
    fill(`M0 0H${width}V${height}H0z`, '#9cc6f6'),
    inPoints([x * 2, y * 2], 0.5, shapes, fill('M124 110H676V420H124z', '#5b46a6')),
  ]);

export default {
  instr: clouds,
  credit_screen800X480: clearing,
  info4: screen(gardenStage),
  Bitmap4: behindCard(1640, 1084, [18, 60], globeRoom),
  Bitmap5: behindCard(1620, 1020, [4.6, 27.2], frozenGarden + dusk),
} satisfies Pictures;
