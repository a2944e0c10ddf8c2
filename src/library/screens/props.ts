// Things that more than one place of the game shows: the hand mirror, notes of music, a flower of the garden.

import type { Key, Layer, Plan } from '../../kit/plan.ts';
import { touchable } from '../art/art.ts';
import { oneNote, twoNotes } from '../art/interface.ts';
import { clip } from '../symbols.ts';

/** Whoever reaches for the mirror may miss it by a little. */
clip('Mirror1', {
  layers: [touchable('M-64.9-37h142.1v66h-142.1z'), { show: '_566', x: -55, y: -22, scaleX: 0.297, scaleY: 0.303 }],
  bounds: [-64.9, -37, 142.1, 66],
  whole: true,
  scripts: {
    0: (me) => {
      me.stop();
      me.open = true;
    },
  },
});

/** By frame: x, y and how much of it is still to be seen. */
type Drift = Readonly<Record<number, readonly [x: number, y: number, opacity: number]>>;

const note = (show: string, drift: Drift): Layer => {
  const frames = Object.keys(drift).map(Number);
  const keys = Object.entries(drift).map(([frame, [x, y, opacity]]): [number, Key] => [
    Number(frame),
    { x, y, opacity },
  ]);
  return { show, from: frames[0], to: frames.at(-1), keys: Object.fromEntries(keys) };
};

/** Notes drift to the right and fade, one after the other. */
const drifting = (one: string, two: string): Plan => ({
  layers: [
    note(one, {
      8: [4.7, 0.8, 1],
      13: [20.5, -10.4, 0.93],
      20: [47, 4.1, 0.82],
      27: [74.2, -7.2, 0.711],
      33: [89.4, -16.8, 0.359],
      39: [106.6, -10.9, 0],
    }),
    note(one, {
      5: [24, -9.2, 1],
      13: [59.8, 2.8, 0.828],
      21: [93.3, -16.8, 0.66],
      26: [106.8, -10.7, 0.391],
      33: [125.2, -3, 0],
    }),
    note(one, {
      1: [42.1, 2.5, 1],
      8: [73.1, -6.3, 0.82],
      17: [111.2, -7.3, 0.602],
      23: [127.7, -3.2, 0.301],
      29: [143.5, -10.5, 0],
    }),
    note(two, {
      0: [26.4, -0.7, 1],
      7: [47.9, 18, 0.961],
      13: [70.5, 8.6, 0.922],
      20: [96.9, 6.2, 0.879],
      24: [99, 8.1, 0.488],
      29: [101.4, 10.8, 0],
    }),
    note(two, {
      6: [2.7, 2.9, 1],
      28: [98.7, 7.8, 1],
      32: [115.1, 23.4, 0.551],
      37: [142.6, 16.9, 0],
    }),
  ],
  bounds: [21.4, -6.7, 8.8, 10.5],
});
clip('music', drifting(oneNote, twoNotes));
/** Before a dark wall. */
clip('musicOnWall', drifting('brightNote', 'brightNotes'));

/** A bud, and the flower that opens from it. Flowerbeds choose. */
const petals = [
  { show: '_185', x: 38, y: -114, scale: 0.67 },
  { show: '_186', x: 29, y: -128.5, scale: 0.61 },
  { show: '_187', x: 46.5, y: -135, scale: 0.45 },
  { show: '_188', x: 44.5, y: -134, scale: 0.37 },
  { show: '_189', x: 49, y: -133.5, scale: 0.296 },
  { show: '_190', x: 46, y: -133.5, scale: 0.293 },
].map((petal) => ({ ...petal, turn: 42.5 }));
const stalk = { show: '_191', x: 21, y: -48.2, scale: 1.25, skewX: -9, skewY: 170 };
const flower = { show: '_484', x: -98, y: -137, scale: 0.764 };
export const tulip = 'sdbb';
clip(tulip, { pages: [[stalk, ...petals], flower], bounds: [-58.9, -135.2, 134.9, 238.5] });
