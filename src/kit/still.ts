// What is drawn and never plays: pictures, vector shapes and words.

import { boundsOf } from './boxes.ts';
import { type Image, outline, type Pen } from './canvas.ts';
import { Display, testPen } from './display.ts';
import { type Bounds, back, growth, type Matrix } from './matrix.ts';
import { pathExtent } from './path.ts';
import { Packed } from './pictures.ts';
import type { Drawn, Masking, Piece } from './pieces.ts';

/** A colour, or a gradient between two points (or, with radii, two circles) of the shape's own space. */
export type Paint = string | Gradient;
export interface Gradient {
  from: readonly [x: number, y: number, radius?: number];
  to: readonly [x: number, y: number, radius?: number];
  stops: readonly (readonly [offset: number, colour: string])[];
}

export interface Outline {
  /** SVG path text. */
  path: string;
  fill?: Paint;
  line?: Paint;
  /** Width of the line. */
  width?: number;
  opacity?: number;
  x?: number;
  y?: number;
}

export interface Writing {
  words: string;
  /** As in CSS: '24px Pacifico'. */
  font: string;
  colour: string;
  lineHeight?: number;
}

/** A pixel counts as drawn from 2 of 255 on, so that hit areas which nobody sees can be pressed. */
const leastInk = 2;

/** Draws one pixel of a display and tells whether there is ink on it. */
function inked(world: Matrix, x: number, y: number, draw: (pen: Pen) => void): boolean {
  const pen = testPen();
  const before = { ...world };
  world.x -= x;
  world.y -= y;
  pen.setTransform(1, 0, 0, 1, 0, 0);
  pen.clearRect(0, 0, 1, 1);
  draw(pen);
  Object.assign(world, before);
  return pen.getImageData(0, 0, 1, 1).data[3]! >= leastInk;
}

const holds = ([left, top, width, height]: Bounds, world: Matrix, x: number, y: number, margin = 0) => {
  const point = back(world, x, y);
  return (
    point !== null &&
    point.x >= left - margin &&
    point.y >= top - margin &&
    point.x <= left + width + margin &&
    point.y <= top + height + margin
  );
};

const isUpright = ({ b, c }: Matrix) => b === 0 && c === 0;

abstract class Still extends Display implements Drawn {
  abstract draw(pen: Pen, opacity: number): void;
  abstract describe(into: unknown[]): void;

  get halo() {
    return 0;
  }

  get straight() {
    return false;
  }

  listParts(pieces: Piece[], opacity: number, mask: Masking | null) {
    pieces.push({ of: this, opacity, mask });
  }
}

export class Picture extends Still {
  readonly image: Image | null;
  readonly symbol: string;

  /** A picture whose file did not load is nothing: it draws nothing and is never hit. */
  constructor(image: Image | null, symbol = '') {
    super();
    this.image = image;
    this.symbol = symbol;
  }

  override get isThere() {
    return !(this.image instanceof Packed) || this.image.isThere;
  }

  override get straight() {
    return isUpright(this.world);
  }

  private get source() {
    return this.image instanceof Packed ? this.image.unpacked : this.image;
  }

  draw(pen: Pen, opacity: number) {
    const { source } = this;
    if (!source) return;
    const { a, b, c, d, x, y } = this.world;
    pen.setTransform(a, b, c, d, x, y);
    pen.globalAlpha = Math.min(1, opacity);
    pen.drawImage(source, 0, 0);
  }

  covers(x: number, y: number, opacity: number) {
    const extent = this.extent();
    return !!extent && holds(extent, this.world, x, y) && inked(this.world, x, y, (pen) => this.draw(pen, opacity));
  }

  extent(): Bounds | null {
    return this.image && [0, 0, this.image.width, this.image.height];
  }

  describe(into: unknown[]) {
    into.push(this.source);
  }
}

/** What is asked for in every picture, and always the same, is found out once. */
function remembered<T>(findOut: (outlines: readonly Outline[]) => T) {
  const known = new WeakMap<readonly Outline[], T>();
  return (outlines: readonly Outline[]): T => {
    let answer = known.get(outlines);
    if (answer === undefined) {
      answer = findOut(outlines);
      known.set(outlines, answer);
    }
    return answer;
  };
}

