/** All sound clips of the game by their id, and what is expected of each. */
import { ambience } from './ambience.ts';
import { effects } from './effects.ts';
import { type Line, lines } from './lines.ts';
import { calls, moods } from './moods.ts';
import { loops as loopingMusic, melodies } from './music.ts';
import { take } from './studio/takes.ts';
import type { Wave } from './studio/wave.ts';

export type Kind = 'voice' | 'mood' | 'effect' | 'music' | 'ambience';

export interface Clip {
  kind: Kind;
  loops: boolean;
  /** One channel or two */
  record: () => Promise<Wave[]>;
  /** Its recipe, and the files that all recipes of its sort build on: what changes in them changes the clip. */
  recipe: string;
  sources: readonly string[];
  /** For spoken lines only */
  line?: Line;
}

/** LUFS: words on top, a sigh or a laugh hardly lower, and the rest makes room for them. */
export const targets: Record<Kind, number> = { voice: -16, mood: -18, effect: -19, music: -26, ambience: -30 };

const looping = new Set([
  'AllClap_Frondisel',
  'ArrowIndicator_Frondisel',
  'BeeFlying_Frondisel',
  'BirdComing_Frondisel',
  'BirdFlying_Frondisel',
  'ClapSound_Frondisel',
  'ClockAlarm_Frondisel',
  'DrinkJuice_Frondisel',
  'FootTapping_Frondisel',
  'GoingUp_Frondisel',
  'HighLight_Frondisel',
  'HoneyBee_Frondisel',
  'IpadCharFly_Frondisel',
  'LaughSound_Frondisel',
  'RibbonMove_Frondisel',
  'Shaking_Frondisel',
  'SleepingSound_Frondisel',
  'SobSound_Frondisel',
  'Spin_Frondisel',
]);

type Recipe = () => Wave | Wave[] | Promise<Wave | Wave[]>;

const finish = ['studio/wave.ts', 'studio/master.ts', 'studio/loudness.ts', 'studio/mp3.ts'];
const speech = ['voices.ts', 'studio/speech.ts', 'studio/voice.ts', ...finish];
const feelings = [...speech, 'vocalise.ts', 'feelings.ts'];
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
        loops: loops || looping.has(id),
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
      loops: false,
      recipe: '',
      sources: [`takes/${id}.flac`, ...finish],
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
