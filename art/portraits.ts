// Fairies put together from their own pictures, as the game does it, for pictures in which they are seen small: in a hint
// bubble, on a poster. Each stands at ease and looks at us; (0, 0) lies at her waist, her feet reach down to 125.
import type { Fairy } from '../src/library/characters/fairies/faces.ts';
import type { Picture, Point, Shapes, Tone } from './drawing.ts';
import { dazoz, vir, zaveda, zazor } from './palette.ts';
import dazozsPictures, { farArmShown } from './pictures/fairies/dazoz.ts';
import hands, { piccoloShown } from './pictures/fairies/hands.ts';
import virsSide from './pictures/fairies/vir.ts';
import virsPictures from './pictures/fairies/vir-front.ts';
import zavedasPictures from './pictures/fairies/zaveda.ts';
import zazorsPictures from './pictures/fairies/zazor.ts';
import jewels from './pictures/wardrobe/jewels.ts';
import { at, both, put, within } from './places.ts';
import { eyesAside, fairyHand } from './shapes/fairies.ts';
import { type Feeling, fairyFeatures } from './shapes/fairy-faces.ts';
import { wing } from './shapes/nature.ts';

/** A finished picture inside another one, its middle at (x, y). */
export const pasted = ({ svg, width, height }: Picture, [x, y]: Point, scale: number | Point = 1, turn = 0) =>
  at(x, y, { scale, turn }, at(-width / 2, -height / 2, svg));

/** Eyes, brows and mouth of those who look to the left of the screen; the middle of their face lies at (x, y). */
export const features = (who: Fairy, [x, y]: Point, size = 1, look: { feeling?: Feeling; asleep?: boolean } = {}) =>
  at(x, y, { scale: size }, fairyFeatures(who, { ...look, eyes: eyesAside, mouth: [-15.5, 31] }));

const wings = (tone: Tone, y: number) => at(0, y, both(at(8, 0, { scale: 0.82 }, wing(tone))));

/** An arm on the right of the screen, told by where its pieces have their middles and its joints lie. */
interface Arm {
  upper: Point;
  forearm: Point;
  wrist: Point;
  shoulder?: Point;
  elbow?: Point;
}

/** Both arms; `lifted` says how far the upper arms and the forearms are turned up from where they hang. */
function arms(
  [upper, forearm]: readonly [Picture, Picture],
  arm: Arm,
  middle = 0,
  [high, higher]: Point = [0, 0],
): string {
  const about = ([x, y]: Point = [0, 0], turn: number, ...shapes: Shapes[]) =>
    at(x, y, { turn: -turn }, at(-x, -y, ...shapes));
  const hand = at(...arm.wrist, fairyHand('dancing', -6));
  const lower = about(arm.elbow, higher, pasted(forearm, arm.forearm, 0.3), hand);
  return at(middle, 0, both(about(arm.shoulder, high, pasted(upper, arm.upper, 0.3), lower)));
}

const standing: Arm = {
  upper: [29, -7],
  forearm: [36, 23],
  wrist: [40, 38],
  shoulder: [24.5, -19.5],
  elbow: [33.3, 6.6],
};

const zavedaWith = (lifted?: Point, feeling?: Feeling) =>
  [
    wings(zaveda.wings!, -14),
    pasted(zavedasPictures._208_1, [-1, -80], 0.553),
    arms([zavedasPictures._203, zavedasPictures._204], standing, -2, lifted),
    pasted(zavedasPictures.Dressghash, [-2.4, 44.9], 0.347),
    pasted(zavedasPictures._202, [-1.2, 26.7], 0.444),
    pasted(zavedasPictures._207_1, [-3.6, -62.3], 0.553),
    at(-3.6, -69.6, fairyFeatures('zaveda', { feeling })),
  ].join('');
export const zavedaStanding = zavedaWith();
export const zavedaWorried = zavedaWith(undefined, 'worried');
/** Her arms held out. */
export const zavedaDancing = zavedaWith([56, 62]);

export const zazorStanding = [
  wings(zazor.wings!, -20),
  arms([zazorsPictures._465, zazorsPictures._464], { ...standing, forearm: [37.1, 23.2] }),
  pasted(zazorsPictures.zazorBody125, [2, 45.1], [0.354, 0.35]),
  pasted(zazorsPictures._463, [-1.3, 22], 0.3),
  pasted(zazorsPictures.Bitmap133, [-1.3, 22], 0.5),
  pasted(zazorsPictures.Bitmap132, [-3.7, -34.3], 0.5),
  ...[-47.4, 40].map((x) => pasted(jewels._312_1!, [x, -40.1], 0.125)),
  pasted(zazorsPictures._459, [0.7, -78.2], 0.444),
  at(-3.6, -69.6, fairyFeatures('zazor')),
].join('');

const virsArm: Arm = { upper: [28, 12], forearm: [36.5, 35.5], wrist: [39, 50], shoulder: [24, 0], elbow: [33.4, 20] };
const virWith = (lifted?: Point) =>
  [
    wings(vir.wings!, 2),
    within([{ x: -4, y: -64 }, put(-62.1, -72.1, [0.698, 0.66], [6.9, 5.8])], virsSide._587.svg),
    arms([virsPictures._634, virsPictures._635], virsArm, 3, lifted),
    pasted(virsPictures.Miadressnew, [3, 58], [0.352, 0.346]),
    pasted(virsPictures._637, [3, 53], 0.3),
    pasted(virsPictures.Bitmap188, [3, 15.8], 0.5),
    pasted(virsPictures.Bitmap22, [3, 14.5]),
    pasted(virsPictures._632, [1, -66.6], 0.444),
    pasted(virsPictures._548, [1, -127], [0.379, 0.351]),
    at(1, -61.6, { scale: 1.09 }, fairyFeatures('vir')),
  ].join('');
export const virStanding = virWith();
/** Her arms spread, as if the ice was hers alone. */
export const virDancing = virWith([32, 98]);

// Who looks to the left of the screen

export const dazozStanding = [
  at(6, -6, both(at(8, 0, { scale: 0.82 }, wing(dazoz.wings!)))),
  pasted(dazozsPictures._219, [9, -25], 0.509),
  within(farArmShown, dazozsPictures._222.svg),
  pasted(dazozsPictures.fsdfs, [-7.8, 64.4], [0.347, 0.346]),
  pasted(dazozsPictures._223, [24.9, 34.4], 0.3),
  at(25.5, 54, fairyHand('dancing', 4)),
  pasted(dazozsPictures._218, [0.4, -53.2], 0.555),
  features('dazoz', [1, -52]),
  within(piccoloShown, hands._225.svg),
  pasted(dazozsPictures._217, [3, -62], 0.605),
].join('');
