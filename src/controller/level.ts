// A level as it is played: the scene on the stage and the story that runs on it. It begins on the scene's first tick,
// walks the story's rows (story.ts) as clips call and fingers touch (fingers.ts), and ends when a row says so.

import type { Clip } from '../kit/clip.ts';
import { Clock, tickLength } from '../kit/clock.ts';
import { safely } from '../kit/safely.ts';
import type { Call } from '../library/calls.ts';
import { type Game, moods } from '../library/game.ts';
import { chapterOf } from './chapters.ts';
import { Hints } from './hints.ts';
import { Patience } from './patience.ts';
import { people, wisher } from './people.ts';
import type { Setting } from './setting.ts';
import { changeMusic, hush, type SoundName } from './sounds.ts';
import {
  type Beat,
  type Carry,
  type Flag,
  type Frames,
  type Happening,
  list,
  type Noises,
  type Person,
  type Row,
  type Scene,
  type Tap,
  type Touch,
} from './story.ts';

const flags: readonly Flag[] = ['isHappy', 'isCan1', 'babyGone'];
const nowhere: Touch = { x: 0, y: 0, thing: '' };

export class Level {
  readonly number: number;
  readonly game: Game;
  readonly scene: Scene;
  /** The scene as it stands on the stage. */
  readonly clip: Clip;
  /** Stands still whenever the story does: in a pause, during an ad and after the end. */
  readonly time = new Clock();
  readonly hints: Hints;
  readonly patience: Patience;
  over = false;
  /** What is being carried, and the row that tells where to. */
  held: { image: Clip; row: Carry; thing: string } | null = null;
  private begun = false;
  private readonly decks = new Map<readonly string[], string[]>();
  private readonly random: () => number;

  constructor({ game, random }: Setting, scene: Scene, clip: Clip) {
    this.number = game.currentLevel;
    this.game = game;
    this.random = random;
    this.scene = scene;
    this.clip = clip;
    this.hints = new Hints(this);
    this.patience = new Patience(this);
    for (const name of scene.hidden ?? []) this.setVisible(name, false);
    clip.on('tick', () => this.tick());
  }

  private tick() {
    const { game } = this;
    if (this.over || game.isAdPlaying || game.Paused) return;
    if (!this.begun) {
      this.begun = true;
      this.happen(this.scene.levels[this.number] ?? {});
    }
    this.time.pass(tickLength);
    for (const flag of flags) {
      if (!game[flag] || this.over) continue;
      game[flag] = false;
      this.called(flag);
    }
    if (this.over) return;
    safely(() => this.scene.tick?.(this));
    if (this.carriesTivvy) hush(game, moods);
    this.patience.tick();
    this.hints.tick();
  }

  /** A clip has something to tell. */
  called(call: Call | Flag) {
    if (this.over) return;
    const bubble = /^actHint([A-Z]?)/.exec(call);
    if (bubble) this.hints.opened(bubble[1] || 'H');
    const row = this.scene.story.find((row): row is Beat => 'after' in row && row.after === call && this.holds(row));
    if (row) this.happen(row);
  }

  happen(what: Happening, touch = nowhere) {
    if (this.over) return;
    const { game } = this;
    if (what.next !== undefined) game.nextAction = what.next;
    for (const [person, name] of Object.entries(what.cast ?? {})) this.cast(person as Person, name);
    for (const name of list(what.hide)) this.setVisible(name, false);
    for (const name of list(what.show)) this.setVisible(name, true);
    for (const [name, [x, y, scaleX = 1, scaleY = 1]] of Object.entries(what.put ?? {})) {
      const clip = this.find(name);
      if (clip) Object.assign(clip, { x, y, scaleX, scaleY });
    }
    for (const [name, place] of Object.entries(what.send ?? {})) this.send(name, place);
    for (const [name, place] of Object.entries(what.play ?? {})) this.find(name)?.playFrom(place);
    for (const name of list(what.resume)) this.find(name)?.play();
    if (what.hand !== undefined) this.find('hand1')?.stopAt(what.hand);
    hush(game, list(what.hush));
    if (what.music) changeMusic(game, ...what.music);
    this.sound(what.sound, false);
    this.sound(what.loop, true);
    if (what.asks) this.hints.ask(what.asks);
    safely(() => what.also?.(this, touch));
    if (what.later) this.laterOn(what.later);
    if (what.ends) this.end();
  }

