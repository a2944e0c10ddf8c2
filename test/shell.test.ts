// The app's shell on a phone made of code: a window that can be turned, a phone that puts the app away, ads that come
// when they are told to.
import assert from 'node:assert/strict';
import test, { mock } from 'node:test';
import { createCanvas } from '@napi-rs/canvas';
import { Clock } from '../src/kit/clock.ts';
import type { World } from '../src/kit/plan.ts';
import { QuietSounds } from '../src/kit/sound.ts';
import { Symbols } from '../src/kit/symbols.ts';
import type { AdPlugin, Answer } from '../src/shell/ad-plugin.ts';
import { type App, createApp } from '../src/shell/app.ts';
import { pageFrom } from '../src/shell/page.ts';
import type { Phone } from '../src/shell/phone.ts';
import { drawInNode, drawnPictures } from '../tools/canvas.ts';
import { nextTouch } from './child.ts';
import { dice } from './player.ts';

drawInNode();

/**
 * The words in a user agent decide what kind of device the app takes itself to be on. Tests that
 * say nothing else run on this phone.
 */
const android = 'Mozilla/5.0 (Linux; Android 14)';
/**
 * As much of a page element as the tests need. Listeners that the app adds are dropped here, so a
 * test reaches the app through handlers set as properties, such as the patch's onpointerup.
 */
const element = () => ({ hidden: false, className: '', textContent: 'Loading...', style: {}, addEventListener() {} });

/** Remembers what the app asked for, until a test answers. */
class Ads implements AdPlugin {
  /**
   * Requests in the order they came, such as 'load interstitial'. The array itself stays the same
   * for the whole test, so a test that wants to start afresh sets its length to 0.
   */
  readonly asked: string[] = [];
  /**
   * The answers to the latest request. Until there is one they do nothing, so a test may answer
   * without having been asked.
   */
  done: Answer = () => {};
  failed: Answer = () => {};
  /**
   * A new request replaces both answers of the one before. After a load and then a show,
   * ads.done('closed') therefore reaches the show, and the load can no longer be answered.
   */
  private hear(request: string, done: Answer, failed: Answer) {
    this.asked.push(request);
    Object.assign(this, { done, failed });
  }
  initiate = (message: string, done: Answer, failed: Answer) => this.hear(message, done, failed);
  loadAds = (adType: string, done: Answer, failed: Answer) => this.hear(`load ${adType}`, done, failed);
  showAds = (adType: string, done: Answer, failed: Answer) => this.hear(`show ${adType}`, done, failed);
}

/**
 * Builds a fresh app with its own page, window, clock and phone, so that no test inherits anything
 * from another. With knowsItself false the phone has no device entry at all, which changes when
 * the ad plugin is started.
 */
function turnOn({ userAgent = android, maxTouchPoints = 5, knowsItself = true } = {}) {
  const screen = { clientWidth: 960, clientHeight: 540 };
  const elements: Record<string, object> = {
    container: Object.assign(element(), screen),
    canvas: Object.assign(createCanvas(800, 480), element()),
  };
  // Just the container and the canvas need real measures. Any other id gets a new bare element.
  const page = pageFrom((id) => elements[id] ?? element());
  // A real EventTarget, since resize() below has to reach the app as an event.
  const window = Object.assign(new EventTarget(), {
    innerWidth: 960,
    innerHeight: 540,
    devicePixelRatio: 2,
    navigator: { userAgent, maxTouchPoints },
  });
  const events: Record<string, () => void> = {};
  const ads = new Ads();
  const phone: Phone = {
    ...(knowsItself && { device: {} }),
    network: 'wifi',
    ads,
    // One handler is kept for an event. A second one for the same name would replace the first.
    on: (event, run) => Object.assign(events, { [event]: run }),
  };
  // Time stands still until a test calls wait, so pauses of many seconds cost nothing and happen
  // in the same order on each run.
  const clock = new Clock();
  const sounds = new QuietSounds();
  const app = createApp({ page, window: window as unknown as Window, clock, sounds, phone });
  let loads = 0;
  // Must be replaced before init, so that nothing started from there can load real pictures. It
  // just counts, which is how a test sees that loading began, and how often.
  app.loadAssets = async () => {
    loads++;
  };
  app.init();
  return {
    app,
    page,
    window,
    ads,
    sounds,
    // A function, because a plain number would stay at the 0 it had when turnOn returned.
    loads: () => loads,
    wait: (milliseconds: number) => clock.pass(milliseconds),
    phone: (event: 'ready' | 'pause' | 'resume' | 'online' | 'offline') => events[event]?.(),
    // Changes the window and the container together, as the app may measure either, and then
    // reports it. The extra 101 milliseconds let an answer that is put off by up to a tenth of a
    // second happen before this returns. Other timers move on by as much.
    resize(width: number, height: number) {
      Object.assign(window, { innerWidth: width, innerHeight: height });
      Object.assign(page.gameContainer, { clientWidth: width, clientHeight: height });
      window.dispatchEvent(new Event('resize'));
      clock.pass(101);
    },
    /** All that a player hears and sees of it. */
    state: () =>
      [
        sounds.volume === 1 ? 'heard' : 'silent',
        app.Paused ? 'paused' : 'running',
        ...(page.blackpatch.className === 'shown' ? ['patch'] : []),
        ...(page.portraitDiv.hidden ? [] : ['hint']),
      ].join(' '),
  };
}

