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

/** All of it beside Vir: between 170 and 330 she dances, and a foot flies out further, over what is low. The last number
 * says how large it is. */
const crystals: readonly (readonly Mark[])[] = [
  [
    [142, 363, 0.5],
    [346, 370, 0.3],
    [113, 356, 0.42],
    [157, 373, 0.26],
  ],
  [
    [131, 348, 0.46],
    [335, 383, 0.22],
    [104, 371, 0.36],
  ],
  [
    [152, 350, 0.34],
    [117, 378, 0.28],
    [96, 350, 0.52],
  ],
];
clip('ice where Vir has danced', {
  layers: marks(crystals, (size) => ({ show: 'ice from her dance', pivotX: 50, pivotY: 76, scale: size })),
  scripts: rests(crystals.length),
});

const comesAndGoes = fades({ 1: 0, 24: 1, 25: 1, 48: 0 });
clip('flakes and petals', {
  labels: { comes: 1, goes: 25 },
  layers: [
    { show: 'what hangs in the air', ...comesAndGoes, to: 48 },
    { name: 'ice', show: 'ice where Vir has danced', ...comesAndGoes, to: 48 },
  ],
  scripts: { 0: waits, 24: stopHere, 49: stopHere },
});

/** Where Duvad will stand, at 464, 374, there is none; and at her left the bed lies before them, so they stand further back. */
const flowers: readonly Mark[] = [
  [508, 398, 0],
  [592, 378, 2],
  [486, 406, 2],
  [520, 414, 3],
  [612, 372, 0],
  [470, 414, 3],
  [502, 384, 1],
  [630, 379, 3],
  [496, 422, 4],
  [602, 366, 4],
  [442, 410, 4],
  [622, 364, 1],
  [456, 424, 0],
  [648, 371, 2],
  [420, 398, 2],
  [664, 378, 4],
];
/** With each dance they come a little closer to Vir. */
const closer: readonly (readonly Mark[])[] = [
  [
    [440, 366, 1],
    [526, 360, 3],
    [422, 374, 4],
  ],
  [
    [404, 364, 0],
    [486, 358, 2],
    [390, 374, 3],
  ],
  [
    [374, 362, 4],
    [420, 356, 3],
    [358, 372, 2],
  ],
];
const standing = marks([flowers, ...closer], (kind) => ({
  show: `warm flower ${kind}`,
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
      x: 552,
      y: 386,
      pivotX: 260,
      pivotY: 70,
      scale: 0.1,
      opacity: 0,
      from: 1,
      keys: {
        30: { scale: 0.66, opacity: 1, ease: 0.5 },
        [dance]: {},
        [dance + 90]: { x: 538, scale: 0.74 },
        [2 * dance]: {},
        [2 * dance + 90]: { x: 524, scale: 0.82 },
        [3 * dance]: {},
        [3 * dance + 90]: { x: 510, scale: 0.9 },
      },
    },
  ],
  scripts,
});
