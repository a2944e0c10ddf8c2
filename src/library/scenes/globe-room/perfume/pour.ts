// The jar is tipped over Tivvy's open bottle. What runs out of it fills the bottle to the brim, and the empty jar swings back to
// its burner.

import { matrixOf, through } from '../../../../kit/matrix.ts';
import type { Key, Layer } from '../../../../kit/plan.ts';
import { mixingJar, perfumeBottle } from '../../../art/globe-outlines.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { body, foot, neck, waist } from './bottle.ts';
import { tinted } from './colours.ts';

/** The jar, tipped more and more until it is empty; then it swings back to its burner. */
const tipping: Readonly<Record<number, Required<Pick<Key, 'x' | 'y' | 'turn'>>>> = {
  0: { x: 162, y: -140, turn: -83 },
  3: { x: 158, y: -146, turn: -90 },
  27: { x: 152, y: -156, turn: -99 },
};
const size = 2;
const tipped = (frame: number) => {
  const [from, to] = frame < 3 ? [0, 3] : [3, 27];
  const part = (frame - from) / (to - from);
  const [start, end] = [tipping[from]!, tipping[to]!];
  const between = (number: 'x' | 'y' | 'turn') => start[number] + (end[number] - start[number]) * part;
  return { x: between('x'), y: between('y'), turn: between('turn') };
};
/** The inside of the tipped jar, in the points of the bottle. */
const insideJar = (frame: number) => {
  const rest = { skewX: 0, skewY: 0, pivotX: 0, pivotY: 0, scaleX: size, scaleY: size };
  const matrix = matrixOf({ ...rest, ...tipped(frame) });
  return mixingJar.glass.replace(/(-?[\d.]+)[ ,]?(-?[\d.]+)/g, (_point, x, y) => {
    const at = through(matrix, Number(x), Number(y));
    return `${at.x.toFixed(1)} ${at.y.toFixed(1)} `;
  });
};
const pouring = Array.from({ length: 28 }, (_, frame) => frame);
const home: Key = { x: 520, y: -30, turn: 0, scale: size * 1.1, opacity: 0 };
const carried = (show: string): Layer => ({ show, ...tipping[0], scale: size, keys: { ...tipping, 33: home } });
for (const [name, layer] of Object.entries({
  jaranidropcopy: { show: 'jarfornt', y: 2.1 },
  jaranidropcopy2: { show: 'jarback', x: -1.3, y: -63.8 },
})) {
  clip(name, { frames: 3, layers: [layer] });
}

/** The stream falls from the lip of the jar into the neck; its end rises with what is in the bottle. */
const lip = { x: 20, y: -104 };
const stream = (to: number) => ({ scaleY: (to - lip.y) / 124 });
const [bottom, brim] = [100, 42];

clip('mc_perfume_bottle_nocap', {
  frames: 34,
  layers: [
    body,
    {
      name: 'liquid4',
      show: 'tyytytscs',
      ...lip,
      pivotY: -62,
      ...stream(-70),
      to: 26,
      keys: { 3: stream(bottom), 24: stream(brim), 26: stream(-80) },
    },
    carried('jaranidropcopy'),
    {
      name: 'mixingJar1',
      show: 'jaranidrop',
      x: 170,
      y: -92,
      scaleX: size,
      scaleY: size,
      mask: Object.fromEntries(pouring.map((frame) => [frame, insideJar(frame)])),
      to: 27,
      keys: { 3: { y: -98 }, 15: { y: -58, turn: -2 }, 27: { y: 4, turn: -5 } },
    },
    carried('jaranidropcopy2'),
    {
      name: 'liquid5',
      show: 'clo',
      x: 16,
      y: bottom + 6,
      scale: 0.06,
      mask: perfumeBottle.inside,
      from: 3,
      keys: { 3: {}, 7: { scale: 0.5 }, 14: { y: 78, scale: 0.9 }, 20: { y: 54, scale: 1 }, 24: { y: brim, turn: 1 } },
    },
    {
      name: 'liquid6',
      show: 'color',
      x: 16,
      y: bottom + 52,
      mask: perfumeBottle.inside,
      from: 7,
      keys: { 7: {}, 14: { y: 123 }, 24: { y: brim + 45 } },
    },
    waist,
    foot,
    neck,
  ],
  scripts: {
    0: tinted({ liquid4: 'finalColor', mixingJar1: 'finalColor' }),
    3: tinted({ liquid5: 'finalColor' }),
    7: tinted({ liquid6: 'finalColor' }),
    33: ends((game) => game.solutionInPerfumeBottle()),
  },
});
