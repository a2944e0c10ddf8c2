// The garden in which Vir rules when we come, and which spring comes back to: a clear morning over a dance floor of marble. Its
// greens are cool, so that ice suits them as well as blossom; the hours over it (../light.ts) only tint it. It stays while
// everything in front of it thaws, grows and blossoms. Winter and evening have colours of their own for the same land.
import { fill, form, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { anchored, at, inside, spots, times } from '../../places.ts';
import { type Bend, castle, glow, hill, motes, sky, way, whiteCloud } from '../../shapes/dreamland.ts';
import { gardenBush, gardenTree, grass, leafShade, meadow, patch, shadeOfCrown } from '../../shapes/garden.ts';
import { glints } from '../../shapes/ice.ts';
import { snowyBush, snowyTree } from './trees.ts';

interface Season {
  hills: readonly [light: string, dark: string];
  foothills: readonly [light: string, dark: string];
  castle: readonly [walls: string, shade: string, roofs: string];
  green: Tone;
  pink: Tone;
  /** From the horizon to us. */
  lawn: readonly (string | [colour: string, strength: number])[];
  /** Where the sun lies on its folds. */
  sun: string;
  /** The path from the castle to the dance floor, unless snow lies on it. */
  path?: { edge: readonly string[]; middle: readonly string[] };
  snow?: true;
}
const spring: Season = {
  hills: ['#d6ecff', '#9cc8f0'],
  foothills: ['#b4e8b4', '#74c498'],
  castle: ['#f8f0ff', '#b0a8ee', '#8878e8'],
  green: ['#d0f49c', '#7ccc74', '#2f9060', '#226c54'],
  pink: ['#ffdcec', '#ff9cc8', '#d8609c', '#a8487c'],
  lawn: ['#a4e084', '#6cc878', '#40a870', '#238264'],
  sun: '#e4f8a0',
  path: { edge: ['#84c468', '#58a850'], middle: ['#fff6d8', '#ffe8b0'] },
};
export const winter: Season = {
  hills: ['#ffffff', '#a4c8f6'],
  foothills: ['#e4f2ff', '#94bef2'],
  castle: ['#eef4ff', '#9cb8f0', '#6c88e4'],
  green: ['#e4f8ff', '#8cc4ec', '#3f7cc4', '#2f68b0'],
  pink: ['#fbf4ff', '#bcb4f2', '#7a7cd4', '#5c60b8'],
  lawn: ['#f2f9ff', '#c8e0fe', '#94bcf6', '#6c9cec'],
  sun: '#ffffff',
  snow: true,
};
const evening: Season = {
  hills: ['#ffb48c', '#d87494'],
  foothills: ['#f4bc64', '#cc8c5c'],
  castle: ['#fff0d4', '#e48c94', '#a04c98'],
  green: ['#ffdf7c', '#c8b450', '#6f9458', '#5c7a4c'],
  pink: ['#ffd0a0', '#f59a8c', '#c0688a', '#9c5078'],
  // Nearer to us, the garden has its own light.
  lawn: ['#ecd058', '#b8bc50', ['#98b454', 0.8], ['#8cb458', 0]],
  sun: '#fff0a0',
  path: { edge: ['#c09c4c', '#a08444'], middle: ['#ffecb4', '#ffdc98'] },
};
/** Blades that stand before everybody. */
const blades = ['#a6e6a0', '#2c8c6c'] as const;

/** Neither ice nor the evening makes them grey, as it would blue. */
const rose: Tone = ['#ffd0e4', '#ff98c4', '#f068a4', '#c04c88'];
const lilac: Tone = ['#dcc8fe', '#b494f4', '#9068e0', '#7050c0'];
const petal = 'M-8 0C-5-6 4-7 8 0C4 6-5 6-8 0z';
/** What holds the tiles together. */
const joint = '#fff0c4';

/** The dance floor: a rose of coloured marble, as bright as a church window in the sun. */
function danceFloor(x: number, y: number, wide: number, deep: number): string {
  const top = oval(x, y, wide, deep);
  const petals = times(16, (i) =>
    at(0, 0, { turn: i * 22.5 }, [
      form('M0-24C-14-44-12-80 0-101C12-80 14-44 0-24z', i % 2 ? rose : lilac, 1),
      i % 2 ? '' : fill('M0-26C-7-38-6-54 0-64C6-54 7-38 0-26z', '#ff8cc0'),
    ]),
  );
  /** A ring of tiles, whose colours take turns. */
  const tiles = (from: number, to: number, colours: readonly string[]) =>
    times(24, (i) => {
      const [left, right] = [i - 0.5, i + 0.5].map((tile) => (tile / 24) * Math.PI * 2) as [number, number];
      const on = (angle: number, part: number) =>
        `${x + Math.cos(angle) * wide * part} ${y + Math.sin(angle) * deep * part}`;
      return fill(
        `M${on(left, from)}L${on(left, to)}L${on(right, to)}L${on(right, from)}z`,
        colours[i % colours.length]!,
      );
    });
  /** Leaves throw it from beside the picture. */
  const shade = (left: number, down: number, size: number) =>
    at(x + wide * left, y + deep * down, { scale: [size, size * 0.3] }, fill(shadeOfCrown(), '#4a3cb4', 0.2));
  return [
    fill(oval(x, y + 13, wide, deep), downwards('#8880ec', '#5a60c8')),
    fill(top, '#b4a0f0'),
    inside(top, [
      ...tiles(0.84, 1.05, ['#b48cf4', '#fc90c0', '#78bcfa', '#ffd470']),
      ...tiles(0.66, 0.84, ['#b4d8fe', '#f8c4e4', '#d0b8fc']),
      fill(oval(x, y, wide * 0.66, deep * 0.66), around('#fff0e4', 1, '#fcdcf0', '#dcccfc', '#b4c8fc')),
      ...[0.84, 0.66].map((part) => line(oval(x, y, wide * part, deep * part), joint, 1.8, 0.9)),
      ...times(24, (i) => {
        const angle = ((i + 0.5) / 24) * Math.PI * 2;
        const on = (part: number) => `${x + Math.cos(angle) * wide * part} ${y + Math.sin(angle) * deep * part}`;
        return line(`M${on(0.66)}L${on(1)}`, joint, 1.4, 0.8);
      }),
      at(x, y, { scale: [wide / 160, deep / 160] }, [
        ...petals,
        fill(oval(0, 0, 22), '#ffdc84'),
        line(oval(0, 0, 22), '#d89a4c', 1.6, 0.9),
      ]),
      shade(-0.74, -0.1, 1.15),
      shade(0.78, 0.3, 1.1),
      // The sun lies on it.
      fill(
        `M${x - wide * 0.5} ${y + deep}L${x - wide * 0.1} ${y - deep}H${x + wide * 0.06}L${x - wide * 0.3} ${y + deep}z`,
        '#fff4d8',
        0.2,
      ),
      // Its rim is in shade.
      ...[15, 8].map((width) => line(top, '#5a48c0', width, 0.16)),
    ]),
    // Petals lie on it.
    ...spots('150 360 20, 196 396 -40, 262 322 60, 318 408 10, 486 326 -20, 540 404 74, 618 340 30, 664 378 -60').map(
      ([left, down, turn], i) =>
        at(left, down, { scale: [1, 0.5] }, at(0, 0, { turn }, fill(petal, ['#ffd0e4', '#ffe4f0', '#ecdcff'][i % 3]!))),
    ),
    line(top, '#6c5cc8', 4.6),
    line(top, '#fff4dc', 2.4),
    glints(41, 16, [x - wide * 0.8, y - deep * 0.6], [x + wide * 0.8, y + deep * 0.6], 7),
  ].join('');
}

/** Groves far away, in two colours. Between them one looks as far as the castle. */
const groves = ({ green, pink, snow }: Season) => {
  const [tree, bush] = snow ? [snowyTree, snowyBush] : [gardenTree, gardenBush];
  return [
    ...spots(
      '-6 228 92, 52 222 66, 96 232 84, 150 224 58, 186 230 68, 232 224 46, 276 229 52, 560 226 50, 600 231 62, 640 223 56, 676 232 82, 728 224 68, 772 231 94',
    ).map(([x, y, height], i) => at(x, y, tree(height, i % 4 === 1 ? pink : green, i + 3, ((i % 3) - 1) * 0.05))),
    ...[14, 74, 122, 168, 208, 254, 306, 346, 388, 430, 476, 520, 580, 620, 658, 702, 750, 796].map((x, i) =>
      at(x, 234 + (i % 3) * 2, bush(44 + ((i * 7) % 5) * 6, i % 5 === 2 ? pink : green, i + 11)),
    ),
  ];
};

const toFloor = spots<Bend>('341 236 2.4, 372 246 3.4, 352 258 5, 318 270 7, 340 286 11, 396 312 20');

/** From the hills to the lawn. The castle stands under the rainbow, and beside whoever stands in the middle. */
export const land = (season: Season, bottom = 490): string[] => [
  hill([-10, 200, 90, 158, 210, 196, 330, 172, 470, 198, 620, 160, 740, 190, 810, 172], 250, season.hills),
  ...spots('90 158, 620 160').map(([x, y]) =>
    fill(
      `M${x - 46} ${y + 18}Q${x - 20} ${y - 2} ${x} ${y}Q${x + 22} ${y - 1} ${x + 48} ${y + 20}Q${x + 20} ${y + 10} ${x + 6} ${y + 22}Q${x - 14} ${y + 10} ${x - 46} ${y + 18}z`,
      '#ffffff',
      season === evening ? 0.4 : 0.9,
    ),
  ),
  hill([-10, 214, 150, 204, 316, 206, 430, 218, 540, 204, 680, 216, 810, 204], 250, season.foothills),
  ...groves(season),
  at(341, 237, castle(58, ...season.castle)),
  fill(
    `M-10 236C60 222 140 222 220 231S340 238 420 226S560 222 640 232S760 236 810 226V${bottom}H-10z`,
    downwards(...season.lawn),
  ),
  // It rises and falls.
  ...[
    'M-10 262C90 240 200 244 300 262S420 274 470 270Q300 300-10 292z',
    'M810 258C720 236 600 240 500 258S400 270 360 268Q540 298 810 290z',
  ].map((fold) => fill(fold, downwards([season.sun, 0.6], [season.sun, 0.16], [season.sun, 0]))),
  season.path ? way(toFloor, season.path.edge, 1.3) + way(toFloor, season.path.middle) : '',
];

/** The middle of the dance floor, and how far it reaches to the sides, up and down. */
export const floorPlace = [400, 367, 322, 62] as const;
export const marble = danceFloor(...floorPlace);

const backdrop = [
  sky(800, 260, '#3f9cf0', '#6cbaf8', '#a4d8fb', '#d8eefa', '#fff0d8'),
  glow(400, 214, 330, 110, '#fff0cc', 0.8),
  ...spots('96 60 170 0.75, 690 74 190 0.75, 560 36 110 0.55, 262 104 96 0.5').map(([x, y, width, opacity]) =>
    at(x, y, whiteCloud(width, opacity)),
  ),
  ...land(spring),
  leafShade(150, 300, 170, 15),
  leafShade(640, 298, 180, 15),
  leafShade(20, 400, 170, 50),
  leafShade(786, 400, 170, 50),
  leafShade(400, 470, 260, 30),
  ...[40, 220, 300, 500, 590, 770].map((x, i) =>
    at(x, 266 + (i % 2) * 12, grass(26, 16, i + 40, ['#4aa880', '#4aa88000'])),
  ),
  meadow(21, 46, [20, 256], [780, 316]),
  patch(400, 385, 354, 77, '#0f5a5c', 0.7),
  marble,
  ...times(26, (i) => at(8 + i * 32, 492 - (i % 3) * 5, grass(40, 40 + (i % 4) * 6, i + 3, blades))),
  motes(13, 22, [30, 40], [770, 330], 6),
];

export default {
  bg_03: picture(800, 480, ...backdrop),
  /** Once more, and sharp in the closest view: everybody stands on it. */
  'marble floor': anchored(1300, 292, [-150, -604], 0.5, marble),
  /** Above the dance floor; the lawn in front keeps its own colours. */
  'land at dusk': anchored(1200, 305, [0, -150], 2 / 3, land(evening, 302), [
    ...[40, 128, 250, 342, 430, 520, 610, 700, 770].map((x, i) =>
      at(x, 262 + (i % 3) * 9, grass(26, 13, i + 40, ['#e8d468', '#8ca04800'])),
    ),
    meadow(27, 26, [20, 252], [780, 282]),
  ]),
} satisfies Pictures;
