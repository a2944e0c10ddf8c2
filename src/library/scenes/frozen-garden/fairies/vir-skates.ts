// Vir's turns on her skates. In the first one she pushes off, jumps and glides on one leg, and is very sure of herself. In the next
// one she wobbles, nearly falls, and is tired. In the last one the ice is smoother than she thought.

import { times } from '../../../../kit/list.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { shades } from '../../../art/art.ts';
import { chance } from '../../../chance.ts';
import type { Pose } from '../../../characters/act.ts';
import { arms, legs } from '../../../characters/fairies/acts.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { inStep, type Moves } from '../../../characters/figure.ts';
import { pose } from '../../../characters/rig.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { shadow } from './vir.ts';
import { dares, fromStanding, pushesOff, threeTimes, turnsHead } from './vir-dances.ts';
import { forward, sits } from './vir-sits.ts';

const { calm, smiling, speaking, warm, hurt } = mouths.vir;

const glides: Pose = { body: { turn: -3 }, ...arms([-36, -18, 6], [36, 18, -6]) };
const pushes: Pose = {
  body: { turn: -9.5 },
  head: { turn: -6 },
  ...arms([-84, -116, -140], [50, 26, 4]),
  ...legs([-34, -58, -54], []),
};
const crouches: Pose = { ...glides, body: { y: 7, scaleY: 0.95 }, ...legs([-22, 18], [20, -18]) };
const jumps: Pose = {
  body: { y: -30 },
  ...arms([-104, -122, -126], [104, 122, 126]),
  ...legs([-56, -48, -40], [56, 48, 40]),
};
/** On one leg, the other one stretched out behind her. */
const lifts: Pose = {
  body: { turn: 11.2, x: 8 },
  head: { turn: 6 },
  ...arms([30, 80], [96, 110, 120]),
  ...legs([0], [34, 88, 76]),
};
const balances: Pose = {
  body: { turn: 17.1, x: 12 },
  head: { turn: 2 },
  ...arms([-78, -88], [120, 126]),
  ...legs([0], [66, 74, 64]),
};

const setsOff: Moves = { 0: dares, 9: glides, 17: pushes, 22: pushes, 26: glides };
clip('vinanormalcopy6', () => ({
  layers: pose(
    fromStanding,
    { eyes: { 0: turnsHead, 104: turnsHead }, mouth: { shows: { 9: smiling, 26: warm, 105: calm } } },
    {
      ...setsOff,
      28: crouches,
      31: jumps,
      34: jumps,
      38: crouches,
      41: glides,
      46: lifts,
      58: balances,
      69: balances,
      77: glides,
      85: pushes,
      92: pushes,
      97: glides,
      105: dares,
    },
  ),
}));

// On one skate: now she wobbles

/** Nearly falling, her arms row. */
const rows = (turn: number, near: number, far: number): Pose => ({
  ...balances,
  body: { turn, x: 12 },
  head: { turn: 34 - 2 * turn },
  ...arms([near, near - 12], [far, far + 10]),
  rightThigh: { turn: 66 + (turn - 17) * 2 },
});
const [forwards, backwards] = [rows(24, -130, 90), rows(8, -36, 150)];

