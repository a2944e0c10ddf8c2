// How the kit behaves. Thousands of frame scripts rely on each of these rules.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode } from '../../tools/canvas.ts';
import { newCanvas } from './canvas.ts';
import type { Clip } from './clip.ts';
import { Clock, tickLength } from './clock.ts';
import { Container } from './display.ts';
import type { Plan, Script, World } from './plan.ts';
import { reportMistakes } from './safely.ts';
import { Stage } from './stage.ts';
import { Picture, Shape } from './still.ts';
import { Symbols } from './symbols.ts';
import { backOut, tween } from './tween.ts';
import { along } from './way.ts';

// Has to come before the first newCanvas, because the card below is painted while this module
// loads and not inside a test.
drawInNode();

/** Four colours, so that mirrored and turned show: red, green over blue, white. */
const card = newCanvas(20, 20);
for (const [x, y, colour] of [
  [0, 0, '#f00'],
  [10, 0, '#0f0'],
  [0, 10, '#00f'],
  [10, 10, '#fff'],
] as const) {
  const pen = card.getContext('2d')!;
  pen.fillStyle = colour;
  pen.fillRect(x, y, 10, 10);
}

/** A stage with one clip on it and a diary for the scripts to write in. */
function show(plans: Record<string, Plan>, name = 'it') {
  // The plans handed in often name the `diary`, `clip` or `stage` that this same call returns.
  // That works only as long as no script runs while the clip is built and added: the first one
  // runs in a step, when the caller's constants are set. A script run any earlier would throw for
  // a constant not yet there.
  const diary: string[] = [];
  const pictures = new Map([['card', card]]);
  const symbols = new Symbols(new Map(Object.entries(plans)), (id) => pictures.get(id), {} as World);
  const stage = new Stage(newCanvas(100, 100), 100, 100);
  const clip = stage.add(symbols.build(name));
  // The first step shows frame 0 and does not move past it, so a clip that plays freely is on
  // frame n − 1 after `run(n)`: `run(3)` leaves it on frame 2. The expected frames below are all
  // counted this way.
  const run = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
  };
  return { stage, clip, symbols, diary, run };
}

const square = (size = 20, fill = '#f00') => [{ path: `M0 0h${size}v${size}h${-size}z`, fill }];

/** The colour drawn at a stage point, or '' where there is none. */
function colour(stage: Stage, x: number, y: number): string {
  // Renders on every call, so a test sees what it has just set without a step in between.
  stage.render();
  const [red, green, blue, ink] = stage.canvas.getContext('2d')!.getImageData(x, y, 1, 1).data;
  // Four bits of each channel are kept, so 255 becomes 15 and small differences in blending
  // vanish. Any ink at all counts as a colour: black gives '0 0 0' and not the empty answer.
  return ink ? [red, green, blue].map((part) => part! >> 4).join(' ') : '';
}
const red = '15 0 0';
const green = '0 15 0';
const blue = '0 0 15';

test('a child shows at its place, skewed, turned and scaled about its pivot', () => {
  // `corner` belongs to the picture's own point (0, 0) and `right` to (20, 0). With scaleX 2 and
  // pivotX 5 at x 40 they come to 40 + (0 − 5) · 2 = 30 and 40 + (20 − 5) · 2 = 70. With skewY 180
  // the x axis points left, so the right end lies at 40 − 20 = 20.
  const cases = [
    { place: { x: 40, y: 30 }, corner: [40, 30], right: [60, 30] },
    { place: { x: 40, y: 30, scaleX: 2, pivotX: 5 }, corner: [30, 30], right: [70, 30] },
    { place: { x: 40, y: 30, turn: 90 }, corner: [40, 30], right: [40, 50] },
    { place: { x: 40, y: 30, skewX: 90, skewY: 90 }, corner: [40, 30], right: [40, 50] },
    { place: { x: 40, y: 30, skewY: 180 }, corner: [40, 30], right: [20, 30] },
    { place: { x: 40, y: 30, skewX: 30, turn: 60, scale: 0.5 }, corner: [40, 30], right: [40, 40] },
  ];
  for (const { place, corner, right } of cases) {
    const picture = new Picture(card);
    Object.assign(picture, place);
    // The picture hangs on no parent, so what is measured is its own place alone. The small
    // tolerance is needed because sines and cosines of such angles are not exact in floating
    // point.
    const near = (x: number, [wantedX, wantedY]: number[]) => {
      const point = picture.toStage(x, 0);
      assert.ok(
        Math.hypot(point.x - wantedX!, point.y - wantedY!) < 1e-9,
        `${JSON.stringify(place)}: ${point.x} ${point.y}`,
      );
    };
    near(0, corner);
    if (!('skewX' in place && 'turn' in place)) near(20, right);
  }
});

