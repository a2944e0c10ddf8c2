// How each fairy tells something: she looks at whoever listens, speaks with her body as with her voice, and comes to rest.
//
//   zazorTells('Elisacan', ['CanYouShoeMeAnyDance_Frondisel', 16, 69], (game) => game.canYouShowDance());
import type { Plan, World } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import type { Said } from '../../text/speaking.ts';
import type { Act } from '../act.ts';
import { acting } from '../acting.ts';
import type { Build, Part } from '../figure.ts';
import { grounded } from './moods.ts';

interface Teller {
  /** Her phrase book. */
  book: string;
  build: Build;
  speaks: Act;
  /** Where her eyes are meanwhile, and her mouth before and after. */
  gaze: string;
  mouth: Part;
  /** Where the tail of her bubble points, and how high a line of its letters is. */
  at: Said['at'];
  letters: number;
  /** How many ticks her clip goes on when her last bubble begins to shrink. */
  rests?: number;
  bounds?: Plan['bounds'];
}

/** A line, the frames between which its bubble is fully grown, and when she is heard, if not at once. */
type Spoken = readonly [line: Said['line'], from: number, to: number, voice?: number];

interface Telling extends Omit<Plan, 'layers'>, Partial<Omit<Teller, 'book'>> {
  /** What she does meanwhile, from when to when; without it, what she always does when she speaks. */
  acts?: readonly (readonly [act: Act, from: number, to: number])[];
  looks?: Readonly<Record<string, Part>>;
  /** Her scene shows her mirrored. */
  mirrored?: boolean;
}

export const teller =
  (hers: Teller) =>
  (name: string, told: Spoken | readonly Spoken[], done: (game: World) => void, telling: Telling = {}) => {
    const { book, speaks, build, gaze, mouth, rests = 9, mirrored, looks, ...her } = { ...hers, ...telling };
    const lines = (Array.isArray(told[0]) ? told : [told]) as readonly Spoken[];
    const { frames = lines.at(-1)![2] + rests, labels, scripts, bounds, at, letters } = her;
    const acts = her.acts ?? lines.map(([, from, to]) => [speaks, from + 3, to] as const);
    clip(name, () =>
      acting(build, {
        frames,
        labels,
        scripts,
        bounds,
        done,
        acts: acts.map(([act, from, to]) => [grounded(build, act), from, to]),
        says: lines.map(([line, from, to, voice = from]): Said => {
          const shown = [from - 4, from, to, Math.min(to + 5, frames)] as const;
          return { book, line, voice, shown, at, letters, ...(mirrored && { mirrored }) };
        }),
        looks: { eyes: { show: gaze }, mouth, ...looks },
      }),
    );
  };
