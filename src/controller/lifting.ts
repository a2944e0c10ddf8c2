// How Tivvy hangs on a finger: she leaves the ground, her legs trail behind and swing out, and she grows on her way to where she
// will be nearer. Then she comes down, hops to where the child has only touched, or slips into her bed.

import { between } from '../kit/between.ts';
import { Clip } from '../kit/clip.ts';
import type { Display } from '../kit/display.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { quadInOut, sineOut, type Tween, tween } from '../kit/tween.ts';
import type { Level } from './level.ts';
import type { Held, Placed } from './story.ts';

/** In the points of her own figures, she is so tall, and so much of her is above the point by which she is placed. */
const tivvy = { tall: 454, above: 250 };
/** Taken up she hangs higher than she stood, by this part of her height: her feet have left the ground, and her shadow. */
const higher = 0.08;
/** No lower than this on the stage: whoever stood among flowers is lifted out of them, shoes and all. */
const lowestFeet = 432;
/** Smaller she would vanish under the finger. */
const smallest = 0.34;
/** The higher she hangs, the fainter is her shadow; so many of her heights above the ground it is gone. */
const shadowFades = 0.9;
/** How many milliseconds it takes her to hop, to come down, and to sit down in her bed. */
const takes = { hop: 290, landing: 250, sittingDown: 125 };

export class Lifting {
  private readonly level: Level;
  /** How she swings, in degrees, and where she was. */
  private swing = { lean: 0, speed: 0, x: 0 };
  /** Hers stays on the ground; in her bed there is none. */
  private shadow: Clip | null = null;
  /** What she does after the finger has let go. */
  private readonly moves: Tween<Clip>[] = [];

  constructor(level: Level) {
    this.level = level;
  }

  /** She leaves the ground. Tells where her image lies if she still stood there, and how much higher she will hang. */
  lift(image: Clip, she: Clip): { stood: Point; height: number } {
    const { level } = this;
    const scale = Math.abs(she.scaleY);
    image.scale = figure(image, scale);
    const stood = placedAs(image, she);
    const height = Math.max(higher * tivvy.tall * scale, feetOf(she) - lowestFeet);
    this.swing = { lean: 0, speed: 0, x: stood.x };
    this.shadow ??= level.build('SHADOW22');
    this.shadow.open = false;
    this.shadow.opacity = 0;
    if (!bodyInBed(she)) level.clip.add(this.shadow, level.clip.indexOf(she));
    level.hints.close();
    return { stood, height };
  }

  /** Whoever takes her up again finds her where she was going. */
  arrive() {
    while (this.moves.length) this.moves.pop()!.finish();
  }

  /** With each tick. `home` is where she hung when she was taken up. */
  hang({ image, row, gap }: Held, home: Point) {
    const { swing } = this;
    const aside = image.x - swing.x;
    swing.speed = (swing.speed + aside * 0.22 - swing.lean * 0.16) * 0.84;
    swing.lean = between(-24, swing.lean + swing.speed, 24);
    swing.x = image.x;
    image.turn = swing.lean;
    const [from, to] = [gap[0], this.level.find(row.cast?.tivvy ?? '')];
    if (!from || !to) return;
    const there = placedAs(image, to);
    const come = apart(image, home);
    const way = come / Math.max(1, come + apart(image, there));
    const [before, after] = [from, to].map(({ scaleY }) => Math.max(smallest, Math.abs(scaleY))) as [number, number];
    // Lifting out of the flowers before everybody, her feet are already over the ground on which she will stand.
    const [ground, goal] = [feetOf(from), feetOf(to)];
    const lift = goal < ground ? between(0, (ground - lowestFeet) / (ground - goal), 1) : 0;
    const size = figure(image, before + (after - before) * (lift + (1 - lift) * way));
    image.scale += (size - image.scale) * 0.4;
    this.castShadow(image, ground + (goal - ground) * way);
  }

  /** It lies right below her: there is ground all the way from where she stood to where she will. */
  private castShadow(image: Clip, ground: number) {
    const [, top, , height] = image.extent()!;
    const tall = height * image.scaleY;
    const feet = image.y + top * image.scaleY + tall;
    const near = between(0, 1 - (ground - feet) / (tall * shadowFades), 1);
    this.shadow!.at(image.x, Math.max(ground, feet), (tall / tivvy.tall) * (0.5 + near / 2)).opacity = near;
  }

