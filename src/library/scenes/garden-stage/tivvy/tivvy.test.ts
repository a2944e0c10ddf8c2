// What Tivvy does by herself on the garden stage, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { joinsPoses, playsBeats, type Seam, watch } from '../../../../../test/diary.ts';

/**
 * Plays Tivvy's beats on the stage and checks when sounds and story calls come, when the spider
 * reacts, and that her poses join. The level and name are fixed first, and the function that comes
 * back takes only a label, so the helpers can start a fresh scene for every beat.
 */
const onStage =
  (level: number, name = 'baby1') =>
  (label: string) => {
    const seen = watch('Step5', name, label, { currentLevel: level });
    // Story code reaches her through game.currentBaby, so it has to be the character under watch.
    seen.game.currentBaby = seen.character;
    return seen;
  };

test('each beat plays once and tells the story when it ends', () => {
  // Frames count from one here: the script at 17 in surprises.ts is heard at 18. The wow follows
  // 63 frames of looking, so its sound comes at 63 + 27 = 90 and its end at 63 + 62 = 125.
  playsBeats(onStage(7), {
    come_up: [['25 tivvyCameUp']],
    look_here_there: [['90 Wow', '125 wowDone'], 'wow'],
    look_bee_shockingly: [['18 Shocking', '52 shockingDone']],
    thanx: [['14 ThanxSound', '37 tivvySaidThanx']],
    ok: [['16 Ok', '43 tivvySaidOK']],
    wait: [['18 Wait', '65 tivvySaidWait']],
    search_anim: [['77 actionHDone']],
    beautiful: [['9 Beautiful', '60 beautifulDone']],
    hi_i_am_tivvy: [['15 HiIAmTivvyHereToDefeatFairy', '114 hiMTivvyToDefeatFairy']],
  });
  playsBeats(onStage(9), {
    dance_step1: [['21 Jump', '101 danceStepDone']],
    danceLeft: [['35 StageTapping', '135 hush StageTapping', '170 danceStepDone']],
    sure: [['18 Sure', '48 tivvySaidYes']],
  });
  playsBeats(onStage(11), {
    hurray: [['8 Hurray', '26 hush Hurray', '26 actionHDone']],
    dance_step2: [['161 danceStepDone']],
  });
});

test('her shovel drives the spider away', () => {
  const { place: scene, pass } = onStage(7, 'baby2')('scare_spider');
  const spider = scene.part('spider');
  // Her script at frame 16 runs on the 17th pass, so the spider is still at rest after 16.
  pass(16);
  assert.equal(spider.frame, 0);
  pass(1);
  assert.equal(spider.frame, 1);
  // That makes 58 passes in all, 20 more than the 38 frames of her own act.
  pass(41);
  assert.equal(spider.visible, false);
});

test('she goes from one pose into the next without a jump', () => {
  const labels = ['wow', 'look_bee_shockingly', 'thanx', 'ok', 'wait', 'search_anim', 'beautiful', 'hi_i_am_tivvy'];
  joinsPoses(
    onStage(7),
    labels.map((label): Seam => [label, 205, 'normal']),
  );
  joinsPoses(
    onStage(9),
    ['dance_step1', 'danceLeft', 'dance_step2', 'hurray'].map((label): Seam => [label, 205, 'normal']),
  );
});
