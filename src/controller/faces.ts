// How a gaze is seen. Irises glide to where somebody looks, lids and a little of her face go along, and she blinks on the way;
// and whoever feels with somebody else wears her worried face over her own. All of it is worked out on the face itself, so
// mirrored, tilted and turned heads are right. Where to look is decided in gazes.ts; eyes tell how far they go (Note in
// library/characters/eyes.ts).

import { phraseBooks } from '../../audio/lines.ts';
import { between } from '../kit/between.ts';
import { Clip } from '../kit/clip.ts';
import type { Container } from '../kit/container.ts';
import type { Display } from '../kit/display.ts';
import { matrixOf, type Point } from '../kit/matrix.ts';
import { worriedFaces } from '../library/characters/worried-faces.ts';
import type { Play } from './story.ts';

const ahead: Point = { x: 0, y: 0 };

/** From so far away, in points of the face, somebody turns her eyes as far as they go. */
const farAway = 60;
/** Of what is left of its way, so much goes an iris on each tick, but never from ahead to the edge at once; and so much the face
 * behind it. */
const [quick, slow] = [0.45, 0.18];
/** The face goes by a part of the distance between the irises. */
const follows = 0.07;
/** Whoever blinks as she looks elsewhere does not blink again for a while. */
const [farLook, restsFor] = [0.8, 24];
/** For so many ticks lids go down before they are shut. */
const closing = 1;
/** Eyes would blink by themselves with every round; so often they stay open. Else everybody would seem sleepy, and people who
 * began to do something together would blink together. */
const staysAwake = 0.6;

/** Something is seen in place of all that a clip holds, and goes along with it. */
class Cover {
  private readonly made = new Map<string, Clip>();
  private readonly level: Play;
  private over: Clip | null = null;
  private worn: Clip | null = null;
  private readonly hidden = new Set<Display>();

  constructor(level: Play) {
    this.level = level;
  }

  put(over: Clip, symbol: string): Clip {
    const worn = this.made.get(symbol) ?? this.level.build(symbol);
    this.made.set(symbol, worn);
    if (this.over !== over || this.worn !== worn) {
      this.takeOff();
      over.add(worn);
    }
    [this.over, this.worn] = [over, worn];
    for (const child of over.children) {
      if (child === worn || !child.visible) continue;
      child.visible = false;
      this.hidden.add(child);
    }
    return worn;
  }

  takeOff() {
    this.worn?.leave();
    for (const child of this.hidden) child.visible = true;
    this.hidden.clear();
    this.over = null;
    this.worn = null;
  }
}

/** On which frames lids begin to go down, are shut, and are open again; nothing for eyes that do not blink. */
function blinkOf({ plan }: Clip): { closing: number; shut: number; open: number } | undefined {
  const steps = plan.layers.find(({ layer }) => layer.note?.iris)?.steps ?? [];
  const at = steps.findIndex(({ on }) => !on);
  const [closing, shut, open] = [steps[at - 1], steps[at], steps[at + 1]];
  return closing && shut && open && { closing: closing.frame, shut: shut.frame, open: open.frame };
}

/** Sends eyes into their next blink, or where their lids are just shut. */
function blink(eyes: Clip, at: 'closing' | 'shut') {
  const frames = blinkOf(eyes);
  if (frames) eyes.playFrom(frames[at]);
}

/** One pair of eyes on the stage. */
export interface Found {
  /** Whose eyes they are drawn as. */
  of: string;
  eyes: Clip;
  mouth: Clip | undefined;
  /** The mouth and what sticks to it. */
  below: readonly Display[];
  /** Her words stand in the same clip as her face. */
  speaks?: true;
}

/** Parts of a figure in which nobody has eyes. */
const limbs = /arm|hand|thigh|leg|foot|bunch|dress|skirt|gown|hips|wings|hair|shadow/i;

/** All faces that can be seen in a clip, and whether somebody says something there: that stands in a phrase book. */
export function facesIn(within: Container, found: Found[] = []): { found: Found[]; speaks: boolean } {
  let speaks = false;
  let own: Found | undefined;
  for (const child of within.children) {
    if (child.isHidden || child.mask === '' || !(child instanceof Clip)) continue;
    if (limbs.test(child.role)) continue;
    const brow = child.children.find(({ note }) => note?.brow)?.note?.brow;
    if (brow) {
      const below = within.children.filter(({ role }) => role === 'lips' || role === 'mouth' || role === 'dirt');
      const mouth = below.find((part): part is Clip => part instanceof Clip && part.role !== 'dirt');
      own = { of: brow.of, eyes: child, mouth, below };
      found.push(own);
    } else if (child.symbol in phraseBooks) speaks = true;
    else if (facesIn(child, found).speaks) speaks = true;
  }
  if (!speaks || !own) return { found, speaks };
  own.speaks = true;
  return { found, speaks: false };
}

export class Face {
  /** Where she looks on her own face: 1 is as far to the right, or down, as her eyes go. */
  readonly gaze: Point = { ...ahead };
  private readonly shift: Point = { ...ahead };
  private readonly overEyes: Cover;
  private readonly overMouth: Cover;
  private found: Found | null = null;
  private worries = false;
  /** Ticks until her lids are shut, and her face changes. */
  private changes = 0;
  private blinked = 0;
  private readonly level: Play;

  constructor(level: Play) {
    this.level = level;
    this.overEyes = new Cover(level);
    this.overMouth = new Cover(level);
  }

