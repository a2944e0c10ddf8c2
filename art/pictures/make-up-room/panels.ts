// What the make-up room brings along for its player: panels with room for three things, the dials over the flowers, the tray
// with the mirror, and the buttons.
import { cord, edged, fill, form, line, oval, type Pictures, type Point, picture, shine } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold, pink } from '../../palette.ts';
import { at, both, centred, inPoints, inside, spots, times } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { bow } from '../../shapes/dress.ts';
import { deepGreen, freshGreen } from '../../shapes/garden.ts';
import { flower, heart, leaf, soapBubble, star } from '../../shapes/nature.ts';
import { cream, rose } from '../../shapes/vanity.ts';
import buttons from '../screens/buttons.ts';

// The panel: three round trays on a garland that hangs down beside Tivvy.

const trays: readonly Point[] = spots('120 178, 240 290, 115 396');

/** A plate with a scalloped rim. */
function plate([x, y]: Point): string {
  // Twenty circles, 18 degrees apart on a radius of 64, are joined into one path. Neighbouring
  // middles lie about 20 apart and each circle is 19.2 wide, so they almost touch and the outline
  // of 4.6 closes the gap.
  const lace = times(20, (i) => {
    const angle = (i / 20) * Math.PI * 2;
    return oval(x + Math.cos(angle) * 64, y + Math.sin(angle) * 64, 9.6);
  }).join('');
  // The outline goes under the white, which leaves only its outer half to be seen; the rose disc
  // of radius 65 then hides the inner halves of the circles. What remains is a scalloped edge that
  // reaches to 73.6.
  return [
    fill(oval(x + 3, y + 7, 76), around('#7a2a58', 0.4, ['#7a2a58', 0.34], ['#7a2a58', 0])),
    line(lace, rose[3], 4.6),
    fill(lace, '#ffffff'),
    form(oval(x, y, 65), rose, 2.2),
    fill(oval(x, y, 58), downwards('#fff7ee', '#ffffff', '#fffaf4')),
    inside(oval(x, y, 58), [
      fill(oval(x, y - 69, 58, 20), around('#e8a8c4', 0.5)),
      fill(oval(x, y + 56, 48, 25), around('#ffd9e6', 0.7)),
    ]),
    cord(oval(x, y, 58), gold, 4.6, 2.4),
    shine(`M${x - 53} ${y - 32}Q${x - 42} ${y - 50} ${x - 24} ${y - 57}`, 4, 0.85),
  ].join('');
}

/**
 * Its curves end exactly in the middles of the three trays, so whoever moves a tray has to move
 * the curve with it. It starts at -8, above the upper edge, and therefore seems to come from
 * further up.
 */
const garland = 'M150-8C170 60 96 96 120 178C150 262 262 214 240 290C216 350 92 306 115 396';

/**
 * Painted from back to front: plates hide the garland where it passes through them, and the four
 * flowers share their points with leaves, which then seem to grow from behind them.
 */
const panel = [
  cord(garland, rose, 17, 13),
  line(garland, rose[0], 3, 0.8),
  ...spots('150 52 -70, 146 64 60, 184 232 62, 180 226 -160, 206 218 10, 176 342 130, 158 330 -70, 176 342 186').map(
    ([x, y, turn]) => at(x, y, { turn }, leaf(40, 20, freshGreen)),
  ),
  ...trays.map(plate),
  at(146, 56, { scale: 1.9 }, bow(rose, gold)),
  at(184, 232, flower(21, blossoms[0]!, 6)),
  at(206, 218, flower(14, blossoms[2]!, 5)),
  at(176, 342, flower(19, blossoms[1]!, 6)),
  at(158, 330, flower(12, blossoms[0]!, 5)),
  at(115, 470, form(heart(28), rose, 2.2), shine('M-8-6q1-3 4-3', 3, 0.85)),
].join('');

/** The wreath of light in which a chosen flower's bubble stands. */
const chosen = [
  fill(
    oval(174, 183, 172, 181),
    around('#fff2a8', 1, ['#ffe98a', 0.95], ['#ffe98a', 0.9], ['#ffd95a', 0.75], ['#ffd95a', 0]),
  ),
  ...times(16, (i) => {
    // The turn of each star keeps step with its angle, 22.5 degrees at a time, so one arm points
    // outwards. The stars stand 8 beyond the line of the ring, and the disc painted after them
    // covers their inner parts.
    const angle = (i / 16) * Math.PI * 2;
    return at(174 + Math.cos(angle) * 146, 183 + Math.sin(angle) * 154, { turn: i * 22.5 }, [
      fill(star(i % 2 ? 15 : 24, 4, 0.3), '#ffffff'),
    ]);
  }),
  edged(oval(174, 183, 138, 146), lit('#ffffff', '#fffbe6', '#fff0b8'), gold[3], 15),
  line(oval(174, 183, 138, 146), gold[1], 9),
  line('M56 134Q80 74 132 56', '#ffffff', 13, 0.95),
].join('');

