// Whoever does not know what to do is shown it. Wherever the story itself has no hand that points, one comes after a while,
// taps on what the story waits for, and shows how to stroke. As soon as something is held, it shows where to.

import { between } from '../kit/between.ts';
import type { Clip } from '../kit/clip.ts';
import { list } from '../kit/list.ts';
import type { Point } from '../kit/matrix.ts';
import { fingertip } from '../library/scenes/hints.ts';
import { lineOf, placesOf } from './aim.ts';
import { people } from './people.ts';
import { fromBelow, holdAt, isInWay, liesWell, type Picture, type Pointing, tapOn } from './pointing.ts';
import type { Play } from './story.ts';

/** Ten seconds: before Tivvy cries. A stroke is harder to guess than a touch. */
const aWhile = 240;
const forStrokes = 120;
/** Whoever holds something is shown at once where to, unless she paints. */
const forPainters = 96;

const aMoment = 24;

const hand = { ...fingertip, scale: 0.915 };
/** Its finger is down, and no ring spreads from it yet. */
const down = 6;
/** How many ticks a stroke takes, and the pause after it. */
const stroke = { takes: 26, rests: 10 };
/** A straight arrow glides in 15 ticks, over and over. The hand goes with every second one, as if it drew the arrow along. */
const draws = { takes: 14, rests: 16 };

/** In someone's way it fades by so much with each tick, and it comes back more slowly. */
const [fades, returns] = [0.34, 0.2];

/** What it shows: a thing to tap on, or the way of a stroke. */
interface Goal {
  name: string;
  way?: readonly Point[];
  /** It strokes somebody, not an arrow. */
  fromBelow?: true;
  after: number;
}

type Here = Play & Picture;

export class HelpingHand {
  private readonly level: Here;
  private clip: Clip | null = null;
  private waited = 0;
  private ticks = 0;
  private shown: { goal: Goal; at: Pointing; from: Point } | null = null;
  /** How much of a hand is seen, whether this one or the story's own. */
  private seen = 1;

  constructor(level: Here) {
    this.level = level;
  }

  /** She has found it out, or begins with something else. */
  rest() {
    this.waited = 0;
    this.hide();
  }

  /** She touches this and that, and does not find it. */
  comeSooner() {
    if (this.goal()) this.waited += aMoment;
  }

  /** It need not wait any longer. */
  hurry() {
    this.waited = aWhile;
  }

  tick() {
    this.makeWay();
    const goal = this.goal();
    if (!goal) {
      this.hide();
      return;
    }
    if (++this.waited < goal.after) return;
    if (this.shown?.goal.name !== goal.name) this.show(goal);
    this.move();
  }

  /** Tivvy, carried to where a hand points, comes so near that it would lie on her face. */
  private makeWay() {
    const { level, shown, clip } = this;
    const own = level.find('hand1');
    const hands = [...(own?.children ?? []), ...(shown && clip ? [clip] : [])];
    const isInHerWay = level.held && hands.some((hand) => isInWay(hand, level.held!.image, level));
    this.seen = between(0, this.seen + (isInHerWay ? -fades : returns), 1);
    if (own) own.opacity = this.seen;
  }

  private goal(): Goal | null {
    const { level } = this;
    if (level.closed || level.find('hand1')?.frame) return null;
    if (level.held) {
      const { row } = level.held;
      if (!('to' in row)) return this.stroked(placesOf(row)[0]!, forPainters);
      const name = list(row.to).find((name) => level.sees(name));
      return name === undefined ? null : { name, after: 6 };
    }
    // What comes later in the story leads on.
    for (const row of [...level.scene.story].reverse()) {
      const isDeed = row.wish !== undefined || row.when !== undefined;
      if (!isDeed || 'after' in row || 'quiet' in row || !level.awaits(row)) continue;
      if ('swipe' in row) {
        if (level.sees(row.swipe)) return { name: row.swipe, way: lineOf(level, row.swipe), after: forStrokes };
      } else if ('tap' in row || 'carry' in row) {
        if (row.leads && !row.leads(level)) continue;
        const name = level.offered(row).find((name) => level.sees(name));
        if (name !== undefined) return { name, after: aWhile };
      } else return this.stroked(placesOf(row)[0]!, forStrokes);
    }
    return null;
  }

