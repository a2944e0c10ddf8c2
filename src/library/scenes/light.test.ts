// The light changes when the story says so, and then rests.
import assert from 'node:assert/strict';
import test from 'node:test';
import { show } from '../../../test/kit.ts';
import { lights, wells } from './light.ts';

test('a film is there at once or within a second, and stays', () => {
  const film = { layers: [] };
  const { clip, run } = show({
    it: lights('spring', 'ice', 'thaw'),
    'light-spring': film,
    'light-ice': film,
    'light-thaw': film,
  });
  // Only films present on the current frame are children, so the length of this list also proves
  // that a film which has gone is taken off.
  const seen = () => clip.children.map((film) => film.opacity);
  run(30);
  assert.deepEqual(seen(), [1]);
  clip.playFrom('to ice');
  // Twelve ticks from 'to ice' (frame 1) reach frame 12: spring has been fading since 10, ice is
  // full only at 16.
  run(12);
  // If both were half there, what lies under them would shine through: a grey moment.
  assert.equal(seen().length, 2);
  assert.ok(Math.min(...seen()) > 0.7, `${seen()}`);
  run(40);
  assert.deepEqual([clip.label, ...seen()], ['ice', 1]);
  // Jumps straight to the resting frame, without the change.
  clip.stopAt('thaw');
  run(30);
  assert.deepEqual([clip.label, ...seen()], ['thaw', 1]);
});

test('behind light that wells up, one film is gone before that light sinks', () => {
  const films = lights('ice', ['thaw', 'thaw', 'behind light']);
  const { clip, run } = show({
    it: { ...films, layers: [wells(films, 'thaw', '#fff8dc', 400, 170), ...films.layers!] },
    'light-ice': { layers: [] },
    'light-thaw': { layers: [] },
  });
  const seen = () => clip.children.map((film) => film.opacity);
  clip.playFrom('to thaw');
  // Frame 9: ice has just left, and the glow, listed first and so the last child, peaks at 0.8.
  run(9);
  assert.deepEqual([seen().length, seen().at(-1)], [2, 0.8]);
  // Frame 11, where thaw is full while the glow has barely begun to sink.
  run(2);
  assert.equal(seen()[0], 1);
  assert.ok(seen()[1]! > 0.7, `${seen()}`);
  run(40);
  assert.deepEqual([clip.label, ...seen()], ['thaw', 1]);
});

test('a light that comes after the last one never mixes with it', () => {
  const { clip, run } = show({
    it: lights('dance', ['storm', 'storm', 'after it']),
    'light-dance': { layers: [] },
    'light-storm': { layers: [] },
  });
  clip.playFrom('to storm');
  for (let tick = 0; tick < 30; tick++) {
    run(1);
    // Outside the overlap only one film is there, so the missing one counts as 0.
    const [one, other = 0] = clip.children.map((film) => film.opacity);
    assert.ok(Math.min(one!, other) < 0.3, `${one} and ${other} at ${tick}`);
  }
  assert.deepEqual([clip.label, ...clip.children.map((film) => film.opacity)], ['storm', 1]);
});
