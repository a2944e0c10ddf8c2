// The whole library at once: nothing in it names what does not exist, and every clip can be played from end to end.
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import test from 'node:test';
import { fileURLToPath } from 'node:url';
import { drawInNode, drawnPictures } from '../../tools/canvas.ts';
import { showQuietly } from '../../tools/quiet-game.ts';
import { startState } from '../controller/state.ts';
import { newCanvas } from '../kit/canvas.ts';
import { Clip } from '../kit/clip.ts';
import type { World } from '../kit/plan.ts';
import { Stage } from '../kit/stage.ts';
import { Symbols } from '../kit/symbols.ts';
import { plans } from './index.ts';

drawInNode();
/**
 * One set of pictures serves every test below; only the stages and Symbols are made anew.
 */
const pictures = drawnPictures();

test('every symbol and picture that a clip shows exists', () => {
  assert.deepEqual(new Symbols(plans, pictures, {} as World).faults(), []);
});

// A key counts as wrong when it comes after the layer's first frame, names no start and does not
// switch the layer off. With from at 5 and keys on 5 and 9, only the one on 9 is looked at. A
// start of 0 is a start, too, hence the comparison with undefined.
test('no clip that runs in step with its parent is set back by a key that only moves it', () => {
  const symbols = new Symbols(plans, pictures, {} as World);
  const setBack = [...plans].flatMap(([name, told]) => {
    const { layers = [] } = typeof told === 'function' ? told() : told;
    return layers.flatMap(({ show, mode, loop, from = 0, keys = {} }) => {
      // A layer that leaves loop out is passed over as well, since only a plain false counts. A
      // symbol of one frame has no other frame to be set back from.
      if (mode !== 'synched' || loop !== false || !show || symbols.planOf(show).frames < 2) return [];
      const wrong = Object.entries(keys).filter(
        ([frame, { start, on }]) => Number(frame) > from && start === undefined && on !== false,
      );
      return wrong.map(([frame]) => `${show} in ${name}, on frame ${frame}`);
    });
  });
  assert.deepEqual(setBack, []);
});

test('every file of the library and every story belongs to the game', () => {
  // Tests are left out because nothing imports them; they would all be reported as forgotten.
  const filesIn = (folder: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
      .map((file) => join(folder, file));
  const here = fileURLToPath(new URL('.', import.meta.url));
  const stories = join(here, '../controller/scenes');
  const files = [...filesIn(here), ...filesIn(stories)];
  // Each path is joined to the folder of the file that names it, so that it can be compared with
  // what filesIn returns. This needs relative paths in single quotes, written out with their .ts
  // ending. The controller's own files are read only for what they import.
  const imported = new Set(
    [...files, ...filesIn(join(here, '../controller'))].flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(/(?:import|from) '(\..*?)'/g)].map(([, to]) => join(dirname(file), to!)),
    ),
  );
  const heads = [here, stories].map((folder) => join(folder, 'index.ts'));
  const forgotten = files.filter((file) => !imported.has(file) && !heads.includes(file));
  assert.deepEqual(forgotten, [], 'no index.ts names them');
});

test('every clip plays through, its scripts included', () => {
  const broken: string[] = [];
  // What Tivvy wears at first need not have a label: the first page shows it.
  const plain: unknown[] = Object.values(startState());
  for (const way of ['playFrom', 'stopAt'] as const) {
    const send = Clip.prototype[way];
    // It has to be a function and no arrow: this is the clip that was called, and its own plan
    // holds the labels. Frame numbers pass unchecked.
    Clip.prototype[way] = function (place) {
      if (typeof place === 'string' && !(place in this.plan.labels) && !plain.includes(place))
        throw new Error(`${this.symbol} has no label "${place}"`);
      send.call(this, place);
    };
  }
  for (const name of plans.keys()) {
    // Each clip gets its own stage, so nothing left standing by one can disturb the next.
    const stage = new Stage(newCanvas(1, 1), 800, 480);
    try {
      const clip = showQuietly(stage, name, pictures);
      // The clip is also set on every frame by number, so a script that stops it or sends it
      // elsewhere cannot keep the later frames from their turn.
      for (let frame = 0; frame < clip.plan.frames; frame++) {
        stage.step();
        clip.stopAt(frame);
      }
    } catch (error) {
      const { message } = error as Error;
      // Most mistakes name their clip themselves.
      broken.push(message.startsWith(name) ? message : `${name}: ${message}`);
    }
  }
  assert.deepEqual(broken, []);
});
