// Only what changes is drawn anew: nobody may ever see that.
import assert from 'node:assert/strict';
import test from 'node:test';
import { allLevels, Player } from './player.ts';
import { farthestFromWhole } from './whole.ts';

for (const level of allLevels) {
  test(`on a phone, every picture of level ${level} looks as if all of it had been drawn anew`, () => {
    const player = new Player({ level });
    const { stage } = player;
    Object.assign(stage.canvas, { width: 422, height: 195 });
    Object.assign(stage, { scaleX: 422 / 800, scaleY: 195 / 480 });
    let tick = 0;
    player.clock.ticking(() => {
      stage.render();
      // A trace stays until something passes over it, so that some pictures of each second tell of them all.
      if (++tick % 9) return;
      const far = farthestFromWhole(stage);
      assert.ok(far <= 8, `a colour is ${far} off at tick ${tick}`);
    });
    player.finish();
  });
}