/** Nothing but filled boxes, as hit areas and veils are. */
const areBoxes = remembered((outlines) =>
  outlines.every(({ path, line }) => !line && /^M[-\d., ]+h[-\d.]+v[-\d.]+h[-\d.]+z$/i.test(path)),
);

const extentOf = remembered((outlines) =>
  boundsOf(
    outlines.flatMap(({ path, line, width = line ? 1 : 0, x = 0, y = 0 }) => {
      const extent = pathExtent(path);
      if (!extent) return [];
      const [left, top] = [extent[0] + x, extent[1] + y];
      const [right, bottom] = [left + extent[2], top + extent[3]];
      const more = width / 2;
      return { left: left - more, top: top - more, right: right + more, bottom: bottom + more };
    }),
  ),
);

export class Shape extends Still {
  outlines: readonly Outline[];

  constructor(outlines: readonly Outline[]) {
    super();
    this.outlines = outlines;
  }

  override get straight() {
    return isUpright(this.world) && areBoxes(this.outlines);
  }

  draw(pen: Pen, opacity: number) {
    for (const part of this.outlines) {
      const { a, b, c, d, x, y } = this.world;
      const { x: dx = 0, y: dy = 0 } = part;
      pen.setTransform(a, b, c, d, x + a * dx + c * dy, y + b * dx + d * dy);
      pen.globalAlpha = Math.min(1, opacity * (part.opacity ?? 1));
      const path = outline(part.path);
      if (part.fill) {
        pen.fillStyle = ink(pen, part.fill);
        pen.fill(path);
      }
      if (part.line) {
        pen.strokeStyle = ink(pen, part.line);
        pen.lineWidth = part.width ?? 1;
        pen.lineJoin = 'round';
        pen.lineCap = 'round';
        pen.stroke(path);
      }
    }
  }

  /** Twice the ink: a hit area may be filled as thinly as 0.004, half of what a pixel can show. */
  covers(x: number, y: number, opacity: number) {
    const extent = this.extent();
    return (
      !!extent && holds(extent, this.world, x, y, 2) && inked(this.world, x, y, (pen) => this.draw(pen, opacity * 2))
    );
  }

  extent(): Bounds | null {
    return extentOf(this.outlines);
  }

  describe(into: unknown[]) {
    into.push(this.outlines);
  }
}

export class Words extends Still {
  writing: Writing;

  constructor(writing: Writing) {
    super();
    this.writing = writing;
  }

  /** Letters may swing out of their line. */
  override get halo() {
    return this.extent()[3] * growth(this.world);
  }

  private get lines() {
    return this.writing.words.split('\n');
  }

  draw(pen: Pen, opacity: number) {
    const { a, b, c, d, x, y } = this.world;
    const { font, colour, lineHeight = 0 } = this.writing;
    pen.setTransform(a, b, c, d, x, y);
    pen.globalAlpha = Math.min(1, opacity);
    pen.font = font;
    pen.fillStyle = colour;
    pen.textBaseline = 'top';
    this.lines.forEach((line, row) => {
      pen.fillText(line, 0, row * lineHeight);
    });
  }

  /** A finger hits the box of the words, not only their strokes. */
  covers(x: number, y: number) {
    return holds(this.extent(), this.world, x, y);
  }

  extent(): Bounds {
    const pen = testPen();
    const { font, lineHeight = 0 } = this.writing;
    pen.font = font;
    const width = Math.max(...this.lines.map((line) => pen.measureText(line).width));
    const height =
      (this.lines.length - 1) * lineHeight + (Number.parseFloat(/[\d.]+px/.exec(font)?.[0] ?? '') || 10) * 1.3;
    return [0, 0, width, height];
  }

  describe(into: unknown[]) {
    into.push(...Object.values(this.writing));
  }
}

function ink(pen: Pen, paint: Paint): string | CanvasGradient {
  if (typeof paint === 'string') return paint;
  const { from, to, stops } = paint;
  const gradient =
    to[2] === undefined
      ? pen.createLinearGradient(from[0], from[1], to[0], to[1])
      : pen.createRadialGradient(from[0], from[1], from[2] ?? 0, to[0], to[1], to[2]);
  for (const [offset, colour] of stops) gradient.addColorStop(offset, colour);
  return gradient;
}
