// What fingers do without lifting: they swipe over an arrow, and they rub. A child strokes briefly, to and fro, and begins
// anew, so what counts is how far her fingers have come there altogether. A quick finger is seen only now and then, so the
// whole way that it has come since then is looked at.

import { between } from '../kit/between.ts';
import { list } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { isIn, lineOf, placesOf } from './aim.ts';
import type { Level } from './level.ts';
import type { Names, Row, Rub, Swipe, Wipe } from './story.ts';

/** The points that a finger has passed; the first is where it was last seen. */
export type Way = readonly Point[];

/** So far over an arrow is a swipe, whichever way it leads, and in as many strokes as it takes. */
const aSwipe = 60;
/** Whoever begins so near to it means the arrow. Beyond twice as far she is doing something else. */
const besideArrow = 60;
/** A finger that slips no further has tapped, or rests on the glass and trembles. */
const aSlip = 8;
/** A dab is as good as so much of a stroke. */
const aDab = 12;

/** Whoever rubs one place over and over has done so much that the others are done with it. */
const zeal = 6;

/** All that the fingers have done of it in one level. */
export class Strokes {
  readonly level: Level;
  /** How far all strokes over the arrow have come. */
  private swiped = 0;
  /** Up to where each finger's stroke over the arrow has been counted. */
  private readonly counted = new Map<number, Point>();
  /** How far each place of a row has been rubbed. */
  private readonly rubbed = new Map<Row, number[]>();

  constructor(level: Level) {
    this.level = level;
  }

  /** The finger begins anew. */
  begin(finger: number) {
    this.counted.delete(finger);
  }

  swipe(row: Swipe, finger: number, way: Way) {
    const { level } = this;
    const arrow = level.find(row.swipe);
    if (!arrow || !level.sees(row.swipe) || !level.awaits(row)) return;
    const line = lineOf(level, row.swipe);
    for (const point of way) {
      const last = this.counted.get(finger);
      if (!isNear(line, point, last ? 2 * besideArrow : besideArrow)) this.begin(finger);
      else if (!last) this.counted.set(finger, point);
      else if (apart(last, point) > aSlip) {
        this.counted.set(finger, point);
        this.swiped += apart(last, point);
      }
      if (this.swiped < aSwipe) continue;
      this.swiped = 0;
      this.counted.clear();
      arrow.visible = false;
      level.answer(row, { ...point, thing: row.swipe });
      return;
    }
  }

  /** Something is rubbed with a finger, or with the tip of what it holds. A way of one point is a dab. */
  rub(row: Rub | Wipe, way: Way) {
    const { level } = this;
    if (!('carry' in row) && !level.awaits(row)) return;
    const places = placesOf(row);
    const done = this.rubbed.get(row) ?? places.map(() => 0);
    this.rubbed.set(row, done);
    places.forEach((place, index) => {
      let far = 0;
      let at: Point | null = null;
      for (const [step, point] of way.entries()) {
        const isDab = way.length === 1;
        if ((step === 0 && !isDab) || !isIn(level, place, point)) continue;
        far += isDab ? aDab : apart(way[step - 1]!, point);
        at = point;
      }
      if (!at || far === 0) return;
      done[index]! += far;
      const thing = typeof place === 'string' ? place : place.part.join('/');
      if (row.wish !== undefined || row.when !== undefined) level.begins();
      if (row.each) level.happen(row.each, { ...at, thing, rubbed: Math.min(1, done[index]! / row.far) });
    });
    if (done.every((far) => far >= row.far) || done.some((far) => far >= zeal * row.far))
      this.finish(row, way[way.length - 1]!);
  }

  /** Whether some of it can be seen. */
  hasBegun = (row: Row) => this.rubbed.get(row)?.some((far) => far > 0) ?? false;

  /** It counts as rubbed everywhere. */
  finish(row: Rub | Wipe, point: Point) {
    const { level } = this;
    this.rubbed.delete(row);
    const thing = level.held?.thing ?? list(row.rub as Names)[0]!;
    level.carrying.letGo();
    level.answer(row, { ...point, thing });
  }
}

const isNear = (line: readonly Point[], point: Point, far: number) =>
  line.slice(1).some((to, index) => {
    const from = line[index]!;
    const [x, y] = [to.x - from.x, to.y - from.y];
    const part = ((point.x - from.x) * x + (point.y - from.y) * y) / (x * x + y * y);
    const along = between(0, part, 1);
    return apart(point, { x: from.x + x * along, y: from.y + y * along }) <= far;
  });
