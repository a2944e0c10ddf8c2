// Zaveda tells something: before and after each line she stands at ease; while she speaks she looks at Tivvy, who stands on
// the left, and her hands speak too.
//
//   tells('ZavedaHellokid', {
//     frames: 100,
//     says: [['HelloWelcomeToFairyLand_Frondisel', 15, 94]],
//     moves: { 0: {}, 19: { ...raised('left', 112), ...nod(4) }, 99: {} },
//     leftHand: { 15: open, 95: hanging },
//     done: (game) => game.welcomeToFairyLand(),
//   });

import type { Plan, World } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { type Said, speaking } from '../../text/speaking.ts';
import { free, inStep, type Move, type Moves, type Part, pose, type Showing, still } from '../rig.ts';
import { zaveda } from './zaveda.ts';

/** A line and the frames between which its bubble is fully grown. */
type Spoken = readonly [line: Said['line'], from: number, to: number, voice?: number];
type Hand = Readonly<Record<number, Showing>>;

interface Telling extends Omit<Plan, 'layers'> {
  frames: number;
  says: readonly Spoken[];
  moves: Moves;
  /** Her hands, by frame; her right is on the left of the screen. */
  rightHand?: Hand;
  leftHand?: Hand;
  /** What her eyes say. */
  look?: string;
  /** Where her bubble's tail points, and how high a line of its letters is. */
  at?: Said['at'];
  letters?: number;
  done: (game: World) => void;
}

export const [palm, open, hanging] = [still(9), still(3), still(0)];

export function tells(
  name: string,
  {
    frames,
    says,
    moves,
    rightHand,
    leftHand,
    look = 'Tivlyeye032copy',
    at = [58, -118],
    letters = 25,
    done,
    ...plan
  }: Telling,
) {
  const last = frames - 1;
  const mouth: Record<number, Showing> = { 0: still(6) };
  for (const [, from, to] of says) {
    mouth[from - 5] = { show: 'Tivlylipsing', mode: 'synched', start: 0, loop: true };
    mouth[to] = { show: 'Tivlylips', ...still(6) };
  }
  const gaze: Part['shows'] = {
    0: inStep(),
    10: { show: look, ...inStep(8) },
    31: free,
    [last]: { show: 'Tivlyeye032copy', ...still() },
  };
  clip(
    name,
    speaking({
      ...plan,
      frames,
      layers: pose(
        zaveda,
        {
          eyes: { shows: gaze },
          mouth: { shows: mouth },
          rightHand: { shows: { 0: hanging, ...rightHand } },
          leftHand: { shows: { 0: hanging, ...leftHand } },
        },
        moves,
      ),
      says: says.map(
        ([line, from, to, voice = from]): Said => ({
          book: 'textbcopy',
          line,
          voice,
          shown: [from - 5, from, to, Math.min(to + 6, frames)],
          at,
          letters,
        }),
      ),
      done,
    }),
  );
}

/** One arm as far raised as told; up to 90 degrees the hand stays below the elbow. */
export function raised(side: 'right' | 'left', elbow: number, shoulder = elbow / 8): Readonly<Record<string, Move>> {
  const outwards = side === 'right' ? 1 : -1;
  return { [`${side}Arm`]: { turn: outwards * shoulder }, [`${side}Forearm`]: { turn: outwards * elbow } };
}
export const nod = (turn: number, y = 0) => ({ face: { turn, y } });
