// What a finger carries: from the touch that takes it up to the one that puts it down. A drag does both at once. Whatever is
// let go on the way glides back to where it was, and is still held: the next touch goes on with it. lifting.ts has how Tivvy
// hangs on the finger, and leading.ts how things do; what she rubs and paints with stays right under it.

import type { Clip } from '../kit/clip.ts';
import { list } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import type { Stage } from '../kit/stage.ts';
import { quadInOut, sineOut, type Tween, tween } from '../kit/tween.ts';
import type { Choice } from '../library/game.ts';
import { isBefore, isIn, isOn, meant, placesOf } from './aim.ts';
import { Leading } from './leading.ts';
import type { Level } from './level.ts';
import { Lifting, putAside } from './lifting.ts';
import { rock } from './lulls.ts';
import type { Carry, Held, Names, Placed, Row } from './story.ts';
import type { Way } from './strokes.ts';

/** Whoever brings something looks at what she carries, not at her finger, so near enough is good enough: once the finger
 * has gone as far as a drag. Two touches on the same spot bring nothing anywhere. */
const aDrag = 60;
const sameSpot = 24;
const dropMisses = [0, 40, 80];
/** Two touches within so many milliseconds are one. */
const aSecondTouch = 600;

/** How many milliseconds something hangs in the air before it glides back, and how many that takes. */
const hangs = 1000;
const glideTakes = 350;
/** So many it takes out of somebody's hands to where it is wanted. */
const travelTakes = 400;

const nowhere: Point = { x: 0, y: 0 };

export class Carrying {
  held: Held | null = null;
  private readonly level: Level;
  private readonly stage: Stage;
  private readonly lifting: Lifting;
  /** Whatever is neither Tivvy nor rubbed with. */
  private leading: Leading | null = null;
  /** Whose finger the thing follows; others may rest on the glass. */
  private finger = 0;
  private pickedUp = nowhere;
  private pickedUpAt = 0;
  /** Where the thing goes when nobody has it. */
  private home = nowhere;
  private releasedAt: number | null = null;
  private glide: Tween<Clip> | null = null;
  /** From the finger to the thing: now, and within some ticks. */
  private offset = { now: nowhere, soon: nowhere };
  /** Where the things that she wears are missing. */
  private readonly worn = new Map<Choice, readonly Clip[]>();

  constructor(level: Level, stage: Stage) {
    this.level = level;
    this.stage = stage;
    this.lifting = new Lifting(level);
    level.time.ticking(() => this.tick());
  }

  get carriesTivvy(): boolean {
    return this.held?.thing === 'tivvy';
  }

  take(row: Carry, thing: string, point: Point, finger: number) {
    const { level } = this;
    const { game } = level;
    const [name, place] = this.imageOf(row, thing);
    const image = level.find(name);
    if (!image) return;
    if (this.isWorn(row, thing)) {
      rock(level, thing);
      return;
    }
    if (thing === 'tivvy') this.lifting.arrive();
    const before = level.find(thing)!;
    const gap = list(row.takes ? row.takes(thing) : thing).flatMap((taken) => level.find(taken) ?? []);
    level.lulls.rest();
    level.begins();
    this.held = { image, row, thing, gap };
    game.dragObject = image;
    image.stopAt(place);
    image.visible = true;
    image.open = false;
    level.clip.add(image, row.behind === undefined ? undefined : level.clip.indexOf(level.find(row.behind)!));

    this.finger = finger;
    this.pickedUp = point;
    this.pickedUpAt = level.time.now;
    this.releasedAt = null;
    if ('to' in row && !row.tip && thing !== 'tivvy') this.leading = new Leading(this.held, point);
    else this.hangOn(point, before);
    game.playSound('ClickSound_Frondisel');
    game.hideMouse();
    level.happen({ hide: 'bigHand' });
    // The hand that shows where to is seen before whatever is held.
    const hand = level.clip.find('hand1');
    if (hand) level.clip.add(hand);
    if (row.picked) level.happen(row.picked, { ...point, thing });
  }

  /** On the finger at once, and so far from it. */
  private hangOn(point: Point, before: Clip) {
    const { image, row, thing, gap } = this.held!;
    const [x, y] = row.tip ?? [0, 0];
    this.offset = { now: { x, y }, soon: { x, y } };
    const { middle } = before;
    const there = !middle || before.touches(point.x, point.y) ? point : before.toStage(middle.x, middle.y);
    this.home = { x: there.x + x, y: there.y + y };
    if (thing === 'tivvy') {
      const { stood, height } = this.lifting.lift(image, before);
      this.home = { x: stood.x, y: stood.y - height };
      this.offset = { now: from(point, stood), soon: { x, y: y - height } };
    }
    for (const clip of gap) clip.visible = false;
    this.follow(point);
  }

