/*
 * Checks what WebSounds starts, stops, decodes and lets through, against a fake AudioContext that
 * records it. Each test gets a fresh pair from `ready`, plays some sounds, lets `decoding` pass so
 * that they begin, and then reads the output's list of started sounds in order. Nothing really
 * sounds and no time passes by itself: gains jump to their targets at once, and a test sets the
 * state or the clock by hand.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { WebSounds } from './sound.ts';

/** A browser's sound output that keeps a list of what it was told to start; a file's first byte is its length in MB. */
class Output {
  /**
   * WebSounds keeps its context private, so the newest one is found here, by the tests and by each
   * source that starts.
   */
  static now: Output;
  state = 'running';
  currentTime = 0;
  destination = {};
  started: { megabytes: number; loop: boolean; from: number; volume: number; stopped: boolean; heard: () => number }[] =
    [];

  constructor() {
    Output.now = this;
  }
  private waking = false;
  resume() {
    this.state = 'running';
    this.waking = true;
    // The state says running at once, but it is awake only a microtask later; to suspend it in
    // between fails the test.
    return Promise.resolve().then(() => {
      this.waking = false;
    });
  }
  suspend() {
    assert.ok(!this.waking, 'Stopped before it is awake, a browser never plays again');
    this.state = 'suspended';
    return Promise.resolve();
  }
  createGain() {
    const gain = {
      value: 1,
      setTargetAtTime(value: number) {
        gain.value = value;
      },
    };
    const node = {
      gain,
      next: null as { loudness: number } | null,
      connect(to: { loudness: number }) {
        node.next = to;
      },
      disconnect() {},
      // Multiplies all gains on the way out. The destination has no loudness and counts as 1, so
      // noise at 1 behind a way at 0.4 gives 0.4.
      get loudness(): number {
        return gain.value * (node.next?.loudness ?? 1);
      },
    };
    return node;
  }
  createBufferSource() {
    const entry = { megabytes: 0, loop: false, from: 0, volume: 1, stopped: false, heard: () => 0 };
    return {
      buffer: { length: 0 },
      loop: false,
      // The volume is noted once, as the source is connected; `heard` is worked out at each call
      // and follows later changes.
      connect(to: { gain: { value: number }; loudness: number }) {
        entry.volume = to.gain.value;
        entry.heard = () => to.loudness;
      },
      start(_when: number, from: number) {
        const megabytes = this.buffer.length / 250_000;
        // Object.assign hands back the same entry, so a later stop shows in the list.
        Output.now.started.push(Object.assign(entry, { megabytes, loop: this.loop, from }));
      },
      stop() {
        entry.stopped = true;
      },
    };
  }
  async decodeAudioData(bytes: ArrayBuffer) {
    // One channel at 4 bytes a sample makes 250,000 samples 1 MB: a first byte of 20 gives
    // 5,000,000 samples, or 20 MB.
    const length = new Uint8Array(bytes)[0]! * 250_000;
    return {
      length,
      duration: length / 48000,
      numberOfChannels: 1,
      sampleRate: 48000,
      getChannelData: () => new Float32Array(8).fill(1),
    };
  }
}
// Early enough after the import, since a context is made only when a WebSounds is.
Object.assign(globalThis, { AudioContext: Output });

function ready(megabytes: Record<string, number>) {
  const sounds = new WebSounds();
  for (const [id, size] of Object.entries(megabytes)) sounds.add(id, Uint8Array.of(size).buffer);
  return { sounds, output: Output.now };
}
/**
 * A timer fires after all waiting promises, so by then the buffers are decoded and their sounds
 * have begun.
 */
const decoding = () => new Promise((done) => setTimeout(done));

test('what is decoded stays under 64 MB; sounds that are silent make room before those that play', async () => {
  const { sounds, output } = ready({ song: 20, rain: 20, bird: 20, wind: 20, bell: 20 });
  const song = sounds.play('song', true);
  // Song, rain and bird take 60 MB. Wind would make it 80, so rain, silent the longest, goes; bell
  // then drives out bird.
  for (const id of ['rain', 'bird']) {
    const sound = sounds.play(id);
    await decoding();
    sound.stop();
  }
  for (const id of ['wind', 'bell']) {
    sounds.play(id);
    await decoding();
    assert.ok(sounds.decodedSize < 64e6, `${sounds.decodedSize} bytes with ${id}`);
  }
  assert.equal(output.started[0]!.stopped, false, 'the song plays on');
  // Now song, wind and bell all play, so the one asked for first, the song, is stopped to make
  // room.
  sounds.play('rain');
  await decoding();
  assert.equal(output.started.length, 6, 'what has made room is decoded again');
  assert.ok(sounds.decodedSize < 64e6, 'even when everything plays at once');
  song.stop();
});

