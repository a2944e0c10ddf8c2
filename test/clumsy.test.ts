// Children of three have other habits than grown-ups, and each of them gets as far as a careful one, with a dozen touches more
// at the most, whatever the story waits for.
import assert from 'node:assert/strict';
import test from 'node:test';
import { people } from '../src/controller/people.ts';
import { nextTouch } from './child.ts';
import type { Point } from './eyes.ts';
import { allLevels, Player } from './player.ts';

type Way = readonly Point[];
/** How she does what a careful child does with one touch or stroke. */
type Habit = (player: Player, way: Way) => void;

const stroke = (player: Player, way: Way) => (way.length > 1 ? player.swipe(...way) : player.tap(way[0]!));
const touches = (player: Player) => nextTouch(player.game, { random: player.random });
const held = ({ game: { dragObject } }: Player): Point | null => dragObject && [dragObject.x, dragObject.y];
const beside = (player: Player, [x, y]: Point, far: number): Point => {
  const turn = player.random() * 2 * Math.PI;
  return [x + far * Math.cos(turn), y + far * Math.sin(turn)];
};

const habits: Readonly<Record<string, Habit>> = {
  'strokes a third of the way': (player, way) => stroke(player, way.slice(0, Math.ceil(way.length / 3))),
  'strokes the wrong way': (player, way) => stroke(player, way.toReversed()),
  'touches beside things': (player, way) =>
    stroke(
      player,
      way.map((point) => beside(player, point, 16)),
    ),
  'drags whatever she touches': (player, way) =>
    stroke(player, way.length > 1 ? way : [way[0]!, beside(player, way[0]!, 70)]),
  'lets go half-way': (player, way) => {
    const [x, y] = way[0]!;
    if (way.length > 1 || held(player)) return stroke(player, way);
    player.stage.press(0, x, y);
    player.ticks(1);
    const to = held(player) && touches(player)[0];
    const lift: Point = to ? [(x + to[0]) / 2, (y + to[1]) / 2] : [x, y];
    player.stage.move(0, ...lift);
    player.stage.release(0, ...lift);
    // She waits and sees where it goes, and then takes it there.
    player.ticks(40);
    const there = held(player) && touches(player)[0];
    if (there) player.swipe(held(player)!, there);
  },
  'touches the bubble whatever it shows': (player, way) => {
    const { asking } = player;
    const bubble = asking && `hint${people[asking].letter}`;
    if (way.length > 1 || !bubble || !player.sees(bubble)) return stroke(player, way);
    player.tap(bubble);
    player.ticks(12);
  },
  'has her thumb on the glass': (player, way) => {
    player.stage.move(7, 400 + player.random() * 2, 470);
    stroke(player, way);
  },
};

/** So many seconds in which nothing can be touched, and nothing ever will be. */
const longest = 40;

/** How many touches each thing takes that the story waits for; where it waits for the same again, all together. */
function plays(level: number, habit: Habit): Map<string, number> {
  const player = new Player({ level });
  const { game } = player;
  const counts = new Map<string, number>();
  let waited = 0;
  player.stage.press(7, 400, 470);
  while (game.currentLevel === level && !game.levelUp) {
    const way = touches(player);
    const count = (counts.get(game.nextAction) ?? 0) + (way.length ? 1 : 0);
    counts.set(game.nextAction, count);
    waited = way.length ? 0 : waited + 1;
    assert.ok(count < 150 && waited < longest, `stuck: ${player.situation}`);
    if (way.length) habit(player, way);
    player.ticks(way.length ? 8 : 24);
  }
  return counts;
}

for (const level of allLevels) {
  test(`level ${level} is there for clumsy fingers, too`, () => {
    const careful = plays(level, stroke);
    for (const [name, habit] of Object.entries(habits)) {
      for (const [wish, count] of plays(level, habit)) {
        // Whoever may choose does so for as long as she likes.
        if (wish === 'choose') continue;
        const more = count - (careful.get(wish) ?? 0);
        assert.ok(more <= 12, `who ${name} needs ${more} touches more for "${wish}"`);
      }
    }
  });
}
