// A fairy never jumps when one clip takes over from another, and the story hears when she has landed or gone.

import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../../../tools/canvas.ts';
import { newCanvas } from '../../../kit/canvas.ts';
import { Clip } from '../../../kit/clip.ts';
import type { Display } from '../../../kit/display.ts';
import { times } from '../../../kit/list.ts';
import { identity, matrixOf } from '../../../kit/matrix.ts';
import { Stage } from '../../../kit/stage.ts';
import { Symbols } from '../../../kit/symbols.ts';
import type { Game } from '../../game.ts';
import { plans } from '../../index.ts';

// This comes before the tests because play makes a canvas for its stage.
drawInNode();

/**
 * A clip may set the volume of a sound or stop it, so playSound has to give back something that
 * has both.
 */
const silence = { volume: 1, stop() {} };

/** Plays a clip; the game around it writes down what it is asked. */
function play(name: string, state: Partial<Game> = {}) {
  const heard: string[] = [];
  const playSound = (id: string) => {
    heard.push(id);
    return silence;
  };
  // The state is copied, so what a clip writes to the game does not reach the tables below. It
  // comes last and can replace the two sound methods.
  const known = { playSound, stopSound() {}, ...state } as Record<string, unknown>;
  const game = new Proxy(known, {
    // Whatever is not known reads as a function that notes its own name. A field that a clip tests
    // must therefore be in the state, even as null or 0, or it would count as true; asking with
    // "in" lets those two through.
    get: (_, key: string) => (key in known ? known[key] : () => heard.push(key)),
  }) as unknown as Game;
  const symbols = new Symbols(plans, () => null, game);
  const stage = new Stage(newCanvas(1, 1), 1, 1);
  const clip = stage.add(symbols.build(name));
  // Ticks add up over several calls, since the stage is the same.
  const after = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
    return clip;
  };
  return { clip, heard, after };
}

/** Where everything lies that a clip shows at a frame, from back to front, to a tenth of a point. */
function picture(name: string, frame: number): string[] {
  const { clip } = play(name);
  clip.stopAt(frame);
  return clip.children.map((child) => {
    const { a, b, c, d, x, y } = matrixOf(child, identity());
    // The four matrix numbers are made ten times larger first, so scale and slant are compared to
    // a hundredth, x and y to a tenth. Adding 0 turns minus zero into zero.
    const numbers = [a * 10, b * 10, c * 10, d * 10, x, y].map((value) => (Math.round(value * 10) / 10 + 0).toFixed(1));
    return `${child instanceof Clip ? `${child.symbol} ${child.frame}` : ''} ${numbers.join(' ')}`;
  });
}

for (const [pose, last] of Object.entries({
  Zavedanormall: 24,
  Zavedanormal_look_tivvy: 24,
  Zavedawatch: 24,
  Zavedasadcopy3: 22,
  Zavedasobcopy2: 17,
  Zavedanormalcopy3: 19,
  L_normal: 25,
  L_tence: 25,
  L_sobbing: 17,
  vinahappy: 12,
})) {
  test(`${pose} ends where it begins`, () => {
    assert.deepEqual(picture(pose, last), picture(pose, 0));
    // A clip that never moves would pass the line above, so the middle, such as frame 12 of 25,
    // has to differ.
    assert.notDeepEqual(picture(pose, Math.floor(last / 2)), picture(pose, 0));
  });
}

test('Zaveda takes off from where she rests and lands there', () => {
  // Frame 0 of the first flight is compared with her rest before it, and frame 14 of the second
  // with the rest that follows.
  for (const [flight, frame, rests] of [
    ['Zavedanormalcopy4', 0, 'Zavedanormall'],
    ['Zavedanormalcopy', 14, 'Zavedanormalcopy2'],
  ] as const) {
    const [one, other] = [picture(flight, frame), picture(rests, 0)].map((parts) =>
      parts.map((part) => part.split(' ')),
    );
    one!.forEach(([symbol, shape, ...numbers], part) => {
      const [otherSymbol, otherShape, ...others] = other![part]!;
      assert.deepEqual([symbol, shape], [otherSymbol, otherShape]);
      const apart = numbers.map((number, index) => Math.abs(Number(number) - Number(others[index])));
      // Since the matrix was made ten times larger, 1.5 allows 0.15 in scale and slant, but one
      // and a half points in place.
      assert.ok(Math.max(...apart) < 1.5, `${symbol} is ${Math.max(...apart)} elsewhere`);
    });
  }
});

