// Fairies put together from their own pictures, as the game does it, for pictures in which they are seen small: in a hint
// bubble, on a poster. Each stands at ease and looks at us; (0, 0) lies at her waist, her feet reach down to 125.
import { combine, identity, place } from '../src/kit/matrix.ts';
import { at, both, line, type Picture, type Point, type Tone } from './drawing.ts';
import { type Character, vir, zaveda, zazor } from './palette.ts';
import virsSide from './pictures/fairies/vir.ts';
import virsPictures from './pictures/fairies/vir-front.ts';
import zavedasPictures from './pictures/fairies/zaveda.ts';
import zazorsPictures from './pictures/fairies/zazor.ts';
import { eye, pupil } from './shapes/eyes.ts';
import { fairyHand, fairyMouth, type Placing, put } from './shapes/fairies.ts';
import { wing } from './shapes/nature.ts';

/** A finished picture inside another one, its middle at (x, y). */
export const pasted = ({ svg, width, height }: Picture, [x, y]: Point, scale: number | Point = 1, turn = 0) =>
  at(x, y, { scale, turn }, at(-width / 2, -height / 2, {}, svg));

/** A finished picture where a figure's clips show it, from the figure inwards. */
export function within(places: readonly Placing[], { svg }: Picture): string {
  const still = { x: 0, y: 0, scaleX: 1, scaleY: 1, turn: 0, skewX: 0, skewY: 0, pivotX: 0, pivotY: 0 };
  let shown = identity();
  for (const given of places) shown = combine(shown, place({ ...still, ...given }, identity()), identity());
  const { a, b, c, d, x, y } = shown;
  return `<g transform="matrix(${[a, b, c, d, x, y].map((value) => value.toFixed(5)).join(' ')})">${svg}</g>`;
}

/** Both eyes with their brows; `apart` is how far each pupil lies from the middle. */
function eyes({ iris, hair }: Character, [x, y]: Point, apart: number, size: number, lash: string): string {
  const one = at(-apart, 0, { scale: size }, eye('open', lash));
  return at(
    x,
    y,
    {},
    both(one, line(`M${-apart - 7}-27Q${-apart}-31 ${-apart + 6}-28`, hair[2], 2.2)),
    ...[-apart, apart].map((pupilX) => at(pupilX, 0, { scale: size * 1.06 }, pupil(iris))),
  );
}

const wings = (tone: Tone, y: number) => at(0, y, {}, both(at(8, 0, { scale: 0.82 }, wing(tone))));

/** An arm on the right of the screen and its mirror image, the joint pieces told from shoulder to wrist. */
const arms = (upper: Picture, forearm: Picture, [shoulder, elbow, wrist]: readonly [Point, Point, Point], middle = 0) =>
  at(
    middle,
    0,
    {},
    both(pasted(upper, shoulder, 0.3), pasted(forearm, elbow, 0.3), at(...wrist, {}, fairyHand('dancing', -6, 0.6))),
  );

const standing = [
  [29, -7],
  [36, 23],
  [40, 38],
] as const;

export const zavedaStanding = [
  wings(zaveda.wings!, -14),
  pasted(zavedasPictures._208_1, [-1, -80], 0.553),
  arms(zavedasPictures._203, zavedasPictures._204, standing, -2),
  pasted(zavedasPictures.Dressghash, [-2.4, 44.9], 0.347),
  pasted(zavedasPictures._207_1, [-3.6, -62.3], 0.553),
  eyes(zaveda, [-3.8, -69.6], 17.4, 0.53, '#4a2412'),
  at(-3.6, -43.5, {}, fairyMouth('smile')),
].join('');

export const zazorStanding = [
  wings(zazor.wings!, -20),
  arms(zazorsPictures._465, zazorsPictures._464, standing, 0),
  pasted(zazorsPictures.zazorBody125, [2, 45.1], [0.354, 0.35]),
  pasted(zazorsPictures.Bitmap132, [-3.7, -34.3], 0.5),
  pasted(zazorsPictures._459, [0.7, -78.2], 0.444),
  eyes(zazor, [-3.8, -69.6], 17.4, 0.53, '#5b3312'),
  at(-3.6, -43.5, {}, fairyMouth('smile')),
].join('');

export const virStanding = [
  wings(vir.wings!, 2),
  within([{ x: -4, y: -64 }, put(-62.1, -72.1, [0.698, 0.66], [6.9, 5.8])], virsSide._587),
  arms(
    virsPictures._634,
    virsPictures._635,
    [
      [28, 12],
      [36.5, 35.5],
      [39, 50],
    ],
    3,
  ),
  pasted(virsPictures.Miadressnew, [3, 58], [0.352, 0.346]),
  pasted(virsPictures._632, [1, -66.6], 0.444),
  pasted(virsPictures._548, [1, -127], [0.379, 0.351]),
  eyes(vir, [1, -61.6], 22.5, 0.62, '#23406b'),
  at(1, -32, {}, fairyMouth('glance', 0.62)),
].join('');
