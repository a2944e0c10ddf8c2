// The rabbit that hops in when Dazoz plays, in its own points: its body from the side, its head turned to us, looking to the left
// of the screen. The stage shows it at about a third of that size, so its lines are thick.
import { edged, fill, form, line, oval, type Pictures, type Point, round, shine } from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { anchored, asShown, at, centred, inside, put, spots } from '../../places.ts';
import { bunnyFur, buttonEye, cheeks, eyeLight, rosy, shutEye } from '../../shapes/animals.ts';

/**
 * The width is in the rabbit's points, and each picture has its own scale, so the same outline
 * takes about 9.8 pixels in the head (4.4 / 0.448) and 7.9 in the body (4.4 / 0.56).
 */
const thick = 4.4;
const edge = bunnyFur[3];
const dark = '#4a2f4e';

const face = round(
  ...spots<Point>('-4 -40, 22 -34, 38 -14, 41 8, 31 27, 10 38, -12 39, -33 31, -43 12, -40 -10, -27 -32'),
);
/**
 * The white muzzle reaches down to y 41, past the chin at 39, so it has to be cut to the face.
 * Muzzle, cheeks and nose share the middle x -6, which turns the head to the left; whoever moves
 * one moves all three. Eyes and mouth are pictures of their own.
 */
const head = [
  form(face, bunnyFur, thick),
  inside(face, fill(oval(-6, 26, 22, 15), '#ffffff'), at(-6, 16, cheeks(29, 11))),
  shine('M-30-16Q-24-29-10-34', 4.6, 0.9),
  edged('M-11.5 10.5Q-6 7.5-.5 10.5Q-1.5 15.5-6 16.5Q-10.5 15.5-11.5 10.5z', rosy[2], edge, 2),
].join('');

/** From its root at (0, 0), up and to the right. */
const earPath = 'M-3 3C-10-18-2-46 20-54C36-59 46-50 42-38C37-20 20-6 9 4Q3 8-3 3z';
const ear = [
  form(earPath, bunnyFur, thick),
  inside(earPath, fill('M3-3C-1-20 8-38 22-45C33-50 38-43 34-35C28-20 15-9 7-2z', lit(rosy[0], rosy[1], rosy[1]))),
].join('');

/**
 * Fur and cut share one path. Both ovals run past it, the white one to x -74 where the body ends
 * near -58, so without the cut they would show outside.
 */
const body = (() => {
  const path = round(...spots<Point>('-58 0, -44 -27, -10 -38, 28 -34, 54 -14, 60 10, 48 30, 14 38, -26 36, -52 22'));
  return [
    form(path, bunnyFur, thick),
    inside(path, fill(oval(-34, 32, 40, 18), '#ffffff'), fill(oval(40, 44, 50, 22), edge, 0.12)),
    shine('M-16-28Q8-33 28-26', 4, 0.9),
  ].join('');
})();

const toes = (x: number, y: number, gap = 6) => line(`M${x} ${y}v-5M${x + gap} ${y}v-5`, edge, 2.6, 0.8);

/** Its upper end is open, where it runs into the body. */
const limb = (path: string, ...more: string[]) =>
  fill(`${path}z`, lit(bunnyFur[0], bunnyFur[1], bunnyFur[1])) + line(path, edge, thick) + more.join('');

/**
 * Both ends lie at y -17, and the path comes without its z: limb closes it for the fill alone, so
 * no line crosses the place where the arm meets the body.
 */
const arm = limb('M-8-17C-10-4-10 6-10 11C-10 19-3 19 0 19C6 19 10 17 9 10C8 2 9-8 8-17', toes(-3, 17.5, 5));
const frontPaw = limb('M-4-15C-5-5-8-1-13 3C-18 8-15 16-7 16H5C13 16 14 9 12 3C10-4 11-9 11-15', toes(-8, 15));
/**
 * This one opens to the right, both ends at x 16, so its toes lie sideways and cannot come from
 * toes(), which draws upright strokes.
 */
