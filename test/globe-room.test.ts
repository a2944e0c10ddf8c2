// A child at the magic globe: she tries everything that it offers.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Choice } from '../src/library/game.ts';
import { Player } from './player.ts';

test('every juice, dress, stocking and shoe can be chosen, and what she wore before is back in its bubble', () => {
  const player = new Player({ level: 5 });
  const { game } = player;
  const offers: Record<string, [kind: Choice, numbers: number[], inside: string]> = {
    h_Ddress: ['Dress', [2, 3, 4, 5, 6, 7, 8, 9], 'Dress'],
    h_Dstocking: ['Stocking', [2, 3, 4, 5, 6, 7, 8, 9], 'Stocking11'],
    h_Dshoe: ['Shoe', [2, 3, 4, 5, 6, 7, 8, 9], 'Shoe12'],
  };
  const juices = [1, 2, 3, 4, 5, 6];
  player.finish(() => {
    if (game.nextAction === 'h_Djuice' && juices.length && player.sees(`juiceLight/Juice${juices[0]}${juices[0]}`)) {
      const juice = juices.shift()!;
      player.tap(`juiceLight/Juice${juice}${juice}`);
      player.tap('tivvy');
      assert.equal(game.currentJuice, `Juice${juice}`);
    }
    const [kind, numbers, inside] = offers[game.nextAction] ?? [];
    if (!kind || !numbers) return;
    const bubbles = `${kind.toLowerCase()}Light`;
    if (player.find(bubbles)!.label !== `stop${kind}1`) return;
    delete offers[game.nextAction];
    const isThere = (number: number) =>
      player.find(`${bubbles}/${kind}${number}/bubble1/bubble2`)!.part(inside!).visible;
    for (const number of numbers) {
      player.tap(`${bubbles}/${kind}${number}`);
      player.tap('tivvy');
      assert.equal(game[`current${kind}`], `${kind}${number}`);
      assert.deepEqual(
        numbers.filter((other) => !isThere(other)),
        [number],
      );
    }
  });
  assert.deepEqual(offers, {});
  assert.deepEqual(juices, []);
});
