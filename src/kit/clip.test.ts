// How clips play. Thousands of frame scripts rely on each of these rules.
import assert from 'node:assert/strict';
import test from 'node:test';
import { colour, green, red, show, square } from '../../test/kit.ts';
import { Container } from './container.ts';
import type { Plan, Script } from './plan.ts';
import { along } from './way.ts';

// A lower order lies nearer the top: insert puts a child above those on stage whose order is
// higher. Both layers begin with their index, so red starts at 1 below green at 0, rises above it
// at -1 and sinks back at 1.
test('the first layer lies on top, and a key can change the order', () => {
  const { stage, run } = show({
    it: { layers: [{ draw: square(20, '#0f0') }, { draw: square(), keys: { 1: { order: -1 }, 2: { order: 1 } } }] },
  });
  const seen = [0, 1, 2].map(() => {
    run(1);
    return colour(stage, 5, 5);
  });
  assert.deepEqual(seen, [green, red, green]);
});

// Placing a frame only puts on or takes off children that belong to slots, so the guest, which has
// none, is left alone.
test('a child added by code leaves its old parent and stays through all frames; one taken out does not come back', () => {
  const { clip, run } = show({
    it: { layers: [{ name: 'own', show: 'part', keys: { 1: { on: false }, 2: { on: true } } }] },
    part: { layers: [{ draw: square() }] },
  });
  const guest = new Container();
  const other = new Container();
  other.add(guest);
  clip.add(guest);
  assert.deepEqual([other.children.length, guest.parent], [0, clip]);
  const own = clip.part('own');
  run(5);
  assert.ok(clip.children.includes(guest));
  // On the next frame the clip finds its slot's child under another parent and marks the slot as
  // taken, which later keys cannot undo. The slot still holds the child, so part() goes on finding
  // it.
  other.add(own);
  run(6);
  assert.equal(own.parent, other);
  assert.equal(clip.part('own'), own);
});

test('what code sets on a named child stays, whether the child is on stage or not', () => {
  const { clip, run } = show({
    it: { layers: [{ name: 'lip', show: 'part', x: 3, keys: { 1: { on: false, x: 9 }, 2: { on: true } } }] },
    part: {},
  });
  run(2);
  const lip = clip.part('lip');
  // A child that is off has no parent but is the same object, kept in its slot, so what is set now
  // is still there when the next key brings it on.
  assert.equal(lip.parent, null);
  Object.assign(lip, { opacity: 0.3, name: 'mouth', visible: false });
  run(1);
  // Only x follows the keys here. The other settings are copied once, when the child is made, and
  // part() looks for the name in the plan, so a renamed child is still found as 'lip'.
  assert.deepEqual([lip.parent, lip.opacity, lip.name, lip.visible, lip.x], [clip, 0.3, 'mouth', false, 9]);
});

test('numbers move between keys, by their ease; everything else changes on the frame of its key', () => {
  const { clip, run } = show({
    it: {
      layers: [
        { name: 'even', show: 'part', opacity: 0, keys: { 4: { x: 8, opacity: 1 } } },
        { name: 'late', show: 'part', keys: { 4: { x: 8, ease: -1 } } },
        { name: 'early', show: 'part', keys: { 4: { x: 8, ease: 0.5 } } },
        { name: 'jumping', show: 'part', mode: 'single', keys: { 4: { x: 8, start: 3, jump: true } } },
      ],
    },
    part: { frames: 5 },
  });
  // Three ticks lead to frame 2, half of the way to the key at 4. Of the 8 to go, an even ease
  // gives 4, ease -1 a quarter or 2, and ease 0.5 five eighths or 5. A key that jumps leaves x at
  // 0 until its own frame.
  run(3);
  const at = ['even', 'late', 'early', 'jumping'].map((name) => clip.part(name).x);
  assert.deepEqual([...at, clip.part('even').opacity, clip.part('jumping').frame], [4, 2, 5, 0, 0.5, 0]);
  run(2);
  assert.deepEqual([clip.part('jumping').x, clip.part('jumping').frame], [8, 3]);
});

