// The whole game in one go, from the title to the win screen and back.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Display } from '../src/kit/display.ts';
import { Container } from '../src/kit/display.ts';
import { Player } from './player.ts';

function playAll(player: Player, before = () => {}) {
  player.press('BtnPlay');
  while (!player.game.youWin) {
    player.press('BtnStart');
    player.finishChapter(before);
    player.press('mc/BtnNext');
  }
  player.wait(2);
  player.press('BtnPlayAgain');
}

for (const [how, before] of [
  ['with long pauses', (player: Player) => player.ticks(100)],
  ['after hammering on everything', (player: Player) => player.hammer(3)],
] as const) {
  test(`from the title to the title, ${how}`, () => {
    const player = new Player({ seed: 7 });
    playAll(player, () => !player.game.levelUp && before(player));
    assert.deepEqual([player.game.currentLevel, player.playing], [1, ['WelcomeSound_Frondisel']]);
  });
}

test('a game leaves nothing behind for the next one to carry', () => {
  const player = new Player();
  const count = (display: Display): number =>
    display instanceof Container ? display.children.reduce((sum, child) => sum + count(child), 1) : 1;
  const left = () => {
    player.wait(5);
    const state = Object.entries(player.game).filter(
      ([, value]) => typeof value !== 'object' && typeof value !== 'function',
    );
    return {
      displays: count(player.stage),
      listeners: (['press', 'move', 'release', 'tick'] as const).map((event) => player.stage.listeners(event).length),
      timers: Object.values(player.clock).map((value) => (value instanceof Set ? value.size : 0)),
      state: Object.fromEntries(state),
    };
  };
  playAll(player);
  const first = left();
  playAll(player);
  assert.deepEqual(left(), first);
});
