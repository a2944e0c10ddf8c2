// Gets ready what the child will see next while she still looks at something else: then no screen stutters as it opens.
// And draws: only what can be seen, and nothing by halves.
import { scenes } from '../controller/scenes/index.ts';
import { Packed, Shelf } from '../kit/pictures.ts';
import { Symbols } from '../kit/symbols.ts';
import { plans } from '../library/index.ts';
import type { Around } from './app.ts';

/** In milliseconds: so much of each tick may be spent on what comes next, in a level and on all other screens. */
const share = { level: 4, screen: 12 };
/** And so long may the stage stand still for a picture that should be there by now. */
const longestWait = 500;
const atOnce = 3;

const sceneOf = (level: number) =>
  scenes.map((tell) => tell()).find(({ levels }) => level in levels)?.symbol ?? 'YouWin';

export function ahead({ app, clock }: Around) {
  const shelf = new Shelf();
  const symbols = new Symbols(plans, (id) => app.images[id] ?? null, app);
  let drawn = 0;
  let seen: unknown[] = [];

  function* contentsOf(names: readonly string[]) {
    const seen = new Set<string>();
    for (const name of names) yield* symbols.contents(name, seen);
  }

  const lookAhead = () => {
    const now = [app.currentScreen, app.levelUp];
    if (!app.currentScreen || now.every((screen, index) => screen === seen[index])) return;
    seen = now;
    void app.getReady([app.currentScreen.symbol, ...app.soonSeen()], true);
  };

  return {
    shelf,
    symbols,

    /** The screens that may follow. */
    soonSeen(): string[] {
      if (app.levelInstruction) return [sceneOf(app.currentLevel)];
      if (app.levelUp) return ['Levelup', 'LevelInstruction', sceneOf(app.currentLevel + 1)];
      if (app.currentStep) return ['Levelup', sceneOf(app.currentLevel + 1)];
      return ['LevelInstruction', sceneOf(app.currentLevel)];
    },

    /** Unpacks all that these symbols can show: in one go, or a little in each tick. */
    async getReady(names: readonly string[], gently = false): Promise<void> {
      const turn = ++shelf.turns;
      const contents = contentsOf(names);
      let spent = 0;
      let rest: Promise<void> | null = null;
      const unpackSome = async () => {
        while (turn === shelf.turns) {
          const before = performance.now();
          const { value: picture, done } = contents.next();
          if (done) return;
          const unpacked = picture instanceof Packed && picture.unpack();
          spent += performance.now() - before;
          await unpacked;
          if (!gently || spent < (app.currentStep ? share.level : share.screen)) continue;
          rest ??= new Promise((done) =>
            clock.after(1, () => {
              spent = 0;
              rest = null;
              done();
            }),
          );
          await rest;
        }
      };
      await Promise.all(Array.from({ length: atOnce }, unpackSome));
    },

    draw(): void {
      const unseen = app.Paused || app.lockGame;
      if (!app.stage || unseen || (shelf.late.size && clock.now < drawn + longestWait)) return;
      drawn = clock.now;
      app.stage.render();
      // Nobody waits for the same picture twice.
      shelf.late.clear();
      lookAhead();
    },
  };
}
