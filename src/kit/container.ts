// Holds other displays, the last one on top: it is drawn, hit and ticked through them.

import { boundsOf, edgesOf } from './boxes.ts';
import { outline } from './canvas.ts';
import { Display, testPen } from './display.ts';
import { type Bounds, back, type Matrix } from './matrix.ts';
import type { Masking, Piece } from './pieces.ts';

/** Counted, so that a tick knows when somebody has been taken off. */
let removals = 0;

export class Container extends Display {
  /** Back to front. */
  readonly children: Display[] = [];
  /** When false, it answers for all it holds, under its own name. */
  childrenOpen = true;

  /** Puts a child on top, or at an index counted from the back, and takes it from whoever held it. */
  add<T extends Display>(child: T, index = this.children.length): T {
    if (child.parent === this) {
      const before = this.children.indexOf(child);
      this.children.splice(before, 1);
      if (before < index) index--;
    } else child.parent?.remove(child);
    this.children.splice(index, 0, child);
    child.parent = this;
    return child;
  }

  remove(child: Display) {
    const index = this.children.indexOf(child);
    if (index < 0) return;
    this.children.splice(index, 1);
    child.parent = null;
    removals++;
  }

  removeAll() {
    while (this.children.length) this.remove(this.children[this.children.length - 1]!);
  }

  /** The index of the child that is this part or holds it; −1 if none does. */
  indexOf(part: Display): number {
    let at: Display | null = part;
    while (at && at.parent !== this) at = at.parent;
    return at ? this.children.indexOf(at) : -1;
  }

  override tick(listening: Display[]) {
    if (this.hasListeners) listening.push(this);
    if (this.children.length === 0) return;
    const before = removals;
    for (const child of [...this.children]) {
      // A child's script may have taken this container, or one that holds it, off the stage: then all stand still.
      if (removals !== before && !this.stage) return;
      if (child.parent === this) child.tick(listening);
    }
  }

  override get isThere() {
    let all = true;
    for (const child of this.children) if (!child.isHidden && !child.isThere) all = false;
    return all;
  }

  listParts(pieces: Piece[], opacity: number, mask: Masking | null) {
    let masking: Masking | null = null;
    for (const child of this.children) {
      const { mask: path } = child;
      if (path === null) masking = null;
      else if (path !== (masking as Masking | null)?.path) masking = { path, world: this.world, within: mask };
      child.list(pieces, this.world, opacity, masking ?? mask);
    }
  }

  /** Finds the topmost child with a drawn pixel at a point and asks `found` about it; stops at the first yes. */
  private search<T>(x: number, y: number, opacity: number, found: (child: Display, opacity: number) => T | null) {
    for (let index = this.children.length - 1; index >= 0; index--) {
      const child = this.children[index]!;
      if (child.isHidden) continue;
      if (child.mask !== null && !inside(child.mask, this.world, x, y)) continue;
      child.placeIn(this.world);
      const answer = found(child, opacity * child.opacity);
      if (answer) return answer;
    }
    return null;
  }

  covers(x: number, y: number, opacity: number): boolean {
    return this.search(x, y, opacity, (child, seen) => child.covers(x, y, seen)) ?? false;
  }

  /** The object that a press at a point reports. */
  targetAt(x: number, y: number, opacity = 1): Display | null {
    return this.search(x, y, opacity, (child, seen) => {
      if (!child.open) return null;
      if (child.hitArea) {
        child.hitArea.placeIn(child.world);
        return child.hitArea.covers(x, y, 1) ? child : null;
      }
      if (child instanceof Container && child.childrenOpen) return child.targetAt(x, y, seen);
      return child.covers(x, y, seen) ? child : null;
    });
  }

  /** All that is drawn at a point, the topmost first, but for what is too faint to be seen, as areas to press are. */
  partsAt(x: number, y: number, opacity = 1): Display[] {
    const parts: Display[] = [];
    this.search(x, y, opacity, (child, seen) => {
      if (child instanceof Container) parts.push(...child.partsAt(x, y, seen));
      else if (child.covers(x, y, seen / 10)) parts.push(child);
      return null;
    });
    return parts;
  }

  extent(): Bounds | null {
    return boundsOf(
      this.children.flatMap((child) => {
        const extent = child.isHidden ? null : child.extent();
        return extent ? edgesOf(extent, child.seenAt) : [];
      }),
    );
  }
}

function inside(mask: string, world: Matrix, x: number, y: number) {
  const point = back(world, x, y);
  const pen = testPen();
  pen.setTransform(1, 0, 0, 1, 0, 0);
  return point !== null && mask !== '' && pen.isPointInPath(outline(mask), point.x, point.y);
}
