// A child plays the bedroom: in the evening, in the dream and in the morning.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Container } from '../src/kit/container.ts';
import { Player } from './player.ts';

const television = ['h_Dremote', 'h_baby3', 'h_baby4', 'gesture_dance1', 'gesture_dance2', 'h_baby5', 'h_Dremote1'];
const tablet = ['h_Dtablet', 'h_Dtablet1'];
const evening = (wishes: string[]) => [
  ...['h_door', 'h_baby1'],
  ...wishes,
  ...['click_machine', 'click_lightSwitch', 'h_bedSheet', 'move_hand'],
];

test('two wishes in either order, and Tivvy is asleep', () => {
  // A strict comparison of sets ignores order and repeats: among the six seeds both orders have to
  // turn up, and no third. Within a wish the steps keep their order; only whole wishes change
  // places.
  const orders = Array.from({ length: 6 }, (_, seed) => new Player({ level: 1, seed }).finish().join(' '));
  assert.deepEqual(
    new Set(orders),
    new Set([evening([...television, ...tablet]).join(' '), evening([...tablet, ...television]).join(' ')]),
  );
});

test('her dream leads into the sky, and the alarm clock ends it', () => {
  const night = new Player({ level: 2 });
  // The elements are read from left to right, so currentLevel is the one after finish() has played
  // level 2.
  assert.deepEqual([night.finish(), night.game.currentLevel], [['h_dream'], 3]);
  const morning = new Player({ level: 13 });
  assert.deepEqual(morning.finish(), ['click_alarm']);
  assert.ok(!morning.playing.includes('ClockAlarm_Frondisel'));
});

test('whoever sleeps has her eyes shut', () => {
  // Goes through the whole tree: a display without a note adds nothing itself, but what hangs
  // below it still counts.
  const irises = (within: Container): number =>
    within.children.reduce(
      (sum, child) => sum + (child.note?.iris ? 1 : 0) + (child instanceof Container ? irises(child) : 0),
      0,
    );
  const player = new Player({ level: 1 });
  player.press('door');
  player.until('her wish', () => player.asking === 'tivvy');
  // Awake she has two. This shows that the count finds irises at all, without which the zeros
  // below would prove nothing.
  assert.equal(irises(player.game.currentBaby!), 2);
  player.finish(() => player.game.currentBaby!.label === 'sleep_dream');
  // Looks before each tick, so the first picture of sleep_dream is checked too, and asks the game
  // for currentBaby afresh each time.
  for (let tick = 0; tick < 60; tick++) {
    assert.equal(irises(player.game.currentBaby!), 0, `${tick}`);
    player.ticks(1);
  }
});

test('her lids are heavy, and sink only while she is stroked', () => {
  const player = new Player({ level: 1 });
  player.finish(() => player.game.nextAction === 'move_hand');
  player.until('her wish', () => player.asking === 'tivvy');
  const lids = () => player.find('tivvy/drowsy/eyes')!.frame;
  // Frame 0 at all 24 ticks means that time alone does not move the lids; after the rub the frame
  // has to be above 0.
  const waiting = Array.from({ length: 24 }, () => {
    player.ticks(1);
    return lids();
  });
  player.rub('hitFace', 8);
  assert.deepEqual([new Set(waiting), lids() > 0], [new Set([0]), true]);
});

test('two touches on the air freshener leave the light on', () => {
  const player = new Player({ level: 1 });
  player.finish(() => player.find('hand1')?.label === 'click_Mmachine');
  player.tap('machine');
  player.tap('machine');
  player.wait(1);
  // Had the second touch counted for the light switch as well, nextAction would have moved on from
  // it.
  assert.equal(player.game.nextAction, 'click_lightSwitch');
});

test('Tivvy can be dragged to bed, or lifted with one touch and laid down with another', () => {
  for (const carry of ['drag', 'touch twice']) {
    const player = new Player({ level: 1 });
    player.press('door');
    player.until('her wish', () => player.asking === 'tivvy');
    if (carry === 'drag') player.drag('baby1', 'hitBaby2');
    else {
      player.tap('baby1');
      player.tap('hitBaby2');
    }
    // Both ways have to end alike: baby2 is seen, and nothing is carried any longer.
    assert.deepEqual([player.find('baby2')?.visible, player.game.dragObject], [true, null], carry);
  }
});

test('with a remote control or a tablet in her hands, Tivvy waits in poses of her own', () => {
  const player = new Player({ level: 1 });
  const moods = new Set<string>();
  player.finish(() => {
    const { currentBaby } = player.game;
    if (player.asking !== 'tivvy' || !currentBaby) return;
    // Four looks, 150 ticks apart, make 600 ticks of waiting in which her label can change by
    // itself. Other labels gathered on the way do no harm, as the test asks just for the four
    // below.
    for (let mood = 0; mood < 4; mood++) {
      player.ticks(150);
      moods.add(currentBaby.label);
    }
  });
  for (const mood of ['tense_tablet', 'sob_tablet', 'tense_remote', 'sob_remote']) {
    assert.ok(moods.has(mood), mood);
  }
  assert.deepEqual(player.playing, ['IngameSound1_Frondisel']);
});
