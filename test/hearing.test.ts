// What a child hears, from the first level to the last laugh.
import assert from 'node:assert/strict';
import test from 'node:test';
import { listenTo } from '../tools/hearing.ts';
import { allLevels, Player } from './player.ts';

test('every word stands clear of all else, nothing sounds twice at once, and no crowd is louder than a loud word', async () => {
  const faults: string[] = [];
  for (const level of allLevels) {
    const player = new Player({ level });
    const ear = await listenTo(player);
    player.finish();
    if (level === allLevels.at(-1)) player.game.createWinScreen();
    player.wait(4);
    // The house lights up in two places.
    const twice = ear.twice().filter((what) => !what.endsWith('HouseLightAppear'));
    for (const fault of [...ear.drowned(6), ...twice, ...ear.loud(-11.5)]) faults.push(`Level ${level}, ${fault}`);
  }
  assert.deepEqual(faults, []);
});
