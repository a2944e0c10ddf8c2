// A player made of code. She starts the real game without a page, on a clock that runs as fast as the machine, and plays
// it with fingers on the glass, as a child would:
//
//   const player = new Player();                       // The title is on the stage.
//   player.press('BtnPlay');                           // Leads on to the card,
//   player.press('BtnStart');                          // and into the first level.
//   player.tap([400, 240]);                            // Anywhere on the 800 × 480 stage.
//   player.drag('baby1', 'hitBaby2');
//   player.picture('out/now.png');                     // What she sees at this moment.
//
// Things are found by what they are called in the scene or screen on top: 'mc/BtnNext' is a child of a child, 'tivvy'
// whichever clip plays Tivvy now.

import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createCanvas, type Canvas as Sheet } from '@napi-rs/canvas';
import { createGame } from '../src/controller/game.ts';
import { everybody, people } from '../src/controller/people.ts';
import { scenes } from '../src/controller/scenes/index.ts';
import type { Person, Telling } from '../src/controller/story.ts';
import type { Canvas } from '../src/kit/canvas.ts';
import { Clip } from '../src/kit/clip.ts';
import { Clock, tickLength } from '../src/kit/clock.ts';
import { Stage } from '../src/kit/stage.ts';
import type { Game, Sound } from '../src/library/game.ts';
import { drawInNode, drawnPictures } from '../tools/canvas.ts';
import { nextTouch } from './child.ts';
import { isSeen, type Point, spotOn } from './eyes.ts';

drawInNode();
const pictures = drawnPictures();

/** After so many touches in vain, more than a minute of them, a level is stuck. */
export const patience = 200;

export type Where = string | Point;

interface Heard extends Sound {
  id: string;
  loop: boolean;
  stopped: boolean;
}

export const allLevels = scenes
  .flatMap((tell) => Object.keys(tell().levels).map(Number))
  .sort((one, other) => one - other);

