// One figure takes over from another, and no part of her leaps: each begins where the part of the same name was, and is at
// its own place some ticks later. Only what is seen flows; where parts lie, as scripts and stories read it, is right at once.

import { Container } from './container.ts';
import type { Display } from './display.ts';
import { back, combine, identity, type Matrix, matrixOf, type Placing, type Point, through } from './matrix.ts';

/** Farther than this it is another picture, not another pose. */
const farthest = 160;

interface Way {
  part: Display;
  /** What it has to go, as numbers of its placing. */
  gap: Placing;
  /** If another part carries it: how far from here it hung on that one, in its points. */
  hangs?: { on: Display; gap: Point };
}

export class Flow {
  private readonly ways: Way[] = [];
  private readonly ticks: number;
  private left: number;

  constructor(went: readonly Display[], came: readonly Display[], ticks: number) {
    this.ticks = ticks;
    this.left = ticks;
    const [from, to] = [figureIn(went), figureIn(came)];
    if (!from || !to) return;
    for (const part of to.parts) part.coming = null;
    if (!alike(from.lies, to.lies)) return;
    const before = new Map(from.parts.map((part) => [part.role, part]));
    for (const part of to.parts) {
      const was = part.role && before.get(part.role);
      const gap = was && between(from.lies, was, to.lies, part);
      if (gap) this.ways.push({ part, gap });
    }
    const going = new Map(this.ways.map((way) => [way.part.role, way]));
    for (const way of this.ways) {
      const carrier = going.get(way.part.carrier);
      if (carrier) way.hangs = hanging(way.part, carrier.part, before);
    }
    // Whoever carries goes first.
    const depth = ({ hangs }: Way): number => (hangs ? 1 + depth(going.get(hangs.on.role)!) : 0);
    this.ways.sort((one, other) => depth(one) - depth(other));
    this.show();
  }

  /** Another tick has passed; false when all have arrived. */
  tick(): boolean {
    this.left--;
    this.show();
    return this.left > 0;
  }

  private show() {
    const left = this.left / (this.ticks + 1);
    const share = left * left * (3 - 2 * left);
    for (const { part, gap, hangs } of this.ways) {
      part.coming = share > 0 ? { ...added(part, gap, share), ...(hangs && hung(part, hangs, share)) } : null;
    }
  }
}

const isFigure = (it: Display): it is Container => it instanceof Container && it.children.some((part) => part.role);

/** Her parts, and where all of them lie. A clip that carries her about has her inside it. */
function figureIn(clips: readonly Display[]): { parts: readonly Display[]; lies: Matrix } | null {
  for (const clip of clips) {
    const lies = matrixOf(clip);
    if (isFigure(clip)) return { parts: clip.children, lies };
    const carried = clip instanceof Container && clip.children.find(isFigure);
    if (carried) return { parts: carried.children, lies: combine(lies, matrixOf(carried), identity()) };
  }
  return null;
}

/** Both figures have to stand alike. */
const alike = (one: Matrix, other: Matrix) =>
  (['a', 'b', 'c', 'd'] as const).every((number) => Math.abs(one[number] - other[number]) < 0.04);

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

function hung(part: Display, { on, gap }: NonNullable<Way['hangs']>, share: number): Point | null {
  const here = back(matrixOf(on), part.x, part.y);
  return here && through(matrixOf(on.coming ?? on), here.x + gap.x * share, here.y + gap.y * share);
}

function hanging(part: Display, on: Display, figure: ReadonlyMap<string, Display>): Way['hangs'] {
  const [was, wasOn] = [part, on].map(({ role }) => figure.get(role)!).map((it) => matrixOf(it.coming ?? it));
  const held = through(was!, part.pivotX, part.pivotY);
  const [here, there] = [back(matrixOf(on), part.x, part.y), back(wasOn!, held.x, held.y)];
  return here && there ? { on, gap: { x: there.x - here.x, y: there.y - here.y } } : undefined;
}

const nearest = (angle: number) => ((((angle + 180) % 360) + 360) % 360) - 180;

/** How far a part was from where it is now. It may not turn over on its way. */
function between(from: Matrix, before: Display, to: Matrix, is: Display): Placing | null {
  const was = before.coming ?? before;
  const over = nearest(was.skewY - was.skewX - is.skewY + is.skewX);
  if (Math.abs(over) > 60) return null;
  const held = through(matrixOf(was), is.pivotX, is.pivotY);
  const shared = through(from, held.x, held.y);
  const there = back(to, shared.x, shared.y);
  if (!there) return null;
  const gap = {
    x: there.x - is.x,
    y: there.y - is.y,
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
