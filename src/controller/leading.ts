// How a thing is led out of its place. Taken by a touch, it lies there still, a little nearer. Led on, it comes out, grows, and
// hangs above the fingertip, so that a child sees what she has. Let go of on the way, it goes back in and lies there as before.

import { between } from '../kit/between.ts';
import type { Clip } from '../kit/clip.ts';
import { inkOf } from '../kit/ink.ts';
import { apart, type Point } from '../kit/matrix.ts';
import type { Held } from './story.ts';

/** Taken, it is so many times as large. */
const nearer = 1.1;
/** So far a finger leads it until it comes out, and until it is out. */
const [comesOut, isOut] = [10, 60];
/** So high its middle hangs above the fingertip, unless the stage ends there. */
const above = 38;
/** With each tick it does this part of its way; and it goes back in no faster than this. */
const [follows, returns] = [0.45, 0.16];

/** How something looks: where the middle of its upper edge is, how tall it is, and how long from corner to corner. */
interface Look extends Point {
  tall: number;
  long: number;
}

export class Leading {
  /** What is seen once it is out; and what is seen in its place until then. */
  private readonly image: Clip;
  private readonly gap: readonly Clip[];
  /** How large the image is when it is out. */
  private readonly full: Pick<Clip, 'scaleX' | 'scaleY'>;
  private readonly lies: Look;
  private hangs: Look | null = null;
  /** Where the finger is, and where it last touched the thing. */
  private finger: Point;
  private touched: Point;
  /** How far it has been led, from 0 to 1, and how far it has followed. */
  private led = 0;
  private out = 0;
  /** A finger that finds it again elsewhere draws it near, and so far it still has to come. */
  private slip: Point = { x: 0, y: 0 };
  /** Where its middle is seen. */
  private middle: Point = { x: 0, y: 0 };

  constructor({ image, gap }: Held, finger: Point) {
    this.image = image;
    this.gap = gap;
    this.full = { scaleX: image.scaleX, scaleY: image.scaleY };
    this.finger = finger;
    this.touched = finger;
    for (const part of gap) part.nearer = nearer;
    const seen = gap.filter(({ isShown }) => isShown);
    this.lies = lookOf(seen, this.place);
    this.show();
  }

  /** Where it hangs, and how far it has come; null while it lies in its place. */
  get way(): { to: Point; far: number } | null {
    const { place, lies, middle, out } = this;
    return out
      ? { to: middle, far: apart(middle, { x: place.x + lies.x, y: place.y + lies.y + lies.tall / 2 }) }
      : null;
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
    this.out = Math.abs(way) < 0.005 ? this.led : this.out + Math.max(way, -returns);
    this.slip = { x: this.slip.x * (1 - follows), y: this.slip.y * (1 - follows) };
    this.show();
  }

  /** Nobody holds it any more. */
  end() {
    Object.assign(this.image, this.full);
    for (const part of this.gap) part.nearer = 1;
  }

  /** Where it was taken. That may move, as a bubble does, or the hands of somebody who holds it. */
  private get place(): Point {
    return (this.gap.find(({ parent }) => parent?.isShown) ?? this.gap[0]!).toStage();
  }

  private show() {
    const { image, gap, full, lies, finger, out, slip, place } = this;
    // Its picture may still have to be unpacked.
    image.visible = out > 0 && image.isThere;
    for (const part of gap) part.visible = !image.visible;
    if (image.visible) this.hangs ??= lookOf([image], image);

    const hangs = this.hangs ?? lies;
    const onItsWay = (from: number, to: number) => from + (to - from) * out;
    const small = lies.long / hangs.long;
    const size = onItsWay(small, Math.max(small, 1));
    const tall = hangs.tall * size;
    const hangsAt = finger.y - between(0, finger.y - tall / 2, above);
    const x = onItsWay(place.x + lies.x, finger.x) + slip.x;
    const top = onItsWay(place.y + lies.y, hangsAt - tall / 2) + slip.y;
    this.middle = { x, y: top + tall / 2 };
    image.at(x - hangs.x * size, top - hangs.y * size);
    image.scaleX = full.scaleX * size;
    image.scaleY = full.scaleY * size;
  }
}

/** Seen from where it is placed. */
function lookOf(parts: readonly Clip[], { x, y }: Point): Look {
  const { left, right, top, bottom } = inkOf(parts) ?? { left: x, right: x + 1, top: y, bottom: y + 1 };
  const tall = bottom - top;
  return { x: (left + right) / 2 - x, y: top - y, tall, long: Math.hypot(right - left, tall) };
}