/** The same numbers for the same seed, from 0 to 1. Children are too lively for src/library/chance.ts. */
export function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export class Player {
  readonly game: Game;
  readonly stage = new Stage(createCanvas(800, 480) as unknown as Canvas, 800, 480);
  readonly clock = new Clock();
  readonly random: () => number;
  /** Every sound since the start, in order. */
  readonly sounds: Heard[] = [];
  muted = false;
  /** The patch that covers a paused level. */
  patched = false;
  /** How she plays. */
  habits: { followsHand?: boolean; longsFor?: ReadonlySet<number>; tapsTwice?: boolean; dreams?: number } = {};

  /** Starts at the title, or right in a level. The seed decides whatever the game leaves to chance, unless somebody else does. */
  constructor({
    level,
    seed = 1,
    chance,
    scenes: told = scenes,
  }: { level?: number; seed?: number; chance?: () => number; scenes?: readonly Telling[] } = {}) {
    this.random = dice(seed);
    this.game = createGame({
      stage: this.stage,
      clock: this.clock,
      images: pictures,
      shell: () => this.shell(),
      random: chance ?? this.random,
      scenes: told,
    });
    this.game.isMobile = true;
    this.clock.ticking(() => this.stage.step());
    this.ticks(1);
    if (level !== undefined) {
      this.game.currentLevel = level;
      this.game.startGame();
      this.ticks(1);
    }
  }

  // Looking

  find(path: string): Clip | undefined {
    const [first, ...rest] = path.split('/') as [string, ...string[]];
    const screens = this.game.root.children.filter((child) => child instanceof Clip).reverse();
    const found = first === 'tivvy' ? this.game.currentBaby : screens.map((screen) => screen.find(first)).find(Boolean);
    return rest.reduce<Clip | undefined>((clip, name) => clip?.find(name), found ?? undefined);
  }

  /** Where a child would put her finger (eyes.ts). */
  spot(path: string): Point | null {
    const thing = this.find(path);
    return thing ? spotOn(this.stage, thing) : null;
  }

  /** Whether there is something of it to be seen. */
  sees(path: string): boolean {
    const thing = this.find(path);
    return !!thing && isSeen(this.stage, thing);
  }

  /** Who asks for something: her bubble stands open. */
  get asking(): Person | undefined {
    return everybody.find((person) => this.find(`hint${people[person].letter}`)?.label === 'canAct');
  }

  picture(file: string) {
    this.stage.render();
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, (this.stage.canvas as unknown as Sheet).toBuffer('image/png'));
  }

  // Listening

  heard(id: string): number {
    return this.sounds.filter((sound) => sound.id === id).length;
  }

  /** What goes on and on until somebody stops it. */
  get playing(): string[] {
    return this.sounds.filter(({ loop, stopped }) => loop && !stopped).map(({ id }) => id);
  }

  // Waiting

  ticks(count: number) {
    for (let tick = 0; tick < count; tick++) this.clock.pass(tickLength);
  }

  wait(seconds: number) {
    this.ticks(Math.round(seconds * 24));
  }

  until(what: string, condition: () => boolean, seconds = 30) {
    for (let tick = 0; !condition(); tick++) {
      if (tick > seconds * 24) throw new Error(`Waited ${seconds} seconds in vain for ${what}. ${this.situation}`);
      this.ticks(1);
    }
  }

  /** Where the story stands, in one line. */
  get situation(): string {
    const { currentLevel, nextAction, currentBaby, currentStep, currentScreen } = this.game;
    if (!currentScreen?.stage) return `No scene that src/controller/scenes/index.ts names tells level ${currentLevel}`;
    const hand = currentStep?.find('hand1')?.label;
    return [
      `Level ${currentLevel}`,
      nextAction && `the story waits for "${nextAction}"`,
      currentBaby && `Tivvy is at "${currentBaby.label}"`,
      hand && `the hand shows "${hand}"`,
    ]
      .filter(Boolean)
      .join(', ');
  }

  // Playing

  /** Plays the level to its end and gives back its wishes in their order. `before` comes before each touch; if it gives back
   * true, she stops there. */
  finish(before: () => unknown = () => {}): string[] {
    const { game } = this;
    const level = game.currentLevel;
    const wishes: string[] = [];
    let tries = 0;
    while (!game.levelUp && game.currentLevel === level) {
      if (wishes.at(-1) !== game.nextAction) {
        wishes.push(game.nextAction);
        tries = 0;
      }
      if (++tries > patience) throw new Error(`Stuck. ${this.situation}`);
      if (before() === true) break;
      this.answer();
      this.ticks(8);
    }
    return wishes;
  }

  /** Plays all levels up to the panel at the chapter's end, and waits until it can be touched. */
  finishChapter(before?: () => unknown) {
    while (!this.game.levelUp) this.finish(before);
    this.wait(4);
  }

  private answer() {
    const { random, habits } = this;
    // For so many seconds, whenever she could do something.
    if (habits.dreams && nextTouch(this.game, { random }).length) this.wait(habits.dreams);
    const [first, ...more] = nextTouch(this.game, { random, ...habits });
    if (first && more.length) this.swipe(first, ...more);
    else if (first) this.tap(first);
    if (first && habits.tapsTwice) this.tap(first);
  }

  // Touching

  tap(where: Where, finger = 0) {
    const [x, y] = this.point(where);
    this.stage.press(finger, x, y);
    this.ticks(2);
    this.stage.release(finger, x, y);
    this.ticks(1);
  }

  /** Touches a button as soon as it is there and its screen has rested, and waits until it has led on. */
  press(button: string) {
    this.until(button, () => this.sees(button) && this.game.root.children.every(({ open }) => open));
    this.tap(button);
    this.wait(0.4);
  }

  /** One finger from place to place without lifting. */
  swipe(...places: Where[]) {
    const [from, ...rest] = places.map((place) => this.point(place)) as [Point, ...Point[]];
    this.stage.press(0, ...from);
    let [x, y] = from;
    for (const [nextX, nextY] of rest) {
      const steps = Math.max(2, Math.ceil(Math.hypot(nextX - x, nextY - y) / 40));
      const [startX, startY] = [x, y];
      for (let step = 1; step <= steps; step++) {
        x = startX + ((nextX - startX) * step) / steps;
        y = startY + ((nextY - startY) * step) / steps;
        this.stage.move(0, x, y);
        this.ticks(1);
      }
    }
    this.stage.release(0, x, y);
    this.ticks(1);
  }

  /** Picks something up and puts it down somewhere else, with one finger. */
  drag(thing: Where, to: Where) {
    this.swipe(thing, to);
  }

  rub(where: Where, times = 25) {
    const [x, y] = this.point(where);
    this.stage.press(0, x, y);
    for (let time = 0; time < times; time++) {
      this.stage.move(0, x + (time % 2 ? 8 : -8), y);
      if (time % 3 === 0) this.ticks(1);
    }
    this.stage.release(0, x, y);
  }

  /** Both hands on everything at once. */
  hammer(times: number) {
    const anywhere = (): Point => [this.random() * 800, this.random() * 480];
    for (let time = 0; time < times; time++) {
      const kind = this.random();
      if (kind < 0.6) this.tap(anywhere(), Math.floor(this.random() * 3));
      else if (kind < 0.9) this.swipe(anywhere(), anywhere());
      else this.ticks(Math.floor(this.random() * 40));
    }
  }

  private point(where: Where): Point {
    if (typeof where !== 'string') return where;
    const spot = this.spot(where);
    if (!spot) throw new Error(`There is no ${where} to be seen. ${this.situation}`);
    return spot;
  }

  private shell(): ReturnType<Parameters<typeof createGame>[0]['shell']> {
    return {
      playSound: (id, loop) => {
        const sound: Heard = {
          id,
          loop: !!loop,
          volume: 1,
          stopped: false,
          stop() {
            sound.stopped = true;
          },
        };
        this.sounds.push(sound);
        return sound;
      },
      stopSound: (sound) => sound?.stop(),
      mute: () => {
        this.muted = true;
      },
      unmute: () => {
        this.muted = false;
      },
      showBlackPatch: (state) => {
        this.patched = state === 2;
      },
      holdSounds() {},
      hideMouse() {},
      showMouse() {},
      // As in the phone's app: nothing leads out of the game.
      allBtnName: () => {
        for (const name of ['BtnFacebook', 'BtnYouTube', 'moreBtn', 'fullScreenBtn']) {
          const button = this.game.currentScreen?.find(name);
          if (button) button.visible = false;
        }
      },
      allBtnLinks() {},
      toogleFullScreenBtn() {},
      loadAd() {},
      showAd() {},
    };
  }
}
