/**
 * The characters' voices, and how a mood colours what they say.
 *
 *   await speak(lines.HiBirdie_Frondisel)
 *
 * One reader lends her speech sounds to all of them. Each character has a throat, a pitch and a pace of her own.
 */
import type { Line, Mood, Speaker } from './lines.ts';
import { type Phone, type Reading, read } from './studio/speech.ts';
import { FRAME_SECONDS, type Frame, sing, type Throat } from './studio/voice.ts';
import { along, clamp, filter, follow, halfTones, room, type Wave } from './studio/wave.ts';

export interface Character {
  throat: Throat;
  /** Half-tones above or below the reader. */
  pitch: number;
  /** How far her melody swings against the reader's. */
  swing: number;
  pace: number;
  breath: number;
}

export type Singer = Speaker | 'Dazoz';

export const characters: Record<Singer, Character> = {
  // A little girl: a small throat, a lively melody, and time for every word.
  Tivvy: { throat: { formants: 1.18, tilt: 1, rough: 0.006 }, pitch: 5.5, swing: 1.4, pace: 0.94, breath: 0.04 },
  // Warm and low
  Zaveda: { throat: { formants: 0.97, tilt: -1.5, rough: 0.004 }, pitch: -1.5, swing: 1.3, pace: 0.95, breath: 0.07 },
  // Bright
  Zazor: { throat: { formants: 1.06, tilt: 2.5, rough: 0.003 }, pitch: 3, swing: 1.5, pace: 1, breath: 0.02 },
  // Singing
  Dazoz: { throat: { formants: 1.03, tilt: 0, rough: 0.001 }, pitch: 4, swing: 1.5, pace: 0.95, breath: 0.03 },
  // Quick
  Zir: { throat: { formants: 1.1, tilt: 1, rough: 0.005 }, pitch: 4.5, swing: 1.4, pace: 1.08, breath: 0.03 },
  // Soft and dreamy
  Duvad: { throat: { formants: 1.02, tilt: -3, rough: 0.004 }, pitch: 1.5, swing: 1.1, pace: 0.88, breath: 0.22 },
  // Cool and proud
  Vir: { throat: { formants: 0.99, tilt: 1.5, rough: 0.002 }, pitch: 0.5, swing: 1, pace: 0.93, breath: 0 },
  // Tiny
  Bee: { throat: { formants: 1.3, tilt: 1, rough: 0.01 }, pitch: 9, swing: 1.5, pace: 0.95, breath: 0.02 },
};

interface Manner {
  /** Half-tones by which the whole line lies higher. */
  lift: number;
  /** Half-tones by which the voice jumps up on the words that matter. */
  accent: number;
  /** Half-tones that the last word rises or falls. */
  end: number;
  pace: number;
  /** How much longer the important vowels ring. */
  linger: number;
  breath: number;
}

const manners: Record<Mood, Manner> = {
  calm: { lift: 0, accent: 1.5, end: -2, pace: 0.98, linger: 1.05, breath: 0 },
  happy: { lift: 1, accent: 3, end: -1, pace: 1, linger: 1.12, breath: 0 },
  excited: { lift: 2, accent: 4.5, end: -2, pace: 1, linger: 1.2, breath: 0 },
  curious: { lift: 0.5, accent: 3.5, end: 0, pace: 0.98, linger: 1.1, breath: 0 },
  pleading: { lift: 1, accent: 4, end: 2, pace: 0.97, linger: 1.2, breath: 0.05 },
  sad: { lift: -1, accent: 1.5, end: -3, pace: 0.92, linger: 1.15, breath: 0.12 },
  proud: { lift: 0, accent: 3, end: -4, pace: 0.97, linger: 1.1, breath: 0 },
};

/** Short cries live by their melody alone: half-tones spread over the cry, and how much longer it rings. */
const cries: Record<string, { tune: number[]; linger: number }> = {
  'Wow!': { tune: [0, 7, 8, 4, -2], linger: 1.7 },
  'Hurray!': { tune: [0, 2, 7, 9, 9, 7, 3], linger: 2.4 },
  'Yes!': { tune: [2, 5, 4, 0], linger: 1.3 },
  'OK!': { tune: [1, 3, 2, 5, 4], linger: 1.1 },
  "It's OK.": { tune: [0, 1, 3, 2, 1, 0], linger: 1.2 },
  'Sure!': { tune: [1, 6, 4, 0], linger: 1.4 },
  'Bye!': { tune: [5, 5, 2, 2, 3], linger: 1.2 },
  'Crown!': { tune: [1, 7, 9, 8, 4], linger: 2.2 },
  'Bravo!': { tune: [2, 4, 3, 8, 7, 3], linger: 1.6 },
  'Superb!': { tune: [1, 2, 6, 7, 2], linger: 1.4 },
  'Perfect!': { tune: [4, 7, 5, 2, 1], linger: 1.3 },
  'No, no, no!': { tune: [3, 4, 2, 4, 2, 3, 1, -1], linger: 1.3 },
  'Wait, wait!': { tune: [3, 5, 3, 6, 7, 2], linger: 1.4 },
  'Thank you!': { tune: [2, 5, 4, 2, 3], linger: 1.2 },
};

