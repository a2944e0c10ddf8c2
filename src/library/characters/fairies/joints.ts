import { back, identity, place } from '../../../kit/matrix.ts';
import type { Part } from '../rig.ts';

/** The part where it is, but held at one of its points: there it turns and shrinks. */
export function hung([x, y]: readonly [x: number, y: number], part: Part): Part {
  const { scale = 1, scaleX = scale, scaleY = scale } = part;
  const lies = place(
    {
      x: part.x ?? 0,
      y: part.y ?? 0,
      scaleX,
      scaleY,
      turn: part.turn ?? 0,
      skewX: part.skewX ?? 0,
      skewY: part.skewY ?? 0,
      pivotX: part.pivotX ?? 0,
      pivotY: part.pivotY ?? 0,
    },
    identity(),
  );
  const held = back(lies, x, y)!;
  return { ...part, x, y, pivotX: held.x, pivotY: held.y };
}
