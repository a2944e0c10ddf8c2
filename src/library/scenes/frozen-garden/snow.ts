// Vir's snow, and what becomes of it while Tivvy dances under her umbrella: petals. What falls on the umbrella bounces off as
// petals, and round it all the other flakes open, too.

import { times } from '../../../kit/list.ts';
import type { Layer } from '../../../kit/plan.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { petal } from '../petals.ts';

/** It tumbles for so long, and then again. */
const tumbles = 48;
for (const index of [0, 1, 2]) {
  clip(`flake or petal ${index}`, {
    layers: [{ show: 'Snowflake', to: 0 }, petal(index, 1, tumbles, 1.2, (step) => ({ turn: 40 * index + 90 * step }))],
    scripts: { 0: stopHere, [tumbles]: (me) => me.playFrom(1) },
  });
}

/** The top of the umbrella, and how its edge sinks to the sides: it is held a little aslant. */
const top = { x: 538, y: 156 };
const edge = (aside: number) => top.y + aside * 0.3 + 26 * (aside / 60) ** 2;
const [falls, flies] = [9, 26];
/** One after the other, as long as she dances. */
const [count, apart] = [22, 4];
const flakes = times(count, (index): Layer[] => {
  const aside = ((index * 37) % 104) - 52;
  const [from, x, y] = [1 + index * apart, top.x + aside, edge(aside)];
  const way = Math.sign(aside) * (0.7 + Math.abs(aside) / 60);
  return [
    {
      show: 'flake of the storm',
      x: x - 8,
      y: y - 84,
      scale: 0.1,
      opacity: 0,
      from,
      to: from + falls,
      keys: { [from + 3]: { opacity: 1 }, [from + falls]: { x, y, turn: 50 } },
    },
    petal(index, from + falls, flies, 0.9, (step) => ({
      x: x + way * 17 * step,
      y: y - 30 * step + 9 * step ** 2,
      turn: 80 * step * way,
      opacity: step < 4 ? 1 : 0,
    })),
  ];
}).flat();
clip('snow on the umbrella', { layers: flakes, scripts: { 0: waits, [count * apart + falls + flies]: stopHere } });
