// The party at the end of the game: evening in the garden, with light in every window of the castle and lanterns in the trees. Its
// middle is calm, since seven friends stand there; what is brightest and dearest lies round them.

import { fill, line, oval, type Pictures, picture, shine, type Tone, together } from '../../drawing.ts';
import { around, lit } from '../../paints.ts';
import { rainbow } from '../../palette.ts';
import { at, mirrored, spots, times } from '../../places.ts';
import { blossoms, castle, fronds, glow, hill, motes, rainbowBow, sky, whiteCloud } from '../../shapes/dreamland.ts';
import { gardenBush, gardenTree, grass, meadow, tallFlower } from '../../shapes/garden.ts';
import { heart } from '../../shapes/nature.ts';
import bed from '../frozen-garden/bed.ts';
import { daylight } from '../light.ts';

/** A string of flags, hearts and lanterns between two hooks. */
function bunting(from: number, to: number, sag: number, count: number): string {
  // Nothing at either hook and the full sag halfway: 4 * 30 * 0.5 * 0.5 = 30. This is the very
  // curve of the string below, whose control point lies at twice the sag, so every piece hangs on
  // it. Change both together.
  const height = (part: number) => 4 * sag * part * (1 - part);
  const hung = times(count, (i) => {
    // The half step keeps the pieces off the hooks, where two strings may meet. Of 13, the first
    // hangs at 0.04 of the way and the seventh exactly in the middle.
    const part = (i + 0.5) / count;
    const colour = rainbow[i % rainbow.length]!;
    // Every third piece is a heart, hung 9 lower than a flag; the pale fold is a flag's alone and
    // gets strength 0 on a heart.
    const flag = i % 3 === 2 ? fill(heart(19), colour) : fill('M-9 0H9L0 20z', colour);
    return at(from + (to - from) * part, height(part) + (i % 3 === 2 ? 9 : 0), [
      flag,
      fill('M-9 0H0L-3 13z', '#ffffff', i % 3 === 2 ? 0 : 0.3),
    ]);
  });
  // The string comes first, so that the pieces cover it where they hang.
  return line(`M${from} 0Q${(from + to) / 2} ${sag * 2} ${to} 0`, '#ffffff', 2.2, 0.9) + hung.join('');
}

/**
 * Placed by the middle of its body. The string is drawn first, and its upper end hides under the
 * body; it reaches 78 times the size below that middle, 74 for a size of 0.95.
 */
const balloon = (x: number, y: number, size: number, colour: string) =>
  at(x, y, { scale: size }, [
    line('M0 26Q6 50-2 78', '#ffffff', 1.2, 0.8),
    fill('M0 27C-16 20-21 4-21-6C-21-19-12-27 0-27C12-27 21-19 21-6C21 4 16 20 0 27z', lit('#ffffff', colour, colour)),
    fill('M-4 30L0 25L4 30z', colour),
    shine('M-11-13Q-8-19-2-21', 3.4, 0.8),
  ]);

/**
 * Placed by the middle of its light, with the thread's upper end 22 above. The halo lies
 * underneath, so that it doesn't veil the lantern.
 */
const lantern = (x: number, y: number, colour: string) =>
  at(x, y, [
    fill(oval(0, 0, 28), around('#ffe27c', 0.7)),
    line('M0-22V-9', '#fff0c0', 1.3),
    fill(oval(0, 0, 7.6, 9), lit('#fffbd8', '#ffe684', colour)),
    line('M-4-8.6H4M-4 8.6H4', '#c8783c', 2),
  ]);

/** Evening light lies on its crown, and lanterns hang from it. */
const rosy: Tone = ['#ffd6e6', '#fa98c6', '#cf62ac', '#95428c'];
const leafy: Tone = ['#e0f28c', '#84c868', '#3c9470', '#2c705c'];
/**
 * The lanterns' places are parts of the tree's height, so they stay in the crown of a small tree
 * and a large one, though their own size does not change: at a height of 96 the first hangs 29 to
 * the left and 44 up. The seed also shifts the order of their colours.
 */
const litTree = (x: number, y: number, height: number, tone: Tone, seed: number) =>
  at(x, y, [
    gardenTree(height, tone, seed),
    ...spots('-0.3 -0.46, -0.1 -0.6, 0.13 -0.44, 0.32 -0.54').map(([across, up], i) =>
      lantern(across * height, up * height, ['#ffc84c', '#ff9a6c', '#ffe27c'][(i + seed) % 3]!),
    ),
  ]);

