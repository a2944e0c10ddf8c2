// Mouths and hands: clips that show another picture on each frame. Whoever places one picks its frame.
//
//   shapes('girllips', 8, { 0: { show: '_605', x: -15, y: -6, scale: 0.3 }, 5: null, 7: { show: '_608' } });
//
// Each picture stays until the next one is named; null shows nothing.

import type { Layer } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

type Shown = Layer | readonly Layer[] | null;

export function shapes(name: string, frames: number, shown: Readonly<Record<number, Shown>>) {
  const from = Object.keys(shown).map(Number);
  const layers = from.flatMap((frame, index) => {
    const to = (from[index + 1] ?? frames) - 1;
    return [shown[frame] ?? []].flat().map((layer): Layer => ({ ...layer, from: frame, to }));
  });
  clip(name, { frames, layers });
}
