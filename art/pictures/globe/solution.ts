// The green solution that lifts Tivvy into the sky: in its bottle, running out and splashing. The bottle itself is hers.
import { fill, line, oval, type Pictures, picture, round, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { anchored, at, inside, spots } from '../../places.ts';
import { groundShadow } from '../../shapes/room.ts';
import hers from '../heroine/bubble-bottle.ts';

const green: Tone = ['#f0f78a', '#9ee05a', '#3aa84a', '#1f7a34'];

/** What spills over the mouth of the tipped bottle; it swells and shrinks. The game shows it very small. */
const drop = (down: number, wide: number, high: number) =>
  picture(121, 102, [
    at(112.5, (down + 70) / 8, { scale: 1 / 8 }, [
      fill(
        round(
          [-wide, 0],
          [-wide * 0.6, -high],
          [wide * 0.3, -high * 0.8],
          [wide, -high * 0.1],
          [wide * 0.5, high],
          [-wide * 0.4, high * 0.9],
        ),
        lit(green[0], green[1], green[2]),
      ),
      fill(oval(-wide * 0.3, -high * 0.4, wide * 0.3, high * 0.2), '#ffffff', 0.8),
    ]),
  ]);

const splash = [
  fill(oval(97, 108, 84, 20), around('#d9ff9a', 0.9)),
  fill(
    'M20 104C16 78 8 60 18 50C30 56 34 72 44 78C44 54 42 30 56 18C66 34 68 58 76 70C80 44 84 18 98 6C112 18 116 46 120 70C128 56 132 34 144 20C156 34 150 58 150 78C160 70 164 56 178 50C186 62 178 82 174 104C150 126 44 126 20 104z',
    downwards(green[0], green[1], green[2]),
  ),
  line('M56 34Q60 60 66 80M98 22V76M142 36Q138 60 132 80', '#ffffff', 5, 0.7),
  ...spots('10 32 8, 74 12 6, 124 12 7, 186 34 7').map(([x, y, size]) => fill(oval(x, y, size), green[1])),
].join('');

// In the bottle's own points; (0, 0) lies in its neck, its belly reaches from 0 to 135.

/** The bottle lies on its side, its mouth to the right: so the liquid lies on the right of it, up to the mouth. */
const poured =
  'M-18-66H22C22-40 24-20 34-6C42 3 60 11 74 24C90 38 97 54 96 70C94 100 66 124 24 130C0 132-22 128-36 120C-50 96-52 60-44 30C-38 12-18 4-18-20z';

/** A light swirl; wherever it sloshes it stays within the liquid. */
const swirl = round([62, 206], [86, 222], [94, 254], [84, 292], [60, 312], [36, 292], [28, 256], [38, 222]);

/** It is gone where the picture behind it takes over. */
const waterline = downwards('#f2f88a', ['#cdf06a', 0.95], ['#a4e260', 0.6], ['#6ccb58', 0]);
const still = 'M12 10C60-2 110 18 160 8C220-2 290 16 384 6L396 77H2z';

/** Her bottle, full. */
const full = [
  at(-100, 45, { scale: 0.768 }, hers._369_1.svg),
  at(-99, 31, { scale: 0.5 }, fill(still, waterline)),
  ...spots('-34 16 0.3, 26 10 0.24, 4 28 0.2, 48 34 0.3, -62 46 0.22, -20 70 0.26, 42 84 0.22').map(([x, y, scale]) =>
    at(x - 50 * scale, y - 50 * scale, { scale }, hers.Bitmap88.svg),
  ),
  at(-104, -105, { scale: 0.905 }, hers._370.svg),
].join('');

const whole = (width: number, height: number) => {
  const scale = Math.min((width - 4) / 208, (height - 4) / 246);
  return picture(width, height, at(width / 2, height / 2 - 17 * scale, { scale }, full));
};

export default {
  Bitmap91: drop(574, 50, 60),
  Bitmap94: drop(550, 56, 66),
  Bitmap95: drop(544, 60, 74),
  Bitmap96: drop(544, 54, 64),
  _375: picture(195, 132, splash),
  _724: picture(125, 339, [
    fill(swirl, lit(['#f6ff9a', 0.6], ['#c4f56a', 0.4], ['#8ee05a', 0.3])),
    line('M46 246C54 228 74 228 80 246M44 272C54 290 72 288 80 276', '#ffffff', 5, 0.5),
  ]),
  _374: anchored(242, 301, [59 / 0.67, 67 / 0.67], 0.67, [
    fill(poured, lit(green[0], green[1], green[2])),
    inside(poured, line('M-14-62C-14-40-12-10-24 8C-42 28-48 66-38 108', '#f6ffb0', 6, 0.8)),
  ]),
  Bitmap87: picture(397, 77, [
    fill(still, waterline),
    line('M16 11C60 1 110 19 160 10C220 1 290 17 380 8', '#ffffff', 4, 0.6),
  ]),
  Bitmap106: anchored(416, 74, [208, 0], 0.5, groundShadow(0, 25, 92, 10, 0.45, '#2c1d66')),

  jfhjhgj: whole(112, 131),
  Soloeue: whole(237, 280),
  Bitmap250: whole(90, 106),
} satisfies Pictures;
