// Runs in the browser for `npm run bench`: seconds of a level, as the game draws them, against bare calls that draw each picture
// whole.
import { createGame, type ShellFunctions } from '../src/controller/game.ts';
import { newCanvas, type Pen } from '../src/kit/canvas.ts';
import { Clock, tickLength } from '../src/kit/clock.ts';
import { openBytes } from '../src/kit/loader.ts';
import { type Packed, Shelf } from '../src/kit/pictures.ts';
import { Stage } from '../src/kit/stage.ts';
import { nextTouch } from '../test/child.ts';
import { callsOf } from './bench-calls.ts';

/** A phone's screen of 844 × 390 points, with 3 pixels to a point. */
const canvas = newCanvas(2532, 1170);
const [pen, plain] = [canvas, newCanvas(2532, 1170)].map((sheet) => sheet.getContext('2d')!) as [Pen, Pen];

const nothing = () => {};
const quiet: ShellFunctions = {
  playSound: () => ({ volume: 1, stop: nothing }),
  stopSound: nothing,
  mute: nothing,
  unmute: nothing,
  holdSounds: nothing,
  hideMouse: nothing,
  showMouse: nothing,
  showBlackPatch: nothing,
  allBtnName: nothing,
  allBtnLinks: nothing,
  toogleFullScreenBtn: nothing,
  loadAd: nothing,
  showAd: nothing,
};

/** Plays a level as a child would and hands over the stage after each tick. */
function play(level: number, pictures: ReadonlyMap<string, Packed>, each: (stage: Stage) => void) {
  const stage = new Stage(canvas, 800, 480);
  stage.scaleX = canvas.width / stage.width;
  stage.scaleY = canvas.height / stage.height;
  const clock = new Clock();
  const game = createGame({ stage, clock, images: (id) => pictures.get(id), shell: () => quiet, random: () => 0.5 });
  clock.ticking(() => stage.step());
  clock.pass(tickLength);
  game.isMobile = true;
  game.currentLevel = level;
  game.startGame();
  let tick = 0;
  const pass = () => {
    tick++;
    clock.pass(tickLength);
    each(stage);
  };
  while (game.currentLevel === level && !game.levelUp) {
    pass();
    if (tick % 12) continue;
    const [first, ...more] = nextTouch(game);
    if (!first) continue;
    stage.press(0, ...first);
    for (const point of more) {
      stage.move(0, ...point);
      // Paint counts what each tick sees of the brush.
      pass();
    }
    stage.release(0, ...(more.at(-1) ?? first));
  }
}

/** Milliseconds until it is really drawn. */
function time(pen: Pen, draw: () => void): number {
  const start = performance.now();
  draw();
  pen.getImageData(0, 0, 1, 1);
  return performance.now() - start;
}

const pictures = new Map<string, Packed>();

export type Ticks = [drawn: number, bare: number, second: number][];

/** Milliseconds of each tick of a level: as the game draws it, and by bare calls. Of so many seconds it measures one. */
async function benchLevel(level: number, ids: readonly string[], every: number): Promise<Ticks> {
  const shelf = new Shelf();
  for (const id of ids) {
    if (pictures.has(id)) continue;
    const picture = shelf.take(await openBytes(`/www/public/images/${id}.png`));
    await picture.unpack();
    pictures.set(id, picture);
  }
  const ticks: Ticks = [];
  let tick = 0;
  play(level, pictures, (stage) => {
    const second = Math.floor(tick++ / 24);
    const left = (every >> 1) - (second % every);
    // What stands still for two seconds has become one picture by then.
    if (left > 0 && left <= 2) time(pen, () => stage.render());
    if (left !== 0) return;
    const calls = callsOf(stage, plain);
    // Untimed, so that neither has to prepare a picture that is drawn for the first time.
    time(plain, calls);
    const times = { drawn: 0, bare: 0 };
    const measures = [
      () => {
        times.drawn = time(pen, () => stage.render());
      },
      () => {
        times.bare = time(plain, calls);
      },
    ];
    if (ticks.length % 2) measures.reverse();
    for (const measure of measures) measure();
    ticks.push([times.drawn, times.bare, second]);
  });
  // A short level may be over before the first of these seconds is.
  return ticks.length < 24 && every > 1 ? benchLevel(level, ids, 1) : ticks;
}

Object.assign(globalThis, { benchLevel });
