// What stands on the stage: where it lies, what is drawn of it, and what a finger hits.
import assert from 'node:assert/strict';
import test from 'node:test';
import { blue, card, colour, green, red, show, square } from '../../test/kit.ts';
import type { Clip } from './clip.ts';
import { inkOf } from './ink.ts';
import { Picture } from './still.ts';

test('a child shows at its place, skewed, turned and scaled about its pivot', () => {
  // The card is 20 wide. Scaling works on the distance from the pivot: with pivot 5 and scale 2
  // the corner lands at 40 − 5 · 2 = 30 and the right end at 40 + 15 · 2 = 70. `nearer` grows the
  // card about its middle, (50, 40), so its corner goes from (40, 30) to (30, 20).
  const cases = [
    { place: { x: 40, y: 30 }, corner: [40, 30], right: [60, 30] },
    { place: { x: 40, y: 30, scaleX: 2, pivotX: 5 }, corner: [30, 30], right: [70, 30] },
    { place: { x: 40, y: 30, turn: 90 }, corner: [40, 30], right: [40, 50] },
    { place: { x: 40, y: 30, skewX: 90, skewY: 90 }, corner: [40, 30], right: [40, 50] },
    { place: { x: 40, y: 30, skewY: 180 }, corner: [40, 30], right: [20, 30] },
    { place: { x: 40, y: 30, skewX: 30, turn: 60, scale: 0.5 }, corner: [40, 30], right: [40, 40] },
    { place: { x: 40, y: 30, turn: 90, awayX: 6, awayY: -4 }, corner: [46, 26], right: [46, 46] },
    { place: { x: 40, y: 30, nearer: 2 }, corner: [30, 20], right: [70, 20] },
  ];
  for (const { place, corner, right } of cases) {
    const picture = new Picture(card);
    // Assigning goes through the setter of `scale`, which sets both scaleX and scaleY.
    Object.assign(picture, place);
    // Leaves room for rounding, since the sine and cosine of a right angle are not exact in
    // floating point.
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
  // The points are (5, 5), (15, 5) and (5, 15) on the card: mirrored about x = 50, stage x 35 is
  // 15 on the card.
  assert.deepEqual([colour(stage, 45, 15), colour(stage, 35, 15), colour(stage, 45, 25)], [red, green, blue]);
  // Here the card's x runs down from 60 and its y to the left from 90, so (85, 75) is (15, 5) on
  // the card.
  assert.deepEqual([colour(stage, 85, 65), colour(stage, 85, 75), colour(stage, 75, 65)], [red, green, blue]);
});

test('how large something looks tells neither its light nor the place around it for a finger', () => {
  const { clip } = show({
    it: {
      layers: [
        { draw: [{ path: 'M0 0h90v90h-90z', fill: '#fff', opacity: 0.008 }] },
        { show: 'card', x: 50, y: 40 },
        { draw: [{ path: 'M30 20h60v60h-60z', fill: '#ffa', opacity: 0.5 }] },
      ],
    },
  });
  // Just the card, 20 by 20 at (50, 40). The faint square or the half-transparent one would have
  // widened the box had it counted.
  assert.deepEqual(inkOf([clip]), { left: 50, top: 40, right: 70, bottom: 60 });
});

test('opacity is kept as set; at 0 or less nothing is drawn or hit', () => {
  const { stage, clip } = show({ it: { layers: [{ draw: square() }] } });
  // `isHidden` takes in negative values as well as 0, while the property itself is not clamped.
  for (const opacity of [-0.08, 0]) {
    clip.opacity = opacity;
    assert.deepEqual(
      [clip.opacity, colour(stage, 5, 5), clip.touches(5, 5), stage.pick(5, 5)],
      [opacity, '', false, null],
    );
  }
  clip.opacity = 1.4;
  assert.deepEqual([clip.opacity, colour(stage, 5, 5)], [1.4, red]);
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
  // In an open container the target is the nameless shape inside, so its parent's name is noted.
  // "whole" answers for what it holds and is the target itself.
  clip.on('press', ({ target }) => heard.push(target.name || target.parent!.name));
  for (const [x, y] of [
    [5, 5],
    [45, 5],
    [5, 45],
    [30, 70],
    [95, 95],
  ] as const)
    stage.press(0, x, y);
  // Five presses, four reports: (95, 95) has no ink under it. At (5, 5) the closed box is passed
  // over in favour of the one below, and (30, 70) is (7.5, 17.5) in that box, which is scaled by
  // 4.
  assert.deepEqual(heard, ['below', 'faint', 'whole', 'below']);
  // Nobody sees what is so faint.
  assert.deepEqual([stage.namesAt(5, 5), stage.namesAt(45, 5)], [['box in it', 'box in it'], ['box in it']]);
});

test("a shape hit test looks at ink in the target's own space, whatever is closed, and not at hidden children", () => {
  const { clip } = show({
    it: { layers: [{ name: 'target', show: 'target', x: 50, y: 50, turn: 45, scale: 2 }] },
    target: { layers: [{ draw: square(10) }, { name: 'more', show: 'card', x: -20 }] },
  });
  const target = clip.part('target');
  target.open = false;
  // Undoing the turn and the scale, (50, 70) is about (7.1, 7.1), inside the square; (66, 52) is
  // about (6.4, −4.9), above it; (22, 50) is about (−9.9, 9.9), on the card to its left.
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
  stage.release(2, 18, 14);
  // Finger 2 slid 8 across and 4 down, about 9 points, and still taps. Finger 1 was never lifted,
  // so it stays among the fingers and has not clicked.
  assert.deepEqual([taps, [...stage.fingers]], [[2], [1]]);
});

test('a mask clips by its frame: an outline, everything, or nothing', () => {
  const { stage, run } = show({
    it: { layers: [{ show: 'card', mask: { 0: 'M0 0h5v20h-5z', 1: '', 2: null }, keys: { 2: {} } }] },
  });
  // Each turn runs one more tick, so the three readings belong to frames 0, 1 and 2 in that order.
  const seen = [0, 1, 2].map(() => {
    run(1);
    return [colour(stage, 2, 5), colour(stage, 8, 5)];
  });
  assert.deepEqual(seen, [
    [red, ''],
    ['', ''],
    [red, red],
  ]);
  assert.equal(stage.pick(2, 5), stage.children[0] && (stage.children[0] as Clip).children[0]);
});

test('a cached clip is drawn anew when something in it changes', () => {
  const { stage, clip, run } = show({
    it: { layers: [{ name: 'leaf', show: 'leaf', cached: true }] },
    leaf: {
      frames: 3,
      layers: [
        {
          draw: square(),
          keys: { 1: { draw: square(20, '#00f') } },
          mask: { 0: null, 1: 'M0 0h9v9h-9z', 2: 'M9 9h9v9h-9z' },
        },
      ],
    },
  });
  // Looked at before anything changes, so that there is an older picture which could wrongly be
  // shown again.
  assert.equal(colour(stage, 5, 5), red);
  run(2);
  assert.equal(colour(stage, 5, 5), blue);
  run(1);
  // From frame 1 to frame 2 the drawing stays blue and the mask alone changes; that has to renew
  // the picture, too.
  assert.deepEqual([colour(stage, 5, 5), colour(stage, 12, 12)], ['', blue]);
  run(1);
  const [shape] = clip.part('leaf').children;
  shape!.at(40, 0);
  assert.deepEqual([colour(stage, 5, 5), colour(stage, 45, 5)], ['', red]);
  // Moves where the shape is seen without touching its x and y, so a check of those alone would
  // miss it.
  shape!.awayY = 40;
  assert.deepEqual([colour(stage, 45, 5), colour(stage, 45, 45)], ['', red]);
  // Brings ink back under (5, 5) for the next check; `at` leaves `awayY` alone, so that is reset
  // separately.
  shape!.at(0, 0).awayY = 0;
  clip.part('leaf').brightness = -1;
  assert.equal(colour(stage, 5, 5), '0 0 0');
});

test('a skirt that is spread gets wider towards its hem, and stays as it is above its waist', () => {
  const { stage, clip } = show({
    it: { layers: [{ name: 'dress', show: 'dress', x: 50, flaresFrom: 10, flare: 1 }] },
    dress: { layers: [{ draw: square(20), x: -10 }] },
  });
  // Unspread, the dress reaches from 40 to 60. Both 37 and 62 lie outside that, so ink there at y
  // 18 comes from the flare, which doubles the width at the hem; y 5 is above the line at 10 and
  // stays bare.
  assert.deepEqual([colour(stage, 37, 5), colour(stage, 37, 18), colour(stage, 62, 18)], ['', red, red]);
  clip.part('dress').flare = 0;
  assert.equal(colour(stage, 37, 18), '');
});
