// What only a real browser can tell: screens that turn, fingers, and whether a level opens without a stutter.
import assert from 'node:assert/strict';
import test from 'node:test';
import { phone } from '../tools/browser.ts';
import { answerWith, browser, filesOf, open } from './page.ts';

test('held upright, only the hint to turn the phone is seen; across, the game is back', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  const seen = async () => [await page.isVisible('#canvas'), await page.isVisible('#portraitHint')];
  await page.setViewportSize({ width: 390, height: 844 });
  await page.waitForTimeout(300);
  assert.deepEqual(await seen(), [false, true]);
  await page.setViewportSize({ width: 932, height: 430 });
  await page.waitForTimeout(300);
  assert.deepEqual(await seen(), [true, false]);
  assert.equal(await page.evaluate('canvas.width'), 932 * 3);
  await page.context().close();
});

test('on a phone four times slower than this machine, no tick is late by 150 ms when a level opens', async () => {
  /** The longest that the page is busy at a stretch while a level opens for the first time, in its own processor time. */
  const opening = async (level: number) => {
    const page = await open(phone(844, 390, 1));
    await page.evaluate(`currentLevel = ${level}; createLevelInstruction()`);
    await page.waitForTimeout(5000);
    await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
    await page.evaluate("stage.once('tick', () => startGame())");
    await page.waitForTimeout(1000);
    const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
      traceEvents: { name: string; pid: number; tid: number; tdur?: number }[];
    };
    await page.context().close();
    const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
    const tasks = traceEvents.filter(
      (event) => event.name.endsWith('RunTask') && event.pid === pid && event.tid === tid,
    );
    return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
  };
  for (const level of [1, 3, 4]) {
    // Other work on the machine can slow down a single try; what the game itself does is there each time.
    let busy = Infinity;
    for (let tries = 0; tries < 6 && busy * 4 >= 150; tries++) busy = Math.min(busy, await opening(level));
    assert.ok(busy * 4 < 150, `level ${level} opens with ${busy.toFixed()} ms of work at a stretch`);
  }
});

test('a finger arrives at its stage point, and on the pause patch also beside a hand that rests there', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  await page.evaluate("stage.on('press', ({ x, y }) => { globalThis.pressed = [x, y]; })");
  await page.touchscreen.tap(211, 292.5);
  assert.deepEqual(await page.evaluate('pressed.map(Math.round)'), [200, 360]);

  await page.evaluate('startGame(); onPause(); onResume()');
  const fingers = await page.context().newCDPSession(page);
  const [hand, tap] = [
    { x: 700, y: 300, id: 1 },
    { x: 400, y: 200, id: 2 },
  ];
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand, tap] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [hand] });
  await page.waitForFunction('!Paused', null, { timeout: 5000 });
  await page.context().close();
});
