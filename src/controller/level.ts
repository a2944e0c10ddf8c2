// A level as it is played: the scene on the stage and the story that runs on it. It begins before the scene is first seen,
// walks the story's rows (story.ts) as clips call and fingers touch (fingers.ts), and ends when a row says so.
//
//   level.called('cameInRoom')          a clip's animation has ended: the row that comes after it happens
//   level.find('tivvy')                 whichever clip plays her now
//   level.touchable                     the rows that a touch can answer now
//   level.answer(row, { x, y, thing })  she has touched what one of them wants
//
// Its parts know it, and find each other through it:
//
//   happening.ts  what a row does              helping-hand.ts  shows a child what to do
//   hints.ts      the bubbles that ask         lulls.ts         what comes while she does nothing
//   patience.ts   whoever waits grows sad      gazes.ts         what everybody looks at
//   carrying.ts   what hangs on a finger       hand-in-hand.ts  who holds whose hand
//   strokes.ts    how fingers swipe and rub
//
// What they and the scenes ask of it stands in story.ts, under Play.

import type { Clip, How } from '../kit/clip.ts';
import { Clock, tickLength } from '../kit/clock.ts';
import { list } from '../kit/list.ts';
import { safely } from '../kit/safely.ts';
import type { Call } from '../library/calls.ts';
import { type Game, moods } from '../library/game.ts';
import { Carrying } from './carrying.ts';
import { Gazes } from './gazes.ts';
import { HandInHand } from './hand-in-hand.ts';
import { Happenings } from './happening.ts';
import { HelpingHand } from './helping-hand.ts';
import { Hints } from './hints.ts';
import { Lulls } from './lulls.ts';
import { Patience } from './patience.ts';
import { people } from './people.ts';
import type { Setting } from './setting.ts';
import { hush } from './sounds.ts';
import type {
  Beat,
  Bring,
  Carry,
  Flag,
  Frames,
  Happening,
  Held,
  Person,
  Play,
  Row,
  Rub,
  Scene,
  Swipe,
  Tap,
  Touch,
} from './story.ts';
import { Strokes } from './strokes.ts';

const flags: readonly Flag[] = ['isHappy', 'isCan1', 'babyGone'];
/** What has shaken so that it is taken has come to rest. */
const shaken: readonly (Call | Flag)[] = ['endShakePerfume', 'endShakeEffect'];
const nowhere: Touch = { x: 0, y: 0, thing: '' };

/** What a level is given. */
interface Given extends Pick<Setting, 'game' | 'stage' | 'build' | 'random'> {
  /** Leads on when it is over. */
  next(): void;
}

export class Level implements Play {
  readonly number: number;
  readonly game: Game;
  readonly scene: Scene;
  readonly clip: Clip;
  /** Stands still whenever the stage does, and after the end. */
  readonly time = new Clock();
  readonly build: (symbol: string, how?: How) => Clip;
  /** From 0 to 1, 1 excluded. */
  readonly random: () => number;
  private readonly next: () => void;
  readonly hints: Hints;
  readonly patience: Patience;
  readonly lulls: Lulls;
  readonly gazes: Gazes;
  readonly helpingHand: HelpingHand;
  /** What her fingers do. */
  readonly strokes: Strokes;
  readonly carrying: Carrying;
  over = false;
  /** The call that has to come before anything can be touched again. */
  until: Call | null = null;
  /** Of rows that want all of several things, what has been brought. */
  private readonly brought = new Map<Row, Set<string>>();
  /** All has been brought; the story goes on when the last thing has arrived. */
  private complete: Bring | null = null;
  private readonly happenings = new Happenings(this);

  constructor({ game, stage, build, random, next }: Given, scene: Scene, clip: Clip) {
    this.number = game.currentLevel;
    this.game = game;
    this.build = build;
    this.random = random;
    this.next = next;
    this.scene = scene;
    this.clip = clip;
    this.hints = new Hints(this);
    this.patience = new Patience(this);
    this.lulls = new Lulls(this);
    this.gazes = new Gazes(this);
    this.helpingHand = new HelpingHand(this);
    this.strokes = new Strokes(this);
    this.carrying = new Carrying(this, stage);
    this.happen({ hide: scene.hidden });
    // It is drawn once before its first tick, and has to look like this level by then, not like another on the same stage.
    this.happen(scene.levels[this.number] ?? {});
    clip.on('tick', () => this.tick());
    // Also after the end, while everybody can be seen.
    const handInHand = new HandInHand(this);
    clip.on('tick', () => handInHand.tick());
  }

