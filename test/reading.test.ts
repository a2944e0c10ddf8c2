// Parents read along on a phone.
import assert from 'node:assert/strict';
import test from 'node:test';
import { bubbleRows, phraseBooks } from '../audio/lines.ts';
import { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/container.ts';
import { Shape } from '../src/kit/still.ts';
import { size } from '../src/library/text/alphabet.ts';
import { allLevels, Player } from './player.ts';

/** In points of the stage, of which a phone makes a little less than a pixel of a web page each. */
const readable = 16;

function* bubblesIn(container: Container): Generator<Clip> {
  for (const child of container.children) {
    if (!child.visible || !(child instanceof Clip)) continue;
    if (child.symbol in phraseBooks) yield child;
    else yield* bubblesIn(child);
  }
}

/** How high its letters are, and whether all of it is on the stage. */
function measure(bubble: Clip) {
  const words = bubble.children.find((child): child is Shape => child instanceof Shape);
  const [x, y, width, height] = bubble.extent()!;
  const corners = [bubble.toStage(x, y), bubble.toStage(x + width, y + height)];
  const whole = corners.every(({ x, y }) => x >= 0 && x <= 800 && y >= 0 && y <= 480);
  const letters = words ? Math.abs(words.toStage(0, size).y - words.toStage(0, 0).y) : Infinity;
  return { letters, whole };
}

test('all that is said is on the stage and can be read', () => {
  const best = new Map<string, { letters: number; whole: boolean }>();
  for (const level of allLevels) {
    const player = new Player({ level });
    player.clock.ticking(() => {
      if (player.game.currentLevel !== level) return;
      for (const bubble of bubblesIn(player.stage)) {
        const line = `Level ${level}: ${bubbleRows(bubble.symbol, bubble.frame).join(' ') || 'a thought'}`;
        const seen = measure(bubble);
        if (seen.letters >= (best.get(line)?.letters ?? 0)) best.set(line, seen);
      }
    });
    player.finish();
  }
  assert.ok(best.size >= allLevels.length);
  for (const [line, { letters, whole }] of best) {
    assert.ok(whole, `${line}, leaves the stage`);
    assert.ok(letters >= readable, `${line}, is only ${letters.toFixed(1)} high`);
  }
});
