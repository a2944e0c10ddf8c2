// Idle timers, for a child who does nothing: rows that wait for a quiet moment, and things that shake until they are taken.
// Every touch begins the wait anew, and nothing of it comes while something is carried or has to end first.

import type { Clip } from '../kit/clip.ts';
import { tween } from '../kit/tween.ts';
import { hush } from './sounds.ts';
import type { Lull, Play, Tap } from './story.ts';

/** Two seconds after the last thing has shaken, the next one does. */
const pause = 50;
/** What is offered anew shakes almost at once. */
const soon = 5;

const rocking = new WeakSet<Clip>();

/** It rocks to and fro: here I am. */
export function rock(level: Play, name: string) {
  const thing = level.find(name);
  if (!thing || rocking.has(thing)) return;
  rocking.add(thing);
  const { turn } = thing;
  const [left, right] = [{ turn: turn - 6 }, { turn: turn + 6 }];
  tween(level.time, thing)
    .to(left, 80)
    .to(right, 160)
    .to(left, 160)
    .to(right, 160)
    .to({ turn }, 80)
    .call(() => rocking.delete(thing));
}

interface Offer {
  name: string;
  shakes: NonNullable<Tap['beckons']>;
}

export class Lulls {
  private readonly quiet = new Map<Lull, number>();
  private still = 0;
  private shaking: Clip | null = null;
  /** What has shaken last. */
  beckons = '';
  /** Whose turn it is to shake. */
  private turns: string[] = [];
  private readonly level: Play;

  constructor(level: Play) {
    this.level = level;
  }

  touched() {
    this.quiet.clear();
    this.still = 0;
  }

  tick() {
    const { level } = this;
    const busy = level.held !== null || level.closed;
    if (busy) this.quiet.clear();
    for (const row of busy ? [] : level.scene.story) {
      if (!('quiet' in row)) continue;
      const ticks = level.holds(row) ? (this.quiet.get(row) ?? 0) + 1 : 0;
      this.quiet.set(row, ticks < row.quiet ? ticks : 0);
      if (ticks >= row.quiet) level.happen(row);
    }
    if (this.shaking) return;
    const [first] = busy ? [] : this.offers();
    if (!first) this.still = pause - soon;
    else if (++this.still >= pause) this.shakeNext([...this.offers()]);
  }

  /** It has shaken long enough, or somebody takes it. */
  rest() {
    this.shaking?.stopAt(0);
    this.shaking = null;
    this.still = 0;
    hush(this.level.game, ['shakingSND']);
  }

  private *offers(): Generator<Offer> {
    const { level } = this;
    for (const row of level.scene.story) {
      if (!('beckons' in row) || row.beckons === undefined || !level.awaits(row)) continue;
      for (const name of level.offered(row)) if (level.sees(name)) yield { name, shakes: row.beckons };
    }
  }

  private shakeNext(offers: readonly Offer[]) {
    const { level } = this;
    this.still = 0;
    const isThere = (turn: string) => offers.some(({ name }) => name === turn);
    this.turns = this.turns.filter(isThere);
    if (this.turns.length === 0) this.turns = level.shuffled(offers.map(({ name }) => name));
    const next = this.turns.pop()!;
    this.beckons = next;
    const { shakes } = offers.find(({ name }) => name === next)!;
    if (typeof shakes === 'object') level.happen(shakes);
    if (typeof shakes === 'object' || shakes === true) {
      rock(level, next);
    } else {
      this.shaking = level.find(next)!;
      this.shaking.stopAt(shakes);
    }
  }
}