test('a mirrored picture is drawn mirrored, and one turned by a quarter lies on its side', () => {
  const { stage } = show({
    it: {
      layers: [
        { show: 'card', x: 50, y: 10, skewY: 180 },
        { show: 'card', x: 90, y: 60, turn: 90 },
      ],
    },
  });
  // Mirrored about x 50 the card covers 30 to 50. Stage x 45 is therefore its own x 5, in the red
  // quarter, and 35 is its own x 15, in the green one.
  assert.deepEqual([colour(stage, 45, 15), colour(stage, 35, 15), colour(stage, 45, 25)], [red, green, blue]);
  // After the quarter turn an own point (x, y) lies at (90 − y, 60 + x): red (5, 5) at (85, 65),
  // green (15, 5) at (85, 75) and blue (5, 15) at (75, 65). The points are in the middle of the
  // quarters, away from blended edges.
  assert.deepEqual([colour(stage, 85, 65), colour(stage, 85, 75), colour(stage, 75, 65)], [red, green, blue]);
});

test('opacity is kept as set; at 0 or less nothing is drawn or hit', () => {
  const { stage, clip } = show({ it: { layers: [{ draw: square() }] } });
  for (const opacity of [-0.08, 0]) {
    clip.opacity = opacity;
    assert.deepEqual(
      [clip.opacity, colour(stage, 5, 5), clip.touches(5, 5), stage.pick(5, 5)],
      [opacity, '', false, null],
    );
  }
  // A value above 1 also reads back unchanged and is drawn as fully opaque. Limiting it when it is
  // set would break code that counts on from the number it reads.
  clip.opacity = 1.4;
  assert.deepEqual([clip.opacity, colour(stage, 5, 5)], [1.4, red]);
});

test('the first layer lies on top, and a key can change the order', () => {
  const { stage, run } = show({
    it: { layers: [{ draw: square(20, '#0f0') }, { draw: square(), keys: { 1: { order: -1 }, 2: { order: 1 } } }] },
  });
  // Both squares cover (5, 5), so the colour tells which one is on top. Order −1 lifts the second
  // layer over the first on frame 1, and order 1 puts it beneath again on frame 2.
  const seen = [0, 1, 2].map(() => {
    run(1);
    return colour(stage, 5, 5);
  });
  assert.deepEqual(seen, [green, red, green]);
});

