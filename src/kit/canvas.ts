// The two things the kit asks of the place it runs in: an empty canvas and an outline made from SVG path text.
// A browser has both; elsewhere a canvas package is handed in once, before anything is drawn:
//
//   drawWith({ canvas: createCanvas, outline: (path) => new Path2D(path) });
//
// What shall still be on a canvas in the next picture is drawn on a Sheet: that knows whether it was lost.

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

/** A phone may empty a canvas while its page is away, and tell nobody. So after so many milliseconds in which nobody looked at
 * it, it counts as emptied. */
const pause = 1000;

let sheets = 0;

/** A canvas that keeps what is drawn on it from one picture to the next, or loses it. */
export class Sheet {
  readonly canvas: Canvas;
  readonly pen: Pen;
  /** The pen is marked with it, in a setting that nothing here needs. A pen forgets all settings when its canvas is emptied,
   * because it is resized or lost, and has another mark when somebody else has drawn with it. */
  private readonly mark = 1000 + ++sheets;
  private lately = performance.now();

  constructor(canvas: Canvas) {
    this.canvas = canvas;
    this.pen = canvas.getContext('2d')!;
    this.pen.miterLimit = this.mark;
  }

  /** Whether all that was drawn on it may be gone: to be asked once in each picture. */
  wasEmptied(): boolean {
    const now = performance.now();
    const emptied = this.pen.miterLimit !== this.mark || now > this.lately + pause;
    this.pen.miterLimit = this.mark;
    this.lately = now;
    return emptied;
  }
}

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
