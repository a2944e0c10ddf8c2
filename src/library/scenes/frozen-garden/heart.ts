// Somebody sleeps in the ice. It grows warm round Tivvy's heart, and that warmth flies over to her: where it comes to the ice,
// the thaw begins (thaw.ts).

import { times } from '../../../kit/list.ts';
import type { Layer } from '../../../kit/plan.ts';
import { everyFrame } from '../../keys.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { petal } from '../petals.ts';

const [gathers, arrives] = [12, 34];
/** From Tivvy's heart to the sleeper's hands: first aside, and not over her face. */
const onItsWay = (frame: number) => {
  const way = Math.max(0, Math.min(1, (frame - gathers) / (arrives - gathers))) ** 1.3;
  return { x: 552 - 142 * way, y: 292 - 52 * way ** 2.4 };
};
export const heart = 'M0 11C-16 0-13-11-6-11C-2-11 0-8 0-5C0-8 2-11 6-11C13-11 16 0 0 11z';
clip('warmth for the sleeper', {
  layers: [
    {
      draw: [{ path: heart, fill: '#ff9cc4', line: '#fff6c8', width: 2.4 }],
      ...onItsWay(0),
      scale: 0,
      from: 1,
      to: arrives + 5,
      keys: {
        ...everyFrame(gathers, arrives, (frame) => ({ ...onItsWay(frame), scale: 1.15 + 0.15 * Math.sin(frame) })),
        // It sinks into them.
        [arrives + 5]: { scale: 0.3, opacity: 0.4 },
      },
    },
    ...times(arrives - gathers, (index): Layer => {
      const from = gathers + 1 + index;
      const { x, y } = onItsWay(from);
      const falls = { x: x + (index % 2 ? 9 : -5), y: y + 26, turn: 90, scale: 0.1 };
      if (index % 4 === 2)
        return petal(index, from, 26, 0.5, (step) => ({ x: x + 3 * step, y: y + 9 * step, turn: 60 * step }));
      return {
        show: 'gold-dust',
        centred: true,
        x,
        y: y + 3 * (index % 3),
        scale: 0.4 + 0.2 * (index % 4),
        from,
        to: from + 18,
        keys: { [from + 18]: falls },
      };
    }),
    {
      show: 'honey-light',
      centred: true,
      ...onItsWay(0),
      scale: 0.2,
      opacity: 0,
      from: 1,
      to: arrives + 16,
      keys: {
        ...everyFrame(gathers, arrives, (frame) => ({ ...onItsWay(frame), scale: 0.9, opacity: 1 })),
        [arrives + 6]: { scale: 2.2 },
        [arrives + 16]: { scale: 2.8, opacity: 0 },
      },
    },
  ],
  scripts: { 0: waits, [arrives + 28]: stopHere },
});
