// An arm that goes where the story wants it, whatever its clip does: from her shoulder to a place on the stage, and no longer
// than it is. It goes there softly and comes back softly, from wherever it is seen.
//
//   const arm = new LedArm('tivvy', 'leftHand');
//   arm.find(clip);                 // on each tick
//   arm.lead({ x: 400, y: 300 });   // null gives it back to its clip

import { Clip } from '../../kit/clip.ts';
import type { Display, Spreading } from '../../kit/display.ts';
import { figureIn, placingOf } from '../../kit/flow.ts';
import { apart, back, degrees, growth, matrixOf, nearest, type Point, through } from '../../kit/matrix.ts';
import { quadInOut } from '../../kit/tween.ts';
import { duvad } from './fairies/duvad.ts';
import { fairyHand } from './fairies/hands.ts';
import { vir } from './fairies/vir.ts';
import { zaveda } from './fairies/zaveda.ts';
import type { Build } from './figure.ts';
import { hand } from './hands.ts';
import { bonesOf } from './limbs.ts';
import { placeOf } from './motion.ts';
import { bent } from './reach.ts';
import { dressed } from './tivvy.ts';

/** How a hand closes round another one: its shape, its size, and how far it is turned on its arm. */
type Grip = readonly [shape: number, size: number, turn?: number];

/** Whose arms can be led. Dazoz has her piccolo, and neither she nor Zir can bend an arm while she stands. */
const friends = {
  tivvy: { build: dressed, grip: [hand.aroundGlass, 1.3] },
  zaveda: { build: zaveda, grip: [fairyHand.laidOn, 0.8, -25] },
  vir: { build: vir, grip: [0, 0.93] },
  duvad: { build: duvad, grip: [0, 0.73] },
} as const satisfies Record<string, { build: Build; grip: Grip }>;

export type Friend = keyof typeof friends;

/** From a wrist to where the other hand lies in this one. */
const palm = 14;
/** So many ticks it takes to go there, and to come back. */
const [goes, comes] = [16, 10];
/** At least so many are left when she changes her clip on the way. */
const soon = 6;
/** So many ticks later her hand closes, or opens. */
const [closes, opens] = [8, 3];

/** One of upper arm, forearm and hand, as she is built. */
interface Bone {
  name: string;
  rests: Spreading;
  /** Where it turns, and where the next one does: in its own points. */
  from: Point;
  to: Point;
  /** In hers. */
  long: number;
}

/** How a bone is seen. */
interface Lie {
  /** Where it points in her figure. */
  points: number;
  scaleX: number;
  scaleY: number;
  /** How far it has come off the one before it. */
  x: number;
  y: number;
}

export class LedArm {
  private readonly grip: Grip;
  private readonly bones: readonly Bone[];
  /** Her shoulder, in the points of her body. */
  private readonly shoulder: Point;
  /** The same bones in the figure that is there now, and the body that carries them, if it is drawn by itself. */
  private parts: readonly Display[] = [];
  private body: Display | undefined;
  /** How each bone is seen while it is led. */
  private seen: readonly Lie[] | null = null;
  private goesThere = false;
  /** How it was seen when it set out, how many degrees each bone is away from its goal, and in how many ticks it is there. */
  private from: readonly Lie[] = [];
  private turns: number[] = [];
  private ticks = goes;
  private ticksLeft = 0;
  /** For so many ticks it has been led there, or back. */
  private since = 0;
  private isClosed = false;

  constructor(who: Friend, hand: string) {
    const { build, grip }: { build: Build; grip: Grip } = friends[who];
    this.grip = grip;
    const names = [...bonesOf(hand), hand];
    const joints = names.map((name): Point => {
      const { x = 0, y = 0, joint = [x, y] } = build[name]!;
      return { x: joint[0], y: joint[1] };
    });
    const on = (name: string, { x, y }: Point) => back(matrixOf(placeOf(build[name]!)), x, y)!;
    this.bones = names.map((name, index) => {
      const [joint, next] = [joints[index]!, joints[index + 1]];
      const from = on(name, joint);
      const to = next ? on(name, next) : { x: from.x, y: from.y + palm };
      return { name, rests: placeOf(build[name]!), from, to, long: next ? apart(joint, next) : palm };
    });
    const { rides } = build[names[0]!]!;
    this.shoulder = rides ? on(rides, joints[0]!) : joints[0]!;
  }

  get isLed() {
    return this.seen !== null;
  }

  /** The arm of whichever figure of hers is there now; false if that one has none. */
  find(clip: Clip | undefined): boolean {
    const figure = (clip && figureIn([clip])?.parts) ?? [];
    const parts = this.bones.flatMap(({ name }) => figure.find(({ role }) => role === name) ?? []);
    if (this.parts.some((part, index) => part !== parts[index])) this.giveBack();
    const isWhole = parts.length === this.bones.length;
    this.parts = isWhole ? parts : [];
    this.body = figure.find(({ role }) => role && role === parts[0]?.carrier);
    if (!isWhole) this.seen = null;
    return isWhole;
  }

