// What hangs on a finger: from the touch that takes it up to the one that puts it down. A drag does both at once. Whatever is
// let go on the way glides back to where it was, and is still held: the next touch goes on with it.

import { between } from '../kit/between.ts';
import { Clip } from '../kit/clip.ts';
import type { Display } from '../kit/display.ts';
import { list } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import type { Stage } from '../kit/stage.ts';
import { quadInOut, sineOut, type Tween, tween } from '../kit/tween.ts';
import { isIn, isOn, meant, placesOf } from './aim.ts';
import type { Level } from './level.ts';
import { rock } from './lulls.ts';
import type { Carry, Held } from './story.ts';
import type { Strokes, Way } from './strokes.ts';

/** Whoever brings something looks at what she carries, not at her finger, so near enough is good enough: once the finger
 * has gone as far as a drag. Two touches on the same spot bring nothing anywhere. */
const aDrag = 60;
const sameSpot = 24;
const dropMisses = [0, 40, 80];
/** Two touches within so many milliseconds are one. */
const aSecondTouch = 600;

/** How many milliseconds something hangs in the air before it glides back, and how many it takes to land. */
const hangs = 1000;
const glides = 350;
const lands = 250;
/** So many it takes out of somebody's hands to where it is wanted. */
const travels = 400;
/** How many Tivvy takes to hop to where the child has only touched, and to sit down in her bed. */
const hops = 290;
const settles = 125;

/** In the points of her own figures, Tivvy is so tall, and so much of her is above the point by which she is placed. */
const tivvy = { tall: 454, above: 250 };
/** Taken up she hangs higher than she stood, by this part of her height: her feet have left the ground, and her shadow. */
const lifted = 0.08;
/** No lower than this on the stage: whoever stood among flowers is lifted out of them, shoes and all. */
const feetHang = 432;
/** Smaller she would vanish under the finger. */
const smallest = 0.34;
/** The higher she hangs, the fainter is her shadow; so many of her heights above the ground it is gone. */
const shadowReaches = 0.9;

const nowhere: Point = { x: 0, y: 0 };

/** How something hangs on the finger. */
type Hanging = Pick<Clip, 'x' | 'y' | 'scaleY' | 'turn'>;

export class Carrying {
  private readonly level: Level;
  private readonly stage: Stage;
  private readonly strokes: Strokes;
  /** Whose finger the thing follows; others may rest on the glass. */
  private finger = 0;
  private pickedUp = nowhere;
  private pickedUpAt = 0;
  /** Where the thing goes when nobody has it. */
  private home = nowhere;
  private letGoAt: number | null = null;
  private glide: Tween<Clip> | null = null;
  /** From the finger to the thing, and what that comes to within some ticks. */
  private reach = nowhere;
  private reaches = nowhere;
  /** How Tivvy swings on the finger, in degrees, and where she was. */
  private swing = { lean: 0, speed: 0, x: 0 };
  /** Tivvy's stays on the ground; in her bed there is none. */
  private shadow: Clip | null = null;
  private hopping = false;

  constructor(level: Level, stage: Stage, strokes: Strokes) {
    this.level = level;
    this.stage = stage;
    this.strokes = strokes;
    level.time.ticking(() => this.tick());
  }

  take(row: Carry, thing: string, point: Point, finger: number) {
    const { level } = this;
    const { game } = level;
    const ofTivvy = thing === 'tivvy';
    const usual = ofTivvy ? { Dbaby: 0 } : { dragObj: thing.split('/').at(-1)! };
    const [name, place] = Object.entries((typeof row.as === 'function' ? row.as(level, thing) : row.as) ?? usual)[0]!;
    const image = level.find(name);
    if (!image) return;
    if ('rub' in row && row.wears && game[`current${row.wears}`] === place) {
      rock(level, thing);
      return;
    }
    const before = level.find(thing)!;
    const gap = list(row.takes ? row.takes(thing) : thing).flatMap((taken) => level.find(taken) ?? []);
    level.lulls.rest();
    level.begins();
    level.held = { image, row, thing, gap };
    game.dragObject = image;
    image.stopAt(place);
    image.visible = true;
    image.open = false;
    level.clip.add(image, row.behind === undefined ? undefined : level.clip.indexOf(level.find(row.behind)!));

    this.finger = finger;
    this.pickedUp = point;
    this.pickedUpAt = level.time.now;
    this.letGoAt = null;
    const [x, y] = row.tip ?? [0, 0];
    this.reaches = { x, y };
    this.reach = this.reaches;
    const { middle } = before;
    const there = !middle || before.touches(point.x, point.y) ? point : before.toStage(middle.x, middle.y);
    this.home = { x: there.x + x, y: there.y + y };
    if (ofTivvy) this.lift(image, before, point);
    if (row.becomes) {
      this.home = gap.find(({ isShown }) => isShown)!.toStage();
      this.reaches = { x: this.home.x - point.x, y: this.home.y - point.y };
      this.reach = this.reaches;
    }
    for (const clip of gap) clip.visible = false;
    this.follow(point);
    game.playSound('ClickSound_Frondisel');
    game.hideMouse();
    const pointer = level.clip.find('bigHand');
    if (pointer) pointer.visible = false;
    // The hand that shows where to is seen before whatever is held.
    const hand = level.clip.find('hand1');
    if (hand) level.clip.add(hand);
    if (row.picked) level.happen(row.picked, { ...point, thing });
  }

