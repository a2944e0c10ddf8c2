// The storm that brings Vir. Petals fly before anything else is felt; then Tivvy has to hold on, and when it grows quiet again,
// Vir is there.

import type { Layer } from '../../../kit/plan.ts';
import { chance } from '../../chance.ts';
import { inStep } from '../../characters/rig.ts';
import { fades } from '../../keys.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { petal } from '../petals.ts';

/** Across the whole stage, from left to right; the scene shows the storm mirrored. */
const [enters, leaves] = [260, -1280];

const petals = (): Layer[] => {
  const random = chance(4);
  return Array.from({ length: 30 }, (_, index): Layer => {
    const [from, lasts, y] = [1 + Math.round(index * 1.6), 20 + Math.round(random() * 12), -330 + random() * 640];
    return petal(index, from, lasts, 1.3 + random() * 1.4, (step) => ({
      x: enters + ((leaves - enters) * step) / 4,
      y: y + (step % 2 ? -46 : 30) * (0.5 + random()),
      turn: -220 * step,
    }));
  });
};

/** A gust curls up at its end, like a fern. */
const curl = 'M420 0C250-46 90 40-70 6C-170-16-190-92-120-104C-64-112-50-54-92-48C-116-46-122-68-108-76';
const gust = (from: number, y: number, scale: number): Layer => ({
  draw: [
    { path: curl, line: 'rgba(255,255,255,0.4)', width: 17 },
    { path: curl, line: '#ffffff', width: 6 },
  ],
  x: enters + 300,
  y,
  scale,
  opacity: 0,
  from,
  to: from + 26,
  keys: {
    [from + 9]: { x: -230, opacity: 0.85, ease: 0.4 },
    [from + 17]: { x: -620, y: y - 12 },
    [from + 26]: { x: -1300, opacity: 0, ease: -0.4 },
  },
});

clip('tornado_with_snow_effect', {
  layers: [
    ...petals(),
    gust(8, -230, 0.8),
    gust(16, 60, 1),
    gust(25, -110, 0.9),
    gust(34, -280, 1),
    gust(41, 130, 0.85),
    gust(50, -40, 0.9),
    // The sky darkens, until Vir is there.
    {
      draw: [{ path: 'M-1260-420H220V440H-1260z', fill: 'rgba(66,104,186,0.42)' }],
      ...fades({ 1: 0, 16: 1, 56: 1, 80: 0 }),
    },
    { show: 'dust', ...inStep(1), loop: true, x: 94.4, y: 54.8, ...fades({ 1: 0, 29: 1, 62: 1, 80: 0 }) },
  ],
  scripts: {
    0: stopHere,
    1: turnsLight('to storm'),
    5: (_me, game) => game.currentBaby?.stopAt('protect_from_wind'),
    62: (_me, game) => game.virComing(),
    81: ends((game) => {
      game.stopSound(game.windSND);
      game.currentBaby?.stopAt('look_vir');
    }),
  },
});

/** They come down behind everybody when the last crown is won. */
clip('petals of joy', () => {
  const random = chance(12);
  return {
    layers: Array.from({ length: 46 }, (_, index): Layer => {
      const [x, from, lasts] = [10 + random() * 780, 1 + Math.round(index * 2.4), 64 + Math.round(random() * 30)];
      return petal(index, from, lasts, 0.7 + random() * 0.7, (step) => ({
        x: x + (step % 2 ? 34 : -8),
        y: -20 + 130 * step,
        turn: 110 * step,
      }));
    }),
    scripts: { 0: stopHere, 204: stopHere },
  };
});

const arm = 'M0-8V-118M0-46L-24-70M0-46L24-70M0-76L-20-96M0-76L20-96';
/** Behind Vir, as she comes out of the storm. */
clip('flake of the storm', {
  layers: [0, 60, 120, 180, 240, 300].map(
    (turn): Layer => ({
      draw: [
        { path: arm, line: 'rgba(214,238,255,0.5)', width: 20 },
        { path: arm, line: '#ffffff', width: 8 },
      ],
      turn,
    }),
  ),
});
