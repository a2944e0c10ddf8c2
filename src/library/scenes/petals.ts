// Petals that flutter: torn off by a spell, blown by the storm, or thrown for joy.

import type { Key, Layer } from '../../kit/plan.ts';

/** Pointed, and bent a little to one side: round ones would hang there like balloons. */
const path = 'M2-11C9-5 7 5-1 11C-8 5-7-6 2-11z';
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
