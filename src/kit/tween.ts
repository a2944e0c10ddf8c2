// Movements told in milliseconds, one step after the other:
//
//   tween(clock, button).to({ scale: 0.9 }, 100).to({ scale: 1 }, 100, backOut).call(play);
//
// A new tween leaves a running one alone; stop() ends this one where it is, finish() where it was going.

import { type Clock, tickLength } from './clock.ts';

export type Ease = (part: number) => number;

const linear: Ease = (part) => part;
export const quadInOut: Ease = (part) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);
export const sineOut: Ease = (part) => Math.sin((part * Math.PI) / 2);
/** Draws back a little before it goes. */
export const backIn: Ease = (part) => part * part * (2.7 * part - 1.7);
/** Goes a little too far and comes back. */
export const backOut: Ease = (part) => 1 - backIn(1 - part);

/**
 * Keeps the number properties of T, since a key mapped to never drops out; naming a text property
 * here does not compile.
 */
type Values<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Step {
  length: number;
  begin(): void;
  show(part: number): void;
}

export class Tween<T extends object> {
  private readonly steps: Step[] = [];
  private at = 0;
  private begun = false;
  /**
   * Milliseconds into the current step, not since the tween began.
   */
  private passed = 0;
  private readonly off: () => void;
  private readonly target: T;
  private readonly loop: boolean;

  constructor(clock: Clock, target: T, loop = false) {
    this.target = target;
    this.loop = loop;
    // Listening starts here, and a tick that finds no steps ends the tween, so steps must be added
    // before the next tick.
    this.off = clock.ticking(() => this.pass(tickLength));
  }

  to(values: Values<T>, milliseconds: number, ease: Ease = linear): this {
    const target = this.target as Record<string, number>;
    const changes = Object.entries(values as Record<string, number>);
    let from: number[] = [];
    return this.step({
      length: milliseconds,
      begin: () => {
        // Read when the step begins, not when to() is called: after a step to 0.9, the way back to
        // 1 has to start from 0.9.
        from = changes.map(([name]) => target[name]!);
      },
      show: (part) => {
        changes.forEach(([name, value], index) => {
          // The last frame takes the value itself, so neither rounding nor an ease that misses 1
          // leaves the target beside it.
          target[name] = part === 1 ? value : from[index]! + (value - from[index]!) * ease(part);
        });
      },
    });
  }

  wait(milliseconds: number): this {
    return this.step({ length: milliseconds, begin() {}, show() {} });
  }

  call(run: () => void): this {
    return this.step({ length: 0, begin: run, show() {} });
  }

  stop() {
    this.off();
  }

  /**
   * All lengths together are at least what is left, so without a loop the remaining steps all end,
   * and calls still waiting run.
   */
  finish() {
    this.pass(this.steps.reduce((sum, { length }) => sum + length, 0));
  }

  private step(step: Step): this {
    this.steps.push(step);
    return this;
  }

  private pass(milliseconds: number) {
    this.passed += milliseconds;
    for (let step = this.steps[this.at]; step; step = this.steps[this.at]) {
      const begins = !this.begun;
      this.begun = true;
      if (begins) step.begin();
      // A step of length 0 fails this test, so it goes straight to show(1) and nothing is divided
      // by 0.
      if (this.passed < step.length) {
        step.show(this.passed / step.length);
        return;
      }
      step.show(1);
      // The rest counts for the next step in the same pass: 120 passed on a step of 100 leaves 20.
      this.passed -= step.length;
      this.begun = false;
      this.at++;
      // Steps of length 0 alone would go round for ever within one pass, so a loop needs one that
      // takes time.
      if (this.at === this.steps.length && this.loop && this.steps.some(({ length }) => length > 0)) this.at = 0;
    }
    this.stop();
  }
}

export const tween = <T extends object>(clock: Clock, target: T, { loop = false } = {}) =>
  new Tween(clock, target, loop);
