// The flower bed in front of the dance floor. Each of its plants is drawn three times: in the frost, in bud when the rainbow has
// brought its colours back, and as it stands when Zaveda has let it grow.
import { fill, line, type Picture, type Pictures, type Point, type Shapes, type Tone } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { anchored, at, mirrored, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { clump, deepGreen, grass, leafGreen } from '../../shapes/garden.ts';
import { glints } from '../../shapes/ice.ts';
import { flower, leaf } from '../../shapes/nature.ts';

/**
 * The plants take their colours and the size of their blossoms from here, while places and leaves
 * depend on size and seed alone. So one drawing serves frost, bud and spring.
 */
interface Season {
  leaves: readonly [Tone, Tone];
  stalk: string;
  blades: readonly [string, string];
  /**
   * At least three tones are needed, because sprig and one of the little plants read the third
   * directly. Elsewhere the index wraps round, so the lists may differ in length.
   */
  blooms: readonly Tone[];
  /** How far the blossoms have opened. */
  open: number;
  /** The high spikes at the right end. */
  spikes: readonly [Tone, Tone];
}

const rime: Tone = ['#ffffff', '#eaf6ff', '#bcd8f4', '#7fa6d2'];
/** Their edges are white with rime. */
const frosted: Tone = ['#d4eeff', '#8cc6f8', '#4c8ce0', '#ffffff'];
const frostedDeep: Tone = ['#a8d4fc', '#68a4ec', '#3468c4', '#e8f6ff'];
const pink: Tone = ['#ffe3ef', '#ff9cc4', '#e8609a', '#b03a74'];
const violet: Tone = ['#efe0ff', '#b890f0', '#8458cc', '#5c3a9c'];
/**
 * The frozen blossoms are open to 0.62, wider than the buds at 0.5.
 */
const winter: Season = {
  leaves: [frosted, frostedDeep],
  stalk: '#5c94dc',
  blades: ['#e8f8ff', '#6ca4e8'],
  blooms: [rime, ['#f8f2ff', '#ded2f6', '#b8a8e0', '#8c7cc0'], ['#fff4f9', '#f2d2e4', '#d0a4c4', '#a87ca0']],
  open: 0.62,
  spikes: [['#ffffff', '#c4e2fe', '#88b4f0', '#4c80cc'], rime],
};
const spring: Season = {
  leaves: [leafGreen, deepGreen],
  stalk: leafGreen[3],
  blades: ['#8fdc6c', '#3f9f56'],
  blooms: [blossoms[0]!, blossoms[1]!, blossoms[2]!, blossoms[3]!],
  open: 1,
  spikes: [violet, pink],
};
/** Everything has its colours, and waits for Zazor. */
const inBud: Season = {
  ...spring,
  blooms: [['#fff0f6', '#ffc0da', '#ee88b4', '#b85484'], ['#f6ecff', '#d4b8f8', '#a684dc', '#7450b0'], blossoms[2]!],
  open: 0.5,
  spikes: [
    ['#f0e4ff', '#c8a8f4', '#9c78dc', '#6c4cac'],
    ['#ffeaf4', '#f8b8dc', '#dc88bc', '#a4588c'],
  ],
};

/** How large the stage shows the bed. */
const bedShown: Point = [0.655, 0.604];

/** Told in the stage's points from the middle of the picture's lower edge. */
const plant = (width: number, height: number, scale: number, ...shapes: Shapes[]): Picture =>
  anchored(width, height, [width / 2, height], [bedShown[0] * scale, bedShown[1] * scale], ...shapes);

/** A frosted plant sparkles. */
const sparkling = (width: number, height: number, seed: number, ...shapes: Shapes[]) => [
  ...shapes,
  glints(seed, Math.round(width / 12), [-width * 0.45, -height * 0.9], [width * 0.45, -4], 7),
];

/**
 * These two turn a picture's pixels into the units it is drawn in, with the same factors that
 * plant uses, so that a carpet fills its picture: 500 pixels at scale 1 are 327.5 wide, and 105
 * are 63.42 high.
 */
const wide = (width: number, scale: number) => width * scale * bedShown[0];
const high = (height: number, scale: number) => height * scale * bedShown[1];

/** Broad leaves in a fan, and flowers that look out of them. */
function fan(width: number, height: number, season: Season, seed: number, flowers = 5): string {
  const random = chance(seed);
  // Leaves spread from part -1 at the left to 1 at the right. Sorting by distance from the middle
  // puts the outermost first, so the upright ones lie on top.
  const row = (count: number, length: number, spread: number, tone: Tone) =>
    times(count, (i) => {
      // A single leaf stands in the middle; without this case it would divide by zero.
      const part = count > 1 ? (i / (count - 1)) * 2 - 1 : 0;
      return {
        far: Math.abs(part),
        shape: at(part * width * 0.2, 0, { turn: part * spread }, [
          leaf(length * (1 - Math.abs(part) * 0.1), length * 0.42, tone),
        ]),
      };
    })
      .sort((one, other) => other.far - one.far)
      .map(({ shape }) => shape);
  const blooms = times(flowers, (i) => {
    const part = flowers > 1 ? (i / (flowers - 1)) * 2 - 1 : 0;
    // Flowers sink towards the sides, and every second one sits lower still. Of five, the first
    // three stand at 0.58, 0.62 and 0.86 of the height.
    const [x, y] = [part * width * 0.4, -height * (0.86 - Math.abs(part) * 0.28 - (i % 2) * 0.1)];
    const radius = height * 0.1 * season.open * (0.9 + random() * 0.3);
    return (
      line(`M${x * 0.4} -4Q${x * 0.6} ${y * 0.7} ${x} ${y}`, season.stalk, 1.8) +
      at(x, y, flower(radius, season.blooms[(i + seed) % season.blooms.length]!, 6))
    );
  });
  // Long dark leaves lie at the back and short light ones in front, where they hide the feet of
  // the stalks.
  return [
    ...row(9, height * 0.74, 82, season.leaves[1]),
    ...blooms,
    ...row(6, height * 0.56, 66, season.leaves[0]),
  ].join('');
}

/** A low strip of leaves, grass and small flowers, which runs out towards the right. */
function carpet(width: number, height: number, season: Season, seed: number): string {
  const random = chance(seed);
  const count = Math.round(width / 5.6);
  /** How high it stands there, from 0 to 1. */
  const rise = (x: number) => Math.min(1, (width / 2 - x) / (width * 0.3)) ** 0.7;
  const leaves = times(count, (i) => {
    // Steps of 11 scatter the leaves, so that neighbours differ in size and colour. Each place is
    // taken once only if count is no multiple of 11; the widths used here give 58, 39 and 59.
    const part = (((i * 11) % count) + 0.5) / count;
    // x ends 15 before the right edge. Past the edge, rise would raise a negative number to the
    // power 0.7 and give NaN.
    const x = (part - 0.5) * (width - 20) - 5;
    const tall = 0.45 + rise(x) * 0.55;
    const y = -height * rise(x) * (0.36 - (i % 3) * 0.15);
    // Chance turns a leaf by up to 50 either way; where the carpet runs out, up to 40 more lay it
    // over to the right.
    const turn = (random() - 0.5) * 100 + (1 - rise(x)) * 40;
    return {
      y,
      shape: at(x, y, { turn }, [
        leaf(height * (0.4 + random() * 0.16) * tall, height * 0.24 * tall, season.leaves[i % 2]!),
      ]),
    };
  });
  const blooms = Math.round(width / 26);
  const small = times(blooms, (i) => {
    const x = ((i + 0.3 + random() * 0.4) / blooms - 0.5) * (width - 34);
    const y = -height * rise(x) * (0.4 + random() * 0.3) - 3;
    const radius = height * 0.105 * (0.7 + season.open * 0.4) * (0.7 + rise(x) * 0.3);
    // The list is drawn from the highest y to the lowest. Half the height as sort key brings a
    // flower forward: one at -30 counts as -15 and covers a leaf rooted at -20.
    return { y: y * 0.5, shape: at(x, y, flower(radius, season.blooms[(i + seed) % season.blooms.length]!, 5)) };
  });
  return [
    fill(
      `M${-width / 2} 0V${-height * 0.42}H${width * 0.06}Q${width * 0.34} ${-height * 0.4} ${width / 2 - 14} 0z`,
      downwards(season.blades[0], season.blades[1]),
    ),
    at(-width * 0.16, -height * 0.2, grass(width * 0.62, height * 0.62, seed, season.blades)),
    at(width * 0.3, 0, grass(width * 0.3, height * 0.36, seed + 1, season.blades)),
    ...[...leaves, ...small].sort((one, other) => one.y - other.y).map(({ shape }) => shape),
  ].join('');
}

/** A tall spike of blossoms over feathery leaves. */
function lupin(height: number, season: Season, [light, mid, dark, edge]: Tone, seed: number): string {
  const random = chance(seed);
  const foot = height * 0.34;
  const long = height - foot;
  const half = height * 0.085 * (0.8 + season.open * 0.25);
  // The spike is 0.61 of its full half-width at the foot, reaches nearly all of it about a quarter
  // of the way up, and narrows to 0.18 at the tip.
  const reach = (part: number) =>
    half * Math.sin(Math.min(1, part * 2.4 + 0.42) * Math.PI * 0.5) * (1 - part ** 2.2 * 0.82);
  const florets = times(66, (i) => {
    const part = i / 65;
    // Steps of 2.4 radians throw successive florets to changing sides, as if they wound round the
    // stalk.
    const x = Math.sin(i * 2.4) * reach(part);
    const size = half * (0.42 - part * 0.2);
    // Light falls from the left: with a half of 10, florets left of -3 are light, those from 2.5
    // on are dark.
    const colour = x < -half * 0.3 ? light : x < half * 0.25 ? mid : dark;
    return { x, y: -foot - part * long, size, colour, turn: random() };
  });
  // The same floret is needed twice, at its own size for the outline and 0.2 larger for the fill.
  const petal =
    (grown: number) =>
    ({ x, y, size, turn }: (typeof florets)[number]) =>
      clump(x, y, size + grown, 5, turn, 1);
  // All florets are outlined as one path before any is filled. The fills then cover the lines
  // inside the spike, and mainly its outer contour stays visible.
  return [
    line(`M0 0V${-height * 0.9}`, season.stalk, 3.2),
    ...[-72, 68, -44, 42].map((turn, i) =>
      at(0, -height * (0.03 + i * 0.06), { turn }, leaf(height * 0.3, height * 0.1, season.leaves[i % 2]!)),
    ),
    line(florets.map(petal(0)).join(''), edge, 3),
    ...florets.map((floret) => fill(petal(0.2)(floret), floret.colour)),
    ...florets
      .filter((_, i) => i % 4 === 1)
      .map(({ x, y, size }) => fill(clump(x, y, size * 0.36, 5, 0, 1), '#ffffff', 0.9)),
  ].join('');
}

/** A bow of small leaves on both sides of its stem, from the lower left to the upper right. */
function sprig(length: number, season: Season): string {
  const stem = `M0 0Q${length * 0.4} ${-length * 0.46} ${length} ${-length * 0.44}`;
  // This is the point on the stem's curve at part, from 0 to 1. The start is 0 0 and drops out of
  // the sum, and the factors 0.4, 0.46 and 0.44 must match those in stem. Halfway lies at 0.45 and
  // -0.34 of the length.
  const on = (part: number): Point => [
    2 * part * (1 - part) * length * 0.4 + part ** 2 * length,
    -(2 * part * (1 - part) * length * 0.46 + part ** 2 * length * 0.44),
  ];
  const leaves = times(9, (i) => {
    const part = 0.1 + i * 0.1;
    const [x, y] = on(part);
    // Odd and even leaves turn to opposite sides of the stem, and all follow its bend by up to 9
    // degrees.
    return at(x, y, { turn: i % 2 ? 118 - part * 10 : 26 - part * 10 }, [
      leaf(length * (0.27 - part * 0.1), length * 0.12, season.leaves[i % 2]!),
    ]);
  });
  const tip = on(1);
  return [
    line(stem, season.stalk, 2.6),
    ...leaves,
    at(tip[0], tip[1], { turn: 72 }, leaf(length * 0.18, length * 0.09, season.leaves[0])),
    ...[0.42, 0.72].map((part) =>
      at(on(part)[0], on(part)[1] - length * 0.08, flower(length * 0.065 * season.open, season.blooms[2]!, 5)),
    ),
  ].join('');
}

/** Both kinds of spikes at the right end; `size` is how high the highest of them stands. */
const spikes = (size: number, season: Season) =>
  [
    at(-size * 0.17, 0, { turn: -6 }, lupin(size * 0.76, season, season.spikes[1], 3)),
    at(size * 0.16, 0, { turn: 6 }, lupin(size * 0.8, season, season.spikes[1], 8)),
    lupin(size, season, season.spikes[0], 5),
  ].join('');

/**
 * Each flower sits 0.02 of the height above the end of its stalk and so covers it. Buds at 0.5
 * still get 0.75 of the full size.
 */
const ferns = (height: number, season: Season, seed: number) =>
  [
    at(0, 0, grass(height * 0.5, height * 0.8, seed, season.blades)),
    ...[-52, 48, -30, 28, -8, 10].map((turn, i) =>
      at(0, 0, { turn }, leaf(height * (0.7 + (i % 3) * 0.12), height * 0.16, season.leaves[i % 2]!)),
    ),
    ...[-22, 4, 26].map((turn, i) =>
      at(0, 0, { turn }, [
        line(`M0 0V${-height * (0.82 + i * 0.05)}`, season.stalk, 2),
        at(0, -height * (0.84 + i * 0.05), [
          flower(height * 0.085 * (0.5 + season.open * 0.5), season.blooms[i % season.blooms.length]!, 6),
        ]),
      ]),
    ),
  ].join('');

/**
 * The flower's tone is passed separately, so that the caller can choose it while leaves and
 * opening come from the season.
 */
const little = (season: Season, tone: Tone) =>
  [
    ...[-74, 70, -36, 34].map((turn, i) => at(0, 0, { turn }, leaf(17, 9, season.leaves[i % 2]!))),
    at(0, -13, flower(10.5 * (0.6 + season.open * 0.4), tone, 6)),
  ].join('');

/** What stands there before it grows. */
const early = (season: Season) => ({
  Bitmap170: plant(500, 105, 1, sparkling(320, 60, 3, at(0, 2, carpet(wide(500, 1), high(105, 1), season, 5)))),
  Bitmap171: plant(462, 240, 1, [
    ...sparkling(290, 130, 5, [
      at(-94, -30, ferns(94, season, 7)),
      ...[62, -2].map((x, i) => at(x, -32, fan(100, 88 + i * 12, season, i + 4, 4))),
    ]),
  ]),
  Bitmap172_1: plant(264, 184, 1, sparkling(160, 100, 8, at(0, -high(184, 1) * 0.24, fan(122, 78, season, 9, 5)))),
  Bitmap173: plant(412, 276, 1, [at(-66, -12, ferns(90, season, 4)), at(70, -4, spikes(154, season))]),
  Bitmap174: plant(335, 80, 1, at(0, 2, mirrored(carpet(wide(335, 1), high(80, 1), season, 12)))),
  Bitmap175: plant(78, 73, 1, at(0, -12, little({ ...season, leaves: [frosted, leafGreen] }, season.blooms[1]!))),
  Bitmap176: plant(52, 54, 1, at(0, -8, little({ ...season, open: 0.5 }, season.blooms[2]!))),
});

/**
 * The early plants are built twice from the same measures, so frost and bud cover each other
 * exactly; the frozen ones get a suffix to their names. The grown plants have sizes of their own,
 * and their names must differ from the early ones, since a later key would replace an earlier one.
 */
export default {
  ...early(inBud),
  ...Object.fromEntries(Object.entries(early(winter)).map(([id, plant]) => [`${id} in frost`, plant])),
  Bitmap269: plant(750, 158, 0.67, at(0, 2, carpet(wide(750, 0.67), high(158, 0.67), spring, 5))),
  Bitmap267: plant(394, 348, 0.67, at(-32, -26, ferns(98, spring, 7)), at(16, -28, fan(54, 86, spring, 6, 5))),
  Bitmap272: plant(395, 276, 0.67, at(0, -high(276, 0.67) * 0.24, fan(126, 82, spring, 9, 6))),
  Bitmap172: plant(272, 316, 0.635, at(0, -7, ferns(90, spring, 4))),
  Bitmap271: plant(289, 412, 0.67, at(0, -3, spikes(156, spring))),
  Bitmap268: plant(62, 79, 0.67, [
    at(0, -1, [
      line('M0 0Q-2-12 0-22', winter.stalk, 2),
      ...[-58, 54, -34, 30, 0].map((turn, i) =>
        at(0, -3 - i * 3.4, { turn }, leaf(11.5, 5.4, [leafGreen, deepGreen][i % 2]!)),
      ),
    ]),
  ]),
  Bitmap270: anchored(217, 131, [8, 122], [0.56, 0.52], sprig(98, { ...spring, leaves: [leafGreen, deepGreen] })),
} satisfies Pictures;
