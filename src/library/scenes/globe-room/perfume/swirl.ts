// Two colours become one. Their light falls on the table from both sides, two ribbons climb out of the jar and wind about each
// other as the spoon goes round, and what they turn into shines over everything.

import type { Key, Layer, Script } from '../../../../kit/plan.ts';
import type { Outline, Shape } from '../../../../kit/still.ts';
import { album } from '../../../album.ts';
import { glitter } from '../../../screens/sparkle.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { tinted } from './colours.ts';

/** The near and the far side of a ribbon. */
const ribbonColours: Readonly<Record<string, readonly [near: string, far: string]>> = {
  perfume3: ['#ff5f80', '#d92a58'],
  perfume2: ['#ffdc3a', '#f0a01c'],
  perfume1: ['#5cbcff', '#1f78e0'],
  purple: ['#e070f8', '#b23ad8'],
  green: ['#6fe060', '#2f9f34'],
  orange: ['#ffa63a', '#ee7414'],
};
const colours = Object.keys(ribbonColours);

const [begins, turns, one, ends] = [5, 20, 40, 47];
const everyFrame = Array.from({ length: ends + 1 }, (_, frame) => frame);

// The ribbons: flat bands that climb round a column. It grows wider upwards, and one turn takes as long as one of the spoon.

const highest = 400;
const step = 8;

function ribbons(frame: number, first: string, second: string, both: string): Outline[] {
  const grown = Math.min(1, Math.max(0, (frame - begins) / 18));
  const top = highest * (1 - (1 - grown) ** 2);
  // From below they turn into what they make.
  const turned = (highest * (frame - turns)) / (one - turns);
  const bands: { near: boolean; outline: Outline }[] = [];
  for (const [index, own] of [first, second].entries()) {
    let edge: [x: number, y: number, thick: number][] = [];
    let now = '';
    const cut = () => {
      const [colour, near] = now.split(' ') as [string, string];
      const side = (to: number) => edge.map(([x, y, thick]) => `${x.toFixed(1)} ${(y + to * thick).toFixed(1)}`);
      const shades = ribbonColours[colour];
      if (edge.length > 1 && shades) {
        const path = `M${[...side(-1), ...side(1).reverse()].join('L')}z`;
        bands.push({ near: near === 'near', outline: { path, fill: shades[near === 'near' ? 0 : 1] } });
      }
      // The next piece begins where this one ends.
      edge = edge.slice(-1);
    };
    for (let height = 0; height <= top; height += step) {
      const angle = height / 56 - (frame / 20) * 2 * Math.PI + index * Math.PI;
      const reach = 12 + (height / highest) * 110;
      const is = `${height < turned ? both : own} ${Math.sin(angle) > 0 ? 'near' : 'far'}`;
      if (is !== now) {
        cut();
        now = is;
      }
      const thick = 34 * Math.min(1, 0.2 + height / 60, (top - height) / 90);
      edge.push([Math.cos(angle) * reach, -58 - height, thick]);
    }
    cut();
  }
  return bands.sort((one, other) => Number(one.near) - Number(other.near)).map(({ outline }) => outline);
}

clip('twoRibbons', {
  frames: ends + 1,
  layers: [{ name: 'ribbons', opacity: 0.92, keys: { [one - 4]: { opacity: 0.92 }, [ends - 2]: { opacity: 0 } } }],
  scripts: {
    ...Object.fromEntries(
      everyFrame.map((frame): [number, Script] => [
        frame,
        (me, { color1, color2, finalColor }) => {
          const drawn = me.find('ribbons') as unknown as Shape;
          drawn.outlines = ribbons(frame, color1, color2, finalColor);
          if (frame === ends) me.stop();
        },
      ]),
    ),
  },
});

// The light. It swells once and sinks slowly; what is left of it stays with the jar.

/** A soft spot, 400 wide. */
clip(
  'mixingLight',
  album(
    colours.length,
    colours.map((colour) => ({ show: `light-of-${colour}`, scale: 8, pivotX: 25, pivotY: 25 })),
    { labels: Object.fromEntries(colours.map((colour, index) => [colour, index])), scripts: { 0: stopHere } },
  ),
);

const shines = (...strength: readonly (readonly [frame: number, opacity: number])[]): Record<number, Key> =>
  Object.fromEntries(strength.map(([frame, opacity]) => [frame, { opacity }]));
const fromBothSides = shines([12, 0.75], [25, 1], [one, 0]);

/** The bottles look: they lean towards the jar and hop once, when it is done. */
const watching: Script = (me, game) => {
  const { frame } = me;
  const lean = Math.min(1, Math.max(0, (frame - turns) / 12), (ends - frame) / 5);
  const hop = frame > one - 4 && frame < one + 4 ? Math.cos(((frame - one) / 8) * Math.PI) : 0;
  const table = game.currentStep?.find('perfumeMaking')?.find('p1');
  for (const [name, turn] of Object.entries({ perfume1: 9, perfume2: 0, perfume3: -9, perfumeBottle: 6 })) {
    const bottle = table?.find(name);
    if (bottle) Object.assign(bottle, { turn: turn * lean, pivotY: 14 * hop });
  }
};

const sparkling: Layer[] = [
  { ...glitter, x: -230, y: -200, scale: 3 },
  { ...glitter, x: 200, y: -260, scale: 2.6, turn: 90 },
  { ...glitter, x: 60, y: -60, scale: 3, turn: 200 },
];

clip('twoLights', {
  layers: [
    ...sparkling.map((layer) => ({ ...layer, from: turns, keys: shines([turns, 0], [one - 4, 1], [ends, 0]) })),
    { name: 'rays', show: 'raysOfLight', y: -60, opacity: 0, keys: shines([one - 8, 0], [one, 0.8], [ends, 0]) },
    {
      name: 'both',
      show: 'mixingLight',
      y: -120,
      scale: 4.4,
      opacity: 0,
      keys: shines([turns, 0], [one, 1], [ends, 0.5]),
    },
    { name: 'left', show: 'mixingLight', x: 330, y: -190, scale: 2.6, opacity: 0, keys: fromBothSides },
    { name: 'right', show: 'mixingLight', x: -330, y: -190, scale: 2.6, opacity: 0, keys: fromBothSides },
  ],
  scripts: {
    ...Object.fromEntries(everyFrame.map((frame) => [frame, watching])),
    0: tinted({ left: 'color1', right: 'color2', both: 'finalColor' }),
    [ends]: (me, game) => {
      watching(me, game);
      me.stop();
    },
  },
});

clip('raysOfLight', {
  frames: 120,
  layers: [{ show: 'light-rays', scale: 7, pivotX: 100, pivotY: 100, keys: { 119: { turn: 60 } } }],
});

/** The perfume is ready, and smells of it. */
clip('heartsOfSteam', {
  frames: 60,
  layers: [0, 20, 40].map((from, index) => ({
    show: 'Symbol40',
    x: [-8, 10, 0][index],
    scale: 1,
    opacity: 0,
    from,
    to: Math.min(59, from + 19),
    keys: {
      [from]: {},
      [from + 5]: { y: -22, opacity: 0.9, scale: 2.4 },
      [from + 19]: { y: -110, x: [14, -16, 8][index], opacity: 0, scale: 3.4 },
    },
  })),
});
