// The stars that rain from Zazor's hands while she works her magic.
import type { Layer } from '../../../../kit/plan.ts';
import { along } from '../../../../kit/way.ts';
import { shades } from '../../../art/art.ts';
import { clip } from '../../../symbols.ts';

clip('starmm', {
  layers: [
    {
      draw: [
        { path: 'M-2.6-2L-1-38H1L2.6-2z', fill: shades([0, -38], [0, 0], '#ffffff00', '#ffffff80') },
        {
          path: 'M0-8.5L2.4-2.9L8.5-2.4L3.9 1.6L5.3 7.5L0 4.4L-5.3 7.5L-3.9 1.6L-8.5-2.4L-2.4-2.9z',
          fill: '#ffffff',
          line: '#c9c4dc',
          width: 0.9,
        },
      ],
    },
  ],
});

/** It falls along a bow, grows, and is gone before it lands. */
const way = {
  ...along('M-1.9 1Q-11.5 129.4-183 222.2Q-232.4 246.6-284.2 260.5', 0, 21),
  ...along('M-284.2 260.5Q-357.9 280.2-436.3 278.6', 21, 29),
};
const falls = Object.entries(way).map(([at, key]) => {
  const fallen = Number(at) / 21;
  return [
    at,
    { ...key, turn: 70.7 * fallen, scale: 0.543 + 0.327 * fallen, opacity: Math.min(1, (29 - Number(at)) / 8) },
  ];
});
clip('starani1', { layers: [{ show: 'starmm', scale: 0.543, keys: Object.fromEntries(falls) }] });

/** A new star leaves every 15 frames; what one round begins, the next one carries on. */
const star = { show: 'starani1', mode: 'synched', loop: false, scale: 0.545, turn: -11.5 } as const;
clip('rtrtrtdsdsd', {
  frames: 30,
  layers: [star, { ...star, start: 14, to: 15 }, { ...star, from: 15 }],
});

type Stream = readonly [x: number, y: number, scale: number, tilt: number, start?: number, once?: boolean];
/** Where each stream springs from, its size, its tilt, and when it begins; without that it has its own time. */
const streams: readonly Stream[] = [
  [-14, -18, 0.597, 15.2, 7],
  [6, -24, 0.597, 15.2, 1],
  [18, -8, 0.597, 0, 6],
  [-20, 4, 0.394, 15.2, 3],
  [12, 14, 0.394, 0],
  [-6, 22, 0.597, 15.2, 3, true],
  [20, 24, 0.597, 0],
  [0, -10, 1, 15.2, 7],
  [-18, -26, 1, 15.2, 1],
  [22, -20, 1, 0, 6],
  [-10, 12, 0.66, 15.2, 3],
  [8, 0, 0.66, 0],
  [-22, 20, 1, 15.2, 3, true],
  [14, 8, 1, 0],
];
clip('staranimation', {
  frames: 30,
  layers: streams.map(([x, y, scale, turn, start, once]): Layer => {
    const time: Layer = start === undefined ? {} : { mode: 'synched', start, loop: !once };
    return { show: 'rtrtrtdsdsd', x, y, scale, turn, from: 1, to: 28, ...time };
  }),
});
