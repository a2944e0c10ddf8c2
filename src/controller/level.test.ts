// The machinery that all scenes share, tried on a nursery of four things.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Point } from '../../test/eyes.ts';
import { Player } from '../../test/player.ts';
import type { Clip } from '../kit/clip.ts';
import type { Layer } from '../kit/plan.ts';
import { clip } from '../library/symbols.ts';
import type { Scene } from './story.ts';

/**
 * Centred on its own origin, so a clip placed at x, y reaches half its size to each side: a square
 * of 40 placed at 100, 400 covers 80 to 120 across and 380 to 420 down. The coordinates that the
 * tests touch are reckoned from this.
 */
const square = (size: number, fill = '#c59'): Layer => ({
  draw: [{ path: `M${-size / 2} ${-size / 2}h${size}v${size}h${-size}z`, fill }],
});
/**
 * Without this stop on the first frame a clip would play on by itself, and a frame or label read
 * by a test would no longer tell what the story had sent.
 */
const rests = { 0: (me: { stop(): void }) => me.stop() };

clip('nurseryTivvy', {
  labels: { normal: 0, watch: 1, tense: 2, sob: 3, play: 4, normal_ball: 5, tense_ball: 6, sob_ball: 7 },
  layers: [square(100)],
  scripts: rests,
});
clip('nurseryThing', { frames: 2, layers: [square(40)], scripts: rests });
clip('nurseryWishes', { labels: { h_ball: 0, h_tivvy: 1 }, layers: [square(30)], scripts: rests });
// It rests closed on frame 0. Frame 9 is the open one, and a row with a wish does not hold before
// that frame has been reached.
clip('nurseryBubble', {
  labels: { canAct: 9 },
  layers: [{ name: 'hint', show: 'nurseryWishes', y: -100 }],
  scripts: {
    ...rests,
    9: (me, game) => {
      me.stop();
      // Level.called() reads the letter after actHint, here H, and tells the hints that this
      // bubble is open. Without the call no wish could be answered.
      game.actHintH_step1();
    },
  },
});
// The arrow stands at 300, 420, so its zones lie at x 360, 420, 480 and 540. Each is 40 wide, with
// gaps of 20 between them.
clip('nurseryArrow', {
  layers: [1, 2, 3, 4].map((zone) => ({ name: `hit${zone}`, show: 'nurseryThing', x: zone * 60 })),
});
// Story rows find their clips by these names. At scale 1 Tivvy covers 350 to 450 across and 190 to
// 290 down, the ball is around 100, 400 and the lamp around 700, 100.
clip('Nursery', {
  layers: [
    { name: 'hintH', show: 'nurseryBubble', x: 400, y: 200 },
    { name: 'dragObj', show: 'nurseryThing', x: 900 },
    { name: 'arrow', show: 'nurseryArrow', x: 300, y: 420 },
    { name: 'baby1', show: 'nurseryTivvy', x: 400, y: 240 },
    { name: 'ball', show: 'nurseryThing', x: 100, y: 400 },
    { name: 'lamp', show: 'nurseryThing', x: 700, y: 100 },
    square(2000, '#cde'),
  ],
});

/**
 * A level's `next` chooses where in the story a test begins, since a row with a wish or a `when`
 * holds only while that matches game.nextAction. Level 2 goes from h_ball to light to h_tivvy;
 * level 3 starts at light.
 */
