// The mixing jar over its flame. Colours run into it, are stirred into one, and wait to be carried away. The story leads it
// from frame to frame, one for each step of the work.

import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { only } from '../../../album.ts';
import { jarBack, jarFront, roundGlow } from '../../../art/globe-room.ts';
import { shadows } from '../../../art/shadows.ts';
import { fades } from '../../../keys.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip, loops } from '../../../symbols.ts';
import { thing } from '../../places.ts';
import { smallFlame } from '../props.ts';
import { begins, flame, standsBelow, standsInJar, tinted } from './colours.ts';

// The burner: one flame after the other rises and goes out.

const rises = { 2: { opacity: 1 }, 7: { y: 1.1 }, 12: { y: -9.5 }, 17: { y: -21.9, opacity: 0 } };
loops('flameRises', { show: 'fggfgfg', y: 20.6, opacity: 0, keys: rises });
clip('gfgfg', { frames: 18, layers: [{ show: 'flameRises' }, { show: 'flameRises', start: 9 }] });

/** The glow breathes around the jar that is ready. */
clip('glowh', { layers: [{ show: roundGlow, ...fades({ 0: 1, 5: 0, 10: 1 }) }] });

// The jar, and what is in it

const front: Layer = { show: jarFront, y: 2.1 };
const bottom = { x: 0.1, y: 41.3, scale: 1.04 };
const back: Layer = { show: jarBack, x: -1.3, y: -63.8 };
const jar = (...inside: Layer[]): Layer[] => [front, ...inside, flame, { show: 'tytyjhjhj', ...bottom }, back];

/** Each colour fills as much of it as half of what they make; the second one lies on the first. */
const [dry, half, full] = [72, 44, 19];
const liquid = (name: string, y: number): Layer => ({
  name,
  show: standsInJar,
  y,
  mask: 'M-62-10V12C-62 47-37 67.500 0 67.500C37 67.500 62 47 62 12V-10z',
});
const first = liquid('liquid1', half);
const second = liquid('liquid2', full);
/** The first one, when another comes to it. */
const joined = { ...first, show: standsBelow };
const both = tinted({ liquid1: 'color1', liquid2: 'color2' });

clip('mtjar', { layers: jar() });
clip('mtjarcolor1', { layers: jar(first), scripts: { 0: tinted({ liquid1: 'color1' }) } });
clip('mtjarcolor2', { layers: jar(first, second), scripts: { 0: both } });

/** A bottle tips over the jar, and its colour runs down and rises from one height to another, on top of what is there already. */
const pours = (name: string, low: number, high: number, ...there: Layer[]) =>
  clip(name, {
    layers: [
      {
        name: 'bottle1',
        show: 'fdfdfdfvv',
        x: -74.6,
        y: -113,
        turn: 19.4,
        to: 26,
        keys: {
          5: { x: -47.4, y: -102.8, turn: 98.4 },
          17: { x: -45.9, y: -109.2, turn: 106.9 },
          22: { x: -47.4, y: -102.8, turn: 98.4 },
          26: { x: -97.6, y: -113, turn: -0.6 },
        },
      },
      ...jar(
        {
          name: 'liquid11',
          show: 'tttrtrt',
          x: -2.5,
          y: -96.6,
          scaleX: 2.2,
          scaleY: 0.124,
          from: 5,
          to: 22,
          keys: { 9: { scaleX: 2.6, scaleY: 1.11 }, 17: {}, 22: { scaleX: 2, scaleY: 0.12 } },
        },
        ...there,
        { ...liquid('liquid2', low), from: 9, keys: { 11: { y: low }, 22: { y: high } } },
      ),
    ],
    scripts: {
      0: tinted({ bottle1: 'colorC', ...(there.length && { liquid1: 'color1' }) }),
      5: tinted({ liquid11: 'colorC' }),
      9: tinted({ liquid2: 'colorC' }),
      27: ends((game) => game.perfumeDroppedInJar()),
    },
  });
pours('mtjarcolordrop1', dry, half);
pours('mtjarcolordrop2', half, full, joined);

// The spoon goes round twice, and the two colours with it, until they are one.

/** It tips to and fro; on the second round it fades. */
const stirred = (liquid: Layer, tips: number): Layer => ({
  ...liquid,
  keys: {
    5: { turn: tips },
    15: { turn: -tips },
    20: { turn: 0, opacity: 1 },
    25: { turn: tips },
    35: { turn: -tips, opacity: 0.3 },
    40: { turn: 0, opacity: 0 },
  },
});
const round = [
  { x: -25.3, y: -64.8, turn: 72 },
  { x: -2.2, y: -61.5, turn: 77 },
  { x: 20.9, y: -68.1, turn: 83 },
  { x: -9.7, y: -70.2, turn: 76 },
];

