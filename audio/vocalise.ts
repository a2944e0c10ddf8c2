/**
 * Everything that a voice does without words, as a row of single sounds:
 *
 *   await vocalise('Tivvy', [
 *     { sound: 'h', seconds: 0.06 },
 *     { sound: 'a', seconds: 0.12, tune: [6, 3] },
 *   ]);
 */
import { read } from './studio/speech.ts';
import { FRAME_SECONDS, type Frame } from './studio/voice.ts';
import { along, dice, halfTones, type Wave } from './studio/wave.ts';
import { characters, type Singer, voice } from './voices.ts';

/** A word in which the reader says each sound, and the sound's name in her phonetic letters. */
const samples = {
  a: ['father', 'aa'],
  uh: ['hush', 'ah'],
  e: ['bed', 'eh'],
  i: ['see', 'iy'],
  o: ['saw', 'ao'],
  u: ['moon', 'uw'],
  er: ['burn', 'er'],
  m: ['summer', 'm'],
  n: ['sunny', 'n'],
  h: ['ahead', 'hh'],
  s: ['sissy', 's'],
  f: ['offer', 'f'],
  w: ['away', 'w'],
  y: ['yes', 'y'],
} as const;

export type Sound = keyof typeof samples;

export interface Voicing {
  sound: Sound;
  /** The sound it glides into. */
  into?: Sound;
  seconds: number;
  /** Half-tones above the character's middle, spread over the sound. Without a tune it is breathed. */
  tune?: readonly number[];
  /** dB, spread over the sound. */
  loud?: readonly number[];
  breath?: number;
}

const MIDDLE_HERTZ = 180;
const SILENT = -60;

let bank: Promise<Record<Sound, Float32Array>> | undefined;

export async function vocalise(who: Singer, voicings: readonly Voicing[]): Promise<Wave> {
  bank ??= record();
  const colours = await bank;
  const character = characters[who];
  const roll = dice(voicings.length);
  // No throat holds a note quite still.
  const waver = [3.1, 4.7, 7.3].map((speed) => ({ speed: speed * (0.9 + 0.2 * roll()), start: roll() * 7 }));
  let at = 0;
  const frames = voicings.flatMap(({ sound, into = sound, seconds, tune, loud = [0], breath = 0 }) => {
    const count = Math.max(1, Math.round(seconds / FRAME_SECONDS));
    return Array.from({ length: count }, (_, i): Frame => {
      const share = i / count;
      const colour = colours[sound].map((value, m) => value * (1 - share) + colours[into][m]! * share);
      colour[0]! += along(loud, share) * 0.1151;
      at += FRAME_SECONDS;
      const drift = waver.reduce((sum, { speed, start }) => sum + 0.14 * Math.sin(2 * Math.PI * speed * at + start), 0);
      const pitch = tune ? MIDDLE_HERTZ * halfTones(character.pitch + along(tune, share) + drift) : 0;
      return { colour, pitch, breath: character.breath + breath };
    });
  });
  return voice(soften(frames), character, voicings.length);
}

export const pause = (seconds: number): Voicing => ({ sound: 'h', seconds, loud: [SILENT] });

/** Lips and tongue need time to move: each sound flows into the next. */
function soften(frames: readonly Frame[]): Frame[] {
  const reach = 3;
  return frames.map((frame, i) => {
    const around = frames.slice(Math.max(0, i - reach), i + reach + 1);
    const colour = frame.colour.map((_, m) => around.reduce((sum, near) => sum + near.colour[m]!, 0) / around.length);
    return { ...frame, colour };
  });
}

async function record(): Promise<Record<Sound, Float32Array>> {
  const entries = Object.entries(samples).map(async ([sound, [word, name]]) => {
    const reading = await read(`${word}.`, 0.8);
    const phone = reading.phones.find((each) => each.name === name)!;
    const middle = (phone.start + phone.end) >> 1;
    const around = reading.colours.slice(middle - 2, middle + 3);
    return [sound, around[0]!.map((_, m) => around.reduce((sum, colour) => sum + colour[m]!, 0) / around.length)];
  });
  return Object.fromEntries(await Promise.all(entries)) as Record<Sound, Float32Array>;
}
