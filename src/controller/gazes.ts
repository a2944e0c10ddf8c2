// What everybody looks at, and whom it touches. Nobody has to be told: the story knows who speaks, who flies by, what the
// finger carries and what may be touched next. The first of these holds:
//
//   what the finger carries; who flies; where somebody points; who speaks; where the child has just touched something; what a
//   row is `about`; who is sad; who dances; what she wishes for, and what has just come; where her own clip has her look; what
//   she speaks of, and her listener; who else has a wish; what may be touched next, and now and then a friend or the child.
//
// While there is nothing for the child to do, what a row is `about` and where a clip has somebody look come before what she
// touches.
//
// Where something else is meant, a story's row says it: `about: 'tv'`, `about: [272, 208]`, `about: 'child'`. A clip of Tivvy's
// says it with eyes that have a gaze (library/characters/pairs-of-eyes.ts): `eyes: bareEyes.downLeft`.
//
// Nobody smiles at tears: whoever stands beside somebody sad worries with her, and who was sad stays so until she has a
// reason to be glad, or the child begins to help.
//
// somebody.ts knows how each of them is now, faces.ts shows where she looks and what she feels.

import { Clip } from '../kit/clip.ts';
import type { Container } from '../kit/container.ts';
import { list } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { type Found, facesIn } from './faces.ts';
import type { Hints } from './hints.ts';
import type { Lulls } from './lulls.ts';
import { everybody } from './people.ts';
import { atChild, moodOf, Seen, type Sight, Somebody } from './somebody.ts';
import type { Carry, Happening, Person, Play, Row, Swipe, Tap } from './story.ts';

/** So many ticks they look at what the child has touched. */
const aGlance = 30;
/** Touches that are nearer to each other than that, in points of the stage, are meant for the same thing. */
const sameSpot = 60;

/** Whoever longs for something looks at it for so many ticks, and for so many at the child who can bring it. */
const longing = [66, 30] as const;

const turns = (ticks: number, first: number, second: number) => ticks % (first + second) < first;

/** The level, with what is asked of it besides. */
interface Here extends Play {
  readonly lulls: Lulls;
  readonly hints: Hints;
}

export class Gazes {
  /** What the story's latest row is about. */
  about: Happening['about'];
  /** And whether somebody points there. */
  points: Happening['points'];
  private readonly level: Here;
  private readonly all: readonly Somebody[];
  private readonly guests: readonly Seen[];
  /** What may be touched next, and since when. */
  private next: readonly string[] = [];
  private since = 0;
  /** Somebody has a wish. */
  private isAsking = false;
  private ticks = 0;
  private touch: { at: Point; since: number; latest: number } | null = null;
  /** The middle of things, in their own points. */
  private readonly middles = new Map<Clip, Point>();

  constructor(level: Here) {
    this.level = level;
    this.all = everybody.map((who) => new Somebody(level, who));
    this.guests = (level.scene.guests ?? []).map((name) => new Seen(name, level.clip));
  }

  /** The child helps. */
  takeHeart() {
    for (const one of this.all) one.takesHeart();
  }

  /** The child touches something that does nothing: what has she found there? Who taps on and on has shown it already. */
  touched(at: Point) {
    const { touch, ticks } = this;
    const again = touch && ticks < touch.latest + aGlance && apart(at, touch.at) < sameSpot;
    this.touch = { at, since: again ? touch.since : ticks, latest: ticks };
  }

  /** All that are to be seen. */
  get faces(): readonly Found[] {
    return this.all.flatMap(({ found }) => found ?? []);
  }

  isSad = (who: Person) => this.all.some((one) => one.who === who && one.isSad);

