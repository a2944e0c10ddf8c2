// A child plays on from the title to the end of her dream's first day: two chapters in one go.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Player } from './player.ts';

function press(player: Player, button: string) {
  player.until(button, () => player.sees(button));
  player.tap(button);
  player.wait(0.4);
}

for (const [how, before] of [
  ['at once', () => {}],
  ['with long pauses', (player: Player) => player.ticks(100)],
  ['after hammering on everything', (player: Player) => player.hammer(3)],
] as const) {
  test(`from the title to the second panel, ${how}`, () => {
    const player = new Player({ seed: 7 });
    const { game } = player;
    press(player, 'BtnPlay');
    for (const end of [1, 4]) {
      press(player, 'BtnStart');
      while (!game.levelUp) player.finish(() => !game.levelUp && before(player));
      assert.equal(game.currentLevel, end);
      player.wait(4);
      press(player, 'mc/BtnNext');
    }
    assert.deepEqual([game.currentLevel, !!game.levelInstruction], [5, true]);
  });
}
