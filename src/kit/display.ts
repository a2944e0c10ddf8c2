// Everything that can stand on the stage: where it lies, who holds it, how it is drawn, hit and listened to.
// Pictures and shapes (still.ts) are drawn; a Container (container.ts) holds others; a Clip (clip.ts) plays.

import { newCanvas, type Pen } from './canvas.ts';
import type { Container } from './container.ts';
import { back, combine, identity, type Matrix, matrixOf, type Placing, type Point, through } from './matrix.ts';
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

/** Soft light around all that is drawn. */
export interface Glow {
  colour: string;
  blur: number;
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
  glow: Glow | null = null;
  /** It is seen a little away from where it lies, on its way there. */
  coming: Placing | null = null;
  readonly id = ++displaysMade;
  /** From its own points to the canvas, as last drawn or asked for. */
  readonly world: Matrix = identity();
  private readonly local: Matrix = identity();
  private listening: Listening[] | null = null;

  /** Draws itself; `world` is up to date and `opacity` counts all that hold it. */
  abstract draw(pen: Pen, opacity: number): void;
  /** Whether it draws a pixel at a point given in the same space as `world`. */
  abstract covers(x: number, y: number, opacity: number): boolean;
  /** The rectangle that holds all it draws, in its own points. */
  abstract extent(): Bounds | null;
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
    return combine(parent, matrixOf(this.coming ?? this, this.local), this.world);
  }

  paint(pen: Pen, parent: Matrix, opacity: number) {
    if (!this.visible || this.opacity <= 0) return;
    this.placeIn(parent);
    if (this.glow) this.drawGlowing(pen, this.glow, opacity * this.opacity);
    else this.draw(pen, opacity * this.opacity);
  }

  private drawGlowing(pen: Pen, { colour, blur }: Glow, opacity: number) {
    const { a, b, c, d } = this.world;
    pen.save();
    pen.shadowColor = colour;
    pen.shadowBlur = blur * Math.max(Math.hypot(a, b), Math.hypot(c, d));
    this.draw(pen, opacity);
    pen.restore();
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
}

let ruler: Pen | null = null;
/** A pen for measuring and for trying single pixels. */
export function testPen(): Pen {
  ruler ??= newCanvas(1, 1).getContext('2d', { willReadFrequently: true })!;
  return ruler;
}