  /** Tivvy leaves the ground, and her shadow stays there. */
  private lift(image: Clip, she: Clip, point: Point) {
    const { level } = this;
    const scale = Math.abs(she.scaleY);
    image.scale = figure(image, scale);
    this.home = placedAs(image, she);
    this.reach = { x: this.home.x - point.x, y: this.home.y - point.y };
    const height = Math.max(lifted * tivvy.tall * scale, feetOf(she) - feetHang);
    this.home.y -= height;
    this.reaches = { x: this.reaches.x, y: this.reaches.y - height };
    this.swing = { lean: 0, speed: 0, x: this.home.x };
    this.shadow ??= level.build('SHADOW22');
    this.shadow.open = false;
    this.shadow.opacity = 0;
    if (!bodyInBed(she)) level.clip.add(this.shadow, level.clip.indexOf(she));
    level.hints.close();
  }

  /** A touch while something is held. Gives back whether it means something else. */
  press(point: Point, finger: number): boolean {
    const { level } = this;
    const held = level.held!;
    const { image, row } = held;
    const { x, y, scaleY, turn } = image;
    if (!this.stage.fingers.has(this.finger)) this.finger = finger;
    if (finger === this.finger) {
      // Whoever touches the very place that is to be painted has the tip under her finger, not beside it.
      if (this.isOnPlace(point)) this.reach = this.reaches = nowhere;
      // Touched where it hangs, it does not jump to the finger, nor does it out of somebody's hands.
      const isTouched = row.becomes || image.touches(point.x, point.y);
      if ('to' in row && isTouched) this.reach = { x: image.x - point.x, y: image.y - point.y };
      this.follow(point);
      if ('rub' in row) this.strokes.rub(row, [image]);
    }
    return level.held === held && !this.putDown(point, { x, y, scaleY, turn }) && this.changesMind(point);
  }

  move(point: Point, finger: number, way: Way) {
    const { held } = this.level;
    if (!held || finger !== this.finger) return;
    // The mouse catches up with what has glided away from it.
    if (this.glide) this.reach = { x: held.image.x - point.x, y: held.image.y - point.y };
    if (this.stage.fingers.has(finger) && this.isOnPlace(point)) this.reaches = nowhere;
    this.follow(point);
    const { row, image } = held;
    if (!('rub' in row) || !(row.hovering || this.stage.fingers.has(finger))) return;
    const [x, y] = [image.x - point.x, image.y - point.y];
    this.strokes.rub(
      row,
      way.map((passed) => ({ x: passed.x + x, y: passed.y + y })),
    );
  }

  /** Whoever drags instead of touching twice puts down where the finger lifts. */
  release(point: Point, finger: number) {
    const { held, time } = this.level;
    if (!held || finger !== this.finger) return;
    const dragged = apart(point, this.pickedUp) > aDrag;
    if (dragged && this.putDown(point)) return;
    if (!('rub' in held.row)) this.letGoAt = time.now;
  }

  /** Whichever hand strokes has the brush, even if another one took it and lies there still. */
  changeHands(finger: number) {
    if (this.level.held && 'rub' in this.level.held.row) this.finger = finger;
  }

  private tick() {
    const { held, time } = this.level;
    if (!this.level.carriesTivvy && !this.hopping) this.shadow?.leave();
    if (!held) return;
    const { image } = held;
    const [x, y] = [this.reaches.x - this.reach.x, this.reaches.y - this.reach.y];
    if (x || y) {
      const step = Math.hypot(x, y) < 2 ? 1 : 0.45;
      this.reach = { x: this.reach.x + x * step, y: this.reach.y + y * step };
      if (!this.glide) image.at(image.x + x * step, image.y + y * step);
    }
    if (this.level.carriesTivvy) this.swings(held);
    if (held.row.becomes) {
      image.visible = apart(image, this.home) > 1;
      for (const clip of held.gap) clip.visible = !image.visible;
    }
    if (this.letGoAt === null || time.now < this.letGoAt + hangs) return;
    this.letGoAt = null;
    this.glide = tween(time, image).to(this.home, glides, sineOut);
  }

