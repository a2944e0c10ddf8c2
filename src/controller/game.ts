// Puts the game together: its state, what the page around it offers, and the controller's functions, all on one object.
// The page, the tests and the tools each hand in their own surroundings.
//
//   menu.ts, chapters.ts      from the title through five chapters and back; screen.ts shows one screen at a time
//   levels.ts, level.ts       a level as it is played, with all that goes on in it; people.ts knows who plays in it
//   story.ts                  how its story is written; scenes/ has them all
//   fingers.ts                what small fingers do in it: carrying.ts and strokes.ts have most of it
//   wardrobe.ts               what Tivvy wears

import type { Clock } from '../kit/clock.ts';
import type { Stage } from '../kit/stage.ts';
import { type Images, Symbols } from '../kit/symbols.ts';
import { type Call, type Calls, calls } from '../library/calls.ts';
import type { Game, Shell } from '../library/game.ts';
import { plans } from '../library/index.ts';
import { chapterScreens } from './chapters.ts';
import { fingers } from './fingers.ts';
import { levels } from './levels.ts';
import { menu } from './menu.ts';
import { scenes } from './scenes/index.ts';
import type { Setting } from './setting.ts';
import { standsStill, startState } from './state.ts';
import type { Telling } from './story.ts';
import { wardrobe } from './wardrobe.ts';

/** The functions of the page that the game calls; its state stands in `startState`. */
export type ShellFunctions = {
  [K in keyof Shell as Shell[K] extends (...args: never[]) => unknown ? K : never]: Shell[K];
};

interface Surroundings {
  /** The page has the game's state and its own functions on one object already; the rest is added to it. */
  game?: Game;
  stage: Stage;
  clock: Clock;
  /** Where pictures come from, unless symbols that know it are ready before the game begins, as in the page. */
  images?: Images;
  symbols?: Symbols;
  shell(game: Game): ShellFunctions;
  random?: () => number;
  scenes?: readonly Telling[];
}

/** The game on the stage. It begins, with the title screen, on the stage's first tick: whoever lets the clock run lets
 * the stage step on each of its ticks. */
export function createGame(surroundings: Surroundings): Game {
  const { game = startState() as Game, stage, clock, shell, random = Math.random } = surroundings;
  const { images = () => undefined, symbols = new Symbols(plans, images, game) } = surroundings;
  const setting: Setting = {
    game,
    stage,
    clock,
    build: (symbol, how) => symbols.build(symbol, how),
    random,
    scenes: surroundings.scenes ?? scenes,
    level: null,
  };
  const answers = (call: Call): [Call, () => void] => [call, () => setting.level?.called(call)];
  const fromClips = Object.fromEntries(Object.values(calls).flat().map(answers)) as Calls;
  Object.assign(
    game,
    fromClips,
    shell(game),
    menu(setting),
    chapterScreens(setting),
    levels(setting),
    wardrobe(setting),
  );
  fingers(setting);
  stage.standsStill = () => standsStill(game);
  game.root = stage.add(symbols.build('QDTutuvale'));
  return game;
}