const READER_HERTZ = 172;
const TICKS_A_SECOND = 24;
/** A line may outlast its bubble a little and still seem to belong to it. */
const OVERHANG_SECONDS = 0.5;
/** Where the bubble stays up longer than the words need, they are said slower, but never drawled. */
const SLOWEST = 0.86;

export async function speak(line: Line): Promise<Wave> {
  const text = line.rows.join(' ');
  const character = characters[line.speaker];
  const manner = manners[line.mood];
  const pace = character.pace * manner.pace;
  const bubble = line.ticks / TICKS_A_SECOND;

  let frames = perform(await read(text, pace), text, character, manner);
  const length = frames.length * FRAME_SECONDS;
  const hurry = Math.max(length / (bubble + OVERHANG_SECONDS), Math.min(1, Math.max(SLOWEST, length / bubble)));
  if (hurry !== 1) frames = perform(await read(text, pace * hurry), text, character, manner);
  return voice(frames, character, text.length);
}

/** Sounds frames in a character's throat, brings her a little closer and puts some air around her. */
export function voice(frames: readonly Frame[], character: Character, seed: number): Wave {
  const clear = filter(filter(sing(frames, character.throat, seed), 'high', 110), 'shelf', 2800, Math.SQRT1_2, 5);
  return room(clear, 0.25, 0.05);
}

function perform(reading: Reading, text: string, character: Character, manner: Manner): Frame[] {
  const cry = cries[text];
  const phones = reading.phones.slice(1, -1);
  const melody = cry ? undefined : phraseMelody(reading, phones, text, character, manner);
  const frames: Frame[] = [];
  for (const phone of phones) {
    const stretch = phone.accented && isVowel(phone) ? (cry?.linger ?? manner.linger) : 1;
    const count = Math.round((phone.end - phone.start) * stretch);
    for (let i = 0; i < count; i++) {
      const source = Math.min(phone.end - 1, phone.start + Math.floor(i / stretch));
      const pitch = reading.pitches[source]! > 0 ? (melody?.[source] ?? 0) : Number.NaN;
      frames.push({ colour: reading.colours[source]!, pitch, breath: character.breath + manner.breath });
    }
  }
  return frames.map((frame, i) => {
    const tune = cry ? along(cry.tune, i / frames.length) + manner.lift : 0;
    const hertz = READER_HERTZ * halfTones(character.pitch + tune + frame.pitch);
    return { ...frame, pitch: Number.isNaN(frame.pitch) ? 0 : hertz };
  });
}

/** Half-tones above the character's middle for every frame of a reading. */
function phraseMelody(reading: Reading, phones: readonly Phone[], text: string, character: Character, manner: Manner) {
  const bridged = bridge(reading.pitches).map((hertz) => 12 * Math.log2(hertz / READER_HERTZ));
  const melody = smooth(bridged, 4).map((steps) => steps * character.swing + manner.lift);

  const accents = phones.filter((phone) => phone.accented && isVowel(phone));
  const leaps = accents.map((phone, i) => ({
    height: manner.accent * (i === 0 || i === accents.length - 1 ? 1 : 0.65),
    middle: phone.start + (phone.end - phone.start) * 0.4,
    width: 9 + (phone.end - phone.start) * 0.35,
  }));
  melody.forEach((_, at) => {
    const heights = leaps.map(({ height, middle, width }) => height * Math.exp(-(((at - middle) / width) ** 2)));
    melody[at]! += Math.max(0, ...heights);
  });

  const end = endOf(text, manner);
  phones.forEach((phone, i) => {
    const last = i === phones.length - 1;
    if (!last && phones[i + 1]!.name !== 'pau') return;
    const from = accents.findLast((accent) => accent.start < phone.end)?.start ?? phone.start;
    const to = reading.pitches.findLastIndex((hertz, at) => hertz > 0 && at < phone.end) + 1;
    for (let at = from; at < to; at++) melody[at]! += (last ? end : end / 2) * ((at - from) / (to - from)) ** 1.3;
  });
  return melody.map((steps) => clamp(steps, -7, 14));
}

/** "Can you dance?" rises to its end, "Who is she?" does not. */
function endOf(text: string, manner: Manner): number {
  if (!text.endsWith('?')) return manner.end;
  return /^(who|what)/i.test(text) ? 1 : 8;
}

const isVowel = (phone: Phone) => /^[aeiou]/.test(phone.name);

/** Carries the pitch over the voiceless gaps, so that melodies have no holes. */
function bridge(pitches: readonly number[]): number[] {
  const voiced = pitches.flatMap((hertz, at) => (hertz > 0 ? [[at, hertz]] : []));
  const line = follow(voiced.length > 0 ? Object.fromEntries(voiced) : READER_HERTZ);
  return pitches.map((_, at) => line(at));
}

function smooth(values: readonly number[], reach: number): number[] {
  return values.map((_, i) => {
    const part = values.slice(Math.max(0, i - reach), i + reach + 1);
    return part.reduce((sum, value) => sum + value, 0) / part.length;
  });
}
