/** Decodes every sound clip and listens to it as far as numbers can. */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { MPEGDecoder } from 'mpg123-decoder';
import { type Clip, clips, utterances } from '../audio/clips.ts';
import { fingerprint, isPossible, recorded } from '../audio/journal.ts';
import { mannerOf } from '../audio/manners.ts';
import { heardLoudness } from '../audio/studio/loudness.ts';
import { unspokenOf } from '../audio/studio/takes.ts';
import { filter, type Wave } from '../audio/studio/wave.ts';
import { soundIn } from '../src/kit/sound.ts';
import { recordingOf } from '../tools/hearing.ts';

/**
 * Measures the recordings instead of playing them: a clip is decoded to samples, and `listen` puts
 * what is wrong with its peak, start, loudness, length and loop seam into words. Other tests hold
 * the table of clips against the journal, the folder and the names in the scripts, and the ticks
 * in `seen` against the strokes in the waves. The first and the last test gather faults and assert
 * at the end, so that one run names them together. A decoder has to be ready before it decodes,
 * and is reset before the next recording.
 */
const folder = join(import.meta.dirname, '../www/public/sounds');

test('every clip is heard at once, in its loudness, without a crack or a gap', async () => {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const faults: string[] = [];
  for (const [id, clip] of Object.entries(clips)) {
    const { channelData, sampleRate, errors } = decoder.decode(recordingOf(id));
    await decoder.reset();
    if (errors.length > 0) faults.push(`${id}: ${errors[0]!.message}`);
    else faults.push(...listen(channelData, sampleRate, clip).map((fault) => `${id}: ${fault}`));
  }
  decoder.free();
  assert.deepEqual(faults, []);
});

test('every clip sounds as it is told now, in the words that are shown', () => {
  // A clip without an entry in the journal counts as changed too, since undefined equals no
  // fingerprint.
  const changed = Object.keys(clips).filter((id) => isPossible(clips[id]!) && recorded[id] !== fingerprint(clips[id]!));
  const old = new Set([...unspokenOf(utterances), ...changed]);
  assert.equal(old.size, 0, `To be recorded anew, by npm run audio: ${[...old].join(', ')}`);
});

test('the folder holds these clips alone, and they load quickly', () => {
  const files = readdirSync(folder);
  // A file that does not end in .mp3 keeps its whole name for the lookup, and so turns up here as
  // a stranger.
  assert.deepEqual(
    files.filter((file) => !clips[file.replace(/\.mp3$/, '')]),
    [],
  );
  const bytes = files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
  assert.ok(bytes <= 11_000_000, `${bytes} bytes`);
});

test('music and the air of a place know their manners: they lie under the words', () => {
  const grounds = Object.entries(clips).filter(([, { kind }]) => kind === 'music' || kind === 'ambience');
  assert.deepEqual(
    grounds.filter(([id]) => mannerOf(id).part === 'noise').map(([id]) => id),
    [],
  );
});

test('nobody plays a sound that does not exist', () => {
  const source = join(import.meta.dirname, '../src');
  const scripts = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.ts'));
  const named = scripts.flatMap((name) => readFileSync(join(source, name), 'utf8').match(/\b\w+_Frondisel\b/g) ?? []);
  // If the search found next to nothing, the check below would pass without having checked
  // anything.
  assert.ok(named.length > 100);
  assert.deepEqual(
    named.filter((id) => !clips[id]),
    [],
  );
});

test('a loop keeps its time in browsers that cut off what an encoder adds, and in the others', async () => {
  const [cutting, other] = [new MPEGDecoder(), new MPEGDecoder({ enableGapless: false })];
  await Promise.all([cutting.ready, other.ready]);
  for (const id of ['ClapSound_Frondisel', 'HoneyBee_Frondisel', 'TV1_Frondisel']) {
    const file = recordingOf(id);
    const [exact, all] = [cutting, other].map((decoder) => decoder.decode(file).channelData[0]!) as [Wave, Wave];
    // The copy's buffer begins with the file's first byte and holds nothing else, which is not
    // certain of the buffer behind a view.
    const { from, seconds } = soundIn(new Uint8Array(file).buffer)!;
    assert.equal(Math.round(seconds * 44100), exact.length, id);
    const start = Math.round(from * 44100);
    // Both must hold the same samples once the lead is skipped: with `from` at 0.05 s, `start` is
    // 2205, and samples 11205 to 11304 of the uncut wave are compared with 9000 to 9099 of the cut
    // one.
    assert.deepEqual(all.slice(start + 9000, start + 9100), exact.slice(9000, 9100), id);
    await Promise.all([cutting.reset(), other.reset()]);
  }
  cutting.free();
  other.free();
});

