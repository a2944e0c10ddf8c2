// Tivvy from behind, in her ballet dress, as she walks into the royal house.
import { at, both, form, inPoints, inside, line, type Pictures, picture, shine } from '../../drawing.ts';
import { dresses, gold, shoes, skin, tivvy } from '../../palette.ts';
import { limb, trunk } from '../../shapes/body.ts';
import { balletDress, bow } from '../../shapes/dress.ts';
import { bunch, strands } from '../../shapes/hair.ts';

const [pink] = dresses as [(typeof dresses)[number]];
const bead = form('M-8.5 0a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0z', ['#ffc4dd', '#ff8fbf', '#f0659f', '#c9447f']);

/** Parted down the middle and combed into the two bunches. */
function head(): string {
  const { hair, gloss } = tivvy;
  const crown =
    'M0-114C46-114 78-92 88-48C98-12 92 34 72 62C58 84 30 96 0 96C-30 96-58 84-72 62C-92 34-98-12-88-48C-78-92-46-114 0-114z';
  const ear = 'M-75 37C-86 31-92.5 40-91.8 54C-91 68-86 80-78 80C-73 80-70 76-70 70z';
  return [
    both(bunch(hair, gloss), form(ear, skin)),
    form(crown, hair),
    inside(
      crown,
      line('M1-114C-3-70 3-20 0 30C-1 56 1 80 0 97', hair[3], 2.2, 0.8),
      both(
        strands(
          'M-3-92C-34-88-64-72-84-48M-3-60C-34-60-62-52-86-44M-2-24C-30-24-62-30-86-40M-2 14C-30 8-62-12-84-36M-2 50C-34 44-66 14-82-28M-8 82C-44 70-74 34-80-16',
          hair,
          1.6,
        ),
        shine('M-60-62C-50-82-32-92-12-94', 7, 0.55, gloss),
      ),
    ),
    both(at(-86, -45, {}, bead, shine('M-4-2q1-3 4-4', 2.2, 0.8))),
  ].join('');
}

const arm =
  limb([-33, 24, 8.5], [-61, 66, 7.2], { closed: true }) + limb([-61, 66, 7.5], [-58, 112, 5.5], { bulge: 0.7 });
const hand = form('M-63 111C-67 118-68 128-62 132C-56 135-50 130-51 122C-51 117-52 113-53 111z', skin);

const heel = form(
  'M-8.6-5C-10 2-13.5 9-13 17C-12.4 24-7 27 0 27C7 27 12.4 24 13 17C13.5 9 10 2 8.6-5Q0-1-8.6-5z',
  shoes[0]!,
);
const leg = [
  limb([-22, 126, 15], [-27, 168, 11.5], { closed: true }),
  limb([-27, 168, 12.3], [-30, 211, 7.5], { bulge: 1 }),
  at(-30, 213, {}, heel, shine('M-6 14q1 5 5 7', 2.4, 0.55)),
].join('');

export default {
  Bitmap60: picture(
    473,
    869,
    inPoints(
      // A little smaller than from the front, so that her bunches find room.
      0.525,
      [236.5, 378],
      both(leg, hand, arm),
      at(0, 20, {}, trunk()),
      at(0, 64.4, {}, balletDress(pink.cloth, pink.trim), at(0, 26, { scale: 1.35 }, bow(pink.trim, gold))),
      at(0, -81.5, { scale: 0.966 }, head()),
    ),
  ),
} satisfies Pictures;
