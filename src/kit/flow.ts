// Blends one pose into the next: when one figure takes over from another, each of her parts begins where the part of the same
// name was, and is at its own place some ticks later. Only what is seen flows; where parts lie, as scripts and stories read
// it, is right at once.

import { Container } from './container.ts';
import type { Display, Spreading } from './display.ts';
import { back, combine, identity, type Matrix, matrixOf, nearest, type Point, through } from './matrix.ts';

/** Farther than this it is another picture, not another pose. */
const farthest = 160;

/** An arm that swings all the way up or down comes towards us on its way, and looks shorter by this share: else it would sweep
 * over whoever stands beside her. */
const foreshortened = 0.5;

interface Way {
  part: Display;
  /** How far from its own place it begins. */
  offset: Spreading;
  /** If another part carries it: the same, in the points of that one. */
  onCarrier?: { carrier: Way; offset: Point };
  /** Others hang on it, as a hand does on an arm. */
  carries?: boolean;
}

export class Flow {
  private readonly ways: Way[] = [];
  private readonly ticks: number;
  private left: number;
  /** Those of the figure that takes over, as they come and go. */
  private parts: readonly Display[] = [];

  constructor(went: readonly Display[], came: readonly Display[], ticks: number) {
    this.ticks = ticks;
    this.left = ticks;
    const [from, to] = [figureIn(went), figureIn(came)];
    if (!from || !to) return;
    this.parts = to.parts;
    for (const part of to.parts) part.coming = null;
    if (!alike(from.lies, to.lies)) return;
    const before = new Map(from.parts.map((part) => [part.role, part]));
    for (const part of to.parts) {
      const was = part.role && before.get(part.role);
      const offset = was && offsetOf(from.lies, was, to.lies, part);
      if (offset) this.ways.push({ part, offset });
    }
    const going = new Map(this.ways.map((way) => [way.part.role, way]));
    for (const way of this.ways) {
      const carrier = going.get(way.part.carrier);
      const offset = carrier && offsetOnCarrier(way.part, carrier.part, before);
      if (offset) way.onCarrier = { carrier, offset };
    }
    // What turned over or was not there before has no way of its own, and goes along on what carries it.
    for (const part of to.parts) {
      const carrier = going.get(part.carrier);
      if (!carrier || !part.role || going.has(part.role)) continue;
      const way = { part, offset: { ...staying }, onCarrier: { carrier, offset: { x: 0, y: 0 } } };
      way.offset.skewX = way.offset.skewY = turned(carrier);
      going.set(part.role, way);
      this.ways.push(way);
    }
    // Whoever carries goes first.
    const depth = ({ onCarrier }: Way): number => (onCarrier ? 1 + depth(onCarrier.carrier) : 0);
    this.ways.sort((one, other) => depth(one) - depth(other));
    // A hand goes round the same way as its forearm, be it the longer one: else it would fold back on it.
    for (const way of this.ways) {
      const { offset, onCarrier } = way;
      if (!onCarrier) continue;
      onCarrier.carrier.carries = true;
      const bent = turned(way) - turned(onCarrier.carrier);
      const rounds = nearest(bent) - bent;
      offset.skewX += rounds;
      offset.skewY += rounds;
    }
    this.show();
  }

  /** Another tick has passed; false when all have arrived. */
  tick(): boolean {
    this.left--;
    this.show();
    return this.left > 0;
  }

  /** On its way an arm may come to lie before her face: there another part of the same name takes its place. */
  handOver() {
    for (const way of this.ways) {
      if (this.parts.includes(way.part)) continue;
      const next = this.parts.find(({ role }) => role === way.part.role);
      if (!next) continue;
      next.coming = way.part.coming;
      way.part.coming = null;
      way.part = next;
    }
  }

  private show() {
    const left = this.left / (this.ticks + 1);
    const share = left * left * (3 - 2 * left);
    for (const way of this.ways) {
      const { part, offset, onCarrier, carries } = way;
      part.coming =
        share > 0 ? { ...applied(part, offset, share), ...(onCarrier && carried(part, onCarrier, share)) } : null;
      if (!part.coming || !carries) continue;
      const swing = Math.min(1, Math.abs(turned(way)) / 180);
      part.coming.scaleY *= 1 - foreshortened * swing * Math.sin(Math.PI * share);
    }
  }
}

