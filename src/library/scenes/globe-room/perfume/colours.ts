// Everything liquid at the perfume table comes in the three colours of its bottles, or in what two of them make. Each of these
// clips has one page a colour, and whoever shows it opens it at the right one:
//
//   scripts: { 0: tinted({ liquid1: 'color1' }) }    the pool liquid1 has the colour that was poured first

import type { Layer, Script } from '../../../../kit/plan.ts';
import type { Outline } from '../../../../kit/still.ts';
import { album } from '../../../album.ts';
import type { Mixture } from '../../../game.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

export const poured = { perfume3: 0, perfume2: 1, perfume1: 2 };
export const mixed = { purple: 0, green: 1, orange: 2 };

export const tinted =
  (parts: Readonly<Record<string, keyof Mixture>>): Script =>
  (me, game) => {
    for (const [name, colour] of Object.entries(parts)) me.part(name).stopAt(game[colour]);
  };

/** Pictures that differ only in their colour are numbered one after the other. */
const sheet = (labels: Record<string, number>, first: number, place: Layer) =>
  album(
    3,
    [0, 1, 2].map((index) => ({ show: `_${first + index}`, ...place })),
    { labels, scripts: { 0: stopHere } },
  );

clip('tttrtrt', sheet(poured, 427, { x: -3, y: -3, scale: 0.3 }));
clip('tttrtrtdropp', sheet(poured, 430, { x: -23, y: -7, scale: 0.3 }));
clip('tttrtrtdropp1', sheet(poured, 430, { x: -23, y: -7, scale: 0.3 }));
clip('fdfdfdfvv', sheet(poured, 424, { x: -40, y: -46, scale: 0.67 }));
clip('mix3color', sheet(mixed, 434, { x: -63, y: -26, scale: 0.67 }));

// What runs from the jar into Tivvy's bottle

/** Stream, surface and body of each mixture. */
const mixtures = [
  ['#CF28E7', '#E853FC', '#D418EE'],
  ['#2F9504', '#5DD650', '#348C04'],
  ['#F67F01', '#FBA53F', '#DB6A02'],
] as const;
const drawn = (name: string, path: string, shade: 0 | 1 | 2) =>
  clip(
    name,
    album(
      3,
      mixtures.map((colours) => ({ draw: [{ path, fill: colours[shade] }] })),
      { labels: mixed },
    ),
  );
drawn('tyytytscs', 'M-10-52Q-10-62 0-62Q10-62 10-52V52Q10 62 0 62Q-10 62-10 52z', 0);
drawn('clo', 'M-118 0A118 11.8 0 1 0 118 0A118 11.8 0 1 0-118 0z', 1);
drawn('color', 'M-131-45H131V45H-131z', 2);

/** What is left of it in the jar: light at the top, darker where it is deep. */
const pools: readonly (readonly [light: string, mid: string, bright: string, deep: string])[] = [
  ['#f0b4fa', '#D145E5', '#e060f4', '#C125D7'],
  ['#6DDB6A', '#22A10B', '#0DD909', '#505801'],
  ['#FCA740', '#F9973E', '#FF8B00', '#D75707'],
];
const radial = (x: number, y: number, radius: number, from: string, to: string): Outline['fill'] => ({
  from: [x, y, 0],
  to: [x, y, radius],
  stops: [
    [0, from],
    [1, to],
  ],
});
clip(
  'jaranidrop',
  album(
    3,
    pools.map(([light, mid, bright, deep]) => ({
      draw: [
        { path: 'M-90 0H90V110H-90z', fill: radial(-20, -10, 117, bright, deep) },
        { path: 'M-90 0H90V7H-90z', fill: radial(0, 0, 90, light, mid) },
      ],
    })),
    {
      labels: mixed,
      // The flame stays with the burner.
      layers: [{ name: 'flame', show: 'gfgfg', on: false }],
      scripts: { 0: stopHere },
    },
  ),
);
