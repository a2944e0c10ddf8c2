// The cat that comes when Dazoz plays: it leaps in, jumps for joy three times, and is off in three great leaps. The scene shows
// it mirrored, so here it comes from the right.

import type { Key, Layer, Mask } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { after, ends, sounds, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// Its head

clip(
  'catlip',
  album(9, {
    0: { show: '_696', scale: 0.2, centred: true },
    1: null,
    6: { show: '_695', scale: 0.3, centred: true },
    7: null,
  }),
);

const sight = (lower: number, tall: number): string =>
  `M-36 ${9 + lower}a13 ${tall} 0 1 0 26 0a13 ${tall} 0 1 0-26 0zM8 ${3 + lower}a13.5 ${tall} 0 1 0 27 0a13.5 ${tall} 0 1 0-27 0z`;
const [halfShut, shut, halfOpen, open] = [4, 7, 11, 13];
const lids: Mask = { 0: sight(0, 17), [halfShut]: sight(4, 9), [open]: sight(0, 17) };

/** It sinks with the lids. */
const sinks = (layer: Layer, half: number, whole: number): Layer => {
  const down = (by: number): Key => ({ y: layer.y! + by, jump: true });
  return { ...layer, keys: { [halfShut]: down(half), [shut]: down(whole), [halfOpen]: down(half), [open]: down(0) } };
};
const pupil = (x: number, y: number, scale: number): Layer => {
  const seen = sinks({ show: 'Symbol156', x, y, scale, mask: lids }, 0.6, 0.6);
  return { ...seen, keys: { ...seen.keys, [shut]: { on: false }, [halfOpen]: { on: true } } };
};
const awake = { keys: { [halfShut]: { on: false }, [open]: { on: true } } };
const drowsy = { from: halfShut, to: open - 1, keys: { [shut]: { on: false }, [halfOpen]: { on: true } } };
const asleep = { from: shut, to: halfOpen - 1 };

clip('cateye', {
  frames: 43,
  layers: [
    sinks({ show: 'Symbol165', x: -25.1, y: -8 }, 1, 2.8),
    sinks({ show: 'Symbol165', x: 11.7, y: -15.1, scale: 1.071 }, 1, 2.8),
    pupil(-17.7, 11.5, 1),
    pupil(19, 4.7, 1.105),
    { show: 'Symbol162', x: -22.9, y: 9.1, ...awake },
    { show: 'Symbol162', x: 21.5, y: 2.6, scaleX: 1.015, scaleY: 1.03, skewY: 180, ...awake },
    { show: 'Symbol163', x: -22.7, y: 8.7, ...drowsy },
    { show: 'Symbol163', x: 20.7, y: 2.9, scale: 1.09, skewY: 180, ...drowsy },
    { show: 'Symbol164', x: -22, y: 10.5, ...asleep },
    { show: 'Symbol164', x: 19.5, y: 3, scale: 1.085, skewY: 180, ...asleep },
  ],
});

const head = (mouth: number): Layer[] => [
  {
    show: 'catlip',
    mode: 'single',
    start: mouth,
    x: 0.7,
    y: 38,
    scaleX: 0.974,
    scaleY: 1.003,
    skewX: -7.1,
    skewY: 172.9,
  },
  { show: 'cateye', x: -0.6, y: 11.5 },
  { show: 'catface' },
];
clip('cat head', { layers: head(0) });
clip('cat head meowing', { layers: head(6) });

// Its body

type Part = 'head' | 'leg' | 'hindLeg' | 'body' | 'tail' | 'farHindLeg' | 'farLeg';
type Spot = readonly [x: number, y: number, wide?: number, tall?: number, skewX?: number, skewY?: number];

/** It sits at ease. */
const sits: Record<Part, Spot> = {
  head: [-21.5, -17.5, 1, 1, 7.2],
  leg: [-1.4, 59],
  hindLeg: [30, 46.6],
  body: [0.9, 37.4],
  tail: [17.5, 26.1],
  farHindLeg: [12.8, 45.3],
  farLeg: [-17.1, 56.5],
};
const crouches: Record<Part, Spot> = {
  head: [-25.5, 3.3, 1, 0.91, -6.5, -7],
  leg: [-1.4, 60.8, 1, 0.91],
  hindLeg: [30, 48.4, 1, 0.91],
  body: [0.9, 40.4, 1, 0.91],
  tail: [17.5, 30.1, 1, 0.83],
  farHindLeg: [12.8, 47.1, 1, 0.91],
  farLeg: [-17.1, 58.3, 1, 0.91],
};
type Poses = Readonly<Record<number, Partial<Record<Part, Spot>>>>;

const keyOf = ([x, y, scaleX = 1, scaleY = 1, skewX = 0, skewY = skewX]: Spot): Key => ({
  x,
  y,
  scaleX,
  scaleY,
  skewX,
  skewY,
});
const shadow: Layer = { show: 'shadowcat', x: 15, y: 62.3 };
function part(show: string, name: Part, poses: Poses, eases: Readonly<Record<number, number>> = {}): Layer {
  const told = Object.entries(poses).filter(([, pose]) => name in pose);
  return {
    show,
    ...keyOf(sits[name]),
    keys: Object.fromEntries(
      told.map(([frame, pose]): [number, Key] => [
        Number(frame),
        { ...keyOf(pose[name]!), ease: eases[Number(frame)] ?? 0 },
      ]),
    ),
  };
}

const jump: Poses = {
  4: crouches,
  11: {
    head: [-13.2, -129.8, 0.99, 1.17, 10.3, 8.5],
    leg: [4.1, -37.6, 1, 1.42, -13.3, 0],
    hindLeg: [26.4, -46.3, 1, 1.72, 18.6, 0],
    body: [5.1, -64.2, 1, 1.25, -0.5, 0],
    tail: [20.9, -79.7, 1.02, 1.22, -10.4, -16.4],
    farHindLeg: [12.3, -46.6, 1, 1.72, 11.3, 0],
    farLeg: [-9.4, -38.9, 1, 1.57, -18.1, 0],
  },
  16: crouches,
  22: sits,
  28: sits,
};
const rises = { 11: 1 };
clip('standjumping', {
  frames: 29,
  layers: [
    part('cat head meowing', 'head', jump, rises),
    part('catlegstand', 'leg', jump, rises),
    part('catbackleg', 'hindLeg', jump, rises),
    part('catbodystand', 'body', jump, rises),
    part('cattealstan', 'tail', jump, rises),
    part('catbackleg', 'farHindLeg', jump, rises),
    part('catlegstand', 'farLeg', jump, rises),
    { ...shadow, keys: { 11: { scale: 0.72, opacity: 0.738 }, 22: { scale: 1, opacity: 1 } } },
  ],
  scripts: {
    4: sounds('CatMeow_Frondisel'),
    28: after(3, (game) => game.jumpDone()),
  },
});

const leap: Poses = {
  3: crouches,
  7: {
    head: [10.4, -72.3, 1, 0.96, 39, 38.4],
    leg: [-26.1, -20.1, 1, 1, 110.2],
    hindLeg: [30.9, 6.3, 1, 1, -5.2],
    body: [2, -15.7, 1, 0.96, 31.5],
    tail: [12, -20, 1, 1, 30],
    farHindLeg: [15.2, 4.6, 1, 1, -1.2],
    farLeg: [-33, -31.7, 1, 1, 112.2],
  },
  11: {
    head: [-29.1, -103.5, 1.07, 1.03, 24.4, 26.5],
    leg: [-43.7, -42.4, 1.1, 1.09, 101.2, 102.8],
    hindLeg: [25.1, -22.9, 1.15, 1.05, -13.7, -13.2],
    body: [-11.2, -42.1, 1.13, 1.07, 24.4, 22.2],
    tail: [4.1, -55.9, 0.95, 1.07, 53.4, 50.1],
    farHindLeg: [7, -22.2, 1.15, 1.05, -9.5, -9.3],
    farLeg: [-53.5, -53.7, 1.1, 1.09, 103.2, 104.8],
  },
  15: {
    head: [-24.3, -59.2, 1, 0.96, 2.9, 2.3],
    leg: [-14.5, 7.4, 1, 1, 28.4],
    hindLeg: [38.6, -7.8, 1, 1, -41.4],
    body: [2.3, -8.5, 1, 0.96, -4.6],
    tail: [18, -18, 1, 1, 24],
    farHindLeg: [24.9, 0.1, 1, 1, -37.4],
    farLeg: [-30, 1.8, 1, 1, 50.1],
  },
  19: {
    head: [-29.6, 0.1, 1, 0.96, -9.9, -11],
    leg: [-1.4, 57.3, 1, 1.13],
    hindLeg: [28.6, 31.3, 1.06, 0.85],
    body: [-0.4, 30.3, 1.06, 0.96, -8.4, -8],
    tail: [15.2, 17.2, 1.06, 0.87],
    farHindLeg: [11.6, 34, 1.06, 0.87],
    farLeg: [-17.1, 55.1, 1, 1.11],
  },
  24: sits,
};
clip('standjump1', {
  layers: [
    part('cat head', 'head', leap),
    part('catbackleg', 'hindLeg', leap),
    part('catlegstand', 'leg', leap),
    part('catbodystand', 'body', leap),
    part('cattealstancopy', 'tail', leap),
    part('catbackleg', 'farHindLeg', leap),
    part('catlegstand', 'farLeg', leap),
    {
      ...shadow,
      keys: {
        3: { scale: 1.02 },
        11: { scale: 0.74, opacity: 0.602 },
        19: { x: 10, scale: 0.89, opacity: 1 },
        24: { x: 15, scale: 1 },
      },
    },
  ],
});

// Its way. It only travels while it is in the air.

const leaping: Layer = { show: 'standjump1', mode: 'synched', loop: false };

clip('catjumpin', {
  layers: [
    {
      ...leaping,
      x: 550.4,
      y: -47.2,
      keys: {
        10: { x: 175.1, y: -58.9, start: 8 },
        21: { x: 0, y: -0.3, start: 19 },
        27: { mode: 'single', start: 0 },
      },
    },
  ],
  scripts: {
    27: ends((game) => game.currentStep?.find('cat')?.stopAt('jump')),
  },
});

clip('catjumponsand', {
  layers: [
    {
      ...leaping,
      y: -0.3,
      keys: {
        3: { start: 3 },
        19: { x: -255.8, y: -15.5, start: 19 },
        24: { start: 0 },
        27: { start: 3 },
        43: { x: -570.4, start: 18 },
        49: { start: 0 },
        53: { start: 3 },
        69: { x: -1302.7, start: 18 },
      },
    },
  ],
  scripts: {
    69: ends((game) => {
      game.stopSound(game.birdAmbienceSND);
      game.currentStep?.find('cat')?.stopAt('blank');
    }),
  },
});

clip('Mc_catstnd1', {
  ...album(4, [null, { show: 'catjumpin', y: 0.4 }, { show: 'standjumping' }, { show: 'catjumponsand', y: 0.4 }]),
  labels: { blank: 0, jump_in: 1, jump: 2, jump_out: 3 },
  whole: true,
  scripts: { 0: stopHere },
});
