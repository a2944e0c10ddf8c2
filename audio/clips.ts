/** All sound clips of the game by their id, and what is expected of each. */
import { ambience } from './ambience.ts';
import { cries } from './cries.ts';
import { effects } from './effects.ts';
import { type Line, lines } from './lines.ts';
import { mannerOf } from './manners.ts';
import { calls, moods } from './moods.ts';
import { loops, melodies } from './music.ts';
import type { Utterance } from './studio/speech.ts';
import { take, takeFile } from './studio/takes.ts';
import type { Wave } from './studio/wave.ts';

export type Kind = 'voice' | 'mood' | 'effect' | 'music' | 'ambience';

export interface Clip {
  kind: Kind;
  /** How loud it is to be */
  lufs: number;
  loops: boolean;
  /** Begins with a rest, since what is heard is seen a little later. */
  rests: boolean;
  /** One channel or two */
  record: () => Promise<Wave[]>;
  /** Its recipe, and the files that all recipes of its sort build on: what changes in them changes the clip. */
  recipe: string;
  sources: readonly string[];
  /** For spoken lines only */
  line?: Line;
}

/** LUFS: words on top, a sigh or a laugh hardly lower, and the rest makes room for them. */
const targets: Record<Kind, number> = { voice: -16, mood: -18, effect: -19, music: -26, ambience: -30 };

/** All that the cast has to say, by the names of the takes. */
export const utterances: Record<string, Utterance> = {
  ...Object.fromEntries(
    Object.entries(lines).map(([id, { speaker, mood, rows, ticks }]) => [
      id,
      { who: speaker, words: rows.join(' '), mood, seconds: ticks / 24 },
    ]),
  ),
  ...cries,
};

type Recipe = () => Wave | Wave[] | Promise<Wave | Wave[]>;

const finish = ['studio/wave.ts', 'studio/master.ts', 'studio/loudness.ts', 'studio/mp3.ts'];
const feelings = ['moods.ts', 'feelings.ts', 'studio/throat.ts', ...Object.keys(cries).map(takeFile), ...finish];
const instruments = ['studio/instruments.ts', ...finish];
const orchestra = ['tunes.ts', 'studio/score.ts', ...instruments];

const recorded = (kind: Kind, recipes: Record<string, Recipe>, sources: readonly string[]): Record<string, Clip> =>
  Object.fromEntries(
    Object.entries(recipes).map(([id, recipe]) => {
      const { louder = 0, loops = false, rests = false } = mannerOf(id);
      const record = async () => [await recipe()].flat() as Wave[];
      return [id, { kind, lufs: targets[kind] + louder, loops, rests, recipe: String(recipe), sources, record }];
    }),
  );

const spoken = Object.fromEntries(
  Object.entries(lines).map(([id, line]): [string, Clip] => [
    id,
    {
      kind: 'voice',
      lufs: targets.voice,
      loops: false,
      rests: false,
      recipe: '',
      sources: [takeFile(id), ...finish],
      line,
      record: async () => [await take(id)],
    },
  ]),
);

/** Some that nobody plays are among them: their names are published, and others may ask for them. */
export const clips: Record<string, Clip> = {
  ...spoken,
  ...recorded('mood', moods, feelings),
  ...recorded('effect', calls, feelings),
  ...recorded('effect', effects, [...instruments, 'studio/foley.ts']),
  ...recorded('music', loops, orchestra),
  ...recorded('music', melodies, [...orchestra, 'studio/foley.ts']),
  ...recorded('ambience', ambience, [...instruments, 'studio/foley.ts', 'studio/outdoors.ts']),
};