const zavedaAt = (label: string) => ({ currentLevel: 12, currentZaveda: { label } as Clip });
// Each row gives the clip, what it reads from the game, and the one call it has to make. For the
// window, currentBaby is null because a field left out would read as a function.
for (const [flight, state, calls] of [
  ['zavedaComes', { currentLevel: 4 }, ['zavedaCame']],
  ['zavedaFliesInAtWindow', { currentLevel: 5, currentBaby: null }, ['zavedaCame']],
  ['yytytyt', zavedaAt('come_in1'), ['zaveda1Came']],
  ['zavedaJoinsThem', zavedaAt('come_in2'), ['allCameIn']],
  ['zavedaLeaves', { currentLevel: 4 }, ['zavedaGoOut']],
  ['zavedaFliesHome', { currentLevel: 5 }, ['zavedaGoOut']],
  ['yytytytcopy', zavedaAt('go_out1'), ['zaveda1GoOut']],
] as const) {
  test(`${flight} in level ${state.currentLevel} ends with ${calls[0]}, once`, () => {
    const { heard, after } = play(flight, state);
    // The 120 ticks go well past the end. The clip must rest on frame 75, and a flight that looped
    // would show up here or tell the story twice.
    assert.equal(after(120).frame, 75);
    // Sounds are noted in the same list as calls, so those with this ending are taken out. Another
    // call, or one made twice, fails.
    assert.deepEqual(
      heard.filter((call) => !call.endsWith('_Frondisel')),
      calls,
    );
  });
}

const dazozAt = (label: string) => ({ currentDazoz: { label } as Clip });
// The same clip can end differently: the label picks dazoz1Gone or dazoz2Gone, and a loopCntM of 5
// brings the end after 35 frames in place of 105.
for (const [name, state, frames, calls] of [
  ['trtrtrtvcopy3', dazozAt('go_out1'), 55, ['dazoz1Gone']],
  ['trtrtrtvcopy3', dazozAt('go_out2'), 55, ['dazoz2Gone']],
  ['L_normalplay', { loopCntL: 0 }, 25, ['flyPiccoloDone']],
  ['L_normalplaysymbol', { loopCntL: 0 }, 75, ['playPiccoloDone1']],
  ['vinanormalcopy10', { loopCntM: 0 }, 105, ['skateDanceDone']],
  ['vinanormalcopy10', { loopCntM: 5 }, 35, ['skateDanceDone']],
  ['gfggfghhhrscopy', { loopCntM: 0 }, 120, ['skateDanceDone']],
] as const) {
  test(`${name} tells the story after ${frames} frames, once, from ${JSON.stringify(state)}`, () => {
    const { heard, after } = play(name, state);
    const told = () => heard.filter((call) => !call.endsWith('_Frondisel'));
    // For 55 frames, nothing may be told after 54 ticks, and exactly one call after 254.
    after(frames - 1);
    assert.deepEqual(told(), []);
    after(200);
    assert.deepEqual(told(), calls);
  });
}

test('what Zazor does in the air goes on, however many stops her way has', () => {
  const { clip } = play('gfgfgfcopy2');
  const frames = [5, 6, 7, 8].map((frame) => {
    clip.stopAt(frame);
    return (clip.children.find((child) => child instanceof Clip && child.symbol === 'Elisanormaldancecopy') as Clip)
      .frame;
  });
  // In a flight, each key starts the figure at the frames passed since it began; otherwise it
  // would begin anew at a stop. The second 7 shows that it is held at its end.
  assert.deepEqual(frames, [5, 6, 7, 7]);
});

