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

const nowhere: Point = { x: 0, y: 0 };

/** How something looks: where its middle is, how tall it is, and how long from corner to corner. */
interface Look extends Point {
  tall: number;
  long: number;
}

export class Leading {
  /** What is seen once it is out; and what is seen in its place until then, and how clearly. */
  private readonly image: Clip;
  private readonly gap: readonly Clip[];
  private readonly opacities: readonly number[];
  /** How large the image is when it is out, and in that place, as a part of that. */
  private readonly full: Pick<Clip, 'scaleX' | 'scaleY'>;
  private small = 1;
  /** In its place and on the finger, seen from where either is placed. */
  private lies: Look;
  private hangs: Look | null = null;
  /** Where the finger is, and where it last touched the thing. */
  private finger: Point;
  private touched: Point;
  /** How far it has been led, how far it has followed, and how much of it is the image by now: from 0 to 1. */
  private led = 0;
  private out = 0;
  private changed = 0;
  /** Where another touch has found it, seen from where it shall hang; and how much of that is left, now and soon. */
  private found = { at: nowhere, now: 0, soon: 0 };
  /** Where its middle is seen. */
  private middle = nowhere;

  constructor({ image, gap }: Held, finger: Point) {
    this.image = image;
    this.gap = gap;
    this.opacities = gap.map(({ opacity }) => opacity);
    this.full = { scaleX: image.scaleX, scaleY: image.scaleY };
    this.finger = finger;
    this.touched = finger;
    for (const part of gap) part.nearer = nearer;
    this.lies = lookOf(this.seen, this.place);
    this.show();
  }

  get isOut(): boolean {
    return this.out > 0;
  }

  /** Where it hangs, and how far it has come; null while it lies in its place or is on its way to the finger. */
  get way(): { to: Point; far: number } | null {
    const { out, led, found, middle } = this;
    const isThere = this.isOut && Math.abs(led - out) < 0.1 && Math.abs(found.soon - found.now) < 0.2;
    return isThere ? { to: middle, far: apart(middle, this.home) } : null;
  }

  /** Another touch. On the thing itself, it stays until it is led on; anywhere else, it comes. */
  touch(finger: Point) {
    const { middle } = this;
    const isOnIt = [this.image, ...this.gap].some((part) => part.touches(finger.x, finger.y));
    if (isOnIt) this.touched = finger;
    this.finger = finger;
    this.found.now = 0;
    this.show();
    const at = { x: middle.x - this.middle.x, y: middle.y - this.middle.y };
    this.found = { at, now: 1, soon: isOnIt ? 1 : 0 };
  }

  follow(finger: Point) {
    this.finger = finger;
    const led = between(0, (apart(finger, this.touched) - comesOut) / (isOut - comesOut), 1);
    this.led = Math.max(this.led, led);
    this.found.soon = Math.min(this.found.soon, 1 - led);
    this.show();
  }

  goBack() {
    this.led = 0;
  }

  tick() {
    const { found, led } = this;
    const way = (led - this.out) * follows;
    this.out = Math.abs(way) < 0.005 ? led : this.out + between(-returns, way, fastest);
    this.changed = between(0, this.changed + (this.out && this.image.isThere ? 1 : -1) / changes, 1);
    found.now += (found.soon - found.now) * follows;
    this.show();
  }

  /** Nobody holds it any more. */
  end() {
    Object.assign(this.image, { ...this.full, opacity: 1 });
    this.gap.forEach((part, index) => {
      Object.assign(part, { nearer: 1, opacity: this.opacities[index] });
    });
  }

  /** Whoever holds it in her hands has another one for each of her moods. */
  private get seen(): readonly Clip[] {
    return this.gap.filter(({ parent }) => parent?.isShown);
  }

  /** Where it was taken. That may move, as a bubble does, or somebody's hands. */
  private get place(): Point {
    const { parent, x, y } = this.seen[0] ?? this.gap[0]!;
    return parent!.toStage(x, y);
  }
  private get home(): Point {
    const { place, lies } = this;
    return { x: place.x + lies.x, y: place.y + lies.y };
  }

  private show() {
    const { image, gap, full, finger, out, found, changed } = this;
    Object.assign(image, { visible: changed > 0, opacity: 1 });
    if (image.visible && !this.hangs) this.compare();
    const { home, small } = this;
    const hangs = this.hangs ?? this.lies;

    const onItsWay = (from: number, to: number) => from + (to - from) * out;
    const size = onItsWay(small, Math.max(small, 1));
    const hangsAt = Math.max(finger.y - above, (hangs.tall * size) / 2);
    const x = onItsWay(home.x, finger.x + found.at.x * found.now);
    const y = onItsWay(home.y, hangsAt + found.at.y * found.now);
    this.middle = { x, y };
    image.at(x - hangs.x * size, y - hangs.y * size);
    image.scaleX = full.scaleX * size;
    image.scaleY = full.scaleY * size;

    image.opacity = Math.min(1, 2 * changed);
    gap.forEach((part, index) => {
      part.visible = changed < 1;
      part.opacity = this.opacities[index]! * Math.min(1, 2 - 2 * changed);
    });
  }

  /** Finds out where and how large the image has to be so that it lies in that place as the thing does. Often both show the same
   * picture, with something else around it: a wig on a head. */
  private compare() {
    const { image, seen, lies, place } = this;
    const hangs = lookOf([image], image);
    this.hangs = hangs;
    this.small = lies.long / hangs.long;
    const [theirs, ours] = [seen.flatMap(picturesIn), picturesIn(image)];
    const [there, here] = [spanOf(shared(theirs, ours)), spanOf(shared(ours, theirs))];
    if (!there || !here) return;
    this.small = there.long / here.long;
    this.lies = {
      ...lies,
      x: there.x - place.x + (image.x + hangs.x - here.x) * this.small,
      y: there.y - place.y + (image.y + hangs.y - here.y) * this.small,
    };
  }
}

/** Seen from where it is placed. */
function lookOf(parts: readonly Clip[], { x, y }: Point): Look {
  const { left, right, top, bottom } = inkOf(parts) ?? { left: x, right: x + 1, top: y, bottom: y + 1 };
  const [wide, tall] = [right - left, bottom - top];
  return { x: left + wide / 2 - x, y: top + tall / 2 - y, tall, long: Math.hypot(wide, tall) };
}

const picturesIn = (it: Display): readonly Picture[] =>
  it.isHidden ? [] : it instanceof Container ? it.children.flatMap(picturesIn) : it instanceof Picture ? [it] : [];

const shared = (ones: readonly Picture[], others: readonly Picture[]) =>
  ones.filter(({ symbol }) => others.some((other) => other.symbol === symbol));

/** The middle of some pictures on the stage, and how long they are from corner to corner. */
function spanOf(pictures: readonly Picture[]): (Point & { long: number }) | null {
  if (!pictures.length) return null;
  const sum = { x: 0, y: 0, long: 0 };
  for (const picture of pictures) {
    const [, , width, height] = picture.extent()!;
    const [from, to] = [picture.toStage(), picture.toStage(width, height)];
    sum.x += (from.x + to.x) / 2;
    sum.y += (from.y + to.y) / 2;
    sum.long += apart(from, to);
  }
  const { length } = pictures;
  return { x: sum.x / length, y: sum.y / length, long: sum.long / length };
}
