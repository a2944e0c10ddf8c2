// Finds what leaps on a character: a part that moves much farther in one tick than in the ticks before and after it. A quick
// gesture gathers speed and loses it again; where two clips do not fit together, a hand that hung still is suddenly elsewhere,
// or all of her, if one clip takes over from another.
//
//   const watch = watchEverybody(game);
//   watch()                               on every tick: ['zazor from "roam_do_magic" to "normal": head 19, body 18']

import { everybody, people } from '../src/controller/people.ts';
import { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { apart, type Point } from '../src/kit/matrix.ts';
import type { Game } from '../src/library/game.ts';

interface Leap {
  part: string;
  /** How far it went, in points of the stage. */
  far: number;
}

/** Shorter ones are hardly seen. */
const shortest = 12;
/** So many times farther than in the ticks around it. */
const suddenly = 2.5;

/** How far something moved in a tick. Where another picture takes over, nobody knows exactly. */
interface Way {
  atLeast: number;
  atMost: number;
}

interface Part {
  thing: Display;
  shows: string;
  mirrored: boolean;
  /** Its shape, if it has several. */
  shape: number;
  /** Two of its points, so that turning counts as well. */
  start: Point;
  end: Point;
  /** Where it hangs. */
  joint: Point;
  /** The middle of her head: another picture of it may lie elsewhere in its own points. */
  middle: Point | null;
  /** In the latest ticks, the last one first. Unknown while it was not there. */
  ways: Way[];
}

/** Called on every tick, it tells who leapt in the tick before, doing what, and how far. */
export function watchEverybody(game: Game): () => string[] {
  const watchers = everybody.map((person) => ({ person, watch: watchLeaps(), labels: [''] }));
  return () =>
    watchers.flatMap(({ person, watch, labels }) => {
      const character = game[people[person].role];
      const leaps = watch(character);
      const [after, before] = labels;
      labels.unshift(character?.label ?? '');
      if (!leaps.length) return [];
      const does = after === before ? `in "${after}"` : `from "${before}" to "${after}"`;
      return `${person} ${does}: ${leaps.map(({ part, far }) => `${part} ${far}`).join(', ')}`;
    });
}

/** Follows somebody, whichever clip plays her now: called on every tick, it tells what leapt in the tick before. */
function watchLeaps() {
  let [scene, last]: [Container | null, Part[]] = [null, []];
  return (character: Clip | null): Leap[] => {
    // On another stage she may stand anywhere.
    if (character && character.parent !== scene) [scene, last] = [character.parent, []];
    const found = character?.visible ? partsOf(character) : [];
    const head = found.find(({ middle }) => middle);
    const headBefore = last.find(({ middle }) => middle);
    // Another figure of her may be turned, and its arms with it. She leaps if her head does.
    const all =
      head && headBefore ? Math.min(apart(head.middle!, headBefore.middle!), apart(head.start, headBefore.start)) : 0;
    const parts = found.map((part) => follow(part, last, all));
    last = parts;
    return parts.flatMap(({ thing, ways: [after, way, before] }) => {
      if (!after || !way || !before) return [];
      const far = way.atLeast;
      const leaps = far >= shortest && far > suddenly * Math.max(after.atMost, before.atMost);
      return leaps ? { part: thing.role, far: Math.round(far) } : [];
    });
  };
}

type Found = Omit<Part, 'ways'>;

/** What her body is put together from, wherever it is in the clip. */
const partsOf = (clip: Container): Found[] =>
  clip.children.flatMap((thing) => {
    // Wings beat: nobody sees where a beat begins.
    if (thing.isHidden || thing.role === 'wings') return [];
    if (!thing.role) return thing instanceof Clip ? partsOf(thing) : [];
    return {
      thing,
      shows: thing instanceof Clip ? thing.symbol : '',
      mirrored: isMirrored(thing),
      shape: thing instanceof Clip && thing.mode === 'single' ? thing.frame : 0,
      start: thing.toStage(0, 0),
      end: thing.toStage(0, 40),
      joint: thing.toStage(thing.pivotX, thing.pivotY),
      middle: thing.role === 'head' ? thing.toStage(thing.middle?.x, thing.middle?.y) : null,
    };
  });

function isMirrored(thing: Display): boolean {
  const [zero, right, down] = [thing.toStage(0, 0), thing.toStage(1, 0), thing.toStage(0, 1)];
  return (right.x - zero.x) * (down.y - zero.y) < (right.y - zero.y) * (down.x - zero.x);
}

/** The same part a tick ago. In another clip it is another piece; of two, the nearer one. */
function follow(part: Found, known: readonly Part[], all: number): Part {
  const way = ({ shows, shape, mirrored, start, end, joint }: Part): Way => {
    const moved = apart(start, part.start);
    const atMost = Math.max(moved, apart(end, part.end), all);
    // Who turns round leans the other way.
    if (mirrored !== part.mirrored) return { atLeast: 0, atMost };
    if (shows !== part.shows) return { atLeast: Math.min(moved, all), atMost };
    // A hand opens, closes and turns over as quickly as it likes, as long as it stays on its arm.
    const isFree = shape !== part.shape || part.thing.role.endsWith('Hand');
    return {
      atLeast: isFree ? Math.min(moved, apart(joint, part.joint)) : Math.max(moved, apart(end, part.end)),
      atMost,
    };
  };
  const alike = known
    .filter(({ thing }) => thing.role === part.thing.role)
    .sort((one, other) => way(one).atMost - way(other).atMost);
  const before = known.find(({ thing }) => thing === part.thing) ?? alike[0];
  return { ...part, ways: before ? [way(before), ...before.ways.slice(0, 2)] : [] };
}
