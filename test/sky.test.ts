// A child plays the sky, from the clouds to the fairies' garden.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Player } from './player.ts';

test('Tivvy wins her first crown, follows the music and lands among the fairies', () => {
  const player = new Player({ level: 3 });
  const crowns: number[] = [];
  const wishes = player.finish(() => {
    const counter = player.find('crownCollected')!;
    crowns.push(['crown1', 'crown2', 'crown3'].filter((crown) => counter.part(crown).opacity === 1).length);
  });
  assert.deepEqual(wishes, [
    ...['h_cloud', 'h_Dbird', 'h_baby1', 'h_crownCloud', 'h_crown'],
    ...['h_baby2', 'h_baby3', 'h_baby4', 'clickFairies', 'h_baby4'],
  ]);
  // A Set keeps the order of first sight, so none was seen before one, and no other number ever
  // showed.
  assert.deepEqual([...new Set(crowns)], [0, 1]);
  assert.equal(player.game.currentLevel, 4);
  // The birds sing in the garden as well.
  assert.deepEqual(player.playing, ['IngameSound2_Frondisel', 'Nature_Frondisel']);
});

test('only one music plays, also from one level to the next', () => {
  const player = new Player();
  player.game.currentLevel = 2;
  player.game.createLevelInstruction();
  player.game.startGame();
  // Plays the second level to its end unobserved. The counting starts with the next one, where
  // music of the old level could still be playing.
  player.finish();
  const music = () => player.playing.filter((id) => id.startsWith('Ingame'));
  const heard = new Set<number>();
  player.finish(() => heard.add(music().length));
  // None while the wave of music is to be heard.
  assert.deepEqual([...heard].sort(), [0, 1]);
});

test('a crown that nobody catches comes again and again, on either side', () => {
  const player = new Player({ level: 3 });
  const sides = new Set<string>();
  player.finish(() => {
    // While she waits for the crown, this lets 40 times 12 ticks pass without a touch, so nobody
    // catches it. Once it has been seen on both halves of the 800 wide stage, it returns at once
    // and the game can go on.
    if (player.game.nextAction !== 'h_crown' || sides.size === 2) return;
    for (let look = 0; look < 40; look++) {
      player.ticks(12);
      const spot = player.spot('movingCloud');
      if (spot) sides.add(spot[0] < 400 ? 'left' : 'right');
    }
  });
  assert.equal(sides.size, 2);
  // However long the wait, Tivvy says it just once.
  assert.equal(player.heard('WeHaveToCollectCrown_Frondisel'), 1);
});

test('Tivvy falls silent as soon as the crown that she speaks of is caught', () => {
  const player = new Player({ level: 3 });
  const crown = 'WeHaveToCollectCrown_Frondisel';
  player.finish(() => {
    // Waits until she has begun to speak. Only then does the game go on to the catch, which has to
    // cut her short.
    if (player.game.nextAction === 'h_crown' && !player.heard(crown))
      player.until(crown, () => player.heard(crown) > 0);
  });
  assert.ok(player.sounds.find(({ id }) => id === crown)!.stopped);
});