  private tick() {
    const { game } = this;
    if (this.over) return;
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
    this.lulls.tick();
    this.hints.tick();
    this.gazes.tick();
    this.helpingHand.tick();
  }

  /** A clip has something to tell. */
  called(call: Call | Flag) {
    if (this.over) return;
    const bubble = /^actHint([A-Z]?)/.exec(call);
    if (bubble) this.hints.opened(bubble[1] || 'H');
    if (shaken.includes(call)) this.lulls.rest();
    if (call === this.until) this.until = null;
    const row = this.scene.story.find((row): row is Beat => 'after' in row && row.after === call && this.holds(row));
    if (row) this.happen(row);
    if (!this.complete || this.closed) return;
    const { complete } = this;
    this.complete = null;
    this.happen(complete);
  }

  happen(what: Happening, touch = nowhere) {
    if (!this.over) this.happenings.happen(what, touch);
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

  holds({ wish, when, while: where, if: only }: Row): boolean {
    const { nextAction } = this.game;
    if (wish !== undefined && !(list(wish).includes(nextAction) && this.hints.open)) return false;
    if (when !== undefined && !list(when).includes(nextAction)) return false;
    return this.stands(where) && (!only || only(this));
  }

  get closed(): boolean {
    return this.until !== null;
  }

  awaits(row: Row): boolean {
    return !this.closed && this.holds(row);
  }

  offered(row: Tap | Carry): readonly string[] {
    if ('tap' in row) return list(row.tap);
    const brought = this.brought.get(row);
    const isEmpty = (name: string) => {
      const parts = list(row.takes?.(name));
      return parts.length > 0 && !parts.some((part) => this.find(part)?.visible);
    };
    return list(row.carry).filter((name) => !brought?.has(name) && !isEmpty(name));
  }

  /** What can be touched now, or taken. */
  get touchable(): readonly (Tap | Carry)[] {
    return this.scene.story.filter((row): row is Tap | Carry => ('tap' in row || 'carry' in row) && this.awaits(row));
  }

  isProud(clip: Clip | undefined): boolean {
    return this.scene.proud?.some((name) => this.find(name) === clip) ?? false;
  }

  sees(name: string): boolean {
    return this.find(name)?.isShown ?? false;
  }

  // What the child does

  /** She begins to help: whoever waits takes heart, and nobody has to show her what to do. */
  begins() {
    this.patience.takeHeart();
    this.gazes.takeHeart();
    this.helpingHand.rest();
  }

  /** She has done what a row tells. */
  answer(row: Tap | Carry | Swipe | Rub, touch: Touch) {
    this.gazes.takeHeart();
    // What she has just put on is shown to the child.
    if ('carry' in row && row.wears) this.gazes.touched(touch);
    if (row.wish !== undefined || row.when !== undefined) {
      this.hints.close();
      hush(this.game, moods);
    }
    const each = 'carry' in row && 'to' in row ? row.each : undefined;
    if (!each) {
      this.happen(row, touch);
      return;
    }
    const brought = this.brought.get(row) ?? new Set();
    this.brought.set(row, brought.add(touch.thing));
    this.happen(each, touch);
    if (this.offered(row as Bring).length > 0) return;
    if (each.until) this.complete = row as Bring;
    else this.happen(row, touch);
  }

  get held(): Held | null {
    return this.carrying.held;
  }

  get carriesTivvy(): boolean {
    return this.carrying.carriesTivvy;
  }

  // Chance

  shuffled<T>(things: readonly T[]): T[] {
    const left = [...things];
    return things.map(() => left.splice(Math.floor(this.random() * left.length), 1)[0]!);
  }

  end() {
    this.happen({ hide: 'bigHand' });
    this.over = true;
    this.carrying.end();
    this.game.showMouse();
    this.next();
  }
}