  /** A touch while something is held. Gives back whether it means something else. */
  press(point: Point, finger: number): boolean {
    const { held, level } = this;
    if (!held) return true;
    const { image, row } = held;
    const hung = placeOf(image);
    if (!this.stage.fingers.has(this.finger)) this.finger = finger;
    if (finger === this.finger) {
      // Whoever touches the very place that is to be painted has the tip under her finger, not beside it.
      if (this.isOnPlace(point)) this.offset = { now: nowhere, soon: nowhere };
      // Touched where it hangs, it does not jump to the finger.
      if ('to' in row && image.touches(point.x, point.y)) this.offset.now = from(point, image);
      this.leading?.touch(point);
      this.follow(point);
      if ('rub' in row) level.strokes.rub(row, [image]);
    }
    if (this.held !== held) return false;
    const other = this.otherAt(point);
    if (!other?.isInFront && this.putDown(point, 'hop', hung)) return false;
    return other !== undefined && this.changeMind(other, point);
  }

  move(point: Point, finger: number, way: Way) {
    const { held } = this;
    if (!held || finger !== this.finger) return;
    const { row, image } = held;
    // The mouse catches up with what has glided away from it.
    if (this.glide) this.offset.now = from(point, image);
    if (this.stage.fingers.has(finger) && this.isOnPlace(point)) this.offset.soon = nowhere;
    this.follow(point);
    if (!('rub' in row) || !(row.hovering || this.stage.fingers.has(finger))) return;
    const { x, y } = from(point, image);
    this.level.strokes.rub(
      row,
      way.map((passed) => ({ x: passed.x + x, y: passed.y + y })),
    );
  }

  /** Whoever drags instead of touching twice puts down where the finger lifts. */
  release(point: Point, finger: number) {
    const { held } = this;
    if (!held || finger !== this.finger) return;
    if (this.way(point).far > aDrag && this.putDown(point, 'comeDown')) return;
    if (!('rub' in held.row)) this.releasedAt = this.level.time.now;
  }

  /** Whichever hand strokes has the brush, even if another one took it and lies there still. */
  changeHands(finger: number) {
    if (this.held && 'rub' in this.held.row) this.finger = finger;
  }

  /** What was carried has arrived, or has done its work. */
  letGo() {
    if (!this.held) return;
    const { image, row, gap } = this.held;
    if (row.wears) this.wear(row.wears, image.label, 'to' in row && !row.each ? gap : []);
    if (!('rub' in row)) {
      this.end();
      for (const clip of gap) clip.visible = false;
      return;
    }
    this.giveBack();
    // It was elsewhere until now.
    for (const clip of gap) {
      clip.opacity = 0.1;
      tween(this.level.time, clip).to({ opacity: 1 }, 250);
    }
  }

  /** Nobody carries anything any more. */
  end() {
    if (!this.held) return;
    this.leading?.end();
    this.leading = null;
    putAside(this.held.image);
    this.held = null;
    this.level.game.dragObject = null;
  }

  private giveBack() {
    for (const clip of this.held?.gap ?? []) clip.visible = true;
    this.end();
  }

  private wear(choice: Choice, label: string, gap: readonly Clip[]) {
    const { game } = this.level;
    for (const clip of this.worn.get(choice) ?? []) clip.visible = true;
    this.worn.set(choice, gap);
    game[`current${choice}`] = label.slice(label.indexOf(choice));
    game.changeD();
  }

  /** The image that shows it on the finger, and at which label. */
  private imageOf(row: Carry, thing: string) {
    const usual = thing === 'tivvy' ? { Dbaby: 0 } : { dragObj: thing.split('/').at(-1)! };
    return Object.entries((typeof row.as === 'function' ? row.as(this.level, thing) : row.as) ?? usual)[0]!;
  }

  /** She is painted with it already. */
  private isWorn(row: Carry, thing: string): boolean {
    return 'rub' in row && !!row.wears && this.level.game[`current${row.wears}`] === this.imageOf(row, thing)[1];
  }

  private tick() {
    const { held, leading, offset } = this;
    if (!held) return;
    const { image } = held;
    const [x, y] = [offset.soon.x - offset.now.x, offset.soon.y - offset.now.y];
    if (!leading && (x || y)) {
      const step = Math.hypot(x, y) < 2 ? 1 : 0.45;
      offset.now = { x: offset.now.x + x * step, y: offset.now.y + y * step };
      if (!this.glide) image.at(image.x + x * step, image.y + y * step);
    }
    leading?.tick();
    if (this.carriesTivvy) this.lifting.hang(held, this.home);
    const { now } = this.level.time;
    if (this.releasedAt === null || now < this.releasedAt + hangs) return;
    this.releasedAt = null;
    if (leading) leading.goBack();
    else this.glide = tween(this.level.time, image).to(this.home, glideTakes, sineOut);
  }

