// Nobody's hand, head or whole body is suddenly elsewhere, in no level. `npm run film -- LEVEL --leaps` shows a leap.
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Game } from '../src/library/game.ts';
import { watchEverybody } from '../tools/leaps.ts';
import { show, square } from './kit.ts';
import { allLevels, Player } from './player.ts';

/** Still to be mended. */
const known: Readonly<Record<number, readonly string[]>> = {
  1: ['tivvy from "close_tv" to "yawn"'],
  5: [
    'tivvy from "normal" to "hi_fi"',
    'zaveda in "go_out"',
    'tivvy from "dance_step2" to "look_at_bubbleBottle"',
    'tivvy in "go_up"',
  ],
  7: ['zazor from "roam_do_magic" to "normal"'],
  12: ['tivvy in "umbrella_dance"'],
};

for (const level of allLevels) {
  test(`nobody leaps in level ${level}`, () => {
    const player = new Player({ level });
    const watch = watchEverybody(player.game);
    const leaps: string[] = [];
    // The watch compares the figures with what it saw before, so it has to be asked on each tick;
    // a gap would make ordinary movement look like a leap.
    player.clock.ticking(() => leaps.push(...watch()));
    player.finish();
    // Only the beginning has to match, so an entry covers whatever details follow it. A level
    // without a list excuses nothing.
    const isKnown = (leap: string) => known[level]?.some((does) => leap.startsWith(does));
    assert.deepEqual(
      leaps.filter((leap) => !isKnown(leap)),
      [],
    );
  });
}

test('all of her leaps if another clip plays her farther aside, and nothing does where she only turns round', () => {
  // A figure of six parts in which only the arms depend on the number. Figures 5 and 40 have their
  // arms 35 units apart and show different pieces.
  const figure = (arm: number) => ({
    layers: ['head', 'body', 'leftArm', 'rightArm', 'leftLeg', 'rightLeg'].map((role) => ({
      role,
      show: `piece${arm}`,
      x: role.endsWith('Arm') ? arm : 0,
    })),
  });
  // The arms differ equally in both cases. Moved 20 units aside, all six parts count as leaping;
  // at the same place, not even the arms do.
  for (const [aside, leaps] of [
    [20, 6],
    [0, 0],
  ] as const) {
    const { clip, run } = show({
      piece5: { layers: [{ draw: square() }] },
      piece40: { layers: [{ draw: square() }] },
      flying: figure(5),
      standing: figure(40),
      it: {
        layers: [
          { name: 'one', show: 'flying' },
          { name: 'other', show: 'standing', x: aside },
        ],
      },
    });
    const game = { currentBaby: clip.find('one') } as Partial<Game> as Game;
    const watch = watchEverybody(game);
    // The other clip takes over on the fifth of eight ticks, so the watch has seen the first one
    // at rest before and sees the second one at rest afterwards.
    const found = Array.from({ length: 8 }, (_, tick) => {
      run(1);
      if (tick === 4) game.currentBaby = clip.find('other')!;
      return watch();
    }).flat();
    // One message may name several parts with commas between them, so the parts are counted and
    // not the messages. Splitting an empty text gives one empty piece, which the filter drops.
    assert.equal(found.join().split(',').filter(Boolean).length, leaps, found.join());
  }
});
