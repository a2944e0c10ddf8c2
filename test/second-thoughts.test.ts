// Whoever is called away in the middle of everything finds the game as she left it, and so does she who touches two things at
// once or changes her mind: at each wish she sees what a calm child sees.
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import test from 'node:test';
import { createCanvas } from '@napi-rs/canvas';
import type { Point } from '../src/kit/matrix.ts';
import { cosmetics } from '../src/library/game.ts';
import { nextTouch } from './child.ts';
import { allLevels, dice, Player } from './player.ts';

/** A child who is called away again and again, by the phone, by an ad, or by both. */
class Interrupted extends Player {
  private readonly fate = dice(7);
  private readonly away = () => super.ticks(1 + Math.floor(240 * this.fate() ** 3));

  override ticks(count: number) {
    for (let tick = 0; tick < count; tick++) {
      if (this.game.currentStep && this.fate() < 0.04) this.leaves();
      super.ticks(1);
    }
  }

  private leaves() {
    const { game } = this;
    const rings = this.fate() < 0.7;
    if (rings) game.callPause();
    if (rings) this.away();
    game.isAdPlaying = !rings || this.fate() < 0.3;
    this.away();
    // Whichever of them ends first, the other one holds on.
    if (game.isAdPlaying && rings) {
      if (this.fate() < 0.5) game.callUnpause();
      else game.isAdPlaying = false;
      this.away();
    }
    game.isAdPlaying = false;
    game.callUnpause();
  }
}

type Things = ReadonlyMap<string, Point>;

interface Moment {
  wish: string;
  heard: number;
  picture: string;
  /** What stands where, now and a second later. */
  things: readonly [Things, Things];
}

function look({ stage }: Player): string {
  const picture = createCanvas(200, 120);
  stage.renderOn(picture.getContext('2d') as unknown as CanvasRenderingContext2D, 0.25);
  return createHash('md5').update(picture.data()).digest('hex');
}

/** All that has a name in the scene, whoever points at it. */
function thingsSeen({ game: { currentStep } }: Player): Things {
  const seen = new Map<string, Point>();
  for (const { layer } of currentStep!.plan.layers) {
    if (!layer.name || /hand/i.test(layer.name)) continue;
    const thing = currentStep!.find(layer.name)!;
    const box = thing.isShown && thing.edges;
    if (box && box.right > 0 && box.left < 800 && box.bottom > 0 && box.top < 480)
      seen.set(layer.name, thing.toStage());
  }
  return seen;
}

/** What she sees and has heard at each wish, all through the game. */
function lives(player: Player, before = () => {}): Moment[] {
  const { game } = player;
  return allLevels.flatMap((level) => {
    game.currentLevel = level;
    game.startGame();
    // What is new on the stage rests at first.
    player.ticks(12);
    const moments: Moment[] = [];
    let wish = '';
    player.finish(() => {
      if (wish !== game.nextAction && player.asking && !game.dragObject) {
        wish = game.nextAction;
        player.ticks(36);
        const [picture, things] = [look(player), thingsSeen(player)];
        player.ticks(24);
        moments.push({
          wish: `level ${level}, "${wish}"`,
          heard: player.sounds.length,
          picture,
          things: [things, thingsSeen(player)],
        });
      }
      before();
    });
    return moments;
  });
}

/** The same things come by chance each time. */
const chance = () => 0.5;
let known: Moment[] | undefined;
const calm = () => {
  known ??= lives(new Player({ chance }));
  return known;
};

test('whoever is called away at any moment, for any time, misses nothing and finds all as it was', () => {
  const interrupted = lives(new Interrupted({ chance }));
  const differs = calm().find(
    ({ picture, heard }, index) => picture !== interrupted[index]?.picture || heard !== interrupted[index]?.heard,
  );
  assert.equal(differs?.wish, undefined);
});

test('whoever touches two things at once or changes her mind leaves nothing behind', () => {
  const player = new Player({ chance, seed: 2 });
  const { game } = player;
  const mind = dice(3);
  /** What she could touch now, if one touch is enough. */
  const any = () => nextTouch(game, { random: mind }).slice(0, 2);
  const moments = lives(player, () => {
    // She has seen two things, and touches both of them at once, or hesitates and does something else.
    for (const seen of [any(), any()]) {
      const way = mind() < 0.5 ? any() : seen;
      if (way.length === 1 && mind() < 0.6) player.tap(way[0]!);
      if (mind() < 0.5) player.ticks(Math.floor(mind() * 20));
    }
  });
  const faults = moments.flatMap(({ wish, things }) => {
    const calmly = calm().find((moment) => moment.wish === wish);
    return calmly ? differences(calmly.things, things).map((what) => `${wish}: ${what}`) : [];
  });
  assert.deepEqual(faults, []);
});

test('with something in the hand, a touch on another thing means that one, however near Tivvy is', () => {
  const thirsty = new Player({ level: 5 });
  thirsty.finish(() => thirsty.find('juiceLight')!.label === 'stopJuice1');
  for (const juice of [2, 1, 3, 4, 5, 6]) {
    thirsty.tap(`juiceLight/Juice${juice}${juice}`);
    assert.equal(thirsty.game.dragObject?.label, `Juice${juice}`);
  }

  const vain = new Player({ level: 8 });
  vain.finish(() => vain.game.nextAction === 'choose');
  for (const [flower, jewel] of [['EarRing'], ['Necklace', 'EarRing'], ['Hair', 'Necklace']] as const) {
    if (jewel) vain.tap(`rightHUD/mc/option2_${jewel}`);
    vain.tap(`flowers/${flower}`);
    vain.wait(2);
    assert.deepEqual(
      [vain.find('rightHUD/mc')!.label, vain.game.currentEarRing, vain.game.currentNecklace],
      [flower, '', ''],
    );
  }
});

test('with a brush in the hand, a touch on the shade that she wears leaves nobody waiting with her eyes shut', () => {
  for (let seed = 1; seed <= 4; seed++) {
    const player = new Player({ level: 10, seed });
    const { game } = player;
    const worn = () => cosmetics.map((kind) => game[`current${kind}`]).join('');
    player.finish(() => worn() && !game.dragObject);
    const [kind, number] = worn().split(/(?=\d)/) as [string, string];
    const option = (shade: number) => `${shade < 4 ? 'rightHUD' : 'leftHUD'}/mc/option${shade}_${kind}`;
    player.tap(option((Number(number) % 6) + 1));
    player.tap(option(Number(number)));
    player.wait(1);
    assert.equal(!!game.dragObject, game.currentBaby!.label.startsWith('apply_'), worn());
  }
});

function differences([now, later]: Moment['things'], [hers, hersLater]: Moment['things']): string[] {
  const rests = (one: Point | undefined, other: Point | undefined) =>
    one && other && Math.hypot(one.x - other.x, one.y - other.y) < 1;
  return [...new Set([...now.keys(), ...hers.keys()])].flatMap((name) => {
    const [calmly, here] = [now.get(name), hers.get(name)];
    if (calmly && rests(calmly, later.get(name)) && !here && !hersLater.has(name)) return `${name} is gone`;
    if (here && rests(here, hersLater.get(name)) && !calmly && !later.has(name)) return `${name} is there`;
    if (!rests(calmly, later.get(name)) || !rests(here, hersLater.get(name))) return [];
    return Math.hypot(calmly!.x - here!.x, calmly!.y - here!.y) < 12 ? [] : `${name} lies elsewhere`;
  });
}
