// Tivvy's necklaces and ear rings, ten of each. A necklace hangs open at the top from both sides of her neck, its lowest
// point below (0, 0); an ear ring hangs from the lobe at (0, 0).
import { cord, fill, form, line, oval, type Point, type Shapes, shine, type Tone, together } from '../drawing.ts';
import { gold, silver } from '../palette.ts';
import { at, both, times } from '../places.ts';
import { flower, heart, leaf, sparkle, star } from './nature.ts';

/**
 * Draws ten necklaces and ten ear rings, each a function in a list that runs when its number is
 * asked for. Beads, gems and drops are drawn about (0, 0); necklaces set them along one shared
 * curve, ear rings set them under one shared hook. The lists count from 0 and callers from 1, so a
 * number outside 1 to 10 finds no function and the call throws.
 */
const ruby: Tone = ['#ffc8bc', '#f7606c', '#cc3a54', '#96202c'];
const sapphire: Tone = ['#d6f1ff', '#6fc3f2', '#3a8cd8', '#23588f'];
const emerald: Tone = ['#dcf7cc', '#7fd070', '#42a45a', '#2c7238'];
const amethyst: Tone = ['#ecd9ff', '#b583ef', '#8048c8', '#5a3094'];
const rose: Tone = ['#ffd9e8', '#ff94bd', '#e8609a', '#b93e72'];
const pearl: Tone = ['#ffffff', '#fde4ef', '#e2b4d6', '#9c6f9c'];
/** White ones would be lost on her skin. */
const seaPearl: Tone = ['#ffffff', '#a9dcf6', '#6f9fe6', '#3f62b4'];
const sun: Tone = ['#fff6c4', '#ffd84a', '#f0a02e', '#a8680f'];

/** Where a chain of some width and depth runs, from one side of the neck to the other; `part` goes from 0 to 1. */
const hang = (wide: number, deep: number, part: number): Point => {
  // Part 0 becomes -1 at the left end, 0.5 becomes 0 and 1 stays 1. Without Math.abs the left half
  // would be NaN, as a negative number has no real power of 2.2. With wide 18.4 and deep 14, part
  // 0.25 gives side -0.5 and the point (-9.2, 10.95).
  const side = part * 2 - 1;
  return [side * wide, deep - deep * Math.abs(side) ** 2.2];
};

const chain = (wide: number, deep: number, tone: Tone) => {
  // 21 points make 20 straight pieces, so i / 20 reaches both 0 and 1 and the chain ends at y 0 on
  // either side.
  const path = times(21, (i) =>
    hang(wide, deep, i / 20)
      .map((n) => n.toFixed(1))
      .join(' '),
  ).join('L');
  return cord(`M${path}`, tone, 2.8, 1.4);
};

/** Things threaded on a chain, each told its number from the middle. */
const threaded = (count: number, wide: number, deep: number, draw: (fromMiddle: number) => string) =>
  times(count, (i) => {
    // The half step keeps the outer things off the ends of the chain: of 9, the first sits at part
    // 0.056 and the fifth at exactly 0.5.
    const [x, y] = hang(wide, deep, (i + 0.5) / count);
    // An odd count gives whole distances from the middle, 6 down to 0 and up again for 13 things;
    // an even one gives halves, so a colour picked by distance needs rounding first.
    return at(x, y, { turn: -x * 0.9 }, draw(Math.abs(i - (count - 1) / 2)));
  }).join('');

const bead = (radius: number, tone: Tone) =>
  form(oval(0, 0, radius), tone, 1.2) + fill(oval(-radius * 0.3, -radius * 0.35, radius * 0.28), '#fff', 0.85);
/**
 * The white line joins the two widest corners, so its height has to stay the same as theirs, -0.2
 * of the size.
 */
const gem = (size: number, tone: Tone) =>
  form(`M0 ${-size}L${size * 0.8} ${-size * 0.2}L0 ${size}L${-size * 0.8} ${-size * 0.2}z`, tone, 1.3) +
  line(`M${-size * 0.8} ${-size * 0.2}H${size * 0.8}`, '#fff', 0.9, 0.7);
const drop = (size: number, tone: Tone) =>
  form(
    `M0 ${-size}C${size * 0.9} 0 ${size * 0.8} ${size} 0 ${size}C${-size * 0.8} ${size} ${-size * 0.9} 0 0 ${-size}z`,
    tone,
    1.3,
  ) + fill(oval(-size * 0.25, size * 0.3, size * 0.16, size * 0.26), '#fff', 0.85);

