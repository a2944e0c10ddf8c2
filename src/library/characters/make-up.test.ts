// Make-up stays on through every blink and every word, and follows when another shade is chosen.

import assert from 'node:assert/strict';
import test from 'node:test';
import { drawInNode, drawnPictures } from '../../../tools/canvas.ts';
import { showQuietly } from '../../../tools/quiet-game.ts';
import { startState } from '../../controller/state.ts';
import { newCanvas, type Pen } from '../../kit/canvas.ts';
import { Clip } from '../../kit/clip.ts';
import { times } from '../../kit/list.ts';
import { Stage } from '../../kit/stage.ts';
import { Symbols } from '../../kit/symbols.ts';
import { type Cosmetic, cosmetics, type Game } from '../game.ts';
import { plans } from '../index.ts';
import { clip } from '../symbols.ts';
import { pose } from './rig.ts';
import { dressed } from './tivvy.ts';

drawInNode();
const drawn = drawnPictures();

/** The shades that can be seen on a clip, wherever they lie in it. */
const shadesOn = (clip: Clip): string[] =>
  clip.children
    .flatMap((child) => (child instanceof Clip && child.opacity > 0 ? [child.label, ...shadesOn(child)] : []))
    .filter(Boolean);

/** Plays a face part from its start; each call lets so many ticks pass and tells which shades were seen on each. */
function face(name: string, choices: Partial<Game> = {}) {
  // The choices overwrite a fresh start state. The clip and the caller hold this same object, so a
  // test can change a shade later and the running clip sees it.
  const game = Object.assign(startState() as Game, choices);
  const symbols = new Symbols(plans, (id) => drawn(id) ?? null, game);
  // One pixel is enough here, as these tests read labels and opacity and draw nothing.
  const stage = new Stage(newCanvas(1, 1), 1, 1);
  const clip = stage.add(symbols.build(name));
  // Each call goes on from the tick where the last one ended; only a new face starts again at the
  // beginning.
  const after = (ticks: number) =>
    Array.from({ length: ticks }, () => {
      stage.step();
      return shadesOn(clip);
    });
  return { game, clip, after };
}

/**
 * Searches the whole depth below the clip but not the clip itself, and ignores opacity, so a fully
 * faded symbol still counts.
 */
const holds = (clip: Clip, symbol: string): boolean =>
  clip.children.some((child) => child instanceof Clip && (child.symbol === symbol || holds(child, symbol)));

/**
 * Sorted and without duplicates, so that neither the order of the layers nor the number of eyes
 * matters.
 */
const unlike = (all: string[][]) => [...new Set(all.flat())].sort();

for (const eyes of ['Eyefrontblinkm', 'Eyefrontblinkm_look_vir', 'Eyewatchblinkm', 'Babyst4happyteesobmakeup']) {
  test(`${eyes} wear the chosen shades with open, falling and closed lids`, () => {
    const { after } = face(eyes, {
      currentMascara: 'Mascara4',
      currentEyeLiner: 'EyeLiner2',
      currentEyeShadow: 'EyeShadow6',
    });
    // One list a tick, with duplicates kept for the count below: three shades on two eyes make 6,
    // and a shadow on each lid makes 8. A 7 would mean that only one eye has its lid shadow.
    const seen = after(80);
    assert.deepEqual(unlike(seen), ['EyeLiner2', 'EyeShadow6', 'Mascara4']);
    // Lashes, liner and the shadow around each eye; the lids bring another shadow down with them.
    assert.deepEqual([...new Set(seen.map((shades) => shades.length))], [6, 8]);
  });

  test(`${eyes} never wear goggles: what is above a lid pales whenever it is shut`, () => {
    const { clip, after } = face(eyes, { currentEyeShadow: 'EyeShadow4' });
    for (const tick of times(160, (tick) => tick)) {
      after(1);
      // This holds both ways: the shadow around the eye must be paler while the shut lid's shadow
      // is there, and at full strength on every other tick.
      assert.equal(clip.part('shadow2R').opacity < 1, holds(clip, 'eyes02'), `tick ${tick}`);
    }
  });
}

