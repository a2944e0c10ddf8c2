// A clip in which somebody speaks is a plan like any other that also tells what is said:
//
//   clip('gyuyuy', speaking({
//     frames: 70,
//     says: { book: bookOf.bee, line: 'RescueMe_Frondisel', at: [34, 10], shown: [0, 5, 64, 70], voice: 3 },
//     done: (game) => game.beeSaidRescueMe(),
//   }));
//
// Whoever speaks with lips and hands is told by characters/acting.ts, which rests on this.
//
// The bubble grows out of a point beside the speaker's head, stays while the voice is heard, and shrinks back. On its last
// frame the clip stops, and the story goes on.

import { type LineId, phraseBooks } from '../../../audio/lines.ts';
import { list } from '../../kit/list.ts';
import { inTurn, type Key, type Layer, type Plan, type Script, type World } from '../../kit/plan.ts';
import type { Part, Showing } from '../characters/figure.ts';
import { mouth as mouths, turnedMouth } from '../characters/mouths.ts';
import type { KeptSounds } from '../game.ts';
import { ends, sounds } from '../scripts.ts';
import { isMirrored, lineHeight, tailX, tailY } from './books.ts';

type Place = readonly [x: number, y: number];

export interface Said {
  /** The speaker's phrase book. */
  book: string;
  /** What is said; or its frame in the book, for words that have no voice or stand there twice. */
  line: LineId | number;
  /** The frames on which the bubble comes, is fully grown, begins to shrink, and is gone. */
  shown: readonly [comes: number, grown: number, shrinks: number, gone: number];
  /** When the voice begins, if not with the fully grown bubble; null keeps it silent. */
  voice?: number | null;
  /** Under this name others can stop the voice. */
  keep?: keyof KeptSounds;
  /** The point out of which the bubble grows, and where it has moved meanwhile. */
  at: Place;
  to?: Place;
  /** How high a line of letters is, in the speaker's points. However much is said, the bubble grows with it. */
  letters?: number;
  /** The scene shows the speaker mirrored. Her words read right all the same. */
  mirrored?: boolean;
}

interface SpeakingPlan extends Plan {
  frames: number;
  says: Said | readonly Said[];
  done?: (game: World) => void;
}

export function speaking({ says, done, ...plan }: SpeakingPlan): Plan {
  const all = list(says);
  const end: Script = ends((game) => done?.(game));
  return {
    ...plan,
    layers: [...all.map(bubble), ...(plan.layers ?? [])],
    scripts: together(...all.map(voice), plan.scripts, done && { [plan.frames - 1]: end }),
  };
}

const frameOf = ({ book, line }: Said): number => {
  if (typeof line === 'number') return line;
  const found = Object.entries(phraseBooks[book] ?? {}).find(([, said]) => said === line);
  if (!found) throw new Error(`${line} does not stand in ${book}: phraseBooks, in audio/lines.ts, gives it a frame`);
  return Number(found[0]);
};

/** It springs up out of its tail, large enough to be read from the start, and is even more quickly gone. */
function bubble(said: Said): Layer {
  const { book, at, to = at, letters = lineHeight } = said;
  const line = frameOf(said);
  const mirrored = isMirrored(book, line) !== !!said.mirrored;
  const key = ([x, y]: Place, size: number): Key => {
    const scale = (letters / lineHeight) * size;
    return { x, y, scaleX: mirrored ? -scale : scale, scaleY: scale };
  };
  const small = key(at, 0.7);
  const [comes, grown, shrinks, gone] = said.shown;
  return {
    show: book,
    mode: 'single',
    start: line,
    pivotX: tailX,
    pivotY: tailY,
    from: Math.max(comes, grown - 4),
    to: gone - 1,
    keys: {
      [Math.max(comes, grown - 4)]: small,
      [grown]: key(to, 1.06),
      [grown + 2]: key(to, 1),
      [Math.max(shrinks, gone - 3)]: key(to, 1),
      [gone - 1]: small,
    },
  };
}

function voice(said: Said): Plan['scripts'] {
  const words = phraseBooks[said.book]![frameOf(said)];
  const { voice: begins = said.shown[1], keep } = said;
  return typeof words === 'string' && begins !== null ? { [begins]: sounds(words, keep) } : {};
}

const talkingMouths: Record<string, string> = {
  Babymouth01_1: 'Babymouth01lipsyn_1',
  // Tivvy's corners stay down while she says something sad.
  [`Babymouth01_1 ${mouths.sad}`]: 'lipsSadTalking',
  Babymouth_normal: 'Babymouth_normal_sync',
  Babymouth_laughing: 'Babymouth_normal_sync',
  Babymouth_sad: 'lipsSadTalking',
  leaps34: 'leaps34lipsing',
  [`leaps34 ${turnedMouth.unhappy}`]: 'turnedLipsSadTalking',
  Tivlylips: 'Tivlylipsing',
  'Tivlylips 2': 'zavedaLipsTalkingSadly',
  zazorLips: 'zazorLipsTalking',
  bellalips: 'bellalipscopy',
  j_lip: 'j_lip_diloge',
  girllips: 'girllipsing',
  'girllips 4': 'virLipsTalkingSadly',
  mokayla: 'mokaylacopy',
};

/** How a figure's mouth talks. */
export function talkingMouth(
  { show = '', start }: Part,
  by = talkingMouths[`${show} ${start}`] ?? talkingMouths[show],
): Showing {
  if (!by) throw new Error(`Nobody knows how ${show} talks`);
  return { show: by, mode: 'synched', start: 0, loop: true };
}

/** Scripts of several tables; those of one frame run one after the other. */
function together(...tables: (Plan['scripts'] | undefined)[]): Record<string, Script> {
  const all: Record<string, Script> = {};
  for (const [frame, script] of tables.flatMap((table) => Object.entries(table ?? {}))) {
    all[frame] = inTurn(all[frame], script);
  }
  return all;
}