test('a child added by code leaves its old parent and stays through all frames; one taken out does not come back', () => {
  const { clip, run } = show({
    it: { layers: [{ name: 'own', show: 'part', keys: { 1: { on: false }, 2: { on: true } } }] },
    part: { layers: [{ draw: square() }] },
  });
  const guest = new Container();
  const other = new Container();
  // The guest gets a parent first, so that adding it to the clip has to take it out of the old
  // one: a child never has two.
  other.add(guest);
  clip.add(guest);
  assert.deepEqual([other.children.length, guest.parent], [0, clip]);
  const own = clip.part('own');
  // Enough ticks to pass the frames that take the clip's own child off and bring it back. The
  // guest, which no layer knows, has to outlast them.
  run(5);
  assert.ok(clip.children.includes(guest));
  // From here on the child belongs to `other`. The key that says it is on must not fetch it back,
  // yet the clip still finds it by its name.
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
  // Two ticks lead to frame 1, where the lip is off. It can be found and changed there although it
  // has no parent.
  run(2);
  const lip = clip.part('lip');
  assert.equal(lip.parent, null);
  Object.assign(lip, { opacity: 0.3, name: 'mouth', visible: false });
  run(1);
  // Only what code has set is kept. Nobody set x, so that still follows the keys and is 9. The
  // clip knows the lip by its name in the plan; the new name is just a property.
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
  run(3);
  const at = ['even', 'late', 'early', 'jumping'].map((name) => clip.part(name).x);
  // On frame 2 of 4 half the time has passed. Even movement is at 4 of 8, ease −1 has covered a
  // quarter of the way, 2, and ease 0.5 five eighths of it, 5. The jumping layer has not moved,
  // and its start of 3 does not show before its key.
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
  // `own` is taken off on frame 7, where its last frame 0 is still read, and starts over with 0 on
  // frame 8. `wrapping` shows (1 + frame) modulo 3 until the key on frame 5 makes it count from 0
  // there. `holding` stays on its last frame, 2.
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
  // On the third tick both eyes reach their frame 2, hence two entries. The faces never write,
  // though they too have a script on frame 0, and the sends that follow leave them on 0 and 2.
  run(3);
  clip.part('held').playFrom(3);
  clip.part('led').stopAt(0);
  assert.deepEqual([clip.part('held').frame, clip.part('led').frame, diary], [0, 2, ['eye', 'eye']]);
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
  run(2);
  // 'it 1 with 1' shows that the child was placed before its parent's script ran, and 'child 0'
  // that it ticked only after it. The clip's listeners wait for the children, and those of the
  // stage for the clip.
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
        1: (me) => {
          // This runs in the middle of the sender's own tick. By the next line the clip is on
          // frame 2, its script there has written 'away', `next` has been placed and the sender
          // has lost its parent. The script of frame 1 is left out.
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
  // The frame shown, by label and by number, no label, and one that differs from the others only
  // in capitals. A send that started the frame over would write 'rest' again or disturb the child,
  // which has played on to 3 by itself.
  for (const place of ['rest', 1, '', 'REST']) clip.stopAt(place);
  assert.deepEqual([clip.frame, clip.part('child').frame, diary], [1, 3, ['rest']]);
  // An unknown label does not even set the stopped clip playing: one tick later it is still on
  // frame 1.
  clip.playFrom('nowhere');
  run(1);
  assert.equal(clip.frame, 1);
  // The clip has 4 frames, so 6 wraps to 6 − 4 = 2, where the label is 'Rest'.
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
          me.part('sent').playFrom(4);
        },
      },
    },
    stopped,
  });
  run(3);
  // The parent's script runs before the children tick, so the send arrives ahead of the child's
  // first tick. That tick shows frame 4 itself and the next two lead to 6. The child left alone
  // runs its frame 0 and stops there.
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
  run(3);
  // The child's layer covers frames 0 and 1, so this send keeps the same child. It goes on from 2
  // to 4, where its own script stops it.
  clip.stopAt('same');
  run(4);
  assert.equal(clip.part('child').frame, 4);
  clip.stopAt('without');
  run(2);
  clip.stopAt('one');
  run(2);
  // Frame 2 took the child off, so it begins anew, playing although it had been stopped: two ticks
  // bring it to 1, and 'begins' is written a second time.
  assert.deepEqual([clip.part('child').frame, diary], [1, ['begins', 'begins']]);
});

test('a script that jumps back shows its target on the same tick: a − b ticks a pass', () => {
  const { clip, run } = show({ it: { frames: 9, scripts: { 5: (me) => me.playFrom(2) } } });
  const frames = Array.from({ length: 9 }, () => {
    run(1);
    return clip.frame;
  });
  // Frame 5 is never seen, since its script has already moved on to 2 when the tick ends. A pass
  // from 5 back to 2 takes 5 − 2 = 3 ticks: 2, 3, 4.
  assert.deepEqual(frames, [0, 1, 2, 3, 4, 2, 3, 4, 2]);
});

test('a one-frame clip that nothing stops runs its script on every tick', () => {
  const { clip, diary, run } = show({ it: { scripts: { 0: () => diary.push('again') } } });
  run(3);
  clip.stop();
  run(3);
  assert.equal(diary.length, 3);
});

test('an invisible clip ticks with all it holds; one off the timeline, or under what was taken off, calls nothing', () => {
  const { stage, clip, diary, run } = show({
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
    ender: { frames: 2, scripts: { 1: () => clip.leave() } },
  });
  clip.part('hidden').visible = false;
  // Five ticks take the hidden caller past its frame 2 once. The other child is on for one tick
  // only, too short to reach the frame that would write.
  run(5);
  assert.deepEqual(diary, ['hidden']);
  clip.leave();
  // The caller would reach its frame 2 several times in nine ticks, so an unchanged diary shows
  // that nothing beneath the clip ticks any more.
  run(9);
  assert.deepEqual([diary.length, stage.children.length], [1, 0]);
});