/** Somebody is at home behind each of its windows. */
const litCastle = (height: number) =>
  at(0, 0, { scale: height / 110 }, [
    fill(oval(0, -50, 96, 84), around('#ffe08c', 0.8)),
    castle(110, '#ffe6d4', '#e2a0c8', '#b455b4'),
    ...spots('-36 -29, 36 -33, -18 -45, 19 -41, 0 -56, -30 -16, -19 -16, 19 -16, 30 -16').map(([x, y]) =>
      at(x, y, [fill(oval(0, 0, 9), around('#ffc43c', 0.8)), fill('M-2.6 4V-1a2.6 3.2 0 0 1 5.2 0V4z', '#fff2a0')]),
    ),
    fill('M-7 0V-13a7 8 0 0 1 14 0V0z', lit('#fffbd0', '#ffe27c', '#ffb04c')),
  ]);

/** Out of the bed in the frozen garden, where it has grown. */
const grown = (id: 'Bitmap271' | 'Bitmap272', size: number) => {
  const { svg, width, height } = bed[id];
  // Moves the picture so that the middle of its lower edge is at (0, 0) and it can be planted like
  // a flower. The shift needs the same factors as the scale: 100 high at size 0.8 shows 32 high
  // and begins at -32.
  return at((-width / 2) * 0.44 * size, -height * 0.4 * size, { scale: [0.44 * size, 0.4 * size] }, svg);
};
/**
 * Planted from the stage's lower left corner, with later plants in front of earlier ones. The feet
 * lie a little below 0, out of sight under the stage's edge. The right corner is the same bed
 * mirrored, so a change here shows on both sides.
 */
const corner = [
  at(34, 4, grown('Bitmap271', 0.9)),
  at(10, 8, fronds(84, ['#6cc860', '#2c8458'])),
  at(66, 8, fronds(52, ['#7cd468', '#2f8c58'])),
  at(70, 22, grown('Bitmap272', 0.8)),
  at(14, 4, tallFlower(66, 17, blossoms[1]!)),
  at(62, 6, tallFlower(42, 14, blossoms[0]!)),
  at(92, 8, tallFlower(30, 10, blossoms[2]!)),
  at(36, 6, tallFlower(28, 15, blossoms[0]!)),
];

/**
 * Painted from back to front, so the order matters. The rainbow's middle lies lower than the first
 * ridge, and the hills hide its feet. The sky ends at 300, and the hills cover all below it. The
 * daylight falls on the land before castle, trees and lanterns are set on it. The two strings of
 * flags share the hook at 400, and the corner beds come last, in front of everything.
 */
const party = picture(
  800,
  480,
  together([
    sky(800, 300, '#5a3cc0', '#9a4cd0', '#e868b4', '#ff9c8c', '#ffd484'),
    motes(5, 40, [0, 0], [800, 130], 5),
    at(400, 312, rainbowBow(330, 10, 0.42)),
    at(520, 92, whiteCloud(130, 0.3)),
    at(268, 112, whiteCloud(110, 0.24)),
    glow(400, 250, 330, 150, '#fff0a0', 0.8),
    hill([-10, 270, 170, 240, 400, 274, 620, 236, 810, 262], 480, ['#a8d884', '#58ac80']),
    hill([-10, 300, 200, 282, 400, 290, 600, 280, 810, 302], 480, ['#b4e070', '#54b068']),
    hill([-10, 356, 200, 340, 400, 334, 600, 340, 810, 356], 480, ['#a4dc5c', '#2f9454']),
    daylight('party'),
    // Their own light is stronger.
    at(610, 244, litCastle(150)),
    at(520, 262, gardenBush(60, rosy)),
    at(690, 262, gardenBush(66, leafy)),
    litTree(170, 262, 96, leafy, 3),
    litTree(62, 276, 150, rosy, 5),
    litTree(768, 280, 156, rosy, 9),
    ...times(16, (i) => at(24 + i * 50, 350 + (i % 3) * 9, grass(34, 14, i + 3, ['#c8f07c', '#54b05c00']))),
    meadow(8, 110, [0, 348], [800, 474]),
    // Below the makers' mark.
    at(0, 42, bunting(-10, 400, 30, 13)),
    at(0, 42, bunting(400, 810, 30, 13)),
    balloon(46, 128, 0.95, '#ff94bf'),
    balloon(92, 96, 0.8, '#ffd23e'),
    balloon(752, 116, 0.95, '#8fd0f7'),
    balloon(708, 148, 0.75, '#c9a2f5'),
    ...times(26, (i) => at(8 + i * 32, 484, grass(40, 22 + (i % 4) * 4, i + 3, ['#b4ec74', '#2c8c54']))),
    at(0, 480, corner),
    at(800, 480, mirrored(corner)),
  ]),
);

export default { uwin: party } satisfies Pictures;
