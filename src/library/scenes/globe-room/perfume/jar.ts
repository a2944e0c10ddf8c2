// The mixing jar over its flame. Colours run into it, are stirred into one, and wait to be carried away. The story leads it
// from frame to frame, one for each step of the work.

import type { Key, Layer, Plan } from '../../../../kit/plan.ts';
import { only } from '../../../album.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tinted } from './colours.ts';

// The burner

const flame = 'fggfgfg';
clip('gfgfg', {
  frames: 18,
  layers: [
    { show: flame, y: 1.1, to: 9, keys: { 4: { y: -9.5 }, 9: { y: -21.9, opacity: 0 } } },
    { show: flame, y: 20.6, from: 9, opacity: 0, keys: { 9: {}, 11: { opacity: 1 }, 17: { y: 1.1 } } },
    {
      show: flame,
      y: 20.6,
      opacity: 0,
      keys: { 2: { opacity: 1 }, 7: { y: 1.1 }, 12: { y: -9.5 }, 17: { y: -21.9, opacity: 0 } },
    },
  ],
});

/** The glow breathes around the jar that is ready. */
clip('glowh', { frames: 11, layers: [{ show: 'GLOWW', keys: { 5: { opacity: 0 }, 10: { opacity: 1 } } }] });

// The jar, and what is in it

const front: Layer = { show: 'jarfornt', y: 2.1 };
const burning: Layer = { name: 'flame', show: 'gfgfg', x: -4.1, y: -1.4 };
const bottom = { x: 0.1, y: 41.3, scale: 1.04 };
const back: Layer = { show: 'jarback', x: -1.3, y: -63.8 };
const jar = (...inside: Layer[]): Layer[] => [front, burning, ...inside, { show: 'tytyjhjhj', ...bottom }, back];

/** Where the first and the second colour lie on the bottom, side by side. */
const large = 1.5;
const [firstPool, secondPool] = [
  { x: 25, y: 52, scale: large },
  { x: -25, y: 51, scale: large },
];

clip('mtjar', { layers: jar() });

/** A bottle tips over the jar, and its colour runs down beside what is there already. */
function pours(name: string, pool: Key, there: Layer[] = []) {
  const before = there.length ? tinted({ liquid1: 'color1' }) : () => {};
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
          keys: { 5: {}, 9: { scaleX: 2.6, scaleY: 1.11 }, 17: { scaleY: 1.13 }, 22: { scaleX: 2, scaleY: 0.12 } },
        },
        {
          name: 'liquid2',
          show: 'tttrtrtdropp',
          x: -2.3,
          y: 22.2,
          scale: 0.324,
          from: 9,
          keys: { 9: {}, 17: { y: 40, scale: large * 0.8 }, 26: pool },
        },
        ...there,
      ),
    ],
    scripts: {
      0: (me, game) => {
        tinted({ bottle1: 'colorC' })(me, game);
        before(me, game);
      },
      5: tinted({ liquid11: 'colorC' }),
      9: tinted({ liquid2: 'colorC' }),
      27: ends((game) => game.perfumeDroppedInJar()),
    },
  });
}
pours('mtjarcolordrop1', firstPool);
pours('mtjarcolordrop2', secondPool, [{ name: 'liquid1', show: 'tttrtrtdropp1', ...firstPool }]);

const pool = (name: string, place: Layer, show = 'tttrtrtdropp'): Layer => ({ name, show, ...place });
clip('mtjarcolor1', {
  layers: jar(pool('liquid1', firstPool)),
  scripts: { 0: tinted({ liquid1: 'color1' }) },
});
const two = tinted({ liquid1: 'color1', liquid2: 'color2' });
clip('mtjarcolor2', {
  layers: jar(pool('liquid1', firstPool), pool('liquid2', secondPool)),
  scripts: { 0: two },
});

// The spoon goes round twice, and the two colours with it, until they are one.

