// A clip plays its plan, one frame a tick. These rules hold for all of them:
//
// - One tick: the playhead moves on (not on a clip's first tick), the frame's children are put in place, the frame's
//   script runs, then the children tick.
// - A send acts at once: children in place and script run before the sender's next line. A send to the frame already
//   shown, or to a label that the clip lacks, changes nothing.
// - A child on its own clock starts over whenever its parent's timeline brings it on after frames without it.

import { Container } from './container.ts';
import type { Display } from './display.ts';
import { Flow, stillOf } from './flow.ts';
import { eased, type Mask, type Mode, type Prepared, type PreparedLayer, type Step, type World } from './plan.ts';
import { safely } from './safely.ts';
import { Shape, Words } from './still.ts';

export interface How {
  mode?: Mode;
  start?: number;
}

/** Where a clip's children come from. */
interface Library {
  /** What their scripts are handed. */
  readonly world: World;
  build(symbol: string, how: How): Clip;
  buildPart(symbol: string, how: How): Display;
}

/** One layer of a playing clip and the one object that it shows for as long as the clip lives. */
interface Slot {
  plan: PreparedLayer;
  child: Display | null;
  order: number;
  /** Index of the key that holds now. */
  at: number;
  /** Another hand took the child away; it does not come back. */
  taken: boolean;
}

/** So many ticks it takes until nothing is seen any more of what it did before. */
const givesWay = 8;

export class Clip extends Container {
  readonly symbol: string;
  readonly plan: Prepared;
  frame = 0;
  playing = true;
  mode: Mode;
  /** It has not had its first tick since it was shown. */
  private fresh = true;
  /** The script of the frame it shows is still to run. */
  private due = true;
  private flow: Flow | null = null;
  /** Which of the things that come by turns it shows, and how many rounds of that have passed. */
  private turnNow = 0;
  private round = 0;
  private isSubdued = false;
  /** Which frame its parent's timeline has it show, and which one somebody else. */
  private told = 0;
  private ledTo: number | null = null;
  private readonly slots: Slot[];
  private readonly symbols: Library;

  constructor(symbol: string, plan: Prepared, symbols: Library, { mode = 'own', start = 0 }: How = {}) {
    super();
    this.symbol = symbol;
    this.plan = plan;
    this.symbols = symbols;
    this.mode = mode;
    this.childrenOpen = !plan.whole;
    this.slots = plan.layers.map((layer, order) => ({ plan: layer, child: null, order, at: 0, taken: false }));
    this.frame = start % plan.frames;
    this.arrange();
  }

  /** The child that the plan names so, on stage or not. */
  part(name: string): Clip {
    const found = this.find(name);
    if (!found) throw new Error(`${this.symbol} has no child named ${name}`);
    return found;
  }

  /** The same for a child that not every clip of its kind has. */
  find(name: string): Clip | undefined {
    const slot = this.slots.find(({ plan }) => plan.layer.name === name);
    return slot && (this.childOf(slot) as Clip);
  }

  /** The last label at or before the frame it shows; '' before the first. */
  get label(): string {
    let label = '';
    for (const [name, frame] of this.plan.marks) {
      if (frame > this.frame) break;
      label = name;
    }
    return label;
  }

  get bounds() {
    return this.plan.bounds;
  }

  play() {
    this.playing = true;
  }

  stop() {
    this.playing = false;
  }

  /** Sends it to a frame or label, to rest there. */
  stopAt(place: number | string) {
    this.send(place, false);
  }

  /** Sends it to a frame or label, to play on from there. */
  playFrom(place: number | string) {
    this.send(place, true);
  }

  private send(place: number | string, playing: boolean) {
    if (this.mode !== 'own') return;
    const wanted = typeof place === 'number' ? place : this.plan.labels[place];
    if (wanted === undefined) return;
    this.playing = playing;
    const frame = ((wanted % this.plan.frames) + this.plan.frames) % this.plan.frames;
    if (frame !== this.frame) this.enter(frame);
  }

  private enter(frame: number) {
    this.frame = frame;
    this.arrange();
    this.runScript();
  }

