// What a real phone does to a game that it puts away: it stops it, is turned, and drops its graphics memory.
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import test from 'node:test';
import sharp from 'sharp';
import { phone } from '../tools/browser.ts';
import { answerWith, browser, filesOf, open } from './page.ts';

test('in an app as the README tells of it, a pause holds words and picture, however the phone is turned', async () => {
  await answerWith(filesOf('Welcome', 'Step1'));
  // Group 1 is the code of the first js block that starts with window.phone; without such a block
  // exec gives null and the test fails here. The code has to run as an init script, because
  // phoneOf looks for window.phone and otherwise lets the browser stand in.
  const [, example] = /```js\n(window\.phone[\s\S]*?)```/.exec(readFileSync('README.md', 'utf8'))!;
  const page = await open(phone(844, 390, 1), (page) => page.addInitScript(example!));
  await page.touchscreen.tap(5, 5);
  // Watches just the next buffer that starts, since the first call puts the old start back. The
  // two silent sources run on the same audio clock as the words: if these last 1 s, the marks end
  // at 0.9 s and 1.1 s.
  await page.evaluate(`{
    startGame();
    const words = AudioBufferSourceNode.prototype;
    const { start } = words;
    globalThis.ended = [];
    words.start = function (...how) {
      words.start = start;
      this.start(...how);
      const { context, buffer } = this;
      this.addEventListener('ended', () => ended.push('the words'));
      // A busy page hears late that something has ended, but always in the right order.
      for (const part of [0.9, 1.1]) {
        const silence = new ConstantSourceNode(context, { offset: 0 });
        silence.connect(ear);
        silence.start();
        silence.stop(context.currentTime + part * buffer.duration);
        silence.onended = () => ended.push(part);
      }
    };
    playSound('CanYouShoeMeAnyDance_Frondisel');
  }`);
  // At once: the words are short.
  await page.waitForFunction("loudest() > 0.05 && dispatchEvent(new Event('pause'))");
  await page.waitForFunction('stage.render()');
  // All of it drawn anew, as after a turn.
  const before = await page.evaluate('canvas.width += 0, stage.render(), canvas.toDataURL()');
  // Each turn waits for the hint to follow, so that both sizes really reach the page.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.locator('#portraitHint').waitFor();
  await page.setViewportSize({ width: 844, height: 390 });
  await page.locator('#portraitHint').waitFor({ state: 'hidden' });
  // By then the words would be over.
  await page.waitForTimeout(2000);
  assert.equal(await page.evaluate('canvas.toDataURL()'), before);
  // Not even the silent marks have ended, so the audio clock itself stood still.
  assert.deepEqual(await page.evaluate('ended'), []);
  await page.evaluate("dispatchEvent(new Event('resume'))");
  await page.touchscreen.tap(400, 200);
  await page.waitForFunction('isHeard()');
  await page.waitForFunction('ended.length === 3');
  // Words that skipped more than a tenth of their length would end before the first mark, and
  // words that repeated as much would end after the second.
  assert.deepEqual(await page.evaluate('ended'), [0.9, 'the words', 1.1]);
  await page.context().close();
});

const colours = (picture: Buffer) => sharp(picture).raw().toBuffer();

test('a phone that drops its graphics memory has every picture again a moment later', async () => {
  const graphics = await browser.newBrowserCDPSession();
  for (const [level, scene] of [
    [7, 'Step5'],
    [12, 'Step7'],
  ] as const) {
    await answerWith(filesOf('Welcome', scene));
    const page = await open(phone(844, 390, 1));
    await page.evaluate(`currentLevel = ${level}; startGame()`);
    await page.waitForTimeout(1000);
    // It goes on drawing, and nothing moves.
    await page.evaluate(`
      Object.assign(currentStep.find('rainbow') ?? {}, { visible: true });
      requestAnimationFrame = () => setInterval(() => stage.render(), 40);
    `);
    // By default Playwright polls through requestAnimationFrame, which the page has just replaced
    // by one that never calls back.
    await page.waitForFunction('stage.render()', null, { polling: 100 });
    const before = await colours(await page.screenshot());
    await graphics.send('Browser.crashGpuProcess');
    let isBack = false;
    // Gives the page up to 60 times 500 ms, which is 30 s. Colour values are compared one by one:
    // 200 against 208 still passes, 200 against 209 does not.
    for (let tries = 0; tries < 60 && !isBack; tries++) {
      await page.waitForTimeout(500);
      const now = await colours(await page.screenshot());
      // What is drawn anew may be smoothed a little otherwise.
      isBack = before.every((colour, at) => Math.abs(colour - now[at]!) < 9);
    }
    assert.ok(isBack, `level ${level}`);
    await page.context().close();
  }
});
