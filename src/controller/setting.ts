// What every part of the controller works with.
import type { Clip, How } from '../kit/clip.ts';
import type { Clock } from '../kit/clock.ts';
import type { Stage } from '../kit/stage.ts';
import type { Game } from '../library/game.ts';
import type { Level } from './level.ts';
import type { Telling } from './story.ts';

export interface Setting {
  readonly game: Game;
  readonly stage: Stage;
  readonly clock: Clock;
  /** A new clip of the library, by its exact name. */
  build(symbol: string, how?: How): Clip;
  /** The first that knows a level plays it. */
  readonly scenes: readonly Telling[];
  /** From 0 to 1, 1 excluded. */
  random(): number;
  /** The level that is being played. */
  level: Level | null;
}
