// Tivvy's butter yellow nightdress with her in it, from the front and turned to the left. (0, 0) lies in the middle under
// her chin.
import { fill, form, line, type Point, shine, type Tone } from '../drawing.ts';
import { downwards } from '../paints.ts';
import { dresses, nightdress, pink } from '../palette.ts';
import { at, both, inside, spots } from '../places.ts';
import { foot, limb, trunk } from './body.ts';
import { bow, folds, skirt } from './dress.ts';
import { heart } from './nature.ts';
import { turnedBody } from './turned.ts';

const { cloth, pattern } = nightdress;
const lace: Tone = ['#ffffff', '#fff4fa', '#ffd3e6', '#d98ab0'];

/** Small hearts at the given places, each leaning a little its own way. */
const printed = (places: readonly Point[]) =>
  places.map(([x, y], i) => at(x, y, { turn: ((i * 7) % 5) * 5 - 10 }, fill(heart(7.6), pattern))).join('');

/** From the straps to the seam under the chest. */
function yoke(): string {
  const outline =
    'M-35 13C-33 7-25 4-21 8C-19 22-10 31 0 31C10 31 19 22 21 8C25 4 33 7 35 13C32 24 34 36 39 50Q0 60-39 50C-34 36-32 24-35 13z';
  return [
    form(outline, cloth),
    inside(outline, printed(spots('-25 30, 25 29'))),
    line('M-35.5 47.5Q0 57 35.5 47.5', '#ffffff', 3.4, 0.9),
    line('M-36 50.5Q0 60 36 50.5', cloth[3], 1.3, 0.7),
    line('M-20 11C-18 24-10 33 0 33C10 33 18 24 20 11', '#ffffff', 3, 0.95),
    shine('M-27 22Q-28 32-30 40', 3.4, 0.55),
    both(
      form('M-21 6C-25 1-33 1-37 7C-43 9-45 16-42 21C-39 24-36 22-35 19C-32 20-29 17-30 13C-26 14-22 11-21 6z', lace),
      line('M-28 5Q-34 8-37 15', lace[3], 1.1, 0.6),
    ),
    at(0, 36, { scale: 0.62 }, bow(dresses[0]!.trim, pink)),
  ].join('');
}

const hanging = { waist: [38, 48], hem: [60, 142], sag: 7, scallops: 9 } as const;
const frill = { waist: [50, 112], hem: [63, 151], sag: 7, scallops: 11 } as const;

export function gown(): string {
  const outline = skirt(hanging);
  return [
    fill(skirt(frill), downwards('#ffffff', '#ffffff', lace[2])),
    folds(frill, lace[2]),
    line(skirt(frill), lace[3], 1.6),
    fill(outline, downwards(cloth[0], cloth[1], cloth[1], cloth[2])),
    folds(hanging, cloth[2]),
    inside(outline, [
      printed(spots('-27 62, -4 70, 21 60, -38 90, -14 98, 10 93, 34 89, -47 118, -26 126, -1 124, 23 121, 47 116')),
    ]),
    line(outline, cloth[3]),
    yoke(),
  ].join('');
}

const leg = (x: number, turn: number) =>
  limb([x, 128, 11.6], [x - 2, 194, 7.4], { bulge: 2 }) + at(x - 2, 193, { turn }, foot());

/** All of her below the head, without her arms. */
export const standing = () => both(leg(-18, 12)) + trunk() + gown();

export const standingTurned = () => leg(-15, 30) + leg(19, 26) + turnedBody(trunk(), gown());

/** In bed, leaning back a little, her legs under the blanket on the left. */
export function sitting(): string {
  const lap = 'M-21 47C-26 66-44 84-60 92V152H38C58 146 68 126 63 106C58 88 43 68 35 46Q4 58-21 47z';
  return [
    turnedBody(trunk()),
    fill(lap, downwards(cloth[0], cloth[1], cloth[1], cloth[2])),
    inside(lap, [
      line('M-8 62C-14 78-24 90-38 100M14 62C18 84 10 102-6 114M34 66C44 88 44 104 34 122', cloth[2], 5, 0.55),
      printed(spots('-20 66, 2 74, 23 64, -32 90, -8 98, 16 92, 40 88, 52 112, 26 116, 2 122')),
    ]),
    line(lap, cloth[3]),
    turnedBody(yoke()),
  ].join('');
}

/** In bed, from the front, whether she sits up or lies. */
export function inBed(): string {
  const lap = 'M-38 46C-41 68-48 86-52 112C-53 132-36 140 0 140C36 140 53 132 52 112C48 86 41 68 38 46Q0 58-38 46z';
  return [
    trunk(),
    fill(lap, downwards(cloth[0], cloth[1], cloth[1], cloth[2])),
    inside(lap, [
      line('M-22 60C-26 78-30 96-40 112M0 62V104M22 60C26 78 30 96 40 112', cloth[2], 4, 0.5),
      printed(spots('-27 64, -4 72, 21 62, -40 90, -14 98, 12 94, 38 88, -28 120, 0 122, 28 118')),
    ]),
    line(lap, cloth[3]),
    yoke(),
  ].join('');
}
