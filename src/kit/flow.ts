// One figure takes over from another, and no part of her leaps: each begins where the part of the same name was, and is at
// its own place four ticks later. Only what is seen flows; where parts lie, as scripts and stories read it, is right at once.

import type { Clip } from './clip.ts';
import type { Display } from './display.ts';
import { matrixOf, type Placing, through } from './matrix.ts';

const ticks = 4;
/** Farther than this it is another picture, not another pose. */
const farthest = 160;

interface Way {
  part: Display;
  /** What it has to go, as numbers of its placing. */
  gap: Placing;
}

export class Flow {
  private readonly ways: Way[];
  private left = ticks;

  constructor(from: Clip, to: Clip) {
    for (const part of to.children) part.coming = null;
    const before = new Map(from.children.map((part) => [part.role, part]));
    this.ways = to.children.flatMap((part) => {
      const was = part.role && before.get(part.role);
      const gap = was && between(from, was, to, part);
      return gap ? [{ part, gap }] : [];
    });
    this.show();
  }

  /** Another tick has passed; false when all have arrived. */
  tick(): boolean {
    this.left--;
    this.show();
    return this.left > 0;
  }

  private show() {
    const share = (this.left / (ticks + 1)) ** 1.5;
    for (const { part, gap } of this.ways) part.coming = share > 0 ? added(part, gap, share) : null;
  }
}

const added = (part: Display, gap: Placing, share: number): Placing => ({
  x: part.x + gap.x * share,
  y: part.y + gap.y * share,
  scaleX: part.scaleX + gap.scaleX * share,
  scaleY: part.scaleY + gap.scaleY * share,
  turn: part.turn + gap.turn * share,
  skewX: part.skewX + gap.skewX * share,
  skewY: part.skewY + gap.skewY * share,
  pivotX: part.pivotX,
  pivotY: part.pivotY,
});

const nearest = (angle: number) => ((((angle + 180) % 360) + 360) % 360) - 180;

/** How far a part was from where it is now. Both figures have to stand alike, and it may not turn over on its way. */
function between(from: Clip, before: Display, to: Clip, is: Display): Placing | null {
  const was = before.coming ?? before;
  const alike = Math.abs(from.scaleX - to.scaleX) < 0.02 && Math.abs(nearest(from.skewY - to.skewY)) < 2;
  const over = nearest(was.skewY - was.skewX - is.skewY + is.skewX);
  if (!alike || Math.abs(over) > 60) return null;
  const held = through(matrixOf(was), is.pivotX, is.pivotY);
  const gap = {
    x: held.x + (from.x - to.x) / to.scaleX - is.x,
    y: held.y + (from.y - to.y) / to.scaleY - is.y,
    scaleX: was.scaleX - is.scaleX,
    scaleY: was.scaleY - is.scaleY,
    turn: nearest(was.turn - is.turn),
    skewX: nearest(was.skewX - is.skewX),
    skewY: nearest(was.skewY - is.skewY),
    pivotX: 0,
    pivotY: 0,
  };
  return Math.hypot(gap.x, gap.y) > farthest ? null : gap;
}
