// Where something in the garden wakes, light wells up and sinks slowly.

import type { Layer } from '../../../kit/plan.ts';

/** `wakes`: on which frame it is brightest. `size` is in hundreds of points. */
export const glow = (x: number, y: number, size: number, wakes: number): Layer => {
  const [from, to] = [Math.max(1, wakes - 8), wakes + 24];
  return {
    show: 'honey-light',
    pivotX: 50,
    pivotY: 50,
    x,
    y,
    scale: size * 0.3,
    opacity: 0,
    from,
    to,
    keys: { [from]: {}, [wakes]: { scale: size, opacity: 0.9, ease: 0.4 }, [to]: { scale: size * 1.25, opacity: 0 } },
  };
};
