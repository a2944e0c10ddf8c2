// The app around the game. Its functions and flags stand on the same object as the game's own, and the page sees all of
// them as globals: the phone can call onPause(), and in the browser's console `currentLevel = 5; startGame()` works.
//
//   start.ts     from the page to the title               lifecycle.ts  put away by the phone and brought back
//   loading.ts   all files, whatever the network does     ads.ts        between two games
//   ahead.ts     pictures, ready before they are seen     links.ts      the buttons in the corners
//   fitting.ts   the stage in every window                sound.ts      what the game calls to be heard
//
// older.ts starts the same game in a way of its own, as a page for browsers only.

import { startState } from '../controller/state.ts';
import type { Clip } from '../kit/clip.ts';
import type { Clock } from '../kit/clock.ts';
import type { Sounds } from '../kit/sound.ts';
import type { Stage } from '../kit/stage.ts';
import type { Game } from '../library/game.ts';
import { ads } from './ads.ts';
import { ahead } from './ahead.ts';
import { fitting } from './fitting.ts';
import { lifecycle } from './lifecycle.ts';
import { links } from './links.ts';
import { loading } from './loading.ts';
import type { PageElements } from './page.ts';
import type { Phone } from './phone.ts';
import { publish } from './publish.ts';
import { soundFunctions } from './sound.ts';
import { startUp } from './start.ts';

/** What the app works with. Tests hand in a page, a phone and sounds of their own. */
export interface Around {
  app: App;
  page: PageElements;
  window: Window;
  clock: Clock;
  sounds: Sounds;
  phone: Phone;
  /** By real time: the clock of a page that nobody looks at stands still. */
  later(milliseconds: number, run: () => void): void;
}

/** Each function is typed where it is written. So these files know one another's types, and nothing else of each other. */
type Shell = ReturnType<typeof startUp> &
  ReturnType<typeof loading> &
  ReturnType<typeof ahead> &
  ReturnType<typeof fitting> &
  ReturnType<typeof lifecycle> &
  ReturnType<typeof soundFunctions> &
  ReturnType<typeof ads> &
  ReturnType<typeof links>;

export interface App extends Game, Shell {
  stage: Stage;
  exportRoot: Clip;
}

/** A page that starts the game in its own way says how in `own`, which may change everything else. */
export function createApp(surroundings: Omit<Around, 'app'>, own: (around: Around) => object = () => ({})): App {
  const app = startState() as App;
  const around = { ...surroundings, app };
  for (const concern of [startUp, loading, ahead, fitting, lifecycle, soundFunctions, ads, links, own])
    Object.assign(app, concern(around));
  publish(surroundings.page, surroundings.window);
  publish(app, surroundings.window);
  return app;
}
