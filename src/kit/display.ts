// Everything that can stand on the stage: where it lies, who holds it, how it is drawn, hit and listened to.
// Pictures, shapes and words (still.ts) are drawn; a Container (container.ts) holds others; a Clip (clip.ts) plays.

import { type Canvas, newCanvas, type Pen } from './canvas.ts';
import type { Container } from './container.ts';
import { back, combine, identity, type Matrix, matrixOf, type Placing, type Point, through } from './matrix.ts';
import type { Note } from './plan.ts';
import { safely } from './safely.ts';

/** x, y, width, height */
export type Bounds = readonly [number, number, number, number];

export interface StageEvent {
  /** The object that was pressed, hovered or ticked; listeners further up see the same one. */
  target: Display;
  /** Stage points. */
  x: number;
  y: number;
  /** Tells the fingers on the glass apart; the mouse is finger 0. */
  finger: number;
}

/** "press" and "click" go to the object under the finger and up through all that hold it; "move" and "release" to the
 * stage; "tick" to whoever listens, as long as it stands on the stage. "look" goes to the stage whenever it is about to be
 * drawn or felt for what lies under a finger: the last moment to put something right. */
export type EventName = 'press' | 'click' | 'move' | 'release' | 'over' | 'out' | 'tick' | 'look';
export type Listener = (event: StageEvent) => void;

interface Listening {
  event: EventName;
  listener: Listener;
  /** Rises with every listener added anywhere, so that tick listeners run in the order added. */
  since: number;
}

export interface Glow {
  colour: string;
  blur: number;
  x?: number;
  y?: number;
}

let listenersAdded = 0;
let displaysMade = 0;

export abstract class Display implements Placing {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  turn = 0;
  skewX = 0;
  skewY = 0;
  pivotX = 0;
  pivotY = 0;
  /** Kept as set; 0 or less draws nothing and cannot be hit. */
  opacity = 1;
  visible = true;
  /** What a press on it reports. */
  name = '';
  /** Which part of a figure it is. */
  role = '';
  /** Which other part carries it. */
  carrier = '';
  /** Closed to the pointer, it is passed over with all it holds. */
  open = true;
  /** The pointer shows a hand over it. */
  handy = false;
  parent: Container | null = null;
  /** Clips what is drawn, in the parent's points: null clips nothing, an empty outline everything. */
  mask: string | null = null;
  /** Takes presses in place of what is drawn. */
  hitArea: Display | null = null;
  /** From −1, black, to 1, white. */
  brightness = 0;
  glow: Glow | null = null;
  /** Drawn once and kept as a picture until something in it changes. */
  cached = false;
  /** It is seen a little away from where it lies, on its way there. */
  coming: Placing | null = null;
  /** Whoever leads it from outside shows it so far from where its timeline has it, in its parent's points. */
  awayX = 0;
  awayY = 0;
  /** What the one who leads it has to know about it. */
  note: Note | null = null;
  readonly id = ++displaysMade;
  /** From its own points to the canvas, as last drawn or asked for. */
  readonly world: Matrix = identity();
  private readonly local: Matrix = identity();
  private listening: Listening[] | null = null;
  private kept: Kept | null = null;

  /** Draws itself; `world` is up to date and `opacity` counts all that hold it. */
  abstract draw(pen: Pen, opacity: number): void;
  /** Whether it draws a pixel at a point given in the same space as `world`. */
  abstract covers(x: number, y: number, opacity: number): boolean;
  /** The rectangle that holds all it draws, in its own points. */
  abstract extent(): Bounds | null;
  /** Lists what differs whenever the picture of it differs. */
  abstract describe(into: unknown[]): void;
  /** Every picture that can be seen in it is unpacked. Those that are not will be, because somebody asked. */
  get isThere(): boolean {
    return true;
  }
  tick(_listening: Display[]) {}

