// The game on Tivvy's tablet: a toy bunny with fairy wings climbs from cloud to cloud and collects crowns. It shows tiny on
// the tablet in her hands and large in the pop-up.
import { letters } from '../../../src/library/text/letters.ts';
import { edged, fill, form, line, oval, type Pictures, picture, type Shapes, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit, spread } from '../../paints.ts';
import { gold, rainbow } from '../../palette.ts';
import { anchored, at, both, faded, inside, spots, times } from '../../places.ts';
import { cloud, cloudWhite, crown, heart, star } from '../../shapes/nature.ts';
import { box } from '../../shapes/room.ts';

/**
 * The first three colours of a tone shade the surface and the fourth draws its outline, as wing()
 * shows with film. The large bunny, its separate wings and the little preview share these tones,
 * so a change here keeps them matching.
 */
const plush: Tone = ['#ffffff', '#fff2f8', '#f2cfe2', '#a8578a'];
const tulle: Tone = ['#f6e2ff', '#d3a4f7', '#a06adc', '#65399f'];
const satin: Tone = ['#ffd0e4', '#ff8fbd', '#ea5596', '#a82c66'];
const film: Tone = ['#ffffff', '#c8f2ff', '#b9b4ff', '#6f78c8'];

/** The bunny without its wings, 98 points wide and 141 high; the wings join at the sides of its bodice. */
function bunny(): string {
  // One ear only, drawn about its own middle line; both() supplies its mirror image, as it does
  // for leg and arm.
  const ear =
    form('M-7 26C-17 20-24 2-14 2C-5 1-1 12 0 26z', plush, 2.6) +
    fill('M-7 22C-13 17-17 7-13 6C-8 6-5 14-4 22z', '#ffb3d0');
  const leg =
    form('M-11 84L-9 118H-1V84z', plush, 2.6) +
    form('M-11 112C-14 122-12 135-6 137C0 136 2 122-0 112C-3 116-8 116-11 112z', satin, 2.6) +
    line('M-10 110L-1 103M-10 103L-1 110', satin[2], 1.8);
  // The shift by 49, half the width of 98, lets the body be drawn around x 0, which mirroring
  // needs. Later parts cover the joints of earlier ones: the skirt hides the tops of the legs, and
  // the head hides the roots of the ears. The glints in the eyes are not mirrored: they sit 1.3 to
  // the left of either eye, at -10.5 - 1.3 and 10.5 - 1.3, so the light comes from one side.
  return at(49, 0, [
    both(leg),
    both(form('M-8 54C-18 56-27 66-27 74C-26 80-19 80-16 75C-14 70-10 66-7 64z', plush, 2.6)),
    form(
      'M-9 64C-26 68-39 80-43 90C-38 96-33 92-29 96C-23 100-18 95-12 98C-5 101 5 101 12 98C18 95 23 100 29 96C33 92 38 96 43 90C39 80 26 68 9 64z',
      tulle,
      2.6,
    ),
    line('M-6 70L-18 90M0 70V94M6 70L18 90', '#ffffff', 1.8, 0.7),
    form('M-8 50C-4 54 4 54 8 50L9 66C4 70-4 70-9 66z', satin, 2.6),
    both(at(-3, 0, ear)),
    at(0, 52, { scale: 0.84 }, [
      form('M0-38C-18-38-26-29-26-19C-26-6-15 0 0 0C15 0 26-6 26-19C26-29 18-38 0-38z', plush, 3),
      both(fill(oval(-10.5, -19, 4.4, 5.6), '#3b2140'), fill(oval(-18, -11, 4.4, 3), '#ff9a97', 0.7)),
      ...[-11.8, 9.2].map((x) => fill(oval(x, -21.2, 1.6, 2), '#ffffff')),
      fill(oval(0, -13.5, 2.8, 2), '#f0609c'),
      line('M0-11.5V-9.5M-4.5-9C-2.5-6 0-7 0-9.5C0-7 2.5-6 4.5-9', '#a8578a', 1.7),
      at(0, -35, { scale: 0.4 }, crown()),
    ]),
  ]);
}

/**
 * Both wing shapes start close to 0, 0, the point where they join the body, so turning them swings
 * them about that joint.
 */
const upperWing = 'M3 2C14-2 34 0 42 8C49 16 44 27 32 28C18 29 6 16 3 2z';
const lowerWing = 'M3 1C16 2 34 18 36 34C37 46 28 52 19 48C8 42 3 20 3 1z';
/**
 * Only the surface is faded; outline and veins are laid on afterwards at their own strength. The
 * veins are passed in because the preview gets one simple stroke where the large wings get two
 * curves.
 */
const wing = (path: string, veins: string) =>
  faded(0.9, fill(path, lit(film[0], film[1], film[2]))) + line(path, film[3], 2.4) + line(veins, '#ffffff', 1.8, 0.85);

