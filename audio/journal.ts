// What recorded.json remembers: from which recipe each clip was recorded. The clips themselves stay as they are while their sound
// does.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Clip, Kind } from './clips.ts';

export const kilobits: Record<Kind, number> = { voice: 72, mood: 64, effect: 64, music: 80, ambience: 64 };

export const journal = join(import.meta.dirname, 'recorded.json');
export const recorded: Record<string, string> = existsSync(journal) ? JSON.parse(readFileSync(journal, 'utf8')) : {};

const pathOf = (source: string) => join(import.meta.dirname, source);

/** Words that nobody has spoken yet cannot be recorded. */
export const isPossible = ({ sources }: Clip) => sources.map(pathOf).every(existsSync);

/** What a file has for a clip. Nobody hears layout, comments and what is exported. */
function heardIn(source: string): string | Buffer {
  const file = readFileSync(pathOf(source));
  return source.endsWith('.ts') ? String(file).replace(/(\s|\/\*.*?\*\/|\/\/[^\n]*|\bexport\b)+/gs, ' ') : file;
}

export function fingerprint({ kind, lufs, loops, rests, recipe, sources }: Clip): string {
  const hash = createHash('sha256').update([recipe, lufs, loops, rests, kilobits[kind]].join('\n'));
  for (const source of sources) hash.update(heardIn(source));
  return hash.digest('hex').slice(0, 16);
}