  private follow(point: Point) {
    this.releasedAt = null;
    this.glide?.stop();
    this.glide = null;
    if (this.leading) this.leading.follow(point);
    else this.held!.image.at(point.x + this.offset.now.x, point.y + this.offset.now.y);
  }

  /** Where it has come, and how far that is. She looks at what she brings, not at her finger: whichever of the two arrives. */
  private way(point: Point): { ends: readonly Point[]; far: number } {
    const far = apart(point, this.pickedUp);
    const thing = this.leading?.way;
    return thing ? { ends: [point, thing.to], far: Math.max(far, thing.far) } : { ends: [point], far };
  }

  /** If it has arrived. Tivvy comes down from the finger that has brought her, and hops to a place that is only touched, from
   * where she has hung. */
  private putDown(point: Point, settles: 'comeDown' | 'hop', hung = placeOf(this.held!.image)): boolean {
    const { level } = this;
    const { image, row, thing } = this.held!;
    if (!('to' in row)) return false;
    const { ends, far } = this.way(point);
    const isAt = (names: Names, misses: readonly number[]) => ends.some((end) => isOn(level, names, end, misses));
    const isThere = far > sameSpot && isAt(row.to, far > aDrag ? dropMisses : [0]);
    // Some bring it to the bubble that shows it, or touch that again.
    const isShown = row.wish !== undefined && level.time.now > this.pickedUpAt + aSecondTouch;
    if (!isThere && !(isShown && isAt(level.hints.open ?? [], [0]))) return false;
    const isOut = this.leading?.isOut;
    this.letGo();
    level.answer(row, { ...point, thing, ...(isOut && { hung }) });
    const part = row.becomes && level.find(row.becomes);
    if (part) this.travel(image, hung, part);
    if (thing === 'tivvy' && !level.over) this.lifting[settles](image, level.find('tivvy')!, hung);
    return true;
  }

  /** Out of somebody's hands it goes on by itself, and becomes a part of the clip that waits for it. */
  private travel(image: Clip, hung: Placed, part: Clip) {
    const does = part.parent as Clip;
    const { scaleX, scaleY } = image;
    does.stop();
    part.visible = false;
    image.visible = true;
    tween(this.level.time, Object.assign(image, hung))
      .to({ ...part.toStage(), turn: part.turn, scaleX, scaleY }, travelTakes, quadInOut)
      .call(() => {
        putAside(image).turn = 0;
        part.visible = true;
        does.play();
      });
  }

  /** Another thing that is waited for lies right under the finger: in front of whoever she might be bringing this one to, it is
   * what she means. Tivvy is never left behind. */
  private otherAt(point: Point) {
    const { level } = this;
    const { row, thing } = this.held!;
    const isSameTouch = apart(point, this.pickedUp) <= sameSpot && level.time.now < this.pickedUpAt + aSecondTouch;
    if (thing === 'tivvy' || isSameTouch || meant(level, level.offered(row), point, 0) === thing) return undefined;
    for (const other of level.touchable) {
      const name = (other.wish ?? other.when) && meant(level, level.offered(other), point, 0);
      if (!name) continue;
      const goals = 'to' in row ? list(row.to).filter((goal) => meant(level, goal, point, 0)) : [];
      return { row: other, name, isInFront: goals.every((goal) => isBefore(level, name, goal)) };
    }
    return undefined;
  }

  /** Colour that can be seen on her stays; and whoever touches a shade that she wears keeps the brush. */
  private changeMind({ row: other, name }: { row: Row; name: string }, point: Point): boolean {
    const { row } = this.held!;
    if ('carry' in other && this.isWorn(other, name)) {
      rock(this.level, name);
      return false;
    }
    if ('rub' in row && row.wears && this.level.strokes.hasBegun(row)) this.level.strokes.finish(row, point);
    else this.giveBack();
    return true;
  }

  private isOnPlace(point: Point): boolean {
    const { row } = this.held!;
    return 'rub' in row && placesOf(row).some((place) => isIn(this.level, place, point));
  }
}

const placeOf = ({ x, y, scaleX, scaleY, turn }: Clip): Placed => ({ x, y, scaleX, scaleY, turn });
const from = (point: Point, thing: Point): Point => ({ x: thing.x - point.x, y: thing.y - point.y });
