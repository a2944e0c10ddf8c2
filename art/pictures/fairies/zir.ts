// Zir, the rainbow fairy: long midnight hair under a rainbow, and a white dress with a rainbow round its hem. She looks to
// the left of the screen.
import { fill, form, line, type Pictures, type Shapes, shine, type Tone } from '../../drawing.ts';
import { rainbow, skin, zir } from '../../palette.ts';
import { anchored, at, centred, inside } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { bow, folds, skirt } from '../../shapes/dress.ts';
import { fairyAside, fairyHand, neck, partOf, puff, slipperAside, trailingLeg, twofold } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { cloud } from '../../shapes/nature.ts';

const { hair, dress, gloss } = zir;
const [white, pink, , edge] = dress;
const rose: Tone = ['#ffd0e0', '#ff8fb4', '#e8608f', '#b0446c'];

/** The middle of her face in her figure. */
const onFace = (...shapes: Shapes[]) => at(1, -52, ...shapes);

/**
 * The left lock ends at y = 30, the right one at 60. The shadow in frontHair repeats the inner
 * points of this path, so both have to change together.
 */
const fringe =
  'M8-62C-34-64-55-34-52-2C-51 10-50 22-45 30C-43 16-43 2-41-14C-40-18-38-20-35-22C-22-27-12-29-4-29C-4-26-5-24-7-22C4-24 14-26 23-31C24-29 24-27 24-25C27-27 29-29 30-32C37-18 39-2 39 14C39 32 36 46 40 60C54 52 62 28 59 2C56-34 41-61 8-62z';

/** Each stripe of a rainbow, from the outermost in. */
const stripes = (path: (step: number) => string, width: number) =>
  line(path(2.5), edge, width * 6 + 1.6) +
  rainbow.map((colour, step) => line(path(step), colour, width + 0.3)).join('');

/**
 * The stripes lie 2.2 apart at the ends and 2.45 in the middle of the bow, and each is 2.6 wide,
 * so no gap opens between them. The edge colour beneath is centred on step 2.5 and 15.4 wide,
 * which fits six colours.
 */
const band = inside(fringe, [
  stripes((step) => `M-54 ${-24 + step * 2.2}Q${-2 - step * 0.6} ${-76 + step * 2.7} 62 ${-28 + step * 2.2}`, 2.3),
]);

/**
 * The band is cut exactly at the fringe and so covers the inner half of its outline; that is why
 * the outline is drawn once more at the end.
 */
const frontHair = [
  at(1, 3.4, fill('M-41-14C-40-18-38-20-35-22C-22-27 14-26 30-32C37-18 39-2 39 14L40-36L-38-38z', skin[3], 0.28)),
  form(fringe, hair),
  strands(
    'M-30-38C-34-32-36-26-36-20M-12-40C-16-36-17-30-17-26M10-42C8-38 6-32 6-24M44 4C47 20 43 36 44 48M51-6C54 12 51 30 48 42M28-42C38-30 44-16 46-2',
    hair,
    1.2,
  ),
  band,
  shine('M-40-20C-39-26-36-31-32-35', 3.4, 0.5, gloss),
  line(fringe, hair[3]),
].join('');

/**
 * The middle hair colour stands twice, in place of the lightest, so that this hair looks further
 * away than the fringe.
 */
const backHair = [
  form(
    'M4-58C-34-58-48-30-46 6C-45 30-44 48-38 58C-30 62-24 56-20 52C-12 62 0 62 6 54C12 66 26 68 32 58C42 66 54 62 58 50C64 30 60 4 56-14C50-42 32-58 4-58z',
    [hair[1], hair[1], hair[2], hair[3]],
  ),
  strands('M48 10C52 26 50 40 46 54M-38 20C-38 34-36 44-32 54M38 30C38 42 36 50 34 58', hair, 1.2),
].join('');

const onChest = (...shapes: Shapes[]) => at(-5, 30, ...shapes);
const bodice = twofold(
  'M0-17C8-17 13-20 18-25C20-27 23.5-26 24.5-23C23-14 21.5-8 20-2C18 5 16.5 10 15.5 17C9 20 4 20 0 20',
);

/**
 * The rose line repeats the upper curve of the bodice on both sides, so a new neckline has to be
 * written in both places.
 */
const upper = onChest(
  neck(),
  form(bodice, dress),
  line('M-17.5-24.5C-13-20-8-17 0-17C8-17 13-20 17.5-24.5', rose[1], 2.4),
  line('M-7-12Q-9 2-7 18M7-12Q9 2 7 18', edge, 1.1, 0.35),
  form('M-16 12.5Q0 17.5 16 12.5L16.5 18.5Q0 24-16.5 18.5z', rose, 1.6),
  at(-4, 18, { scale: 0.62 }, bow(rose)),
);

