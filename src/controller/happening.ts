// What happens in a level when a row of its story does, in the order in which story.ts lists it:
//
//   level.happen({ hide: 'bee', send: { tivvy: 'clap' }, later: { ticks: 60, ends: true } });

import { between } from '../kit/between.ts';
import type { Clip } from '../kit/clip.ts';
import { tickLength } from '../kit/clock.ts';
import { Container } from '../kit/container.ts';
import type { Display } from '../kit/display.ts';
import { list } from '../kit/list.ts';
import { apart } from '../kit/matrix.ts';
import { safely } from '../kit/safely.ts';
import { quadInOut, sineOut, tween } from '../kit/tween.ts';
import type { Call } from '../library/calls.ts';
import type { SoundId } from '../library/game.ts';
import type { Gazes } from './gazes.ts';
import type { Hints } from './hints.ts';
import { people } from './people.ts';
import { changeMusic, hush, type SoundName } from './sounds.ts';
import type { At, Happening, Noises, Person, Play, Touch } from './story.ts';

/** What Tivvy has had is a little smaller there than in its place. */
const inHerHands = 0.7;
/** The way back, in milliseconds: from her lap to her blanket it is a short one. */
const fliesBack = { atLeast: 160, forEachPoint: 2, atMost: 500 };
/** What she has worn lifts off first, so high above her face. */
const liftsOff = 60;

/** What somebody holds or wears is a part of her clip. */
function partSeen(within: Container, role: string): Display | undefined {
  for (const child of within.children) {
    if (child.isHidden) continue;
    const part = child.role === role ? child : child instanceof Container && partSeen(child, role);
    if (part) return part;
  }
}

/** The level, with what is asked of it besides. */
interface Here extends Play {
  readonly hints: Hints;
  readonly gazes: Gazes;
  until: Call | null;
  end(): void;
}

export class Happenings {
  private readonly level: Here;
  /** What is left of those that come in random order. */
  private readonly decks = new Map<readonly Happening[], Happening[]>();

  constructor(level: Here) {
    this.level = level;
  }

  happen(what: Happening, touch: Touch) {
    const { level } = this;
    const { game } = level;
    if (what.next !== undefined) game.nextAction = what.next;
    for (const [person, name] of Object.entries(what.cast ?? {})) this.cast(person as Person, name);
    for (const name of list(what.hide)) this.setVisible(name, false);
    for (const name of list(what.show)) this.setVisible(name, true);
    if (typeof what.back === 'string') this.bringBack(what.back);
    else if (what.back) this.bringBack(...what.back);
    for (const [name, at] of Object.entries(what.put ?? {})) this.put(name, at);
    for (const [name, place] of Object.entries(what.send ?? {})) this.send(name, place);
    if (what.about || Object.keys(what.send ?? {}).some((name) => name in people)) {
      level.gazes.about = what.about;
      level.gazes.points = what.points;
    }
    for (const [name, place] of Object.entries(what.play ?? {})) level.find(name)?.playFrom(place);
    for (const name of list(what.resume)) level.find(name)?.play();
    if (what.hand !== undefined) level.find('hand1')?.stopAt(what.hand);
    hush(game, list(what.hush));
    if (what.music) changeMusic(game, ...what.music);
    this.sound(what.sound, false);
    this.sound(what.loop, true);
    if (what.asks) level.hints.ask(what.asks);
    if (what.oneOf) level.happen(this.draw(what.oneOf, what.lastly), touch);
    if (what.until) level.until = what.until;
    safely(() => what.also?.(level, touch));
    if (what.later) this.laterOn(what.later);
    if (what.ends) level.end();
  }

  private cast(person: Person, name: string | null | undefined) {
    const { role, letter } = people[person];
    const { level } = this;
    const before = level.game[role];
    const now = name ? (level.find(name) ?? null) : null;
    if (before && before !== now) {
      before.visible = false;
      // Hidden clips play on, and what she did last would go on telling the story.
      for (const rest of ['normal', 'blank']) before.stopAt(rest);
    }
    if (now) now.visible = true;
    level.game[role] = now;
    const bubble = level.scene.bubbles?.[name ?? ''];
    if (bubble) this.put(`hint${letter}`, bubble);
  }

  private put(name: string, [x, y, scaleX = 1, scaleY = 1]: At) {
    const clip = this.level.find(name);
    if (clip) Object.assign(clip, { x, y, scaleX, scaleY });
  }

  private setVisible(name: string, visible: boolean) {
    const clip = this.level.find(name);
    if (clip) clip.visible = visible;
  }

  private bringBack(name: string, worn = 0) {
    const { level } = this;
    const held = partSeen(level.clip, name.split('/').at(-1)!);
    const [thing, from] = [level.find(name), held ?? level.find('tivvy')];
    const place = thing?.parent;
    if (!place || !from) return;
    const { x, y, scaleX, scaleY } = thing;
    const start = from.toStage();
    const way = fliesBack.forEachPoint * apart(start, thing.toStage());
    // Her hand may go along with what she holds. What she has let go of is off at once, or it would hover before her.
    const isCalm = !!(worn || held);
    const lasts = isCalm ? fliesBack.atMost : between(fliesBack.atLeast, way, fliesBack.atMost);
    const hers = place.fromStage(start.x, start.y);
    const size = worn || inHerHands;
    Object.assign(thing, { ...hers, scaleX: scaleX * size, scaleY: scaleY * size, visible: true });
    // In the air there is neither grass on it nor a shadow below.
    const inPlace = partSeen(thing, 'inPlace') as Clip | undefined;
    inPlace?.stopAt('flies');
    const flight = tween(level.time, thing);
    const depth = place.indexOf(thing);
    if (worn) {
      place.add(thing);
      flight.to({ y: hers.y - liftsOff }, lasts / 2, sineOut);
    }
    flight.to({ x, y, scaleX, scaleY }, lasts, isCalm ? quadInOut : sineOut).call(() => {
      if (worn) place.add(thing, depth);
      inPlace?.stopAt('stands');
    });
  }

  private send(name: string, place: string | number) {
    // What she did before may have left its count behind, and what she does next may wait for an exact one.
    if (name in people) Object.assign(this.level.game, { [`loopCnt${people[name as Person].letter}`]: 0 });
    this.level.find(name)?.stopAt(place);
  }

  private sound(noises: Noises = [], loop: boolean) {
    const { game } = this.level;
    const unnamed = typeof noises === 'string' || Array.isArray(noises);
    if (unnamed) for (const id of list(noises as SoundId | SoundId[])) game.playSound(id, loop);
    else
      for (const [name, noise] of Object.entries(noises) as [SoundName, SoundId | [SoundId, number]][]) {
        const [id, volume] = typeof noise === 'string' ? [noise, 1] : noise;
        hush(game, [name]);
        const sound = game.playSound(id, loop);
        sound.volume = volume;
        game[name] = sound;
      }
  }

  private laterOn(what: Happening & { ticks: number }) {
    const { level } = this;
    const wish = level.game.nextAction;
    // Half a tick early, so that the last tick never just misses it.
    level.time.after((what.ticks - 0.5) * tickLength, () => {
      if (level.game.nextAction === wish) level.happen(what);
    });
  }

  /** One of some happenings after the other; when all have come, the last one, and then all over again. */
  private draw(deck: readonly Happening[], last?: Happening): Happening {
    const left = this.decks.get(deck) ?? this.level.shuffled(deck);
    const next = left.pop() ?? last!;
    if (left.length > 0 || (last && next !== last)) this.decks.set(deck, left);
    else this.decks.delete(deck);
    return next;
  }
}
