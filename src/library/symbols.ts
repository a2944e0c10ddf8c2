// The library: every clip of the game under its exact name. A file of it reads like this:
//
//   import { clip } from '../symbols.ts';
//
//   clip('hello', {
//     frames: 24,
//     layers: [{ name: 'hand', show: 'c_finger1_1', mode: 'single', keys: { 12: { turn: 20 }, 23: { turn: 0 } } }],
//     scripts: { 23: (me, game) => game.cameInRoom() },
//   });
//
// What has one layer only can say how it moves: loops('swing', { show: 'lamp', keys: ... }), once('fall', ...). Pictures need no
// plan: each is a symbol under its id.

import type { Layer, Plan } from '../kit/plan.ts';
import { type Album, album } from './album.ts';
import { stopHere } from './scripts.ts';

export const plans = new Map<string, Plan | (() => Plan)>();

/** Enters a clip into the library. A function as plan is asked for it when the clip is first built. */
export function clip(name: string, plan: Album | (() => Album)) {
  if (plans.has(name)) throw new Error(`The library has two symbols named ${name}`);
  plans.set(name, typeof plan === 'function' ? () => album(plan()) : album(plan));
}

/** Enters the same clip under several names. */
export function clips(names: readonly string[], plan: Album | (() => Album)) {
  for (const name of names) clip(name, plan);
}

/** Enters what moves round and round. */
export const loops = (name: string, layer: Layer) => clip(name, { layers: [layer] });

/** Enters what moves once when it comes on, and then rests. */
export function once(name: string, layer: Layer) {
  const lastKey = Math.max(...Object.keys(layer.keys!).map(Number));
  clip(name, { layers: [layer], scripts: { [layer.to === undefined ? lastKey : layer.to + 1]: stopHere } });
}

/** What stands there under another name. */
export const sameAs = (name: string) => (): Plan => {
  const plan = plans.get(name)!;
  return typeof plan === 'function' ? plan() : plan;
};
