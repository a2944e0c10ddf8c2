import assert from 'node:assert/strict';
import test from 'node:test';
import { eyeOpening } from '../../../art/shapes/eyes.ts';
import { openings } from './eyes.ts';

test('pupils are cut to the very openings with which the eyes are drawn', () => {
  assert.deepEqual(openings, eyeOpening);
});
