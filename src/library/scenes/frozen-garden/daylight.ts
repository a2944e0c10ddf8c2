// The light over the frozen garden: blue with frost until Zir has painted her rainbow, then a spring day. Vir's ice takes it away
// step by step, and the thaw turns it into a golden evening.

import { box } from '../../../kit/path.ts';
import type { Layer, Script } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { clouds } from '../../art/sky.ts';
import { fades } from '../../keys.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { type Comes, type Light, light, lights, wells } from '../light.ts';

/** Spring comes back to the land where she has passed. */
const frostGoes = [
  { part: 'left', x: 0, from: 38 },
  { part: 'middle', x: 220, from: 56 },
  { part: 'right', x: 470, from: 76 },
].map(
  ({ part, x, from }): Layer => ({
    show: `land in frost, ${part}`,
    x,
    scale: 2 / 3,
    ...fades({ 0: 1, [from]: 1, [from + 22]: 0 }),
    to: from + 22,
  }),
);

/** Played from frame 1 as Zir takes off along her rainbow. */
clip('day breaks', {
  layers: [
    { show: 'first frost', scale: 2 / 3, ...fades({ 0: 1, 40: 1, 92: 0 }), to: 92 },
    ...frostGoes,
    // What lies before her is blue with cold; colour comes out behind her.
    {
      draw: [
        {
          path: 'M-1200-20H1200V500H-1200z',
          fill: shades([-170, 60], [130, 0], 'rgba(136,184,255,0)', 'rgba(136,184,255,0.4)'),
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
      keys: { 122: { scale: 1, opacity: 0.55, turn: 2, ease: 0.5 }, 190: { scale: 1.1, opacity: 0, turn: 7 } },
    },
    // The dance floor mirrors it.
    {
      show: 'rainbow of lines',
      x: 408,
      y: 313,
      scaleX: 1.476,
      scaleY: -0.5,
      skewX: 5.2,
      ...fades({ 96: 0, 130: 0.08 }),
    },
  ],
  scripts: { 0: waits, 190: stopHere },
});

/** Played from frame 1 as Zazor takes off over her buds. */
clip('light over the buds', {
  layers: [{ ...light('buds'), ...fades({ 8: 0, 18: 0.9, 56: 0.9, 72: 0 }), to: 72 }],
  scripts: { 0: waits, 72: stopHere },
});

// From a spring day through storm and ice into gold.

const films = ['spring', 'dance', 'storm', 'contest', 'warmth', 'ice', 'thaw', 'crown', 'triumph'] as const;
/** Into the storm and out of it, yellow and blue would mix to a grey fog. When Duvad wakes, light wells up, and behind it all is
 * new. Winter comes straight: were the light gone before, the garden would turn green, as if it thawed. */
const ways: Partial<Record<Light, Comes>> = { storm: 'after it', contest: 'after it', thaw: 'behind light' };
const year = lights(...films.map((film) => [film, film, ways[film]] as const));

/** What stands before the figures is in the same light, and changes with it until it is evening. */
const nearby: Partial<Record<Light, Light>> = { dance: 'near-dance', storm: 'near-storm', thaw: 'near-evening' };
const untilEvening = films.slice(0, films.indexOf('thaw') + 1);
const near = lights(...untilEvening.map((film) => [film, nearby[film] ?? 'painted', ways[film]] as const));
/** All of it lies along the lower edge: nothing has to be drawn above. */
const low = box([-100, 262, 1000, 320]);
clip('frozenGardenNear', { ...near, layers: near.layers!.map((film) => ({ ...film, mask: low })) });
const follows =
  (label: string): Script =>
  (_me, game) => {
    game.currentStep?.find('near')?.playFrom(label);
    game.currentStep?.find('rainbow')?.find('bow')?.playFrom(label);
  };

/** Whoever is free shines so brightly that nobody sees it happen: from then on the bough above hangs in the evening, too. */
const glows: Script = (_me, game) => {
  const bough = game.currentStep?.find('topTree');
  if (bough) bough.opacity = 0.8;
};

/** Out of the storm, Vir's corner comes white with rime. When she casts her spell, the ice spreads from there. */
const [clears, warms] = [year.labels!['to contest']!, year.labels!.warmth!];
const rime: Layer = {
  show: 'frost begins',
  scale: 0.5,
  ...fades({ [clears + 2]: 0, [clears + 14]: 1, [warms - 12]: 1, [warms]: 0 }),
  to: warms,
};

clip('frozenGardenLight', {
  ...year,
  layers: [wells(year, 'thaw', '#ffe9a0', 404, 180), ...year.layers!, rime],
  scripts: {
    ...year.scripts,
    ...Object.fromEntries(films.slice(1).map((film) => [`to ${film}`, follows(`to ${film}`)])),
    [year.labels!['to thaw']! + 1]: (_me, game) => game.currentStep?.find('dusk')?.playFrom(2),
    [year.labels!.thaw! - 1]: glows,
  },
});

/** Most of the evening lies behind the trees: over them, it would make them pale. It comes when the light is brightest. */
clip('evening behind the trees', {
  layers: [
    { show: 'land at dusk', x: -4, y: 99, scale: (2 / 3) * 1.01, ...fades({ 6: 0, 10: 1 }) },
    { show: clouds.broad, x: 140, y: 104, scale: 0.17, ...fades({ 6: 0, 10: 0.9 }) },
    { show: clouds.tall, x: 634, y: 104, scale: 0.34, ...fades({ 6: 0, 10: 0.9 }) },
    // The lawn hides the rest of it.
    { ...light('dusk'), mask: box([-100, -100, 1000, 352]), ...fades({ 6: 0, 10: 1 }) },
  ],
  scripts: { 0: waits, 10: stopHere },
});

const beams: Layer = { show: 'wonder beams', x: 404, y: 170, scale: 0.15, opacity: 0 };
/**
 * It shines out of the ice in which Duvad wakes, and sinks slowly when she is free. When Tivvy wears her crown, it comes again, and
 * stays until the dream ends.
 */
clip('gold of the thaw', {
  labels: { 'to stay': 97 },
  layers: [
    {
      ...beams,
      from: 1,
      to: 96,
      keys: {
        20: { scale: 0.5, opacity: 0.6, turn: 6 },
        40: { scale: 1, opacity: 1, turn: 14, ease: 0.4 },
        56: { scale: 1.05, turn: 18 },
        96: { scale: 1.15, opacity: 0, turn: 28 },
      },
    },
    {
      ...beams,
      from: 97,
      keys: { 125: { scale: 1, opacity: 0.7, turn: 14, ease: 0.4 }, 365: { scale: 1.15, turn: 74 } },
    },
  ],
  scripts: { 0: waits, 96: stopHere, 365: stopHere },
});
