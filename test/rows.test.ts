// Every row of a story happens to some child. One that never does waits for something that cannot come.
import assert from 'node:assert/strict';
import test from 'node:test';
import { scenes } from '../src/controller/scenes/index.ts';
import type { Happening, Row, Telling } from '../src/controller/story.ts';
import { Player } from './player.ts';

/** Nearly all rows happen in her first game. Only the perfume is another one each time. */
const games = 20;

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
    const isQuietWanted = (wish: string) =>
      [...waiting].some((index) => {
        const row = story[index]!;
        return 'quiet' in row && [row.wish, row.when].flat().includes(wish);
      });
    for (let seed = 1; seed <= games && waiting.size; seed++) {
      for (const level of Object.keys(levels).map(Number)) {
        const player = new Player({ level, seed, scenes: [told] });
        player.habits = { longsFor: waiting, dreams: seed % 2 ? 1 : 8 };
        // Tivvy asks twice before she passes the time.
        player.finish(() => isQuietWanted(player.game.nextAction) && player.wait(25));
      }
    }
    const never = [...waiting].map((index) => JSON.stringify(story[index]));
    assert.deepEqual(never, []);
  });
}
