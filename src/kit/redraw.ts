// What stands still is drawn once. The canvas keeps its last picture, and a new one is drawn only through windows: boxes
// around all that has changed since then (others call them dirty rectangles).
//
//   const redraw = new Redraw(canvas);
//   redraw.show(pieces);    // all of it
//   redraw.show(pieces);    // nothing, unless a piece has moved, changed, come or gone
//
// What has stood still at the back for half a second becomes one picture, the backdrop, and is drawn as such in every window.

import { areaOf, around, type Box, common, edgesOf, pixelsOf, touch, within } from './boxes.ts';
import { type Canvas, newCanvas, type Pen, Sheet } from './canvas.ts';
import type { Bounds, Matrix } from './matrix.ts';
import { pathExtent } from './path.ts';
import { type Drawn, drawPieces, looksOf, type Piece, sameLooks } from './pieces.ts';

/** A piece as it is on the canvas. One that changes becomes another. */
interface Shown {
  piece: Piece;
  looks: readonly unknown[];
  /** All pixels that it can touch. */
  box: Box;
  /** The same if no mask hid any of it, and all that its masks let through. */
  uncut: Box;
  /** Counted from the back. */
  place: number;
  /** The picture in which it first looked so. */
  since: number;
}

/** Counted in pictures drawn: so long a piece has to stand still before it joins the backdrop, and so often that is made. */
const stillness = 12;

export class Redraw {
  private readonly sheet: Sheet;
  private shown: Shown[] = [];
  private backdrop: Sheet | null = null;
  /** What the backdrop shows. */
  private behind: readonly Shown[] = [];
  private drawn = 0;

  constructor(canvas: Canvas) {
    this.sheet = new Sheet(canvas);
  }

  private get pen(): Pen {
    return this.sheet.pen;
  }

  /** Makes the canvas look as if all these pieces, from back to front, had been drawn on it anew. */
  show(pieces: readonly Piece[]) {
    const { width, height } = this.pen.canvas;
    const whole: Box = { left: 0, top: 0, right: width, bottom: height };
    const windows = new Windows(whole);
    if (this.sheet.wasEmptied() || this.backdrop?.wasEmptied()) {
      this.shown = [];
      this.backdrop = null;
      this.behind = [];
      windows.open(whole);
    }
    this.compare(pieces, whole, windows);
    if (!windows.boxes.length) return;
    const frail = this.inFront.filter((it) => isFrail(it, this.pen.canvas));
    while (frail.some((it) => windows.reachAround(it)));
    if (++this.drawn % stillness === 0) this.renewBackdrop(width, height);
    for (const window of windows.boxes) this.draw(window);
  }

  /** Opens a window wherever the pieces differ from those that are shown, and takes them for shown. */
  private compare(pieces: readonly Piece[], whole: Box, windows: Windows) {
    const before = new Map<Drawn, Shown>(this.shown.map((it) => [it.piece.of, it]));
    this.shown = [];
    /** Of all that are as before, each has to lie over the one that it lay over. */
    let highest = -1;
    for (const piece of pieces) {
      const looks = looksOf(piece);
      let it = before.get(piece.of);
      if (it && it.place > highest && sameLooks(it.looks, looks)) {
        highest = it.place;
        before.delete(piece.of);
        it.piece = piece;
      } else {
        it = { piece, looks, ...boxesOf(piece, whole), place: 0, since: this.drawn };
        if (!areaOf(it.box)) continue;
        windows.open(it.box);
      }
      this.shown.push(it);
    }
    for (const { box } of before.values()) windows.open(box);
    this.shown.forEach((it, place) => {
      it.place = place;
    });
  }

  /** Whether the backdrop still looks like the pieces at the back. */
  private get holds() {
    return this.behind.every((it, place) => it === this.shown[place]);
  }

  /** All that lies in front of the backdrop. */
  private get inFront() {
    return this.holds ? this.shown.slice(this.behind.length) : this.shown;
  }

  private renewBackdrop(width: number, height: number) {
    const moving = this.shown.findIndex(({ since }) => since > this.drawn - stillness);
    const still = moving < 0 ? this.shown : this.shown.slice(0, moving);
    const goesOn = this.holds;
    if (still.length === 0 || (goesOn && still.length <= this.behind.length)) return;
    this.backdrop ??= new Sheet(newCanvas(width, height));
    const { pen } = this.backdrop;
    if (!goesOn) empty(pen, { left: 0, top: 0, right: width, bottom: height });
    drawPieces(pen, piecesOf(goesOn ? still.slice(this.behind.length) : still));
    this.behind = still;
  }