/** Leaning out over the ice, a leg behind her. */
const soars = (up: number): Pose => ({
  body: { turn: -16 * up, x: -4 },
  head: { turn: 4, y: 8 * (1 - up) },
  ...arms([-84 * up, -96 * up], [92 * up, 104 * up]),
  ...legs([-62 * up, -72 * up, -62 * up], [0]),
});
/** Her skate runs ahead of her, and one hand nearly touches the ice. */
const nearlyFalls: Pose = {
  body: { x: 14, y: 13, turn: 20 },
  head: { turn: 14, x: 4, y: 17 },
  ...arms([-24, -12], [100, 116]),
  ...legs([30, 16, 8], [88, 96, 84]),
};
/** Both skates are on the ice again, far apart. */
const catchesHerself: Pose = {
  body: { y: 6 },
  head: { y: 4 },
  ...arms([-74, -84], [74, 84]),
  ...legs([-24, -20, 0], [24, 20, 0]),
};
/** Out of breath: her shoulders go up and down. */
const pants = (y: number): Pose => ({
  body: { y: 3 + y, turn: -3 },
  head: { turn: -8, y: 12 + 2 * y },
  ...arms([-14, 4, 10], [16, -6, -12]),
});
clip('vir wobbles', () => ({
  layers: pose(
    virSkating,
    {
      eyes: { 0: turnsHead, 54: 'virStartledEyes', 88: vir.eyes!.show!, 117: turnsHead },
      mouth: { shows: { 0: calm, 8: smiling, 50: speaking, 62: hurt, 84: speaking, 114: calm } },
    },
    {
      0: dares,
      6: pushes,
      13: soars(1),
      21: soars(1),
      28: balances,
      34: balances,
      40: glides,
      45: pushes,
      51: soars(0.8),
      56: forwards,
      61: backwards,
      66: forwards,
      72: nearlyFalls,
      75: nearlyFalls,
      81: catchesHerself,
      85: catchesHerself,
      91: pants(0),
      95: pants(-4),
      100: pants(0),
      105: pants(-4),
      110: pants(0),
      // Nobody shall see it.
      119: dares,
    },
  ),
  scripts: pushesOff(2, 24, 42, 67),
}));
clip('vinatappingcopy2', { frames: 9, layers: [{ show: 'vir wobbles' }] });
/** Each time not as far as before. */
const slides = (x: number, far: number) => ({
  x,
  keys: Object.fromEntries(
    [1, 0.75, 0.3].flatMap((share, time) => [
      [40 * time + 20, { x: x + (far - x) * share, ease: 0.5 }],
      [40 * time + 39, { x, ease: 0.5 }],
    ]),
  ),
});
clip('gfggfghhhrscopy', {
  frames: 40,
  rounds: 3,
  layers: [
    { show: 'vinatappingcopy2', y: 1.9, ...slides(1.4, -116) },
    { ...shadow, y: 134.7, ...slides(1, -112.4) },
  ],
  scripts: { 39: threeTimes },
});

// The fall

/** Then the skate on which she stands shoots forward, too. She sinks as far as her leg leaves the ground under her, and her arms
 * flail. */
const slips = (y: number, thigh: number, shin: number, near: number, far: number): Pose => ({
  body: { x: 8, y, turn: 16 },
  head: { turn: -4 },
  ...arms([near, near - 16, near - 10], [far, far + 16, far + 10]),
  ...legs([thigh, shin, shin - 10], [Math.max(78, thigh + 8), Math.max(80, shin + 14), 74]),
});

/** A bump, with her arms in the air; up once more; and then her hands look for the ground. */
const lands: Pose = {
  ...sits,
  body: { y: 70, turn: 4, scaleY: 0.94 },
  head: { turn: 10 },
  ...arms([-90, -110, -70], [90, 110, 70]),
};
const bounces: Pose = {
  ...sits,
  body: { y: 48, turn: 4 },
  head: { turn: -8 },
  ...arms([-70, -100, -80], [70, 100, 80]),
  ...forward(88, 46),
};
const staysDown: Pose = { ...sits, ...arms([-30, -20, -60], [30, 12, 60]) };

/** As before, but her arms and her head are heavy. */
const liftsWearily: Pose = { ...lifts, head: { turn: 0, y: 5 }, ...arms([14, 40], [64, 74, 84]) };
const balancesWearily: Pose = { ...balances, head: { turn: -2, y: 6 }, ...arms([-44, -50], [84, 92]) };

