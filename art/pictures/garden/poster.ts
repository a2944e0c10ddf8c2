// The ice fairy's challenge, told without a word: she dances for the crown. Who dares to take the other place?
import { fill, form, line, oval, type Pictures, type Shapes, shine, together } from '../../drawing.ts';
import { lettering } from '../../lettering.ts';
import { around, downwards } from '../../paints.ts';
import { gold, pink, vir } from '../../palette.ts';
import { anchored, at, inside, times } from '../../places.ts';
import { virDancing } from '../../portraits.ts';
import { ballerina, raised, wide } from '../../shapes/ballerina.ts';
import { chance } from '../../shapes/dreamland.ts';
import { flake, icicles } from '../../shapes/ice.ts';
import { crown, star } from '../../shapes/nature.ts';

/** Somebody whom nobody knows yet: only the outline of a dancer. */
const unknown = (...shapes: Shapes[]) =>
  `<filter id="unknown" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 1 0 0 0 0 .55 0 0 0 0 .78 0 0 0 1 0"/></filter><g filter="url(#unknown)">${together(shapes)}</g>`;

const paper =
  'M14 30C34 20 60 26 84 20C116 13 140 22 168 17C200 12 232 24 262 17C282 14 296 20 301 30C307 70 300 120 304 170C308 230 301 300 304 352C304 372 300 384 290 387C250 394 214 385 176 390C130 396 84 386 34 390C20 390 12 382 11 366C7 300 14 250 10 190C7 130 16 80 14 30z';

/** The ice fairy stands on the side from which Zaveda points at her, and is larger. */
const [unknownAt, hersAt] = [78, 220];

const light = (x: number, colour: string) =>
  fill(`M${x - 14} 60L${x - 66} 340H${x + 66}L${x + 14} 60z`, downwards([colour, 0], [colour, 0.55])) +
  fill(oval(x, 340, 68, 17), around('#ffffff', 0.95, [colour, 0.8]));

const random = chance(77);
const snow = times(44, () => fill(oval(20 + random() * 275, 30 + random() * 350, 1 + random() * 2.4), '#ffffff', 0.85));

const poster = [
  fill(paper, downwards('#2a1f66', '#4a3a9c', '#7d63c8', '#b79be8')),
  inside(paper, [
    fill(oval(157, 96, 150, 96), around('#ffffff', 0.6)),
    light(unknownAt, '#ffc4e0'),
    light(hersAt, '#d6f2ff'),
    ...snow,
    at(46, 62, flake(17)),
    at(272, 66, flake(15)),
    at(30, 250, flake(10)),
    at(286, 228, flake(11)),
    at(157, 10, icicles(310, 74, 3)),
  ]),
  line(paper, vir.dress[3], 7),
  line(paper, '#ffffff', 3),
  // What they dance for
  ...times(12, (i) => at(157, 88, { turn: i * 30 }, fill('M-3-22L-8-62H8L3-22z', '#fff2a8', 0.6))),
  at(157, 104, { scale: 1.25 }, crown()),
  at(unknownAt, 244, { scale: 0.41 }, unknown(ballerina({ left: raised, right: wide, lacks: 'face' }))),
  at(unknownAt, 234, lettering('?', 66, [['#ffffff', '#ffffff', '#ffe3f0', '#c9447f']])),
  at(hersAt, 243, { scale: 0.92 }, virDancing),
  at(hersAt, 380, flake(8)),
  at(unknownAt, 371, form(star(11), pink, 1.6)),
  // The nail that holds it
  form(oval(157, 24, 8), gold, 2),
  shine('M154 21h1.5', 3, 0.9),
].join('');

export default {
  Bitmap29: anchored(315, 401, [0, 0], 1, poster),
} satisfies Pictures;
