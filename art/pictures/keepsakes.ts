// Small things that no scene shows yet, each in the company in which it was meant to stand: sparks and drops beside the magic
// ones, a slipper's bow beside the shoes, vials and their labels beside the perfumes.
import { fill, form, oval, type Picture, type Pictures, type Shapes, shine, type Tone } from '../drawing.ts';
import { dresses, gold, pink, rainbow, shoes, vir, zaveda } from '../palette.ts';
import { at, centred } from '../places.ts';
import { blossoms } from '../shapes/dreamland.ts';
import { bow } from '../shapes/dress.ts';
import { flower, heart, leaf, sparkle, star } from '../shapes/nature.ts';

const small = (width: number, height: number, ...shapes: Shapes[]): Picture => centred(width, height, 0.5, ...shapes);

const drop = (tone: Tone) =>
  form('M0-11C5-4 8 0 8 4.5C8 9 4.5 12 0 12C-4.5 12-8 9-8 4.5C-8 0-5-4 0-11z', tone) +
  shine('M-4 4q0 3.5 3 4.5', 1.8, 0.8);

const vial = (tone: Tone, sign: string) =>
  [
    form('M-3-10V-4C-9-2-10 3-10 6C-10 11-6 13 0 13C6 13 10 11 10 6C10 3 9-2 3-4V-10z', tone),
    form('M-4-14H4V-9.5H-4z', gold, 1.5),
    at(0, 4.5, fill(sign, '#ffffff', 0.95)),
    shine('M-6.4 3q0-3 2.4-4.4', 1.6, 0.8),
  ].join('');

const liquid = (colour: string, tone: Tone): Tone => [tone[0], colour, tone[2], tone[3]];

export default {
  // Beside the sparks of magic.
  Bitmap121: small(24, 24, sparkle(5.6, rainbow[0])),
  Bitmap122: small(24, 24, sparkle(5.6, rainbow[3])),
  Bitmap123: small(24, 24, sparkle(5.6, rainbow[4])),

  // Beside the shoes and stockings.
  _398___: small(80, 72, at(0, -4, bow(shoes[0]!, gold))),
  _399___: small(80, 72, at(0, -4, bow(shoes[3]!, gold))),
  _408: small(80, 72, at(0, -4, bow(shoes[6]!, gold))),
  _417: small(60, 60, form(heart(24), dresses[0]!.trim), shine('M-7.5-2.5q-.5-4 2.5-5', 2, 0.8)),
  _418: small(60, 60, form(star(13, 5, 0.55), gold), shine('M-4-3q1-3 3-4', 2, 0.8)),

  // Beside the perfumes.
  _441: small(48, 64, vial(liquid(rainbow[0], pink), heart(8))),
  _443: small(48, 64, vial(liquid(rainbow[4], vir.dress), star(5, 5, 0.5))),
  _444: small(48, 64, vial(zaveda.dress, oval(0, 0, 3.4))),
  _447: small(40, 56, drop(vir.dress)),
  _449: small(40, 56, drop(pink)),

  // Beside the evening sky.
  _727: small(
    72,
    72,
    ...[120, 165].map((turn) => at(0, 0, { turn }, leaf(17, 9, zaveda.dress))),
    at(-1, -1, flower(11, blossoms[2]!, 5)),
  ),
} satisfies Pictures;
