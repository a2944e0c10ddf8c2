// A real browser plays the first two chapters, by real touches on a phone's screen.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { CDPSession } from 'playwright-core';
import { launch, phone, serveBuilt } from '../tools/browser.ts';
import { childForPages } from './child.ts';

/** Milliseconds that pass in the game with each picture that the browser draws. */
const pace = 250;

const [width, height] = [844, 390];

test("from the title through Tivvy's evening and her dream to the end of the second chapter", async () => {
  const app = await serveBuilt();
  const browser = await launch();
  try {
    const page = await browser.newPage(phone(width, height, 1));
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await page.addInitScript(`
      const next = window.requestAnimationFrame.bind(window);
      let now = performance.now();
      window.requestAnimationFrame = (run) => next(() => run((now += ${pace})));
      globalThis.__name = (value) => value;
      ${childForPages}
    `);
    await page.goto(app.url);
    await page.waitForFunction('globalThis.welcome', null, { timeout: 60_000 });

    const fingers: CDPSession = await page.context().newCDPSession(page);
    const touch = async (...way: [x: number, y: number][]) => {
      const points = way.map(([x, y]) => [{ x: (x * width) / 800, y: (y * height) / 480 }]);
      await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: points[0]! });
      for (const touchPoints of points.slice(1)) {
        await fingers.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
      }
      await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };
    const press = async (button: string, shown: string) => {
      const { x, y } = await page.evaluate<{ x: number; y: number }>(`${button}.toStage(0, 0)`);
      await touch([x, y]);
      await page.waitForFunction(`globalThis.${shown}`, null, { timeout: 10_000 });
    };

    await press("welcome.part('BtnPlay')", 'levelInstruction');
    for (const chapter of ['evening', 'dream']) {
      await press("levelInstruction.part('BtnStart')", 'currentStep');
      const late = Date.now() + 180_000;
      while (!(await page.evaluate('globalThis.levelUp'))) {
        const situation = await page.evaluate<string>('currentLevel + ", " + nextAction + ", " + currentBaby?.label');
        assert.ok(Date.now() < late, `The ${chapter} does not end: ${situation}`);
        const way = await page.evaluate<[number, number][]>('nextTouch(globalThis)');
        if (way.length) await touch(...way);
        await page.waitForTimeout(30);
      }
      // Next waits a moment before it can be touched.
      await page.waitForFunction("levelUp.part('mc').part('BtnNext').open");
      await press("levelUp.part('mc').part('BtnNext')", 'levelInstruction');
    }
    assert.deepEqual([await page.evaluate('currentLevel'), errors], [5, []]);
  } finally {
    await browser.close();
    await app.close();
  }
});
