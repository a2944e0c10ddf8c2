// The flower bed at Tivvy's feet. In level 8 five open flowers offer jewels and hair; in level 10 four buds open, each into a
// kind of make-up. When all is chosen, they are buds again.

import type { Layer } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import { still } from '../../characters/figure.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { inBloom, roomBud } from '../flowers.ts';
import { jewelFlowers } from './flowers.ts';

/** Where five flowers stand, from left to right, and the dials over them. */
const flowers = [
  { dial: [-423.3, -153.7], stem: { x: -456.1, y: -129.1, skewX: 12.5, skewY: 192.5 } },
  { dial: [-234.7, -83.8], stem: { x: -240.3, y: -54.4, scale: 0.915, skewX: -4.2, skewY: 175.8 } },
  { dial: [-16.5, -46.9], stem: { x: -15.8, y: -40, scale: 0.901, skewX: -11.5, skewY: 168.5 } },
  { dial: [182, -78.3], stem: { x: 194.5, y: -54.5, scale: 0.896, skewX: -5.2, skewY: -5.2 } },
  { dial: [357.1, -140.2], stem: { x: 383.5, y: -120.8, skewX: -15.2, skewY: -15.2 } },
] as const;
/** As buds, these would stand before her hands. */
const lowBuds: Readonly<Record<number, Layer>> = { 1: { x: -290, y: 0 }, 2: { y: 58 } };
/** The same for four buds. In level 8 each stands open as one of the flowers. */
const buds = [
  // Below the heart of the panel
  { dial: [-323.8, -110], stem: { x: -336.4, y: -78.1, skewX: 10.1, skewY: 190.1 }, flower: 1 },
  // Before her skirt, so that her arm is free
  { dial: [-115.1, -105.3], stem: { x: -96, y: -28, scale: 0.915, skewX: -9.4, skewY: 170.6 }, flower: 3 },
  { dial: [100.4, -97.7], stem: { x: 116.6, y: -42, scale: 0.901, skewX: -17.7, skewY: 162.3 }, flower: 4 },
  { dial: [294.8, -125.8], stem: { x: 319.4, y: -62.4, scale: 0.896, skewX: -7.7, skewY: -7.7 }, flower: 2 },
] as const;

const grass = (show: string, x: number, y: number, turn = 0): Layer => ({
  show,
  x,
  y,
  scale: 0.62,
  turn,
  centred: true,
});
/** Higher at both sides of the stage. */
const greenery: readonly Layer[] = [
  grass('Bitmap141', 0, 14),
  // None where her hands hang, beside her skirt.
  ...[-540, -400, -330, -40, 40, 300, 470].map(
    (x, index): Layer => ({
      show: 'Bitmap167',
      x,
      y: 40 - Math.abs(x) / 6,
      scale: 0.7,
      turn: (index % 3) * 30 - 30,
      pivotX: 40,
      pivotY: 112,
    }),
  ),
  { show: 'Bitmap145', x: 290, y: -10, scale: 0.7, pivotX: 100, pivotY: 120 },
  { show: 'Bitmap144', x: -300, y: -10, scale: 0.62, pivotX: 110, pivotY: 150 },
  grass('Bitmap143', 420, -30, -9),
  grass('Bitmap142', -420, -30, 9),
];

const [resting, makeUp, jewellery] = [0, 1, 2];

/** All is chosen: what was open folds and sinks into the green. Each level has flowers of its own. */
const closed = 8;
const shrinks = (stem: Layer, from: number): Layer => {
  const { scale = 1 } = stem;
  const folded = { y: 50, scaleX: 0.4 * scale, scaleY: 0.6 * scale };
  return {
    show: roomBud,
    ...still(inBloom),
    ...stem,
    from,
    to: from + closed - 1,
    keys: { [from + closed - 1]: { ...folded, ease: -0.5 } },
  };
};
clip('flowersClose', {
  layers: [...flowers.map(({ stem }) => shrinks(stem, 0)), ...buds.map(({ stem }) => shrinks(stem, closed + 1))],
  scripts: {
    0: (me, game) => {
      if (game.currentLevel === 10) me.playFrom(closed + 1);
    },
    [closed]: stopHere,
    [2 * closed + 1]: stopHere,
  },
});

clip('Mc_flowerpopup', {
  layers: [
    ...buds.map(({ dial: [x, y] }, i): Layer => {
      return { name: `flower${i + 1}`, show: `rtrtrthhhpppp${i + 1}`, x, y, scale: 1.05, ...only(makeUp) };
    }),
    ...jewelFlowers.map((flower, i): Layer => {
      const [x, y] = flowers[i]!.dial;
      return { ...flower, x, y, pivotY: 25.4, ...only(jewellery) };
    }),
    { show: 'flowersClose', ...only(resting) },
    ...flowers.map(
      ({ stem }, i): Layer => ({
        name: `flower${i + 1}11`,
        show: `${roomBud}${i + 1}`,
        ...stem,
        ...lowBuds[i],
        ...only(resting),
      }),
    ),
    ...buds.map(
      ({ stem, flower }, i): Layer => ({
        name: `flower${i + 1}1`,
        show: roomBud,
        ...stem,
        from: makeUp,
        keys: { [jewellery]: { scale: 1, ...flowers[flower].stem, ...still(inBloom), jump: true } },
      }),
    ),
    { show: roomBud, ...still(inBloom), ...flowers[0].stem, ...only(jewellery) },
    ...greenery,
  ],
  scripts: {
    [resting]: stopHere,
    [makeUp]: (me) => {
      for (const number of [1, 2, 3, 4]) me.part(`flower${number}1`).part('flower01').playFrom(1);
    },
  },
});
