// The app on different phones, tablets and computers.
import assert from 'node:assert/strict';
import test from 'node:test';
import { android, play, turnOn } from '../../test/phone.ts';
import { drawnPictures } from '../../tools/canvas.ts';
import type { World } from '../kit/plan.ts';
import { Symbols } from '../kit/symbols.ts';
import type { App } from './app.ts';

// A Macintosh user agent can come from a tablet, so the touch points decide: with 5 the same
// string is an iPad, with 0 a computer. Touch alone does not make a phone, as the Windows row with
// 10 points shows. 'windows' is the answer for a Mac without touch, too.
test('every phone and tablet is known, also one that says it is a computer', () => {
  const computer = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)';
  const rows: [userAgent: string, maxTouchPoints: number, isMobile: boolean, detectDevice: string][] = [
    [android, 5, true, 'Android'],
    ['Mozilla/5.0 (iPad; CPU OS 12_2 like Mac OS X)', 5, true, 'IOS'],
    [computer, 5, true, 'IOS'],
    [computer, 0, false, 'windows'],
    ['Mozilla/5.0 (Windows NT 10.0; Win64; x64)', 10, false, 'windows'],
  ];
  // The rest of the row is the pair [isMobile, detectDevice], in the order in which the assertion
  // lists them.
  for (const [userAgent, maxTouchPoints, ...known] of rows) {
    const { app } = turnOn({ userAgent, maxTouchPoints });
    assert.deepEqual([app.isMobile, app.detectDevice], known, userAgent);
  }
});

test('the loading picture gives way to the title, or to the hint to turn the phone, and never to an empty page', () => {
  const pictures = drawnPictures();
  // Across, the title may be heard at once. Upright, holdUpright has locked the game, so it stays
  // silent behind the hint.
  for (const [width, height, state] of [
    [960, 540, 'heard running'],
    [540, 960, 'silent running hint'],
  ] as const) {
    const it = turnOn();
    const { app, page } = it;
    // Whatever id is asked for, a picture is there, so the title can be drawn without loading a
    // file.
    app.images = new Proxy({}, { get: (_, id) => pictures(String(id)) });
    it.resize(width, height);
    assert.equal(page.preloader_tivvyContainer.hidden, false);
    app.handleComplete();
    // No time has passed: the browser has shown nothing in between.
    assert.deepEqual([page.preloader_tivvyContainer.hidden, it.state()], [true, state]);
    // The middle is taken from the canvas's own size, which counts device pixels and not those of
    // the page. The fourth byte of a pixel is its opacity: an empty canvas would give 0.
    const { width: across, height: down } = page.canvas;
    const [, , , opacity] = page.canvas.getContext('2d')!.getImageData(across / 2, down / 2, 1, 1).data;
    assert.equal(opacity, 255, 'the title is drawn');
  }
});

test('on a computer a soft glove follows the mouse, and rests while fingers play', () => {
  const { app, wait } = play({ userAgent: 'Mozilla/5.0 (Windows NT 10.0; Win64; x64)' });
  app.startGame();
  wait(100);
  const glove = app.currentStep!.part('bigHand');
  const { stage } = app;
  // Finger 0 is the mouse, as in connectFingers, and 2 a real finger. The steps share one stage
  // and build on each other: lifting the finger does not bring the glove back, only the next move
  // of the mouse does.
  const steps: [what: string, act: () => void, seen: boolean][] = [
    ['the mouse moves', () => stage.move(0, 400, 60), true],
    ['a finger comes', () => stage.press(2, 300, 60), false],
    ['it slides', () => stage.move(2, 340, 60), false],
    ['it is lifted', () => stage.release(2, 340, 60), false],
    ['the mouse moves again', () => stage.move(0, 400, 70), true],
  ];
  for (const [what, act, seen] of steps) {
    act();
    assert.equal(glove.visible, seen, what);
  }
});

test('the page and the game see the same names, in both directions', () => {
  const { app, window } = play();
  // The cast is for the type checker alone: Window's type knows nothing of the names that
  // createApp publishes on it.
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
  // Each button starts at 100 times its index, so a seen x tells whose place it has taken. Full
  // screen, at 200, stands third here.
  const layers = names.map((name, index) => ({ name, show: 'button', x: index * 100 }));
  const symbols = new Symbols(new Map(Object.entries({ button: {}, screen: { layers } })), () => null, {} as World);
  // Both links are on unless a row says otherwise. Without Facebook, YouTube moves to 0 and full
  // screen to 100. Without both, full screen takes 0. Logo and more games stay at 300 and 400.
  const rows: [settings: Partial<App>, seen: string][] = [
    [{ isAPK: true }, 'BtnQDM 300'],
    [{ isAPK: false }, 'BtnFacebook 0, BtnYouTube 100, fullScreenBtn 200, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, fb_Link: false }, 'BtnYouTube 0, fullScreenBtn 100, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, youtube_Link: false }, 'BtnFacebook 0, fullScreenBtn 100, BtnQDM 300, moreBtn 400'],
    [{ isAPK: false, fb_Link: false, youtube_Link: false }, 'fullScreenBtn 0, BtnQDM 300, moreBtn 400'],
  ];
  for (const [settings, seen] of rows) {
    const { app } = turnOn();
    // Built anew for each row, because allBtnName moves the buttons themselves.
    const screen = symbols.build('screen');
    Object.assign(app, settings, { currentScreen: screen });
    app.allBtnName();
    // The second call must change nothing. Without its check that the two links stand apart, full
    // screen would follow YouTube to 0 and lie on top of it.
    app.allBtnName();
    const buttons = names.map((name) => screen.part(name)).filter(({ visible }) => visible);
    assert.equal(buttons.map(({ name, x }) => `${name} ${x}`).join(', '), seen);
    assert.equal(screen.part('BtnQDM').open, !app.isAPK);
  }
});

test('the stage fits every window, and each pixel of it is one of the screen', () => {
  const desktop = 'Mozilla/5.0 (X11; Linux x86_64)';
  // The stage measures 800 by 480. A phone stretches it each way by itself: 844 × 3 = 2532 pixels
  // across, 2532 / 800 = 3.165. A computer takes the smaller scale for both. In the last row that
  // is 625 / 480, which wants 1041.67 pixels across. The bars are rounded to 162 each, which
  // leaves 1366 - 324 = 1042, and scaleX is then worked out again from 1042.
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
    [android, [812, 375], 3, [2436, 1125], ['812px', '375px'], [3.045, 2.34375]],
    [desktop, [1000, 480], 1, [800, 480], ['800px', '480px'], [1, 1]],
    [desktop, [1600, 1200], 1, [1600, 960], ['1600px', '960px'], [2, 2]],
    [desktop, [1366, 625], 1, [1042, 625], ['1042px', '625px'], [1042 / 800, 625 / 480]],
  ];
  for (const [userAgent, [width, height], devicePixelRatio, canvas, [pageWidth, pageHeight], scale] of rows) {
    const it = play({ userAgent });
    // The ratio has to be there before the resize, since fitting reads it while it settles.
    Object.assign(it.window, { devicePixelRatio });
    it.resize(width!, height!);
    const { stage } = it.app;
    assert.deepEqual([stage.canvas.width, stage.canvas.height], canvas);
    assert.deepEqual([it.page.canvas.style.width, it.page.canvas.style.height], [pageWidth, pageHeight]);
    assert.deepEqual([stage.scaleX, stage.scaleY], scale);
  }
});
