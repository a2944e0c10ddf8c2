// A scene without its story, for tests of what Tivvy does by herself. Somebody keeps a diary of what is heard and told:
//
//   const { diary, pass } = watch('Step1', 'baby2', 'remote');
//   pass(30);
//   diary;   // ['16 RemoteBtn_Frondisel', '16 TV1_Frondisel']
//
// playsBeats and joinsPoses hold for all that she does in a scene: no sound comes twice, no beat leaves the story waiting,
// no arm jumps.

import assert from 'node:assert/strict';
import { newCanvas } from '../src/kit/canvas.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/container.ts';
import type { World } from '../src/kit/plan.ts';
import { Stage } from '../src/kit/stage.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { drawInNode } from '../tools/canvas.ts';

drawInNode();

/** The scene with one of its characters at a label. Each line of the diary begins with the tick at which it happened. */
export function watch(scene: string, who: string, label = '', changes: Partial<World> = {}) {
  const diary: string[] = [];
  let tick = 0;
  const note = (what: string) => void diary.push(`${tick} ${what}`);
  const sound = (id: string) => ({ id, volume: 1, stop() {} });
  const game = new Proxy<Record<string, unknown>>(
    {
      currentLevel: 1,
      loopCntH: 0,
      tabGameCnt: 0,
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
  const place = stage.add(new Symbols(plans, () => null, game as unknown as World).build(scene));
  game.currentStep = place;
  stage.step();
  diary.length = 0;
  const character = place.part(who);
  character.stopAt(label);
  const pass = (ticks: number) => {
    for (let passed = 0; passed < ticks; passed++) {
      tick++;
      stage.step();
    }
  };
  return { character, place, game, diary, pass, sound };
}

type Begin = (label: string) => ReturnType<typeof watch>;

/** Each beat plays once, tells the story when it ends, and leads on to the label named behind it. */
export function playsBeats(begin: Begin, beats: Readonly<Record<string, [diary: string[], endsAt?: string]>>) {
  for (const [label, [told, endsAt = label]] of Object.entries(beats)) {
    const { character, diary, pass } = begin(label);
    pass(600);
    const heard = diary.map((line) => line.replace('_Frondisel', ''));
    assert.deepEqual(heard, told, label);
    assert.equal(character.label, endsAt);
  }
}

export type Seam = [before: string, ticks: number, after: string];

/** From one pose into the next, no part of her jumps. */
export function joinsPoses(begin: Begin, seams: readonly Seam[]) {
  for (const [before, ticks, after] of seams) {
    const { character, pass } = begin(before);
    pass(ticks);
    assert.equal(character.label, before);
    assert.deepEqual(jumpsBetween(character, begin(after).character), [], `${before} to ${after}`);
  }
}

/** Where the parts of a character lie on the stage, and how they are turned. */
function partsOf(character: Clip) {
  const body = character.children.at(-1) as Container;
  return (body.children as Clip[]).map((part) => {
    part.coming = null; // Where it is told to be, not on its way there.
    const [corner, side] = [part.toStage(0, 0), part.toStage(100, 0)];
    return { symbol: part.symbol, place: [corner.x, corner.y, side.x, side.y] };
  });
}

/** The parts that would be seen to jump if one of them took the place of the other. */
function jumpsBetween(before: Clip, after: Clip): string[] {
  const ends = partsOf(before);
  return partsOf(after).flatMap(({ symbol, place }) => {
    const same = ends.filter((part) => part.symbol === symbol);
    const near = same.some((part) => part.place.every((value, index) => Math.abs(value - place[index]!) < 4));
    return near || !same.length ? [] : symbol;
  });
}
