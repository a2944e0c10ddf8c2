// Whatever happens on the stage, it looks as if it had been drawn anew.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawnAt, red, show, square } from '../../test/kit.ts';
import { farthestFromWhole } from '../../test/whole.ts';
import type { Clip } from './clip.ts';
import { Shape } from './still.ts';

/** A garden at rest, in which a bee flies round and round. */
const garden = {
  it: {
    layers: [
      { name: 'bee', show: 'bee' },
      { name: 'bush', show: 'card', x: 30, y: 30, scale: 2, turn: 20 },
      { name: 'tree', show: 'card', x: 50, y: 20, scaleX: 1.5 },
      { name: 'sky', draw: square(100, '#9cf') },
    ],
  },
  bee: {
    frames: 8,
    layers: [
      { draw: [{ path: 'M0 0h6v6h-6z', fill: '#000' }], x: 5, y: 5, keys: { 4: { x: 60, y: 50 }, 7: { x: 5 } } },
    ],
  },
};

/**
 * Each entry changes the clip once, and its key completes the name of a test.
 */
const changes: Record<string, (clip: Clip) => void> = {
  'something leaves': (clip) => clip.part('bush').leave(),
  'something comes': (clip) => clip.add(new Shape(square(30, '#0f0')), 1).at(20, 40),
  'what lay behind comes to the front': (clip) => clip.add(clip.part('tree')),
  'what lay in front goes behind': (clip) => clip.add(clip.part('bush'), 1),
  'something turns': (clip) => Object.assign(clip.part('bush'), { turn: 65 }),
  'something fades': (clip) => Object.assign(clip.part('tree'), { opacity: 0.4 }),
  'something hides': (clip) => Object.assign(clip.part('tree'), { visible: false }),
  'something is masked, and its mask moves': (clip) => {
    clip.part('bush').mask = 'M40 40h20v20h-20z';
  },
  'something glows': (clip) => {
    clip.part('tree').glow = { colour: '#fff', blur: 12, x: 4 };
  },
  'something is seen away from its place': (clip) => {
    clip.part('bush').awayX = 9;
  },
  'something darkens': (clip) => Object.assign(clip.part('tree'), { brightness: -0.5 }),
  'hills rise into the sky': (clip) => {
    // The hills lie within the square of the sky, so its box stays the same and only its looks
    // tell that it has changed.
    const hills = { path: 'M0 40Q50 10 100 45V100H0z', fill: '#484' };
    Object.assign(clip.part('sky'), { outlines: [...square(100, '#9cf'), hills] });
  },
  'all of it is seen from closer': (clip) => clip.at(-20, -10, 1.3),
};

for (const [what, change] of Object.entries(changes)) {
  test(`when ${what}, no trace of it is seen, nor of all that was there when the next scene comes`, () => {
    // The backdrop is made only at a twelfth picture, and the bee moves on every tick. After 1
    // tick the change meets pieces drawn one by one; after 60, the bush, tree and sky behind the
    // bee are in the backdrop.
    for (const rested of [1, 60]) {
      const { stage, clip, run, symbols } = show(garden);
      // Compares after each tick, because a trace may show in one picture and be covered in the
      // next.
      const pass = (ticks: number) => {
        for (let tick = 0; tick < ticks; tick++) {
          run(1);
          stage.render();
          assert.ok(farthestFromWhole(stage) <= 2, `${tick} ticks later, after ${rested} at rest`);
        }
      };
      pass(rested);
      change(clip);
      // Enough for a new backdrop: a piece changed at picture n may join it at the first multiple
      // of 12 from n + 12 on, at the latest n + 23.
      pass(30);
      stage.removeAll();
      stage.add(symbols.build('it'));
      pass(2);
    }
  });
}

test('only what has changed is drawn, and all of it once the canvas has been emptied or may have been', (t) => {
  let now = 0;
  t.mock.method(performance, 'now', () => now);
  const { stage, clip, run } = show(garden);
  const pen = stage.canvas.getContext('2d')!;
  /** A stain stays until somebody draws there. */
  const stained = () => {
    // The stage may have left its own transform and opacity on this pen.
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.globalAlpha = 1;
    pen.fillStyle = '#f00';
    pen.fillRect(90, 90, 5, 5);
    run(1);
    stage.render();
    return drawnAt(stage, 92, 92) === red;
  };
  stage.render();
  assert.equal(stained(), true);
  // The sky lies under the stain, so its window wipes that away. One picture later nothing there
  // differs, and a new stain stays.
  clip.part('sky').opacity = 0.9;
  assert.equal(stained(), false);
  assert.equal(stained(), true);
  // Setting the width empties a canvas, even if the number is the same.
  stage.canvas.width = 100;
  assert.equal(stained(), false);
  assert.equal(stained(), true);
  // The mocked clock moves only here, so a slow run cannot pass for a pause.
  now += 5000;
  assert.equal(stained(), false, 'after a pause');
});
