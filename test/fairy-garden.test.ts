// A child plays the fairy garden, from the closed flowers to the house.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Player } from './player.ts';

test('Tivvy hears of the frozen fairy, decides to help her, and walks into the house', () => {
  const player = new Player({ level: 4 });
  assert.deepEqual(player.finish(), [
    ...['h_baby1', 'h_baby2', 'h_baby6', 'h_statue'],
    ...['a_zaveda1', 'h_baby3', 'h_baby4', 'h_baby7', 'a_zaveda4'],
    ...['h_poster', 'h_baby8', 'a_zaveda3', 'h_baby5'],
  ]);
  assert.deepEqual(player.playing, []);
});

test('the crown chimes until Zaveda has come', () => {
  const player = new Player({ level: 4 });
  const chimes = () => player.heard('HighLight_Frondisel');
  const heard: Record<string, number> = {};
  player.finish(() => {
    heard[player.game.currentZaveda?.label ?? player.game.currentBaby!.label] = chimes();
  });
  assert.equal(heard.clap, 0);
  assert.ok(heard.sadly_i_want_crown! > 3);
  assert.equal(chimes(), heard.hello_welcome);
});

test('however long a child dreams, Tivvy and Zaveda wait for her', () => {
  const player = new Player({ level: 4 });
  const moods = new Set<string>();
  player.finish(() => {
    const { currentBaby, currentZaveda, nextAction } = player.game;
    const [bubble, who] = nextAction.startsWith('a_') ? ['hintA', currentZaveda] : ['hintH', currentBaby];
    if (player.find(bubble)?.label !== 'canAct' || !who) return;
    for (let mood = 0; mood < 4; mood++) {
      player.ticks(150);
      moods.add(`${nextAction[0]} ${who.label}`);
    }
  });
  assert.deepEqual([...moods].sort(), ['a sob', 'a tense', 'h sob', 'h tense', 'h watch']);
});

test('put away and taken up again in the middle of everything, the story goes on where it was', () => {
  const player = new Player({ level: 4 });
  player.finish(() => {
    player.game.callPause();
    player.ticks(30);
    player.game.callUnpause();
  });
});

test('a thousand touches anywhere do not keep the level from its end', () => {
  for (let seed = 1; seed <= 3; seed++) {
    const player = new Player({ level: 4, seed });
    for (let time = 0; time < 100 && !player.game.levelUp; time++) player.hammer(10);
    player.finish();
  }
});