/** Past the loading screen, at the title. */
function play(options?: Parameters<typeof turnOn>[0]) {
  // The order matters. A phone without a device entry asks the plugin to start a full second after
  // 'ready', so the answer may come only after that wait. As loadAssets loads nothing here,
  // handleComplete has to be called by hand to get past the loading screen.
  const it = turnOn(options);
  it.phone('ready');
  it.wait(1000);
  it.ads.done('sdk initialized');
  it.app.handleComplete();
  it.wait(100);
  return it;
}

// The second column is a list of words, looked up with includes: 'off' turns the sound off, 'ad'
// shows an ad, 'upright' turns the phone. The last three columns are the state while the app is
// away, after its return, and when everything that disturbed it is over. A level without ad or
// hint waits behind its patch even after the return, while the title is heard again at once.
test('the phone puts the app away and brings it back, in every state that the game can be in', () => {
  const rows: [where: string, what: string, away: string, back: string, afterAll: string][] = [
    ['level', '', 'silent paused patch', 'silent paused patch', 'heard running'],
    ['level', 'off', 'silent paused patch', 'silent paused patch', 'silent running'],
    ['level', 'ad', 'silent running', 'silent running', 'heard running'],
    ['level', 'ad off', 'silent running', 'silent running', 'silent running'],
    ['level', 'upright', 'silent running hint', 'silent running hint', 'heard running'],
    ['level', 'upright off', 'silent running hint', 'silent running hint', 'silent running'],
    ['level', 'upright ad', 'silent running hint', 'silent running hint', 'heard running'],
    ['level', 'upright ad off', 'silent running hint', 'silent running hint', 'silent running'],
    ['title', '', 'silent running', 'heard running', 'heard running'],
    ['title', 'off', 'silent running', 'silent running', 'silent running'],
    ['title', 'ad', 'silent running', 'silent running', 'heard running'],
    ['title', 'ad off', 'silent running', 'silent running', 'silent running'],
    ['title', 'upright', 'silent running hint', 'silent running hint', 'heard running'],
    ['title', 'upright off', 'silent running hint', 'silent running hint', 'silent running'],
    ['title', 'upright ad', 'silent running hint', 'silent running hint', 'heard running'],
    ['title', 'upright ad off', 'silent running hint', 'silent running hint', 'silent running'],
  ];
  for (const [where, what, away, back, afterAll] of rows) {
    const it = play();
    const label = `${where} ${what}:`;
    if (where === 'level') it.app.startGame();
    if (what.includes('off')) {
      it.app.isSound = false;
      it.app.mute();
    }
    if (what.includes('ad')) it.app.showAd('interstitial');
    if (what.includes('upright')) it.resize(540, 960);
    it.phone('pause');
    assert.equal(it.state(), away, `${label} away`);
    it.phone('resume');
    // Lets happen what the app puts off until just after the resume, without any time passing.
    it.wait(0);
    assert.equal(it.state(), back, `${label} back`);
    // What was done to the game is now undone: turned back, the ad closed, the patch tapped. Each
    // step is taken only where it applies. For 'level ad' no patch ever showed, so closing the ad
    // alone must bring back 'heard running'.
    if (what.includes('upright')) it.resize(960, 540);
    if (what.includes('ad')) it.ads.done('closed');
    if (it.page.blackpatch.className === 'shown') it.page.blackpatch.onpointerup!({} as PointerEvent);
    assert.equal(it.state(), afterAll, `${label} when all is over`);
  }
});

