// A spider's web with a bee in it, the spider, and what helps against both: a shovel and a cloth.
import { cord, fill, form, line, oval, type Pictures, type Point, picture, shine, type Tone } from '../../drawing.ts';
import { around, lit } from '../../paints.ts';
import { anchored, at, both, centred, inside, times } from '../../places.ts';
import { pasted } from '../../portraits.ts';
import { chance } from '../../shapes/dreamland.ts';
import { heart } from '../../shapes/nature.ts';
import { shovel } from '../../shapes/shovel.ts';
import animals, { bee } from '../screens/animals.ts';

const silk = '#ffffff';
const shade = '#6f86d8';

/** Threads from the middle outwards and sagging rings between them, set off from any ground by a thin shade. Whoever is caught
 * in it has to stand out from it. */
function web(across: number, down: number, rings: number, thick: number, seed: number): string {
  // One row of random numbers serves the spokes first and the dew after them. Another draw among
  // the spokes would move the drops as well.
  const random = chance(seed);
  // A spoke strays by at most a fifth of a step to either side, so neighbours stay at least 0.6 of
  // a step apart and keep their order round the web. The rings rely on that order.
  const spokes = times(13, (i) => {
    const angle = ((i + (random() - 0.5) * 0.4) / 13) * Math.PI * 2;
    return [Math.cos(angle), Math.sin(angle)] as const;
  });
  // `part` runs from 0 in the middle to 1 at the rim. The remainder turns spoke 13 back into spoke
  // 0, which closes each ring.
  const point = (spoke: number, part: number): Point => {
    const [x, y] = spokes[spoke % 13]!;
    return [Math.round(x * across * part * 10) / 10, Math.round(y * down * part * 10) / 10];
  };
  const rays = spokes.map((_, i) => `M0 0L${point(i, 1).join(' ')}`).join('');
  // The rings spread evenly from 0.16 to 0.92 of the way out; with six of them the step is 0.152.
  // At least two are needed, because the step divides by `rings - 1`.
  const bows = times(rings, (ring) => {
    const part = 0.16 + (0.76 * ring) / (rings - 1);
    return spokes
      .map((_, i) => {
        const [from, to] = [point(i, part), point(i + 1, part)];
        // Half the sum would be the middle of the straight thread; 0.44 draws the bend 12 per cent
        // closer to the centre. Between (100, 0) and (90, 42) it lies at about (83.6, 18.5)
        // instead of (95, 21).
        const sag = [(from[0] + to[0]) * 0.44, (from[1] + to[1]) * 0.44];
        return `M${from.join(' ')}Q${sag.join(' ')} ${to.join(' ')}`;
      })
      .join('');
  }).join('');
  // Each drop sits on a spoke, between 0.3 and 0.95 of the way out, clear of the crowded middle.
  const dew = times(16, () => {
    const [x, y] = point(Math.floor(random() * 13), 0.3 + random() * 0.65);
    return fill(oval(x, y, thick * 1.5), lit('#ffffff', '#e6f6ff', '#a8d4f2'));
  });
  // The whole shade goes down before any silk, or the shade of one thread would cut across
  // another. At a thickness of 3 it is 7.2 wide and shows 2.1 on either side.
  return line(rays + bows, shade, thick * 2.4, 0.85) + line(rays + bows, silk, thick) + dew.join('');
}

/** As Tivvy thinks of her. */
const worriedBee = anchored(97, 121, [48.5, 74], 0.33, bee(4, true));

/** A few threads in front of the bee. */
const strands =
  'M-48-30Q0-14 48-34M-50-2Q0 12 50-6M-46 26Q0 34 46 20M-30-46Q-18 0-34 46M4-48Q10 0 0 48M34-44Q24 0 36 44';

const plum: Tone = ['#d9c2ff', '#9a72dc', '#5f3ea6', '#3c2474'];

/** It hangs head down and would not hurt anybody. */
const spider = [
  line('M0-13V-9', plum[3], 1),
  form(oval(0, -3.6, 6, 8), plum, 1.1),
  fill(heart(4.6), '#ff9cc4'),
  form(oval(0, 8.4, 5.4, 5), plum, 1.1),
  both(fill(oval(2.2, 8.6, 1.9, 2.2), '#ffffff'), fill(oval(2.1, 9.2, 1, 1.2), '#241438')),
  line('M-1.5 11.4Q0 12.6 1.5 11.4', '#ffffff', 0.8),
  shine('M-3.4-7.6Q-2.6-9-1-9.6', 1, 0.7),
].join('');

const muslin: Tone = ['#ffffff', '#f4f8ff', '#cfdcf4', '#7f92c4'];
/**
 * The outline stands here twice, once to be drawn and once to hold the folds and dots; change both
 * together. The dots fall in three columns and four rows, from (-12, -24) to (12, 21).
 */
const cloth = [
  form('M-16-30Q0-34 16-30C14-12 18 6 16 27C11 31 7 26 2 30C-3 33-8 28-17 30C-15 8-19-10-16-30z', muslin, 1.8),
  inside('M-16-30Q0-34 16-30C14-12 18 6 16 27C11 31 7 26 2 30C-3 33-8 28-17 30C-15 8-19-10-16-30z', [
    line('M-8-34C-11-14-6 8-9 32M4-34C7-10 2 10 6 32', muslin[3], 1.1, 0.4),
    ...times(12, (i) => fill(oval(-12 + (i % 3) * 12, -24 + Math.floor(i / 3) * 15, 2.3), '#ff9cc4')),
  ]),
  line('M-17 23Q-8 21 2 23Q10 20 16 20', '#ff9cc4', 2.2),
].join('');

/**
 * The number before a drawing tells how many of its points one pixel covers: 71 by 163 at 0.197
 * gives about 14 by 32, just room for the spider.
 */
export default {
  Bitmap134: picture(316, 369, at(158, 184.5, web(152, 178, 6, 2.9, 5))),
  _469: picture(270, 247, at(135, 123.5, { scale: 2.45 }, line(strands, shade, 3, 0.5), line(strands, silk, 1.5))),
  Spidersds: picture(334, 391, at(167, 195.5, web(160, 188, 5, 3, 5), pasted(worriedBee, [0, 6], 1.35))),
  _468: animals._267,

  _470: centred(71, 163, 0.197, spider),
  _471: anchored(73, 106, [60, 11], 0.195, cord('M0 0C-7-1-10 3-9.4 8Q-9 13-6.4 17.2', plum, 2.5, 1.1)),

  _472: centred(127, 220, 0.3, cloth),
  fdsfsd: anchored(256, 271, [128, 136], 0.4, at(0, 0, { turn: -47, scale: 1.02 }, shovel())),
  Shadow123: centred(262, 70, 0.55, fill(oval(0, 0, 72, 17), around('#24324a', 0.5))),
} satisfies Pictures;
