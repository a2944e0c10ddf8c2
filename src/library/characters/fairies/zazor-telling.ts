// Zazor tells something: both hands are in the air, and she cannot keep them still. She blinks before she begins and when she
// has done.
//
//   zazorTells('Elisacan', {
//     frames: 78,
//     line: 'CanYouShoeMeAnyDance_Frondisel',
//     shown: [16, 69],
//     done: (game) => game.canYouShowDance(),
//   });
import type { World } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import type { Said } from '../../text/speaking.ts';
import { type Act, acting } from '../acting.ts';
import { inStep, type Part, still } from '../rig.ts';
import { zazors } from './acts.ts';
import { zazor } from './zazor.ts';

interface Line {
  frames: number;
  line: Said['line'];
  /** The frames on which the bubble is fully grown and begins to shrink. */
  shown: readonly [grown: number, shrinks: number];
  /** When she is heard, if not at once. */
  voice?: number;
  /** Towards Tivvy: most lines are said on the right of the stage. */
  beside?: 'her left' | 'her right';
  /** What her eyes say meanwhile. */
  gaze?: string;
  looks?: Readonly<Record<string, Part>>;
  act?: Act;
  done: (game: World) => void;
}

export function zazorTells(
  name: string,
  { frames, line, shown, voice, beside = 'her right', gaze = 'Tivlyeye2copy2', looks, act = zazors.speaks, done }: Line,
) {
  const [grown, shrinks] = shown;
  const last = frames - 1;
  const [x, letters] = beside === 'her left' ? [56, 25] : [-56, 18];
  clip(name, () => ({
    ...acting(zazor, {
      frames,
      acts: [[act, grown, shrinks]],
      says: {
        book: 'textbcopy3',
        line,
        voice,
        shown: [grown - 4, grown, shrinks, shrinks + 5],
        at: [x, -112],
        letters,
      },
      looks: {
        eyes: {
          show: gaze,
          ...inStep(),
          shows: { [grown]: still(), [shrinks]: inStep(3), [last]: { show: 'Tivlyeye2', ...still() } },
        },
        mouth: { ...still(6), shows: { [last]: still(0) } },
        ...looks,
      },
      done,
    }),
    bounds: [-72.1, -141.2, 159.5, 275.5],
  }));
}