  // What the names and rows of a story mean at the moment

  find(name: string): Clip | undefined {
    const [first, ...path] = name.split('/') as [string, ...string[]];
    const person = first in people ? this.game[people[first as Person].role] : null;
    const start = first === 'scene' ? this.clip : (person ?? this.clip.find(first));
    return path.reduce<Clip | undefined>((clip, child) => clip?.find(child), start);
  }

  stands(where: Frames = {}): boolean {
    return Object.entries(where).every(([name, place]) => {
      const clip = this.find(name);
      return clip !== undefined && (typeof place === 'number' ? clip.frame : clip.label) === place;
    });
  }

  /** Whether a row can happen now. */
  holds({ when, while: where, if: only }: Row): boolean {
    const waitedFor = when === undefined || list(when).includes(this.game.nextAction);
    return waitedFor && this.stands(where) && (!only || only(this));
  }

  /** Whether the child may do now what a row tells. */
  awaits(row: Tap | Carry): boolean {
    if (!this.holds(row)) return false;
    const asking = row.when !== undefined && !row.while ? wisher(this.game.nextAction) : undefined;
    return !asking || this.hints.bubble(asking)?.label === 'canAct';
  }

  // What the child does

  /** The child has done what the story waited for. */
  granted() {
    this.hints.close();
    hush(this.game, moods);
  }

  letGo() {
    if (!this.held) return;
    this.held.image.x = -300;
    this.held = null;
    this.game.dragObject = null;
  }

  get carriesTivvy(): boolean {
    return this.held !== null && this.held.image === this.clip.find('Dbaby');
  }

  // For the scenes

  /** One card of a deck after the other, in random order; nothing when all are drawn, and then all over again. */
  draw(deck: readonly string[]): string | undefined {
    const left = this.decks.get(deck) ?? [...deck];
    this.decks.set(deck, left);
    if (left.length === 0) this.decks.delete(deck);
    return left.splice(Math.floor(this.random() * left.length), 1)[0];
  }

  // The steps of a happening

  private cast(person: Person, name: string | null | undefined) {
    const { role } = people[person];
    const before = this.game[role];
    const now = name ? (this.find(name) ?? null) : null;
    if (before && before !== now) {
      before.visible = false;
      if (!now) before.stopAt('blank');
    }
    if (now) now.visible = true;
    this.game[role] = now;
  }

  private setVisible(name: string, visible: boolean) {
    const clip = this.find(name);
    if (clip) clip.visible = visible;
  }

  private send(name: string, place: string | number) {
    // What she did before may have left its count behind, and what she does next may wait for an exact one.
    if (name in people) Object.assign(this.game, { [`loopCnt${people[name as Person].letter}`]: 0 });
    this.find(name)?.stopAt(place);
  }

  private sound(noises: Noises = [], loop: boolean) {
    const { game } = this;
    const unnamed = typeof noises === 'string' || Array.isArray(noises);
    if (unnamed) for (const id of list(noises as string | string[])) game.playSound(id, loop);
    else
      for (const [name, noise] of Object.entries(noises) as [SoundName, string | [string, number]][]) {
        const [id, volume] = typeof noise === 'string' ? [noise, 1] : noise;
        hush(game, [name]);
        const sound = game.playSound(id, loop);
        sound.volume = volume;
        game[name] = sound;
      }
  }

  private laterOn(what: Happening & { ticks: number }) {
    const wish = this.game.nextAction;
    // Half a tick early, so that the last tick never just misses it.
    this.time.after((what.ticks - 0.5) * tickLength, () => {
      if (this.game.nextAction === wish) this.happen(what);
    });
  }

  private end() {
    const { game } = this;
    this.over = true;
    this.letGo();
    this.setVisible('bigHand', false);
    game.showMouse();
    if (chapterOf(this.number).last === this.number) game.ShowLevelUp();
    else {
      game.currentLevel++;
      game.startGame();
    }
  }
}