// Unlike the 'upright' rows above, the level is paused before it is turned. The hint then takes
// the place of the patch, but the pause goes on beneath it, and turning back is not enough to end
// it. That takes a tap.
test('a paused level that is turned upright waits behind the hint, and then behind its patch again', () => {
  const it = play();
  it.app.startGame();
  it.phone('pause');
  it.phone('resume');
  it.wait(0);
  it.resize(540, 960);
  assert.equal(it.state(), 'silent paused hint');
  it.resize(960, 540);
  assert.equal(it.state(), 'silent paused patch');
  it.page.blackpatch.onpointerup!({} as PointerEvent);
  assert.equal(it.state(), 'heard running');
  assert.equal(it.sounds.played.at(-1), 'ClickSound_Frondisel');
});

test('nothing is drawn while nobody can see it', () => {
  const it = play();
  it.app.startGame();
  let frames = 0;
  // Counts instead of drawing.
  it.app.stage.render = () => Boolean(++frames);
  const steps: [what: string, act: () => void, drawn: number][] = [
    ['playing', () => {}, 1],
    ['behind the pause patch', () => it.phone('pause'), 0],
    ['the patch is tapped', () => it.page.blackpatch.onpointerup!({} as PointerEvent), 1],
    ['upright', () => it.resize(540, 960), 0],
    ['across again', () => it.resize(960, 540), 1],
  ];
  for (const [what, act, drawn] of steps) {
    act();
    // Set back after the act, because a resize or a tap may draw by itself. What counts is whether
    // the one draw that follows reaches the stage.
    frames = 0;
    it.app.draw();
    assert.equal(frames, drawn, what);
  }
});

// The second pause comes 300 milliseconds after the resume. Then a whole second passes, so a
// return that was still under way and had not been called off would show up as 'heard'. It says
// 'running' because the title does not pause.
test('an app that is put away again while it comes back stays silent', () => {
  const it = play({ knowsItself: false });
  it.phone('pause');
  it.phone('resume');
  it.wait(300);
  it.phone('pause');
  it.wait(1000);
  assert.equal(it.state(), 'silent running');
  assert.equal(it.app.active, false);
});

test('put away, turned and hidden by ads at any moment, the story comes to its end, and the game is heard', () => {
  const pictures = drawnPictures();
  for (let seed = 1; seed <= 9; seed++) {
    const it = play();
    const { app, page, ads } = it;
    // The seed settles all the chances, so a seed named in a failure gives the same run again.
    const random = dice(seed);
    const tapPatch = () => page.blackpatch.className === 'shown' && page.blackpatch.onpointerup!({} as PointerEvent);
    const turn = (upright: boolean) => (upright ? it.resize(540, 960) : it.resize(960, 540));
    // These are drawn without regard to what is going on, so a resume may come without a pause, or
    // an ad may be closed that nobody asked for. The game has to bear that too.
    const disturbances = [
      () => turn(true),
      () => turn(false),
      () => it.phone('pause'),
      () => it.phone('resume'),
      () => app.showAd('interstitial'),
      () => ads.done('closed'),
      () => ads.failed('not loaded'),
      tapPatch,
    ];
    // Whatever picture the game asks for by name, it gets a drawn one, since nothing was loaded.
    app.images = new Proxy({}, { get: (_, id) => pictures(String(id)) });
    // Seed 1 plays level 3, seed 2 level 4 and seed 3 level 1, and so on in turn, which makes
    // three runs of each.
    app.currentLevel = [1, 3, 4][seed % 3]!;
    const { currentLevel } = app;
    app.startGame();
    // Ends when the level is won or the next one has begun. Each look is a quarter of a second, so
    // the limit of 10000 is about 41 minutes of play, after which the game counts as stuck.
    for (let look = 0; app.currentLevel === currentLevel && !app.levelUp; look++) {
      assert.ok(look < 10000, `seed ${seed}, level ${currentLevel} is stuck at ${app.nextAction}, ${it.state()}`);
      if (random() < 0.1) disturbances[Math.floor(random() * disturbances.length)]!();
      // A state that ends with 'running' has neither patch nor hint after it, so the child can
      // reach the stage. 'silent running' counts as well: she also touches while an ad is up.
      const [first, ...way] = it.state().endsWith('running') ? nextTouch(app) : [];
      if (first) {
        app.stage.press(1, ...first);
        for (const point of way) app.stage.move(1, ...point);
        // A drag is let go at the last point of its way, a mere tap where it began.
        app.stage.release(1, ...(way.at(-1) ?? first));
      }
      it.wait(250);
    }
    // The last disturbance may have left anything behind, so all of it is cleared: the hint, the
    // absence, an ad, and the patch, which may show only once the others are gone.
    turn(false);
    it.phone('resume');
    it.wait(0);
    if (app.isAdPlaying) ads.done('closed');
    tapPatch();
    assert.equal(it.state(), 'heard running', `seed ${seed}`);
  }
});

