/**
 * A throat made of numbers. It sounds a row of frames, each with the colour of a speech sound (a mel-cepstrum), and
 * lets everything else be chosen freely: the melody, the size of the throat, how much breath is in the voice.
 */
import { clamp, dice, RATE, silence, type Wave } from './wave.ts';

export interface Frame {
  /** Mel-cepstrum: the colour of the speech sound and, in its first number, the loudness. */
  colour: Float32Array;
  /** Hertz; 0 is voiceless. */
  pitch: number;
  /** 0 is a clear voice, 1 a whisper. */
  breath: number;
}

export interface Throat {
  /** Formants against an adult woman's: a child's throat is smaller, so they lie higher. */
  formants: number;
  /** dB that the voice gains or loses towards 8 kHz: below 0 soft, above 0 bright. */
  tilt: number;
  /** Unsteadiness from one beat of the vocal folds to the next, as a share of its length. */
  rough: number;
}

export const FRAME_SECONDS = 0.005;

const SIZE = 2048;
const BINS = SIZE / 2 + 1;
const AHEAD = 128;
/** The recorded voice's full scale */
const LOUDEST = 32768;
/** The recorded voice's own rate and warping, to which its mel-cepstra belong. */
const SOURCE_RATE = 32000;
const WARPING = 0.45;

/** In-place transform of SIZE complex numbers. */
const twiddles = Array.from({ length: SIZE / 2 }, (_, i) => [
  Math.cos((2 * Math.PI * i) / SIZE),
  Math.sin((2 * Math.PI * i) / SIZE),
]) as [number, number][];
function transform(re: Float64Array, im: Float64Array, sign: 1 | -1): void {
  for (let i = 1, j = 0; i < SIZE; i++) {
    let bit = SIZE >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j]!, re[i]!];
      [im[i], im[j]] = [im[j]!, im[i]!];
    }
  }
  for (let half = 1; half < SIZE; half *= 2) {
    const step = SIZE / (2 * half);
    for (let start = 0; start < SIZE; start += 2 * half) {
      for (let k = 0; k < half; k++) {
        const [cos, sin] = twiddles[k * step]!;
        const a = start + k;
        const b = a + half;
        const x = re[b]! * cos - sign * im[b]! * sin;
        const y = im[b]! * cos + sign * re[b]! * sin;
        re[b] = re[a]! - x;
        im[b] = im[a]! - y;
        re[a]! += x;
        im[a]! += y;
      }
    }
  }
}

export function sing(frames: readonly Frame[], throat: Throat, seed = 1): Wave {
  const order = frames[0]!.colour.length;
  const cosines = new Float64Array(BINS * order);
  const sines = new Float64Array(BINS * order);
  const level = new Float64Array(BINS);
  const airy = new Float64Array(BINS);
  for (let bin = 0; bin < BINS; bin++) {
    const hertz = (bin * RATE) / SIZE;
    const source = hertz / throat.formants;
    const w = (2 * Math.PI * Math.min(source, SOURCE_RATE / 2)) / SOURCE_RATE;
    const warped = w + 2 * Math.atan2(WARPING * Math.sin(w), 1 - WARPING * Math.cos(w));
    for (let m = 0; m < order; m++) {
      cosines[bin * order + m] = Math.cos(m * warped);
      sines[bin * order + m] = Math.sin(m * warped);
    }
    const octaves = Math.log2(Math.max(hertz, 250) / 1000);
    const beyond = Math.max(0, source - SOURCE_RATE / 2) / 1000;
    level[bin] = Math.exp((throat.tilt / 3) * octaves * 0.1151 - beyond * 0.7) * (hertz < 60 ? hertz / 60 : 1);
    // A real voice is more breath than tone in its highest octaves.
    airy[bin] = 1 / (1 + Math.exp(-(hertz - 5500) / 1100));
  }

  const roll = dice(seed);
  const length = frames.length * FRAME_SECONDS;
  const out = silence(length + SIZE / RATE);
  const [toneRe, toneIm] = [new Float64Array(SIZE), new Float64Array(SIZE)];
  const [airRe, airIm] = [new Float64Array(SIZE), new Float64Array(SIZE)];
  const colour = new Float64Array(order);

  let at = 0;
  while (at < length - FRAME_SECONDS) {
    const position = at / FRAME_SECONDS;
    const frame = frames[Math.floor(position)]!;
    const next = frames[Math.min(frames.length - 1, Math.floor(position) + 1)]!;
    const share = position % 1;
    for (let m = 0; m < order; m++) colour[m] = frame.colour[m]! * (1 - share) + next.colour[m]! * share;
    const voiced = frame.pitch > 0;
    const pitch = voiced && next.pitch > 0 ? frame.pitch * (1 - share) + next.pitch * share : frame.pitch;
    const beat = voiced ? (1 + throat.rough * (roll() - 0.5) * 2) / pitch : FRAME_SECONDS / 2;
    const beatSamples = beat * RATE;

    airRe.fill(0);
    airIm.fill(0);
    for (let i = 0; i < beatSamples; i++) airRe[i] = (roll() + roll() + roll() + roll() - 2) * 1.732;
    transform(airRe, airIm, -1);

    // The beat starts between two samples: its spectrum is turned by the rest.
    const start = Math.floor(at * RATE);
    const offset = at * RATE - start;
    for (let bin = 0; bin < BINS; bin++) {
      let [log, phase] = [0, 0];
      for (let m = 0, i = bin * order; m < order; m++, i++) {
        log += colour[m]! * cosines[i]!;
        phase -= colour[m]! * sines[i]!;
      }
      const amp = Math.exp(clamp(log, -20, 12)) * level[bin]!;
      const air = voiced ? clamp(airy[bin]! * 0.85 + frame.breath * (0.25 + airy[bin]!), 0, 1) : 1;
      const tone = voiced ? amp * Math.sqrt((1 - air) * beatSamples) : 0;
      const turn = phase - (2 * Math.PI * bin * offset) / SIZE;
      const [re, im] = [airRe[bin]!, airIm[bin]!];
      const breath = amp * Math.sqrt(air);
      const [cos, sin] = [Math.cos(phase) * breath, Math.sin(phase) * breath];
      toneRe[bin] = tone * Math.cos(turn) + re * cos - im * sin;
      toneIm[bin] = tone * Math.sin(turn) + re * sin + im * cos;
    }
    toneIm[0] = 0;
    toneIm[BINS - 1] = 0;
    for (let bin = 1; bin < BINS - 1; bin++) {
      toneRe[SIZE - bin] = toneRe[bin]!;
      toneIm[SIZE - bin] = -toneIm[bin]!;
    }
    transform(toneRe, toneIm, 1);
    // What rings ahead of the beat comes out at the far end of the circle.
    for (let i = -AHEAD; i < SIZE - AHEAD; i++) {
      if (start + i >= 0 && start + i < out.length) out[start + i]! += toneRe[(i + SIZE) % SIZE]! / SIZE / LOUDEST;
    }
    at += beat;
  }
  return out;
}
