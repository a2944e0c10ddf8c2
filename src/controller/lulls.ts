// What happens while the child does nothing: rows that wait for a quiet moment, and things that shake until they are taken.
// Every touch begins the wait anew, and nothing of it comes while something is carried or has to end first.

import type { Clip } from '../kit/clip.ts';
import { tween } from '../kit/tween.ts';
import type { Level } from './level.ts';
import type { Carry, Lull, Place, Tap } from './story.ts';

/** Two seconds after the last one has shaken, the next one does. */
const pause = 50;

export class Lulls {
  private readonly quiet = new Map<Lull, number>();
  private still = 0;
  private shaking: Clip | null = null;
  /** What is offered, in the order in which it shakes. */
  private turns: string[] = [];
  private readonly level: Level;

  constructor(level: Level) {
    this.level = level;
  }

  touched() {
    this.quiet.clear();
    this.still = 0;
  }

  tick() {
    const { level } = this;
    if (level.held || level.closed) {
      this.touched();
      return;
    }
    for (const row of level.scene.story) {
      if (!('quiet' in row)) continue;
      const ticks = level.holds(row) ? (this.quiet.get(row) ?? 0) + 1 : 0;
      this.quiet.set(row, ticks < row.quiet ? ticks : 0);
      if (ticks >= row.quiet) level.happen(row);
    }
    if (!this.shaking && ++this.still >= pause) this.shakeNext();
  }

  /** It has shaken long enough, or somebody takes it. */
  rest() {
    this.shaking?.stopAt(0);
    this.shaking = null;
    this.still = 0;
  }

  private shakeNext() {
    const { level } = this;
    this.still = 0;
    const row = level.scene.story.find(
      (row): row is (Tap | Carry) & { beckons: true | Place } =>
        'beckons' in row && row.beckons !== undefined && level.awaits(row),
    );
    if (!row) return;
    const offered = level.offered(row).filter((name) => level.sees(name));
    this.turns = this.turns.filter((name) => offered.includes(name));
    if (this.turns.length === 0) this.turns = level.shuffled(offered);
    const next = level.find(this.turns.pop() ?? '');
    if (!next) return;
    if (row.beckons === true) {
      const { turn } = next;
      const [left, right] = [{ turn: turn - 6 }, { turn: turn + 6 }];
      tween(level.time, next).to(left, 80).to(right, 160).to(left, 160).to(right, 160).to({ turn }, 80);
    } else {
      this.shaking = next;
      next.stopAt(row.beckons);
    }
  }
}
