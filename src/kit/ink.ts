// How large something looks: the box of all that can clearly be seen of it, in stage points. Neither its light counts nor the
// room around it in which a finger may touch it.
//
//   const { left, top, right, bottom } = inkOf([necklace])!;

import { around, type Box, pixelsOf } from './boxes.ts';
import { newCanvas } from './canvas.ts';
import type { Display } from './display.ts';
import { drawPieces, type Piece } from './pieces.ts';

/** Of 255. What is fainter is light. */
const clear = 200;

export function inkOf(parts: readonly Display[]): Box | null {
  const edges = parts.flatMap((part) => (part.isHidden ? [] : (part.edges ?? [])));
  if (!edges.length) return null;
  const { left, top, right, bottom } = pixelsOf(edges.reduce(around), 0);
  const canvas = newCanvas(right - left, bottom - top);
  const pen = canvas.getContext('2d', { willReadFrequently: true })!;
  const pieces: Piece[] = [];
  for (const part of parts) {
    const { world } = part.parent!;
    part.list(pieces, { ...world, x: world.x - left, y: world.y - top }, 1, null);
  }
  drawPieces(pen, pieces);

  const { data, width } = pen.getImageData(0, 0, canvas.width, canvas.height);
  const ink: Box = { left: right, top: bottom, right: left, bottom: top };
  for (let pixel = 0; pixel < data.length / 4; pixel++) {
    if (data[4 * pixel + 3]! < clear) continue;
    const [x, y] = [left + (pixel % width), top + Math.floor(pixel / width)];
    ink.left = Math.min(ink.left, x);
    ink.top = Math.min(ink.top, y);
    ink.right = Math.max(ink.right, x + 1);
    ink.bottom = Math.max(ink.bottom, y + 1);
  }
  return ink.left < ink.right ? ink : null;
}