  get scale() {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** Moves it to a place and, if told, to a size, and gives itself back. */
  at(x: number, y: number, scale?: number): this {
    this.x = x;
    this.y = y;
    if (scale !== undefined) this.scale = scale;
    return this;
  }

  leave() {
    this.parent?.remove(this);
  }

  get stage(): Container | null {
    let top: Display = this;
    while (top.parent) top = top.parent;
    return top.isStage ? (top as Container) : null;
  }
  get isStage() {
    return false;
  }

  placeIn(parent: Matrix): Matrix {
    const local = matrixOf(this.coming ?? this, this.local);
    local.x += this.awayX;
    local.y += this.awayY;
    return combine(parent, local, this.world);
  }

  paint(pen: Pen, parent: Matrix, opacity: number) {
    if (!this.visible || this.opacity <= 0) return;
    this.placeIn(parent);
    if (this.cached || this.glow || this.brightness) this.paintKept(pen, opacity * this.opacity);
    else this.draw(pen, opacity * this.opacity);
  }

  /** Its points to stage points. */
  toStage(x = 0, y = 0): Point {
    const m = this.stagePlace();
    return through(m, x, y);
  }

  /** Stage points to its own. */
  fromStage(x: number, y: number): Point {
    return back(this.stagePlace(), x, y) ?? { x: Number.NaN, y: Number.NaN };
  }

  /** Whether it draws a pixel at a stage point, whatever is open to the pointer and whatever holds or hides it. */
  touches(x: number, y: number): boolean {
    if (!this.visible || this.opacity <= 0) return false;
    this.stagePlace();
    return this.covers(x, y, this.opacity);
  }

  private stagePlace(): Matrix {
    const outer = this.parent && !this.parent.isStage ? this.parent.stagePlace() : identity();
    return this.placeIn(outer);
  }

  on(event: EventName, listener: Listener): () => void {
    const entry = { event, listener, since: ++listenersAdded };
    this.listening = [...(this.listening ?? []), entry];
    return () => {
      this.listening = this.listening?.filter((other) => other !== entry) ?? null;
    };
  }

  once(event: EventName, listener: Listener): () => void {
    const off = this.on(event, (told) => {
      off();
      listener(told);
    });
    return off;
  }

  /** Without a listener: takes off all that listen to this event. */
  off(event: EventName, listener?: Listener) {
    this.listening =
      this.listening?.filter((entry) => entry.event !== event || (listener && entry.listener !== listener)) ?? null;
  }

  listeners(event: EventName): readonly Listening[] {
    return this.listening?.filter((entry) => entry.event === event) ?? [];
  }

  protected get hasListeners() {
    return this.listening !== null && this.listening.length > 0;
  }

  hears(name: EventName, event: StageEvent) {
    for (const { listener } of this.listeners(name)) safely(() => listener(event));
  }

  /** Calls the listeners here and then those of all that hold it. */
  tell(name: EventName, event: StageEvent) {
    const path: Display[] = [];
    for (let at: Display | null = this; at; at = at.parent) path.push(at);
    for (const display of path) display.hears(name, event);
  }

  describePlace(into: unknown[]) {
    into.push(this.id, this.visible ? this.opacity : 0, this.brightness, this.mask);
    const { x, y, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY } = this.coming ?? this;
    into.push(x + this.awayX, y + this.awayY, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY);
  }

  private paintKept(pen: Pen, opacity: number) {
    const extent = this.extent();
    if (!extent) return;
    const { a, b, c, d } = this.world;
    const sharpness = Math.max(Math.hypot(a, b), Math.hypot(c, d));
    const looks: unknown[] = [sharpness, this.brightness];
    this.describe(looks);
    if (!this.kept || !same(this.kept.looks, looks)) this.kept = keep(this, extent, sharpness, looks);
    const { canvas, x, y } = this.kept;
    pen.save();
    pen.setTransform(a, b, c, d, this.world.x, this.world.y);
    pen.globalAlpha = Math.min(1, opacity);
    if (this.glow) {
      pen.shadowColor = this.glow.colour;
      pen.shadowBlur = this.glow.blur * sharpness;
      pen.shadowOffsetX = (this.glow.x ?? 0) * sharpness;
      pen.shadowOffsetY = (this.glow.y ?? 0) * sharpness;
    }
    pen.drawImage(canvas, x, y, canvas.width / sharpness, canvas.height / sharpness);
    pen.restore();
  }
}

interface Kept {
  canvas: Canvas;
  x: number;
  y: number;
  looks: unknown[];
}

const same = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((value, index) => value === other[index]);

function keep(display: Display, [x, y, width, height]: Bounds, sharpness: number, looks: unknown[]): Kept {
  const canvas = newCanvas(width * sharpness, height * sharpness);
  const pen = canvas.getContext('2d')!;
  const { a, b, c, d, x: worldX, y: worldY } = display.world;
  const drawAt = (matrix: Matrix) => Object.assign(display.world, matrix);
  drawAt({ a: sharpness, b: 0, c: 0, d: sharpness, x: -x * sharpness, y: -y * sharpness });
  display.draw(pen, 1);
  drawAt({ a, b, c, d, x: worldX, y: worldY });
  if (display.brightness) {
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.globalAlpha = Math.min(1, Math.abs(display.brightness));
    pen.globalCompositeOperation = 'source-atop';
    pen.fillStyle = display.brightness > 0 ? '#fff' : '#000';
    pen.fillRect(0, 0, canvas.width, canvas.height);
  }
  return { canvas, x, y, looks };
}

let ruler: Pen | null = null;
/** A pen for measuring and for trying single pixels. */
export function testPen(): Pen {
  ruler ??= newCanvas(1, 1).getContext('2d', { willReadFrequently: true })!;
  return ruler;
}
