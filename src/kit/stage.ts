// The stage: a canvas with everything on it, 24 ticks a second, and the fingers on the glass.
//
//   const stage = new Stage(canvas, 800, 480);
//   stage.add(symbols.build('Welcome'));
//   stage.press(0, 400, 240);   // finger 0 comes down in the middle
//   stage.step();               // one tick of everything on it
//   stage.render();
//
//   display.ts            whatever can stand on it: still.ts has pictures, shapes and words, container.ts what holds
//                         others, clip.ts what plays
//   plan.ts, symbols.ts   how a clip is written down, and found by its name
//   flow.ts               how one pose becomes the next
//   redraw.ts             draws only what has changed
//   clock.ts, tween.ts    time, and movements told in milliseconds
//   sound.ts, loader.ts   what is heard, and how all files come; pictures.ts unpacks them ahead

import type { Canvas, Pen } from './canvas.ts';
import { Clip } from './clip.ts';
import { Container } from './container.ts';
import type { Display, EventName, StageEvent } from './display.ts';
import { apart, identity, type Matrix } from './matrix.ts';
import { drawPieces, type Piece } from './pieces.ts';
import { Redraw } from './redraw.ts';
import { safely } from './safely.ts';
import { Picture } from './still.ts';

/** A finger that slid less than this between down and up has tapped, wherever it lifted. */
const tapSlide = 24;

interface Press {
  target: Display | null;
  x: number;
  y: number;
}

export class Stage extends Container {
  readonly canvas: Canvas;
  readonly width: number;
  readonly height: number;
  private readonly redraw: Redraw;
  private readonly presses = new Map<number, Press>();
  private under: Display | null = null;
  /** While it does, no tick moves anything on it. Whoever puts a game on it says when. */
  standsStill = () => false;

  constructor(canvas: Canvas, width: number, height: number) {
    super();
    this.canvas = canvas;
    this.width = width;
    this.height = height;
    this.redraw = new Redraw(canvas);
  }

  override get isStage() {
    return true;
  }

  /** One tick: all clips, then all tick listeners in the order in which they were added. */
  step() {
    if (this.standsStill()) return;
    const listening: Display[] = [];
    this.tick(listening);
    const waiting = listening.flatMap((display) => display.listeners('tick').map((entry) => ({ display, entry })));
    waiting.sort((one, other) => one.entry.since - other.entry.since);
    for (const { display, entry } of waiting) {
      const stillThere = display.stage === this && display.listeners('tick').includes(entry);
      if (stillThere) safely(() => entry.listener({ target: display, x: 0, y: 0, finger: 0 }));
    }
  }

  /** Shows everything as it is now, scaled by the stage's own scale, and tells whether all pictures were there. If one is
   * missing, the canvas can also stay as it is. */
  render(missing: 'draw' | 'wait' = 'draw'): boolean {
    const pieces = this.seen({ ...identity(), a: this.scaleX, d: this.scaleY });
    const { isThere } = this;
    if (isThere || missing === 'draw') this.redraw.show(pieces);
    return isThere;
  }

  /** Draws everything somewhere else, at another scale and place. */
  renderOn(pen: Pen, scale: number, x = 0, y = 0, scaleY = scale) {
    drawPieces(pen, this.seen({ a: scale, b: 0, c: 0, d: scaleY, x, y }));
  }

  private seen(from: Matrix): Piece[] {
    const pieces: Piece[] = [];
    this.see(from);
    this.listParts(pieces, 1, null);
    return pieces;
  }

  /** The object that a press at a stage point would report. */
  pick(x: number, y: number): Display | null {
    this.see(identity());
    return this.targetAt(x, y);
  }

  /** What can be seen at a stage point, the topmost first, by the names that lead to its file:
   * 'balloon in meadowBalloon in Meadow'. */
  namesAt(x: number, y: number): string[] {
    this.see(identity());
    return this.partsAt(x, y).map((part) => {
      const names: string[] = [];
      for (let at: Display | null = part; at; at = at.parent) {
        if (at instanceof Clip || at instanceof Picture) names.push(at.symbol);
      }
      return names.join(' in ');
    });
  }

  press(finger: number, x: number, y: number) {
    const target = this.pick(x, y);
    this.presses.set(finger, { target, x, y });
    this.send('press', { target: target ?? this, x, y, finger });
  }

  move(finger: number, x: number, y: number) {
    this.hears('move', { target: this, x, y, finger });
  }

  release(finger: number, x: number, y: number) {
    const press = this.presses.get(finger);
    this.presses.delete(finger);
    const target = press?.target;
    if (target?.stage) {
      const tapped = apart(press!, { x, y }) < tapSlide || this.pick(x, y) === target;
      if (tapped) this.send('click', { target, x, y, finger });
    }
    this.hears('release', { target: target ?? this, x, y, finger });
  }

  /** The mouse rests at a point; tells what it came over and left, and whether a hand should show. */
  hover(x: number, y: number): boolean {
    const target = this.pick(x, y);
    if (target !== this.under) {
      if (this.under?.stage) this.send('out', { target: this.under, x, y, finger: 0 });
      this.under = target;
      if (target) this.send('over', { target, x, y, finger: 0 });
    }
    for (let at: Display | null = target; at; at = at.parent) if (at.handy) return true;
    return false;
  }

  /** The fingers that are down. */
  get fingers(): ReadonlySet<number> {
    return new Set(this.presses.keys());
  }

  private send(name: EventName, event: StageEvent) {
    event.target.tell(name, event);
  }

  /** Whoever listens puts right what is about to be seen. */
  look() {
    this.hears('look', { target: this, x: 0, y: 0, finger: 0 });
  }

  private see(from: Matrix) {
    this.look();
    Object.assign(this.world, from);
  }
}
