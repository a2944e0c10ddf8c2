// The flower bed at Tivvy's feet is the menu. In level 8 five open flowers offer jewels and hair; in level 10 four buds open,
// each into a kind of make-up. When all is chosen, they are buds again.

import { Clip } from '../../../kit/clip.ts';
import type { Key, Layer, Plan, Script } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { still } from '../../characters/rig.ts';
import { stopHere } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';

// The dial in a flower shows what it offers, and lights up while the panels show it.

clip(
  'uipopup',
  album(
    2,
    [
      { show: 'poppoo', x: -43, y: -45, scale: 0.561, turn: -0.6 },
      { show: 'xcxcvb', x: -0.6, y: 0.1 },
    ],
    { scripts: { 0: stopHere } },
  ),
);

type Picture = readonly [kind: string, picture: string, x: number, y: number];
const dials = (name: string, pictures: readonly Picture[], at: Layer) =>
  clip(
    name,
    album(
      pictures.length,
      pictures.map(([, show, x, y]) => ({ show, x, y, scale: 0.5 })),
      {
        labels: Object.fromEntries(pictures.map(([kind], index) => [kind, index])),
        layers: [{ name: 'BGDial', show: 'uipopup', ...at }],
        scripts: { 0: stopHere },
      },
    ),
  );
dials(
  'Baby_hair_rubber_in_flower_for_option_step06',
  [
    ['HairRubber', 'Bitmap155', -23, -113],
    ['EarRing', 'Bitmap156', -31, -124],
    ['Necklace', 'Bitmap157', -25, -122],
    ['Hair', 'Bitmap158', -21, -124],
    ['HairBow', 'Bitmap159', -24, -112],
  ],
  { x: 1.8, y: -93.8 },
);
dials(
  'fgfgpppp',
  [
    ['Mascara', 'Bitmap149', -2, -33],
    ['EyeShadow', 'Bitmap150', -20, -29],
    ['Blush', 'Bitmap151', -21, -28],
    ['Lipstick', 'Bitmap152', -4, -29],
    ['EyeLiner', 'Bitmap153', -12, -25],
    ['Concealer', 'Bitmap154', -23, -20],
  ],
  { x: 9.7, y: 1.7 },
);

// Flowers that offer jewels and hair

const face = 'Baby_hair_rubber_in_flower_for_option_step06';
const rising = { skewX: 90, skewY: -90 };

/** Its dial grows out of the flower; then the flower is open. */
clip('ghj', {
  layers: [
    {
      name: 'mc1',
      show: face,
      x: 2.1,
      y: 79.5,
      scale: 0.689,
      opacity: 0,
      keys: { 9: { x: -6, y: 98.6, scale: 1.1, opacity: 1, ease: 0.85 }, 13: { scale: 1.05 }, 14: {} },
    },
  ],
  scripts: {
    0: stopHere,
    14: (me, game) => {
      me.stop();
      game.flowerAnim();
      if (me.parent instanceof Clip) me.parent.stopAt(1);
    },
  },
});

clip('mc_hair_rubber_step6', {
  layers: [
    { show: 'sta1r', x: 5, y: -59.5, scale: 0.777, ...rising, closed: true },
    { name: 'mc1', show: face, x: 2.7, y: 60.3, keys: { 7: { y: 49.3 }, 14: { y: 60.3 } } },
  ],
  scripts: { 0: (_me, game) => game.flowerAnim() },
});

const jewels = ['HairRubber', 'EarRing', 'Necklace', 'Hair', 'HairBow'];
jewels.forEach((kind, index) => {
  const shows: Script = (me) => {
    me.stop();
    for (const clip of ['mc2', 'mc22']) me.part(clip).part('mc1').stopAt(kind);
  };
  clip(`Mc_Flower_Flot${index + 1}`, {
    layers: [
      { name: 'mc2', show: 'ghj', y: 25.5, pivotY: 25.5, to: 0 },
      { show: 'sta1r', x: 0.5, y: -27.3, scale: 0.816, ...rising, to: 0 },
      { name: 'mc22', show: 'mc_hair_rubber_step6', x: -8.8, y: 35.2, scale: 1.05, from: 1 },
    ],
    whole: true,
    scripts: { 0: shows, 1: shows },
  });
});

// Buds, and the dials of make-up over them

const sway = (show: string, rest: Key & { x: number; y: number }, leans: Key): Layer => ({
  show,
  ...rest,
  keys: { 10: leans, 20: { turn: 0, scaleX: 1, ...rest } },
});
clip('erdrervv', {
  layers: [
    sway('rrr', { x: 13.2, y: 45.3 }, { scaleX: 1.03 }),
    sway('f1', { x: 7.8, y: 4.8 }, { x: 9.8, y: 4.6, turn: 3 }),
    sway('f2', { x: -12.9, y: -2.7 }, { x: -14, turn: -2 }),
    sway('f3', { x: -5.1, y: -30.9 }, { x: -2.8, y: -32, turn: 5 }),
    sway('f4', { x: -20.4, y: -38.5 }, { x: -21.8, y: -37.9, turn: -5.2 }),
    sway('f5', { x: -18.2, y: -48.1 }, { x: -18.4, y: -50.1 }),
    sway('asasj', { x: -3.1, y: -26.6 }, { y: -29.4 }),
  ],
  scripts: { 0: stopHere, 20: (me) => me.playFrom(1) },
});

