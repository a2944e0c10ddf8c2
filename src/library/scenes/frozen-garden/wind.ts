// The storm that brings Vir. Petals fly before anything else is felt; then Tivvy has to hold on, and when it grows quiet again,
// Vir is there.

import { times } from '../../../kit/list.ts';
import { oval } from '../../../kit/path.ts';
import type { Layer, Script } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { chance } from '../../chance.ts';
import { inStep } from '../../characters/figure.ts';
import { evenly, everyFrame, fades } from '../../keys.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { petal } from '../petals.ts';

/** Across the whole stage, from left to right; the scene shows the storm mirrored. */
const [enters, leaves] = [260, -1280];

const petals = (): Layer[] => {
  const random = chance(4);
  return times(74, (index): Layer => {
    const [from, lasts, y] = [1 + Math.round(index * 1.2), 18 + Math.round(random() * 12), -330 + random() * 640];
    return petal(index, from, lasts, 1 + random() * 1.1, (step) => ({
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

/** Snow that flies past: one sheet of it is as wide as the stage, and the same comes again right behind it. */
const sheet = { wide: 1560, down: 130 };

/** What the wind tears along has a head, and a tail that thins out. */
function streak(x: number, y: number, long: number, wide: number) {
  const up = (long * sheet.down) / sheet.wide;
  const bulge = (side: number) => `Q${(x + long * 0.1).toFixed(0)} ${(y + side * wide).toFixed(1)}`;
  const [head, tail] = [`${x.toFixed(0)} ${y.toFixed(1)}`, `${(x + long).toFixed(0)} ${(y - up).toFixed(1)}`];
  return `M${tail}${bulge(-1)} ${head}${bulge(1)} ${tail}z`;
}

interface Snow {
  ticks: number;
  streaks: number;
  long: number;
  wide: number;
  flakes: number;
  size: number;
}
function snow(name: string, seed: number, { ticks, streaks, long, wide, flakes, size }: Snow) {
  const random = chance(seed);
  const everywhere = (count: number, draw: (x: number, y: number, share: number) => string) =>
    times(count, () => {
      const [x, y, share] = [leaves - 20 + random() * sheet.wide, -470 + random() * 1060, 0.5 + random()];
      return draw(x, y, share) + draw(x + sheet.wide, y - sheet.down, share);
    }).join('');
  loops(name, {
    draw: [
      { path: everywhere(streaks, (x, y, share) => streak(x, y, long * share, wide * share)), fill: '#ffffff' },
      {
        path: everywhere(flakes, (x, y) => `M${x.toFixed(0)} ${y.toFixed(0)}h.1`),
        line: '#ffffff',
        width: size,
      },
    ],
    keys: { [ticks]: { x: -sheet.wide, y: sheet.down } },
  });
}
snow('snow far away', 21, { ticks: 40, streaks: 110, long: 46, wide: 1.7, flakes: 150, size: 4 });
snow('snow between', 22, { ticks: 26, streaks: 56, long: 100, wide: 2.8, flakes: 60, size: 7.5 });
snow('snow close by', 23, { ticks: 17, streaks: 18, long: 200, wide: 5.5, flakes: 20, size: 13 });

/** The trees lean away from the wind, and come back. */
const leans = [0, 0.3, 0.8, 1, 0.7, 1, 0.8, 1, 0.8, 0.9, 0.6, 0.3, 0.1, 0];
/** How bright the crowns and the blossoms above are meanwhile. */
const shine = [1, 0.7, 0.4, ...times(10, () => 0.3), 0.6, 0.9, 1];
const leaning: Script = (me, game) => {
  const lean = evenly(leans, me.frame / 9);
  const [trees, bough] = ['trees', 'topTree'].map((name) => game.currentStep?.find(name));
  if (trees) trees.skewX = -10 * lean;
  if (bough) bough.skewX = 20 * lean;
  // Nothing that is no part of the storm shines in it.
  for (const name of ['crownCollected', 'crownCloud', 'topTree']) {
    const above = game.currentStep?.find(name);
    if (above) above.opacity = evenly(shine, me.frame / 9);
  }
};

/** It dies down as Vir lands, before the day comes back. */
const [calm, over] = [118, 136];

/** All light is where Vir comes, and goes down with her to where she stands. */
const lightOfVir: Layer = {
  draw: [
    {
      path: oval(0, 0, 100),
      fill: shades(
        [0, 0, 0],
        [0, 0, 100],
        'rgba(216,240,255,0.9)',
        [0.45, 'rgba(216,240,255,0.5)'],
        'rgba(216,240,255,0)',
      ),
    },
  ],
  x: -110,
  y: -90,
  scale: 1,
  opacity: 0,
  from: 64,
  to: over,
  keys: {
    78: { x: -156, y: -60, scale: 3.6, opacity: 1 },
    94: { x: -160, y: -50 },
    106: { x: -201, y: 40, scale: 3.2 },
    114: {},
    [over]: { opacity: 0 },
  },
};

clip('the storm', {
  layers: [
    ...petals(),
    gust(8, -230, 0.8),
    gust(16, 60, 1),
    gust(25, -110, 0.9),
    gust(34, -280, 1),
    gust(41, 130, 0.85),
    gust(50, -40, 0.9),
    gust(66, -320, 0.8),
    gust(78, 120, 1),
    { show: 'snow close by', ...fades({ 14: 0, 26: 0.75, 78: 0.75, 96: 0 }), to: 96 },
    { show: 'snow between', ...fades({ 8: 0, 22: 0.85, 86: 0.85, 106: 0 }), to: 106 },
    { show: 'snow far away', ...fades({ 2: 0, 18: 0.7, 92: 0.7, [calm]: 0 }), to: calm },
    lightOfVir,
  ],
  scripts: { ...everyFrame(0, over, () => leaning), [over]: stopHere },
});

clip('tornado_with_snow_effect', {
  layers: [
    { show: 'the storm', from: 1 },
    { show: 'dust', ...inStep(1), loop: true, x: 94.4, y: 54.8, ...fades({ 1: 0, 29: 0.2, 62: 0.2, 80: 0 }) },
  ],
  scripts: {
    0: stopHere,
    1: turnsLight('to storm'),
    5: (_me, game) => game.currentBaby?.stopAt('protect_from_wind'),
    62: (_me, game) => game.virComing(),
    81: ends((game) => game.stopSound(game.windSND)),
  },
});

/** They come down behind everybody when the last crown is won. */
clip('petals of joy', () => {
  const random = chance(12);
  return {
    layers: times(46, (index): Layer => {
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
/** As large as she is, it opens behind Vir when she comes out of the storm; small ones fly wherever she does her magic. */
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
