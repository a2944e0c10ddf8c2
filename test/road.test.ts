// The road through the game: from the title through five chapters to the win screen, and back.
import assert from 'node:assert/strict';
import test from 'node:test';
import { chapters } from '../src/controller/chapters.ts';
import type { Scene } from '../src/controller/story.ts';
import { clip } from '../src/library/symbols.ts';
import { allLevels, Player } from './player.ts';

// One rectangle over the whole stage is all that these levels show. It has to be registered under
// the name that road gives as its symbol.
clip('Road', { layers: [{ draw: [{ path: 'M0 0h800v480h-800z', fill: '#cde' }] }] });

/** The road is the same whatever its levels are made of. These are over in a moment. */
const road = (): Scene => ({
  symbol: 'Road',
  levels: Object.fromEntries(allLevels.map((level) => [level, { later: { ticks: 12, ends: true } }])),
  story: [],
});
/**
 * Replaces the real scenes but keeps their level numbers, since road takes them from allLevels.
 * Each level is over after 12 ticks, half a second at 24 ticks a second.
 */
const walk = (start: { level?: number; seed?: number } = {}) => new Player({ ...start, scenes: [road] });

test('all chapters lead from the title to the win screen, and from there back to the title', () => {
  const player = walk();
  const { game } = player;
  for (const [page, { first, last, plays }] of chapters.entries()) {
    player.press(first === 1 ? 'BtnPlay' : 'mc/BtnNext');
    // The card's frame is the chapter's index, counted from 0. Comparing the whole list of looping
    // sounds also proves that the music before it was stopped.
    assert.deepEqual([game.currentLevel, game.levelInstruction?.frame, player.playing], [first, page, [plays]]);
    player.press('BtnStart');
    // finish() returns after a single level, so it is repeated until the panel is there.
    while (!game.levelUp) player.finish();
    assert.equal(game.currentLevel, last);
    // The press comes little more than a second after the panel and must have no effect. After
    // three more seconds the same button works, at the top of the next round or below the loop.
    player.wait(1.2);
    player.press('mc/BtnNext');
    assert.ok(game.levelUp, 'Next waits a moment, so that nobody taps the panel away before seeing it');
    player.wait(3);
  }
  player.press('mc/BtnNext');
  player.wait(2);
  player.press('BtnPlayAgain');
  assert.deepEqual([game.currentLevel, game.youWin, player.playing], [1, null, ['WelcomeSound_Frondisel']]);
  assert.ok(player.sees('BtnPlay'));
});

test('Replay leads back to where the chapter began and keeps what was chosen in earlier ones', () => {
  // Pairs of the level that ends a chapter and the level that Replay leads to. Starting right in
  // the last level spares playing the others: 11 ends the chapter that begins with 6.
  for (const [end, first] of [
    [1, 1],
    [4, 2],
    [5, 5],
    [11, 6],
    [13, 12],
  ] as const) {
    const player = walk({ level: end });
    const { game } = player;
    Object.assign(game, { currentDress: 'Dress4', currentHair: 'Hair3' });
    player.finishChapter();
    player.press('mc/BtnReplay');
    assert.deepEqual([game.currentLevel, game.levelUp, !!game.currentStep], [first, null, true]);
    // Replaying from 12 keeps both choices, from 6 only the dress, and from 5 or earlier neither,
    // so what is not kept falls back to number 1.
    const kept = end === 13 ? ['Dress4', 'Hair3'] : end === 11 ? ['Dress4', 'Hair1'] : ['Dress1', 'Hair1'];
    assert.deepEqual([game.currentDress, game.currentHair], kept);
  }
});

test('the first touch on the panel decides', () => {
  const ways = { 'mc/BtnNext': 'levelInstruction', 'mc/BtnReplay': 'currentStep', 'mc/BtnHome': 'welcome' } as const;
  for (const [first, screen] of Object.entries(ways)) {
    for (const second of Object.keys(ways)) {
      const player = walk({ level: 4 });
      player.finishChapter();
      // The place is looked up before the first tap, because the panel may be gone afterwards and
      // tap() throws for a name it cannot see.
      const place = player.spot(second)!;
      player.tap(first);
      player.tap(place);
      player.wait(1);
      assert.ok(player.game[screen], `${first}, then ${second}`);
    }
  }
});

test('whoever still taps in the level does not tap the panel away, though it answers while it comes down', () => {
  for (const button of ['mc/BtnNext', 'mc/BtnReplay', 'mc/BtnHome']) {
    const player = walk({ level: 4 });
    player.finishChapter();
    const place = player.spot(button)!;
    player.game.startGame();
    // The level itself takes half a second.
    for (let tap = 0; tap < 5; tap++) {
      // A tap takes three ticks and one more follows, so five rounds make 20 ticks. The level
      // lasts 12, and the last taps come after its end.
      player.tap(place);
      player.ticks(1);
    }
    assert.ok(player.game.levelUp, button);
    // Next is left out because it waits longer before it answers, as the walk through all chapters
    // shows.
    if (button === 'mc/BtnNext') continue;
    player.ticks(6);
    player.tap(button);
    player.wait(0.4);
    assert.ok(!player.game.levelUp, `${button} answers at once`);
  }
});

