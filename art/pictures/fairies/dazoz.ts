// Dazoz, the music fairy: a violet bob with a golden note in it, and a frilled dress. She looks to the left of the screen.
import { fill, form, line, type Pictures, type Point, type Shapes, shine, type Tone } from '../../drawing.ts';
import { dazoz, gold, skin } from '../../palette.ts';
import { asShown, at, centred, put } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { folds, skirt } from '../../shapes/dress.ts';
import { fairyAside, neck, partOf, slipperAside, trailingLeg, twofold } from '../../shapes/fairies.ts';
import { fairyMouth, inGame } from '../../shapes/fairy-faces.ts';
import { strands } from '../../shapes/hair.ts';
import { closedFingers } from '../../shapes/hands.ts';

const { hair, dress, gloss } = dazoz;
/**
 * Tones run from light to dark, with the outline colour fourth. Later tones are put together from
 * these names and must keep that order, since tier() takes its lines from tone[3].
 */
const [light, mid, dark, edge] = dress;

/** The middle of her face in her figure. */
const onFace = (...shapes: Shapes[]) => at(1, -52, ...shapes);

/**
 * The lower edge, through (-32, -23), (-28, -13) and (20, -38), is repeated in the shadow in
 * frontHair. Reshape both together.
 */
const fringe =
  'M8-62C-34-64-55-34-51-2C-50 6-47 12-43 15C-42 3-40-12-32-23C-32-19-31-16-28-13C-10-15 9-24 20-38C29-28 37-14 39 2C40 14 37 28 41 40C53 36 60 22 58 4C56-34 41-61 8-62z';

/**
 * Drawn about its own origin because it is used in two sizes, as the clip in her hair and smaller
 * on the bodice.
 */
const note = [
  form('M-2.5 3C-2.5 5.5-5 7.5-7.5 7C-10 6.5-10.5 4-8.5 2.2C-6.5 .5-3.5 .8-2.5 3z', gold, 1.3),
  form('M-3.8 4L-2.5-11L7.5-8.5L7-3.5L-.5-5.5L-1.2 4z', gold, 1.3),
].join('');

/**
 * The shadow follows the hairline but is moved by (1, 3.4), so that a narrow band of it shows on
 * the skin below the fringe. It has to come first; the clip lies over everything.
 */
const frontHair = [
  at(1, 3.4, [
    fill(
      'M-43 12C-41 0-38-12-32-23C-32-19-31-16-28-13C-10-15 9-24 20-38C29-28 36-14 38 1L40-20L10-50L-40-40z',
      skin[3],
      0.28,
    ),
  ]),
  form(fringe, hair),
  strands(
    'M44 8C46 18 43 28 45 36M50 4C53 16 50 26 49 32M20-38C12-30-8-26-26-24M21-40C14-50-6-54-22-46M22-38C34-30 44-16 47 4M24-42C40-36 50-20 51-2',
    hair,
    1.2,
  ),
  shine('M-34-34C-26-46-12-52 2-53', 4, 0.55, gloss),
  shine('M15-52Q22-50 27-45', 3.6, 0.45, gloss),
  at(43, -30, { turn: 14, scale: 1.05 }, note),
].join('');

/**
 * Only the lower part of the hair; what would lie higher is behind the face and fringe.
 */
const backHair = 'M-34 14C0 4 40 0 50 4C54 18 50 34 41 43C34 50 21 51 14 47C0 48-20 44-34 32z';

/**
 * One step darker than the fringe, so that it falls back behind the face. A tone needs four
 * entries, hence hair[2] twice.
 */
const headBehind = form(backHair, [hair[1], hair[2], hair[2], hair[3]]);
/** Her whole head without its eyes, about the middle of her face. */
export const singing = [
  headBehind,
  fairyAside('dazoz'),
  at(-15.5, 31, { scale: inGame }, fairyMouth('dazoz', 'laughing')),
  frontHair,
].join('');

/** Dresses are drawn about the middle of the chest. */
const onChest = (...shapes: Shapes[]) => at(-5, 30, ...shapes);

/**
 * One half of the outline, beginning and ending at x 0, so that it closes without a gap against
 * its mirror image.
 */
const bodice = twofold(
  'M0-15C8-15 13-19 18-25C20-27 23.5-26 24.5-23C23-14 21.5-8 20-2C18 5 16.5 10 15.5 17C9 20 4 20 0 20',
);

/**
 * The neck comes first because the bodice covers its base. The neckline is a broad gold line with
 * a thin darker one just above it.
 */
const upper = onChest(
  neck(),
  form(bodice, dress),
  shine('M-15-12Q-15-3-12.5 6', 3, 0.5),
  line('M-17.5-24.5C-13-18.5-8-15 0-15C8-15 13-18.5 17.5-24.5', gold[1], 2.6),
  line('M-18.5-25.5C-13-20-8-16.6 0-16.6C8-16.6 13-20 18.5-25.5', gold[3], 1.2),
  at(-3, -4, { scale: 0.72 }, note),
  form('M-17 8.5Q0 13 17 8.5L16 14.5Q0 19.8-16 14.5z', gold, 1.6),
);

