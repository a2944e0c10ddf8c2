// A phone that puts the app away, is turned and shows ads, at any moment.
import assert from 'node:assert/strict';
import test from 'node:test';
import { nextTouch } from '../../test/child.ts';
import { play } from '../../test/phone.ts';
import { dice } from '../../test/player.ts';
import { drawnPictures } from '../../tools/canvas.ts';

// Each row plays one course: away, back, then all disturbances ended. Only a level that is across
// and free of ads gets the pause patch, as onPause asks for both. With an ad or the hint in front
// it is not paused, and no tap is needed afterwards. Sound that was switched off stays off to the
// end.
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
    // The words in `what` are switches and can be combined: 'upright ad off' sets all three, sound
    // first, then the ad, then the turn.
    if (what.includes('off')) {
      it.app.isSound = false;
      it.app.mute();
    }
    if (what.includes('ad')) it.app.showAd('interstitial');
    if (what.includes('upright')) it.resize(540, 960);
    it.phone('pause');
    assert.equal(it.state(), away, `${label} away`);
    it.phone('resume');
    // onResume only sets a timer for comeBack, even when its delay is 0. The clock has to run once
    // before the app is back.
    it.wait(0);
    assert.equal(it.state(), back, `${label} back`);
    if (what.includes('upright')) it.resize(960, 540);
    if (what.includes('ad')) it.ads.done('closed');
    // Here the patch is up only in the first two rows. Tapping it elsewhere would test a tap that
    // no child can make.
    if (it.page.blackpatch.className === 'shown') it.tapPatch();
    assert.equal(it.state(), afterAll, `${label} when all is over`);
  }
});

test('whoever is seen or touches the game is back, whatever the phone says of it', () => {
  for (const where of ['title', 'level']) {
    const it = play();
    if (where === 'level') it.app.startGame();
    // The two ways lead to comeBack by different doors: in a level the tap on the patch, on the
    // title a press on the stage.
    const touch = () => (where === 'level' ? it.tapPatch() : it.app.stage.press(0, 400, 60));
    it.phone('pause');
    touch();
    assert.equal(it.state(), 'heard running', `${where}: the phone never says that it is back`);
    it.see(false);
    assert.equal(it.state(), where === 'level' ? 'silent paused patch' : 'silent running', 'it never says anything');
    it.see(true);
    // Being seen again is enough for the title, but a paused level still waits for its tap.
    if (where === 'level') touch();
    assert.equal(it.state(), 'heard running');
  }
});

// Turning upright takes the patch away but leaves the level paused. holdAcross looks at that pause
// when the phone is turned back, and shows the patch again.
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
  it.tapPatch();
  assert.equal(it.state(), 'heard running');
  // onTap plays the click as its last step, after the sound has been settled, so it must be the
  // latest one in the list.
  assert.equal(it.sounds.played.at(-1), 'ClickSound_Frondisel');
});

test('behind the patch and behind an ad everything stands still, and goes on from there', () => {
  const it = play();
  it.app.startGame();
  it.wait(1000);
  const { currentStep } = it.app;
  let ticks = 0;
  // The listener hangs on the level's own clip, so it counts what the level lives through and not
  // what the clock does.
  currentStep!.on('tick', () => ticks++);
  // Each way ends with the game running, which the next one needs as its start.
  const ways: [what: string, still: () => void, goesOn: () => void][] = [
    ['patch', () => it.phone('pause'), () => [it.phone('resume'), it.wait(0), it.tapPatch()]],
    ['ad', () => it.app.showAd('interstitial'), () => it.ads.done('closed')],
  ];
  for (const [what, still, goesOn] of ways) {
    still();
    ticks = 0;
    it.wait(5000);
    assert.deepEqual([ticks, it.sounds.held], [0, true], what);
    goesOn();
    it.wait(1000);
    // One second is 24 ticks. The 5 seconds of standing still are not made up for: that would give
    // 120 more.
    assert.deepEqual([ticks, it.sounds.held], [24, false], what);
  }
});

test('nothing is drawn while nobody can see it', () => {
  const it = play();
  it.app.startGame();
  let frames = 0;
  // Counts instead of drawing, and still answers with a boolean as render does.
  it.app.stage.render = () => Boolean(++frames);
  const steps: [what: string, act: () => void, drawn: number][] = [
    ['playing', () => {}, 1],
    ['behind the pause patch', () => it.phone('pause'), 0],
    ['the patch is tapped', () => it.tapPatch(), 1],
    ['upright', () => it.resize(540, 960), 0],
    ['across again', () => it.resize(960, 540), 1],
  ];
  for (const [what, act, drawn] of steps) {
    act();
    // Reset after the act, because a resize renders by itself when the stage is fitted. Only what
    // draw() decides shall count.
    frames = 0;
    it.app.draw();
    assert.equal(frames, drawn, what);
  }
});

// Phone and page each start a timer of 500 ms here, and the second call must cancel the first.
// Otherwise the pause, 300 ms later, would cancel only the newer one, and the older would still
// bring the app back.
test('an app that is put away again while it comes back stays silent, though phone and page both said that it does', () => {
  const it = play({ knowsItself: false });
  it.phone('pause');
  it.phone('resume');
  it.see(true);
  it.wait(300);
  it.phone('pause');
  // Long enough for a timer that was left over to run out and show itself.
  it.wait(1000);
  assert.equal(it.state(), 'silent running');
  assert.equal(it.app.active, false);
});

test('put away, turned and hidden by ads at any moment, the story comes to its end, and the game is heard', () => {
  const pictures = drawnPictures();
  for (let seed = 1; seed <= 9; seed++) {
    const it = play();
    const { app, page, ads } = it;
    const random = dice(seed);
    const tapPatch = () => page.blackpatch.className === 'shown' && it.tapPatch();
    const turn = (upright: boolean) => (upright ? it.resize(540, 960) : it.resize(960, 540));
    // Nothing keeps these in a sensible order: the phone may resume without a pause, and an ad may
    // close that was not shown.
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
    app.images = new Proxy({}, { get: (_, id) => pictures(String(id)) });
    // Nine seeds give each of the three levels three runs: seed 1 plays level 3, seed 2 level 4,
    // seed 3 level 1.
    app.currentLevel = [1, 3, 4][seed % 3]!;
    const { currentLevel } = app;
    app.startGame();
    // A look is 250 ms of the game's time, so a level counts as stuck after 2500 seconds. The
    // message names the seed, with which the run can be repeated.
    for (let look = 0; app.currentLevel === currentLevel && !app.levelUp; look++) {
      assert.ok(look < 10000, `seed ${seed}, level ${currentLevel} is stuck at ${app.nextAction}, ${it.state()}`);
      if (random() < 0.1) disturbances[Math.floor(random() * disturbances.length)]!();
      // Behind the patch or the hint no touch is made, and the child waits for another disturbance
      // to clear the way.
      const [first, ...way] = it.state().endsWith('running') ? nextTouch(app) : [];
      if (first) {
        app.stage.press(1, ...first);
        for (const point of way) app.stage.move(1, ...point);
        // A mere tap has no way, and is lifted where it was pressed.
        app.stage.release(1, ...(way.at(-1) ?? first));
      }
      it.wait(250);
    }
    // The order matters. Only when the phone is held across does a paused level show its patch
    // again, and tapPatch does nothing while there is none. So the turn comes first and the tap
    // last.
    turn(false);
    it.phone('resume');
    it.wait(0);
    if (app.isAdPlaying) ads.done('closed');
    tapPatch();
    assert.equal(it.state(), 'heard running', `seed ${seed}`);
  }
});
