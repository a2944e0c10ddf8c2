// The title: the fairies' garden on a dream's morning, and the game's name above it.
import { form, line, type Pictures, picture, type Shapes, type Tone } from '../../drawing.ts';
import { anchored, at, spots } from '../../places.ts';
import {
  blossoms,
  branch,
  castle,
  fronds,
  glow,
  greens,
  hill,
  motes,
  rainbowBow,
  sky,
  sunlight,
  way,
  whiteCloud,
} from '../../shapes/dreamland.ts';
import { blossomPink, gardenBush, gardenTree, leafGreen, meadow, tallFlower, toadstool } from '../../shapes/garden.ts';
import { headline } from '../../shapes/headline.ts';
import { daylight } from '../light.ts';

/**
 * Paints the title scene and the lettering that goes over it, as three separate pictures. The
 * garden is one string of shapes joined from back to front, so an entry's place in the list
 * decides what it covers: each hill hides the feet of what was set down before it. That is why the
 * path comes in two stretches. The far one ends at 640 346 with width 17, the near hill is painted
 * over that end, and the second stretch picks it up at 646 342 with width 18. Ribbon and name stay
 * out of the garden and have scales of their own.
 */
const garden = [
  sky(800, 330, '#ffb6a2', '#ffc6a8', '#ffdab0', '#ffeecb'),
  sunlight(590, 250, 330, 800, 330),
  at(560, 300, rainbowBow(262, 9, 0.3)),
  at(210, 30, whiteCloud(180, 0.4)),
  at(735, 118, whiteCloud(150, 0.8)),
  at(470, 236, whiteCloud(170, 0.7)),
  at(30, 236, whiteCloud(200, 0.75)),
  hill([-10, 280, 130, 250, 300, 284, 470, 262, 640, 282, 810, 240], 480, ['#d5dcf6', '#cfe6e4']),
  hill([-10, 298, 150, 272, 330, 296, 520, 272, 700, 268, 810, 262], 480, greens.far),
  at(742, 272, castle(150)),
  at(684, 276, gardenBush(34, blossomPink)),
  at(792, 278, gardenBush(42)),
  glow(742, 278, 90, 14, '#ffffff', 0.6),
  hill([-10, 306, 90, 306, 260, 332, 470, 302, 640, 320, 810, 292], 480, greens.middle),
  way(spots('742 272 5, 712 296 8, 724 320 11, 640 346 17')),
  at(452, 316, gardenTree(96, blossomPink, 5)),
  at(508, 316, gardenTree(58, leafGreen, 7)),
  at(806, 332, gardenTree(84, blossomPink, 8)),
  at(42, 326, gardenTree(138, blossomPink, 11)),
  at(124, 334, toadstool(60, true)),
  at(404, 324, gardenBush(54)),
  at(168, 338, gardenBush(40)),
  hill([-10, 350, 180, 340, 400, 352, 600, 338, 810, 354], 480, greens.near),
  way(spots('646 342 18, 600 376 34, 640 420 62, 560 490 120')),
  glow(299, 374, 130, 62, '#f6ffd0', 0.8),
  meadow(21, 46, [0, 356], [500, 470]),
  meadow(33, 14, [690, 356], [800, 470]),
  at(-6, 492, fronds(86)),
  at(806, 496, fronds(92)),
  at(30, 490, tallFlower(78, 17, blossoms[0]!)),
  at(70, 494, tallFlower(54, 13, blossoms[1]!)),
  at(452, 494, tallFlower(46, 12, blossoms[2]!)),
  at(756, 494, tallFlower(44, 12, blossoms[1]!)),
  at(0, 0, branch(150)),
  motes(9, 18, [440, 90], [780, 400]),
  motes(4, 8, [20, 280], [420, 440], 5),
].join('');

/**
 * For Tivvy's line. Like the tones below, it runs from the lightest colour to the darkest, and
 * code that takes a tone relies on that order.
 */
const pink: Tone = ['#ffd0e6', '#ff7db8', '#e83f94', '#a81f68'];
const sunny: Tone = ['#fff7b8', '#ffd23e', '#f79a2a', '#a85a12'];
/**
 * Its last colour is also given as the edge of the word Baby, so change both together.
 */
const white: Tone = ['#ffffff', '#ffffff', '#ffe3f0', '#c2367c'];

/** The stage's own points, in the picture that holds the game's name. */
const name = (...shapes: Shapes[]) => anchored(1045, 358, [-22 / 0.665, -53.2 / 0.671], [0.665, 0.671], ...shapes);

/** A satin ribbon for the first word, folded back at both ends. */
const satin: Tone = ['#ffe3ef', '#ff9cc8', '#ef5f9f', '#b93e78'];
/**
 * The satin moved one step darker, so that the ends seem to lie behind the band; the darkest
 * colour stays the same for both.
 */
const fold: Tone = [satin[1], satin[2], '#d84a8c', satin[3]];
/**
 * The ends come first because the band has to cover their inner edges: the left end reaches in to
 * 26 while the band starts at 10, and the right end starts at 118 while the band runs to 135.
 */
const ribbon = [
  form('M22 26L0 24L9 41L4 60L26 62z', fold),
  form('M118 14L143 10L135 30L145 49L120 54z', fold),
  form('M10 14C46 7 96 5 131 5L135 51C98 51 50 53 14 60z', satin),
  line('M16 18.5C50 12 96 10 126 10M19 54C54 47 96 46 130 46', '#ffffff', 1.8, 0.6),
].join('');

/**
 * The name's corner stands at stage point 22 53.2, so the words can be placed in stage points.
 * Tivvy at 326 114 comes to pixel (326 - 22) / 0.665 = 457 across and (114 - 53.2) / 0.671 = 91
 * down. Later words lie over earlier ones.
 */
export default {
  wellcome: picture(800, 480, garden, daylight('title')),
  _700: anchored(474, 128, [9, 0], 0.514, ribbon),
  titel__: name(
    at(118, 93, { turn: -4 }, headline('Baby', { size: 40, tones: [white], edge: '#c2367c', rise: 1 })),
    at(326, 114, headline('Tivvy', { size: 116, tones: [pink], rise: 7, lean: 5 })),
    at(266, 224, headline('Tutuvale', { size: 108, tones: [sunny], rise: 9, lean: 5 })),
  ),
} satisfies Pictures;
