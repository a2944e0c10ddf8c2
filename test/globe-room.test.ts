// A child plays the room with the magic globe, and up into the sky. She tries everything that the globe offers.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Clip } from '../src/kit/clip.ts';
import type { Choice } from '../src/library/game.ts';
import { Player, type Where } from './player.ts';

/** Plays level 5 until the story waits for something, and lets the bubbles or the table come. */
function playUntil(wish: string, shown: string, label: string) {
  const player = new Player({ level: 5 });
  // Both conditions are needed: the story must be waiting for this wish, and the clip must have
  // reached the label at which its offers can be touched. The clip is looked up only once the wish
  // matches.
  player.finish(() => player.game.nextAction === wish && player.find(shown)!.label === label);
  return player;
}

test('Tivvy plays, is granted juice and clothes, mixes a perfume and dances up to her second crown', () => {
  const player = new Player({ level: 5 });
  // A tick on which the crown is not found is noted as undefined, so a single picture without it
  // spoils the comparison at the end.
  const onHerHead: (number | undefined)[] = [];
  player.clock.ticking(() => {
    if (player.game.currentBaby?.label !== 'end_laugh') return;
    player.stage.look();
    onHerHead.push(player.find('tivvy/baby10/secondCrown')?.frame);
  });
  const wishes = player.finish();
  // Only the first time that each wish comes up counts, so a, b, a, c becomes a, b, c. The first
  // five different wishes are then cut off, and the list below starts with the sixth.
  const inOrder = wishes.filter((wish, index) => wishes.indexOf(wish) === index).slice(5);
  assert.deepEqual(inOrder, [
    ...['h_DmusicPlayer', 'h_Dribbon', 'h_baby15', 'h_baby16', 'h_gestureMove', 'h_baby4'],
    ...['h_Djuice', 'h_Dtissue', 'clean_mouth', 'h_baby5', 'h_baby12', 'h_Ddress', 'h_baby17', 'h_Dstocking'],
    ...['h_hiFi', 'h_Dshoe', 'h_baby14', 'h_perfume', 'h_perfume1', 'h_Dspoon', 'h_Djar', 'h_Dperfume'],
    ...['h_baby6', 'h_baby13', 'h_baby7', 'h_baby8', 'a_zaveda2', 'a_zaveda1', 'h_baby9'],
    ...['h_DbubbleBottle', 'h_baby10', 'h_dropBubbleBottle', 'h_Dcrown'],
  ]);
  assert.deepEqual([player.game.levelUp !== null, player.playing], [true, ['SpeedBG_Frondisel']]);
  // The set folds equal frames into one. It equals [1] only if each laughing tick had the crown at
  // frame 1, and it would be empty, and fail, if she had never laughed.
  assert.deepEqual([...new Set(onHerHead)], [1], 'she laughs under her crown from the first picture on');
});

test('lifted, Tivvy kicks but does not shrink; her shadow lies below her, and none is left when she stands again', () => {
  const player = new Player({ level: 5 });
  const { game } = player;
  // Looked up afresh at each call, because the shadow comes and goes while she is lifted and put
  // down. The result is undefined while there is none.
  const shadow = () => game.currentStep!.children.find((child) => child instanceof Clip && child.symbol === 'SHADOW22');
  player.until('her wish', () => player.asking === 'tivvy');
  player.tap('baby1');
  player.wait(3);
  const heights: number[] = [];
  // At 24 ticks a second this watches her for two seconds, long enough to compare many pictures of
  // her kicking.
  for (let tick = 0; tick < 48; tick++) {
    player.ticks(1);
    const { top, bottom } = game.dragObject!.edges!;
    heights.push(bottom - top);
    // The shadow has to follow her sideways to within one unit. The stage's y grows downwards, so
    // a y greater than her bottom edge means that it lies below her.
    assert.ok(Math.abs(shadow()!.x - game.dragObject!.x) < 1 && shadow()!.y > bottom, `${shadow()!.y}, ${bottom}`);
  }
  // Her height may vary by less than 2 over all the ticks: 150 to 151.5 passes, 150 to 153 does
  // not.
  assert.ok(Math.max(...heights) - Math.min(...heights) < 2, `${heights}`);
  player.finish(() => !game.dragObject);
  // The shadow is looked for one tick after she has been let go, not at the very moment.
  player.ticks(1);
  assert.equal(shadow(), undefined);
});

