// All fairies together, as the first page shows them: each does what she does in the game.
//
//   npm run look -- Fairies --with docs/fairies.ts --size 700 --out docs/fairies.png
import type { Layer } from '../src/kit/plan.ts';
import type { Outline } from '../src/kit/still.ts';
import { still } from '../src/library/characters/rig.ts';
import { clip } from '../src/library/symbols.ts';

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
    { show: 'KAYLAhappy', x: 497, y: 474, scale: 1.36 },
    { show: 'ZavedaHappycopy2', x: 150, y: 452, scale: 1.12 },
    { show: 'ZazorHappy', x: 328, y: 448, scale: 1.08 },
    { show: 'L_normalplay', x: 713, y: 438, scale: 1.08 },
    { show: 'vinanormalcopy10', ...still(10), x: 872, y: 438, scale: 1.1 },
    { show: 'J_normal0411copy', x: 500, y: 172, scale: 0.92 },
    { show: 'Zavedanormalcopy3', x: 250, y: 150, scale: 0.62, turn: 14 },
    { show: 'L_normalcopy3', ...still(14), x: 745, y: 150, scale: 0.62, turn: -8 },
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