test('a press goes to the topmost open object with ink under it and never falls through', () => {
  const { stage, clip } = show({
    it: {
      layers: [
        { name: 'closed', show: 'box' },
        { name: 'faint', show: 'thin', x: 40 },
        { name: 'whole', show: 'group' },
        { name: 'below', show: 'box', scale: 4 },
      ],
    },
    box: { layers: [{ draw: square() }] },
    thin: { layers: [{ draw: [{ path: 'M0 0h20v20h-20z', fill: '#fff', opacity: 0.004 }] }] },
    group: { layers: [{ show: 'box', y: 40 }], whole: true },
  });
  for (const name of ['closed', 'faint', 'whole', 'below']) clip.part(name).name = name;
  clip.part('closed').open = false;
  const heard: string[] = [];
  // What is hit inside a box may have no name of its own, and then its parent's name tells the
  // layer. The whole group is itself the target, even though the ink belongs to the box in it.
  clip.on('press', ({ target }) => heard.push(target.name || target.parent!.name));
  for (const [x, y] of [
    [5, 5],
    [45, 5],
    [5, 45],
    [30, 70],
    [95, 95],
  ] as const)
    stage.press(0, x, y);
  // The closed box lets the press through to the one below, while the faint one, at 0.004 of full
  // opacity, still catches its own. The lowest box is 20 · 4 = 80 wide, so (95, 95) meets nothing:
  // five presses, four entries.
  assert.deepEqual(heard, ['below', 'faint', 'whole', 'below']);
});

test("a shape hit test looks at ink in the target's own space, whatever is closed, and not at hidden children", () => {
  const { clip } = show({
    it: { layers: [{ name: 'target', show: 'target', x: 50, y: 50, turn: 45, scale: 2 }] },
    target: { layers: [{ draw: square(10) }, { name: 'more', show: 'card', x: -20 }] },
  });
  const target = clip.part('target');
  target.open = false;
  // Stage points are turned back by 45° and halved. (50, 70) becomes about (7, 7), inside the
  // square of 10. (66, 52) becomes about (6, −5), outside, though without the turn it would be
  // inside. (22, 50) becomes about (−10, 10), which only the card at x −20 covers.
  assert.deepEqual([target.touches(50, 70), target.touches(66, 52), target.touches(22, 50)], [true, false, true]);
  target.part('more').visible = false;
  assert.equal(target.touches(22, 50), false);
});

test('each finger presses and taps by itself; a tap may slide a little', () => {
  const { stage, clip } = show({ it: { layers: [{ draw: square(100) }] } });
  const taps: number[] = [];
  clip.on('click', ({ finger }) => taps.push(finger));
  stage.press(1, 80, 80);
  stage.press(2, 10, 10);
  // Finger 2 has slid by 8 and 4, about 9 points, and that still counts as a tap. Finger 1 has not
  // been released, so it has no tap and is still among the fingers.
  stage.release(2, 18, 14);
  assert.deepEqual([taps, [...stage.fingers]], [[2], [1]]);
});

test('a mask clips by its frame: an outline, everything, or nothing', () => {
  const { stage, run } = show({
    it: { layers: [{ show: 'card', mask: { 0: 'M0 0h5v20h-5z', 1: '', 2: null }, keys: { 2: {} } }] },
  });
  const seen = [0, 1, 2].map(() => {
    run(1);
    return [colour(stage, 2, 5), colour(stage, 8, 5)];
  });
  assert.deepEqual(seen, [
    [red, ''],
    ['', ''],
    [red, red],
  ]);
  // The last tick left the clip on the frame without a mask, so the point finds the picture
  // itself, the clip's only child.
  assert.equal(stage.pick(2, 5), stage.children[0] && (stage.children[0] as Clip).children[0]);
});

test('a cached clip is drawn anew when something in it changes', () => {
  const { stage, clip, run } = show({
    it: { layers: [{ name: 'leaf', show: 'leaf', cached: true }] },
    leaf: { frames: 2, layers: [{ draw: square(), keys: { 1: { draw: square(20, '#00f') } } }] },
  });
  assert.equal(colour(stage, 5, 5), red);
  run(2);
  assert.equal(colour(stage, 5, 5), blue);
  // No tick follows: rendering alone has to notice the change. Brightness −1 lays full black over
  // the ink only, so the point is black and not empty.
  clip.part('leaf').brightness = -1;
  assert.equal(colour(stage, 5, 5), '0 0 0');
});

