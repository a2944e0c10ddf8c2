// The nine ballet dresses of Tivvy's wardrobe. A gown is put together from a skirt, a bodice, what holds it on her shoulders
// and what sits at her waist, so that each can be told from the others at a glance. (0, 0) as in dress.ts.
import { cord, edged, fill, form, line, oval, shine, type Tone } from '../drawing.ts';
import { downwards } from '../paints.ts';
import { dresses, gold } from '../palette.ts';
import { at, both, inside, spots, times } from '../places.ts';
import { bow, folds, type Skirt, skirt } from './dress.ts';
import { flower, heart, leaf, sparkle, star } from './nature.ts';

/**
 * Both tones are read by position: light, mid, dark, then the edge colour of outlines. Designs
 * often shift them a step, as in [cloth[0], cloth[0], cloth[1], cloth[3]], which gives a paler
 * piece with the same outline.
 */
interface Look {
  cloth: Tone;
  /**
   * Not only for sash and bow: sunny, leafy, dotted, swan and starry also cut their lowest skirt
   * layer from it.
   */
  trim: Tone;
}

/**
 * Half the width, then the height, so the skirt's top edge runs from -31 to 31 at y 22. The sash
 * spans that height and hides the seam, so moving one means moving the other.
 */
const waist = [31, 22] as const;

/** One layer of cloth; `above` throws its shadow on it. */
function layer(shape: Skirt, [, mid, dark, edge]: Tone, colours: string[], above?: Skirt, pattern = ''): string {
  const outline = skirt(shape);
  // The upper layer's own outline, moved 4 down and tinted with this layer's edge colour. It is
  // drawn after the pattern, so marks are shaded too, and inside the outline, so no shadow falls
  // beside the skirt.
  const shade = above ? at(0, 4, fill(skirt(above), edge, 0.2)) : '';
  return [
    fill(outline, downwards(...colours)),
    folds(shape, dark ?? mid),
    inside(outline, pattern, shade),
    line(outline, edge, 1.6),
  ].join('');
}

/**
 * Several gowns spread this shape and replace only the hem, so a change here reaches cloudy,
 * leafy, dotted, swan, seaside and starry. Ballet, sunny and royal have shapes of their own.
 */
const wide: Skirt = { waist, hem: [75, 95], sag: 10, scallops: 9 };
const middle: Skirt = { waist, hem: [69, 80], sag: 10, scallops: 9 };
const short: Skirt = { waist, hem: [58, 60], sag: 9, scallops: 7 };

/** Marks strewn over a skirt, closer at the hem. */
const strewn = (mark: string, places: string) =>
  spots(places)
    .map(([x, y]) => at(x, y, mark))
    .join('');

/** Round-necked, held by whatever lies on the shoulders. */
const roundBodice =
  'M-39-33C-35-38-29-39-24-38C-22-24-14-15 0-15C14-15 22-24 24-38C29-39 35-38 39-33C35-20 34-8 33 4C32 12 32 18 33 25Q0 35-33 25C-32 18-32 12-33 4C-34-8-35-20-39-33z';
/** Heart-shaped, below the shoulders. */
const heartBodice = 'M-37-20C-30-27-14-28 0-17C14-28 30-27 37-20C34-8 33 6 33 25Q0 35-33 25C-33 6-34-8-37-20z';

/**
 * The two seams run down to y 32, past the lower edge of either bodice at that place, and rely on
 * being cut off by the path. The pattern lies over the seams and is cut in the same way.
 */
const bodice = (path: string, tone: Tone, pattern = '') =>
  [
    form(path, tone),
    inside(path, line('M-13-16Q-16 8-13 32M13-16Q16 8 13 32', tone[3], 1.2, 0.3), pattern),
    shine('M-26-12Q-27-3-26 6', 4, 0.5),
  ].join('');

/**
 * It must come after bodice and skirts. The bodice's lower edge dips to y 30 in the middle and the
 * sash reaches 32.25 there, so it just covers it.
 */
const sash = (tone: Tone) =>
  form('M-33.5 18Q0 28 33.5 18L34.5 27Q0 37.5-34.5 27z', tone) + shine('M-27 23.5Q-20 26-10 27', 2, 0.5);

/**
 * Only the left sleeve is written out. It starts at (-24, -39), beside the inner shoulder of the
 * round bodice, and so do the frills; the heart-shaped bodice ends too low for either.
 */
const puffs = (tone: Tone) =>
  both(
    form('M-24-39C-34-48-53-42-54-27C-54.5-15-46-8.5-36-11C-30-18-25-28-24-39z', tone),
    line('M-31-40Q-42-34-45-20M-27-36Q-34-30-37-18', tone[3], 1.2, 0.45),
    shine('M-45-33q2-5 7-6', 2.4, 0.7),
  );

