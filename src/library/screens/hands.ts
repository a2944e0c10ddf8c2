// The two hands that help: one taps on what the game waits for, the other takes the place of the mouse pointer.

import { oval } from '../../kit/path.ts';
import type { Key } from '../../kit/plan.ts';
import { art } from '../art/art.ts';
import { pointing } from '../scenes/hints.ts';
import { clip } from '../symbols.ts';

/** Turned and mirrored, the finger points to the upper right. */
const toUpperRight = { skewX: 39.7, skewY: -140.3 };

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
      ...toUpperRight,
      x: 11.6,
      y: -25.3,
      scale: 0.8,
      pivotX: 18.9,
      pivotY: 10.1,
      keys: {
        1: {},
        7: { x: 12.9, y: -23.9, skewX: 59.9, skewY: -120.1 },
        13: { x: 11.6, y: -25.3, ...toUpperRight },
      },
    },
    {
      show: 'mc_hand',
      ...toUpperRight,
      x: -4.4,
      y: -18.8,
      scale: 0.8,
      pivotX: 20.1,
      pivotY: -4.9,
      keys: { 1: {}, 7: { skewX: 44.2, skewY: -135.8 }, 13: toUpperRight },
    },
  ],
  bounds: [-24.6, -44, 74.4, 67.3],
});

const ring = { path: oval(0, 0, 9.9), line: '#FFFFFF', width: 2.6 };
clip('mc_wave_handcursor', { layers: [{ draw: [ring] }] });
clip('mc_wave_2_handcursor', {
  layers: [{ draw: [{ ...ring, fill: '#FFFFFF' }] }],
  bounds: [-11.2, -11.2, 22.5, 22.5],
});

/** Follows the mouse. */
export const bigHand = 'Symbol17';
art({ [bigHand]: { picture: 'sasasaq', scale: 0.409, bounds: [-31.1, -21.1, 56.4, 45.4] } });

/** Two scenes share it, each with its own place for it, so its targets are told from where the clip lies. */
clip('handCursor_level5', {
  ...pointing(
    { x: 0, y: 0, scale: 1 },
    {
      drop_in_dustbin: { x: -614.6, y: 142.7, turn: -54, mirrored: true },
      bee1: { x: -588, y: 75.9, turn: 3.4 },
      drop_baby1: { x: -353.4, y: 183.8, turn: -54.4, mirrored: true },
      drop_baby2: { x: -506.9, y: 144.9, turn: 54.4 },
      click_hiFi: { x: -529, y: 67.5, turn: 74.1 },
      pick_FCrown: { x: -206, y: 172.4, turn: 9.6 },
      drop_on_head: { x: -422.6, y: 48.3, turn: 30.9 },
      pick_mirror: { x: -234.3, y: 161.5, turn: 94.7, frame: 9 },
      give_mirror: { x: -430, y: 240, turn: 25.3, frame: 10 },
      // Over her shoulder: on her dress, it looked like a brooch.
      give_jewel: { x: -316, y: 197, mirrored: true, frame: 12 },
    },
  ),
  frames: 16,
  bounds: [221.8, -30.1, 40.4, 30.8],
});
