/**
 * The studio's recordings in audio/takes: whatever the cast has said, laughed and sobbed, as it was spoken.
 *
 *   await take('HiBirdie_Frondisel')
 *
 * words.json beside them tells from which words each was spoken. Where those have changed, the cast speaks again.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { callTheCast, type Utterance } from './speech.ts';
import { inFolder, run } from './tools.ts';
import { clamp, decibels, full, gain, RATE, samples, type Wave } from './wave.ts';

const audio = join(import.meta.dirname, '..');
export const takeFile = (name: string) => `takes/${name}.flac`;
const fileOf = (name: string) => join(audio, takeFile(name));
const format = ['--force-raw-format', '--endian=little', '--sign=signed'];

export function take(name: string): Promise<Wave> {
  return inFolder(async (path) => {
    await run('flac', ['--decode', '--silent', ...format, '-o', path('sound'), fileOf(name)]);
    const bytes = readFileSync(path('sound'));
    return Float32Array.from({ length: bytes.length / 2 }, (_, i) => bytes.readInt16LE(i * 2) / 32768);
  });
}

/** The seconds at which a voice falls silent and, after a pause for breath, is heard again: [1.32, 1.86, 3.38] */
export function heardFor([voice]: readonly Wave[]): number[] {
  const level = voice!.reduce((peak, value) => Math.max(peak, Math.abs(value)), 0) * decibels(-30);
  const spans = [[0, 0]];
  voice!.forEach((value, i) => {
    if (Math.abs(value) < level) return;
    if (i - spans.at(-1)![1]! > samples(0.2)) spans.push([i, i]);
    else spans.at(-1)![1] = i;
  });
  const [, ...turns] = spans.flat();
  return turns.map((at) => Math.round((at / RATE) * 100) / 100);
}

const journal = join(audio, 'takes/words.json');
const spoken: Record<string, string> = JSON.parse(readFileSync(journal, 'utf8'));

/** Takes that nobody has spoken yet, or in other words; one whose file is deleted is spoken anew, too. */
export const unspokenOf = (utterances: Readonly<Record<string, Utterance>>): string[] =>
  Object.keys(utterances).filter((name) => spoken[name] !== script(utterances[name]!) || !existsSync(fileOf(name)));

/** Records what has new words. Gives back what nobody could speak. */
export async function speakNewWords(utterances: Readonly<Record<string, Utterance>>): Promise<string[]> {
  const fresh = unspokenOf(utterances);
  if (fresh.length === 0) return [];
  try {
    const speak = await callTheCast();
    for (const name of fresh) {
      const what = utterances[name]!;
      await keep(name, await speak(what));
      spoken[name] = script(what);
      writeFileSync(journal, `${JSON.stringify(spoken, Object.keys(utterances), 2)}\n`);
      console.log(`Spoken: ${name}`);
    }
    return [];
  } catch (error) {
    const why = (error instanceof Error ? error.message : String(error)).split('\n')[0];
    console.warn(`No speech model (${why}); SPEECH_MODEL may name a folder that has it`);
    return unspokenOf(utterances);
  }
}

const script = ({ who, words, mood, pace }: Utterance) => [who, mood ?? pace, words].join(' | ');

function keep(name: string, sound: Wave): Promise<void> {
  return inFolder(async (path) => {
    const bytes = Buffer.alloc(sound.length * 2);
    gain(full(sound), 0.9).forEach(
      (value, i) => void bytes.writeInt16LE(Math.round(clamp(value, -1, 1) * 32767), i * 2),
    );
    writeFileSync(path('sound'), bytes);
    const kind = ['--channels=1', '--bps=16', '--sample-rate=44100', '--best', '--no-padding'];
    await run('flac', ['--silent', '--force', ...format, ...kind, '-o', fileOf(name), path('sound')]);
  });
}