test('a shy hand does not jerk back before it comes out', () => {
  const { clip } = play('DUVAD_say_ok');
  const turns = times(15, (frame) => {
    clip.stopAt(frame);
    return clip.children.find(({ role }) => role === 'leftHand')!.turn;
  });
  // Before the first frame there is no turn, so 0 is taken, and the hand may not start below that
  // either.
  for (const [frame, turn] of turns.entries()) assert.ok(turn >= (turns[frame - 1] ?? 0), `it turns back at ${frame}`);
});

test('Tivvy panics while Zaveda is still in the air', () => {
  const sent: string[] = [];
  const currentBaby = { stopAt: (label: string) => sent.push(label) } as unknown as Clip;
  // At tick 41 she is still on her way, as this flight ends on frame 75.
  play('zavedaFliesInAtWindow', { currentLevel: 5, currentBaby, currentZaveda: null }).after(41);
  assert.deepEqual(sent, ['panic']);
});

/** What can be seen of a pair of eyes at some frames: lids and pupils. */
for (const [eyes, seen] of Object.entries({
  Tivlyeye032: { 6: 'Symbol41 Symbol43', 7: 'Symbol42 Symbol43', 9: 'Symbol45', 10: 'Symbol41 Symbol43' },
  jaseye01_leftcopy: {
    5: 'Symbol35_1 Symbol39_1',
    6: 'Symbol36_1 Symbol39_1',
    8: 'Symbol37_1',
    9: 'Symbol35_1 Symbol39_1',
  },
  kgirleyesnormal: { 5: 'Symbol24 Symbol23', 6: 'Symbol25 Symbol23', 8: 'Symbol26', 45: 'Symbol24 Symbol23' },
})) {
  test(`${eyes} blink`, () => {
    const { clip } = play(eyes);
    // Children go from back to front, so the last one is a brow. Its symbol is left out for both
    // eyes.
    const brow = (clip.children.at(-1) as Clip).symbol;
    for (const [frame, shown] of Object.entries(seen)) {
      clip.stopAt(Number(frame));
      const symbols = clip.children.flatMap((child) => (child instanceof Clip ? [child.symbol] : []));
      // The set drops the second eye's repeats, and the order stays from back to front: lids, then
      // pupil. A shut eye shows no pupil, as with Symbol26 alone at frame 8.
      assert.equal([...new Set(symbols.filter((symbol) => symbol !== brow))].join(' '), shown, `frame ${frame}`);
    }
  });
}

// What several figures have in common goes from one to the other within some ticks; a part that only one of them has is there
// at once. An arm of which only some pieces travel flies apart, and so does whoever changes a long gown for a short skirt.
for (const [who, from, to, together] of [
  ['Dazoz1', 'normal', 'fly_piccolo', /left.*(arm|hand)|upper arm|hand on a/i],
  ['Dazoz1', 'play_piccolo', 'go_out1', /left.*(arm|hand)|upper arm|hand on a/i],
  ['bellafrontstep02', 'normal', 'hand_on_waist', /body|hips|thigh|leg/i],
] as const) {
  test(`${who} stays in one piece from "${from}" to "${to}"`, () => {
    const { clip, after } = play(who);
    clip.stopAt(from);
    after(2);
    clip.stopAt(to);
    // A child with a role counts as one whole part. Only clips without a role are searched
    // further.
    const partsIn = (it: Clip): Display[] =>
      it.children.flatMap((child) => (child.role ? child : child instanceof Clip ? partsIn(child) : []));
    // Of Dazoz's roles in the air this takes "upper arm", "other upper arm" and "hand on a
    // forearm", but not "hand on her other forearm".
    const parts = partsIn(clip).filter(({ role }) => together.test(role));
    // A single part would always agree with itself in the next check, so there have to be at least
    // three.
    assert.ok(parts.length > 2);
    // Either all of these parts are coming or none is; a mixture would give a set of two.
    assert.equal(new Set(parts.map(({ coming }) => coming !== null)).size, 1);
  });
}
