// What a small finger finds when the magic globe has let its bubbles go.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../../../../tools/canvas.ts';
import { showQuietly } from '../../../../../tools/quiet-game.ts';
import { newCanvas } from '../../../../kit/canvas.ts';
import type { Clip } from '../../../../kit/clip.ts';
import { Stage } from '../../../../kit/stage.ts';
import type { Game } from '../../../game.ts';
import { kinds } from './items.ts';

// Comes before the pictures and the first canvas are made, both of which the three tests rely on.
drawInNode();
const pictures = drawnPictures();

/** As the room shows it. */
function letGo(popUp: string, told: object) {
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  // Place, scale and pivot repeat `outOfGlobe` in flights.ts; if that moves, these must follow, or
  // the limits below are measured in the wrong place.
  const clip = showQuietly(stage, popUp, pictures, told as Partial<Game>).at(584.2, 268.1, 0.669);
  Object.assign(clip, { pivotX: -4.8, pivotY: 15.8 });
  stage.step();
  clip.playFrom(1);
  // Time passes only by these steps, so each run sees the same frames.
  const pass = (ticks: number) => {
    for (let tick = 0; tick < ticks; tick++) stage.step();
  };
  return { clip, pass };
}

const middle = (bubble: Clip) => {
  // Edges must exist, so the bubble has to be on show by now. From left 100 to right 180 the
  // middle is 140 and the size 80; height is not measured.
  const { left, top, right, bottom } = bubble.edges!;
  return { x: (left + right) / 2, y: (top + bottom) / 2, size: right - left };
};

const popUps = { Dress: 'fdffdfdcopy', Stocking: 'mc_stockingappearing_Step4', Shoe: 'mc_shoes_appearing_step4' };

for (const kind of kinds) {
  test(`each ${kind.toLowerCase()} waits in a bubble of its own, as large as a thumb and clear of the others`, () => {
    const told: string[] = [];
    const { clip, pass } = letGo(popUps[kind], {
      // Mind the capitals: the pop-up calls `DressCame` but `dressGone`.
      [`${kind}Came`]: () => told.push('came'),
      [`${kind.toLowerCase()}Gone`]: () => told.push('gone'),
    });
    // The slowest pair comes to rest on frame 25 of its flight, so 40 ticks reach beyond that.
    pass(40);
    assert.deepEqual(told, ['came']);
    const names = [2, 3, 4, 5, 6, 7, 8, 9].map((number) => `${kind}${number}`);
    const places = names.map((name) => {
      const inside = clip.part(name).part('bubble1').part('bubble2');
      // A bubble has the pictures of its own kind only; the other names are passed over.
      for (const thing of ['Dress', 'Stocking11', 'Stocking12', 'Shoe11', 'Shoe12']) {
        const picture = inside.find(thing);
        if (picture) assert.equal(picture.label, name);
      }
      return middle(clip.part(name));
    });
    places.forEach(({ x, y, size }, index) => {
      assert.ok(size > 75, `${names[index]} is ${size} wide`);
      assert.ok(x > 40 && x < 760 && y > 40 && y < 440, `${names[index]} lies at ${x}, ${y}`);
      // Compares with earlier bubbles only, so each pair is measured once.
      for (const other of places.slice(0, index)) assert.ok(Math.hypot(x - other.x, y - other.y) > 80);
    });
    clip.playFrom(`${kind.toLowerCase()}Going`);
    pass(40);
    assert.deepEqual(told, ['came', 'gone']);
    // Once gone, the pop-up must leave nothing behind on the stage.
    assert.equal(clip.children.length, 0);
  });
}
