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

import { type LineId, phraseBooks } from '../../../audio/lines.ts';
import type { Layer, Plan, World } from '../../kit/plan.ts';
import { stops } from '../scripts.ts';
import { pausesOf, ticksOf } from '../text/lengths.ts';
import { type Said, speaking, talkingMouth } from '../text/speaking.ts';
import { type Feeling, type Felt, feels, isSad } from './feelings.ts';
import { hand } from './hands.ts';
import { type At, fromRest, reaching, type Told } from './reach.ts';
import {
  atRest,
  type Build,
  changesIn,
  type Looks,
  type Move,
  type Moves,
  type Part,
  pose,
  resting,
  type Shown,
  together,
} from './rig.ts';

export type Pose = Readonly<Record<string, Move>>;

export interface Act {
  /** From her rest pose: places and turns are added to it, scales multiply it. Parts that she lacks do not matter. */
  height: Pose;
  /** The moment before, if it is more than a little of the opposite. */
  before?: Pose;
  /** Frames to the moment before, from there to the height, and from it back to rest. */
  takes: readonly [before: number, up: number, down: number];
  /** How the way up is spread: −1 starts slowly, 1 ends slowly. */
  ease?: number;
  /** While it lasts she goes away from the height in so many frames and comes back in so many, again and again: by a share
   * of the way to rest, or to another pose. */
  holds?: { by: number | Pose; away: number; back: number; times?: number };
  /** The shape of her hands meanwhile; the second one is her left hand's. */
  hands?: number | readonly [right: number, left: number];
  /** Parts that lie behind all else meanwhile: a hand on her back. */
  behind?: readonly string[];
  /** What Tivvy's face shows meanwhile. A second feeling takes over within half a second: surprise turns into a smile. */
  feels?: Feeling | readonly [Feeling, Feeling];
}

/** By frame. A place alone says where a part is; what `at` leaves out is told as in any pose. */
export type Exact = Readonly<Record<number, Readonly<Record<string, At | (Move & { at?: At })>>>>;

type Acts = readonly (readonly [act: Act, from: number, to: number])[];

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

export function acting(build: Build, told: Acting): Plan {
  const { acts: does = [], says = [], talking, feels: felt, looks = {}, exact = {}, ...rest } = told;
  const { legsToo = !build.hips, before = [], ...plan } = rest;
  const lines = [says].flat() as Said[];
  const [, grown, shrinks] = lines[0]?.shown ?? [];
  const acts = 'height' in does ? [[does, grown!, shrinks!] as const] : does;

  const parts = together(build, looks);
  const changes = changesIn(looks);
  const mouth = 'lips' in build ? 'lips' : 'mouth';
  const face = typeof felt === 'object' ? felt : faceIn(acts, felt);
  const shows: Record<string, Part | null> = { ...feels(build, face), ...changes };
  for (const [name, part] of Object.entries(handsIn(acts, parts, plan.frames - 1)))
    if (changes[name] !== null) shows[name] = { ...part, ...shows[name] };
  for (const said of lines) {
    const sadly = !changes[mouth] && isSadIn(face, said.shown[1], said.shown[2]);
    const talks = talking ? 'Babymouth_normal_sync' : sadly ? 'lipsSadTalking' : undefined;
    const lips = speaks({ ...parts[mouth], ...shows[mouth] }, said, talks, talking);
    shows[mouth] = { ...lips, shows: { ...lips.shows, ...changes[mouth]?.shows } };
  }

  const moves = moving(parts, acts, exact, plan.frames - 1, legsToo);
  const kept = lines.flatMap(({ keep }) => keep ?? []);
  const { layers, ...spoken } = speaking({
    ...plan,
    layers: pose(build, ...lyingBehind(parts, shows, moves, acts)),
    says: lines,
    // What she said last may still be heard.
    scripts: kept.length ? { 0: stops(...kept), ...plan.scripts } : plan.scripts,
  });
  return { ...spoken, layers: [...before, ...layers!] };
}

function handsIn(acts: Acts, parts: Build, last: number): Record<string, Part> {
  const shapes: Record<string, Part> = {};
  for (const [{ hands }, from, to] of acts) {
    if (hands === undefined) continue;
    const [right, left] = typeof hands === 'number' ? [hands, hands] : hands;
    const begins = Math.max(0, from - 3);
    for (const [name, shape] of Object.entries({ rightHand: right, leftHand: left })) {
      const { start = hand.resting } = parts[name] ?? {};
      const before = Object.entries(shapes[name]?.shows ?? {}).filter(([frame]) => Number(frame) < begins);
      const shows = { ...Object.fromEntries(before), [begins]: shape, [Math.min(to + 3, last)]: start };
      shapes[name] = { shows };
    }
  }
  return shapes;
}

