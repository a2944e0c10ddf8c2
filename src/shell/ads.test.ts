// Ads come, stay away, break and never answer; the game goes on.
import assert from 'node:assert/strict';
import test, { mock } from 'node:test';
import { play, turnOn } from '../../test/phone.ts';

test('the first word of the ad plugin starts the loading, once, and so does its silence', () => {
  // Only the first two replies are words that ads.ts knows, and they start the loading at once.
  // The other two change nothing, so the loading waits for the limit of 5000 ms that
  // `initiatePlugin` has set.
  const answers: [way: 'done' | 'failed', reply: string, loadsAtOnce: number][] = [
    ['done', 'sdk initialized', 1],
    ['failed', 'Init SDK Errror', 1],
    ['failed', 'no network', 0],
    ['done', '', 0],
  ];
  for (const [way, reply, loadsAtOnce] of answers) {
    const it = turnOn();
    it.phone('ready');
    it.wait(0);
    it.ads[way](reply);
    assert.equal(it.loads(), loadsAtOnce, `${reply}, at once`);
    it.wait(5000);
    assert.equal(it.loads(), 1, `${reply}, after five seconds`);
    it.phone('online');
    // `isFirstTime` is already false by now, so this answer may still switch the ads on but cannot
    // load the game again.
    it.ads.done('sdk initialized');
    assert.equal(it.loads(), 1, `${reply}, and a late start of the plugin`);
  }
});

test('the plugin is asked to start when the phone knows itself, or a second after it is ready', () => {
  for (const knowsItself of [true, false]) {
    const it = turnOn({ knowsItself });
    it.phone('ready');
    it.wait(900);
    assert.equal(it.ads.asked.length, knowsItself ? 1 : 0);
    it.wait(100);
    // Also holds for the phone that knew itself early: the end of the second must not ask again.
    assert.deepEqual(it.ads.asked, ['initkidozSDK']);
  }
});

test('a phone that never says that it is ready, or says it late, has its game all the same, once', () => {
  const it = turnOn();
  it.wait(5000);
  assert.deepEqual(it.ads.asked, ['initkidozSDK']);
  it.phone('ready');
  // Long enough for the second that follows "ready" to run out, which could otherwise bring
  // another request.
  it.wait(1000);
  assert.deepEqual(it.ads.asked, ['initkidozSDK']);
});

test('an ad is asked for until there is one, but never in a paused game, and then shown', () => {
  const it = play();
  const { ads, app } = it;
  app.startGame();
  // The steps build on each other, so their order matters. A request under way clears
  // `canIniterstitialLoad`, which is why the second wish asks nothing. In the pause the timer
  // keeps running but skips its turns, and 15 seconds after the level goes on it asks once. A
  // loaded ad stops the timer and allows one more immediate waking, which the last two steps use.
  const steps: [what: string, act: () => void, asked: string[]][] = [
    ['the game wants an ad', () => app.loadAd('interstitial'), ['load interstitial']],
    ['it wants one again before the answer', () => app.loadAd('interstitial'), []],
    ['there is none', () => ads.failed('no offers'), []],
    ['15 seconds later', () => it.wait(15000), ['load interstitial']],
    ['there is none, and the level is paused', () => [ads.failed('no offers'), app.callPause(), it.wait(60000)], []],
    ['the level goes on', () => [app.callUnpause(), it.wait(15000)], ['load interstitial']],
    ['there is one', () => [ads.done('ready'), it.wait(60000)], []],
    ['the game shows it', () => app.showAd('interstitial'), ['show interstitial']],
    ['it was gone', () => ads.failed('not loaded'), ['load interstitial']],
    ['the plugin has fallen asleep', () => ads.failed('not initialised'), ['initinterstitial']],
    ['it is awake again', () => ads.done('initInterstitial'), ['load interstitial']],
  ];
  for (const [what, act, asked] of steps) {
    // Emptied before each step, so that a step answers only for its own requests.
    ads.asked.length = 0;
    act();
    assert.deepEqual(ads.asked, asked, what);
    assert.equal(app.isAdPlaying, what === 'the game shows it', what);
  }
});

