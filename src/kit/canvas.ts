// The two things the kit asks of the place it runs in: an empty canvas and an outline made from SVG path text.
// A browser has both; elsewhere a canvas package is handed in once, before anything is drawn:
//
//   drawWith({ canvas: createCanvas, outline: (path) => new Path2D(path) });

import type { Packed } from './pictures.ts';

export type Canvas = HTMLCanvasElement;
export type Pen = CanvasRenderingContext2D;
/** Anything that can be drawn as a picture, at once or as soon as it is unpacked (pictures.ts). */
export type Image = { width: number; height: number } & (CanvasImageSource | Packed);

export interface Drawing {
  canvas(width: number, height: number): Canvas;
  outline(path: string): Path2D;
}

let drawing: Drawing = {
  canvas: (width, height) => Object.assign(document.createElement('canvas'), { width, height }),
  outline: (path) => new Path2D(path),
};

export function drawWith(other: Drawing) {
  drawing = other;
}

export const newCanvas = (width: number, height: number) =>
  drawing.canvas(Math.max(1, Math.ceil(width)), Math.max(1, Math.ceil(height)));

const outlines = new Map<string, Path2D>();

/** The outline of an SVG path, made once. */
export function outline(path: string): Path2D {
  let found = outlines.get(path);
  if (!found) {
    found = drawing.outline(path);
    outlines.set(path, found);
  }
  return found;
}
