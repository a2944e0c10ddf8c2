// A game in which nothing happens: clips can be looked at without a story around them.
import { startState } from '../src/controller/state.ts';
import type { Game } from '../src/library/game.ts';

const silence = { volume: 1, stop() {} };

export function quietGame(changes: Partial<Game> = {}): Game {
  return new Proxy({ ...startState(), ...changes } as Game, {
    get: (game, name) =>
      name in game ? game[name as keyof Game] : /(SND|MSC)$/.test(String(name)) ? undefined : () => silence,
  });
}
