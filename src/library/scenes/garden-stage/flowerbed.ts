// The flowerbed along the front of the stage. As Zazor's sparkles pass, its nine buds open one after the other, and the next
// time they close again.

import type { Key, Layer } from '../../../kit/plan.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// The large bud, and the flower that opens from it.

/** The bud's pieces from front to back, each by the middle of its picture and by its size. */
const pieces: readonly (readonly [show: string, x: number, y: number, width: number, height: number])[] = [
  ['_482', 13.2, 45.3, 103, 79],
  ['_476', 7.8, 4.8, 174, 276],
  ['_477', -12.9, -2.7, 167, 247],
  ['_478', -5.1, -30.9, 131, 214],
  ['_479', -20.4, -38.5, 62, 129],
  ['_480', -18.2, -48.1, 70, 88],
  ['_481', -10.7, -38.5, 96, 107],
];
/** It leans a little on its stem. */
const [lean, neck] = [(-12 * Math.PI) / 180, { x: 25.2, y: 26.1, pivotX: 19.4, pivotY: 57.5 }];
const leaning = (x: number, y: number) => {
  const [across, down] = [x - neck.pivotX, y - neck.pivotY];
  return {
    x: neck.x + across * Math.cos(lean) - down * Math.sin(lean),
    y: neck.y + across * Math.sin(lean) + down * Math.cos(lean),
  };
};
const bud: readonly Layer[] = [
  ...pieces.map(
    ([show, x, y, width, height]): Layer => ({
      show,
      ...leaning(x, y),
      pivotX: width / 2,
      pivotY: height / 2,
      scale: 0.3,
      turn: -12,
    }),
  ),
  { show: 'Bitmap138', x: 16, y: 16, scale: 0.5 },
];
const bloom: Layer = { show: '_483', x: -111, y: -79, scale: 0.768 };
const flickers: Record<number, Key> = { 1: { on: false }, 2: { on: true }, 3: { on: false } };
clip('yuyuuy', {
  frames: 4,
  layers: [
    ...bud.map((piece) => ({ ...piece, keys: flickers })),
    { ...bloom, from: 1, keys: { 1: {}, 2: { on: false }, 3: { on: true } } },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

// The bed

const [large, little] = ['yuyuuy', 'sdbb'];
const flowers: readonly {
  show: string;
  x: number;
  y: number;
  size: number;
  opens: number;
  closes: number;
  mirrored?: true;
}[] = [
  { show: little, x: -507.9, y: -22, size: 0.8, opens: 3, closes: 27 },
  { show: large, x: -456.1, y: -62, size: 0.86, opens: 2, closes: 27, mirrored: true },
  { show: large, x: -240.3, y: -56, size: 0.92, opens: 6, closes: 30, mirrored: true },
  { show: little, x: -149.1, y: -18, size: 0.74, opens: 8, closes: 30 },
  { show: large, x: -15.8, y: -66, size: 0.9, opens: 11, closes: 36, mirrored: true },
  { show: little, x: 88.1, y: -24, size: 0.8, opens: 14, closes: 42 },
  { show: large, x: 194.5, y: -58, size: 0.94, opens: 17, closes: 42 },
  { show: little, x: 323.5, y: -14, size: 0.72, opens: 19, closes: 44 },
  { show: large, x: 383.5, y: -64, size: 0.88, opens: 22, closes: 46 },
];

const [open, closing, closed] = [25, 26, 52];

/** Each pricks up, jumps open a third too large and settles, and shuts with a small nod. */
const blooming = flowers.map(({ show, x, y, size, opens, closes, mirrored }): Layer => {
  const side = mirrored ? -1 : 1;
  const sized = (across: number, down = across): Key => ({ scaleX: side * size * across, scaleY: size * down });
  const settles = Math.min(opens + 6, open);
  return {
    show,
    mode: 'single',
    x,
    y,
    ...sized(1),
    keys: {
      [Math.max(0, opens - 3)]: sized(1),
      [opens - 1]: sized(0.9, 1.2),
      [opens]: { start: 1, ...sized(1.1), jump: true },
      [Math.min(opens + 2, settles - 1)]: sized(1.33),
      [settles]: sized(1),
      [open]: { on: false },
      [closing]: { on: true },
      [closes - 1]: sized(1),
      [closes]: { start: 0, ...sized(0.8, 0.9), jump: true },
      [closes + 3]: sized(1.06),
      [closes + 6]: sized(1),
    },
  };
});

/** Open flowers nod as long as nothing happens to them. */
for (const show of [large, little]) {
  clip(`${show} nods`, {
    frames: 72,
    layers: [
      {
        show,
        mode: 'single',
        start: 1,
        y: 60,
        pivotY: 60,
        keys: { 18: { turn: 3 }, 36: { turn: 0 }, 54: { turn: -3 }, 71: { turn: 0 } },
      },
    ],
  });
}
const nodding = flowers.map(
  ({ show, x, y, size, opens, mirrored }): Layer => ({
    show: `${show} nods`,
    x,
    y,
    scaleX: mirrored ? -size : size,
    scaleY: size,
    from: open,
    to: open,
    // They do not nod together.
    start: (opens * 7) % 72,
  }),
);

/** Petals that the spell has torn off sink for two seconds. */
const sinking = Array.from({ length: 16 }, (_, index): Layer => {
  const [x, late] = [-520 + index * 68 + ((index * 37) % 30), (index * 5) % 14];
  const side = index % 2 ? 1 : -1;
  return {
    draw: [{ path: 'M0-9C7-6 7 5 0 9C-7 5-7-6 0-9z', fill: ['#FFB6D6', '#D3B2FA', '#FFF0F7'][index % 3] }],
    x,
    y: -130 - ((index * 29) % 70),
    scaleY: 1.3,
    opacity: 0,
    keys: {
      [late]: { opacity: 0 },
      [late + 4]: { opacity: 1 },
      [late + 16]: { x: x + side * 22, y: -110, turn: side * 70 },
      [late + 28]: { x: x - side * 10, y: -60, turn: side * 10 },
      [late + 40]: { x: x + side * 14, y: -14, turn: side * 80, opacity: 1 },
      [late + 46]: { opacity: 0 },
    },
  };
});
clip('petals sink', { layers: sinking, scripts: { 61: stopHere } });

/** The sparkles come from the left and go out on the right. */
const sweep: Record<number, Key> = {
  2: { x: -364.3, opacity: 1 },
  4: { x: -298 },
  14: { x: 33.5 },
  19: { x: 199.3 },
  [open]: { x: 317.4, opacity: 0 },
  [closing]: { x: -430.6, jump: true },
  30: { x: -298, opacity: 1 },
  45: { x: 199.3 },
  51: { x: 317.4, opacity: 0 },
  [closed]: {},
};
const along = (layer: Layer): Layer => ({ ...layer, x: -430.6, opacity: 0, keys: sweep });

/** The long strips of leaves hide the feet of all that grows behind them. */
const greenery: readonly Layer[] = [
  ...['Bitmap140', 'Bitmap144', 'Bitmap145'].map((show, i): Layer => ({ show, x: -380 + i * 290, y: -22, scale: 0.5 })),
  ...['Bitmap142', 'Bitmap143', 'Bitmap141'].map((show, i): Layer => ({ show, x: -590 + i * 390, y: -40, scale: 0.5 })),
  ...[-423, -203.7, 60, 262, 470].map(
    (x, index): Layer => ({
      show: 'tyytty',
      x,
      y: -34 - (index % 2) * 8,
      scale: 0.95,
      ...(index < 2 && { brightness: -0.15, cached: true }),
    }),
  ),
  ...[-540, -330, -96, 136, 300, 520].map(
    (x, index): Layer => ({
      show: 'Bitmap139',
      x,
      y: 8,
      pivotX: 35,
      pivotY: 112,
      scale: 0.5,
      turn: index % 2 ? 24 : -20,
    }),
  ),
];

clip('tytyjhjhjq', {
  labels: { flowerStop1: open, flowerPlay1: closing, f1: 27, flowerStop2: closed },
  layers: [
    along({ show: 'uyuy7jjjy', y: -70, pivotX: 58, pivotY: 12, scaleX: 0.9, scaleY: 1.2 }),
    { show: 'petals sink', from: 14, to: open, closed: true },
    ...nodding.toReversed(),
    ...blooming.toReversed(),
    // One golden light runs along the bed with them.
    along({ show: 'honey-light', y: -60, pivotX: 50, pivotY: 50, scaleX: 4.4, scaleY: 3 }),
    ...greenery,
  ],
  scripts: { 0: stopHere, [open]: stopHere, [closed]: stopHere },
});
