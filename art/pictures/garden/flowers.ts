// The flower bed in front of everything: its leaves, and the large flower when it has opened.
import { cord, fill, line, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, times } from '../../places.ts';
import { blossoms, chance } from '../../shapes/dreamland.ts';
import { freshGreen } from '../../shapes/garden.ts';
import { flower, leaf } from '../../shapes/nature.ts';

const blossom: Tone = ['#ffe6f1', '#ff9fcc', '#ee6fb0', '#bf4786'];

/** On the bud's own stem; its heart lies where the bud was. */
const open = [
  cord('M-2-8C6 0 9 10 7 27', freshGreen, 3, 1.9),
  at(8, 16, { turn: -62 }, leaf(13, 6.5, freshGreen)),
  at(8, 20, { turn: 52 }, leaf(10, 5, freshGreen)),
  // Shown large and close to the eye, it would have thicker lines than Tivvy; drawn twice as large, they are half as thick.
  at(-5.5, -8, { turn: 8, scale: 0.5 }, flower(34, blossom, 8, gold)),
  at(-5.5, -8, { turn: 30, scale: 0.5 }, flower(21, ['#ffffff', blossom[0], blossom[1], blossom[3]], 8, gold)),
  shine('M-16-18Q-11.5-22.5-6-23', 1.4, 0.7),
].join('');

/** A broad leaf without an outline, bright along its middle. */
const broad = (length: number, width: number, [light, mid, dark]: readonly string[]) =>
  fill(
    `M0 0C${-width * 0.75} ${-length * 0.25}${-width * 0.5} ${-length * 0.75} 0 ${-length}C${width * 0.5} ${-length * 0.75} ${width * 0.75} ${-length * 0.25} 0 0z`,
    lit(light!, mid!, dark!),
  ) + line(`M0 ${-length * 0.1}Q${width * 0.08} ${-length * 0.5} 0 ${-length * 0.86}`, '#eaffc8', 1.6, 0.45);

/** So deep that the buds shine before them. */
const sunnyLeaf: Tone = ['#a8e06c', '#5fbf50', '#2c8f48', '#23704a'];
const shadyLeaf: Tone = ['#74c85c', '#3a9f4c', '#1d7444', '#195c38'];

/** Leaves that bow to all sides, row before row, small flowers between them. */
function bed(): string {
  const random = chance(19);
  const row = (count: number, y: number, length: number, tone: Tone) =>
    times(count, (i) => {
      const x = 34 + ((i + 0.5) / count) * 392;
      const turn = (x - 220) / 10 + (random() - 0.5) * 56;
      return at(x, y + random() * 10, { turn }, broad(length * (0.8 + random() * 0.4), length * 0.52, tone));
    }).join('');
  const small = (count: number, y: number) =>
    times(count, (i) => {
      const x = 22 + ((i + 0.2 + random() * 0.6) / count) * 408;
      return at(x, y + random() * 14, flower(6.5 + random() * 3.5, blossoms[[0, 2, 1, 3][i % 4]!]!, 5));
    }).join('');
  return [
    fill('M26 207Q28 120 70 86Q120 58 220 56Q320 58 384 84Q428 116 431 207z', lit('#5fb968', '#3f9f56', '#2c7f4c')),
    row(30, 88, 46, shadyLeaf),
    row(24, 100, 46, sunnyLeaf),
    small(15, 60),
    row(20, 118, 44, sunnyLeaf),
    small(11, 92),
    row(20, 150, 50, shadyLeaf),
    row(18, 186, 54, sunnyLeaf),
  ].join('');
}

export default {
  _192: anchored(167, 182, [25 / 0.3, 27 / 0.3], 0.3, open),
  _193: picture(441, 207, bed()),
} satisfies Pictures;
