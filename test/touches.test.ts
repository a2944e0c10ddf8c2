// A real browser plays the whole game, by real touches on a phone's screen.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { CDPSession } from 'playwright-core';
import { launch, phone, serveBuilt } from '../tools/browser.ts';
import { childForPages } from './child.ts';
import { allLevels, patience } from './player.ts';

/** Milliseconds that pass in the game with each picture that the browser draws: many while the child waits and looks, few while
 * her finger lies on the glass. None while it is on its way: a slow machine must not carry off what she reaches for. */
const pace = { waiting: 900, touching: 42 };

/** Small, so that little time goes into drawing. */
const [width, height] = [422, 195];

test('from the first touch on Play through all that Tivvy dreams, and into the second game', async () => {
  const app = await serveBuilt();
  const browser = await launch();
  try {
    const page = await browser.newPage(phone(width, height, 1));
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await page.addInitScript(`
      const next = window.requestAnimationFrame.bind(window);
      let now = performance.now();
      globalThis.pace = ${pace.waiting};
      window.requestAnimationFrame = (run) => next(() => run((now += pace)));
      addEventListener('touchstart', () => (pace = ${pace.touching}), true);
      globalThis.__name = (value) => value;
      ${childForPages}
      globalThis.lookAround = async () => {
        pace = ${pace.waiting};
        await new Promise(next);
        const way = nextTouch(globalThis);
        if (way.length) pace = 0;
        return [currentLevel, nextAction, way];
      };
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
      await page.evaluate(`pace = ${pace.waiting}`);
      await page.waitForFunction(`globalThis.${shown}`, null, { timeout: 60_000 });
    };

    await press("welcome.part('BtnPlay')", 'levelInstruction');
    const levels = new Set<number>();
    while (!(await page.evaluate('globalThis.youWin'))) {
      await press("levelInstruction.part('BtnStart')", 'currentStep');
      let before = '';
      let inVain = 0;
      while (!(await page.evaluate('globalThis.levelUp'))) {
        const [level, wish, way] = await page.evaluate<[number, string, [number, number][]]>('lookAround()');
        levels.add(level);
        inVain = wish === before ? inVain + 1 : 0;
        before = wish;
        assert.ok(inVain < patience, `Level ${level} waits for "${wish}" for ever`);
        if (way.length) await touch(...way);
      }
      // Next waits a moment before it can be touched.
      await page.waitForFunction("levelUp.part('mc').part('BtnNext').open");
      await press("levelUp.part('mc').part('BtnNext')", 'levelInstruction || youWin');
    }
    await page.waitForFunction("youWin.part('BtnPlayAgain').x < 740");
    await press("youWin.part('BtnPlayAgain')", 'welcome');
    await press("welcome.part('BtnPlay')", 'levelInstruction');
    assert.deepEqual([[...levels], await page.evaluate('currentLevel'), errors], [allLevels, 1, []]);
  } finally {
    await browser.close();
    await app.close();
  }
});
