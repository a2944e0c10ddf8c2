// What Tivvy does by herself in the sky, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { joinsPoses, playsBeats, watch } from '../../../../../test/diary.ts';
import type { World } from '../../../../kit/plan.ts';

/** Beyond the clouds her double takes over. */
const beyond = ['see_dancing_fairy', 'see_dancing_fairy1', 'wow', 'go_down2'];

/**
 * Changes are spread last, so a test can replace the level or the next action as well as add to
 * them.
 */
function float(label: string, changes: Partial<World> = {}) {
  const who = beyond.includes(label) ? 'baby2' : 'baby1';
  const seen = watch('Step2', who, label, { currentLevel: 3, nextAction: 'h_baby1', ...changes });
  for (const name of ['bird1', 'bird2', 'musicWave', 'crownCloud']) seen.place.part(name).visible = false;
  seen.game.currentBaby = seen.character;
  return seen;
}

// Each entry lists what is heard and when, and then the label she ends on, if she moves on.
// Entering a state takes one tick: hi_bird speaks on frame 14 and is heard at 15, and its 38 + 1 +
// 10 frames end at 49. The times of pamper_bird run through three states: 93 ticks, then 23, then
// 93 make 209.
test('each beat plays once, tells the story when it ends, and leads on to the next', () => {
  playsBeats(float, {
    come_down: [['80 tivvyInSky']],
    hi_bird: [['15 HiBirdie', '49 actionHDone']],
    pamper_bird: [
      ['105 BirdFlying', '129 LetsCollectCrown', '186 hush BirdFlying', '209 actionHDone'],
      'lets_collect_crown',
    ],
    look_crown: [['66 ThereIsOneCrown', '126 actionHDone'], 'there_is_1Crown'],
    excited: [['25 tivvySawCrown']],
    collect_crown: [['13 WeHaveToCollectCrown'], 'normal'],
    hurray: [['7 Hurray', '39 hush Hurray', '41 IHaveToJustCollect2Crowns', '121 just2Crowns']],
    go_down1: [
      ['62 MusicWave', '307 hush MusicWave', '307 IngameSound2', '331 SmthngIsThereLetsGo', '432 somethingIsThere'],
      'smthng_is_there',
    ],
    go_back: [['45 tivvyWentBack']],
    see_dancing_fairy: [['93 skyGoingUp']],
    see_dancing_fairy1: [[]],
    wow: [['6 Wow', '27 tivvySaidWow']],
    go_down2: [['40 ParachuteLand', '59 goingNext']],
  });
});

test('the crown sets out while she waits for it, and only then', () => {
  for (const [nextAction, told] of [
    ['h_crownCloud', ['97 appearCrownCloud']],
    ['h_baby1', []],
  ] as const) {
    const { diary, pass } = float('go_down', { nextAction });
    // This must go past 97, or the empty diary of the second case would prove nothing.
    pass(100);
    assert.deepEqual(diary, told);
  }
});

test('whatever she does next, the sound of her mood ends', () => {
  const sobbing = { id: 'sob', volume: 1, stop() {} };
  const { character, diary } = float('sob', { sobbingSND: sobbing });
  // Nothing may be hushed while she still sobs, so that the entry below can only come from her
  // leaving.
  assert.deepEqual(diary, []);
  character.stopAt('go_down');
  assert.deepEqual(diary, ['0 hush sob']);
});

// The pose at that time is compared with the start of the next. For pamper_bird it is 92 because
// on the 93rd frame the clip itself sends her on.
test('she goes from one pose into the next without a jump', () => {
  joinsPoses(float, [
    ['hi_bird', 49, 'normal'],
    ['pamper_bird', 92, 'bird_going'],
    ['hurray', 121, 'normal'],
  ]);
});
