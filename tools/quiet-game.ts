// A game in which nothing happens, so that clips can be looked at without a story around them. Only Tivvy's wardrobe
// works: a clip that dresses her without saying which body is hers is taken for that body.
import { startState } from '../src/controller/state.ts';
import { wardrobe } from '../src/controller/wardrobe.ts';
import type { Clip } from '../src/kit/clip.ts';
import { type Images, Symbols } from '../src/kit/symbols.ts';
import type { Game } from '../src/library/game.ts';
import { plans } from '../src/library/index.ts';

const silence = { volume: 1, stop() {} };

/**
 * Builds a clip with a quiet game of its own, so that several dressed Tivvys can stand side by side. Hears of every
 * picture that is not drawn yet.
 */
export function buildQuietly(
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
  game.changeD = () => {
    makingClothes = true;
    Object.assign(game, wardrobe({ game, build: (symbol) => symbols.build(symbol) }));
    makingClothes = false;
    game.changeD();
  };
  const clip = symbols.build(name);
  game.innerBaby = clip;
  return clip;
}