test('play modes: own clock, single, synched with and without loop', () => {
  const three: Plan = { frames: 3 };
  const { clip, run } = show({
    it: {
      frames: 10,
      layers: [
        { name: 'own', show: 'three', keys: { 7: { on: false }, 8: { on: true } } },
        { name: 'single', show: 'three', mode: 'single', start: 2 },
        { name: 'wrapping', show: 'three', mode: 'synched', start: 1, keys: { 5: { start: 0 } } },
        { name: 'holding', show: 'three', mode: 'synched', loop: false },
      ],
    },
    three,
  });
  const frames: Record<string, number[]> = { own: [], single: [], wrapping: [], holding: [] };
  for (let frame = 0; frame < 10; frame++) {
    run(1);
    for (const name in frames) frames[name]!.push(clip.part(name).frame);
  }
  // The own clock stands at 0 on frame 7, where the child is off and gets no tick, and starts over
  // at 0 on frame 8. A synched clip counts from its key's start: on frame 4 wrapping shows (1 + 4)
  // % 3 = 2, and the key at 5 begins again from 0. Without loop the count stops at the last frame,
  // 2.
  assert.deepEqual(frames, {
    own: [0, 1, 2, 0, 1, 2, 0, 0, 0, 1],
    single: [2, 2, 2, 2, 2, 2, 2, 2, 2, 2],
    wrapping: [1, 2, 0, 1, 2, 0, 1, 2, 0, 1],
    holding: [0, 1, 2, 2, 2, 2, 2, 2, 2, 2],
  });
});

test('single and synched clips run no scripts and cannot be sent, but clips inside them play', () => {
  const { clip, diary, run } = show({
    it: {
      frames: 4,
      layers: [
        { name: 'held', show: 'face', mode: 'single' },
        { name: 'led', show: 'face', mode: 'synched' },
      ],
    },
    face: { frames: 4, layers: [{ name: 'eye', show: 'eye' }], scripts: { 0: () => diary.push('face') } },
    eye: { frames: 9, scripts: { 2: () => diary.push('eye') } },
  });
  // The third tick brings both eyes to frame 2, as they keep their own clock inside a face that
  // does not. The led face is on frame 2 as well, because its parent has moved on by two.
  run(3);
  clip.part('held').playFrom(3);
  clip.part('led').stopAt(0);
  assert.deepEqual([clip.part('held').frame, clip.part('led').frame, diary], [0, 2, ['eye', 'eye']]);
});

test('a single clip that is led from outside shows that frame until it is given back, whatever its parent tells', () => {
  const { clip, run } = show({
    it: {
      frames: 9,
      layers: [{ name: 'hand', show: 'hand', mode: 'single', keys: { 2: { start: 1 }, 4: { start: 2 } } }],
    },
    hand: { frames: 6 },
  });
  run(1);
  const hand = clip.part('hand');
  // The parent goes on telling while the clip is led: its key at 2 says 1 and its key at 4 says 2.
  // Those numbers are kept, so null shows the one that holds by then and not the frame from before
  // the leading.
  const frames = [5, 5, null, null, 5, null].map((frame) => {
    hand.led = frame;
    run(1);
    return hand.frame;
  });
  assert.deepEqual(frames, [5, 5, 1, 2, 5, 2]);
});

test('a tick moves on, places the children, runs the script and then ticks the children; tick listeners come last', () => {
  const { stage, clip, diary, run } = show({
    it: {
      frames: 2,
      layers: [{ name: 'child', show: 'child', from: 1 }],
      scripts: { 0: () => diary.push('it 0'), 1: (me) => diary.push(`it 1 with ${me.children.length}`) },
    },
    child: { frames: 3, scripts: { 0: () => diary.push('child 0') } },
  });
  clip.on('tick', () => diary.push('second'));
  stage.on('tick', () => diary.push('third'));
  // The second tick brings the child on before the script runs, so the script already counts it,
  // while the child's own script waits until its parent's is done.
  run(2);
  assert.deepEqual(diary, ['it 0', 'second', 'third', 'it 1 with 1', 'child 0', 'second', 'third']);
});

