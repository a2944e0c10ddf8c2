// What somebody does, told once for every build: an act. A clip says who acts, how long, and what has to be exact:
//
//   clip('bodyBabyThankyou', () => acting(dressed, {
//     frames: 37,
//     acts: [[says, 9, 28]],
//     says: { ...upLeft, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34] },
//     exact: { 22: { head: { turn: -2, at: [3, -80] }, rightHand: { at: [-60, 20] } } },
//     done: (game) => game.actionDoneHWithA(),
//   }));
//
// She is at the height of an act from the first of its frames to the second; the way there and back is the act's own.
// What is exact holds on its frame. Head and body go on acting in between and bend until they pass through it; a limb that
// a clip leads is the clip's alone, and where only its hand is led, the arm follows. Every clip begins and ends at rest.

import { type LineId, phraseBooks } from '../../../audio/lines.ts';
import type { Plan, World } from '../../kit/plan.ts';
import { pausesOf, ticksOf } from '../text/lengths.ts';
import { type Said, speaking, talks } from '../text/speaking.ts';
import { type Feeling, feels } from './feelings.ts';
import { hand } from './hands.ts';
import { type At, fromRest, reaching } from './reach.ts';
import { type Build, type Move, type Moves, type Part, pose, resting, type Showing, still } from './rig.ts';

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

/** By frame. What `at` leaves out is told as in any pose. */
export type Exact = Readonly<Record<number, Readonly<Record<string, Move & { at?: At }>>>>;

export interface Acting extends Omit<Plan, 'layers'> {
  frames: number;
  acts: readonly (readonly [act: Act, from: number, to: number])[];
  says?: Said | readonly Said[];
  /** What she feels, if not what belongs to what she does. */
  feels?: Feeling;
  /** What parts show, where it is not what the act or the voice would have them show. */
  looks?: Readonly<Record<string, Part | null>>;
  exact?: Exact;
  done?: (game: World) => void;
}

export function acting(build: Build, { acts, says, feels: felt, looks = {}, exact = {}, ...plan }: Acting): Plan {
  const last = plan.frames - 1;
  const mouth = 'lips' in build ? 'lips' : 'mouth';
  const shows: Record<string, Part | null> = Object.assign(
    {},
    ...acts.map(([act, from, to]) => handsOf(act, from, to)),
  );
  for (const [act, from, to] of acts) {
    const [first, then = first] = [felt ?? act.feels ?? []].flat() as Feeling[];
    if (!first) continue;
    // Her face is the first to show it.
    const turns = Math.min(to, from + 12);
    const faces = [feels(build, first, Math.max(1, from - 3), turns), feels(build, then!, turns, to + 3)];
    for (const [name, look] of faces.flatMap((face) => Object.entries(face))) {
      if (!looks[name]) shows[name] = { shows: { ...shows[name]?.shows, ...look.shows } };
    }
  }
  for (const [name, look] of Object.entries(looks)) shows[name] = look && { ...shows[name], ...look };
  for (const said of says ? [says].flat() : []) {
    const talking = talks({ ...build[mouth], ...looks[mouth] }, said.shown[1], said.shown[2] - 1);
    const shown = {
      ...shows[mouth]?.shows,
      ...talking.shows,
      ...silence(said, talking.shows![said.shown[1]]!),
      ...looks[mouth]?.shows,
    };
    shows[mouth] = { ...talking, shows: shown };
  }
  const parts: Build = Object.fromEntries(
    Object.keys({ ...build, ...looks }).flatMap((name) =>
      looks[name] === null ? [] : [[name, { ...build[name], ...looks[name] }]],
    ),
  );
  const told = Object.entries(exact);
  const led = new Set(told.flatMap(([, at]) => Object.keys(at).map(limbOf)));
  const flowing = acts.flatMap(([act, from, to]) =>
    Object.keys(act.height)
      .filter((name) => parts[name] && !led.has(limbOf(name) ?? 'none'))
      .map((name) => flow(parts[name]!, name, act, from, to, last)),
  );
  const tables = [...flowing, ...pinned(parts, exact, last)];
  const moves = [...tables, ...reaching(parts, tables, exact, last)];
  return speaking({ ...plan, layers: pose(build, ...lyingBehind(parts, shows, moves, acts)), says: says ?? [] });
}

