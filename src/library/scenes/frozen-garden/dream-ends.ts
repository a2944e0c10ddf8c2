// The last picture of the dream: a cloud closes round the party, all seven still in it, and then there is nothing but its light.
// In her room it shrinks to the dream that hangs over her bed.

import { times } from '../../../kit/list.ts';
import type { Outline } from '../../../kit/still.ts';
import { fades } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { dreamlight } from '../bedroom/tivvy/dream.ts';

/** All but a hole with the edge of a cloud, so wide. */
function cloudRound(radius: number, opacity: number): Outline {
  const puffs = 11;
  const edge = times(puffs + 1, (index) => {
    const angle = (-2 * Math.PI * index) / puffs;
    const place = `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
    return index ? `A${radius * 0.3} ${radius * 0.3} 0 0 0 ${place}` : `M${place}`;
  });
  return { path: `M-6000-6000H6000V6000H-6000z${edge.join('')}z`, fill: dreamlight, opacity };
}

const closed = 24;
clip('the dream closes', {
  layers: [
    { draw: [{ path: 'M-800-500H1600V1000H-800z', fill: dreamlight }], ...fades({ 14: 0, [closed]: 1 }) },
    {
      draw: [cloudRound(100, 1), cloudRound(112, 0.5), cloudRound(124, 0.4)],
      x: 400,
      y: 262,
      scaleX: 6,
      scaleY: 4,
      from: 1,
      keys: { 12: { scaleX: 4.1, scaleY: 2.05, ease: 0.5 } },
    },
  ],
  scripts: { 0: stopHere, [closed]: stopHere },
});
