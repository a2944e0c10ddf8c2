// A game in which nothing happens, so that clips can be looked at without a story around them. Only Tivvy's wardrobe works.
import { startState } from '../src/controller/state.ts';
import { bodyIn, wardrobe } from '../src/controller/wardrobe.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Stage } from '../src/kit/stage.ts';
import { type Images, Symbols } from '../src/kit/symbols.ts';
import type { Game } from '../src/library/game.ts';
import { plans } from '../src/library/index.ts';

const silence = { volume: 1, stop() {} };

/** Puts a clip on a stage, with a quiet game of its own. Hears of every picture that is not drawn yet. */
export function showQuietly(
  stage: Stage,
  name: string,
  images: Images,
  changes: Partial<Game> = {},
  missing: (picture: string) => void = () => {},
): Clip {
  const game = new Proxy({ ...startState(), ...changes } as Game, {
    get: (state, key) =>
      key in state ? state[key as keyof Game] : /(SND|MSC)$/.test(String(key)) ? undefined : () => silence,
  });
  let makingClothes = false;
  const symbols = new Symbols(
    plans,
    (id) => {
      const image = images(id);
      if (image || id === name) return image;
      if (!makingClothes) missing(id);
      return null;
    },
    game,
  );
  // Most clips need no clothes, so nobody makes any before Tivvy is seen.
  const off = stage.on('look', () => {
    if (!bodyIn(stage)) return;
    off();
    makingClothes = true;
    Object.assign(game, wardrobe({ game, build: (symbol) => symbols.build(symbol), stage }));
    makingClothes = false;
    game.changeD();
  });
  return stage.add(symbols.build(name));
}