clip('mtjarcolormix', {
  layers: [
    { show: 'twoRibbons' },
    ...jar(
      {
        show: 'spoonncopy',
        scale: 1.5,
        to: 46,
        keys: {
          ...Object.fromEntries([...round, ...round, round[0]!].map((place, step) => [step * 5, place])),
          46: { x: -28, y: -123.5, turn: 70, ease: 0.4 },
        },
      },
      stirred(joined, 14),
      stirred(second, 5),
      { name: 'liquid3', show: 'mix3color', ...bottom, ...fades({ 20: 0, 40: 1 }) },
    ),
    { show: 'twoLights' },
  ],
  scripts: {
    0: both,
    20: tinted({ liquid3: 'finalColor' }),
    47: ends((game) => game.perfumeMixed()),
  },
});

clip('mtjarcolormixdrag', {
  layers: [front, flame, { name: 'liquid1', show: 'mix3color', ...bottom }, back],
  scripts: { 0: tinted({ liquid1: 'finalColor' }) },
});

// Golden legs carry it, and between them stands a little dish with the flame.

const [light, gold, line] = ['#fff2a8', '#ffd23e', '#a8680f'];
const leg = (path: string): NonNullable<Layer['draw']> => [
  { path, line, width: 10 },
  { path, line: gold, width: 5.5 },
];
clip('stand', {
  layers: [
    {
      draw: [
        ...leg('M-46 0Q-56 22-50 42'),
        ...leg('M46 0Q56 22 50 42'),
        { path: 'M-20 29H20Q16 43 0 43Q-16 43-20 29z', fill: gold, line, width: 3.5 },
        { path: oval(0, 29, 20, 4.5), fill: light, line, width: 3 },
      ],
    },
    { show: smallFlame, y: 29, scale: 2.4 },
    { show: 'gfgfg', x: -1.5, y: 14, scale: 0.6 },
    {
      draw: [
        { path: oval(0, 0, 50, 8), line, width: 10 },
        { path: oval(0, 0, 50, 8), line: gold, width: 5.5 },
      ],
    },
  ],
});

/** What is left of the light goes out when the jar is back. */
clip('lightGoesOut', {
  layers: [{ name: 'light', show: 'mixingLight', keys: { 14: { opacity: 0 } } }],
  scripts: { 0: tinted({ light: 'finalColor' }), 14: stopHere },
});

// All of it, step by step

const [ready, empty] = [6, 7];
const middle = { x: 11.1, y: -24.3 };
const afterglow = { x: middle.x, y: -53, scale: 0.9, opacity: 0.55 };
const step = (frame: number, show: string, name?: string): Layer => ({ name, show, ...middle, ...only(frame) });

thing('jaranicopy', {
  labels: { pick_jar: ready, empty_jar: empty },
  layers: [
    step(0, 'mtjar'),
    step(1, 'mtjarcolordrop1', 'mixingPerfume'),
    step(2, 'mtjarcolor1', 'mixingPerfume1'),
    step(3, 'mtjarcolordrop2', 'mixingPerfume2'),
    step(4, 'mtjarcolor2', 'mixingPerfume3'),
    step(5, 'mtjarcolormix', 'mixingPerfume4'),
    step(ready, 'mtjarcolormixdrag', 'mixingPerfume5'),
    { name: 'steam', show: 'heartsOfSteam', x: middle.x, y: -93, ...only(ready) },
    { show: jarFront, x: 11.1, y: -22.2, ...only(empty) },
    { show: jarBack, x: 9.8, y: -88.1, ...only(empty) },
    { name: 'burner', show: 'stand', x: middle.x, y: 33 },
    { show: shadows.bottle, x: 11, y: 74.4, scaleX: 0.759, scaleY: 0.459 },
    { name: 'potGlow', show: 'glowh', x: 13.5, y: -25.4, ...only(ready) },
    { name: 'afterglow', show: 'mixingLight', ...afterglow, ...only(ready) },
    { name: 'lastLight', show: 'lightGoesOut', ...afterglow, ...only(empty) },
  ],
  scripts: {
    1: begins('mixingPerfume'),
    2: begins('mixingPerfume1'),
    3: begins('mixingPerfume2'),
    4: begins('mixingPerfume3'),
    5: begins('mixingPerfume4'),
    [ready]: (me, game) => {
      begins('mixingPerfume5')(me, game);
      tinted({ afterglow: 'finalColor' })(me, game);
    },
    [empty]: begins('lastLight'),
  },
});