const [shut, open] = [0, 1];
clips(['yuyuuynew', ...[1, 2, 3, 4, 5].map((number) => `yuyuuynew${number}`)], {
  layers: [
    { name: 'flower01', show: 'erdrervv', x: 25.2, y: 26.1, turn: -12, pivotX: 19.4, pivotY: 57.5, to: shut },
    { show: 'Bitmap138', x: 16, y: 16, scale: 0.5, to: shut },
    { show: '_483', x: -111, y: -79, scale: 0.768, from: open },
  ],
  whole: true,
  scripts: { [shut]: stopHere },
});

const bob = [4.7, 3.4, 2.2, 0.8, -0.6, -2.1, -3.7, -5.4, -4.1, -2.7, -1.3, 0.1, 1.6, 3.1, 4.7];
const dial: Plan = {
  layers: [
    { name: 'mc1', show: 'fgfgpppp', x: 0.5, keys: Object.fromEntries(bob.map((y, frame) => [frame, { y }])) },
    { show: 'sta1r', x: 5, y: -59.5, scale: 0.777, ...rising },
  ],
  whole: true,
};
clips(
  [1, 2, 3, 4].map((number) => `rtrtrthhhpppp${number}`),
  dial,
);

// The bed

/** Mirrored and turned. */
const other = (turn: number) => ({ skewX: turn, skewY: turn + 180 });

/** Where five flowers stand, from left to right. */
const stems = [
  { x: -456.1, y: -129.1, ...other(12.5) },
  { x: -240.3, y: -54.4, scale: 0.915, ...other(-4.2) },
  { x: -15.8, y: -18.7, scale: 0.901, ...other(-11.5) },
  { x: 194.5, y: -54.5, scale: 0.896, turn: -5.2 },
  { x: 383.5, y: -120.8, turn: -15.2 },
] as const;
/** Where four buds stand, and the dials over them. */
const buds = [
  { x: -336.4, y: -78.1, ...other(10.1) },
  { x: -111.4, y: -38.7, scale: 0.915, ...other(-9.4) },
  { x: 116.6, y: -31.6, scale: 0.901, ...other(-17.7) },
  { x: 319.4, y: -62.4, scale: 0.896, turn: -7.7 },
] as const;
const overBuds = [
  [-323.8, -139.9],
  [-115.1, -105.3],
  [100.4, -97.7],
  [294.8, -125.8],
] as const;
const overStems = [
  [-423.3, -153.7],
  [-234.7, -83.8],
  [-16.5, -46.9],
  [182, -78.3],
  [357.1, -140.2],
] as const;

const strip = (show: string, x: number, y: number, turn = 0): Layer => ({
  show,
  x,
  y,
  scale: 0.62,
  turn,
  pivotX: 420,
  pivotY: 100,
});
const leaf = (x: number, index: number): Layer => ({
  show: 'Bitmap167',
  x,
  y: 10 - Math.abs(x) / 9,
  scale: 0.7,
  turn: (index % 3) * 30 - 30,
  pivotX: 40,
  pivotY: 112,
});
/** Higher at both sides of the stage. */
const greenery: readonly Layer[] = [
  strip('Bitmap141', 0, 14),
  ...[-540, -400, -330, -130, 90, 300, 470].map(leaf),
  { show: 'Bitmap145', x: 290, y: -10, scale: 0.7, pivotX: 100, pivotY: 120 },
  { show: 'Bitmap144', x: -300, y: -10, scale: 0.62, pivotX: 110, pivotY: 150 },
  strip('Bitmap143', 420, -30, -9),
  strip('Bitmap142', -420, -30, 9),
];

const [resting, makeUp, jewellery] = [0, 1, 2];
const only = (frame: number) => ({ from: frame, to: frame });

/** In level 8 the same buds stand open under the jewels. */
const openAt = [1, 3, 4, 2];

clip('Mc_flowerpopup', {
  layers: [
    ...overBuds.map(
      ([x, y], index): Layer => ({
        name: `flower${index + 1}`,
        show: `rtrtrthhhpppp${index + 1}`,
        x,
        y,
        scale: 1.05,
        ...only(makeUp),
      }),
    ),
    ...overStems.map(
      ([x, y], index): Layer => ({
        name: jewels[index]!,
        show: `Mc_Flower_Flot${index + 1}`,
        x,
        y,
        pivotY: 25.4,
        ...only(jewellery),
      }),
    ),
    ...stems.map(
      (place, index): Layer => ({
        name: `flower${index + 1}11`,
        show: `yuyuuynew${index + 1}`,
        ...place,
        ...only(resting),
      }),
    ),
    ...buds.map(
      (place, index): Layer => ({
        name: `flower${index + 1}1`,
        show: 'yuyuuynew',
        ...place,
        from: makeUp,
        keys: {
          [jewellery]: { scale: 1, turn: 0, skewX: 0, skewY: 0, ...stems[openAt[index]!], ...still(open), jump: true },
        },
      }),
    ),
    { show: 'yuyuuynew', ...still(open), ...stems[0], ...only(jewellery) },
    ...greenery,
  ],
  scripts: {
    [resting]: stopHere,
    [makeUp]: (me) => {
      for (const number of [1, 2, 3, 4]) me.part(`flower${number}1`).part('flower01').playFrom(1);
    },
  },
});
