// The fairies' hands. Each set shares one frame, so that one takes the other's place at the wrist.
import { form, oval, type Pictures, type Point, shine } from '../../drawing.ts';
import { gold, silver } from '../../palette.ts';
import { anchored, asShown, at, put } from '../../places.ts';
import { fairyHand, partOf } from '../../shapes/fairies.ts';
import { closedFingers } from '../../shapes/hands.ts';

type Pose = Parameters<typeof fairyHand>[0];

/** One set: they are shown alike and turned so that they follow the forearm. */
const set = (shown: number | Point, turn: number) => (pose: Pose) =>
  anchored(140, 130, [65, 20], shown, fairyHand(pose, turn));

/** Zaveda's and Zazor's, which are squeezed to 0.882 × 1.019 of their size. */
const front = set([0.2646, 0.3057], -17);

/** Dazoz's free hand. */
const aside = set(0.3, 4);

/** Her other hand holds the piccolo. It is told as she stands, and the game turns it there. */
const held = { x: -45.7, y: 54.6, skewX: 13.7, skewY: -166.3, pivotX: 3.9, pivotY: -9.5 };
export const piccoloShown = [held, put(2.6, 0.7, 0.63, [-11.5, 168.5]), put(33.4, -35.9, 0.473, [-10.7, 168.4])];

export const piccolo = [
  form('M-25-2.6H22C24.5-2.6 24.5 2.6 22 2.6H-25C-27-1-27 1-25-2.6z', silver, 1.6),
  form('M-13-3.2H-9V3.2H-13z', gold, 1.4),
  form('M18-3.2H22V3.2H18z', gold, 1.4),
  ...[-4, 1, 6, 11].map((x) => form(oval(x, -1.4, 1.7), gold, 1)),
  shine('M-23-.8h7', 1.4, 0.9),
].join('');

const grip = [-50.5, -46.8, -43.1, -39.4].map((x, i): [Point, Point] => [
  [x, 58.5 + i * 0.9],
  [x + 0.8, 65.5 + i * 0.9],
]);

/** Vir's, from the side. */
const slender = set(0.294, -10);

export default {
  _205: front('dancing'),
  _467: front('laidOn'),
  _210___h: front('open'),
  _212___h: front('giving'),
  Handaag: anchored(347, 322, [161.2, 49.6], [0.1067, 0.1233], fairyHand('pointing', -17)),

  _226: aside('dancing'),
  _569: set(0.3, -26)('fistAlong'),
  _225: partOf(
    176,
    117,
    1,
    [88, 58.5],
    asShown(piccoloShown, at(-43.5, 52, fairyHand('fistAcross', 12)), at(-46.5, 63.5, { turn: 13.5 }, piccolo)),
  ),
  _224: partOf(130, 110, 1, [65, 55], asShown([held, put(-16, -16, 0.3)], closedFingers(grip, 4.8))),

  _591: slender('dancing'),
  _607: slender('open'),
  _611: slender('open'),
} satisfies Pictures;
