// What only a real browser can tell: screens that turn, and fingers.
import assert from 'node:assert/strict';
import test from 'node:test';
import { phone } from '../tools/browser.ts';
import { answerWith, filesOf, open } from './page.ts';

test('held upright, only the hint to turn the phone is seen; across, the game is back', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  const [game, hint] = [page.locator('#canvas'), page.locator('#portraitHint')];
  await page.setViewportSize({ width: 390, height: 844 });
  await Promise.all([hint.waitFor(), game.waitFor({ state: 'hidden' })]);
  await page.setViewportSize({ width: 932, height: 430 });
  await Promise.all([game.waitFor(), hint.waitFor({ state: 'hidden' })]);
  // The canvas follows the new screen: 932 wide, times the 3 that letItRun passes on for a phone,
  // makes 2796.
  assert.equal(await page.evaluate('canvas.width'), 932 * 3);
  await page.context().close();
});

test('a finger arrives at its stage point, and on the pause patch also beside a hand that rests there', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  await page.evaluate("stage.on('press', ({ x, y }) => { globalThis.pressed = [x, y]; })");
  // The stage is 800 by 480, as openStage makes it. On a screen of 844 by 390, a quarter of the
  // width, 211, becomes 200, and three quarters of the height, 292.5, become 360.
  await page.touchscreen.tap(211, 292.5);
  assert.deepEqual(await page.evaluate('pressed.map(Math.round)'), [200, 360]);

  await page.evaluate('startGame(); onPause(); onResume()');
  // The tap of touchscreen knows a single finger, so two at once have to be sent as raw input. The
  // hand comes down first and stays in the list when the second finger joins it.
  const fingers = await page.context().newCDPSession(page);
  const [hand, tap] = [
    { x: 700, y: 300, id: 1 },
    { x: 400, y: 200, id: 2 },
  ];
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand, tap] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [hand] });
  await page.waitForFunction('!Paused');
  await page.context().close();
});
