// Whatever happens can be seen: nobody's hand, head or whole body is suddenly elsewhere (`npm run film -- LEVEL --leaps` shows
// a leap), no forearm seems cut off, no words, cries or wishes lie on somebody's face, and parents can read along on a phone.
import assert from 'node:assert/strict';
import test from 'node:test';
import { bubbleRows, phraseBooks } from '../audio/lines.ts';
import { Clip } from '../src/kit/clip.ts';
import { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { Shape } from '../src/kit/still.ts';
import type { Game } from '../src/library/game.ts';
import { size } from '../src/library/text/alphabet.ts';
import { watchEverybody } from '../tools/leaps.ts';
import { show, square } from './kit.ts';
import { allLevels, Player } from './player.ts';

/** Seen and found small. */
const known: Readonly<Record<number, readonly string[]>> = {
  // She turns to the front: her two heads are drawn about different points.
  1: ['tivvy from "close_tv" to "yawn"'],
};

/** How high letters have to be, in points of the stage, of which a phone makes a little less than a pixel of a web page each. */
const readable = 16;

/** Nobody says a word there. */
const silent = [2, 6];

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
function covering(seen: readonly Display[], mayNot = isBubble): string[] {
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

/** An elbow that lies on what she wears, while her upper arm is hidden behind it: her forearm seems to grow out of her dress. */
function isCutOff(forearm: Display): boolean {
  const parts = forearm.parent!.children;
  const arm = parts.findLastIndex(({ role }) => role === forearm.role.replace('Forearm', 'Arm'));
  const clothes = parts
    .slice(arm + 1, parts.indexOf(forearm))
    .filter(({ role }) => ['body', 'dress', 'gown', 'skirt'].includes(role));
  const elbow = [
    [-8, 0],
    [8, 0],
    [0, -10],
  ].map(([x, y]) => forearm.toStage(forearm.pivotX + x!, forearm.pivotY + y!));
  return arm >= 0 && elbow.every(({ x, y }) => clothes.some((part) => part.touches(x, y)));
}

/** How high its letters are, and whether all of it is on the stage. */
function measure(bubble: Clip) {
  const { left, top, right, bottom } = bubble.edges!;
  const words = bubble.children.findLast((child) => child instanceof Shape);
  const letters = words ? Math.abs(words.toStage(0, size).y - words.toStage(0, 0).y) : Infinity;
  return { letters, whole: left >= 0 && top >= 0 && right <= 800 && bottom <= 480 };
}

for (const level of allLevels) {
  test(`in level ${level} nobody leaps, every face and arm can be seen, and all that is said can be read`, () => {
    const player = new Player({ level });
    const watch = watchEverybody(player.game);
    const leaps: string[] = [];
    const covered = new Set<string>();
    const cutOff = new Map<string, number>();
    /** Each line when it is largest: bubbles grow as they open. */
    const lines = new Map<string, ReturnType<typeof measure>>();
    let tick = 0;
    player.clock.ticking(() => {
      leaps.push(...watch());
      if (tick++ % 4) return;
      const seen = seenIn(player.stage);
      for (const bubble of covering(seen)) covered.add(`${bubble} at ${tick}`);
      for (const thing of seen.filter(({ role }) => /^(left|right)Forearm$/.test(role))) {
        const arm = `${thing.role} in ${(thing.parent as Clip).symbol}`;
        if (isCutOff(thing)) cutOff.set(arm, (cutOff.get(arm) ?? 0) + 1);
      }
      for (const bubble of seen) {
        if (!(bubble instanceof Clip && bubble.symbol in phraseBooks)) continue;
        const line = bubbleRows(bubble.symbol, bubble.frame).join(' ') || 'a thought';
        const now = measure(bubble);
        if (now.letters >= (lines.get(line)?.letters ?? 0)) lines.set(line, now);
      }
    });
    player.finish();
    const isKnown = (leap: string) => known[level]?.some((does) => leap.startsWith(does));
    // In passing, nobody sees it.
    const stumps = [...cutOff].flatMap(([arm, times]) => (times > 3 ? arm : []));
    assert.deepEqual([...leaps.filter((leap) => !isKnown(leap)), ...covered, ...stumps], []);
    const unread = [...lines].filter(([, { letters, whole }]) => letters < readable || !whole);
    assert.deepEqual([unread, lines.size > 0], [[], !silent.includes(level)]);
  });
}

for (const level of [1, 3, 4]) {
  test(`in level ${level} the hand that helps lies on nobody's eyes or mouth, however sadly she hangs her head`, () => {
    const player = new Player({ level });
    player.habits.dreams = 32;
    const covered = new Map<string, number>();
    let tick = 0;
    player.clock.ticking(() => {
      const { nextAction, currentBaby } = player.game;
      const moment = `${nextAction}, ${currentBaby?.label}`;
      if (tick++ % 12 || !covering(seenIn(player.stage), isHand).length) return;
      covered.set(moment, (covered.get(moment) ?? 0) + 1);
    });
    // There it strokes her.
    player.finish(() => player.game.nextAction === 'move_hand');
    // It gives way within a second.
    assert.deepEqual(
      [...covered].filter(([, times]) => times > 2),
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