const staying: Spreading = {
  x: 0,
  y: 0,
  scaleX: 0,
  scaleY: 0,
  turn: 0,
  skewX: 0,
  skewY: 0,
  pivotX: 0,
  pivotY: 0,
  flare: 0,
};

/** A figure as it is seen now, for one that goes on otherwise. */
export function stillOf(figure: Container): Container {
  const still = new Container();
  copyPlace(still, figure);
  for (const part of figure.children) {
    const { role, carrier } = part;
    const copy = Object.assign(new Container(), { role, carrier });
    copyPlace(copy, part.seenPlace);
    still.add(copy);
  }
  return still;
}
const copyPlace = (copy: Spreading, place: Spreading) => Object.assign(copy, placingOf(place));
/** Nothing but the numbers that say where something lies. */
export const placingOf = (of: Spreading): Spreading => {
  const { x, y, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY, flare } = of;
  return { x, y, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY, flare };
};

const isFigure = (it: Container) => it.children.some((part) => part.role);

/** Her parts, and where all of them lie. A clip that carries her about has her inside it, however deep. */
export function figureIn(
  clips: readonly Display[],
  holder = identity(),
): { parts: readonly Display[]; lies: Matrix } | null {
  for (const clip of clips) {
    if (!(clip instanceof Container)) continue;
    const lies = combine(holder, matrixOf(clip), identity());
    const found = isFigure(clip) ? { parts: clip.children, lies } : figureIn(clip.children, lies);
    if (found) return found;
  }
  return null;
}

/** Both figures have to stand alike. */
const alike = (one: Matrix, other: Matrix) =>
  (['a', 'b', 'c', 'd'] as const).every((number) => Math.abs(one[number] - other[number]) < 0.04);

/** How far it turns on its way. What is mirrored turns by its skews, and the other way by its turn. */
const turned = ({ part, offset }: Way) =>
  offset.skewX + (Math.abs(nearest(part.skewY - part.skewX)) > 90 ? -offset.turn : offset.turn);

/** Where a part is while this share of its offset is left. */
const applied = (part: Display, offset: Spreading, share: number): Spreading => ({
  x: part.x + offset.x * share,
  y: part.y + offset.y * share,
  scaleX: part.scaleX + offset.scaleX * share,
  scaleY: part.scaleY + offset.scaleY * share,
  turn: part.turn + offset.turn * share,
  skewX: part.skewX + offset.skewX * share,
  skewY: part.skewY + offset.skewY * share,
  pivotX: part.pivotX,
  pivotY: part.pivotY,
  flare: part.flare + offset.flare * share,
});

function carried(part: Display, { carrier, offset }: NonNullable<Way['onCarrier']>, share: number): Point | null {
  const here = back(matrixOf(carrier.part), part.x, part.y);
  return here && through(carrier.part.seenAt, here.x + offset.x * share, here.y + offset.y * share);
}

function offsetOnCarrier(part: Display, carrier: Display, figure: ReadonlyMap<string, Display>): Point | null {
  const [was, wasOn] = [part, carrier].map(({ role }) => figure.get(role)!).map((it) => it.seenAt);
  const held = through(was!, part.pivotX, part.pivotY);
  const [here, there] = [back(matrixOf(carrier), part.x, part.y), back(wasOn!, held.x, held.y)];
  return here && there && { x: there.x - here.x, y: there.y - here.y };
}

/** How far a part was from where it is now. It may not turn over on its way. */
function offsetOf(from: Matrix, before: Display, to: Matrix, is: Display): Spreading | null {
  const was = before.seenPlace;
  const over = nearest(was.skewY - was.skewX - is.skewY + is.skewX);
  if (Math.abs(over) > 60) return null;
  const held = through(matrixOf(was), is.pivotX, is.pivotY);
  const shared = through(from, held.x, held.y);
  const there = back(to, shared.x, shared.y);
  if (!there) return null;
  const offset = {
    x: there.x - is.x,
    y: there.y - is.y,
    scaleX: was.scaleX - is.scaleX,
    scaleY: was.scaleY - is.scaleY,
    turn: nearest(was.turn - is.turn),
    skewX: nearest(was.skewX - is.skewX),
    skewY: nearest(was.skewY - is.skewY),
    pivotX: 0,
    pivotY: 0,
    flare: was.flare - is.flare,
  };
  return Math.hypot(offset.x, offset.y) > farthest ? null : offset;
}
