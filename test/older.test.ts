// The older page, for browsers only.
import assert from 'node:assert/strict';
import test from 'node:test';
import { phone } from '../tools/browser.ts';
import { answerWith, filesOf, open } from './page.ts';

test('the older page leads through its splash and an ad into the game, however the ad behaves', async () => {
  const ad = `
    playAds = () => {
      const ad = document.createElement('div');
      ad.style = 'position: fixed; inset: 0; background: #ccc';
      adContainer.append(ad);
      endAd = () => { ad.remove(); adIsOver(); };
    };`;
  const scripts: Record<string, string | null> = {
    'it ends': `initAd = () => {}; ${ad}`,
    'it fails': 'initAd = playAds = () => { throw new Error("no ads"); }',
    'it never says anything': 'initAd = playAds = () => {}',
    'its script never comes': null,
  };
  for (const [what, script] of Object.entries(scripts)) {
    await answerWith(filesOf('Welcome', 'LevelInstruction', 'Step1'), ({ url }, response) => {
      // Only requests for the ad script are taken over. For the null script nothing is sent
      // although the request counts as answered, so it stays pending instead of failing.
      if (!/AdSense/.test(url!)) return false;
      if (script) response.setHeader('Content-Type', 'text/javascript').end(script);
      return true;
    });
    const page = await open(phone(), undefined, 'older/');
    // The page is not really hidden: an own property covers the document's, and configurable lets
    // the next call define it again. The event tells the page to look.
    const see = (hidden: boolean) =>
      page.evaluate(`
        Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      `);
    const heard = (loud: boolean) => page.waitForFunction(`isHeard() === ${loud}`);
    // Takes a place on the 800 × 480 stage and stretches it to a screen of 844 × 390, so (400,
    // 240) is touched at (422, 195).
    const tap = (x: number, y: number) => page.touchscreen.tap((x / 800) * 844, (y / 480) * 390);

    /** Touches are lost while the page turns to full screen, and a child tries again. */
    const tapUntil = async (there: string, x: number, y: number) => {
      // Twenty tries half a second apart make about ten seconds. The condition is asked before
      // each tap, so that none is spent on the screen that follows.
      for (let tries = 0; tries < 20 && !(await page.evaluate(`Boolean(${there})`)); tries++) {
        await tap(x, y);
        await page.waitForTimeout(500);
      }
      assert.ok(await page.evaluate(there), `${what}: ${there}`);
    };

    // A quick hand touches twice, and the second touch finds the stage.
    await page.evaluate("playBtnImg.addEventListener('pointerup', () => stage.press(1, 400, 60))");
    // It pulses, and so it never stands still enough for the browser's own tap on an element.
    const { x, y, width, height } = (await page.locator('#playBtnImg').boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    assert.equal(await page.isVisible('#splash-screen'), false, what);
    if (what === 'it ends') {
      await heard(false);
      // The same spot leads on to the card further down, so a tap that got through the ad would
      // show.
      await tap(298, 361);
      assert.ok(await page.evaluate('isAdPlaying'), 'a touch on the ad is none on the game');
      await see(true);
      await page.evaluate('endAd()');
      // heard(false) is content with the first silent moment. The pause gives a sound that comes
      // back too early, on a page still hidden, the time to be noticed.
      await page.waitForTimeout(300);
      await heard(false);
      await see(false);
    } else if (what === 'it never says anything') {
      await heard(false);
      await see(true);
      await see(false);
    }
    // An ad that reports no end gets no such check here: sound is asked for only after tapUntil
    // has found isAdPlaying false.
    if (what !== 'it never says anything') await heard(true);
    await tapUntil('levelInstruction && !isAdPlaying', 298, 361);
    await heard(true);
    await tapUntil('currentStep && currentLevel === 1', 750, 420);
    await see(true);
    assert.ok(await page.isVisible('#tap'), what);
    await see(false);
    await tap(400, 440);
    await heard(true);
    assert.equal(await page.evaluate('Paused'), false, what);
    await page.context().close();
  }
});
