// What every posed figure relies on: joints stay closed, and each part shows what its pose says.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../../tools/canvas.ts';
import { newCanvas } from '../../kit/canvas.ts';
import type { Clip } from '../../kit/clip.ts';
import type { Display } from '../../kit/display.ts';
import type { Layer, Plan, World } from '../../kit/plan.ts';
import { Stage } from '../../kit/stage.ts';
import { Symbols } from '../../kit/symbols.ts';
import { type Build, inStep, still } from './figure.ts';
import { both, mirrored, pose, resting } from './rig.ts';

// This stands at the top level, so it has run before any test calls newCanvas through play.
drawInNode();

/** An arm that hangs from the shoulder at (0, 0): the elbow at 50, the wrist at 90. */
const arm: Build = {
  hand: { name: 'hand', show: 'long', y: 90, rides: 'forearm' },
  forearm: { name: 'forearm', show: 'long', y: 50, rides: 'upper' },
  upper: { name: 'upper', show: 'long' },
};

/** Plays the layers and tells at each frame what `see` sees. */
function play<T>(layers: readonly Layer[], frames: number, see: (clip: Clip) => T): T[] {
  // The parts' clips need more frames than any test asks for: the farthest is frame 30, held by
  // still(30).
  const long: Plan = { frames: 100 };
  const symbols = new Symbols(
    new Map<string, Plan>([
      ['long', long],
      ['other', long],
      ['figure', { frames, layers }],
    ]),
    () => undefined,
    {} as World,
  );
  const stage = new Stage(newCanvas(1, 1), 1, 1);
  const clip = stage.add(symbols.build('figure'));
  // The stage steps before it is looked at, so entry n of the result is what frame n shows; a test
  // that wants frame 1 takes the second entry.
  return Array.from({ length: frames }, () => {
    stage.step();
    return see(clip);
  });
}

/** Without a minus before 0. */
const whole = (number: number) => Math.round(number) + 0;

/**
 * The gap on the stage between a point in the first part's own coordinates and the origin of the
 * other, which is where the test arm's parts are jointed.
 */
const apart = (one: Display, [x, y]: [number, number], other: Display) => {
  const [a, b] = [one.toStage(x, y), other.toStage(0, 0)];
  return Math.hypot(a.x - b.x, a.y - b.y);
};

test('an arm that swings far keeps its joints closed on the way, however it is spread in time', () => {
  for (const ease of [0, 1, -1]) {
    // Both joints turn at once, the hard case. An elbow that went straight from rest to its place
    // at 70 degrees would halfway be only 50 · cos 35° ≈ 41 from the shoulder, 9 points short of
    // the end of the upper arm.
    const layers = pose(arm, {}, { 8: { upper: { turn: 70, ease }, forearm: { turn: -150, ease } }, 12: {} });
    const gaps = play(layers, 13, (clip) => {
      const [upper, forearm, hand] = ['upper', 'forearm', 'hand'].map((name) => clip.part(name)) as [Clip, Clip, Clip];
      // The wrist lies at 40 in the forearm's own points: 90 less the elbow's 50.
      return Math.max(apart(upper, [0, 50], forearm), apart(forearm, [0, 40], hand));
    });
    assert.ok(Math.max(...gaps) < 0.6, `${Math.max(...gaps)} points open with ease ${ease}`);
  }
});

test('what a frame does not say about a part follows from what carries it; what it says holds', () => {
  const at = (moved: Record<string, object>, name: string) =>
    play(pose(arm, {}, { 1: moved }), 2, (clip) => {
      const { x, y, turn } = clip.part(name);
      return [x, y, turn].map(whole);
    })[1];
  // With y pointing down, a turn of 90 takes (0, 90) to (-90, 0), and the hand turns along.
  assert.deepEqual(at({ upper: { turn: 90 } }, 'hand'), [-90, 0, 90]);
  // A told turn counts from the hand's own rest and is not added to what carries it.
  assert.deepEqual(at({ upper: { turn: 90 }, hand: { turn: 0 } }, 'hand'), [-90, 0, 0]);
  // Told places are differences from rest, so y is 90 - 90 = 0; the turn, left untold, still
  // follows the arm.
  assert.deepEqual(at({ upper: { turn: 90 }, hand: { x: 5, y: -90 } }, 'hand'), [5, 0, 90]);
  // Stretching the upper arm moves the elbow from 50 to 100, but the forearm keeps its length of
  // 40.
  assert.deepEqual(at({ upper: { scaleY: 2 } }, 'hand'), [0, 140, 0]);
});