const [wide, deep] = [18.4, 14];
/**
 * The order is the numbering, so a new necklace belongs at the end. Sizes shrink with the distance
 * from the middle and must stay above 0: the nine beads go from 3.9 down to 2.7.
 */
const necklaces: readonly (() => string)[] = [
  () => threaded(13, wide, deep, () => bead(2.7, pearl)),
  () => chain(wide, deep, gold) + at(0, deep + 5, form(heart(12), ruby, 1.4), shine('M-3-3q1-1 2-1', 1.4, 0.9)),
  () => threaded(9, wide, deep, (from) => bead(3.9 - from * 0.3, [sapphire, amethyst][Math.round(from) % 2]!)),
  () =>
    chain(wide, deep, silver) +
    [-9, 0, 9].map((x) => at(x, deep + 3 - Math.abs(x) * 0.25, form(star(x ? 4 : 6), sun, 1.2))).join(''),
  () => chain(wide, deep - 2, emerald) + threaded(7, wide, deep, (from) => flower(4.8 - from * 0.5, rose)),
  () => chain(wide, deep, gold) + threaded(7, wide - 2, deep + 3, (from) => drop(4.4 - from * 0.6, emerald)),
  () => threaded(15, wide, deep, (from) => bead(2.3, [ruby, sun, emerald, sapphire, amethyst][Math.round(from) % 5]!)),
  () =>
    chain(wide, deep - 7, gold) +
    threaded(13, wide, deep - 1, () => bead(2.2, gold)) +
    at(0, deep + 5, gem(6.4, amethyst)),
  () =>
    chain(wide, deep, silver) +
    at(0, deep + 4, form('M5-5A7 7 0 1 0 5 5A5.6 5.6 0 0 1 5-5z', sun, 1.3), at(4, 0, sparkle(3.4))),
  () =>
    cord('M-17.5 1.5Q0 21 17.5 1.5', rose, 5.6, 3.4) +
    at(0, deep - 1, { scale: 0.8 }, both(form('M0 0C4-7 11-8 12-3C12 3 6 5 0 0z', rose, 1.4)), bead(3, gold)),
];
/** Necklace 1 to 10, 38 points wide. */
export const necklace = (number: number) => necklaces[number - 1]!();

const hook = cord('M0-30C5-34 7-26 2-22', gold, 2.4, 1.1);
/**
 * The link ends at y -12, so an ornament is placed with its top near there: a gem of size 20 at y
 * 9 begins at -11.
 */
const dangling = (...shapes: Shapes[]) => hook + line('M1-22V-12', gold[3], 1.8) + together(shapes);

/**
 * The hoop takes the bare hook without the link, because with radius 23 about y 6 it reaches up to
 * -17 by itself; its bead sits at 29, the lowest point of the hoop.
 */
const earRings: readonly (() => string)[] = [
  () => dangling(at(0, 6, { scale: 2 }, flower(9, rose))),
  () => dangling(at(0, 12, drop(22, sapphire))),
  () => dangling(at(0, 8, form(heart(32), ruby), shine('M-9-7q1-2 5-3', 3, 0.8))),
  () => dangling(at(0, -5, bead(6, gold)), at(0, 8, bead(8, seaPearl)), at(0, 26, bead(10, seaPearl))),
  () => hook + cord(oval(0, 6, 23), gold, 7, 4) + at(0, 29, bead(6, ruby)),
  () => dangling(at(0, 9, gem(20, amethyst))),
  () => dangling(at(0, 4, form(star(15), sun)), line('M0 16V22', gold[3], 1.6), at(0, 27, form(star(7), sun, 1.4))),
  () => dangling(at(0, -10, { turn: 180 }, leaf(46, 30, emerald))),
  () => dangling(at(0, 8, form('M12-13A17.5 17.5 0 1 0 12 13A14 14 0 0 1 12-13z', sun), at(9, 0, sparkle(7)))),
  () =>
    dangling(
      at(0, 8, [
        both(form('M0 0C5-16 20-18 20-6C20 4 11 8 4 5C14 8 14 20 6 20C2 19 0 12 0 4z', sapphire)),
        form('M-1.8-12H1.8V18H-1.8z', gold, 1.2),
      ]),
    ),
];
/** Ear ring 1 to 10, some 70 points high. */
export const earRing = (number: number) => earRings[number - 1]!();
