// A child in the dressing room: she tries everything on, paints Tivvy's face, and finds her way out.
import assert from 'node:assert/strict';
import test from 'node:test';
import { makeUpPlaces } from '../src/controller/scenes/make-up-places.ts';
import type { Area } from '../src/controller/story.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Choice } from '../src/library/game.ts';
import { Player } from './player.ts';

/**
 * Options 1 to 3 belong to the right panel and 4 to 6 to the left, so option 4 of Hair is sought
 * at leftHUD/mc/option4_Hair.
 */
const panel = (number: number) => (number < 4 ? 'rightHUD' : 'leftHUD');
const option = (kind: string, number: number) => `${panel(number)}/mc/option${number}_${kind}`;

test('every jewel and every hair style can be tried on, and the one before it is back in its panel', () => {
  const player = new Player({ level: 8 });
  const { game } = player;
  player.ticks(60);
  for (const kind of ['EarRing', 'Necklace', 'Hair', 'HairBow', 'HairRubber'] satisfies Choice[]) {
    player.until(kind, () => player.sees(`flowers/${kind}`));
    player.ticks(20);
    player.tap(`flowers/${kind}`);
    player.ticks(10);
    for (let number = 1; number <= 6; number++) {
      player.tap(option(kind, number));
      player.tap('tivvy/hit');
      // Hair styles count one further than their options: option1_Hair gives her Hair2 and
      // option6_Hair gives Hair7, while option3_Necklace gives Necklace3.
      assert.equal(game[`current${kind}`], `${kind}${kind === 'Hair' ? number + 1 : number}`);
      assert.equal(player.find(option(kind, number))!.visible, false);
      if (number > 1) assert.ok(player.find(option(kind, number - 1))!.visible, `${kind}${number - 1} is gone`);
    }
  }
  player.finish();
});

const mirror = 'MirrorMC/mirror1/mirror11';
const brings: Record<string, (player: Player) => void> = {
  'two touches': (player) => {
    player.tap(mirror);
    player.ticks(8);
    player.tap('tivvy/hit');
  },
  'a drag': (player) => player.drag(mirror, [400, 300]),
};
for (const [way, bring] of Object.entries(brings)) {
  test(`brought by ${way}, the hand mirror is always in one place, and Tivvy puts it back on its plate herself`, () => {
    const player = new Player({ level: 8 });
    player.finish(() => player.find('hand1')!.label === 'pick_mirror');
    player.ticks(10);
    const places: string[] = [];
    // Infinity fails the last check below, should the mirror never be seen to leave her hand.
    let away = Number.POSITIVE_INFINITY;
    // The watch is set up before the mirror is brought, so that its whole way is followed.
    player.clock.ticking(() => {
      if (!player.sees('MirrorMC/mirror1')) return;
      const hand = player.game.innerBaby!.children.find(({ role }) => role === 'leftHand') as Clip;
      // This holds for an x between 0 and 800: a Dmirror at 790 is 390 from the middle and counts,
      // one at -50 is 450 away and does not.
      const isLed = player.sees('Dmirror') && Math.abs(player.find('Dmirror')!.x - 400) < 400;
      // The hand stops counting on the last frame of its clip. With 10 frames, 0 to 8 count and 9
      // does not, and by then another place has to show the mirror, or the tick has none.
      const isThere = {
        finger: isLed,
        hand: hand.symbol === 'handWithMirror' && hand.frame < hand.plan.frames - 1,
        // As it comes out, its picture there turns into the one on the finger.
        plate: player.sees(mirror) && !isLed,
      };
      const now = Object.entries(isThere).flatMap(([place, is]) => (is ? place : []));
      assert.equal(now.length, 1, `it is seen in ${now.join(' and ') || 'no place'}, after ${places}`);
      if (now[0] === places.at(-1)) return;
      // Measured on the first tick in which the mirror has left her hand: how far to the side its
      // picture on the plate is from the hand.
      if (places.at(-1) === 'hand') away = Math.abs(player.find(mirror)!.toStage().x - hand.toStage().x);
      places.push(now[0]!);
    });
    bring(player);
    player.finish();
    assert.deepEqual(places.slice(-2), ['hand', 'plate']);
    assert.ok(away < 60, `it comes from ${away} points beside her hand`);
  });
}

type Cosmetic = keyof typeof makeUpPlaces;

/** Opens a kind of make-up and takes one of its shades. */
function takes(player: Player, kind: Cosmetic, shade: number) {
  // The flower's number is the place of its kind among the keys of makeUpPlaces, counted from 1,
  // so their order matters. The first kind has flower1, and flower11 is touched before it if that
  // is still on its first frame.
  const flower = Object.keys(makeUpPlaces).indexOf(kind) + 1;
  if (player.find(`flowers/flower${flower}1`)!.frame === 0) player.tap(`flowers/flower${flower}1`);
  player.tap(`flowers/flower${flower}`);
  player.ticks(10);
  player.tap(option(kind, shade));
}

/** The tip of the tool passes a place on the stage from its left to its right, one step a tick. */
function strokes(player: Player, { x, y }: Pick<Area, 'x' | 'y'>, steps: number) {
  const { dragObject } = player.game;
  player.stage.move(0, 400, 300);
  // The finger need not be at the tip, so its distance from there is added to the points pressed.
  // With the finger at 400 and the tool at 380, pressing at x[0] + 20 puts the tip at x[0]. A tool
  // has to be in hand, or this throws.
  const [right, down] = [400 - dragObject!.x, 300 - dragObject!.y];
  const middle = (y[0] + y[1]) / 2 + down;
  player.stage.press(0, x[0] + right, middle);
  // From 340 to 400 in 8 steps, the tip goes 7.5 points a tick. The tick comes before the move, so
  // that the point pressed first gets its tick too; the end point gets one after the release.
  for (let step = 1; step <= steps; step++) {
    player.ticks(1);
    player.stage.move(0, x[0] + ((x[1] - x[0]) * step) / steps + right, middle);
  }
  player.stage.release(0, x[1] + right, middle);
  player.ticks(1);
}

