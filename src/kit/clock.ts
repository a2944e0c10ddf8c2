// Time for everything on the stage: a steady 24 ticks a second, and timers. Movements in milliseconds are tweens (tween.ts).
//
//   clock.after(3000, showNext);
//   clock.ticking(() => stage.step());
//
// A Clock counts its own milliseconds. The page lets it run with the real time; a test lets it run as fast as it can.

import { safely } from './safely.ts';

const ticksPerSecond = 24;
export const tickLength = 1000 / ticksPerSecond;

interface Timer {
  at: number;
  every: number | null;
  run: () => void;
}

export class Clock {
  now = 0;
  private readonly timers = new Set<Timer>();
  private readonly onTick = new Set<() => void>();

  /** Runs something once, later; the function given back calls it off. */
  after(milliseconds: number, run: () => void): () => void {
    return this.start({ at: this.now + milliseconds, every: null, run });
  }

  every(milliseconds: number, run: () => void): () => void {
    return this.start({ at: this.now + milliseconds, every: milliseconds, run });
  }

  /** Runs something on each tick, 24 times a second. */
  ticking(run: () => void): () => void {
    this.onTick.add(run);
    return () => this.onTick.delete(run);
  }

  private ticks = 0;

  /** Lets time pass. Ticks and timers come in the order in which they are due. */
  pass(milliseconds: number) {
    const end = this.now + milliseconds;
    for (;;) {
      const tickAt = (this.ticks + 1) * tickLength;
      const timer = this.next();
      if (timer && timer.at <= end && timer.at <= tickAt) {
        this.now = Math.max(this.now, timer.at);
        if (timer.every === null) this.timers.delete(timer);
        else timer.at += timer.every;
        safely(timer.run);
      } else if (tickAt <= end + 1e-6) {
        this.now = Math.max(this.now, tickAt);
        this.ticks++;
        for (const run of [...this.onTick]) if (this.onTick.has(run)) safely(run);
      } else break;
    }
    this.now = Math.max(this.now, end);
  }

  private start(timer: Timer): () => void {
    this.timers.add(timer);
    return () => this.timers.delete(timer);
  }

  private next(): Timer | null {
    let first: Timer | null = null;
    for (const timer of this.timers) if (!first || timer.at < first.at) first = timer;
    return first;
  }
}

/** A page that was away this long or longer does not catch up on what it missed. */
const longestGap = 1000;

/** Lets a clock run with the page's time and draws after its ticks: a slow machine draws less often, but ticks the same. */
export function runWithPage(clock: Clock, draw: () => void): () => void {
  let last = performance.now();
  let drawn = -1;
  let ticks = 0;
  const off = clock.ticking(() => ticks++);
  let frame = requestAnimationFrame(function next(now) {
    frame = requestAnimationFrame(next);
    const passed = now - last;
    last = now;
    clock.pass(passed > longestGap ? tickLength : Math.max(0, passed));
    if (ticks !== drawn) {
      drawn = ticks;
      draw();
    }
  });
  return () => {
    off();
    cancelAnimationFrame(frame);
  };
}
