// The two hands that help: one taps on what the game waits for, the other takes the place of the mouse pointer.

import type { Key, Numbers } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';

/** Turned and mirrored, the finger points to the upper right. */
const pointing = { skewX: 39.7, skewY: -140.3 };

const ripple = (from: number, to: number, grown: number): Record<number, Key> => ({
  [from]: { opacity: 1 },
  [to]: { scale: grown, opacity: 0 },
});

/** It taps once in a round; rings spread from its fingertip. */
clip('handCursor123', {
  frames: 20,
  layers: [
    { show: 'mc_wave_handcursor', x: 36.1, y: -9.7, scale: 0.64, from: 7, to: 13, keys: ripple(7, 14, 1.15) },
    { show: 'mc_wave_2_handcursor', x: 36.1, y: -9.7, scale: 0.41, from: 9, to: 15, keys: ripple(9, 16, 0.74) },
    {
      show: 'mc_finger',
      ...pointing,
      x: 11.6,
      y: -25.3,
      scale: 0.8,
      pivotX: 18.9,
      pivotY: 10.1,
      keys: {
        1: {},
        7: { x: 12.9, y: -23.9, skewX: 59.9, skewY: -120.1 },
        13: { x: 11.6, y: -25.3, ...pointing },
      },
    },
    {
      show: 'mc_hand',
      ...pointing,
      x: -4.4,
      y: -18.8,
      scale: 0.8,
      pivotX: 20.1,
      pivotY: -4.9,
      keys: { 1: {}, 7: { skewX: 44.2, skewY: -135.8 }, 13: pointing },
    },
  ],
  bounds: [-24.6, -44, 74.4, 67.3],
});

const circle = 'M-11.2 0a11.2 11.2 0 1 0 22.4 0a11.2 11.2 0 1 0-22.4 0z';
const hole = 'M-8.6 0a8.6 8.6 0 1 1 17.2 0a8.6 8.6 0 1 1-17.2 0z';
clip('mc_wave_handcursor', { layers: [{ draw: [{ path: circle + hole, fill: '#FFFFFF' }] }] });
clip('mc_wave_2_handcursor', {
  layers: [{ draw: [{ path: circle, fill: '#FFFFFF' }] }],
  bounds: [-11.2, -11.2, 22.5, 22.5],
});

/** Follows the mouse. */
clip('Symbol17', {
  layers: [{ show: 'sasasaq', x: -31.1, y: -21.1, scale: 0.409 }],
  bounds: [-31.1, -21.1, 56.4, 45.4],
});

type Spot = readonly [x: number, y: number, turn: number, mirrored?: 'mirrored'];

/** Where the fingertip lies for each target of the garden stage and the make-up room, seen from a place beside the stage. */
const spots: Readonly<Record<string, readonly [frame: number, ...Spot]>> = {
  drop_in_dustbin: [1, -614.6, 142.7, -54, 'mirrored'],
  bee1: [2, -573.6, 74.4, 3.4],
  drop_baby1: [3, -353.4, 183.8, -54.4, 'mirrored'],
  drop_baby2: [4, -506.9, 144.9, 54.4],
  click_hiFi: [5, -530.4, 81.6, 74.1],
  pick_FCrown: [6, -206, 172.4, 9.6],
  drop_on_head: [7, -422.6, 48.3, 30.9],
  pick_mirror: [9, -234.3, 161.5, 94.7],
  give_mirror: [10, -476.5, 150.1, 25.3],
};

clip('handCursor_level5', {
  frames: 16,
  labels: { empty: 0, ...Object.fromEntries(Object.entries(spots).map(([label, [frame]]) => [label, frame])) },
  layers: [
    {
      show: 'handCursor123',
      pivotX: 36.1,
      pivotY: -9.7,
      scale: 0.63,
      closed: true,
      from: 1,
      keys: Object.fromEntries(
        Object.values(spots).map(([frame, x, y, turn, mirrored]): [number, Key & Numbers] => [
          frame,
          { jump: true, x, y, skewX: turn, skewY: mirrored ? turn + 180 : turn },
        ]),
      ),
    },
  ],
  bounds: [221.8, -30.1, 40.4, 30.8],
  scripts: {
    0: (me) => {
      me.stop();
      me.open = false;
    },
  },
});