test('a plugin that never gets ready is asked now and then, however quickly it answers', () => {
  // Zero answers within the request itself, before it returns; the other case answers from a timer
  // afterwards. The first is the harder one, as load and start could then call each other without
  // end.
  for (const answersAfter of [0, 20]) {
    const { app, ads, wait } = play();
    const asked: string[] = [];
    const answer = (request: string, reply: () => void) => {
      asked.push(request);
      if (answersAfter) setTimeout(reply);
      else reply();
    };
    // ads.ts looks these methods up on the plugin at each request, so they can be exchanged after
    // the game has begun.
    Object.assign(ads, {
      initiate: (_message: string, done: (reply: string) => void) => answer('start', () => done('initInterstitial')),
      loadAds: (_type: string, _done: object, failed: (reply: string) => void) =>
        answer('load', () => failed('not initialised')),
    });
    mock.timers.enable({ apis: ['setTimeout'] });
    app.loadAd('interstitial');
    for (let second = 0; second < 60; second++) {
      mock.timers.tick(1);
      wait(1000);
    }
    mock.timers.reset();
    // The failed load wakes the plugin, which loads again and fails again. `mayWake` is then
    // false, so the next try is left to the timer.
    assert.deepEqual(asked.slice(0, 3), ['load', 'start', 'load']);
    // With immediate answers there are three requests at the start and three more at each turn of
    // the 15-second timer.
    assert.ok(asked.length > 9 && asked.length < 20, `${asked.length} requests in a minute`);
  }
});

test('an ad that says twice that it is over does not wake a phone that was put away since', () => {
  const { app, ads, phone, state } = play();
  app.startGame();
  app.showAd('interstitial');
  // Kept from this one ad, so that the same callback can be called again later.
  const { done } = ads;
  done('closed');
  phone('pause');
  // The first "closed" has cleared `awaited`, so this one returns before `callUnpause`.
  done('closed');
  assert.equal(state(), 'silent paused patch');
});

test('an ad that comes when nobody waits for it any more leaves the level as it was', () => {
  const { app, ads, phone, wait, state } = play();
  app.showAd('interstitial');
  wait(1500);
  // 1500 ms is beyond the 1000 ms of `lastTouches`, so this touch ends the ad for the game. It
  // leaves `awaited` true, however: the late "closed" below still counts as news and wakes the
  // level.
  app.stage.press(0, 298, 361);
  app.startGame();
  phone('pause');
  phone('resume');
  wait(0);
  assert.equal(state(), 'silent paused patch');
  ads.done('closed');
  assert.equal(state(), 'heard running');
});

test('however an ad ends, the game is alive and heard again, also if the phone was away meanwhile', () => {
  const ends: Record<string, (it: ReturnType<typeof play>) => void> = {
    closed: ({ ads }) => ads.done('closed'),
    'another word': ({ ads }) => ads.done('clicked'),
    'it was gone': ({ ads }) => ads.failed('not loaded'),
    'no word at all, but whoever can touch the title is not behind it': ({ app }) => app.stage.press(0, 298, 361),
  };
  for (const [how, end] of Object.entries(ends)) {
    const it = play();
    it.app.showAd('interstitial');
    assert.equal(it.state(), 'silent running', 'nothing is heard under an ad');
    it.phone('pause');
    it.phone('resume');
    // Needed for the last way, since a touch within the first 1000 ms would not end the ad.
    it.wait(1500);
    end(it);
    assert.deepEqual([it.app.isAdPlaying, it.state()], [false, 'heard running'], how);
  }
});

test('quick touches on Play Again do not end the ad that they ask for, and a later one does', () => {
  const { app, wait, state } = play();
  app.createWinScreen();
  wait(2000);
  const button = app.youWin!.part('BtnPlayAgain');
  button.tell('press', { target: button, x: 0, y: 0, finger: 0 });
  assert.deepEqual([app.isAdPlaying, state()], [true, 'silent running']);
  // The waits add up from the moment the ad was asked for: the first touch comes at 300 ms and is
  // ignored, the second at 1300 ms and ends the ad.
  for (const [pause, after] of [
    [300, 'silent running'],
    [1000, 'heard running'],
  ] as const) {
    wait(pause);
    app.stage.press(0, 298, 361);
    assert.equal(state(), after);
  }
});

test('an ad plugin that breaks costs the ads and nothing else', () => {
  const it = turnOn();
  const broken = () => {
    throw new Error('no such class');
  };
  const warn = mock.method(console, 'warn', () => {});
  Object.assign(it.ads, { initiate: broken, loadAds: broken, showAds: broken });
  it.phone('ready');
  // The error is caught and passed on as an empty reply, which starts nothing. It is the limit of
  // 5000 ms that loads the game.
  it.wait(5000);
  assert.equal(it.loads(), 1);
  it.app.handleComplete();
  it.wait(100);
  it.phone('pause');
  assert.equal(it.state(), 'silent running');
  it.phone('resume');
  it.wait(0);
  // Set by hand, because the plugin never started: otherwise `loadAd` and `showAd` would only ask
  // it to start again and never reach their own broken methods.
  it.app.isSDK = true;
  it.app.canIniterstitialLoad = true;
  it.app.loadAd('interstitial');
  it.app.showAd('interstitial');
  assert.equal(it.state(), 'heard running');
  // One warning each for starting, loading and showing.
  assert.equal(warn.mock.callCount(), 3);
  warn.mock.restore();
});
