// What fingers do without lifting: they swipe along an arrow, and they rub. A quick finger is seen only now and then, so
// both look at the whole way that it has come since it was last seen.

import { apart, isIn, type Point } from './aim.ts';
import type { Level } from './level.ts';
import { type Area, list, type Names, type Row, type Rub, type Swipe, type Wipe } from './story.ts';

/** The points that a finger has passed; the first is where it was last seen. */
export type Way = readonly Point[];

/** So far along an arrow is a swipe, wherever on the arrow it began. */
const aSwipe = 80;
/** Whoever begins so near to it has begun on the arrow. Beyond twice as far she is doing something else. */
const besideArrow = 60;

/** All that the fingers have done of it in one level. */
export class Strokes {
  readonly level: Level;
  /** How far each finger has come along the arrow. */
  private readonly swipes = new Map<number, number>();
  /** How often each place of a row has been rubbed, and when last. */
  private readonly rubbed = new Map<Row, { times: number[]; at: number }>();

  constructor(level: Level) {
    this.level = level;
  }

  /** The finger begins anew. */
  begin(finger: number) {
    this.swipes.delete(finger);
  }

  swipe(row: Swipe, finger: number, way: Way) {
    const { level } = this;
    const arrow = level.find(row.swipe);
    if (!arrow || !level.sees(row.swipe) || !level.awaits(row)) return;
    const pieces = piecesOf(level, row.swipe);
    for (const [step, point] of way.slice(1).entries()) {
      const before = way[step]!;
      const { piece, far } = nearest(pieces, before);
      const gone = this.swipes.get(finger);
      if (far > (gone === undefined ? besideArrow : 2 * besideArrow)) {
        this.begin(finger);
        continue;
      }
      const now = Math.max(0, (gone ?? 0) + along(piece, before, point));
      this.swipes.set(finger, now);
      if (now < aSwipe) continue;
      this.swipes.clear();
      arrow.visible = false;
      level.answer(row, { ...point, thing: row.swipe });
      return;
    }
  }

  /** At most one move a tick counts: a quick phone reports many. */
  rub(row: Rub | Wipe, way: Way) {
    const { level } = this;
    if (!('carry' in row) && !level.awaits(row)) return;
    const { now } = level.time;
    const places: readonly (string | Area)[] = typeof row.rub === 'string' ? [row.rub] : row.rub;
    const done = this.rubbed.get(row) ?? { times: places.map(() => 0), at: -1 };
    if (done.at === now) return;
    // What is rubbed with shows beside the finger; either may touch the place.
    const points = [...(level.held ? [level.held.image] : []), ...way.slice(1)];
    places.forEach((place, index) => {
      const point = points.find((point) => isIn(level, place, point));
      if (!point) return;
      done.times[index]!++;
      done.at = now;
      const thing = typeof place === 'string' ? place : place.part.join('/');
      const rubbed = Math.min(1, done.times[index]! / row.times);
      if (row.each) level.happen(row.each, { x: point.x, y: point.y, thing, rubbed });
    });
    this.rubbed.set(row, done);
    if (done.times.some((times) => times < row.times)) return;
    this.rubbed.delete(row);
    const last = { ...way.at(-1)!, thing: level.held?.thing ?? list(row.rub as Names)[0]! };
    level.letGo();
    level.answer(row, last);
  }
}

type Piece = readonly [from: Point, to: Point];

/** The way that an arrow shows, over the middles of its four zones. A bent one goes on round. */
function piecesOf(level: Level, arrow: string): Piece[] {
  const zones = [1, 2, 3, 4].map((zone) => level.find(`${arrow}/hit${zone}`)!.toStage());
  const pieces = zones.slice(1).map((zone, index): Piece => [zones[index]!, zone]);
  const length = pieces.reduce((sum, piece) => sum + apart(...piece), 0);
  const back: Piece = [zones[3]!, zones[0]!];
  return apart(...back) < 0.9 * length ? [...pieces, back] : pieces;
}

function nearest(pieces: readonly Piece[], point: Point) {
  const [first] = pieces
    .map((piece) => {
      const [from, to] = piece;
      const part = Math.min(1, Math.max(0, along(piece, from, point) / apart(from, to)));
      const beside = { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
      return { piece, far: apart(beside, point) };
    })
    .sort((one, other) => one.far - other.far);
  return first!;
}

/** How far a step leads on in the direction of a piece of the way. */
const along = ([from, to]: Piece, before: Point, after: Point) =>
  ((after.x - before.x) * (to.x - from.x) + (after.y - before.y) * (to.y - from.y)) / apart(from, to);
