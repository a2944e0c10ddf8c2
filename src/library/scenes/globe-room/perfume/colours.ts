// Everything liquid at the perfume table comes in the three colours of its bottles, or in what two of them make. Each of these
// clips has one page a colour, and whoever shows it opens it at the right one:
//
//   scripts: { 0: tinted({ liquid1: 'color1' }) }    the pool liquid1 has the colour that was poured first

import { oval } from '../../../../kit/path.ts';
import type { Layer, Script } from '../../../../kit/plan.ts';
import type { Paint } from '../../../../kit/still.ts';
import { album } from '../../../album.ts';
import { shades } from '../../../art/art.ts';
import type { Mixture } from '../../../game.ts';
import { stopHere } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

export const poured = { perfume3: 0, perfume2: 1, perfume1: 2 };
export const mixed = { purple: 0, green: 1, orange: 2 };

export const tinted =
  (parts: Readonly<Record<string, keyof Mixture>>): Script =>
  (me, game) => {
    for (const [name, colour] of Object.entries(parts)) me.part(name).stopAt(game[colour]);
  };

/** The clip on a page begins at once. The story opens that page in the middle of a tick, too late for the clip's first script,
 * and for a moment it would have another colour. */
export const begins =
  (name: string): Script =>
  (me, game) => {
    const clip = me.part(name);
    clip.plan.scripts.get(0)?.(clip, game);
  };

/** Pictures that differ only in their colour are numbered one after the other. */
const sheet = (names: string, labels: Record<string, number>, first: number, place: Layer) =>
  clips(names.split(' '), {
    pages: [0, 1, 2].map((colour) => ({ show: `_${first + colour}`, ...place })),
    labels,
    scripts: { 0: stopHere },
  });

sheet('tttrtrt', poured, 427, { x: -3, y: -3, scale: 0.3 });
/** As it stands in the jar, up to its surface at 0. */
const standing = (light: string, middle: string, dark: string): Layer => ({
  draw: [
    { path: 'M-70 0H70V90H-70z', fill: shades([0, 0], [0, 60], middle, dark) },
    { path: oval(0, 0, 62, 6), fill: light },
  ],
});
export const [standsInJar, standsBelow] = ['tttrtrtdropp', 'tttrtrtdropp1'];
clips([standsInJar, standsBelow], {
  pages: {
    perfume3: standing('#ffc0cc', '#ff7590', '#ee3f62'),
    perfume2: standing('#fff3a6', '#ffdc56', '#f3b524'),
    perfume1: standing('#bfe3ff', '#68b6f6', '#3586dc'),
  },
});
sheet('fdfdfdfvv', poured, 424, { x: -40, y: -46, scale: 0.67 });
sheet('mix3color', mixed, 434, { x: -63, y: -26, scale: 0.67 });

// What runs from the jar into Tivvy's bottle: one outline in three colours

const drawn = (path: string, ...fills: readonly [purple: Paint, green: Paint, orange: Paint]) =>
  album({ pages: fills.map((fill) => ({ draw: [{ path, fill }] })), labels: mixed });
clip(
  'tyytytscs',
  drawn('M-10-52Q-10-62 0-62Q10-62 10-52V52Q10 62 0 62Q-10 62-10 52z', '#CF28E7', '#2F9504', '#F67F01'),
);
clip('clo', drawn(oval(0, 0, 118, 11.8), '#E853FC', '#5DD650', '#FBA53F'));
clip('color', drawn('M-131-45H131V45H-131z', '#D418EE', '#348C04', '#DB6A02'));

/** It can be asked for in every jar, and is not seen there: it burns below. */
export const flame: Layer = { name: 'flame', show: 'gfgfg', on: false };

/** What is left in the jar is light at the top and darker where it is deep. */
const deep = (...colours: string[]) => shades([0, 0], [0, 110], ...colours);
const left = drawn(
  'M-90 0H90V110H-90z',
  deep('#f0b4fa', '#D145E5', '#C125D7'),
  deep('#6DDB6A', '#22A10B', '#505801'),
  deep('#FCA740', '#FF8B00', '#D75707'),
);
clip('jaranidrop', {
  ...left,
  layers: [flame, ...left.layers],
  scripts: { 0: stopHere },
});