  /** Where it begins, and how far it reaches from there, on the stage. */
  get reach(): { from: Point; far: number } {
    const figure = this.parts[0]!.parent!;
    const { x, y } = this.begins;
    const from = figure.toStage(x, y);
    return { from, far: this.bones.reduce((far, { long }) => far + long, 0) * growth(figure.world) };
  }

  lead(to: Point | null) {
    const [arm, , hand] = this.parts;
    if (!arm || (!to && !this.seen)) return;
    const goal = to ? this.holding(arm.parent!.fromStage(to.x, to.y)) : this.lies(false);
    const isNewWay = !this.seen || this.goesThere !== (to !== null);
    if (isNewWay) this.setOut(goal, to ? goes : comes);
    else if (!arm.shownAt) this.setOut(goal, Math.max(this.ticksLeft, soon));
    this.goesThere = to !== null;
    this.since = isNewWay ? 0 : this.since + 1;
    this.ticksLeft = Math.max(0, this.ticksLeft - 1);
    if (!to && !this.ticksLeft && !this.flows) {
      this.giveBack();
      this.seen = null;
      return;
    }
    this.seen = goal.map((lie, index) => this.onItsWay(index, lie));
    this.place(this.seen);
    this.isClosed = to ? this.since > closes : this.isClosed && this.since < opens;
    (hand as Clip).led = this.isClosed ? this.grip[0] : null;
  }

  private setOut(goal: readonly Lie[], ticks: number) {
    this.from = this.seen ?? this.lies(true);
    this.ticks = this.ticksLeft = ticks;
    // A hand goes round the same way as its forearm: else it would fold back on it.
    this.turns = [0, 0, nearest(this.from[1]!.points - goal[1]!.points)];
  }

  private onItsWay(index: number, to: Lie): Lie {
    const from = this.from[index]!;
    const share = quadInOut(this.ticksLeft / this.ticks);
    const mix = (number: keyof Lie) => to[number] + (from[number] - to[number]) * share;
    // It goes on round the way that it has taken, wherever her clip has it by now.
    const before = this.turns[index]!;
    const turn = before + nearest(from.points - to.points - before);
    this.turns[index] = turn;
    return { points: to.points + turn * share, scaleX: mix('scaleX'), scaleY: mix('scaleY'), x: mix('x'), y: mix('y') };
  }

  private giveBack() {
    for (const part of this.parts) {
      part.shownAt = null;
      if (part instanceof Clip) part.led = null;
    }
  }

  /** Some of it is on its way from the last pose of hers. */
  private get flows() {
    return this.parts.some(({ coming }) => coming);
  }

  /** Her shoulder, wherever her body has taken it. */
  private get begins(): Point {
    if (this.body) return through(this.body.seenAt, this.shoulder.x, this.shoulder.y);
    const { from } = this.bones[0]!;
    return through(matrixOf(this.parts[0]!.coming ?? this.parts[0]!), from.x, from.y);
  }

  /** As her clip has it, or as it is seen. */
  private lies(seen: boolean): Lie[] {
    let end = this.begins;
    return this.parts.map((part, index) => {
      const { from, to } = this.bones[index]!;
      const place = seen ? part.seenPlace : part;
      const lies = matrixOf(place);
      const [start, before] = [through(lies, from.x, from.y), end];
      end = through(lies, to.x, to.y);
      const { scaleX, scaleY } = place;
      return { points: angle(start, end), scaleX, scaleY, x: start.x - before.x, y: start.y - before.y };
    });
  }

  /** With its palm there, the elbow down. */
  private holding(to: Point): Lie[] {
    const { begins } = this;
    const [upper, lower] = this.bones as [Bone, Bone];
    const way = { x: to.x - begins.x, y: to.y - begins.y };
    const elbow = bent({ x: upper.long, y: 0 }, { x: lower.long + palm, y: 0 }, way, 0, true);
    const points = angle(elbow, way);
    const [, size, turn = 0] = this.grip;
    const glued = { x: 0, y: 0 };
    return [
      { ...glued, points: angle(glued, elbow), scaleX: upper.rests.scaleX, scaleY: upper.rests.scaleY },
      { ...glued, points, scaleX: lower.rests.scaleX, scaleY: lower.rests.scaleY },
      { ...glued, points: points + turn, scaleX: size, scaleY: size },
    ];
  }

  private place(lies: readonly Lie[]) {
    let end = this.begins;
    this.parts.forEach((part, index) => {
      const { from, to } = this.bones[index]!;
      const { points, scaleX, scaleY, x, y } = lies[index]!;
      const place = { ...placingOf(part), scaleX, scaleY };
      const is = matrixOf(place);
      const turn = points - angle(through(is, from.x, from.y), through(is, to.x, to.y));
      if (place.skewX || place.skewY) {
        place.skewX += turn;
        place.skewY += turn;
      } else place.turn += turn;
      const start = through(matrixOf(place), from.x, from.y);
      place.x += end.x + x - start.x;
      place.y += end.y + y - start.y;
      end = through(matrixOf(place), to.x, to.y);
      part.shownAt = place;
    });
  }
}

const angle = (from: Point, to: Point) => degrees(Math.atan2(to.y - from.y, to.x - from.x));
