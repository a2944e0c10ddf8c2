// The garden stage: a round dance floor under a gate of roses, in another corner of the fairies' garden. On the left a branch
// reaches out, between whose twigs a spider has spun her web.
import { cord, fill, form, line, oval, type Pictures, type Point, picture, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { gold, pink } from '../../palette.ts';
import { anchored, at, centred, inside, spots, times } from '../../places.ts';
import { blossoms, castle, chance, glow, hill, motes, sky, whiteCloud } from '../../shapes/dreamland.ts';
import {
  blossomPink,
  butterfly,
  clump,
  deepGreen,
  gardenBush,
  gardenTree,
  grass,
  hazyGreen,
  hazyPink,
  leafGreen,
  leafShade,
  meadow,
  patch,
  tallFlower,
  toadstool,
} from '../../shapes/garden.ts';
import { flower, heart, leaf } from '../../shapes/nature.ts';

const bark: Tone = ['#f0ac74', '#c0744a', '#884a36', '#573a30'];

/** Roses along a bow. */
function rosesAlong(bow: (part: number) => Point, count: number, size: number, seed: number): string {
  const random = chance(seed);
  return times(count, (i) => {
    const [x, y] = bow((i + 0.5) / count);
    const [dx, dy] = [(random() - 0.5) * size * 1.3, (random() - 0.5) * size * 1.3];
    return (
      at(x - dx, y + dy, { turn: random() * 360 }, leaf(size * 2, size * 1.05, i % 2 ? leafGreen : deepGreen)) +
      (i % 2
        ? at(x + dx * 0.5, y - dy * 0.5, [
            flower(size * (0.75 + random() * 0.45), blossoms[i % 6 === 3 ? 2 : i % 10 === 5 ? 1 : 0]!, 6),
          ])
        : '')
    );
  }).join('');
}

/** The gate behind the dance floor. Nothing hangs in it: behind a head it would look like an ear or a hat. Whoever stands
 * beside the floor stands beside the gate, too. */
const gate = (() => {
  const sides = [301, 497];
  const arch = 'M301 150A98 112 0 0 1 497 150';
  const bow = (part: number): Point => {
    const angle = Math.PI * (1 + part);
    return [399 + Math.cos(angle) * 98, 150 + Math.sin(angle) * 112];
  };
  const posts = sides
    .map(
      (x) =>
        form(`M${x - 7} 282V150H${x + 7}V282z`, ['#ffffff', '#fdf0f6', '#e2c4d6', '#b98aa6'], 1.5) +
        form(`M${x - 12} 276h24v9h-24z`, ['#ffffff', '#fdf0f6', '#e2c4d6', '#b98aa6'], 1.5),
    )
    .join('');
  return [
    posts,
    line(arch, '#b98aa6', 15),
    line(arch, '#fdf0f6', 12),
    rosesAlong(bow, 42, 10, 6),
    ...sides.map((x, i) => rosesAlong((part) => [x, 276 - part * 126], 15, 8, 31 + i)),
  ].join('');
})();

/** The cloth hangs over its upper rail. */
const fence = (() => {
  const white: Tone = ['#ffffff', '#fffaf2', '#e6d6e2', '#b9a2b8'];
  const picket = (x: number) => form(`M${x - 7} 246V180L${x} 170L${x + 7} 180V246z`, white, 1.3);
  return [
    patch(670, 248, 160, 10, '#2f7a4a', 0.35),
    form('M540 188H806V195H540z', white, 1.2),
    form('M540 224H806V231H540z', white, 1.2),
    ...times(12, (i) => picket(566 + i * 22)),
    // The near end turns towards us and ends in a post.
    form('M506 166H548V173H506z', white, 1.3),
    form('M503 250V162H512V250z', white, 1.3),
    form('M542 250V162H551V250z', white, 1.3),
    form(oval(507.5, 160, 6), white, 1.3),
    form(oval(546.5, 160, 6), white, 1.3),
  ].join('');
})();

/** Lines in the bark, each with light on its edge. */
const furrows = (path: string, width: number, opacity: number) =>
  line(path, bark[3], width, opacity) + at(-1.6, 0.6, line(path, '#ffe3c4', 1.2, 0.36));

/** A trunk at the edge, and two boughs between which there is room for a web. The lower one is short: Tivvy stands beside it,
 * and it would grow out of her elbow. */
const webTree = [
  patch(30, 262, 110, 14, '#2f7a4a', 0.45),
  fill(
    'M-20 270V-10H66C60 6 62 14 74 18C120 26 170 20 230-2L238 8C190 36 130 44 84 42C70 42 62 52 62 70C60 110 62 140 70 156C92 166 116 169 142 156L146 163C118 184 96 190 70 180C66 210 72 244 92 262Q40 276-20 270z',
    lit(bark[0], bark[1], bark[2]),
  ),
  // Its grain runs on along the boughs.
  furrows('M-6 0C6 70-6 160 8 256M16 10C28 84 18 168 34 250M36 20C50 60 42 110 44 150C46 190 44 220 62 252', 2.6, 0.42),
  furrows(
    'M62 22C92 36 150 34 196 14M84 30C120 38 156 30 188 22M64 162C88 176 116 180 140 164M58 150C60 170 54 200 66 232',
    2,
    0.4,
  ),
  furrows(
    'M2 60Q7 74 3 90M27 44Q31 58 28 72M52 84Q55 98 52 112M14 150Q19 164 15 180M30 196Q35 210 31 226M52 190Q56 202 54 214',
    2.2,
    0.38,
  ),
  fill(oval(22, 118, 11, 14), lit(bark[0], bark[1], bark[2])),
  fill(oval(22.6, 119, 7, 10), downwards('#4a2f3a', '#7a5560')),
  ...spots('120 172 150, 134 170 70, 142 160 120, 104 176 60, 150 150 20, 84 170 130').map(([x, y, turn]) =>
    at(x, y, { turn }, leaf(15, 8, leafGreen)),
  ),
  ...spots('226 4 17, 206 -8 22, 145 156 12, 20 -6 46, 80 -14 40, 140 -18 34').map(([x, y, radius], i) =>
    fill(clump(x, y, radius, 9, i), lit(blossomPink[0], blossomPink[1], blossomPink[2])),
  ),
  ...spots('30 16, 62 10, 108 2, 150 0, 200 0, 226 10, 146 155, 6 24').map(([x, y], i) =>
    at(x, y, flower(6 + (i % 3), blossoms[i % 4 ? 0 : 2]!, 5)),
  ),
].join('');

const background = [
  sky(800, 260, '#56adf6', '#8fd0fb', '#c9ecfa', '#fff0cf'),
  glow(300, 10, 300, 150, '#fffbe0', 0.5),
  at(330, 44, whiteCloud(120, 0.8)),
  at(712, 66, whiteCloud(150, 0.9)),
  at(244, 169, castle(64)),
  hill([-10, 200, 90, 194, 240, 160, 350, 188, 450, 174, 600, 196, 810, 188], 480, ['#c6eca4', '#86d09c']),
  at(198, 212, gardenTree(64, hazyGreen, 4)),
  at(278, 214, gardenTree(60, hazyPink, 8)),
  ...times(20, (i) =>
    at(-6 + i * 44, 222 - ((i * 7) % 5) * 2, gardenBush(68 + ((i * 5) % 4) * 9, i % 3 ? hazyGreen : hazyPink, i + 5)),
  ),
  at(398, 221, gardenTree(92, blossomPink, 21)),
  ...spots('330 224 62, 366 228 56, 430 228 58, 468 224 64').map(([x, y, size], i) =>
    at(x, y, gardenBush(size, i % 3 ? leafGreen : blossomPink, 40 + i)),
  ),
  glow(400, 212, 340, 40, '#fffbe6', 0.26),
  hill([-10, 230, 180, 220, 400, 232, 600, 220, 810, 232], 480, ['#d2ee74', '#8fd04e']),
  at(590, 240, gardenTree(140, blossomPink, 6, 0.05)),
  at(756, 244, gardenTree(190, leafGreen, 13, -0.05)),
  fence,
  fill(
    'M-10 252C120 236 250 246 400 240C540 236 680 238 810 250V490H-10z',
    downwards('#b9e65c', '#86cc48', '#4fae48', '#2a8a44'),
  ),
  gate,
  leafShade(70, 282, 170, 24),
  leafShade(90, 388, 190, 44),
  leafShade(720, 272, 140, 18),
  leafShade(716, 372, 190, 46),
  patch(398, 300, 270, 62, '#fbff9a', 0.7),
  meadow(31, 40, [0, 262], [800, 400]),
  at(700, 300, gardenBush(84, deepGreen, 2, blossomPink)),
  at(768, 330, gardenBush(100, deepGreen, 7, blossoms[2])),
  at(650, 330, toadstool(28)),
  at(668, 336, toadstool(18)),
  at(132, 352, gardenBush(70, deepGreen, 4, blossomPink)),
  webTree,
  motes(12, 26, [230, 60], [780, 380], 6),
  at(560, 120, { turn: 20 }, butterfly(20, blossoms[1]!)),
  at(268, 84, { turn: -24 }, butterfly(18, blossoms[3]!)),
  ...times(17, (i) => at(14 + i * 49, 488 - (i % 3) * 5, grass(56, 46 + (i % 4) * 7, 20 + i))),
].join('');

// The dance floor, in its own points: it is 505 wide and 168 high, and its top is an oval about (0, −20).

const top = oval(0, -20, 244, 60);
const wall = 'M-244-20V16A244 60 0 0 0 244 16V-20z';
const cream: Tone = ['#fffdf6', '#ffeedb', '#f0cdb0', '#a8745c'];

const petalsOnFloor = times(8, (i) =>
  at(0, 0, { turn: i * 45 }, fill('M0-8C-22-30-16-66 0-84C16-66 22-30 0-8z', i % 2 ? '#ffa6cf' : '#ff78b4', 0.9)),
).join('');

const danceFloor = [
  patch(0, 50, 256, 34, '#2f7a4a', 0.6),
  fill(wall, downwards(pink[1], pink[2], '#b83f7c')),
  inside(wall, [
    times(21, (i) => {
      const x = -230 + i * 23;
      const y = 16 + 60 * Math.sqrt(1 - (x / 246) ** 2);
      return (
        line(`M${x - 11.5} ${y - 34}Q${x} ${y - 14} ${x + 11.5} ${y - 34}`, '#ffe3f0', 3, 0.9) +
        at(x, y - 16, fill(heart(8), '#ffffff', 0.85))
      );
    }),
  ]),
  line(wall, pink[3], 2.6),
  fill(top, lit(cream[0], cream[1], cream[2])),
  inside(top, [
    // A rosy ring is inlaid between the next two lines.
    at(0, -20, { scale: [1, 60 / 244] }, line(oval(0, 0, 186.5), '#ffc2dc', 37, 0.6)),
    ...[205, 168].map((radius) => line(oval(0, -20, radius, (radius * 60) / 244), cream[3], 1.6, 0.35)),
    ...times(24, (i) => {
      const angle = (i / 24) * Math.PI * 2;
      return line(
        `M${Math.cos(angle) * 168} ${-20 + Math.sin(angle) * 41}L${Math.cos(angle) * 246} ${-20 + Math.sin(angle) * 61}`,
        cream[3],
        1.5,
        0.3,
      );
    }),
    at(0, -20, { scale: [1.55, 0.38] }, petalsOnFloor, fill(oval(0, 0, 18), gold[1])),
    fill('M-250-20L-60-90H20L-130 50z', '#ffffff', 0.3),
  ]),
  cord(top, gold, 8, 5),
  shine('M-200-54.4A244 60 0 0 1-60-78.2', 2.2, 0.9),
].join('');

/** The hole out of which the floor rises: light comes from below. */
const openGround = [
  fill(oval(0, 4, 250, 74), downwards('#7cc66a', '#4f9f56')),
  fill(oval(0, 0, 236, 64), downwards('#2c6a74', '#3f9c94', '#b9f2b4')),
  inside(oval(0, 0, 236, 64), [
    fill(oval(0, 46, 200, 62), around('#ffffc4', 0.95, ['#ffff8a', 0.7], ['#ffff69', 0])),
    ...[-150, -90, -30, 30, 90, 150].map((x) =>
      fill(`M${x - 6} 70L${x * 1.16 - 14}-70H${x * 1.16 + 14}L${x + 6} 70z`, '#ffffd6', 0.2),
    ),
  ]),
  cord(oval(0, 0, 236, 64), gold, 6, 3.4),
  ...times(30, (i) => {
    const angle = (i / 30) * Math.PI * 2;
    return at(Math.cos(angle) * 243, 2 + Math.sin(angle) * 69, [
      i % 3 ? grass(20, 13, i + 2) : flower(7, blossoms[(i / 3) % 4]!, 5),
    ]);
  }),
].join('');

/** Grass and flowers along the foot of the floor, as seen from the front. */
const edging = (() => {
  const random = chance(51);
  const foot = (x: number) => -15 + 60 * Math.sqrt(Math.max(0, 1 - (x / 250) ** 2));
  return times(44, (i) => {
    const x = -258 + i * 12;
    const y = foot(x) + 12;
    return (
      at(x, y, grass(26, 22 + random() * 9, i + 7)) +
      (i % 4 === 2 ? at(x, y + 2, tallFlower(15 + random() * 8, 8, blossoms[Math.floor(i / 4) % 4]!, 0, 5)) : '')
    );
  }).join('');
})();

/** Flowers that peep out from behind the floor. */
const nosegay = (heights: readonly number[], seed: number) => [
  grass(heights.length * 9, 15, seed),
  heights.map((height, i) =>
    at((i - (heights.length - 1) / 2) * 8, 0, tallFlower(height, 5.4, blossoms[i % 3]!, i * 3 - 5, 5)),
  ),
];

export default {
  bg41: picture(800, 480, background),
  _455: centred(608, 202, 0.833, danceFloor),
  _486: centred(659, 219, 0.767, openGround),
  Bitmap146: centred(585, 141, 1, edging),
  Bitmap31copy: centred(190, 80, 0.45, at(-18, 8, nosegay([15, 20], 3))),
  Bitmap32: anchored(220, 90, [110, 44], 0.472, at(-28, 17, nosegay([19, 26, 17], 8))),
} satisfies Pictures;