  /** To and fro in the lower half of a place, which stays in sight above the fingertip. */
  private stroked(place: ReturnType<typeof placesOf>[number], after: number): Goal | null {
    const thing = typeof place === 'string' ? this.level.find(place) : null;
    const box = thing?.edges;
    const [x, y, wide] = box
      ? [(box.left + box.right) / 2, box.top + 0.58 * (box.bottom - box.top), (box.right - box.left) / 5]
      : typeof place === 'string'
        ? [0, 0, 0]
        : [(place.x[0] + place.x[1]) / 2, place.y[0] + 0.7 * (place.y[1] - place.y[0]), 18];
    if (!x) return null;
    const [left, right] = [
      { x: x - wide, y },
      { x: x + wide, y },
    ];
    return { name: String(place), way: [left, right, left], fromBelow: true, after };
  }

  private show(goal: Goal) {
    const { level } = this;
    const thing = level.find(goal.name);
    // If she has not been drawn since she changed her pose, she is not dressed yet, and the hand would go for her head.
    level.game.changeD();
    const middle = goal.way?.[Math.floor(goal.way.length / 2)];
    const hasFace = goal.name in people || !!level.scene.guests?.includes(goal.name);
    const at = middle
      ? goal.fromBelow
        ? fromBelow(middle)
        : holdAt(middle, level)
      : thing && tapOn(thing, hasFace, level);
    if (!at) {
      // It cannot be seen yet.
      this.waited -= aMoment;
      return;
    }
    this.clip ??= level.build('handCursor123');
    const { clip, shown } = this;
    this.shown = { goal, at, from: thing?.toStage() ?? at };
    // It only moves on a little.
    if (shown?.goal.name === goal.name && shown.at.turn === at.turn && shown.at.mirrored === at.mirrored) return;
    Object.assign(clip, { ...hand, skewX: at.turn, skewY: at.mirrored ? at.turn + 180 : at.turn, opacity: 0 });
    clip.open = false;
    const own = level.find('hand1');
    level.clip.add(clip, own && level.clip.indexOf(own) + 1);
    if (goal.way) clip.stopAt(down);
    else clip.playFrom(0);
    this.ticks = 0;
  }

  private move() {
    if (!this.shown || !this.clip) return;
    const { clip, level } = this;
    const { goal, at, from } = this.shown;
    const tick = this.ticks++;
    if (!goal.way) {
      // It goes along with whatever it points at, and gives way to faces.
      const thing = level.find(goal.name)!;
      const now = thing.toStage();
      const tip = { x: at.x + now.x - from.x, y: at.y + now.y - from.y };
      this.put(tip);
      clip.opacity = Math.min(this.seen, tick / 5);
      if (tick % aMoment === aMoment - 1 && !liesWell({ ...at, ...tip }, thing, level)) this.show(goal);
      return;
    }
    const isStraight = goal.way[0] !== goal.way.at(-1);
    const { takes, rests } = isStraight ? draws : stroke;
    if (isStraight && tick === 0 && level.find(goal.name)!.frame > 0) {
      this.ticks = 0;
      return;
    }
    const part = tick % (takes + rests);
    this.put(along(goal.way, Math.min(1, part / takes)));
    clip.opacity = Math.max(0, Math.min(1, part / 4, (takes + stroke.rests - part) / 6));
  }

  /** The view may be closer than the scene is large. */
  private put(tip: Point) {
    const { x, y } = this.level.clip.fromStage(tip.x, tip.y);
    this.clip!.at(x, y);
  }

  private hide() {
    this.clip?.leave();
    this.shown = null;
  }
}

/** A point of a line, from 0, where it begins, to 1. */
function along(line: readonly Point[], part: number): Point {
  const at = part * (line.length - 1);
  const index = Math.min(line.length - 2, Math.floor(at));
  const [from, to] = [line[index]!, line[index + 1]!];
  return { x: from.x + (to.x - from.x) * (at - index), y: from.y + (to.y - from.y) * (at - index) };
}
