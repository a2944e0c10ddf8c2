/** The last hand on every clip: no silence in front, the right loudness, no clipping. */
import { heardLoudness } from './loudness.ts';
import { decibels, gain, RATE, samples, type Wave } from './wave.ts';

const CEILING = decibels(-1.5);
/** Below the loudest moment by this much, nobody hears the beginning or the end of a clip. */
const [HEARD_START, HEARD_END] = [decibels(-40), decibels(-52)];
/** A soft consonant begins a little before it is heard, but a touch has to be answered at once. */
const LEAD_IN = 0.01;

interface Finish {
  lufs: number;
  loops: boolean;
  /** Its beginning stays where it is, silent or not. */
  rests: boolean;
}

export function master(channels: readonly Wave[], { lufs, loops, rests }: Finish): Wave[] {
  const tight = rests ? [...channels] : loops ? turned(channels) : trimmed(channels);
  let out = tight;
  // The limiter takes a little loudness away, so the level is found in a few steps.
  let factor = 1;
  for (let round = 0; round < 4; round++) {
    factor *= decibels(lufs - heardLoudness(out));
    out = limited(
      tight.map((wave) => gain(wave, factor)),
      loops,
    );
  }
  return out;
}

const peakOf = (channels: readonly Wave[]) =>
  channels.reduce((peak, wave) => wave.reduce((high, value) => Math.max(high, Math.abs(value)), peak), 0);

const firstAbove = (channels: readonly Wave[], level: number) =>
  Math.min(...channels.map((wave) => wave.findIndex((value) => Math.abs(value) > level)).filter((at) => at >= 0));
const lastAbove = (channels: readonly Wave[], level: number) =>
  Math.max(...channels.map((wave) => wave.findLastIndex((value) => Math.abs(value) > level)));

export function trimmed(channels: readonly Wave[]): Wave[] {
  const peak = peakOf(channels);
  const start = Math.max(0, firstAbove(channels, peak * HEARD_START) - samples(LEAD_IN));
  const end = Math.min(channels[0]!.length, lastAbove(channels, peak * HEARD_END) + samples(0.02));
  const [rise, fall] = [samples(0.002), Math.min(samples(0.03), end - start)];
  return channels.map((wave) =>
    wave.slice(start, end).map((value, i, all) => value * Math.min(1, i / rise, (all.length - 1 - i) / fall)),
  );
}

/**
 * A loop has no beginning of its own: it may start where there is something to hear. Just before that, its seam is laid
 * into the stillest moment, since players that convert the sampling rate bend the last and first few samples.
 */
function turned(channels: readonly Wave[]): Wave[] {
  const length = channels[0]!.length;
  const at = (wave: Wave, i: number) => wave[(i + length) % length]!;
  const heard = firstAbove(channels, peakOf(channels) * HEARD_START);
  const reach = 16;
  let [seam, least] = [heard, Number.POSITIVE_INFINITY];
  for (let start = heard - samples(0.02); start <= heard; start++) {
    let unrest = 0;
    for (let i = start - reach; i < start + reach; i++) for (const wave of channels) unrest += at(wave, i) ** 2;
    if (unrest < least) [seam, least] = [start, unrest];
  }
  return channels.map((wave) => wave.map((_, i) => at(wave, i + seam)));
}

/** Turns down the moments that would clip, a little ahead of time and for a little longer. */
function limited(channels: readonly Wave[], loops: boolean): Wave[] {
  if (peakOf(channels) <= CEILING) return [...channels];
  const length = channels[0]!.length;
  const [ahead, release] = [samples(0.002), Math.exp(-1 / (0.06 * RATE))];
  const needed = new Float32Array(length);
  for (let i = 0; i < length; i++) {
    const level = Math.max(...channels.map((wave) => Math.abs(wave[i]!)));
    needed[i] = Math.min(1, CEILING / Math.max(level, 1e-9));
  }
  // Backwards: be down in time. Forwards: come back slowly. A loop is gone through twice, so that its ends agree.
  const rounds = loops ? 2 : 1;
  const held = new Float32Array(length).fill(1);
  let level = 1;
  for (let i = length * rounds - 1; i >= 0; i--) {
    level = Math.min(needed[i % length]!, 1 - (1 - level) * Math.exp(-3 / ahead));
    held[i % length] = level;
  }
  for (let i = 0; i < length * rounds; i++) {
    level = Math.min(held[i % length]!, 1 - (1 - level) * release);
    held[i % length] = level;
  }
  return channels.map((wave) => wave.map((value, i) => value * held[i]!));
}
