// All the small animals that come when Dazoz plays: beetles, fireflies, a bumblebee, parrots, butterflies and a flock of birds.
// The rabbit (rabbit.ts) is among them; the cat and the large parrot come by themselves.

import type { Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// Wings

/** Spread wings and folded ones take turns. */
const flutters = (name: string, spread: Layer, folded: Layer = {}) => {
  const [first, second] = [spread, { ...spread, ...folded }].map((wings) => ({ ...wings, centred: true }));
  clip(name, album(2, [first!, second!]));
};
flutters('betterdsdsjcopyFJHDVC', { show: '_672', scale: 0.3 }, { show: '_673' });
flutters('betterdsdsjcopyMKUKNM', { show: '_674', scale: 0.3, turn: 12 }, { show: '_675', turn: 12.4 });
flutters('betterdsdsjcopyFJRE', { show: '_676', scale: 0.5, turn: 59.3 }, { show: '_677', scale: 0.519, turn: 60 });
flutters(
  'betterdsdsjcopyGNDBV',
  { show: '_680', scaleX: 0.5, scaleY: 0.536, turn: 22 },
  { show: '_681', scaleY: 0.533 },
);
for (const name of ['betterdsdsjcopyVAC', 'betterdsdsjcopySCSAC']) {
  flutters(name, { show: '_678', scale: 0.5, turn: 37.2 }, { show: '_679', turn: 37 });
}
for (const name of ['betterdsdsjcopyNSV', 'betterdsdsjcopyacX'])
  flutters(name, { show: '_670', scale: 0.3 }, { show: '_671' });

clip('goda', {
  layers: [
    { show: 'godabody', y: -0.5, scale: 0.631, keys: { 2: { y: -1.6 }, 4: { y: -0.5 } } },
    { show: 'godawing1', x: 2, y: -8, scale: 0.631, keys: { 2: { turn: -54.9 }, 4: { turn: 0 } } },
    { show: 'godawing', x: 4, y: -7, scale: 0.631, keys: { 2: { turn: 28 }, 4: { turn: 0 } } },
  ],
});

// Their ways

/** It crawls up with two rests on the way. */
clip('beetal', {
  layers: [
    {
      show: 'xfghljdfx',
      x: 6.3,
      y: 2.7,
      scale: 0.814,
      turn: -2,
      to: 149,
      keys: {
        26: { x: -15.3, y: 0.9, scale: 0.84, turn: -5.3 },
        40: {},
        71: { x: -44.2, y: 5.7, scale: 0.88, turn: -12.8 },
        88: {},
        149: { x: -67.5, y: 13.9, scale: 1, turn: -32 },
      },
    },
  ],
  scripts: { 150: stopHere },
});

const rises = (start: Layer, up: number, [x, y]: readonly [x: number, y: number]): Layer => ({
  show: 'jugnu',
  ...start,
  to: 59,
  keys: { 19: { y: up, ease: 1 }, 59: { x, y } },
});
clip('ftrttrtrtrt', {
  layers: [
    rises({ x: -119.7, y: -15.3, scale: 0.434 }, -106.5, [-661.9, -492.2]),
    rises({ x: -22.7, y: 11.8, scale: 0.585, skewY: 180 }, -79.5, [-605.6, -233.2]),
    rises({ x: 121.4, y: -11.6, scale: 0.481 }, -102.9, [148.8, -888.8]),
  ],
  scripts: { 60: stopHere },
});

clip('Mc_goda', {
  layers: [
    { show: 'goda', x: 478.3, y: -112.4, to: 70, keys: { 70: { x: -605.3, y: -281.6, scale: 1.05, turn: 60 } } },
  ],
  scripts: { 71: stopHere },
});

const parrot: Layer = { show: 'mc_parrot2', x: 400.5, y: -170.2, scale: 0.489, skewX: -3, skewY: 177 };
clip('bird1copy3', {
  layers: [{ ...parrot, to: 118, keys: { 39: {}, 118: { x: -1007.2, y: 0.1 } } }],
  scripts: { 119: stopHere },
});
clip('bird1copy2', { layers: [{ ...parrot, keys: { 79: { x: -1055.4, y: 32.2 } } }], scripts: { 79: stopHere } });

type Flyer = readonly [mover: string, x: number, y: number, turn?: number];
const [blue, white] = ['uyuyuyyu', 'uyuyuyyucopy'];
const near: readonly Flyer[] = [
  [white, -453.4, -120.1],
  [white, -4.9, -231.6],
  [white, -509.4, -25.7],
  [blue, -539.1, -25.7],
  [blue, -166.5, -183.2, 10],
  [blue, -369.3, -91.2],
  [blue, -438, 15],
];
const far: readonly Flyer[] = [
  [white, -119.7, 1.1],
  [white, -2.9, -174.1],
  [white, -20.9, 163.8],
  [blue, -119.6, 130],
  [blue, -166.5, -183.2, 10],
  [blue, 125, -92.1],
  [blue, -75.9, 182.3],
];
const flies =
  (start: number, opacity: number) =>
  ([show, x, y, turn = 0]: Flyer): Layer => ({
    show,
    mode: 'synched',
    loop: false,
    start,
    x,
    y,
    turn,
    opacity,
    to: 104,
  });
clip('ytythghg', { layers: [...near.map(flies(1, 1)), ...far.map(flies(0, 0.199))], scripts: { 105: stopHere } });

/** Butterflies sail off in a long line, growing and turning. Each kind has a turn of its own. */
const sailing = {
  wheels: { last: 99, x: -6.5, y: 7.9, ease: 0.6, scale: 1.59, turn: 88.7 },
  glides: { last: 98, x: -5.9, y: 6, ease: 1, scale: 1.69, turn: 2 },
} as const;
const butterflies: readonly (readonly [
  mover: string,
  kind: keyof typeof sailing,
  butterfly: string,
  end: readonly [x: number, y: number],
  place: Layer,
])[] = [
  [
    'gbfgfe4u7b8',
    'wheels',
    'betterdsdsjcopyacX',
    [2144, -603.2],
    { x: 27.7, y: -50.5, scale: 1.068, skewX: 159.5, skewY: -20.5 },
  ],
  ['gbfgfe4u7b7', 'glides', 'betterdsdsjcopySCSAC', [1529.1, -1062.9], { x: 15.4, y: -67.9, scale: 0.771, turn: -7.7 }],
  [
    'gbfgfe4u7b6',
    'wheels',
    'betterdsdsjcopyNSV',
    [1500.1, -428.9],
    { x: -2, y: -51.4, scale: 0.771, skewX: 108.2, skewY: -71.8 },
  ],
  [
    'gbfgfe4u7b5',
    'glides',
    'betterdsdsjcopyGNDBV',
    [1650.7, -1419.3],
    { x: 12.1, y: -45.5, scaleX: 0.59, scaleY: 0.542, turn: -22 },
  ],
  ['gbfgfe4u7b4', 'glides', 'betterdsdsjcopyVAC', [1557.2, -920.2], { x: 29.8, y: -65, scale: 0.59, turn: -37.2 }],
  ['gbfgfe4u7b3', 'wheels', 'betterdsdsjcopyFJRE', [1682.4, -534.4], { x: -0.3, y: -60, scale: 0.59, turn: -60 }],
  ['gbfgfe4u7b2', 'glides', 'betterdsdsjcopyMKUKNM', [1390.7, -742.9], { x: 14.2, y: -59.5, turn: -11.7 }],
  ['gbfgfe4u7b1', 'wheels', 'betterdsdsjcopyFJHDVC', [2390.7, -428.9], { x: -6.6, y: -66.9 }],
];
for (const [mover, kind, butterfly, [endX, endY]] of butterflies) {
  const { last, x, y, ...end } = sailing[kind];
  clip(mover, {
    frames: last + 2,
    layers: [{ show: butterfly, x, y, to: last, keys: { [last]: { x: endX, y: endY, ...end } } }],
  });
}
clip('jar001copy', {
  frames: 112,
  layers: butterflies.map(([show, , , , place]): Layer => ({ show, mode: 'synched', loop: false, ...place })),
});

// All of them

clip('ggruyw', {
  ...album(2, [
    null,
    [
      { name: 'beetal1', show: 'beetal', x: -970.5, y: 280.6, skewX: -64.7, skewY: 115.3 },
      { name: 'beetal2', show: 'beetal', x: -105.3, y: 280.6, turn: 64.7 },
      { name: 'ants', show: 'ftrttrtrtrt', x: -572.1, y: 307 },
      { show: 'Mc_goda', x: -774.3, y: 156.2, skewY: 180 },
      { show: 'bird1copy3', x: -845.3, y: -166.5, skewY: 180 },
      { show: 'bird1copy2', x: -204.1, y: -102.2 },
      { show: 'jar001copy', x: -1289.9, y: 75, scale: 0.605 },
      { show: 'ytythghg', x: 240.4, y: -61.1, scale: 0.691, turn: 1.8 },
      { name: 'rabbit', show: 'Mc_Rabbit3sand', x: 244.5, y: 92.7, scale: 0.574 },
    ],
  ]),
  whole: true,
  scripts: { 0: waits },
});
