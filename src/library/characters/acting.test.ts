// What every clip relies on that is told as an act.

import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../../tools/canvas.ts';
import { newCanvas } from '../../kit/canvas.ts';
import { Clip } from '../../kit/clip.ts';
import type { Display } from '../../kit/display.ts';
import { degrees } from '../../kit/matrix.ts';
import type { Plan, World } from '../../kit/plan.ts';
import { Stage } from '../../kit/stage.ts';
import { Symbols } from '../../kit/symbols.ts';
import { plans } from '../symbols.ts';
import { pausesOf, ticksOf } from '../text/lengths.ts';
import { armsAt } from './act-moves.ts';
import { type Acting, acting } from './acting.ts';
import { isStartled, says, sobs, thanks } from './acts.ts';
import { dressed } from './tivvy.ts';
import '../index.ts';

drawInNode();

/**
 * Puts one clip alone on a bare stage. What is told replaces a default whole: a test that gives
 * only `exact` still has `says` acting from 12 to 24. The world is an empty object, so nothing
 * told here can count on a game.
 */
function play(told: Partial<Acting>, build = dressed) {
  const plan: Plan = acting(build, { frames: 40, acts: [[says, 12, 24]], ...told });
  const symbols = new Symbols(new Map([...plans, ['she', plan]]), () => null, {} as World);
  const stage = new Stage(newCanvas(1, 1), 1, 1);
  const clip = stage.add(symbols.build('she'));
  const step = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
  };
  return { clip, step };
}

const partOf = ({ clip }: ReturnType<typeof play>, role: string) => clip.children.find((part) => part.role === role)!;

/** Where some parts of her are at each frame: x, y and both angles. */
function film(told: Partial<Acting>, roles: readonly string[], build = dressed): number[][][] {
  const she = play(told, build);
  // The first step shows frame 0, so an index into the film is a frame number. The 40 has to match
  // the `frames` that `play` sets.
  return Array.from({ length: 40 }, () => {
    she.step(1);
    return roles.map((role) => {
      const { x, y, turn, skewX, skewY } = partOf(she, role);
      // Strict `deepEqual` tells −0 from 0, and −0.04 rounds to −0; adding 0 makes it 0. Without
      // skew both angles are the same number.
      return [x, y, turn + skewX, turn + skewY].map((number) => Math.round(number * 10) / 10 + 0);
    });
  });
}

test('whatever she does, she begins and ends at rest', () => {
  const everything = Object.keys(dressed).filter((part) => dressed[part]!.show);
  for (const act of [says, isStartled, thanks]) {
    const frames = film({ acts: [[act, 12, 24]] }, everything);
    // `thanks` needs 16 frames to reach its height, so its start at −4 is held at 0; it is also
    // the last to be back, on frame 34.
    assert.deepEqual(frames[0], frames[39]);
    // Without this a figure that never moves would pass.
    assert.notDeepEqual(frames[0], frames[18]);
  }
});

test('arms that rest elsewhere go as far as others, and return there', () => {
  const told: Partial<Acting> = { acts: [[thanks, 12, 24]] };
  const akimbo = armsAt(dressed, { rightArm: { turn: 40 }, rightForearm: { turn: -70 }, rightHand: { turn: -50 } });
  const arm = ['rightArm', 'rightForearm', 'rightHand'];
  const [hanging, resting] = [film(told, arm), film(told, arm, akimbo)];
  // Frame 13 and not 12, since forearm and hand reach the height a frame after the upper arm. That
  // arm rests 40 farther round, which `towards` takes off again: 20 − 40 = −20 from there leads
  // where 20 does from her side.
  assert.deepEqual(resting[13], hanging[13]);
  assert.notDeepEqual(resting[0], hanging[0]);
  assert.deepEqual(resting[39], resting[0]);
});

test('what is exact holds on its frame in the midst of an act, and the rest of her goes on acting', () => {
  const frames = film({ exact: { 18: { head: { at: [-25, -80, -4] } } } }, ['head', 'body']);
  assert.deepEqual(frames[18]![0], [-25, -80, -4, -4]);
  assert.notDeepEqual(frames[18]![1], frames[0]![1]);
});

