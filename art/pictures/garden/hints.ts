// What the bubbles show in the fairy garden and on the garden stage, and Tivvy as she hangs on the finger.
import type { Feeling } from '../../../src/library/characters/feelings.ts';
import { fill, oval, type Picture, type Pictures, picture, shine } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, at, spots } from '../../places.ts';
import { pasted, zavedaStanding, zavedaWorried, zazorStanding } from '../../portraits.ts';
import { type Arm, ballerina, raised } from '../../shapes/ballerina.ts';
import { crown, star } from '../../shapes/nature.ts';
import statue from '../fairies/statue.ts';

/** Head and shoulders of a fairy; the bubble cuts off what lies below. */
const bust = (width: number, height: number, size: number, figure: string): Picture =>
  picture(width, height, at(width / 2 + 2, size * 146, { scale: size }, figure));

/** Asleep under her crown, in the ice. */
const frozen = at(74, 132, { scale: 1.36 }, [
  fill(oval(0, 6, 56, 78), around('#ffffff', 0, ['#ffffff', 0.9], ['#bfe6ff', 0])),
  at(-72, -100, [
    pasted(statue.Bitmap365, [83, 165], 0.5),
    at(73, 54, { scale: 1.25 }, crown()),
    shine('M22 70Q14 92 18 118M122 120Q126 140 120 160', 4, 0.85),
    ...spots('26 58 8, 118 84 7, 112 176 7').map(([x, y, radius]) => at(x, y, fill(star(radius, 4, 0.2), '#ffffff'))),
  ]),
]);

const flung: Arm = { elbow: [-66, 52], wrist: [-89, 20], hand: 'inFright' };
const carried = ballerina({
  left: flung,
  right: flung,
  leftLeg: null,
  lacks: 'eyes',
  feels: 'glad',
});

/** There it is, and her arm is too short. */
const forTheCrown = (feels: Feeling) =>
  picture(420, 300, [
    at(330, 84, { scale: 2.1 }, crown()),
    at(130, 190, { scale: 0.95 }, ballerina({ right: { ...raised, hand: 'open', inFront: true }, feels })),
  ]);

export default {
  Bitmap61_1: bust(290, 290, 1.5, zavedaStanding),
  'zaveda-worries': bust(290, 290, 1.5, zavedaWorried),
  Bitmap147: bust(220, 320, 1.44, zazorStanding),
  Bitmap62: picture(196, 320, frozen),
  Bitmap63: picture(264, 300, at(130, 190, { scale: 0.95 }, ballerina({ feels: 'glad' }))),
  'tivvy-wants-crown': forTheCrown('wondering'),
  'tivvy-longs-for-crown': forTheCrown('pleading'),
  'tivvy-worries': picture(264, 300, at(130, 190, { scale: 0.95 }, ballerina({ feels: 'sad' }))),
  Tivvydsbjds: anchored(255, 461, [128, 198], 0.984, carried),
} satisfies Pictures;