/** On which ticks hands meet, things land and water gulps in the picture */
const seen: Record<string, number[]> = {
  BottleHop: [4, 17],
  BubblesDisappear: [4, 10, 17, 24],
  ButterflyJarAppear: [6, 10, 13],
  ClapSound: [5, 16, 27, 38, 49, 60, 71],
  ClockAlarm: [4, 20],
  DrinkJuice: [3, 9, 15, 21],
  DropInDustbin: [10],
  FingerClap: [11],
  Jump: [6],
  Shaking: [13],
  StageTapping: [4, 13, 22, 31],
  Tabourine1: [5, 13, 20],
  TivvyFly: [80],
  VirFall: [7, 18],
  ZazorClap: [7, 22],
};

test('what is seen to clap, land or gulp is heard on that tick', async () => {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const missed: string[] = [];
  for (const [name, ticks] of Object.entries(seen)) {
    const { channelData, sampleRate } = decoder.decode(recordingOf(`${name}_Frondisel`));
    await decoder.reset();
    // Bends of the curve tell a stroke from what still rings.
    const strength = (from: number, to: number) => {
      // Ticks are 1/24 s, or 1837.5 samples at 44100 Hz. A tick in `seen` has to be 2 or more,
      // because a negative start would count from the end of the wave.
      const part = channelData[0]!.subarray((from * sampleRate) / 24, (to * sampleRate) / 24);
      // The mean makes windows of different length comparable. The first sample has none before it
      // in the window and adds 0.
      return part.reduce((sum, value, i) => sum + (value - (part[i - 1] ?? value)) ** 2, 0) / part.length;
    };
    // For tick 5, ticks 4.5 to 6 must be at least twice as strong as 3.5 to 4.5.
    for (const tick of ticks)
      if (strength(tick - 0.5, tick + 1) < 2 * strength(tick - 1.5, tick - 0.5)) missed.push(`${name} on ${tick}`);
  }
  decoder.free();
  assert.deepEqual(missed, []);
});

function listen(channels: Float32Array[], rate: number, { kind, lufs, loops, rests, line }: Clip): string[] {
  const faults: string[] = [];
  const length = channels[0]!.length;
  // Reduced rather than spread into `Math.max`, since a wave has far more samples than a call can
  // take as arguments.
  const peaks = channels.map((wave) => wave.reduce((peak, value) => Math.max(peak, Math.abs(value)), 0));
  const peak = Math.max(...peaks);
  if (peak >= 1) faults.push(`clips at ${peak.toFixed(2)}`);

  // The sound starts where the first channel passes a hundredth of the loudest peak, so faint
  // noise before it still counts as silence.
  const heardAt = Math.min(...channels.map((wave) => wave.findIndex((value) => Math.abs(value) > peak / 100))) / rate;
  if (heardAt > 0.03 && !rests) faults.push(`starts only after ${heardAt.toFixed(3)} s`);

  const off = heardLoudness(channels) - lufs;
  // Written as a negation so that NaN, which fails every comparison, is a fault as well.
  if (!(Math.abs(off) <= 2)) faults.push(`${off.toFixed(1)} dB from its loudness`);

  if (kind === 'effect') {
    // The loudspeaker of a phone plays hardly anything below 400 Hz.
    const onPhone = channels.map((wave) => filter(filter(wave, 'high', 400), 'high', 400));
    // A clip that measures -16 in full and -28 after the filters has lost 12 and is reported.
    const lost = heardLoudness(channels) - heardLoudness(onPhone);
    if (lost > 10) faults.push(`is ${lost.toFixed(0)} dB softer on a phone`);
  }

  // A line of 48 ticks may last 2.1 s; a clip without a line may last as long as it likes.
  const longest = line ? line.ticks / 24 + 0.1 : Number.POSITIVE_INFINITY;
  if (length / rate > longest) faults.push(`talks for ${(length / rate).toFixed(2)} s, ${longest.toFixed(2)} at most`);

  if (loops && channels.some((wave) => crackles(wave, rate))) faults.push('its end does not run into its beginning');
  return faults;
}

/** Where two sounds are badly joined, the curve bends more sharply than anywhere near. */
function crackles(wave: Float32Array, rate: number): boolean {
  const reach = Math.round(rate * 0.02);
  // The end is put before the beginning, as a loop plays them, so the seam lies between `reach -
  // 1` and `reach`.
  const joined = [...wave.slice(-reach), ...wave.slice(0, reach)];
  const bends = joined.slice(2).map((value, i) => Math.abs(value - 2 * joined[i + 1]! + joined[i]!));
  // Bends `reach - 2` and `reach - 1` span the seam, and one more is taken on either side.
  // `splice` also removes these four, so the next line compares them with the others alone.
  const atSeam = Math.max(...bends.splice(reach - 3, 4));
  // The small addition lets nearly silent seams pass: if the other bends reach 0.01, the limit is
  // 0.017.
  return atSeam > 1.5 * Math.max(...bends) + 0.002;
}
