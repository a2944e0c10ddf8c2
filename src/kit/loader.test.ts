import assert from 'node:assert/strict';
import test from 'node:test';
import { load } from './loader.ts';

test('loads twenty files at a time, tries a failing one again at the end, and gets to 1 without it', async () => {
  const entries = Array.from({ length: 50 }, (_, index) => ({ src: `${index}.png`, id: `${index}` }));
  const tries: string[] = [];
  const failures: string[] = [];
  const files: string[] = [];
  const parts: number[] = [];
  let open = 0;
  let most = 0;
  await load(entries, {
    open: async ({ id }) => {
      tries.push(id);
      most = Math.max(most, ++open);
      await new Promise((done) => setTimeout(done, Number(id) % 3));
      open--;
      const fails = id === '7' || (id === '8' && tries.filter((other) => other === id).length === 1);
      if (fails) throw new Error('gone');
      return id;
    },
    file: (_entry, id) => files.push(id),
    failed: ({ id }) => failures.push(id),
    progress: (part) => parts.push(part),
  });
  assert.equal(most, 20);
  assert.deepEqual(failures.sort(), ['7', '7', '8']);
  assert.deepEqual(tries.slice(50).sort(), ['7', '8']);
  assert.equal(files.length, 49);
  assert.deepEqual(
    parts,
    entries.map((_, index) => (index + 1) / 50),
  );
});