test('a head turns about its neck, and what rides on it turns along', () => {
  const face: Build = {
    eye: { name: 'eye', show: 'long', x: 10, rides: 'head' },
    head: { show: 'long', joint: [0, 100] },
  };
  const [, turned] = play(pose(face, {}, { 1: { head: { turn: 90 } } }), 2, (clip) => {
    const { x, y, turn } = clip.part('eye');
    return [x, y, turn].map(whole);
  });
  // Seen from the neck at (0, 100) the eye is at (10, -100); a quarter turn makes that (100, 10),
  // and adding the neck gives (100, 110).
  assert.deepEqual(turned, [100, 110, 90]);
});

test('a mirrored part turns the way it is seen', () => {
  const build: Build = { it: { ...mirrored({ show: 'long' }), name: 'it' } };
  const [, tip] = play(pose(build, {}, { 1: { it: { turn: 90 } } }), 2, (clip) => clip.part('it').toStage(0, 10));
  // An unmirrored part would give the same point; if the mirror reversed the turn, the tip would
  // be at (10, 0).
  assert.deepEqual([Math.round(tip!.x), Math.round(tip!.y)], [-10, 0]);
});

test('a clip in step runs on while its part moves, and another one takes its place', () => {
  const eyes = {
    show: 'long',
    name: 'eyes',
    shows: { 0: inStep(2), 4: { show: 'other', name: 'others', ...still(30) }, 6: null, 7: { show: 'long' } },
  };
  const seen = play(pose({ eyes }, {}, { 2: { eyes: { y: 5 } }, 8: {} }), 9, (clip) =>
    (clip.children as Clip[]).map(({ symbol, frame }) => `${symbol} ${frame}`).join(),
  );
  // The move told at frame 2 must not restart the clip, null leaves no child at frame 6, and the
  // clip shown from 7 on counts from 0 again.
  assert.deepEqual(seen, ['long 2', 'long 3', 'long 4', 'long 5', 'other 30', 'other 30', '', 'long 0', 'long 1']);
});

test('a hand grows into a shape that is shown larger, and never from one frame to the next', () => {
  const hand = { show: 'long', name: 'hand', sizes: { 7: 1.5 }, shows: { 4: still(7), 12: still(0) } };
  const moves = { 8: { hand: { x: 9 } }, 16: {} };
  const seen = play(pose({ hand }, {}, moves), 17, (clip) => clip.part('hand')!.scaleX);
  assert.deepEqual([seen[0], seen[8], seen[16]], [1, 1.5, 1]);
  const steps = seen.slice(1).map((size, index) => Math.abs(size - seen[index]!));
  // Growing by 0.5 in a single frame would fail here; the change has to spread over at least
  // three.
  assert.ok(Math.max(...steps) < 0.2, `${Math.max(...steps)} at once`);
});

test('a figure rests in another pose and moves on from there', () => {
  const raised = resting(arm, { upper: { turn: 90 } });
  const [, hand] = play(pose(raised, {}, { 1: { upper: { turn: 90 } } }), 2, (clip) => clip.part('hand'));
  // The move counts from the new rest: 90 raised and 90 more make 180, with the hand straight
  // above the shoulder.
  assert.deepEqual([hand!.x, hand!.y, hand!.turn].map(whole), [0, -90, 180]);
});

test('parts lie in the order of the build, and added ones where they belong', () => {
  const order = (layers: Layer[]) => layers.map(({ name }) => name);
  const bow = { name: 'bow', show: 'long' };
  // An added part that names no place comes first, which is frontmost, and null drops a part of
  // the build.
  assert.deepEqual(order(pose(arm, { bow, upper: null })), ['bow', 'hand', 'forearm']);
  assert.deepEqual(order(pose(arm, { bow: { ...bow, behind: 'hand' } })), ['hand', 'bow', 'forearm', 'upper']);
});

test('where two tables move one part, the last is right at its frames and the other flows on', () => {
  const layers = pose(
    arm,
    {},
    { 4: { hand: { y: 8 } }, 8: {} },
    { 2: { hand: { y: -3 } }, 6: { hand: { y: 1 } }, 8: {} },
  );
  const seen = play(layers, 9, (clip) => clip.part('hand')!.y - 90).map(whole);
  assert.deepEqual([seen[0], seen[2], seen[6], seen[8]], [0, -3, 1, 0]);
  // The second table alone would be halfway from -3 to 1 here, at -1; a value above 1 shows that
  // the first table's rise to 8 still counts.
  assert(seen[4]! > 1, 'between what is told exactly, the hand still rises');
});

test('a pose that moves what is not there is a mistake', () => {
  // The error comes from pose itself, before anything is played.
  assert.throws(() => pose(arm, {}, { 1: { foot: { y: 1 } } }), /foot/);
  assert.deepEqual(both('Arm', { x: 3, turn: 20, y: 1 }), {
    rightArm: { x: 3, turn: 20, y: 1 },
    leftArm: { x: -3, turn: -20, y: 1 },
  });
});