const nursery = (): Scene => ({
  symbol: 'Nursery',
  hidden: ['arrow'],
  levels: {
    2: { next: 'h_ball', cast: { tivvy: 'baby1' }, asks: 'tivvy' },
    3: { next: 'light', cast: { tivvy: 'baby1' }, later: { ticks: 24, send: { lamp: 1 } } },
    4: { next: 'stroke', show: 'arrow' },
    5: {
      next: 'light',
      later: { ticks: 5, ends: true },
      // Together with the `later` above, two endings fall due on the same tick, so stopping the
      // level's clock after the first would not hold back the second.
      also: (level) => level.happen({ later: { ticks: 5, ends: true } }),
    },
    6: { next: 'tidy', cast: { tivvy: 'baby1' } },
    7: { next: 'wipe', cast: { tivvy: 'baby1' } },
    8: { next: 'stroke', cast: { tivvy: 'baby1' } },
  },
  story: [
    { wish: 'h_ball', carry: 'ball', to: 'tivvy', next: 'light', send: { tivvy: 'play' } },
    { when: 'light', tap: 'lamp', next: 'h_tivvy', back: 'ball', send: { lamp: 1 }, asks: 'tivvy' },
    { when: 'stroke', swipe: 'arrow', next: 'light' },
    { when: 'stroke', rub: 'baby1', far: 200, next: 'light' },
    { after: 'isHappy', while: { tivvy: 'play' }, sound: 'Hurray_Frondisel' },
    {
      when: 'tidy',
      carry: ['ball', 'lamp'],
      to: 'tivvy',
      each: { send: { tivvy: 'play' }, until: 'gamePlayed' },
      next: 'light',
    },
    { when: 'tidy', quiet: 40, send: { tivvy: 'watch' } },
    { when: 'wipe', carry: 'ball', rub: ['tivvy', 'lamp'], far: 30, next: 'light' },
    { tap: 'baby1', if: ({ number }) => number === 2, sound: 'Hurray_Frondisel' },
  ],
});

/** From the moment at which the scene takes touches. */
function play(level: number) {
  const player = new Player({ level, scenes: [nursery] });
  player.ticks(9);
  return player;
}

/** Where what she holds is seen. */
const place = ({ game }: Player) =>
  game.dragObject!.visible && [game.dragObject!.x, game.dragObject!.y].map(Math.round);

/** Waits until Tivvy's bubble stands open. */
function asked(player: Player) {
  // How many ticks this takes is left open, so tests that count ticks begin counting after it.
  player.until('her wish', () => player.find('hintH')!.label === 'canAct');
}

test('a wish counts once its bubble is open; one touch picks a thing up, the next puts it down', () => {
  const player = play(2);
  const { game } = player;
  player.tap('ball');
  // The bubble is still closed, so holds() refuses the row, and the touch finds nothing to take.
  assert.equal(game.dragObject, null);
  asked(player);
  player.tap('ball');
  assert.deepEqual([!!game.dragObject, player.sees('ball')], [true, true]);
  player.tap([50, 250]);
  player.ticks(12);
  // A carried thing hangs 38 above the finger: 250 - 38 = 212. That is far from Tivvy, so the wish
  // stands.
  assert.deepEqual([game.nextAction, place(player), player.sees('ball')], ['h_ball', [50, 212], false]);
  player.tap('tivvy');
  assert.deepEqual([game.nextAction, game.dragObject, game.currentBaby!.label], ['light', null, 'play']);
  // answer() closes the hints for a row that has a wish or a `when`, which sends the bubble back
  // to its first frame.
  assert.equal(player.find('hintH')!.frame, 0);
});

test('a touch beside a thing means it, a touch far from it does not', () => {
  for (const [beside, taken] of [
    [0, true],
    [20, true],
    [40, false],
  ] as const) {
    // The ball's right edge is at 120, so the touches fall on the edge, 20 outside it and 40
    // outside it.
    const player = play(2);
    asked(player);
    player.tap([100 + 20 + beside, 400]);
    assert.equal(player.game.dragObject !== null, taken, `${beside} beside it`);
  }
});

test('a second finger that rests on the glass disturbs nothing', () => {
  const player = play(2);
  asked(player);
  player.stage.press(7, 780, 20);
  player.tap('ball', 8);
  // The resting finger trembles by one point before and after finger 9 leads the ball. If it were
  // taken for the leading one, the ball would hang near 780 instead of 210.
  player.stage.move(7, 781, 21);
  player.stage.press(9, 200, 100);
  player.stage.move(9, 210, 100);
  player.stage.move(7, 780, 20);
  player.ticks(12);
  assert.deepEqual(place(player), [210, 62]);
  player.stage.release(9, 210, 100);
  player.tap('tivvy', 10);
  assert.equal(player.game.nextAction, 'light');
});

