// All the small animals that come when Dazoz plays: beetles, fireflies, a bumblebee, parrots, butterflies and a flock of birds.
// The rabbit (rabbit.ts) is among them; the cat and the large parrot come by themselves.

import type { Layer, Script } from '../../../kit/plan.ts';
import { inStep } from '../../characters/figure.ts';
import { sails, swarm } from '../../screens/butterflies.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';
import { thing } from '../places.ts';

/** It crawls up with two rests on the way. */
once('beetal', {
  show: 'xfghljdfx',
  x: 6.3,
  y: 2.7,
  scale: 0.814,
  to: 149,
  keys: {
    26: { x: -15.3, y: 0.9, scale: 0.84, turn: -5.3 },
    40: {},
    71: { x: -44.2, y: 5.7, scale: 0.88, turn: -12.8 },
    88: {},
    149: { x: -67.5, y: 13.9, scale: 1, turn: -32 },
  },
});

/** A firefly rises slower and slower, and then it is off. */
const rises = (start: Layer, up: number, x: number, y: number): Layer => ({
  show: 'jugnu',
  ...start,
  to: 59,
  keys: { 19: { y: up, ease: 1 }, 59: { x, y } },
});
clip('ftrttrtrtrt', {
  layers: [
    rises({ x: -119.7, y: -15.3, scale: 0.434 }, -106.5, -661.9, -492.2),
    rises({ x: -22.7, y: 11.8, scale: 0.585, skewY: 180 }, -79.5, -605.6, -233.2),
    rises({ x: 121.4, y: -11.6, scale: 0.481 }, -102.9, 148.8, -888.8),
  ],
  scripts: { 60: stopHere },
});

clip('goda', {
  layers: [
    { show: 'godabody', y: -0.5, scale: 0.631, keys: { 2: { y: -1.6 }, 4: { y: -0.5 } } },
    { show: 'godawing1', x: 2, y: -8, scale: 0.631, keys: { 2: { turn: -54.9 }, 4: { turn: 0 } } },
    { show: 'godawing', x: 4, y: -7, scale: 0.631, keys: { 2: { turn: 28 }, 4: { turn: 0 } } },
  ],
});
once('Mc_goda', { show: 'goda', x: 478.3, y: -112.4, to: 70, keys: { 70: { x: -605.3, y: -281.6, turn: 60 } } });

const parrot: Layer = { show: 'mc_parrot2', x: 400.5, y: -170.2, scale: 0.489, skewX: -3, skewY: 177 };
once('bird1copy3', { ...parrot, to: 118, keys: { 39: {}, 118: { x: -1007.2, y: 0.1 } } });
once('bird1copy2', { ...parrot, keys: { 79: { x: -1055.4, y: 32.2 } } });

// The flock. Far birds are a little pale, yet no ghosts.

const [blue, white] = ['uyuyuyyu', 'uyuyuyyucopy'];
const near: Layer[] = [
  { show: white, x: -453.4, y: -120.1 },
  { show: white, x: -4.9, y: -231.6 },
  { show: white, x: -509.4, y: -25.7 },
  { show: blue, x: -539.1, y: -25.7 },
  { show: blue, x: -166.5, y: -183.2, turn: 10 },
  { show: blue, x: -369.3, y: -91.2 },
  { show: blue, x: -438, y: 15 },
];
const far: Layer[] = [
  { show: white, x: -119.7, y: 1.1 },
  { show: white, x: -2.9, y: -174.1 },
  { show: white, x: -20.9, y: 163.8 },
  { show: blue, x: -119.6, y: 130 },
  { show: blue, x: -166.5, y: -183.2, turn: 10 },
  { show: blue, x: 125, y: -92.1 },
  { show: blue, x: -75.9, y: 182.3 },
];
clip('ytythghg', {
  layers: [
    ...near.map((bird) => ({ ...bird, ...inStep(1), to: 104 })),
    ...far.map((bird) => ({ ...bird, ...inStep(), to: 104, opacity: 0.65 })),
  ],
  scripts: { 105: stopHere },
});

// Butterflies

sails('gbfgfe4u7b1', 'betterdsdsjcopyFJHDVC', 2390.7, -428.9);
sails('gbfgfe4u7b2', 'betterdsdsjcopyMKUKNM', 1390.7, -742.9);
sails('gbfgfe4u7b3', 'betterdsdsjcopyFJRE', 1682.4, -534.4);
sails('gbfgfe4u7b4', 'betterdsdsjcopyVAC', 1557.2, -920.2);
sails('gbfgfe4u7b5', 'betterdsdsjcopyGNDBV', 1650.7, -1419.3);
sails('gbfgfe4u7b6', 'betterdsdsjcopyNSV', 1500.1, -428.9);
sails('gbfgfe4u7b7', 'betterdsdsjcopySCSAC', 1529.1, -1062.9);
sails('gbfgfe4u7b8', 'betterdsdsjcopyacX', 2144, -603.2);

const [first, ...others] = swarm(...[8, 7, 6, 5, 4, 3, 2, 1].map((number) => `gbfgfe4u7b${number}`));
clip('jar001copy', {
  frames: 112,
  layers: [{ ...first, y: -50.5 }, ...others].map((butterfly) => ({ ...butterfly, ...inStep() })),
});

// All of them: those on the ground come close, and those in the air stay behind Dazoz, or they would cross her face.

const onTheGround: Layer[] = [
  { name: 'beetal1', show: 'beetal', x: -970.5, y: 280.6, skewX: -64.7, skewY: 115.3 },
  { name: 'beetal2', show: 'beetal', x: -105.3, y: 280.6, turn: 64.7 },
  { name: 'ants', show: 'ftrttrtrtrt', x: -572.1, y: 307 },
  { name: 'rabbit', show: 'Mc_Rabbit3sand', x: 244.5, y: 92.7, scale: 0.574 },
];
const inTheAir: Layer[] = [
  { show: 'Mc_goda', x: -774.3, y: 156.2, skewY: 180 },
  { show: 'bird1copy3', x: -845.3, y: -166.5, skewY: 180 },
  { show: 'bird1copy2', x: -204.1, y: -102.2 },
  { show: 'jar001copy', x: -1289.9, y: 75, scale: 0.605 },
  { show: 'ytythghg', x: 240.4, y: -61.1, scale: 0.691, turn: 1.8 },
];
thing('animalsInTheAir', { pages: [null, inTheAir] });
const fliers =
  (page: number): Script =>
  (_me, game) =>
    game.currentStep?.find('fliers')?.stopAt(page);
clip('ggruyw', {
  pages: [null, onTheGround],
  whole: true,
  scripts: {
    0: (me, game) => {
      waits(me, game);
      fliers(0)(me, game);
    },
    1: fliers(1),
  },
});