/**
 * The first argument does not alter the waist, which is [15, 15] for every frill. It becomes the
 * half width of the hem, and the second its height: frill(31, 58, 5) has the hem [31, 58].
 */
const frill = (waist: number, hem: number, sag: number) =>
  ({ waist: [15, 15], hem: [waist, hem], sag, scallops: 7 }) as const;
const lower = frill(31, 58, 5);
const middle = frill(30, 46, 5);
const top = frill(26, 33, 4);

/**
 * The outline is drawn again at the end, since the folds run over the one that form() made.
 */
const tier = (shape: ReturnType<typeof frill>, tone: Tone) =>
  form(skirt(shape), tone) + folds(shape, tone[3]) + line(skirt(shape), tone[3]);

/**
 * From the longest to the shortest, so that each tier covers the upper part of the one before.
 * Each is also a step lighter than the one beneath it, which keeps them apart.
 */
const frills = at(-7, 30, [
  tier(lower, [mid, dark, '#55289a', edge]),
  tier(middle, [light, mid, dark, edge]),
  tier(top, ['#fbeaff', light, mid, edge]),
]);

/**
 * The leg starts at y 86, just above the lowest hem at 30 + 58 = 88, so the frills must be painted
 * after it to hide its upper end.
 */
const shin = (x: number) =>
  limb([x, 86, 5.4], [x - 0.5, 124, 3.8]) + at(x - 0.5, 125.5, slipperAside([light, mid, dark, edge]));

const nearSleeve = [
  form('M14.2 10C14.5 4.8 21 3.8 26 7.5C30 11 31 17 30 22C25 23 17 20 15.2 16C14.3 14 14 12 14.2 10z', dress),
  line('M15.8 17C19 21 25 23 30 22.5', gold[1], 2.2),
].join('');

/**
 * Both limbs meet at the elbow (31, 33) with the same width, 4.8; change it in both or a step
 * appears. The sleeve comes last, over the shoulder.
 */
const nearArm = [
  limb([20, 11, 5.3], [31, 33, 4.8], { closed: true }),
  limb([31, 33, 4.8], [25.5, 55, 3.9]),
  nearSleeve,
].join('');

const farArm = [
  limb([-27.5, 11, 5.2], [-36, 32, 4.6], { closed: true }),
  limb([-36, 32, 4.6], [-43.5, 52, 3.8]),
  form('M-22 8C-23 3-30 3-34 8C-37 12-38 18-37 22C-32 23-25 21-23 17C-21.5 14-21.5 11-22 8z', dress),
  line('M-24 18.5C-27 21.5-32 23-37 22.5', gold[1], 2.2),
].join('');

/**
 * The placings for _222. That picture itself uses scale 1 and its own middle, (106, 56.5), so this
 * list alone decides how the arm is placed.
 */
export const farArmShown = [
  { x: -28.9, y: 7.3, pivotX: 9.8, pivotY: -26.4 },
  put(-24, 19.2, [0.298, 0.3], [-64.7, -66.7]),
];

/** Three fingers that lie on the piccolo while she plays. */
const fingers = [-7, 0, 7].map((x): [Point, Point] => [
  [x, -5],
  [x + 0.6, 3.5],
]);

/**
 * The standing figure is built from the same upper body and frills that _221 and _227 show singly,
 * so a change to either reaches both. In the air the elbow is at (26, 32), and _568 and _567 must
 * agree on it.
 */
export default {
  _217: partOf(196, 178, 0.605, [3, -62], onFace(frontHair)),
  _218: partOf(184, 183, 0.555, [0.4, -53.2], onFace(fairyAside('dazoz'))),
  _219: partOf(176, 104, 0.509, [9, -25], onFace(headBehind)),
  fsdfs: partOf(197, 447, [0.347, 0.346], [-7.8, 64.4], shin(-1.5), shin(-13.5), frills, upper),
  _223: partOf(81, 209, 0.3, [24.9, 34.4], nearArm),
  _222: { ...partOf(212, 113, 1, [106, 56.5], asShown(farArmShown, farArm)) },

  // In the air her upper body, skirt, arms and legs move apart from each other.
  _221: partOf(157, 197, 0.3, [-5.5, 21], upper),
  _227: partOf(153, 129, 0.446, [-7.5, 69], frills),
  _568: partOf(67, 119, 0.3, [23.5, 20.5], limb([20, 11, 5.3], [26, 32, 4.8], { closed: true }), nearSleeve),
  _567: partOf(53, 125, 0.3, [26.5, 46], limb([26, 32, 4.8], [26.5, 58, 3.9])),
  ...trailingLeg('_228', '_229', [95, 81], [light, mid, dark, edge]),

  Bitmap183: centred(64, 43, 0.5, closedFingers(fingers, 4.8)),
} satisfies Pictures;
