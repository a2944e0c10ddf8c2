// Everything that can stand on the stage: where it lies, who holds it, how it is drawn, hit and listened to.
// Pictures, shapes and words (still.ts) are drawn; a Container (container.ts) holds others; a Clip (clip.ts) plays.

import { type Box, edgesOf } from './boxes.ts';
import { newCanvas, type Pen } from './canvas.ts';
import type { Container } from './container.ts';
import { type Glow, Kept } from './kept.ts';
import {
  type Bounds,
  back,
  combine,
  identity,
  type Matrix,
  matrixOf,
  type Placing,
  type Point,
  through,
} from './matrix.ts';
import type { Masking, Piece } from './pieces.ts';
import { safely } from './safely.ts';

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
type Listener = (event: StageEvent) => void;

interface Listening {
  event: EventName;
  listener: Listener;
  /** Rises with every listener added anywhere, so that tick listeners run in the order added. */
  since: number;
}

/** What a layer tells whoever leads it from outside. The kit knows no game: whoever uses it says what belongs here. */
// biome-ignore lint/suspicious/noEmptyInterface: filled in by the game
export interface Note {}

/** Where something is, and by how much its lower edge is wider than drawn, like the hem of a skirt that is spread: 0.5 is half as
 * wide again. No flat transform can do that (kept.ts). */
export interface Spreading extends Placing {
  flare: number;
}

let listenersAdded = 0;
let displaysMade = 0;

export abstract class Display implements Spreading {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  turn = 0;
  skewX = 0;
  skewY = 0;
  pivotX = 0;
  pivotY = 0;
  flare = 0;
  /** Above that line, in its own points, it stays as wide as it is. */
  flaresFrom = 0;
  /** Kept as set; 0 or less draws nothing and cannot be hit. */
  opacity = 1;
  visible = true;
  /** What a press on it reports. */
  name = '';
  /** Which part of a figure it is. */
  role = '';
  /** Which other part carries it. */
  carrier = '';
  /** Whether it is interactive. If not, as a layer says with `closed`, the pointer passes over it and all it holds. Whether what
   * it holds is interactive, too, a container says with `childrenOpen`, and a plan with `whole`. */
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
  /** Drawn once and kept as a picture until something in it changes; if told, with so many pixels to a point. */
  cached: boolean | number = false;
  /** It is seen a little away from where it lies, on its way there (flow.ts). */
  coming: Spreading | null = null;
  /** Whoever leads it from outside shows it there, whatever way it is on. */
  shownAt: Spreading | null = null;
  /** Whoever leads it from outside shows it so far from where its timeline has it, in its parent's points. */
  awayX = 0;
  awayY = 0;
  /** Whoever takes it brings it nearer: it is seen so many times as large, about its middle. */
  nearer = 1;
  /** What the one who leads it has to know about it. */
  note: Note | null = null;
  readonly id = ++displaysMade;
  /** From its own points to the canvas, as last drawn or asked for. */
  readonly world: Matrix = identity();
  private readonly local: Matrix = identity();
  private listening: Listening[] | null = null;
  private kept: Kept | null = null;

  /** Adds all that is drawn in it to a list, back to front; `world` is up to date and `opacity` counts all that hold it. */
  abstract listParts(pieces: Piece[], opacity: number, mask: Masking | null): void;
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

  get seenPlace(): Spreading {
    return this.shownAt ?? this.coming ?? this;
  }

  /** Where it is seen, in its parent's points; written over when somebody asks again. */
  get seenAt(): Matrix {
    const at = matrixOf(this.seenPlace, this.local);
    if (this.nearer !== 1) this.grow(at);
    at.x += this.awayX;
    at.y += this.awayY;
    return at;
  }

  private grow(at: Matrix) {
    const { nearer } = this;
    const { x, y } = this.middle ?? { x: 0, y: 0 };
    const middle = through(at, x, y);
    at.a *= nearer;
    at.b *= nearer;
    at.c *= nearer;
    at.d *= nearer;
    at.x = middle.x + (at.x - middle.x) * nearer;
    at.y = middle.y + (at.y - middle.y) * nearer;
  }

  get seenFlare(): number {
    return this.seenPlace.flare;
  }

  /** Nothing of it is drawn or hit. */
  get isHidden(): boolean {
    return !this.visible || this.opacity <= 0;
  }

  /** It stands on the stage, and neither it nor whatever holds it is hidden. */
  get isShown(): boolean {
    return !this.isHidden && (this.parent?.isShown ?? this.isStage);
  }

  placeIn(parent: Matrix): Matrix {
    return combine(parent, this.seenAt, this.world);
  }

  /** Adds what can be seen of it to a list. */
  list(pieces: Piece[], parent: Matrix, opacity: number, mask: Masking | null) {
    if (this.isHidden) return;
    this.placeIn(parent);
    const seen = opacity * this.opacity;
    if (this.cached || this.glow || this.brightness || this.seenFlare) {
      this.kept ??= new Kept(this);
      this.kept.renew();
      pieces.push({ of: this.kept, opacity: seen, mask });
    } else this.listParts(pieces, seen, mask);
  }

  /** The edges of all it draws, in stage points. */
  get edges(): Box | null {
    const extent = this.extent();
    return extent && edgesOf(extent, this.stagePlace());
  }

  /** The middle of all it draws, in its own points. */
  get middle(): Point | null {
    const extent = this.extent();
    return extent && { x: extent[0] + extent[2] / 2, y: extent[1] + extent[3] / 2 };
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
    if (this.isHidden) return false;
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
