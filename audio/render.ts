/**
 * Records the sound clips into www/public/sounds, where they are kept: only who changes a sound needs this.
 *
 *   npm run audio                    every clip whose recipe has changed
 *   npm run audio -- Laugh Wow       these, changed or not
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Clip, clips, type Kind, utterances } from './clips.ts';
import { lines } from './lines.ts';
import { master } from './studio/master.ts';
import { encodeMp3 } from './studio/mp3.ts';
import { heardFor, speakNewWords } from './studio/takes.ts';

const folder = join(import.meta.dirname, '../www/public/sounds');
const kilobits: Record<Kind, number> = { voice: 72, mood: 64, effect: 64, music: 80, ambience: 64 };
/** At once; the machine has other things to do as well. */
const recorders = 3;

/** From which recipe each clip was recorded. The clips themselves stay as they are while their sound does. */
const journal = join(import.meta.dirname, 'recorded.json');
const recorded: Record<string, string> = existsSync(journal) ? JSON.parse(readFileSync(journal, 'utf8')) : {};

/** How long each line is heard: the speakers' lips move by it. */
const lengthsFile = join(import.meta.dirname, '../src/library/text/lengths.json');
const lengths: Record<string, number[]> = existsSync(lengthsFile) ? JSON.parse(readFileSync(lengthsFile, 'utf8')) : {};

const pathOf = (source: string) => join(import.meta.dirname, source);

/** What a file has for a clip. Nobody hears layout, comments and what is exported. */
function heardIn(source: string): string | Buffer {
  const file = readFileSync(pathOf(source));
  return source.endsWith('.ts') ? String(file).replace(/(\s|\/\*.*?\*\/|\/\/[^\n]*|\bexport\b)+/gs, ' ') : file;
}

function fingerprint({ kind, lufs, loops, rests, recipe, sources }: Clip): string {
  const hash = createHash('sha256').update([recipe, lufs, loops, rests, kilobits[kind]].join('\n'));
  for (const source of sources) hash.update(heardIn(source));
  return hash.digest('hex').slice(0, 16);
}

const unspoken = await speakNewWords(utterances);

/** Taken now: the sources may be edited while the recorders are at work. */
const possible = Object.entries(clips).filter(([, { sources }]) => sources.map(pathOf).every(existsSync));
const fingerprints = Object.fromEntries(possible.map(([id, clip]) => [id, fingerprint(clip)]));

const fileOf = (id: string) => join(folder, `${id}.mp3`);
const upToDate = (id: string) => existsSync(fileOf(id)) && recorded[id] === fingerprints[id];

const wanted = process.argv.slice(2);
const waiting = possible.filter(([id]) =>
  wanted.length > 0 ? wanted.some((part) => id.includes(part)) : !upToDate(id),
);

mkdirSync(folder, { recursive: true });
const total = waiting.length;
await Promise.all(
  Array.from({ length: recorders }, async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [id, clip] = next;
      const sound = master(await clip.record(), clip);
      writeFileSync(fileOf(id), await encodeMp3(sound, kilobits[clip.kind], clip.loops));
      recorded[id] = fingerprints[id]!;
      writeFileSync(journal, `${JSON.stringify(recorded, Object.keys(clips), 2)}\n`);
      if (clip.line) {
        lengths[id] = heardFor(sound);
        const measured = Object.keys(lines).filter((line) => lengths[line]);
        const rows = measured.map((line) => `  "${line}": [${lengths[line]!.join(', ')}]`);
        writeFileSync(lengthsFile, `{\n${rows.join(',\n')}\n}\n`);
      }
      console.log(`${total - waiting.length}/${total} ${id}`);
    }
  }),
);
if (total > 0) console.log(`${total} clips recorded`);
else if (wanted.length > 0) console.log('No clip has such a name');
else if (unspoken.length === 0) console.log('Every clip is up to date');
if (unspoken.length > 0) {
  console.error(`Nobody has spoken: ${unspoken.join(', ')}`);
  process.exitCode = 1;
}
