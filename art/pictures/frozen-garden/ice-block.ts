// The block of ice in which Duvad waits to be thawed, seen from the front. She stands in its window; behind her one looks into a
// cave of light, around her one sees the rim.
import { fill, line, oval, type Pictures, picture, shine } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { at, inside, spots, times } from '../../places.ts';
import { crystals, flake, frostFern, glints, iceWindow, icicles, snowCap } from '../../shapes/ice.ts';
import { star } from '../../shapes/nature.ts';

/** The inside of the ice, as far as the window shows it. */
const cave = [
  fill('M0 0H589V427H0z', downwards('#5f9fe0', '#8fc8f4', '#c4e8fc')),
  ...times(18, (i) =>
    at(294, 206, { turn: i * 20 + 6 }, fill('M-4 0L-34-380H34L4 0z', downwards(['#ffffff', 0.1], ['#ffffff', 0.55]))),
  ),
  fill(oval(294, 206, 190, 190), around('#ffffff', 0.95, ['#fff6e2', 0.7], ['#ffffff', 0])),
  ...spots('86 96 34, 506 112 38, 134 250 24, 468 262 26').map(([x, y, radius]) =>
    at(x, y, flake(radius, '#ffffff', radius * 0.09, 0.8)),
  ),
  at(54, 430, crystals(170)),
  at(534, 430, crystals(182)),
  at(156, 432, crystals(96)),
  at(436, 432, crystals(104)),
  fill(oval(294, 424, 200, 30), around('#ffffff', 0.9)),
  at(300, 66, icicles(390, 50, 6)),
  glints(33, 44, [20, 20], [570, 400], 13),
].join('');

const edge =
  'M52 34L160 14L300 24L430 10L520 38L552 120L542 236L556 322L506 372L380 362L270 376L146 364L58 372L14 306L26 190L12 96z';

/** Cut surfaces between the outer and the inner edge, each in its own light. */
const facets = (() => {
  const corners = (path: string) =>
    [...path.matchAll(/(\d+) (\d+)/g)].map(([, x, y]) => [Number(x), Number(y)] as const);
  const [outer, inner] = [corners(edge), corners(iceWindow)];
  const tones = ['#ffffff', '#e2f5ff', '#b4ddf8', '#d2edfd', '#8fc6f0', '#a9d6f6', '#6fb0e6'];
  return outer.map((corner, i) => {
    const next = (i + 1) % outer.length;
    const path = `M${corner.join(' ')}L${outer[next]!.join(' ')}L${inner[next]!.join(' ')}L${inner[i]!.join(' ')}z`;
    const lit = corner[1] < 190 ? (i * 2) % 4 : 2 + ((i * 3) % 5);
    return fill(path, tones[lit]!) + line(path, '#ffffff', 2.4, 0.9);
  });
})();

const block = [
  fill(edge, downwards('#ffffff', '#c4e8fc', '#8fc6f0')),
  ...facets,
  fill(iceWindow, downwards('#4a86c8', '#7fb8e8')),
  line(edge, '#4a8fcc', 4.6),
  line(iceWindow, '#4a8fcc', 4),
  shine('M66 60L156 40M36 110L32 170', 8, 0.95),
  shine('M520 330L540 300', 6, 0.8),
  at(160, 29, snowCap(170, 22, 4)),
  at(404, 28, snowCap(190, 22, 7)),
  at(20, 40, frostFern(70, 5)),
  at(548, 60, { scale: [-1, 1] }, frostFern(70, 8)),
  at(64, 374, crystals(70)),
  at(498, 376, crystals(76)),
  inside(edge, glints(12, 30, [20, 20], [550, 370], 12)),
  ...spots('38 44 16, 534 60 18, 526 344 13').map(([x, y, radius]) => at(x, y, fill(star(radius, 4, 0.18), '#ffffff'))),
].join('');

export default {
  Bitmap194: picture(589, 427, cave),
  Bitmap195: picture(566, 388, block),
} satisfies Pictures;