test('whoever waits looks around, grows tense and sobs, and takes heart as soon as somebody begins to help', () => {
  const player = play(2);
  const { game } = player;
  asked(player);
  const moods = Array.from({ length: 5 }, () => {
    player.ticks(150);
    return game.currentBaby!.label;
  });
  // After a sob comes tense again, so from the second mood on the two take turns.
  assert.deepEqual(moods, ['watch', 'tense', 'sob', 'tense', 'sob']);
  assert.deepEqual(player.playing, ['SobSound_Frondisel']);
  // The last five sounds belong to the five moods in order, so the sobs are at 2 and 4.
  const loud = player.sounds.slice(-5).map(({ volume }) => volume);
  assert.ok(loud[0] === 1 && loud[4]! < loud[2]!, `each sob is softer: ${loud}`);
  player.tap('ball');
  assert.deepEqual([player.playing, game.currentBaby!.label], [[], 'normal'], 'somebody begins to help');
  player.tap('tivvy');
  // More than two rounds of 150 ticks: a patience that still counted would have changed her label
  // by now.
  player.ticks(400);
  assert.deepEqual([player.playing, game.currentBaby!.label], [[], 'play']);
});

test('with something in her hands she has moods of her own', () => {
  const player = play(2);
  asked(player);
  // The moods follow from the label she stands at: from normal_ball she goes straight to
  // tense_ball, without a watch in between.
  player.game.currentBaby!.stopAt('normal_ball');
  const moods = Array.from({ length: 4 }, () => {
    player.ticks(151);
    return player.game.currentBaby!.label;
  });
  assert.deepEqual(moods, ['tense_ball', 'sob_ball', 'tense_ball', 'sob_ball']);
});

test('what comes later waits for a pause to end, and does not come when the story has moved on', () => {
  const player = play(3);
  const lamp = player.find('lamp')!;
  // The lamp is due after 24 ticks. The 9 of play() and these 12 make at most 21; the 100 in the
  // pause must not count, and the last 12 reach it.
  player.ticks(12);
  player.game.callPause();
  player.ticks(100);
  assert.equal(lamp.frame, 0);
  player.game.callUnpause();
  player.ticks(12);
  assert.equal(lamp.frame, 1);

  const faster = play(3);
  faster.tap('lamp');
  // The tap has itself sent the lamp to frame 1. Put back to 0, it can show whether the delayed
  // send still comes.
  faster.find('lamp')!.stopAt(0);
  faster.ticks(50);
  assert.equal(faster.find('lamp')!.frame, 0);
});

test('a swipe is any stroke over the arrow, whichever way it leads', () => {
  const arrow = play(4);
  const [tail, head] = [arrow.spot('arrow/hit1')!, arrow.spot('arrow/hit4')!];
  const y = tail[1];
  for (const [how, swiped, ...way] of [
    ['from tail to head', true, tail, head],
    ['from the middle', true, [(tail[0] + head[0]) / 2, y + 20], [head[0], y]],
    ['from the head, and past it', true, head, [head[0] + 100, y + 15]],
    ['against it', true, head, tail],
    ['across it', true, [tail[0] + 50, y - 50], [tail[0] + 50, y + 50]],
    ['a bit', false, tail, [tail[0] + 50, y]],
    ['far from it', false, [tail[0], y - 150], [head[0], y - 150]],
  ] as [string, boolean, ...Point[]][]) {
    for (const quick of [true, false]) {
      const player = play(4);
      if (quick) {
        // One jump with no points between and no release: the stroke has to be judged by the line
        // it draws, and it counts while the finger is still down.
        player.stage.press(0, ...way[0]!);
        player.stage.move(0, ...way[1]!);
      } else player.swipe(...way);
      assert.deepEqual([player.game.nextAction === 'light', player.sees('arrow')], [swiped, !swiped], how);
    }
  }
});

test('short strokes over the arrow add up, taps do not', () => {
  for (const [how, far, swiped] of [
    ['strokes', 25, true],
    ['taps that slip a little', 7, false],
  ] as const) {
    const player = play(4);
    const [x, y] = player.spot('arrow/hit2')!;
    // Four strokes of 25 make 100, as long as the stroke across the arrow above. Four slips of 7
    // make 28.
    for (let time = 0; time < 4; time++) player.swipe([x, y], [x - far, y]);
    assert.equal(player.game.nextAction === 'light', swiped, how);
  }
});

