import assert from 'node:assert/strict';
import test from 'node:test';
import { Shelf } from './pictures.ts';

/** All of a PNG that is read before it is unpacked. */
function png(width: number, height: number): ArrayBuffer {
  const bytes = new DataView(new ArrayBuffer(60));
  bytes.setUint32(0, 0x89504e47);
  bytes.setUint32(16, width);
  bytes.setUint32(20, height);
  bytes.setUint32(52, 0x49454e44);
  return bytes.buffer as ArrayBuffer;
}

test('a picture is unpacked when it is asked for, and packed again when others need its room and nobody draws it', async () => {
  let closed = 0;
  const shelf = new Shelf(async () => ({ close: () => closed++ }) as unknown as ImageBitmap);
  const [old, seen, next] = [png(4000, 2500), png(4000, 2500), png(4000, 2500), png(2000, 2500)].map((bytes) =>
    shelf.take(bytes),
  );
  assert.deepEqual([old!.width, old!.height], [4000, 2500]);
  await Promise.all([old!.unpack(), seen!.unpack()]);
  await next!.unpack();
  assert.equal(shelf.size, 120e6);

  shelf.turns++;
  assert.ok(seen!.unpacked);
  await shelf.take(png(4000, 2500)).unpack();
  assert.equal(closed, 1);
  assert.equal(shelf.late.size, 0);
  assert.equal(old!.unpacked, null, 'drawn packed, it draws nothing');
  assert.deepEqual([...shelf.late], [old]);
  await old!.unpack();
  await Promise.resolve();
  assert.ok(old!.unpacked);
  assert.equal(shelf.late.size, 0);
});

test('half a file is no picture, and one that cannot be unpacked is not asked for again and again', async () => {
  let tries = 0;
  const shelf = new Shelf(async () => {
    tries++;
    throw new Error();
  });
  assert.throws(() => shelf.take(png(10, 10).slice(0, 59)));
  const picture = shelf.take(png(10, 10));
  for (let frame = 0; frame < 5; frame++) {
    assert.equal(picture.unpacked, null);
    await new Promise(setImmediate);
  }
  assert.equal(tries, 1);
  assert.equal(shelf.late.size, 0);
});
