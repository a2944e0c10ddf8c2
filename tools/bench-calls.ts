// Bare drawing calls, for `npm run bench` to compare the game with.
import type { Pen } from '../src/kit/canvas.ts';
import type { Stage } from '../src/kit/stage.ts';

/** All that a pen is told to draw the whole stage, as calls that need nothing but the pen. */
export function callsOf(stage: Stage, pen: Pen): () => void {
  const calls: (() => void)[] = [];
  const listening = new Proxy(pen, {
    get: (_, name: keyof Pen) => {
      if (typeof pen[name] !== 'function') return pen[name];
      return (...args: unknown[]) => {
        const call = (pen[name] as (...args: unknown[]) => unknown).bind(pen, ...args);
        if (name.startsWith('create')) return call();
        calls.push(call);
      };
    },
    set: (_, name: string, value) => {
      calls.push(() => Reflect.set(pen, name, value));
      return true;
    },
  });
  stage.renderOn(listening, stage.scaleX, 0, 0, stage.scaleY);
  return () => {
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, pen.canvas.width, pen.canvas.height);
    for (const call of calls) call();
  };
}