test('touched, a thing lies where it lay, a little nearer; led on, it grows out of its place and hangs above the finger', () => {
  const player = play(2);
  const { stage, game } = player;
  asked(player);
  const widths = () => {
    const { left, right } = (game.dragObject!.visible ? game.dragObject! : player.find('ball')!).edges!;
    return Math.round(right - left);
  };
  const led = (far: number) => {
    stage.move(0, 110 + far, 395);
    player.ticks(12);
    return [player.sees('ball'), place(player), widths()];
  };
  // The place it is bound for now shows it twice as large, so the ball's 40 should grow to 80 on
  // the way.
  game.currentStep!.part('dragObj').scale = 2;
  stage.press(0, 110, 395);
  // Still in its place, it is drawn at 1.1 of its size: 40 becomes 44.
  assert.deepEqual(led(9), [true, false, 44]);
  // Halfway between lying and hanging. The ball lies at 100, 400 and would hang at 145, 357, so it
  // is at 122.5, 378.5, rounded up; its width is halfway from 44 to 80.
  assert.deepEqual(led(35), [false, [123, 379], 62]);
  assert.deepEqual(led(60), [false, [170, 357], 80]);
  stage.move(0, 170, 50);
  // 38 above the finger would be 12, but half of its 80 is 40, so it stops with its upper edge at
  // 0.
  assert.deepEqual(place(player), [170, 40], 'it is not cut off at the upper edge');
});

test('what is let go on the way glides back, is still held, and the next touch puts it down', () => {
  const player = play(2);
  asked(player);
  player.drag('ball', [250, 100]);
  player.ticks(10);
  assert.deepEqual(place(player), [250, 62]);
  // Touched in the air, it stays there for another while.
  player.tap([255, 70]);
  player.ticks(19);
  assert.deepEqual(place(player), [250, 62]);
  player.ticks(20);
  assert.deepEqual([place(player), player.sees('ball')], [false, true]);
  player.tap('tivvy');
  // Back in its place it still counts as held, so one touch on Tivvy is enough to bring it.
  assert.deepEqual([player.game.nextAction, player.sees('ball')], ['light', false]);
});

test('a thing is brought as soon as it or the finger is there, but not by a touch that slips', () => {
  for (const [far, to, brought] of [
    [25, 'a touch that slips', false],
    [50, 'the thing', true],
  ] as const) {
    const player = play(2);
    player.find('ball')!.at(400, 330);
    asked(player);
    player.stage.press(0, 400, 335);
    // Tivvy's lower edge is at 290. A slip of 25 ends at 310, just short of her; a move of 50 ends
    // at 285, inside her.
    player.stage.move(0, 400, 335 - far);
    player.ticks(8);
    player.stage.release(0, 400, 335 - far);
    assert.equal(player.game.nextAction === 'light', brought, to);
  }
});

test('what flies past her to a finger on her other side is not hers', () => {
  // Let go at different moments of the flight from 100 to 700, which crosses her at 400. Passing
  // over her must not count as arriving.
  for (const ticks of [1, 2, 3, 4]) {
    const player = play(2);
    player.find('ball')!.at(100, 240);
    asked(player);
    player.tap('ball');
    player.stage.press(0, 700, 300);
    player.ticks(ticks);
    player.stage.release(0, 700, 300);
    assert.equal(player.game.nextAction, 'h_ball', `after ${ticks} ticks`);
  }
});

test('what Tivvy has used leaves her hands and flies to its place', () => {
  const player = play(2);
  asked(player);
  player.drag('ball', 'tivvy');
  assert.equal(player.sees('ball'), false);
  player.tap('lamp');
  const { x } = player.find('ball')!;
  // It sets out from Tivvy at 400 towards 100, so an x above 200 shows that it flies and does not
  // leap.
  assert.ok(x > 200, `it is soon at ${x}`);
  player.ticks(12);
  assert.deepEqual([player.spot('ball'), player.find('ball')!.scaleX], [[100, 400], 1]);
});

