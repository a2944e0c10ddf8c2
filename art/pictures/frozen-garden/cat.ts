// The ginger kitten that comes when Dazoz plays. It is told as a whole in its own points, sitting and looking to the left of the
// screen, and cut into the pieces that jump; the stage shows it at half of that size.
import { edged, fill, form, line, oval, type Pictures, type Point, round, shine, type Tone } from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { anchored, asShown, at, centred, inside, put, spots } from '../../places.ts';
import { buttonEye, cheeks, eyeLight, ginger, milk, shutEye } from '../../shapes/animals.ts';
import { partOf } from '../../shapes/fairies.ts';

/**
 * Outline width in the kitten's own points. It shrinks with whatever scale a piece gets in the
 * exports: under the head's 0.9 it becomes 3.06.
 */
const thick = 3.4;
const [, , dark, edge] = ginger;

/** Ear, head and muzzle; the eyes lie at (-47, 0) and (-2.5, -1), the mouth at (-25.6, 20). */
const head = (() => {
  // Used twice below, as the painted shape and as the bound for the markings. Some of those
  // overshoot it: the white muzzle oval reaches down to y 53, while the chin point lies at 33.
  const face = round(
    ...spots<Point>('-24 -38, 4 -36, 22 -20, 27 2, 20 21, -2 31, -26 33, -50 30, -68 20, -74 2, -69 -20, -52 -35'),
  );
  // Takes one foot of the ear, its tip and the other foot. Each side is a curve whose control
  // point is the middle of that side, raised by 4 or 7; the first is also shifted by a tenth of
  // the distance from second foot to tip. For the left ear that gives (-70.2, -42) and (-50, -55).
  const ear = (...[a, b, c]: readonly [Point, Point, Point]) =>
    `M${a.join(' ')}Q${(a[0] + b[0]) / 2 + (b[0] - c[0]) * 0.1} ${(a[1] + b[1]) / 2 - 4} ${b.join(' ')}Q${(b[0] + c[0]) / 2} ${(b[1] + c[1]) / 2 - 7} ${c.join(' ')}z`;
  // Later shapes cover earlier ones, so the ears come before the face, which hides their straight
  // lower edges. The nose and the shine come last, on top of the markings.
  return [
    form(ear([-68, -14], [-66, -62], [-34, -34]), ginger, thick),
    fill(ear([-62, -24], [-61, -50], [-42, -34]), '#ffb0ae'),
    form(ear([-12, -34], [22, -63], [25, -12]), ginger, thick),
    fill(ear([-2, -32], [18, -50], [20, -20]), '#ffb0ae'),
    form(face, ginger, thick),
    inside(face, [
      fill(oval(-26, 30, 34, 23), '#fffaf2'),
      fill(oval(-26, 14, 9, 18), '#fffaf2'),
      line('M-26-44V-20M-38-44Q-37-32-35-24M-14-44Q-15-32-17-24', dark, 5, 0.75),
      line('M30 6Q20 6 13 9M30 16Q20 14 12 16M-78 6Q-71 6-66 9M-78 15Q-71 13-66 15', dark, 3.6, 0.6),
      at(-26, 15, cheeks(33, 10)),
    ]),
    shine('M-60-16Q-53-30-38-34', 4, 0.6),
    edged('M-31.5 9.5Q-26 7-20.5 9.5Q-21 14.5-26 15.5Q-31 14.5-31.5 9.5z', '#f07a92', edge, 1.6),
  ].join('');
})();

/**
 * One path serves as outline and as bound, as in the head: the white belly reaches y 72 and the
 * first stripe starts at 14, both beyond the outline.
 */
const body = (() => {
  const path = round([-30, 30], [-14, 19], [8, 18], [28, 23], [35, 37], [30, 51], [12, 56], [-12, 56], [-29, 50]);
  return [
    form(path, ginger, thick),
    inside(path, [
      fill(oval(-20, 58, 24, 14), '#fffaf2'),
      line('M8 14V28M18 15Q18 24 17 30M27 19Q26 27 24 32', dark, 4.6, 0.75),
    ]),
  ].join('');
})();

