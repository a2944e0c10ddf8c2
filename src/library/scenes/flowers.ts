// The flowers of all gardens: how a bud opens, and the purple one that several beds have.

import type { Key, Layer } from '../../kit/plan.ts';
import { still } from '../characters/figure.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { thing } from './places.ts';

/** A bud, and from frame `at` on the flower: it pricks up, jumps open a third too large, and settles. */
export function opens(bud: Layer, at: number, settled = at + 6): Layer {
  const { scale = 1, scaleX = scale, scaleY = scale } = bud;
  const sized = (wide: number, high = wide): Key => ({ scaleX: scaleX * wide, scaleY: scaleY * high });
  return {
    mode: 'single',
    ...bud,
    keys: {
      [Math.max(0, at - 3)]: {},
      [at - 1]: sized(0.9, 1.2),
      [at]: { ...sized(1.1), start: 1, jump: true },
      [Math.min(at + 2, settled - 1)]: sized(1.33),
      [settled]: sized(1),
      ...bud.keys,
    },
  };
}

const sways = (show: string, rest: Key, leans: Key): Layer => ({
  show,
  ...rest,
  keys: { 10: leans, 20: { turn: 0, scaleX: 1, ...rest } },
});
clip('erdrervv', {
  layers: [
    sways('rrr', { x: 13.2, y: 45.3 }, { scaleX: 1.03 }),
    sways('f1', { x: 7.8, y: 4.8 }, { x: 9.8, turn: 3 }),
    sways('f2', { x: -12.9, y: -2.7 }, { x: -14, turn: -2 }),
    sways('f3', { x: -5.1, y: -30.9 }, { x: -2.8, turn: 5 }),
    sways('f4', { x: -20.4, y: -38.5 }, { x: -21.8, turn: -5.2 }),
    sways('f5', { x: -18.2, y: -48.1 }, { y: -50.1 }),
    sways('asasj', { x: -3.1, y: -26.6 }, { y: -29.4 }),
  ],
  scripts: { 0: stopHere, 20: (me) => me.playFrom(1) },
});

/** Its pages: a bud, and the flower that it becomes. */
export const [shut, inBloom] = [0, 1];
const bud: Layer = { show: 'erdrervv', x: 25.2, y: 26.1, turn: -12, pivotX: 19.4, pivotY: 57.5 };
const stem: Layer = { show: 'Bitmap138', x: 16, y: 16, scale: 0.5 };
const bloom: Layer = { show: '_483', x: -111, y: -79, scale: 0.768 };
export const roomBud = 'yuyuuynew';
thing([roomBud, ...[1, 2, 3, 4, 5].map((number) => `${roomBud}${number}`)], {
  pages: [[{ name: 'flower01', ...bud }, stem], bloom],
});
const quiet = [{ ...bud, ...still() }, stem];
export const gardenBud = 'yuyuuy';
thing(gardenBud, { pages: [quiet, bloom, quiet, bloom] });
