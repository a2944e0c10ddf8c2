// How somebody is at this moment, as others see her: where she is, whether she speaks, flies, dances or is sad. gazes.ts decides
// by that where everybody looks.

import type { Container } from '../kit/container.ts';
import type { Point } from '../kit/matrix.ts';
import type { Mood } from '../library/characters/eyes.ts';
import { Face, type Found } from './faces.ts';
import type { Person, Play } from './story.ts';

/** How many ticks it takes her to notice something. */
const notices: Readonly<Record<Person, number>> = { tivvy: 2, zazor: 2, zir: 3, zaveda: 4, vir: 4, duvad: 5, dazoz: 6 };

/** A feeling counts once it has lasted. */
const lasting = 8;

/** Calm words console whoever was sad after so many ticks: her face is calm before her bubble with sad ones has closed. A glad face
 * does it in a third of that. */
const consoled = 12;

/** Whoever has pitied somebody is not glad at once: the other may only have been looked at for a moment. But if she laughs, all is
 * well. */
const relief = 10;

/** How fast a face has to go to be looked at, and how slowly it goes when that is over: in points a tick, over some ticks. */
const flying = [4, 2] as const;
const dancing = [1.6, 0.8] as const;
const evenedOver = 7;
/** Farther than this nobody flies in a tick: she is shown elsewhere. */
const leap = 60;

/** A place on the stage, the child (null), or where her own clip has her look. */
type Place = Point | null | 'as told';
export type Sight = readonly [what: string, at: Place];
export const atChild: Sight = ['child', null];

/** Whoever can be looked at: a person, or a guest such as a bee. */
export class Seen {
  readonly who: string;
  at: Point | null = null;
  /** For how many ticks she has been speaking. */
  speaks = 0;
  flies = false;
  dances = false;
  protected mood: Mood = 'calm';
  private sad = 0;
  private speed = 0;
  private way: Point = { x: 0, y: 0 };
  /** Where she was in the scene: nobody flies because the view comes closer. */
  private was: Point | null = null;
  private readonly scene: Container;

  constructor(who: string, scene: Container) {
    this.who = who;
    this.scene = scene;
  }

  get isSad() {
    return this.sad > lasting;
  }

  get isGlad() {
    return this.mood === 'glad' || this.mood === 'bright';
  }

  /** How others see her on this tick; without a place they do not. */
  see(at: Point | null, mood: Mood, speaks: boolean) {
    const is = at && this.scene.fromStage(at.x, at.y);
    const far = is && this.was ? { x: is.x - this.was.x, y: is.y - this.was.y } : { x: 0, y: 0 };
    this.was = is;
    this.at = at;
    this.mood = mood;
    this.speaks = speaks ? this.speaks + 1 : 0;
    this.sad = at && mood === 'sad' ? this.sad + 1 : 0;
    if (Math.hypot(far.x, far.y) > leap) return;
    this.speed += (Math.hypot(far.x, far.y) - this.speed) / evenedOver;
    this.way.x += (far.x - this.way.x) / evenedOver;
    this.way.y += (far.y - this.way.y) / evenedOver;
    this.flies = at !== null && Math.hypot(this.way.x, this.way.y) > flying[this.flies ? 1 : 0];
    this.dances = at !== null && this.speed > dancing[this.dances ? 1 : 0];
  }
}

/** One of those whom the level plays with. */
export class Somebody extends Seen {
  declare readonly who: Person;
  found: Found | null = null;
  /** For how many ticks she has been wishing. */
  wishes = 0;
  /** About somebody else. */
  worries = false;
  /** She was sad, and nothing has changed that. */
  private grieves = false;
  private glad = 0;
  /** For how many ticks nobody has been sad beside her. */
  private relieved = relief;
  private readonly face: Face;
  private sight: Sight = atChild;
  private noticed = 0;

  constructor(level: Play, who: Person) {
    super(who, level.clip);
    this.face = new Face(level);
  }

  override get isSad() {
    return super.isSad || (this.grieves && !this.isGlad);
  }

  takesHeart() {
    this.grieves = false;
  }

  /** Nobody pities whoever is only impatient. */
  find(found: Found | null, { speaks = false, wishes = false, isOnlyImpatient = false }) {
    this.found = found;
    this.wishes = wishes ? this.wishes + 1 : 0;
    const mood = !found || isOnlyImpatient ? 'own' : moodOf(found);
    this.see(found?.eyes.toStage() ?? null, mood, speaks);
    if (this.isGlad) this.glad += 3;
    else this.glad = this.mood === 'calm' && speaks ? this.glad + 1 : 0;
    this.grieves = found !== null && (super.isSad || this.grieves) && this.glad <= consoled;
  }

  /** She looks there as soon as she has noticed it, and her face shows whether she worries. */
  look(sight: Sight, others: readonly Seen[]) {
    const touched = others.some(({ isSad }) => isSad);
    const isNew = sight[0] !== this.sight[0];
    this.noticed = isNew ? this.noticed + 1 : 0;
    if (!isNew || this.noticed > notices[this.who]) {
      this.sight = sight;
      this.noticed = 0;
    }
    if (touched) this.relieved = 0;
    else this.relieved = others.some(({ isGlad }) => isGlad) ? relief : this.relieved + 1;
    const pities = this.relieved < relief;
    // Who says something kind to her may smile.
    const worries = this.mood === 'calm' ? pities || this.grieves : this.mood === 'glad' && touched && !this.speaks;
    this.worries = this.face.tick(this.found!, this.sight[1], worries);
  }
}

export const moodOf = ({ eyes }: Found): Mood =>
  eyes.children.find(({ note }) => note?.brow)?.note?.brow?.mood ?? 'calm';