test('a send acts at once, runs only the script it lands on, and the sender goes on even off the stage', () => {
  const { clip, diary, run } = show({
    it: {
      labels: { away: 2 },
      layers: [
        { name: 'sender', show: 'sender', to: 1 },
        { name: 'next', show: 'next', from: 2 },
      ],
      scripts: { 0: (me) => me.stop(), 1: () => diary.push('passed over'), 2: () => diary.push('away') },
    },
    sender: {
      frames: 3,
      scripts: {
        // This runs on the second tick, while the parent rests on frame 0. The send enters frame 2
        // inside this call: it takes the sender off, puts next on and runs the script there, all
        // before the following line. Afterwards the sender's tick ends early, as it has no stage
        // any more.
        1: (me) => {
          clip.stopAt('away');
          diary.push(
            `next is ${clip.part('next').parent ? 'there' : 'missing'}, sender ${me.parent ? 'there' : 'gone'}`,
          );
        },
      },
    },
    next: {},
  });
  run(4);
  assert.deepEqual([diary, clip.frame, clip.label], [['away', 'next is there, sender gone'], 2, 'away']);
});

test('a send to the frame shown, to no label or to an unknown one changes nothing; numbers past the end count on', () => {
  const { clip, diary, run } = show({
    it: {
      frames: 4,
      labels: { rest: 1, Rest: 2 },
      layers: [{ name: 'child', show: 'child' }],
      scripts: { 1: () => diary.push('rest'), 2: () => diary.push('Rest') },
    },
    child: { frames: 8 },
  });
  run(1);
  clip.stopAt('rest');
  run(3);
  // Labels are told apart by case, so 'REST' is neither of the two. A place that is not found
  // returns before the playing state is touched, which is why playFrom('nowhere') below does not
  // set the resting clip going.
  for (const place of ['rest', 1, '', 'REST']) clip.stopAt(place);
  assert.deepEqual([clip.frame, clip.part('child').frame, diary], [1, 3, ['rest']]);
  clip.playFrom('nowhere');
  run(1);
  assert.equal(clip.frame, 1);
  // Four frames make 6 the same as 6 % 4 = 2.
  clip.stopAt(6);
  assert.deepEqual([clip.frame, clip.label, diary], [2, 'Rest', ['rest', 'Rest']]);
  clip.stopAt(0);
  assert.equal(clip.label, '');
});

test('a newly shown clip can be sent on before its first tick, and the stop on its frame 0 does not undo that', () => {
  const stopped: Plan = { frames: 9, scripts: { 0: (me) => me.stop() } };
  const { clip, run } = show({
    it: {
      layers: [
        { name: 'sent', show: 'stopped' },
        { name: 'left', show: 'stopped' },
      ],
      scripts: {
        0: (me) => {
          me.stop();
          // The send runs before the child's first tick and settles which script is due, so the
          // one on frame 0 is never run. The first tick then does not move the playhead: three
          // ticks show 4, 5 and 6.
          me.part('sent').playFrom(4);
        },
      },
    },
    stopped,
  });
  run(3);
  assert.deepEqual([clip.part('sent').frame, clip.part('left').frame], [6, 0]);
});

test('a child starts over when its parent brings it on anew, but plays on while it stays', () => {
  const { clip, diary, run } = show({
    it: {
      labels: { one: 0, same: 1, without: 2 },
      layers: [{ name: 'child', show: 'child', to: 1 }],
      scripts: { 0: (me) => me.stop() },
    },
    child: {
      frames: 30,
      scripts: {
        0: () => diary.push('begins'),
        4: (me) => me.stop(),
      },
    },
  });
  // The child reaches frame 2 here and, as it stays on at 'same', goes on to its stop on 4. Only
  // the way over 'without' takes it off. Coming back, it starts at 0 and plays again, although it
  // had been stopped.
  run(3);
  clip.stopAt('same');
  run(4);
  assert.equal(clip.part('child').frame, 4);
  clip.stopAt('without');
  run(2);
  clip.stopAt('one');
  run(2);
  assert.deepEqual([clip.part('child').frame, diary], [1, ['begins', 'begins']]);
});