test('bare eyes take on a shade that is chosen while they look', () => {
  const { game, after } = face('Eyefrontblinkm');
  assert.deepEqual(unlike(after(20)), ['EyeLiner0', 'EyeShadow0', 'Mascara0']);
  Object.assign(game, { currentMascara: 'Mascara1', currentEyeLiner: 'EyeLiner1', currentEyeShadow: 'EyeShadow1' });
  // With the 20 ticks before, this makes 41, just past one round of 40 frames. The shades are
  // looked up as a round begins, so these ticks may mix old and new and are not checked.
  after(21);
  assert.deepEqual(unlike(after(40)), ['EyeLiner1', 'EyeShadow1', 'Mascara1']);
});

test('she wakes up bare-faced, and keeps her make-up for the end', () => {
  const choices = { currentMascara: 'Mascara4', currentEyeLiner: 'EyeLiner2', currentEyeShadow: 'EyeShadow6' };
  const seen = (currentLevel: number) => unlike(face('eyesLaughing', { ...choices, currentLevel }).after(3));
  // The choices are set here too, but at level 13 the make-up's own script stops at shade 0
  // instead of looking them up.
  assert.deepEqual(seen(13), ['EyeLiner0', 'EyeShadow0', 'Mascara0']);
  assert.deepEqual(seen(14), ['EyeLiner2', 'EyeShadow6', 'Mascara4']);
});

clip('madeUpHead', { layers: pose(dressed) });
/** Her head on a phone: 844 by 390 points. */
function onPhone(cosmetic: Cosmetic, shade: number): Uint8ClampedArray {
  const wearing: Partial<Game> = {};
  // For EyeShadow and 3 this sets currentEyeShadow to EyeShadow3; all else stays unchosen.
  wearing[`current${cosmetic}`] = `${cosmetic}${shade}`;
  const canvas = newCanvas(200, 180);
  const stage = new Stage(canvas, 200, 180);
  showQuietly(stage, 'madeUpHead', (id) => drawn(id) ?? null, wearing).at(100, 150, 0.8125);
  stage.step();
  stage.look();
  stage.renderOn(canvas.getContext('2d') as unknown as Pen, 1, 0, 0);
  return canvas.getContext('2d')!.getImageData(0, 0, 200, 180).data;
}
const unlikePixels = (one: Uint8ClampedArray, other: Uint8ClampedArray) => {
  let count = 0;
  // Four bytes make a pixel; the fourth, its opacity, is left out.
  for (let i = 0; i < one.length; i += 4) {
    const off = [0, 1, 2].reduce((sum, part) => sum + Math.abs(one[i + part]! - other[i + part]!), 0);
    // The three colour differences are added up: 20 in each makes 60 and does not count yet, 61
    // does.
    if (off > 60) count++;
  }
  return count;
};
for (const cosmetic of cosmetics) {
  test(`a child sees every ${cosmetic} on her, and that it is another one`, () => {
    const faces = times(7, (shade) => onPhone(cosmetic, shade));
    for (const [shade, face] of faces.entries()) {
      // Only earlier shades are compared, so each pair comes up once: 21 pairs for seven shades.
      for (const [other, before] of faces.slice(0, shade).entries()) {
        const seen = unlikePixels(face, before);
        // Shade 0 is the bare face, and paint must differ from it in more than 200 pixels; between
        // two painted shades, more than 120 will do.
        assert.ok(seen > (other ? 120 : 200), `${cosmetic}${shade} differs from ${other} in ${seen} pixels`);
      }
    }
  });
}

test('the talking mouth wears one lipstick on all its lips', () => {
  const { game, after } = face('Babymouth_normal_sync');
  assert.deepEqual(unlike(after(9)), ['Lipstick0']);
  game.currentLipstick = 'Lipstick2';
  // Lips already showing may keep the old shade for a moment, so these three ticks are dropped.
  after(3);
  assert.deepEqual(unlike(after(9)), ['Lipstick2']);
});
