// The last picture of the dream: a cloud closes round the party until only Tivvy can be seen, and then nothing but its light. In
// her room it shrinks to the dream that hangs over her bed.

import type { Outline } from '../../../kit/still.ts';
import { fades } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { dreamlight } from '../bedroom/tivvy/dream.ts';

/** All but a hole with the edge of a cloud, so wide. */
function cloudRound(radius: number, opacity: number): Outline {
  const puffs = 11;
  const edge = Array.from({ length: puffs + 1 }, (_, index) => {
    const angle = (-2 * Math.PI * index) / puffs;
    const place = `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
    return index ? `A${radius * 0.3} ${radius * 0.3} 0 0 0 ${place}` : `M${place}`;
  });
  return { path: `M-6000-6000H6000V6000H-6000z${edge.join('')}z`, fill: dreamlight, opacity };
}

const closed = 24;
clip('the dream closes', {
  layers: [
    { draw: [{ path: 'M-800-500H1600V1000H-800z', fill: dreamlight }], ...fades({ 19: 0, [closed]: 1 }) },
    {
      draw: [cloudRound(100, 1), cloudRound(112, 0.5), cloudRound(124, 0.4)],
      x: 383,
      y: 262,
      scale: 7,
      from: 1,
      keys: { 15: { scale: 1.3, ease: 0.5 }, [closed]: { scale: 0.3 } },
    },
  ],
  scripts: { 0: stopHere, [closed]: stopHere },
});