/** About its own middle; open above, where it runs into the body. */
const paw = 'M-6.5-9C-6.5-2-7 3-8.5 5.5C-10.5 10-6 11.5 0 11.5C6.5 11.5 9 9.5 7.5 5C6.5 1 6.5-4 6.5-9';
/**
 * The fill closes the open top with a low arch up to y -11, but the stroke follows only the open
 * path, so no dark line crosses where leg meets body.
 */
const frontLeg = [
  fill(`${paw}Q0-13-6.5-9z`, lit(ginger[0], ginger[1], ginger[1])),
  line(paw, edge, thick),
  fill('M-8.5 6C-9.5 10-5 10 0 10C6 10 8 9 7 6Q0 2-8.5 6z', milk[1]),
  line('M-2.8 10.5V7.5M2.2 10.5V7.5', edge, 1.8, 0.8),
].join('');

/**
 * Unlike the front leg, it is outlined all round. The pale toes must follow the form, which would
 * otherwise cover them.
 */
const backLeg = [
  form('M-5-12.5C3-14.5 10.5-8 10 2C9.5 10 6 13 0 13H-7C-11 13-10.5 7.5-6 7.5C-8 2-9.5-10-5-12.5z', ginger, thick),
  fill('M-8 11.2C-9 9-6.5 8.7-4 8.7C-1 8.7 1 10 1 11.4z', milk[1]),
].join('');

/** From its root at (0, 0). */
const tail = [
  line('M4-4C30-4 40-22 34-38C30-50 36-58 47-56', edge, 17),
  line('M4-4C30-4 40-22 34-38C30-50 36-58 47-56', ginger[1], 11),
  line('M36-52Q40-57 47-56', milk[1], 11),
  line('M24-12L30-5M31-24L39-21M31-38L38-41', dark, 3.6, 0.85),
].join('');

/**
 * Shared by the open, half-closed and shut eye, so the colour holds through a blink.
 */
const button = '#4d2a18';

/** Both mouths are shown mirrored. */
const mouthOf = (open: boolean): string =>
  open
    ? [
        form('M-7-3Q0 1 7-3C7 5 4 6.5 0 6.5C-4 6.5-7 5-7-3z', ['#a03a52', '#8e2740', '#7a1f36', edge] as Tone, 2),
        fill(oval(0, 5, 3.6, 2), '#ff9fac'),
        line('M-9-5Q-4.5 0 0-4Q4.5 0 9-5', edge, 2.2),
      ].join('')
    : line('M-7.5-2.5Q-3.8 3.5 0-1.5Q3.8 3.5 7.5-2.5', edge, 2.2);

/**
 * The tail's anchor is its root, 5 points from the left and lower edges once scaled: 5 / 0.445 is
 * about 11.2 in the picture's own points. The half-closed eye is the open one flattened to 0.55
 * and lowered by 2.
 */
export default {
  _690: partOf(
    245,
    223,
    0.444,
    [0, 0],
    asShown([put(-21.5, -17.5, 1, [7.2, 7.2])], at(-2.2, -3, { scale: 0.9 }, head)),
  ),
  _692: partOf(242, 140, 0.3, [0.9, 37.4], at(0.1, 1.6, { scale: [0.98, 0.955] }, body)),
  _694: centred(74, 87, 0.3, at(0, -0.6, { scale: 0.95 }, frontLeg)),
  _693: centred(81, 98, 0.3, at(0, 0.2, { scale: 0.92 }, backLeg)),
  _691: anchored(145, 168, [5 / 0.445, 168 - 5 / 0.445], 0.445, tail),
  _695: centred(75, 48, 0.3, at(0, -0.6, { scale: 0.9 }, mouthOf(true))),
  _696: centred(98, 59, 0.2, mouthOf(false)),
  catEyeOpen: centred(100, 100, 0.2, buttonEye(17, button)),
  catEyeHalf: centred(100, 100, 0.2, at(0, 2, { scale: [1, 0.55] }, buttonEye(17, button))),
  catEyeShut: centred(100, 100, 0.2, shutEye(17, button, 2.6)),
  _382pngcopy: centred(92, 92, 0.15, eyeLight(17)),
  _393: centred(128, 78, 0.099, line('M-4.6 1.8Q0-2.6 4.6 1', edge, 2.4)),
} satisfies Pictures;
