/*
 * Tests the shelf of pictures with openers of its own instead of the browser's, so that each test
 * decides when unpacking succeeds, waits or fails. `png` makes just enough of a file for `take` to
 * accept it and know its size. The second test also puts such a picture on a stage, to see what is
 * drawn while it is still packed.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { card, drawnAt, red, show, square } from '../../test/kit.ts';
import { Shelf } from './pictures.ts';
import { Picture } from './still.ts';

/** All of a PNG that is read before it is unpacked. */
function png(width: number, height: number): ArrayBuffer {
  const bytes = new DataView(new ArrayBuffer(60));
  bytes.setUint32(0, 0x89504e47);
  bytes.setUint32(16, width);
  bytes.setUint32(20, height);
  // The end mark is looked for 8 bytes before the end, so at 52 of 60.
  bytes.setUint32(52, 0x49454e44);
  return bytes.buffer as ArrayBuffer;
}

test('a picture is unpacked when it is asked for, and packed again when others need its room and it is no longer seen', async () => {
  let closed = 0;
  const shelf = new Shelf(async () => ({ close: () => closed++ }) as unknown as ImageBitmap);
  const [old, seen, next] = [png(4000, 2500), png(4000, 2500), png(4000, 2500), png(2000, 2500)].map((bytes) =>
    shelf.take(bytes),
  );
  assert.deepEqual([old!.width, old!.height], [4000, 2500]);
  await Promise.all([old!.unpack(), seen!.unpack()]);
  await next!.unpack();
  // Each takes 4000 × 2500 × 4 = 40e6 bytes, so three stay below the room of 140e6, and a fourth
  // will exceed it.
  assert.equal(shelf.size, 120e6);

  shelf.turns++;
  await shelf.take(png(4000, 2500)).unpack();
  assert.equal(closed, 0, 'nobody knows yet what the next picture shows');
  // Reading `unpacked` also marks the picture as used in this turn.
  assert.ok(seen!.unpacked);
  shelf.makeRoom();
  assert.equal(closed, 1);
  // Merely asking starts the unpacking again, but the answer is no until that is done.
  assert.equal(old!.isThere, false);
  await old!.unpack();
  assert.ok(old!.unpacked);
});

test('the stage keeps its last picture until nothing is missing in the next one', async () => {
  let unpack = () => {};
  const shelf = new Shelf(
    () =>
      new Promise((done) => {
        // Set only when the shelf first opens the picture; until then `unpack` does nothing.
        unpack = () => done(card as unknown as ImageBitmap);
      }),
  );
  const { stage, clip } = show({ it: { layers: [{ draw: square() }] } });
  const picture = new Picture(shelf.take(png(20, 20)));
  assert.equal(stage.render('wait'), true);
  clip.removeAll();
  clip.add(picture).at(40, 0);
  const seen = () => [drawnAt(stage, 5, 5), drawnAt(stage, 45, 5)];
  assert.deepEqual([stage.render('wait'), seen()], [false, [red, '']]);
  unpack();
  await new Promise(setImmediate);
  assert.deepEqual([stage.render('wait'), seen()], [true, ['', red]]);
});

test('half a file is no picture, and one that cannot be unpacked is not asked for again and again', async () => {
  let tries = 0;
  const shelf = new Shelf(async () => {
    tries++;
    throw new Error();
  });
  // One byte short is still above the least length, but the end mark is no longer where it is
  // looked for.
  assert.throws(() => shelf.take(png(10, 10).slice(0, 59)));
  const picture = shelf.take(png(10, 10));
  for (let frame = 0; frame < 5; frame++) {
    // Each look calls `unpack` again, which hands back the promise it kept from the failed try.
    assert.equal(picture.unpacked, null);
    await new Promise(setImmediate);
  }
  assert.equal(tries, 1);
  assert.ok(picture.isThere, 'nobody waits for it');
});
