// A child plays the bedroom: in the evening, in the dream and in the morning.
import assert from 'node:assert/strict';
import test from 'node:test';
import { plans } from '../src/library/index.ts';
import { Player } from './player.ts';

const television = ['h_Dremote', 'h_baby3', 'h_baby4', 'gesture_dance1', 'gesture_dance2', 'h_baby5', 'h_Dremote1'];
const tablet = ['h_Dtablet', 'h_Dtablet1'];
const evening = (wishes: string[]) => [
  ...['h_door', 'h_baby1'],
  ...wishes,
  ...['click_machine', 'click_lightSwitch', 'h_bedSheet', 'move_hand'],
];

const drawn = { skip: !plans.has('Step1') && 'the bedroom is still being drawn' };

test('two wishes in either order, and Tivvy is asleep', drawn, () => {
  const orders = Array.from({ length: 6 }, (_, seed) => new Player({ level: 1, seed }).finish().join(' '));
  assert.deepEqual(
    new Set(orders),
    new Set([evening([...television, ...tablet]).join(' '), evening([...tablet, ...television]).join(' ')]),
  );
});

test('her dream leads into the sky, and the alarm clock ends it', drawn, () => {
  const night = new Player({ level: 2 });
  assert.deepEqual([night.finish(), night.game.currentLevel], [['h_dream'], 3]);
  const morning = new Player({ level: 13 });
  assert.deepEqual([morning.finish(), !!morning.game.levelUp], [['click_alarm'], true]);
  assert.ok(!morning.playing.includes('ClockAlarm_Frondisel'));
});

test('Tivvy can be dragged to bed, or lifted with one touch and laid down with another', drawn, () => {
  for (const carry of ['drag', 'touch twice']) {
    const player = new Player({ level: 1 });
    player.until('the door', () => player.find('hand1')?.label === 'click_door');
    player.tap('door');
    player.until('her wish', () => player.find('hintH')?.label === 'canAct');
    if (carry === 'drag') player.drag('baby1', 'hitBaby2');
    else {
      player.tap('baby1');
      player.tap('hitBaby2');
    }
    assert.deepEqual([player.find('baby2')?.visible, player.game.dragObject], [true, null], carry);
  }
});

test('however long a child dreams, Tivvy waits for her', drawn, () => {
  const player = new Player({ level: 1 });
  const moods = new Set<string>();
  player.finish(() => {
    const { currentBaby } = player.game;
    if (player.find('hintH')?.label !== 'canAct' || !currentBaby) return;
    for (let mood = 0; mood < 4; mood++) {
      player.ticks(150);
      moods.add(currentBaby.label);
    }
  });
  for (const mood of ['watch', 'tense', 'sob', 'tense_tablet', 'sob_tablet', 'tense_remote', 'sob_remote']) {
    assert.ok(moods.has(mood), mood);
  }
  assert.deepEqual(player.playing, ['IngameSound1_Frondisel']);
});

test('put away and taken up again in the middle of everything, the story goes on where it was', drawn, () => {
  const player = new Player({ level: 1 });
  player.finish(() => {
    player.game.callPause();
    player.ticks(30);
    player.game.callUnpause();
  });
});

for (const level of [1, 2, 13]) {
  test(`a thousand touches anywhere do not keep level ${level} from its end`, drawn, () => {
    for (let seed = 1; seed <= 3; seed++) {
      const player = new Player({ level, seed });
      for (let time = 0; time < 100 && player.game.currentLevel === level && !player.game.levelUp; time++) {
        player.hammer(10);
      }
      if (player.game.currentLevel === level) player.finish();
    }
  });
}