const frills = (tone: Tone) =>
  both(
    form(
      'M-25-37C-30-42-40-41-45-35C-51-31-52-23-49-18C-46-14-42-16-41-19C-39-14-34-14-33-19C-30-16-27-20-27-24C-24-28-24-33-25-37z',
      tone,
    ),
    line('M-33-37Q-41-32-43-24M-30-36Q-35-30-35-23', tone[3], 1.1, 0.5),
  );

const straps = (tone: Tone) => both(cord('M-29-24Q-31-31-29-36', tone, 6.4, 3.4));

/** The dress she came in: satin bodice, ruffled straps, three layers of tulle, a ribbon with a bow. */
const ballet = ({ cloth, trim }: Look) => {
  const [light, mid, dark, edge] = cloth;
  // One number serves as sag and as count of scallops, so a layer with more scallops also hangs
  // deeper in the middle.
  const tulle = (half: number, low: number, scallops: number): Skirt => ({
    waist,
    hem: [half, low],
    sag: scallops,
    scallops,
  });
  // Listed from the lowest layer to the topmost, which is also the order of painting; each gets
  // the next one as the source of its shadow. This `middle` hides the shared shape of the same
  // name.
  const [under, middle, upper] = [tulle(75, 96, 11), tulle(70, 82, 10), tulle(60, 62, 9)];
  return [
    layer(under, cloth, [light, mid, dark], middle),
    layer(middle, cloth, ['#ffffff', light, mid], upper),
    layer(upper, cloth, ['#ffffff', '#ffffff', light]),
    bodice(roundBodice, cloth),
    line('M-24-36C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-36', '#fff', 2.2, 0.75),
    frills([light, light, mid, edge]),
    sash(trim),
    at(0, 28, { scale: 0.95 }, bow(trim, gold)),
  ];
};

const sunny = ({ cloth, trim }: Look) => {
  const petals: Skirt = { waist, hem: [73, 92], sag: 11, scallops: 7 };
  const upper: Skirt = { waist, hem: [56, 58], sag: 10, scallops: 5 };
  return [
    layer(petals, trim, [trim[0], trim[1], trim[2]], upper),
    layer(upper, cloth, [cloth[0], cloth[1], cloth[2]]),
    bodice(roundBodice, cloth),
    at(0, 2, frills([cloth[0], cloth[0], cloth[1], cloth[3]])),
    sash(trim),
    at(0, 28, flower(12, ['#ffffff', '#fff6d8', '#ffe39a', cloth[3]], 9, trim)),
  ];
};

/**
 * The dots are set by hand along the hem of `wide` and are not cut to it, so they must move if
 * that hem does. The neckline is one path drawn twice, 5.4 and then 3 thick, which leaves a rim of
 * 1.2 on both sides; it also covers the lower ends of the straps.
 */
const cloudy = ({ cloth, trim }: Look) => [
  layer(wide, cloth, [cloth[1], cloth[1], cloth[2]], middle),
  layer(middle, cloth, ['#ffffff', cloth[0], cloth[1]], short),
  layer(short, trim, ['#ffffff', '#ffffff', trim[1]]),
  strewn(
    fill(oval(0, 0, 2.1), '#fff') + line(oval(0, 0, 2.1), cloth[3], 0.7, 0.5),
    '-60 86, -42 92, -22 97, 0 98, 22 97, 42 92, 60 86',
  ),
  bodice(heartBodice, cloth),
  straps(trim),
  line('M-37-19.5C-30-26.5-14-27.5 0-16.5C14-27.5 30-26.5 37-19.5', cloth[3], 5.4),
  line('M-37-19.5C-30-26.5-14-27.5 0-16.5C14-27.5 30-26.5 37-19.5', '#fff', 3),
  sash(trim),
  at(0, 28, { scale: 0.95 }, bow(trim, cloth)),
];

const royal = ({ cloth, trim }: Look) => {
  const under: Skirt = { waist, hem: [76, 96], sag: 10, scallops: 11 };
  // An overskirt open in front. Its two edges meet at (0, 30), just under the sash, and the gap
  // shows the stars strewn on the skirt below. The cord further down repeats the part from (-75,
  // 96) to (75, 96), so both paths must change together.
  const over =
    'M-31 22C-46 34-72 62-75 96C-60 100-44 92-38 78C-32 60-18 38 0 30C18 38 32 60 38 78C44 92 60 100 75 96C72 62 46 34 31 22Q0 30-31 22z';
  return [
    layer(under, cloth, ['#ffffff', cloth[0], cloth[0]]),
    strewn(form(star(4.6), trim, 0.9), '-20 82, 0 66, 20 82, 0 96'),
    form(over, cloth),
    cord('M-75 96C-60 100-44 92-38 78C-32 60-18 38 0 30C18 38 32 60 38 78C44 92 60 100 75 96', trim, 5.6, 3),
    shine('M-58 62Q-64 74-66 86', 3.4, 0.4),
    bodice(roundBodice, cloth),
    cord('M-24-37C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-37', trim, 5, 2.6),
    puffs([cloth[0], cloth[0], cloth[1], cloth[3]]),
    sash(trim),
    at(0, 28, form(heart(15), ['#ffd0e2', '#ff6fa5', '#d93a82', trim[3]], 1.4), shine('M-4-2q1-3 3-3', 1.6, 0.9)),
  ];
};

