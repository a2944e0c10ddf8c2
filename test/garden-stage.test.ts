// A child plays the garden stage: she tidies it, frees a bee, and Tivvy dances there.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Player } from './player.ts';

test('all leaves go into the bin, the bee is freed, and she is the garden fairy', () => {
  const player = new Player({ level: 7 });
  const { game } = player;
  let shovelIsBack = false;
  const wishes = player.finish(() => {
    // Looked up again as long as move_cloth is wished for, so the last look counts, and the shovel
    // may still come back in the course of that wish.
    if (game.nextAction === 'move_cloth') shovelIsBack = player.sees('showel');
  });
  assert.deepEqual(wishes, [
    ...['', 'h_leaves', 'h_baby1', 'h_bee1', 'h_Dshowel', 'h_DmusklinCloth', 'move_cloth', 'h_hiFi', 'b_bee1'],
    ...['e_zazor1', 'e_zazor2', 'h_baby2', 'e_zazor7', 'e_zazor3', 'e_zazor8', 'h_baby3'],
  ]);
  assert.deepEqual([player.heard('DropInDustbin_Frondisel'), shovelIsBack, game.currentLevel], [5, true, 8]);
});

test('Tivvy dances before Zazor and is ready for the great show', () => {
  const ninth = new Player({ level: 9 });
  assert.deepEqual(ninth.finish(), ['h_baby5', 'e_zazor4', 'h_gestureMove', 'e_zazor5', 'h_baby4']);
  const eleventh = new Player({ level: 11 });
  assert.deepEqual([eleventh.finish(), !!eleventh.game.levelUp], [['e_zazor6', 'h_baby6'], true]);
});

test('when Tivvy comes back, the very first picture shows her on a tidy stage', () => {
  const player = new Player({ level: 8 });
  player.game.currentLevel = 9;
  player.game.startGame();
  // No tick passes between startGame and this look, since a later picture could hide a wrong first
  // one. A name that is not found gives neither true nor false, and fails.
  const seen = ['baby1', 'spider', 'leaf1'].map((name) => player.find(name)?.visible);
  assert.deepEqual([...seen, player.find('light')?.label], [true, false, false, 'sunshine']);
});

test('Tivvy wears the crown of flowers that Zazor gives her, on every body, and keeps it on while she is made up', () => {
  const player = new Player({ level: 9 });
  const { game } = player;
  // changeD is called before each look at the frame, so the crown has to outlast it. Frame 0 is a
  // head without the crown, and 1 one with it.
  const crown = () => {
    game.changeD();
    return game.innerBaby?.find('head')?.find('flowerCrown')?.frame;
  };
  const worn = new Set<string>();
  player.finish(() => worn.add(`${game.nextAction} ${crown()}`));
  // e_zazor4 stands here twice, since the crown comes while that wish lasts. If she lost it later,
  // an entry such as "h_baby4 0" would join the list.
  assert.deepEqual([...worn], ['h_baby5 0', 'e_zazor4 0', 'e_zazor4 1', 'h_gestureMove 1', 'e_zazor5 1', 'h_baby4 1']);
  assert.deepEqual([game.currentLevel, crown()], [10, 1]);
});
