/** All sound clips of the game by their id, and what is expected of each. */
import { ambience } from './ambience.ts';
import { cries } from './cries.ts';
import { effects } from './effects.ts';
import { type Line, lines } from './lines.ts';
import { calls, moods } from './moods.ts';
import { loops as loopingMusic, melodies } from './music.ts';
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

const named = (names: string) => new Set(names.match(/\w+/g)!.map((name) => `${name}_Frondisel`));

const looping = named(`
  AllClap ArrowIndicator BeeFlying BirdComing BirdFlying BottleHop ClapSound ClockAlarm DrinkJuice FootTapping
  GoingUp HighLight HoneyBee IpadCharFly LaughSound RibbonMove Shaking SleepingSound SobSound Spin
  StageTapping ZazorClap`);

/** dB against others of their kind */
const louder: Record<string, number> = { SleepingSound_Frondisel: -8, Wind_Frondisel: 8 };

/** What is heard here is seen a little later: the rest in front belongs to it. */
const resting = named(`
  BottleHop ClapSound ClockAlarm DrinkJuice LiquidPour1 Ribbon RibbonSwing Spin StageTapping Tabourine1
  TivvyFly ZazorClap`);

type Recipe = () => Wave | Wave[] | Promise<Wave | Wave[]>;

const finish = ['studio/wave.ts', 'studio/master.ts', 'studio/loudness.ts', 'studio/mp3.ts'];
const feelings = ['moods.ts', 'feelings.ts', 'studio/throat.ts', ...Object.keys(cries).map(takeFile), ...finish];
const instruments = ['studio/instruments.ts', ...finish];
const orchestra = ['tunes.ts', 'studio/score.ts', ...instruments];

const recorded = (
  kind: Kind,
  recipes: Record<string, Recipe>,
  sources: readonly string[],
  loops = false,
): Record<string, Clip> =>
  Object.fromEntries(
    Object.entries(recipes).map(([id, recipe]) => [
      id,
      {
        kind,
        lufs: targets[kind] + (louder[id] ?? 0),
        loops: loops || looping.has(id),
        rests: resting.has(id),
        recipe: String(recipe),
        sources,
        async record() {
          const sound = await recipe();
          return Array.isArray(sound) ? sound : [sound];
        },
      },
    ]),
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

export const clips: Record<string, Clip> = {
  ...spoken,
  ...recorded('mood', moods, feelings),
  ...recorded('effect', calls, feelings),
  ...recorded('effect', effects, [...instruments, 'studio/foley.ts']),
  ...recorded('music', loopingMusic, orchestra, true),
  ...recorded('music', melodies, [...orchestra, 'studio/foley.ts']),
  ...recorded('ambience', ambience, [...instruments, 'studio/foley.ts', 'studio/outdoors.ts'], true),
};