// Two of the answers start the loading at once. After the other two it starts within five seconds
// anyway, so a phone without a network still gets its game. Whatever comes later, the count must
// stay at 1.
test('the first word of the ad plugin starts the loading, once, and so does its silence', () => {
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
    // Both phones have now waited exactly a second, and both must have asked once: the one that
    // knows itself must not ask again.
    it.wait(100);
    assert.deepEqual(it.ads.asked, ['initkidozSDK']);
  }
});

// The steps follow one another in the same app, so their order counts. Each lists just the
// requests made during that step. A load that failed is tried again after 15 seconds of a running
// game; a minute of pause brings no request, and 15 seconds after it ends there is one.
test('an ad is asked for until there is one, but never in a paused game, and then shown', () => {
  const it = play();
  const { ads, app } = it;
  app.startGame();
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
    ads.asked.length = 0;
    act();
    assert.deepEqual(ads.asked, asked, what);
    assert.equal(app.isAdPlaying, what === 'the game shows it', what);
  }
});

test('however an ad ends, the game is alive and heard again, also if the phone was away meanwhile', () => {
  const ends: Record<string, (it: ReturnType<typeof play>) => void> = {
    closed: ({ ads }) => ads.done('closed'),
    'another word': ({ ads }) => ads.done('clicked'),
    'it was gone': ({ ads }) => ads.failed('not loaded'),
    'no word at all, but whoever can touch the title is not behind it': ({ app }) => app.stage.press(0, 298, 361),
  };
  // The phone goes away and returns while the ad is up, which must not bring the sound back early
  // nor keep it off once the ad has ended.
  for (const [how, end] of Object.entries(ends)) {
    const it = play();
    it.app.showAd('interstitial');
    assert.equal(it.state(), 'silent running', 'nothing is heard under an ad');
    it.phone('pause');
    it.phone('resume');
    it.wait(0);
    end(it);
    assert.deepEqual([it.app.isAdPlaying, it.state()], [false, 'heard running'], how);
  }
});

test('the touch that asks for an ad does not end it, and the next one does', () => {
  const { app, wait, state } = play();
  app.createWinScreen();
  wait(2000);
  const button = app.youWin!.part('BtnPlayAgain');
  // Told to the button itself, so its place on the stage does not matter. The second touch goes
  // through the stage, as a finger does, and that is what ends the ad.
  button.tell('press', { target: button, x: 0, y: 0, finger: 0 });
  assert.deepEqual([app.isAdPlaying, state()], [true, 'silent running']);
  wait(100);
  app.stage.press(0, 298, 361);
  assert.deepEqual([app.isAdPlaying, state()], [false, 'heard running']);
});

test('an ad plugin that breaks costs the ads and nothing else', () => {
  const it = turnOn();
  const broken = () => {
    throw new Error('no such class');
  };
  const warn = mock.method(console, 'warn', () => {});
  Object.assign(it.ads, { initiate: broken, loadAds: broken, showAds: broken });
  it.phone('ready');
  // The broken plugin gives no answer, so the loading has to start by itself within the same five
  // seconds as after silence.
  it.wait(5000);
  assert.equal(it.loads(), 1);
  it.app.handleComplete();
  it.wait(100);
  it.phone('pause');
  assert.equal(it.state(), 'silent running');
  it.phone('resume');
  it.wait(0);
  // Set by hand, as no answer from the plugin has done it, so that the requests below are not held
  // back for want of them.
  it.app.isSDK = true;
  it.app.canIniterstitialLoad = true;
  it.app.loadAd('interstitial');
  it.app.showAd('interstitial');
  assert.equal(it.state(), 'heard running');
  // The run starts the plugin, loads an ad and shows one, and expects three warnings for it.
  assert.equal(warn.mock.callCount(), 3);
  warn.mock.restore();
});

