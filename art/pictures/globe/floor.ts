// The dais in the middle of the globe's room: its rim, the plate in it that will carry Tivvy into the sky, and the light that
// shines out between them.
import { edged, fill, form, line, oval, type Pictures, type Point, picture, type Shapes } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, asShown, at, centred, spots, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { ivory, teal } from '../../shapes/globe.ts';
import { sparkle, star } from '../../shapes/nature.ts';

// In points of the stage; (0, 0) is the middle of the rim.

const rimScale = 0.3315;
const rim: Point = [152, 47.5];
const hole: Point = [138.5, 43];
const rimAt = -2.6;

/** The rim with its own thickness, and the place of the plate left open. */
function rimOf(metal: string, side: string, edge: string, jewel: string): string {
  const [wide, deep] = rim;
  const outer = oval(0, rimAt, wide, deep);
  // Counted the other way round, so that it stays open.
  const open = `M${-hole[0]} ${rimAt}a${hole[0]} ${hole[1]} 0 1 1 ${2 * hole[0]} 0a${hole[0]} ${hole[1]} 0 1 1 ${-2 * hole[0]} 0z`;
  const front = `M${-wide} ${rimAt}v5A${wide} ${deep} 0 0 0 ${wide} ${rimAt + 5}v-5A${wide} ${deep} 0 0 1 ${-wide} ${rimAt}z`;
  const jewels = times(24, (i) => {
    const turn = ((i + 0.5) / 24) * Math.PI * 2;
    const size = 1.7 + Math.sin(turn) * 0.5;
    return oval(Math.cos(turn) * 145.4, rimAt + Math.sin(turn) * 45.3, size * 1.5, size);
  }).join('');
  return [
    edged(front, side, edge, 1.6),
    fill(outer + open, metal),
    line(outer, edge, 1.6),
    line(oval(0, rimAt, ...hole), edge, 1.5),
    fill(jewels, jewel),
  ].join('');
}

const goldRim = rimOf(lit(gold[0], gold[1], gold[2]), downwards(gold[2], '#b9741c'), gold[3], '#ffffff');

/** Mother-of-pearl with a star in it. */
function plate(): string {
  const [wide, deep] = [140.5, 45];
  const flat = (...shapes: Shapes[]) => at(0, 0, { scale: [1, deep / wide] }, ...shapes);
  const rays = times(16, (i) =>
    at(0, 0, { turn: i * 22.5 }, [
      fill(i % 2 ? 'M0-104L7-56L0-40L-7-56z' : 'M0-122L10-52L0-30L-10-52z', i % 2 ? '#a9e4df' : '#ddcff8'),
    ]),
  );
  return [
    fill(oval(0, 0, wide, deep), lit('#ffffff', '#f3ecff', '#cfc0f0')),
    flat(
      line(oval(0, 0, 126), teal[1], 7),
      line(oval(0, 0, 131), gold[2], 2.2),
      line(oval(0, 0, 121), gold[2], 2.2),
      ...rays,
      // Rosy: between her shoes, in her shadow, gold would look like dirt.
      form(star(34, 8, 0.62), ['#fff0f8', '#ffc2e2', '#f79ccd', '#c070b8'], 1.6),
      fill(oval(0, 0, 10), '#ffffff'),
    ),
    fill(oval(-40, -18, 70, 16), around('#ffffff', 0.9)),
    line(oval(0, 0, wide, deep), ivory[3], 1.4),
  ].join('');
}

/** The step under the rim, and the soft light in which whoever stands here is seen best. */
const step = [
  fill(oval(398, 341, 167, 52), around('#2c1d66', 0.5, ['#2c1d66', 0.42], ['#2c1d66', 0])),
  form('M236 333v5A162 50 0 0 0 560 338v-5z', ['#efe6ff', '#b9a4e2', '#7b66b6', '#5d4a9a'], 1.4),
  form(oval(398, 333, 162, 50), ivory, 1.4),
  fill(oval(398, 262, 120, 84), around('#fff4dc', 0.5, ['#ffe6f0', 0.3], ['#ffe6f0', 0])),
].join('');

const greenRim = rimOf(lit('#f2ffc0', '#b4ee5a', '#55b83a'), downwards('#4aa83a', '#2a7a34'), '#2f7a2a', '#fffbd0');

/** The solution has soaked in: it shines where the plate lies, and where it lay. */
const soaked = [
  fill(oval(0, rimAt, 140, 44.5), around('#f6ffd0', 0.92, ['#c6f56a', 0.86], ['#6fd04a', 0.84], ['#3aa048', 0.9])),
  ...times(3, (i) => line(oval(0, rimAt, 40 + i * 34, 12.5 + i * 10.8), '#fbffe0', 2, 0.55)),
  ...spots('-92 -14 9, -38 20 8, 8 -22 7, 58 14 10, 100 -10 7, -10 2 12').map(([x, y, size]) =>
    at(x, y, sparkle(size)),
  ),
  greenRim,
].join('');

/**
 * Light that rises between rim and plate. `side` is 1 for the near half of the gap and -1 for the far one; (0, 0) is the
 * middle of the dais, `height` how far the tallest ray may reach.
 */
function rays(side: 1 | -1, seed: number, height: (x: number) => number): string {
  const random = chance(seed);
  const colours = ['#fff6b8', '#ffffff', '#ffe07a', '#c4fff2', '#ffd0ec'];
  return times(46, (i) => {
    const turn = Math.PI * ((i + 0.5 + (random() - 0.5) * 0.7) / 46);
    const [x, y] = [-Math.cos(turn) * 145, rimAt + side * Math.sin(turn) * 44];
    const long = height(y) * (0.42 + random() * 0.56);
    const [foot, tip] = [3 + random() * 3.5, 5 + random() * 6];
    const lean = (x / 145) * 7;
    return fill(
      `M${x - foot} ${y}L${x + lean - tip} ${y - long}H${x + lean + tip}L${x + foot} ${y}Q${x} ${y + 2.5} ${x - foot} ${y}z`,
      downwards([colours[i % 5]!, 0], [colours[i % 5]!, 0.34], [colours[i % 5]!, 0.85]),
    );
  }).join('');
}

/** A picture of rays; its middle lies `down` points below the middle of the dais. */
const rayPicture = (height: number, down: number, side: 1 | -1, seed: number) => {
  const top = down - (height * rimScale) / 2;
  const width = side > 0 ? 978 : 986;
  return anchored(width, height, [width / 2 - 1.8 / rimScale, -top / rimScale], rimScale, [
    rays(side, seed, (y) => y - top - 1),
  ]);
};

export default {
  Bitmap363: picture(703, 433, asShown([{ x: 231, y: 177.5, scale: [0.5, 0.501] }], step)),
  _331: centred(517, 171, [0.5525, 0.556], plate()),
  Bitmap89: centred(923, 314, rimScale, goldRim),
  // While the solution is poured on it, it is still the same.
  Bitmap90: centred(923, 314, rimScale, goldRim),
  Bitmap98: centred(923, 314, rimScale, soaked),
  Bitmap376: rayPicture(259, -29, -1, 5),
  Bitmap377: rayPicture(259, -29, -1, 8),
  Bitmap374: rayPicture(217, 17.9, 1, 3),
  Bitmap375: rayPicture(217, 17.9, 1, 12),
} satisfies Pictures;