  private draw(window: Box) {
    const { pen, holds } = this;
    empty(pen, window);
    if (holds && this.behind.length) drawThrough(pen, [window], () => pen.drawImage(this.backdrop!.canvas, 0, 0));
    let together: Piece[] = [];
    const drawTogether = () => {
      if (together.length) drawThrough(pen, [window], () => drawPieces(pen, together));
      together = [];
    };
    for (const { piece, box, uncut } of this.inFront) {
      if (!touch(box, window)) continue;
      if (within(uncut, window) || (piece.of.straight && !piece.mask)) together.push(piece);
      else {
        drawTogether();
        drawThrough(pen, [window, ...cornersOf(uncut, pen.canvas)], () => drawPieces(pen, [piece]));
      }
    }
    drawTogether();
  }
}

function drawThrough(pen: Pen, openings: readonly Box[], draw: () => void) {
  pen.save();
  pen.setTransform(1, 0, 0, 1, 0, 0);
  pen.globalAlpha = 1;
  pen.beginPath();
  for (const { left, top, right, bottom } of openings) pen.rect(left, top, right - left, bottom - top);
  pen.clip();
  draw();
  pen.restore();
}

/** Slanting edges are smoothed a little otherwise if the opening through which they are drawn ends before they do, and that
 * would flicker. So a piece that a window may cut has openings in the corners of its box, too. It draws nothing there, unless
 * they are corners of the canvas as well. */
function cornersOf({ left, top, right, bottom }: Box, { width, height }: Canvas): Box[] {
  const corners: Box[] = [];
  for (const x of [left, right - 1]) {
    for (const y of [top, bottom - 1]) {
      const ofCanvas = (x === 0 || x === width - 1) && (y === 0 || y === height - 1);
      if (!ofCanvas) corners.push({ left: x, top: y, right: x + 1, bottom: y + 1 });
    }
  }
  return corners;
}

/** In pixels: how much smoothing differs can be seen on smaller pieces. */
const tiny = 1400;
/** Slanting, and masked, tiny or along a whole side of the canvas: its edges differ plainly if any of it is cut off. */
const isFrail = ({ piece: { of, mask }, uncut }: Shown, canvas: Canvas) =>
  !of.straight && (!!mask || areaOf(uncut) < tiny || cornersOf(uncut, canvas).length < 3);

class Windows {
  readonly boxes: Box[] = [];
  private readonly whole: Box;

  constructor(whole: Box) {
    this.whole = whole;
  }

  /** Two windows become one if that adds few pixels, and all of them the whole canvas if they cover most of it. */
  open(box: Box) {
    const [area, all] = [areaOf(box), areaOf(this.whole)];
    if (!area) return;
    const near = this.boxes.findIndex((other) => areaOf(around(other, box)) <= (areaOf(other) + area) * 1.3 + all / 75);
    if (near >= 0) this.open(around(box, this.boxes.splice(near, 1)[0]!));
    else this.boxes.push(box);
    if (this.boxes.reduce((sum, other) => sum + areaOf(other), 0) > all * 0.85)
      this.boxes.splice(0, Infinity, this.whole);
  }

  /** Lets each window that shows some of it show it whole. Tells whether one had to become wider. */
  reachAround({ box, uncut }: Shown): boolean {
    const cutting = this.boxes.findIndex((window) => touch(box, window) && !within(uncut, window));
    if (cutting < 0) return false;
    this.open(around(this.boxes.splice(cutting, 1)[0]!, uncut));
    return true;
  }
}

const piecesOf = (shown: readonly Shown[]) => shown.map(({ piece }) => piece);

function empty(pen: Pen, { left, top, right, bottom }: Box) {
  pen.setTransform(1, 0, 0, 1, 0, 0);
  pen.globalAlpha = 1;
  pen.clearRect(left, top, right - left, bottom - top);
}

function boxesOf({ of, mask }: Piece, whole: Box): Pick<Shown, 'box' | 'uncut'> {
  const boxAround = (extent: Bounds | null, world: Matrix, margin: number) =>
    extent ? common(whole, pixelsOf(edgesOf(extent, world), margin)) : nowhere;
  let box = boxAround(of.extent(), of.world, 1 + of.halo);
  let uncut = box;
  for (let at = mask; at; at = at.within) {
    const seen = boxAround(pathExtent(at.path), at.world, 1);
    box = common(box, seen);
    uncut = around(uncut, seen);
  }
  return { box, uncut };
}

const nowhere: Box = { left: 0, top: 0, right: 0, bottom: 0 };
