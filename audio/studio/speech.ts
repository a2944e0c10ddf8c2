/**
 * Turns text into speech sounds: which sound, how long, in which colour and at which pitch a neutral reader says it.
 * What a character makes of that is up to her (see voices.ts).
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { inFolder, run, speechModel } from './tools.ts';
import { FRAME_SECONDS } from './voice.ts';

export interface Phone {
  name: string;
  /** In frames. */
  start: number;
  end: number;
  /** Part of a syllable that the sentence leans on. */
  accented: boolean;
}

export interface Reading {
  phones: Phone[];
  colours: Float32Array[];
  /** Hertz for each frame, 0 where the voice is silent. */
  pitches: number[];
}

/** Words that the reader would get wrong, in its own phonetic letters. */
const pronunciations: Record<string, string> = {
  tivvy: '(((t ih v) 1) ((iy) 0))',
  hurray: '(((hh ax) 0) ((r ey) 1))',
  wow: '(((w aw) 1))',
  birdie: '(((b er) 1) ((d iy) 0))',
  bravo: '(((b r aa) 1) ((v ow) 0))',
  fairyland: '(((f eh r) 1) ((iy) 0) ((l ae n d) 1))',
  ooh: '(((uw) 1))',
};

const COLOURS = 45;

export function read(text: string, pace: number): Promise<Reading> {
  return inFolder(async (path) => {
    const entries = Object.entries(pronunciations).map(
      ([word, sounds]) => `(lex.add.entry '("${word}" nil ${sounds}))`,
    );
    const steps = 'Initialize Text Token_POS Token POS Phrasify Word Pauses Intonation PostLex Duration Int_Targets';
    writeFileSync(
      path('read.scm'),
      `(voice_cmu_us_slt_arctic_hts)
       ${entries.join('\n')}
       (set! utt (Utterance Text ${JSON.stringify(text)}))
       ${steps.replace(/\w+/g, '($& utt)')}
       (hts_dump_feats utt hts_feats_list ${JSON.stringify(path('labels'))})`,
    );
    await run('festival', ['-b', path('read.scm')]);
    const outputs = ['-od', path('times'), '-om', path('colours'), '-of', path('pitches')];
    await run('hts_engine', ['-m', speechModel, '-r', String(pace), ...outputs, path('labels')]);

    const phones = readFileSync(path('times'), 'utf8').trim().split('\n').map(phone);
    const colours = floats(path('colours'));
    return {
      phones,
      colours: Array.from({ length: colours.length / COLOURS }, (_, i) =>
        colours.slice(i * COLOURS, (i + 1) * COLOURS),
      ),
      pitches: Array.from(floats(path('pitches')), (log) => (log > 0 ? Math.exp(log) : 0)),
    };
  });
}

function phone(label: string): Phone {
  const [start, end, context] = label.split(' ') as [string, string, string];
  const frame = (time: string) => Math.round(Number(time) / 1e7 / FRAME_SECONDS);
  return {
    name: /-(.+?)\+/.exec(context)![1]!,
    start: frame(start),
    end: frame(end),
    accented: /\/B:1-1/.test(context),
  };
}

function floats(file: string): Float32Array {
  const bytes = readFileSync(file);
  return new Float32Array(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
}