const bell = { waist: [15, 15], hem: [35, 58], sag: 6, scallops: 6 } as const;

/**
 * In the middle the first stripe lies at (41 + 2 * 55 + 41) / 4 = 48. Each step adds 2.4, a little
 * less than the stripes' width of 2.6, so they overlap. The ends at 44 reach past the skirt, which
 * cuts them off.
 */
const hem = (step: number) => `M-44 ${41 + step * 2.4}Q0 ${55 + step * 2.4} 44 ${41 + step * 2.4}`;
/** A skirt with the rainbow along its hem. */
const rainbowSkirt = at(-7.5, 30, [
  form(skirt(bell), [white, '#fff4fa', pink, edge]),
  folds(bell, '#b9c6ec'),
  inside(skirt(bell), ...rainbow.map((colour, step) => line(hem(step), colour, 2.6))),
  line(skirt(bell), edge),
]);

const shoe: Tone = ['#ffffff', '#dcecff', '#b4c8f2', edge];
const shin = (x: number) => limb([x, 80, 5.6], [x - 0.5, 122, 3.8]) + at(x - 0.5, 123.6, slipperAside(shoe));

const nearUpper = [
  limb([19.4, 10, 5.2], [28.8, 30, 4.4], { closed: true }),
  form(puff.sleeve, dress),
  line(puff.hem, rose[1], 2.2),
].join('');

const farPuff = 'M-23 11C-23.5 5-29 3.5-33.5 6C-38 9-40 16-39 21C-34.5 22.5-26 20.5-24 17C-23 15-23 13-23 11z';
const farUpper = [
  limb([-28.5, 10.5, 5], [-37, 30.5, 4.4], { closed: true }),
  form(farPuff, dress),
  line('M-24.8 17.8C-28 20.8-34 22.6-38.8 21.6', rose[1], 2.2),
].join('');

/**
 * It begins at the point and with the thickness at which nearUpper ends, 28.8 30 and 4.4;
 * otherwise the elbow would show a step. One picture adds the palm to it, another shows it without
 * a hand.
 */
const nearForearm = limb([28.8, 30, 4.4], [35.5, 49, 3.8]);
const farForearm = limb([-37, 30.5, 4.4], [-42.8, 47.5, 3.8]);
/**
 * One palm serves both arms: the far one mirrors it with a scale of -1. Its last number, 3.8, is
 * the thickness of both forearms at the wrist.
 */
const palm = fairyHand('dancing', -8, 0.74, 3.8);

/**
 * The parts of her body keep the coordinates of the whole figure, and the pair after the shown
 * size names the point that each is placed by. The skirt comes before the bodice, which hides its
 * waist.
 */
export default {
  _614: partOf(280, 300, 0.445, [4, -51], onFace(frontHair)),
  _615: partOf(273, 310, 0.446, [7, -50], onFace(backHair)),
  _616: partOf(237, 240, 0.446, [1.9, -54], onFace(fairyAside('zir'))),
  Jaaswhew: partOf(229, 455, [0.348, 0.347], [-8, 61.4], shin(-1.5), shin(-14)),
  _619: partOf(178, 237, 0.448, [-8, 45], rainbowSkirt, upper),
  _620: partOf(86, 119, 0.3, [22.1, 18.8], nearUpper),
  _621: partOf(72, 117, 0.3, [-32.4, 20.3], farUpper),
  _622: partOf(80, 171, 0.3, [35.3, 50.2], nearForearm, at(35.5, 49, palm)),
  _623: partOf(72, 155, 0.3, [-42.2, 49], farForearm, at(-42.8, 47.5, { scale: [-1, 1] }, palm)),
  _626: partOf(69, 113, 0.3, [34.8, 43.6], nearForearm),
  _628: partOf(69, 106, 0.3, [-42.6, 43.8], farForearm),
  _627: anchored(67, 68, [45, 4], 0.3, fairyHand('dancing', -4, 0.56, 3.8)),
  _629: anchored(68, 82, [48, 4], 0.3, fairyHand('fromBack', 22, 0.54, 3.8)),
  Bitmap187: centred(72, 48, 0.5, form(cloud(30, 17), ['#ffffff', '#ffffff', '#dcebff', edge], 1.6)),
  ...trailingLeg('_624', '_625', [90, 69], shoe),
} satisfies Pictures;
