// Zazor, the garden fairy: golden bunches, flowers in her hair and a gown like a sunflower.
import { edged, fill, form, line, oval, type Pictures, type Shapes, shine, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { pink, skin, zaveda, zazor } from '../../palette.ts';
import { anchored, at, both, inside, mirrored } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { folds, skirt } from '../../shapes/dress.ts';
import { fairyFace, fairyHead, hangingLeg, neck, partOf, standingLegs, twofold } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { flower, leaf } from '../../shapes/nature.ts';

const { hair, dress, gloss } = zazor;
/**
 * A tone runs light, middle, dark, outline. It is taken apart because the skirt and the waist
 * petals blend its colours downwards; bodice and sleeve take it whole.
 */
const [light, mid, dark, edge] = dress;
/**
 * This is Zaveda's tone, so a change to her dress in the palette also recolours the leaves, the
 * sash and the trimmings here.
 */
const green = zaveda.dress;
const white: Tone = ['#ffffff', '#fff6fb', '#f3d9ec', '#b98aae'];
const orange: Tone = ['#ffd79a', '#ffa64a', '#ee7f2a', '#b4561a'];

const frontHair =
  'M-2-60C30-62 52-42 52-10C52 2 50 10 47 17C44 20 43 18 43 13C43-2 41-16 34-33C17-30-8-31-30-39C-40-18-44-2-43 13C-43 18-44 20-47 17C-50 10-52 2-52-10C-52-42-32-58-2-60z';

const posy = [
  at(19, -51, { turn: -10 }, leaf(13, 8, green)),
  at(47, -27, { turn: 120 }, leaf(13, 8, green)),
  at(23, -46, flower(7.5, orange, 5)),
  at(45, -30, flower(7, white, 6)),
  at(36, -41, flower(10, pink, 5)),
].join('');

/**
 * The fringe throws a shadow: its own outline, moved 3.4 down and cut to the face. The hair drawn
 * next leaves only a strip of it below its edge.
 */
const head = [
  fairyHead('zazor'),
  inside(fairyFace, at(0.6, 3.4, fill(frontHair, skin[3], 0.28))),
  form(frontHair, hair),
  strands('M34-34C29-43 20-50 6-54M31-35C14-45-10-48-32-40M35-32C42-20 46-6 47 8', hair, 1.2),
  shine('M-39-31C-33-43-23-50-10-53', 4, 0.7, gloss),
  posy,
].join('');

/** A bunch that hangs beside the face, the one on the right of the screen. */
const bunch = [
  form('M40 6C54-2 66 8 66 26C66 42 58 50 59 62C50 64 42 56 41 44C40 34 45 26 41 16z', hair),
  strands('M48 10C56 16 58 28 53 40C51 46 52 52 54 57M46 16C50 26 47 34 46 42', hair, 1.2),
  shine('M57 10C61 14 62 20 61.5 26', 3, 0.7, gloss),
  form('M39 4C43 0 49 2 50 7C50 13 45 16 40 14z', green, 1.6),
].join('');

/** A lock behind the bunch on the left, which covers most of it unless her head is thrown back. */
const lock = form('M-42 6C-45 22-45 40-42 54C-38 48-35.5 32-36 12z', [hair[1], hair[1], hair[2], hair[3]]);

const bodice = twofold(
  'M0-11C5-18 12-20 17-26C19-28 23-27 24.5-24C23-15 22-10 21-4C19 6 17 12 16.5 21C10 24 4 24.5 0 24.5',
);

const petalCollar = both(form('M0-11C4-19 11-21 18-27C23-23 21-15 14-12C9-10 4-8 0-11z', white, 1.6));

const upper = [neck(), form(bodice, dress), shine('M-15-10Q-15 0-12 9', 3, 0.6), petalCollar].join('');

/** Petals round the waist, as round the heart of a flower. */
const sunPetal = (tip: number, low: number, half: number) => {
  // The root lies 0.55 as far out as the tip, so the petals spread: a tip at 26 grows from 14.3.
  const x = tip * 0.55;
  // The path stays open at the top, between x - 4 and x + 4, because the sash is drawn over that
  // height.
  const outline = `M${x - 4} 19C${x - half} 28 ${tip - half * 1.1} ${low - 10} ${tip} ${low}C${tip + half * 1.1} ${low - 10} ${x + half} 28 ${x + 4} 19`;
  return (
    edged(outline, downwards('#fffbd8', light, mid), edge) +
    line(`M${x} 27Q${(x + tip) / 2} 36 ${tip} ${low - 7}`, edge, 1.1, 0.4)
  );
};

const sash = [
  form('M-17.5 15.5Q0 21.5 17.5 15.5L18 22.5Q0 29-18 22.5z', green),
  at(0, 22, flower(7.5, orange, 6)),
].join('');

// Her gown is made of three pictures with one middle.

const bell = { waist: [16, 20], hem: [45, 74], sag: 9, scallops: 7 } as const;

/**
 * The flowers rise with the hem towards the sides: at 12 the height is 76 - 12 * 0.16 = 74.08, at
 * 33 it is 70.72. The bodice comes last because it reaches down to 24.5 and has to cover the
 * skirt's waist at 20.
 */
const gown = [
  fill(skirt(bell), downwards(light, mid, dark)),
  folds(bell, dark),
  line(skirt(bell), edge),
  inside(skirt(bell), line('M-50 63Q0 86 50 63', green[1], 3.4), line('M-49 58Q0 81 49 58', '#fff', 1.4, 0.7)),
  ...[-33, -12, 12, 33].map((x, i) => at(x, 76 - Math.abs(x) * 0.16, flower(5, i % 2 ? white : pink, 5))),
  upper,
].join('');

/**
 * The outer petals come first, so that those nearer the middle overlap them. 26 and 13 give a pair
 * each, but 0 gives a single petal, which would otherwise be drawn twice. The tips hang at 46.2,
 * 50.1 and 54.
 */
const sunPetals = [26, 13, 0]
  .flatMap((tip) => (tip ? [-tip, tip] : [0]))
  .map((tip) => sunPetal(tip, 54 - Math.abs(tip) * 0.3, 9));

/**
 * The three pictures are placed by the same point of the gown, 0 22, the heart of the sash's
 * flower. Moving it for one alone would pull them apart.
 */
const inGown = (width: number, height: number, shown: number, ...shapes: Shapes[]) =>
  partOf(width, height, shown, [0, 22], ...shapes);

const sleeve = [
  form('M-10.5-12C-11-19-3-20.5 1.5-16C5.5-12 7-5 5.5 .5C1 2.5-8-.5-9.5-5C-10.5-7-10.5-9-10.5-12z', dress),
  line('M-8.5-3.5C-5 .5 1 2.5 5.5 .8', green[1], 2.4),
  line('M-5-14Q-3-8-3.5-4M0-14Q2.5-8 2-2', edge, 1.1, 0.4),
].join('');

/**
 * In its picture the sleeve follows the arm, so that the cloth covers the shoulder. Where the
 * shown size is a pair, width and height have a scale each.
 */
export default {
  _459: anchored(270, 250, [125, 145], 0.444, head),
  Bitmap132: anchored(280, 160, [140, 10], 0.5, bunch, mirrored(bunch)),
  Bitmap131: anchored(200, 60, [100, 10], 0.5, both(form('M40 4C47-1 50 5 48 13C47 19 43 22 40 20z', skin))),
  _460: anchored(106, 236, [103.5, 68.4], 0.44, lock),
  zazorBody125: anchored(192, 510, [86.7, 126.1], [0.354, 0.35], standingLegs(orange)),
  _463: inGown(320, 460, 0.3, gown),
  Bitmap133: inGown(160, 130, 0.5, ...sunPetals, sash),
  Bitmap21: inGown(60, 110, 1, fill(oval(-9, 6, 12, 20), around('#ffffff', 0.3))),
  _465: anchored(79, 133, [40, 66.7], 0.3, limb([-4.5, -12.5, 5.6], [4, 13.5, 5], { closed: true }), sleeve),
  _464: anchored(74, 137, [33.3, 67.8], [0.3, 0.295], limb([-2.3, -16.2, 5], [3.7, 15.8, 3.9])),
  _466: anchored(66, 208, [37, 133.9], 0.448, hangingLeg(orange)),
} satisfies Pictures;
