// Two colours become one. Their light falls on the table from both sides, two ribbons climb out of the jar and wind about each
// other as the spoon goes round, and what they turn into shines over everything.

import { between } from '../../../../kit/between.ts';
import { times } from '../../../../kit/list.ts';
import type { Layer, Script } from '../../../../kit/plan.ts';
import type { Outline, Shape } from '../../../../kit/still.ts';
import { shades } from '../../../art/art.ts';
import { everyFrame, fades } from '../../../keys.ts';
import { glitter } from '../../../screens/sparkle.ts';
import { stopHere } from '../../../scripts.ts';
import { clip, loops } from '../../../symbols.ts';
import { tinted } from './colours.ts';

const colours: Readonly<Record<string, string>> = {
  perfume3: '#ff4f74',
  perfume2: '#ffc928',
  perfume1: '#3f9ff4',
  purple: '#cc50ee',
  green: '#4fc84a',
  orange: '#f8902a',
};
const [begins, turns, one, ends] = [5, 20, 40, 47];
/** Nothing of it before one frame, all of it from the other on. */
const share = (frame: number, from: number, to: number) => between(0, (frame - from) / (to - from), 1);

// The ribbons climb round a column that grows wider upwards. One turn takes as long as one of the spoon. They end in tips and
// hide what lies behind them, so that no joint shows where one passes before the other.

const [mouth, neck, highest, halfTurn] = [-58, 22, 430, 176];

function ribbons(frame: number, first: string, second: string, both: string): Outline[] {
  const low = -neck + highest * share(frame, one - 4, ends);
  const high = -neck + (highest + neck) * share(frame, begins, 23);
  if (high <= low) return [];

  /** They are always on opposite sides of the column. */
  const across = (height: number, index: number) =>
    (12 + Math.max(0, height) * 0.28) * Math.cos(Math.PI * (height / halfTurn - frame / 10 + index));
  /** So wide a part of a ribbon, from one height to another. */
  function band(index: number, wide: number, from = low, to = high): string {
    const steps = Math.ceil((to - from) / 7);
    const edge = (side: 1 | -1) =>
      times(steps + 1, (step) => {
        const height = from + ((to - from) * step) / steps;
        const leans = across(height + 1, index) - across(height, index);
        const half = (wide / 2) * Math.sqrt(share(height, low, low + 70) * share(height, high, high - 130));
        const aside = (side * half) / Math.hypot(1, leans);
        return `${(across(height, index) + aside).toFixed(1)} ${(mouth - height + aside * leans).toFixed(1)}`;
      });
    return `M${[...edge(1), ...edge(-1).reverse()].join('L')}z`;
  }

  // From below they turn into what they make.
  const mixed = 1.3 * share(frame, turns, one);
  const fills = [first, second].map((own) =>
    shades(
      [0, mouth + neck],
      [0, mouth - highest],
      colours[both]!,
      [between(0, mixed - 0.3, 1), colours[both]!],
      [Math.min(1, mixed), colours[own]!],
      colours[own]!,
    ),
  );
  const silk = (index: number, ...part: [from?: number, to?: number]): Outline[] => [
    { path: band(index, 38, ...part), fill: fills[index]! },
    { path: band(index, 7, ...part), fill: '#ffffff', opacity: 0.6 },
  ];
  // Each half turn leads one of them to the left, in front of the other.
  const inFront: Outline[] = [];
  for (let turn = Math.floor(low / halfTurn - frame / 10); ; turn++) {
    const from = halfTurn * (turn + frame / 10);
    if (from >= high) break;
    inFront.push(...silk(Math.abs(turn % 2), Math.max(low, from), Math.min(high, from + halfTurn)));
  }
  const glow = [76, 62, 50].flatMap((wide) =>
    [0, 1].map((index): Outline => ({ path: band(index, wide), fill: fills[index]!, opacity: 0.14 })),
  );
  return [...glow, ...silk(0), ...silk(1), ...inFront];
}

clip('twoRibbons', {
  layers: [{ name: 'ribbons', draw: [] }],
  scripts: everyFrame(
    0,
    ends,
    (frame): Script =>
      (me, { color1, color2, finalColor }) => {
        const drawn = me.find('ribbons') as unknown as Shape;
        drawn.outlines = ribbons(frame, color1, color2, finalColor);
        if (frame === ends) me.stop();
      },
  ),
});

// The light. It swells once and sinks slowly; what is left of it stays with the jar.

/** A soft spot, 400 wide. */
clip('mixingLight', {
  pages: Object.keys(colours).map((colour) => ({ show: `light-of-${colour}`, scale: 8, centred: true })),
  labels: Object.fromEntries(Object.keys(colours).map((colour, index) => [colour, index])),
  scripts: { 0: stopHere },
});

/** The bottles look: they lean towards the jar and hop once, when it is done. */
const watching: Script = (me, game) => {
  const { frame } = me;
  const lean = share(frame, turns, turns + 12) * share(frame, ends, ends - 5);
  const hop = Math.abs(frame - one) < 4 ? 14 * Math.cos(((frame - one) / 8) * Math.PI) : 0;
  const table = game.currentStep?.find('perfumeMaking')?.find('p1');
  for (const [name, turn] of Object.entries({ perfume1: 9, perfume2: 0, perfume3: -9, perfumeBottle: 6 })) {
    const bottle = table?.find(name);
    if (bottle) Object.assign(bottle, { turn: turn * lean, pivotY: hop });
  }
  if (frame === ends) me.stop();
};

const sparkles = fades({ [turns]: 0, [one - 4]: 1, [ends]: 0 });
const besideJar: Layer = { show: 'mixingLight', y: -190, scale: 2.6, ...fades({ 0: 0, 12: 0.75, 25: 1, [one]: 0 }) };
clip('twoLights', {
  layers: [
    { ...glitter, x: -230, y: -200, scale: 3, ...sparkles },
    { ...glitter, x: 200, y: -260, scale: 2.6, turn: 90, ...sparkles },
    { ...glitter, x: 60, y: -60, scale: 3, turn: 200, ...sparkles },
    { show: 'raysOfLight', y: -60, ...fades({ [one - 8]: 0, [one]: 0.8, [ends]: 0 }) },
    { name: 'both', show: 'mixingLight', y: -120, scale: 4.4, ...fades({ 0: 0, [turns]: 0, [one]: 1, [ends]: 0.5 }) },
    { name: 'left', x: 330, ...besideJar },
    { name: 'right', x: -330, ...besideJar },
  ],
  scripts: {
    ...everyFrame(1, ends, () => watching),
    0: tinted({ left: 'color1', right: 'color2', both: 'finalColor' }),
  },
});

loops('raysOfLight', { show: 'light-rays', scale: 7, pivotX: 100, pivotY: 100, keys: { 119: { turn: 60 } } });

/** The perfume is ready, and smells of it. */
const heart = (from: number, x: number, aside: number): Layer => ({
  show: 'Symbol40',
  x,
  opacity: 0,
  from,
  to: from + 19,
  keys: {
    [from + 5]: { y: -22, opacity: 0.9, scale: 2.4 },
    [from + 19]: { x: aside, y: -110, opacity: 0, scale: 3.4 },
  },
});
clip('heartsOfSteam', { layers: [heart(0, -8, 14), heart(20, 10, -16), heart(40, 0, 8)] });
