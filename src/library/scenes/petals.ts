// Petals that flutter: torn off by a spell, blown by the storm, or thrown for joy.

import type { Key, Layer } from '../../kit/plan.ts';

const path = 'M0-9C6-9 9-3 7 3C5 8 0 10 0 10C0 10-5 8-7 3C-9-3-6-9 0-9z';
const tones = ['#ffb3d1', '#ffd9ea', '#e3b8ff', '#ffffff'];

/** On its way it tumbles over four more places, and turns its thin side to us at every other one. */
export function petal(index: number, from: number, lasts: number, size: number, way: (step: number) => Key): Layer {
  const keys: Record<number, Key> = {};
  for (const step of [1, 2, 3, 4]) {
    keys[from + Math.round((lasts * step) / 4)] = { ...way(step), scaleY: size * (step % 2 ? 0.35 : 1) };
  }
  const draw = [{ path, fill: tones[index % tones.length]!, line: '#d98ab4', width: 1.2 }];
  return { draw, ...way(0), scale: size, from, to: from + lasts, keys };
}