const leafy = ({ cloth, trim }: Look) => {
  // Places for the front ring; apart from the outermost, they fall between those of the longer
  // ring behind, so its leaves show in the gaps.
  const blades = [-56, -42, -22, 0, 22, 42, 56];
  // A place sets both root and slant, so the leaves fan out from the waist: 56 gives a root at x
  // 23.52 and a turn of 143.04, while 0 hangs straight down at 180. Roots at y 24 vanish under the
  // sash.
  const ring = (length: number, tone: Tone, places: number[]) =>
    places.map((x) => at(x * 0.42, 24, { turn: 180 - x * 0.66 }, leaf(length, 32, tone))).join('');
  return [
    layer({ ...wide, hem: [71, 94] }, trim, ['#ffffff', trim[0], trim[1]]),
    ring(78, [cloth[1], cloth[1], cloth[2], cloth[3]], [-58, -34, -12, 12, 34, 58]),
    ring(62, cloth, blades),
    bodice(heartBodice, cloth),
    straps(cloth),
    sash(cloth),
    strewn(flower(8, trim), '-24 25, -12 29, 12 29, 24 25'),
    at(0, 30, flower(10.5, trim)),
    both(at(-30, -31, flower(7, trim))),
  ];
};

const dotted = ({ cloth, trim }: Look) => {
  const dot = fill(oval(0, 0, 3.4), '#fff');
  return [
    layer(wide, trim, ['#ffffff', trim[1], trim[2]]),
    layer(
      { ...wide, hem: [71, 84] },
      cloth,
      [cloth[0], cloth[1], cloth[2]],
      undefined,
      strewn(
        dot,
        '-20 38, 0 42, 20 38, -34 52, -11 56, 11 56, 34 52, -46 68, -23 72, 0 73, 23 72, 46 68, -60 82, -36 86, -12 89, 12 89, 36 86, 60 82',
      ),
    ),
    bodice(roundBodice, cloth, strewn(fill(oval(0, 0, 2.4), '#fff'), '-24 -4, -8 2, 8 2, 24 -4, -16 12, 0 15, 16 12')),
    at(0, 4.5, { scale: [1, 0.86] }, puffs(cloth)),
    both(form('M0-14C-14-14-23-23-25-38C-32-34-32-18-22-9C-13-2-3-4 0-14z', trim)),
    sash(trim),
    at(0, 29, { scale: 0.9 }, bow(trim, cloth)),
  ];
};

const swan = ({ cloth, trim }: Look) => {
  // It hangs down from its root at (0, 0). The vein runs from 8 to 7 short of the tip, so a plume
  // of 42 has it from 8 to 35; the length must stay well above 15.
  const plume = (length: number) =>
    form(
      `M0 0C-9 ${length * 0.3}-10 ${length * 0.8} 0 ${length}C10 ${length * 0.8} 9 ${length * 0.3} 0 0z`,
      cloth,
      1.4,
    ) + line(`M0 8V${length - 7}`, cloth[3], 1, 0.35);
  const row = (count: number, spread: number, length: number, y: number) =>
    times(count, (i) => {
      // From -1 at the left end to 1 at the right. With 13 plumes the seventh gets 0 and hangs in
      // the middle; with 8 the middle two get -1/7 and 1/7. A count of 1 would divide zero by
      // zero.
      const side = (2 * i) / (count - 1) - 1;
      // The outermost roots lie at 29, within the waist's 31, and 3 higher than the middle. The
      // turn is against the sign of `side` because a positive one would swing a hanging plume to
      // the left.
      return at(side * 29, y - Math.abs(side) * 3, { turn: -side * spread }, plume(length));
    }).join('');
  // Long rows come first, so that the shorter ones overlap them like feathers on a wing. The
  // bodice sits 3 lower than elsewhere, and the feathered collar covers its upper edge.
  return [
    layer({ ...wide, hem: [74, 92] }, trim, [trim[0], trim[0], trim[1]]),
    row(13, 40, 72, 25),
    row(10, 38, 58, 24),
    row(8, 36, 42, 24),
    at(0, 3, bodice(heartBodice, cloth)),
    form(
      'M-46-20C-30-26 30-26 46-20C50-15 47-7 41-8C37-2 31-3 28-8C22-1 15-2 12-7C7 0-7 0-12-7C-15-2-22-1-28-8C-31-3-37-2-41-8C-47-7-50-15-46-20z',
      cloth,
    ),
    line('M-34-22Q-36-14-35-9M-18-25Q-20-16-20-8M0-25v17M18-25Q20-16 20-8M34-22Q36-14 35-9', cloth[3], 1.1, 0.4),
    sash(trim),
    at(0, 28, form('M0-8L7 0L0 8L-7 0z', ['#ffffff', '#d8c0ff', trim[1], trim[3]]), shine('M-2-2l2-3', 1.6, 0.9)),
  ];
};

