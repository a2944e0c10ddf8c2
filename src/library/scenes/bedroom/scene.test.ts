// What plays by itself in Tivvy's room and then tells the story: each exactly once, and at its time.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../../../tools/canvas.ts';
import { newCanvas } from '../../../kit/canvas.ts';
import type { World } from '../../../kit/plan.ts';
import { Stage } from '../../../kit/stage.ts';
import { Symbols } from '../../../kit/symbols.ts';
import { plans } from '../../index.ts';

drawInNode();

/** Puts a thing into an empty room. The diary tells what was heard, hushed and told, and when. */
function play(name: string, show: string, currentLevel = 1) {
  const diary: string[] = [];
  let tick = 0;
  const note = (what: string) => diary.push(`${tick} ${what}`);
  const sound = (id: string) => ({ id, volume: 1, stop() {} });
  const state: Record<string, unknown> = {
    currentLevel,
    tabGameCnt: 0,
    playSound: (id: string) => {
      note(id);
      return sound(id);
    },
    stopSound: (stopped?: { id: string }) => stopped && note(`hush ${stopped.id}`),
  };
  const game = new Proxy(state, {
    get: (known, key: string) => (key in known || /SND$|^current/.test(key) ? known[key] : () => note(key)),
  });
  const room = new Map([...plans, ['room', { layers: [{ name, show }] }]]);
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  const scene = stage.add(new Symbols(room, () => null, game as unknown as World).build('room'));
  state.currentStep = scene;
  stage.step();
  const pass = (ticks: number) => {
    for (let passed = 0; passed < ticks; passed++) {
      tick++;
      stage.step();
    }
  };
  return { thing: scene.part(name), state, sound, diary, pass };
}

test('the game on the tablet plays once, is won, and makes room again', () => {
  const { thing, state, sound, diary, pass } = play('tablet_zoom', 'ytytyty');
  state.beeFlySND = sound('IpadCharFly_Frondisel');
  thing.stopAt(1);
  pass(400);
  const start = 17;
  assert.deepEqual(diary, [
    ...[10, 42, 74, 104].map((frame) => `${start + frame} CrownCollected_Frondisel`),
    `${start + 119} hush CrownCollected_Frondisel`,
    `${start + 119} hush IpadCharFly_Frondisel`,
    `${start + 119} TabGameWin_Frondisel`,
    `${start + 159 + 16} gameWon`,
  ]);
  assert.equal(thing.label, 'blank');
});

test('each dance laughs and ends once, but only in the evening', () => {
  const dances = {
    dance: [151, 'danceDone'],
    danceRight: [89, 'gestureDanceDone'],
    danceLeft: [95, 'gestureDanceDone'],
  };
  for (const [dance, [length, done]] of Object.entries(dances)) {
    const evening = play('baby3', 'Mc_BabystandingSTEP01');
    evening.thing.stopAt(dance);
    evening.pass(400);
    assert.deepEqual(evening.diary, ['34 CunningLaugh_Frondisel', `${Number(length) + 1} ${done}`], dance);
    const morning = play('baby3', 'Mc_BabystandingSTEP01', 13);
    morning.thing.stopAt(dance);
    morning.pass(400);
    assert.deepEqual(morning.diary, [], dance);
  }
});

test('in a new mood Tivvy no longer sounds as in the one before', () => {
  const { thing, state, sound, diary } = play('baby3', 'Mc_BabystandingSTEP01');
  for (const mood of ['watch', 'tense', 'sobbing', 'laugh']) state[`${mood}SND`] = sound(mood);
  const hushed = { watch: 'tense sobbing laugh', sob: 'watch tense laugh', normal: 'watch tense sobbing laugh' };
  for (const [label, sounds] of Object.entries(hushed)) {
    diary.length = 0;
    thing.stopAt(label);
    assert.deepEqual(
      diary,
      sounds.split(' ').map((mood) => `0 hush ${mood}`),
      label,
    );
  }
});

test('a bubble asks once each time it opens', () => {
  const { thing, diary, pass } = play('hintH', 'hint_bubble_tvy_step1');
  for (let time = 0; time < 2; time++) {
    thing.playFrom(1);
    pass(30);
    assert.equal(thing.label, 'canAct');
    thing.stopAt(0);
  }
  assert.deepEqual(diary, ['8 actHintH_step1', '38 actHintH_step1']);
});

test('the door falls shut after it has been opened, and only then', () => {
  const { thing, pass } = play('door', 'door01');
  const leaf = thing.part('leaf');
  assert.equal(leaf.frame, 0);
  thing.stopAt(1);
  pass(30);
  assert.equal(leaf.label, 'opens');
  thing.stopAt(0);
  assert.equal(leaf.label, 'falls');
  pass(30);
  assert.equal(leaf.frame, 0);
});

test('small things are large for small fingers', () => {
  const beside: Record<string, [x: number, y: number]> = {
    Switch: [20, 20],
    mc_tv_remote_with_shadow: [-36, 14],
    mc_airfreshner: [-20, 20],
  };
  for (const [symbol, [x, y]] of Object.entries(beside)) assert.ok(play('thing', symbol).thing.touches(x, y), symbol);
});
