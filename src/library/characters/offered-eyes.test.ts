// In the make-up room a tool paints by places on the stage, not by what it touches: her face has to lie there.
import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../../tools/canvas.ts';
import { showQuietly } from '../../../tools/quiet-game.ts';
import { makeUpPlaces } from '../../controller/scenes/make-up-places.ts';
import { newCanvas } from '../../kit/canvas.ts';
import { Stage } from '../../kit/stage.ts';
import { clip } from '../symbols.ts';
import { eyesFor } from './offered-eyes.ts';
import { pose } from './rig.ts';
import { dressed } from './tivvy.ts';

drawInNode();
const pictures = drawnPictures();
/**
 * The scripts of the offered eyes read these choices to pick their shades, so a value must be
 * there for each.
 */
const wearing = {
  currentMascara: 'Mascara1',
  currentEyeLiner: 'EyeLiner1',
  currentEyeShadow: 'EyeShadow1',
  currentLipstick: 'Lipstick1',
};

for (const cosmetic of Object.keys(makeUpPlaces) as (keyof typeof makeUpPlaces)[]) {
  test(`${cosmetic} is painted where a tool looks for it`, () => {
    const body = `offers${cosmetic}`;
    // Each round registers a body under its own name, so the tests do not overwrite one another's
    // eyes.
    clip(body, { layers: pose(dressed, { eyes: { show: eyesFor[cosmetic] } }) });
    const stage = new Stage(newCanvas(1, 1), 800, 480);
    const tivvy = showQuietly(stage, body, pictures, wearing).at(380.4, 304.2, 1.234);
    stage.step();
    for (const { part, x, y } of makeUpPlaces[cosmetic]) {
      // The names are a path: each one is looked up inside the part found before it, starting from
      // the whole figure.
      const painted = part.reduce((clip, name) => clip.part(name), tivvy);
      const within = ([from, to]: readonly [number, number], at: number) => at >= from && at <= to;
      let [all, found] = [0, 0];
      // Every second point is tried, 120 across by 70 down. What lies beyond this grid counts
      // neither for nor against.
      for (let across = 260; across < 500; across += 2) {
        for (let down = 190; down < 330; down += 2) {
          if (!painted.touches(across, down)) continue;
          all++;
          if (within(x, across) && within(y, down)) found++;
        }
      }
      // With 100 points touched, 75 inside fail and 76 pass. A part touched nowhere gives 0 / 0,
      // which is NaN, and fails too.
      assert.ok(found / all > 0.75, `${part.join('.')}: only ${found} of ${all} points`);
    }
  });
}
