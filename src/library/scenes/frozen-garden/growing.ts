// What the flower bed and the trees have in common when Zaveda has passed: they grow, they sparkle, and light wells up.

import type { Key, Layer } from '../../../kit/plan.ts';

/** Where something wakes, light wells up and sinks slowly. On frame `wakes` it is brightest; `size` is in hundreds of points. */
export const glow = (x: number, y: number, size: number, wakes: number): Layer => ({
  show: 'honey-light',
  centred: true,
  x,
  y,
  scale: size * 0.3,
  opacity: 0,
  from: Math.max(1, wakes - 8),
  to: wakes + 24,
  keys: { [wakes]: { scale: size, opacity: 0.9, ease: 0.4 }, [wakes + 24]: { scale: size * 1.25, opacity: 0 } },
});

export const sparkle = (x: number, y: number, scale: number): Layer => ({
  show: 'gfgfgfiooi',
  x,
  y,
  scale,
  from: 2,
  to: 48,
});

/** Within a second or more it swells from what it was to `end`. Whatever shoots up is a little too large at first. */
export function grows(layer: Layer, from: number, end: Key, last = from + 24): Layer {
  const { scale = 1, scaleX = scale, scaleY = scale } = end;
  return {
    ...layer,
    keys: {
      [from]: {},
      ...layer.keys,
      [last - 5]: { ...end, scaleX: scaleX * 1.07, scaleY: scaleY * 1.07, ease: -0.3 },
      [last]: { ...end, scaleX, scaleY },
    },
  };
}