test('every juice, dress, stocking and shoe can be chosen, and what she wore before is back in its bubble', () => {
  const player = new Player({ level: 5 });
  const { game } = player;
  // By wish: what is chosen, the numbers on offer, and the part of a bubble whose visibility tells
  // whether the thing is still in it. An entry is deleted when its turn comes, so an empty table
  // at the end proves that each wish was tried.
  const offers: Record<string, [kind: Choice, numbers: number[], inside: string]> = {
    h_Ddress: ['Dress', [2, 3, 4, 5, 6, 7, 8, 9], 'Dress'],
    h_Dstocking: ['Stocking', [2, 3, 4, 5, 6, 7, 8, 9], 'Stocking11'],
    h_Dshoe: ['Shoe', [2, 3, 4, 5, 6, 7, 8, 9], 'Shoe12'],
  };
  const juices = [1, 2, 3, 4, 5, 6];
  const stains = new Set<string>();
  player.finish(() => {
    // The set keeps the order in which the stains first appeared, so the joined text at the end
    // checks their order as well as their number.
    if (game.nextAction === 'clean_mouth') stains.add(player.find('tivvy/messy_baby/dirt/juice')!.label);
    // The number stands twice in a bubble's name, so juice 3 is looked for as Juice33. While that
    // bubble cannot be seen, nothing is touched and a later call tries again.
    if (game.nextAction === 'h_Djuice' && juices.length && player.sees(`juiceLight/Juice${juices[0]}${juices[0]}`)) {
      const juice = juices.shift()!;
      player.tap(`juiceLight/Juice${juice}${juice}`);
      player.tap('tivvy');
      assert.equal(game.currentJuice, `Juice${juice}`);
    } else if (game.nextAction === 'h_Djuice' && !juices.length) {
      // Nothing is left that she could be brought, and she may be touched all the same.
      player.tap('tivvy');
    }
    // A wish without an entry gives an empty list, which leaves all three undefined and ends the
    // call on the next line.
    const [kind, numbers, inside] = offers[game.nextAction] ?? [];
    if (!kind || !numbers) return;
    const bubbles = `${kind.toLowerCase()}Light`;
    // The bubbles are still moving until they reach this label. Leaving before the entry is
    // deleted lets a later call try the same wish again.
    if (player.find(bubbles)!.label !== `stop${kind}1`) return;
    delete offers[game.nextAction];
    const isThere = (number: number) =>
      player.find(`${bubbles}/${kind}${number}/bubble1/bubble2`)!.part(inside!).visible;
    // Each choice must push out the one before. After number 3 is put on, number 2 is visible in
    // its bubble again and 3 is the only one missing, so the filter gives [3].
    for (const number of numbers) {
      player.tap(`${bubbles}/${kind}${number}`);
      player.tap('tivvy');
      assert.equal(game[`current${kind}`], `${kind}${number}`);
      assert.deepEqual(
        numbers.filter((other) => !isThere(other)),
        [number],
      );
    }
  });
  assert.deepEqual(offers, {});
  assert.deepEqual(juices, []);
  assert.equal([...stains].join(' '), 'Juice1 Juice2 Juice3 Juice4 Juice5 Juice6');
});

test('the globe shines when she wears something new, and an empty bubble offers nothing', () => {
  const player = playUntil('h_Ddress', 'dressLight', 'stopDress1');
  const shines = () => player.find('magicGlobe')!.frame === 1;
  assert.ok(!shines());
  // The spot is taken while the dress is still in its bubble, and the same spot is touched again
  // once the bubble is empty.
  const bubble = player.spot('dressLight/Dress3')!;
  player.drag(bubble, 'tivvy');
  assert.ok(shines());
  player.tap(bubble);
  // The touch on the empty bubble puts nothing into the hand and does not end the shining; the
  // touch on a full one below does.
  assert.deepEqual([player.game.dragObject, shines()], [null, true]);
  player.tap('dressLight/Dress5');
  assert.ok(!shines());
});

test('all that the globe offers stays until the ball itself is touched, however far it shines', () => {
  const player = new Player({ level: 5 });
  const { game } = player;
  const herFeet: Where[] = [
    [392, 318],
    [404, 326],
    [416, 318],
  ];
  const calledBack: string[] = [];
  player.finish(() => {
    const wish = game.nextAction;
    // Only a shining globe can be called back, and each wish is tried once. Without the second
    // condition the same wish would be called back each time it returned, and the level would not
    // get on.
    if (player.find('magicGlobe')!.frame === 0 || calledBack.includes(wish)) return;
    // These places lie around the ball or on other things in the room. The wish is compared after
    // each touch, so a failure names the place that took it for the globe.
    for (const place of [...herFeet, 'tissue', 'ribbon', 'candle']) {
      player.tap(place);
      assert.equal(game.nextAction, wish, `after a touch on ${place}`);
    }
    // High up on the ball, right below her feet.
    player.tap([400, 350]);
    assert.notEqual(game.nextAction, wish);
    calledBack.push(wish);
  });
  // The order counts too, and a wish at which the globe never shone would be absent here.
  assert.deepEqual(calledBack, ['h_Djuice', 'h_Ddress', 'h_Dstocking', 'h_Dshoe']);
});

test('a bottle that the recipe does not show only clinks', () => {
  const player = playUntil('h_perfume1', 'perfumeMaking', 'mixPerfume');
  // The hint's frame decides which bottle is the wrong one for this play, so the test does not
  // depend on one particular recipe.
  const wrong = player.find('perfumeMaking/hint/hintP1')!.frame === 0 ? 'perfume1' : 'perfume2';
  player.tap(`perfumeMaking/p1/${wrong}`);
  // The sound must have been heard exactly once, and the bottle must not have come along with the
  // hand.
  assert.deepEqual([player.heard('WrongObj_Frondisel'), player.game.dragObject], [1, null]);
  player.tap('perfumeMaking/p1/perfume3');
  assert.ok(player.game.dragObject);
});