test('a script that jumps back shows its target on the same tick: a − b ticks a pass', () => {
  const { clip, run } = show({ it: { frames: 9, scripts: { 5: (me) => me.playFrom(2) } } });
  const frames = Array.from({ length: 9 }, () => {
    run(1);
    return clip.frame;
  });
  // The sixth tick enters frame 5, whose script enters 2 before the tick is over, so 5 is never
  // seen from outside. A pass takes 5 − 2 = 3 ticks.
  assert.deepEqual(frames, [0, 1, 2, 3, 4, 2, 3, 4, 2]);
});

// With a single frame and a single round there is nowhere to move on to, so the tick runs the
// script again in place of that, as long as the clip is playing.
test('a one-frame clip that nothing stops runs its script on every tick', () => {
  const { clip, diary, run } = show({ it: { scripts: { 0: () => diary.push('again') } } });
  run(3);
  clip.stop();
  run(3);
  assert.equal(diary.length, 3);
});

test('an invisible clip ticks with all it holds; one off the timeline calls nothing', () => {
  const { clip, diary, run } = show({
    it: {
      frames: 2,
      layers: [
        { name: 'hidden', show: 'caller' },
        { name: 'off', show: 'other', keys: { 1: { on: false } } },
      ],
      scripts: { 1: (me) => me.stop() },
    },
    caller: { frames: 3, scripts: { 2: () => diary.push('hidden') } },
    other: { frames: 9, scripts: { 2: () => diary.push('off') } },
  });
  clip.part('hidden').visible = false;
  // In five ticks the hidden clip shows 0, 1, 2, 0, 1 and calls once. The other gets just one tick
  // before it is taken off, and never reaches its frame 2.
  run(5);
  assert.deepEqual(diary, ['hidden']);
});

// Both inner children would call on the second tick, the one in which ender takes the scene away.
// A clip looks for its stage after its own script and, finding none, does not tick its children.
test('when a script takes a whole scene off the stage, nothing in the scene calls any more', () => {
  const { clip, diary, run } = show({
    it: { layers: [{ show: 'neighbour' }, { show: 'ender' }] },
    ender: { frames: 2, layers: [{ show: 'child' }], scripts: { 1: () => clip.leave() } },
    child: { frames: 9, scripts: { 1: () => diary.push('child') } },
    neighbour: { frames: 9, layers: [{ show: 'child' }] },
  });
  run(9);
  assert.deepEqual(diary, []);
});

test('a layer can move evenly along a curve and look where it goes', () => {
  const { clip, run } = show({
    it: { layers: [{ name: 'bird', show: 'bird', keys: along('M0 0 L30 0 Q60 0 60 30', 2, 10, { turning: true }) }] },
    bird: {},
  });
  // The way begins at frame 2, which the third tick shows, and the eight ticks after it lead to
  // its end at frame 10.
  run(3);
  const { x, y, turn } = clip.part('bird');
  assert.deepEqual([x, y, turn], [0, 0, 0]);
  const places = Array.from({ length: 8 }, () => {
    const before = clip.part('bird').toStage();
    run(1);
    const after = clip.part('bird').toStage();
    return Math.hypot(after.x - before.x, after.y - before.y);
  });
  // The way is about 79 long, so each tick covers a little under 10, on the straight as on the
  // bend.
  assert.ok(Math.max(...places) - Math.min(...places) < 0.3, places.join(' '));
  const end = clip.part('bird');
  assert.deepEqual([Math.round(end.x), Math.round(end.y), Math.round(end.turn / 5) * 5], [60, 30, 90]);
});