test('make-up appears under the tip of its tool, one short stroke does for each eye, and a smear does no harm', () => {
  const player = new Player({ level: 10 });
  player.ticks(30);
  takes(player, 'Mascara', 2);
  const [rightEye, leftEye] = makeUpPlaces.Mascara;
  // Follows the names in part from her body down to the clip that takes the colour. Its mask tells
  // how much shows: '' nothing, null the whole, and other text a piece of it.
  const colours = () =>
    [rightEye, leftEye].map(({ part }) => part.reduce((clip, name) => clip.part(name), player.game.innerBaby!).mask);

  strokes(player, { x: [340, 400], y: [330, 340] }, 8);
  assert.deepEqual(colours(), ['', ''], 'her cheek is no eye');
  const [from, to] = rightEye.x;
  strokes(player, { ...rightEye, x: [from, from + 8] }, 1);
  const [begun, other] = colours();
  assert.ok(begun, 'some of it shows');
  assert.equal(other, '');
  // Half of the eye's width has to be enough to finish it, though this stroke stops in the middle.
  strokes(player, { ...rightEye, x: [from, (from + to) / 2] }, 4);
  assert.deepEqual(colours(), [null, ''], 'one is done, the other waits');
  assert.ok(player.game.dragObject);
  strokes(player, leftEye, 8);
  assert.equal(player.game.currentMascara, 'Mascara2');
  assert.equal(player.game.dragObject, null);
});

test('whoever rubs right on an eye has the tip there, and colour that can be seen stays and counts', () => {
  const player = new Player({ level: 10 });
  const { game } = player;
  player.ticks(30);
  takes(player, 'EyeShadow', 2);
  const [right] = makeUpPlaces.EyeShadow;
  const eye = [(right.x[0] + right.x[1]) / 2, (right.y[0] + right.y[1]) / 2] as const;
  player.rub(eye, 4);
  assert.ok(game.dragObject, 'the other eye waits');
  // The lipstick is taken with one eye still unpainted, and the eye shadow has to count
  // nevertheless.
  takes(player, 'Lipstick', 1);
  assert.deepEqual(
    [game.currentEyeShadow, game.dragObject?.label, player.sees('BtnDone')],
    ['EyeShadow2', 'Lipstick1', true],
  );
  takes(player, 'EyeShadow', 2);
  assert.deepEqual([game.dragObject, game.currentEyeShadow], [null, 'EyeShadow2'], 'she wears that shade already');
});

test('every shade can be painted on, one over the other', () => {
  const player = new Player({ level: 10 });
  player.ticks(30);
  for (const kind of Object.keys(makeUpPlaces) as Cosmetic[]) {
    for (let shade = 1; shade <= 6; shade++) {
      takes(player, kind, shade);
      // The game may take the tool away before the last place is reached, and strokes cannot work
      // without one.
      for (const place of makeUpPlaces[kind]) if (player.game.dragObject) strokes(player, place, 8);
      assert.equal(player.game[`current${kind}`], `${kind}${shade}`);
    }
  }
  player.finish();
});

test('whoever takes another tool, or a flower, has put the first one down', () => {
  const player = new Player({ level: 10 });
  player.ticks(30);
  takes(player, 'EyeShadow', 3);
  player.tap(option('EyeShadow', 4));
  assert.equal(player.game.dragObject?.label, 'EyeShadow4');
  assert.ok(player.find(`${option('EyeShadow', 3)}/stick`)!.visible);
  player.tap('flowers/flower11');
  assert.equal(player.game.dragObject, null);
  assert.equal(player.game.currentBaby?.label, 'normal1', 'she no longer waits with shut eyes');
});

test('whom nobody touches asks for a flower twice, and from then on passes the time before she asks again', () => {
  const player = new Player({ level: 10 });
  const seen: (string | undefined)[] = [];
  player.clock.ticking(() => {
    const label = player.game.currentBaby?.label ?? undefined;
    // Equal neighbours are left out, so two pleas side by side in said had a normal1 between them,
    // which the filter below drops.
    if (label !== seen.at(-1)) seen.push(label);
  });
  player.ticks(1200);
  const said = seen.slice(seen.indexOf('normal') + 1).filter((label) => label !== 'normal1');
  const asks = said.map((label) => label === 'plz_click_flower');
  assert.deepEqual(asks.slice(0, 5), [true, true, false, true, false]);
});

test('a bud chimes as it shakes, but never into her plea for a flower', () => {
  const player = new Player({ level: 10 });
  const chimedWhile = new Set<string | undefined>();
  let heard = 0;
  player.clock.ticking(() => {
    const chimes = player.heard('PopUpAppear_Frondisel');
    // A rising count means that a chime began, and the label she has now is the one it fell into.
    // Both labels have to turn up in the end, so a silent bud does not pass.
    if (chimes > heard) chimedWhile.add(player.game.currentBaby?.label ?? undefined);
    heard = chimes;
  });
  player.ticks(1200);
  assert.deepEqual([...chimedWhile].sort(), ['normal', 'normal1']);
});
