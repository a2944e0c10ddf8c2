// Eyes look everywhere, and never lose their pupils.
import assert from 'node:assert/strict';
import test from 'node:test';
import { createCanvas, Path2D } from '@napi-rs/canvas';
import { plans } from '../index.ts';
import { sameAs } from '../symbols.ts';

test('wherever anybody looks, both pupils stay in sight', () => {
  const pen = createCanvas(1, 1).getContext('2d');
  let seen = 0;
  for (const name of plans.keys()) {
    for (const { mask, keys, show } of sameAs(name)().layers ?? []) {
      // A mask told by frame marks a pupil; pupilIn makes one even without a blink.
      if (typeof mask !== 'object' || !keys?.[0]?.on) continue;
      for (const [frame, { on, x, y }] of Object.entries(keys)) {
        if (!on) continue;
        // Integer keys come in ascending order: with masks from 0, 20 and 22, frame 21 gets that
        // of 20.
        const opening: string = Object.entries(mask).findLast(([from]) => Number(from) <= Number(frame))![1]!;
        assert.ok(pen.isPointInPath(new Path2D(opening), x!, y!), `${show} of ${name} at ${frame}`);
        seen++;
      }
    }
  }
  // If the filter above matched no layers, the loops would pass without checking anything.
  assert.ok(seen > 500);
});
