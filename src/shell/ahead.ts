// Gets ready what the child will see and hear next while she still looks at something else: then no screen stutters as it
// opens. And draws: only what can be seen, and nothing by halves.
import { chapterOf } from '../controller/chapters.ts';
import { scenes } from '../controller/scenes/index.ts';
import { sceneOf } from '../controller/story.ts';
import { Packed, Shelf } from '../kit/pictures.ts';
import { Symbols } from '../kit/symbols.ts';
import { worriedFaces } from '../library/characters/worried-faces.ts';
import { plans } from '../library/index.ts';
import type { Around } from './app.ts';

/** In milliseconds: so much of each tick may be spent on what comes next, in a level and on all other screens. */
const share = { level: 4, screen: 12 };
/** And so long may the stage stand still for a picture that should be there by now. */
const longestWait = 500;
const atOnce = 3;

const symbolOf = (level: number) => sceneOf(level, scenes)?.symbol ?? 'YouWin';
const soundsIn = (told: unknown): string[] => JSON.stringify(told ?? {}).match(/\w+_Frondisel/g) ?? [];
/** As many rows of the story may be heard before the next wish is made. */
const rowsAhead = 9;

export function ahead({ app, clock, sounds }: Around) {
  const shelf = new Shelf();
  const missed = new Set<string>();
  /** What is not there is not seen, and the game goes on without it. */
  const pictureOf = (id: string) => {
    const picture = app.images[id] ?? null;
    if (!picture && app.isLoaded && !missed.has(id)) {
      missed.add(id);
      console.warn(`${id} cannot be seen: there is no such symbol, and no such picture has come`);
    }
    return picture;
  };
  const symbols = new Symbols(plans, pictureOf, app);
  /** When all that was to be seen was last drawn. */
  let whole = 0;
  let shown: unknown[] = [];
  let wish: string | undefined;

  const plays = () => app.currentStep !== null && !app.levelUp;
  const nextLevel = () => (app.currentStep ? app.currentLevel + 1 : app.currentLevel);

  function* contentsOf(names: readonly string[], later: readonly string[]) {
    const seen = new Set<string>();
    for (const name of names) yield* symbols.contents(name, seen);
    for (const name of later) for (const _ of symbols.contents(name, seen)) yield null;
  }

  /** What is heard until this wish is made, when it is granted, and soon after. */
  const listenAhead = () => {
    if (!plays() || app.nextAction === wish) return;
    const scene = sceneOf(app.currentLevel, scenes);
    if (!scene) return;
    const rowOf = (wanted = '') => scene.story.findIndex((row) => [row.wish, row.when].flat().includes(wanted));
    const [before, now] = [rowOf(wish), rowOf(app.nextAction)].map((row) => Math.max(0, row));
    wish = app.nextAction;
    const soon = soundsIn(scene.story.slice(Math.min(before!, now!), now! + rowsAhead));
    // Where there is no room for all, what was asked for last is kept: the next one.
    for (const id of [...(scene.plays ?? []), ...soon.reverse()]) sounds.ready(id);
  };

  const lookAhead = async () => {
    const now = [app.currentScreen, app.levelUp];
    if (!app.currentScreen || now.every((screen, index) => screen === shown[index])) return;
    shown = now;
    const level = nextLevel();
    const scene = sceneOf(level, scenes);
    // What a card and a panel lead to begins with music of its own.
    const music = plays() ? [] : [scene ? chapterOf(level).plays : 'WinSound_Frondisel', 'WelcomeSound_Frondisel'];
    for (const id of [...music, ...soundsIn(scene?.levels[level])]) sounds.ready(id);
    // To work out a single plan may take longer than a tick can wait. So none is left for the levels of a chapter, which
    // follow one another without a screen in between.
    const later = plays() ? [] : [symbolOf(level + 1), symbolOf(level + 2)];
    await app.getReady(
      [app.currentScreen.symbol, ...app.soonSeen(), ...Object.values(worriedFaces).flat()],
      true,
      later,
    );
  };

  return {
    shelf,
    symbols,

    /** The screens that may follow, the likeliest first. */
    soonSeen(): string[] {
      const scene = symbolOf(nextLevel());
      if (plays()) return [chapterOf(app.currentLevel).last === app.currentLevel ? 'Levelup' : scene];
      if (app.levelInstruction) return [scene];
      if (app.youWin) return ['Welcome', 'LevelInstruction', scene];
      const back = app.levelUp ? [symbolOf(chapterOf(app.currentLevel).first), 'Welcome'] : [];
      return ['LevelInstruction', scene, ...back];
    },

    /** Unpacks all that these symbols can show: in one go, or a little in each tick. Of what comes `later`, only the plans are
     * worked out. */
    async getReady(names: readonly string[], gently = false, later: readonly string[] = []): Promise<void> {
      const turn = ++shelf.turns;
      const contents = contentsOf(names, later);
      let spent = 0;
      let rest: Promise<void> | null = null;
      const nextTick = () =>
        new Promise<void>((done) =>
          clock.after(1, () => {
            spent = 0;
            rest = null;
            done();
          }),
        );
      const unpackSome = async () => {
        while (turn === shelf.turns) {
          if (gently && spent >= (plays() ? share.level : share.screen)) {
            rest ??= nextTick();
            await rest;
            continue;
          }
          const before = performance.now();
          const { value: picture, done } = contents.next();
          const unpacked = picture instanceof Packed && picture.unpack();
          spent += performance.now() - before;
          if (done) return;
          await unpacked;
        }
      };
      await Promise.all(Array.from({ length: atOnce }, unpackSome));
    },

    draw(): void {
      if (!app.stage || app.Paused || app.lockGame) return;
      if (app.stage.render(clock.now < whole + longestWait ? 'wait' : 'draw')) whole = clock.now;
      shelf.makeRoom();
      listenAhead();
      void lookAhead();
    },
  };
}
