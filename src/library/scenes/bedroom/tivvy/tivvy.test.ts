// What Tivvy does by herself in her room, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { joinsPoses, playsBeats, watch } from '../../../../../test/diary.ts';

const evening = (label: string) => watch('Step1', 'baby2', label);

test('each beat plays once, tells the story when it ends, and leads on to the next', () => {
  // Ticks count from one, so the press at frame 15 reads 16. In the first row, the pose tv follows
  // at 27 and lasts 24 ticks, to 51; two head shakes of 17 lead to 85; the voice at frame 17 then
  // falls on 103, and the last of 83 frames on 168.
  playsBeats(evening, {
    remote: [['16 RemoteBtn', '16 TV1', '103 EveryTimeSameCartoon', '168 everyTimeSameCartoonShown'], 'same_cartoon'],
    change_channel: [['16 RemoteBtn', '16 TV2', '27 LaughSound'], 'laugh_tv'],
    close_tv: [['16 RemoteBtn', '16 IngameSound1', '27 remoteDone']],
    i_know_this_step: [['12 ThisStepIKnowWell', '74 danceWatchDone']],
    look_table: [['72 tableLookDone']],
    play_game1: [['7 Hurray', '37 gamePlayed']],
    yawn: [['25 YawnSound', '65 yawnDone']],
    sleep1: [['150 DreamBubbleAppear', '268 LaughSound'], 'laugh_sleep'],
    wakeUp: [['14 YawnSound', '76 SuchALovelyDreamItWas', '183 lovelyDream'], 'lovely_dream'],
  });
});

test('whatever she repeats, she leaves no count of it behind', () => {
  for (const label of ['remote', 'look_table', 'yawn', 'sleep1', 'wakeUp']) {
    const { game, pass } = evening(label);
    // Long enough for all of these to run out: the latest event listed for them above comes at
    // 268.
    pass(600);
    assert.equal(game.loopCntH, 0, label);
  }
});

test('the game opens when she has tapped at it for a while, and opens once', () => {
  const { place: room, pass } = evening('play_game');
  const screen = room.part('tablet_zoom');
  pass(57);
  assert.equal(screen.label, 'blank');
  pass(1);
  assert.equal(screen.frame, 1);
  // About twenty more rounds go by, and the count passes 2 without opening the game again.
  pass(600);
  assert.equal(screen.label, 'blank');
});

test('she goes from one pose into the next without a jump', () => {
  joinsPoses(evening, [
    ['remote', 26, 'tv'],
    ['yawn', 64, 'sleep0'],
    ['sleep_dream2', 0, 'wakeUp'],
    ['lovely_dream', 129, 'end_laugh'],
  ]);
});
