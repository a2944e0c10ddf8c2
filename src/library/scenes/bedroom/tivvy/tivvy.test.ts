// What Tivvy does by herself in her room, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../../../../tools/canvas.ts';
import { newCanvas } from '../../../../kit/canvas.ts';
import type { Clip } from '../../../../kit/clip.ts';
import type { Container } from '../../../../kit/display.ts';
import type { World } from '../../../../kit/plan.ts';
import { Stage } from '../../../../kit/stage.ts';
import { Symbols } from '../../../../kit/symbols.ts';
import { plans } from '../../../index.ts';

drawInNode();

/** Her room with her in one of her poses, and a diary of what is heard and told, by the tick at which it happens. */
function evening(who: 'baby1' | 'baby2', label: string, changes: Partial<World> = {}) {
  const diary: string[] = [];
  let tick = 0;
  const note = (what: string) => void diary.push(`${tick} ${what}`);
  const sound = (id: string) => ({ id, volume: 1, stop() {} });
  const game = new Proxy<Record<string, unknown>>(
    {
      currentLevel: 1,
      loopCntH: 0,
      playSound: (id: string) => {
        note(id);
        return sound(id);
      },
      stopSound: (stopped?: { id: string }) => stopped && note(`hush ${stopped.id}`),
      ...changes,
    },
    { get: (known, key: string) => (key in known || /SND$|MSC$|^current/.test(key) ? known[key] : () => note(key)) },
  );
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  const room = stage.add(new Symbols(plans, () => null, game as unknown as World).build('Step1'));
  game.currentStep = room;
  stage.step();
  diary.length = 0;
  const tivvy = room.part(who);
  tivvy.stopAt(label);
  const pass = (ticks: number) => {
    for (let passed = 0; passed < ticks; passed++) {
      tick++;
      stage.step();
    }
  };
  return { tivvy, room, game, diary, pass };
}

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
    const { tivvy, game, diary, pass } = evening('baby2', label);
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
  const { room, pass } = evening('baby2', 'play_game');
  const screen = room.part('tablet_zoom');
  pass(57);
  assert.equal(screen.label, 'blank');
  pass(1);
  assert.equal(screen.frame, 1);
  pass(600);
  assert.equal(screen.label, 'blank');
});

/** Where the parts of her lie on the stage, and how they are turned. */
function partsOf(tivvy: Clip) {
  const body = tivvy.children.at(-1) as Container;
  return (body.children as Clip[]).map((part) => {
    const [corner, side] = [part.toStage(0, 0), part.toStage(100, 0)];
    return { symbol: part.symbol, place: [corner.x, corner.y, side.x, side.y] };
  });
}

test('she goes from one pose into the next without a jump', () => {
  const seams: [before: string, ticks: number, after: string][] = [
    ['remote', 26, 'tv'],
    ['yawn', 64, 'sleep0'],
    ['sleep_dream2', 0, 'wakeUp'],
    ['lovely_dream', 129, 'end_laugh'],
  ];
  for (const [before, ticks, after] of seams) {
    const { tivvy, pass } = evening('baby2', before);
    pass(ticks);
    assert.equal(tivvy.label, before);
    const ends = partsOf(tivvy);
    for (const { symbol, place } of partsOf(evening('baby2', after).tivvy)) {
      const same = ends.filter((part) => part.symbol === symbol);
      const near = same.some((part) => part.place.every((value, index) => Math.abs(value - place[index]!) < 4));
      assert.ok(near || !same.length, `${symbol} jumps between ${before} and ${after}`);
    }
  }
});
