// Paper snow for a party: it tumbles down over the whole stage, and never ends.

import { times } from '../../kit/list.ts';
import { oval } from '../../kit/path.ts';
import type { Key, Layer } from '../../kit/plan.ts';
import { clip, loops } from '../symbols.ts';

const falling = 220;
const [above, below] = [-12, 492];

/** One piece on its way from above the stage to below it. */
const papers = ['#FF8AB8', '#FFD23E', '#8FDC7A', '#6FC3F2', '#C9A2F5'].map((fill, index) => {
  const name = `paper${index + 1}`;
  const side = index % 2 ? 1 : -1;
  const at = (part: number, x: number, scaleY: number): [number, Key] => [
    falling * part,
    { x: x * side, y: above + (below - above) * part, scaleY, turn: 540 * side * part },
  ];
  loops(name, {
    draw: [{ path: index % 3 ? 'M-6-3.5h12v7h-12z' : oval(0, 0, 4), fill }],
    keys: Object.fromEntries([at(0, 0, 1), at(0.25, 16, 0.4), at(0.5, 0, 1), at(0.75, -16, 0.4), at(1, 0, 1)]),
  });
  return name;
});

const pieces = 44;
clip('confetti', {
  layers: times(pieces, (index): Layer => {
    const across = (index * 0.618) % 1;
    const down = (index * 0.382 + 0.13 * (index % 3)) % 1;
    return { show: papers[index % papers.length]!, x: 800 * across, start: Math.floor(falling * down) };
  }),
});
