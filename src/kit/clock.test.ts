// Time: ticks, timers and tweens, and what becomes of mistakes.
import assert from 'node:assert/strict';
import test from 'node:test';
import { show } from '../../test/kit.ts';
import { Clock, tickLength } from './clock.ts';
import { reportMistakes } from './safely.ts';
import { Shape } from './still.ts';
import { backOut, tween } from './tween.ts';

test('tweens take their milliseconds, call back once, and a new one leaves a running one alone', () => {
  const clock = new Clock();
  const shape = new Shape([]);
  const calls: string[] = [];
  tween(clock, shape)
    .to({ x: 100 }, 1000)
    .call(() => calls.push('x'));
  tween(clock, shape)
    .to({ y: 50 }, 500, backOut)
    .call(() => calls.push('y'));
  // Twelve ticks of 1000/24 ms make 500 ms, half of the first tween and the whole of the second,
  // so x is halfway to 100 while y has arrived and reported.
  clock.pass(12 * tickLength);
  assert.deepEqual([Math.round(shape.x), shape.y, calls], [50, 50, ['y']]);
  // Far more than the 500 ms still left, so a callback that came twice would show up in the list.
  clock.pass(2000);
  assert.deepEqual([shape.x, calls], [100, ['y', 'x']]);
});

test('ticks and timers come in the order in which they are due, however much time passes at once', () => {
  const clock = new Clock();
  const seen: string[] = [];
  clock.ticking(() => seen.push('tick'));
  clock.after(100, () => seen.push('timer'));
  const off = clock.after(50, () => seen.push('called off'));
  off();
  // Ticks fall due at about 41.7, 83.3, 125 and 166.7 ms, so the timer at 100 comes between the
  // second and the third.
  clock.pass(4 * tickLength);
  assert.deepEqual(seen, ['tick', 'tick', 'timer', 'tick', 'tick']);
});

test('after a mistake in a script, a listener, a timer or a tween all else goes on', () => {
  const mistakes: unknown[] = [];
  reportMistakes((mistake) => mistakes.push(mistake));
  const fail = (where: string) => () => {
    throw where;
  };
  const { stage, diary } = show({
    it: { layers: [{ show: 'good' }, { show: 'bad' }] },
    good: { scripts: { 0: () => diary.push('script') } },
    bad: { scripts: { 0: fail('script') } },
  });
  const clock = new Clock();
  stage.on('tick', fail('listener'));
  stage.on('tick', () => diary.push('listener'));
  clock.after(1, fail('timer'));
  clock.after(2, () => diary.push('timer'));
  tween(clock, stage)
    .call(fail('tween'))
    .call(() => diary.push('tween'));
  clock.ticking(() => stage.step());
  clock.pass(tickLength * 2);
  reportMistakes((mistake) => {
    throw mistake;
  });
  // Both timers are due before the first tick, at 41.7 ms. Within a tick the tween comes before
  // the stage's step: its failing call falls in the first tick, and the call after it still gets
  // its turn in the second.
  assert.deepEqual(diary, ['timer', 'script', 'listener', 'tween', 'script', 'listener']);
  assert.deepEqual(mistakes, ['timer', 'tween', 'script', 'listener', 'script', 'listener']);
});
