// A thing in a panel can be touched anywhere in its place, not only where something is drawn.

import type { Bounds } from '../../../kit/display.ts';
import type { Plan } from '../../../kit/plan.ts';
import { box } from '../../../kit/still.ts';
import { touchable } from '../../art/art.ts';

export const option = (plan: Plan, place: Bounds): Plan => ({
  ...plan,
  layers: [touchable(box(place)), ...plan.layers!],
});
