/*
 * Checks the path reader with tables of paths: `pathExtent` against the box each should give,
 * `isPath` against sound and faulty ones.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { box, isPath, oval, pathExtent } from './path.ts';

test('the extent of a path holds all that it draws, whatever way it is written', () => {
  // In `a10 20 90 0040 0` the two flags stick to the 40: the arc ends at (40, 0), and its quarter
  // turn swaps the radii, so it reaches 20 across and 10 up and down.
  const rows: [path: string, extent: readonly number[] | null][] = [
    ['', null],
    [box([10, 20, 30, 40]), [10, 20, 30, 40]],
    ['M10 20L40 20 40 60H10z', [10, 20, 30, 40]],
    ['m10,20l30-0 0,40-30,0z', [10, 20, 30, 40]],
    ['M10 20h30v40h-30zm5 5h1', [10, 20, 30, 40]],
    [oval(50, 40, 20, 10), [30, 30, 40, 20]],
    ['M0 0a10 20 90 0040 0', [0, -10, 40, 20]],
    ['M0 0a5 5 0 116 0', [-2, -9, 10, 10]],
    ['M0 0a5 5 0 106 0', [-2, -1, 10, 10]],
    ['M0 0C0 10 10 10 10 0', [0, 0, 10, 10]],
    // A smooth curve swings as far to the other side.
    ['M0 0C0 10 10 10 10 0S20 5 20 0', [0, -10, 20, 20]],
    ['M0 0Q5 10 10 0T20 0', [0, -10, 20, 20]],
    ['M1.5.5l1e1-.5', [1.5, 0, 10, 0.5]],
  ];
  // Sines leave tiny remainders, hence the rounding; `+ 0` turns −0 into 0, which the strict
  // comparison would tell apart.
  for (const [path, extent] of rows)
    assert.deepEqual(pathExtent(path)?.map((edge) => Math.round(edge * 1e6) / 1e6 + 0) ?? null, extent, path);
});

test('a slip in a path is found', () => {
  const good = ['', 'M1.5.5l1e1-.5', 'M0 0a10 20 90 0040 0', oval(50, 40, 20), box([1, 2, 3, 4])];
  const bad = [
    '10 10h4',
    'M10 10h30v',
    'M10 10L20',
    'M10 10C1 2 3 4 5',
    'M10 NaN',
    'M0 0a5 5 0 1 6 0',
    'M0 0k5 5',
    'M0 0h5z3',
    'M0 0h800v480-800z',
    'M0 26 8 44 0 66',
  ];
  assert.deepEqual([good.every(isPath), bad.filter(isPath)], [true, []]);
});
