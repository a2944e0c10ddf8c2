// A picture of the stage as a list of its pieces, from back to front: each picture, shape or word that can be seen, and what
// those that hold it make of it.
//
//   const pieces: Piece[] = [];
//   stage.list(pieces, identity(), 1, null);
//   drawPieces(pen, pieces);

import { outline, type Pen } from './canvas.ts';
import type { Bounds, Matrix } from './matrix.ts';

/** What a piece shows. */
export interface Drawn {
  /** From its own points to the canvas. */
  readonly world: Matrix;
  draw(pen: Pen, opacity: number): void;
  /** The rectangle that holds all it draws, in its own points. */
  extent(): Bounds | null;
  /** How many pixels of the canvas it can reach beyond that. */
  readonly halo: number;
  /** All its edges are upright or level, so that it can be cut anywhere. */
  readonly straight: boolean;
  /** Lists what differs whenever the picture of it differs, wherever it lies. */
  describe(into: unknown[]): void;
}

/** Clips with an outline that lies where `world` takes it, within another mask if there is one. */
export interface Masking {
  path: string;
  world: Matrix;
  within: Masking | null;
}

export interface Piece {
  of: Drawn;
  opacity: number;
  mask: Masking | null;
}

export function drawPieces(pen: Pen, pieces: readonly Piece[]) {
  let clipped: Masking | null = null;
  for (const { of, opacity, mask } of pieces) {
    if (mask !== clipped) {
      if (clipped) pen.restore();
      clipped = mask;
      if (clipped) {
        pen.save();
        clip(pen, clipped);
      }
    }
    of.draw(pen, opacity);
  }
  if (clipped) pen.restore();
}

function clip(pen: Pen, { path, world, within }: Masking) {
  if (within) clip(pen, within);
  const { a, b, c, d, x, y } = world;
  pen.setTransform(a, b, c, d, x, y);
  pen.clip(outline(path));
}

/** All that decides how a piece looks: as long as none of it changes, neither does the piece. */
export function looksOf({ of, opacity, mask }: Piece): unknown[] {
  const { a, b, c, d, x, y } = of.world;
  const looks: unknown[] = [a, b, c, d, x, y, opacity];
  of.describe(looks);
  for (let at = mask; at; at = at.within) {
    const { a, b, c, d, x, y } = at.world;
    looks.push(at.path, a, b, c, d, x, y);
  }
  return looks;
}

export function sameLooks(one: readonly unknown[], other: readonly unknown[]): boolean {
  if (one.length !== other.length) return false;
  for (let at = 0; at < one.length; at++) if (one[at] !== other[at]) return false;
  return true;
}