test('where only her hand is told, the arm reaches it, near and far', () => {
  const places = [
    [-70, 30],
    [-20, 60],
    [-120, -60],
  ] as const;
  for (const at of places) {
    const she = play({ exact: { 18: { rightHand: { at } } } });
    const [hand, forearm] = ['rightHand', 'rightForearm'].map((role) => partOf(she, role)) as [Display, Display];
    // The hand's pivot in the forearm's own coordinates: while the two are joined it stays the
    // same point, however the forearm turns or stretches.
    const wrist = () => {
      const { x, y } = hand.toStage(hand.pivotX, hand.pivotY);
      return forearm.fromStage(x, y);
    };
    she.step(1);
    const rest = wrist();
    she.step(18);
    assert.deepEqual([hand.x, hand.y], at);
    const now = wrist();
    assert.ok(Math.hypot(now.x - rest.x, now.y - rest.y) < 0.5, `the wrist at ${at} is open`);
  }
});

test('her feet stay where they are while her body acts', () => {
  // The act itself would lift this foot by 24; it stays only because `legsToo` is not told. The
  // head is filmed to show that the act does take place.
  const frames = film({ acts: [[isStartled, 12, 24]] }, ['rightFoot', 'head']);
  assert.ok(frames.every(([foot]) => String(foot) === String(frames[0]![0])));
  assert.notDeepEqual(frames[18]![1], frames[0]![1]);
});

test('whatever her hips do, her shins end at her feet', () => {
  for (const act of [thanks, sobs]) {
    // Starting at 18 leaves room for the whole way there: `thanks` sets out on frame 2, `sobs` on
    // frame 5.
    const she = play({ acts: [[act, 18, 24]], legsToo: true });
    const [leg, foot] = ['rightLeg', 'rightFoot'].map((role) => partOf(she, role)) as [Display, Display];
    const ankle = () => leg.fromStage(foot.toStage().x, foot.toStage().y);
    she.step(1);
    const rest = ankle();
    for (let frame = 1; frame < 40; frame++) {
      she.step(1);
      const now = ankle();
      assert.ok(Math.hypot(now.x - rest.x, now.y - rest.y) < 3, `her foot is loose on frame ${frame}`);
    }
  }
});

test('a leg that is flung out has its thigh as long as ever, and all of it points at the foot', () => {
  const she = play({ exact: { 18: { rightFoot: { at: [-130, 190] } } } });
  she.step(1);
  const long = partOf(she, 'rightThigh').scaleY;
  she.step(18);
  const [thigh, leg, foot] = ['rightThigh', 'rightLeg', 'rightFoot'].map((role) => partOf(she, role)) as Display[];
  const angle = (from: Display, to: Display) => degrees(Math.atan2(to.y - from.y, to.x - from.x));
  assert.ok(Math.abs(thigh!.scaleY - long) < 0.01);
  // The angles are compared without wrapping, so a foot told straight to the left, where `atan2`
  // jumps from 180 to −180, could fail though the leg is straight.
  assert.ok(Math.abs(angle(thigh!, leg!) - angle(leg!, foot!)) < 3);
});

test('her lips rest while she takes breath between two sentences, and as soon as the voice does', () => {
  const line = 'PlayingGameWant3Crowns_Frondisel';
  const she = play({ frames: 110, says: { book: 'textb', line, at: [0, 0], shown: [2, 4, 104, 107], voice: null } });
  // Cut so that index 0 is frame 4, when her words stand there in full; 100 looks remain.
  const looks = Array.from({ length: 104 }, () => {
    she.step(1);
    return JSON.stringify([partOf(she, 'lips')].map((lips) => (lips instanceof Clip ? [lips.symbol, lips.frame] : [])));
  }).slice(4);
  const [[stops, goesOn]] = pausesOf(line) as [[number, number]];
  const turns = [0, stops, goesOn, ticksOf(line), 100];
  // More than one look within a span means that her lips move. An empty span counts as still, so
  // the line has to be shorter than 100 ticks for the last span to prove anything.
  const moves = turns.slice(1).map((to, i) => new Set(looks.slice(turns[i], to)).size > 1);
  assert.deepEqual(moves, [true, false, true, false]);
});
