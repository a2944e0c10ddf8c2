/**
 * Records the sound clips into www/public/sounds, where they are kept: only who changes a sound needs this.
 *
 *   npm run audio                    every clip whose recipe has changed
 *   npm run audio -- Laugh Wow       these, changed or not
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { clips, utterances } from './clips.ts';
import { fingerprint, isPossible, journal, kilobits, recorded } from './journal.ts';
import { lines } from './lines.ts';
import { master } from './studio/master.ts';
import { encodeMp3 } from './studio/mp3.ts';
import { heardFor, speakNewWords } from './studio/takes.ts';

const folder = join(import.meta.dirname, '../www/public/sounds');
/** At once; the machine has other things to do as well. */
const recorders = 3;

/** How long each line is heard: the speakers' lips move by it. */
const lengthsFile = join(import.meta.dirname, '../src/library/text/lengths.json');
const lengths: Record<string, number[]> = existsSync(lengthsFile) ? JSON.parse(readFileSync(lengthsFile, 'utf8')) : {};

const unspoken = await speakNewWords(utterances);

/** Taken now: the sources may be edited while the recorders are at work. */
const fingerprints = Object.fromEntries(
  Object.entries(clips).flatMap(([id, clip]) => (isPossible(clip) ? [[id, fingerprint(clip)]] : [])),
);

const fileOf = (id: string) => join(folder, `${id}.mp3`);
const upToDate = (id: string) => existsSync(fileOf(id)) && recorded[id] === fingerprints[id];

const wanted = process.argv.slice(2);
const waiting = Object.keys(fingerprints).filter((id) =>
  wanted.length > 0 ? wanted.some((part) => id.includes(part)) : !upToDate(id),
);

mkdirSync(folder, { recursive: true });
const total = waiting.length;
await Promise.all(
  Array.from({ length: recorders }, async () => {
    for (let id = waiting.shift(); id; id = waiting.shift()) {
      const clip = clips[id]!;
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
