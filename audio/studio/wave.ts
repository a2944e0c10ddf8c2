/**
 * Sound as numbers: one Float32Array a channel, 44,100 samples a second, full scale at 1.
 *
 *   const ping = shape(sine(0.4, { 0: 440, 0.4: 880 }), { 0: 0, 0.01: 1, 0.4: 0 });
 *   const two = mix([0, ping], [0.2, ping, 0.5]);      each part at its second, with its gain
 */

export const RATE = 44100;

export type Wave = Float32Array;
/** Values at certain seconds, straight between them and level outside: { 0: 440, 0.5: 880 } */
export type Glide = Readonly<Record<number, number>>;

export const samples = (seconds: number) => Math.round(seconds * RATE);
/**
 * The nearest length that fills whole mp3 frames. In a loop of such a length the end and the beginning are encoded with
 * the same small errors, which then do not crackle where they meet.
 */
export const wholeFrames = (seconds: number) => (Math.round((seconds * RATE) / 1152) * 1152) / RATE;
export const silence = (seconds: number): Wave => new Float32Array(samples(seconds));
export const decibels = (db: number) => 10 ** (db / 20);
export const halfTones = (steps: number) => 2 ** (steps / 12);
export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Random numbers from 0 to 1 that are the same at every rendering. */
export function dice(seed: number): () => number {
  let state = (seed * 2654435761 + 1013904223) >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Reads a glide at any second. */
export function follow(glide: number | Glide): (at: number) => number {
  if (typeof glide === 'number') return () => glide;
  const points = Object.entries(glide)
    .map(([at, value]) => [Number(at), value] as const)
    .sort(([a], [b]) => a - b);
  return (at) => {
    const next = points.findIndex(([second]) => second > at);
    if (next < 0) return points.at(-1)![1];
    if (next === 0) return points[0]![1];
    const [[start, before], [end, value]] = [points[next - 1]!, points[next]!];
    return before + ((value - before) * (at - start)) / (end - start);
  };
}

/** The value at a share of the way (0 to 1) along evenly spaced values. */
export function along(values: readonly number[], share: number): number {
  const at = clamp(share, 0, 1) * (values.length - 1);
  const index = Math.floor(at);
  const here = values[index]!;
  return here + ((values[index + 1] ?? here) - here) * (at - index);
}

export function make(seconds: number, sampleAt: (second: number, index: number) => number): Wave {
  const wave = silence(seconds);
  for (let i = 0; i < wave.length; i++) wave[i] = sampleAt(i / RATE, i);
  return wave;
}

/** A pure tone; its pitch may glide along a curve. */
export function sine(seconds: number, hertz: number | Glide): Wave {
  const pitch = follow(hertz);
  let phase = 0;
  return make(seconds, (at) => {
    const value = Math.sin(phase);
    phase += (2 * Math.PI * pitch(at)) / RATE;
    return value;
  });
}

export function noise(seconds: number, seed = 1): Wave {
  const roll = dice(seed);
  return make(seconds, () => roll() + roll() + roll() + roll() - 2);
}

export function shape(wave: Wave, level: Glide): Wave {
  const at = follow(level);
  return wave.map((value, i) => value * at(i / RATE));
}
/** As loud as it can be: its highest peak at full scale */
export const full = (wave: Wave): Wave =>
  gain(
    wave,
    1 /
      Math.max(
        1e-9,
        wave.reduce((peak, value) => Math.max(peak, Math.abs(value)), 0),
      ),
  );
export const gain = (wave: Wave, factor: number): Wave => wave.map((value) => value * factor);

/** A sound that is struck and dies away: up within `rise`, then down by 60 dB after `fall` seconds. */
export const struck = (wave: Wave, fall: number, rise = 0.003): Wave =>
  wave.map((value, i) => {
    const at = i / RATE;
    return value * Math.min(1, at / rise) * Math.exp((-6.9 * at) / fall);
  });

export function mix(...parts: (readonly [at: number, wave: Wave, gain?: number])[]): Wave {
  const length = Math.max(...parts.map(([at, wave]) => samples(at) + wave.length));
  const sum = new Float32Array(length);
  for (const [at, wave, factor = 1] of parts) {
    const start = samples(at);
    for (let i = 0; i < wave.length; i++) sum[start + i]! += wave[i]! * factor;
  }
  return sum;
}

export function cut(wave: Wave, from: number, to = wave.length / RATE, fade = 0.01): Wave {
  const part = wave.slice(samples(from), samples(to));
  const length = Math.min(samples(fade), part.length);
  for (let i = 0; i < length; i++) part[part.length - 1 - i]! *= i / length;
  return part;
}

type Filter = 'low' | 'high' | 'band' | 'shelf' | 'peak';

/** A second-order filter; its corner may move along a curve. `boost` is in dB, for shelf (upwards) and peak. */
export function filter(wave: Wave, kind: Filter, hertz: number | Glide, q = Math.SQRT1_2, boost = 0): Wave {
  const out = new Float32Array(wave.length);
  const corners = follow(hertz);
  const amp = 10 ** (boost / 40);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  let [b0, b1, b2, a1, a2] = [0, 0, 0, 0, 0];
  for (let i = 0; i < wave.length; i++) {
    if (i === 0 || (typeof hertz !== 'number' && i % 32 === 0)) {
      const corner = clamp(corners(i / RATE), 10, RATE * 0.49);
      const w = (2 * Math.PI * corner) / RATE;
      const cos = Math.cos(w);
      const alpha = Math.sin(w) / (2 * q);
      const root = 2 * Math.sqrt(amp) * alpha;
      const [n0, n1, n2, d0, d1, d2] = {
        low: [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
        high: [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
        band: [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha],
        peak: [1 + alpha * amp, -2 * cos, 1 - alpha * amp, 1 + alpha / amp, -2 * cos, 1 - alpha / amp],
        shelf: [
          amp * (amp + 1 + (amp - 1) * cos + root),
          -2 * amp * (amp - 1 + (amp + 1) * cos),
          amp * (amp + 1 + (amp - 1) * cos - root),
          amp + 1 - (amp - 1) * cos + root,
          2 * (amp - 1 - (amp + 1) * cos),
          amp + 1 - (amp - 1) * cos - root,
        ],
      }[kind] as [number, number, number, number, number, number];
      [b0, b1, b2, a1, a2] = [n0 / d0, n1 / d0, n2 / d0, d1 / d0, d2 / d0];
    }
    const x = wave[i]!;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    out[i] = y;
  }
  return out;
}

/** As a record sounds that turns `speed` times as fast: shorter and higher. */
export function played(wave: Wave, speed: number): Wave {
  const reach = 12;
  const width = Math.max(1, speed);
  return Float32Array.from({ length: Math.floor(wave.length / speed) }, (_, i) => {
    const at = i * speed;
    let sum = 0;
    for (let n = Math.ceil(at - reach * width); n <= at + reach * width; n++) {
      const x = (Math.PI * (n - at)) / width;
      const window = 0.5 + 0.5 * Math.cos(x / reach);
      sum += ((wave[n] ?? 0) * window * (x ? Math.sin(x) / x : 1)) / width;
    }
    return sum;
  });
}

/** The end flows into the beginning: what stands after `seconds` is laid over the start. */
export function endless(wave: Wave, seconds: number): Wave {
  const loop = silence(seconds);
  for (let i = 0; i < wave.length; i++) loop[i % loop.length]! += wave[i]!;
  return loop;
}
