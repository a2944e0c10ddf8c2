// What plays by itself in the frozen garden and then tells the story: each exactly once, and at its time.
import assert from 'node:assert/strict';
import test from 'node:test';
import { watch } from '../../../../test/diary.ts';

/** What was heard and told, in its order. */
const told = (diary: readonly string[]) => diary.map((line) => line.replace(/^\d+ /, ''));

test('the ice comes in two sweeps and goes in a third, and takes its sound along', () => {
  const { character: ice, game, sound, diary, pass } = watch('Step7', 'ice_effect');
  // A sound is already running, so that the second sweep has something to hush.
  game.snowAmbieanceSND = sound('first snow');
  const stages = [1, 2, 3].map((stage) => {
    // Emptied in place, because watch goes on writing into this same list.
    diary.length = 0;
    // Only the first sweep names a frame; the others go on from where the ice stopped by itself.
    if (stage === 1) ice.playFrom(1);
    else ice.play();
    pass(60);
    return told(diary);
  });
  assert.deepEqual(stages, [[], ['hush first snow', 'SnowAmbience_Frondisel'], ['hush SnowAmbience_Frondisel']]);
});

test('the cat meows at each jump and leaves after the third, whatever was counted before', () => {
  // Each pair is the count left over beforehand and the meows expected: from 0 it jumps three
  // times, from 7 just once.
  for (const [counted, jumps] of [
    [0, 3],
    [7, 1],
  ] as const) {
    const { character: cat, game, diary, pass } = watch('Step7', 'cat');
    game.loopCntH = counted;
    cat.stopAt('jump');
    pass(200);
    assert.deepEqual(told(diary), [...Array<string>(jumps).fill('CatMeow_Frondisel'), 'jumpDone']);
  }
});

test('the ship lands, waits for a finger, opens, and sends Tivvy out once', () => {
  const { character: ship, place, game, diary, pass } = watch('Step7', 'ship');
  ship.playFrom(1);
  pass(300);
  assert.deepEqual([ship.label, place.find('hand1')!.label], ['stopShip1', 'click_ship']);
  // This stands in for the tap on the ship.
  ship.playFrom('playShip1');
  pass(300);
  // The baby of the game must be the very one inside the ship, not a look-alike.
  assert.deepEqual([ship.label, game.currentBaby], ['stopShip2', ship.find('baby')]);
  assert.deepEqual(told(diary), ['TivvyFly_Frondisel', 'TivvyAppear_Frondisel', 'tivvyComing']);
});

test('Duvad thaws while all clap, and wakes once', () => {
  const { character: thaw, diary, pass } = watch('Step7', 'ice_melting');
  // Untouched, the ice has to stay silent.
  pass(50);
  assert.deepEqual(diary, []);
  thaw.playFrom(1);
  pass(180);
  // The order runs through nested clips: the ice rises, the clapping starts, warmth wells up, she
  // wakes, and the story is told last.
  assert.deepEqual(told(diary), [
    'GlowSound',
    'AllClap_Frondisel',
    'CrownCloudAppear_Frondisel',
    'RaysAppear_Frondisel',
    'duvadAlive',
  ]);
});
