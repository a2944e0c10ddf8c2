// What somebody does, told once for every build: an act. A clip says who acts, how long, and what has to be exact:
//
//   clip('bodyBabyThankyou', () => acting(dressed, {
//     frames: 37,
//     acts: says,
//     says: { ...upLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34] },
//     exact: { 22: { head: { turn: -2, at: [3, -80] }, rightHand: [-60, 20] } },
//     done: (game) => game.actionDoneHWithA(),
//   }));
//
// She is at the height of an act from the first of its frames to the second; the way there and back is the act's own.
// What is exact holds on its frame. Head and body go on acting in between and bend until they pass through it; a limb that
// a clip leads is the clip's alone, and where only its hand is led, the arm follows. Every clip begins and ends at rest.

import { list } from '../../kit/list.ts';
import type { Layer, Plan, World } from '../../kit/plan.ts';
import { stops } from '../scripts.ts';
import { type Said, speaking } from '../text/speaking.ts';
import type { Act, Acts, Exact } from './act.ts';
import { lyingBehind, raisingArms, showing } from './act-looks.ts';
import { moving } from './act-moves.ts';
import type { Feeling, Felt } from './feelings.ts';
import type { Build, Looks } from './figure.ts';
import { pose, together } from './rig.ts';

export interface Acting extends Omit<Plan, 'layers'> {
  frames: number;
  /** What she does from when to when; a single act lasts as long as her words stand there. */
  acts?: Act | Acts;
  says?: Said | readonly Said[];
  /** The name of her mouth while it talks. */
  talking?: string;
  /** What she feels, if not what belongs to what she does. While she speaks, her eyes tell it. */
  feels?: Feeling | Felt;
  /** What parts show, where it is not what the act or the voice would have them show. */
  looks?: Looks;
  exact?: Exact;
  /** Tivvy stands where she stands, whatever the act does with her hips and legs, unless they act, too. */
  legsToo?: boolean;
  /** What is seen before her: a word that flies out of her. */
  before?: readonly Layer[];
  done?: (game: World) => void;
}

/** The last frame of all that she does, in however many rounds. */
export const lastOf = ({ frames, rounds = 1, byTurns = { count: 1 } }: Acting) => frames * rounds * byTurns.count - 1;

export function acting(build: Build, clip: Acting): Plan {
  const { acts: does = [], says = [], talking, feels: felt, looks = {}, exact = {}, ...rest } = clip;
  const { legsToo = !build.hips, before = [], ...plan } = rest;
  const lines = list(says);
  if ('height' in does && !lines.length) throw new Error('An act without words needs its frames: [[claps, 5, 30]]');
  const [, grown, shrinks] = lines[0]?.shown ?? [];
  const acts = 'height' in does ? [[does, grown!, shrinks!] as const] : does;
  const last = lastOf(clip);

  const parts = together(build, looks);
  const moves = moving(parts, acts, exact, last, legsToo);
  const shows = showing(build, { looks, acts, last, felt, lines, talking });
  const seen = lyingBehind(parts, raisingArms(parts, shows, moves, last), acts);
  const kept = lines.flatMap(({ keep }) => keep ?? []);
  const { layers, ...spoken } = speaking({
    ...plan,
    layers: pose(build, seen, ...moves),
    says: lines,
    // What she said last may still be heard.
    scripts: kept.length ? { 0: stops(...kept), ...plan.scripts } : plan.scripts,
  });
  return { ...spoken, layers: [...before, ...layers!] };
}