  private follow({ x, y }: Point) {
    this.letGoAt = null;
    this.glide?.stop();
    this.glide = null;
    this.level.held!.image.at(x + this.reach.x, y + this.reach.y);
  }

  /** Her legs trail behind the finger and swing out, and she grows on her way to where she will be nearer. */
  private swings({ image, row, gap }: Held) {
    const { swing } = this;
    const aside = image.x - swing.x;
    swing.speed = (swing.speed + aside * 0.22 - swing.lean * 0.16) * 0.84;
    swing.lean = between(-24, swing.lean + swing.speed, 24);
    swing.x = image.x;
    image.turn = swing.lean;
    const [from, to] = [gap[0], this.level.find(row.cast?.tivvy ?? '')];
    if (!from || !to) return;
    const there = placedAs(image, to);
    const way = Math.min(1, apart(image, this.home) / Math.max(1, apart(image, this.home) + apart(image, there)));
    const [before, after] = [from, to].map(({ scaleY }) => Math.max(smallest, Math.abs(scaleY))) as [number, number];
    // Lifted out of the flowers before everybody, her feet are already over the ground on which she will stand.
    const [ground, goal] = [feetOf(from), feetOf(to)];
    const lift = goal < ground ? between(0, (ground - feetHang) / (ground - goal), 1) : 0;
    const size = figure(image, before + (after - before) * (lift + (1 - lift) * way));
    image.scale += (size - image.scale) * 0.4;
    this.casts(image, ground + (goal - ground) * way);
  }

  /** Her shadow lies right below her: there is ground all the way from where she stood to where she will. */
  private casts(image: Clip, ground: number) {
    const [, top, , height] = image.extent()!;
    const tall = height * image.scaleY;
    const feet = image.y + top * image.scaleY + tall;
    const near = between(0, 1 - (ground - feet) / (tall * shadowReaches), 1);
    this.shadow!.at(image.x, Math.max(ground, feet), (tall / tivvy.tall) * (0.5 + near / 2)).opacity = near;
  }

  /** From where it hangs, or if the child touches a place without bringing it there, from where it has hung. */
  private putDown(point: Point, from: Hanging = this.level.held!.image): boolean {
    const { level } = this;
    const { image, row, thing } = level.held!;
    if (!('to' in row)) return false;
    const far = apart(point, this.pickedUp);
    const isThere = far > sameSpot && isOn(level, row.to, point, far > aDrag ? dropMisses : [0]);
    // Some bring it to the bubble that shows it, or touch that again.
    const isShown = row.wish !== undefined && level.time.now > this.pickedUpAt + aSecondTouch;
    if (!isThere && !(isShown && isOn(level, level.hints.open ?? [], point, [0]))) return false;
    const { x, y, scaleY, turn } = from;
    level.letGo();
    level.answer(row, { ...point, thing });
    const part = row.becomes && level.find(row.becomes);
    if (part) this.travel(image.at(x, y), part);
    if (thing !== 'tivvy' || level.over) return true;
    const she = level.find('tivvy')!;
    if (from === image) this.land(image, she, { x, y, scaleY });
    else this.hop(image, she, { x, y, scaleY, turn });
    return true;
  }

  /** Nobody has carried her there, so she hops, as she hung: her legs trail behind her. */
  private hop(image: Clip, she: Clip, { x, y, scaleY, turn }: Hanging) {
    const { time } = this.level;
    const size = figure(image, Math.abs(she.scaleY));
    const there = placedAs(image, she);
    const above = { x: there.x, y: there.y - lifted * tivvy.tall * Math.abs(she.scaleY), scaleY: size };
    Object.assign(image.at(x, y, scaleY), { turn });
    const inBed = bodyInBed(she) !== null;
    if (!inBed) {
      const scale = Math.abs(she.scaleY);
      tween(time, this.shadow!).to({ x: there.x, y: feetOf(she), scaleX: scale, scaleY: scale }, hops, quadInOut);
      this.hopping = true;
      this.land(image, she, above, hops);
    }
    // She is there already, though nobody sees her: so her eyes do not leap when she has come.
    she.opacity = 0.001;
    tween(time, image)
      .to({ ...above, scaleX: size }, hops, quadInOut)
      .call(() => {
        she.opacity = 1;
        this.hopping = false;
        if (!this.level.held) image.x = -300;
        if (inBed) this.land(image, she, above);
      });
    const leans = between(-16, (there.x - x) / 8, 16);
    tween(time, image)
      .to({ turn: leans }, hops / 2)
      .to({ turn: 0 }, hops / 2);
  }

