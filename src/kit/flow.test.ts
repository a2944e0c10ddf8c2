/*
 * Checks how the parts of one figure are seen to move into the places of the next when a clip that
 * `flows` changes its frame. The tests run one tick, in which the script of frame 0 stops the
 * clip, then jump to frame 1 with `stopAt` and look at the parts tick by tick. Both figures give
 * matching parts the same `role`, and `carrier` names the part that one hangs on. What counts is
 * where a part is seen on its way, not the place its plan gives it.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { colour, red, show, square } from '../../test/kit.ts';
import type { Clip } from './clip.ts';
import { times } from './list.ts';
import { radians } from './matrix.ts';
import type { Plan } from './plan.ts';

const figure = (x: number): Plan => ({ layers: [{ role: 'hand', x, draw: square(10) }] });

// Both variants end with the hand at 50: "raised" has it there directly, "carried" holds it one
// clip deeper, at 20 + 30.
for (const raised of ['raised', 'carried']) {
  test(`where a ${raised} figure takes over from another, each part is seen to go there, though it is there at once`, () => {
    const { stage, clip, run } = show({
      it: {
        flows: true,
        layers: [
          { show: 'hanging', keys: { 1: { on: false } } },
          { show: raised, from: 1 },
        ],
        scripts: { 0: (me) => me.stop() },
      },
      hanging: figure(0),
      raised: figure(50),
      carried: { layers: [{ draw: square(0) }, { show: 'far', x: 20 }] },
      far: figure(30),
    });
    run(1);
    clip.stopAt(1);
    // Finds the left edge of the hand as the first red pixel along y 5. It looks before it runs,
    // so the first reading shows the hand at the moment of the change.
    const seen = [0, 1, 2, 3, 4, 5].map(() => {
      const at = times(90, (x) => x).find((x) => colour(stage, x, 5) === red);
      run(1);
      return at!;
    });
    assert.equal(seen[5], 50);
    // It has already set out from 0 but has not jumped most of the way to 50.
    assert.ok(seen[0]! > 0 && seen[0]! < 30, `${seen}`);
    assert.ok(
      seen.every((x, index) => index === 0 || x >= seen[index - 1]!),
      `${seen}`,
    );
  });
}

test('a forearm stays at the elbow while the arm swings', () => {
  const arm = (turn: number): Plan => {
    const angle = radians(turn);
    const elbow = { x: 40 * Math.cos(angle), y: 40 * Math.sin(angle) };
    return {
      layers: [
        { role: 'forearm', carrier: 'arm', turn, ...elbow, draw: square(2) },
        { role: 'arm', turn, draw: square(2) },
      ],
    };
  };
  const { clip, run } = show({
    it: {
      flows: true,
      layers: [
        { show: 'hangs', to: 0 },
        { show: 'raised', from: 1 },
      ],
      scripts: { 0: (me) => me.stop() },
    },
    hangs: arm(0),
    raised: arm(120),
  });
  run(1);
  clip.stopAt(1);
  const figure = clip.children[0] as Clip;
  for (let tick = 0; tick < 5; tick++) {
    const forearm = figure.children.find(({ role }) => role === 'forearm')!;
    const { x, y } = forearm.coming ?? forearm;
    // The elbow goes from (40, 0) to about (−20, 34.6). On a straight line it would pass (10,
    // 17.3), just 20 from the shoulder, so it has to follow the arc of the arm.
    assert.ok(Math.abs(Math.hypot(x, y) - 40) < 0.01, `${Math.hypot(x, y)} from the shoulder`);
    run(1);
  }
});

test('a hand turns the way its forearm turns, and does not fold back on it', () => {
  const arm = (forearm: number, hand: number): Plan => ({
    layers: [
      { role: 'hand', carrier: 'forearm', turn: hand, draw: square(2) },
      { role: 'forearm', turn: forearm, draw: square(2) },
    ],
  });
  const { clip, run } = show({
    it: {
      flows: true,
      layers: [
        { show: 'open', to: 0 },
        { show: 'folded', from: 1 },
      ],
      scripts: { 0: (me) => me.stop() },
    },
    open: arm(60, 100),
    folded: arm(-88, -88),
  });
  run(1);
  clip.stopAt(1);
  // A plan lists its topmost layer first while children run from back to front, so the forearm,
  // second in the plan, comes first here.
  const [forearm, hand] = (clip.children[0] as Clip).children;
  const turned = (part: typeof hand) => {
    // Skew counts as well, since a rotation can be held there instead of in `turn`.
    const { turn, skewX } = part!.coming ?? part!;
    return turn + skewX;
  };
  for (let tick = 0; tick < 5; tick++) {
    const bent = turned(hand) - turned(forearm);
    // The forearm turns from 60 to −88. The shorter way for the hand, from 100 up to 272, would go
    // against it: halfway the forearm is at −14 and the hand at 186, a bend of 200. Turning along
    // with it, the hand is at 6, a bend of 20.
    assert.ok(bent > -0.01 && bent < 40, `its wrist is bent by ${bent}`);
    run(1);
  }
});

const arm = { carrier: 'body', draw: square(2) };
const hand = { role: 'hand', carrier: 'arm', draw: square(2) };
const hanging = { ...arm, role: 'arm', turn: 90 };
for (const [what, raised] of Object.entries({
  'that turned over': [
    { ...hand, x: 40, skewY: 180 },
    { ...arm, role: 'arm' },
  ],
  'whose arm comes to lie before her face': [
    { ...hand, x: 40 },
    { ...arm, role: 'arm', from: 2 },
    { ...arm, role: 'arm', to: 1 },
  ],
})) {
  test(`a hand ${what} stays on it`, () => {
    const { clip, run } = show({
      it: {
        flows: 8,
        layers: [
          { show: 'hangs', to: 0 },
          { show: 'raised', from: 1 },
        ],
        scripts: { 0: (me) => me.stop() },
      },
      hangs: { layers: [{ ...hand, y: 40, turn: 90 }, hanging] },
      raised: { frames: 20, layers: raised },
    });
    run(1);
    clip.stopAt(1);
    // Looked up anew each time, because in the second case another layer provides the arm from
    // frame 2 on, while the hand is still being followed.
    const part = (role: string) => (clip.children[0] as Clip).children.find((it) => it.role === role)!;
    for (let tick = 0; tick < 8; tick++) {
      // The wrist belongs at (40, 0) in the arm's own points: turned by 90 that is (0, 40), where
      // the hanging hand lies, and unturned it is (40, 0), where the raised one does.
      const [wrist, end] = [part('hand').toStage(), part('arm').toStage(40, 0)];
      assert.ok(Math.hypot(wrist.x - end.x, wrist.y - end.y) < 0.01, `${tick}: ${wrist.x}, ${wrist.y}`);
      run(1);
    }
  });
}
