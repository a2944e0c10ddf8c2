// Whatever happens can be seen: nobody's hand, head or whole body is suddenly elsewhere (`npm run film -- LEVEL --leaps` shows
// a leap), and no words, cries or wishes lie on somebody's face.
import assert from 'node:assert/strict';
import test from 'node:test';
import { phraseBooks } from '../audio/lines.ts';
import { Clip } from '../src/kit/clip.ts';
import { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import type { Game } from '../src/library/game.ts';
import { watchEverybody } from '../tools/leaps.ts';
import { show, square } from './kit.ts';
import { allLevels, Player } from './player.ts';

/** Seen and found small. */
const known: Readonly<Record<number, readonly string[]>> = {
  // She turns to the front: her two heads are drawn about different points.
  1: ['tivvy from "close_tv" to "yawn"'],
  // Under the umbrella her fist turns over on its handle, and her elbow with it.
  12: ['tivvy in "get_umbrella"', 'tivvy in "umbrella_dance"'],
};

const isBubble = (thing: Display) =>
  thing instanceof Clip &&
  (thing.symbol in phraseBooks ||
    ['Symbol5copy', 'Symbol5copy3'].includes(thing.symbol) ||
    (thing.symbol.startsWith('hint_bubble') && thing.label === 'canAct'));

/** Faces within a bubble are pictures. */
const seenIn = (holder: Container): Display[] =>
  holder.children.flatMap((thing) => {
    if (!thing.visible || thing.opacity < 0.3) return [];
    return [thing, ...(thing instanceof Container && !isBubble(thing) ? seenIn(thing) : [])];
  });

const isHand = (thing: Display) => thing instanceof Clip && thing.symbol === 'handCursor123';

/** What lies on somebody's eyes or mouth. */
function covers({ stage }: Player, mayNot = isBubble): string[] {
  const seen = seenIn(stage);
  const bubbles = seen.filter(mayNot) as Clip[];
  if (!bubbles.length) return [];
  const features = seen.filter(({ role }) => ['eyes', 'lips', 'mouth'].includes(role));
  const points = features.flatMap((thing) => {
    const [left, top, width, height] = thing.extent() ?? [0, 0, 0, 0];
    return [0.1, 0.5, 0.9].map((across) => thing.toStage(left + width * across, top + height / 2));
  });
  return bubbles
    .filter((bubble) => points.some(({ x, y }) => bubble.touches(x, y)))
    .map(({ symbol, frame }) => `${symbol} ${frame}`);
}

for (const level of allLevels) {
  test(`in level ${level} nobody leaps, and every face can be seen`, () => {
    const player = new Player({ level });
    const watch = watchEverybody(player.game);
    const leaps: string[] = [];
    const covering = new Set<string>();
    let tick = 0;
    player.clock.ticking(() => {
      leaps.push(...watch());
      if (tick++ % 4 === 0) for (const bubble of covers(player)) covering.add(`${bubble} at ${tick}`);
    });
    player.finish();
    const isKnown = (leap: string) => known[level]?.some((does) => leap.startsWith(does));
    assert.deepEqual([...leaps.filter((leap) => !isKnown(leap)), ...covering], []);
  });
}

for (const level of [1, 3, 4]) {
  test(`in level ${level} the hand that helps lies on nobody's eyes or mouth, however sadly she hangs her head`, () => {
    const player = new Player({ level });
    player.habits.dreams = 32;
    const covering = new Map<string, number>();
    let tick = 0;
    player.clock.ticking(() => {
      const { nextAction, currentBaby } = player.game;
      const moment = `${nextAction}, ${currentBaby?.label}`;
      if (tick++ % 12 === 0 && covers(player, isHand).length) covering.set(moment, (covering.get(moment) ?? 0) + 1);
    });
    // There it strokes her.
    player.finish(() => player.game.nextAction === 'move_hand');
    // It gives way within a second.
    assert.deepEqual(
      [...covering].filter(([, times]) => times > 2),
      [],
    );
  });
}

test('all of her leaps if another clip plays her farther aside, and nothing does where she only turns round', () => {
  const figure = (arm: number) => ({
    layers: ['head', 'body', 'leftArm', 'rightArm', 'leftLeg', 'rightLeg'].map((role) => ({
      role,
      show: `piece${arm}`,
      x: role.endsWith('Arm') ? arm : 0,
    })),
  });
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
    const found = Array.from({ length: 8 }, (_, tick) => {
      run(1);
      if (tick === 4) game.currentBaby = clip.find('other')!;
      return watch();
    }).flat();
    assert.equal(found.join().split(',').filter(Boolean).length, leaps, found.join());
  }
});
