// What Tivvy thinks of and wishes for in the globe's room, and the traces of juice round her mouth.

import { thoughtCloud } from '../../../src/library/art/globe-outlines.ts';
import { splash } from '../../../src/library/scenes/globe-room/choosing/drops.ts';
import { fill, form, line, oval, type Pictures, type Point, picture, type Tone } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { dazoz, dresses, gold, pink } from '../../palette.ts';
import { at, inPoints, mirrored, spots } from '../../places.ts';
import { zavedaStanding } from '../../portraits.ts';
import { type Arm, ballerina, raised, wide } from '../../shapes/ballerina.ts';
import { bow } from '../../shapes/dress.ts';
import { sparkle } from '../../shapes/nature.ts';
import { note } from '../../shapes/notes.ts';

const thought: Tone = ['#ffffff', '#f6f0ff', '#d9c8f6', '#8d74c8'];

/** Her own thoughts rise from its lower left corner. */
const cloud = [
  ...spots('28 300 8.5, 50 280 13, 84 252 20').map(([x, y, r]) => form(oval(x, y, r, r * 0.88), thought, 4)),
  inPoints([-thoughtCloud.x / thoughtCloud.scale, -thoughtCloud.y / thoughtCloud.scale], thoughtCloud.scale, [
    form(thoughtCloud.outline, thought, 3),
  ]),
].join('');

/** A soft light that ends before the picture does, so that the white of the cloud surrounds it. */
const light = ([x, y]: Point, across: number, down: number, colour: string) =>
  fill(oval(x, y, across, down), around('#fff6d8', 1, ['#fff0e0', 1], [colour, 0.9], [colour, 0]));

/** She dances to the music that she hears. */
const toMusic = (middle: Point) => [
  light(middle, 108, 112, '#e3d3ff'),
  at(middle[0], middle[1] + 2, { scale: 0.4 }, ballerina({ left: wide, right: raised, feels: 'laughing', head: -6 })),
  at(middle[0] - 80, middle[1] - 24, { turn: -8 }, note('two', dazoz.dress)),
  at(middle[0] + 74, middle[1] + 22, { turn: 10 }, note('one', pink)),
  at(middle[0] - 62, middle[1] + 50, { turn: 4, scale: 0.85 }, note('one', gold)),
];

const lifted: Arm = { elbow: [-74, -8], wrist: [-104, -58], hand: 'fistAcross', bend: 10 };

/** She swings her ribbon over her head. */
const withRibbon = (middle: Point) => {
  const swing =
    'M62-62C44-108-8-122-44-104C-84-84-86-44-66-36C-46-30-46-58-66-56C-96-52-92 8-64 14C-44 18-46-8-62-4C-84 4-74 44-52 56';
  return [
    light(middle, 92, 104, '#ffd3ea'),
    at(middle[0] - 2, middle[1] + 12, { scale: 0.86 }, [
      at(4, 8, { scale: 0.42 }, ballerina({ left: wide, right: lifted, feels: 'glad' })),
      line('M46-14L63-62', dresses[0]!.trim[3], 6),
      line('M46-14L63-62', dresses[0]!.trim[0], 3.6),
      line(swing, '#a00a6c', 8),
      line(swing, '#ff4fc0', 5),
      at(63, -62, { scale: 0.5 }, bow(dresses[0]!.trim, gold)),
      at(84, 20, sparkle(9)),
      at(-6, -98, sparkle(7)),
    ]),
  ];
};

/** Drops of juice at a corner of her mouth, the one on the left of the screen. */
const smudge = (colour: string) => fill(splash, colour, 0.72) + fill(oval(12, 10, 4.5, 3), '#ffffff', 0.5);

const juicy = '#ee7440';

export default {
  _320: picture(313, 311, cloud),
  Bitmap70: picture(305, 384, ...toMusic([(-thoughtCloud.middle[0] + 67) / 0.5, (thoughtCloud.middle[1] + 87) / 0.5])),
  Bitmap71: picture(211, 304, withRibbon([(thoughtCloud.middle[0] + 46) / 0.5, (thoughtCloud.middle[1] + 82) / 0.5])),
  Bitmap127: picture(204, 285, at(105, 219, { scale: 1.5 }, zavedaStanding)),

  Bitmap86: picture(29, 28, smudge(juicy)),
  // The same on the small picture of her in her wish.
  Bitmap367: picture(63, 28, [
    at(4, 4, { scale: 0.62 }, smudge(juicy)),
    at(59, 4, { scale: 0.62 }, mirrored(smudge(juicy))),
  ]),

  // Where she or Zaveda is not there yet: next to nothing.
  Bitmap229: picture(23, 46, at(11.5, 23, sparkle(7))),
  Bitmap230: picture(26, 46, at(13, 23, sparkle(7))),
} satisfies Pictures;