const stretchedPaw = limb(
  'M16-6C6-7-4-8-11-7C-18-5-18 6-10 7C-2 8 8 7 16 7',
  line('M-14-1h5M-13.5 3.5h5', edge, 2.4, 0.8),
);

const backLeg = [
  form('M-2-26C16-28 27-12 25 6C24 19 14 27 0 27H-18C-28 27-28 15-17 14C-20 6-20-22-2-26z', bunnyFur, thick),
  line('M-6 14C2 12 10 6 12-3', edge, 2.6, 0.4),
  toes(-20, 26),
].join('');
const stretchedLeg = [
  form('M-4-34C10-36 20-24 18-8C16 4 10 12 8 22C6 32 2 36-6 35C-15 34-16 27-12 20C-16 4-20-30-4-34z', bunnyFur, thick),
  line('M-9 33l3-4M-3 34l2-5', edge, 2.4, 0.8),
].join('');

/**
 * Later pieces cover earlier ones: in the closed mouth the white teeth go over the lip line, and
 * their thin outline comes last.
 */
const mouth = (open: boolean) =>
  open
    ? [
        line('M0-11V-7', edge, 2.8),
        form('M-10-7Q0-1 10-7C10 4 5 9 0 9C-5 9-10 4-10-7z', ['#a03a52', '#8e2740', '#7a1f36', edge], 2.8),
        fill('M-5-4.5H5V1Q0 2.5-5 1z', '#ffffff'),
        fill(oval(0, 6.5, 5, 2.4), '#ff9fac'),
      ].join('')
    : [
        line('M0-9V-4M-10-5Q-5 3 0-4Q5 3 10-5', edge, 2.8),
        fill('M-3.5-1.5H3.5V4Q0 5.5-3.5 4z', '#ffffff'),
        line('M-3.5-1.5V4Q0 5.5 3.5 4V-1.5M0-1V4', edge, 1.3),
      ].join('');

/**
 * The factor before the shapes tells how many points one pixel covers: 216 pixels at 0.448 give
 * about 97 points, room for a face 84 wide and its line. Anchors are in pixels, hence the
 * divisions for the ear: its root lies 9 points from the left edge and 6 above the lower one, at
 * about (20, 120.6). A new scale there must be changed in all three places.
 */
export default {
  _659: centred(216, 198, 0.448, head),
  _660: anchored(121, 134, [9 / 0.448, 134 - 6 / 0.448], 0.448, at(0, -1.6, { scale: 0.88 }, ear)),
  _661: centred(235, 154, 0.56, body),
  _662: centred(88, 142, 0.3, at(0, -0.6, { scale: 0.95 }, arm)),
  _663: centred(73, 117, 0.3, [
    form(
      round([0, -14.5], [7.5, -8], [8, 2], [6, 12], [-2, 14.5], [-8, 9], [-8.5, -4], [-6, -12]),
      ['#ffffff', '#ffffff', '#f2e2ee', edge],
      3.4,
    ),
    shine('M-4-6Q-3-9 0-10', 2.4, 0.9),
  ]),
  _664: centred(196, 199, 0.3, backLeg),
  _669: centred(102, 171, 0.446, stretchedLeg),
  _665: centred(125, 123, 0.3, frontPaw),
  _668: centred(119, 71, 0.3, at(0, 0, { scale: 0.9 }, stretchedPaw)),
  _666: centred(111, 87, 0.3, mouth(false)),
  _667: centred(120, 96, 0.3, mouth(true)),
  // The clips show both eyes' pieces mirrored or turned.
  _313: centred(168, 154, 0.163, buttonEye(19, dark)),
  _315: centred(192, 161, 0.146, shutEye(19, dark, 3)),
  _312: centred(96, 96, 0.191, asShown([put(0, 0, 1, [-98.5, 81.5])], eyeLight(19))),
  _314: centred(108, 62, 0.097, line('M-3.4 1Q0-1 3.4 .6', edge, 1.6)),
} satisfies Pictures;