test('tweens take their milliseconds, call back once, and a new one leaves a running one alone', () => {
  const clock = new Clock();
  const shape = new Shape([]);
  const calls: string[] = [];
  tween(clock, shape)
    .to({ x: 100 }, 1000)
    .call(() => calls.push('x'));
  tween(clock, shape)
    .to({ y: 50 }, 500, backOut)
    .call(() => calls.push('y'));
  clock.pass(12 * tickLength);
  // Twelve ticks make 500 milliseconds: x is half way, rounded because the sum of ticks is not
  // exact, while y has just ended and must be exactly 50 despite an ease that overshoots.
  assert.deepEqual([Math.round(shape.x), shape.y, calls], [50, 50, ['y']]);
  clock.pass(2000);
  assert.deepEqual([shape.x, calls], [100, ['y', 'x']]);
});

test('ticks and timers come in the order in which they are due, however much time passes at once', () => {
  const clock = new Clock();
  const seen: string[] = [];
  clock.ticking(() => seen.push('tick'));
  clock.after(100, () => seen.push('timer'));
  const off = clock.after(50, () => seen.push('called off'));
  off();
  clock.pass(4 * tickLength);
  // Four ticks take about 167 milliseconds, and the timer due at 100 falls between the second, at
  // about 83, and the third, at 125. All of it passes in one call, so the clock has to sort by due
  // time.
  assert.deepEqual(seen, ['tick', 'tick', 'timer', 'tick', 'tick']);
});

test('after a mistake in a script, a listener, a timer or a tween all else goes on', () => {
  const mistakes: unknown[] = [];
  reportMistakes((mistake) => mistakes.push(mistake));
  const fail = (where: string) => () => {
    throw where;
  };
  const { stage, diary } = show({
    it: { layers: [{ show: 'good' }, { show: 'bad' }] },
    good: { scripts: { 0: () => diary.push('script') } },
    bad: { scripts: { 0: fail('script') } },
  });
  const clock = new Clock();
  stage.on('tick', fail('listener'));
  stage.on('tick', () => diary.push('listener'));
  clock.after(1, fail('timer'));
  clock.after(2, () => diary.push('timer'));
  tween(clock, stage)
    .call(fail('tween'))
    .call(() => diary.push('tween'));
  clock.ticking(() => stage.step());
  clock.pass(tickLength * 2);
  // The reporter is shared by the whole module. It is set to throw again before the assertions, so
  // that mistakes in later tests are not silently collected here, even if one of the assertions
  // fails.
  reportMistakes((mistake) => {
    throw mistake;
  });
  assert.deepEqual(diary, ['timer', 'script', 'listener', 'tween', 'script', 'listener']);
  // The tween's failing call comes before the first step and its next call before the second, so a
  // mistake does not end the tween. The failing script and listener are called again on the second
  // tick: nothing is dropped for having failed once.
  assert.deepEqual(mistakes, ['timer', 'tween', 'script', 'listener', 'script', 'listener']);
});

test('a layer can move evenly along a curve and look where it goes', () => {
  const { clip, run } = show({
    it: { layers: [{ name: 'bird', show: 'bird', keys: along('M0 0 L30 0 Q60 0 60 30', 2, 10, { turning: true }) }] },
    bird: {},
  });
  // Three ticks lead to frame 2, where the movement begins; the eight that follow lead to its end
  // on frame 10.
  run(3);
  const { x, y, turn } = clip.part('bird');
  assert.deepEqual([x, y, turn], [0, 0, 0]);
  const places = Array.from({ length: 8 }, () => {
    const before = clip.part('bird').toStage();
    run(1);
    const after = clip.part('bird').toStage();
    return Math.hypot(after.x - before.x, after.y - before.y);
  });
  // Line and curve together are about 79 points long, so each of the eight steps covers nearly 10.
  // Steps even in the curve's own parameter would differ by far more than 0.3 between the straight
  // and the bent part.
  assert.ok(Math.max(...places) - Math.min(...places) < 0.3, places.join(' '));
  const end = clip.part('bird');
  // The path ends pointing straight down, which is a turn of 90. Rounding to fives allows the last
  // direction to be off by up to 2.5 degrees.
  assert.deepEqual([Math.round(end.x), Math.round(end.y), Math.round(end.turn / 5) * 5], [60, 30, 90]);
});

test('a plan that names what does not exist is told with both names', () => {
  const script: Script = () => {};
  const { symbols } = show({ it: {}, lost: { layers: [{ show: 'nobody' }] }, late: { scripts: { never: script } } });
  // Only `it` has been built, so the faults are found in the plans themselves, without showing
  // `lost` or `late`. Each message names the plan first and then what it lacks.
  const faults = symbols.faults();
  assert.equal(faults.length, 2);
  assert.match(faults[0]!, /lost .*nobody/);
  assert.match(faults[1]!, /late .*never/);
});
