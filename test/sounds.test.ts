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
