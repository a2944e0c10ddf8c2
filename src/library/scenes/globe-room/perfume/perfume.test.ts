// What the child pours is what she sees, in the jar, in the bottle, and wherever the perfume shows later.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../../../../tools/canvas.ts';
import { showQuietly } from '../../../../../tools/quiet-game.ts';
import { newCanvas } from '../../../../kit/canvas.ts';
import { Stage } from '../../../../kit/stage.ts';

drawInNode();
const pictures = drawnPictures();

/** The colour of each liquid that a clip has shown, from the first picture in which it was seen. */
function coloursIn(symbol: string, mixture: object): Record<string, string> {
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  const clip = showQuietly(stage, symbol, pictures, mixture);
  const seen: Record<string, string> = {};
  // Stepping once for each frame also reaches the liquids that come late, such as liquid2, which
  // enters mtjarcolordrop1 at frame 9.
  for (let tick = 0; tick < clip.plan.frames; tick++) {
    stage.step();
    for (const { layer } of clip.plan.layers) {
      const part = layer.name && /liquid|bottle|mixingJar|innerPerfume/.test(layer.name) && clip.part(layer.name);
      // A layer has no part while it is outside its from and to. A part that hangs deeper than the
      // clip itself is not counted either.
      if (!part || part.parent !== clip) continue;
      // The first label stays, and each later tick is held against it, so a liquid that shows
      // another colour for a single tick fails here.
      seen[layer.name!] ??= part.label;
      assert.equal(part.label, seen[layer.name!], `${layer.name} of ${symbol} changes its colour`);
    }
  }
  return seen;
}

for (const [first, second, both] of [
  ['perfume2', 'perfume3', 'orange'],
  ['perfume3', 'perfume2', 'orange'],
  ['perfume3', 'perfume1', 'purple'],
  ['perfume1', 'perfume3', 'purple'],
]) {
  test(`${first} and then ${second} are seen to become ${both}`, () => {
    // colorC is what is being poured now, color1 what went in first. In the second pour they
    // differ: for perfume2 and then perfume3, bottle1 must show perfume3 while liquid1 keeps
    // perfume2.
    const one = { colorC: first, color1: first, finalColor: both };
    const two = { colorC: second, color1: first, color2: second, finalColor: both };
    // The whole record is compared, so a liquid that never appears fails just like one in the
    // wrong colour.
    assert.deepEqual(coloursIn('mtjarcolordrop1', one), { bottle1: first, liquid11: first, liquid2: first });
    assert.deepEqual(coloursIn('mtjarcolor1', one), { liquid1: first });
    assert.deepEqual(coloursIn('mtjarcolordrop2', two), {
      bottle1: second,
      liquid11: second,
      liquid2: second,
      liquid1: first,
    });
    assert.deepEqual(coloursIn('mtjarcolor2', two), { liquid1: first, liquid2: second });
    assert.deepEqual(coloursIn('mtjarcolormix', two), { liquid1: first, liquid2: second, liquid3: both });
    assert.deepEqual(coloursIn('mtjarcolormixdrag', two), { liquid1: both });
    assert.deepEqual(coloursIn('mc_perfume_bottle_nocap', two), {
      liquid4: both,
      mixingJar1: both,
      liquid5: both,
      liquid6: both,
    });
    assert.deepEqual(coloursIn('mc_perfume_for_drag_spray_step4', two), { innerPerfume: both });
  });
}