// A flower bends in from the side and offers the mirror on a dish. The game mirrors it: here it comes from the left.

const bough = 'M-6 122C70 140 168 134 184 78';
/**
 * A petal has its foot at (0, 0) and its tip `length` above it, so turning fans the petals out
 * from one point. Some numbers in the path are parted by their minus signs alone; the length must
 * therefore be greater than zero.
 */
const cup = (turn: number, length: number) =>
  at(184, 84, { turn }, [
    form(
      `M0 0C${-length * 0.42} ${-length * 0.3}${-length * 0.34} ${-length * 0.86} 0 ${-length}C${length * 0.34} ${-length * 0.86} ${length * 0.42} ${-length * 0.3} 0 0z`,
      rose,
    ),
  ]);
/**
 * The outer petals come first and the middle one last, so that it lies in front. The green cup at
 * the end covers the point where all their feet meet.
 */
const offeringFlower = inPoints([0, 0], 0.77, [
  cord(bough, freshGreen, 13, 9),
  line('M-6 119C70 136 162 130 181 80', freshGreen[0], 2, 0.8),
  at(52, 130, { turn: -24 }, leaf(64, 30, freshGreen)),
  at(96, 131, { turn: 24 }, leaf(44, 22, deepGreen)),
  at(120, 130, { turn: -58 }, leaf(56, 26, deepGreen)),
  at(14, 126, { turn: 6 }, leaf(52, 24, deepGreen)),
  at(154, 120, { turn: 74 }, leaf(38, 18, freshGreen)),
  ...[-62, 40, -34, 18, -8].map((turn) => cup(turn, turn === 40 ? 42 : 54)),
  form('M168 76Q184 90 198 76Q201 92 184 97Q167 92 168 76z', freshGreen),
]);

/**
 * Told from its own middle, which is half of 202 by 83, and in the same scale as the flower. Its
 * 74 points to each side make about 96 of the 101 pixels there.
 */
const dish = inPoints(
  [101, 41.5],
  [0.77, 0.77],
  [
    fill(oval(0, 4, 75, 26), around('#7a2a58', 0.4, ['#7a2a58', 0.3], ['#7a2a58', 0])),
    form(oval(0, 0, 74, 25), cream),
    edged(oval(0, -1, 60, 18.5), downwards('#ffe3ec', '#fff4f6'), gold[1], 2.2),
    shine('M-64-8Q-46-19-18-21', 2.4, 0.95),
  ],
);

/** A tick on the game's round button: all is done. */
const tick = 'M-19 1L-6 14L20-15';
/**
 * The button is first moved back by half its own size, so that it shrinks about its middle and
 * stays under the tick, whatever size the button has.
 */
const done = at(77.5, 74.5, [
  at(0, 0, { scale: 0.505 }, at(-buttons.bt1.width / 2, -buttons.bt1.height / 2, buttons.bt1.svg)),
  at(0, 2, { scale: 1.45 }, line(tick, '#a82463', 15), line(tick, '#ffffff', 9.4)),
]);

/**
 * The cords begin at height 0, the upper edge of the picture, and seem to hang from something
 * above it. The board covers their lower ends, and the golden knobs go on top of both.
 */
const backSign = inPoints([78.5, 0], 0.53, [
  cord('M-22 0L-14 34M22 0L14 34', gold, 3.4, 1.6),
  form('M-34 38Q-34 30-26 30H26Q34 30 34 38V90Q34 98 26 98H-26Q-34 98-34 90z', rose),
  fill('M-28 40Q-28 36-24 36H24Q28 36 28 40V88Q28 92 24 92H-24Q-28 92-28 88z', '#fffaf2'),
  form('M-20 64L0 46V56H18V72H0V82z', pink),
  both(form(oval(14, 33, 3.4), gold, 1.4)),
]);

export default {
  _545: picture(372, 489, panel),
  poppoo: centred(152, 160, 1, soapBubble(71, 75, 4)),
  dswer: picture(349, 367, chosen),
  Bitmap265: picture(279, 182, offeringFlower),
  Bitmap264: picture(202, 83, dish),
  _453: picture(155, 149, done),
  _565: picture(157, 201, backSign),
} satisfies Pictures;
