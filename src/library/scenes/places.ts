// Where a finger may land. Nobody sees these places: they make a small thing large enough for a small hand, and tell the
// story where something can be put down:
//
//   { name: 'hitBaby2', ...place(566, 170, 92, 160) }

import { list } from '../../kit/list.ts';
import type { Bounds } from '../../kit/matrix.ts';
import { box } from '../../kit/path.ts';
import type { Layer, Plan } from '../../kit/plan.ts';
import { type Album, album } from '../album.ts';
import { touchable } from '../art/art.ts';
import { touchArea } from '../art/interface.ts';
import { stopHere } from '../scripts.ts';
import { clips } from '../symbols.ts';

/** Its middle, its width and its height. */
export const place = (x: number, y: number, width: number, height: number): Layer => ({
  show: touchArea,
  x,
  y,
  scaleX: width / 76,
  scaleY: height / 76,
});

/** Enters a thing to touch: one thing, whatever it is made of. It waits on its first frame. */
export const thing = (names: string | readonly string[], plan: Album) =>
  clips(list(names), { ...plan, whole: true, scripts: { 0: stopHere, ...plan.scripts } });

/** It can be touched anywhere in its place, not only where something is drawn. */
export const roomy = (place: Bounds, plan: Album): Plan => {
  const { layers, ...all } = album(plan);
  return { ...all, layers: [touchable(box(place)), ...layers] };
};
