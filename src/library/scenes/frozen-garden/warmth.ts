// Who is who, while Vir and Tivvy dance against each other: flakes hang in the air round the one, petals round the other. And
// each dance leaves its mark: where Vir has danced, crystals of ice; where Tivvy has danced, grass and flowers, which stay.

import { times } from '../../../kit/list.ts';
import type { Layer } from '../../../kit/plan.ts';
import { chance } from '../../chance.ts';
import { fades } from '../../keys.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { petal } from '../petals.ts';

const drifts = 144;
/** Flakes lie between the left edge and the middle, petals between the middle and the right edge. */
const places = (seed: number, count: number, from: number, to: number) => {
  const random = chance(seed);
  return times(count, (index) => ({
    x: from + ((to - from) * (index + random())) / count,
    y: 90 + random() * 240,
    size: 0.7 + random() * 0.6,
  }));
};
for (const index of [0, 1, 2, 3]) {
  const sinks = petal(index, 0, drifts - 1, 1, (step) => ({
    x: step % 2 ? 16 : -16,
    y: 36 * step - 72,
    turn: 100 * step,
    opacity: step % 4 ? 1 : 0,
  }));
  clip(`petal ${index} sinks`, { layers: [sinks] });
}
clip('what hangs in the air', {
  layers: [
    ...places(5, 9, 20, 330).map(
      ({ x, y, size }, index): Layer => ({
        show: 'flake of the storm',
        x,
        y,
        scale: size * 0.13,
        keys: {
          [drifts / 2]: { x: x + 5, y: y + (index % 2 ? 9 : -9), turn: 30, ease: 0 },
          [drifts]: { x, y, turn: 60 },
        },
      }),
    ),
    // Each is somewhere else on its way down.
    ...places(8, 10, 470, 790).map(
      ({ x, y, size }, index): Layer => ({
        show: `petal ${index % 4} sinks`,
        mode: 'synched',
        start: (index * 41) % drifts,
        x,
        y,
        scale: size * 0.75,
      }),
    ),
  ],
});

/** For so many ticks something comes up, one after the other; then it waits for the next dance. */
const dance = 100;
type Mark = readonly [x: number, y: number, kind: number];
/** What comes up with each dance, the nearest to her feet first. All is a third too large at first. What is nearest to us
 * lies before the others. */
const marks = (dances: readonly (readonly Mark[])[], look: (kind: number) => Layer & { scale: number }): Layer[] =>
  dances
    .flatMap((places, before) =>
      places.map(([x, y, kind], index) => {
        const from = dance * before + 12 + Math.round((80 * index) / places.length);
        const { scale, ...layer } = look(kind);
        const keys = { [from + 7]: { scale: scale * 1.33, ease: 0.5 }, [from + 12]: { scale } };
        return { ...layer, x, y, scale: 0, from, keys };
      }),
    )
    .sort((one, other) => other.y - one.y);
const rests = (dances: number) => ({
  0: waits,
  ...Object.fromEntries(times(dances, (before) => [dance * (before + 1), stopHere])),
});

/** Beside Vir and before her feet, where she glides along: nothing lies over her legs, nor where she will sit. The last number says
 * how large it is. */
const crystals: readonly (readonly Mark[])[] = [
  [
    [216, 414, 0.5],
    [254, 420, 0.42],
    [178, 404, 0.56],
    [138, 384, 0.72],
    [112, 362, 0.6],
  ],
  [
    [198, 424, 0.5],
    [234, 428, 0.46],
    [156, 410, 0.6],
    [116, 402, 0.7],
    [138, 358, 0.86],
  ],
  [
    [176, 428, 0.5],
    [262, 432, 0.4],
    [134, 424, 0.66],
    [98, 384, 0.8],
    [106, 350, 1.05],
    [150, 348, 0.7],
  ],
];
clip('ice where Vir has danced', {
  layers: marks(crystals, (size) =>
    // Enlarged, the small ones would have thick outlines.
    size > 0.6
      ? { show: 'high ice from her dance', pivotX: 100, pivotY: 146, scale: size / 2 }
      : { show: 'ice from her dance', pivotX: 50, pivotY: 76, scale: size },
  ),
  scripts: rests(crystals.length),
});

clip('flakes and petals', {
  labels: { comes: 1, goes: 25 },
  layers: [
    { show: 'what hangs in the air', ...fades({ 1: 0, 24: 1, 25: 1, 48: 0 }), to: 48 },
    // It stays in the frozen garden, and melts with it.
    { name: 'ice', show: 'ice where Vir has danced', ...fades({ 1: 0, 24: 1, 50: 1, 64: 0 }), to: 64 },
  ],
  scripts: { 0: waits, 24: stopHere, 49: stopHere, 65: stopHere },
});

/** Of the marks that are no flowers: grass. */
const tuft = 5;
/** Nothing grows where somebody dances or will stand: Tivvy at 551 and later at 383, between them Duvad, and at her right
 * Zaveda. What stands before them is so low that their feet can be seen. */
const flowers: readonly Mark[] = [
  [516, 406, 0],
  [606, 358, 3],
  [502, 374, tuft],
  [588, 386, tuft],
  [501, 416, 4],
  [640, 366, 1],
  [522, 366, 2],
  [534, 415, 2],
  [652, 376, 0],
  [484, 408, 3],
  [624, 355, 4],
  [556, 398, tuft],
  [486, 425, 0],
  [520, 426, 3],
  [584, 364, tuft],
  [664, 370, 2],
  [446, 411, 2],
  [464, 396, tuft],
  [640, 384, 4],
];
/** With each dance they come a little closer to Vir, but only where there is grass by then. */
const closer: readonly (readonly Mark[])[] = [
  [
    [428, 406, 0],
    [449, 425, 3],
    [406, 396, tuft],
    [432, 420, 4],
  ],
  [
    [441, 369, 0],
    [420, 371, 4],
    [430, 360, 2],
  ],
  [
    [414, 358, 2],
    [388, 419, 3],
    [376, 409, 2],
    [370, 424, 4],
    [356, 416, 0],
    [352, 396, tuft],
  ],
];
const standing = marks([flowers, ...closer], (kind) => ({
  show: kind === tuft ? 'warm tuft' : `warm flower ${kind}`,
  pivotX: 28,
  pivotY: 92,
  scale: 0.575,
}));
/** Where her feet are. */
const atHerFeet = 383;
const scripts = rests(1 + closer.length);

clip('flowers on the ice', { layers: standing.filter(({ y }) => y! > atHerFeet), scripts });
clip('meadow on the ice', {
  layers: [
    ...standing.filter(({ y }) => y! <= atHerFeet),
    {
      show: 'warm grass',
      x: 558,
      y: 388,
      pivotX: 280,
      pivotY: 92,
      scale: 0.05,
      opacity: 0,
      from: 1,
      keys: {
        18: { scale: 0.5, opacity: 1, ease: 0.5 },
        [dance]: {},
        [dance + 24]: { x: 542, scale: 0.55 },
        [2 * dance]: {},
        [2 * dance + 24]: { x: 523, scale: 0.61 },
        [3 * dance]: {},
        [3 * dance + 24]: { x: 512, scale: 0.64 },
      },
    },
    { show: 'plain marble', centred: true, x: 484, y: 350, scale: 2, ...fades({ 1: 0, 18: 1 }) },
  ],
  scripts,
});
