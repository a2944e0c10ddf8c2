// The light changes when the story says so, and then rests.
import assert from 'node:assert/strict';
import test from 'node:test';
import { show } from '../../../test/kit.ts';
import { lights } from './light.ts';

test('a film is there at once or within a second, and stays', () => {
  const film = { layers: [] };
  const { clip, run } = show({
    it: lights('spring', 'ice', 'thaw'),
    'light-spring': film,
    'light-ice': film,
    'light-thaw': film,
  });
  const seen = () => clip.children.map((film) => film.opacity);
  run(30);
  assert.deepEqual(seen(), [1]);
  clip.playFrom('to ice');
  run(12);
  // If both were half there, what lies under them would shine through: a grey moment.
  assert.equal(seen().length, 2);
  assert.ok(Math.min(...seen()) > 0.7, `${seen()}`);
  run(40);
  assert.deepEqual([clip.label, ...seen()], ['ice', 1]);
  clip.stopAt('thaw');
  run(30);
  assert.deepEqual([clip.label, ...seen()], ['thaw', 1]);
});