  /** Another tick: she looks at a place on the stage, at the child (null), or where her clip has her look. Gives back whether
   * she looks worried. */
  tick(found: Found, at: Point | null | 'as told', worries: boolean): boolean {
    const isNew = this.found?.eyes !== found.eyes;
    this.found = found;
    const eyes = this.wear(found, worries && found.of in worriedFaces, isNew);
    const irises = eyes.children.filter((child) => child.note?.iris);
    const turned = isTurned(eyes);
    const to = at === 'as told' ? asTold(irises) : at ? this.towards(found.eyes, irises, at) : ahead;
    this.blinked++;
    this.keepAwake(eyes);
    const far = Math.hypot(to.x - this.gaze.x, to.y - this.gaze.y);
    if (far > farLook && this.blinked > restsFor && !isNew && irises.length) {
      this.blinked = 0;
      blink(eyes, 'closing');
    }
    for (const way of ['x', 'y'] as const) {
      this.gaze[way] += between(-1, (to[way] - this.gaze[way]) * quick, 1);
      this.shift[way] += (between(-1, to[way], 1) - this.shift[way]) * slow;
    }
    turnEyes(eyes, irises, this.gaze);
    this.turnFace(found, irises, turned);
    return this.worries;
  }

  private keepAwake(eyes: Clip) {
    const frames = blinkOf(eyes);
    if (!frames || eyes.frame !== frames.closing) return;
    if (this.blinked <= restsFor || this.level.random() < staysAwake) eyes.playFrom(frames.open);
    else this.blinked = 0;
  }

  /** A place on the stage as a direction on her face. */
  private towards(eyes: Container, irises: readonly Display[], at: Point): Point {
    const middle = middleOf(irises);
    const { x, y } = eyes.fromStage(at.x, at.y);
    const [right, low] = [(x - middle.x) / farAway, (y - middle.y) / farAway];
    const reach = Math.max(1, Math.cbrt(Math.abs(right) ** 3 + Math.abs(low) ** 3));
    return Number.isFinite(reach) ? { x: right / reach, y: low / reach } : ahead;
  }

  private turnFace({ eyes, below }: Found, irises: readonly Display[], turned: boolean) {
    const [one, other] = irises;
    if (!one || !other) return;
    const by = follows * Math.abs(other.x - one.x);
    const right = this.shift.x * by * (turned ? 0.3 : 1);
    const low = this.shift.y * by * 0.8;
    const { a, b, c, d } = matrixOf(eyes);
    eyes.awayX = a * right + c * low;
    eyes.awayY = b * right + d * low;
    for (const part of below) {
      part.awayX = 1.4 * eyes.awayX;
      part.awayY = 1.4 * eyes.awayY;
    }
  }

  /** Her own face, or the worried one over it. It comes and goes while her lids are shut, or with another clip. */
  private wear({ of, eyes, mouth }: Found, worries: boolean, isNew: boolean): Clip {
    const [worn, silent, talks] = worriedFaces[of === 'tivvy' && isTurned(eyes) ? 'turned tivvy' : of] ?? [];
    if (this.worries !== worries && this.changes === 0) {
      this.changes = closing + 1;
      blink(this.worries ? this.overEyes.put(eyes, worn!) : eyes, 'closing');
    }
    if (this.changes > 0 && (--this.changes === 0 || isNew)) {
      this.changes = 0;
      this.worries = worries;
      this.blinked = 0;
      if (worries) blink(this.overEyes.put(eyes, worn!), 'shut');
      else if (!isNew) blink(eyes, 'shut');
    }
    if (!this.worries) {
      this.overEyes.takeOff();
      this.overMouth.takeOff();
      return eyes;
    }
    // Lips that speak go in step with the voice.
    if (mouth) this.overMouth.put(mouth, mouth.mode === 'synched' ? talks! : silent!);
    return this.overEyes.put(eyes, worn!);
  }
}

const middleOf = (irises: readonly Display[]): Point => {
  const [x, y] = [0, 1].map(
    (way) => irises.reduce((sum, { note }) => sum + note!.iris!.ahead[way as 0 | 1], 0) / (irises.length || 1),
  );
  return { x: x!, y: y! };
};

const turnedEyes = new Map<string, boolean>();
/** The far eye of a turned head is narrower. */
function isTurned({ symbol, plan }: Clip): boolean {
  let turned = turnedEyes.get(symbol);
  if (turned === undefined) {
    const [one = 0, other = 0] = plan.layers.flatMap(({ layer }) => layer.note?.iris?.reach[0] ?? []);
    turned = Math.abs(one - other) > 0.01 * one;
    turnedEyes.set(symbol, turned);
  }
  return turned;
}

/** Where a clip has them look. */
function asTold(irises: readonly Display[]): Point {
  const [one] = irises;
  if (!one) return ahead;
  const { ahead: from, reach } = one.note!.iris!;
  const low = one.y - from[1];
  return { x: (one.x - from[0]) / reach[0], y: low / reach[low < 0 ? 1 : 2] };
}

function turnEyes(eyes: Container, irises: readonly Display[], gaze: Point) {
  let open = false;
  for (const iris of irises) {
    const { ahead: from, reach, open: opening } = iris.note!.iris!;
    open = iris.mask === opening;
    // Under half shut lids nobody looks up: nothing but white would be left.
    const low = open ? gaze.y : Math.max(0, gaze.y);
    iris.awayX = from[0] + gaze.x * reach[0] - iris.x;
    iris.awayY = from[1] + low * reach[low < 0 ? 1 : 2] - iris.y;
  }
  for (const lid of eyes.children) {
    if (!lid.note?.lid) continue;
    const { looking, shows, moves = 0 } = lid.note.lid;
    const far = open ? between(0, looking === 'up' ? -gaze.y : gaze.y, 1) : 0;
    lid.awayY = far * moves;
    if (shows) lid.opacity = between(0, (far - shows[0]) / (shows[1] - shows[0]), 1);
  }
}
