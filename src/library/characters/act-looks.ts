// What somebody shows while she acts: the act's hands, a face that tells what she feels, and lips that move while she is heard.
// A clip's own looks come before all of these:
//
//   looks: both('Hand', { 11: hand.onCheek, 54: hand.resting })

import { type LineId, phraseBooks } from '../../../audio/lines.ts';
import { list } from '../../kit/list.ts';
import { pausesOf, ticksOf } from '../text/lengths.ts';
import { type Said, talkingMouth } from '../text/speaking.ts';
import type { Acts } from './act.ts';
import { type Feeling, type Felt, feels, isSad } from './feelings.ts';
import { atRest, type Build, type Looks, type Moves, type Part, type Shown } from './figure.ts';
import { hand } from './hands.ts';
import { Motion } from './motion.ts';
import { changesIn, together } from './rig.ts';

interface Shows {
  looks: Looks;
  acts: Acts;
  /** The clip's last frame. */
  last: number;
  felt: Feeling | Felt | undefined;
  lines: readonly Said[];
  /** The name of her mouth while it talks. */
  talking: string | undefined;
}

/** How each part differs from her build, for as long as it does. */
export function showing(build: Build, { looks, acts, last, felt, lines, talking }: Shows): Record<string, Part | null> {
  const parts = together(build, looks);
  const changes = changesIn(looks);
  const mouth = 'lips' in build ? 'lips' : 'mouth';
  const face = typeof felt === 'object' ? felt : faceIn(acts, felt);
  const shows: Record<string, Part | null> = { ...feels(build, face), ...changes };
  for (const [name, part] of Object.entries(handsIn(acts, parts, last)))
    if (changes[name] !== null) shows[name] = { ...part, ...shows[name] };
  for (const said of lines) {
    const sadly = !changes[mouth] && isSadIn(face, said.shown[1], said.shown[2]);
    const talks = talking ? 'Babymouth_normal_sync' : sadly ? 'lipsSadTalking' : undefined;
    const lips = speaks({ ...parts[mouth], ...shows[mouth] }, said, talks, talking);
    shows[mouth] = { ...lips, shows: { ...lips.shows, ...changes[mouth]?.shows } };
  }
  return shows;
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
  const feelings = acts.map(([act, from, to]) => {
    const [first, then = first] = list(felt ?? act.feels);
    return first && { [Math.max(1, from - 3)]: first, [Math.min(to, from + 12)]: then!, [to + 3]: null };
  });
  return Object.assign({}, ...feelings);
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

/** What lies behind her for a while is there twice, and seen once. An arm that first swings out is behind her from there on: behind
 * her body, but before its upper arm, whose round end would be a line across her elbow. */
export function lyingBehind(
  parts: Build,
  shows: Readonly<Record<string, Part | null>>,
  acts: Acts,
): Record<string, Part | null> {
  const changes = { ...shows };
  const names = Object.keys(parts);
  for (const [{ behind = [], before, takes }, from, to] of acts) {
    for (const name of names.filter((part) => behind.includes(part))) {
      const part = parts[name]!;
      const [, up, down] = before?.[name] ? takes : [0, 3, 4];
      const [begins, ends] = [Math.max(1, from - up), to + Math.floor(down * 0.75)];
      changes[`${name}Behind`] = { ...twin(name, part, changes), behind: 'body', from: begins, to: ends };
      const own = Object.entries(changes[name]?.shows ?? {});
      const elsewhere = own.filter(([frame]) => Number(frame) < begins || Number(frame) > ends);
      const then = own.findLast(([frame]) => Number(frame) <= ends + 1)?.[1] ?? {};
      changes[name] = {
        ...changes[name],
        shows: { ...Object.fromEntries(elsewhere), [begins]: null, [ends + 1]: then },
      };
    }
  }
  return changes;
}

/** A forearm is raised before her face, and the upper arm hangs behind her. As soon as her elbow is higher than her chin the upper
 * arm lies before her face, too, or the forearm would grow out of her ear. Its shoulder stays behind her dress. */
export function raisingArms(
  parts: Build,
  shows: Readonly<Record<string, Part | null>>,
  moves: readonly Moves[],
  last: number,
): Record<string, Part | null> {
  const changes = { ...shows };
  const names = Object.keys(parts);
  let motion: Motion | undefined;
  for (const side of ['right', 'left']) {
    const [arm, forearm] = [`${side}Arm`, `${side}Forearm`] as const;
    const [first, head, then] = [forearm, 'head', arm].map((name) => names.indexOf(name)) as [number, number, number];
    const own = moves.flatMap((table) => Object.values(table).map((pose) => Math.abs(pose[arm]?.turn ?? 0)));
    if (first < 0 || first > head || head > then || Math.max(0, ...own) < 60) continue;
    motion ??= new Motion(parts, moves);
    const inFront: Record<number, Shown> = {};
    let was: boolean | undefined;
    for (let frame = 0; frame <= last; frame++) {
      const isRaised = motion.joint(forearm, frame).y < motion.joint('head', frame).y - 8;
      if (isRaised !== was) inFront[frame] = isRaised ? {} : null;
      was = isRaised;
    }
    if (Object.keys(inFront).length < 2 && !was) continue;
    const raised = twin(arm, parts[arm]!, changes);
    const { show, raisedShow = show } = raised;
    changes[`${arm}Raised`] = { ...raised, show: raisedShow, behind: forearm, shows: inFront };
  }
  return changes;
}

/** Another one that looks and moves like a part. */
const twin = (name: string, part: Part, { [name]: changed }: Readonly<Record<string, Part | null>>): Part => ({
  ...part,
  ...changed,
  name: undefined,
  twinOf: name,
});