/** Between two frames. */
const isSadIn = (felt: Felt, from: number, to: number) =>
  Object.entries(felt).some(
    ([at, feeling], index, all) =>
      feeling && isSad(feeling) && Number(at) < to && Number(all[index + 1]?.[0] ?? to) > from,
  );

/** Her face is the first to show it. */
function faceIn(acts: Acts, felt?: Feeling): Felt {
  const told = acts.map(([act, from, to]) => {
    const [first, then = first] = [felt ?? act.feels ?? []].flat() as Feeling[];
    return first && { [Math.max(1, from - 3)]: first, [Math.min(to, from + 12)]: then!, [to + 3]: null };
  });
  return Object.assign({}, ...told);
}

/** Her lips move while she is heard. They rest while she takes breath, and when she has ended, though the bubble may stay. */
function speaks(lips: Part, { book, line, shown, voice }: Said, by?: string, name?: string): Part {
  const [, grown, shrinks] = shown;
  const words = typeof line === 'number' ? phraseBooks[book]?.[line] : line;
  // What she only thinks of has no words.
  if (!words) return lips;
  const silent = Object.entries(lips.shows ?? {});
  const quiet = (frame: number): Shown => silent.findLast(([at]) => Number(at) <= frame)?.[1] ?? atRest(lips);
  const talking = { ...talkingMouth(lips, by), name };
  const turns: [number, Shown][] = [[grown, talking]];
  if (typeof words === 'string') {
    const begins = voice ?? grown;
    for (const [stops, goesOn] of pausesOf(words as LineId)) {
      turns.push([begins + stops, quiet(begins + stops)], [begins + goesOn, talking]);
    }
    const ends = begins + ticksOf(words as LineId);
    turns.push([ends, quiet(ends)]);
  }
  const shows = Object.fromEntries([
    ...silent.filter(([frame]) => Number(frame) < grown || Number(frame) > shrinks),
    ...turns.filter(([frame]) => frame < shrinks),
    [shrinks, quiet(shrinks)],
  ]);
  return { ...lips, shows };
}

/** What lies behind all else for a while is there twice, and seen once. */
function lyingBehind(
  parts: Build,
  shows: Readonly<Record<string, Part | null>>,
  moves: readonly Moves[],
  acts: Acts,
): [Record<string, Part | null>, ...Moves[]] {
  const changes = { ...shows };
  const more: Moves[] = [];
  for (const [{ behind = [] }, from, to] of acts) {
    for (const name of behind) {
      const part = parts[name];
      if (!part) continue;
      const twin = `${name}Behind`;
      const seen = { ...part, ...changes[name] };
      const [begins, ends] = [Math.max(1, from - 3), to + 3];
      changes[twin] = { ...seen, name: undefined, behind: Object.keys(parts).at(-1)!, from: begins, to: ends };
      const own = Object.entries(changes[name]?.shows ?? {});
      const elsewhere = own.filter(([frame]) => Number(frame) < begins || Number(frame) > ends);
      const then = own.findLast(([frame]) => Number(frame) <= ends + 1)?.[1] ?? {};
      changes[name] = {
        ...changes[name],
        shows: { ...Object.fromEntries(elsewhere), [begins]: null, [ends + 1]: then },
      };
      for (const table of moves) {
        const own = Object.entries(table).map(([frame, { [name]: move }]) => [frame, move ? { [twin]: move } : {}]);
        if (own.some(([, told]) => Object.keys(told!).length)) more.push(Object.fromEntries(own) as Moves);
      }
    }
  }
  return [changes, ...moves, ...more];
}

/** Where her parts are: what the acts do with them, and what is exact. */
function moving(parts: Build, acts: Acts, exact: Exact, last: number, legsToo: boolean): Moves[] {
  const told = Object.fromEntries(
    Object.entries(exact).map(([frame, at]) => [
      frame,
      Object.fromEntries(Object.entries(at).map(([name, place]) => [name, 'length' in place ? { at: place } : place])),
    ]),
  );
  const led = new Set(Object.values(told).flatMap((at) => Object.keys(at).map(limbOf)));
  if (!legsToo) led.add('stand');
  const flowing = acts.flatMap(([act, from, to]) =>
    Object.keys(act.height)
      .filter((name) => parts[name] && !led.has(limbOf(name) ?? 'none'))
      .map((name) => flow(parts[name]!, name, act, from, to, last)),
  );
  return reaching(parts, [...flowing, ...pinned(parts, told, last)], told, last);
}

