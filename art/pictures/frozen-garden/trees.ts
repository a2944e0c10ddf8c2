// The trees and hedges that grow back behind the dance floor, and the bough that hangs in from above. Each stands where its
// clip grows it from.
import { edged, fill, line, type Pictures, type Point, type Shapes, type Tone } from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { anchored, at, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { blossomPink, clump, deepGreen, gardenBush, gardenTree, grass, leafGreen } from '../../shapes/garden.ts';
import { snowCap } from '../../shapes/ice.ts';
import { leaf } from '../../shapes/nature.ts';

const sunny: Tone = ['#f6fbb0', '#c9e77a', '#86c25c', '#5f9a48'];
const bark: Tone = ['#edc8a6', '#c99a7a', '#a0745f', '#7f5a4d'];
const lilac: Tone = ['#f6ecff', '#d9bcf6', '#ab84dc', '#8058b4'];

/** How large the stage shows a picture whose clip shows it at `scale`. */
const shown = (scale: number): Point => [0.751 * scale, 0.607 * scale];

/** Something that stands on its foot, told in the stage's points from the picture's lower edge. */
const standing = (width: number, height: number, scale: number, foot: Point, ...shapes: Shapes[]) => {
  const [across, down] = shown(scale);
  return anchored(width, height, [foot[0] / across, height - foot[1] / down], [across, down], ...shapes);
};

/** Hedges are there from the beginning, so their green is one that snow and spring both agree with. */
const cool: Tone = ['#bcf08c', '#66c470', '#26885c', '#1c6c50'];
const cooler: Tone = ['#9ce08c', '#48ac74', '#1c7460', '#185c54'];

/** Snow on the crown of a tree, and on a bush: what is under it can still be seen. */
export const snowyTree: typeof gardenTree = (height, tone, seed = 3, lean = 0) =>
  gardenTree(height, tone, seed, lean) +
  at(height * lean, -height * 0.87, snowCap(height * 0.56, height * 0.17, seed + 20)) +
  at(height * (lean - 0.3), -height * 0.71, snowCap(height * 0.26, height * 0.09, seed + 21)) +
  at(height * (lean + 0.31), -height * 0.7, snowCap(height * 0.26, height * 0.09, seed + 22));
export const snowyBush: typeof gardenBush = (width, tone, seed = 5) =>
  gardenBush(width, tone, seed) + at(0, -width * 0.31, snowCap(width * 0.56, width * 0.14, seed + 20));

/** Bush beside bush in two rows. `heights` are told from left to right, and between them the hedge rises and falls evenly. */
function hedge(
  width: number,
  heights: readonly number[],
  seed: number,
  [one, other] = [cool, cooler],
  bush = gardenBush,
) {
  const random = chance(seed);
  const high = (part: number) => {
    const place = part * (heights.length - 1);
    const [from, rest] = [Math.min(Math.floor(place), heights.length - 2), place % 1];
    return heights[from]! + (heights[from + 1]! - heights[from]!) * (place >= heights.length - 1 ? 1 : rest);
  };
  const row = (count: number, tall: number, foot: number, tones: readonly Tone[]) =>
    times(count, (i) => {
      const part = (i + 0.5) / count;
      const size = high(part) * tall * (1.9 + random() * 0.35);
      const x = Math.max(size / 2, Math.min(width - size / 2, part * width)) - width / 2;
      return at(x, foot, [
        bush(size, tones[i % tones.length]!, seed + i * 3, i % 2 ? undefined : blossoms[[2, 0, 1][(i / 2) % 3]!]),
      ]);
    });
  const count = Math.round(width / 44);
  return [
    ...row(count, 1, -7, [other, one]),
    ...row(count + 2, 0.5, 0, [one, other]),
    ...times(count * 2, (i) =>
      at(((i + 0.5) / count / 2 - 0.5) * (width - 24), 3, grass(24, 13, seed + i, [other[2], `${other[2]}00`])),
    ),
  ].join('');
}

const hedges: Record<'left' | 'right', [width: number, heights: readonly number[], seed: number]> = {
  left: [344, [52, 44, 34, 30, 24, 16], 4],
  right: [330, [14, 20, 24, 24, 27], 9],
};

/** The same trees and hedges under snow, as saplings or grown: where src/library/scenes/frozen-garden/trees.ts has them. Whatever
 * is moved there has to be moved here, too. */
export function underSnow(green: Tone, pink: Tone, grown: boolean): string[] {
  const [left, right] = [hedges.left, hedges.right].map((told) => hedge(...told, [green, green], snowyBush));
  const plants: readonly (readonly [shape: string, sapling: Lying, grown: Lying])[] = [
    [right!, [657, 262, 0.889, 0.753], [625, 261, 1.04, 1]],
    [snowyBush(52, green, 7), [407.5, 244, 1, 0.561], [407.5, 242]],
    [left!, [157, 293, 0.918, 0.753], [172, 291]],
    [snowyTree(54, green, 8), [154, 219, 0.277], [156, 233, 1.3]],
    [snowyTree(132, pink, 5, -0.26), [119, 266, 0.399], [107, 259]],
    [snowyTree(94, green, 12, 0.05), [648, 256, 0.274], [623, 249.5]],
    [snowyTree(57, pink, 4, 0.08), [599, 234, 0.193], [566, 217]],
    [snowyBush(100, green, 3), [264, 238.5, 0.309], [257, 229]],
    [snowyBush(74, green, 6), [32, 289, 0.432], [60, 284]],
  ];
  return plants.map(([shape, young, old]) => {
    const [x, y, wide = 1, high = wide] = grown ? old : young;
    return at(x, y, { scale: [wide, high] }, shape);
  });
}
type Lying = readonly [x: number, y: number, wide?: number, high?: number];

/** Blossoms that hang from (0, 0), fewer and smaller towards the tip. */
function raceme(length: number, [light, mid, dark]: Tone, seed: number): string {
  const random = chance(seed);
  const count = Math.round(length / 1.25);
  return [
    line(`M0-8V${length * 0.9}`, '#7fae74', 1.3),
    ...times(count, (i) => {
      const part = i / count;
      const reach = 6.4 * (1 - part) ** 0.75;
      const x = Math.sin(i * 2.4) * reach;
      const colour = x < -reach * 0.75 ? '#ffffff' : x < -reach * 0.1 ? light : x < reach * 0.7 ? mid : dark;
      return fill(clump(x, part * length, 3.9 - part * 2.2 + random() * 0.5, 5, i, 1), colour);
    }),
  ].join('');
}

const random = chance(77);
const tuft = (x: number, y: number, turn: number, count = 4) =>
  times(count, (i) =>
    at(x, y, { turn: turn + (i - (count - 1) / 2) * 38 + (random() - 0.5) * 12 }, [
      leaf(14.4 + random() * 5.2, 8, [leafGreen, cool, deepGreen][i % 3]!),
    ]),
  );

/** It reaches in from the upper right: the tree that it belongs to stands beside the picture. */
const wood = 'M98-66C90-42 70-28 40-24C10-20-34-22-72-35C-38-15-4-10 36-12C76-15 106-30 122-66z';
const twigs = 'M12-21C2-31-8-40-22-60M66-28C57-37 51-46 47-62M-30-20C-42-19-52-17-62-11M78-22C88-19 96-18 106-20';
const bough = [
  line(twigs, bark[3], 4.8),
  line(twigs, bark[1], 2.7),
  edged(wood, lit(bark[0], bark[1], bark[2]), bark[3], 1.5),
  line('M94-46C80-28 54-22 24-20M6-20Q-30-20-58-29', '#fff0d8', 1.7, 0.65),
  line('M106-46C92-27 66-19 42-17M12-16Q-16-16-36-21', bark[3], 1.1, 0.5),
  ...tuft(-16, -50, -60),
  ...tuft(49, -53, -20, 5),
  ...tuft(104, -20, 110),
  ...tuft(-68, -33, -110, 5),
];

/** Wisteria that hangs from it, and leaves between which its wood can be seen. */
const wisteria = [
  ...[34, 50, 40, 64, 46, 74, 54, 66, 44, 56, 36].map((length, i) =>
    at(-62 + i * 12.4, -12 + (i % 2) * 4, raceme(length, i % 3 === 1 ? blossomPink : lilac, i + 3)),
  ),
  ...tuft(-56, -11, 195),
  ...tuft(-18, -12, 185),
  ...tuft(22, -11, 175),
  ...tuft(60, -14, 165),
];

/** How large the blossoms show on the stage when they have grown. */
const blossomsShown: Point = [0.723 * 0.75 * 0.601, 0.55 * 0.8 * 0.601];

export default {
  _649: standing(307, 358, 0.67, [116, 7], gardenTree(132, blossomPink, 5, -0.26)),
  _650: standing(166, 254, 0.448, [28, 4], gardenTree(54, sunny, 8)),
  _653: standing(295, 390, 0.446, [44, 6], gardenTree(94, leafGreen, 12, 0.05)),
  Bitmap190: standing(155, 219, 0.5, [24, 4], gardenTree(57, lilac, 4, 0.08)),
  _651: standing(401, 226, 0.3, [45, 9], gardenBush(74, deepGreen, 6, blossoms[1])),
  _652: standing(380, 229, 0.449, [64, 12.5], gardenBush(100, leafGreen, 3, blossoms[0])),
  Bitmap189: standing(169, 151, 0.5, [31.5, 7.5], gardenBush(52, sunny, 7, blossoms[2])),
  Bitmap26: standing(470, 178, 1, [176, 10], hedge(...hedges.left)),
  Bitmap25: standing(452, 92, 1, [169.5, 9], hedge(...hedges.right)),
  Bitmap191: anchored(511, 496, [255.5, 170], blossomsShown, wisteria),
  wisteriaBough: anchored(630, 240, [270, 210], 1 / 3, bough),
} satisfies Pictures;