  tick() {
    const { level } = this;
    this.ticks++;
    this.since++;
    if (level.held) this.takeHeart();
    const isAsking = everybody.some(level.hints.isAsking);
    if (this.ticks % 6 === 1 || isAsking !== this.isAsking) this.lookAhead(isAsking);
    // Who has just begun something else is as quiet as before.
    for (const one of this.all) this.quieten(one);
    const { faces, speakers } = this.find();
    for (const one of this.all) {
      const clip = level.find(one.who);
      one.find(faces.get(one.who) ?? null, {
        speaks: speakers.has(one.who),
        wishes: level.hints.isAsking(one.who),
        isOnlyImpatient: clip?.label === 'tense' && level.isProud(clip),
      });
    }
    for (const guest of this.guests) this.seeGuest(guest);
    const there = this.all.filter(({ found }) => found);
    const seen = [...there, ...this.guests.filter(({ at }) => at)];
    for (const one of there) {
      const others = seen.filter((other) => other !== one);
      one.look(this.sightOf(one, others), others);
      this.quieten(one);
    }
  }

  /** Whoever worries has a quiet body, too: nobody swings her skirt beside tears. */
  private quieten({ who, worries }: Somebody) {
    for (const figure of this.level.find(who)?.children ?? []) if (figure instanceof Clip) figure.subdued = worries;
  }

  private seeGuest(guest: Seen) {
    const clip = this.level.sees(guest.who) && this.level.find(guest.who);
    const { found, speaks } = clip ? facesIn(clip) : { found: [], speaks: false };
    const [face] = found;
    const at = face ? face.eyes.toStage() : clip ? this.middleOf(clip) : null;
    guest.see(at, face ? moodOf(face) : 'calm', speaks || !!face?.speaks);
  }

  /** All faces on the stage. Some clips hold more than one, and then each is hers whose eyes it has. */
  private find() {
    const faces = new Map<Person, Found>();
    const speakers = new Set<Person>();
    const { level } = this;
    const look = (within: Container, who: Person) => {
      const { found, speaks } = facesIn(within);
      if (speaks) speakers.add(who);
      const own = found.find(({ of }) => of === who) ?? found[0];
      for (const face of found) {
        const whose = face === own ? who : (face.of as Person);
        if (face.speaks) speakers.add(whose);
        if (face === own || !faces.has(whose)) faces.set(whose, face);
      }
    };
    if (level.held && level.carriesTivvy) look(level.held.image, 'tivvy');
    for (const person of everybody) if (level.sees(person)) look(level.find(person)!, person);
    return { faces, speakers };
  }

  private sightOf(me: Somebody, others: readonly Seen[]): Sight {
    const { held } = this.level;
    const at = (other: Seen | undefined): Sight | null => (other ? [other.who, other.at] : null);
    /** Others may fly by, too, or stand nearer to Tivvy. */
    const meant = others.filter(isPerson).find(({ who }) => who === this.about);
    const friend = at(
      me.who === 'tivvy' ? (meant ?? nearest(me, others, isPerson)) : others.find(({ who }) => who === 'tivvy'),
    );
    if (held) {
      if ('rub' in held.row && me.who === 'tivvy' && isOnHer(held.row)) return atChild;
      const places = this.level.carriesTivvy && me.who === 'tivvy' && 'to' in held.row ? held.row.to : null;
      return places ? (this.thing(list(places)[0]!) ?? atChild) : ['held', this.middleOf(held.image)];
    }
    /** The child may do something. */
    const isHerTurn = this.next.length > 0;
    const isTold = me.found!.eyes.children.some(({ note }) => note?.iris?.told);
    const busy =
      at(meant?.flies ? meant : others.find(({ flies }) => flies)) ??
      (this.points ? this.saidToBe(me, friend) : null) ??
      at(others.find(({ speaks }) => speaks)) ??
      (isHerTurn ? this.justTouched(me) : null) ??
      this.saidToBe(me, friend) ??
      (isTold ? null : this.justTouched(me)) ??
      at(nearest(me, others, ({ isSad }) => isSad)) ??
      at(nearest(me, others, ({ dances }) => dances));
    if (busy) return busy;
    const wanted = this.wanted(me);
    if (me.wishes && wanted) return turns(me.wishes, ...longing) ? wanted : atChild;
    if (me.wishes) return turns(me.wishes, 50, 34) ? atChild : (friend ?? atChild);
    if (wanted && this.since < 60) return wanted;
    if (isTold) return ['as told', 'as told'];
    if (me.speaks) return turns(me.speaks, 40, 26) ? (wanted ?? friend ?? atChild) : (friend ?? atChild);
    const wishing = others.filter(isPerson).find(({ wishes }) => wishes);
    if (wishing) return turns(wishing.wishes, 70, 24) ? at(wishing)! : atChild;
    if (friend) return turns(this.since - 60, 64, 32) ? friend : (wanted ?? atChild);
    return wanted && turns(this.since - 60, ...longing) ? wanted : atChild;
  }

