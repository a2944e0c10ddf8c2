// Runs in the browser for `npm run bench`: the busiest second of a level, as the game draws it, against the same drawing
// calls made bare.
import { createGame, type ShellFunctions } from '../src/controller/game.ts';
import type { Canvas, Pen } from '../src/kit/canvas.ts';
import { Clock, tickLength } from '../src/kit/clock.ts';
import { openBytes } from '../src/kit/loader.ts';
import { type Packed, Shelf } from '../src/kit/pictures.ts';
import { Stage } from '../src/kit/stage.ts';
import { nextTouch } from '../test/child.ts';

const second = 24;
/** Pixels to a point. */
const sharpness = 3;

const canvas = document.getElementById('level') as Canvas;
const pen = canvas.getContext('2d')!;

const nothing = () => {};
const quiet: ShellFunctions = {
  playSound: () => ({ volume: 1, stop: nothing }),
  stopSound: nothing,
  mute: nothing,
  unmute: nothing,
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
function play(level: number, pictures: ReadonlyMap<string, Packed>, each: (stage: Stage) => void, ticks = 9999) {
  const stage = new Stage(canvas, 800, 480);
  stage.scale = sharpness;
  const clock = new Clock();
  const game = createGame({ stage, clock, images: (id) => pictures.get(id), shell: () => quiet, random: () => 0.5 });
  clock.ticking(() => stage.step());
  clock.pass(tickLength);
  game.isMobile = true;
  game.currentLevel = level;
  game.startGame();
  let tick = 0;
  const pass = () => {
    if (tick++ >= ticks) return;
    clock.pass(tickLength);
    each(stage);
  };
  while (tick < ticks && game.currentLevel === level && !game.levelUp) {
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
  return stage;
}

/** Milliseconds until it is really drawn. */
function time(draw: () => void): number {
  const start = performance.now();
  draw();
  pen.getImageData(0, 0, 1, 1);
  return performance.now() - start;
}

/** All that the stage tells the pen, as calls that need nothing but the pen. */
function callsOf(stage: Stage): () => void {
  const calls: (() => void)[] = [];
  const listening = new Proxy(pen, {
    get: (_, name: keyof Pen) =>
      typeof pen[name] === 'function'
        ? (...args: unknown[]) => {
            const call = (pen[name] as (...args: unknown[]) => unknown).bind(pen, ...args);
            calls.push(call);
            return call();
          }
        : pen[name],
    set: (_, name: string, value) => {
      const call = () => Reflect.set(pen, name, value);
      calls.push(call);
      return call();
    },
  });
  stage.renderOn(listening, sharpness);
  return () => {
    for (const call of calls) call();
  };
}

async function benchLevel(level: number, ids: readonly string[]) {
  const pictures = new Map<string, Packed>();
  const shelf = new Shelf();
  for (const id of ids) {
    const picture = shelf.take(await openBytes(`/www/public/images/${id}.png`));
    await picture.unpack();
    pictures.set(id, picture);
  }

  const times: number[] = [];
  play(level, pictures, (stage) => times.push(time(() => stage.render())));
  const secondFrom = (tick: number) => times.slice(tick, tick + second).reduce((sum, one) => sum + one, 0);
  let busiest = 0;
  for (let tick = 0; tick + second <= times.length; tick += 6)
    if (secondFrom(tick) > secondFrom(busiest)) busiest = tick;

  let [drawn, bare, at] = [0, 0, 0];
  play(
    level,
    pictures,
    (stage) => {
      if (at++ < busiest) return;
      const calls = callsOf(stage);
      const [ours, theirs]: [number[], number[]] = [[], []];
      // Taken in turns, so that a machine that grows warm or busy slows both alike.
      for (let turn = 0; turn < 7; turn++) {
        ours.push(time(() => stage.render()));
        theirs.push(
          time(() => {
            pen.setTransform(1, 0, 0, 1, 0, 0);
            pen.clearRect(0, 0, canvas.width, canvas.height);
            calls();
          }),
        );
      }
      drawn += Math.min(...ours);
      bare += Math.min(...theirs);
    },
    busiest + second,
  );
  return { drawn: drawn / second, bare: bare / second, from: busiest / second };
}

Object.assign(globalThis, { benchLevel });
