// What Tivvy does by herself in her room, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { jumpsBetween, watch } from '../../../../../test/diary.ts';

const evening = (label: string) => watch('Step1', 'baby2', label);

test('each beat plays once, tells the story when it ends, and leads on to the next', () => {
  const beats: Record<string, [diary: string[], endsAt?: string]> = {
    remote: [['16 RemoteBtn', '16 TV1', '103 EveryTimeSameCartoon', '168 everyTimeSameCartoonShown'], 'same_cartoon'],
    change_channel: [['16 RemoteBtn', '16 TV2', '27 LaughSound'], 'laugh_tv'],
    close_tv: [['16 RemoteBtn', '16 IngameSound1', '27 remoteDone']],
    i_know_this_step: [['12 ThisStepIKnowWell', '74 danceWatchDone']],
    look_table: [['72 tableLookDone']],
    play_game1: [['5 Hurray', '37 gamePlayed']],
    yawn: [['25 YawnSound', '65 yawnDone']],
    sleep1: [['150 DreamBubbleAppear', '268 LaughSound'], 'laugh_sleep'],
    wakeUp: [['14 YawnSound', '76 SuchALovelyDreamItWas', '183 lovelyDream'], 'lovely_dream'],
  };
  for (const [label, [told, endsAt = label]] of Object.entries(beats)) {
    const { character: tivvy, game, diary, pass } = evening(label);
    pass(600);
    assert.deepEqual(
      diary.map((line) => line.replace('_Frondisel', '')),
      told,
      label,
    );
    assert.equal(tivvy.label, endsAt);
    assert.equal(game.loopCntH, 0, `${label} leaves the count of its passes behind`);
  }
});

test('the game opens when she has tapped at it for a while, and opens once', () => {
  const { place: room, pass } = evening('play_game');
  const screen = room.part('tablet_zoom');
  pass(57);
  assert.equal(screen.label, 'blank');
  pass(1);
  assert.equal(screen.frame, 1);
  pass(600);
  assert.equal(screen.label, 'blank');
});

test('she goes from one pose into the next without a jump', () => {
  const seams: [before: string, ticks: number, after: string][] = [
    ['remote', 26, 'tv'],
    ['yawn', 64, 'sleep0'],
    ['sleep_dream2', 0, 'wakeUp'],
    ['lovely_dream', 129, 'end_laugh'],
  ];
  for (const [before, ticks, after] of seams) {
    const { character: tivvy, pass } = evening(before);
    pass(ticks);
    assert.equal(tivvy.label, before);
    assert.deepEqual(jumpsBetween(tivvy, evening(after).character), [], `${before} to ${after}`);
  }
});