const seaside = ({ cloth, trim }: Look) => {
  // A tier starts 24 above its own hem instead of at the waist: tier(74, 65) begins at y 50, 46.8
  // to each side. The layer painted next must cover that start.
  const tier = (y: number, half: number): Skirt => ({
    waist: [half * 0.72, y - 24],
    hem: [half, y],
    sag: 9,
    scallops: 8,
  });
  // Cloth and trim take turns while the hems rise from 95 over 90, 74 and 66 to 50. The second
  // tier gets the real waist back, so it reaches up under the top layer and hides where the first
  // begins.
  return [
    layer(wide, cloth, [cloth[1], cloth[1], cloth[2]]),
    layer({ ...wide, hem: [72, 90], scallops: 12 }, trim, [trim[0], trim[0], trim[1]]),
    layer(tier(74, 65), cloth, [cloth[1], cloth[1], cloth[2]]),
    layer({ ...tier(66, 60), waist }, trim, [trim[0], trim[0], trim[1]]),
    layer({ waist, hem: [49, 50], sag: 8, scallops: 6 }, cloth, [cloth[0], cloth[1], cloth[2]]),
    bodice(roundBodice, cloth),
    both(at(-33, -33, { scale: 0.8, turn: -16 }, bow(trim, trim))),
    line('M-24-36C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-36', trim[1], 2.6),
    sash(trim),
    strewn(edged(oval(0, 0, 2.6), '#fff', trim[3], 1), '0 -6, 0 4, 0 14'),
  ];
};

const starry = ({ cloth, trim }: Look) => {
  const stars = strewn(
    fill(star(3.4, 4, 0.32), '#fff6c4'),
    '-22 46, 12 42, -44 66, -8 62, 30 58, -58 84, -30 88, 2 84, 26 92, 52 78',
  );
  const dust = strewn(
    fill(oval(0, 0, 1.1), '#fff'),
    '-10 50, 24 70, -34 54, 44 66, -20 76, 14 74, -48 92, 40 90, 0 98, -66 90, 62 92',
  );
  // Stars and dust go in as the pattern of the cloth layer, so they end at its outline;
  // `undefined` skips the shadow. The short layer follows and covers the upper part of them.
  return [
    layer(wide, trim, [trim[0], trim[0], trim[1]]),
    layer({ ...wide, hem: [72, 87] }, cloth, [cloth[1], cloth[2], cloth[2]], undefined, stars + dust),
    layer({ ...short, hem: [50, 50], scallops: 6 }, trim, ['#ffffff', trim[0], trim[1]]),
    bodice(roundBodice, cloth, strewn(fill(star(3, 4, 0.32), '#fff6c4'), '-20 -6, 18 2, -8 12')),
    both(
      form('M-24-37C-30-45.5-44-45-46-35C-48-28-42-22-35-23C-30-28-26-33-24-37z', [trim[0], trim[0], trim[1], trim[3]]),
    ),
    line('M-24-37C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-37', trim[3], 5),
    line('M-24-37C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-37', trim[0], 2.6),
    sash(trim),
    at(0, 27, form('M9-9A12.5 12.5 0 1 0 9 9A10 10 0 0 1 9-9z', gold, 1.5), at(5, 0, sparkle(5))),
  ];
};

/**
 * The order is the numbering: dress n takes entry n - 1 here and in `dresses`, so both lists must
 * be rearranged together. A number outside 1 to 9 finds no design, and the call in `gown` throws.
 */
const designs: readonly ((look: Look) => readonly string[] | string)[] = [
  ballet,
  sunny,
  cloudy,
  royal,
  leafy,
  dotted,
  swan,
  seaside,
  starry,
];

/** Dress 1 to 9, without her in it. */
export const gown = (number: number) => [designs[number - 1]!(dresses[number - 1]!)].flat().join('');

/** Her ballet dress in other colours, if told. */
export const balletDress = (cloth = dresses[0]!.cloth, trim = dresses[0]!.trim) => ballet({ cloth, trim }).join('');
