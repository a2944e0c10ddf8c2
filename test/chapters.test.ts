// The whole game in one go, from the title to the win screen and back, and then all over again.
import assert from 'node:assert/strict';
import test from 'node:test';
import { plainClothes, plainHairAndFace } from '../src/controller/state.ts';
import { bodyIn } from '../src/controller/wardrobe.ts';
import type { Clip } from '../src/kit/clip.ts';
import { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { allLevels, Player } from './player.ts';

/**
 * Its keys also say which fields of the game playAll reads as the wardrobe.
 */
const plain: Record<string, string | boolean> = { ...plainClothes(), ...plainHairAndFace() };

/** From Play to Play Again. Gives back the levels that she came through, and what Tivvy wore in the end. */
function playAll(player: Player, before: () => void) {
  const { game } = player;
  const levels = new Set<number>();
  player.press('BtnPlay');
  while (!game.youWin) {
    player.press('BtnStart');
    // The set keeps the levels in the order of their first visit, and the comparison with
    // allLevels relies on that order. While levelUp is set, the child does nothing extra.
    player.finishChapter(() => {
      levels.add(game.currentLevel);
      if (!game.levelUp) before();
    });
    player.press('mc/BtnNext');
  }
  player.wait(2);
  player.stage.render();
  // Read before BtnPlayAgain starts the game over. The dress on the stage then has to be the one
  // that the state names.
  const wardrobe = Object.fromEntries(Object.keys(plain).map((choice) => [choice, game[choice as 'currentDress']]));
  const [dress] = bodyIn(player.stage)!.part('Dress').part('dress').children as Clip[];
  assert.equal(dress?.symbol, `Tivvy_${wardrobe.currentDress}`);
  player.press('BtnPlayAgain');
  return { levels: [...levels], wardrobe };
}

/**
 * A container counts itself too: one with two leaves gives 3.
 */
const count = (display: Display): number =>
  display instanceof Container ? display.children.reduce((sum, child) => sum + count(child), 1) : 1;

/** What a game leaves behind for the next one to carry. */
function left(player: Player) {
  player.wait(5);
  const { game, stage, clock } = player;
  // Keeps plain values such as currentLevel, which can be compared between games; objects and
  // functions are dropped.
  const state = Object.entries(game).filter(([, value]) => typeof value !== 'object' && typeof value !== 'function');
  return {
    displays: count(stage),
    listeners: (['press', 'move', 'release', 'tick'] as const).map((event) => stage.listeners(event).length),
    timers: Object.values(clock).map((value) => (value instanceof Set ? value.size : 0)),
    state: Object.fromEntries(state),
    playing: player.playing,
  };
}

test('one game after the other, dreamily and then with both hands on everything, each in other clothes', () => {
  const player = new Player();
  const first = playAll(player, () => player.ticks(100));
  const leftByFirst = left(player);
  const second = playAll(player, () => player.hammer(3));
  // Both games run on the same player, so displays, listeners or timers that pile up from game to
  // game would make the second count differ from the first.
  assert.deepEqual(left(player), leftByFirst);
  assert.deepEqual([leftByFirst.state.currentLevel, leftByFirst.playing], [1, ['WelcomeSound_Frondisel']]);
  assert.deepEqual([first.levels, second.levels], [allLevels, allLevels]);
  // As text, wardrobes are told apart by their content, and all three list the same keys in the
  // same order. Two alike would leave a set of 2.
  const wardrobes = [plain, first.wardrobe, second.wardrobe].map((worn) => JSON.stringify(worn));
  assert.equal(new Set(wardrobes).size, 3, wardrobes.join('\n'));
});