  private runScript() {
    this.due = false;
    const script = this.plan.scripts.get(this.frame);
    if (script) safely(() => script(this, this.symbols.world));
  }

  override tick(listening: Display[]) {
    if (this.flow && !this.flow.tick()) this.flow = null;
    if (this.mode === 'own') {
      const first = this.fresh;
      this.fresh = false;
      if (this.due) this.runScript();
      else if (!first && this.playing) {
        if (this.plan.frames * this.plan.rounds > 1) this.goOn();
        else this.runScript();
      }
      // The script may have taken it off the stage, or whatever holds it.
      if (!this.stage) return;
    }
    super.tick(listening);
    this.flow?.handOver();
  }

  private goOn() {
    const next = (this.frame + 1) % this.plan.frames;
    if (next === 0 && ++this.round === this.plan.rounds) this.takeTurns();
    this.enter(next);
  }

  private get nextTurn(): number {
    const { count, lively = 0 } = this.plan.byTurns;
    const next = (this.turnNow + 1) % count;
    return this.isSubdued ? Math.max(lively, next) : next;
  }

  private takeTurns() {
    [this.turnNow, this.round] = [this.nextTurn, 0];
  }

  /** Of the things that come by turns, it does this one now. Scripts that go on telling it keep it there. */
  turnTo(turn: number) {
    if (turn === this.turnNow) return;
    this.giveWay(() => {
      [this.turnNow, this.round] = [turn, 0];
    });
  }

  /** Whatever is lively gives way at once. */
  set subdued(subdued: boolean) {
    const change = () => {
      this.isSubdued = subdued;
    };
    const isNew = subdued !== this.isSubdued;
    if (isNew && this.slots.some(({ plan }) => plan.layer.subdued !== undefined)) this.giveWay(change);
    else change();
    if (subdued && this.turnNow < (this.plan.byTurns.lively ?? 0)) this.turnTo(this.nextTurn);
  }

  /** It goes on from where it is seen. It may still be on its way here from another figure, and leaves that way. */
  private giveWay(change: () => void) {
    const before = stillOf(this);
    if (this.parent instanceof Clip) this.parent.flow = null;
    change();
    this.place();
    this.flow = new Flow([before], [this], givesWay);
  }

  /** Where its layers are. */
  private get moment(): number {
    return this.frame + (this.turnNow * this.plan.rounds + this.round) * this.plan.frames;
  }

  /** Begins anew, as its parent's timeline brings it on. */
  private restart(start: number) {
    const before = this.moment;
    // It may have been taken off on its way into a pose.
    this.flow = null;
    if (!this.fresh) this.takeTurns();
    this.mode = 'own';
    this.fresh = true;
    this.due = true;
    this.playing = true;
    this.frame = start % this.plan.frames;
    if (this.moment !== before) this.arrange();
  }

  /** Shows a frame without its script. */
  private show(frame: number) {
    if (frame === this.frame) return;
    this.frame = frame;
    this.arrange();
  }

  private follow(step: Step, passed: number, cameOn: boolean) {
    if (step.mode === 'own') {
      if (cameOn) this.restart(step.start);
      else if (this.mode !== 'own') {
        this.mode = 'own';
        this.due = false;
      }
      return;
    }
    this.mode = step.mode;
    const { frames } = this.plan;
    const frame = step.start + (step.mode === 'synched' ? passed : 0);
    this.told = step.loop || step.mode === 'single' ? frame % frames : Math.min(frame, frames - 1);
    this.show(this.ledTo ?? this.told);
  }

  /** Whoever leads a single clip from outside has it show this frame, whatever its parent's timeline tells; null gives it back. */
  set led(frame: number | null) {
    if (frame === this.ledTo) return;
    this.ledTo = frame;
    if (this.mode !== 'own') this.show(frame ?? this.told);
  }