test('whoever taps three times comes no further than with one tap', () => {
  for (const [level, button, screen] of [
    [4, 'mc/BtnHome', 'Welcome'],
    [13, 'BtnPlayAgain', 'Welcome'],
  ] as const) {
    const player = walk({ level });
    player.finishChapter();
    // BtnPlayAgain is on the win screen, one step beyond the panel of the last chapter.
    if (level === 13) player.press('mc/BtnNext');
    player.wait(2);
    const place = player.spot(button)!;
    for (let tap = 0; tap < 3; tap++) {
      // The place stays the same while the screen changes, so the later taps may land on the
      // title. They must not open its settings, which is why BtnSound has to be out of sight.
      player.tap(place);
      player.ticks(3);
    }
    player.wait(1);
    assert.deepEqual([player.game.currentScreen!.symbol, player.sees('BtnSound')], [screen, false], button);
  }
});

test('the settings fan out and in, however fast they are tapped', () => {
  const player = walk();
  player.wait(0.4);
  const open = () => ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => Math.round(player.find(name)!.y));
  player.tap('BtnSetting');
  player.wait(1);
  const fan = open();
  // No waiting in between, so taps arrive while the buttons may still be moving. The fan was open,
  // and after an even number of taps it must be open again, at the same heights.
  for (let tap = 0; tap < 4; tap++) player.tap('BtnSetting');
  player.wait(1);
  assert.deepEqual(open(), fan);
  assert.ok(player.sees('BtnSound'));
  player.tap([100, 200]);
  player.wait(1);
  assert.ok(!player.find('BtnSound')!.visible);
});

test('sound stays off through screens and levels until it is switched on again', () => {
  const player = walk();
  player.press('BtnSetting');
  player.press('BtnSound');
  assert.deepEqual([player.muted, player.sees('BtnSound/s2') || player.find('BtnSound/s2')!.visible], [true, true]);
  player.press('BtnPlay');
  player.press('BtnStart');
  // Only the shell's mute and unmute change this flag, so neither the card nor the level has
  // switched the sound back on.
  assert.ok(player.muted);
});

test('a level that ends behind the pause patch leaves the next one paused and silent until the patch is tapped', () => {
  const player = walk({ level: 3 });
  const { game } = player;
  game.callPause();
  assert.deepEqual([player.patched, player.muted], [true, true]);
  // The next level is started by hand while the pause still holds, in place of an ending behind
  // the patch.
  game.currentLevel = 4;
  game.startGame();
  player.wait(1);
  assert.deepEqual([game.Paused, player.muted], [true, true]);
  game.callUnpause();
  assert.deepEqual([game.Paused, player.muted], [false, false]);
});

test('outside a level a pause only silences the game', () => {
  const player = walk();
  player.game.callPause();
  assert.deepEqual([player.muted, player.patched, player.game.Paused], [true, false, false]);
});

test('a screen that is shown already is not built anew, and a level that does not exist shows nothing', () => {
  const player = walk();
  const { game } = player;
  const title = game.welcome;
  game.createWelcome();
  assert.equal(game.welcome, title);
  game.createWinScreen();
  // Counted after the first call, so that only sounds from the second one would make a difference.
  // The clip is compared by identity, since deepEqual would also accept a new one that looks
  // alike.
  const [won, heard] = [game.youWin, player.sounds.length];
  game.createWinScreen();
  assert.deepEqual([game.youWin === won, player.sounds.length], [true, heard]);
  // One past the last level: the win screen must go and nothing may take its place, which leaves
  // the root empty.
  game.currentLevel = allLevels.at(-1)! + 1;
  game.startGame();
  assert.deepEqual([game.youWin, game.currentStep, game.root.children.length], [null, null, 0]);
});

test('who hammers on everything ends in a place that makes sense', () => {
  for (let seed = 1; seed <= 5; seed++) {
    // The seed decides both the touches and the game's own chance, so a failure can be repeated
    // with the seed named in its message.
    const player = walk({ seed });
    player.hammer(300);
    player.wait(5);
    const { game } = player;
    const shown = [game.welcome, game.instruction, game.creditScreen, game.levelInstruction, game.youWin].filter(
      Boolean,
    );
    // The panel is not counted as a screen. While it is up, the level beneath it must still be
    // there to make the sum one.
    assert.equal(shown.length + (game.currentStep ? 1 : 0), 1, `seed ${seed}: exactly one screen`);
    assert.ok(allLevels.includes(game.currentLevel), `seed ${seed}: level ${game.currentLevel}`);
    assert.ok(!game.levelUp || player.sees('mc/BtnNext'), `seed ${seed}: the panel leads on`);
  }
});
