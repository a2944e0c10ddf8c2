// People look at each other, and feel with each other, in every level and in whatever clip they are.
import assert from 'node:assert/strict';
import test from 'node:test';
import { phraseBooks } from '../audio/lines.ts';
import { everybody, people } from '../src/controller/people.ts';
import type { Person } from '../src/controller/story.ts';
import { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { Player } from './player.ts';

/**
 * An empty mask lets nothing of a child show, so it counts as hidden. A mask of null and one with
 * text in it both pass.
 */
const seen = (within: Container) => within.children.filter((child) => !child.isHidden && child.mask !== '');
/**
 * A clip comes before the clips in it, and what lies in a hidden one is left out with it.
 */
const clipsIn = (within: Container): Clip[] =>
  seen(within).flatMap((child) => (child instanceof Clip ? [child, ...clipsIn(child)] : []));

interface Look {
  who: Person;
  x: number;
  speaks: boolean;
  sad: boolean;
  /** How far her iris has gone from where it looks ahead: in her own points, and to which side of the stage. */
  iris: Display | undefined;
  gaze: readonly [x: number, y: number];
  side: number;
}

function looks({ game }: Player): Look[] {
  return everybody.flatMap((who) => {
    const character = game[people[who].role];
    if (!character?.visible) return [];
    const clips = clipsIn(character);
    // The eyes are the first clip that has a visible brow right in it. Whoever shows none in her
    // present clip is left out of the result, as is whoever is not visible.
    const eyes = clips.find((clip) => seen(clip).some(({ note }) => note?.brow));
    if (!eyes) return [];
    const parts = seen(eyes);
    const iris = parts.find(({ note }) => note?.iris);
    const [x, y] = iris?.note?.iris?.ahead ?? [0, 0];
    // With ahead at [10, 5], an iris at 12, 5 and an awayX of 3, the gaze is [5, 0]. Without an
    // iris it is [0, 0].
    const gaze = iris ? ([iris.x + iris.awayX - x, iris.y + iris.awayY - y] as const) : ([0, 0] as const);
    // The iris is passed on just while its mask is the one for open eyes, so its absence tells of
    // a blink; the gaze is given even then. The side is measured on the stage, because a mirrored
    // character looks left there when her own points say right.
    return {
      who,
      x: eyes.toStage().x,
      speaks: clips.some(({ symbol }) => symbol in phraseBooks),
      sad: parts.some(({ note }) => note?.brow?.mood === 'sad'),
      iris: iris?.mask === iris?.note?.iris?.open ? iris : undefined,
      gaze,
      side: eyes.toStage(...gaze).x - eyes.toStage().x,
    };
  });
}

for (const level of [4, 5, 7, 9, 11, 12]) {
  test(`in level ${level} everybody listens with her eyes, and they never leap`, () => {
    const player = new Player({ level });
    const speaking = new Map<Person, number>();
    let before: Look[] = [];
    let listened = 0;
    player.clock.ticking(() => {
      const now = looks(player);
      for (const { who, speaks } of now) speaking.set(who, speaks ? (speaking.get(who) ?? 0) + 1 : 0);
      const speakers = now.filter(({ speaks }) => speaks);
      const [speaker] = speakers;
      // Gazes are judged from the 25th tick of unbroken speech on, so that listeners have time to
      // turn their eyes, and not while two speak at once or something is dragged.
      const heard = speakers.length === 1 && !player.game.dragObject && speaking.get(speaker!.who)! > 24;
      for (const one of now) {
        // Compared just with the same iris in the tick before. After a blink, or in a clip with
        // other eyes, there is nothing to compare with.
        const was = before.find(({ iris }) => iris && iris === one.iris);
        if (was) {
          const far = Math.hypot(one.gaze[0] - was.gaze[0], one.gaze[1] - was.gaze[1]);
          assert.ok(far < 6, `${one.who}'s eyes leap by ${far} from ${was.gaze} to ${one.gaze}. ${player.situation}`);
        }
        const isOnStage = one.x > 0 && one.x < 800;
        if (!heard || one === speaker || !one.iris || !isOnStage) continue;
        // The product is positive when she looks towards the speaker: a side of 3, with the
        // speaker at 600 and herself at 200, gives 1200. Looking straight ahead gives 0 and fails.
        assert.ok(
          one.side * (speaker!.x - one.x) > 0,
          `${one.who} looks away from ${speaker!.who}. ${player.situation}`,
        );
        listened++;
      }
      before = now;
    });
    player.finish();
    // The check of the gazes is skipped in many cases, so this makes sure that it was made more
    // than 20 times.
    assert.ok(listened > 20, `only ${listened}`);
  });
}

test('her eyes follow a finger that tries something else', () => {
  for (const [x, side] of [
    [90, -1],
    [760, 1],
  ] as const) {
    const player = new Player({ level: 5 });
    player.wait(5);
    player.tap([x, 440]);
    player.ticks(10);
    assert.equal(Math.sign(looks(player)[0]!.side), side);
  }
});

test('she looks at what she wishes for, before she asks and while she waits, and now and then at the child', () => {
  // To her bed, and to the parrot beside her: both on her right on the stage.
  for (const level of [1, 3]) {
    const player = new Player({ level });
    player.finish(() => player.game.currentBaby?.label === 'normal');
    player.ticks(12);
    const sides: number[] = [];
    for (let tick = 0; tick < 120; tick++) {
      sides.push(looks(player)[0]!.side);
      player.ticks(1);
    }
    // Sides between 0.1 and 1 count for neither. The very first one must already be beyond 1, as
    // she looks there before she asks.
    const [there, atChild] = [sides.filter((side) => side > 1), sides.filter((side) => Math.abs(side) < 0.1)];
    assert.ok(sides[0]! > 1 && there.length > 60 && atChild.length > 10, `level ${level}: ${sides}`);
  }
});

test('she beams at the child in what she has just put on, among all that she could wear besides', () => {
  const player = new Player({ level: 8 });
  player.finish(() => player.game.currentBaby?.label.startsWith('look_'));
  player.ticks(10);
  assert.ok(Math.abs(looks(player)[0]!.side) < 0.5);
});

test('whoever stands beside tears worries, and takes heart as soon as the child helps', () => {
  const player = new Player({ level: 11 });
  const isSad = (who: Person) => looks(player).find((one) => one.who === who)!.sad;
  player.until('Zazor to cry', () => player.game.currentZazor?.label === 'sob');
  for (let tick = 0; player.game.currentZazor?.label === 'sob'; tick++) {
    player.ticks(1);
    // Tivvy may take a while to notice: ticks 0 to 16 of the sobbing are let pass, and from 17 on
    // she has to look sad.
    if (tick > 16) assert.ok(isSad('tivvy'), `after ${tick} ticks`);
  }
  player.tap('zazor2');
  player.ticks(12);
  assert.deepEqual([isSad('tivvy'), isSad('zazor')], [false, false]);
});

test('a fairy beside tears has a hand at her cheek and is not heard, until there is a reason to be glad', () => {
  const player = new Player({ level: 4 });
  const handIsAt = (place: 'cheek' | 'side') => {
    const { currentZaveda } = player.game;
    if (currentZaveda?.label !== 'normal') return false;
    const [hand, arm] = ['leftHand', 'leftArm'].map(
      (role) => clipsIn(currentZaveda).find((part) => part.role === role)!,
    );
    // On the stage y grows downwards, so a hand with a smaller y than the arm is raised. With the
    // hand at 200 and the arm at 260, 'cheek' gives true and 'side' gives false.
    return hand!.toStage().y < arm!.toStage().y === (place === 'cheek');
  };
  player.finish(() => handIsAt('cheek'));
  player.wait(1);
  assert.deepEqual([handIsAt('cheek'), player.heard('TenseZaveda_Frondisel')], [true, 0]);
  player.finish(() => handIsAt('side'));
  assert.ok(handIsAt('side'));
});

test('all eyes are on the sleeper in the ice, however often the child taps meanwhile', () => {
  const player = new Player({ level: 12 });
  player.finish(() => player.game.currentStep!.find('ice_melting')!.visible);
  player.ticks(16);
  for (let taps = 0; taps < 4; taps++) {
    player.tap([600, 300]);
    player.ticks(8);
    // Whoever blinks looks nowhere.
    const open = looks(player).filter(({ iris }) => iris);
    const sides = open.map(({ who, side }) => [who, Math.sign(side)]);
    // The expected sides stand first and are overwritten by those seen, so whoever blinks passes.
    // Somebody else with open eyes would add a name of her own and fail the test.
    assert.deepEqual({ tivvy: -1, vir: 1, ...Object.fromEntries(sides) }, { tivvy: -1, vir: 1 });
  }
});

test('Tivvy looks at Vir while she wants a high five from her, whoever else stands beside her', () => {
  const player = new Player({ level: 12 });
  const asks = () => player.game.currentBaby?.label === 'good_give_hifi';
  player.finish(asks);
  const sides = new Set<number>();
  // She takes a moment to notice where Vir has gone.
  for (player.ticks(6); asks(); player.ticks(1)) {
    const { iris, side } = looks(player).find(({ who }) => who === 'tivvy')!;
    if (iris) sides.add(Math.sign(side));
  }
  assert.deepEqual([...sides], [-1]);
});

test('once Vir has laughed, she is glad or sorry, and never cool again', () => {
  const player = new Player({ level: 12 });
  const cool = new Set<string>();
  let hasLaughed = false;
  player.clock.ticking(() => {
    const vir = player.game.currentVir;
    if (!vir?.visible) return;
    const mood = clipsIn(vir)
      .flatMap(seen)
      .find(({ note }) => note?.brow)?.note?.brow?.mood;
    // Once true, it stays true, so a cool brow before the laugh is not counted and one after it
    // is. The last line asks for hasLaughed too, since without a laugh the empty list would prove
    // nothing.
    hasLaughed ||= vir.label === 'fall_down' && mood === 'bright';
    if (hasLaughed && mood === 'own') cool.add(vir.label!);
  });
  player.finish();
  assert.deepEqual([hasLaughed, [...cool]], [true, []]);
});
