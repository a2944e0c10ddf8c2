// Every level is played to its end, by children of all kinds. What a level tells has its own test.
import assert from 'node:assert/strict';
import test from 'node:test';
import { people } from '../src/controller/people.ts';
import { allLevels, Player } from './player.ts';

for (const level of allLevels) {
  test(`level ${level} waits for whoever dreams, and she who has a wish shows it`, () => {
    const player = new Player({ level });
    const { game } = player;
    player.finish(() => {
      const person = player.asking;
      // Some bubbles only show how to stroke, or speak for a bee.
      const isHers = person && game.nextAction.startsWith(`${people[person].letter.toLowerCase()}_`);
      if (!isHers) return;
      const moods = Array.from({ length: 4 }, () => {
        player.ticks(150);
        return game[people[person].role]!.label.split('_')[0];
      });
      // Until she is sorry, Vir is too proud to weep; and nobody weeps at the feast, or while somebody brings her something.
      const weeps = !game.dragObject && !/^(m_vir|j_zir2|k_duvad)/.test(game.nextAction);
      assert.ok(moods.includes('tense') || !weeps, `${game.nextAction}: ${moods}`);
      assert.equal(moods.includes('sob'), weeps, `${game.nextAction}: ${moods}`);
    });
  });

  test(`level ${level} is played by touching what the hand touches, twice, with another finger on the glass`, () => {
    for (let seed = 1; seed <= 3; seed++) {
      const player = new Player({ level, seed });
      player.habits = { followsHand: true, tapsTwice: true };
      player.stage.press(7, player.random() * 800, player.random() * 480);
      // Whoever waits for it gets a hand everywhere.
      player.finish(() => player.ticks(seed === 3 ? 260 : 0));
    }
  });

  test(`level ${level}, put away and taken up again in the middle of everything, goes on where it was`, () => {
    const player = new Player({ level });
    player.finish(() => {
      player.game.callPause();
      player.ticks(30);
      player.game.callUnpause();
    });
  });

  test(`a thousand touches anywhere do not keep level ${level} from its end`, () => {
    for (let seed = 1; seed <= 3; seed++) {
      const player = new Player({ level, seed });
      const { game } = player;
      for (let time = 0; time < 100 && game.currentLevel === level && !game.levelUp; time++) player.hammer(10);
      if (game.currentLevel === level) player.finish();
    }
  });
}
