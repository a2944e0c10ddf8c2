// What plays by itself in Tivvy's room and then tells the story: each exactly once, and at its time.
import assert from 'node:assert/strict';
import test from 'node:test';
import { watch } from '../../../../test/diary.ts';

test('the game on the tablet plays once, is won, and makes room again', () => {
  const { character: screen, game, sound, diary, pass } = watch('Step1', 'tablet_zoom');
  // The clip stops this sound at the win but never starts it, so it has to exist beforehand for
  // its hush to reach the diary.
  game.beeFlySND = sound('IpadCharFly_Frondisel');
  screen.stopAt(1);
  pass(400);
  // Frame 0 of the game falls at 17 in the diary, after the opening has run. So the first crown
  // comes at 27, the win at 136, and gameWon at 192, when the closing clip has run too.
  const start = 17;
  assert.deepEqual(diary, [
    ...[10, 42, 74, 104].map((frame) => `${start + frame} CrownCollected_Frondisel`),
    `${start + 119} hush CrownCollected_Frondisel`,
    `${start + 119} hush IpadCharFly_Frondisel`,
    `${start + 119} TabGameWin_Frondisel`,
    `${start + 159 + 16} gameWon`,
  ]);
  assert.equal(screen.label, 'blank');
});

test('each dance laughs and ends once, but only in the evening', () => {
  const dances = {
    dance: [151, 'danceDone'],
    danceRight: [89, 'gestureDanceDone'],
    danceLeft: [95, 'gestureDanceDone'],
  };
  for (const [dance, [length, done]] of Object.entries(dances)) {
    const evening = watch('Step1', 'baby3', dance);
    evening.pass(400);
    // Tapping is set apart because just its last entry matters here: a hush, so that none goes on
    // after the dance.
    const feet = evening.diary.filter((line) => line.includes('FootTapping'));
    const told = evening.diary.filter((line) => !feet.includes(line));
    assert.deepEqual(told, ['34 CunningLaugh_Frondisel', `${Number(length) + 1} ${done}`], dance);
    assert.ok(feet.at(-1)?.includes('hush'), dance);
    const morning = watch('Step1', 'baby3', dance, { currentLevel: 13 });
    morning.pass(400);
    assert.deepEqual(morning.diary, [], dance);
  }
});

test('in a new mood Tivvy no longer sounds as in the one before', () => {
  const { character: tivvy, game, sound, diary } = watch('Step1', 'baby3');
  for (const mood of ['watch', 'tense', 'sobbing', 'laugh']) game[`${mood}SND`] = sound(mood);
  // Label and sound can differ in name: 'sob' spares sobbing. 'normal' spares none of the four.
  // Their order counts too, since the whole diary is compared.
  const hushed = { watch: 'tense sobbing laugh', sob: 'watch tense laugh', normal: 'watch tense sobbing laugh' };
  for (const [label, sounds] of Object.entries(hushed)) {
    diary.length = 0;
    tivvy.stopAt(label);
    assert.deepEqual(
      diary,
      sounds.split(' ').map((mood) => `0 hush ${mood}`),
      label,
    );
  }
});

test('a bubble asks once each time it opens', () => {
  const { character: bubble, diary, pass } = watch('Step1', 'hintH');
  for (let time = 0; time < 2; time++) {
    bubble.playFrom(1);
    pass(30);
    assert.equal(bubble.label, 'canAct');
    bubble.stopAt(0);
  }
  // The second opening starts at 30 and so asks at 38. Resting on canAct adds no entry.
  assert.deepEqual(diary, ['8 actHintH_step1', '38 actHintH_step1']);
});

test('the door falls shut after it has been opened, and only then', () => {
  const { character: door, pass } = watch('Step1', 'door');
  const leaf = door.part('leaf');
  assert.equal(leaf.frame, 0);
  door.stopAt(1);
  pass(30);
  assert.equal(leaf.label, 'opens');
  // The leaf rests on frame 10 by now. The door's frame 0 makes it fall because it is not on 0.
  door.stopAt(0);
  assert.equal(leaf.label, 'falls');
  pass(30);
  assert.equal(leaf.frame, 0);
});

test('small things are large for small fingers', () => {
  // In each thing's own points, beside the drawing but within its touch area. The machine's
  // drawing starts at x -13.4, its area at -22.3.
  const beside: Record<string, [x: number, y: number]> = {
    lightSwitch: [20, 20],
    remote: [-36, 14],
    machine: [-20, 20],
  };
  for (const [name, point] of Object.entries(beside)) {
    const { character: thing } = watch('Step1', name);
    const { x, y } = thing.toStage(...point);
    assert.ok(thing.touches(x, y), name);
  }
});
