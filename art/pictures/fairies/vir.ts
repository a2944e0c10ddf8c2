// Vir, the ice fairy: hair like snow and a gown of ice, over skates. From the side she looks to the left of the screen.
import { fill, form, line, oval, type Pictures, picture, type Shapes, shine, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { skin, vir } from '../../palette.ts';
import { anchored, asShown, at, both, inside, put, spots, times } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { fairyAside, neck, resized, twofold } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { crown, star } from '../../shapes/nature.ts';

const { hair, dress } = vir;
/**
 * From light to dark; the last one draws the outlines.
 */
const [white, pale, blue, edge] = dress;
const steel: Tone = ['#ffffff', '#dbe8f4', '#9fb6cf', '#5f7fa4'];

/**
 * Carries shapes told about the middle of the face to its place on the figure. Front hair and head
 * both pass through it, so they stay in register.
 */
const onFace = (...shapes: Shapes[]) => at(-2, -59, ...shapes);

// Hair

const fringe =
  'M8-62C-34-64-55-34-52-2C-51 6-49 12-46 16C-43 4-41-8-36-19C-32-22-28-23-24-22.5C-6-18 16-24 26-40C32-28 37-14 38 0C39 9 37 17 41 25C53 20 60 10 59-3C56-34 41-61 8-62z';

/**
 * The first shape is the shadow on the forehead. Its lower edge repeats that of `fringe` point for
 * point, from (-46, 16) to (38, 0), so whoever reshapes the fringe has to change it here as well.
 * It comes before the hair, which hides the rest of it.
 */
const frontHair = [
  at(1, 3.4, [
    fill(
      'M-46 16C-43 4-41-8-36-19C-32-22-28-23-24-22.5C-6-18 16-24 26-40C32-28 37-14 38 0L40-36L-38-40z',
      skin[3],
      0.25,
    ),
  ]),
  form(fringe, hair),
  strands(
    'M26-41C14-32-6-28-22-28M27-43C18-52 0-56-16-50M28-42C38-30 45-14 46 2M31-46C44-36 51-20 52-4M46 4C48 12 46 18 47 22',
    hair,
    1.3,
  ),
  shine('M-38-32C-30-46-16-53-2-54', 4.4, 0.9),
  at(-1, -49, { turn: -3 }, resized([1, 0.94], crown(vir.dress, ['#58b7ec', '#ffffff']))),
].join('');

/** A bun over soft waves; it serves her from the front too, so it is nearly even. */
const backHair = [
  form(
    'M0-56C-40-56-56-26-55 2C-54 18-60 28-54 40C-46 48-36 44-31 37C-22 45-10 45-4 38C4 45 20 45 28 37C36 46 50 48 56 38C61 28 54 18 55 2C56-26 40-56 0-56z',
    [hair[1], hair[1], hair[2], hair[3]],
  ),
  both(strands('M46 0C46 16 51 26 48 36M38 12C38 24 40 30 36 38', hair, 1.3)),
  form('M-22-50C-30-68-12-82 6-77C26-80 36-62 24-48C10-41-10-41-22-50z', hair),
  strands('M-12-48C-18-60-6-71 8-69M2-45C-4-55 4-64 14-62M14-46C18-53 18-59 16-64', hair, 1.2),
  shine('M-14-64Q-8-72 2-73', 3.6, 0.9),
].join('');

// Clothes

const bodice = twofold('M0-17C6-18 9-22 10-29C14-27 19-26 24-23C23-14 21.5-8 20-2C18 5 16 10 15 17C9 20 4 20 0 20');
const collar = both(
  form('M0-15C3-21 6-24 8-32C13-29 18-27 24-24C17-19 8-14 0-15z', ['#ffffff', '#f4fbff', pale, edge], 1.6),
);

/** The hem runs out in icicles. */
const icicles = (wide: number, low: number, deep: number, count: number) => {
  // Each icicle takes an equal share of the hem: with a half width of 26 and a count of 8, that is
  // 6.5.
  const step = (wide * 2) / count;
  return times(count, (i) => {
    // Counts from right to left, because the outline of the gown arrives at the right end of the
    // hem. After the last step it stands exactly at `-wide`, where the left side goes on.
    const x = wide - step * i;
    // Every second icicle has 0.6 of the length, and all of them grow shorter towards the sides.
    // With `deep` 8 and the figures above, the first hangs 5.55 low, the second 4.05 and the
    // fifth, next to the middle, 7.95.
    const drop = deep * (i % 2 ? 0.6 : 1) * (1 - (Math.abs(x - step / 2) / wide) ** 2 * 0.4);
    return `L${x - step / 2} ${low + drop}L${x - step} ${low}`;
  }).join('');
};

const iceGown = (wide: number, low: number, deep: number) => {
  // Runs along the waist from left to right, down the right side, back along the icicles and up
  // the left side. The waist is fixed at 15 to either side, whatever the width of the hem.
  const outline = `M-15 15Q0 20 15 15C20 36 ${wide - 3} ${low * 0.6} ${wide} ${low}${icicles(wide, low, deep, 8)}C${3 - wide} ${low * 0.6}-20 36-15 15z`;
  // The folds and the pale band reach below the hem and are cut to the outline. The edge is drawn
  // after the clip, so that it keeps its full thickness.
  return [
    fill(outline, downwards(white, pale, blue)),
    inside(outline, [
      line(`M-5 16C-8 40-14 70-18 ${low + 4}M5 16C8 40 14 70 18 ${low + 4}M0 18V${low + 4}`, '#ffffff', 2.2, 0.75),
      fill(`M-50 ${low * 0.62}Q0 ${low * 0.8} 50 ${low * 0.62}V${low + 20}H-50z`, '#ffffff', 0.22),
      ...spots('-9 46 3.4, 10 58 4, -15 74 4, 3 82 3.4, 17 84 3').map(([x, y, radius]) =>
        at(x, y, fill(star(radius, 4, 0.22), '#fff')),
      ),
    ]),
    line(outline, edge),
  ].join('');
};

/**
 * Wide enough to hide the lower edge of the bodice, which ends at y = 20 in the middle.
 */
const belt = [
  form('M-15.5 12.5Q0 17.5 15.5 12.5L16 18Q0 23.5-16 18z', steel, 1.6),
  at(0, 18, form('M0-6L5 0L0 7L-5 0z', ['#ffffff', '#8fd6ff', '#3f8fe0', edge], 1.4)),
].join('');

/**
 * Painted from back to front: the bodice covers the foot of the neck, and collar and belt lie over
 * the bodice. The front view uses the same drawing, so a change here shows in both.
 */
const upper = [
  neck(),
  form(bodice, dress),
  shine('M-14-9Q-14-2-12 6', 3, 0.8),
  line('M0-14V12', edge, 1.1, 0.35),
  collar,
  belt,
].join('');

/** A skate from the side; the ankle lies at (0, 0). */
const blade = [
  form('M-10.5 12.5L-8.5 8H2.5L4.5 12.5z', steel, 1.2),
  form('M-14.5 12.5H5.5C5.5 15-12 15.5-14.5 12.5z', steel, 1.4),
].join('');
const boot = [
  form('M-5-5C-5 1-8 3-12.5 4C-16 5-16 9.8-12.5 9.8H3C6 9.8 6 4 5-5Q0-2.5-5-5z', dress),
  line('M-4.5-1.5L1-1M-6 2L0 2.5', edge, 1.1, 0.7),
].join('');

/**
 * The blade is narrowed but keeps its height. Its top at y = 8 slips under the sole, which reaches
 * down to 9.8, so the boot has to come last.
 */
const skate = resized([0.84, 1], blade) + boot;

// Arms: the near one as her figure shows it, and from the front.

const cap = (x: number, y: number, turn: number) =>
  at(x, y, { turn }, [
    form('M-7-3C-6-9 6-9 7.5-2C8 4 7 9 5 13L1.5 9L-2 13L-5 8C-7 5-7.5 1-7-3z', dress, 1.7),
    line('M-2-4v9M3-3v8', '#ffffff', 1.4, 0.8),
  ]);

/**
 * The cap follows the limb and hides its upper end. It takes its place from the shoulder, so the
 * two move together.
 */
const upperArm = (shoulder: [number, number, number], elbow: [number, number, number], turn: number) =>
  limb(shoulder, elbow, { closed: true }) + cap(shoulder[0] + 0.7, shoulder[1], turn);

/**
 * The second step is half the picture times 0.3, taken backwards: 84 by 115 gives 12.6 and 17.25.
 * Undoing both steps puts the shoulder (22.5, -4.5) at about (26, 30) in the picture and the elbow
 * (33, 14.5) at about (62, 94).
 */
const nearUpper = [put(27.1, 3.7, 0.98), put(-12.6, -17.25, 0.3)];
const nearForearm = [put(39.4, 30.6, 0.98), put(-14.7, -21.6, 0.3)];
/**
 * Begins with the point and thickness where the upper arms of `_588` and `_590` end, so that the
 * elbow closes.
 */
const forearm = limb([33, 14.5, 4.6], [41.5, 45, 3.8]);

// Skating: hips, thighs, shins and skates for themselves.

const skirt = at(-1.5, 14, iceGown(26, 42, 8));
/**
 * Thigh and shin meet at the height 87 with the thickness 5.2. A leg fits only if both get the
 * same `knee`, as in `thigh(8, 9)` with `shin(9, 8)`.
 */
const thigh = (x: number, knee: number) => limb([x, 62, 6.4], [knee, 87, 5.2], { closed: true });
const shin = (knee: number, ankle: number) => limb([knee, 87, 5.2], [ankle, 117, 3.9]);

export const iceDress = { upper, iceGown, cap, skate };

/**
 * Where a first step carries a turn, the limb is still told as it stands, and the turn belongs to
 * the placement. In the skirt and the single parts of the legs the second step is again half the
 * picture times 0.3, so it has to change with the size: `_609` is two pixels wider than `_595` and
 * has 14.25 in place of 13.95.
 */
export default {
  _599: picture(290, 290, asShown([put(-7.1, -83.6, 0.98), put(-58, -65, 0.443)], onFace(frontHair))),
  _586: picture(236, 230, asShown([put(-3.8, -61.6, 0.98), put(-51, -49, 0.444)], onFace(fairyAside('vir')))),
  _587: picture(214, 197, asShown([put(0.1, -69.1, 0.98), put(-71.5, -69, 0.668)], at(-1, -54, backHair))),
  Miadgsadas: picture(154, 401, [
    asShown(
      [put(-0.5, 58.7), put(-31.6, -81.8, [0.411, 0.408])],
      thigh(8, 9),
      shin(9, 8),
      at(8, 117.5, skate),
      thigh(-10, -13),
      shin(-13, -14.5),
      at(-14.5, 117.5, skate),
    ),
  ]),
  _588: picture(84, 115, asShown(nearUpper, upperArm([22.5, -4.5, 5], [33, 14.5, 4.6], -26))),
  _590: picture(87, 113, asShown(nearUpper, upperArm([22.5, -4.5, 5], [33, 14.5, 4.6], -26))),
  _604: picture(88, 106, asShown(nearUpper, upperArm([22.5, -4.5, 5], [33, 12.5, 4.6], -26))),
  _589: picture(98, 144, asShown(nearForearm, forearm)),

  _592: picture(191, 114, asShown([put(-0.7, 49, 0.98), put(-28.65, -17.1, 0.3)], skirt)),
  _593: picture(102, 123, asShown([{ ...put(9.1, 75, 0.98), turn: 9.2 }, put(-15.3, -18.45, 0.3)], thigh(8, 9))),
  _595: picture(93, 126, asShown([{ ...put(8.5, 104, 0.98), turn: 5 }, put(-13.95, -18.9, 0.3)], shin(9, 8))),
  _609: picture(95, 126, asShown([{ ...put(8.5, 104, 0.98), turn: 5 }, put(-14.25, -18.9, 0.3)], shin(9, 8))),
  _594: picture(92, 123, [
    asShown([{ ...put(-13.7, 75.6, 0.98), turn: -4.5 }, put(-13.8, -18.45, 0.3)], thigh(-10, -13)),
  ]),
  _596: picture(93, 126, [
    asShown([put(-14.9, 103.2, [0.98, 0.934], [-2.6, -2.4]), put(-13.95, -18.9, 0.3)], shin(-13, -14.5)),
  ]),
  _600: anchored(173, 200, [86.5, 103], 0.3, upper),
  Bitmap23: picture(63, 84, fill(oval(24, 34, 10, 14), around('#ffffff', 0.35))),
  _598: anchored(79, 68, [58, 18], 0.3, boot),
  _597: anchored(63, 46, [45, -20], 0.3, resized([0.84, 1], blade)),
  _610: anchored(77, 125, [52, 60], 0.3, blade, boot),
} satisfies Pictures;
