// A thing in a panel can be touched anywhere in its place, not only where something is drawn.

import type { Bounds } from '../../../kit/display.ts';
import type { Plan } from '../../../kit/plan.ts';
import { touchable } from '../../art/art.ts';

export const option = (plan: Plan, bounds: Bounds): Plan => {
  const [x, y, width, height] = bounds;
  const area = touchable(`M${x} ${y}h${width}v${height}h${-width}z`);
  return { ...plan, bounds, whole: true, layers: [area, ...plan.layers!] };
};
