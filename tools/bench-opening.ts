// Measures how long the page is busy at a stretch while a level opens, against bare calls that draw the title.
import type { Browser } from 'playwright-core';
import { phone } from './browser.ts';

const drawings = 50;

/** Milliseconds of the page's own processor time: so it does not matter what else the machine does. `url` leads to the built
 * game, `sources` to this one's folder. */
export async function timeOpening(browser: Browser, url: string, sources: string, level: number) {
  const page = await browser.newPage(phone(844, 390, 1));
  await page.goto(url);
  await page.waitForFunction('globalThis.currentScreen', null, { timeout: 60_000 });

  /** The longest stretch until the work calls `done()`. */
  const longest = async (work: string) => {
    await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
    await page.evaluate(`new Promise((done) => { ${work} })`);
    const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
      traceEvents: { name: string; pid: number; tid: number; tdur?: number }[];
    };
    const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
    const tasks = traceEvents.filter(
      (event) => event.name.endsWith('RunTask') && event.pid === pid && event.tid === tid,
    );
    return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
  };

  await page.evaluate(`import('${sources}tools/bench-calls.ts').then(({ callsOf }) => {
    const { width, height } = canvas;
    const pen = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d');
    const draw = callsOf(stage, pen);
    globalThis.drawTitle = () => {
      draw();
      // Only whoever looks at it has it really drawn.
      pen.getImageData(0, 0, 1, 1);
    };
    drawTitle();
  })`);
  const bare = await longest(`requestAnimationFrame(() => {
    for (let drawn = 0; drawn < ${drawings}; drawn++) drawTitle();
    requestAnimationFrame(done);
  })`);
  // The child looks at the card for a while, and meanwhile the game prepares the level.
  await page.evaluate(`currentLevel = ${level}; createLevelInstruction()`);
  await page.waitForTimeout(5000);
  const opening = await longest("stage.once('tick', () => { startGame(); setTimeout(done, 1000); })");
  await page.close();
  return { opening, bare: bare / drawings };
}
