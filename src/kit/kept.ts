// A display as a single picture, drawn anew only when something in it changes. Only as a whole can it glow, or be brighter:
//
//   leaf.cached = true;
//   leaf.brightness = -0.2;
//   leaf.glow = { colour: '#fff', blur: 10 };

import { type Canvas, newCanvas, type Pen } from './canvas.ts';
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
  readonly glow: Glow | null;
  readonly brightness: number;
  extent(): Bounds | null;
  listParts(pieces: Piece[], opacity: number, mask: Masking | null): void;
}

interface Picture {
  canvas: Canvas;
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

  /** How many pixels of the picture make a point. */
  private get sharpness() {
    return growth(this.world);
  }

  extent() {
    return this.display.extent();
  }

  get halo() {
    const { glow } = this.display;
    return glow ? (1.5 * glow.blur + Math.max(Math.abs(glow.x ?? 0), Math.abs(glow.y ?? 0))) * this.sharpness : 0;
  }

  get straight() {
    return false;
  }

  describe(into: unknown[]) {
    const { picture } = this;
    const { glow } = this.display;
    into.push(picture?.canvas, picture?.x, picture?.y, glow?.colour, glow?.blur, glow?.x, glow?.y);
  }

  draw(pen: Pen, opacity: number) {
    if (!this.picture) return;
    const { canvas, x, y } = this.picture;
    const { world, sharpness } = this;
    const { glow } = this.display;
    pen.save();
    pen.setTransform(world.a, world.b, world.c, world.d, world.x, world.y);
    pen.globalAlpha = Math.min(1, opacity);
    if (glow) {
      pen.shadowColor = glow.colour;
      pen.shadowBlur = glow.blur * sharpness;
      pen.shadowOffsetX = (glow.x ?? 0) * sharpness;
      pen.shadowOffsetY = (glow.y ?? 0) * sharpness;
    }
    pen.drawImage(canvas, x, y, canvas.width / sharpness, canvas.height / sharpness);
    pen.restore();
  }

  /** Looks whether something in it has changed: once, before it is described and drawn. */
  renew() {
    const { display, world, sharpness } = this;
    const extent = display.extent();
    if (!extent) {
      this.picture = null;
      return;
    }
    const [x, y, width, height] = extent;
    const { brightness } = display;
    const place = { ...world };
    Object.assign(world, { a: sharpness, b: 0, c: 0, d: sharpness, x: -x * sharpness, y: -y * sharpness });
    const pieces: Piece[] = [];
    display.listParts(pieces, 1, null);
    const looks = [brightness, width, height, ...pieces.flatMap(looksOf)];
    let canvas = this.picture?.canvas;
    if (!canvas || !sameLooks(this.picture!.looks, looks)) {
      canvas = newCanvas(width * sharpness, height * sharpness);
      const pen = canvas.getContext('2d')!;
      drawPieces(pen, pieces);
      if (brightness) brighten(pen, brightness);
    }
    Object.assign(world, place);
    this.picture = { canvas, looks, x, y };
  }
}

function brighten(pen: Pen, brightness: number) {
  pen.setTransform(1, 0, 0, 1, 0, 0);
  pen.globalAlpha = Math.min(1, Math.abs(brightness));
  pen.globalCompositeOperation = 'source-atop';
  pen.fillStyle = brightness > 0 ? '#fff' : '#000';
  pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
}