test('a touch on the bubble takes what it shows', () => {
  const player = play(2);
  asked(player);
  player.tap('hintH');
  assert.equal(player.game.dragObject?.label, player.find('dragObj')!.label);
});

for (const [view, scale] of [
  ['as wide as the scene', 1],
  ['closer', 1.25],
] as const) {
  test(`in a view ${view}, whoever hesitates is shown by a hand what to touch, and then where to bring it`, () => {
    const player = play(2);
    const scene = player.game.currentStep!;
    scene.at(0, 0, scale);
    asked(player);
    const tip = () => {
      // The hand is a child of the scene, so its place has to be turned into stage points before
      // touches() can compare it in the closer view.
      const hand = scene.children.find((child) => (child as Clip).symbol === 'handCursor123');
      return hand && scene.toStage(hand.x, hand.y);
    };
    for (let touch = 0; touch < 3; touch++) {
      player.ticks(45);
      assert.equal(tip(), undefined);
      player.tap([50, 50]);
    }
    // 45 ticks were too few before each touch in vain, and now 30 are enough: such touches shorten
    // the wait.
    player.ticks(30);
    const { x, y } = tip()!;
    assert.ok(player.find('ball')!.touches(x, y), 'touches in vain bring it sooner');
    player.tap([x, y]);
    player.ticks(10);
    const to = tip()!;
    assert.ok(player.find('baby1')!.touches(to.x, to.y));
  });
}

test('whatever else is touched twinkles for a moment, on the title and in a closer view, too', () => {
  const close = play(2);
  // The stars must still appear under the finger: stage point 50, 50 is 100, 73.3 in this scene,
  // since (50 + 100) / 1.5 = 100.
  close.game.currentStep!.at(-100, -60, 1.5);
  for (const player of [new Player(), play(2), close]) {
    const stars = () =>
      player.game.root.children
        .flatMap((screen) => (screen as Clip).children)
        .filter((child) => (child as Clip).symbol === 'twinkle')
        .map((child) => child.toStage());
    player.tap([50, 50]);
    assert.deepEqual(stars(), [{ x: 50, y: 50 }]);
    player.ticks(20);
    assert.deepEqual(stars(), []);
  }
});

test('two touches on the same spot bring nothing, wherever it lies', () => {
  const player = play(2);
  // The ball lies right on Tivvy, so the touch that takes it and the one that could bring it fall
  // on the same spot. 35 points further down is still on her, and counts.
  player.find('ball')!.at(400, 240);
  asked(player);
  player.tap('ball');
  player.tap([400, 240]);
  assert.ok(player.game.dragObject);
  player.tap([400, 275]);
  assert.equal(player.game.nextAction, 'light');
});

test('how far a finger rubs is what counts, however often a phone tells where it is', () => {
  for (const reports of [1, 20]) {
    const player = play(8);
    const rubs = (times: number) => {
      for (let move = 1; move <= times * reports; move++) {
        // Runs from 0 to 1 and back, so the finger goes between 400 and 420, and each time is 20
        // points long, told in one move or in twenty.
        const part = (move / reports) % 2;
        player.stage.move(0, 400 + 20 * (part > 1 ? 2 - part : part), 240);
      }
    };
    player.stage.press(0, 400, 240);
    // 8 times 20 is 160, short of the 200 that the row wants; 3 more make 220. An even number ends
    // at 400, where the next call begins.
    rubs(8);
    assert.equal(player.game.nextAction, 'stroke');
    rubs(3);
    assert.equal(player.game.nextAction, 'light', `${reports} reports`);
  }
});

test('a flag that a clip raises is taken up at once; calls that no scene answers do nothing', () => {
  const player = play(2);
  // The row for isHappy holds only while Tivvy stands at play.
  player.game.currentBaby!.stopAt('play');
  player.game.isHappy = true;
  player.ticks(1);
  assert.deepEqual([player.heard('Hurray_Frondisel'), player.game.isHappy], [1, false]);
  // No row comes after these calls, so it is enough that neither throws.
  player.game.gaveHighFive();
  player.game.tivvyLanded();
});