test('every phone and tablet is known, also one that says it is a computer', () => {
  const computer = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)';
  const rows: [userAgent: string, maxTouchPoints: number, isMobile: boolean, detectDevice: string][] = [
    [android, 5, true, 'Android'],
    ['Mozilla/5.0 (iPad; CPU OS 12_2 like Mac OS X)', 5, true, 'IOS'],
    [computer, 5, true, 'IOS'],
    [computer, 0, false, 'windows'],
    ['Mozilla/5.0 (Windows NT 10.0; Win64; x64)', 10, false, 'windows'],
  ];
  // The same Macintosh is a tablet with five touch points and a computer with none, while a
  // Windows computer stays one even with ten. 'windows' stands for any computer here, the
  // Macintosh too.
  for (const [userAgent, maxTouchPoints, ...known] of rows) {
    const { app } = turnOn({ userAgent, maxTouchPoints });
    assert.deepEqual([app.isMobile, app.detectDevice], known, userAgent);
  }
});

test('the page and the game see the same names, in both directions', () => {
  const { app, window } = play();
  const page = window as unknown as App;
  page.currentLevel = 3;
  app.isSound = false;
  page.startGame();
  assert.equal(app.currentLevel, 3);
  assert.equal(page.isSound, false);
  assert.equal(page.currentStep, app.currentScreen);
});

test('link buttons: only the logo on a phone, elsewhere the links that there are, without a gap', () => {
  const names = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnQDM', 'moreBtn'];
  const layers = names.map((name, index) => ({ name, show: 'button', x: index * 100 }));
  const symbols = new Symbols(new Map(Object.entries({ button: {}, screen: { layers } })), () => null, {} as World);
  const rows: [settings: Partial<App>, seen: string][] = [
    [{ isAPK: true }, 'BtnQDM 300'],
    [{ isAPK: false }, 'BtnFacebook 0, BtnYouTube 100, fullScreenBtn 200, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, fb_Link: false }, 'BtnYouTube 0, fullScreenBtn 100, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, youtube_Link: false }, 'BtnFacebook 0, fullScreenBtn 100, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, fb_Link: false, youtube_Link: false }, 'fullScreenBtn 0, BtnQDM 300, moreBtn 400'],
  ];
  for (const [settings, seen] of rows) {
    const { app } = turnOn();
    const screen = symbols.build('screen');
    Object.assign(app, settings, { currentScreen: screen });
    app.allBtnName();
    // Called twice on purpose: a second call must not move the buttons again. Without Facebook,
    // YouTube goes from 100 to 0 and the full screen button from 200 to 100, and there they stay.
    app.allBtnName();
    const buttons = names.map((name) => screen.part(name)).filter(({ visible }) => visible);
    assert.equal(buttons.map(({ name, x }) => `${name} ${x}`).join(', '), seen);
    assert.equal(screen.part('BtnQDM').open, !app.isAPK);
  }
});

// A phone fills its window and stretches each side by itself: 844 points at 3 pixels are 2532, and
// 2532 / 800 is 3.165, while 1170 / 480 is 2.4375. A computer keeps the shape of 800 by 480 and
// takes the smaller scale: for 1600 by 1200 that is 2, not 2.5, so the page is 960 high.
test('the stage fits every window, three pixels to a point or one', () => {
  const desktop = 'Mozilla/5.0 (X11; Linux x86_64)';
  const rows: [
    userAgent: string,
    window: number[],
    pixels: number,
    canvas: number[],
    page: string[],
    scale: number[],
  ][] = [
    [android, [960, 540], 2, [1920, 1080], ['960px', '540px'], [2.4, 2.25]],
    [android, [844, 390], 3, [2532, 1170], ['844px', '390px'], [3.165, 2.4375]],
    [desktop, [1000, 480], 1, [800, 480], ['800px', '480px'], [1, 1]],
    [desktop, [1600, 1200], 1, [1600, 960], ['1600px', '960px'], [2, 2]],
  ];
  for (const [userAgent, [width, height], devicePixelRatio, canvas, [pageWidth, pageHeight], scale] of rows) {
    const it = play({ userAgent });
    // Before the resize, which is when the app measures again.
    Object.assign(it.window, { devicePixelRatio });
    it.resize(width!, height!);
    const { stage } = it.app;
    assert.deepEqual([stage.canvas.width, stage.canvas.height], canvas);
    assert.deepEqual([it.page.canvas.style.width, it.page.canvas.style.height], [pageWidth, pageHeight]);
    assert.deepEqual([stage.scaleX, stage.scaleY], scale);
  }
});
