// What every part of the controller works with.
import type { Clip, How } from '../kit/clip.ts';
import type { Clock } from '../kit/clock.ts';
import type { Stage } from '../kit/stage.ts';
import type { Game } from '../library/game.ts';

export interface Setting {
  game: Game;
  stage: Stage;
  clock: Clock;
  /** A new clip of the library, by its exact name. */
  build(symbol: string, how?: How): Clip;
}
