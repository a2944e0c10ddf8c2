// Every row of a story happens to some child. One that never does waits for something that cannot come.
import assert from 'node:assert/strict';
import test from 'node:test';
import { scenes } from '../src/controller/scenes/index.ts';
import type { Happening, Row, Telling } from '../src/controller/story.ts';
import { Player } from './player.ts';

/** Most rows happen in the first games. After so many somebody has also missed, forgotten and chosen whatever she can. */
const games = 200;

/** One after the other she is careful, wild, dreamy, and led by the hand. */
const children: readonly ((player: Player) => void)[] = [
  () => {},
  (player) => {
    for (let time = 0; time < 10; time++) player.hammer(10);
  },
  (player) => {
    player.habits = { dreams: 8 };
  },
  (player) => {
    player.habits = { followsHand: true };
  },
];

/** The same story, but each row that happens is struck off the list. */
const strikingOff =
  (tell: Telling, waiting: Set<number>): Telling =>
  () => {
    const scene = tell();
    const struck = <What extends Happening>(what: What, index: number): What => ({
      ...what,
      also: (...how: Parameters<NonNullable<Happening['also']>>) => {
        waiting.delete(index);
        what.also?.(...how);
      },
    });
    const story = scene.story.map((row, index): Row => {
      const told = struck(row, index);
      return 'each' in told && told.each ? ({ ...told, each: struck(told.each, index) } as Row) : told;
    });
    return { ...scene, story };
  };

for (const tell of scenes) {
  const { symbol, levels, story } = tell();
  test(`every row of the story of ${symbol} happens`, () => {
    const waiting = new Set(story.keys());
    const told = strikingOff(tell, waiting);
    for (let seed = 1; seed <= games && waiting.size; seed++) {
      for (const level of Object.keys(levels).map(Number)) {
        const player = new Player({ level, seed, scenes: [told] });
        children[seed % children.length]!(player);
        if (player.game.currentStep && player.game.currentLevel === level) player.finish();
      }
    }
    const never = [...waiting].map((index) => JSON.stringify(story[index]));
    assert.deepEqual(never, []);
  });
}
