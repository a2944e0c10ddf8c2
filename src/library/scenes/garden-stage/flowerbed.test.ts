// The flowers along the garden stage open and close; none of them comes or goes.
import assert from 'node:assert/strict';
import test from 'node:test';
import { watch } from '../../../../test/diary.ts';
import type { Clip } from '../../../kit/clip.ts';

test('all nine flowers stand in their bed at every moment of both sweeps', () => {
  const { character: bed } = watch('Step5', 'flowers');
  for (let frame = 0; frame < bed.plan.frames; frame++) {
    bed.stopAt(frame);
    const flowers = bed.children.filter((child) => /^(yuyuuy|sdbb)/.test((child as Clip).symbol));
    assert.equal(flowers.length, 9, `on frame ${frame}`);
  }
});