/** The parts that can only be led together: an arm with its hand, or all that she stands on. */
const limbOf = (name: string): string | undefined =>
  /hips|thigh|leg|foot|shin|skate/i.test(name)
    ? 'stand'
    : name.match(/^(.*?)(arm|forearm|hand)$/i)?.[1]?.concat(' arm');

/** Eyes first, then the head, then the body; what hangs on it comes after. */
const late: Readonly<Record<string, number>> = {
  eyes: -2,
  lips: -2,
  head: -1,
  face: -1,
  dress: 2,
  skirt: 2,
  backHair: 2,
};
const lateness = (name: string) => late[name] ?? (/Bunch/.test(name) ? 3 : /forearm|hand/i.test(name) ? 1 : 0);

/** One part on its way through an act: back a little, up, to and fro, and past its rest back to it. */
function flow(part: Part, name: string, act: Act, from: number, to: number, last: number): Moves {
  const [before, up, down] = act.takes;
  const begins = Math.max(0, from - before - up);
  const ends = Math.min(last, to + down);
  const moves: Record<number, Pose> = { [begins]: {} };
  const goes = (frame: number, move: Move, ease: number) => {
    const then = Math.min(Math.round(frame) + lateness(name), ends - 1);
    if (then > begins) moves[then] = { [name]: { ...move, ease } };
  };
  const height = act.height[name]!;
  const at = (share: number) => towards(part, height, share);
  const first = act.before?.[name];
  goes(begins + ((from - begins) * before) / (before + up), first ? towards(part, first, 1) : at(-0.25), 1);
  goes(from, at(1), act.ease ?? 0.2);
  if (act.holds) {
    const { by, away, back, times = Number.POSITIVE_INFINITY } = act.holds;
    const other = typeof by === 'number' ? at(1 - by) : towards(part, by[name] ?? height, 1);
    for (let frame = from, time = 0; frame + away + back <= to && time < times; frame += away + back, time++) {
      goes(frame + away, other, 0.4);
      goes(frame + away + back, at(1), 0.4);
    }
  }
  goes(to, at(1), 0);
  goes(to + (ends - to) * 0.75, at(-0.1), 0);
  moves[ends] = {};
  return moves;
}

/** The share of a movement; scales become what the build makes of them. */
function towards(part: Part, move: Move, share: number): Move {
  const { scale = 1, scaleX = scale, scaleY = scale, raised, stretched = 1 } = part;
  const { scale: grows, scaleX: wider = grows ?? 1, scaleY: longer = grows ?? stretched, ...adds } = move;
  if (raised && adds.turn !== undefined) adds.turn -= raised;
  return {
    ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
    scaleX: scaleX * (1 + (wider - 1) * share),
    scaleY: scaleY * (1 + (longer / stretched - 1) * share),
  };
}

/** An act, or a share of it, as the pose that a build rests in: `resting(dressed, heldAs(dressed, isTense))`. */
export const heldAs = (build: Build, { height }: Act, share = 1): Pose =>
  Object.fromEntries(
    Object.entries(height).flatMap(([name, move]) => (build[name] ? [[name, towards(build[name], move, share)]] : [])),
  );

/** The same figure with arms that rest elsewhere than at her sides: in her lap, say. What she does with them begins and ends
 * there, and goes as far as ever. */
export const armsAt = (build: Build, at: Pose): Build =>
  Object.fromEntries(
    Object.entries(resting(build, at)).map(([name, part]) => {
      const { turn = 0, skewX = 0, raised = 0, scale = 1, scaleY = scale } = build[name]!;
      const stretched = part.scaleY! / scaleY;
      return [name, { ...part, raised: raised + part.turn! + part.skewX! - turn - skewX, stretched }];
    }),
  );

/** A table for each part, so that it is bound only where something is said about it. */
function pinned(parts: Build, told: Told, last: number): Moves[] {
  const names = new Set(Object.values(told).flatMap((at) => Object.keys(at)));
  return [...names].map((name) => {
    if (!(name in parts)) throw new Error(`A clip says exactly where ${name} is, which its build lacks`);
    const moves: Record<number, Pose> = { [last]: {} };
    for (const [frame, { [name]: place }] of Object.entries(told)) {
      if (!place) continue;
      const { at, ...move } = place;
      moves[Number(frame)] = { [name]: { ...move, ...(at && fromRest(parts[name]!, at)) } };
    }
    return moves;
  });
}