/** Bunny and wings in one, for the little preview. */
function flyingBunny(): string {
  const wings =
    at(8, 53, { turn: -40 }, wing(upperWing, 'M8 5L36 16')) + at(8, 62, { turn: -14 }, wing(lowerWing, 'M7 8L24 38'));
  // The same shift by 49 as in bunny() puts the joints at the sides of the bodice, 8 points from
  // the middle. The wings come first and so lie behind the body.
  return at(49, 0, both(wings)) + bunny();
}

/** The tablet from the front, its screen from pixel 36, 30 to 553, 330. */
const screen = box(36, 30, 517, 300, 16);

/**
 * What is shown may run past the screen, since it is cut to shape here. The screen's outline
 * follows, to cover the cut edge.
 */
function tabletFrame(...shown: string[]): string {
  return [
    form(box(3, 3, 583, 354, 38), ['#e4fffa', '#8ff0e0', '#3cc4bd', '#1d7a80'], 3),
    line('M30 11H480', '#ffffff', 4, 0.85),
    inside(screen, ...shown),
    line(screen, '#1d666e', 3),
    form(oval(570, 180, 9, 15), ['#ffffff', '#ffd0e4', '#ff8fbd', '#c9447f']),
  ].join('');
}

const puff = (x: number, y: number, width: number, opacity = 1) =>
  at(x, y, fill(cloud(width, width * 0.5), cloudWhite, opacity));

/**
 * The rainbow's ovals are centred at y 372, below the screen, so only an arch with its top at 372
 * - 226 = 146 shows. The bands are 11.5 wide but step by 11, which leaves no gaps between them.
 * The clouds come last and veil the foot of the castle.
 */
const sky = [
  fill(box(30, 24, 530, 312), downwards('#7f8cf0', '#b7a4f6', '#ffc4e4', '#fff0c4')),
  ...rainbow.map((colour, i) => line(oval(294, 372, 250 - i * 11, 226 - i * 11), colour, 11.5, 0.5)),
  ...spots('70 70 5, 150 108 3.5, 240 56 4, 372 64 5, 452 100 4, 520 150 4, 96 170 4').map(([x, y, size]) =>
    at(x, y, fill(star(size, 4, 0.3), '#ffffff', 0.9)),
  ),
  // a castle far below
  fill('M238 330V268L250 250L262 268V280H274V248L290 222L306 248V280H318V268L330 250L342 268V330z', '#9a7ae0', 0.55),
  puff(90, 300, 190, 0.9),
  puff(520, 296, 180, 0.9),
  puff(230, 324, 210),
  puff(390, 318, 220),
].join('');

const confetti = times(46, (i) => {
  // Multiplying and taking the remainder scatters the pieces without chance, so the picture is the
  // same each time. The remainders keep x within 44 to 545 and y within 38 to 321, inside the
  // screen. For i = 4 this gives 44 + 548 % 502 = 90 and 38 + 356 % 284 = 110.
  const [x, y] = [44 + ((i * 137) % 502), 38 + ((i * 89) % 284)];
  const colour = rainbow[i % rainbow.length]!;
  // Every third piece, starting with the first, is a star; the others are strips.
  return at(x, y, { turn: (i * 47) % 180 }, i % 3 ? fill(box(-5, -2.5, 10, 5, 2), colour) : fill(star(6), colour));
}).join('');

const party = fill(box(30, 24, 530, 312), around('#ffe3f4', 1, '#e7a4f2', '#9a6ae4', '#6a48c4')) + confetti;

/** Rays that look right however they are turned. */
function rays(): string {
  // The light fades to nothing at 212, the length of a wedge, so the rays have no hard ends.
  const light = spread(0, 0, 212, ['#fff9d0', 1], ['#fff3b0', 0.8], ['#fff3b0', 0]);
  const wedge = (turn: number) => at(259, 211, { turn }, fill('M0 0L-26-212H26z', light));
  // The wedges stand about 25.7 degrees apart and are about 14 degrees wide, which leaves clear
  // gaps between them.
  const beams = times(14, (i) => wedge((i * 360) / 14));
  return faded(0.75, ...beams) + fill(oval(259, 211, 160), around('#ffffff', 0.8));
}

