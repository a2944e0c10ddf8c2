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
/** With each tick it comes nearer to where it is led by this share of the way; and it goes back in no faster than this. */
const [follows, returns] = [0.45, 0.16];

/** How something looks: the middle of its upper edge, how tall it is, and how long from corner to corner. */
interface Look extends Point {
  tall: number;
  long: number;
}

export class Leading {
  private readonly image: Clip;
  private readonly gap: readonly Clip[];
  private readonly full: Pick<Clip, 'scaleX' | 'scaleY'>;
  /** In its place, which may float along, and on the finger: seen from where either is placed. */
  private readonly lies: Look;
  private hangs: Look | null = null;
  /** Where the finger is, and where it was when it touched the thing. */
  private finger: Point;
  private touched: Point;
  /** How far it has been led, and how far out it is: from 0 to 1. */
  private led = 0;
  out = 0;
  /** Where it is seen. */
  middle: Point = { x: 0, y: 0 };
  /** How far another touch has found it from where it hangs. */
  private slip: Point = { x: 0, y: 0 };

  constructor({ image, gap }: Held, finger: Point) {
    this.image = image;
    this.gap = gap;
    this.full = { scaleX: image.scaleX, scaleY: image.scaleY };
    this.finger = finger;
    this.touched = finger;
    for (const part of gap) part.nearer = nearer;
    this.lies = lookOf(
      gap.filter(({ isShown }) => isShown),
      this.place,
    );
    this.show();
  }

  /** How far it has come. */
  get way(): number {
    const { place, lies, middle } = this;
    return apart(middle, { x: place.x + lies.x, y: place.y + lies.y + lies.tall / 2 });
  }

  /** Touched again, it does not jump, wherever it hangs. */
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

  /** It is where it shall be, or back in its place. */
  end() {
    Object.assign(this.image, this.full);
    for (const part of this.gap) part.nearer = 1;
  }

  /** Whatever is missing here is seen somewhere: a thing may wait in the hands of somebody who moves. */
  private get place(): Point {
    return (this.gap.find(({ parent }) => parent?.isShown) ?? this.gap[0]!).toStage();
  }

  private show() {
    const { image, lies, out, finger, slip, full, place } = this;
    // Its picture may still have to be unpacked.
    image.visible = out > 0 && image.isThere;
    if (image.visible) this.hangs ??= lookOf([image], image);
    for (const part of this.gap) part.visible = !image.visible;
    const hangs = this.hangs ?? lies;
    const small = lies.long / hangs.long;
    // Never smaller than it lies there.
    const size = small + (Math.max(1, small) - small) * out;
    const tall = hangs.tall * size;
    const raised = between(0, finger.y - tall / 2, above);
    const x = (place.x + lies.x) * (1 - out) + finger.x * out + slip.x;
    const y = (place.y + lies.y) * (1 - out) + (finger.y - raised - tall / 2) * out + slip.y;
    this.middle = { x, y: y + tall / 2 };
    image.at(x - hangs.x * size, y - hangs.y * size);
    image.scaleX = full.scaleX * size;
    image.scaleY = full.scaleY * size;
  }
}

function lookOf(parts: readonly Clip[], { x, y }: Point): Look {
  const { left, right, top, bottom } = inkOf(parts) ?? { left: x, right: x + 1, top: y, bottom: y + 1 };
  const tall = bottom - top;
  return { x: (left + right) / 2 - x, y: top - y, tall, long: Math.hypot(right - left, tall) };
}