test('a subdued clip shows another pose, and goes there from where it is seen, also in the middle of its way', () => {
  // Both arms of the resting figure have the same role, but only the one whose subdued fits the
  // clip is on stage, so children[0] is that arm.
  const arm = (x: number, subdued?: boolean) => ({ role: 'arm', draw: square(), x, subdued });
  const { clip, run } = show({
    it: {
      flows: 20,
      layers: [
        { show: 'reaching', keys: { 1: { on: false } } },
        { name: 'resting', show: 'resting', from: 1 },
      ],
      scripts: { 0: (me) => me.stop() },
    },
    reaching: { layers: [arm(100)] },
    resting: { layers: [arm(0, false), arm(60, true)] },
  });
  run(1);
  const film = [100];
  const goesOn = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) {
      // seenAt is where the arm appears on its way, while its own x is already that of the new
      // pose.
      run(1);
      film.push(clip.part('resting').children[0]!.seenAt.x);
    }
    return film.at(-1);
  };
  clip.stopAt(1);
  // Four of the 20 ticks leave the arm between 100 and 0. The change must start from there, so the
  // parent's flow is dropped and a shorter one of 8 ticks begins. The 16 ticks below are enough to
  // finish it.
  goesOn(4);
  clip.part('resting').subdued = true;
  assert.equal(goesOn(16), 60);
  clip.part('resting').subdued = false;
  assert.equal(goesOn(16), 0);
  // Compares each place with the one before it. A pose taken at once would show as a leap of up to
  // 60.
  const farthest = Math.max(...film.slice(1).map((x, index) => Math.abs(x - film[index]!)));
  assert.ok(farthest < 20, film.join(' '));
});

test('a plan that names what does not exist is told with both names', () => {
  const script: Script = () => {};
  const { symbols } = show({ it: {}, lost: { layers: [{ show: 'nobody' }] }, late: { scripts: { never: script } } });
  const faults = symbols.faults();
  assert.equal(faults.length, 2);
  assert.match(faults[0]!, /lost .*nobody/);
  assert.match(faults[1]!, /late: .*never/);
});

test('what takes longer than a clip goes on over its rounds, and whoever comes on anew sees the next thing', () => {
  // Two frames times two rounds give each turn four moments: 0 to 3 for the first, 4 to 7 for the
  // second. The key at 8 is never reached, but gives the last moment something to move towards.
  const keys = { 2: { x: 20 }, 4: { x: 0 }, 6: { x: -60 }, 8: { x: 0 } };
  const { clip, run } = show({
    it: {
      layers: [{ name: 'she', show: 'moving', keys: { 1: { on: false }, 2: { on: true } } }],
      scripts: { 0: (me) => me.stop() },
    },
    moving: { frames: 2, rounds: 2, byTurns: { count: 2 }, layers: [{ draw: square(1), keys }] },
  });
  const she = clip.part('she');
  const film = (ticks: number) =>
    Array.from({ length: ticks }, () => {
      run(1);
      return she.children[0]!.x;
    });
  assert.deepEqual(film(9), [0, 10, 20, 10, 0, -30, -60, -30, 0]);
  run(2);
  // She is taken off in the middle of her first turn, at moment 2. Coming on anew moves her to the
  // second turn and its first round, so the film starts at moment 4.
  clip.stopAt(1);
  clip.stopAt(2);
  assert.deepEqual(film(3), [0, -30, -60]);
});

test('a subdued clip leaves out what is lively, and a clip turns to what it is told, both at once', () => {
  const { clip, run } = show({
    it: {
      frames: 4,
      byTurns: { count: 3, lively: 2 },
      layers: [
        { draw: square(1), keys: { 4: { jump: true, x: 1 }, 8: { jump: true, x: 2 }, 12: { jump: true, x: 3 } } },
      ],
    },
  });
  const turns = (ticks: number) => {
    run(ticks);
    return clip.children[0]!.x;
  };
  assert.equal(turns(2), 0);
  clip.subdued = true;
  // Subdued, the clip goes from turn 0 straight to 2, without a tick. At the end of each pass the
  // next turn would be 0, but is held at 2 or above, so it stays.
  assert.deepEqual([turns(0), turns(4), turns(4)], [2, 2, 2]);
  clip.subdued = false;
  assert.equal(turns(4), 0);
  clip.turnTo(1);
  assert.deepEqual([turns(0), turns(4)], [1, 2]);
});
