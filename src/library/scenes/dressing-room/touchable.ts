// Small things in a panel can be touched anywhere in their place, not only where something is drawn.

import type { Bounds } from '../../../kit/display.ts';
import type { Plan } from '../../../kit/plan.ts';

export const touchable = (plan: Plan, bounds: Bounds): Plan => {
  const [x, y, width, height] = bounds;
  const area = { path: `M${x} ${y}h${width}v${height}h${-width}z`, fill: 'rgba(255,255,255,0.008)' };
  return { ...plan, bounds, whole: true, layers: [{ draw: [area] }, ...plan.layers!] };
};
