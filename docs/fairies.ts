// All fairies together, as the first page shows them. It also shows how little it takes to pose one.
//
//   npm run look -- Fairies --with docs/fairies.ts --size 700 --out docs/fairies.png
import type { Layer } from '../src/kit/plan.ts';
import type { Outline } from '../src/kit/still.ts';
import { dazoz, dazozFlying } from '../src/library/characters/fairies/dazoz.ts';
import { duvad } from '../src/library/characters/fairies/duvad.ts';
import { virSkating } from '../src/library/characters/fairies/vir.ts';
import { zaveda } from '../src/library/characters/fairies/zaveda.ts';
import { zazor } from '../src/library/characters/fairies/zazor.ts';
import { zirFlying } from '../src/library/characters/fairies/zir.ts';
import { pose, still } from '../src/library/characters/rig.ts';
import { clip } from '../src/library/symbols.ts';

clip('Zaveda waves', {
  layers: pose(
    zaveda,
    { leftHand: still(9), mouth: still(1) },
    { 0: { face: { turn: -5 }, leftArm: { turn: -48 }, leftForearm: { turn: -150 }, rightArm: { turn: 6 } } },
  ),
});

clip('Zazor curtsies', {
  layers: pose(
    zazor,
    { leftHand: still(3), rightHand: still(3), mouth: still(1) },
    {
      0: {
        face: { turn: 6 },
        leftArm: { turn: -30 },
        leftForearm: { turn: -62 },
        rightArm: { turn: 30 },
        rightForearm: { turn: 62 },
      },
    },
  ),
});

clip('Dazoz listens', {
  layers: pose(
    dazoz,
    { eyes: { show: 'laylaeyedcopy2' } },
    { 0: { face: { turn: 4 }, farArm: { turn: 14 }, arm: { turn: -8 } } },
  ),
});

clip('Dazoz flies', {
  layers: pose(
    dazozFlying,
    {},
    {
      0: {
        face: { turn: -4 },
        arm: { turn: -62 },
        forearm: { turn: -96 },
        farArm: { turn: 40 },
        farForearm: { turn: 78 },
        leg: { turn: -12 },
        farLeg: { turn: -24 },
      },
    },
  ),
});

clip('Zir flies', {
  layers: pose(
    zirFlying,
    {},
    {
      0: {
        face: { turn: -3 },
        arm: { turn: -52 },
        forearm: { turn: -72 },
        farArm: { turn: 56 },
        farForearm: { turn: 84 },
        leg: { turn: -10 },
        farLeg: { turn: -26 },
      },
    },
  ),
});

clip('Duvad is crowned', {
  layers: pose(
    duvad,
    { crown: { show: 'Bitmap15', x: -39, y: -124, rides: 'head' }, mouth: still(1) },
    {
      0: {
        head: { turn: 3 },
        arm: { turn: -22 },
        forearm: { turn: -58 },
        farArm: { turn: 18 },
        farForearm: { turn: 44 },
      },
    },
  ),
});

clip('Vir skates', {
  layers: pose(
    virSkating,
    { mouth: still(1) },
    {
      0: {
        face: { turn: -4 },
        arm: { turn: -70 },
        forearm: { turn: -86 },
        farArm: { turn: 52 },
        farForearm: { turn: 74 },
        thigh: { turn: -34 },
        shin: { turn: -62 },
        farThigh: { turn: 10 },
      },
    },
  ),
});

/** Half a circle over the meadow. */
const bow = (radius: number) => {
  const [low, top, near] = [520, 520 - radius, radius * 0.5523];
  return `M${500 - radius} ${low}C${500 - radius} ${low - near} ${500 - near} ${top} 500 ${top}C${500 + near} ${top} ${500 + radius} ${low - near} ${500 + radius} ${low}`;
};

const sky: Outline[] = [
  {
    path: 'M0 0H1000V640H0z',
    fill: {
      from: [0, 0],
      to: [0, 640],
      stops: [
        [0, '#8fd0f8'],
        [0.5, '#d9f0ff'],
        [0.75, '#ffeede'],
      ],
    },
  },
  ...['#ff9fb4', '#ffc48a', '#ffe98c', '#a9e39a', '#93d2f6', '#c7a8f2'].map((colour, band) => ({
    path: bow(390 - band * 13),
    line: colour,
    width: 13.5,
    opacity: 0.6,
  })),
];

const meadow = (path: string, light: string, dark: string): Outline => ({
  path,
  fill: {
    from: [0, 430],
    to: [0, 640],
    stops: [
      [0, light],
      [1, dark],
    ],
  },
});

const dot = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`;

const flowers = Array.from({ length: 44 }, (_, i): Outline[] => {
  // Scattered evenly, without rows.
  const [x, y] = [14 + ((i * 0.7549) % 1) * 972, 530 + ((i * 0.5698) % 1) * 96];
  const size = 1.8 + (y - 520) / 45;
  const petals = [0, 1, 2, 3, 4].map((petal) => {
    const angle = petal * 1.2566 + i;
    return dot(x + Math.cos(angle) * size * 1.5, y + Math.sin(angle) * size * 1.2, size);
  });
  return [
    { path: petals.join(''), fill: ['#ffffff', '#ffb3d1', '#fff0a0', '#d9b8ff'][i % 4]! },
    { path: dot(x, y, size * 0.8), fill: '#ffc94a' },
  ];
}).flat();

const shadow = (x: number, y: number, scale = 1): Layer => ({ show: 'shadoqw', x, y, scale });
const trail = (x: number, y: number, turn: number): Layer => ({ show: 'uyuy7jjjy', x, y, scale: 0.6, turn });

clip('Fairies', {
  layers: [
    { show: 'Duvad is crowned', x: 497, y: 474, scale: 1.36 },
    { show: 'Zaveda waves', x: 150, y: 452, scale: 1.12 },
    { show: 'Zazor curtsies', x: 328, y: 448, scale: 1.08 },
    { show: 'Dazoz listens', x: 703, y: 438, scale: 1.08 },
    { show: 'Vir skates', x: 862, y: 438, scale: 1.1 },
    { show: 'Zir flies', x: 500, y: 172, scale: 0.92 },
    { show: 'Zavedanormalcopy3', x: 250, y: 150, scale: 0.62, turn: 14 },
    { show: 'Dazoz flies', x: 745, y: 150, scale: 0.62, turn: -8 },
    trail(200, 250, -30),
    trail(560, 280, 10),
    trail(800, 240, 30),
    shadow(497, 616, 1.5),
    shadow(695, 588, 1.2),
    shadow(862, 588, 1.2),
    { draw: flowers },
    { draw: [meadow('M0 520C180 470 330 500 520 508C720 516 860 470 1000 505V640H0z', '#b6ec8e', '#5fbb5c')] },
    { draw: [meadow('M0 480C160 430 300 440 460 470C640 500 800 420 1000 455V640H0z', '#d3f5b0', '#8ed37a')] },
    { draw: sky },
  ],
});