  private childOf(slot: Slot): Display {
    if (!slot.child) {
      const { layer, rest, steps } = slot.plan;
      const first = steps[0]!;
      const child = layer.text
        ? new Words(layer.text)
        : layer.show === undefined
          ? new Shape(first.draw ?? [])
          : layer.name === undefined
            ? this.symbols.buildPart(layer.show, first)
            : this.symbols.build(layer.show, first);
      Object.assign(child, rest);
      if (layer.role) child.role = layer.role;
      if (layer.carrier) child.carrier = layer.carrier;
      if (layer.note) child.note = layer.note;
      if (layer.glow) child.glow = layer.glow;
      if (layer.brightness) child.brightness = layer.brightness;
      if (layer.cached) child.cached = layer.cached;
      if (layer.flaresFrom) child.flaresFrom = layer.flaresFrom;
      if (layer.closed) child.open = false;
      const middle = layer.centred && child.middle;
      if (middle) Object.assign(child, { pivotX: middle.x, pivotY: middle.y });
      slot.child = child;
    }
    return slot.child;
  }

  private arrange() {
    if (!this.plan.flows) {
      this.place();
      return;
    }
    const before = [...this.children];
    this.place();
    const went = before.filter((child) => child.parent !== this);
    const came = this.children.filter((child) => !before.includes(child));
    if (went.length && came.length) this.flow = new Flow(went, came, this.plan.flows);
  }

  /** Puts the children of the current frame in place. */
  private place() {
    // Back to front, so that a child that comes on finds those below it already there.
    for (let index = this.slots.length - 1; index >= 0; index--) {
      const slot = this.slots[index]!;
      if (slot.child?.parent && slot.child.parent !== this) slot.taken = true;
      if (slot.taken) continue;
      const step = this.keyNow(slot);
      const { subdued = this.isSubdued } = slot.plan.layer;
      if (!step.on || subdued !== this.isSubdued) {
        if (slot.child?.parent === this) super.remove(slot.child);
        continue;
      }
      const child = this.childOf(slot);
      const cameOn = this.bringOn(slot, child, step);
      this.moveTo(slot, child);
      if (child instanceof Clip) child.follow(step, this.moment - step.frame, cameOn);
      else if (step.draw && child instanceof Shape) child.outlines = step.draw;
    }
  }

  /** The key that holds on the current frame. */
  private keyNow(slot: Slot): Step {
    const { steps } = slot.plan;
    const { moment } = this;
    if (steps[slot.at]!.frame > moment) slot.at = 0;
    while (slot.at + 1 < steps.length && steps[slot.at + 1]!.frame <= moment) slot.at++;
    return steps[slot.at]!;
  }

  /** Puts a child among the others, and tells whether it was not there before. */
  private bringOn(slot: Slot, child: Display, { order }: Step): boolean {
    const cameOn = child.parent !== this;
    if (cameOn || slot.order !== order) {
      slot.order = order;
      this.insert(child, order);
    }
    return cameOn;
  }

  /** Moves a child to where it is between two keys. */
  private moveTo({ plan: { steps, moving, layer }, at }: Slot, child: Display) {
    const { moment } = this;
    const [step, next] = [steps[at]!, steps[at + 1]];
    if (moving.length) {
      const part = next && !next.jump ? eased((moment - step.frame) / (next.frame - step.frame), next.ease) : 0;
      for (const { property, values } of moving) {
        const from = values[at]!;
        child[property] = part ? from + (values[at + 1]! - from) * part : from;
      }
    }
    if (layer.mask !== undefined) child.mask = maskAt(layer.mask, moment);
  }

  private insert(child: Display, order: number) {
    if (child.parent === this) super.remove(child);
    const { children, slots } = this;
    let index = 0;
    for (const other of slots) {
      if (other.child === null || other.child === child || other.child.parent !== this) continue;
      if (other.order > order) index = Math.max(index, children.indexOf(other.child) + 1);
    }
    super.add(child, index);
  }

  override remove(child: Display) {
    for (const slot of this.slots) if (slot.child === child) slot.taken = true;
    super.remove(child);
  }
}

function maskAt(mask: Mask, frame: number): string | null {
  if (typeof mask === 'string') return mask;
  let shown: string | null = null;
  for (const [from, outline] of Object.entries(mask)) if (Number(from) <= frame) shown = outline;
  return shown;
}