  /** Nobody has carried her there, so she hops, as she hung: her legs trail behind her. */
  hop(image: Clip, she: Clip, { x, y, scaleY, turn }: Placed) {
    const size = figure(image, Math.abs(she.scaleY));
    const there = placedAs(image, she);
    const above = { x: there.x, y: there.y - higher * tivvy.tall * Math.abs(she.scaleY), scaleY: size };
    Object.assign(image.at(x, y, scaleY), { turn });
    const inBed = bodyInBed(she) !== null;
    if (inBed) this.shadow!.leave();
    else {
      const scale = Math.abs(she.scaleY);
      this.move(this.shadow!)
        .to({ x: there.x, y: feetOf(she), scaleX: scale, scaleY: scale }, takes.hop, quadInOut)
        .call(() => this.shadow!.leave());
      this.land(image, she, above, takes.hop);
    }
    // She is there already, though nobody sees her: so her eyes do not leap when she has come.
    she.opacity = 0.001;
    this.move(image)
      .to({ ...above, scaleX: size }, takes.hop, quadInOut)
      .call(() => {
        she.opacity = 1;
        if (inBed) this.land(image, she, above);
        else putAside(image);
      });
    const leans = between(-16, (there.x - x) / 8, 16);
    this.move(image)
      .to({ turn: leans }, takes.hop / 2)
      .to({ turn: 0 }, takes.hop / 2);
  }

  /** She comes down from the finger to where she stands now. */
  comeDown(image: Clip, she: Clip, from: Placed) {
    this.shadow!.leave();
    this.land(image, she, from);
  }

  private land(image: Clip, she: Clip, { x, y, scaleY }: Pick<Placed, 'x' | 'y' | 'scaleY'>, after = 0) {
    const inBed = bodyInBed(she);
    if (inBed) {
      this.slipUnderCover(image.at(x, y), she, inBed.children);
      return;
    }
    const place = { x: she.x, y: she.y, scaleX: she.scaleX, scaleY: she.scaleY };
    const size = scaleY / figure(image, Math.abs(she.scaleY));
    const [, top] = image.extent()!;
    she.at(x, y + top * scaleY + tivvy.above * size * Math.abs(she.scaleY));
    she.scaleX *= size;
    she.scaleY *= size;
    this.move(she).wait(after).to(place, takes.landing, sineOut);
  }

  /** Under her blanket she has no legs. So it comes up over the one who was carried, and they change places at her pillow. */
  private slipUnderCover(image: Clip, she: Clip, parts: readonly Display[]) {
    const { clip } = this.level;
    const size = figure(image, Math.abs(she.scaleY));
    const { x } = parts.find(({ role }) => role === 'head')!.toStage();
    const upper = parts.filter(({ role }) => role !== 'cover');
    clip.add(image, clip.indexOf(she));
    for (const part of upper) part.visible = false;
    she.opacity = 0;
    this.move(she).to({ opacity: 1 }, takes.landing);
    this.move(image)
      .to({ x, y: placedAs(image, she).y, scaleX: size, scaleY: size, turn: 0 }, takes.landing, sineOut)
      .call(() => {
        for (const part of upper) part.visible = true;
      })
      .to({ opacity: 0 }, takes.sittingDown)
      .call(() => {
        putAside(image).opacity = 1;
      });
  }

  private move(clip: Clip): Tween<Clip> {
    const move = tween(this.level.time, clip);
    this.moves.push(move);
    return move;
  }
}

/** An image that nobody carries lies beside the stage. */
export const putAside = (image: Clip) => image.at(-300, image.y);

/** What she does in her bed, if that is where she is. */
function bodyInBed(she: Clip): Clip | null {
  const body = she.children.find((child) => child instanceof Clip && child.isShown) as Clip | undefined;
  return body?.children.some(({ role }) => role === 'cover') ? body : null;
}

/** The scale at which an image of hers is as large as a figure of hers at another scale. */
const figure = (image: Clip, scale: number) => (scale * tivvy.tall) / image.extent()![3];

/** How low on the stage her feet are where she stands. */
const feetOf = (she: Clip) => she.toStage().y + (tivvy.tall - tivvy.above) * Math.abs(she.scaleY);

/** Where an image of hers lies if it shows her as she stands there. */
function placedAs(image: Clip, she: Clip): Point {
  const { x, y } = she.toStage();
  const scale = Math.abs(she.scaleY);
  return { x, y: y - tivvy.above * scale - image.extent()![1] * figure(image, scale) };
}