test('too many of one sound cut the earliest, and a silent handle cuts nothing', async () => {
  const { sounds, output } = ready({ click: 1 });
  sounds.play('unknown').stop();
  // The seventh and eighth press cut the first two before they are decoded, so only six ever
  // start.
  for (let press = 0; press < 8; press++) sounds.play('click');
  await decoding();
  assert.equal(output.started.length, 6);
  sounds.play('click');
  await decoding();
  assert.deepEqual(
    output.started.map(({ stopped }) => stopped),
    [true, false, false, false, false, false, false],
  );
});

test('before the first touch only loops wait to be heard, each at the volume it was given', async () => {
  const { sounds, output } = ready({ music: 2, click: 1 });
  output.state = 'suspended';
  // The volume is set after `play` but still counts, because the sound begins only once its
  // promise is settled.
  sounds.play('music', true).volume = 0.2;
  sounds.play('click');
  await decoding();
  sounds.wake();
  sounds.play('click');
  await decoding();
  assert.deepEqual(
    output.started.map(({ megabytes, loop, volume }) => ({ megabytes, loop, volume })),
    [
      { megabytes: 2, loop: true, volume: 0.2 },
      { megabytes: 1, loop: false, volume: 1 },
    ],
  );
});

test('held sounds stay held whatever is touched, and what is played as they are let go is heard', async () => {
  const { sounds, output } = ready({ words: 2, click: 1 });
  sounds.play('words');
  await decoding();
  sounds.hold(true);
  sounds.wake();
  assert.equal(output.state, 'suspended');
  sounds.hold(false);
  sounds.play('click');
  await decoding();
  assert.deepEqual([output.state, output.started.length], ['running', 2]);
  assert.equal(output.started[0]!.stopped, false);
  // The last hold comes while the output is still waking, so it has to wait until the resume is
  // over.
  for (const still of [true, false, true]) sounds.hold(still);
  await decoding();
  assert.equal(output.state, 'suspended');
});

test('a loop that had to be decoded first comes in where it would be by now', async () => {
  const { sounds, output } = ready({ dance: 2, click: 1 });
  sounds.play('dance', true);
  sounds.play('click');
  // The clock moves on before the buffer is there: the loop is 0.5 s late and starts at 0.5, while
  // the click starts at 0.
  output.currentTime = 0.5;
  await decoding();
  assert.deepEqual(
    output.started.map(({ from }) => from),
    [0.5, 0],
  );
});

test('noise steps back while somebody speaks, and music does not', async () => {
  const { sounds, output } = ready({ music: 1 });
  sounds.add('wings', Uint8Array.of(1).buffer, 1, 'noise');
  sounds.add('hello', Uint8Array.of(1).buffer, 1, 'voice');
  sounds.play('music', true);
  sounds.play('wings', true);
  await decoding();
  const heard = () => output.started.slice(0, 2).map((sound) => sound.heard());
  // Noise steps back as soon as the voice is asked for, even before it is decoded.
  const hello = sounds.play('hello');
  assert.deepEqual(heard(), [1, 0.4]);
  hello.stop();
  assert.deepEqual(heard(), [1, 1]);
});

test('a solo silences the music of the place, however it ends, and nothing else', async () => {
  const { sounds, output } = ready({ click: 1 });
  sounds.add('room', Uint8Array.of(1).buffer, 1, 'backdrop');
  sounds.add('piccolo', Uint8Array.of(1).buffer, 1, 'solo');
  sounds.play('room', true);
  sounds.play('click');
  await decoding();
  const heard = () => output.started.slice(0, 2).map((sound) => sound.heard() > 0.001);
  // Two solos at once: the music may come back only when the last of them has ended.
  const solos = [sounds.play('piccolo'), sounds.play('piccolo')];
  assert.deepEqual(heard(), [false, true]);
  await decoding();
  solos[0]!.stop();
  assert.deepEqual(heard(), [false, true], 'the other one plays on');
  solos[1]!.stop();
  assert.deepEqual(heard(), [true, true]);
});