  private justTouched(me: Somebody): Sight | null {
    if (!this.touch || this.ticks > this.touch.since + aGlance || me.speaks) return null;
    const { at, since } = this.touch;
    return this.level.find(me.who)?.touches(at.x, at.y) ? atChild : [`touch ${since}`, at];
  }

  /** Who speaks about something looks at her listener, too, and nobody looks at herself. */
  private saidToBe(me: Somebody, friend: Sight | null): Sight | null {
    const { about } = this;
    if (!about) return null;
    if (about === me.who || (me.speaks && !turns(me.speaks, 40, 26))) return friend;
    if (about === 'child' || (this.next.length > 0 && !turns(this.since, ...longing))) return atChild;
    return typeof about === 'string' ? this.thing(about) : [String(about), this.level.clip.toStage(about[0], about[1])];
  }

  /** What may be touched next; of several things, the one that beckons. Nobody looks at herself. */
  private wanted(me: Somebody): Sight | null {
    const { beckons } = this.level.lulls;
    const next = this.next.filter((name) => !name.startsWith(me.who));
    const name = next.includes(beckons) ? beckons : next[0];
    return name ? this.thing(name) : null;
  }

  private thing(name: string): Sight | null {
    const known = [...this.all, ...this.guests].find(({ who }) => who === name);
    if (known) return known.at && [name, known.at];
    const clip = this.level.sees(name) && this.level.find(name);
    return clip ? [name, this.middleOf(clip)] : null;
  }

  private middleOf(clip: Clip): Point {
    if (this.ticks % 12 === 0) this.middles.clear();
    let middle = this.middles.get(clip);
    if (!middle) {
      middle = clip.middle ?? { x: 0, y: 0 };
      this.middles.set(clip, middle);
    }
    return clip.toStage(middle.x, middle.y);
  }

  private lookAhead(isAsking: boolean) {
    const { level } = this;
    this.isAsking = isAsking;
    const names = level.scene.story.flatMap((row) => {
      if (!isWaited(row)) return [];
      // She looks at what she wishes for before her bubble is open.
      if (!level.awaits(isAsking ? { ...row, wish: undefined, when: row.wish ?? row.when } : row)) return [];
      if ('swipe' in row) return [row.swipe];
      // And if she wants to be carried, at the place where to.
      return 'to' in row && row.carry === 'tivvy' ? ['tivvy', ...list(row.to)] : level.offered(row);
    });
    const next = names.filter((name) => level.sees(name));
    if (next[0] !== this.next[0]) this.since = 0;
    this.next = next;
  }
}

const isWaited = (row: Row): row is Tap | Carry | Swipe =>
  ('tap' in row || 'carry' in row || 'swipe' in row) && (row.wish !== undefined || row.when !== undefined);

/** Whoever is wiped or painted holds still. */
const isOnHer = ({ rub }: Extract<Row, { rub: unknown }>) =>
  list(rub as string | readonly string[]).every((place) => typeof place !== 'string' || place.startsWith('tivvy'));

const isPerson = (other: Seen): other is Somebody => other instanceof Somebody;

/** Of those for whom something holds. */
function nearest(me: Seen, others: readonly Seen[], holds: (other: Seen) => boolean): Seen | undefined {
  const far = ({ at }: Seen) => Math.abs(at!.x - me.at!.x);
  return others.filter(holds).sort((one, other) => far(one) - far(other))[0];
}
