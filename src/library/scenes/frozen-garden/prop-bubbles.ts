// Zaveda's four soap bubbles along the front of the stage. Each holds something that Tivvy can dance with, and bobs until a
// finger bursts it.

import type { Layer } from '../../../kit/plan.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** From right to left: the whole bubble, the bursting one, and where both float. */
const bubbles: readonly (readonly [name: string, whole: string, bursting: string, x: number])[] = [
  ['bubble01', 'ba4343fnewcopy4', 'ba4343fnewcopy8', 260],
  ['bubble02', 'ba4343fnewcopy3', 'ba4343fnewcopy7', 132],
  ['bubble03', 'ba4343fnewcopy2', 'ba4343fnewcopy6', -2.2],
  ['bubble04', 'ba4343fnew', 'ba4343fnewcopy5', -136.2],
];

const splash: Layer = { show: 'Bitmap266' };

bubbles.forEach(([, whole, bursting], prop) => {
  const inside: Layer = { show: 'bubble1', mode: 'single', start: prop };
  clip(whole, { frames: 15, whole: true, layers: [{ ...inside, keys: { 7: { y: -6 }, 14: { y: 0 } } }] });
  clip(bursting, {
    layers: [
      { ...splash, x: -46.1, y: -54.5, scale: 0.627, turn: 8.5, from: 5, to: 5 },
      { ...splash, x: -45.2, y: -55.4, scale: 0.627, turn: 8.5, from: 5, to: 5 },
      { ...splash, x: -57, y: -55, scale: 0.7, from: 6, to: 6 },
      { ...splash, x: -83, y: -78, from: 7, to: 7 },
      { ...inside, to: 8, keys: { 5: { scale: 1.05 }, 8: { scale: 0.5, opacity: 0 } } },
    ],
    scripts: {
      9: ends((game) => game.bubbleBurst()),
    },
  });
});

const floating = bubbles.map(([name, whole, bursting, x]) => {
  const place = { x, y: -3.9, scale: 0.902, skewY: 180 };
  return [
    { name, show: whole, ...place, to: 0 },
    { name: `${name}1`, show: bursting, ...place, from: 1 },
  ] satisfies Layer[];
});
clip('bubble', { frames: 2, layers: floating.reverse().flat(), scripts: { 0: stopHere } });
