// What Tivvy does by herself in the fairy garden, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { joinsPoses, playsBeats, type Seam, watch } from '../../../../../test/diary.ts';
import { Clip } from '../../../../kit/clip.ts';

function garden(label: string) {
  const seen = watch('Step3', 'baby3', label, { currentLevel: 4 });
  // The looks in waiting.ts move on through `game.currentBaby?.stopAt`. If this were not set, they
  // would silently do nothing and she would never leave 'look_flowers'.
  seen.game.currentBaby = seen.character;
  return seen;
}

// Each row gives the state she starts in, what the diary hears with its tick, and, where she moves
// on by herself, the state she ends in. Tick 1 is frame 0, so a voice on frame 13 is heard on 14.
// Loops count too: 'touch_statue' has 42 frames, and going back twice from 33 to 9 adds 2 × 24,
// which makes 90.
test('each beat plays once, tells the story when it ends, and leads on to the next', () => {
  playsBeats(garden, {
    look_flowers: [['89 WowBeautifulFlowers', '155 actionDoneH'], 'amazed'],
    touch_flower: [['26 IpadCharFly', '40 flowerOpened', '125 hush IpadCharFly']],
    look_fairy_statue: [['34 actionDoneH']],
    look_duvad: [['64 Wow', '103 LetsgetThisCrown', '168 actionDoneH'], 'lets_get_crown'],
    jump_for_crown: [['18 Jump', '43 Jump', '68 Jump', '75 tryCatchCrown']],
    sad: [['12 TensedSound', '88 hush TensedSound', '98 actionDoneH'], 'sad_to_normal'],
    sadly_i_want_crown: [['13 SadlyIWantCrown', '57 zavedaComing'], 'sad1'],
    look_zaveda: [['39 Surprise', '70 tivvySurprised'], 'get_surprised'],
    thanx: [['14 ThanxSound', '37 actionDoneHWithA']],
    jump1: [
      ['18 Jump', '39 PlayingGameWant3Crowns', '144 HelpToGetCrown', '230 saidWant3CrownsHelpMe'],
      'i_am_playing_game',
    ],
    shock: [['59 actionDoneHWithA']],
    touch_statue: [['9 TivvyMovingHandOnKyla', '90 actionDoneHWithA']],
    wat_happened: [['14 WhatHappenedToHer', '90 watHappendToHer']],
    think1: [['82 FingerSnap', '105 actionDoneHWithA']],
    i_wl_defeat_her: [['10 IWillDefeatHerFairyAlive', '65 iWillDefeatMakeAlive']],
    surprise_house: [['14 Surprise', '45 surprisedForHouse']],
    ok: [['14 Ok', '37 tivvySaidOk']],
  });
});

test('the flowers open under her hand, and the bee flies out', () => {
  const { place: scene, pass } = garden('touch_flower');
  const [flowers, bee] = [scene.part('frontFlowers'), scene.part('bee')];
  // Hidden first, so that the bee seen at the end can only have been shown by the script.
  bee.visible = false;
  pass(25);
  assert.deepEqual([flowers.frame, bee.visible], [0, false]);
  // The 26th tick is the one that runs frame 25, where the flowers open.
  pass(1);
  assert.deepEqual([flowers.frame, bee.visible], [2, true]);
});

test('she walks into the house as soon as she is sent, and not before', () => {
  const { character: tivvy, diary, pass } = garden('go_in_house');
  // The clip stops itself on frame 0, so even 60 ticks bring nothing.
  pass(60);
  assert.deepEqual(diary, []);
  tivvy.stopAt('normal');
  tivvy.stopAt('go_in_house');
  // Frame 1 is past that stop. It plays on tick 61, and frame 14, which tells the story, on tick
  // 74.
  tivvy.part('baby5').playFrom(1);
  pass(60);
  assert.deepEqual(diary, ['74 tivvyWentInHouse']);
});

// In the first two groups 205 ticks is more than any of these beats needs; the diaries above are
// over by 168 at the latest. The `Seam` return type keeps each row a tuple, which `map` would
// otherwise widen to an array of strings and numbers.
test('she goes from one pose into the next without a jump', () => {
  joinsPoses(garden, [
    ...['amazed', 'look_fairy_statue', 'lets_get_crown', 'sad_to_normal', 'thanx', 'shock'].map(
      (label): Seam => [label, 205, 'normal'],
    ),
    ...['touch_statue', 'wat_happened', 'think1', 'i_wl_defeat_her', 'ok'].map(
      (label): Seam => [label, 205, 'look_zaveda1'],
    ),
    ['jump_for_crown', 75, 'sad'],
    ['sad', 21, 'sad2'],
    ['sad2', 65, 'sad_to_normal'],
  ]);
});

test('no limb leaps when she begins to jump for the crown', () => {
  const { character: tivvy, pass } = garden('normal');
  // Some ticks into her waiting, so that she does not leave from its very first frame.
  pass(12);
  tivvy.stopAt('jump_for_crown');
  pass(1);
  const jump = tivvy.children.find((child) => child instanceof Clip && child.symbol === 'bodyBabyjump') as Clip;
  const seen = jump.children.filter((child) => child.visible) as Clip[];
  assert.deepEqual(
    seen.map(({ symbol, children }) => [symbol, children.some((part) => part.coming)]),
    [['jumpsWithOneHand', true]],
  );
});
