// Zaveda, the nature fairy: a gown of leaves, auburn hair that falls over her shoulders, and a wreath.
import { radians } from '../../../src/kit/matrix.ts';
import { edged, fill, form, line, type Pictures, shine, type Tone } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { gold, pink, skin, zaveda } from '../../palette.ts';
import { anchored, at, both, inside } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { fairyFace, fairyHead, hangingLeg, neck, standingLegs, twofold } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { flower, leaf } from '../../shapes/nature.ts';

const { hair, dress, gloss } = zaveda;
const [light, mid, dark, edge] = dress;

/**
 * Used twice in the head, as the hair and as the shadow it casts on the face, so both change
 * together.
 */
const frontHair =
  'M0-61C31-62 52-43 53-12C54 8 49 22 53 37C57 52 58 64 49 78C47 70 44 66 41 61C38 52 41 40 44 26C45 14 46 0 43-10C38-24 26-38 10-44C2-36-14-29-28-27C-25-30-24-33-23-37C-34-30-41-20-43-8C-46 2-45 14-44 26C-41 40-38 52-41 61C-44 66-47 70-49 78C-58 64-57 52-53 37C-49 22-54 8-53-12C-52-43-31-62 0-61z';

/**
 * Leaves on an arch about (0, -9), with angles counted from the top and growing to the right.
 */
const wreath = [-62, -44, -28, -14, 0, 14, 28, 44, 62]
  .map((angle, i) => {
    // Sine and cosine need radians, while the turn of the leaf below is given in degrees.
    const turn = radians(angle);
    // An angle of 0 gives (0, -55), the crown of the head; 62 gives about (41.5, -30.6), so the
    // flowers at 41 and -30 sit on the last leaves.
    const [x, y] = [Math.sin(turn) * 47, -9 - Math.cos(turn) * 46];
    // The leaves lean 20 degrees to one side and the other by turns, which keeps the wreath from
    // looking combed.
    return at(x, y, { turn: angle + (i % 2 ? 20 : -20) }, leaf(13, 8.5, dress));
  })
  .join('');

/**
 * Painted from back to front: the shadow lies on the face, the hair over it, and wreath and
 * flowers on top.
 */
const head = [
  fairyHead('zaveda'),
  inside(fairyFace, at(0.6, 3.4, fill(frontHair, skin[3], 0.28))),
  form(frontHair, hair),
  strands('M7-45C-10-53-34-38-43-16M9-47C30-46 46-30 48-8', hair, 1.2),
  both(strands('M47 4C45 20 52 34 49 52M43 30C44 42 46 50 47 62', hair, 1.2)),
  shine('M-38-33C-31-44-20-51-6-53', 4, 0.6, gloss),
  wreath,
  at(-41, -30, flower(5.5, pink, 5)),
  at(41, -30, flower(5.5, pink, 5)),
].join('');

const backHair = twofold('M0-62C32-62 49.5-42 49.5-10C49.5 10 47 24 42 36C34 41 16 36 0 34');

/**
 * The height at which every leaf of the gown begins. Bodice and belt reach below it and hide the
 * cut tops.
 */
const waist = 17;

/** A leaf that hangs from her waist, from x to its tip. */
function petal(x: number, [tip, low]: readonly [number, number], half: number, [light, mid, dark, edge]: Tone): string {
  const long = low - waist;
  // The two bending points of one side, upper before lower; `side` is -1 for the left and 1 for
  // the right. The lower one stands out further, so the leaf is widest towards its tip.
  const bulge = (side: number) => [
    `${x + side * half * 0.7 + (tip - x) * 0.35} ${waist + long * 0.3}`,
    `${tip + side * half * 1.25} ${waist + long * 0.7}`,
  ];
  // The outline goes down the left side and comes back up the right, so the right pair is needed
  // in reverse.
  const [left, right] = [bulge(-1), bulge(1).reverse()];
  const outline = `M${x - 5} ${waist}C${left.join(' ')} ${tip} ${low}C${right.join(' ')} ${x + 5} ${waist}`;
  // The vein starts a little below the waist and stops 8 short of the tip.
  const vein = `M${x + (tip - x) * 0.2} ${waist + long * 0.3}Q${x + (tip - x) * 0.75} ${waist + long * 0.6} ${tip} ${low - 8}`;
  return edged(outline, downwards(light, mid, dark), edge) + line(vein, edge, 1.1, 0.4);
}

/** Leaves side by side, the outer ones lying behind and hanging a little higher. */
const petals = (tips: readonly number[], low: number, lift: number, from: number, half: number, tone: Tone) =>
  tips
    .flatMap((tip) => (tip ? [-tip, tip] : [0]))
    .map((tip) => petal(tip * from, [tip, low - Math.abs(tip) * lift], half, tone));

/**
 * The darkest tone, for the row at the back; the legs are given it as well.
 */
const deep: Tone = [mid, dark, '#1f7442', edge];
const fresh: Tone = [light, '#8ed873', mid, edge];
const pale: Tone = ['#ecfbd0', light, '#93da76', edge];

const bodice = twofold(
  'M0-9C5-16 12-19 17-26C19-28 23-27 24.5-24C23-15 22-10 21-4C19 6 17 12 16.5 21C10 24 4 24.5 0 24.5',
);

const upper = [
  neck(),
  form(bodice, dress),
  line('M0-8V20', edge, 1.1, 0.35),
  shine('M-15-12Q-15-2-12 8', 3, 0.45),
  form('M-17.5 16Q0 22 17.5 16L18 22Q0 28.5-18 22z', gold, 1.5),
  at(0, 22, flower(7, pink, 5)),
].join('');

/**
 * The longest row comes first and each shorter one covers its top. Tips are listed from the
 * outside in, so that inner leaves lie over outer ones; each gives a pair, but 0 a single leaf,
 * which makes rows of six, five and three. In the first row the tip at 49 starts at x = 14.2 and
 * ends at y = 83.3, the one at 10.5 at y = 96.4.
 */
const gown = [
  ...petals([49, 31, 10.5], 100, 0.34, 0.29, 13, deep),
  ...petals([41, 20.5, 0], 87, 0.36, 0.31, 13, fresh),
  ...petals([24, 0], 51, 0.2, 0.5, 11.5, pale),
  upper,
].join('');

const sleeve = [
  form('M-11-11C-11-18-5-20 0-17.5C5-14 7-6 6.5 3C1 2-9-2-11-11z', fresh),
  line('M-5-13Q0-8 3-2', edge, 1.1, 0.45),
].join('');

const forearm = limb([-2.3, -16.2, 5], [3.7, 15.8, 3.9]);

/**
 * The pair after each size is the pixel at which the drawing's origin lies, so enlarging a picture
 * to the left or upwards means moving that point too.
 */
export default {
  _207_1: anchored(217, 285, [108.5, 129.3], 0.553, head),
  _208_1: anchored(187, 193, [92, 115.4], 0.553, form(backHair, [hair[1], hair[2], hair[2], hair[3]])),
  Dressghash: anchored(280, 513, [143.5, 127.1], 0.347, standingLegs(deep)),
  _202: anchored(290, 340, [145, 110], 0.444, gown),
  _203: anchored(77, 134, [40, 66.7], 0.3, limb([-4.5, -12.5, 5.6], [4, 13.5, 5], { closed: true }), sleeve),
  _204: anchored(59, 137, [30, 66.7], 0.3, forearm),
  _216: anchored(60, 136, [30, 66.7], 0.3, forearm),
  _206: anchored(52, 167, [30, 107.9], 0.556, hangingLeg(deep)),
} satisfies Pictures;
