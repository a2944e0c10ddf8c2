// The light over the frozen garden: pale and quiet until Zir has painted her rainbow, then a spring day. Vir's ice takes it away
// step by step, and the thaw turns it into a golden evening.

import type { Layer } from '../../../kit/plan.ts';
import { oval } from '../../../kit/still.ts';
import { shades } from '../../art/art.ts';
import { fades } from '../../keys.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { lights } from '../light.ts';

/** Played from frame 1 as Zir takes off along her rainbow. */
clip('day breaks', {
  layers: [
    // What lies before her is pale; colour comes out behind her.
    {
      draw: [
        {
          path: 'M-1200-20H1200V500H-1200z',
          fill: shades([-170, 60], [130, 0], 'rgba(222,230,244,0)', 'rgba(222,230,244,0.62)'),
        },
      ],
      x: -220,
      to: 112,
      keys: { 36: {}, 49: { x: 200 }, 61: { x: 330 }, 82: { x: 540 }, 93: { x: 660 }, 112: { x: 1020 } },
    },
    // Rays of day behind the rainbow, as soon as it is complete.
    {
      show: 'wonder beams',
      x: 388,
      y: 312,
      scale: 0.8,
      opacity: 0,
      from: 100,
      to: 190,
      keys: { 122: { scale: 1, opacity: 0.75, turn: 2, ease: 0.5 }, 190: { scale: 1.1, opacity: 0, turn: 7 } },
    },
    // The dance floor mirrors it.
    { show: 'rainbowice', centred: true, x: 400, y: 318, scaleX: 1.2, scaleY: -0.5, ...fades({ 96: 0, 130: 0.3 }) },
  ],
  scripts: { 0: waits, 190: stopHere },
});

// From a spring day through the ice into gold. Each turn of Vir's takes a little more of the day away.

const year = lights('spring', 'ice', 'thaw');
const [freezes, frozen, thaws] = [year.labels!['to ice']!, year.labels!.ice!, year.labels!['to thaw']!];
const turns = [0.4, 0.55, 0.7, 0.85].map((share) => Math.round(freezes + (frozen - freezes) * share));

/** Only where Tivvy stands it stays warm. */
const pink = shades([0, 0, 10], [0, 0, 150], 'rgba(255,188,206,0.6)', 'rgba(255,206,214,0.32)', 'rgba(255,220,226,0)');
const warmth: Layer = {
  draw: [{ path: oval(0, 0, 150), fill: pink }],
  x: 552,
  y: 312,
  ...fades({ [freezes]: 0, [frozen]: 1, [thaws]: 1, [thaws + 12]: 0 }),
};

clip('frozenGardenLight', {
  ...year,
  layers: [warmth, ...year.layers!],
  scripts: { ...year.scripts, ...Object.fromEntries(turns.map((turn) => [turn, stopHere])) },
});

/** It shines out of the ice in which Duvad wakes, and sinks slowly when she is free. */
clip('gold of the thaw', {
  layers: [
    {
      show: 'wonder beams',
      x: 396,
      y: 160,
      scale: 0.15,
      opacity: 0,
      from: 1,
      keys: {
        20: { scale: 0.5, opacity: 0.6, turn: 6 },
        40: { scale: 1, opacity: 1, turn: 14, ease: 0.4 },
        56: { scale: 1.05, turn: 18 },
        96: { scale: 1.15, opacity: 0, turn: 28 },
      },
    },
  ],
  scripts: { 0: waits, 96: stopHere },
});