test('a level ends once, whatever else was about to happen', () => {
  const player = play(5);
  player.ticks(10);
  assert.equal(player.game.root.children.length, 2);
});

test('no count is left over from the level before', () => {
  const player = play(2);
  // A flag left standing would be taken up by the new level's first tick as if one of its own
  // clips had raised it.
  Object.assign(player.game, { loopCntH: 3, loopCntL: 1, busy: true, isHappy: true });
  player.game.startGame();
  const { loopCntH, loopCntL, busy, isHappy } = player.game;
  assert.deepEqual([loopCntH, loopCntL, busy, isHappy], [0, 0, false, false]);
});

test('all of several things are wanted, and each has to arrive before the next can be taken', () => {
  const player = play(6);
  const { game } = player;
  player.drag('ball', 'tivvy');
  player.tap('lamp');
  // The ball's `until` closes the level to touches until gamePlayed is called.
  assert.equal(game.dragObject, null);
  game.gamePlayed();
  assert.equal(game.nextAction, 'tidy');
  player.drag('lamp', 'tivvy');
  // All has been brought, but the story's step is kept back until the last thing has arrived too.
  assert.equal(game.nextAction, 'tidy');
  game.gamePlayed();
  assert.equal(game.nextAction, 'light');
});

test('whoever touches another thing has changed her mind, and the first one is back', () => {
  const player = play(6);
  player.tap('ball');
  player.tap([250, 300]);
  player.ticks(12);
  assert.equal(player.sees('ball'), false);
  player.tap('lamp');
  assert.deepEqual([player.sees('ball'), player.find('ball')!.nearer, player.find('lamp')!.nearer], [true, 1, 1.1]);
});

test('a quiet moment begins anew with each touch and never comes while something is carried', () => {
  const player = play(6);
  const mood = () => player.game.currentBaby!.label;
  // 25 and the 30 after the touch would together exceed the row's 40, so this shows that the touch
  // starts the count again.
  player.ticks(25);
  player.tap([20, 20]);
  player.ticks(30);
  assert.equal(mood(), 'normal');
  player.ticks(20);
  assert.equal(mood(), 'watch');
  player.game.currentBaby!.stopAt('normal');
  player.tap('ball');
  player.ticks(100);
  assert.equal(mood(), 'normal');
});

test('each place needs its own rubbing, and what is rubbed with goes back', () => {
  const player = play(7);
  player.tap('ball');
  player.swipe('tivvy', [420, 260], [400, 240], [420, 260]);
  // Tivvy alone has had more than her 30 points, yet the lamp still lacks its own.
  assert.equal(player.game.nextAction, 'wipe');
  player.swipe('lamp', [705, 105], [695, 95], [705, 105], [695, 95]);
  assert.deepEqual([player.game.nextAction, player.sees('ball')], ['light', true]);
});

test('whoever rubs one place over and over is done with the others, too', () => {
  const player = play(7);
  player.tap('ball');
  // Far more than the 30 points wanted: so much rubbing in one place makes up for the lamp, which
  // is not touched at all.
  player.rub('tivvy', 30);
  assert.equal(player.game.nextAction, 'light');
});

test('one hand holds the brush, and the other one may stroke', () => {
  const player = play(7);
  player.stage.press(7, ...player.spot('ball')!);
  player.stage.move(7, 60, 300);
  player.rub('tivvy', 6);
  // The holding finger stirs between the two rubs; that must neither drop the ball nor lose what
  // Tivvy has already been given.
  player.stage.move(7, 61, 301);
  player.rub('lamp');
  assert.equal(player.game.nextAction, 'light');
});

test('a touch that nobody waits for is answered, and the wish stays', () => {
  const player = play(2);
  asked(player);
  player.tap('baby1');
  // The row for baby1 has neither a wish nor a `when`, so answer() leaves the bubble open.
  assert.deepEqual([player.heard('Hurray_Frondisel'), player.find('hintH')!.label], [1, 'canAct']);
});