function winCaption(): string {
  // The width of the lettering is needed to centre it: half of it is taken from 283, the middle of
  // the picture of 566.
  const { path, width } = letters('You win!', 84);
  // The letters are painted three times, and the order matters: a line of 20 reaches 10 beyond
  // their edge, the white one of 9 reaches 4.5, and the fill covers the inner halves. What remains
  // is a white rim with a dark one around it.
  return [
    form('M60 44C180 18 386 18 506 44L540 62L520 96L546 140C386 112 180 112 20 140L46 96L26 62z', satin, 5),
    line('M64 56C182 32 384 32 502 56', '#ffffff', 5, 0.6),
    at(283 - width / 2, 108, [
      line(path, '#7a1f58', 20),
      line(path, '#ffffff', 9),
      fill(path, downwards('#fff7b8', '#ffd23e', '#f59a24')),
    ]),
    ...spots('70 92 26 -14, 498 92 26 14, 136 170 17 10, 430 170 17 -10').map(([x, y, size, turn]) =>
      at(x, y, { turn }, form(star(size), gold, 4), shine(`M${-size * 0.3} ${-size * 0.2}l3-5`, 4, 0.9)),
    ),
  ].join('');
}

const hearts = [28, 84, 140].map((x) =>
  at(x, 22, form(heart(40), ['#ffc0d4', '#ff5f8f', '#d42f6c', '#8f1f4c'], 4), shine('M-11-6q2-5 6-5', 4, 0.9)),
);

/** On the small screens the game stands on its head, since the tablet is seen from the other side. */
const upsideDown = (height: number, ...shapes: Shapes[]) => at(0, height, { scale: [1, -1] }, ...shapes);

/**
 * At ten times its size the bunny measures 980 by 1410 and just fits its picture; in the preview,
 * 57 + 49 × 2.48 = 178.5 puts it in the middle of 358. The second small screen turns over only its
 * stars, as its rays look the same either way up. Its confetti expects at least six colours in the
 * rainbow.
 */
export default {
  Bitmap236: picture(589, 360, tabletFrame(sky)),
  Bitmap240: picture(589, 360, tabletFrame(party)),
  Bitmap237: picture(985, 1413, at(0, 0, { scale: 10 }, bunny())),
  Bitmap238: picture(467, 297, [
    at(0, 12, { scale: [10, 9.5] }, wing(upperWing, 'M7 5C18 6 30 10 40 17M7 8C16 14 24 20 32 23')),
  ]),
  Bitmap239: picture(388, 524, [
    at(0, 0, { scale: 10 }, wing(lowerWing, 'M6 7C16 14 26 26 30 38M6 12C10 24 14 34 20 42')),
  ]),
  _47: picture(358, 361, at(57, 6, { scale: 2.48 }, flyingBunny())),
  _46: anchored(237, 184, [118.5, 149], 0.3, crown()),
  _48: picture(248, 120, [
    at(124, 60, edged(cloud(240, 116), downwards('#ffffff', '#fff2fa', '#ffb9dc'), '#d97fb4', 5)),
    line('M66 56C68 46 76 40 88 39', '#ffffff', 8),
  ]),
  _718: picture(194, 44, ...hearts),
  'golden-star': picture(60, 60, at(30, 31, form(star(26), gold, 4), shine('M-8-6l3-5', 4, 0.9))),

  Bitmap245: picture(518, 422, rays()),
  Bitmap33: picture(566, 205, winCaption()),
  Bitmap246: picture(130, 64, [
    form('M12 12H118L104 32L118 52H12L26 32z', tulle, 3),
    ...[38, 65, 92].map((x) => at(x, 32, form(heart(22), satin, 2.6))),
  ]),
  Bitmap247: picture(231, 64, [
    form(box(6, 14, 219, 36, 18), tulle, 3),
    ...[44, 115, 187].map((x, i) => at(x, 32, form(star(i === 1 ? 30 : 25), gold, 3), shine('M-8-4l3-5', 3.5, 0.9))),
  ]),

  _49: picture(298, 96, [
    upsideDown(96, [
      fill(box(0, 0, 298, 96), downwards('#8a90f2', '#c4a8f6', '#ffc8e4')),
      ...[40, 130, 216, 280].map((x, i) => at(x, 92, fill(cloud(110, i % 2 ? 34 : 46), cloudWhite))),
      ...[30, 92, 160, 250].map((x, i) => at(x, 18 + (i % 2) * 20, fill(star(5, 4, 0.3), '#ffffff', 0.9))),
    ]),
  ]),
  _50: picture(263, 101, [
    fill(box(0, 0, 263, 101, 6), around('#fff0fa', 1, '#e9a8f2', '#8f62dc')),
    inside(box(0, 0, 263, 101, 6), [
      faded(0.5, ...times(12, (i) => at(131, 50, { turn: i * 30 }, fill('M0 0L-14-160H14z', '#fff6c0')))),
      ...times(26, (i) => fill(oval(10 + ((i * 71) % 246), 8 + ((i * 37) % 88), 4, 3), rainbow[i % 6]!)),
    ]),
    ...[34, 229].map((x) => at(x, 50, { scale: [1, -1] }, form(star(24), gold, 4))),
  ]),
  levelpatch: picture(714, 561, fill(box(0, 0, 714, 561), around('#4a3590', 1, '#32246e', '#1f1650'))),
} satisfies Pictures;