// She has conjured up snow, and skates off as she stands there, in her short dress.
clip('vinanormalcopy7', () => ({
  layers: pose(
    virSkating,
    { eyes: turnsHead, mouth: { shows: { 9: smiling, 28: speaking, 59: hurt } } },
    {
      ...setsOff,
      34: liftsWearily,
      46: balancesWearily,
      55: balancesWearily,
      59: forwards,
      63: backwards,
      67: balances,
      71: forwards,
      75: backwards,
      78: slips(4, 24, 20, -120, 60),
      81: slips(16, 52, 40, -50, 140),
      84: slips(36, 84, 58, -130, 70),
      87: lands,
      91: bounces,
      94: { ...lands, ...staysDown },
      // As she sits there when it hurts.
      99: { ...sits, ...arms([-28, 30, 48], [-8, -50, -78]) },
    },
  ),
}));

// Over the ice: she ends where she began.

const onTheIce = { ...shadow, x: -11.9, y: 137.1 };

flies('tytytytdd', {
  frames: 107,
  shows: { 0: 'vinanormalcopy6' },
  way: {
    0: [-11.5, 4.2],
    9: [-11.5, 4.2],
    17: [-105.7, 4.2, 1, 0, 0.7],
    46: [-105.7, 4.2],
    57: [-142.1, 4.2],
    67: [-11.5, 4.2],
    77: [-11.5, 4.2],
    86: [-72.3, 4.2],
    94: [-11.5, 4.2],
  },
  layers: [
    {
      ...onTheIce,
      keys: {
        9: {},
        17: { x: -114.5, scaleX: 0.45, ease: 0.7 },
        25: { x: -114.5, scaleX: 0.45, scaleY: 0.7, opacity: 1 },
        32: { scaleX: 0.14, scaleY: 0.21, opacity: 0 },
        39: { x: -114.5, scaleX: 0.45, scaleY: 0.7, opacity: 1 },
        46: { x: -92.4, scaleX: 0.34 },
        57: { x: -151, scaleX: 0.45 },
        67: { x: -11.9, scaleX: 0.573 },
        77: { x: -11.9 },
        86: { x: -72.6 },
        94: { x: -11.9 },
      },
    },
  ],
  scripts: { ...pushesOff(10, 47, 78), 32: sounds('Jump_Frondisel'), 106: ends((game) => game.skateDanceDone()) },
});

/** Snow flies up where she lands, in soft puffs, each as it happens. */
const puff = {
  path: 'M-12 2C-14-6-7-11-1-9C4-14 12-9 11-2C15 4 8 10 2 8C-3 12-11 9-12 2z',
  fill: shades([0, 0, 0], [0, 0, 13], '#ffffff', [0.45, 'rgba(255,255,255,0.8)'], 'rgba(255,255,255,0)'),
};
const snowFlies = (from: number): Layer[] => {
  const random = chance(12);
  return times(17, (index): Layer => {
    const side = index / 8 - 1;
    const [size, high, lasts] = [0.6 + random() * 1.1, 10 + random() * 34, 9 + Math.round(random() * 7)];
    const begins = from + Math.round(random() * 2);
    const x = -30 + 44 * side;
    return {
      draw: [puff],
      x,
      y: 136,
      scale: 0.3 * size,
      turn: 360 * random(),
      from: begins,
      to: begins + lasts,
      keys: {
        [begins + 4]: { x: x + 26 * side, y: 136 - high * (1.3 - Math.abs(side)), scale: size, ease: 0.8 },
        [begins + lasts]: { x: x + 40 * side, y: 134, scale: 1.5 * size, opacity: 0 },
      },
    };
  });
};

/** On her bottom she slides on, right up to Tivvy. */
const slidesTo = -122.8;
clip('tytytytddcopy', {
  layers: [
    ...snowFlies(87),
    {
      show: 'vinanormalcopy7',
      ...inStep(),
      x: -11.5,
      y: 4.2,
      keys: { 77: { start: 77 }, 104: { x: slidesTo, start: 104, ease: 0.6 } },
    },
    { ...onTheIce, keys: { 77: {}, 104: { x: slidesTo - 0.4, ease: 0.6 } } },
  ],
  scripts: {
    ...pushesOff(10, 28, 56),
    81: sounds('VirFall_Frondisel'),
    97: sounds('VirOuch_Frondisel'),
    106: ends((game) => game.skateDanceFall()),
  },
});
