/**
 * Bends a recorded voice to another melody and another pace, and leaves its throat as it is:
 *
 *   bent(await take('Tivvy-mm'), { seconds: 1.2, tune: [0, 3, -4] })     longer, and up and down by half-tones
 *   bent(await take('Tivvy-mm'), { seconds: 0.3, notes: [72, 72] })      sung on a note, whatever its own melody was
 *
 * The voice is cut into single beats of the vocal folds, which are laid side by side anew.
 */
import { along, halfTones, RATE, samples, silence, type Wave } from './wave.ts';

interface Bend {
  seconds?: number;
  /** Half-tones up or down, spread over the sound */
  tune?: readonly number[];
  /** Notes (60 is the middle C) to sing instead of its own melody */
  notes?: readonly number[];
}

const STEP = samples(0.005);
const [HIGHEST, LOWEST] = [900, 110];
/** Whispers and hisses have no beats: they are cut into pieces of this length. */
const HISS = samples(0.006);

export function bent(voice: Wave, { seconds = voice.length / RATE, tune = [0], notes }: Bend): Wave {
  const beats = beatsOf(voice);
  const out = silence(seconds);
  let nearest = 0;
  for (let at = 0; at < out.length; ) {
    const share = at / out.length;
    while (nearest < beats.length - 1 && beats[nearest + 1]!.at <= share * voice.length) nearest++;
    const { at: middle, length, voiced } = beats[nearest]!;
    const sung = notes ? RATE / (440 * halfTones(along(notes, share) - 69)) : length / halfTones(along(tune, share));
    for (let i = -length; i < length; i++) {
      const window = 0.5 + 0.5 * Math.cos((Math.PI * i) / length);
      const to = Math.round(at) + i;
      if (to >= 0 && to < out.length) out[to]! += (voice[middle + i] ?? 0) * window;
    }
    at += voiced ? sung : length;
  }
  return out;
}

interface Beat {
  at: number;
  /** Samples until the next one */
  length: number;
  voiced: boolean;
}

function beatsOf(voice: Wave): Beat[] {
  const periods = periodsOf(voice);
  const beats: Beat[] = [];
  for (let at = 0; at < voice.length; ) {
    const length = periods[Math.min(periods.length - 1, Math.round(at / STEP))]!;
    const before = beats.at(-1);
    const voiced = length > 0;
    // Each beat is looked for where it resembles the one before it most.
    if (voiced && before?.voiced) at = before.at + bestShift(voice, before.at, length * 0.88, length * 1.12, length);
    beats.push({ at, length: voiced ? Math.round(length) : HISS, voiced });
    at += beats.at(-1)!.length;
  }
  return beats;
}

/** Samples from one beat of the vocal folds to the next, every 5 ms; 0 where nothing is sung. */
export function periodsOf(voice: Wave): number[] {
  const longest = RATE / LOWEST;
  return Array.from({ length: Math.ceil(voice.length / STEP) }, (_, frame) => {
    const at = frame * STEP;
    const shifts = likeness(voice, at, RATE / HIGHEST, longest, longest);
    const best = Math.max(...shifts.map(({ alike }) => alike));
    if (best < 0.6) return 0;
    // Two beats together resemble the next two as well: the shortest good answer is the right one.
    const first = shifts.findIndex(({ alike }, i) => alike > best * 0.9 && alike >= (shifts[i + 1]?.alike ?? 0));
    return shifts[first]!.shift;
  });
}

const bestShift = (voice: Wave, at: number, from: number, to: number, length: number) =>
  likeness(voice, at, from, to, length).reduce((best, next) => (next.alike > best.alike ? next : best)).shift;

/** How much the voice around a moment resembles itself a little later: 1 is the same again. */
function likeness(voice: Wave, at: number, from: number, to: number, length: number) {
  const [start, end] = [Math.round(at - length / 2), Math.round(at + length / 2)];
  const found: { shift: number; alike: number }[] = [];
  for (let shift = Math.round(from); shift <= to; shift++) {
    let [both, here, there] = [0, 1e-6, 1e-6];
    for (let i = start; i < end; i += 2) {
      const [a, b] = [voice[i] ?? 0, voice[i + shift] ?? 0];
      both += a * b;
      here += a * a;
      there += b * b;
    }
    found.push({ shift, alike: both / Math.sqrt(here * there) });
  }
  return found;
}