  /** Out of somebody's hands it goes on by itself, and becomes a part of the clip that waits for it. */
  private travel(image: Clip, part: Clip) {
    const does = part.parent as Clip;
    does.stop();
    part.visible = false;
    image.visible = true;
    tween(this.level.time, image)
      .to({ ...part.toStage(), turn: part.turn }, travels, quadInOut)
      .call(() => {
        image.at(-300, 0).turn = 0;
        part.visible = true;
        does.play();
      });
  }

  /** She comes down from the finger to where she stands now, at once or after so many milliseconds. */
  private land(image: Clip, she: Clip, { x, y, scaleY }: Omit<Hanging, 'turn'>, after = 0) {
    const inBed = bodyInBed(she);
    if (inBed) {
      this.slipsUnderCover(image.at(x, y), she, inBed.children);
      return;
    }
    const place = { x: she.x, y: she.y, scaleX: she.scaleX, scaleY: she.scaleY };
    const size = scaleY / figure(image, Math.abs(she.scaleY));
    const [, top] = image.extent()!;
    she.at(x, y + top * scaleY + tivvy.above * size * Math.abs(she.scaleY));
    she.scaleX *= size;
    she.scaleY *= size;
    tween(this.level.time, she).wait(after).to(place, lands, sineOut);
  }

  /** Under her blanket she has no legs. So it comes up over the one who was carried, and they change places at her pillow. */
  private slipsUnderCover(image: Clip, she: Clip, parts: readonly Display[]) {
    const { time, clip } = this.level;
    const size = figure(image, Math.abs(she.scaleY));
    const { x } = parts.find(({ role }) => role === 'head')!.toStage();
    const upper = parts.filter(({ role }) => role !== 'cover');
    clip.add(image, clip.indexOf(she));
    for (const part of upper) part.visible = false;
    she.opacity = 0;
    tween(time, she).to({ opacity: 1 }, lands);
    tween(time, image)
      .to({ x, y: placedAs(image, she).y, scaleX: size, scaleY: size, turn: 0 }, lands, sineOut)
      .call(() => {
        for (const part of upper) part.visible = true;
      })
      .to({ opacity: 0 }, settles)
      .call(() => {
        if (!this.level.held) image.x = -300;
        image.opacity = 1;
      });
  }

  /** With one thing in her hand, she touches another one that is waited for. Tivvy is never left behind, and colour that can
   * be seen on her stays. */
  private changesMind(point: Point): boolean {
    const { level } = this;
    const { row, thing } = level.held!;
    if (thing === 'tivvy') return false;
    const others = level.touchable.filter((other) => other.wish !== undefined || other.when !== undefined);
    if (!others.some((other) => meant(level, level.offered(other), point, 0))) return false;
    if (meant(level, level.offered(row), point, 0) === thing) return false;
    if ('rub' in row && row.wears && this.strokes.hasBegun(row)) this.strokes.finish(row, point);
    else level.putBack();
    return true;
  }

  private isOnPlace(point: Point): boolean {
    const { row } = this.level.held!;
    return 'rub' in row && placesOf(row).some((place) => isIn(this.level, place, point));
  }
}

/** What she does in her bed, if that is where she is. */
function bodyInBed(she: Clip): Clip | null {
  const body = she.children.find((child) => child instanceof Clip && child.isShown) as Clip | undefined;
  return body?.children.some(({ role }) => role === 'cover') ? body : null;
}

/** The scale at which an image of Tivvy is as large as a figure of hers at another scale. */
const figure = (image: Clip, scale: number) => (scale * tivvy.tall) / image.extent()![3];

/** How low on the stage her feet are where she stands. */
const feetOf = (she: Clip) => she.toStage().y + (tivvy.tall - tivvy.above) * Math.abs(she.scaleY);

/** Where an image of Tivvy lies if it shows her as she stands there. */
function placedAs(image: Clip, she: Clip): Point {
  const { x, y } = she.toStage();
  const scale = Math.abs(she.scaleY);
  return { x, y: y - tivvy.above * scale - image.extent()![1] * figure(image, scale) };
}
