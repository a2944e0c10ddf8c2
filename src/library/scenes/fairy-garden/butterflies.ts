// Butterflies sit on the flowers of the garden. Now and then one flutters up, flies a small round, and sits down again.

import type { Layer } from '../../../kit/plan.ts';
import { everyFrame } from '../../keys.ts';
import { clip } from '../../symbols.ts';

/** So many ticks it is in the air. */
const round = 36;

/** It sits for so many ticks, and flies so far aside and so high. */
const sits = (colour: string, x: number, y: number, turn: number, ticks: number, aside: number, up: number): Layer => {
  const name = `${colour} butterfly`;
  clip(name, {
    frames: ticks + round + 1,
    layers: [
      {
        show: `butterfly-${colour}`,
        centred: true,
        scale: 0.3,
        turn,
        keys: everyFrame(ticks, ticks + round, (frame) => {
          const part = (frame - ticks) / round;
          return {
            x: aside * Math.sin(2 * Math.PI * part) * Math.sin(Math.PI * part),
            y: -up * Math.sin(Math.PI * part),
            turn: turn + 24 * Math.sin(2 * Math.PI * part),
            scaleX: (frame - ticks) % 4 < 2 ? 0.3 : 0.12,
          };
        }),
      },
    ],
  });
  return { show: name, x, y };
};

clip('butterfliesOnFlowers', {
  layers: [
    sits('pink', 390, 176, -18, 70, 34, 26),
    sits('yellow', 258, 436, 24, 156, -30, 34),
    sits('blue', 519, 338, -30, 214, 38, 30),
  ],
});
