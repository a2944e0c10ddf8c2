// The arrow that asks for a swipe. It glides to the upper left over four places, from its tail to its head; scenes turn and
// mirror it. Any stroke along them is a swipe, whichever way it leads: the controller's strokes.ts.

import type { Layer } from '../../kit/plan.ts';
import { touchArea } from '../art/interface.ts';
import { clip } from '../symbols.ts';

const gate = (name: string, x: number, y: number, deep: number, wide: number): Layer => ({
  name,
  show: touchArea,
  x,
  y,
  scaleX: deep,
  scaleY: wide,
  turn: 44.2,
});

clip('arrow11', {
  layers: [
    gate('hit1', 102.4, 91.6, 1.331, 1.878),
    gate('hit2', 35.9, 28.9, 1.309, 1.962),
    gate('hit3', -24.6, -28.8, 1.145, 2.039),
    gate('hit4', -84.4, -87.9, 1.249, 2.004),
    {
      show: 'Arowwww',
      x: 85.2,
      y: 86,
      opacity: 0.2,
      keys: {
        3: { x: 54.8, y: 55.3, opacity: 1 },
        12: { x: -36.5, y: -36.8, opacity: 1 },
        14: { x: -56.8, y: -57.3, opacity: 0.3 },
      },
    },
  ],
  bounds: [-171.4, -175.5, 359.8, 353.6],
});