/** Her lips rest while she takes breath, and as soon as the voice does, though the bubble may stay. */
function silence({ book, line, shown, voice }: Said, talking: Showing): Record<number, Showing> {
  const words = typeof line === 'number' ? phraseBooks[book]?.[line] : line;
  if (typeof words !== 'string') return {};
  const begins = voice ?? shown[1];
  const turns: [number, Showing][] = pausesOf(words as LineId).flatMap(([stops, goesOn]) => [
    [begins + stops, still()],
    [begins + goesOn, talking],
  ]);
  turns.push([begins + ticksOf(words as LineId), still()]);
  return Object.fromEntries(turns.filter(([frame]) => frame < shown[2]));
}

/** What lies behind all else for a while is there twice, and seen once. */
function lyingBehind(
  parts: Build,
  shows: Readonly<Record<string, Part | null>>,
  moves: readonly Moves[],
  acts: Acting['acts'],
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
      changes[name] = { ...changes[name], shows: { ...changes[name]?.shows, [begins]: null, [ends + 1]: {} } };
      for (const table of moves) {
        const own = Object.entries(table).map(([frame, { [name]: move }]) => [frame, move ? { [twin]: move } : {}]);
        if (own.some(([, told]) => Object.keys(told!).length)) more.push(Object.fromEntries(own) as Moves);
      }
    }
  }
  return [changes, ...moves, ...more];
}

/** The parts that can only be led together: an arm with its hand, or all that she stands on. */
const limbOf = (name: string): string | undefined =>
  /hips|thigh|leg|foot|shin|skate/i.test(name)
    ? 'stand'
    : name.match(/^(.*?)(arm|forearm|hand)$/i)?.[1]?.concat(' arm');

/** Among what is exact: she stands where she stands, whatever the act does with her hips and legs. */
export const feetStill = { hips: {} };

export const shaped = (shape: number, from: number, until: number): Part => ({
  shows: { [Math.max(0, from)]: still(shape), [until]: still(hand.resting) },
});

function handsOf({ hands }: Act, from: number, to: number): Record<string, Part> {
  if (hands === undefined) return {};
  const [right, left] = typeof hands === 'number' ? [hands, hands] : hands;
  return { rightHand: shaped(right, from - 3, to + 3), leftHand: shaped(left, from - 3, to + 3) };
}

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
  const { scale = 1, scaleX = scale, scaleY = scale, raised } = part;
  const { scale: grows = 1, scaleX: wider = grows, scaleY: longer = grows, ...adds } = move;
  if (raised && adds.turn !== undefined) adds.turn -= raised;
  return {
    ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
    scaleX: scaleX * (1 + (wider - 1) * share),
    scaleY: scaleY * (1 + (longer - 1) * share),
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
      const { turn = 0, skewX = 0, raised = 0 } = build[name]!;
      return [name, { ...part, raised: raised + part.turn! + part.skewX! - turn - skewX }];
    }),
  );

/** A table for each part, so that it is bound only where something is said about it. */
function pinned(parts: Build, exact: Exact, last: number): Moves[] {
  const names = new Set(Object.values(exact).flatMap((at) => Object.keys(at)));
  return [...names].map((name) => {
    const moves: Record<number, Pose> = { [last]: {} };
    for (const [frame, { [name]: told }] of Object.entries(exact)) {
      if (!told) continue;
      const { at, ...move } = told;
      moves[Number(frame)] = { [name]: { ...move, ...(at && fromRest(parts[name]!, at)) } };
    }
    return moves;
  });
}
