// How a thing is led out of its place. Taken by a touch, it lies there still, a little nearer. Led on, it comes out, grows, and
// hangs above the fingertip, so that a child sees what she has. Let go of on the way, it goes back in and lies there as before.

import { between } from '../kit/between.ts';
import type { Clip } from '../kit/clip.ts';
import { Container } from '../kit/container.ts';
import type { Display } from '../kit/display.ts';
import { inkOf } from '../kit/ink.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { Picture } from '../kit/still.ts';
import type { Held } from './story.ts';

/** Taken, it is so many times as large. */
const nearer = 1.1;
/** So far a finger leads it until it comes out, and until it is out. */
const [comesOut, isOut] = [10, 60];
/** So high its middle hangs above the fingertip, unless the stage ends there. */
const above = 38;
/** With each tick it does this part of its way, but no more than so much of the whole: out, and back in. */
const follows = 0.45;
const [fastest, returns] = [0.3, 0.16];
/** On the finger it may look different. So many ticks one look takes to become the other. */
const changes = 3;

/** How something looks: where the middle of its upper edge is, how tall it is, and how long from corner to corner. */
interface Look extends Point {
  tall: number;
  long: number;
}

export class Leading {
  /** What is seen once it is out; and what is seen in its place until then, and how clearly. */
  private readonly image: Clip;
  private readonly gap: readonly Clip[];
  private readonly opacities: readonly number[];
  /** How large the image is when it is out. */
  private readonly full: Pick<Clip, 'scaleX' | 'scaleY'>;
  private readonly lies: Look;
  private hangs: Look | null = null;
  /** How large the image is in that place, as a part of that. */
  private small = 1;
  /** Where the finger is, and where it last touched the thing. */
  private finger: Point;
  private touched: Point;
  /** How far it has been led, how far it has followed, and how much of it is the image by now: from 0 to 1. */
  private led = 0;
  private out = 0;
  private changed = 0;
  /** A finger that finds it again elsewhere draws it near, and so far it still has to come. */
  private slip: Point = { x: 0, y: 0 };
  /** Where its middle is in its place, and where it is seen. */
  private home: Point = { x: 0, y: 0 };
  private middle: Point = { x: 0, y: 0 };

  constructor({ image, gap }: Held, finger: Point) {
    this.image = image;
    this.gap = gap;
    this.opacities = gap.map(({ opacity }) => opacity);
    this.full = { scaleX: image.scaleX, scaleY: image.scaleY };
    this.finger = finger;
    this.touched = finger;
    for (const part of gap) part.nearer = nearer;
    const seen = gap.filter(({ isShown }) => isShown);
    this.lies = lookOf(seen, this.place);
    this.show();
  }

  /** Where it hangs, and how far it has come; null while it lies in its place or is on its way to the finger. */
  get way(): { to: Point; far: number } | null {
    const isThere = this.out > 0 && Math.abs(this.led - this.out) < 0.1 && Math.hypot(this.slip.x, this.slip.y) < 12;
    return isThere ? { to: this.middle, far: apart(this.middle, this.home) } : null;
  }

  /** Another touch: on the thing, or where it shall come. */
  touch(finger: Point) {
    const { x, y } = this.middle;
    if (this.gap.some((part) => part.touches(finger.x, finger.y))) this.touched = finger;
    this.finger = finger;
    this.slip = { x: 0, y: 0 };
    this.show();
    this.slip = { x: x - this.middle.x, y: y - this.middle.y };
  }

  follow(finger: Point) {
    this.finger = finger;
    const far = apart(finger, this.touched);
    this.led = Math.max(this.led, between(0, (far - comesOut) / (isOut - comesOut), 1));
    this.show();
  }

  goBack() {
    this.led = 0;
  }

  tick() {
    const way = (this.led - this.out) * follows;
    this.out = Math.abs(way) < 0.005 ? this.led : this.out + between(-returns, way, fastest);
    this.changed = between(0, this.changed + (this.out && this.image.isThere ? 1 : -1) / changes, 1);
    this.slip = { x: this.slip.x * (1 - follows), y: this.slip.y * (1 - follows) };
    this.show();
  }

  /** Nobody holds it any more. */
  end() {
    Object.assign(this.image, { ...this.full, opacity: 1 });
    this.gap.forEach((part, index) => {
      Object.assign(part, { nearer: 1, awayX: 0, awayY: 0, opacity: this.opacities[index] });
    });
  }

  /** Where it was taken. That may move, as a bubble does, or the hands of somebody who holds it. */
  private get place(): Point {
    const { parent, x, y } = this.gap.find(({ parent }) => parent?.isShown) ?? this.gap[0]!;
    return parent!.toStage(x, y);
  }

  private show() {
    const { image, gap, full, lies, finger, out, slip, place, changed } = this;
    Object.assign(image, { visible: changed > 0, opacity: 1 });
    if (image.visible && !this.hangs) {
      this.hangs = lookOf([image], image);
      this.small = sameIn(gap, image) ?? lies.long / this.hangs.long;
    }
    const hangs = this.hangs ?? lies;
    const onItsWay = (from: number, to: number) => from + (to - from) * out;
    const size = onItsWay(this.small, Math.max(this.small, 1));
    const tall = hangs.tall * size;
    const x = onItsWay(place.x + lies.x, finger.x) + slip.x;
    const top = onItsWay(place.y + lies.y, Math.max(0, finger.y - above - tall / 2)) + slip.y;
    this.home = { x: place.x + lies.x, y: place.y + lies.y + lies.tall / 2 };
    this.middle = { x, y: top + tall / 2 };
    image.at(x - hangs.x * size, top - hangs.y * size);
    image.scaleX = full.scaleX * size;
    image.scaleY = full.scaleY * size;

    // One look becomes the other on the way.
    image.opacity = Math.min(1, 2 * changed);
    gap.forEach((part, index) => {
      const [from, to] = [this.home, this.middle].map(({ x, y }) => part.parent!.fromStage(x, y)) as [Point, Point];
      part.visible = changed < 1;
      part.opacity = this.opacities[index]! * Math.min(1, 2 - 2 * changed);
      part.nearer = (nearer * size) / this.small;
      part.awayX = to.x - from.x;
      part.awayY = to.y - from.y;
    });
  }
}

/** Seen from where it is placed. */
function lookOf(parts: readonly Clip[], { x, y }: Point): Look {
  const { left, right, top, bottom } = inkOf(parts) ?? { left: x, right: x + 1, top: y, bottom: y + 1 };
  const tall = bottom - top;
  return { x: (left + right) / 2 - x, y: top - y, tall, long: Math.hypot(right - left, tall) };
}

/** How many times as large a picture is seen in some parts as in the image, if both show the same one. */
function sameIn(parts: readonly Clip[], image: Clip): number | null {
  const others = picturesIn(image);
  for (const picture of parts.flatMap(picturesIn)) {
    const same = others.find(({ symbol }) => symbol === picture.symbol);
    if (same) return longOf(picture) / longOf(same);
  }
  return null;
}

const picturesIn = (it: Display): readonly Picture[] =>
  it.isHidden ? [] : it instanceof Container ? it.children.flatMap(picturesIn) : it instanceof Picture ? [it] : [];

function longOf(picture: Picture): number {
  const [, , width, height] = picture.extent()!;
  return apart(picture.toStage(), picture.toStage(width, height));
}
