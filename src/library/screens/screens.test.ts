// What scenes rely on when they place these clips: the hand points where it should, and whoever waits for a crown or a bee
// hears of it once.

import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../../tools/canvas.ts';
import { newCanvas } from '../../kit/canvas.ts';
import { times } from '../../kit/list.ts';
import type { World } from '../../kit/plan.ts';
import { Stage } from '../../kit/stage.ts';
import { Symbols } from '../../kit/symbols.ts';
import { plans } from '../index.ts';

drawInNode();
const pictures = drawnPictures();

/**
 * Builds one symbol on a stage of its own, 800 by 480, and steps it once before handing it over,
 * so later tick counts come on top of that first one. The game holds just what a test puts into
 * it; a script that calls a missing member would throw here.
 */
function show(symbol: string, game: Partial<World> = {}) {
  const symbols = new Symbols(plans, (id) => pictures(id) ?? null, game as World);
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  const clip = stage.add(symbols.build(symbol));
  const ticks = (count: number) => {
    for (let tick = 0; tick < count; tick++) stage.step();
  };
  ticks(1);
  return { stage, clip, symbols, ticks };
}

test('the tip of the tapping hand lies on what it asks for, on the garden stage and in the make-up room', () => {
  const garden = [903.3, 23.2, 1.35] as const;
  const room = [923.5, 35.8, 1.425] as const;
  for (const [label, [x, y, scale], target] of [
    ['drop_in_dustbin', garden, [74, 216]],
    ['bee1', garden, [110, 126]],
    ['drop_baby1', garden, [426, 271]],
    ['drop_baby2', garden, [219, 219]],
    ['click_hiFi', garden, [189, 114]],
    ['pick_FCrown', garden, [625, 256]],
    ['drop_on_head', garden, [333, 88]],
    ['pick_mirror', room, [590, 266]],
    ['give_mirror', room, [311, 378]],
  ] as const) {
    const { clip } = show('handCursor_level5');
    clip.at(x, y, scale).stopAt(label);
    // The point (36.1, -9.7) is in the hand's own measure; toStage carries it through place and
    // scale, and the result may miss the target by less than 2 stage points.
    const tip = clip.children[0]!.toStage(36.1, -9.7);
    assert.ok(Math.hypot(tip.x - target[0], tip.y - target[1]) < 2, `${label}: ${tip.x}, ${tip.y}`);
    clip.stopAt(0);
    assert.equal(clip.children.length, 0, 'asked for nothing, it is gone');
  }
});

test('the crown comes down to Tivvy once it is sent, and once only', () => {
  const calls: string[] = [];
  const { clip, ticks } = show('crown1c', { currentLevel: 5, crownCame: () => calls.push('came') });
  ticks(60);
  assert.deepEqual(calls, [], 'it waits');
  clip.stopAt('come_down');
  ticks(120);
  // The whole list is compared, so a call that never came fails as much as a second one.
  assert.deepEqual(calls, ['came']);
});

test('the bee leaves the flowers when it is sent on; then its buzz ends and the flowers stand open', () => {
  const buzz = { volume: 1, stop() {} };
  const stopped: unknown[] = [];
  const game: Partial<World> = { beeFlySND: buzz, stopSound: (sound) => stopped.push(sound), currentStep: null };
  const { clip, symbols, ticks } = show('rtrtrtrtt', game);
  // It starts at -1, so that the 2 found later can only come from stopAt.
  const flowers = { frontFlowers: -1 };
  game.currentStep = {
    find: (name: 'frontFlowers') => ({ stopAt: (frame: number) => (flowers[name] = frame) }),
  } as never;
  ticks(200);
  assert.equal(clip.frame, 0);
  clip.playFrom(2);
  ticks(99);
  assert.deepEqual(stopped, []);
  // Frame 102 lies 100 frames after 2, and 199 ticks have gone by since then: the clip has stopped
  // there and not run on.
  ticks(100);
  assert.deepEqual([clip.frame, stopped, flowers.frontFlowers], [102, [buzz], 2]);

  // The clip keeps reading the same game object, so a new currentStep reaches it without building
  // it again.
  game.currentStep = symbols.build('Welcome');
  clip.stopAt(0);
  clip.playFrom(2);
  assert.doesNotThrow(() => ticks(110), 'elsewhere there are no flowers to open');
});

test("the makers' mark lights up under the mouse, and only there", () => {
  const { stage, clip } = show('Symbol1copy');
  clip.at(400, 240);
  const around = times(300 * 70, (index) => [250 + (index % 300), 205 + Math.floor(index / 300)] as const);
  // The grid runs row by row over x 250 to 549 and y 205 to 274; index 301, for instance, is (251,
  // 206). The first point that picks the clip serves for all that follows.
  const letters = around.find(([x, y]) => stage.pick(x, y) === clip)!;
  const at = (x: number, y: number): [number, boolean] => {
    // Hovering comes first, because it is what changes the frame read in the next line.
    const handy = stage.hover(x, y);
    return [clip.frame, handy];
  };
  assert.deepEqual(at(...letters), [1, true]);
  assert.deepEqual(at(20, 20), [0, false]);
  stage.press(0, ...letters);
  assert.equal(clip.frame, 2);
  stage.release(0, ...letters);
  assert.equal(clip.frame, 1);
});
