/*
 * Runs one small library of plans through `faults()` and compares the whole list of messages.
 * Sound plans stand among the faulty ones, so a false alarm fails the test as surely as a missed
 * slip.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import type { Plan, World } from './plan.ts';
import { Symbols } from './symbols.ts';

test('whatever a plan gets wrong is told, and by whom', () => {
  // Frames count from 0: `good` may show frame 2 of the three in `hand`, `spread` may not show 3.
  // A key may sit one past the end, so 4 passes in `good` and 5 fails in `short`, but a script at
  // 4 is already too late.
  const plans: Record<string, Plan> = {
    hand: { frames: 3 },
    good: { frames: 4, layers: [{ show: 'hand', mode: 'single', start: 2, keys: { 4: { x: 3 } } }] },
    lost: { layers: [{ show: 'foot' }] },
    short: { frames: 4, layers: [{ show: 'hand', keys: { 5: { x: 3 } } }] },
    late: { frames: 4, scripts: { 4: () => {} } },
    spread: { layers: [{ show: 'hand', keys: { 2: { mode: 'single', start: 3 } } }] },
    drawn: {
      layers: [
        { draw: [{ path: 'M0 0h8v8h-8oz', fill: '#cdeffdd' }] },
        { draw: [{ path: 'M0 0h8v8z', line: '#fffc' }] },
      ],
    },
    hidden: { layers: [{ show: 'hand', mask: { 0: null, 2: 'M0 0h8v' } }] },
    mute: { scripts: { hello: () => {} } },
    quiet: { layers: [{ show: 'mute' }] },
    mirror: { layers: [{ show: 'mirror' }] },
  };
  // No id has a picture here, so `foot` can't be found anywhere.
  const symbols = new Symbols(new Map(Object.entries(plans)), () => undefined, {} as World);
  // Order counts: messages follow the plans' order, path before colour. `quiet` meets the error of
  // `mute` again, and the Set in `faults()` drops the repeat.
  assert.deepEqual(symbols.faults(), [
    'lost shows foot, but there is no such symbol or picture',
    'short is over after 4 frames, but something is told for later ones',
    'late is over after 4 frames, but something is told for later ones',
    'spread shows frame 3 of hand, which has only 3',
    'drawn has a slip in the path M0 0h8v8h-8oz',
    'drawn has a slip in the colour #cdeffdd',
    'hidden has a slip in the path M0 0h8v',
    'mute: there is a script at "hello", but no such label',
    'mirror shows itself: the clip needs another name than the picture in it',
  ]);
});
