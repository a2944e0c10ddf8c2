/** How loud a sound seems, in LUFS: as broadcasters measure it, but for sounds of any length. */
import { filter, RATE, type Wave } from './wave.ts';

const BLOCK = Math.round(RATE * 0.4);
const STEP = BLOCK / 4;
const SILENT = -70;

export function loudness(channels: readonly Wave[]): number {
  const length = channels[0]!.length;
  // The ear hears high sounds louder, and deep ones hardly at all.
  const weighted = channels.map((wave) => filter(filter(wave, 'shelf', 1500, Math.SQRT1_2, 4), 'high', 38, 0.5));
  const sums = new Float64Array(length + 1);
  for (let i = 0; i < length; i++) sums[i + 1] = sums[i]! + weighted.reduce((sum, wave) => sum + wave[i]! ** 2, 0);

  const block = Math.min(BLOCK, length);
  const powers: number[] = [];
  for (let start = 0; start + block <= length; start += STEP)
    powers.push((sums[start + block]! - sums[start]!) / block);
  const heard = powers.filter((power) => lufs(power) > SILENT);
  const gate = lufs(mean(heard)) - 10;
  return lufs(mean(heard.filter((power) => lufs(power) > gate)));
}

/** A mono clip comes out of both loudspeakers. */
export const heardLoudness = (channels: readonly Wave[]) =>
  loudness(channels.length === 1 ? [channels[0]!, channels[0]!] : channels);

const lufs = (power: number) => (power > 0 ? -0.691 + 10 * Math.log10(power) : Number.NEGATIVE_INFINITY);
const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
