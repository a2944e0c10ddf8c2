// The fairies' wings beat in a loop of their own: each narrows towards its root and opens again.

import type { Key, Layer } from '../../../kit/plan.ts';
import { paleWing } from '../../art/fairies.ts';
import { clip } from '../../symbols.ts';

interface Beat {
  wing: string;
  frames: number;
  /** Width of the near wing, open and narrow, and its height. */
  near: readonly [open: number, narrow: number, height?: number];
  far: readonly [open: number, narrow: number];
  /** Where the roots lie, the near and the far one. */
  roots?: readonly [number, number];
  y?: number;
}

export function wings(name: string, { wing, frames, near, far, roots = [-1.8, -28.3], y = 0 }: Beat) {
  const [open, , height = open] = near;
  const beat = (widths: readonly [number, number, number?]): Record<number, Key> => ({
    0: { scaleX: widths[0] },
    [Math.floor(frames / 2)]: { scaleX: widths[1] },
    [frames - 1]: { scaleX: widths[0] },
  });
  const hinged: Layer = { show: wing, y, pivotX: -41.6, pivotY: 13.4, scaleY: height };
  clip(name, {
    frames,
    layers: [
      { ...hinged, x: roots[0], turn: -4, keys: beat(near) },
      { ...hinged, x: roots[1], skewX: -4, skewY: 176, keys: beat(far) },
    ],
  });
  return name;
}

export const wingsOf = {
  zaveda: wings('fdfdfdfdfb', { wing: paleWing, frames: 7, near: [1.1, 0.8, 1.105], far: [0.86, 0.64] }),
  zazor: wings('uyuyutr', { wing: 'rainb1copy', frames: 7, near: [1.08, 0.82], far: [0.86, 0.64] }),
  zir: wings('rainbowfairy1', { wing: 'rainb1', frames: 7, near: [1.157, 0.84], far: [0.88, 0.76] }),
  dazoz: wings('ttrtrtrt', { wing: 'music1', frames: 5, near: [1.156, 0.7], far: [0.712, 0.32] }),
  duvad: wings('tytyhhjhj', { wing: 'rainb1copy3', frames: 6, near: [0.826, 0.53], far: [0.509, 0.27] }),
  vir: wings('etetttt', { wing: paleWing, frames: 7, near: [1.157, 0.79], far: [0.712, 0.41], roots: [83, 54], y: 60 }),
};