/** The same way twice; on the second they fade. */
const whirling = (pool: Layer, ...[right, far, left]: readonly [Key, Key, Key]): Layer => {
  const home: Key = { x: pool.x, y: pool.y, scale: large };
  return {
    ...pool,
    keys: {
      5: right,
      10: { ...far, scale: large * 0.9 },
      15: left,
      20: home,
      25: { ...right, opacity: 1 },
      30: { ...far, scale: large * 0.9, opacity: 0.6 },
      35: { ...left, opacity: 0.4 },
      40: { ...home, opacity: 0 },
    },
  };
};

const round: readonly (readonly [x: number, y: number])[] = [
  [-25.3, -64.8],
  [-2.2, -61.5],
  [20.9, -68.1],
  [-9.7, -70.2],
];
const circling: Record<number, Key> = Object.fromEntries(
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((step) => {
    const [x, y] = round[step % 4]!;
    return [step * 5, { x, y, turn: 78 + x / 4 }];
  }),
);

clip('mtjarcolormix', {
  frames: 48,
  layers: [
    { show: 'twoRibbons' },
    ...jar(
      { show: 'spoonncopy', scale: 1.5, to: 46, keys: { ...circling, 46: { x: -28, y: -123.5, turn: 70, ease: 0.4 } } },
      whirling(pool('liquid2', secondPool), { x: 4, y: 56 }, { x: 20, y: 50 }, { x: -6, y: 46.5 }),
      whirling(pool('liquid1', firstPool, 'tttrtrtdropp1'), { x: 6, y: 46 }, { x: -18, y: 48 }, { x: 2, y: 55 }),
      { name: 'liquid3', show: 'mix3color', ...bottom, from: 20, opacity: 0, keys: { 20: {}, 40: { opacity: 1 } } },
    ),
    { show: 'twoLights' },
  ],
  scripts: {
    0: two,
    20: tinted({ liquid3: 'finalColor' }),
    47: ends((game) => game.perfumeMixed()),
  },
});

clip('mtjarcolormixdrag', {
  layers: [
    front,
    // While it is carried, the flame stays with the burner.
    { ...burning, on: false },
    { name: 'liquid1', show: 'mix3color', ...bottom },
    back,
  ],
  scripts: { 0: tinted({ liquid1: 'finalColor' }) },
});

// All of it, step by step

const steps = [
  ['', 'mtjar'],
  ['mixingPerfume', 'mtjarcolordrop1'],
  ['mixingPerfume1', 'mtjarcolor1'],
  ['mixingPerfume2', 'mtjarcolordrop2'],
  ['mixingPerfume3', 'mtjarcolor2'],
  ['mixingPerfume4', 'mtjarcolormix'],
  ['mixingPerfume5', 'mtjarcolormixdrag'],
] as const;
const [ready, empty] = [6, 7];
const middle = { x: 11.1, y: 8.7 };

const whole: Plan = {
  labels: { pick_jar: ready, empty_jar: empty },
  layers: [
    ...steps.map(([name, show], frame): Layer => ({ ...(name && { name }), show, ...middle, ...only(frame) })),
    { name: 'steam', show: 'heartsOfSteam', x: middle.x, y: -60, ...only(ready) },
    { show: 'jarfornt', x: 11.1, y: 10.8, ...only(empty) },
    { show: 'jarback', x: 9.8, y: -55.1, ...only(empty) },
    { ...burning, name: 'burner', x: middle.x - 4.1, y: middle.y - 1.4, ...only(ready) },
    { show: 'shdddd', x: 11, y: 74.4, scaleX: 0.759, scaleY: 0.459 },
    { name: 'potGlow', show: 'glowh', x: 13.5, y: 7.6, ...only(ready) },
    { name: 'afterglow', show: 'mixingLight', x: middle.x, y: -20, scale: 0.9, opacity: 0.55, ...only(ready) },
  ],
  whole: true,
  scripts: {
    0: stopHere,
    [ready]: tinted({ afterglow: 'finalColor' }),
  },
};
clip('jaranicopy', whole);
