// Puts the game together: its state, what the page around it offers, and the controller's functions, all on one object.
// The page, the tests and the tools each hand in their own surroundings.

import type { Clock } from '../kit/clock.ts';
import type { Stage } from '../kit/stage.ts';
import { type Images, Symbols } from '../kit/symbols.ts';
import type { Game, Shell } from '../library/game.ts';
import { plans } from '../library/index.ts';
import type { Setting } from './setting.ts';
import { startState } from './state.ts';

/** The functions of the page that the game calls; its state stands in `startState`. */
export type ShellFunctions = {
  [K in keyof Shell as Shell[K] extends (...args: never[]) => unknown ? K : never]: Shell[K];
};

export interface Surroundings {
  stage: Stage;
  clock: Clock;
  images: Images;
  shell(game: Game): ShellFunctions;
  /** The page remembers things before there is a game; it hands them over here. */
  game?: Game;
}

/** The game on the stage. It begins, with the title screen, on the stage's first tick. */
export function createGame({ stage, clock, images, shell, game = startState() as Game }: Surroundings): Game {
  const symbols = new Symbols(plans, images, game);
  const setting: Setting = { game, stage, clock, build: (symbol, how) => symbols.build(symbol, how) };
  Object.assign(game, shell(game));
  void setting;
  game.root = stage.add(symbols.build('QDTutuvale'));
  return game;
}
