/** Decodes every sound clip and listens to it as far as numbers can. */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { MPEGDecoder } from 'mpg123-decoder';
import { type Clip, clips } from '../audio/clips.ts';
import { heardLoudness } from '../audio/studio/loudness.ts';
import { loopOf } from '../src/kit/sound.ts';

const folder = join(import.meta.dirname, '../www/public/sounds');
const fileOf = (id: string) => join(folder, `${id}.mp3`);

test('every clip is heard at once, in its loudness, without a crack or a gap', async () => {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const faults: string[] = [];
  for (const [id, clip] of Object.entries(clips)) {
    const { channelData, sampleRate, errors } = decoder.decode(readFileSync(fileOf(id)));
    await decoder.reset();
    if (errors.length > 0) faults.push(`${id}: ${errors[0]!.message}`);
    else faults.push(...listen(channelData, sampleRate, clip).map((fault) => `${id}: ${fault}`));
  }
  decoder.free();
  assert.deepEqual(faults, []);
});

test('the folder holds these clips alone, and they load quickly', () => {
  const files = readdirSync(folder);
  assert.deepEqual(
    files.sort(),
    Object.keys(clips)
      .map((id) => `${id}.mp3`)
      .sort(),
  );
  const bytes = files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
  assert.ok(bytes <= 12_000_000, `${bytes} bytes`);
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
    const { channelData, sampleRate } = decoder.decode(readFileSync(fileOf(`${name}_Frondisel`)));
    await decoder.reset();
    // Bends of the curve tell a stroke from what still rings.
    const strength = (from: number, to: number) => {
      const part = channelData[0]!.subarray((from * sampleRate) / 24, (to * sampleRate) / 24);
      return part.reduce((sum, value, i) => sum + (value - (part[i - 1] ?? value)) ** 2, 0) / part.length;
    };
    for (const tick of ticks)
      if (strength(tick - 0.5, tick + 1) < 2 * strength(tick - 1.5, tick - 0.5)) missed.push(`${name} on ${tick}`);
  }
  decoder.free();
  assert.deepEqual(missed, []);
});

function listen(channels: Float32Array[], rate: number, { lufs, loops, rests, line }: Clip): string[] {
  const faults: string[] = [];
  const length = channels[0]!.length;
  const peaks = channels.map((wave) => wave.reduce((peak, value) => Math.max(peak, Math.abs(value)), 0));
  const peak = Math.max(...peaks);
  if (peak >= 1) faults.push(`clips at ${peak.toFixed(2)}`);

  const heardAt = Math.min(...channels.map((wave) => wave.findIndex((value) => Math.abs(value) > peak / 100))) / rate;
  if (heardAt > (line ? 0.03 : 0.05) && !rests) faults.push(`starts only after ${heardAt.toFixed(3)} s`);

  const off = heardLoudness(channels) - lufs;
  if (!(Math.abs(off) <= 2)) faults.push(`${off.toFixed(1)} dB from its loudness`);

  const longest = line ? line.ticks / 24 + 0.1 : Number.POSITIVE_INFINITY;
  if (length / rate > longest) faults.push(`talks for ${(length / rate).toFixed(2)} s, ${longest.toFixed(2)} at most`);

  const { loopStart, loopEnd } = loopOf(channels[0]!, rate);
  const skipped = loopStart + length / rate - loopEnd;
  if (loops && skipped > 0.005) faults.push(`comes round ${skipped.toFixed(3)} s early, its rest taken for padding`);
  if (loops && channels.some((wave) => crackles(wave, rate))) faults.push('its end does not run into its beginning');
  return faults;
}

/** Where two sounds are badly joined, the curve bends more sharply than anywhere near. */
function crackles(wave: Float32Array, rate: number): boolean {
  const reach = Math.round(rate * 0.02);
  const joined = [...wave.slice(-reach), ...wave.slice(0, reach)];
  const bends = joined.slice(2).map((value, i) => Math.abs(value - 2 * joined[i + 1]! + joined[i]!));
  const atSeam = Math.max(...bends.splice(reach - 3, 4));
  return atSeam > 1.5 * Math.max(...bends) + 0.002;
}
