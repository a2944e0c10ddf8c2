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
import type { Point } from '../src/kit/matrix.ts';
import type { Game } from '../src/library/game.ts';

interface Leap {
  /** The part's name, or what it shows. */
  part: string;
  /** How far it went, in points of the stage. */
  far: number;
}

/** Shorter ones are hardly seen. */
const shortest = 12;
/** So many times farther than in the ticks around it. */
const suddenly = 2.5;
/** More pieces of one kind than these are sparkles, and no part of a body. */
const aSwarm = 4;

interface Part {
  thing: Display;
  /** Which part of her it is, whoever plays her. */
  name: string;
  shows: string;
  /** Two of its points, so that turning counts as well. */
  points: readonly Point[];
  /** The middle of her head: another picture of it may lie elsewhere in its own points. */
  middle: Point | null;
  /** How far it moved in the latest ticks, the last one first. Unknown while it was not there. */
  moves: number[];
  /** It is another picture than a tick ago. */
  isNew: boolean;
}

type Found = Omit<Part, 'moves' | 'isNew'>;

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
export function watchLeaps() {
  let [scene, last]: [Container | null, Part[]] = [null, []];
  return (character: Clip | null): Leap[] => {
    // On another stage she may stand anywhere.
    if (character && character.parent !== scene) [scene, last] = [character.parent, []];
    const parts = character?.visible ? partsOf(character).map((part) => follow(part, last)) : [];
    // Where another figure takes over, she may have turned, and her arms with her. She leaps if her head does.
    const head = parts.find(({ name }) => name === 'head')?.moves[0] ?? 0;
    for (const { moves, isNew } of parts) if (isNew) moves[0] = Math.min(moves[0]!, head);
    last = parts;
    const aBody = parts.filter((part) => parts.filter(({ name }) => name === part.name).length <= aSwarm);
    return aBody.flatMap(({ name, moves: [after, far, before] }) =>
      far! >= shortest && far! > suddenly * Math.max(after!, before!) ? { part: name, far: Math.round(far!) } : [],
    );
  };
}

/** What her body is put together from: wherever it is in the clip, it is what has the most pieces. */
function partsOf(clip: Container): Found[] {
  const shown = clip.children.filter(({ visible, opacity }) => visible && opacity > 0);
  if (shown.length < 6) return shown.flatMap((child) => (child instanceof Clip ? partsOf(child) : []));
  return shown.map((thing) => ({
    thing,
    name: thing.role || nameOf(thing),
    shows: thing instanceof Clip ? thing.symbol : '',
    points: [thing.toStage(0, 0), thing.toStage(0, 40)],
    middle: thing.role === 'head' ? middleOf(thing) : null,
  }));
}

function middleOf(thing: Display): Point {
  const [left, top, width, height] = thing.extent() ?? [0, 0, 0, 0];
  return thing.toStage(left + width / 2, top + height / 2);
}

function nameOf(thing: Display): string {
  if (!(thing instanceof Clip)) return 'a picture';
  const body = thing.parent as Clip;
  const named = body.plan.layers.find(({ layer }) => layer.name && body.find(layer.name) === thing);
  return named?.layer.name ?? thing.symbol;
}

/** The same part a tick ago. In another clip it is another piece that shows the same; of two, the nearer one. */
function follow(part: Found, known: readonly Part[]): Part {
  const apart = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
  const far = ({ shows, points, middle }: Part) => {
    const moved = Math.max(...points.map((point, index) => apart(point, part.points[index]!)));
    return shows !== part.shows && middle && part.middle ? Math.min(moved, apart(middle, part.middle)) : moved;
  };
  const alike = known.filter(({ name }) => name === part.name).sort((one, other) => far(one) - far(other));
  const before = known.find(({ thing }) => thing === part.thing) ?? alike[0];
  return {
    ...part,
    moves: before ? [far(before), ...before.moves.slice(0, 2)] : [],
    isNew: !!before && before.shows !== part.shows,
  };
}
