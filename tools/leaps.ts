// Finds what leaps on a character: a part that moves much farther in one tick than in the ticks before and after it. A quick
// gesture gathers speed and loses it again; where two clips do not fit together, a hand that hung still is suddenly elsewhere.

import { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';

export interface Leap {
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
  name: string;
  /** Two of its points, so that turning counts as well. */
  points: readonly { x: number; y: number }[];
  /** How far it moved in the latest ticks, the last one first. Unknown while it was not there. */
  moves: readonly number[];
}

/** Follows one character: called on every tick, it tells what leapt in the tick before. */
export function watchLeaps() {
  let last: { character: Clip; parts: Part[] } | null = null;
  return (character: Clip | null): Leap[] => {
    const known = character && last?.character === character ? last.parts : [];
    const parts = character?.visible ? partsOf(character).map((part) => follow(part, known)) : [];
    last = character && { character, parts };
    const aBody = parts.filter((part) => parts.filter(({ name }) => name === part.name).length <= aSwarm);
    return aBody.flatMap(({ name, moves: [after, far, before] }) =>
      far! >= shortest && far! > suddenly * Math.max(after!, before!) ? { part: name, far: Math.round(far!) } : [],
    );
  };
}

/** What her body is put together from: wherever it is in the clip, it is what has the most pieces. */
function partsOf(clip: Container): Omit<Part, 'moves'>[] {
  const shown = clip.children.filter(({ visible, opacity }) => visible && opacity > 0);
  if (shown.length < 6) return shown.flatMap((child) => (child instanceof Clip ? partsOf(child) : []));
  return shown.map((thing) => ({
    thing,
    name: nameOf(thing),
    points: [thing.toStage(0, 0), thing.toStage(0, 40)],
  }));
}

function nameOf(thing: Display): string {
  if (!(thing instanceof Clip)) return 'a picture';
  const body = thing.parent as Clip;
  const named = body.plan.layers.find(({ layer }) => layer.name && body.find(layer.name) === thing);
  return named?.layer.name ?? thing.symbol;
}

/** The same part a tick ago. In another clip it is another piece that shows the same; of two, the nearer one. */
function follow(part: Omit<Part, 'moves'>, known: readonly Part[]): Part {
  const far = ({ points }: Part) =>
    Math.max(...points.map(({ x, y }, index) => Math.hypot(x - part.points[index]!.x, y - part.points[index]!.y)));
  const alike = known.filter(({ name }) => name === part.name).sort((one, other) => far(one) - far(other));
  const before = known.find(({ thing }) => thing === part.thing) ?? alike[0];
  return { ...part, moves: before ? [far(before), ...before.moves.slice(0, 2)] : [] };
}
