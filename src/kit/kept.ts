// A display as a single picture, drawn anew only when something in it changes. Only as a whole can it glow, be brighter, or spread:
//
//   leaf.cached = true;
//   rainbow.cached = 4;      // with 4 pixels to a point, however large it is seen
//   leaf.brightness = -0.2;
//   leaf.glow = { colour: '#fff', blur: 10 };
//   skirt.flare = 0.3;

import { between } from './between.ts';
import { type Canvas, newCanvas, type Pen, Sheet } from './canvas.ts';
import { type Bounds, growth, type Matrix } from './matrix.ts';
import { type Drawn, drawPieces, looksOf, type Masking, type Piece, sameLooks } from './pieces.ts';

export interface Glow {
  colour: string;
  blur: number;
  x?: number;
  y?: number;
}

/** A display, by what makes its picture. */
interface Whole {
  readonly world: Matrix;
  readonly cached: boolean | number;
  readonly glow: Glow | null;
  readonly brightness: number;
  readonly seenFlare: number;
  readonly flaresFrom: number;
  extent(): Bounds | null;
  listParts(pieces: Piece[], opacity: number, mask: Masking | null): void;
}

interface Picture {
  sheet: Sheet;
  looks: readonly unknown[];
  /** Where its corner lies now: all that is in the picture may move together. */
  x: number;
  y: number;
}

export class Kept implements Drawn {
  readonly world: Matrix;
  private readonly display: Whole;
  private picture: Picture | null = null;

  constructor(display: Whole) {
    this.display = display;
    this.world = display.world;
  }

  /** How many pixels of the stage make a point. */
  private get size() {
    // Whatever turns would be drawn anew for the last digit.
    return Math.round(growth(this.world) * 1000) / 1000;
  }

  /** How many pixels of the picture make a point. */
  private get sharpness() {
    const { cached } = this.display;
    return typeof cached === 'number' ? cached : this.size;
  }

  extent(): Bounds | null {
    const extent = this.display.extent();
    const { seenFlare } = this.display;
    if (!extent || !seenFlare) return extent;
    const [x, y, width, height] = extent;
    const wider = 1 + Math.max(0, seenFlare);
    return [x * wider, y, width * wider, height];
  }

  get halo() {
    const { glow } = this.display;
    return glow ? (1.5 * glow.blur + Math.max(Math.abs(glow.x ?? 0), Math.abs(glow.y ?? 0))) * this.size : 0;
  }

  get straight() {
    return false;
  }

  describe(into: unknown[]) {
    const { picture } = this;
    const { glow } = this.display;
    into.push(picture?.sheet, picture?.x, picture?.y, glow?.colour, glow?.blur, glow?.x, glow?.y);
  }

  draw(pen: Pen, opacity: number) {
    if (!this.picture) return;
    const { x, y } = this.picture;
    const { canvas } = this.picture.sheet;
    const { world, sharpness, size } = this;
    const { glow } = this.display;
    pen.save();
    pen.setTransform(world.a, world.b, world.c, world.d, world.x, world.y);
    pen.globalAlpha = Math.min(1, opacity);
    if (glow) {
      pen.shadowColor = glow.colour;
      pen.shadowBlur = glow.blur * size;
      pen.shadowOffsetX = (glow.x ?? 0) * size;
      pen.shadowOffsetY = (glow.y ?? 0) * size;
    }
    pen.drawImage(canvas, x, y, canvas.width / sharpness, canvas.height / sharpness);
    pen.restore();
  }

  /** Looks whether something in it has changed: once, before it is described and drawn. */
  renew() {
    const { display, world, sharpness } = this;
    const extent = this.extent();
    if (!extent) {
      this.picture = null;
      return;
    }
    const [x, y, width, height] = extent;
    const { brightness, seenFlare, flaresFrom } = display;
    const place = { ...world };
    Object.assign(world, { a: sharpness, b: 0, c: 0, d: sharpness, x: -x * sharpness, y: -y * sharpness });
    const pieces: Piece[] = [];
    display.listParts(pieces, 1, null);
    const looks = [brightness, seenFlare, width, height, ...pieces.flatMap(looksOf)];
    let sheet = this.picture?.sheet;
    if (!sheet || sheet.wasEmptied() || !sameLooks(this.picture!.looks, looks)) {
      let canvas = newCanvas(width * sharpness, height * sharpness);
      const pen = canvas.getContext('2d')!;
      drawPieces(pen, pieces);
      if (brightness) brighten(pen, brightness);
      if (seenFlare) canvas = spread(canvas, seenFlare, -x * sharpness, (flaresFrom - y) * sharpness);
      sheet = new Sheet(canvas);
    }
    Object.assign(world, place);
    this.picture = { sheet, looks, x, y };
  }
}

/** The same picture, row by row wider about its `middle`, from some row down to the last. */
function spread(canvas: Canvas, by: number, middle: number, from: number): Canvas {
  const { width, height } = canvas;
  const wide = newCanvas(width, height);
  const pen = wide.getContext('2d')!;
  const first = between(0, Math.floor(from), height);
  if (first > 0) pen.drawImage(canvas, 0, 0, width, first, 0, 0, width, first);
  for (let row = first; row < height; row++) {
    const wider = 1 + (by * (row - first)) / (height - first);
    pen.drawImage(canvas, 0, row, width, 1, middle * (1 - wider), row, width * wider, 1);
  }
  return wide;
}

function brighten(pen: Pen, brightness: number) {
  pen.setTransform(1, 0, 0, 1, 0, 0);
  pen.globalAlpha = Math.min(1, Math.abs(brightness));
  pen.globalCompositeOperation = 'source-atop';
  pen.fillStyle = brightness > 0 ? '#fff' : '#000';
  pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
}
